// Goods, skills, states, services: one picture for each row of the table of words, named by its first word.
const { lighter, down, lamp, box, shape, placed, picture, svgText } = require("../svg.js");
const { wayOf } = require("../signs.js");
const { readTable } = require("./table.js");

const SIZE = 210, CREAM = "#fff6dc", NIGHT = "#1c140e";

function thing({ sign, colour }) {
  const way = wayOf(sign), side = 156, scale = side / 512, edge = (SIZE - side) / 2;
  return picture(sign, SIZE, SIZE, [
    box(10, 10, SIZE - 20, SIZE - 20, 16, lamp(colour, NIGHT)),
    placed(edge, edge + 2, shape(way, { fill: "#000000", alpha: 0.5 }), scale),
    placed(edge, edge - 2, shape(way, down(CREAM, lighter(colour, 0.28))), scale),
  ]);
}

exports.draw = ({ add }) => {
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    add(`things/${row.kind}/${row.words[0]}`, svgText(thing(row)));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
