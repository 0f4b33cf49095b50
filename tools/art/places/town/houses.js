// Roofs behind the first street, where a region is a town: houses of stone, wood and clay.
const { box, disc, shape, placed } = require("../../svg.js");
const { points } = require("../plants.js");
const { WOOD, PLASTER, solid, poly, bar, rod, glow, puffs, window, arch, roof, spire } = require("../build.js");
const { town, house, wall } = require("./common.js");

const tall = (tone, wall = PLASTER) => [
  bar(-42, -190, 84, 190, wall),
  window(0, -160, 22, 32),
  window(0, -90, 22, 32),
  spire(0, -184, 116, 110, tone),
];

const sails = placed(
  0,
  -150,
  [0, 1, 2, 3]
    .map(i =>
      placed(
        0,
        0,
        [box(-4, -128, 8, 128, 2, "#5a3a22"), box(4, -124, 30, 96, 2, { fill: "#fbf1d6", edge: "#8a6238", thick: 3 })],
        1,
        18 + i * 90,
      ),
    )
    .concat(disc(0, 0, 10, "#5a3a22")),
);

const mill = [
  poly(points("-48,0 -32,-146 32,-146 48,0"), "#f0dfba"),
  spire(0, -142, 90, 60, "#b65a3a"),
  window(0, -90, 18, 24),
  sails,
];

const village = town("village", [
  [120, house("#b65a3a")],
  [290, house("#4f7186", 110, 70), 20],
  [470, mill],
  [640, house("#a9762c", 150)],
  [860, house("#6f7d45", 120, 76), 12],
  [1040, tall("#6a5a9a")],
  [1210, house("#b65a3a", 120, 74)],
  [1420, house("#4f7186", 150, 90), 6],
  [1600, house("#a9762c", 110, 70)],
  [1790, house("#9a4a3c", 140, 84), 10],
]);

const snowy = (tone, wide, high) => [
  house(tone, wide, high, "#b8aca0"),
  poly(
    [
      [-wide / 2 + 8, -high - 30],
      [-wide / 2 + 18, -high - 60],
      [wide / 2 - 18, -high - 60],
      [wide / 2 - 8, -high - 30],
      [wide * 0.2, -high - 40],
      [0, -high - 26],
      [-wide * 0.2, -high - 42],
    ],
    "#f8fbff",
    3,
  ),
];

const forge = [
  bar(-70, -110, 140, 110, "#8a8078"),
  arch(0, 60, 74, { fill: "#ff9a40", edge: "#3a2a24", thick: 6 }),
  glow(0, -40, 56, "#ff9a40"),
  bar(-20, -230, 40, 124, "#6a625c"),
  puffs(0, -250, 0.9),
  bar(-84, -126, 168, 20, "#6a625c"),
];

const mountain = town("mountain", [
  [130, snowy("#5f6f7d", 140, 80)],
  [330, forge],
  [520, snowy("#7a5a4a", 120, 70), 14],
  [720, snowy("#5f6f7d", 160, 96)],
  [930, tall("#5f6f7d", "#a89c90")],
  [1120, snowy("#7a5a4a", 130, 76)],
  [1330, forge],
  [1540, snowy("#5f6f7d", 150, 84), 10],
  [1770, snowy("#7a5a4a", 130, 80)],
]);

const stilts = (tone, wide = 140) => [
  [-0.4, 0, 0.4].map(u => rod(wide * u, 0, wide * u, -70, 8)),
  bar(-wide / 2 - 14, -78, wide + 28, 14, WOOD),
  bar(-wide / 2, -146, wide, 70, "#d8b888"),
  window(-wide * 0.22, -128, 20, 28),
  window(wide * 0.22, -128, 20, 28),
  roof(0, -140, wide + 36, 56, 40, tone, 1),
];

const boat = tone => [
  rod(0, -30, 0, -170, 8),
  shape("M8 -166Q80 -110 74 -44H8Z", solid("#f8f0dc", 3)),
  shape("M-84 -40H90Q76 0 50 4H-50Q-76 -4 -84 -40Z", solid(tone)),
];

const harbour = town("harbour", [
  [130, stilts("#4f7a86")],
  [330, boat("#c0584a")],
  [520, stilts("#b0623c", 120), 8],
  [720, stilts("#7a8a4c", 160)],
  [930, boat("#4a7a94")],
  [1120, stilts("#4f7a86", 130)],
  [1330, stilts("#b0623c", 150), 10],
  [1550, boat("#d8a044")],
  [1760, stilts("#7a8a4c", 140)],
]);

const clay = (wide, high, dome) => [
  bar(-wide / 2, -high, wide, high, "#ecd0a0"),
  dome
    ? shape(`M${-wide / 2 + 6} ${-high}a${wide / 2 - 6} ${wide / 2 - 6} 0 0 1 ${wide - 12} 0Z`, solid("#5a98a0"))
    : bar(-wide / 2 - 6, -high - 14, wide + 12, 16, "#d8b880"),
  arch(0, 28, 46, { fill: "#6a4a34" }),
  [-0.3, 0.3].map(u => box(wide * u - 7, -high + 18, 14, 22, 7, "#6a4a34")),
];

const desert = town("desert", [
  [120, clay(130, 90, 1)],
  [290, clay(110, 70, 0), 10],
  [470, clay(90, 170, 1)],
  [660, clay(160, 84, 0)],
  [860, clay(130, 110, 1), 6],
  [1060, clay(110, 70, 0)],
  [1240, clay(90, 190, 1)],
  [1430, clay(150, 90, 0)],
  [1620, clay(120, 80, 1), 10],
  [1800, clay(130, 100, 0)],
]);

module.exports = { pictures: [village, mountain, harbour, desert] };
