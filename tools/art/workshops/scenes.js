// Where a workshop is no bench: the furnace, the night behind the magic box, the book of recipes in its church.
const { down, across, round, darker, lighter, box, disc, line, oval, shape, placed, picture } = require("../svg.js");
const { SHADOW, BRASS } = require("../widgets/papers.js");
const { INK } = require("./lying.js");

const WIDTH = 1944;
let seed = 11;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);

const bricks = (width, height, colour) => [
  box(0, 0, width, height, 0, colour),
  Array.from({ length: Math.ceil(height / 96) }, (_, row) => [
    line(0, row * 96, width, row * 96, darker(colour, 0.4), 5, { alpha: 0.5 }),
    line(0, row * 96 + 5, width, row * 96 + 5, lighter(colour, 0.3), 3, { alpha: 0.4 }),
    Array.from({ length: Math.ceil(width / 216) }, (_, i) =>
      line(i * 216 + (row % 2) * 108, row * 96, i * 216 + (row % 2) * 108, row * 96 + 96, darker(colour, 0.4), 5, { alpha: 0.5 })),
  ]),
];
const pillar = (x, height, colour) =>
  box(x, 0, 96, height, 0, { fill: across(darker(colour, 0.2), lighter(colour, 0.15), darker(colour, 0.3)), edge: darker(colour, 0.5), thick: 5 });

// --- The furnace: stones around an ellipse, jambs below it, fire in between ---

const HIGH = 1800, ARCH = { x: 972, y: 820, out: [836, 564], inner: [661, 350] };
const on = ([rx, ry], turn) => `${Math.round(ARCH.x - rx * Math.cos(turn))} ${Math.round(ARCH.y - ry * Math.sin(turn))}`;
const half = ([rx, ry], foot) => `M${ARCH.x - rx} ${foot}V${ARCH.y}A${rx} ${ry} 0 0 1 ${ARCH.x + rx} ${ARCH.y}V${foot}Z`;
const stone = i => ({ fill: down(["#b0a89c", "#a0988c", "#958d82"][i % 3], ["#8f877b", "#857d72", "#7a7268"][i % 3]), edge: INK, thick: 6, ends: true });
const stones = Array.from({ length: 13 }, (_, i) => {
  const from = (i + 0.06) * Math.PI / 13, to = (i + 0.94) * Math.PI / 13;
  const inner = ARCH.inner.map(r => r + 22), out = ARCH.out.map(r => r - 22);
  return shape(`M${on(inner, from)}L${on(out, from)}L${on(out, (from + to) / 2)}L${on(out, to)}L${on(inner, to)}Z`, stone(i * 2));
});
const jambs = [158, 1655].map((x, side) =>
  Array.from({ length: 7 }, (_, i) => box(x, ARCH.y + 10 + i * 142, 132, 132, 10, stone(i + side))));
const tongue = (x, wide, high, look) => shape(
  `M${x - wide / 2} 1700C${x - wide * 0.7} ${1700 - high * 0.4} ${x - wide * 0.1} ${1700 - high * 0.5} ${x - wide * 0.06} ${1700 - high}` +
  `C${x + wide * 0.3} ${1700 - high * 0.7} ${x + wide * 0.7} ${1700 - high * 0.4} ${x + wide / 2} 1700Z`, look);
const FLAMES = [[480, 600], [670, 800], [870, 960], [1090, 880], [1290, 760], [1460, 560]];
const flames = [[1, down("#ff9a2a", "#e8501c")], [0.66, down("#ffd04a", "#ff8a24")], [0.34, down("#fffbe0", "#ffe070")]].map(([size, look]) =>
  FLAMES.map(([x, high]) => tongue(x, 330 * size, high * size, look)));
const coals = Array.from({ length: 16 }, (_, i) => {
  const x = 380 + i * 79, size = 46 + roll() * 20;
  return oval(x, 1694 - size * 0.8, size, size * 0.8, { fill: down(i % 3 ? "#7a2a14" : "#e8682a", "#2a120c"), edge: INK, thick: 8 });
});
const furnace = [
  bricks(WIDTH, HIGH, "#6f6862"),
  [262, 1586].map(x => pillar(x, HIGH, "#7a736c")),
  box(0, 0, WIDTH, HIGH, 0, down(["#1d1208", 0, 0.35], ["#1d1208", 40, 0.1], ["#1d1208", 100, 0.65])),
  shape(half(ARCH.out, HIGH), { fill: "#5a534b", edge: INK, thick: 12 }),
  shape(half(ARCH.inner, 1700), { fill: down("#5a0f08", ["#a82a10", 30], ["#f07a1c", 62], ["#ffb03a", 82], "#ff8a24"), edge: INK, thick: 14 }),
  oval(972, 1330, 640, 350, round(["#fff0a0", 0, 0.85], ["#ffc04a", 45, 0.4], ["#ff9a2a", 100, 0])),
  flames, coals, stones, jambs,
  shape(half(ARCH.inner, 1700), { edge: INK, thick: 14 }),
];

// --- The night behind the magic box ---

const night = [
  box(0, 0, WIDTH, HIGH, 0, down("#1e1440", ["#4a3088", 45], "#2e1c58")),
  disc(972, 620, 900, round(["#a88ad8", 0, 0.6], ["#7a58b8", 50, 0.3], ["#5a3a98", 100, 0])),
  Array.from({ length: 80 }, () => disc(roll() * WIDTH, roll() * 1100, 2 + roll() * 4, { fill: "#f4e8ff", alpha: 0.3 + roll() * 0.6 })),
];

// --- The church, and the open book that lies in front of it ---

const glass = (colours, x) => {
  const way = "M10 610V170A140 160 0 0 1 290 170V610Z";
  return placed(x, 90, [
    placed(0, 8, shape(way, { fill: "#4a4540", edge: "#4a4540", thick: 34 })),
    shape(way, { fill: down(...colours), edge: INK, thick: 12 }),
    disc(150, 170, 56, { fill: "#fff0a0", edge: INK, thick: 7 }),
    [80, 150, 220].map(each => line(each, each === 150 ? 226 : 40, each, 606, INK, 6)),
    [250, 370, 490].map(y => line(10, y, 290, y, INK, 6)),
  ]);
};
const church = [
  bricks(WIDTH, 540, "#a8a298"),
  box(0, 540, WIDTH, 300, 0, down("#8f887c", "#7a7266")),
  Array.from({ length: 17 }, (_, i) => line(972 + (i - 8) * 110, 540, 972 + (i - 8) * 260, 840, "#5a5248", 4, { alpha: 0.5 })),
  [330, 1518].map(x => pillar(x, 540, "#b0aa9e")),
  [0, 1, 2, 3, 4, 5].map(i => [[290, 1260 - i * 70, 420], [1654, 684 + i * 70, 1524]].map(([pane, far, near]) =>
    shape(`M${pane} ${170 + i * 40}L${far} 840H${near}L${pane} 600Z`, down(["#fff3c0", 0, 0.1], ["#fff3c0", 100, 0])))),
  glass(["#f0b03a", "#c8402c", "#8a3c78", "#3a78b4"], 0),
  glass(["#4f9a4a", "#f0c04a", "#c8602c", "#7a4aa8"], 1644),
  box(0, 0, WIDTH, 200, 0, down(["#1d1208", 0, 0.45], ["#1d1208", 100, 0])),
];

const BOOK = 2080, page = "M972 62Q620 4 44 40V1986Q620 1950 972 2020Z";
const leaf = [
  shape(page, { fill: across("#fffaea", ["#fdf3d8", 70], ["#f0ddb0", 92], "#c9a86a"), edge: "#8a6238", thick: 4 }),
  [14, 26, 38].map(y => shape(`M44 ${1986 + y}Q620 ${1950 + y} 972 ${2020 + y * 0.7}`, { edge: "#a5814c", thick: 5 })),
];
const book = [
  box(8, 16, 1928, 2056, 34, { fill: SHADOW, alpha: 0.5 }),
  box(8, 4, 1928, 2056, 34, { fill: down("#a83c30", "#6b1f1a"), edge: "#2a0c08", thick: 8 }),
  box(22, 18, 1900, 2028, 24, { edge: BRASS, thick: 5, alpha: 0.7 }),
  leaf, placed(WIDTH, 0, leaf, [-1, 1]),
  line(972, 62, 972, 2046, "#a5814c", 5),
];

module.exports = {
  pictures: [
    picture("furnace", WIDTH, HIGH, furnace),
    picture("night", WIDTH, HIGH, night),
    picture("church", WIDTH, 840, church),
    picture("book", WIDTH, BOOK, book),
  ],
};
