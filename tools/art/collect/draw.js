// What lies behind the heroes' rooms: the fire where bonds are made, the hall where two become one, the seer's table,
// and the album of whoever was met. Single pieces drawn by hand lie in assets/collect.
const { down, across, round, box, disc, line, oval, shape, placed, picture, svgText } = require("../svg.js");

const WIDTH = 1944, INK = "#1a1008";
let seed = 7;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);
const many = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));
const stars = (count, high, colour) =>
  many(count, () => disc(roll() * WIDTH, roll() * high, 2 + roll() * 5, { fill: colour, alpha: 0.35 + roll() * 0.6 }));

// --- The camp at night ---

const firs = (foot, high, colour) => many(34, i => {
  const x = i * 60 + roll() * 30 - 20, top = foot - high * (0.6 + roll() * 0.5), half = 34 + roll() * 16;
  return shape(`M${x - half} ${foot}L${x} ${top}L${x + half} ${foot}Z`, colour);
});
const camp = [
  box(0, 0, WIDTH, 1620, 0, down("#141d42", ["#22366e", 34], ["#3a4a64", 51])),
  stars(90, 620, "#eef4ff"),
  disc(1380, 350, 420, round(["#dce8ff", 0, 0.35], ["#7a9ad0", 50, 0.14], ["#7a9ad0", 100, 0])),
  disc(1380, 350, 76, "#f2eedc"),
  firs(840, 300, "#22304c"), firs(880, 240, "#1a2336"),
  box(0, 866, WIDTH, 754, 0, down("#3c3420", "#2a2012")),
  // The fire lights the ground up to the firs, and a little of the air.
  oval(972, 1120, 1100, 250, round(["#ffc860", 0, 0.7], ["#d07a24", 50, 0.3], ["#a85a1c", 80, 0.08], ["#a85a1c", 100, 0])),
  disc(972, 1000, 760, round(["#ffc860", 0, 0.3], ["#d07a24", 40, 0.12], ["#a85a1c", 75, 0.03], ["#a85a1c", 100, 0])),
];
// The same over a whole screen.
const night = [
  box(0, 0, WIDTH, 3600, 0, down("#141d42", ["#22366e", 30], ["#3a3a44", 55], ["#4a3418", 75], "#2a2012")),
  stars(110, 1500, "#eef4ff"),
  disc(972, 1640, 1100, round(["#ffc860", 0, 0.5], ["#d07a24", 55, 0.2], ["#a85a1c", 100, 0])),
];

const log = { fill: down("#9a6a40", ["#7a4e2c", 45], "#4a2c16"), edge: INK, thick: 9 };
const fire = [
  [[36, 268, 13], [18, 326, -13]].map(([x, y, turn]) => placed(x, y, box(0, 0, 260, 50, 25, log), 1, turn)),
  placed(24, 0, [
    shape("M58 306C8 230 60 170 92 112C104 76 106 40 98 8C178 70 190 120 206 152C214 140 216 122 214 108C258 180 262 262 208 306Z", {
      fill: down("#ffb03a", "#e8541c"), edge: INK, thick: 9, ends: true,
    }),
    shape("M96 304C74 250 108 214 134 160C150 206 190 232 172 304Z", down("#fff6c0", "#ffce5a")),
  ]),
];

// --- The hall of fusion ---

const arch = x => [
  shape(`M${x} 1000V330Q${x} 90 ${x + 110} 60Q${x + 220} 90 ${x + 220} 330V1000Z`, { fill: down("#1c1838", "#2c2450"), edge: "#15112a", thick: 10 }),
  line(x - 34, 0, x - 34, 1100, "#3c3468", 26), line(x - 46, 0, x - 46, 1100, "#5a5090", 6),
];
const hall = [
  box(0, 0, WIDTH, 1600, 0, down("#2a2450", ["#4a3c7c", 50], ["#3a2c60", 72], "#241a3c")),
  many(7, i => arch(30 + i * 300)),
  box(0, 1100, WIDTH, 500, 0, down("#4c3f7e", "#2a1e44")),
  many(12, i => line(972 + (i - 5.5) * 130, 1100, 972 + (i - 5.5) * 420, 1600, "#2a2048", 6, { alpha: 0.7 })),
  disc(560, 840, 760, round(["#ffe8a8", 0, 0.5], ["#e8c07a", 45, 0.2], ["#e8c07a", 100, 0])),
  disc(1550, 980, 560, round(["#c08aff", 0, 0.55], ["#8a54d8", 50, 0.22], ["#8a54d8", 100, 0])),
];
// What one gives flies over to the other.
const stream = [
  ...[[0, 26, 0.3], [22, 14, 0.45], [42, 7, 0.85]].map(([low, thick, alpha]) =>
    shape(`M40 ${330 + low}C300 ${-60 + low} 760 ${-40 + low} 940 ${520 + low}`, { edge: "#ffe08a", thick, alpha, ends: true })),
  many(60, i => {
    const t = i / 59, u = 1 - t, at = (a, b, c, d) => u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
    const look = { fill: ["#ffe08a", "#e0c0ff", "#ffffff"][i % 3], alpha: 0.5 + roll() * 0.5 };
    return disc(at(40, 300, 760, 940) + roll() * 90 - 45, at(360, -30, -10, 550) + roll() * 90 - 45, 5 + roll() * 13, look);
  }),
];

// --- The seer's table ---

const ray = turn => shape(`M972 -40L${972 + Math.tan(turn - 0.06) * 1800} 1760H${972 + Math.tan(turn + 0.06) * 1800}Z`, {
  fill: down(["#b08aff", 0, 0.4], ["#7a4ad8", 100, 0]),
});
const seer = [
  box(0, 0, WIDTH, 1760, 0, down("#1a0f3c", ["#3a2080", 55], "#2a1660")),
  [-0.62, -0.36, -0.13, 0.13, 0.36, 0.62].map(ray),
  stars(60, 1150, "#ffe9a8"),
  disc(972, 900, 900, round(["#b48aff", 0, 0.55], ["#6a3ac0", 50, 0.25], ["#6a3ac0", 100, 0])),
];
const cloth = [
  shape("M0 130Q972 -110 1944 130V620H0Z", { fill: down("#54309c", "#2c1660"), edge: INK, thick: 8 }),
  shape("M0 166Q972 -74 1944 166", { edge: "#e0a848", thick: 12 }),
  shape("M500 620Q560 470 700 440Q972 360 1244 440Q1384 470 1444 620Z", { fill: down("#e0a050", "#8a5420"), edge: INK, thick: 9 }),
];

// --- Books, for shelves ---

const COVERS = ["#8a3a2c", "#3f5f7a", "#5a6a3c", "#a87434", "#5c4070", "#37564c", "#7a5a3a", "#96504a"];
const books = [];
for (let x = 40; x < WIDTH - 70;) {
  const wide = 34 + Math.round(roll() * 44), high = 190 + Math.round(roll() * 130), cover = COVERS[Math.floor(roll() * COVERS.length)];
  const lean = roll() < 0.07 ? -9 : 0, gap = roll() < 0.1 ? 70 : 0;
  books.push(placed(x, 340, [
    box(0, -high, wide, high, 6, { fill: across("#2a160a", [cover, 22], [cover, 70], "#2a160a"), edge: INK, thick: 5 }),
    [0.14, 0.8].map(at => box(4, Math.round(at * high) - high, wide - 8, 10, 0, { fill: "#e0b060", alpha: 0.75 })),
  ], 1, lean));
  x += wide + 3 + gap - lean * 5;
}

// --- The album ---

const album = [
  box(0, 0, 240, 240, 26, { fill: down("#7a2c1c", "#451410"), edge: INK, thick: 8 }),
  box(16, 16, 208, 208, 16, { edge: "#e0a848", thick: 4, alpha: 0.8 }),
  box(34, 34, 172, 176, 8, { fill: "#1a0c04", alpha: 0.4 }),
  box(34, 30, 172, 176, 8, { fill: across("#ecd8aa", ["#f8ecd0", 40], "#ecd8aa"), edge: "#a07c48", thick: 4 }),
];
const free = [
  box(3, 3, 114, 114, 12, { fill: "#120a04", alpha: 0.28 }),
  box(8, 8, 104, 104, 10, { edge: "#c0945c", thick: 4, alpha: 0.5 }),
];

exports.draw = ({ add }) => {
  for (const each of [
    picture("camp", WIDTH, 1620, camp),
    picture("camp_night", WIDTH, 3600, night),
    picture("fire", 300, 390, fire),
    picture("hall", WIDTH, 1600, hall),
    picture("stream", 980, 620, stream),
    picture("seer", WIDTH, 1760, seer),
    picture("cloth", WIDTH, 620, cloth),
    picture("books", WIDTH, 340, [books, box(0, 0, WIDTH, 340, 0, { fill: "#2a160a", alpha: 0.28 })]),
    picture("album", 240, 240, album, 22),
    picture("free", 120, 120, free, 14),
    ...require("./fields.js").pictures,
  ]) add("collect/" + each.name, svgText(each));
};
