// What lies on a field under the sky, between those who fight: large and low, and the shade of clouds over it.
const { darker, lighter, down, box, disc, oval, shape, placed } = require("../../svg.js");
const { chance } = require("../land.js");
const { ring, tuft, stone } = require("../plants.js");
const { blot, lines } = require("../build.js");

const solid = colour => ({
  fill: down(lighter(colour, 0.3), darker(colour, 0.2)),
  edge: darker(colour, 0.5),
  thick: 5,
});
const rest = (wide, high, colour = "#141c10", alpha = 0.4) => blot(0, 0, wide, high, colour, alpha);

// Many small ones around one place, those behind first
const around = (seed, count, wide, high, draw) => {
  const next = chance(seed);
  return Array.from({ length: count }, () => [next() * 2 - 1, next() * 2 - 1])
    .filter(([x, y]) => x * x + y * y < 1)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y], i) => draw(x * wide, y * high, i));
};

const flowers =
  (green, ...colours) =>
  seed => [
    rest(250, 84, green, 0.65),
    around(seed, 46, 210, 64, (x, y, i) => {
      const colour = colours[i % colours.length];
      return [
        i % 3 ? "" : shape(tuft(x, y + 8, 54), darker(green, 0.1)),
        shape(ring(x - 10, y - 18, 10) + ring(x + 10, y - 18, 10) + ring(x, y - 28, 10) + ring(x, y - 9, 10), colour),
        disc(x, y - 18, 6, "#fff4b0"),
      ];
    }),
  ];
const stones =
  (colour, moss = lighter(colour, 0.35)) =>
  () => [
    rest(230, 60),
    [
      [-90, 0, 190, 130],
      [70, 14, 230, 92],
      [-10, 40, 110, 60],
    ].map(([x, y, wide, high]) => [
      shape(stone(x, y, wide, high), solid(colour)),
      oval(x - wide * 0.06, y - high * 0.76, wide * 0.22, high * 0.12, { fill: moss, alpha: 0.8 }),
    ]),
  ];
const log = colour => () => [
  rest(240, 56),
  placed(
    0,
    -34,
    [
      box(-190, -42, 350, 84, 30, solid(colour)),
      lines(["M-130 -14H60M-90 12H110M-20 -26H90"], darker(colour, 0.4), 6, 0.6),
      oval(160, 0, 28, 42, solid(lighter(colour, 0.45))),
      oval(160, 0, 12, 20, { edge: darker(colour, 0.2), thick: 5 }),
    ],
    1,
    -9,
  ),
];
// Where many feet have gone
const worn = colour => seed => [
  blot(0, 0, 330, 104, colour, 0.95),
  around(seed, 26, 260, 70, (x, y, i) => oval(x, y, 9 + (i % 3) * 5, 5 + (i % 3) * 2, darker(colour, i % 2 ? 0.3 : 0.1))),
];
// Snow that the wind has heaped up
const drift = colour => () => [
  blot(20, 26, 330, 74, "#4c6c98", 0.45),
  [
    [-130, 4, 190, 50],
    [90, -6, 240, 66],
    [-10, 14, 300, 46],
  ].map(([x, y, wide, high]) => blot(x, y, wide, high, "#ffffff", 0.85)),
  lines(["M-170 6q90 -34 170 -14M30 -14q100 -40 190 2"], colour, 8, 0.8),
];

// A cloud's shade
const shade = (x, y, size) =>
  placed(
    x,
    y,
    [
      [-210, 20, 330, 110],
      [120, -30, 380, 130],
      [330, 50, 260, 84],
    ].map(([left, top, wide, high]) => blot(left, top, wide, high, "#0c2440", 0.26)),
    size,
  );

// Where they lie: across, down, and how large
const PLACES = [
  [560, 1010, 0.62],
  [1420, 1230, 0.78],
  [420, 1560, 0.84],
  [1130, 1790, 1],
  [1500, 2180, 1.1],
  [560, 2420, 1.2],
  [1260, 2800, 1.3],
];
const lying = (...things) => [
  shade(1300, 980, 0.9),
  shade(480, 1960, 1.3),
  shade(1500, 2640, 1.6),
  things.length ? PLACES.map(([x, y, size], i) => placed(x, y, things[i % things.length](70 + i), i % 2 ? [-size, size] : size)) : "",
];

module.exports = { lying, flowers, stones, log, worn, drift };
