// Where beings are kept: the cells of the prison, the stable with its trough.
const { down, across, round, darker, lighter, box, disc, line, oval, shape, ray, placed, picture, svgText } = require("../svg.js");

const WIDTH = 1944, INK = "#1a1008";
let seed = 5;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);
const many = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));

// --- The prison ---

// Courses of stones, each of its own grey.
const stones = (width, height, high, long, colour) => many(Math.floor(height / high), row => {
  const ends = [0, ...many(Math.ceil(width / long), i => i * long + (row % 2 ? long / 2 : long)).filter(x => x < width - 40), width];
  return ends.slice(1).map((end, i) => box(
    ends[i] + 5, row * high + 5, end - ends[i] - 10, high - 10, 14,
    { fill: lighter(darker(colour, roll() * 0.16), roll() * 0.1), edge: darker(colour, 0.5), thick: 5 }));
});
const wall = [box(0, 0, WIDTH, 1600, 0, "#4a443c"), stones(WIDTH, 1690, 130, 300, "#7a7264")];

// A cell: light falls through its window onto the floor.
const WIDE = 466, HIGH = 668;
const window = [
  shape("M150 168V132Q150 78 233 78Q316 78 316 132V168Z", { fill: down("#cfe4ec", "#fff0bc"), edge: INK, thick: 9 }),
  [191, 233, 275].map(x => line(x, 84, x, 166, INK, 9)),
  box(138, 162, 190, 20, 6, { fill: down("#8a8272", "#5a5448"), edge: INK, thick: 6 }),
];
const inside = [
  box(6, 6, WIDE - 12, HIGH - 12, 34, { fill: down("#14100c", ["#221a12", 60], "#3a2c1c"), edge: INK, thick: 12 }),
  ray([233, 172, 80], [233, HIGH - 30, 190], ["#d8b878", 0, 0.6], ["#d8b878", 100, 0.04]),
  window,
];
const bench = [
  [110, 346].map(x => box(x, 560, 18, 56, 4, { fill: "#4a3018", edge: INK, thick: 5 })),
  box(84, 526, 306, 40, 8, { fill: down("#8a5a30", "#5c3a1c"), edge: INK, thick: 7 }),
];
const steel = across("#6a6e76", ["#c4c8d0", 40], "#4c5058");
const bar = x => box(x - 8, 12, 16, HIGH - 24, 6, { fill: steel, edge: INK, thick: 5 });
const beam = y => box(4, y, WIDE - 8, 18, 8, { fill: down("#a8acb4", "#50545c"), edge: INK, thick: 5 });
const frame = box(6, 6, WIDE - 12, HIGH - 12, 34, { edge: "#c8a878", thick: 4 });
const shut = [[48, 128, 338, 418].map(bar), beam(52), beam(496), frame];
const open = [inside, bench, [28, 46, 64, 82].map(bar), frame];
const bricked = [
  box(6, 6, WIDE - 12, HIGH - 12, 34, { fill: "#4a443c", edge: INK, thick: 12 }),
  placed(18, 18, stones(WIDE - 36, HIGH - 36, 79, 140, "#8a8272")),
  box(6, 6, WIDE - 12, HIGH - 12, 34, { edge: INK, thick: 12 }), frame,
];

// --- The stable ---

const FLOOR = 1020, BOARD = 162;
const planks = (from, to, colour) => many(WIDTH / BOARD, i => [
  box(i * BOARD, from, BOARD, to - from, 0, across(darker(colour, 0.1 + roll() * 0.06), lighter(colour, roll() * 0.1), darker(colour, 0.14))),
  line(i * BOARD, from, i * BOARD, to, darker(colour, 0.5), 5),
]);
const barrel = (x, y) => placed(x, y, [
  shape("M14 0H146Q172 96 146 196H14Q-12 96 14 0Z", { fill: across("#6a4424", ["#b8824c", 45], "#5a381c"), edge: INK, thick: 8 }),
  [34, 150].map(at => shape(`M4 ${at}Q80 ${at + 18} 156 ${at}`, { edge: "#3c4450", thick: 12 })),
  oval(80, 4, 66, 16, { fill: "#c8965c", edge: INK, thick: 7 }),
]);
const sack = (x, y) => placed(x, y, [
  shape("M22 40Q-14 160 10 210H136Q162 160 126 40Z", { fill: down("#e0c898", "#b0905c"), edge: INK, thick: 8 }),
  shape("M30 0L56 44H94L120 0Q76 22 30 0Z", { fill: "#d0b480", edge: INK, thick: 8 }),
]);
const pane = placed(1500, 300, [
  box(0, 0, 310, 310, 10, { fill: down("#6aa8d8", "#cfe4ec"), edge: INK, thick: 8 }),
  disc(206, 110, 34, "#fff6d8"),
  shape("M8 230Q90 170 170 214Q240 180 302 210V302H8Z", "#7aa860"),
  box(0, 0, 310, 310, 10, { edge: "#7a4a26", thick: 26 }),
  line(155, 0, 155, 310, "#7a4a26", 20), line(0, 155, 310, 155, "#7a4a26", 20),
  box(-24, 306, 358, 26, 8, { fill: "#8a5a30", edge: INK, thick: 6 }),
]);
const stable = [
  planks(0, 700, "#c08a54"), planks(660, FLOOR, "#8a5a34"),
  box(0, 640, WIDTH, 34, 0, { fill: down("#d0a068", "#8a5a30"), edge: darker("#8a5a34", 0.5), thick: 5 }),
  box(0, FLOOR, WIDTH, 600, 0, down("#9a6c40", "#6a4424")),
  many(15, i => line(972 + (i - 7) * 130, FLOOR, 972 + (i - 7) * 260, 1600, "#5a381c", 5, { alpha: 0.7 })),
  box(0, 0, WIDTH, 1600, 0, round(["#ffe0a0", 0, 0.35], ["#a8702c", 50, 0.08], ["#4a2c14", 75, 0.2], ["#1d1208", 100, 0.5])),
  pane, barrel(70, 900), barrel(10, 1080), barrel(200, 1080), sack(280, 880),
];
const TROUGH = 1864;
// A heap of hay: bent stalks in rows, each row before the last.
const STRAW = ["#b8862c", "#d8a83c", "#f0cc6a", "#ffe08a"];
const stalks = (row, look) => shape(many(80, () => {
  const x = 110 + roll() * (TROUGH - 220), lean = (roll() - 0.5) * 160;
  const top = 190 - (130 - row * 30) * Math.sin(Math.PI * x / TROUGH) - roll() * 34;
  return `M${Math.round(x)} 260Q${Math.round(x + lean * 0.1)} ${Math.round(top + 20)} ${Math.round(x + lean)} ${Math.round(top)}`;
}).join(""), look);
const hay = STRAW.map((edge, row) => {
  const from = seed, rim = stalks(row, { edge: "#7a5418", thick: 20, ends: true });
  seed = from;
  return [rim, stalks(row, { edge, thick: 11, ends: true })];
});
const trough = [
  oval(TROUGH / 2, 230, 860, 90, "#a87424"),
  hay,
  box(4, 220, TROUGH - 8, 140, 22, { fill: down("#a86c3c", "#6a3f20"), edge: INK, thick: 10 }),
  line(30, 244, TROUGH - 30, 244, "#d09a60", 6, { alpha: 0.8, ends: true }),
  [90, 660, 1204, 1774].map(x => disc(x, 292, 14, { fill: "#e0c080", edge: INK, thick: 5 })),
];

const pictures = [
  picture("wall", WIDTH, 1600, wall),
  picture("cell", WIDE, HIGH, inside),
  picture("bars", WIDE, HIGH, shut),
  picture("free", WIDE, HIGH, open),
  picture("bricked", WIDE, HIGH, bricked),
  picture("stable", WIDTH, 1600, stable),
  picture("trough", TROUGH, 370, trough),
];
exports.draw = ({ add }) => pictures.forEach(each => add("pens/" + each.name, svgText(each)));
