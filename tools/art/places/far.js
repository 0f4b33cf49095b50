// The farthest land, white, to be tinted: it sits below the sky and moves least.
const { box, shape, line, disc, down } = require("../svg.js");
const { WIDTH, chance, ridge, tables, sheet, around, spread, layer, soft } = require("./land.js");
const { points, ring, way, fir, trunk } = require("./plants.js");

const TOP = 380,
  BOTTOM = 1080;

const far = (name, ...parts) => layer(`far/${name}`, TOP, BOTTOM, parts);

const PALE = soft("#ffffff", "#dfe3e3"),
  FULL = soft("#ececee", "#c3c8ca");

const hills = far("hills", sheet(ridge(3, 690, 62, 5), BOTTOM, PALE), sheet(ridge(21, 765, 40, 7), BOTTOM, FULL));

// A mountain with a light side, a dark one and snow that ends in teeth.
function mountain(x, y, wide, high, snow = 0.36) {
  const crest = points("-0.5,0 -0.34,0.3 -0.24,0.42 -0.1,0.84 0,1 0.08,0.82 0.2,0.62 0.3,0.36 0.5,0");
  const shade = points("0,1 0.08,0.82 0.2,0.62 0.3,0.36 0.5,0 0.06,0 0.12,0.3 0.02,0.5 0.05,0.74");
  const low = 1 - snow;
  const cap = [
    [0, 1],
    [0.08, 0.82],
    [0.085 + snow * 0.2, low + 0.1],
    [0.08, low + 0.02],
    [0.03, low + 0.16],
    [-0.02, low - 0.04],
    [-0.07, low + 0.1],
    [-0.1, low + 0.02],
    [-0.1 - snow * 0.06, low + 0.12],
    [-0.1, 0.84],
  ];
  const at = points => way(points.map(([u, v]) => [x + u * wide, y - v * high]));
  return [
    shape(at(crest), { fill: soft("#b4bcc6", "#e6eaec"), edge: "#ffffff", thick: 3 }),
    shape(at(shade), { fill: "#6a7482", alpha: 0.35 }),
    snow
      ? [
          shape(at(cap), "#ffffff"),
          shape(at([cap[0], cap[1], cap[2], cap[3], cap[4]]), { fill: "#8fa0b4", alpha: 0.35 }),
        ]
      : "",
  ];
}

const range = (rows, snow) =>
  rows.map(([x, y, wide, high]) => around(x, wide / 2, place => mountain(place, y, wide, high, snow)));

const RANGE = [
  [240, 860, 560, 300],
  [1330, 860, 620, 340],
  [1800, 860, 560, 290],
  [720, 870, 640, 380],
  [1060, 880, 420, 220],
  [430, 880, 380, 190],
  [1560, 880, 440, 210],
];

const peaks = far("peaks", range(RANGE), sheet(ridge(8, 850, 18, 6), BOTTOM, PALE));

const crags = far("crags", range(RANGE, 0), sheet(ridge(8, 850, 18, 6), BOTTOM, PALE));

// Table mountains with layers of stone and cracks in their walls.
function strata(height, seed) {
  const next = chance(seed);
  const cracks = Array.from({ length: 34 }, () => [next() * WIDTH, 40 + next() * 110])
    .filter(([x]) => Math.abs(height(x - 24) - height(x + 24)) < 16)
    .map(
      ([x, long]) => `M${Math.round(x)} ${Math.round(height(x)) + 36}q8 ${Math.round(long / 2)} -4 ${Math.round(long)}`,
    );
  return [
    points("30,0.09 70,0.08 118,0.07").map(([depth, alpha]) =>
      sheet(
        x => height(x) + depth,
        BOTTOM,
        { fill: "#50303a", alpha },
        { step: 18, isSoft: false, shadow: 0, edge: 0 },
      ),
    ),
    shape(cracks.join(""), { edge: "#50303a", thick: 6, alpha: 0.25, ends: true }),
  ];
}

const mesa = (seed, y, size, hills, look) => {
  const height = tables(seed, y, size, hills);
  return [sheet(height, BOTTOM, look, { step: 18, isSoft: false }), strata(height, seed)];
};

const mesas = far("mesas", mesa(8, 700, 210, 5, PALE), mesa(31, 790, 170, 6, FULL));

const dune = (seed, y, size, hills) => {
  const height = ridge(seed, y, size, hills, 0.1);
  const shade = x => height(x) + 14 + 34 * Math.abs(Math.sin((x / WIDTH) * Math.PI * hills * 2));
  return [sheet(height, BOTTOM, PALE), sheet(shade, BOTTOM, { fill: "#7a8098", alpha: 0.16 }, { shadow: 0, edge: 0 })];
};

const dunes = far("dunes", dune(5, 720, 60, 4), dune(17, 800, 46, 5));

// The open sea with light on it, and headlands.
const glints = (seed, from, to, count) =>
  spread(seed, count).map(([x, share]) =>
    line(x, from + share * (to - from), x + 30 + share * 70, from + share * (to - from), "#ffffff", 4, {
      alpha: 0.7,
      ends: true,
    }),
  );

const headland = (x, wide, high, side) =>
  shape(
    way(
      points("0,0 0.02,0.5 0.1,0.55 0.14,0.9 0.5,1 0.62,0.84 0.8,0.62 0.9,0.2 1,0").map(([u, v]) => [
        x + side * u * wide,
        780 - v * high,
      ]),
    ),
    { fill: soft("#d8dee2", "#aab4bc"), edge: "#ffffff", thick: 3 },
  );

const sea = far(
  "sea",
  box(0, 740, WIDTH, 340, 0, soft("#c4ced4", "#f2f6f6")),
  line(0, 741, WIDTH, 741, "#ffffff", 4),
  headland(WIDTH, 620, 190, -1),
  headland(0, 420, 130, 1),
  glints(4, 760, 860, 26),
);

const conifers = (seed, height, count, high) =>
  spread(seed, count)
    .map(([x, share]) => around(x, 30, at => fir(at, height(x) + 10, high * (0.7 + share * 0.6))))
    .flat()
    .join("");

const woodedRidge = (seed, y, size, hills, high, tone) => {
  const height = ridge(seed, y, size, hills);
  return [
    shape(conifers(seed, height, 74, high), tone),
    sheet(height, BOTTOM, soft(tone, "#f4f6f6"), { shadow: 0, edge: 0 }),
  ];
};

const woods = far("woods", woodedRidge(12, 690, 50, 4, 66, "#ccd2d2"), woodedRidge(27, 775, 34, 5, 88, "#a2acac"));

// Round towers of rock, wooded on top.
const tower = ([x, y, wide, high]) =>
  around(x, wide, at =>
    shape(
      `M${at - wide / 2} ${y}C${at - wide * 0.46} ${y - high * 0.7} ${at - wide * 0.4} ${y - high} ${at} ${y - high}` +
        `C${at + wide * 0.36} ${y - high} ${at + wide * 0.44} ${y - high * 0.6} ${at + wide / 2} ${y}Z`,
      { fill: soft("#bcc6c6", "#f2f6f4"), edge: "#ffffff", thick: 3 },
    ),
  );

const karst = far(
  "karst",
  [
    [180, 860, 220, 330],
    [420, 860, 180, 240],
    [860, 860, 250, 390],
    [1120, 870, 190, 260],
    [1500, 860, 230, 350],
    [1730, 870, 200, 250],
    [620, 880, 200, 170],
    [1320, 880, 180, 160],
  ].map(tower),
  sheet(ridge(9, 840, 22, 7), BOTTOM, PALE),
);

// A cone that smokes, on black slopes.
const volcano = far(
  "volcano",
  points("1080,454,62 1130,438,82 1210,446,98").map(([x, y, r]) =>
    disc(x, y + 40, r, { fill: "#8a8488", alpha: 0.5 }),
  ),
  shape("M420 900C700 820 850 640 930 500Q1000 520 1080 496C1150 640 1330 840 1640 900Z", {
    fill: soft("#b2a8a8", "#e8e2e0"),
    edge: "#ffffff",
    thick: 3,
  }),
  shape(
    "M936 504Q1000 524 1074 500L1052 548Q1040 600 1052 660Q1026 620 1012 570Q1000 640 984 700Q980 620 966 560Z",
    "#ffffff",
  ),
  sheet(ridge(15, 830, 34, 6), BOTTOM, FULL),
);

// A city that was great: domes, towers, an arch.
const roofline = [
  [60, 150, 120, 0],
  [200, 90, 210, 2],
  [300, 170, 150, 1],
  [480, 110, 250, 2],
  [600, 190, 170, 0],
  [810, 130, 290, 1],
  [950, 80, 210, 2],
  [1050, 200, 140, 0],
  [1270, 120, 230, 2],
  [1400, 180, 180, 1],
  [1600, 90, 270, 2],
  [1700, 160, 150, 0],
  [1870, 70, 220, 2],
];

const block = ([x, wide, high, top]) => {
  const y = 840 - high,
    half = wide / 2;
  const roof = [
    `M${x} ${y}v-14h${wide}v14Z`,
    `M${x} ${y}a${half} ${half} 0 0 1 ${wide} 0Z${trunk(x + half, y - half, 34, 4)}`,
    way([
      [x - 8, y],
      [x + half, y - wide * 1.1],
      [x + wide + 8, y],
    ]),
  ][top];
  const windows = Array.from(
    { length: Math.floor(wide / 34) },
    (_, i) => `M${x + 14 + i * 34} ${y + 34}h12v26h-12Z`,
  ).join("");
  return [
    shape(`M${x} 850V${y}h${wide}V850Z${roof}`, { fill: soft("#c2c6cc", "#f2f2ee"), edge: "#ffffff", thick: 3 }),
    shape(windows, { fill: "#6a7080", alpha: 0.4 }),
  ];
};

const skyline = far("skyline", roofline.map(block), sheet(ridge(6, 836, 8, 5), BOTTOM, PALE));

// Below the ground: pillars that rise into the dark.
const cavern = far(
  "cavern",
  spread(14, 9).map(([x, share]) =>
    around(x, 120, at =>
      shape(
        `M${at - 60} 380C${at - 20} 560 ${at - 26 - share * 20} 700 ${at - 70} 900H${at + 70}` +
          `C${at + 26} 700 ${at + 20} 560 ${at + 70} 380Z`,
        down(["#8a8c9c", 0, 0], ["#8a8c9c", 30, 0.8], ["#d8dae4", 100, 0.9]),
      ),
    ),
  ),
  sheet(ridge(19, 820, 40, 8, 0.6), BOTTOM, PALE),
);

// Islands of stone in a sea of clouds.
const bank = (seed, y, size, count, alpha) => {
  const puffs = spread(seed, count).map(([x, share]) =>
    around(x, 200, at => ring(at, y + 10, size * (1.1 + share), size * (0.5 + share * 0.5))).join(""),
  );
  return [
    shape(puffs.join(""), { fill: "#ffffff", alpha }),
    box(0, y, WIDTH, BOTTOM - y, 0, { fill: "#ffffff", alpha }),
  ];
};

const isle = ([x, y, wide, high]) =>
  around(x, wide, at => [
    shape(
      way(
        points("-0.5,0 -0.3,0.4 -0.2,0.86 -0.06,0.94 0.04,1 0.16,0.8 0.24,0.45 0.5,0").map(([u, v]) => [
          at + u * wide,
          y - v * high,
        ]),
      ),
      { fill: soft("#98a0b4", "#dde0ea"), edge: "#ffffff", thick: 3 },
    ),
    shape([-26, -6, 16].map(dx => fir(at + dx, y - high * 0.9, 44)).join(""), "#7a8496"),
  ]);

const isles = far(
  "isles",
  bank(3, 760, 70, 9, 0.55),
  points("260,860,240,300 780,860,200,220 1240,860,280,380 1690,860,220,250").map(isle),
  bank(7, 830, 80, 10, 0.8),
);

module.exports = {
  pictures: [hills, peaks, crags, mesas, dunes, sea, woods, karst, volcano, skyline, cavern, isles],
  mountain,
};
