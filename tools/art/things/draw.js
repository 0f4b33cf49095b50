// Goods, skills, states, services: one picture for each row of the table of words, named by its first word. Things.cpp
// puts a ground of the row's colour behind it.
const { down, lamp, box, disc, shape, placed, picture, svgText } = require("../svg.js");
const { thing, emblem, silhouette } = require("./painted.js");
const { partsOf } = require("./parts.js");
const { wayOf } = require("../signs.js");
const { readTable } = require("./table.js");

const SIZE = 560;

const LAMP = lamp("#ffffff", ["#a4a4a4", 45], "#5a585e");
const ground = () => picture("ground", 210, 210, box(10, 10, 190, 190, 16, LAMP));

// Who is passive wears a charm; the legion's skills stand on its banner.
const rim = thick => [disc(105, 105, 94, { edge: "#3a2008", thick: thick + 10 }), disc(105, 105, 94, { edge: down("#ffdf8a", "#b87a24"), thick })];
const charm = () => [picture("charm", 210, 210, disc(105, 105, 94, LAMP)), picture("charm_rim", 210, 210, rim(11))];
const CLOTH = "M26 26H184V190L105 166L26 190Z";
const banner = () => [
  picture("banner", 210, 210, shape(CLOTH, LAMP)),
  picture("banner_rod", 210, 210, [
    shape(CLOTH, { edge: "#3a2008", thick: 8, ends: true }),
    box(8, 10, 194, 24, 12, { fill: down("#ffdf8a", "#b87a24"), edge: "#3a2008", thick: 6 }),
  ]),
];

const inMiddle = (sign, parts) =>
  ({ ...picture("", SIZE, SIZE, placed(SIZE / 2, SIZE / 2, parts)), large: partsOf(sign).large });
const ROOM = SIZE - 40;

const held = ({ sign, colour }) => inMiddle(sign, thing(sign, ROOM, colour));
const known = ({ sign, colour }) => inMiddle(sign, (colour.includes("/") ? thing : emblem)(sign, ROOM, colour));

// A thing while it is only drawn
const PLAN = { fill: "#f6edd2", edge: "#6a92b4", thick: 18, ends: true };
const plan = ({ sign }) => inMiddle(sign, silhouette(sign, ROOM, PLAN));

// What a tab or an empty list is about, for them to give a colour.
const plain = ({ sign }) => picture(sign, 100, 100, placed(4, 4, shape(wayOf(sign), "#ffffff"), 92 / 512));

// In gold, for a niche.
const statuette = ({ sign }) => picture(sign, 400, 400, placed(20, 20, [
  shape(wayOf(sign), { fill: "#241404", edge: "#241404", thick: 20, ends: true }),
  shape(wayOf(sign), { fill: down("#fff2b0", ["#f0b83c", 45], "#a5660f"), relief: 30 }),
], 360 / 512));

exports.draw = ({ add }) => {
  for (const each of [ground(), ...charm(), ...banner()]) add("things/" + each.name, svgText(each));
  for (const row of readTable().filter(({ kind }) => !kind.endsWith("_mark"))) {
    const draw = { goods: held, signs: plain, achievements: statuette }[row.kind] ?? known;
    add(`things/${row.kind}/${row.words[0]}`, svgText(draw(row)));
    if (row.kind === "goods") add(`things/plan/${row.sign}`, svgText(plan(row)));
    if (row.kind === "goods" && /^((locked-)?chest$|coffer)/.test(row.sign))
      add(`things/opened/${row.words[0]}`, svgText(held({ ...row, sign: "open-treasure-chest" })));
  }
  for (const mark of require("./marks.js")) add("things/mark/" + mark.name, svgText(mark));
};
