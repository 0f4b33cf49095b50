// How the land lies in the wild, between the rows of targets: what its path (paths.js) leads over. Its name tells which of
// them a place has (ui/look/Places.cpp).
const { shape, placed, darker, down } = require("../svg.js");
const { WIDTH, chance, ridge, tables, along, around, spread, layer, sheet, soft } = require("./land.js");
const { stone, sprout, reed, way } = require("./plants.js");
const { bridge } = require("./ground.js");

const TOP = 880,
  BOTTOM = 2250,
  n = Math.round;

// From one line of land to another one below it
const between = (upper, lower, step, isSoft) =>
  `${along(upper, step, isSoft)}L${along(x => lower(WIDTH - x), step, isSoft)
    .slice(1)
    .replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${WIDTH - x} ${y}`)}Z`;

// --- Rows of rock, one above the other: white, to be tinted ---
const CLIFFS = [
  { top: 1030, foot: 1236, size: 0.85 },
  { top: 1462, foot: 1676, size: 1 },
];
const cliff = ({ top, foot, size }, i) => {
  const rim = tables(310 + i, top + 40, 46, 5),
    floor = ridge(320 + i, foot, 12, 7),
    next = chance(330 + i);
  const cracks = Array.from({ length: 34 }, (_, k) => {
    const x = ((k + next() * 0.8) * WIDTH) / 34,
      from = rim(x) + 14 + next() * 60;
    return `M${n(x)} ${n(from)}l${n(next() * 16 - 8)} ${n((floor(x) - from) * (0.3 + next() * 0.5))}`;
  }).join("");
  return [
    shape(between(rim, floor, 27, false), {
      fill: down("#e8dccc", ["#b8a898", 55], "#83766e"),
      edge: "#3c302a",
      thick: 6,
    }),
    [0.3, 0.62].map(share =>
      shape(
        between(
          x => rim(x) + (floor(x) - rim(x)) * share + 5 * Math.sin(x / 61),
          x => rim(x) + (floor(x) - rim(x)) * (share + 0.13) + 6 * Math.sin(x / 47 + 2),
          27,
          false,
        ),
        { fill: "#4a3a32", alpha: 0.16 },
      ),
    ),
    shape(cracks, { edge: "#3c302a", thick: 5 * size, alpha: 0.4, ends: true }),
    placed(0, 7, shape(along(rim, 27, false), { edge: "#fff8ec", thick: 9, alpha: 0.85 })),
    shape(
      spread(340 + i, 22)
        .flatMap(([x, share]) =>
          around(x, 90, at => stone(at, floor(at) + 12, (44 + share * 60) * size, (22 + share * 34) * size)),
        )
        .join(""),
      { fill: down("#d8ccbc", "#94867c"), edge: "#3c302a", thick: 4 },
    ),
  ];
};

// --- Hillsides, one before the other, that rise slowly and fall fast: white, to be tinted ---
const HILLS = [
  { y: 1212, high: 176, from: 0.1 },
  { y: 1650, high: 190, from: 0.62 },
  { y: 2050, high: 96, from: 0.3 },
];
const hill = ({ y, high, from }, i) => {
  const rough = ridge(350 + i, 0, 7, 9);
  const crest = x => {
    const place = (((x / WIDTH + from) % 1) + 1) % 1,
      share = place < 0.72 ? place / 0.72 : (1 - place) / 0.28;
    return y - high * share * share * (3 - 2 * share) + rough(x);
  };
  return [
    sheet(crest, y + 450, down("#ffffff", ["#e4e6d8", 30], ["#a8b098", 75], "#a0a890"), {
      shadow: 0.2,
      edge: 0.85,
      thick: 7,
    }),
    // Where cattle have walked along it
    [0.2, 0.42, 0.66].map(share =>
      shape(along(x => crest(x) + 30 + share * (y + 150 - crest(x))), { edge: "#3c4830", thick: 5, alpha: 0.16 }),
    ),
    shape(
      spread(360 + i, 34)
        .flatMap(([x, share]) => around(x, 40, at => sprout(at, crest(at) + 20 + share * 110, 26 + share * 14)))
        .join(""),
      { fill: "#3c4830", alpha: 0.24 },
    ),
  ];
};

// --- Fields that somebody ploughs, with a balk between each two: white, to be tinted ---
const FIELDS = [
  { top: 1012, foot: 1262, count: 5, lean: 70 },
  { top: 1448, foot: 1694, count: 4, lean: -90 },
  { top: 1896, foot: 2170, count: 4, lean: 110 },
];
const CROPS = ["#fff4c0", "#d4e6b4", "#ecd0a8", "#fffae0", "#c8dca8"];
const field = ({ top, foot, count, lean }, i) => {
  const wide = WIDTH / count,
    rim = ridge(380 + i, top, 12, 4),
    end = ridge(384 + i, foot, 14, 3);
  const at = (x, share) => [x + lean * share, rim(x) + (end(x) - rim(x)) * share];
  return Array.from({ length: count }, (_, k) => {
    const from = (k + 0.12 * Math.sin(k * 5 + i)) * wide + 20,
      to = from + wide - 64,
      middle = (from + to) / 2,
      tone = CROPS[(k * 2 + i) % CROPS.length];
    const furrows = Array.from({ length: n((to - from) / 30) - 1 }, (_, r) => from + 24 + r * 30);
    const seedlings = furrows.flatMap(x =>
      [0.16, 0.4, 0.66, 0.92].map(share => sprout(...at(x + 15, share), 22 + share * 10)),
    );
    const parts = [
      shape(way([at(from, 0), at(middle, 0), at(to, 0), at(to, 1), at(middle, 1), at(from, 1)]), {
        fill: down(tone, darker(tone, 0.16)),
        edge: darker(tone, 0.42),
        thick: 4,
      }),
      shape(furrows.map(x => `M${at(x, 0.03).map(n).join(" ")}L${at(x, 0.97).map(n).join(" ")}`).join(""), {
        edge: "#4a4430",
        thick: 7,
        alpha: 0.15,
        ends: true,
      }),
      k % 2 ? shape(seedlings.join(""), { fill: "#3c5428", alpha: 0.34 }) : "",
    ];
    return around(middle, wide / 2 + Math.abs(lean), x => placed(x - middle, 0, parts));
  });
};

// --- Water that reaches from row to row, with its beach: in its own colours ---
const far = ridge(370, 1022, 16, 5),
  near = ridge(371, 1218, 34, 3);
const lake = [
  shape(between(x => far(x) - 22, x => near(x) + 44), { fill: soft("#ecdcb0", "#d8c08c"), edge: "#8a7650", thick: 4 }),
  shape(between(far, x => near(x) + 10), { fill: "#f6fffa", alpha: 0.85 }),
  shape(between(x => far(x) + 6, near), { fill: down("#a8dcd8", ["#62aab8", 45], "#4a90a6"), edge: "#3c7484", thick: 3 }),
  shape(
    spread(372, 44)
      .map(([x, share], i) => {
        const y = far(x) + 26 + ((i * 0.37) % 1) * (near(x) - far(x) - 50);
        return `M${n(x)} ${n(y)}q${n(16 + share * 14)} -9 ${n(32 + share * 28)} 0`;
      })
      .join(""),
    { edge: "#effcfa", thick: 4, alpha: 0.65, ends: true },
  ),
  shape(
    spread(373, 9)
      .flatMap(([x, share]) => around(x, 60, at => stone(at, near(at) + 8, 40 + share * 50, 20 + share * 22)))
      .join(""),
    { fill: down("#c8c4b8", "#8c8a84"), edge: "#4a4a44", thick: 4 },
  ),
  shape(
    spread(374, 12)
      .flatMap(([x, share]) =>
        around(x, 40, at => [0, 13, 25].map(dx => reed(at + dx, near(at) + 20 + share * 12, 70 + ((dx * 7) % 40), 5)).join("")),
      )
      .join(""),
    { fill: "#6c8a4c", edge: "#3c4c2c", thick: 2.5 },
  ),
  placed(1158, 1004, bridge(0, 46), [1.25, 1.95]), // where every path comes down between these rows
];

module.exports = {
  pictures: [
    layer("lie/ravine", TOP, BOTTOM, CLIFFS.map(cliff)),
    layer("lie/slope", TOP, BOTTOM, HILLS.map(hill)),
    layer("lie/field", TOP, BOTTOM, FIELDS.map(field)),
    layer("lie/shore", TOP, BOTTOM, lake),
  ],
};
