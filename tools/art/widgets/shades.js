// What darkens and lights the screen.
const { box, disc, round, picture } = require("../svg.js");

const DARK = "#160e08";
const light = round(["#ffffff", 0, 0.9], ["#ffffff", 62, 0.45], ["#ffffff", 100, 0]);

module.exports = {
  title: "Shades and light",
  pictures: [
    picture("shade", 8, 8, box(0, 0, 8, 8, 0, { fill: DARK, alpha: 0.45 })),
    picture("glow", 200, 200, disc(100, 100, 100, light)),
  ],
};
