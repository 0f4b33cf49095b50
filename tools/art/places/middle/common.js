// What all land behind the first street is drawn with. Towns and landmarks stand on it.
const { shape } = require("../../svg.js");
const { around, spread, layer, soft } = require("../land.js");
const { fir } = require("../plants.js");

const TOP = 480,
  BOTTOM = 1080;

const middle = (name, ...parts) => layer(`middle/${name}`, TOP, BOTTOM, parts);

const LIGHT = soft("#ffffff", "#d8dcd4"),
  FULL = soft("#eef0ea", "#c6cac2");

const TREE = "#a4aca0",
  DARK = "#858e86",
  PALE = "#c2c8be";

const grown = (seed, count, draw, reach = 80) =>
  spread(seed, count)
    .flatMap(([x, share]) => around(x, reach, at => draw(at, share)))
    .join("");

const stand = (seed, count, y, high, tone, kind = fir) =>
  shape(
    grown(seed, count, (x, share) => kind(x, y + share * 16, high * (0.72 + share * 0.56))),
    tone,
  );

const ripple = (seed, from, to, count, alpha = 0.7) =>
  shape(
    spread(seed, count)
      .map(([x, share]) => `M${Math.round(x)} ${Math.round(from + share * (to - from))}h${Math.round(40 + share * 90)}`)
      .join(""),
    { edge: "#ffffff", thick: 4, alpha, ends: true },
  );

module.exports = { TOP, BOTTOM, middle, LIGHT, FULL, TREE, DARK, PALE, grown, stand, ripple };
