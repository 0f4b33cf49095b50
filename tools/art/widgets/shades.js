// What darkens and lights the screen.
const { box, disc, down, round, placed, picture } = require("../svg.js");

const DARK = "#160e08";
const light = round(["#ffffff", 0, 0.9], ["#ffffff", 62, 0.45], ["#ffffff", 100, 0]);

module.exports = {
  title: "Shades and light",
  pictures: [
    picture("shade", 8, 8, box(0, 0, 8, 8, 0, { fill: DARK, alpha: 0.45 })),
    picture("glow", 200, 200, disc(100, 100, 100, light)),
    picture("abyss", 1944, 2250, [
      box(0, 0, 1944, 2250, 0, down(["#1c0a48", 0, 0.88], ["#4a2084", 45, 0.62], ["#241050", 100, 0.72])),
      disc(972, 1080, 1000, round(["#d8a0ff", 0, 0.8], ["#a050f0", 50, 0.4], ["#8030d0", 100, 0])),
      placed(972, 1760, disc(0, 0, 900, round(["#e0b0ff", 0, 0.7], ["#a050f0", 55, 0.25], ["#8030d0", 100, 0])), [1, 0.2]),
    ]),
  ],
};
