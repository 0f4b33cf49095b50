// The field on which formations are tried out, by day, at dusk and by night; the shelves behind the book of skills; the
// evening sky under which skills are joined.
const { sign } = require("../signs.js");
const { down, round, box, disc, line, oval, shape, placed, picture } = require("../svg.js");

const WIDTH = 1944, INK = "#1a1008";
let seed = 11;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);
const many = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));

const hills = (foot, high, colour) =>
  shape(`M0 ${foot}Q240 ${foot - high} 560 ${foot - high * 0.5}T1120 ${foot - high * 0.7}T1944 ${foot - high * 0.4}V${foot + 300}H0Z`, colour);
const grass = (count, from, to, colour) => many(count, () => {
  const x = roll() * WIDTH, y = from + roll() * (to - from);
  return shape(`M${x - 14} ${y - 20}L${x} ${y}L${x + 10} ${y - 26}`, { edge: colour, thick: 5, alpha: 0.5, ends: true });
});
// Worn by all who have marched over it.
const trodden = (from, to, colour) =>
  shape(`M880 ${from}H1064L1200 ${to}H744Z`, down([colour, 0, 0.05], [colour, 100, 0.3]));
const tuft = (x, y, colour) => placed(x, y, [-40, -22, 0, 22, 40].map(lean =>
  shape(`M-9 0Q${lean * 0.4} -50 ${lean} ${-96 + Math.abs(lean)}Q${lean * 0.5} -40 9 0Z`, colour)));
const stars = (count, high) => many(count, () => disc(roll() * WIDTH, roll() * high, 2 + roll() * 5, { fill: "#eef0ff", alpha: 0.3 + roll() * 0.6 }));

const dusk = [
  box(0, 0, WIDTH, 1340, 0, down("#2c4448", ["#3f6064", 16], ["#42625a", 30], ["#2e4a38", 60], "#24382a")),
  hills(300, 90, "#3a5a6c"), hills(350, 60, "#33544e"),
  box(0, 400, WIDTH, 940, 0, down(["#35543e", 0, 0.6], "#24382a")),
  trodden(330, 1340, "#c8b070"), grass(60, 460, 1330, "#5c8050"),
  [730, 1040].map(y => [tuft(40, y, "#3f6a50"), tuft(1904, y, "#3f6a50")]),
];

const banner = x => placed(x, 0, [
  line(0, 260, 0, 520, "#5a6a78", 10),
  shape("M0 262q44 -18 84 2t52 -4l-20 40l20 44q-30 12 -62 -2t-74 4Z", { fill: "#a8b4bc", edge: "#5a6a78", thick: 6 }),
]);
const morning = [
  box(0, 0, WIDTH, 2232, 0, down("#4a94c4", ["#a4d4e4", 18], ["#f4e8c8", 24], ["#8fb456", 26], ["#5a8c3c", 60], "#38642c")),
  shape("M0 420Q300 350 620 396T1280 380T1944 400V530H0Z", { fill: "#b0869c", alpha: 0.7 }),
  [60, 250, 430, 620, 1320, 1510, 1690, 1870].map(banner),
  box(0, 512, WIDTH, 1720, 0, down("#a8b85a", ["#7fa448", 24], ["#557f38", 70], "#3a642c")),
  oval(972, 620, 900, 240, round(["#f0d890", 0, 0.4], ["#f0d890", 100, 0])),
  grass(80, 620, 2180, "#a8c870"),
];

const window_ = x => [
  shape(`M${x} 330V110Q${x} -60 ${x + 130} -70Q${x + 260} -60 ${x + 260} 110V330Z`, { fill: down("#2c3c8c", "#3a3478"), edge: "#14143a", thick: 12 }),
  line(x + 130, -60, x + 130, 330, "#14143a", 10), line(x, 130, x + 260, 130, "#14143a", 10),
];
const torch = (x, y) => [
  shape(`M${x - 20} ${y}H${x + 20}L${x + 8} ${y + 80}H${x - 8}Z`, { fill: "#2a2030", edge: INK, thick: 5 }),
  shape(`M${x} ${y - 8}Q${x - 34} ${y - 50} ${x} ${y - 104}Q${x + 34} ${y - 50} ${x} ${y - 8}Z`, { fill: "#8aa8ff", alpha: 0.75 }),
];
const night = [
  box(0, 0, WIDTH, 1310, 0, down("#151a4a", ["#2a2a68", 40], ["#453a80", 62], "#2a2354")),
  [140, 480, 1200, 1540].map(window_), stars(46, 330),
  trodden(330, 1310, "#b08af0"),
  oval(972, 800, 1000, 560, round(["#9a7ae0", 0, 0.4], ["#5a4ab0", 60, 0.16], ["#5a4ab0", 100, 0])),
  [540, 860, 1190].map(y => [torch(34, y), torch(1910, y)]),
  many(40, () => disc(90 + roll() * 1760, 240 + roll() * 1040, 3 + roll() * 7, { fill: ["#ffffff", "#d8c0ff", "#ffe9a8"][Math.floor(roll() * 3)], alpha: 0.35 + roll() * 0.5 })),
];

// An eye of the formation: light on the ground. What joins two of them is drawn along the way, from left to right.
const eye = [
  oval(220, 150, 216, 146, round(["#ffe680", 0, 0.75], ["#f0d060", 45, 0.35], ["#f0d060", 100, 0])),
  oval(220, 150, 144, 44, { edge: "#fff0a0", thick: 9, alpha: 0.95 }),
];
const strand = [
  box(0, 0, 100, 32, 16, { fill: "#fff2b8", alpha: 0.28 }),
  box(0, 10, 100, 12, 6, "#fff8dc"),
];
const place = box(3, 3, 114, 114, 16, { fill: "#e8f0d0", edge: "#f4f8e0", thick: 4, alpha: 0.17 });
// The same field as a seal.
const point = [disc(20, 20, 17, "#fff8dc"), disc(20, 20, 12, "#ffffff")];
const seal = [
  box(3, 3, 184, 144, 16, { fill: down("#35572c", "#274420"), edge: "#5a3a20", thick: 6 }),
  many(20, i => disc(27 + (i % 5) * 34, 24 + Math.floor(i / 5) * 34, 3.5, "#7f9c6c")),
];
const emblem = shape("M50 4L62 36L96 38L70 60L79 94L50 75L21 94L30 60L4 38L38 36Z", "#fff8e4");

// --- The library ---

const BOOKS = ["#7a3428", "#35586a", "#6a5a34", "#4a3a6a", "#3f6a4c", "#8a6a3c", "#5a2c4a"];
const shelf = (x, y, width) => {
  const books = [];
  for (let at = x + 14; at < x + width - 50;) {
    const wide = 26 + roll() * 30, high = 110 + roll() * 60;
    books.push(box(at, y - high, wide, high, 4, { fill: BOOKS[Math.floor(roll() * BOOKS.length)], edge: INK, thick: 4 }),
      line(at + 5, y - high * 0.7, at + wide - 5, y - high * 0.7, "#e0b060", 5, { alpha: 0.7 }));
    at += wide + 3;
  }
  return [books, box(x, y, width, 24, 0, { fill: down("#8a5a30", "#4a2c16"), edge: INK, thick: 5 })];
};
const library = [
  box(0, 0, WIDTH, 1870, 0, down("#2c1c10", ["#4a3018", 60], "#8a6434")),
  many(9, i => shelf(0, 190 + i * 208, WIDTH)),
  box(0, 0, WIDTH, 1870, 0, round(["#2c1c10", 0, 0.25], ["#140c06", 100, 0.72])),
];

// --- The evening ---

const evening = [
  box(0, 0, WIDTH, 3600, 0, down("#1d2350", ["#3c3a78", 14], ["#8a5a84", 34], ["#d08a74", 54], ["#7a4a80", 64], "#2a1a44")),
  stars(40, 900),
  hills(2240, 200, "#6a5490"), hills(2480, 160, "#54407c"), hills(2700, 130, "#3c2c62"),
  box(0, 2960, WIDTH, 640, 0, down("#3c2c62", "#1c1234")),
];
// Passives hang on a cord; a free place shows how.
const cord = shape("M8 10Q600 52 1192 10", { edge: "#a83c2c", thick: 11, ends: true });
const free = [
  box(4, 4, 1864, 756, 34, { fill: "#241440", alpha: 0.6 }),
  box(22, 22, 1828, 720, 20, { edge: "#b098d8", thick: 6, dash: "40 24", alpha: 0.8 }),
  box(56, 56, 520, 652, 16, { fill: "#1c0f34", edge: "#b098d8", thick: 6, alpha: 0.8 }),
  sign("meeple", 126, 190, 380, { fill: "#b098d8", alpha: 0.35 }),
  shape("M650 190Q1236 270 1822 190", { edge: "#a88ad0", thick: 9, ends: true }),
  [[870, 214, "upgrade"], [1236, 230, "crossed-swords"], [1602, 214, "round-star"]].map(([x, y, name]) => [
    line(x, y, x, y + 80, "#a88ad0", 9),
    disc(x, y + 210, 130, { fill: "#1c0f34", edge: "#b098d8", thick: 9 }),
    sign(name, x - 76, y + 134, 152, { fill: "#b098d8", alpha: 0.45 }),
  ]),
];

// Ends of a ribbon behind a name.
const ribbonEnd = [
  shape("M0 40H220V250H0L52 145Z", { fill: down("#e8b050", "#b87a24"), edge: "#6a3c12", thick: 6 }),
  shape("M150 200H220V250Z", "#7a4c18"),
];
const ribbon = [placed(0, 0, ribbonEnd), placed(1304, 0, ribbonEnd, [-1, 1])];

exports.pictures = [
  picture("dusk", WIDTH, 1340, dusk),
  picture("morning", WIDTH, 2232, morning),
  picture("night", WIDTH, 1310, night),
  picture("eye", 440, 300, eye),
  picture("strand", 100, 32, strand),
  picture("place", 120, 120, place, 12),
  picture("point", 40, 40, point),
  picture("ribbon", 1304, 254, ribbon),
  picture("seal", 190, 150, seal),
  picture("emblem", 100, 100, emblem),
  picture("library", WIDTH, 1870, library),
  picture("evening", WIDTH, 3600, evening),
  picture("cord", 1200, 60, cord),
  picture("no_combination", 1872, 764, free),
];
