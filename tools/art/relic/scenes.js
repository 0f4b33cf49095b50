// What lies behind the relic's pages: the belfry where the bell hangs, and the tree of talents.
const { box, disc, oval, shape, line, down, darker, lighter, picture } = require("../svg.js");

const WIDTH = 1944, HIGH = 2500;
const INK = "#2a160a", WOOD = "#7a4c2c", STONE = "#8d8175";

const hill = (y, rise, colour) => shape(`M0 ${y}Q480 ${y - rise} 972 ${y}T1944 ${y - rise / 2}V${HIGH}H0Z`, colour);

// Courses of stone, without those that the opening cuts away.
function courses() {
  const lines = [];
  for (let row = 0; row < 14; ++row) {
    const y = 130 + row * 170;
    for (const [from, to] of [[0, 110], [1834, WIDTH]]) lines.push(line(from, y, to, y, darker(STONE, 0.3), 5));
    lines.push(line(row % 2 ? 50 : 84, y, row % 2 ? 50 : 84, y + 170, darker(STONE, 0.3), 5));
    lines.push(line(row % 2 ? 1884 : 1860, y, row % 2 ? 1884 : 1860, y + 170, darker(STONE, 0.3), 5));
  }
  return lines;
}

const beam = (y, high) => [
  box(-10, y, WIDTH + 20, high, 0, { fill: down(lighter(WOOD, 0.15), darker(WOOD, 0.3)), edge: INK, thick: 8 }),
  line(0, y + high * 0.35, WIDTH, y + high * 0.3, darker(WOOD, 0.3), 4),
];

// Through its opening one sees the land.
const belfry = picture("belfry", WIDTH, HIGH, [
  shape("M0 0H1944V2500H1826V620Q1800 330 1450 250H494Q144 330 118 620V2500H0Z", {
    fill: down(darker(STONE, 0.25), STONE),
    edge: INK,
    thick: 9,
  }),
  courses(),
  beam(226, 104),
]);

// Five branches, one for each tier; boards hang from them on red ropes.
const TIERS = [360, 740, 1120, 1500, 1880];
const branch = y => [
  shape(`M40 ${y - 150}Q972 ${y + 20} 1904 ${y - 150}Q1400 ${y + 20} 1060 ${y + 10}H884Q540 ${y + 20} 40 ${y - 150}Z`, {
    fill: down(WOOD, darker(WOOD, 0.25)),
    edge: INK,
    thick: 8,
  }),
  ...[40, 685, 1330].flatMap(x =>
    [110, 464].map(at => line(x + at + 18, y - 66, x + at, y + 24, "#c0392b", 9, { ends: true })),
  ),
];
const leaves = [];
for (let i = 0; i < 46; ++i) {
  const turn = i * 2.4, far = Math.sqrt(i / 46);
  leaves.push([972 + Math.cos(turn) * far * 830, 1010 + Math.sin(turn) * far * 900, 250 + (i % 5) * 22]);
}
const tree = picture("tree", WIDTH, HIGH, [
  box(0, 0, WIDTH, HIGH, 0, down(["#82b2cf", 0], ["#fdeab4", 80], ["#fdeab4", 100])),
  hill(2080, 120, "#a9c3cc"),
  hill(2170, 90, "#8fae70"),
  leaves.map(([x, y, size]) => disc(x, y, size, "#46733f")),
  leaves.map(([x, y, size], i) => disc(x - 20, y - 34, size * 0.8, i % 3 ? "#558748" : "#639653")),
  leaves.map(([x, y], i) => oval(x + 30, y - 60, 24, 10, { fill: "#a8cc84", alpha: i % 2 ? 0.7 : 0.3 })),
  shape("M900 300H1044L1070 1500Q1090 2100 1240 2420H704Q854 2100 874 1500Z", {
    fill: down(lighter(WOOD, 0.1), WOOD),
    edge: INK,
    thick: 9,
  }),
  TIERS.map(branch),
]);

module.exports = { pictures: [belfry, tree] };
