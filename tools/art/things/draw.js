// Goods, skills, states, services: one picture for each row of the table of words, named by its first word.
const { lighter, down, lamp, box, shape, placed, picture, svgText } = require("../svg.js");
const { icons } = require("../signs.js");
const { readTable } = require("./table.js");

const SIZE = 210, CREAM = "#fff6dc", NIGHT = "#1c140e";

// All of a sign's paths as one, so that its light falls over the whole.
const wayOf = icon => [...icon.body.matchAll(/ d="([^"]+)"/g)].map(([, way]) => way.replace(/^m/, "M0 0m")).join("");

function thing({ sign, colour }) {
  const way = wayOf(icons[sign]), side = 156, scale = side / 512, edge = (SIZE - side) / 2;
  return picture(sign, SIZE, SIZE, [
    box(10, 10, SIZE - 20, SIZE - 20, 16, lamp(colour, NIGHT)),
    placed(edge, edge + 2, shape(way, { fill: "#000000", alpha: 0.5 }), scale),
    placed(edge, edge - 2, shape(way, down(CREAM, lighter(colour, 0.28))), scale),
  ]);
}

exports.draw = ({ add }) => {
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    if (!icons[row.sign]) throw new Error(`${row.words}: no sign ${row.sign}`);
    add(`things/${row.kind}/${row.words[0]}`, svgText(thing(row)));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
