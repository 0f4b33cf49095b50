// The small marks at the lower left. Each picture is as large as a thing's and lies over its frame.
const { down, disc, shape, picture } = require("../svg.js");

const RIM = "#2a160a", GOLD = down("#fff0a8", "#f0a830");

// A row of pips on the lower edge, under the thing.
const pips = count => {
  const places = Array.from({ length: count }, (_, i) => 27 + i * 17);
  return [places.map(x => disc(x, 187, 9.5, RIM)), places.map(x => disc(x, 187, 7, GOLD))];
};

const rimmed = (way, fill) => [shape(way, { fill: RIM, edge: RIM, thick: 12, ends: true }), shape(way, fill)];
const UP = "M46 138L72 164H56V188H36V164H20Z", DOWN = "M46 188L72 162H56V138H36V162H20Z";
const PLUS = "M38 138H54V155H71V171H54V188H38V171H21V155H38Z";

module.exports = [
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(count => picture(String(count), 210, 210, pips(count))),
  picture("up", 210, 210, rimmed(UP, down("#d0ffb0", "#58b83c"))),
  picture("down", 210, 210, rimmed(DOWN, down("#ffb8a0", "#e0402c"))),
  picture("plus", 210, 210, rimmed(PLUS, GOLD)),
];
