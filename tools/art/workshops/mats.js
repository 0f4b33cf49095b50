// What the thing lies on: a stitched cloth in the craft's colour, or the pinned drawing of what is being made.
const { down, round, lighter, darker, box, disc, line, shape, placed, picture } = require("../svg.js");
const { sign } = require("../signs.js");
const { SHADOW } = require("../widgets/papers.js");
const { INK } = require("./lying.js");

const mat = (width, height, colour, more = "") => [
  box(14, 22, width - 24, height - 26, 44, { fill: SHADOW, alpha: 0.45 }),
  box(5, 5, width - 20, height - 26, 42, {
    fill: round(lighter(colour, 0.42), [lighter(colour, 0.14), 45], [colour, 75], darker(colour, 0.25)), edge: INK, thick: 8,
  }),
  box(32, 32, width - 74, height - 80, 22, { edge: "#dcc796", thick: 5, dash: "30 16", alpha: 0.85 }),
  more,
];

// --- The drawing ---

const SHEET = "M8 40L1430 8L1448 894L26 930Z";
const grid = Array.from({ length: 19 }, (_, i) => line(24 + i * 78, 36 - i * 1.7, 40 + i * 78, 924 - i * 1.8, "#8fb0c4", 3, { alpha: 0.3 }))
  .concat(Array.from({ length: 11 }, (_, i) => line(12 + i * 1.6, 108 + i * 78, 1434 + i * 1.6, 76 + i * 78, "#8fb0c4", 3, { alpha: 0.3 })));
const pin = ([x, y]) => [
  disc(x + 5, y + 9, 19, { fill: SHADOW, alpha: 0.4 }),
  disc(x, y, 18, { fill: down("#fff0b0", "#c98a2c"), edge: INK, thick: 5 }),
];
const drawing = [
  placed(10, 20, shape(SHEET, { fill: SHADOW, alpha: 0.45 })),
  shape(SHEET, { fill: round("#fff8e0", ["#f6eacb", 60], "#e0cb98"), edge: INK, thick: 6, ends: true }),
  grid,
  disc(732, 470, 400, { edge: "#7a9fb8", thick: 5, alpha: 0.5 }),
  [[54, 74], [1396, 46], [74, 898], [1412, 866]].map(pin),
];

// --- The circle of the enchanters ---

const ring = (() => {
  const x = 712, y = 452, ticks = Array.from({ length: 24 }, (_, i) => {
    const turn = i * Math.PI / 12, from = i % 2 ? 388 : 372;
    return line(x + from * Math.cos(turn), y + from * Math.sin(turn), x + 404 * Math.cos(turn), y + 404 * Math.sin(turn),
      "#cdb0f0", 7);
  });
  const signs = [["drop", 150, 150], ["sun", 1176, 110], ["snowflake-1", 1176, 340], ["concentric-crescents", 1150, 590],
    ["lightning-storm", 96, 380], ["sun-radiations", 156, 600]];
  return [
    disc(x, y, 404, { edge: "#cdb0f0", thick: 8 }), disc(x, y, 362, { edge: "#cdb0f0", thick: 4 }), ticks,
    signs.map(([name, left, top]) => sign(name, left, top, 96, { fill: "#b898e0", alpha: 0.85 })),
  ];
})();

const WINE = "#5c2f3a", VIOLET = "#4b2f6e", GREEN = "#2f5a4c", BLUE = "#2d4a66", SLATE = "#40424e";

module.exports = {
  pictures: [
    picture("drawing", 1464, 960, drawing),
    picture("mat_affixes", 1836, 830, mat(1836, 830, WINE)),
    picture("mat_store", 1836, 908, mat(1836, 908, WINE)),
    picture("mat_enchanting", 1450, 930, mat(1450, 930, VIOLET)),
    picture("ring", 1450, 930, ring),
    picture("mat_reforging", 1450, 1062, mat(1450, 1062, BLUE)),
    picture("mat_sockets", 1650, 1340, mat(1650, 1340, GREEN)),
    picture("mat_combos", 1836, 1200, mat(1836, 1200, GREEN)),
    picture("mat_dismantling", 1650, 1060, mat(1650, 1060, SLATE)),
    picture("mat_gems", 1872, 550, mat(1872, 550, GREEN)),
  ],
};
