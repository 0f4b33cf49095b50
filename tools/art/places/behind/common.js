// What the pictures behind a town's streets are put together from.
const { disc, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { WIDTH, around, mass } = require("../land.js");
const { points, trunk } = require("../plants.js");
const { thing } = require("../../things/painted.js");
const { partsOf } = require("../../things/parts.js");
const { INK, solid, bar, rod } = require("../build.js");
const { waters, bridge } = require("../ground.js");

const HIGH = 236,
  COLUMN = WIDTH / 5,
  LANE = 98; // half as wide as what it needs
const n = Math.round;

// Something in each place between two targets, in turn, and something at so many places from lane to lane
const between = (...draws) => [1, 2, 3, 4].map(k => placed(k * COLUMN, 0, draws[(k - 1) % draws.length]));
const spots = (count, from = LANE) =>
  Array.from({ length: count }, (_, i) => n(from + ((WIDTH - 2 * from) * (i + 0.5)) / count));
const all = (count, draw, from) => spots(count, from).map((x, i) => placed(x, 0, draw(i)));
const grown = (ways, colour, thick = 3.5) =>
  mass(ways, { fill: down(lighter(colour, 0.2), darker(colour, 0.14)), edge: darker(colour, 0.5), thick });
const sign = (name, high, colour) => {
  const { width, height } = partsOf(name).bounds;
  return placed(0, -high / 2, thing(name, (high * Math.max(width, height)) / height, colour, 0.7));
};

// From lane to lane, between two heights
const strip = (low, high, look) => {
  const at = y => n(LANE - y / 12);
  return shape(`M${at(low)} ${-low}L${at(high)} ${-high}H${WIDTH - at(high)}L${WIDTH - at(low)} ${-low}Z`, look);
};
const land = colour =>
  strip(0, HIGH, { fill: down(lighter(colour, 0.12), darker(colour, 0.08)), edge: darker(colour, 0.4), thick: 4 });
const dashed = (y, thick, dash, colour, alpha = 1) =>
  shape(`M${LANE + 8} ${-y}H${WIDTH - LANE - 8}`, { edge: colour, thick, dash, alpha });
const wall = (colour, high, cap = lighter(colour, 0.25)) => [
  strip(0, high, solid(colour)),
  Array.from({ length: Math.floor(high / 34) }, (_, i) =>
    dashed(17 + 34 * i, 30, `${i % 2 ? 62 : 54} 4`, darker(colour, 0.3), 0.16),
  ),
  strip(high - 6, high + 14, solid(cap)),
];
const rails = (colour, high) => [
  [0.42, 0.86].map(share => strip(high * share - 6, high * share + 8, solid(colour, 3))),
  all(19, () => bar(-8, -high - 8, 16, high + 10, colour, 3, 3), LANE - 6),
];
// Goes on over the lane, with a bridge
const water = [placed(0, -226, [waters.canal, around(0, 100, at => bridge(at, 74))])];
const quay = (colour = "#a07850") => [
  strip(-4, 30, solid(colour)),
  dashed(13, 32, "4 44", darker(colour, 0.45), 0.6),
  all(9, () => [bar(-11, -62, 22, 62, darker(colour, 0.2), 6), bar(-14, -66, 28, 12, colour, 4, 3)]),
];
const boat = (hull, sail) => [
  rod(0, -56, 0, -220, 8),
  shape("M10 -214Q92 -150 84 -76H10ZM-8 -196Q-66 -140 -66 -78H-8Z", solid(sail, 3.5)),
  shape("M-106 -66H112Q96 -10 62 -6H-62Q-92 -12 -106 -66Z", solid(hull)),
  line(-98, -48, 102, -48, lighter(hull, 0.5), 7),
];
const trees = (draw, count, high, colour) =>
  grown(
    spots(count, 150)
      .map((x, i) => draw(x, -18 - (i % 2) * 16, high - (i % 3) * 22))
      .join(""),
    colour,
  );
const trunks = (count, high) =>
  shape(
    spots(count, 150)
      .map((x, i) => trunk(x, -18 - (i % 2) * 16, high, 10))
      .join(""),
    solid("#8a6240", 3),
  );
const strung = (high, draw) => [
  all(6, () => rod(0, 0, 0, -high, 10), 0),
  spots(6, 0)
    .slice(0, -1)
    .map((x, i) => {
      const wide = WIDTH / 6,
        at = u => placed(x + u * wide, -high + 4 + 120 * u * (1 - u), draw(i * 4 + n(u * 5)));
      return [
        shape(`M${x} ${-high + 4}q${n(wide / 2)} 60 ${n(wide)} 0`, { edge: INK, thick: 4 }),
        [0.2, 0.4, 0.6, 0.8].map(at),
      ];
    }),
];
const cloths = ["#c8503c", "#4a8a94", "#e0b050", "#f4ead0", "#7a6ab0"];
const shop = tone => [
  bar(-96, -150, 192, 152, "#7a5230", 3),
  bar(-84, -140, 168, 66, "#3a2418", 2, 3),
  points("-60,-82 -30,-88 0,-82 30,-88 60,-82").map(([x, y], i) => disc(x, y, 13, solid(cloths[(i * 2) % 5], 3))),
  [-2, -1, 0, 1].map(i =>
    shape(`M${i * 50} -204h50l${i < 0 ? -2 : 6} 62q-27 22 -54 0Z`, solid(i % 2 ? "#f4ead0" : tone, 3.5)),
  ),
];

module.exports = {
  HIGH,
  between,
  spots,
  all,
  grown,
  sign,
  strip,
  land,
  dashed,
  wall,
  rails,
  water,
  quay,
  boat,
  trees,
  trunks,
  strung,
  cloths,
  shop,
  LANE,
};
