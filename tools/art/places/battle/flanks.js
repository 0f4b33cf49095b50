// What stands on both sides of a battle's field, one behind the other: small and pale with the enemy, large and dark
// where one looks in from. It leads the eye to the middle.
const { mix, darker, lighter, across, down, box, disc, oval, shape, placed } = require("../../svg.js");
const { WIDTH } = require("../land.js");
const { way, ring, fir, trunk, crown, palm, deadTree, bush } = require("../plants.js");
const { tuft, reed, leaf, stone, mushroom, cactus } = require("../plants.js");
const { blot, glow, lines } = require("../build.js");

const COUNT = 8;
// How far from the screen's edge it stands, where its foot is, and how large it is
const stand = share => [200 - 190 * share ** 0.8, 740 + 2420 * share ** 1.6, 0.36 + 1.2 * share ** 1.3];
// No two that follow each other are alike in size: the left side's, then the right side's
const SIZES = [
  [1, 0.72, 1.16, 0.84, 1.06, 0.7, 1.14, 0.9],
  [0.76, 1.14, 0.82, 1.02, 0.68, 1.18, 0.8, 1.04],
];

// things draw one each, in turn: its foot is at 0 0, its colour what this depth makes of it, the field on its right.
const flanks = (far, near, ...things) =>
  Array.from({ length: COUNT }, (_, i) => {
    const share = i / (COUNT - 1),
      [x, y, size] = stand(share);
    return [0, 1].map(side =>
      placed(
        side ? WIDTH - x : x,
        y + side * 30 * size,
        [blot(0, 0, 170, 36, "#0c0a10", 0.45), things[(i + side) % things.length](mix(far, near, share), share)],
        [side ? -size * SIZES[1][i] : size * SIZES[0][i], size * SIZES[side][i]],
      ),
    );
  });

const lit = colour =>
  across(darker(colour, 0.6), [darker(colour, 0.15), 55], [lighter(colour, 0.08), 84], lighter(colour, 0.3));
const solid = colour => down(lighter(colour, 0.24), darker(colour, 0.34));

// --- Inside: they reach up to the ceiling ---
const pillar =
  (wide, bands, trim = 0) =>
  colour => [
    box(-wide / 2, -4000, wide, 4000, 0, lit(colour)),
    bands.map(y => box(-wide * 0.59, -y, wide * 1.18, 40, 8, lit(trim ? mix(colour, trim, 0.6) : darker(colour, 0.2)))),
    box(-wide * 0.7, -64, wide * 1.4, 70, 8, lit(colour)),
  ];
const column = pillar(150, [130, 620, 670]);
const pipe = pillar(120, [200, 460, 720, 980], "#c87a3c");
const golden = pillar(150, [130, 400, 440, 800], "#e0b050");
const post = colour => [
  box(-46, -4000, 92, 4000, 0, lit(colour)),
  box(-70, -700, 140, 56, 6, lit(darker(colour, 0.25))),
  lines(
    [-160, -420, -760, -1040].map(y => `M-20 ${y}v-90`),
    darker(colour, 0.5),
    8,
    0.6,
  ),
];
const shelves = colour => [
  box(-130, -900, 260, 900, 8, lit(colour)),
  [0, 1, 2, 3].map(row => [
    box(-104, -860 + row * 214, 208, 172, 0, darker(colour, 0.6)),
    [0, 1, 2, 3, 4].map(k =>
      box(
        -96 + k * 39,
        -820 + row * 214 + ((k * 7 + row * 5) % 3) * 16,
        32,
        132 - ((k * 7 + row * 5) % 3) * 16,
        2,
        mix(colour, ["#b0583c", "#4c7a70", "#c0a050"][(k + row) % 3], 0.6),
      ),
    ),
  ]),
];
const house = (colour, share) => {
  const wall = mix(colour, "#f0dcb8", 0.5),
    tiles = mix(["#b0583c", "#5c7a8c", "#8c7a4c"][Math.round(share * 7) % 3], colour, 0.3);
  return [
    shape("M-230 4V-380H120V4Z", { fill: solid(wall), edge: darker(wall, 0.6), thick: 9 }),
    shape("M-280 -350L-170 -580H70L170 -350Z", { fill: solid(tiles), edge: darker(tiles, 0.6), thick: 9 }),
    lines(["M-238 -430H132M-206 -500H104"], darker(tiles, 0.35), 8, 0.6),
    [-130, 30].map(x => [
      glow(x, -230, 120, "#ffc25a", 0.3),
      box(x - 38, -280, 76, 96, 4, { fill: "#ffdf9c", edge: darker(wall, 0.6), thick: 10 }),
      lines([`M${x} -280v96M${x - 38} -232h76`], darker(wall, 0.6), 6),
    ]),
    box(-90, -130, 78, 134, 4, { fill: "#7c5438", edge: darker(wall, 0.6), thick: 8 }),
  ];
};
const curtain = colour => [
  box(-150, -760, 300, 16, 6, darker(colour, 0.5)),
  [0, 1, 2, 3, 4].map(k =>
    box(-140 + k * 56, -750, 60, 690 - (k % 2) * 14, 10, lit(lighter(colour, k % 2 ? 0.2 : 0.05))),
  ),
];
const staves = colour => [
  box(-90, -4000, 90, 4000, 0, lit(darker(colour, 0.15))),
  box(0, -4000, 70, 4000, 0, lit(colour)),
  lines([`M-90 -300L70 -560L-90 -820L70 -1080`], lighter(colour, 0.6), 14, 0.7),
];
const standard = colour => [
  box(-12, -780, 24, 780, 4, lit(darker(colour, 0.2))),
  shape("M-10 -760H170V-380L80 -440L-10 -380Z", solid(mix(colour, "#b83a28", 0.6))),
  disc(80, -600, 44, { edge: lighter(colour, 0.6), thick: 12 }),
];
const cane = colour =>
  [-80, -18, 44].map((x, k) => [
    box(x, -4000, 46, 4000, 8, lit(k % 2 ? colour : lighter(colour, 0.12))),
    lines(
      [0, 1, 2, 3].map(i => `M${x - 2} ${-160 - i * 260 - k * 70}h50`),
      darker(colour, 0.5),
      10,
      0.8,
    ),
  ]);
const taper = colour => [
  glow(0, -560, 260, "#ffb84a", 0.6),
  shape("M-80 0V-440Q-60 -490 -10 -480Q60 -500 76 -440L84 -250Q92 -210 84 0Z", lit(colour)),
  oval(0, -540, 20, 56, "#fff6c8"),
];
const web = colour => [
  shape("M-120 0Q-30 -300 -70 -700Q-100 -1200 -60 -4000H60Q40 -1200 60 -700Q30 -300 130 0Z", lit(colour)),
  [-260, -520, -800].map(y => oval(-4, y, 30, 54, { fill: lighter(colour, 0.5), alpha: 0.6 })),
];
const rib = colour =>
  shape("M-40 0Q-90 -520 160 -900Q60 -480 50 0Z", { fill: solid(colour), edge: darker(colour, 0.5), thick: 8 });
const block = colour => [
  shape("M-130 0L-140 -330L-30 -420L120 -350L110 0Z", { fill: solid(colour), edge: darker(colour, 0.3), thick: 8 }),
  lines(["M-136 -326L-10 -290L116 -346M-10 -290V0"], lighter(colour, 0.6), 10, 0.6),
];
const cask = colour => [
  shape("M-110 0Q-150 -150 -110 -300H110Q150 -150 110 0Z", lit(colour)),
  lines(["M-128 -60H128M-128 -240H128"], darker(colour, 0.55), 24),
];

// --- Outside ---
const one = form => colour => shape(form, solid(colour));
const tree = colour => [
  shape(trunk(0, 0, 190, 24), darker(mix(colour, "#6a4a30", 0.5), 0.3)),
  shape(crown(0, 0, 460), solid(colour)),
  shape(ring(46, -340, 86, 70) + ring(100, -250, 46, 38), { fill: lighter(colour, 0.35), alpha: 0.35 }),
];
// Orchards: a laden tree, a slim one, a fence, a stack of hay
const laden = colour => [
  tree(colour),
  shape(
    [-150, -300, -60, -210, 20, -330, 90, -220, 150, -280, -30, -410, 70, -420, -110, -200]
      .map((x, i, all) => (i % 2 ? "" : ring(x, all[i + 1], 17)))
      .join(""),
    { fill: mix("#e0483a", colour, 0.2), edge: darker(colour, 0.5), thick: 5 },
  ),
];
const slim = colour => [
  shape(trunk(0, 0, 150, 18), darker(mix(colour, "#6a4a30", 0.5), 0.3)),
  oval(0, -360, 104, 290, solid(mix(colour, "#b8c860", 0.25))),
  oval(30, -440, 36, 120, { fill: lighter(colour, 0.35), alpha: 0.35 }),
];
const fence = colour => {
  const wood = mix(colour, "#a8845c", 0.75);
  return [
    [-96, -214].map(y => box(-190, y, 380, 30, 6, solid(wood))),
    [-150, -30, 90].map(x =>
      shape(`M${x} 8V-260L${x + 24} -296L${x + 48} -260V8Z`, { fill: solid(wood), edge: darker(wood, 0.5), thick: 6 }),
    ),
    shape(tuft(-170, 12, 90) + tuft(130, 12, 110), solid(colour)),
  ];
};
const stack = colour => {
  const hay = mix(colour, "#e8c060", 0.8);
  return [
    shape("M-190 8Q-220 -150 -120 -230Q-50 -330 0 -340Q60 -330 130 -220Q220 -140 190 8Z", {
      fill: solid(hay),
      edge: darker(hay, 0.5),
      thick: 8,
    }),
    lines(
      ["M-110 -30q20 -80 70 -130M-20 -40q0 -110 30 -180M90 -30q0 -70 -24 -130M-60 -210q30 -50 50 -60"],
      darker(hay, 0.35),
      9,
      0.6,
    ),
  ];
};
const shrub = colour => [
  shape(bush(0, 10, 300), solid(colour)),
  shape(ring(20, -90, 60, 40), { fill: lighter(colour, 0.35), alpha: 0.35 }),
];
const pine = colour => [shape(trunk(0, 0, 120, 22), darker(colour, 0.5)), shape(fir(0, -40, 640), solid(colour))];
const snowy = colour => [pine(colour), shape(fir(16, -250, 430), { fill: "#f4fbff", alpha: 0.45 })];
const stem = colour => [
  shape(trunk(0, 0, 4000, 70), lit(mix(colour, "#4a3828", 0.4))),
  shape(tuft(30, 6, 170), solid(colour)),
];
const fronds = colour =>
  shape([-75, -48, -20, 8, 36, 66].map(angle => leaf(0, 10, 400, 62, angle)).join(""), solid(colour));
const rock = colour => [
  shape(stone(0, 8, 330, 260), solid(colour)),
  shape("M-30 -252L66 -216L110 -100L10 -150Z", { fill: lighter(colour, 0.45), alpha: 0.4 }),
];
const spire = colour => [
  shape(
    way([
      [-150, 8],
      [-96, -330],
      [-104, -560],
      [-20, -640],
      [70, -590],
      [66, -300],
      [140, 8],
    ]),
    lit(colour),
  ),
  lines(["M-98 -330H66M-110 -200H90M-100 -500H68"], darker(colour, 0.35), 12, 0.5),
];
const ember = colour => [
  shape(
    way([
      [-170, 8],
      [-70, -380],
      [-10, -560],
      [40, -360],
      [150, 8],
    ]),
    lit(colour),
  ),
  lines(["M0 -470L-16 -330L30 -220L0 -90L40 0"], "#ff9a3c", 14, 0.9),
];
const puff = colour => [
  shape(
    ring(0, -60, 190, 90) + ring(-80, -120, 110, 80) + ring(60, -150, 130, 100),
    down(lighter(colour, 0.85), colour),
  ),
];
const rushes = colour =>
  shape([-70, -30, 10, 50, 90].map((x, k) => reed(x, 8, 330 + (k % 3) * 60, 14)).join(""), solid(colour));
const thorns = colour => shape(cactus(0, 8, 420), solid(colour));
const bare = one(deadTree(0, 8, 640));
const palms = one(palm(0, 8, 620));
const fang = colour => [
  shape(
    way([
      [-130, 8],
      [-40, -300],
      [0, -470],
      [46, -280],
      [120, 8],
    ]),
    lit(colour),
  ),
  shape(
    way([
      [-110, -4000],
      [-60, -900],
      [0, -640],
      [40, -900],
      [110, -4000],
    ]),
    lit(darker(colour, 0.15)),
  ),
];
const ferns = colour =>
  shape([-64, -30, 0, 30, 64].map(angle => leaf(0, 10, 300, 40, angle)).join(""), solid(colour));
const grass = colour => shape(tuft(0, 8, 300) + tuft(70, 12, 200), solid(colour));
const ball = colour => [
  shape(trunk(0, 0, 120, 22), darker(colour, 0.5)),
  [300, 180].map((y, i) => disc(0, -y, 70 + i * 30, solid(colour))),
];
const clipped = colour => [
  shape("M-130 8V-240H-80V-300H-30V-240H30V-300H80V-240H130V8Z", solid(colour)),
  shape("M-130 -200H130V-180H-130Z", { fill: lighter(colour, 0.4), alpha: 0.4 }),
];
const cactus_ = colour => shape(cactus(0, 8, 420), solid(mix(colour, "#5c8a50", 0.7)));
const signpost = colour => [
  box(-12, -420, 24, 428, 4, lit(darker(colour, 0.3))),
  shape("M-20 -400H130L170 -360L130 -320H-20ZM20 -290H-120L-160 -255L-120 -220H20Z", solid(lighter(colour, 0.2))),
];
const shell = colour => [
  shape("M0 8Q-150 -20 -130 -140Q-60 -220 0 -220Q60 -220 130 -140Q150 -20 0 8Z", solid("#f4e4d4")),
  lines(["M0 0L-90 -170M0 0L-34 -205M0 0L34 -205M0 0L90 -170"], mix(colour, "#b89484", 0.7), 9, 0.7),
];
const toadstool = colour => [
  glow(0, -260, 300, "#7ff0e8", 0.3),
  shape(mushroom(0, 12, 400), { fill: solid(lighter(colour, 0.25)), edge: darker(colour, 0.5), thick: 6 }),
];
const wall = colour =>
  [0, 1, 2].map(row =>
    [-1, 0, 1].map(k =>
      box(
        k * 92 - 46 + (row % 2) * 34,
        -62 * (row + 1),
        90,
        60,
        16,
        solid((k + row) % 2 ? colour : lighter(colour, 0.2)),
      ),
    ),
  );
const lamp = colour => [
  box(-12, -560, 24, 566, 4, lit(colour)),
  glow(0, -610, 240, "#ffd07a", 0.5),
  shape("M-50 -560L-64 -670H64L50 -560Z", { fill: "#ffe6a4", edge: darker(colour, 0.4), thick: 12 }),
  shape("M-84 -666L0 -730L84 -666Z", darker(colour, 0.3)),
];
const ship = (colour, share) => {
  const tone = mix(["#c0584a", "#4a8a9a", "#d8a044", "#7a9a5c"][Math.round(share * 7) % 4], colour, 0.25);
  return [
    box(-14, -620, 20, 460, 4, lit(colour)),
    shape("M14 -600L190 -220L14 -200Z", solid("#f0e4c8")),
    shape(
      "M-230 -170H230Q190 0 110 8H-130Q-200 -30 -230 -170Z",
      { fill: solid(tone), edge: darker(tone, 0.5), thick: 8 },
    ),
    [-90, 30].map(x => box(x, -120, 56, 56, 6, "#ffe08a")),
  ];
};
const letterTree = colour => [
  bare(colour),
  [-130, -400, -170, -520, -60, -590, 70, -480, 150, -560, 30, -350, 120, -390, -90, -300].map((x, i, all) =>
    i % 2
      ? ""
      : placed(
          x,
          all[i + 1],
          [box(-36, -25, 72, 50, 3, "#fffaf0"), lines(["M-36 -25L0 8L36 -25"], "#a08c70", 6)],
          1,
          ((i * 47) % 40) - 20,
        ),
  ),
];
const banner = colour => [
  box(-12, -680, 24, 688, 4, lit(darker(colour, 0.3))),
  shape("M12 -670q70 -34 130 4t120 -4v200q-60 34 -120 0t-130 8Z", solid(lighter(colour, 0.3))),
];
const bottle = (colour, share) => {
  const tone = Math.round(share * 7) % 2 ? mix(colour, "#b07c48", 0.7) : colour;
  return placed(
    0,
    0,
    [
      shape("M-90 8V-270Q-90 -340 -36 -370V-480H36V-370Q90 -340 90 -270V8Z", {
        fill: solid(lighter(tone, 0.2)),
        edge: darker(tone, 0.5),
        thick: 8,
      }),
      box(-66, -260, 24, 200, 12, { fill: "#ffffff", alpha: 0.5 }),
      box(-30, -530, 60, 60, 6, "#a8804c"),
    ],
    1,
    8,
  );
};
const wagon = (colour, share) => {
  const tone = mix(["#d0604a", "#e8b04a", "#5a9a9a", "#9a6ab0"][Math.round(share * 7) % 4], colour, 0.2);
  return [
    shape("M-190 -110Q-210 -390 0 -400Q210 -390 190 -110Z", { fill: solid(tone), edge: darker(tone, 0.5), thick: 9 }),
    box(-215, -130, 430, 62, 8, lit(mix(colour, "#8a5a34", 0.6))),
    [-120, 120].map(x => [disc(x, -40, 56, { edge: "#4c3020", thick: 18 }), disc(x, -40, 14, "#4c3020")]),
  ];
};
const ruin = colour => [
  box(-80, -420, 160, 420, 4, lit(colour)),
  lines(["M-36 -20V-400M6 -20V-400M46 -20V-400"], darker(colour, 0.25), 10, 0.5),
  shape("M-80 -410L-50 -470L0 -430L40 -500L80 -410Z", lit(colour)),
  box(-108, -54, 216, 62, 6, lit(lighter(colour, 0.1))),
];
const pumpkin = colour => [
  [-110, 110, -56, 56, 0].map(
    (x, i) => oval(x, -140, 110, 150 - (i < 2 ? 14 : 0), solid(i % 2 ? colour : lighter(colour, 0.08))),
  ),
  shape("M-16 -270Q-10 -340 40 -370L64 -340Q24 -320 24 -270Z", "#6c8a3c"),
];
const cabbage = colour => fronds(mix(colour, "#5c8a3c", 0.85));
// Where the land is only planned
const sketches = [palm(0, 8, 620), stone(0, 8, 330, 260), trunk(0, 0, 190, 24) + crown(0, 0, 460)].map(
  form => colour => shape(form, { fill: "#ffffff", edge: colour, thick: 9, dash: "30 20", alpha: 0.8 }),
);
const season = (_, share) => tree(["#f0b0c0", "#88b05c", "#e8a848", "#dce4f0"][Math.round(share * 7) % 4]);
const spring = colour => [
  shape("M-210 -80Q-200 0 0 8Q200 0 210 -80Z", solid(colour)),
  oval(0, -84, 210, 50, lighter(colour, 0.4)),
  oval(0, -84, 176, 36, "#7cd4dc"),
  [-70, 10, 84].map((x, i) => disc(x, -190 - i * 46, 52 + i * 14, { fill: "#ffffff", alpha: 0.3 })),
];

module.exports = {
  flanks,
  laden,
  slim,
  fence,
  stack,
  ferns,
  grass,
  ball,
  clipped,
  cactus: cactus_,
  signpost,
  shell,
  toadstool,
  wall,
  lamp,
  ship,
  letterTree,
  banner,
  bottle,
  wagon,
  ruin,
  pumpkin,
  cabbage,
  sketches,
  season,
  spring,
  column,
  pipe,
  golden,
  post,
  shelves,
  house,
  curtain,
  staves,
  standard,
  cane,
  taper,
  web,
  rib,
  block,
  cask,
  tree,
  shrub,
  pine,
  snowy,
  stem,
  fronds,
  rock,
  spire,
  ember,
  puff,
  rushes,
  thorns,
  bare,
  palms,
  fang,
};
