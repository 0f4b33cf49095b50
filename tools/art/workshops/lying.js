// Things that lie on the bench: no ground, a shadow to the lower right.
const { down, placed } = require("../svg.js");
const { thing, silhouette } = require("../things/painted.js");

const INK = "#2a160a", WOOD = down("#d9a874", "#8a5c36");
const SHADOW = { fill: "#120a04", edge: "#120a04", thick: 26, ends: true, alpha: 0.35 };

// A sign of `size` around x, y, made of a material.
const lying = (sign, x, y, size, material, turn = 0) => [
  placed(x + size * 0.028, y + size * 0.04, silhouette(sign, size, SHADOW), 1, turn),
  placed(x, y, thing(sign, size, material), 1, turn),
];

module.exports = { INK, WOOD, lying };
