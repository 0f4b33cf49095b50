// What lies about. The thing's own picture is round here: a disc of 160, its middle 104 above the foot.
const { oval, shape, placed, down } = require("../../svg.js");
const { points, leaf, reed, stone } = require("../plants.js");
const { INK, WOOD, solid, poly, rod, lines, glow, shadow } = require("../build.js");

const rock = (x, wide, high, colour = "#8a7a74") => [
  shape(stone(x, 4, wide, high), solid(colour)),
  shape(`M${x - wide * 0.12} ${4 - high}L${x + wide * 0.2} ${4 - high * 0.86}L${x + wide * 0.06} ${4 - high * 0.4}Z`, {
    fill: "#fff4d8",
    alpha: 0.3,
  }),
];

const herb = [
  300,
  190,
  [
    shadow(120, 14),
    points("-70,112,-24 -50,156,-15 52,162,14 74,118,25 -26,96,-4 28,100,6").map(([x, long, turn]) =>
      shape(leaf(x, 4, long, 44, turn), solid("#6a9a48", 3)),
    ),
  ],
];

const ore = [
  350,
  200,
  [
    shadow(140, 14),
    rock(-84, 130, 150),
    rock(90, 140, 134, "#7a6a66"),
    rock(30, 100, 60, "#9a8a80"),
    points("-110,-60 -76,-104 116,-52 84,-90").map(([x, y]) =>
      poly(
        [
          [x, y - 13],
          [x + 9, y],
          [x, y + 11],
          [x - 9, y],
        ],
        "#f0b45a",
        3,
      ),
    ),
  ],
];

const fish = [
  330,
  180,
  [
    oval(0, -34, 150, 60, { fill: "#5a3a2a", alpha: 0.4 }),
    oval(0, -38, 140, 56, { fill: down("#a8e4de", "#3f8a98"), edge: "#eefcfa", thick: 4 }),
    shape(
      points("-122,130 -104,96 106,140 124,100")
        .map(([x, high]) => reed(x, -20, high, x < 0 ? -6 : 6))
        .join(""),
      solid("#7f8f4a", 3),
    ),
  ],
];

// Where people live, it swims in a tub.
const tub = [
  300,
  160,
  [
    shadow(140, 14),
    placed(
      0,
      0,
      [
        shape("M-118 -64L-100 2Q0 26 100 2L118 -64Z", solid("#a8764a", 5)),
        lines(["M-76 -50L-66 10M-26 -46L-22 16M26 -46L22 16M76 -50L66 10"], "#5a3a22", 4, 0.6),
        lines(["M-110 -32Q0 -4 110 -32"], INK, 15),
        lines(["M-110 -32Q0 -4 110 -32"], "#b4a890", 8),
        oval(0, -64, 118, 28, solid("#c89460", 5)),
        oval(0, -63, 102, 21, { fill: down("#a8e4de", "#3f8a98"), edge: "#3c2a1c", thick: 4 }),
        lines(["M-64 -66h40M10 -56h52"], "#eefcfa", 5, 0.8),
      ],
      [1, 0.75],
    ),
  ],
];

// Somebody has begun to dig here.
const spade = placed(
  -94,
  -60,
  [
    rod(0, -20, 0, -84, 9),
    shape("M-24 -118H24L10 -82H-10Z", { edge: "#3f2a1a", thick: 17, ends: true }),
    shape("M-24 -118H24L10 -82H-10Z", { edge: WOOD, thick: 10, ends: true }),
    shape("M-28 -26H28V24Q28 58 0 76Q-28 58 -28 24Z", solid("#a8b0b8")),
    lines(["M0 -20V40"], "#5a6068", 5, 0.6),
  ],
  0.94,
  -14,
);

const chest = [
  340,
  210,
  [
    shadow(140, 14),
    spade,
    shape(
      "M-140 8C-128 -22 -100 -30 -84 -30C-60 -54 -30 -60 6 -56C50 -58 76 -46 92 -30C118 -26 134 -10 140 8Z",
      solid("#a87444"),
    ),
    lines(["M-84 -30q20 6 26 18M92 -30q-20 4 -24 16M6 -56q-14 10 -12 24"], "#5a3a1e", 4, 0.5),
    points("-126,30,26 -62,34,22 60,26,20 118,40,30").map(([x, wide, high]) =>
      shape(stone(x, 12, wide, high), solid("#94643a", 3)),
    ),
  ],
];

const rare = [
  400,
  330,
  [
    glow(0, -140, 170, "#c060e0", 0.7),
    shadow(160, 16),
    rock(0, 280, 120, "#7a5a6a"),
    [-120, 120].map(x =>
      shape(`M${x} -20q${x * 0.3} -60 ${-x * 0.1} -120q${x * 0.5} 50 ${x * 0.2} 120Z`, {
        fill: "#c060e0",
        alpha: 0.55,
      }),
    ),
  ],
];

module.exports = { herb, ore, fish, fish_town: tub, chest, rare };
