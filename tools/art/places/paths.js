// A path through the wild, from camp to camp: white, to be tinted. Every target stands in a clearing of its own; between
// them grows what the land bears, white as well, so that it takes the land's colour.
const { shape, down } = require("../svg.js");
const { WIDTH, along, around, spread, layer, soft, mass, edge } = require("./land.js");
const { points, ring, way, bush, crown, trunk, tuft, reed, leaf, palm, cactus, deadTree, mushroom, fir, stone } = require("./plants.js");

const BOTTOM = 2250,
  COLUMN = WIDTH / 5,
  n = Math.round;

// The feet of each row, how far its path swings out between two of them, and how large all is there
const ROWS = [
  { y: 922, swing: 34, size: 0.72 },
  { y: 1350, swing: 44, size: 0.92 },
  { y: 1792, swing: 50, size: 1.14 },
];
const ASIDE = [-6, -40, -14, -46, -22]; // as far as targets stand out of line there: Panel_Main_MuBiao.cpp has the same

// Soft through a height at each column's middle, and one between each two
function winding({ y, swing }) {
  const heights = ASIDE.flatMap((aside, i) => [
    y + 18 + aside,
    y + 22 + (aside + ASIDE[(i + 1) % 5]) / 2 + swing * [1, -0.7, 0.9, -0.5, 0.4][i],
  ]);
  return x => {
    const place = x / (COLUMN / 2) - 1 + 20,
      i = Math.floor(place),
      share = place - i;
    return heights[i % 10] + (heights[(i + 1) % 10] - heights[i % 10]) * share * share * (3 - 2 * share);
  };
}
const band = (middle, half) =>
  `${along(x => middle(x) - half)}L${along(x => middle(WIDTH - x) + half)
    .slice(1)
    .replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${WIDTH - x} ${y}`)}Z`;

// From one row's path down to the next one's, between two columns
const descent = (column, aside, i) => {
  const x = column * COLUMN,
    from = n(winding(ROWS[i])(x)),
    to = i + 1 < ROWS.length ? n(winding(ROWS[i + 1])(x)) : BOTTOM,
    half = 34 + 13 * i,
    wide = half * 1.5,
    high = to - from;
  return (
    `M${n(x - half)} ${from}H${n(x + half)}` +
    `C${n(x + half - aside)} ${n(from + high * 0.4)} ${n(x + wide + aside)} ${n(from + high * 0.6)} ${n(x + wide)} ${to}` +
    `H${n(x - wide)}C${n(x - wide + aside)} ${n(from + high * 0.6)} ${n(x - half - aside)} ${n(from + high * 0.4)} ${n(x - half)} ${from}Z`
  );
};

const middles = ASIDE.map((_, i) => (i + 0.5) * COLUMN);
// Between which columns the ways come down from the rows, one form after the other (ui/look/Places.cpp)
const LANES = [
  [3, 1, 4],
  [2, 4, 1],
  [1, 3, 2],
  [4, 2, 3],
];
const paths = LANES.map((lanes, form) => {
  const trodden = [
    ...ROWS.map(row => band(winding(row), 21 * row.size)),
    ...ROWS.flatMap(({ y, size }) => middles.map((x, i) => ring(x, y + 12 + ASIDE[i], 168 * size, 34 * size))),
    ...lanes.map((column, i) => descent(column, (form % 2 ? -1 : 1) * [60, -70, 90][i], i)),
    band(x => 2216 + 12 * Math.sin((x / WIDTH) * Math.PI * 4), 62),
  ].join("");
  return layer(`street/path${form + 1}`, 880, BOTTOM, [
    shape(trodden, { edge: "#4a3c2c", thick: 22, alpha: 0.12 }),
    shape(trodden, { edge: "#6a5a44", thick: 8, alpha: 0.5 }),
    shape(trodden, soft("#ffffff", "#f4ecdc")),
    shape(
      ROWS.flatMap(row =>
        spread(71 + row.y, 30).map(([x, share]) => ring(x, winding(row)(x) + (share - 0.5) * 26 * row.size, (4 + share * 8) * row.size, 3 * row.size)),
      ).join(""),
      { fill: "#4a3c2c", alpha: 0.2 },
    ),
  ]);
});

// --- Roads: each bend is a curve from where the last one ended: two points that draw it, and its end ---
const courseOf = (bends, steps = 14) =>
  bends.slice(1).flatMap(([ax, ay, bx, by, x, y], i) => {
    const [fromX, fromY] = bends[i].slice(-2);
    return Array.from({ length: steps }, (_, k) => {
      const t = k / steps, u = 1 - t;
      const at = (from, a, b, to) => u * u * u * from + 3 * u * u * t * a + 3 * u * t * t * b + t * t * t * to;
      return [at(fromX, ax, bx, x), at(fromY, ay, by, y)];
    });
  });
// Wider towards the viewer, and seen from above at a slant: across it is wider than it is deep.
const rimsOf = (course, share) =>
  course.slice(1, -1).map(([x, y], i) => {
    const dx = course[i + 2][0] - course[i][0], dy = course[i + 2][1] - course[i][1],
      half = (share * (16 + (y - 884) * 0.05)) / Math.hypot(dx, dy);
    return [[x - dy * half * 1.3, y + dx * half], [x + dy * half * 1.3, y - dx * half]];
  });
const sides = (course, share) => {
  const rims = rimsOf(course, share);
  return way([...rims.map(([left]) => left), ...rims.map(([, right]) => right).reverse()]);
};

// The recruits': out of the wood and from one of their four fights to the next
const recruits = courseOf([
  [905, 884],
  [900, 930, 560, 900, 560, 990],
  [560, 1080, 1320, 1040, 1400, 1250],
  [1440, 1390, 470, 1380, 470, 1590],
  [470, 1800, 1380, 1700, 1400, 1870],
  [1415, 1990, 1100, 1950, 1110, 2080],
  [1120, 2210, 1500, 2190, 2300, 2160],
], 36);
const trail = layer("street/trail", 880, BOTTOM, [
  shape(sides(recruits, 1), { edge: "#4a3c2c", thick: 22, alpha: 0.12 }),
  shape(sides(recruits, 1), { edge: "#6a5a44", thick: 8, alpha: 0.5 }),
  shape(sides(recruits, 1), soft("#ffffff", "#f4ecdc")),
  shape(sides(recruits, 0.45), { fill: "#ffffff", alpha: 0.5 }),
]);

// One that is made, down the same lanes as the paths. Whoever stands away from it has a clearing.
const courseThrough = columns => {
  const [first, second, third] = columns.map(column => column * COLUMN),
    from = first + (first > WIDTH / 2 ? -1.6 : 1.6) * COLUMN;
  return courseOf([
    [from, 870],
    [from, 930, (from + first) / 2 - (first - from) / 6, 944, (from + first) / 2, 946],
    [first, 950, first, 990, first, 1130],
    [first, 1330, first + (second - first) / 6, 1362, (first + second) / 2, 1364],
    [second, 1368, second, 1420, second, 1560],
    [second, 1760, second + (third - second) / 6, 1806, (second + third) / 2, 1810],
    [third, 1816, third, 1880, third, 2010],
    [third, 2120, third, 2240, third, 2330],
  ]);
};
const clearings = ROWS.flatMap(({ y, size }, row) =>
  middles.map((x, i) => ring(x, y + 12 + ASIDE[i], (130 + 24 * ((i + row) % 3)) * size, 30 * size)),
).join("");
const roadOf = (name, drawOn) =>
  LANES.map((lanes, form) => {
    const course = courseThrough(lanes);
    return layer(`street/${name}${form + 1}`, 880, BOTTOM, [
      shape(clearings, { fill: "#fff8e8", alpha: 0.36 }),
      shape(sides(course, 1.5), { edge: "#4a3c2c", thick: 24, alpha: 0.12 }),
      shape(sides(course, 1.5), { edge: "#6a5a44", thick: 9, alpha: 0.55 }),
      shape(sides(course, 1.5), soft("#ffffff", "#f4ecdc")),
      drawOn(course),
    ]);
  });
// For carts, with stones along it
const roads = roadOf("road", course => [
  shape([0, 1].map(side => way(rimsOf(course, 0.52).map(rims => rims[side])).replace("Z", "")).join(""), {
    edge: "#6a5a44",
    thick: 13,
    alpha: 0.24,
    ends: true,
  }),
  shape(
    rimsOf(course, 1.72)
      .flatMap((rims, i) => (i % 3 ? [] : [rims[(i / 3) % 2]]))
      .map(([x, y], i) => stone(x, y + 8, (26 + (i % 3) * 8) * (y / 1500), (20 + (i % 2) * 8) * (y / 1500)))
      .join(""),
    { fill: down("#ffffff", "#b4aa9c"), edge: "#4a4034", thick: 4 },
  ),
]);
// Of slabs, with a kerb
const pavedRoads = roadOf("slabs", course => {
  const rims = rimsOf(course, 1.4),
    middle = ([[ax, ay], [bx, by]], share) => `${n(ax + (bx - ax) * share)} ${n(ay + (by - ay) * share)}`;
  return [
    shape(rims.flatMap((pair, i) => (i % 2 ? [] : [`M${middle(pair, 0)}L${middle(pair, 1)}`])).join(""), { edge: "#6a5a44", thick: 5, alpha: 0.55 }),
    shape(
      rims.flatMap((pair, i) => (i % 2 || !rims[i + 2] ? [] : [i % 4 ? 0.5 : 0.3, i % 4 ? 0.5 : 0.72].map(share => `M${middle(pair, share)}L${middle(rims[i + 2], share)}`))).join(""),
      { edge: "#6a5a44", thick: 5, alpha: 0.5 },
    ),
    [0, 1].map(side => {
      const kerb = way(rims.map(pair => pair[side])).replace("Z", "");
      return [shape(kerb, { edge: "#6a5a44", thick: 20, ends: true }), shape(kerb, { edge: "#fffaf0", thick: 11, ends: true })];
    }),
  ];
});

// Nobody has made one: grass that feet have pressed down, and where they have not it is high and blooms.
const pressed = clearings + ROWS.map(row => band(winding(row), 12 * row.size)).join("");
const wild = [...ROWS.map(({ y, size }) => [y + 150 * size, size]), [2110, 1.3], [2200, 1.4]].flatMap(([y, size], row) =>
  spread(76 + row, 7).flatMap(([x, share], i) =>
    [0, 62, -54].slice(0, 1 + ((i + row) % 3)).map((dx, k) => [x + dx * size, y + (share - 0.5) * 110 + 16 * k, size * (0.75 + share * 0.5 - 0.12 * k)]),
  ),
);
const meadow = layer("street/meadow", 880, BOTTOM, [
  shape(pressed, { fill: "#fffce0", alpha: 0.34 }),
  shape(
    wild
      .flatMap(([x, y, size]) =>
        around(x, 90, at => tuft(at - 24 * size, y, 44 * size) + tuft(at + 20 * size, y + 6, 56 * size)),
      )
      .join(""),
    { fill: down("#f8fce0", "#b4c49c"), edge: "#5c6850", thick: 3, alpha: 0.8 },
  ),
  shape(
    wild
      .filter((_, i) => i % 2)
      .flatMap(([x, y, size]) =>
        around(x, 120, at =>
          [-40, -8, 34, 58].map((dx, i) => ring(at + dx * size, y - (26 + ((i * 17) % 31)) * size, 6 * size)).join(""),
        ),
      )
      .join(""),
    { fill: "#ffffff", alpha: 0.9 },
  ),
]);

// --- What grows between them ---
const sway = (x, y, high) => [-34, -12, 8, 30].map(turn => leaf(x, y, high * (1 - Math.abs(turn) / 90), high * 0.12, turn)).join("");
const fan = (x, y, high) => [-76, -48, -20, 12, 44, 74].map(turn => leaf(x, y, high, high * 0.17, turn)).join("");
const boulder = (x, y, high) => stone(x - high * 0.2, y, high * 1.3, high * 0.8) + stone(x + high * 0.55, y + 6, high * 0.8, high * 0.45);
const tree = (x, y, high) => crown(x, y, high) + trunk(x, y, high * 0.5, high * 0.035);
const shrub = (x, y, high) => bush(x, y, high * 1.9);
const drift = (x, y, high) => ring(x, y, high * 1.4, high * 0.34);
const puff = (x, y, high) => ring(x - high * 0.5, y - high * 0.2, high * 0.5, high * 0.3) + ring(x + high * 0.1, y - high * 0.3, high * 0.6, high * 0.46) + ring(x + high * 0.7, y - high * 0.16, high * 0.42, high * 0.26);
const cane = (x, y, high) =>
  [[-46, 0.84], [-16, 1.1], [16, 0.94], [48, 1.04]]
    .map(([dx, share], i) => {
      const top = y - high * share;
      return (
        trunk(x + dx, y, high * share, 6) +
        [0, 0.16, 0.34].map((down, k) => leaf(x + dx, top + high * down, 52, 11, (k + i) % 2 ? 104 : -104) + leaf(x + dx, top + high * down, 40, 9, (k + i) % 2 ? -62 : 62)).join("")
      );
    })
    .join("");
const cacti = (x, y, high) => cactus(x, y, high) + cactus(x + high * 0.5, y + 6, high * 0.5);
const clipped = (x, y, high) => trunk(x, y, high * 0.4, 7) + ring(x, y - high * 0.38, high * 0.22) + ring(x, y - high * 0.78, high * 0.15);

// What stands highest, what is beside it, and what is low enough to grow before a path
const kinds = {
  grass: [tree, shrub, tuft],
  steppe: [shrub, tuft, tuft],
  firs: [fir, shrub, tuft],
  jungle: [palm, fan, fan],
  bamboo: [cane, fan, fan],
  bare: [deadTree, shrub, tuft],
  hedges: [clipped, shrub, tuft],
  patch: [sway, fan, fan],
  palms: [palm, boulder, tuft],
  cacti: [cacti, boulder, tuft],
  earth: [boulder, shrub, tuft],
  snow: [fir, fir, drift],
  sand: [boulder, tuft, tuft],
  woodland: [tree, fan, fan],
  wet: [reed, shrub, reed],
  paving: [tree, shrub, tuft],
  rock: [boulder, mushroom, boulder],
  ash: [deadTree, boulder, boulder],
  cloud: [puff, puff, puff],
};
const heights = { tree: 230, fir: 230, boulder: 100, shrub: 70, tuft: 70, fan: 84, reed: 150, deadTree: 230, mushroom: 120, puff: 80, drift: 60,
  cane: 250, palm: 160, cacti: 170, clipped: 200, sway: 240 };

// Many of a kind are one mass, with an outline around all of them and light from above.
const grown = (ways, [top, end]) => mass(ways, { fill: down(top, end), edge: "#343c2c", thick: 4, alpha: 0.75 });
const HIGH = ["#d8e4c0", "#8ea47c"],
  LOW = ["#eef6dc", "#a4b890"];

// What stays green, or ripe, on ground of another colour
const OWN = { palm: ["#b4f0b4", "#5ca070"], cacti: ["#a0ffe0", "#58b090"], clipped: ["#a4cc94", "#587c50"], sway: ["#b4ecc0", "#4c8460"] };

const EDGES = { earth: "#54463a", cacti: "#54463a", snow: "#4c5c6c", sand: "#5c5040", palms: "#5c5040", rock: "#38344c", ash: "#383034", cloud: "#b4acc8" };

// What stands behind each row, between which columns: a grove, some bushes, or nothing where a path comes down. There are
// two forms of each: how far aside, how far behind and how large their trees and their bushes are
const GROVES = [
  {
    rows: [
      [2, 1, 0, 1, 2],
      [1, 2, 1, 0, 2],
      [2, 0, 1, 2, 1],
    ],
    trees: [[-52, 74, 0.86], [44, 84, 1.06]],
    bushes: [[-84, 52, 0.9], [70, 44, 1.1]],
  },
  {
    rows: [
      [1, 2, 0, 0, 1],
      [2, 0, 1, 0, 1],
      [0, 0, 2, 1, 2],
    ],
    trees: [[-84, 70, 0.7], [-6, 84, 1.02], [72, 76, 0.8]],
    bushes: [[-112, 46, 1.1], [28, 40, 0.7]],
  },
];
const grow = ([high, beside, low], { y, size }, row, { rows, trees, bushes }) => {
  const stand = (kind, x, lift, share) =>
    around(x, 260, at => kind(n(at), n(y - lift * size), heights[kind.name] * size * share)).join("");
  const each = draw => rows[row].map((much, i) => (much ? draw(i * COLUMN + 14 * ((i * 7 + row * 4) % 5) - 28, much) : "")).join("");
  return [
    shape(
      each((x, much) => around(x, 200, at => ring(at, y - 40 * size, 90 * much * size, 15 * size)).join("")),
      { fill: "#20281c", alpha: 0.14 },
    ),
    grown(
      each((x, much) => (much > 1 ? trees.map(([aside, lift, share]) => stand(high, x + aside, lift, share)).join("") : "")),
      OWN[high.name] ?? HIGH,
    ),
    grown(
      each((x, much) => bushes.map(([aside, lift, share]) => stand(beside, x + aside * much ** 0.4, lift, share)).join("")),
      LOW,
    ),
  ];
};
const growths = Object.entries(kinds).flatMap(([name, kind]) =>
  GROVES.flatMap((groves, form) =>
    ROWS.map((row, i) => layer(`front/wild_${name}${form * ROWS.length + i + 1}`, row.y - 420, row.y + 40, grow(kind, row, i, groves))),
  ),
);

// A wood between two rows (lies.js): trees wherever no path leads, and what lies under them
const GATE = 3 * COLUMN;
const woodOf = ([high, , low], form) => {
  const isDense = high === cane; // each is several
  const rank = (y, count, share) =>
    spread(88 + form * 3 + count, isDense ? Math.ceil(count / 2) : count, 0.5)
      .filter(([x]) => Math.abs(x - GATE) > 130)
      .flatMap(([x, more]) => around(x, 200, at => high(n(at), n(y + more * 26), heights[high.name] * share * (0.82 + more * 0.3))))
      .join("");
  return [
    shape(spread(86 + form, 9).flatMap(([x, more]) => around(x, 260, at => ring(at, 170 + more * 110, 190, 44))).join(""), { fill: "#20281c", alpha: 0.12 }),
    [[132, 13, 0.62], [214, 11, 0.78], [300, 9, 0.92]].map(([y, count, share]) => grown(rank(y, count, share), OWN[high.name] ?? HIGH)),
    grown(
      spread(94 + form, 12)
        .filter(([x]) => Math.abs(x - GATE) > 120)
        .flatMap(([x, more]) => around(x, 120, at => low(n(at), n(320 + more * 40), heights[low.name] * (0.5 + more * 0.3))))
        .join(""),
      LOW,
    ),
  ];
};
const woods = Object.entries(kinds).flatMap(([name, kind]) =>
  [1, 2].map(form => layer(`lie/wood_${name}${form}`, 0, 430, woodOf(kind, form))),
);
const edges = Object.entries(kinds).map(([name, [, low]]) =>
  edge(`wild_${name}`, low, heights[low.name], EDGES[name] ?? "#3c4836"),
);

module.exports = { pictures: [...paths, ...roads, ...pavedRoads, meadow, trail, ...growths, ...woods, ...edges] };
