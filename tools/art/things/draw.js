// Goods, skills, states, services: one picture for each row of the table of words, named by its first word.
const { lighter, darker, down, lamp, box, shape, placed, picture, svgText } = require("../svg.js");
const { partsOf } = require("./parts.js");
const { wayOf } = require("../signs.js");
const { readTable } = require("./table.js");

const SIZE = 210, CREAM = "#fff6dc", NIGHT = "#1c140e", INK = "#140c0a";

const tile = (colour, drawing) => {
  const side = 168, edge = (SIZE - side) / 2;
  return [
    box(10, 10, SIZE - 20, SIZE - 20, 16, lamp(lighter(colour, 0.1), darker(colour, 0.62))),
    placed(edge, edge, drawing, side / 512),
  ];
};
const inked = way => shape(way, { fill: INK, edge: INK, thick: 28, ends: true });
const rounded = (way, fill) => shape(way, { fill, relief: 30 });

const lit = colour => down(lighter(colour, 0.45), lighter(colour, 0.08));

// What one does or knows
function emblem({ sign, colour }) {
  const { whole } = partsOf(sign);
  return picture(sign, SIZE, SIZE, tile(colour, [inked(whole), rounded(whole, down(CREAM, lighter(colour, 0.28)))]));
}

// What one holds. "#a8b4c0/#53ad5d": the thing's own colour, and that of the ground behind it where they differ.
function thing({ sign, colour }) {
  const [own, ground = own] = colour.split("/");
  const paint = tone => (tone === "hole" ? darker(own, 0.4) : lit(tone === "own" ? own : tone));
  const { whole, layers } = partsOf(sign);
  return picture(sign, SIZE, SIZE, tile(darker(ground, 0.3), [
    inked(whole),
    layers.map(({ way, tone }) => (tone === "hole" ? shape : rounded)(way, paint(tone))),
  ]));
}

// What a tab or an empty list is about, for them to give a colour.
const plain = ({ sign }) => picture(sign, 100, 100, placed(4, 4, shape(wayOf(sign), "#ffffff"), 92 / 512));

// In gold, for a niche.
const statuette = ({ sign }) => picture(sign, 400, 400, placed(20, 20, [
  shape(wayOf(sign), { fill: "#241404", edge: "#241404", thick: 20, ends: true }),
  rounded(wayOf(sign), down("#fff2b0", ["#f0b83c", 45], "#a5660f")),
], 360 / 512));

// --- The same without a tile, in white layers for each sign: Look.cpp puts them on one another and gives them colours ---

const alone = (sign, look) => svgText(picture(sign, 560, 560, placed(24, 24, shape(partsOf(sign).whole, look))));
const SHINE = down(["#ffffff", 0, 0.95], ["#fffaf0", 45, 0.6], ["#fff4dc", 100, 0.15]);

function addAlone(add, sign) {
  const path = `things/alone/${sign}-`;
  add(path + "edge", alone(sign, { fill: "#ffffff", edge: "#ffffff", thick: 26, ends: true }));
  add(path + "face", alone(sign, "#ffffff"));
  add(path + "shine", alone(sign, { fill: SHINE, relief: 30 }));
  const tones = partsOf(sign).layers.filter(({ tone }) => tone !== "own");
  if (!tones.length) return;
  const part = ({ way, tone }) => (tone === "hole" ? shape(way, { fill: NIGHT, alpha: 0.5 }) : rounded(way, lit(tone)));
  add(path + "tones", svgText(picture(sign, 560, 560, placed(24, 24, tones.map(part)))));
}

exports.draw = ({ add }) => {
  const goods = readTable().filter(({ kind }) => kind === "goods");
  for (const sign of new Set(goods.map(({ sign }) => sign))) addAlone(add, sign);
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    const draw = { goods: thing, signs: plain, achievements: statuette }[row.kind] ?? emblem;
    add(`things/${row.kind}/${row.words[0]}`, svgText(draw(row)));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
