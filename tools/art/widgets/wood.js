// What holds the papers: planks, leather, shelves, the merchant's awning, the chest. Most are as wide as the screen.
const { lighter, down, across, round, box, disc, line, shape, placed, picture } = require("../svg.js");
const { SHADOW, BRASS } = require("./papers.js");

const WIDTH = 1944;
const shade = (from, to) => down(["#000000", 0, from], ["#000000", 100, to]);

const grain = (heights, width = WIDTH, left = 0) => heights.map((y, i) => {
  const bend = i % 2 ? 6 : -5, end = left + width;
  return shape(`M${left} ${y}Q${left + width / 4} ${y + bend} ${left + width / 2} ${y}T${end} ${y - 3}`,
    { edge: "#2e1a0c", thick: 3, alpha: 0.3 });
});

// A plank's shadows reach 18 above and 26 below it.
const plank = height => [
  box(0, 0, WIDTH, 20, 0, shade(0, 0.4)),
  box(0, 18, WIDTH, height, 0, down("#8a5c36", ["#73492a", 10], "#543219")),
  line(0, 21, WIDTH, 21, "#d2a369", 6),
  grain([0.27, 0.54, 0.8].map(share => 18 + height * share)),
  box(0, 18 + height, WIDTH, 26, 0, down([SHADOW, 0, 0.45], [SHADOW, 100, 0])),
];

// A counter seen from above, three rows of boards.
const wood = [
  box(0, 0, WIDTH, 1660, 0, down("#6b452a", "#4b2c17")),
  [524, 936, 1346].map(y => [
    line(0, y, WIDTH, y, "#2e1a0c", 6, { alpha: 0.7 }),
    line(0, y + 6, WIDTH, y + 6, "#a87848", 3, { alpha: 0.4 }),
  ]),
  grain([190, 330, 640, 790, 1080, 1210, 1450, 1570]),
];

// Between two lists: things are pushed across it.
const ledge = [
  box(0, 0, WIDTH, 24, 0, shade(0, 0.35)),
  box(0, 22, WIDTH, 124, 0, down("#c08a54", ["#a8764a", 14], ["#8a5c36", 20], "#5a3820")),
  line(0, 26, WIDTH, 26, "#e9bd86", 6),
  line(0, 47, WIDTH, 47, "#3a2110", 3, { alpha: 0.6 }),
  grain([84, 115]),
  box(0, 146, WIDTH, 26, 0, down([SHADOW, 0, 0.5], [SHADOW, 100, 0])),
];

// A store room's beam with its two iron bands.
const beam = [
  box(0, 180, WIDTH, 62, 0, down([SHADOW, 0, 0.6], [SHADOW, 100, 0])),
  box(0, 0, WIDTH, 208, 0, down("#5f3a20", ["#8a5c36", 50], ["#9a6a40", 94], "#5a3820")),
  grain([52, 104, 150]),
  line(0, 203, WIDTH, 203, "#d9a56a", 5),
  [260, 1684].map(x => [
    box(x - 26, 0, 52, 224, 8, { fill: across("#3f3a36", "#6f6860", "#3f3a36"), edge: "#1d1a18", thick: 4 }),
    [36, 174].map(y => disc(x, y, 9, { fill: "#a39a8c", edge: "#1d1a18", thick: 3 })),
  ]),
];

// A window frame, through which a land is seen, and its shutters when there is nothing to see.
const frame = (wood, light) => [
  box(15, 15, 130, 130, 26, { edge: "#2a160a", thick: 30 }),
  box(15, 15, 130, 130, 26, { edge: wood, thick: 22 }),
  box(9, 9, 142, 142, 30, { edge: light, thick: 4, alpha: 0.8 }),
];
const shutters = [
  box(10, 10, 140, 140, 26, "#2c1a0e"),
  [44, 68, 92, 116].map(y => box(36, y - 8, 88, 16, 6, "#40281a")),
];
// Its closed leaves fill the frame.
const leaf = x => [
  box(x, 0, 222, 268, 6, { fill: across("#7a5230", ["#6b4529", 80], "#5a3820"), edge: "#2e1a0c", thick: 4 }),
  Array.from({ length: 9 }, (_, i) => [
    box(x + 22, 20 + i * 26, 178, 20, 3, down("#8a6038", "#5f3c22")),
    line(x + 24, 21 + i * 26, x + 198, 21 + i * 26, "#b48a5c", 2, { alpha: 0.5 }),
  ]),
];
const leaves = [box(0, 0, 892, 268, 0, "#2c1a0e"), [0, 223, 447, 670].map(leaf)];

// One board of a shelf and the dark above it. Rows are set on one another without a gap.
const shelf = [
  box(0, 0, WIDTH, 262, 0, "#4e2f1a"),
  box(0, 0, WIDTH, 240, 0, down(["#2f1a0c", 0, 0.8], ["#2f1a0c", 35, 0.1], ["#8a5c36", 100, 0.35])),
  box(0, 240, WIDTH, 22, 0, down([SHADOW, 0, 0.7], [SHADOW, 100, 0.5])),
  box(0, 222, WIDTH, 30, 0, { fill: down("#d9a56a", ["#b47c48", 20], "#7a4c2a"), edge: "#3a2110", thick: 3 }),
  [0, 1904].map(x => box(x, 0, 40, 262, 0, across("#6b4326", "#a06c40", "#6b4326"))),
  [40, 1904].map(x => line(x, 0, x, 262, "#3a2110", 3)),
];

// Nine strips of cloth with scalloped ends.
const awning = (() => {
  const strips = 9, wide = WIDTH / strips, low = 150, scallop = `a${wide / 2} 46 0 0 1 ${-wide} 0`;
  const folds = down(["#2a0c06", 0, 0.5], ["#2a0c06", 45, 0], ["#2a0c06", 80, 0], ["#2a0c06", 82, 0.18],
    ["#2a0c06", 100, 0]);
  const shadow = ([y, alpha]) =>
    shape(`M0 0H${WIDTH}V${low + y}${scallop.repeat(strips)}Z`, { fill: SHADOW, alpha });
  const strip = (_, i) => {
    const way = `M${i * wide} 0h${wide}V${low}${scallop}Z`;
    return [shape(way, { fill: i % 2 ? "#f0dcb0" : "#b5443a", edge: "#5a2418", thick: 4 }), shape(way, folds)];
  };
  const rail = box(0, 0, WIDTH, 14, 0, "#4a2615");
  return [[[26, 0.16], [14, 0.22]].map(shadow), Array.from({ length: strips }, strip), rail];
})();

// --- Leather ---

const THREAD = { edge: "#e0b983", thick: 4, dash: "22 14", alpha: 0.75 };
const leather = down("#8a5534", ["#7a4828", 12], ["#5c341b", 90], "#46260f");
const belt = (height, seam) => [
  box(0, 10, WIDTH, height, 0, { fill: SHADOW, alpha: 0.3 }),
  box(0, 0, WIDTH, height, 0, leather),
  [seam, height - seam].map(y => shape(`M0 ${y}H${WIDTH}`, THREAD)),
];

// The open bag for so many rows of things, 262 each: leather, and a light lining.
const bag = (rows, height = rows * 262 + 72) => [
  box(0, 0, WIDTH, height, 0, down("#6b3f22", ["#8a5534", 3], ["#7a4828", 97], "#46260f")),
  shape(`M17 4V${height}M1927 4V${height}`, THREAD),
  box(34, 6, 1876, height - 30, 34, "#3a1f0f"),
  box(40, 12, 1864, height - 42, 28, down("#d9c08c", ["#efe1bc", 3], ["#e3cd9c", 90], "#d3b880")),
];
const pocket = [
  box(2, 2, 238, 238, 34, { fill: "#c9ad74", alpha: 0.42 }),
  box(2, 2, 238, 238, 34, { edge: "#a5793f", thick: 3, dash: "14 10", alpha: 0.8 }),
];

const FLAP = "M-10 -10H1954V156Q1954 198 1880 202Q972 240 64 202Q-10 198 -10 156Z";
const flap = [
  [[16, 0.22], [8, 0.3]].map(([y, alpha]) => placed(0, y, shape(FLAP, { fill: SHADOW, alpha }))),
  shape(FLAP, { fill: down("#6b3f22", ["#8f5a36", 60], "#a06a42"), edge: "#3a1f0f", thick: 6 }),
  shape("M-10 134Q-6 172 70 178Q972 214 1874 178Q1950 172 1954 134", THREAD),
];
const strap = [
  box(24, 0, 76, 266, 14, { fill: SHADOW, alpha: 0.35 }),
  box(20, -20, 76, 280, 14, { fill: across("#5a3018", "#7a4828", "#5a3018"), edge: "#3a1f0f", thick: 4 }),
  shape("M32 0V246M84 0V246", { ...THREAD, thick: 3, alpha: 0.6 }),
  box(14, 166, 88, 66, 14, { edge: "#3a1f0f", thick: 24 }),
  box(14, 166, 88, 66, 14, { edge: BRASS, thick: 15 }),
  line(58, 200, 58, 238, "#f3cf7a", 10, { ends: true }),
];

// The same bag, closed: a handle, its flap, two straps.
const satchel = [
  shape("M560 130Q560 26 660 26H1040Q1140 26 1140 130", { edge: "#3a1f0f", thick: 56, ends: true }),
  shape("M560 130Q560 26 660 26H1040Q1140 26 1140 130", { edge: "#8a5430", thick: 38, ends: true }),
  box(34, 120, 1652, 640, 90, { fill: SHADOW, alpha: 0.35 }),
  box(20, 100, 1660, 640, 90, { fill: down("#7a4828", "#5a3018"), edge: "#3a1f0f", thick: 10, relief: 40 }),
  box(50, 130, 1600, 580, 66, { ...THREAD, thick: 5, alpha: 0.6 }),
  shape("M110 100H1590Q1680 100 1680 190V420Q1670 500 1580 512Q850 600 120 512Q30 500 20 420V190Q20 100 110 100Z",
    { fill: down("#a4683c", "#8a5430"), edge: "#3a1f0f", thick: 10, relief: 40 }),
  shape("M54 200V410Q62 470 130 480Q850 562 1570 480Q1638 470 1646 410V200", { ...THREAD, thick: 5 }),
  placed(380, 360, strap), placed(1204, 360, strap),
];

// --- The tent that a hero stands in, and the cloth behind him, white: its tint tells his rank ---

const TENT = 1390;
const seam = (_, i) => {
  const from = -700 + i * 210, to = from + 96;
  return shape(`M972 -260L${from} ${TENT}H${to}Z`, { fill: "#ffdca0", alpha: 0.1 });
};
const pole = x => [
  box(x - 12, 110, 44, TENT, 0, { fill: SHADOW, alpha: 0.3 }),
  box(x - 20, 110, 40, TENT, 8, { fill: across("#4a2c17", "#7a4c2a", "#4a2c17"), edge: "#2a160a", thick: 4 }),
];
const tent = [
  box(0, 0, WIDTH, TENT, 0, round("#b5824e", ["#94663a", 55], "#5f3c20")),
  Array.from({ length: 16 }, seam),
  [176, 1768].map(pole),
  box(0, TENT - 180, WIDTH, 180, 0, shade(0, 0.35)),
];
const fold = (x, i) => box(x, 30, 74, 1146, 0, { fill: across(["#000000", 0, 0], ["#000000", 50, 0.12 + i % 2 * 0.06],
  ["#000000", 100, 0]) });
const banner = [
  box(46, 30, 772, 1146, 0, { fill: SHADOW, alpha: 0.3 }),
  box(36, 24, 792, 1152, 0, down("#d8d8d8", ["#ffffff", 20], "#b8b8b8")),
  [90, 230, 380, 520, 680].map(fold),
  [62, 802].map(x => line(x, 24, x, 1176, "#ffffff", 10)),
  box(4, 4, 856, 30, 14, { fill: down("#e8e8e8", "#9a9a9a"), edge: "#2a160a", thick: 5 }),
];

// --- The chest: lid, inside and front board are three pictures, so that it can be as deep as its list ---

const chests = {
  "": { wood: ["#b0733f", "#6b3f20"], brass: ["#ffe39a", "#b8782a"], rim: "#3a1f0e", inside: ["#3a1414", "#6a2426"],
    lid: down("#4a1c14", ["#8a4420", 45], "#ffc85a") },
  _lost: { wood: ["#6a5f54", "#3f3830"], brass: ["#a09684", "#5a5448"], rim: "#1a1612", inside: ["#1a1718", "#2a2526"],
    lid: down("#1a1718", "#201c1d") },
};
const lid = ({ wood, rim, lid }) => [
  shape("M20 184V72Q30 4 150 4H1674Q1794 4 1804 72V184Z", { fill: down(...wood), edge: rim, thick: 8 }),
  shape("M62 184V80Q70 46 170 46H1654Q1754 46 1762 80V184Z", lid),
];
const inside = ({ wood, rim, inside }) => [
  box(4, 4, 192, 240, 26, { fill: down(...wood), edge: rim, thick: 8 }),
  box(30, 26, 140, 196, 16, { fill: down(...inside), edge: "#1d0c08", thick: 8 }),
  box(34, 30, 132, 50, 12, shade(0.5, 0)),
];
const front = ({ wood, brass, rim }) => [
  box(6, 22, 1812, 96, 18, down(lighter(wood[0], 0.1), wood[1])),
  line(20, 26, 1804, 26, brass[0], 5, { alpha: 0.7 }),
  grain([56, 86], 1784, 20),
  [250, 1574].map(x => [
    box(x - 34, 16, 68, 108, 6, { fill: down(...brass), edge: "#4a2a0c", thick: 5 }),
    [44, 96].map(y => disc(x, y, 9, "#5a3214")),
  ]),
  shape("M852 3h120v80q0 44 -60 60q-60 -16 -60 -60Z", { fill: down(...brass), edge: "#4a2a0c", thick: 6 }),
  disc(912, 47, 15, rim),
  shape("M903 53h18l7 38h-32Z", rim),
];
const chestPictures = Object.entries(chests).flatMap(([ending, look]) => [
  picture("chest_lid" + ending, 1824, 184, lid(look)),
  picture("chest" + ending, 200, 248, inside(look), 46),
  picture("chest_front" + ending, 1824, 150, front(look)),
]);

// --- The brass edge of the hub's plank: which part of the place is in view ---

const edge = box(0, 2, 80, 10, 0, "#7a5228");
const edgeFill = box(1.5, 1.5, 77, 11, 6, { fill: down("#ffeaa6", "#e0a544"), edge: "#5a3214", thick: 3 });

// Where errands hang: all are taken, and one nail is free.
const nail = (x, y, size) => [
  disc(x + size * 0.5, y + size * 0.9, size, { fill: SHADOW, alpha: 0.4 }),
  disc(x, y, size, { fill: "#8d8780", edge: "#2e2a28", thick: size * 0.22 }),
  disc(x - size * 0.3, y - size * 0.3, size * 0.32, "#e8e4dc"),
];
const scrap = (x, y, turn) => [
  shape(`M${x - 62} ${y - 30}L${x + 58} ${y - 38}L${x + 40} ${y + 34}L${x + 12} ${y + 16}L${x - 20} ${y + 48}L${x - 46} ${y + 22}Z`,
    { fill: turn ? "#efdfbb" : "#fdf6e2", edge: "#8a6238", thick: 4 }),
  nail(x, y - 8, 14),
];
const noticeBoard = [
  box(4, 14, 1856, 1250, 26, { fill: SHADOW, alpha: 0.4 }),
  box(0, 0, 1864, 1250, 26, { fill: down("#9a6a40", "#6b452a"), edge: "#2e1a0c", thick: 8 }),
  box(54, 54, 1756, 1142, 14, { fill: down("#c79a62", "#a87848"), edge: "#3a2110", thick: 6 }),
  [282, 510, 738, 966].map(y => line(60, y, 1804, y, "#6b452a", 6, { alpha: 0.6 })),
  [[150, 130, 400, 470], [1330, 170, 360, 430], [240, 740, 480, 360], [1210, 760, 420, 350]].map(([x, y, width, height]) =>
    box(x, y, width, height, 6, { fill: "#f3d9a8", alpha: 0.28 })),
  scrap(350, 190, 0), scrap(1510, 230, 1), scrap(480, 800, 1), scrap(1420, 820, 0),
  nail(932, 560, 34),
];

module.exports = {
  title: "Wood, leather and cloth",
  pictures: [
    picture("notice_board", 1864, 1270, noticeBoard),
    picture("plank", WIDTH, 170, plank(126)),
    picture("plank_high", WIDTH, 194, plank(150)),
    picture("wood", WIDTH, 1660, wood),
    picture("ledge", WIDTH, 172, ledge),
    picture("beam", WIDTH, 242, beam),
    picture("window", 160, 160, frame("#6b452a", "#b08050"), 40),
    picture("window_done", 160, 160, frame("#f0b93c", "#fff0b8"), 40),
    picture("shutters", 160, 160, shutters, 40),
    picture("shutter_leaves", 892, 268, leaves),
    picture("shelf", WIDTH, 262, shelf),
    picture("awning", WIDTH, 224, awning),
    picture("tent", WIDTH, TENT, tent),
    picture("banner", 864, 1176, banner),
    picture("belt", WIDTH, 186, belt(176, 16)),
    picture("belt_low", WIDTH, 132, belt(122, 14)),
    picture("bag", WIDTH, 2692, bag(10)),
    picture("bag_flap", WIDTH, 240, flap),
    picture("satchel", 1700, 766, satchel),
    picture("pocket", 242, 242, pocket),
    ...chestPictures,
    picture("scroll_edge", 80, 14, edge, 3),
    picture("scroll_edge_fill", 80, 14, edgeFill, 6),
  ],
};
