// Things that lie on the bench: no tile, an ink edge, a shadow to the lower right.
const { down, shape, placed } = require("../svg.js");
const { wayOf } = require("../signs.js");

const INK = "#2a160a";
const STEEL = down("#ffffff", "#8896b0"), GOLD = down("#ffe08a", "#d0922c"), WOOD = down("#d9a874", "#8a5c36");

// A sign of `size` around x, y.
function lying(name, x, y, size, face, turn = 0, thick = 26) {
  const way = wayOf(name), scale = size / 512;
  const at = (dx, dy, look) => placed(x + dx, y + dy, placed(-size / 2, -size / 2, shape(way, look), scale), 1, turn);
  const rim = { fill: INK, edge: INK, thick, ends: true };
  return [
    at(size * 0.028, size * 0.04, { ...rim, fill: "#120a04", edge: "#120a04", alpha: 0.35 }),
    at(0, 0, rim),
    at(0, 0, face),
  ];
}

module.exports = { INK, STEEL, GOLD, WOOD, lying };
