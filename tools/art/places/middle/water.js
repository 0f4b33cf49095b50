// The land behind the first street, white, to be tinted: water and clouds.
const { box, shape, line, oval } = require("../../svg.js");
const { WIDTH, ridge, sheet, around, soft } = require("../land.js");
const { points, ring, fir, reed, deadTree, stone } = require("../plants.js");
const { BOTTOM, middle, LIGHT, TREE, DARK, grown, stand, ripple } = require("./common.js");

// Stone basins, one above the other, water running over their rims.
const basin = ([x, y, wide]) =>
  around(x, wide, at => [
    shape(
      `M${at - wide} ${y}Q${at - wide * 0.9} ${y + 70} ${at - wide * 0.5} ${y + 84}H${at + wide * 0.5}` +
        `Q${at + wide * 0.9} ${y + 70} ${at + wide} ${y}Z`,
      soft("#f4efe6", "#b8b2aa"),
    ),
    shape([-0.6, -0.2, 0.3, 0.66].map(share => `M${Math.round(at + wide * share)} ${y + 8}v${52}`).join(""), {
      edge: "#ffffff",
      thick: 9,
      alpha: 0.8,
      ends: true,
    }),
    oval(at, y, wide, 19, { fill: "#8fd8e0", edge: "#ffffff", thick: 5 }),
  ]);

const pools = middle(
  "pools",
  sheet(ridge(54, 660, 60, 3), BOTTOM, LIGHT),
  [
    [260, 690, 130],
    [640, 720, 120],
    [1160, 676, 140],
    [1620, 706, 150],
    [60, 774, 170],
    [440, 784, 160],
    [900, 770, 190],
    [1370, 780, 180],
    [1760, 790, 140],
    [250, 862, 190],
    [700, 868, 210],
    [1130, 860, 190],
    [1590, 870, 210],
  ].map(basin),
);

const lake = middle(
  "lake",
  sheet(ridge(55, 700, 54, 4), BOTTOM, soft("#c6ccc8", "#e6eae6")),
  shape(
    grown(21, 60, (x, share) => fir(x, 770, 50 + share * 40)),
    DARK,
  ),
  box(0, 768, WIDTH, 312, 0, soft("#a8b8bc", "#eef6f6")),
  shape(
    grown(21, 60, (x, share) => fir(x, 770, -24 - share * 20)),
    { fill: DARK, alpha: 0.35 },
  ),
  line(0, 769, WIDTH, 769, "#ffffff", 4),
  ripple(5, 790, 900, 34),
);

const islet = ([x, y, wide]) =>
  around(x, wide, at => [
    oval(at, y, wide, 15, "#b4b8a4"),
    shape(
      [-0.7, -0.5, -0.3, -0.1, 0.14, 0.3, 0.5, 0.72]
        .map((share, i) => reed(at + wide * share, y, 70 + ((i * 37) % 50)))
        .join(""),
      TREE,
    ),
  ]);

const marsh = middle(
  "marsh",
  sheet(ridge(56, 740, 14, 5), BOTTOM, soft("#c0c6bc", "#dfe2d8")),
  stand(17, 7, 760, 150, TREE, deadTree),
  box(0, 762, WIDTH, 318, 0, soft("#b4bcb8", "#f4f6f0")),
  ripple(7, 780, 900, 24),
  points("160,800,120 620,790,90 1020,816,150 1480,796,110 1820,820,120 380,866,150 1260,870,130").map(islet),
);

const puffs = (seed, y, size, count, alpha, tone = "#ffffff") => [
  shape(
    grown(seed, count, (x, share) => ring(x, y + 16, size * (1 + share), size * (0.5 + share * 0.5)), 220),
    { fill: tone, alpha },
  ),
  box(0, y + 10, WIDTH, BOTTOM - y, 0, { fill: tone, alpha }),
];

const clouds = middle(
  "clouds",
  puffs(41, 770, 80, 10, 0.6, "#d8dce8"),
  puffs(42, 830, 74, 11, 0.8, "#eceef4"),
  puffs(43, 890, 66, 12, 1),
);

// Black rocks in white water, like drops of ink.
const reefs = middle(
  "reefs",
  box(0, 770, WIDTH, 310, 0, soft("#dfe6ea", "#ffffff")),
  line(0, 771, WIDTH, 771, "#ffffff", 5),
  points("150,830,150,120 470,800,90,64 860,850,190,150 1250,806,110,80 1530,856,160,110 1830,816,120,130").map(
    ([x, y, wide, high]) => [
      shape(stone(x, y, wide, high), { fill: soft("#9aa2ac", "#6a727e"), edge: "#ffffff", thick: 3 }),
      oval(x, y + 2, wide * 0.62, 9, { edge: "#ffffff", thick: 5 }),
    ],
  ),
  ripple(11, 790, 930, 20),
);

module.exports = { pictures: [pools, lake, marsh, reefs, clouds] };
