// What clothes are made of. Linen, leather and fur keep their colours.
"use strict";
const { lighter, darker, fade } = require("./colour.js");
const { pairLines } = require("./shapes.js");

const lit = (colour, up = 0.2, down = 0.25) => fade(lighter(colour, up), darker(colour, down));

module.exports = {
  linen: fade("#fff6e0", "#dccba8"),
  leather: fade("#9a6a44", "#5c3a24"),
  fur: fade("#d8b898", "#84644a"),
  gold: fade("#ffe9a6", "#cc8e2c"),
  red: fade("#d0604c", "#9a3c30"),
  lit,
  folds: (text, colour) => pairLines(text, 9, darker(colour, 0.45)),
};
