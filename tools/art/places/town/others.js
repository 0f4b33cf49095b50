// Roofs behind the first street: tents, houses in trees, and the capitals behind their walls.
const { disc, shape } = require("../../svg.js");
const { points, crown, trunk } = require("../plants.js");
const { WOOD, BEAM, solid, poly, bar, rod, lines, glow, window, spire, flag } = require("../build.js");
const { town, wall } = require("./common.js");

const hide = (tone, wide, high) => [
  lines(
    [
      `M${-wide * 0.08} ${-high - 34}L${wide * 0.1} ${-high + 20}M${wide * 0.08} ${-high - 34}` +
        `L${-wide * 0.1} ${-high + 20}`,
    ],
    "#5a3a22",
    8,
  ),
  poly(
    [
      [-wide / 2, 0],
      [-wide * 0.06, -high],
      [wide * 0.06, -high],
      [wide / 2, 0],
    ],
    tone,
  ),
  poly(
    [
      [-wide * 0.13, 0],
      [0, -high * 0.5],
      [wide * 0.13, 0],
    ],
    "#3a2018",
  ),
  lines(
    [
      `M${-wide * 0.33} ${-high * 0.34}L${-wide * 0.2} ${-high * 0.42}M${wide * 0.2} ${-high * 0.42}` +
        `L${wide * 0.33} ${-high * 0.34}`,
    ],
    "#f3e0b8",
    6,
  ),
];

const watch = [
  [-34, 34].map(x => rod(x, 0, x * 0.8, -180, 11)),
  lines(["M-30 -40L28 -110M30 -40L-28 -110"], BEAM, 7),
  bar(-48, -216, 96, 40, WOOD),
  poly(points("-62,-212 0,-276 62,-212"), "#a8553c"),
];

const post = tone => [
  bar(-20, -130, 40, 130, tone, 6),
  [-8, 8].map(x => disc(x, -104, 5, "#fff6e0")),
  shape("M-20 -124q-40 -20 -44 -50q30 6 46 22ZM20 -124q40 -20 44 -50q-30 6 -46 22Z", solid("#f0e4c8", 3)),
];

const camp = town("camp", [
  [130, hide("#b8744a", 210, 200)],
  [330, post("#a0523c")],
  [500, hide("#a0603c", 170, 160), 10],
  [700, watch],
  [900, hide("#c08a58", 230, 220)],
  [1110, post("#7a8a4c")],
  [1280, hide("#a0603c", 180, 170), 10],
  [1490, watch],
  [1700, hide("#b8744a", 210, 200)],
]);

const perch = (tone, high) => [
  shape(trunk(0, 0, high + 60, 26), solid("#8a7460")),
  shape(crown(0, -high + 70, 260), solid(tone)),
  bar(-70, -high, 140, 14, WOOD),
  bar(-46, -high - 60, 92, 60, "#e8dcc0"),
  window(0, -high - 50, 20, 30),
  poly(
    [
      [-70, -high - 54],
      [-40, -high - 90],
      [0, -high - 124],
      [40, -high - 90],
      [70, -high - 54],
    ],
    "#6f8fa0",
  ),
  lines([`M-40 ${-high + 12}v${high - 20}M-24 ${-high + 12}v${high - 20}`], "#c8b088", 4),
];

const moonLamp = [
  rod(0, 0, 0, -120, 8, "#a8b4b8"),
  glow(0, -140, 66, "#dcecff", 0.8),
  disc(0, -140, 17, solid("#f4f8ff", 3)),
];

const trees = town("trees", [
  [140, perch("#7fa890", 110)],
  [370, moonLamp],
  [560, perch("#8fb49a", 140)],
  [800, perch("#7fa890", 90)],
  [1010, moonLamp],
  [1200, perch("#8fb49a", 130)],
  [1440, perch("#7fa890", 100)],
  [1620, moonLamp],
  [1790, perch("#8fb49a", 140)],
]);

const white = wall("city_alliance", ["#4a6ea0", "#6f8fb0"], "#ece2cc");

const spiked = high => [
  poly(
    [
      [-60, 0],
      [-44, -high],
      [44, -high],
      [60, 0],
    ],
    "#a86a48",
  ),
  window(0, -high + 34, 24, 36),
  [-1, 1].map(side =>
    shape(
      `M${side * 44} ${-high + 8}q${side * 60} -20 ${side * 56} -90q${side * -30} 44 ${side * -70} 52Z`,
      solid("#f0e4c8"),
    ),
  ),
  spire(0, -high + 4, 116, 90, "#8a3428"),
  flag(0, -high - 80, 46, "#c0392b", 44),
];

const palisade = shape(
  Array.from({ length: 27 }, (_, i) => {
    const x = -486 + i * 36,
      high = 100 + ((i * 37) % 30);
    return `M${x} 0V${-high}l18 -26l18 26V0Z`;
  }).join(""),
  solid("#8a5a3c"),
);

const red = town("city_horde", [
  [200, spiked(200)],
  [430, hide("#b8744a", 220, 220)],
  [650, spiked(170)],
  [972, spiked(240)],
  [1200, hide("#a0603c", 230, 220)],
  [1430, spiked(180)],
  [1690, spiked(210)],
  [486, palisade],
  [1458, palisade],
]);

module.exports = { pictures: [camp, trees, white, red] };
