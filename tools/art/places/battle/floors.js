// Floors of battles: they widen towards the lower edge.
const { shape, down } = require("../../svg.js");
const { WIDTH, chance, ridge } = require("../land.js");
const { points, ring } = require("../plants.js");
const { lines } = require("../build.js");

const fade = colour => down([colour, 0, 0], [colour, 25, 0.45], [colour, 100, 0.55]);

// Trodden, so its sides are uneven. The second, narrower one makes them soft.
const path = colour =>
  [1.12, 0.94].map(wide => {
    const side = (turn, wobble) =>
      Array.from({ length: 40 }, (_, i) => {
        const half = (122 + 6.6 * i) * wide + wobble(i * 48) * (0.4 + i / 40);
        return `${Math.round(972 + turn * half)} ${560 + i * 70}`;
      });
    const way = [...side(-1, ridge(61, 0, 40, 7)), ...side(1, ridge(62, 0, 40, 7)).reverse()];
    return shape(`M${way.join("L")}Z`, { fill: fade(colour), alpha: 0.6 });
  });

const carpet = colour => [
  shape("M850 560H1094L1350 3290H594Z", fade(colour)),
  lines(["M868 560L628 3290M1076 560L1316 3290"], "#d8a860", 8, 0.28),
];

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
