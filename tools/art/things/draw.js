// Goods, skills, states, services: one picture for each row of the table of words, named by its first word.
const { lighter, down, upwards, downwards, lamp, box, shape, placed, picture, svgText } = require("../svg.js");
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

// What a tab or an empty list is about, for them to give a colour.
const plain = ({ sign }) => picture(sign, 100, 100, placed(4, 4, shape(wayOf(sign), "#ffffff"), 92 / 512));

// In gold, for a niche.
const statuette = ({ sign }) => picture(sign, 400, 400, placed(20, 20, [
  shape(wayOf(sign), { fill: "#241404", edge: "#241404", thick: 20, ends: true }),
  shape(wayOf(sign), down("#fff2b0", ["#f0b83c", 45], "#a5660f")),
], 360 / 512));

// --- The same without a tile, in white layers for each sign: Look.cpp puts them on one another and gives them colours ---

const alone = (sign, look) => svgText(picture(sign, 560, 560, placed(24, 24, shape(wayOf(sign), look))));
const SHINE = down(["#ffffff", 0, 0.95], ["#fffaf0", 45, 0.6], ["#fff4dc", 100, 0.15]);
// Blades with a golden hilt: how far it reaches, in per cent on the way from corner to corner
const hilt = (along, share) => along(["#b8741f", 0], ["#ffdc80", share], ["#ffdc80", share, 0], ["#ffdc80", 100, 0]);
const HILTS = {
  broadsword: hilt(upwards, 50), gladius: hilt(upwards, 44),
  "plain-dagger": hilt(downwards, 38), "two-handed-sword": hilt(downwards, 36),
};

function addAlone(add, sign) {
  const path = `things/alone/${sign}-`;
  add(path + "edge", alone(sign, { fill: "#ffffff", edge: "#ffffff", thick: 26, ends: true }));
  add(path + "face", alone(sign, "#ffffff"));
  add(path + "shine", alone(sign, SHINE));
  if (HILTS[sign]) add(path + "hilt", alone(sign, HILTS[sign]));
}

exports.draw = ({ add }) => {
  const goods = readTable().filter(({ kind }) => kind === "goods");
  for (const sign of new Set(goods.map(({ sign }) => sign))) addAlone(add, sign);
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    const draw = { signs: plain, achievements: statuette }[row.kind] ?? thing;
    add(`things/${row.kind}/${row.words[0]}`, svgText(draw(row)));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
