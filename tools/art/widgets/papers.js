// What carries text: sheets, boards, rows, fields, speech.
const { down, across, box, disc, oval, shape, placed, picture, mix } = require("../svg.js");

const WOOD = "#6b452a", GOLD = "#c9a468", SHADOW = "#1d1208";
const SHEET = down("#fdf6e2", "#efdfbb"), SLIP = down("#fffaf0", "#f3e4c1"), CHOSEN = down("#fff3cd", "#f3c868");
const BRASS = down("#ffe9a0", "#c98a2c");

// A sheet in a wooden frame. Its shadow lies below, so the file is 8 higher than the sheet.
const sheet = (width, height, radius, fill = SHEET) => [
  box(3, 8, width - 6, height, radius, { fill: SHADOW, alpha: 0.3 }),
  box(0, 0, width, height, radius, WOOD),
  box(3, 3, width - 6, height - 6, radius - 2, { edge: "#e9c98a", thick: 3, alpha: 0.55 }),
  box(9, 9, width - 18, height - 18, radius - 7, fill),
];
const goldLine = (width, height, inset, radius) =>
  box(inset, inset, width - 2 * inset, height - 2 * inset, radius, { edge: GOLD, thick: 3, alpha: 0.8 });

const rivet = (x, y) => disc(x, y, 8, { fill: BRASS, edge: "#5a3214", thick: 3 });
const rivets = (width, height, inset) =>
  [inset, width - inset].map(x => [inset, height - inset].map(y => rivet(x, y)));

// A row of a list: a slip of paper with its shadow.
const slip = (fill, edge, thick = 4) => [
  box(3, 7, 114, 112, 16, { fill: SHADOW, alpha: 0.24 }),
  box(thick / 2, thick / 2, 120 - thick, 113 - thick, 16, { fill, edge, thick }),
];

// The page that tabs stand on.
const page = [
  box(3, 8, 154, 160, 16, { fill: SHADOW, alpha: 0.3 }),
  box(0, 0, 160, 160, 16, WOOD),
  box(5, 5, 150, 150, 12, down("#fbf1d8", "#f2e3c0")),
  box(13, 13, 134, 134, 7, { edge: GOLD, thick: 2.5, alpha: 0.7 }),
];

// A diary lies open: its cover, the pages below, and the page that is written on, bound at the left.
const diary = [
  box(0, 0, 160, 160, 12, "#7a4526"),
  box(3, 3, 154, 154, 9, { edge: "#c98a2c", thick: 2, alpha: 0.6 }),
  ...[["#d9c08c", 0], ["#efdcae", 3], ["#fbf1d6", 6]].map(([fill, up]) =>
    box(8, 6, 147 - up, 149 - up, 6, { fill, edge: "#a98550", thick: 1.5 })),
  box(9, 7, 24, 141, 5, { fill: across(["#5a3214", 0, 0.4], ["#5a3214", 100, 0]) }),
];
// As high as forty lines of small writing.
const ruled = Array.from({ length: 40 }, (_, i) =>
  box(0, i * 31.68 + 29, 60, 1.2, 0, { fill: "#8fa3a8", alpha: 0.42 }));

// What lies over a ruin's cells until they are dug up: a cracked slab, one with moss, a carved one, a worn one.
const CARVED = "#5c5140";
const slab = (...marks) => [
  box(2, 2, 176, 176, 16, "#3f372b"),
  box(6, 5, 168, 166, 13, down("#b3a78f", "#8d816a")),
  box(14, 13, 152, 150, 9, { edge: "#cfc4aa", thick: 3, alpha: 0.55 }),
  marks,
];
const crack = way => [
  shape(way, { edge: CARVED, thick: 5, ends: true }),
  placed(3, 4, shape(way, { edge: "#d6ccb4", thick: 2, alpha: 0.6, ends: true })),
];
const moss = (x, y, size) => [
  oval(x, y, size, size * 0.6, "#7f8a52"), oval(x - size * 0.5, y + size * 0.4, size * 0.6, size * 0.45, "#6d7a44"),
  oval(x + size * 0.3, y - size * 0.2, size * 0.4, size * 0.2, { fill: "#a3ac70", alpha: 0.8 }),
];
const slabs = [
  slab(crack("M30 12L52 50L40 78L74 104L66 136"), crack("M74 104L112 112")),
  slab(moss(38, 142, 26), moss(146, 34, 18), crack("M120 166L108 138L122 120")),
  slab([52, 30].map(radius => disc(90, 88, radius, { edge: CARVED, thick: 5, alpha: 0.7 })),
    shape("M90 36V140M38 88H142", { edge: CARVED, thick: 5, alpha: 0.7 })),
  slab(box(40, 60, 22, 6, 3, { fill: CARVED, alpha: 0.5 }), box(108, 112, 30, 6, 3, { fill: CARVED, alpha: 0.5 })),
];

// A map that nobody has unfolded yet.
const foldedMap = [
  box(0, 0, 300, 200, 0, across("#ecdcb2", ["#d9c592", 33], ["#efe1ba", 34], ["#dccb9b", 66], "#f1e4c0")),
  shape("M0 62Q60 40 96 70T190 60T300 84", { edge: "#a98a58", thick: 3, alpha: 0.55 }),
  shape("M40 140Q90 100 140 120T232 78", { edge: "#9a4a2c", thick: 4, dash: "10 9", alpha: 0.6 }),
  shape("M226 68L242 84M242 68L226 84", { edge: "#9a4a2c", thick: 5, alpha: 0.7, ends: true }),
  shape("M100 0V200M200 0V200", { edge: "#8a6238", thick: 2, alpha: 0.4 }),
];

const field = edge => [
  box(0, 0, 120, 120, 16, edge),
  box(5, 5, 110, 110, 12, "#fffdf6"),
  box(5, 5, 110, 14, 10, { fill: down(["#5a3214", 0, 0.28], ["#5a3214", 100, 0]) }),
];

// A board for what is got: the things lie in it.
const tray = [
  box(0, 0, 160, 160, 24, WOOD),
  box(7, 7, 146, 146, 18, down("#dcba7c", ["#ecd29c", 14], "#f6e6bf")),
  box(7, 7, 146, 40, 18, down(["#5a3214", 0, 0.42], ["#5a3214", 100, 0])),
];


// The name of a part, in the middle of its line.
const heading = [
  ...[12, 188].map(x => shape(`M${x} 22l12 12l-12 12l-12 -12Z`, "#c98a2c")),
  box(32, 2, 136, 64, 32, { fill: "#f8ecd0", edge: GOLD, thick: 3 }),
];

const fade = colour => across([colour, 0, 0], [colour, 14, 1], [colour, 86, 1], [colour, 100, 0]);

// --- Speech ---

const BUBBLE = "#fffaea", RIM = "#5a3214";
const bubble = [
  box(6, 12, 150, 148, 34, { fill: SHADOW, alpha: 0.3 }),
  box(4, 4, 152, 148, 34, { fill: BUBBLE, edge: RIM, thick: 7 }),
];
// A tail covers the bubble's rim: its flat side lies 8 inside the bubble.
const tail = (from, tip, to) => [
  shape(`M${from}L${tip}L${to}Z`, BUBBLE),
  shape(`M${from}L${tip}L${to}`, { edge: RIM, thick: 7, ends: true }),
];
// What the player says: the paper itself runs out into a tail at the lower right.
const reply = [
  shape("M34 10H132Q166 10 166 44V120Q168 166 196 186Q160 184 140 168H34Q6 168 6 134V44Q6 10 34 10Z",
    { fill: SHADOW, alpha: 0.26 }),
  shape("M36 3H130Q164 3 164 37V112Q166 158 194 178Q158 176 138 160H36Q3 160 3 126V37Q3 3 36 3Z",
    { fill: down("#fffdf6", "#f8e2d6"), edge: "#a5705a", thick: 5 }),
];

// The ribbon that tells how a fight ended, with room for two lines; a lost one is torn.
function ribbon(paper, cloth, rim, end) {
  const band = [
    shape(`M500 52H760${end}V332H500Z`, { fill: down(mix(cloth, "#ffffff", 0.28), cloth), edge: rim, thick: 6 }),
    shape("M590 286L500 286V332Z", rim),
  ];
  return [
    placed(758, 0, band), placed(758, 0, band, [-1, 1]),
    box(174, 20, 1168, 280, 10, { fill: SHADOW, alpha: 0.4 }),
    box(168, 6, 1180, 280, 10, { fill: paper, edge: rim, thick: 6 }),
    box(182, 20, 1152, 252, 6, { edge: cloth, thick: 4, alpha: 0.8 }),
  ];
}

// Where a party lines up: grass, its tufts spread by a fixed rule.
const tufts = Array.from({ length: 90 }, (_, i) => {
  const x = (i * 761) % 1920 + 8, y = (i * 433) % 1290 + 40;
  return `M${x} ${y}l-6 -18M${x + 8} ${y}l2 -22M${x + 16} ${y}l9 -16`;
});
const meadow = [
  box(0, 0, 1944, 1340, 0, down("#b9c87c", ["#a2b65e", 40], "#7f9a49")),
  shape(tufts.join(""), { edge: "#5f7d34", thick: 4, alpha: 0.45 }),
];

module.exports = {
  SHADOW, WOOD, GOLD, SLIP, CHOSEN, BRASS, rivet,
  title: "Papers and boards",
  pictures: [
    picture("panel", 240, 248, [sheet(240, 240, 30), goldLine(240, 240, 18, 18)], 30),
    picture("card", 160, 168, page, 14),
    picture("toast", 160, 168, sheet(160, 160, 18), 18),
    picture("inset", 120, 120, box(2, 2, 116, 116, 14, { fill: "#fffaf0", edge: GOLD, thick: 3 }), 12),
    picture("diary", 160, 160, diary, 34),
    picture("ruled", 60, 1267, ruled),
    ...slabs.map((drawn, i) => picture(`slab${i + 1}`, 180, 180, drawn)),
    picture("folded_map", 300, 200, foldedMap),
    picture("tray", 160, 160, tray, 24),
    picture("title", 200, 136, sheet(200, 128, 24), 22),
    picture("board", 200, 136, [sheet(200, 128, 24), rivets(200, 128, 27)], 24),
    picture("chain", 20, 58, [12, 29, 46].map(y =>
      shape(`M10 ${y - 11}a7 11 0 1 0 .1 0Z`, { edge: "#3a2413", thick: 6 }))),
    picture("cell", 120, 120, slip(SLIP, "#b98f57"), 12),
    picture("cell_chosen", 120, 120, slip(CHOSEN, "#c98a2c", 6), 12),
    picture("cell_plain", 120, 120, slip(down("#f6ecd2", "#e4d1a4"), "#b98f57"), 12),
    picture("input", 120, 120, field("#8a6238"), 12),
    picture("number", 120, 120, [box(0, 0, 120, 120, 18, WOOD), box(7, 7, 106, 106, 13, "#fffdf6")], 12),
    picture("heading", 200, 68, heading, 34),
    picture("divider", 120, 16, box(0, 6, 120, 4, 0, fade(GOLD)), 20),
    picture("ground", 972, 1800, box(0, 0, 972, 1800, 0, down("#dcc698", "#cfb27c"))),
    picture("meadow", 1944, 1340, meadow),
    picture("bubble", 160, 164, bubble, 22),
    picture("tail_down", 80, 64, tail("4 0", "34 56", "66 0")),
    picture("tail_left", 110, 84, tail("110 6", "8 30", "110 72")),
    picture("tail_right", 110, 84, tail("0 6", "102 30", "0 72")),
    picture("reply", 200, 196, reply, 36),
    picture("ribbon", 1516, 344, ribbon(down("#fffbe8", "#f6dfa6"), "#d0902c", "#7a4a14", "L696 192L760 332")),
    picture("ribbon_lost", 1516, 344, ribbon(down("#e4ddcc", "#b3a994"), "#857c6c", "#3f3a32",
      "L690 102L752 150L676 194L724 236L700 332")),
  ],
};
