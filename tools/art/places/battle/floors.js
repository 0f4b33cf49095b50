// Floors of battles: they widen towards the lower edge.
const { shape, down } = require("../../svg.js");
const { WIDTH, chance, ridge } = require("../land.js");
const { points } = require("../plants.js");
const { lines } = require("../build.js");

// A line that bends at its corners, and closes
function smooth(corners) {
  const at = i => corners[i % corners.length];
  const after = i => at(i).map((value, axis) => Math.round((value + at(i + 1)[axis]) / 2));
  const bends = corners.map((_, i) => `Q${[...at(i + 1).map(Math.round), ...after(i + 1)].join(" ")}`);
  return `M${after(0).join(" ")}${bends.join("")}Z`;
}

const fade = colour => down([colour, 0, 0], [colour, 18, 0.8], [colour, 100, 0.85]);

// Trodden: one way, uneven at its sides, which are soft because it lies in sheets.
const path = colour => {
  const edge = [ridge(61, 0, 34, 5, 0.5), ridge(62, 0, 34, 5, 0.5)],
    rows = Array.from({ length: 34 }, (_, i) => i);
  return Array.from({ length: 8 }, (_, sheet) => {
    const side = turn =>
      rows.map(i => {
        const half = 16 + 11 * i + edge[turn < 0 ? 0 : 1](i * 57) * (0.1 + i / 22) - sheet * (1 + i / 4);
        return [972 + turn * half, 570 + i * 95];
      });
    return shape(smooth([...side(-1), ...side(1).reverse()]), { fill: colour, alpha: 0.13 });
  });
};

const carpet = colour => [
  shape("M850 560H1094L1384 3640H560Z", fade(colour)),
  lines(["M868 560L598 3640M1076 560L1346 3640"], "#e8c07a", 10, 0.6),
];

const slabs = (colour, alpha = 0.25) =>
  lines(
    points("0,-820 1,-330 2,170 3,628 4,1316 5,1774 6,2274 7,2764")
      .map(([i, x]) => `M${[420, 570, 700, 850, 1094, 1244, 1374, 1524][i]} 560L${x} 3600`)
      .concat([640, 760, 920, 1130, 1400, 1740, 2160, 2680, 3300].map(y => `M0 ${y}H${WIDTH}`)),
    colour,
    5,
    alpha,
  );

// Where the ground has another tone: like land on a map, larger towards the lower edge
const patches = (seed, colour, alpha = 0.16) => {
  const next = chance(seed);
  const land = () => {
    const y = 700 + next() * 2600,
      x = next() * WIDTH,
      size = 0.5 + y / 2400;
    const corners = Array.from({ length: 9 }, (_, i) => {
      const angle = (i * Math.PI * 2) / 9,
        reach = (0.55 + next() * 0.6) * size;
      return [x + Math.cos(angle) * reach * 190, y + Math.sin(angle) * reach * 46];
    });
    return smooth(corners);
  };
  return shape(Array.from({ length: 20 }, land).join(""), { fill: colour, alpha });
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
    `M880 560L680 3600M1064 560L1264 3600`,
    ...Array.from({ length: 20 }, (_, i) => {
      const share = (i / 18) ** 1.5,
        y = Math.round(620 + share * 2660),
        half = Math.round(110 + share * 210);
      return `M${972 - half} ${y}H${972 + half}`;
    }),
  ],
  "#c0a888",
  15,
  0.6,
);

module.exports = { path, carpet, slabs, patches, things, rails };
