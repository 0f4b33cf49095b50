// The signs of the game: one-colour drawings on a square of 512, by name.
const fs = require("fs"), path = require("path");
const { placed, shape } = require("./svg.js");

const file = path.join(__dirname, "signs.tsv");
const ways = new Map(fs.readFileSync(file, "utf8").trim().split("\n").map(line => line.split("\t")));

function wayOf(name) {
  if (!ways.has(name)) throw new Error(`signs.tsv lacks the sign ${name}: tools/art/add-signs ${name}`);
  return ways.get(name);
}

const sign = (name, x, y, size, look) => placed(x, y, shape(wayOf(name), look), size / 512);

// The same with a dark rim, so that it can be read on every ground.
const rimmed = (name, x, y, size, look, rim = "#2a1810", thick = 44) =>
  [sign(name, x, y, size, { fill: rim, edge: rim, thick, ends: "round" }), sign(name, x, y, size, look)];

module.exports = { wayOf, sign, rimmed };
