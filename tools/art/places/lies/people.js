// What people have built or left between the rows, in its own colours.
const { shape, box, placed, oval, disc, darker, lighter, down } = require("../../svg.js");
const { WIDTH, ridge, around, mass } = require("../land.js");
const { points, way, ring, stone, tuft, bush } = require("../plants.js");
const { solid, rod, bar, lines, shadow, glow, poly, tent } = require("../build.js");
const { things } = require("../yards.js");
const { COLUMN, GATE, band, sown } = require("./common.js");

const n = Math.round;

// [thing, its column, y, its size] each, those behind first. Whatever stands on a border between two columns is seen
// best: targets stand in their middles.
const scene = (...list) =>
  list
    .sort((one, other) => one[2] - other[2])
    .map(([name, column, y, size = 1]) => {
      const parts = typeof name === "string" ? things[name][1] : name,
        x = column * COLUMN;
      return [placed(x, y, parts, size), x < 200 ? placed(x + WIDTH, y, parts, size) : x > WIDTH - 200 ? placed(x - WIDTH, y, parts, size) : ""];
    });
const blades = (seed, count = 18) =>
  sown(seed, count, 40, (x, share, i) => tuft(x, 100 + ((i * 0.618) % 1) * 250, 30 + share * 24), { fill: down("#b4c080", "#748850"), edge: "#3c4830", thick: 2.5 }, 80);

// --- The floor of a house that is no more ---
const STONE = "#c4bcae";
const column = (high, isLeaning) => [
  shadow(50, 9),
  placed(0, 0, [bar(-25, -high, 50, high, "#d4ccbc", 3, 5), lines([`M-9 ${-high + 10}V-12M9 ${-high + 10}V-12`], "#8a8070", 5, 0.6), shape(`M-25 ${-high}l12 -16l10 12l14 -18l14 22Z`, solid("#d4ccbc", 4))], 1, isLeaning ? 7 : 0),
  bar(-36, -16, 72, 20, STONE, 3, 5),
];
const drum = [shadow(76, 9), bar(-70, -50, 118, 52, "#ccc4b4", 10, 5), oval(50, -24, 18, 26, solid("#e0d8c8", 4)), lines(["M-58 -34H34M-58 -18H34"], "#8a8070", 4, 0.6)];
// A round one with rings of slabs, or one with corners and stairs before it; what is left of its pillars stands about it.
const SLABS = { edge: "#8c8272", thick: 4, alpha: 0.7 };
const round = [
  oval(0, 16, 236, 84, { fill: "#8c8272", edge: "#4a443c", thick: 6 }),
  oval(0, 0, 236, 84, { fill: down("#d8d0c0", "#bcb4a4"), edge: "#4a443c", thick: 5 }),
  [0.72, 0.4].map(share => oval(0, 0, 236 * share, 84 * share, SLABS)),
  shape(
    Array.from({ length: 14 }, (_, i) => {
      const turn = ((i + 0.5) / 14) * 2 * Math.PI, [x, y] = [Math.cos(turn) * 236, Math.sin(turn) * 84], from = i % 2 ? 0.72 : 0.4;
      return `M${n(x * from)} ${n(y * from)}L${n(x)} ${n(y)}`;
    }).join(""),
    SLABS,
  ),
  shape(tuft(-150, 30, 40) + tuft(70, 60, 36) + tuft(168, -10, 30) + bush(-40, -30, 60), solid("#8ca064", 3)),
  [[-204, -20, 130], [-112, -62, 190], [4, -74, 74], [118, -60, 168], [206, -16, 60]].map(([x, y, high], i) => placed(x, y, column(high, i === 3), 0.8)),
];
const hall = [
  shape("M-250 92L-196 -84H196L250 92V112H-250Z", { fill: "#8c8272", edge: "#4a443c", thick: 6 }),
  shape("M-250 92L-196 -84H196L250 92Z", { fill: down("#d8d0c0", "#bcb4a4"), edge: "#4a443c", thick: 5 }),
  shape("M-210 -38H210M-226 20H226M-120 -82L-152 90M-40 -82L-52 90M40 -82L52 90M120 -82L152 90M-190 -60l30 20l-12 30", SLABS),
  [0, 1].map(i => bar(-74 - i * 12, 92 + i * 16, 148 + i * 24, 18, "#c4bcac", 2, 4)),
  placed(0, -84, [
    [-58, 58].map(x => bar(x - 20, -150, 40, 152, "#ccc4b4", 3, 5)),
    bar(-92, -184, 184, 36, "#d4ccbc", 3, 5),
    shape("M-92 -184L-40 -226L10 -206L30 -184Z", solid("#d4ccbc", 5)),
    bar(-170, -70, 80, 72, "#c0b8a8", 3, 5),
    shape("M-170 -70l14 -18l20 10l16 -14l30 22Z", solid("#c0b8a8", 4)),
  ]),
  placed(-196, 50, column(96), 0.8),
  placed(196, 50, column(150), 0.8),
  shape(tuft(-120, 50, 40) + tuft(90, 30, 34) + tuft(160, 94, 40), solid("#8ca064", 3)),
];
const ruin = form => [
  sown(470 + form, 12, 90, (x, share, i) => way([[x, 110 + ((i * 0.618) % 1) * 230], [x + 70, 106 + ((i * 0.618) % 1) * 230], [x + 80, 134 + ((i * 0.618) % 1) * 230], [x + 6, 138 + ((i * 0.618) % 1) * 230]]), { fill: "#c8c0b0", edge: "#6c6458", thick: 4 }, 100),
  blades(472 + form),
  form === 1
    ? scene([round, 1.5, 214, 0.94], [hall, 4.36, 224, 0.84], [drum, 0.3, 330], [drum, 2.4, 340, 0.8])
    : scene([hall, 1.0, 218, 0.94], [round, 4.3, 230, 0.86], [column(120, true), 2.1, 260], [drum, 2.3, 330, 0.9], [column(60), 0.04, 330]),
];

// --- Who lies here ---
const grave = kind => [
  oval(0, 26, 62, 20, { fill: "#6c5c48", alpha: 0.55 }),
  shadow(54, 8),
  [
    shape("M-38 4V-78Q-34 -116 0 -118Q34 -116 38 -78V4Z", solid("#a8a4ac", 5)),
    [bar(-10, -128, 20, 132, "#9c98a4", 3, 5), bar(-42, -98, 84, 20, "#9c98a4", 3, 5)],
    shape("M-30 4L-24 -96L0 -134L24 -96L30 4Z", solid("#b4aeb0", 5)),
    [poly(points("-10,4 8,4 12,-104 -6,-106"), "#8a6444", 4), placed(2, -74, poly(points("-38,-8 38,-12 38,8 -38,10"), "#8a6444", 4))],
  ][kind],
  kind % 2 ? "" : lines(["M-16 -78H16M-16 -60H16M-16 -42H6"], "#5c5862", 5),
];
const railing = (from, to, y) => {
  const xs = Array.from({ length: n((to - from) / 26) }, (_, i) => from + i * 26);
  return [
    shape(`M${from - 8} ${y - 52}H${to}M${from - 8} ${y - 14}H${to}`, { edge: "#2c2830", thick: 8 }),
    shape(xs.map(x => `M${x} ${y}v-68l-7 -10l7 -14l7 14l-7 10`).join(""), { edge: "#2c2830", thick: 6, ends: true }),
  ];
};
const graves = form => [
  blades(474 + form, 14),
  railing(-20, GATE - 110, 176),
  railing(GATE + 116, WIDTH + 40, 176),
  scene(
    ...[0.03, 0.46, 0.94, 1.5, 1.98, 2.5, 3.5, 3.96, 4.5].map((at, i) => [grave((i * form + (i >> 1)) % 4), at, 226 + ((i * 3 + form) % 4) * 42, 0.84 + ((i * 5) % 4) * 0.08]),
    form === 1 ? ["candles", 2.22, 330, 0.7] : ["coffin", 1.24, 350, 0.8],
    form === 1 ? ["dead_tree", 4.22, 250] : ["dead_tree", 0.72, 230, 1.1],
  ),
];

// --- Somebody spends the night here, or many nights ---
const shelter = (wide, colour) => [shadow(wide * 0.5, 10), tent(0, wide, wide * 0.86, colour)];
const palisade = count => [
  shadow(count * 13, 9),
  shape(Array.from({ length: count }, (_, i) => `M${(i - count / 2) * 26} 2v${-70 - ((i * 7) % 4) * 6}l12 -20l12 20V2Z`).join(""), solid("#a47c50", 3.5)),
  lines([`M${-count * 13} -44H${count * 13}`], "#5c4028", 9),
];
const banner = colour => [rod(0, 4, 0, -176, 9), shape("M4 -172q34 -12 62 2t40 0l-14 26l14 28q-24 12 -46 -2t-56 4Z", solid(colour, 4))];
const embers = [
  oval(0, 0, 60, 17, { fill: "#2c2420", alpha: 0.5 }),
  glow(0, -16, 60, "#ff9a40", 0.6),
  lines(["M-30 2L26 -16M30 2L-26 -16"], "#4a3428", 12),
  shape("M-16 -6Q-22 -34 2 -58Q20 -34 16 -6Z", down("#ffe07a", "#e8622a")),
  points("-48,0 -28,10 0,13 28,10 48,0").map(([x, y]) => oval(x, y, 14, 9, solid("#948c88", 4))),
];
const camp = form => [
  sown(476 + form, 7, 200, (x, share, i) => ring(x, 130 + ((i * 0.618) % 1) * 190, 130, 26), { fill: "#f0dcb0", alpha: 0.34 }),
  form === 1
    ? scene([palisade(9), 1.5, 130], [shelter(190, "#c89464"), 0.98, 226], [banner("#c0473a"), 0.62, 200], [embers, 1.46, 330], [shelter(150, "#a87c58"), 2.04, 200], ["stores", 2.38, 330, 0.7], ["spears", 3.96, 230], [palisade(8), 4.5, 130], [shelter(180, "#b8a074"), 4.92, 290])
    : scene([shelter(170, "#8ca090"), 0.04, 220], [palisade(7), 0.5, 128], ["drum", 0.96, 300, 0.9], [banner("#3f7f86"), 1.96, 200], [shelter(200, "#bc8458"), 2.0, 300], [embers, 2.46, 340], [palisade(7), 3.6, 130], [shelter(160, "#c4a478"), 4.03, 230], ["shield", 4.3, 320, 0.8], ["stores", 4.62, 330, 0.7]),
];

// --- Where somebody digs: rails along the heaps, and a way into the ground ---
const pit = [
  shape("M-150 8Q-140 -110 -70 -146Q10 -176 84 -140Q146 -100 152 8Z", solid("#8c7c70", 5)),
  shape("M-62 6V-92H62V6Z", "#1c1614"),
  [-62, 62].map(x => rod(x, 8, x, -98, 17)),
  rod(-80, -100, 80, -100, 19),
  glow(34, -70, 34, "#ffd070", 0.7),
  disc(34, -70, 8, solid("#ffe08a", 3)),
];
const heap = tone => [
  shadow(90, 10),
  shape("M-96 6Q-40 -74 6 -72Q50 -66 98 6Z", solid(tone, 5)),
  shape([[-40, -20], [10, -46], [44, -12], [-8, -8]].map(([x, y]) => stone(x, y, 30, 22)).join(""), solid(lighter(tone, 0.2), 3)),
];
const mine = form => {
  const y = form === 1 ? 292 : 176,
    sleepers = Array.from({ length: 37 }, (_, i) => `M${n((i * WIDTH) / 36)} ${y - 8}l-10 44`).join("");
  return [
    sown(478 + form, 22, 60, (x, share, i) => stone(x, 110 + ((i * 0.618) % 1) * 250, 26 + share * 34, 16 + share * 20), solid("#8c8078", 3.5), 80),
    shape(sleepers, { edge: "#3c2c20", thick: 20 }),
    shape(sleepers, { edge: "#94704c", thick: 13 }),
    [0, 24].map(dy => [shape(`M-60 ${y + dy}H${WIDTH + 60}`, { edge: "#2c2c34", thick: 11 }), shape(`M-60 ${y + dy - 1}H${WIDTH + 60}`, { edge: "#a8b0bc", thick: 5 })]),
    form === 1
      ? scene([pit, 1.0, 224], [heap("#6c6468"), 2.0, 220], ["wagon", 0.5, 318], ["coal", 1.5, 400, 0.9], ["wagon", 4.0, 318], [pit, 4.9, 226, 0.8])
      : scene([heap("#a87c54"), 0.95, 330], ["wagon", 1.9, 202], [pit, 2.04, 376, 0.9], ["ingots", 3.96, 330, 0.8], [heap("#7c7478"), 4.6, 350], ["wagon", 4.9, 202]),
  ];
};

// --- Sheds, fences and what is kept there ---
const fence = (from, to, y) => {
  const xs = Array.from({ length: n((to - from) / 62) + 1 }, (_, i) => from + i * 62),
    ways = `M${from} ${y - 40}L${to} ${y - 42}M${from} ${y - 18}L${to} ${y - 16}` + xs.map((x, i) => `M${x} ${y + 4}v${-58 - (i % 3) * 4}`).join("");
  return [shape(ways, { edge: "#3c2a1c", thick: 16, ends: true }), shape(ways, { edge: "#c09a68", thick: 9, ends: true })];
};
const shed = colour => [
  shadow(130, 12),
  bar(-104, -110, 208, 114, "#c49c68", 3, 5),
  lines(["M-62 -106V0M-20 -106V0M22 -106V0M64 -106V0"], "#7a5a38", 4, 0.6),
  bar(-34, -84, 68, 88, "#5c4430", 3, 5),
  poly(points("-132,-104 -100,-172 104,-172 134,-104"), colour, 5),
  lines(["M-70 -168L-92 -108M-20 -168L-28 -108M30 -168L34 -108M76 -168L94 -108"], darker(colour, 0.45), 4, 0.6),
];
const stead = form => [
  blades(480 + form, 12),
  fence(form === 1 ? -40 : 300, GATE - 100, 166),
  fence(GATE + 110, form === 1 ? 1640 : WIDTH + 40, 166),
  form === 1
    ? scene([shed("#b8604a"), 0.98, 286, 1.5], ["stores", 1.46, 330, 0.8], ["lamp", 2.0, 230, 0.9], ["barrow", 2.4, 340, 0.8], ["wood_pile", 4.0, 250], [shed("#7c8c94"), 4.86, 270, 1.36])
    : scene(["hay", 0.02, 250, 0.7], ["washing", 1.0, 240], ["bench", 1.48, 340, 0.8], [shed("#8a9a5c"), 2.02, 280, 1.45], ["pots", 3.96, 250, 0.9], ["planter", 4.3, 340, 0.8], ["well", 4.62, 270]),
];

// --- A wall from one end to the other, with a gate, and gaps that nobody mends ---
const wall = form => {
  const top = ridge(484 + form, 100, form === 1 ? 10 : 26, 6, 1),
    foot = 226;
  const isOpen = x => Math.abs(x - GATE) < 92 || (form === 1 ? x > 1640 && x < 1780 : x > 420 && x < 640);
  const stones = [0, 1, 2, 3].flatMap(row =>
    Array.from({ length: 42 }, (_, i) => {
      const x = ((i + (row % 2) / 2 + 0.25) * WIDTH) / 42,
        y = foot - row * 32;
      if (isOpen(x) || y - 20 < top(x)) return "";
      const tone = ["#c0b8a8", "#b0a898", "#ccc4b4"][(i * 2 + row * 3) % 3];
      return around(x, 24, at => bar(at - 23, y - 32, 45, 31, tone, 6, 4));
    }),
  );
  const tower = x => [
    placed(x, foot + 6, [
      shadow(50, 9),
      bar(-36, -186, 72, 188, "#c8c0b0", 3, 5),
      lines(["M-32 -48H32M-32 -94H32M-32 -140H32M0 -46V-4M-14 -92V-50M14 -138V-96"], "#8a8070", 4, 0.6),
      bar(-46, -206, 92, 26, "#b4ac9c", 3, 5),
      [-34, 0, 34].map(dx => bar(dx - 12, -228, 24, 24, "#c8c0b0", 2, 4)),
    ]),
  ];
  return [
    shape(`M0 ${foot + 6}H${GATE - 90}M${GATE + 90} ${foot + 6}H${WIDTH}`, { edge: "#1c1814", thick: 16, alpha: 0.18 }),
    stones,
    sown(486 + form, 12, 60, (x, share) => stone(x, foot + 30 + share * 90, 34 + share * 24, 20 + share * 14), solid("#b4ac9c", 4), 90),
    sown(488 + form, 16, 40, (x, share) => tuft(x, foot + 8, 28 + share * 24), { fill: "#8ca060", edge: "#3c4830", thick: 2.5 }, 90),
    tower(GATE - 104),
    tower(GATE + 104),
  ];
};

// --- Clipped hedges and beds about a way of slabs ---
const hedge = (x, y, wide) => {
  const leaves = Array.from({ length: n(wide / 30) }, (_, i) => [x - wide / 2 + 15 + i * 30, y - 52 - (i % 2) * 7]);
  return [
    mass(leaves.map(([lx, ly]) => ring(lx, ly, 21, 17) + ring(lx, ly + 24, 22, 18) + ring(lx + 4, y - 8, 20, 14)).join(""), {
      fill: "#7ca068",
      edge: "#34502c",
      thick: 4,
    }),
    lines(leaves.map(([lx, ly], i) => `M${lx - 8} ${ly + 2}q8 9 16 0M${lx - 2} ${ly + 28 + (i % 2) * 6}q8 9 16 0`), "#4c6c40", 4, 0.6),
  ];
};
const bed = (x, y, wide, i) => [
  oval(x, y, wide, wide * 0.2, { fill: "#8c6c50", edge: "#e4dccc", thick: 9 }),
  Array.from({ length: 11 }, (_, k) => {
    const bx = x - wide * 0.8 + (k * wide * 1.6) / 10,
      by = y - 8 + ((k * 7) % 5) * 4;
    return [shape(tuft(bx, by + 8, 24), "#6c9450"), disc(bx, by - 14, 10, solid(["#e0607a", "#f6d060", "#a07ad0", "#f4f0e8"][(k + i) % 4], 3))];
  }),
];
const garden = form => [
  form === 1 ? [0, 1, 2, 4].map(at => around(at * COLUMN, 120, x => hedge(x, 112, 210))) : "",
  (form === 1 ? [1, 2, 4] : [0.6, 1.5, 2.2, 3.8, 4.5]).map((at, i) => bed(at * COLUMN, form === 1 ? 236 : 130 + (i % 2) * 170, 116, i)),
  form === 1
    ? scene(["lamp", 0.06, 300], ["bench", 1.5, 340, 0.8], ["sundial", 4.5, 340, 0.8])
    : scene(["fountain", 1.0, 270, 0.66], ["lamp", 2.0, 250], ["statue", 4.05, 270, 0.7], ["bench", 4.9, 330, 0.8]),
];

module.exports = {
  pictures: [
    band("ruin", ruin),
    band("graves", graves),
    band("camp", camp),
    band("mine", mine),
    band("stead", stead),
    band("wall", wall),
    band("garden", garden),
  ].flat(),
};
