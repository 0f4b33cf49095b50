// Floors of battles: they widen towards the lower edge.
const { shape, down } = require("../../svg.js");
const { WIDTH, chance } = require("../land.js");
const { points, ring } = require("../plants.js");
const { lines } = require("../build.js");

// --- Floors: they widen towards the lower edge ---
const path = colour => [
  shape("M850 560H1094L1350 3290H594Z", down([colour, 0, 0], [colour, 25, 0.45], [colour, 100, 0.55])),
];

const carpet = colour => [path(colour), lines(["M868 560L628 3290M1076 560L1316 3290"], "#d8a860", 8, 0.28)];

const slabs = (colour, alpha = 0.25) =>
  lines(
    points("0,-700 1,-240 2,220 3,650 4,1294 5,1724 6,2184 7,2644")
      .map(([i, x]) => `M${[420, 570, 700, 850, 1094, 1244, 1374, 1524][i]} 560L${x} 3300`)
      .concat([640, 760, 920, 1130, 1400, 1740, 2160, 2680].map(y => `M0 ${y}H${WIDTH}`)),
    colour,
    5,
    alpha,
  );

const patches = (seed, colour, alpha = 0.16) => {
  const next = chance(seed);
  return shape(
    Array.from({ length: 22 }, () => {
      const y = 700 + next() * 2500;
      return ring(next() * WIDTH, y, 60 + y / 28, 9 + y / 150);
    }).join(""),
    { fill: colour, alpha },
  );
};

const things = (seed, count, draw, colour, alpha) => {
  const next = chance(seed);
  return shape(
    Array.from({ length: count }, () => {
      const y = 720 + next() * 2500;
      return draw(next() * WIDTH, y, 0.6 + y / 2600);
    }).join(""),
    { fill: colour, alpha },
  );
};

const rails = lines(
  [
    `M880 560L700 3290M1064 560L1244 3290`,
    ...Array.from({ length: 18 }, (_, i) => {
      const share = (i / 18) ** 1.5,
        y = Math.round(620 + share * 2660),
        half = Math.round(110 + share * 210);
      return `M${972 - half} ${y}H${972 + half}`;
    }),
  ],
  "#8a7a68",
  13,
  0.4,
);

module.exports = { path, carpet, slabs, patches, things, rails };
