// What all pictures right behind the first street are drawn with. They take the light's tint.
const { darker, lighter } = require("../../svg.js");
const { around, spread, layer, soft, mass } = require("../land.js");

const TOP = 640,
  BOTTOM = 1000,
  FOOT = 956;

const near = (name, ...parts) => layer(`near/${name}`, TOP, BOTTOM, parts);

const row = (seed, count, draw, reach = 110) =>
  spread(seed, count).flatMap(([x, share], i) => around(x, reach, at => draw(at, share, i)));

const plants = (seed, count, kind, high, colour, loose = 0.4) =>
  mass(row(seed, count, (x, share) => kind(x, FOOT + share * 24, high * (1 - loose / 2 + share * loose))).join(""), {
    fill: soft(lighter(colour, 0.16), darker(colour, 0.2)),
    edge: darker(colour, 0.42),
    thick: 3,
  });

module.exports = { TOP, BOTTOM, FOOT, near, row, plants };
