// Small things that several rooms have.
const { box, shape } = require("../../svg.js");
const { INK, glow } = require("../build.js");

const candle = (x, y) => [
  glow(x, y - 50, 70, "#ffdf8a"),
  box(x - 11, y - 46, 22, 46, 4, { fill: "#f6ecd0", edge: INK, thick: 3 }),
  shape(`M${x} ${y - 80}q14 20 0 32q-14 -12 0 -32Z`, "#ffc040"),
];

module.exports = { candle };
