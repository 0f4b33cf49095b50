// What towns are put together from. Houses stand on 884, on the middle land.
const { shape, placed, darker } = require("../../svg.js");
const { around, layer } = require("../land.js");
const { STONE, PLASTER, GOLD, solid, bar, lines, puffs, window, roof, spire, flag } = require("../build.js");

const TOP = 440,
  FOOT = 884;

const town = (name, things) =>
  layer(
    `town/${name}`,
    TOP,
    FOOT + 16,
    things.map(([x, draw, lift = 0]) => around(x, 170, at => placed(at, FOOT - lift, draw))),
  );

const chimney = (x, y, smoke = true) => [bar(x - 12, y - 50, 24, 60, STONE), smoke ? puffs(x, y - 66, 0.5) : ""];

const house = (tone, wide = 130, high = 84, wall = PLASTER) => [
  chimney(wide * 0.26, -high - 40),
  bar(-wide / 2, -high, wide, high, wall),
  window(-wide * 0.22, -high + 26, 22, 30),
  window(wide * 0.22, -high + 26, 22, 30),
  roof(0, -high + 8, wide + 34, 66, 34, tone, 1),
];

// The six capitals stand behind walls.
const ramparts = tone => [
  shape(`M-486 0V-110${"h36v-20h36v20".repeat(13).slice(0, -3)}H486V0Z`, solid(tone)),
  lines(["M-480 -70H480M-480 -34H480"], darker(tone, 0.3), 4, 0.5),
];

const keep = (tone, wall, high) => [
  bar(-50, -high, 100, high, wall),
  window(0, -high + 30, 24, 40),
  bar(-60, -high - 14, 120, 22, wall),
  spire(0, -high - 12, 130, 120, tone),
  flag(0, -high - 124, 46, GOLD, 44),
];

const wall = (name, roofs, tone) =>
  town(name, [
    [200, keep(roofs[0], tone, 200)],
    [430, house(roofs[1], 150, 170, tone)],
    [640, keep(roofs[1], tone, 170)],
    [972, keep(roofs[0], tone, 230)],
    [1180, house(roofs[1], 150, 180, tone)],
    [1420, keep(roofs[1], tone, 180)],
    [1680, keep(roofs[0], tone, 210)],
    [486, ramparts(tone)],
    [1458, ramparts(tone)],
  ]);

module.exports = { TOP, FOOT, town, house, wall };
