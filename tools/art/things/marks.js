// The small marks in the lower left corner. Each picture is as large as a thing's and lies over its frame.
const { down, disc, shape, picture } = require("../svg.js");

const RIM = "#2a160a", GOLD = down("#fff0a8", "#f0a830");

// Pips as on dice, counted in thirds from the corner: [across, up].
const PIPS = [
  [[0, 0]],
  [[0, 0], [1, 0]],
  [[0, 0], [1, 0], [0, 1]],
  [[0, 0], [1, 0], [0, 1], [1, 1]],
  [[0, 0], [1, 0], [2, 0], [0, 1], [1, 1]],
  [[0, 0], [1, 0], [2, 0], [0, 1], [1, 1], [2, 1]],
  [[0, 0], [1, 0], [2, 0], [0, 1], [1, 1], [2, 1], [0, 2]],
  [[0, 0], [1, 0], [2, 0], [0, 1], [1, 1], [2, 1], [0, 2], [1, 2]],
  [[0, 0], [1, 0], [2, 0], [0, 1], [1, 1], [2, 1], [0, 2], [1, 2], [2, 2]],
];
const pips = places => [
  places.map(([across, up]) => disc(31 + across * 21, 179 - up * 21, 12.5, RIM)),
  places.map(([across, up]) => disc(31 + across * 21, 179 - up * 21, 8.5, GOLD)),
];

const rimmed = (way, fill) => [shape(way, { fill: RIM, edge: RIM, thick: 12, ends: true }), shape(way, fill)];
const UP = "M46 138L72 164H56V188H36V164H20Z", DOWN = "M46 188L72 162H56V138H36V162H20Z";
const PLUS = "M38 138H54V155H71V171H54V188H38V171H21V155H38Z";

module.exports = [
  ...PIPS.map((places, i) => picture(String(i + 1), 210, 210, pips(places))),
  picture("up", 210, 210, rimmed(UP, down("#d0ffb0", "#58b83c"))),
  picture("down", 210, 210, rimmed(DOWN, down("#ffb8a0", "#e0402c"))),
  picture("plus", 210, 210, rimmed(PLUS, GOLD)),
];
