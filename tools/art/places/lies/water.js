// Water between the rows, in its own colours. Whoever goes on needs a bridge, or stones to step on.
const { shape, placed, oval, down } = require("../../svg.js");
const { WIDTH, chance, ridge, soft, mass } = require("../land.js");
const { ring, way, reed, stone, tuft, leaf, deadTree, crown, trunk } = require("../plants.js");
const { glow, rod, poly } = require("../build.js");
const { bridge } = require("../ground.js");
const { things } = require("../yards.js");
const { COLUMN, GATE, band, between, strewn, sown } = require("./common.js");

const n = Math.round;
const BLUE = down("#a8dcd8", ["#62aab8", 45], "#4a90a6"),
  FOAM = { fill: "#f6fffa", alpha: 0.85 },
  SAND = { fill: soft("#ecdcb0", "#d8c08c"), edge: "#8a7650", thick: 4 },
  ROCK = { fill: down("#c8c4b8", "#8c8a84"), edge: "#4a4a44", thick: 4 },
  REED = { fill: "#6c8a4c", edge: "#3c4c2c", thick: 2.5 };

const water = (far, near, beach = 42, look = BLUE) => [
  shape(between(x => far(x) - 20, x => near(x) + beach), SAND),
  shape(between(far, x => near(x) + 10), FOAM),
  shape(between(x => far(x) + 6, near), { fill: look, edge: "#3c7484", thick: 3 }),
];
const ripples = (seed, far, near) =>
  sown(
    seed,
    40,
    0,
    (x, share, i) => {
      const y = far(x) + 24 + ((i * 0.37) % 1) * (near(x) - far(x) - 46);
      return `M${n(x)} ${n(y)}q${n(16 + share * 14)} -9 ${n(32 + share * 28)} 0`;
    },
    { edge: "#effcfa", thick: 4, alpha: 0.65, ends: true },
  );
const reeds = (seed, count, foot) =>
  sown(seed, count, 40, (x, share) => [0, 13, 25].map(dx => reed(x + dx, foot(x) + share * 12, 66 + ((dx * 7) % 40), 5)).join(""), REED, 110);
const boulders = (seed, count, foot) =>
  sown(seed, count, 60, (x, share) => stone(x, foot(x), 40 + share * 50, 20 + share * 24), ROCK, 100);
const lily = (x, y, size) => [
  shape(ring(x, y, 26 * size, 10 * size) + ring(x + 40 * size, y + 12 * size, 20 * size, 8 * size), { fill: "#7cb060", edge: "#3c5c34", thick: 3 }),
  shape([-24, 0, 24].map(turn => leaf(x + 4, y, 20 * size, 9 * size, turn)).join(""), { fill: "#f8c0d0", edge: "#a05878", thick: 2 }),
];
const steps = (from, to) =>
  shape(
    Array.from({ length: 6 }, (_, i) => ring(GATE + (i % 2 ? 22 : -18), from + ((to - from) * (i + 0.5)) / 6, 34 + i * 3, 12 + i)).join(""),
    ROCK,
  );

// Of slabs, between two low walls: as large as the one of planks
const stoneBridge = [
  shape("M-62 138H62V112H-62Z", { fill: "#1c2a30", alpha: 0.25 }),
  shape("M-48 -6H48L58 130H-58Z", { fill: down("#dcd4c4", "#aca498"), edge: "#4a4a44", thick: 5 }),
  shape("M-48 20H49M-50 48H51M-52 78H54M-54 106H56M-14 -4V20M20 20V48M-18 48V78M14 78V106M-10 106V128", { edge: "#6a665c", thick: 4, alpha: 0.55 }),
  [-1, 1].map(side => placed(0, 0, shape("M42 -36H56L72 96V132H54L42 -4Z", ROCK), [side, 1])),
];

const lake = form => {
  const far = ridge(370 + form, form === 1 ? 98 : 116, form === 1 ? 14 : 30, form === 1 ? 5 : 3),
    near = ridge(380 + form, form === 1 ? 300 : 318, 24, 4);
  return [
    water(far, near),
    ripples(390 + form, far, near),
    form === 1
      ? strewn(391, 9, 60, (x, share) => lily(x, far(x) + 60 + share * 90, 0.9 + share * 0.4), 120)
      : [0.55, 4.2].map((column, i) => {
          const x = column * COLUMN, size = 1 - i * 0.3;
          return [
            shape(ring(x, 206, 120 * size, 24), SAND),
            shape(stone(x - 34 * size, 206, 84 * size, 58 * size) + stone(x + 40 * size, 212, 60 * size, 34 * size), ROCK),
            shape([-96, -84, 78, 90].map((dx, k) => reed(x + dx * size, 208, 70 + (k % 2) * 22, 5)).join(""), REED),
          ];
        }),
    boulders(392 + form, 9, x => near(x) + 12),
    reeds(394 + form, 12, x => near(x) + 18),
    form === 1 ? placed(1.96 * COLUMN, 250, things.canoe[1], 0.8) : "",
    placed(GATE, far(GATE) - 14, form === 1 ? bridge(0, 46) : stoneBridge, [1.25, (near(GATE) - far(GATE) + 62) / 128]),
  ];
};

// Waves run up on the sand.
const shell = (x, y, i) =>
  i % 3
    ? shape(`M${n(x)} ${n(y)}q-22 -6 -16 -24q16 -16 32 0q6 18 -16 24Z`, { fill: ["#fff4ec", "#f8c8b4"][i % 2], edge: "#9a7868", thick: 3 })
    : shape([0, 72, 144, 216, 288].map(turn => leaf(x, y - 10, 24, 9, turn)).join(""), { fill: "#f0906c", edge: "#9a4c34", thick: 3 });
const shore = form => {
  const far = ridge(400 + form, form === 1 ? 78 : 130, 12, 4),
    near = ridge(402 + form, form === 1 ? 214 : 292, 30, form === 1 ? 6 : 4);
  return [
    shape(between(x => far(x) - 40, x => near(x) + 116), { fill: soft("#f4e4b8", "#ecd8a4"), edge: "#b09868", thick: 3 }),
    shape(between(far, x => near(x) + 42), { fill: "#d4bc88", alpha: 0.8 }),
    shape(between(far, x => near(x) + 12 + 9 * Math.sin(x / 38.68)), FOAM),
    shape(between(x => far(x) + 5, near), down("#5a9cb4", ["#74c0c4", 60], "#b4e8dc")),
    [0.3, 0.58, 0.82].map(share =>
      shape(
        between(
          x => far(x) + (near(x) - far(x)) * share + 6 * Math.sin(x / 38.68 + share * 9),
          x => far(x) + (near(x) - far(x)) * share + 7 + 9 * Math.sin(x / 38.68 + share * 9),
        ),
        { fill: "#f4fffa", alpha: 0.7 },
      ),
    ),
    strewn(404 + form, 17, 40, (x, share, i) => shell(x, near(x) + 62 + share * 40, i), 70),
    strewn(406 + form, 3, 120, (x, share, i) => placed(x, near(x) + 84, things[["crab", "ropes", "sand_rocks"][i]][1], 0.9), 150),
    steps(far(GATE) + 8, near(GATE) + 24),
  ];
};

// One can walk on it: cracks, snow that the wind has blown together, holes for fishing.
const ice = form => {
  const far = ridge(410 + form, 74, 14, 5),
    near = ridge(412 + form, 372, 16, 4),
    next = chance(414 + form);
  const crack = (x, y) => {
    let text = `M${n(x)} ${n(y)}`;
    const aside = next() > 0.5 ? 1 : -1;
    for (let i = 0; i < 4; i++) {
      const dx = aside * (26 + next() * 54), dy = 12 + next() * 34;
      text += `l${n(dx)} ${n(dy)}${i % 2 ? `l${n(-dx * 0.7)} ${n(dy * 0.6)}m${n(dx * 0.7)} ${n(-dy * 0.6)}` : ""}`;
    }
    return text;
  };
  const cracks = strewn(416 + form, 15, 0, (x, share) => crack(x, 92 + share * 130)).join("");
  const hole = (x, y) => [
    oval(x, y, 62, 19, { fill: "#f8fdff", edge: "#88a8bc", thick: 4 }),
    oval(x, y + 2, 46, 12, { fill: down("#16384c", "#2c6480"), edge: "#5c8ca4", thick: 3 }),
    rod(x + 84, y + 8, x + 18, y - 62, 6),
    shape(`M${x + 18} ${y - 62}L${x + 4} ${y}`, { edge: "#4a3c30", thick: 2.5 }),
    placed(x + 100, y + 8, poly([[-24, 0], [24, 0], [20, -34], [-20, -34]], "#a8744c", 4)),
  ];
  return [
    shape(between(x => far(x) - 14, x => near(x) + 14), { fill: "#fbfeff", edge: "#90aabc", thick: 4 }),
    shape(between(far, near), { fill: down("#c4e6f2", ["#a4d4e8", 50], "#d4f0f8"), edge: "#6c9cb4", thick: 4 }),
    sown(418 + form, 22, 90, (x, share) => `M${n(x)} ${n(110 + share * 220)}l70 -26h34l-70 26Z`, { fill: "#ffffff", alpha: 0.4 }),
    [-WIDTH, 0, WIDTH].map(x => [ // some reach over a side
      placed(x, 0, shape(cracks, { edge: "#5c94b0", thick: 8, alpha: 0.55, ends: true })),
      placed(x, 0, shape(cracks, { edge: "#ffffff", thick: 3.5, ends: true })),
    ]),
    // Somebody has skated here.
    shape(
      [0, 1, 2].map(i => `M${n((i + 0.3) * 640 - 100 * form)} ${190 + i * 36}c120 -70 240 60 330 -10s-40 -90 -120 -40s-60 110 90 90`).join(""),
      { edge: "#f8feff", thick: 4, alpha: 0.8, ends: true },
    ),
    sown(420 + form, 9, 160, (x, share, i) => ring(x, i % 2 ? 96 + share * 20 : 344 - share * 20, 80 + share * 60, 13), { fill: "#ffffff", alpha: 0.92 }),
    form === 1 ? "" : hole(4 * COLUMN - 30, 236),
  ];
};

// Pools that run into each other, and planks over the mud
const swamp = form => {
  const pool = (x, share, i) => {
    const y = 106 + ((i * 0.618 + form * 0.3) % 1) * 200;
    return ring(x, y, 96 + share * 80, 20 + share * 16) + ring(x + 80, y + 18, 70 + share * 40, 17);
  };
  const pools = strewn(430 + form, 13, 260, pool).join("");
  return [
    shape(pools, { edge: "#4c4c34", thick: 18, alpha: 0.55 }),
    shape(pools, { edge: "#8c9460", thick: 7 }),
    shape(pools, down("#8cb0a0", ["#5c8478", 50], "#48685c")),
    sown(432 + form, 50, 30, (x, share, i) => ring(x, 100 + ((i * 0.618 + form * 0.3) % 1) * 220, 7 + share * 12, 3 + share * 4), { fill: "#a4bc58", alpha: 0.8 }),
    sown(434 + form, 24, 60, (x, share, i) => tuft(x, 120 + ((i * 0.382) % 1) * 230, 44 + share * 26), { fill: down("#b4b868", "#6c7c44"), edge: "#3c4428", thick: 3 }, 90),
    reeds(436 + form, 15, x => 150 + ((x * 0.37) % 190)),
    shape([0.95, 2.05, 4.1].map((column, i) => deadTree(column * COLUMN, 240 + i * 30, 170 + 20 * i)).join(""), { fill: "#6c6450", edge: "#2c2c20", thick: 4 }),
    Array.from({ length: 9 }, (_, i) =>
      placed(GATE + ((i * 37) % 17) - 8, 66 + i * 36, poly([[-62, 0], [62, 0], [66, 22], [-66, 22]], ["#a89068", "#948058", "#b49c74"][i % 3], 4), 1, ((i * 29) % 9) - 4),
    ),
  ];
};

// Beside the way, one here, one there
const ponds = (look, rim, about) => form =>
  [[0.98, 130, 170, 1], [1.98, 250, 126, 0.8], [4.04, 190, 180, 1.1], [4.96, 290, 110, 0.7]].map(([column, y, wide, size], i) => {
    const x = (form === 1 ? column : (column + 3.02) % 5) * COLUMN;
    if (Math.abs(x - GATE) < 240) return "";
    return [x, x - WIDTH, x + WIDTH].filter(at => at > -300 && at < WIDTH + 300).map(at => [
      shape(ring(at, y, wide, wide * 0.28) + ring(at + wide * 0.5, y + 16, wide * 0.6, wide * 0.2), { fill: rim, edge: "#5c5040", thick: 4 }),
      shape(ring(at, y + 2, wide * 0.88, wide * 0.21) + ring(at + wide * 0.5, y + 17, wide * 0.5, wide * 0.14), look),
      about(at, y, wide, size, i),
    ]);
  });
const pond = ponds(BLUE, "#d8c490", (x, y, wide, size, i) => [
  shape(`M${n(x - wide * 0.4)} ${y}q20 -8 40 0m40 14q26 -8 52 0`, { edge: "#f4fffc", thick: 4, alpha: 0.7, ends: true }),
  lily(x + wide * 0.3, y + 12, size),
  shape([0, 16, 30].map(dx => reed(x - wide + dx, y + 14 + dx / 5, 110 * size - dx, 5) + (i % 2 ? reed(x + wide * 1.02 - dx, y + 24, 96 * size - dx, 5) : "")).join(""), REED),
]);
const spring = ponds(down("#d4fff0", ["#7cdcd4", 50], "#58b4c0"), "#f0e0c8", (x, y, wide, size) => [
  shape(
    Array.from({ length: 12 }, (_, i) => {
      const turn = (i / 12) * 2 * Math.PI;
      return stone(x + wide * 0.22 + Math.cos(turn) * wide * 1.1, y + 18 + Math.sin(turn) * wide * 0.3, (34 + ((i * 7) % 20)) * size, (24 + ((i * 5) % 14)) * size);
    }).join(""),
    ROCK,
  ),
  [-0.4, 0.2, 0.7].map((dx, i) => [0, 1, 2].map(up => glow(x + dx * wide + up * 14, y - 20 - up * 44 - i * 12, 44 + up * 12, "#ffffff", 0.5 - up * 0.12))),
]);

module.exports = {
  pictures: [
    band("lake", lake),
    band("shore", shore),
    band("ice", ice),
    band("swamp", swamp),
    band("pond", pond),
    band("spring", spring),
  ].flat(),
};
