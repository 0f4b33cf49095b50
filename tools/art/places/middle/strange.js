// The land behind the first street, white, to be tinted: streets, a cave, giants' vegetables.
const { box, shape, oval } = require("../../svg.js");
const { WIDTH, ridge, sheet, soft } = require("../land.js");
const { points, ring, way, mushroom } = require("../plants.js");
const { BOTTOM, middle, LIGHT, FULL, grown, ripple } = require("./common.js");

// Brick houses, all the same.
const home = x => [
  shape(`M${x} 880v-96h104v96Z`, { fill: soft("#f0dcd2", "#d0b4a8"), edge: "#8a706a", thick: 3 }),
  shape(
    way([
      [x - 12, 788],
      [x + 22, 730],
      [x + 82, 730],
      [x + 116, 788],
    ]),
    { fill: "#a89490", edge: "#7a6460", thick: 3 },
  ),
  shape(`M${x + 78} 744v-40h16v40ZM${x + 40} 880v-50h26v50Z`, "#8a706a"),
  shape(`M${x + 14} 806h18v22h-18ZM${x + 72} 806h18v22h-18Z`, "#fff0b0"),
];

const suburb = middle(
  "suburb",
  sheet(() => 850, BOTTOM, LIGHT),
  Array.from({ length: 12 }, (_, i) => home(26 + i * 162)),
  sheet(ridge(64, 878, 3, 5), BOTTOM, FULL),
);

// White avenues: colonnades and still water.
const avenue = middle(
  "avenue",
  Array.from({ length: 9 }, (_, i) => {
    const x = i * 216 + 20;
    return [
      shape(`M${x} 866V660h176v206h-34v-120a54 54 0 0 0 -108 0v120Z`, {
        fill: soft("#ffffff", "#d4d6d8"),
        edge: "#a4a8ae",
        thick: 3,
      }),
      box(x - 12, 640, 200, 24, 3, { fill: "#f2f2f0", edge: "#a4a8ae", thick: 3 }),
    ];
  }),
  box(0, 862, WIDTH, 220, 0, soft("#b8ccd4", "#e4eef0")),
  box(0, 856, WIDTH, 14, 0, "#f6f6f4"),
  ripple(9, 884, 930, 12),
);

const fungi = middle(
  "fungi",
  sheet(ridge(65, 800, 40, 5, 0.5), BOTTOM, soft("#b6b4c6", "#d6d6e2")),
  points("37,9,190 38,13,110").map(([seed, count, high]) => [
    shape(
      grown(seed, count, (x, share) => ring(x, 850 - high * 0.7, high * 0.7)),
      { fill: "#ffffff", alpha: 0.1 },
    ),
    shape(
      grown(seed, count, (x, share) => mushroom(x, 870, high * (0.7 + share * 0.5))),
      "#ffffff",
    ),
  ]),
  sheet(ridge(66, 866, 14, 6, 0.5), BOTTOM, soft("#a8a6ba", "#cac8d8")),
);

// Vegetables as large as hills.
const pumpkin = (x, y, wide) => [
  [-0.66, 0.66, -0.34, 0.34, 0].map((share, i) =>
    oval(x + share * wide, y - wide * 0.52, wide * (i < 2 ? 0.34 : 0.38), wide * 0.54, {
      fill: soft("#ffd9a0", "#e2a060"),
      edge: "#b07438",
      thick: 4,
    }),
  ),
  shape(`M${x - 10} ${y - wide}q-4 -46 30 -66l14 14q-26 20 -18 54Z`, "#a4b47c"),
];

const cabbage = (x, y, wide) =>
  [
    ring(x, y - wide * 0.46, wide * 0.8, wide * 0.5),
    ring(x - wide * 0.36, y - wide * 0.5, wide * 0.5, wide * 0.46),
    ring(x + wide * 0.36, y - wide * 0.5, wide * 0.5, wide * 0.46),
    ring(x, y - wide * 0.5, wide * 0.36, wide * 0.38),
  ].map((d, i) => shape(d, { fill: ["#a8c088", "#bcd09c", "#c6d8a6", "#e2ecc4"][i], edge: "#f4f8e0", thick: 4 }));

const patch = middle(
  "patch",
  sheet(ridge(69, 800, 30, 4), BOTTOM, LIGHT),
  points("300,872,170 1130,880,210 1760,872,150").map(([x, y, wide]) => pumpkin(x, y, wide)),
  points("620,880,170 1480,884,190 40,884,130 1984,884,130").map(([x, y, wide]) => cabbage(x, y, wide)),
  sheet(ridge(70, 870, 10, 5), BOTTOM, FULL),
);

module.exports = { pictures: [suburb, avenue, fungi, patch] };
