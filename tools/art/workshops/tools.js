// Tools at the bench's edge. Each is square and lies in its picture's middle, so that it can turn and strike.
const { down, disc, round, shape, picture, placed } = require("../svg.js");
const { INK, WOOD, lying } = require("./lying.js");

const SIZE = 420;
const tool = (name, sign, material, turn = 0) =>
  picture(name, SIZE, SIZE, lying(sign, SIZE / 2 - 6, SIZE / 2 - 8, 340, material, turn));

const candle = [
  disc(140, 140, 140, round(["#ffc85a", 0, 0.75], ["#ffa83a", 40, 0.35], ["#ffa83a", 100, 0])),
  lying("candle-light", 140, 160, 200, "cream"),
];

// Shavings, and what flies off a thing that is taken apart
const shaving = way => [
  placed(8, 12, shape(way, { fill: "#120a04", alpha: 0.35 })),
  shape(way, { fill: WOOD, edge: INK, thick: 8, ends: true }),
];
const shard = ([x, y, size, turn]) => placed(x, y, [
  shape("M-20 -8L2 -24L24 -6L14 20L-14 18Z", { fill: down("#f4f8ff", "#a8b4cc"), edge: INK, thick: 6, ends: true }),
], size, turn);
const cracks = ["M250 120L300 190L370 210L420 320", "M70 300L170 340L200 420L280 440L330 540", "M-40 690L10 740L0 790L70 850"];

module.exports = {
  pictures: [
    tool("tongs", "pincers", "steel"),
    tool("hammer", "flat-hammer", "steel"),
    tool("saw", "hand-saw", "steel"),
    tool("chisel", "chisel", "wood"),
    tool("loupe", "magnifying-glass", "gold"),
    tool("rod", "lunar-wand", "gold"),
    tool("bottle", "square-bottle", "glass", 24),
    picture("candle", 280, 300, candle),
    picture("shavings", 380, 500, [
      shaving("M20 60Q80 90 140 14L168 60Q110 130 40 100Z"),
      shaving("M210 420Q190 380 250 380Q300 430 360 410Q300 470 236 440Z"),
    ]),
    picture("shards", 900, 360, [[40, 190, 1.5, 0], [140, 80, 2, 20], [240, 20, 1.3, 50], [680, 170, 2.6, 10],
      [770, 100, 1.6, 70], [880, 165, 2.2, 30], [800, 260, 1.7, 110]].map(([x, y, size, turn]) =>
      shard([x * 0.92 + 30, y + 30, size, turn]))),
    picture("cracks", 500, 940, cracks.map(way => [["#d9681c", 24], ["#ffb84a", 14], ["#fff8dc", 6]].map(([edge, thick]) =>
      placed(56, 40, shape(way, { edge, thick, ends: true }))))),
  ],
};
