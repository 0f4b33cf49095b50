// Goods, skills, states, services: one picture for each row of the table of words, named by its first word. Look.cpp
// puts a ground of the row's colour behind it.
const { mix, lighter, down, lamp, box, shape, placed, picture, svgText } = require("../svg.js");
const { partsOf } = require("./parts.js");
const { lit, colourOf } = require("./materials.js");
const { wayOf } = require("../signs.js");
const { readTable } = require("./table.js");

const SIZE = 560, EDGE = 20, CREAM = "#fff6dc", INK = "#140c0a";

const LAMP = lamp("#ffffff", ["#a4a4a4", 45], "#5a585e");
const ground = () => picture("ground", 210, 210, box(10, 10, 190, 190, 16, LAMP));

// All signs are as large as there is room for.
function fitted(sign, parts) {
  const { x, y, width, height } = partsOf(sign).bounds;
  const scale = (SIZE - 2 * EDGE) / Math.max(width, height);
  return placed(SIZE / 2 - (x + width / 2) * scale, SIZE / 2 - (y + height / 2) * scale, parts, scale);
}
const inked = ({ whole, rim }) => shape(whole, { fill: INK, edge: INK, thick: rim, ends: true });
const rounded = (way, fill) => shape(way, { fill, relief: 30 });
const drawn = (sign, parts) => picture(sign, SIZE, SIZE, fitted(sign, parts));

// A sign in its materials; `tones` says what "own", "light", "deep" and "trim" are, `dark` what lies in its holes.
function painted(sign, tones, dark) {
  const part = ({ way, tone, ink }) => {
    const edge = ink && { edge: INK, thick: ink, ends: true };
    if (tone === "hole" || tone === "ink") return shape(way, { fill: tone === "ink" ? INK : dark, ...edge });
    return shape(way, { fill: tones[tone] ?? lit(tone), relief: 30, ...edge });
  };
  return drawn(sign, [inked(partsOf(sign)), partsOf(sign).layers.map(part)]);
}

// What one does or knows: pale on its school's colour
const emblem = ({ sign, colour }) => painted(sign, {
  own: down(CREAM, lighter(colour, 0.28)),
  light: down("#ffffff", CREAM),
  deep: down(lighter(colour, 0.45), lighter(colour, 0.1)),
  trim: down(lighter(colour, 0.55), lighter(colour, 0.2)),
}, mix(colour, "#160e08", 0.6));

// What one holds. "steel/#53ad5d": what the thing is made of, and the colour of the ground behind it.
function thing({ sign, colour }) {
  const [own, behind] = colour.split("/"), body = colourOf(own);
  return painted(sign, {
    own: lit(own), light: lit(mix(body, "#fff8e0", 0.4)), deep: lit(mix(body, "#1c1020", 0.3)),
    trim: lit((behind ?? body) === body ? "gold" : lighter(behind, 0.3)),
  }, mix(body, "#160e08", 0.5));
}

// The same while it is only drawn
const PLAN = { fill: "#f6edd2", edge: "#6a92b4", thick: 18, ends: true };
const plan = ({ sign }) => drawn(sign, shape(partsOf(sign).whole, PLAN));

// What a tab or an empty list is about, for them to give a colour.
const plain = ({ sign }) => picture(sign, 100, 100, placed(4, 4, shape(wayOf(sign), "#ffffff"), 92 / 512));

// In gold, for a niche.
const statuette = ({ sign }) => picture(sign, 400, 400, placed(20, 20, [
  shape(wayOf(sign), { fill: "#241404", edge: "#241404", thick: 20, ends: true }),
  rounded(wayOf(sign), down("#fff2b0", ["#f0b83c", 45], "#a5660f")),
], 360 / 512));

exports.draw = ({ add }) => {
  add("things/ground", svgText(ground()));
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    const draw = { goods: thing, signs: plain, achievements: statuette }[row.kind] ?? emblem;
    add(`things/${row.kind}/${row.words[0]}`, svgText(draw(row)));
    if (row.kind === "goods") add(`things/plan/${row.sign}`, svgText(plan(row)));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
