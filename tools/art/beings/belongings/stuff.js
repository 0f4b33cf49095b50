// What belongings are made of.
"use strict";
const { fade } = require("../lib/colour.js");
const { fill, stroke } = require("../lib/shapes.js");

const wood = fade("#d89a5a", "#8a5228"),
  steel = fade("#ffffff", "#98a2b0"),
  brass = fade("#ffe9a6", "#b8782c"),
  red = fade("#f07858", "#a8281c"),
  leather = fade("#b87848", "#6a3c20"),
  paper = fade("#fffbe8", "#e0cca0");
const rod = (way, colour, width = 14) => [stroke(way, width + 17), stroke(way, width, colour)];

const book = (cover) => () => [
  fill("M176 -74H322L336 -60V82H176Z", paper),
  fill("M166 -84H312V72H166Z", cover),
  fill("M166 -84H190V72H166Z", "#2a1810", { line: 0, o: 0.3 }),
  fill("M212 -50H292V-4H212Z", paper, { line: 8 }),
  ...[22, 42].map((y) => stroke(`M214 ${y}H290`, 7, "#ffe9a6")),
];

module.exports = { wood, steel, brass, red, leather, paper, rod, book };
