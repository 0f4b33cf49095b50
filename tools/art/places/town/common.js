// What towns are put together from. Houses stand on 884, on the middle land.
const { placed } = require("../../svg.js");
const { around, layer } = require("../land.js");
const { GOLD, flag } = require("../build.js");

const TOP = 440,
  FOOT = 884;

const town = (name, things) =>
  layer(
    `town/${name}`,
    TOP,
    FOOT + 16,
    things.map(([x, draw, lift = 0]) => around(x, 170, at => placed(at, FOOT - lift, draw))),
  );

// The houses of a people as they look from the first street
const FAR = 0.46;
const house = (p, tone, wide = 290, high = 180) =>
  placed(
    0,
    0,
    [
      p.wall(wide, high),
      [-0.24, 0.24].map(u => p.window(wide * u, -high + 62, 50, 64)),
      p.roof(0, -high + 22, wide + 76, 146, 74, p[tone]),
    ],
    FAR,
  );

const tower = (p, tone, high = 400, wide = 190) =>
  placed(
    0,
    0,
    [
      p.wall(wide, high),
      p.window(0, -high + 54, 50, 76),
      p.window(0, -high * 0.45, 50, 76),
      p.peak(0, -high + 14, wide + 74, 210, p[tone]),
    ],
    FAR,
  );

const keep = (p, tone, high) => [tower(p, tone, high / FAR, 230), flag(0, -high - 96, 44, GOLD, 44)];

module.exports = { town, house, tower, keep };
