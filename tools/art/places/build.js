// What houses, machines and other made things are put together from. y grows downwards; things stand on y = 0.
const { lighter, darker, down, across, round, box, disc, shape, line, placed } = require("../svg.js");
const { points, way } = require("./plants.js");

const WOOD = "#8a5f3c",
  BEAM = "#6b452a",
  STONE = "#a39a90",
  PLASTER = "#f0dfba",
  BRONZE = "#b87a3c",
  GOLD = "#e9b94e";

const INK = "#3a2413";

// A colour with its light from above and a line around it
const solid = (colour, thick = 4) => ({
  fill: down(lighter(colour, 0.2), darker(colour, 0.18)),
  edge: darker(colour, 0.55),
  thick,
  relief: 3 * thick,
});

// The same with its sides: what stands alone, and is seen from the left
const deep = (colour, depth = 24) => ({ ...solid(colour, 5), depth });

// Several rounds as one: their outlines are seen only around all of them.
const massed = (ways, colour, thick = 4) => [
  shape(ways, { edge: darker(colour, 0.55), thick: thick * 2 }),
  shape(ways, down(lighter(colour, 0.2), darker(colour, 0.18))),
];

const rounded = (colour, thick = 4) => ({
  fill: across(darker(colour, 0.15), [lighter(colour, 0.25), 35], darker(colour, 0.25)),
  edge: darker(colour, 0.55),
  thick,
});

const poly = (points, colour, thick) => shape(way(points), solid(colour, thick));

const bar = (x, y, wide, high, colour, radius = 3, thick = 4) => box(x, y, wide, high, radius, solid(colour, thick));

const pillar = (x, wide, high, colour, y = 0) => box(x - wide / 2, y - high, wide, high, 3, rounded(colour));

// A rod with its outline; rope is one without
const rod = (x1, y1, x2, y2, thick, colour = WOOD) => [
  line(x1, y1, x2, y2, darker(colour, 0.55), thick + 6, { ends: true }),
  line(x1, y1, x2, y2, colour, thick, { ends: true }),
];

const rope = (x1, y1, x2, y2, thick = 5) => line(x1, y1, x2, y2, "#8a7048", thick);

const lines = (ways, colour, thick, alpha = 1) => shape(ways.join(""), { edge: colour, thick, alpha, ends: true });

const glow = (x, y, radius, colour = "#ffc860", alpha = 0.6) =>
  disc(x, y, radius, round([colour, 0, alpha], [colour, 55, alpha * 0.3], [colour, 100, 0]));

// The game draws round gradients round, also in an oval: so a disc is pressed flat.
const blot = (x, y, wide, high, colour, alpha) =>
  placed(x, y, disc(0, 0, wide, round([colour, 0, alpha], [colour, 55, alpha * 0.6], [colour, 100, 0])), [
    1,
    high / wide,
  ]);

const shadow = (wide, high = wide * 0.1, x = 0) => blot(x, 2, wide, high, "#1a1008", 0.42);

// What lies on the ground is seen over the grass before it.
const flat = parts => placed(0, -22, parts);

const puffs = (x, y, size = 1) =>
  points("0,0,18 12,-32,26 2,-74,34").map(([dx, dy, r], i) =>
    disc(x + dx * size, y + dy * size, r * size, { fill: "#ffffff", alpha: 0.5 - 0.12 * i }),
  );

const window = (x, y, wide = 26, high = 40) => [
  box(x - wide / 2, y, wide, high, 3, { fill: down("#ffe79a", "#f3b04a"), edge: "#5a3a22", thick: 5 }),
  lines([`M${x} ${y}v${high}M${x - wide / 2} ${y + high / 2}h${wide}`], "#5a3a22", 3),
];

const arch = (x, wide, high, look, y = 0) =>
  shape(`M${x - wide / 2} ${y}v${-high + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0v${high - wide / 2}Z`, look);

// A door with its step
const door = (x, wide = 84, high = 186, colour = "#8a5a34") => [
  bar(x - wide / 2 - 7, -high - 8, wide + 14, high + 8, BEAM),
  bar(x - wide / 2, -high, wide, high, colour, 3, 3),
  lines([`M${x} ${-high + 6}V-6`], darker(colour, 0.5), 4, 0.6),
  disc(x + wide / 2 - 12, -high * 0.46, 5, GOLD),
  bar(x - wide / 2 - 14, -8, wide + 28, 12, "#9a8c7c", 3, 3),
];

// A beam that stands out from the wall: the house's own picture hangs from it.
const arm = ([x, y, size]) => [
  line(x - size / 2 - 8, -y - size / 2 - 14, x + size / 2 + 8, -y - size / 2 - 14, INK, 15, { ends: true }),
  line(x - size / 2 - 8, -y - size / 2 - 14, x + size / 2 + 8, -y - size / 2 - 14, WOOD, 9, { ends: true }),
  lines(
    [-1, 1].map(side => `M${x + side * size * 0.3} ${-y - size / 2 - 10}v14`),
    INK,
    5,
  ),
];

const flowers = (x, y, wide, tones = ["#e0607a", "#f6d060", "#f4f0e8"]) => [
  bar(x - wide / 2, y, wide, 16, "#8a5a34", 2, 3),
  Array.from({ length: Math.round(wide / 13) }, (_, i) => [
    disc(x - wide / 2 + 8 + i * 13, y - 3, 9, "#6f9a4c"),
    disc(x - wide / 2 + 8 + i * 13, y - 8 - (i % 2) * 5, 6, tones[i % tones.length]),
  ]),
];

const barrel = (x, y = 4, size = 1) =>
  placed(
    x,
    y,
    [
      shape("M-26 0Q-36 -36 -26 -72H26Q36 -36 26 0Z", solid("#a0703f", 4)),
      lines(["M-31 -20H31M-31 -52H31"], "#4f3a2c", 6),
    ],
    size,
  );

const crate = (x, wide, y = 4) => [
  bar(x - wide / 2, y - wide, wide, wide, "#b8864e", 2, 4),
  lines(
    [
      `M${x - wide / 2 + 5} ${y - wide + 5}L${x + wide / 2 - 5} ${y - 5}M${x + wide / 2 - 5} ${y - wide + 5}L${x - wide / 2 + 5} ${y - 5}`,
    ],
    "#7a5230",
    5,
    0.7,
  ),
];

// A roof seen from the front: as wide at its foot as said, narrower by its slope at the top, with rows of shingles
function roof(x, y, wide, high, slope, colour, rows = 3) {
  const half = wide / 2,
    at = share => half - slope * share;
  const seams = Array.from({ length: rows }, (_, i) => {
    const share = (i + 1) / (rows + 1),
      level = Math.round(y - high * share),
      count = 10 - i;
    const row = `M${Math.round(x - at(share))} ${level}H${Math.round(x + at(share))}`;
    const ends = Array.from({ length: count }, (_, k) => {
      const place = x - at(share) + (2 * at(share) * (k + 0.5 + (i % 2) / 2)) / count;
      return place < x + at(share) - 6 ? `M${Math.round(place)} ${level}v${Math.round((high / (rows + 1)) * 0.8)}` : "";
    });
    return row + ends.join("");
  });
  return [
    poly(
      [
        [x - half, y],
        [x - half + slope, y - high],
        [x + half - slope, y - high],
        [x + half, y],
      ],
      colour,
      5,
    ),
    lines(seams, darker(colour, 0.4), 4, 0.45),
    line(x - half + slope, y - high, x + half - slope, y - high, lighter(colour, 0.35), 10, { ends: true }),
  ];
}

const spire = (x, y, wide, high, colour) =>
  poly(
    [
      [x - wide / 2, y],
      [x, y - high],
      [x + wide / 2, y],
    ],
    colour,
    5,
  );

const flag = (x, y, high, colour, wide = 60) => [
  line(x, y, x, y - high, BEAM, 7),
  shape(`M${x + 3} ${y - high}l${wide} 18l${-wide} 20Z`, solid(colour, 3)),
];

const cart = (x, y, radius) => [
  disc(x, y, radius, { edge: "#5a3a22", thick: radius * 0.28 }),
  lines(
    [0, 60, 120].map(angle => {
      const dx = Math.cos((angle * Math.PI) / 180) * radius,
        dy = Math.sin((angle * Math.PI) / 180) * radius;
      return `M${Math.round(x - dx)} ${Math.round(y - dy)}L${Math.round(x + dx)} ${Math.round(y + dy)}`;
    }),
    "#5a3a22",
    radius * 0.14,
  ),
];

const tent = (x, wide, high, colour, snow) =>
  placed(x, 0, [
    poly(
      [
        [-wide / 2, 0],
        [-8, -high],
        [wide / 2, 0],
      ],
      colour,
      5,
    ),
    poly(
      [
        [-8, -high],
        [wide * 0.16, 0],
        [-wide * 0.2, 0],
      ],
      darker(colour, 0.65),
      3,
    ),
    snow ? shape(`M-8 ${-high}L${-wide * 0.2} ${-high * 0.58}L${-wide * 0.1} ${-high * 0.66}L-8 ${-high * 0.56}L${wide * 0.08} ${-high * 0.68}L${wide * 0.17} ${-high * 0.6}Z`, "#f4f8fc") : "",
    line(-8, -high - 24, -8, -high + 10, "#4a2f1c", 8),
  ]);

module.exports = {
  tent,
  WOOD,
  BEAM,
  STONE,
  PLASTER,
  BRONZE,
  GOLD,
  INK,
  solid,
  deep,
  rounded,
  massed,
  poly,
  bar,
  pillar,
  rod,
  rope,
  lines,
  glow,
  blot,
  shadow,
  flat,
  puffs,
  window,
  door,
  arm,
  flowers,
  barrel,
  crate,
  arch,
  roof,
  spire,
  flag,
  wheel: cart,
};
