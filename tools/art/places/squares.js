// A town's square, where the party stands: the pattern under its feet (white, to be tinted), beside it what the
// town is called after, and at its other side a tree of the land with what this people has under one. All that stands
// there is 240 high at most: above it are names.
const { oval, shape, disc, picture, placed, lighter, darker, down } = require("../svg.js");
const { readTable } = require("../tables.js");
const { partsOf } = require("../things/parts.js");
const { thing } = require("../things/painted.js");
const { mass } = require("./land.js");
const { points, ring, way, crown, trunk, fir, palm, deadTree, tuft, stone } = require("./plants.js");
const { INK, solid, bar, rod, lines, glow, shadow, flowers } = require("./build.js");
const { rows, names } = require("./maps.js");
const { things } = require("./yards.js");
const { pavings } = require("./streets.js");

// --- What a town is called after: what it stands in, its sign, and what it is made of; how the town lies (town/lays.js), or
// - where it has streets; and what stands behind its second row and its third (behind.js), or - ---
const CALLED = `
麦溪镇  basin   wheat            gold     fields   sheaves       -
晨钟城  basin   bell             #e6b23c  -        houses_human  canal
桅杆镇  deck    sailboat         wood     harbour  boats         nets
半腰镇  plinth  teapot           #b8603c  slope    -             -
铁门镇  plinth  medieval-gate    iron     -        bars          canal
分期镇  plinth  coins-pile       gold     harbour  stalls        crates
雨棚镇  fire    umbrella         #d8503c  trees    -             umbrellas
炉脚镇  plinth  furnace          #b8603c  mine     -             forges
深砧城  basin   anvil            steel    mine     houses_snow   forges
吊臂镇  deck    hook             iron     harbour  crates        boats
滴水镇  basin   bamboo-fountain  #6a9a48  canals   umbrellas     -
借营镇  fire    camping-tent     #c8a468  camp     tents         -
守篱镇  plinth  ranch-gate       wood     fields   paddock       -
敞笼镇  fire    bird-cage        gold     camp     cages         -
锯节镇  fire    bamboo           #6a9a48  -        bamboo        timber
豁口镇  plinth  broken-wall      stone    slope    -             rampart
墙根镇  fire    stone-wall       stone    -        rampart       laundry
论滴镇  deck    barrel-leak      wood     dunes    -             crates
柜台镇  plinth  scales           gold     plaza    stalls        vaults
换班镇  plinth  pocket-watch     gold     canals   clocks        -
暮钟城  plinth  bell             #7a6a9c  graves   houses_undead -
灰烛镇  plinth  candles          wax      graves   -             bars
回执镇  plinth  mailbox          #d8503c  slope    -             letters
肋梁镇  fire    ribcage          bone     dunes    ribs          -
白牙镇  fire    ridged-horn      bone     harbour  pipes         stalls
泵桥镇  basin   windpump         wood     canals   pumps         -
立桩镇  deck    axe-in-stump     wood     marsh    timber        -
苇墙镇  fire    reed             #6a9a48  marsh    -             masks
挪窝镇  deck    camel            #c89a5c  dunes    wagons        -
随礼镇  plinth  present          #d8503c  plaza    stalls        feast
敬酒镇  fire    beer-stein       wood     camp     feast         -
系云镇  deck    zeppelin         #7a5aa0  jetties  laundry       clouds
落桨镇  deck    paddles          wood     jetties  boats         clouds
拓印镇  plinth  rune-stone       stone    mine     -             snow
左行镇  plinth  direction-sign   wood     fields   orchard       wagons
右行镇  fire    direction-signs  wood     canyon   wagons        -
月井镇  basin   moon             gold     trees    -             moons
渡叶镇  basin   oak-leaf         wood     harbour  birches       boats
银叶城  basin   linden-leaf      silver   trees    houses_elf    -
挂贝镇  deck    scallop          bone     harbour  nets          boats
树瘤镇  fire    stump-regrowth   wood     trees    -             totems
候汤镇  basin   cooking-pot      #b8603c  slope    -             springs
秋尾镇  fire    maple-leaf       #d8503c  fields   maples        -
暂名镇  deck    wooden-sign      wood     harbour  hoardings     boats
歇摊镇  deck    rocking-chair    wood     plaza    lights        stalls
赤岩镇  fire    menhir           #b8603c  canyon   -             -
喊话镇  fire    bugle-call       gold     canyon   -             horns
战鼓城  fire    drum             #b8473a  canyon   houses_orc    drums
风蹄镇  fire    horseshoe        iron     camp     tents         -
图腾城  fire    totem            wood     camp     houses_tauren -
`;

// How a people hews its stones, which tree it has and in which colour, and what is under that
const PEOPLES = {
  human: ["#c4bcb0", crown, "#7c9c54", "bench"],
  boat: ["#b8bcb4", crown, "#98a070", "stores"],
  tea: ["#bcc0b0", crown, "#6c9c5c", "table"],
  dwarf: ["#a49c98", fir, "#6c8c74", "stores"],
  snow: ["#b0bac8", fir, "#7c9ca0", "bench"],
  copper: ["#c8a878", fir, "#8c9c6c", "stores"],
  elf: ["#ccd8d4", crown, "#6c9c94", "bench"],
  orc: ["#b08c70", deadTree, "#8a6848", "drums"],
  troll: ["#a8a884", palm, "#7ca054", "drums"],
  undead: ["#9c98a0", deadTree, "#746c74", "bench"],
  tauren: ["#bca484", crown, "#98a860", "drums"],
  goblin: ["#b0a898", palm, "#8ca060", "stores"],
  desert: ["#dcc090", palm, "#88a468", "table"],
};

// Hangs in its frame: the sign of one rings in the air.
const bell = colour => [
  [-76, 76].map(x => rod(x, 0, x, -144, 13)),
  rod(-94, -150, 94, -150, 15),
  shape("M-14 -146H14V-122H-14Z", solid(colour)),
  disc(0, -24, 13, solid(darker(colour, 0.3))),
  shape("M-58 -28Q-40 -44 -38 -82Q-36 -128 0 -128Q36 -128 38 -82Q40 -44 58 -28Z", solid(colour, 5)),
  lines(["M-44 -46H44M-36 -96H36"], darker(colour, 0.35), 5, 0.6),
];

const crane = load => [
  rod(-70, 0, -70, -176, 15),
  rod(-70, -110, -10, -170, 10),
  rod(-84, -172, 76, -172, 13),
  lines(["M56 -170V-110"], "#c8a468", 7),
  placed(56, -78, load),
];

// With its lowest point on 0, as large as there is room
function standing(sign, colour, wide, high) {
  if (sign === "bell") return bell(colour);
  if (sign === "umbrella") return things.parasol[1];
  if (sign === "hook") return crane(thing(sign, 84, colour, 0.7));
  const { width, height } = partsOf(sign).bounds,
    scale = Math.min(wide / width, high / height);
  return placed(0, (-height * scale) / 2, thing(sign, Math.max(width, height) * scale, colour, 0.7));
}

const [bench, stores, table, warDrum] = ["bench", "stores", "tea_table", "drum"].map(name => things[name][1]);
const drum = (x, size) => placed(x, 4, warDrum, size);
const campfire = x =>
  placed(x, 4, [
    glow(0, -34, 90, "#ffb347", 0.5),
    lines(["M-44 0L26 -26M44 0L-26 -26"], INK, 21),
    lines(["M-44 0L26 -26M44 0L-26 -26"], "#8a5f3c", 13),
    shape(
      "M-34 -14Q-44 -52 -14 -72Q-14 -52 -4 -52Q-8 -88 16 -110Q14 -78 30 -62Q46 -40 32 -14Z",
      down("#ffe07a", "#e8622a"),
    ),
    shape("M-14 -14Q-16 -36 4 -52Q6 -36 16 -30Q18 -20 12 -14Z", "#fff2b8"),
  ]);

const stands = {
  basin: (tone, it) => [
    shadow(188, 16),
    oval(0, -52, 170, 30, solid(tone, 5)),
    oval(0, -52, 148, 22, { fill: down("#4a8fa0", "#8cd0d8"), edge: darker(tone, 0.5), thick: 4 }),
    bar(-40, -74, 80, 26, tone, 4, 5),
    placed(0, -72, it(180, 164)),
    lines(["M-40 -66Q-84 -92 -104 -48M40 -66Q84 -92 104 -48"], "#dcf6fa", 8, 0.9),
    shape("M-170 -50Q-168 -2 -126 6H126Q168 -2 170 -50Q100 -22 0 -22Q-100 -22 -170 -50Z", solid(tone, 5)),
    lines(["M-150 -20Q0 12 150 -20M-84 -22V2M0 -18V4M84 -22V2"], darker(tone, 0.4), 4, 0.45),
  ],
  plinth: (tone, it) => [
    shadow(170, 15),
    bar(-148, -18, 296, 24, tone, 3, 5),
    bar(-92, -66, 184, 50, tone, 3, 5),
    bar(-104, -76, 208, 16, tone, 3, 5),
    bar(-50, -54, 100, 26, "#d8b468", 3, 4),
    placed(0, -76, it(200, 164)),
    [-124, 124].map(x => flowers(x, -30, 44)),
  ],
  deck: (tone, it) => [
    shadow(180, 15),
    bar(-166, -34, 332, 40, "#a07850", 3, 5),
    lines(["M-160 -14H160", "M-84 -30V-16M10 -30V-16M96 -30V-16M-40 -10V2M60 -10V2"], "#5a3a22", 4, 0.6),
    placed(0, -34, it(220, 200)),
    [-150, 150].map(x => rod(x, 2, x, -92, 16)),
    lines(["M-150 -78Q-124 -40 -98 -36M150 -78Q124 -40 98 -36"], "#d8c090", 8),
  ],
  fire: (tone, it) => [
    shadow(184, 15),
    shape(stone(0, 2, 250, 62), solid(tone, 5)),
    placed(0, -48, it(200, 186)),
    drum(-134, 0.76),
    campfire(134),
  ],
};

// A capital's has steps, and a torch at each side.
const torch = x => [
  rod(x, 8, x, -150, 14, "#6a5c58"),
  glow(x, -190, 80, "#ffc860", 0.6),
  shape(`M${x - 24} -156H${x + 24}L${x + 14} -134H${x - 14}Z`, solid("#d8a048")),
  placed(x, -154, [
    shape("M-22 0Q-36 -34 -12 -58Q-10 -42 -2 -40Q-2 -66 16 -82Q14 -58 26 -44Q36 -22 22 0Z", solid("#f0782c", 3)),
    shape("M-11 -2Q-14 -22 2 -38Q4 -24 13 -18Q16 -8 11 -2Z", "#fff0a0"),
  ]),
];
const stately = (tone, parts) => [
  shadow(222, 18),
  oval(0, 2, 212, 28, solid(tone, 5)),
  oval(0, -8, 208, 26, solid(tone, 4)),
  [-186, 186].map(torch),
  placed(0, -10, parts, 0.9),
];

const called = Object.fromEntries(
  CALLED.trim()
    .split("\n")
    .map(row => row.split(/\s+/))
    .map(([town, ...look]) => [town, look]),
);
const regions = readTable("regions").filter(({ city }) => city > 0);
const peopleOf = Object.fromEntries(
  regions.map(({ name, map, side }) => [
    name,
    rows.find(row => row[0] === map)[names.indexOf(side === "部落" ? "tribe" : "builders")],
  ]),
);
const towns = regions.map(({ name, city }) => {
  if (!called[name]) throw new Error(`squares.js: what is ${name} called after?`);
  const [stand, sign, colour] = called[name],
    [tone] = PEOPLES[peopleOf[name]],
    parts = stands[stand](tone, (wide, high) => standing(sign, colour, wide, high));
  return picture(`square/${name}`, 560, 290, placed(280, 260, city > 1 ? stately(tone, parts) : parts));
});

// --- Under a tree ---
const under = { bench, stores, table, drums: [drum(-70, 0.66), drum(60, 0.82), drum(0, 0.5)] };
const lone = new Map([
  [fir, fir(-74, 0, 170) + fir(70, 2, 196) + fir(-4, 4, 236)],
  [palm, palm(-66, 0, 150) + palm(34, 2, 178)],
  [deadTree, deadTree(0, 0, 236)],
  [crown, crown(0, 0, 236) + ring(-84, -118, 44, 38) + ring(84, -122, 44, 38)],
]);
const shades = Object.entries(PEOPLES).map(([people, [, tree, colour, what]]) =>
  picture(
    `square/tree_${people}`,
    360,
    290,
    placed(180, 260, [
      shadow(150, 14),
      tree === crown ? shape(trunk(0, 0, 130, 15), solid("#8a6240")) : "",
      mass(lone.get(tree), {
        fill: down(lighter(colour, 0.12), darker(colour, 0.25)),
        edge: darker(colour, 0.55),
        thick: 4,
      }),
      tree === crown
        ? [
            shape(ring(-18, -176, 38, 30) + ring(-62, -134, 26, 19) + ring(56, -142, 22, 17), {
              fill: "#fff8d0",
              alpha: 0.22,
            }),
            lines(["M-40 -104q24 18 48 0M22 -132q22 16 42 -2M-96 -104q14 10 28 0"], darker(colour, 0.5), 4, 0.5),
          ]
        : "",
      shape(tuft(-126, 8, 40) + tuft(128, 8, 34), solid("#8a9a58", 3)),
      placed(0, 4, under[what]),
    ]),
  ),
);

// --- What the party stands on, flat on the ground ---
const [ACROSS, DEEP] = [560, 160];
const at = (reach, turn) => [ACROSS * reach * Math.cos(turn), DEEP * reach * Math.sin(turn)];
const TURN = 2 * Math.PI;
const wedges = (from, to, count, { gap = 0.06, each = () => true } = {}) =>
  Array.from({ length: count }, (_, i) => {
    const turns = [gap, 0.5, 1 - gap].map(share => ((i + share) / count) * TURN),
      corners = [...turns.map(turn => at(to, turn)), ...turns.reverse().map(turn => at(from, turn))];
    return each(i) ? way(corners) : "";
  }).join("");
const rays = (count, reach, waist, side) =>
  Array.from({ length: count }, (_, i) => {
    const turn = (i / count) * TURN + TURN / 4;
    return way([[0, 0], at(reach, turn), at(waist, turn + (side * TURN) / count / 2)]);
  }).join("");
const PALE = "#fffaf0",
  DEEPER = "#c8b49c",
  JOINT = "#5a4a38";
const rim = (reach, look) => oval(0, 0, ACROSS * reach, DEEP * reach, look);
const star = (count, waist) => isGrand =>
  [1, -1].map(side =>
    shape(rays(isGrand ? count * 2 : count, 0.6, isGrand ? waist * 1.5 : waist, side), {
      fill: side > 0 ? PALE : DEEPER,
      edge: JOINT,
      thick: 2.5,
      alpha: 0.85,
    }),
  );
const petal = (reach, turn, half) =>
  points("0,0 0.7,-1 0.93,-0.5 1,0 0.93,0.5 0.7,1").map(([share, aside]) => at(reach * share, turn + half * aside));
const petals = isGrand =>
  [
    [0.6, 12, DEEPER],
    [0.36, isGrand ? 12 : 6, PALE],
  ].map(([reach, count, fill], i) =>
    shape(
      Array.from({ length: count }, (_, k) =>
        way(petal(reach, ((k + i / 2) / count) * TURN, (0.42 / count) * TURN)),
      ).join(""),
      { fill, edge: JOINT, thick: 2.5, alpha: 0.8 },
    ),
  );
// As one paints it on drums
const zigzag = isGrand =>
  (isGrand ? [0.6, 0.44, 0.28] : [0.6, 0.36]).map((reach, i) =>
    shape(way(Array.from({ length: 36 }, (_, k) => at(reach - (k % 2) * 0.12, (k / 36) * TURN))), {
      fill: i % 2 ? "#fff0d0" : "#c87c5c",
      edge: JOINT,
      thick: 2.5,
      alpha: 0.6,
    }),
  );
// By the street: a rim of stones, and what it is around
const laid = {
  cobbles: [
    star(8, 0.24),
    shape(wedges(0.84, 0.97, 44), { fill: PALE, edge: JOINT, thick: 3, alpha: 0.7 }),
    shape(wedges(0.68, 0.81, 36), { fill: DEEPER, edge: JOINT, thick: 3, alpha: 0.6 }),
  ],
  flags: [
    petals,
    [0.82, 0.68].map((from, odd) =>
      shape(wedges(from, from + 0.14, 40, { gap: 0, each: i => i % 2 === odd }), { fill: DEEPER, alpha: 0.9 }),
    ),
  ],
  planks: [
    star(4, 0.16),
    rim(0.93, { edge: "#8a7048", thick: 15 }),
    rim(0.93, { edge: "#f0dcb0", thick: 8, dash: "20 8" }),
    shape(wedges(0, 0.84, 24, { gap: 0, each: i => i % 2 }), { fill: DEEPER, alpha: 0.5 }),
  ],
  trodden: [
    zigzag,
    shape(wedges(0.72, 0.92, 30, { gap: 0.1, each: i => i % 2 }), { fill: "#c87c5c", alpha: 0.55 }),
    shape(
      Array.from({ length: 26 }, (_, i) => at(0.99, (i / 26) * TURN))
        .map(([x, y], i) => stone(x, y + 9, 46 + (i % 3) * 9, 22 + (i % 2) * 6))
        .join(""),
      { fill: down("#ffffff", "#c4b8a8"), edge: JOINT, thick: 4 },
    ),
  ],
};
const floors = Object.entries(laid).flatMap(([kind, [middle, ...around]]) =>
  [false, true].map(isGrand =>
    picture(`square/${isGrand ? "city_" : ""}${kind}`, 1180, 350, [
      placed(590, 175, [
        rim(1, { fill: "#e8dac4", edge: JOINT, thick: 5, alpha: 0.75 }),
        around,
        rim(0.64, { fill: isGrand ? "#e0b878" : "#f4e8d4", edge: JOINT, thick: 4, alpha: 0.7 }),
        middle(isGrand),
      ]),
    ]),
  ),
);

const WOODEN = ["harbour", "marsh", "jetties", "trees"];
module.exports = {
  pictures: [...towns, ...shades, ...floors],
  table: Object.entries(called).map(([town, [, , , lay, ...behind]]) => [
    town,
    ...[lay, WOODEN.includes(lay) ? "planks" : pavings[peopleOf[town]], ...behind].map(word =>
      word === "-" ? "" : word,
    ),
  ]),
};
