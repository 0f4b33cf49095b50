// The border: a gate between two lands, and the words that let the company through.
const { down, across, box, disc, shape, line, placed, picture } = require("../svg.js");
const { inked, INK } = require("./emblem.js");
const glyphs = require("./glyphs.js");

const wood = down("#9a6a3c", "#6b4424");
const post = [
  box(6, 90, 108, 1010, 10, inked(across("#a87444", "#8a5a32", "#5f3c20"), 11)),
  line(44, 130, 40, 1080, "#5f3c20", 5, { alpha: 0.5 }),
  line(76, 150, 80, 1060, "#4a2d16", 5, { alpha: 0.5 }),
  box(-14 + 4, 60, 140, 56, 12, inked("#b98a4c", 11)),
  shape("M4 60Q60 -20 116 60Z", inked("#d9a441", 11)),
  box(-4, 1040, 128, 66, 10, inked("#8f8a80", 11)),
];
const boom = colour => [
  box(10, 34, 700, 60, 26, inked("#fff4dc", 11)),
  ...[0, 1, 2, 3].map(i =>
    shape(`M${130 + i * 150} 40L${206 + i * 150} 40L${176 + i * 150} 88L${100 + i * 150} 88Z`, colour),
  ),
  box(16, 70, 688, 18, 10, { fill: INK, alpha: 0.18 }),
  box(0, 14, 96, 100, 18, inked("#6f7a80", 11)),
  disc(48, 64, 18, inked("#ffd977", 9)),
];
// The name of the game, written large.
const letter = (character, x, y, size) =>
  placed(
    x,
    y,
    [
      shape(glyphs[character], { fill: INK, edge: INK, thick: 118, ends: true }),
      shape(glyphs[character], { fill: "#fff0c4", edge: "#fff0c4", thick: 62, ends: true }),
      shape(glyphs[character], { fill: "#b5402c", edge: "#b5402c", thick: 16, ends: true }),
    ],
    size / 1000,
  );
const title = [letter("旅", 60, 30, 560), letter("团", 660, 30, 560)];

// What is written here is why the game exists: bands with weapons may not cross, travellers excepted.
const articles = [
  box(8, 24, 984, 226, 18, inked("#6b452a", 11)),
  box(28, 44, 944, 186, 10, down("#fdf6e2", "#ecd9ae")),
  box(36, 52, 928, 170, 8, { edge: "#c9a468", thick: 4, alpha: 0.8 }),
  ...[
    [60, 70],
    [940, 70],
    [60, 204],
    [940, 204],
  ].map(([x, y]) => disc(x, y, 8, "#a8763e")),
];
const beam = [box(8, 8, 1480, 70, 14, inked(wood, 11)), line(30, 34, 1460, 30, "#b98a4c", 6, { alpha: 0.6 })];

const pictures = [
  picture("gate_post", 160, 1120, placed(20, 8, post)),
  picture("boom_blue", 730, 130, placed(4, 2, boom("#3f6f9a"))),
  picture("boom_red", 730, 130, placed(4, 2, boom("#c8402c"))),
  picture("gate_beam", 1500, 96, placed(2, 2, beam)),
  picture("gate_board", 1008, 268, placed(4, 4, articles)),
  picture("title", 1280, 620, title),
];
module.exports = { pictures };
