// Floors of battles: they widen towards the lower edge.
const { shape, placed, darker, lighter, down } = require("../../svg.js");
const { WIDTH, chance, ridge, along, spread } = require("../land.js");
const { points, stone, tuft } = require("../plants.js");
const { lines } = require("../build.js");
const { across } = require("./common.js");

// A line that bends at its corners, and closes
function smooth(corners) {
  const at = i => corners[i % corners.length];
  const after = i => at(i).map((value, axis) => Math.round((value + at(i + 1)[axis]) / 2));
  const bends = corners.map((_, i) => `Q${[...at(i + 1).map(Math.round), ...after(i + 1)].join(" ")}`);
  return `M${after(0).join(" ")}${bends.join("")}Z`;
}

const fade = colour => down([colour, 0, 0], [colour, 18, 0.8], [colour, 100, 0.85]);

// Trodden: it winds down from the horizon, with a worn rim, ruts and stones.
const path = colour => {
  const edge = [ridge(61, 0, 1, 17, 0.6), ridge(62, 0, 1, 17, 0.6)],
    rows = Array.from({ length: 40 }, (_, i) => i / 39);
  const at = (share, aside) => {
    const half = 14 + 300 * share,
      rough = edge[aside < 0 ? 0 : 1](share * WIDTH) * (4 + 46 * share);
    const middle = 972 + 150 * Math.sin(1.9 + share * 7.2) * (0.5 + share) + 60 * (1 - share);
    return [middle + aside * half + Math.sign(aside) * rough, 628 + 3300 * share ** 1.35];
  };
  const strip = (from, to) => smooth([...rows.map(i => at(i, from)), ...rows.map(i => at(1 - i, to))]);
  const soil = (tone, alpha) => down([tone, 0, 0], [tone, 3, alpha * 0.6], [tone, 12, alpha], [tone, 100, alpha]);
  return [
    shape(strip(-1.13, 1.13), soil(darker(colour, 0.4), 0.5)),
    shape(strip(-1, 1), soil(colour, 1)),
    shape(strip(-0.62, -0.4) + strip(0.36, 0.6), soil(darker(colour, 0.25), 0.4)),
    shape(
      spread(63, 46)
        .map(([x, share]) => {
          const [left, y] = at(0.08 + 0.9 * share, (x / WIDTH) * 1.7 - 0.85);
          return stone(left, y, 16 + 40 * share, 8 + 20 * share);
        })
        .join(""),
      { fill: lighter(colour, 0.45), alpha: 0.7 },
    ),
  ];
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

const planks = colour => [
  lines(
    across(14, x => `M${Math.round(972 + (x - 972) * 0.62)} 620L${Math.round(972 + (x - 972) * 1.7)} 3600`),
    colour,
    7,
    0.4,
  ),
  lines(
    across(14, (x, i) => {
      const y = 800 + ((i * 997) % 2600),
        wide = 0.62 + (1.08 * (y - 620)) / 2980;
      return `M${Math.round(972 + (x - 972) * wide)} ${y}h${Math.round(139 * wide)}`;
    }),
    colour,
    7,
    0.4,
  ),
];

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

// Low rises, one before the other: light lies on their crests, shade behind them, and grass may grow there.
const rises = (light, shade, isGrown = true) =>
  [880, 1400, 2180, 3000].map((y, i) => {
    const crest = ridge(66 + i, y, 46 + 30 * i, 3),
      way = along(crest),
      size = 0.6 + 0.4 * i;
    return [
      [14, 6].map(up => placed(0, -up * size, shape(way, { edge: shade, thick: 3 * up * size, alpha: 0.07 }))),
      shape(`${way}V${y + 300 + 120 * i}H-60Z`, down([light, 0, 0.5], [light, 40, 0.2], [light, 100, 0])),
      shape(
        spread(96 + i, 9)
          .filter(([, share]) => isGrown && share > 0.5)
          .flatMap(([x, share]) => [0, 26, 44].map((dx, k) => tuft(x + dx * size, crest(x) + 9 * size, (44 * share - 9 * k) * size)))
          .join(""),
        { fill: shade, alpha: 0.4 },
      ),
    ];
  });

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

module.exports = { path, carpet, slabs, planks, patches, rises, things, rails };
