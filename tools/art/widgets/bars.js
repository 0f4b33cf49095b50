// How much there is, and how long it lasts. Fills are white: the game tints them.
const { box, disc, down, shape, picture } = require("../svg.js");
const { SHADOW } = require("./papers.js");
const { sign } = require("../signs.js");

const LIQUID = down("#ffffff", "#b8b8b8");

const gauge = [
  box(0, 0, 120, 114, 22, "#3a2413"),
  box(4, 4, 112, 106, 19, { edge: "#d9a95c", thick: 3 }),
  box(10, 10, 100, 94, 14, "#1e130b"),
];
const gaugeFill = [box(0, 0, 100, 90, 11, LIQUID), box(4, 4, 92, 12, 6, { fill: "#ffffff", alpha: 0.3 })];
const barFill = [box(0, 0, 60, 28, 9, LIQUID), box(4, 3, 52, 8, 4, { fill: "#ffffff", alpha: 0.6 })];

const clock = [
  disc(140, 152, 140, { fill: SHADOW, alpha: 0.45 }),
  disc(140, 140, 140, "#5a3a22"),
  disc(140, 140, 136, { edge: "#ffe9b0", thick: 4, alpha: 0.5 }),
  disc(140, 140, 128, "#2a1810"),
  disc(140, 140, 116, { edge: "#5a4434", thick: 18 }),
];


const contents = { heart: "hearts", drop: "water-drop", meat: "chicken-leg" };

module.exports = {
  title: "Bars, vials and time",
  pictures: [
    picture("bar", 60, 36, [box(0, 0, 60, 36, 12, "#3a2413"), box(4, 4, 52, 28, 9, "#1e130b")], 8),
    picture("bar_fill", 60, 28, barFill, 6),
    picture("gauge", 120, 114, gauge, 14),
    picture("gauge_fill", 100, 90, gaugeFill, 8),
    ...Object.entries(contents).map(([name, drawn]) => picture(name, 74, 74, sign(drawn, 0, 0, 74, "#fff4da"))),
    picture("clock", 280, 292, clock),
    picture("clock_half", 140, 280, shape("M0 24a116 116 0 0 1 0 232", { edge: "#ffd25a", thick: 18 })),
  ],
};
