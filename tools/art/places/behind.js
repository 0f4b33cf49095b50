// What lies behind a town's second street and its third, down to the one before: what its people live on. Each is as
// wide as the screen and closes on itself; at x = 0 the lane comes down, and the targets stand before the middles of the
// five columns. y = 0 is the street's back.
const { box, disc, oval, shape, line, placed, darker, lighter, down, mix } = require("../svg.js");
const { WIDTH, around, layer, mass } = require("./land.js");
const { points, ring, crown, trunk, fir, palm, tuft, reed, bush, leaf, stone } = require("./plants.js");
const { thing } = require("../things/painted.js");
const { partsOf } = require("../things/parts.js");
const build = require("./build.js");
const { INK, GOLD, solid, poly, bar, rod, lines, glow, shadow, puffs, barrel, crate, arch, wheel } = build;
const { peoples } = require("./peoples.js");
const { waters, bridge } = require("./ground.js");
const { things } = require("./yards.js");

const HIGH = 236,
  COLUMN = WIDTH / 5,
  LANE = 98; // half as wide as what it needs
const n = Math.round;

// --- What they are put together from ---

// Something in each place between two targets, in turn, and something at so many places from lane to lane
const between = (...draws) => [1, 2, 3, 4].map(k => placed(k * COLUMN, 0, draws[(k - 1) % draws.length]));
const spots = (count, from = LANE) =>
  Array.from({ length: count }, (_, i) => n(from + ((WIDTH - 2 * from) * (i + 0.5)) / count));
const all = (count, draw, from) => spots(count, from).map((x, i) => placed(x, 0, draw(i)));
const grown = (ways, colour, thick = 3.5) =>
  mass(ways, { fill: down(lighter(colour, 0.2), darker(colour, 0.14)), edge: darker(colour, 0.5), thick });
const sign = (name, high, colour) => {
  const { width, height } = partsOf(name).bounds;
  return placed(0, -high / 2, thing(name, (high * Math.max(width, height)) / height, colour, 0.7));
};

// From lane to lane, between two heights
const strip = (low, high, look) => {
  const at = y => n(LANE - y / 12);
  return shape(`M${at(low)} ${-low}L${at(high)} ${-high}H${WIDTH - at(high)}L${WIDTH - at(low)} ${-low}Z`, look);
};
const land = (colour, high = HIGH) =>
  strip(0, high, { fill: down(lighter(colour, 0.12), darker(colour, 0.08)), edge: darker(colour, 0.4), thick: 4 });
const dashed = (y, thick, dash, colour, alpha = 1) =>
  shape(`M${LANE + 8} ${-y}H${WIDTH - LANE - 8}`, { edge: colour, thick, dash, alpha });
const wall = (colour, high, cap = lighter(colour, 0.25)) => [
  strip(0, high, solid(colour)),
  Array.from({ length: Math.floor(high / 34) }, (_, i) => dashed(17 + 34 * i, 30, `${i % 2 ? 62 : 54} 4`, darker(colour, 0.3), 0.16)),
  strip(high - 6, high + 14, solid(cap)),
];
const rails = (colour, high) => [
  [0.42, 0.86].map(share => strip(high * share - 6, high * share + 8, solid(colour, 3))),
  all(19, () => bar(-8, -high - 8, 16, high + 10, colour, 3, 3), LANE - 6),
];
// Goes on over the lane, with a bridge
const water = [placed(0, -226, [waters.canal, around(0, 100, at => bridge(at, 74))])];
const pool = (colour = "#5a9cac") => [
  strip(0, HIGH, { fill: down("#a8d8dc", colour), edge: darker(colour, 0.5), thick: 5 }),
  points("250,200 700,150 1010,204 1300,120 1650,190 480,96 1120,70 1780,110 200,60").map(([x, y]) =>
    line(x, -y, x + 90, -y, "#f0fcfc", 5, { alpha: 0.6, ends: true }),
  ),
];
const quay = (colour = "#a07850") => [
  strip(-4, 30, solid(colour)),
  dashed(13, 32, "4 44", darker(colour, 0.45), 0.6),
  all(9, () => [bar(-11, -62, 22, 62, darker(colour, 0.2), 6), bar(-14, -66, 28, 12, colour, 4, 3)]),
];
const boat = (hull, sail) => [
  rod(0, -56, 0, -220, 8),
  shape("M10 -214Q92 -150 84 -76H10ZM-8 -196Q-66 -140 -66 -78H-8Z", solid(sail, 3.5)),
  shape("M-106 -66H112Q96 -10 62 -6H-62Q-92 -12 -106 -66Z", solid(hull)),
  line(-98, -48, 102, -48, lighter(hull, 0.5), 7),
];
const trees = (draw, count, high, colour, more = "") =>
  grown(spots(count, 150).map((x, i) => draw(x, -18 - (i % 2) * 16, high - (i % 3) * 22)).join("") + more, colour);
const trunks = (count, high) =>
  shape(spots(count, 150).map((x, i) => trunk(x, -18 - (i % 2) * 16, high, 10)).join(""), solid("#8a6240", 3));
const strung = (high, draw, from = 0) => [
  all(6, () => rod(0, 0, 0, -high, 10), from),
  spots(6, from).slice(0, -1).map((x, i, xs) => {
    const wide = (WIDTH - 2 * from) / 6,
      at = u => placed(x + u * wide, 0, placed(0, -high + 4 + 4 * 30 * u * (1 - u), draw(i * 4 + n(u * 5))));
    return [shape(`M${x} ${-high + 4}q${n(wide / 2)} 60 ${n(wide)} 0`, { edge: INK, thick: 4 }), [0.2, 0.4, 0.6, 0.8].map(at)];
  }),
];
const cloths = ["#c8503c", "#4a8a94", "#e0b050", "#f4ead0", "#7a6ab0"];
const shop = tone => [
  bar(-96, -150, 192, 152, "#7a5230", 3),
  bar(-84, -140, 168, 66, "#3a2418", 2, 3),
  points("-60,-82 -30,-88 0,-82 30,-88 60,-82").map(([x, y], i) => disc(x, y, 13, solid(cloths[(i * 2) % 5], 3))),
  [-2, -1, 0, 1].map(i =>
    shape(`M${i * 50} -204h50l${i < 0 ? -2 : 6} 62q-27 22 -54 0Z`, solid(i % 2 ? "#f4ead0" : tone, 3.5)),
  ),
];

// --- Fields and gardens ---
const sheaf = [
  shadow(56, 8),
  shape("M-34 0Q-10 -66 -50 -136Q-20 -158 0 -142Q22 -160 50 -136Q12 -66 34 0Z", solid("#e8b84a")),
  lines(["M-16 -10Q-2 -70 -24 -130M16 -10Q2 -70 24 -130M0 -8V-132"], "#9a6a20", 4, 0.6),
  bar(-22, -76, 44, 14, "#b8603c", 5, 3),
];
const scarecrow = [
  rod(0, 0, 0, -150, 10),
  rod(-88, -128, 88, -128, 9),
  shape("M-74 -146H74L70 -104L32 -108L40 -34L16 -46L0 -30L-18 -46L-40 -34L-32 -108L-70 -104Z", solid("#4a7a94")),
  bar(8, -86, 22, 22, "#d8a048", 2, 3),
  disc(0, -168, 26, solid("#ecd0a0")),
  [-9, 9].map(x => disc(x, -170, 3.5, INK)),
  shape("M-52 -180Q-24 -190 -22 -218Q0 -230 22 -218Q24 -190 52 -180Q0 -168 -52 -180Z", solid("#c89a44")),
];
const fields = {
  wheat: [
    land("#dcb450"),
    [206, 166, 126, 86, 46].map(y => [dashed(y, 34, "5 8", "#a8782c", 0.5), dashed(y + 16, 12, "7 19", "#fbe08a", 0.9)]),
    between(sheaf, scarecrow),
    rails("#c8a878", 52),
  ],
  orchard: [
    land("#a8c070"),
    trunks(8, 110),
    trees(crown, 8, 214, "#7ca04c"),
    spots(8, 150).map((x, i) => points("-36,-128 8,-160 34,-112 -8,-104").map(([dx, y]) => disc(x + dx, y - (i % 2) * 16, 10, solid("#d8503c", 3)))),
    between(placed(0, 0, [barrel(-30), crate(40, 62)]), [rod(-34, 0, -12, -190, 8), rod(34, 0, 12, -190, 8), lines(["M-30 -36H30M-26 -76H26M-22 -116H22M-16 -156H16"], INK, 8)]),
    rails("#c8a878", 46),
  ],
  terraces: [0, 1, 2].map(i => {
    const foot = 160 - i * 78;
    return [
      strip(foot - 6, foot + 76, solid("#b8a880", 3)),
      dashed(foot + 12, 26, "40 5", "#6a5c44", 0.25),
      grown(spots(22 + i, LANE + 14).map(x => ring(x, -foot - 34, 36, 30)).join(""), ["#8ab468", "#7ca85c", "#6c9c50"][i]),
      dashed(foot + 48, 9, "10 26", "#d0e8a0", 0.8),
    ];
  }),
  maples: [
    land("#d0b068"),
    trunks(8, 120),
    trees(crown, 8, 226, "#e08038"),
    grown(spots(4, 260).map(x => crown(x, -6, 150)).join(""), "#c8483a"),
    dashed(12, 12, "14 38", "#e8a040"),
    rails("#b89468", 44),
  ],
  bamboo: [
    land("#88a860"),
    spots(34).map((x, i) => box(x - 9, -HIGH + (i % 3) * 14, 18, HIGH - (i % 3) * 14, 3, { fill: i % 2 ? "#8ab45c" : "#a4c46c", edge: "#48683a", thick: 3 })),
    [50, 112, 174].map(y => dashed(y, 5, "17 35", "#48683a", 0.9)),
    grown(spots(20).map((x, i) => [-60, -100, 70].map(turn => leaf(x, -150 - (i % 3) * 24, 56, 12, turn)).join("")).join(""), "#6c9c48", 2.5),
    between(sign("wood-pile", 110, "#a8c068"), sign("bamboo-shoot", 96, "#b8a060")),
  ],
  paddock: [
    
    dashed(150, 22, "3 40", "#6a8438", 0.5),
    between(sign("cow", 130, "#a86a40"), [sheaf, placed(70, 0, sheaf, 0.7)], sign("sheep", 110, "#f4f0e4")),
    rails("#a8794e", 84),
  ],
};

// --- Water ---
const waterside = {
  canal: [water, wall("#b0a698", 66)],
  harbour: [
    pool(),
    between(boat("#c0584a", "#f8f0dc"), boat("#4a7a94", "#f0d8a0"), boat("#7a9a5c", "#f8f0dc"), boat("#d8a044", "#e8b8a0")),
    quay(),
  ],
  piles: [
    pool("#6c9488"),
    grown(spots(30).map((x, i) => reed(x, -120 - (i % 3) * 22, 112)).join(""), "#8a9a5c", 2.5),
    all(13, i => [bar(-15, -150 + (i % 3) * 26, 30, 150 - (i % 3) * 26, "#8a6848", 5), oval(0, -150 + (i % 3) * 26, 15, 6, solid("#d0a878", 3))]),
    quay("#947048"),
  ],
  pumps: [
    land("#a0ac6c"),
    strip(96, 170, solid("#5a9cac")),
    dashed(134, 5, "70 90", "#f0fcfc", 0.6),
    between(sign("windpump", 224, "#c8b090"), sign("water-mill", 150, "wood")),
    wall("#a09484", 40),
  ],
  springs: [
    land("#c8c0a8"),
    between(
      ...["#6cb4bc", "#7cc0b4"].map(tone => [
        oval(0, -92, 156, 62, solid("#a49c90", 5)),
        oval(0, -96, 132, 46, { fill: down("#d8f4f0", tone), edge: darker(tone, 0.4), thick: 4 }),
        placed(-50, -120, puffs(0, 0, 1.1)),
        placed(54, -104, puffs(0, 0, 1.3)),
        grown(stone(-140, -40, 70, 50) + stone(136, -44, 80, 60), "#a49c90"),
      ]),
    ),
    all(19, i => bar(-46, -60 - (i % 2) * 6, 92, 64 + (i % 2) * 6, i % 2 ? "#b88a58" : "#a87848", 2)),
    dashed(34, 8, "18 10", "#f0dcb0"),
  ],
  clouds: [
    strip(0, HIGH, down("#d8d4f0", "#f8f0fc")),
    grown(spots(15).map((x, i) => ring(x, -50 - (i % 3) * 34, 100, 46)).join(""), "#f6f0fa", 3),
    between(sign("zeppelin", 150, "#b86a5a"), placed(0, -30, boat("#7a6a9c", "#f4e8d0"), 0.9)),
    grown(spots(17).map(x => ring(x, -8, 70, 30)).join(""), "#ffffff", 3),
    quay("#b49478"),
  ],
  shells: [
    
    strip(130, HIGH, down("#5cb0bc", "#b8e4e0")),
    dashed(136, 9, "60 24", "#ffffff", 0.8),
    strung(196, i => sign(["scallop", "spiral-shell"][i % 2], -50, ["#f0b8a8", "#f8f0e0", "#d8a8c0"][i % 3])),
    between(sign("fishing-net", 100, "#c8b488"), sign("oyster-pearl", 70, "#c8b8d0")),
  ],
};

// --- What is made and sold there ---
const furnace = [
  bar(-76, -136, 152, 138, "#8a807c", 4, 5),
  bar(-30, -HIGH, 60, 106, "#746c6c", 3, 5),
  bar(-40, -HIGH, 80, 18, "#5a5258", 3),
  lines(["M-74 -96H-46M46 -96H74M-74 -52H-50M50 -52H74"], "#4a4444", 5, 0.6),
  glow(0, -44, 110, "#ff9a40", 0.6),
  arch(0, 84, 96, { fill: down("#ffd870", "#f06a28"), edge: "#3a3030", thick: 8 }),
];
const works = {
  market: [all(9, i => shop(["#c0503c", "#3f7f86", "#c88a2c", "#6a8a4a"][i % 4])), dashed(5, 12, "60 6", "#7a6a58", 0.5)],
  forges: [
    wall("#7c7a82", 176),
    between(furnace, [sign("anvil", 110, "steel"), glow(0, -130, 60, "#ffb860", 0.5)], furnace, sign("coal-pile", 100, "#4a464c")),
    dashed(8, 14, "40 6", "#4a4650", 0.6),
  ],
  mine: [
    strip(0, HIGH, solid("#98908c", 5)),
    grown(spots(12).map((x, i) => stone(x, -120 - (i % 3) * 30, 170, 90)).join(""), "#a8a09a"),
    between(
      [arch(0, 150, 170, { fill: down("#4a3c34", "#1c1410"), edge: "#8a5f3c", thick: 20 }), glow(0, -130, 50), sign("mine-wagon", 92, "iron")],
      [rod(-60, 0, -34, -200, 9), rod(30, 0, 10, -200, 9), lines(["M-54 -36H26M-48 -76H24M-42 -116H20M-38 -156H16"], INK, 8), placed(100, 0, sign("ore", 70, "#c88a4c"))],
    ),
    dashed(10, 22, "10 24", "#6a4a2c"),
    [4, 18].map(y => dashed(y, 6, "1900 1", "#5a5c64")),
  ],
  pipes: [
    wall("#b8a488", 130),
    [170, 70].map((y, i) => [dashed(y, 40, "2000 1", INK), dashed(y, 30, "2000 1", ["#c88a4c", "#6a9a90"][i]), dashed(y + 7, 7, "2000 1", "#ffe8b8", 0.6), dashed(y, 46, "16 240", "#6a5248")]),
    between([sign("valve", 100, "#d8503c"), puffs(50, -190, 1.1)], sign("big-gear", 150, "#c8a050"), [bar(-44, -HIGH, 88, 236, "#8a9a94", 20, 5), disc(0, -150, 30, solid("#f4ecd0")), line(0, -150, 16, -168, "#c0402c", 6), puffs(0, -240, 0.8)]),
  ],
  timber: [
    
    between(
      [0, 1, 2, 3].map(row => Array.from({ length: 5 - row }, (_, i) => placed((i - (4 - row) / 2) * 52, -26 - row * 44, [disc(0, 0, 26, solid("#d8b07c")), disc(0, 0, 13, { edge: "#a07040", thick: 4 })]))),
      [sign("stump-regrowth", 140, "wood"), placed(96, 0, sign("axe-in-stump", 84, "wood"))],
    ),
    rails("#a87c4c", 40),
  ],
  crates: [
    
    between([crate(-70, 96), crate(38, 96), crate(-16, 84, -92)], things.crane[1], [crate(-40, 90), barrel(56, 0, 1.3), barrel(0, -86, 1)], [barrel(-70, 0, 1.4), barrel(0, 0, 1.4), barrel(70, 0, 1.4), barrel(-35, -100, 1.3), barrel(35, -100, 1.3)]),
    wall("#948c84", 30),
  ],
  vaults: [
    wall("#b89c68", 196, "#e0b850"),
    between(
      ...[0, 1].map(i => [
        disc(0, -100, 84, solid(["#c8a050", "#a8a4a0"][i], 6)),
        disc(0, -100, 62, solid(["#e0bc68", "#c4c0bc"][i], 5)),
        points("0,-76 54,-54 76,0 54,54 0,76 -54,54 -76,0 -54,-54").map(([x, y]) => disc(x, y - 100, 6, INK)),
        lines(["M-40 -100H40M0 -140V-60"], INK, 18),
        lines(["M-40 -100H40M0 -140V-60"], GOLD, 9),
        disc(0, -100, 15, solid(GOLD)),
      ]),
    ),
  ],
  clocks: [
    wall("#a8a4ac", 190, "#6a7a94"),
    between(
      ...["2,10", "7,3", "12,6", "9,1"].map(time => [
        disc(0, -106, 82, solid("#6a7a94", 6)),
        disc(0, -106, 64, { fill: "#fdf6e2", edge: INK, thick: 4 }),
        Array.from({ length: 12 }, (_, i) => placed(0, -106, line(0, -58, 0, -48, INK, 6), 1, i * 30)),
        time.split(",").map((hour, i) => placed(0, -106, line(0, 6, 0, i ? -34 : -48, INK, i ? 10 : 6, { ends: true }), 1, hour * 30)),
      ]),
    ),
  ],
  letters: [
    strip(0, 200, solid("#8a6848", 5)),
    [30, 86, 142].map((y, row) =>
      spots(17, LANE + 14).map((x, i) => [
        box(x - 42, -y - 36, 84, 44, 3, { fill: "#3c2a20", edge: "#c09a68", thick: 6 }),
        (i * 5 + row * 3) % 4 ? placed(x, -y - 18, shape("M-26 -16h52v32h-52ZM-26 -16L0 6L26 -16", { fill: "#fffaf0", edge: "#9a8468", thick: 3 }), 1, ((i * 7 + row * 5) % 5) * 5 - 10) : "",
      ]),
    ),
    strip(196, 222, solid("#b8473a")),
  ],
};

// --- How they live, and what they remember ---
const tent = (tone, flap = "#3a2018") => [
  shadow(110, 12),
  shape("M-118 0Q-40 -70 0 -206Q40 -70 118 0Z", solid(tone, 5)),
  shape("M-34 0L0 -130L34 0Z", flap),
  lines(["M-66 -40Q-30 -90 -6 -180M66 -40Q30 -90 6 -180"], darker(tone, 0.4), 4, 0.6),
  build.flag(0, -204, 30, "#c0503c", 44),
];
const totem = [
  ["#c8503c", "#4a8a94", "#e0b050"].map((tone, i) => [
    bar(-36, -70 - i * 62, 72, 66, tone, 10),
    [-15, 15].map(x => [disc(x, -44 - i * 62, 10, "#fff0cc"), disc(x, -44 - i * 62, 4, INK)]),
    lines([`M-20 ${-18 - i * 62}h40`], INK, 8),
  ]),
  [-1, 1].map(side => shape(`M${side * 34} -190Q${side * 92} -190 ${side * 96} -234Q${side * 60} -216 ${side * 34} -214Z`, solid("#f0e4c8", 4))),
];
const life = {
  laundry: [
    
    strung(206, i => shape(["M-26 0h52l4 74h-24l-6 -44l-6 44h-24Z", "M-30 0h60v84h-60Z", "M-22 0h44l20 26l-14 12l-8 -8v50h-40v-50l-8 8l-14 -12Z"][i % 3], solid(cloths[i % 5], 3))),
    wall("#c0b4a4", 50),
  ],
  camp: [between(tent("#d8b47c"), tent("#b8603c"), tent("#c8a468"), tent("#7a8a6a")), rails("#8a6848", 50)],
  graves: [
    
    all(15, i => [shape(`M-30 0V${-86 - (i % 3) * 22}q30 -34 60 0V0Z`, solid(i % 2 ? "#a8a4ac" : "#949098")), lines([`M-14 -74h28M-14 -54h28`], "#5c5862", 5)]),
    all(14, i => [glow(0, -34, 44, "#ffd070", 0.6), bar(-7, -30 - (i % 2) * 12, 14, 34 + (i % 2) * 12, "#f4ead0", 3, 3), shape(`M0 ${-62 - (i % 2) * 12}q12 18 0 32q-12 -14 0 -32Z`, "#ffb636")], LANE + 60),
  ],
  ribs: [
    
    [13, 0].map(more => lines(spots(13).map((x, i) => `M${x} 0Q${x - 74} -120 ${x + 34} ${-210 + (i % 3) * 14}`), more ? "#8a7a5c" : "#f6ecd4", 20 + more)),
    between(sign("dinosaur-bones", 120, "bone"), sign("animal-skull", 110, "bone")),
  ],
  feast: [
    
    strung(216, i => [line(0, 0, 0, 14, INK, 4), oval(0, 36, 22, 24, solid(i % 2 ? "#d8402c" : "#e8a030", 3)), line(0, 60, 0, 74, GOLD, 5)]),
    strip(10, 86, solid("#c8483a", 4)),
    strip(76, 96, solid("#f4ead0", 3)),
    spots(21, LANE + 30).map((x, i) => (i % 3 ? [bar(x - 12, -128, 24, 36, "#d8a048", 4, 3), oval(x, -128, 14, 7, "#fffaf0")] : [oval(x, -98, 36, 9, solid("#f4f0e4", 3)), shape(ring(x - 8, -110, 14, 12) + ring(x + 12, -108, 12, 10), solid("#b8703c", 3))])),
  ],
  wagons: [
    
    between(
      ...["#d0604a", "#f0e0b8", "#5a9a9a", "#e8b04a"].map(tone => [
        shadow(130, 12),
        shape("M-112 -78Q-124 -208 0 -212Q124 -208 112 -78Z", solid(tone, 5)),
        lines(["M-56 -84Q-60 -200 -20 -208M56 -84Q60 -200 20 -208M0 -84V-208"], darker(tone, 0.4), 5, 0.5),
        bar(-124, -86, 248, 36, "#a8764a", 4, 5),
        [-72, 72].map(x => wheel(x, -38, 34)),
      ]),
    ),
    rails("#a8794e", 30),
  ],
  snow: [
    land("#eef4fc"),
    grown(spots(12, 140).map((x, i) => fir(x, -70 - (i % 2) * 30, 156)).join(""), "#8ab0b4"),
    between(
      [shape("M-110 0Q-110 -150 0 -152Q110 -150 110 0Z", solid("#e4f0fc", 5)), lines(["M-104 -44H104M-88 -90H88M-50 -88V-46M20 -88V-46M70 -44V-2M-76 -44V-2M0 -148V-92"], "#8aa8c8", 5, 0.7), arch(0, 66, 76, { fill: "#2c4460", edge: "#8aa8c8", thick: 7 })],
      [sign("snowman", 150, "#f4f8fc"), placed(100, 0, sign("ice-cube", 70, "#a8d8f0"))],
    ),
    grown(spots(17).map((x, i) => ring(x, -4, 74, 22 + (i % 2) * 10)).join(""), "#f8fbff", 3),
  ],
  oasis: [
    
    trees(palm, 9, 200, "#7ca054"),
    between([oval(0, -50, 130, 36, solid("#d8b47c")), oval(0, -52, 112, 26, down("#b8e8e4", "#4a9cac"))], [tent("#f0e0c0"), placed(96, 0, sign("amphora", 76, "#c8743c"))]),
    wall("#e4c494", 26),
  ],
  hoardings: [
    
    all(9, i => [
      [-66, 66].map(x => rod(x, 0, x, -HIGH + 20, 10)),
      bar(-88, -206 + (i % 3) * 14, 176, 120, ["#e8dcc0", "#c8a878", "#f4f0e8"][i % 3], 3, 5),
      i % 2 ? lines([`M-60 ${-170 + (i % 3) * 14}h90M-60 ${-140 + (i % 3) * 14}h${60 + i * 6}`], "#a89c88", 7, 0.8) : "",
    ]),
    wall("#b4ac9c", 30),
  ],
  lights: [
    land("#6c5c74"),
    all(7, i => [shadow(110, 10), shape("M-96 0V-112Q-50 -146 0 -138Q60 -150 96 -112V0Z", solid(["#8a7a94", "#9a8478", "#7a8a8c"][i % 3])), lines(["M-50 -124V0M46 -130V0M-96 -50H96"], "#4a3c50", 5, 0.5)]),
    strung(222, i => [glow(0, 18, 50, ["#ffd870", "#ff9a78", "#a8e0d0"][i % 3], 0.8), disc(0, 18, 13, solid(["#ffe9a8", "#ffb498", "#c8f0e4"][i % 3], 3))]),
  ],
  cliff: [
    strip(0, HIGH, solid("#b8684a", 5)),
    [60, 118, 180].map((y, i) => dashed(y, 16, `${170 + i * 40} ${26 + i * 14}`, "#8a4430", 0.4)),
    grown(spots(9).map((x, i) => stone(x, -170 - (i % 2) * 20, 230, 70)).join(""), "#c87a58"),
    between(
      [arch(0, 96, 130, { fill: "#3a1c14", edge: "#e0a070", thick: 10 }), glow(0, -60, 70, "#ffb060", 0.5)],
      [arch(0, 70, 84, { fill: "#3a1c14", edge: "#e0a070", thick: 9 }, -110), rod(-22, 0, -22, -118, 8), rod(22, 0, 22, -118, 8), lines(["M-22 -26H22M-22 -56H22M-22 -86H22"], INK, 7)],
    ),
  ],
  drums: [
    
    between(
      ...["#b8473a", "#3f8a86"].map(tone => [
        shadow(120, 12),
        lines(["M-84 0L-40 -70M84 0L40 -70"], INK, 20),
        disc(0, -118, 96, solid(tone, 6)),
        disc(0, -118, 74, solid("#f0dcb4", 5)),
        shape("M0 -178L18 -132L60 -118L18 -104L0 -58L-18 -104L-60 -118L-18 -132Z", { fill: tone, alpha: 0.75 }),
      ]),
    ),
    all(19, i => shape(`M-26 0V${-70 - (i % 3) * 12}L0 ${-104 - (i % 3) * 12}L26 ${-70 - (i % 3) * 12}V0Z`, solid("#9a6844"))),
  ],
  horns: [
    
    all(11, i => [rod(0, 0, 0, -HIGH + 30, 11), shape(`M5 ${-HIGH + 36}h70l-16 30l16 30h-70Z`, solid(cloths[i % 3], 3.5))]),
    between([rod(-60, 0, -10, -110, 12), rod(60, 0, 10, -110, 12), placed(0, -70, sign("hunting-horn", 150, "bone"))]),
    rails("#8a5a3c", 56),
  ],
  totems: [between(totem), strung(190, i => shape("M-24 0h48l-24 56Z", solid(cloths[i % 3], 3)), -COLUMN / 2), rails("#a8794e", 50)],
  masks: [
    
    all(19, i => shape(`M-24 0V${-120 - (i % 3) * 16}L0 ${-150 - (i % 3) * 16}L24 ${-120 - (i % 3) * 16}V0Z`, solid(i % 2 ? "#b89058" : "#a87c48"))),
    dashed(60, 12, "16 10", "#f0dcb0"),
    between(placed(0, -34, sign("tribal-mask", 200, "#c8703c")), placed(0, -34, sign("totem-mask", 200, "#6a9a90"))),
  ],
  umbrellas: [
    
    between(
      ...["#d8503c", "#3f8a94", "#e0a840", "#8a6ab0"].map(tone => [
        shadow(80, 9),
        rod(0, 0, 0, -196, 9),
        shape("M-128 -118Q-104 -214 0 -220Q104 -214 128 -118q-22 -22 -44 0q-20 -22 -42 0q-20 -22 -42 0q-22 -22 -42 0q-22 -22 -42 0q-22 -22 -44 0Z", solid(tone, 5)),
        lines(["M0 -214Q-50 -180 -42 -122M0 -214Q50 -180 42 -122"], darker(tone, 0.4), 4, 0.6),
        bar(-62, -58, 124, 14, "#a8794e", 4),
        [-44, 44].map(x => line(x, -46, x, 0, "#6b452a", 9)),
      ]),
    ),
    rails("#b89468", 30),
  ],
  cages: [
    
    between(
      ...["#3f9a94", "#d8503c", "#e0a840"].map(tone => [
        shadow(90, 10),
        placed(0, -50, sign("hummingbird", 80, tone)),
        lines(["M-84 -10V-120Q-80 -204 0 -208Q80 -204 84 -120V-10M-42 -10V-130Q-38 -190 0 -208Q38 -190 42 -130V-10M0 -208V-10M-84 -110H84"], INK, 13),
        lines(["M-84 -10V-120Q-80 -204 0 -208Q80 -204 84 -120V-10M-42 -10V-130Q-38 -190 0 -208Q38 -190 42 -130V-10M0 -208V-10M-84 -110H84"], "#d8a848", 7),
        bar(-96, -22, 192, 24, "#8a5f3c", 4, 5),
      ]),
    ),
    rails("#8a6848", 36),
  ],
  rampart: [
    strip(0, 170, solid("#b4aca0", 5)),
    [20, 60, 100, 140].map((y, i) => dashed(y, 36, `${i % 2 ? 92 : 78} 6`, "#6a6258", 0.18)),
    all(16, i => ((i * 5) % 7 > 1 ? bar(-36, -212, 72, 48, "#b4aca0", 3, 5) : grown(tuft(0, -168, 40), "#8a9a58", 3))),
    between([arch(0, 74, 96, { fill: "#4a4038", edge: "#d4ccc0", thick: 9 }, -40), lines(["M-14 -44V-128M14 -44V-128"], "#8a8680", 7)], grown([-30, 0, 34].map(x => leaf(x, -170, 110, 20, 180 + x)).join(""), "#7c9c54")),
    grown(stone(330, 4, 90, 50) + stone(1250, 4, 120, 60) + stone(1600, 4, 70, 40), "#a49c90"),
  ],
  bars: [
    land("#5c5468"),
    lines(spots(48).map(x => `M${x} 0V-176m-9 16l9 -26l9 26`), "#2c2834", 9),
    [24, 140].map(y => strip(y, y + 12, solid("#4a4450", 3))),
    between([bar(-30, -200, 60, 202, "#8a8290", 3, 5), bar(-40, -212, 80, 18, "#746c7c", 3), glow(0, -228, 70, "#ffd070", 0.7), sign("padlock", 70, GOLD)], sign("keyring", 110, "#d8a848")),
  ],
  moons: [
    land("#6c9888"),
    all(19, () => [arch(0, 92, 160, solid("#e4eee8")), arch(0, 60, 128, { fill: "#5c8c88", edge: "#8aa8a4", thick: 4 })], LANE),
    strip(154, 172, solid("#f0f6f0")),
    between([glow(0, -166, 120, "#dcecff", 0.8), shape("M14 -226A62 62 0 1 0 56 -134A54 54 0 0 1 14 -226Z", solid("#f8fbff")), oval(0, -40, 96, 26, solid("#d4e0dc")), oval(0, -42, 76, 17, "#3c6c88"), bar(-70, -34, 140, 36, "#c4d0cc")]),
  ],
  birches: [
    land("#6c9c90"),
    spots(22).map((x, i) => [box(x - 9, -HIGH + 6, 18, HIGH - 6, 3, { fill: "#e4ece8", edge: "#7c908c", thick: 3 }), lines([`M${x - 7} ${-60 - (i % 4) * 20}h8M${x} ${-120 - (i % 3) * 18}h7`], "#5c706c", 4)]),
    grown(spots(13).map((x, i) => ring(x, -204 + (i % 2) * 12, 92, 36)).join(""), "#a8c8c4"),
    between([glow(0, -120, 80, "#dcecff", 0.8), placed(0, -80, sign("paper-lantern", 84, "#e4f0fc"))]),
  ],
};

// --- A capital's streets have houses on both sides. ---
const terrace = people => {
  const p = peoples[people],
    tones = ["red", "blue", "ochre", "teal", "olive"];
  return [
    strip(0, 90, solid(darker(p.gable, 0.25))),
    spots(8, LANE + 10).map((x, i) =>
      placed(x, 0, [
        p.wall(400, 260 + (i % 3) * 50),
        [-0.28, 0.28].map(u => p.window(400 * u, -190 - (i % 3) * 50, 54, 76)),
        p.door(0, 84, 150),
        p.roof(0, -240 - (i % 3) * 50, 470, 170, 84, p[tones[i % 5]]),
      ], 0.5),
    ),
  ];
};
const capitals = Object.fromEntries(["human", "snow", "elf", "orc", "undead", "tauren"].map(people => [`houses_${people}`, terrace(people)]));

module.exports = {
  pictures: Object.entries({ ...fields, ...waterside, ...works, ...life, ...capitals }).map(([name, parts]) =>
    layer(`behind/${name}`, -HIGH - 24, 20, parts),
  ),
};
