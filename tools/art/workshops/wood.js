// The bench's planks, drawers, and what small papers, brass and gauges lie on it.
const { down, across, lamp, darker, box, disc, line, shape, placed, picture } = require("../svg.js");
const { sign } = require("../signs.js");
const { SHADOW, BRASS } = require("../widgets/papers.js");
const { INK } = require("./lying.js");

const WIDTH = 1944;

// --- Planks seen from above, 188 wide, darker towards the edges ---

const PLANK = 188, BENCH = 2256;
const seams = Array.from({ length: BENCH / PLANK - 1 }, (_, i) => (i + 1) * PLANK - 6);
const joint = (x, y) => [
  line(x, y, x, y + PLANK, "#3a2110", 5, { alpha: 0.5 }),
  [[-22, 30], [22, 30], [-22, 158], [22, 158]].map(([dx, dy]) => disc(x + dx, y + dy, 5, { fill: "#2e1a0c", alpha: 0.6 })),
];
const planks = [
  box(0, 0, WIDTH, BENCH, 0, "#8f6440"),
  seams.map((y, i) => [
    shape(`M${(i * 433) % 900} ${y + 62}q320 ${i % 2 ? 14 : -12} 760 4M${(i * 711) % 1100} ${y + 124}q260 -10 640 6`,
      { edge: "#5a3820", thick: 4, alpha: 0.35, ends: true }),
    line(0, y, WIDTH, y, "#3a2110", 6, { alpha: 0.7 }),
    line(0, y + 6, WIDTH, y + 6, "#c9935c", 4, { alpha: 0.4 }),
    i % 3 === 1 ? joint((i * 557) % 1700 + 120, y) : "",
  ]),
  box(0, 0, WIDTH, BENCH, 0, across(["#1d1208", 0, 0.5], ["#1d1208", 16, 0], ["#1d1208", 84, 0], ["#1d1208", 100, 0.5])),
  box(0, 0, WIDTH, 260, 0, down(["#1d1208", 0, 0.7], ["#1d1208", 100, 0])),
];
// The bench's front, below its ledge
const front = [
  box(0, 0, WIDTH, 1800, 0, down("#6b452a", ["#4b2c17", 45], "#2e1a0c")),
  [300, 620, 950, 1290, 1600].map((y, i) =>
    shape(`M0 ${y}Q486 ${y + (i % 2 ? 14 : -12)} 972 ${y}T1944 ${y - 6}`, { edge: "#2a1608", thick: 4, alpha: 0.25 })),
];

// --- Drawers ---

const cabinet = [
  box(2, 2, 116, 116, 18, { fill: "#2e1a0c", edge: "#1d1006", thick: 4 }),
  box(7, 7, 106, 106, 14, { edge: "#8a5c36", thick: 3, alpha: 0.7 }),
];
const drawer = [
  box(3, 3, 154, 158, 12, { fill: down("#b07c4c", ["#94663c", 30], "#6b452a"), edge: "#24130a", thick: 6 }),
  box(10, 10, 140, 144, 8, { edge: "#d9a874", thick: 3, alpha: 0.45 }),
];
const handle = [
  box(2, 6, 116, 22, 11, { fill: SHADOW, alpha: 0.5 }),
  box(3, 3, 114, 20, 10, { fill: BRASS, edge: "#3a2110", thick: 4 }),
];

// --- Papers on a cord ---

// Its point and its hole are at the left; the hole is a picture of its own, so that a tag can be as high as its text.
const TAG = "M74 6H234V170H74L6 108V68Z";
const tag = (...paper) => [
  placed(4, 10, shape(TAG, { fill: SHADOW, alpha: 0.35 })),
  shape(TAG, { fill: down(...paper), edge: INK, thick: 6, ends: true }),
];
const cord = across("#a8763c", ["#f3d49a", 40], "#8a5c2c");
const CORD = { edge: "#f0c98a", thick: 9, ends: true }, CORD_RIM = { edge: INK, thick: 17, ends: true };
const loop = "M290 16Q30 40 14 210";

// --- Settings for gems, and what links them ---

const setting = rim => [
  disc(128, 138, 118, { fill: SHADOW, alpha: 0.45 }),
  disc(128, 126, 116, { fill: down(...rim), edge: INK, thick: 7 }),
  disc(128, 126, 106, { edge: "#fff6cf", thick: 3, alpha: 0.6 }),
  disc(128, 126, 84, { fill: lamp("#3a2418", "#120a06"), edge: INK, thick: 7 }),
  [45, 135, 225, 315].map(angle => {
    const turn = angle * Math.PI / 180;
    return disc(128 + 97 * Math.cos(turn), 126 + 97 * Math.sin(turn), 8, { fill: "#fff3cd", edge: INK, thick: 4 });
  }),
];
const link = (...metal) => box(-10, 3, 80, 34, 0, { fill: down(...metal), edge: INK, thick: 5 });

// --- Arrows, sparks ---

const arrow = [
  placed(4, 8, shape("M8 44H76V12L142 66L76 120V88H8Z", { fill: SHADOW, alpha: 0.4, edge: SHADOW, thick: 8 })),
  shape("M8 44H76V12L142 66L76 120V88H8Z", { fill: down("#ffe68a", "#f0b03a"), edge: INK, thick: 8, ends: true }),
];
const spark = [
  shape("M40 2Q44 36 78 40Q44 44 40 78Q36 44 2 40Q36 36 40 2Z", { fill: "#fff6c8", edge: "#d9781c", thick: 4, ends: true }),
];

// --- Signs in ink, for buttons ---

const SIGNS = {
  box: "cardboard-box-closed", back: "return-arrow", cycle: "cycle", lock: "padlock", stack: "stack", funnel: "funnel",
  book: "open-book", gears: "gears", lens: "magnifying-glass", scroll: "scroll-unfurled", tongs: "pincers",
  gems: "gems", battery: "battery-50", quill: "quill-ink", flag: "flying-flag", star: "star-altar", up: "upgrade",
  broom: "broom", bin: "trash-can", map: "treasure-map", person: "meeple", dice1: "perspective-dice-six-faces-one",
  swords: "crossed-swords", boots: "walking-boot", hands: "shaking-hands", flask: "fizzing-flask", bowl: "bubbling-bowl",
  wand: "crystal-wand", hammer: "anvil-impact", orb: "crystal-ball", letter: "envelope", chest: "open-treasure-chest",
  blood: "dna1", magic: "sparkles", tent: "camping-tent", sprout: "sprout", spade: "spade", cloth: "rolled-cloth",
  dice2: "perspective-dice-six-faces-four", dice3: "perspective-dice-six-faces-six", dice4: "perspective-dice-six-faces-three",
};
const onCream = name => sign(name, 4, 4, 92, "#5a2e12");

module.exports = {
  pictures: [
    picture("planks", WIDTH, BENCH, planks),
    picture("front", WIDTH, 1800, front),
    picture("cabinet", 120, 120, cabinet, 14),
    picture("drawer", 160, 164, drawer, 14),
    picture("handle", 120, 30, handle),
    picture("tag", 240, 180, tag("#fffaf0", "#ecdcb4"), 40),
    picture("tag_fixed", 240, 180, tag("#d3c7aa", "#b5a888"), 40),
    picture("eyelet", 40, 40, [disc(20, 20, 16, { fill: "#6b2f1c", edge: INK, thick: 6 })]),
    picture("cord", 18, 60, [box(0, -5, 18, 70, 0, INK), box(4, -5, 10, 70, 0, cord)]),
    picture("cord_end", 306, 220, [shape(loop, CORD_RIM), shape(loop, CORD)]),
    picture("setting", 256, 264, setting(["#ffe39a", "#a8681c"])),
    picture("setting_chosen", 256, 264, setting(["#fff6cf", "#f3b63c"])),
    picture("plus", 80, 80, shape("M30 6H50V30H74V50H50V74H30V50H6V30H30Z", { fill: "#8a6a48", edge: INK, thick: 4 })),
    picture("link", 60, 40, link("#fff0b0", "#d9962a")),
    picture("link_off", 60, 40, link("#8a8272", "#5a5448")),
    picture("arrow", 150, 134, arrow),
    picture("spark", 80, 80, spark),
    ...Object.entries(SIGNS).map(([name, each]) => picture("sign_" + name, 100, 100, onCream(each))),
    picture("sign_bin_pale", 100, 100, sign("trash-can", 4, 4, 92, "#fff6dc")),
  ],
};
