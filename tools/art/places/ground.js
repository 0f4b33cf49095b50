// What the three streets lie on: three steps of land down to the screen's lower part, white, to be tinted.
const { box, shape, down } = require("../svg.js");
const { WIDTH, ridge, along, sheet, around, spread, layer, soft } = require("./land.js");
const { ring, sprout, leaf, stone } = require("./plants.js");

const TOP = 880,
  BOTTOM = 2250;

const STEPS = [
  [912, 1262],
  [1262, 1706],
  [1706, BOTTOM],
]; // from where to where each of them shows

const scattered = (seed, count, draw) =>
  STEPS.flatMap(([from, to], i) =>
    spread(seed + i, count).flatMap(([x, share]) =>
      around(x, 90, at => draw(at, from + 50 + share * (to - from - 70), 0.7 + share * 0.3 + i * 0.15)),
    ),
  ).join("");

const marks = (seed, count, draw, alpha, tone = "#40382c") =>
  shape(scattered(seed, count, draw), { fill: tone, alpha });

const flat = (x, y, size) => ring(x, y, 26 * size, 6 * size);

function ground(name, { wave = 12, look = soft("#ffffff", "#d4d4cc"), shadow = 0.1, edge = 0.6 }, ...parts) {
  const land = STEPS.map(([y, end], i) => sheet(ridge(80 + i, y, wave, 4), end + 40, look, { shadow, edge }));
  return layer(`ground/${name}`, TOP, BOTTOM, [...land, parts]);
}

const grass = ground(
  "grass",
  {},
  marks(3, 16, flat, 0.07),
  marks(5, 22, (x, y, size) => sprout(x, y, 26 * size), 0.2, "#4a5a3a"),
  marks(
    7,
    9,
    (x, y, size) => ring(x, y, 5 * size) + ring(x + 26, y + 10, 4 * size) + ring(x - 20, y + 14, 5 * size),
    0.9,
    "#ffffff",
  ),
);

const earth = ground(
  "earth",
  { look: soft("#ffffff", "#d8ccc4") },
  marks(11, 18, flat, 0.14),
  marks(13, 6, (x, y, size) => stone(x, y, 60 * size, 30 * size), 0.2),
  marks(15, 8, (x, y, size) => sprout(x, y, 34 * size), 0.22, "#5a4a2a"),
);

const snow = ground(
  "snow",
  { wave: 20, look: soft("#ffffff", "#cfdae8") },
  marks(17, 10, (x, y, size) => ring(x, y, 70 * size, 7 * size), 0.12, "#5a78a8"),
  // Footprints that nothing covers
  marks(
    19,
    3,
    (x, y) => [0, 1, 2, 3, 4, 5].map(i => ring(x + i * 34, y + (i % 2) * 15, 9, 5)).join(""),
    0.3,
    "#5a78a8",
  ),
);

const sand = ground(
  "sand",
  { wave: 18, look: soft("#ffffff", "#e0d4c0") },
  shape(
    scattered(21, 16, (x, y, size) => `M${Math.round(x - 70)} ${Math.round(y)}q36 -14 70 0t70 0`),
    { edge: "#7a6a58", thick: 4, alpha: 0.18, ends: true },
  ),
);

const woodland = ground(
  "woodland",
  { look: soft("#f4f6f0", "#c0c6ba") },
  marks(23, 18, flat, 0.1),
  marks(25, 24, (x, y, size) => leaf(x, y, 20 * size, 6, 70) + leaf(x + 40, y + 9, 16 * size, 6, -60), 0.2),
  marks(
    27,
    9,
    (x, y, size) => [-50, -24, 0, 24, 50].map(angle => leaf(x, y, 40 * size, 9, angle)).join(""),
    0.26,
    "#3a4a3a",
  ),
);

const wet = ground(
  "wet",
  { look: soft("#eef0ea", "#c8ccc0") },
  shape(
    scattered(29, 7, (x, y, size) => ring(x, y, 80 * size, 11 * size)),
    { fill: "#d4eef0", edge: "#ffffff", thick: 4, alpha: 0.75 },
  ),
  marks(31, 14, (x, y, size) => sprout(x, y, 36 * size), 0.3, "#4a5a4a"),
);

const paving = ground(
  "paving",
  { wave: 0, look: soft("#ffffff", "#d6d2cc") },
  marks(33, 34, (x, y, size) => ring(x, y, 34 * size, 9 * size) + ring(x + 78 * size, y + 5, 30 * size, 8 * size), 0.1),
  marks(34, 12, (x, y, size) => sprout(x, y, 26 * size), 0.2, "#4a5a3a"),
);

const rock = ground(
  "rock",
  { wave: 20, look: soft("#f0eef4", "#b4b0c0") },
  marks(35, 7, (x, y, size) => stone(x, y, 70 * size, 42 * size), 0.22, "#28203a"),
  shape(
    scattered(37, 8, (x, y, size) => `M${Math.round(x)} ${Math.round(y)}l30 12l14 -8l34 16`),
    { edge: "#28203a", thick: 4, alpha: 0.25, ends: true },
  ),
);

const ash = ground(
  "ash",
  { look: soft("#f0eaea", "#b8b0b0") },
  marks(39, 18, flat, 0.2),
  shape(
    scattered(41, 5, (x, y, size) => `M${Math.round(x)} ${Math.round(y)}l40 10l20 -12l46 18l30 -8`),
    { edge: "#ff9a50", thick: 6, alpha: 0.8, ends: true },
  ),
  marks(43, 7, (x, y, size) => stone(x, y, 56 * size, 34 * size), 0.3, "#2a2024"),
);

const cloud = layer(
  "ground/cloud",
  TOP,
  BOTTOM,
  STEPS.map(([y, end], i) => [
    shape(
      spread(45 + i, 9)
        .flatMap(([x, share]) => around(x, 220, at => ring(at, y + 44, 130 + share * 60, 50 + share * 16)))
        .join(""),
      { fill: soft("#ffffff", "#eceef6"), edge: "#ffffff", thick: 4 },
    ),
    box(0, y + 46, WIDTH, end - y, 0, soft("#f4f5fa", "#d4d9ea")),
    shape(
      spread(49 + i, 5)
        .map(([x, share]) => ring(x, y + 130 + share * 120, 120, 14))
        .join(""),
      { fill: "#ffffff", alpha: 0.6 },
    ),
  ]),
);

// --- What lies over the land ---
// Between two streets, at any height
const bank = ridge(90, 36, 10, 3),
  shore = x => 100 + 8 * Math.sin((x / WIDTH) * Math.PI * 6);

const stream = (lift, drop, look) =>
  shape(
    `${along(x => bank(x) - lift)}L${along(x => shore(WIDTH - x) + drop)
      .slice(1)
      .replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${WIDTH - x} ${y}`)}Z`,
    look,
  );

// Where the path comes down between two rows (paths.js), a bridge leads over it.
const bridge = (x, half) => [
  shape(`M${x - half - 8} 136H${x + half + 8}V112H${x - half - 8}Z`, { fill: "#1c2a30", alpha: 0.25 }),
  shape(`M${x - half} -6H${x + half}L${x + half + 8} 128H${x - half - 8}Z`, {
    fill: down("#c09a68", "#a07a4c"),
    edge: "#4a3220",
    thick: 5,
  }),
  shape([14, 34, 54, 74, 94, 112].map(y => `M${x - half - y / 18} ${y}H${x + half + y / 18}`).join(""), {
    edge: "#5a3e26",
    thick: 4,
    alpha: 0.6,
  }),
  [-1, 1].map(side => {
    const at = y => Math.round(x + side * (half + 4 + y / 16));
    return [
      shape([0, 62, 126].map(y => `M${at(y)} ${y + 4}v-44`).join(""), { edge: "#4a3220", thick: 14, ends: true }),
      shape(`M${at(0)} -32L${at(126)} 92`, { edge: "#4a3220", thick: 13, ends: true }),
      shape([0, 62, 126].map(y => `M${at(y)} ${y + 4}v-44`).join(""), { edge: "#a87c4c", thick: 7, ends: true }),
      shape(`M${at(0)} -32L${at(126)} 92`, { edge: "#c09a68", thick: 6, ends: true }),
    ];
  }),
];
const ripples = shape(
  spread(91, 24)
    .map(([x, share]) => `M${Math.round(x)} ${Math.round(bank(x) + 14 + share * 36)}h${Math.round(30 + share * 60)}`)
    .join(""),
  { edge: "#eefcfa", thick: 4, alpha: 0.6, ends: true },
);
const WATER = down("#a4dcd8", ["#5aa0ae", 40], "#4a8fa0");
const waters = {
  river: [
    stream(9, 22, { fill: "#c8ac78", edge: "#6a5a40", thick: 3 }),
    stream(0, 0, { fill: WATER, edge: "#eefcfa", thick: 4 }),
    ripples,
    shape(
      spread(97, 13)
        .flatMap(([x, share]) => around(x, 40, at => sprout(at, shore(at) + 18, 26 + share * 18)))
        .join(""),
      "#5c7a44",
    ),
  ],
  // Between walls, where the ground is paved
  canal: [
    box(-9, 12, WIDTH + 18, 112, 0, { fill: "#d8d4cc", edge: "#6a645c", thick: 4 }),
    box(-9, 26, WIDTH + 18, 84, 0, { fill: WATER, edge: "#6a645c", thick: 4 }),
    ripples,
    shape(
      Array.from({ length: 24 }, (_, i) => `M${Math.round((i * WIDTH) / 24)} 12v14m30 84v14`).join(""),
      { edge: "#6a645c", thick: 4, alpha: 0.6 },
    ),
  ],
};

module.exports = { pictures: [grass, earth, snow, sand, woodland, wet, paving, rock, ash, cloud], waters, bridge };
