// The signs of the game: one-colour drawings on a square of 512, by name.
const { placed, shape } = require("./svg.js");

const { icons } = require("@iconify-json/game-icons/icons.json");

function sign(name, x, y, size, look) {
  const ways = icons[name].body.match(/ d="[^"]+"/g).map(way => way.slice(4, -1));
  return placed(x, y, ways.map(way => shape(way, look)), size / 512);
}

// The same with a dark rim, so that it can be read on every ground.
const rimmed = (name, x, y, size, look, rim = "#2a1810", thick = 44) =>
  [sign(name, x, y, size, { fill: rim, edge: rim, thick, ends: "round" }), sign(name, x, y, size, look)];

module.exports = { icons, sign, rimmed };
