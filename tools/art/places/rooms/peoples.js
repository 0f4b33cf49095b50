// What lies on a people's floors, 1240 × 260, and what hangs from its ceilings, 380 × 380. "rug" and "lamp" belong to
// whoever has none of his own.
const { disc, oval, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { points } = require("../plants.js");
const { INK, GOLD, solid, poly, bar, lines, glow, blot } = require("../build.js");

const n = Math.round;

// --- Floors: the middle is on 0, 0 ---

// Woven: fringes at its ends, diamonds between two hems, and a medallion
const hem = (wide, high, thick, tone) => [
  oval(0, 0, wide, high, { edge: "#2a1410", thick: thick + 8 }),
  oval(0, 0, wide, high, { edge: tone, thick }),
];
const around = (count, wide, high, draw) =>
  Array.from({ length: count }, (_, i) => {
    const turn = (2 * Math.PI * i) / count;
    return draw(wide * Math.cos(turn), high * Math.sin(turn), i);
  });
const diamond = (x, y, wide, high, look) =>
  shape(`M${n(x - wide)} ${n(y)}l${wide} ${-high}l${wide} ${high}l${-wide} ${high}Z`, look);
const woven = (field, hems, dots, middle) => [
  blot(0, 12, 610, 112, "#1a0c04", 0.5),
  around(72, 580, 104, (x, y) => disc(x, y, 7, { fill: lighter(hems, 0.4), edge: "#2a1410", thick: 3 })),
  oval(0, 0, 566, 97, { fill: down(darker(field, 0.2), lighter(field, 0.1)), edge: "#2a120c", thick: 10 }),
  hem(532, 87, 8, hems),
  around(28, 470, 73, (x, y, i) => diamond(x, y, 26, 8, i % 2 ? lighter(hems, 0.2) : dots)),
  hem(408, 58, 6, hems),
  oval(0, 0, 400, 55, down(darker(field, 0.4), darker(field, 0.2))),
  [-270, 270].map(x => [diamond(x, 0, 74, 20, { fill: hems, edge: "#2a1410", thick: 5 }), diamond(x, 0, 40, 10, dots)]),
  diamond(0, 0, 180, 46, { fill: hems, edge: "#2a1410", thick: 6 }),
  diamond(0, 0, 144, 36, middle),
  diamond(0, 0, 70, 17, lighter(hems, 0.5)),
];

// An animal's skin, its legs spread
const skin = (tone, spots) => [
  blot(0, 12, 580, 110, "#1a0c04", 0.5),
  shape(
    "M-330 -66Q-352 -96 -436 -104Q-470 -96 -446 -80Q-392 -66 -388 -36L-470 -42Q-494 -62 -512 -40Q-570 -22 -574 0Q-570 22 -512 40" +
      "Q-494 62 -470 42L-388 36Q-392 66 -446 82Q-470 98 -436 106Q-352 100 -322 72Q0 92 322 72Q352 100 436 106Q470 98 446 82" +
      "Q396 66 398 26Q470 22 560 -4Q470 -14 398 -22Q396 -66 446 -80Q470 -96 436 -104Q352 -96 330 -66Q0 -84 -330 -66Z",
    solid(tone, 9),
  ),
  shape("M-330 -14Q0 -56 330 -14Q330 26 0 50Q-330 26 -330 -14Z", { fill: lighter(tone, 0.25), alpha: 0.8 }),
  [-18, 18].map(y => disc(-520, y, 6, INK)),
  spots,
];
const stripes = lines(
  [-260, -170, -80, 80, 170, 260].map(
    x => `M${x} -62Q${n(x * 0.86)} -30 ${n(x * 0.96)} -8M${x} 70Q${n(x * 0.86)} 44 ${n(x * 0.96)} 24`,
  ),
  "#4a2a18",
  20,
);
const patches = points("-300,-30 -150,34 -40,-34 120,20 250,-28 330,26 -240,30").map(([x, y], i) =>
  oval(x, y, 62 - (i % 3) * 12, 15, "#f4ead4"),
);
const sewn = shape(
  "M-290 0l40 -16l40 16l40 -16l40 16l40 -16l40 16l40 -16l40 16l40 -16l40 16l40 -16l40 16l40 -16l40 16",
  {
    edge: "#d8503c",
    thick: 12,
  },
);

// Mats side by side, wider in front
const mats = (tone, edge) => [
  blot(0, 14, 610, 112, "#1a0c04", 0.4),
  [-1, 0, 1].map(i => {
    const at = (u, y) => n((i + u) * (350 + y * 0.34));
    return [
      shape(`M${at(-0.5, -94)} -94H${at(0.5, -94)}L${at(0.5, 94)} 94H${at(-0.5, 94)}Z`, solid(tone, 6)),
      lines(
        [-66, -40, -12, 18, 50].map(y => `M${at(-0.42, y)} ${y}H${at(0.42, y)}`),
        darker(tone, 0.3),
        4,
        0.4,
      ),
      [-0.47, 0.47].map(u => line(at(u, -92), -92, at(u, 92), 92, edge, 17)),
    ];
  }),
];

const rugs = {
  rug: woven("#a83c2c", "#e9b94e", "#3f7c86", "#2f6470"),
  rug_elf: woven("#3c5c94", "#d4dfe8", "#8a6ab8", "#5c9aa4"),
  rug_undead: woven("#54405c", "#a8b478", "#8a8494", "#3c5044"),
  rug_desert: woven("#c87838", "#f4dca0", "#2f8a8c", "#a8442c"),
  rug_goblin: woven("#4c8050", "#e8a83c", "#8a5ab0", "#c8543c"),
  rug_dwarf: woven("#6c5848", "#c88a4c", "#8ca0b0", "#8a3c30"),
  rug_snow: woven("#5c7c98", "#f0f4f8", "#b8603c", "#7c98b0"),
  rug_copper: woven("#3f8478", "#e0a04c", "#e8d8a8", "#a8642c"),
  rug_orc: skin("#a8683c", stripes),
  rug_troll: skin("#d0a050", stripes),
  rug_tauren: skin("#8a5a3c", [patches, sewn]),
  rug_tea: mats("#b8c078", "#3c5c48"),
  rug_boat: mats("#c8a468", "#3c6c80"),
};

// --- Lamps: what shines is on 0, -84 ---
const hung = [glow(0, -84, 170, "#ffc860", 0.4), line(0, -240, 0, -150, INK, 8)];
const flame = (x, y, size = 1) =>
  placed(
    x,
    y,
    [
      shape("M-15 0Q-24 -26 0 -52Q24 -26 15 0Z", solid("#f0782c", 4)),
      shape("M-7 -2Q-10 -16 0 -28Q10 -16 7 -2Z", "#fff0a0"),
    ],
    size,
  );
const lantern = [
  glow(0, -84, 170, "#ffc860", 0.4),
  line(0, -240, 0, -160, INK, 8),
  shape("M-42 -128h84l-12 88h-60Z", { fill: down("#fff0b8", "#f08a2a"), edge: INK, thick: 10 }),
  lines(["M-15 -124l4 80M15 -124l-4 80"], INK, 6),
  shape("M-58 -126L0 -172L58 -126Z", solid("#5a3a22", 6)),
  shape("M-36 -42h72l-8 16h-56Z", solid("#5a3a22", 6)),
];
const paper = [
  hung,
  shape("M-34 -142Q-84 -84 -34 -26H34Q84 -84 34 -142Z", {
    fill: down("#ff8a5c", ["#ffd08a", 50], "#e8542c"),
    edge: INK,
    thick: 9,
  }),
  lines(["M-52 -116H52M-60 -84H60M-52 -52H52"], "#8a2c1c", 5, 0.6),
  bar(-38, -154, 76, 16, "#4a2c1c", 4, 6),
  bar(-38, -32, 76, 14, "#4a2c1c", 4, 6),
  line(0, -18, 0, 30, GOLD, 9),
];
const moon = [
  glow(0, -84, 170, "#cfe4ff", 0.6),
  line(0, -240, 0, -150, INK, 7),
  shape("M10 -150A68 68 0 1 0 62 -54A58 58 0 0 1 10 -150Z", { fill: down("#ffffff", "#b8d4f0"), edge: INK, thick: 9 }),
  disc(26, -94, 15, { fill: "#fff8d0", edge: INK, thick: 6 }),
];
const ring = [
  hung,
  lines(["M0 -170L-96 -76M0 -170L96 -76"], INK, 8),
  oval(0, -66, 100, 24, { edge: INK, thick: 28 }),
  oval(0, -66, 100, 24, { edge: "#8a8c98", thick: 14 }),
  [-92, -34, 34, 92].map((x, i) => [
    bar(x - 11, i % 3 ? -78 : -100, 22, 38, "#f6ecd0", 4, 5),
    flame(x, i % 3 ? -80 : -102, 0.8),
  ]),
];
const bowl = [
  hung,
  lines(["M0 -176L-74 -84M0 -176L74 -84"], INK, 8),
  flame(-26, -86, 1.1),
  flame(26, -86, 1.1),
  flame(0, -86, 1.6),
  shape("M-88 -92H88Q76 -22 0 -20Q-76 -22 -88 -92Z", solid("#7a5440", 9)),
  [-1, 1].map(side =>
    shape(
      `M${side * 74} -84Q${side * 124} -92 ${side * 116} -146Q${side * 92} -116 ${side * 60} -104Z`,
      solid("#f0e4c8", 7),
    ),
  ),
];
const bulb = [
  hung,
  bar(-24, -166, 48, 34, "#8a7a70", 5, 8),
  disc(0, -84, 52, { fill: down("#fffbe0", "#f8c850"), edge: INK, thick: 9 }),
  lines(["M-18 -128L-14 -84L0 -100L14 -84L18 -128"], "#e8642a", 7),
];
const candles = [
  glow(0, -84, 170, "#c8f0a0", 0.4),
  line(0, -240, 0, -90, INK, 9),
  lines(["M-86 -84Q-80 -40 0 -40Q80 -40 86 -84M0 -90V-34"], INK, 24),
  lines(["M-86 -84Q-80 -40 0 -40Q80 -40 86 -84M0 -90V-34"], "#6c6478", 11),
  [-86, 86].map(x => [bar(x - 12, -122, 24, 40, "#ece8d0", 4, 5), flame(x, -124)]),
];
const pierced = [
  hung,
  poly(points("0,-160 62,-84 0,-8 -62,-84"), "#d8983c", 9),
  points("0,-116 -26,-84 26,-84 0,-52").map(([x, y], i) =>
    diamond(x, y, 13, 16, ["#fff0a0", "#6cd0c8", "#6cd0c8", "#ff9a6c"][i]),
  ),
  disc(0, 2, 11, solid(GOLD, 6)),
];
const lamps = {
  lamp: lantern,
  lamp_tea: paper,
  lamp_elf: moon,
  lamp_dwarf: ring,
  lamp_snow: ring,
  lamp_copper: ring,
  lamp_orc: bowl,
  lamp_troll: bowl,
  lamp_tauren: bowl,
  lamp_goblin: bulb,
  lamp_undead: candles,
  lamp_desert: pierced,
};

const sized = (all, wide, high, foot) =>
  Object.fromEntries(Object.entries(all).map(([name, parts]) => [name, [wide, high, placed(wide / 2, foot, parts)]]));
module.exports = { ...sized(rugs, 1240, 260, 130), ...sized(lamps, 380, 380, 270) };
