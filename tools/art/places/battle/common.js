// Measures of a battle's ground, and how its far things fade.
const { down } = require("../../svg.js");
const { WIDTH } = require("../land.js");

const HIGH = 3600,
  END = 700; // where the backdrop has faded

const fading = (colour, alpha = 1) => down([colour, 0, alpha], [colour, 45, alpha * 0.7], [colour, 100, 0]);

const across = (count, draw) => Array.from({ length: count }, (_, i) => draw(((i + 0.5) * WIDTH) / count, i));

module.exports = { HIGH, END, fading, across };
