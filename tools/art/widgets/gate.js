// The way into a dungeon: a gate that is open in the picture, the stairs up to it, and a dial that tells how strong they
// are who wait behind it.
const { lighter, darker, down, lamp, box, disc, line, shape, placed, picture } = require("../svg.js");

const WIDTH = 1944, MIDDLE = WIDTH / 2, EDGE = "#131a18", STONE = "#7d9086";
const both = draw => [draw(1), draw(-1)];  // left and right of the middle

// --- The gate ---

const HIGH = 1500, REACH = 690, SPRING = 930, RIM = 140, OUTER = REACH + RIM;  // half the opening; where its arch begins
const arch = (radius, sweep) => `A${radius} ${radius} 0 0 ${sweep} `;

const wall = shape(
  `M0 0H${WIDTH}V${HIGH}H${MIDDLE + REACH}V${SPRING}${arch(REACH, 0)}${MIDDLE - REACH} ${SPRING}V${HIGH}H0Z`,
  down("#4c5c55", "#37443f", "#2a3531"));

const COURSE = 124;
const courses = Array.from({ length: 12 }, (_, row) => {
  const y = 20 + row * COURSE, above = Math.max(0, SPRING - y);
  const gap = above < OUTER ? Math.sqrt(OUTER * OUTER - above * above) : 0;
  const joint = { alpha: 0.4 };
  return both(side => [
    line(MIDDLE - side * gap, y, MIDDLE - side * MIDDLE, y, EDGE, 4, joint),
    [930, 760, 590, 420].filter(x => x - row % 2 * 85 > gap + 20).map(x => {
      const at = MIDDLE - side * (x - row % 2 * 85);
      return line(at, y, at, y + COURSE, EDGE, 4, joint);
    }),
  ]);
});

const BLOCK = (HIGH - SPRING) / 4, WEDGES = 13;
const hewn = i => ({ fill: [STONE, lighter(STONE, 0.1), darker(STONE, 0.1)][i % 3], edge: EDGE, thick: 7 });
const on = (radius, i) => {
  const angle = Math.PI * i / WEDGES;
  return `${MIDDLE - radius * Math.cos(angle)} ${SPRING - radius * Math.sin(angle)}`;
};
const rim = [
  Array.from({ length: WEDGES }, (_, i) => shape(
    `M${on(REACH, i)}L${on(OUTER, i)}${arch(OUTER, 1)}${on(OUTER, i + 1)}L${on(REACH, i + 1)}${arch(REACH, 0)}${on(REACH, i)}Z`,
    hewn(i))),
  [0, 1, 2, 3].map(i =>
    [MIDDLE - OUTER, MIDDLE + REACH].map(x => box(x, SPRING + i * BLOCK, RIM, BLOCK, 0, hewn(i + 1)))),
];

const leaf = shape("M0 0C28 18 32 54 0 92C-32 54 -28 18 0 0Z", { fill: down("#8cc25a", "#4c8a34"), edge: "#1d3416", thick: 5 });
const vine = (x, length) => [
  line(x, 0, x, length, "#2c4a20", 7),
  Array.from({ length: Math.floor(length / 90) }, (_, i) =>
    [placed(x, 10 + i * 90, leaf, 1, 50), placed(x, 50 + i * 90, leaf, 1, -46)]),
  placed(x, length - 8, leaf),
];
const vines = [[46, 700], [150, 440], [262, 290], [372, 150]].map(([x, length]) =>
  [vine(x, length), vine(WIDTH - x, length * 0.9)]);

// --- The stairs: six steps, the lowest the widest ---

const STEPS = 6, RISE = 216, TREAD = 34;
const stairs = [
  box(0, 0, WIDTH, STEPS * RISE, 0, down("#1b2422", "#0e1413")),
  Array.from({ length: STEPS }, (_, i) => {
    const y = i * RISE, half = 728 + i * 44;
    return [
      shape(`M${MIDDLE - half + 30} ${y}H${MIDDLE + half - 30}L${MIDDLE + half} ${y + TREAD}H${MIDDLE - half}Z`,
        { fill: "#93a69b", edge: EDGE, thick: 5 }),
      box(MIDDLE - half, y + TREAD, 2 * half, RISE - TREAD, 0, { fill: down("#51625a", "#3c4a44"), edge: EDGE, thick: 5 }),
    ];
  }),
];

// --- The dial: far too weak, weak, even, strong, far too strong. Its needle points up. ---

const FIELDS = ["#b9b3a2", "#c3d38a", "#3c9a3c", "#f0b070", "#e88a78"], SPREAD = 36;  // degrees each
const dial = [
  disc(220, 228, 214, { fill: "#160e08", alpha: 0.35 }),
  disc(220, 220, 212, { fill: down("#e8b870", "#8a5a2c"), edge: "#3a2110", thick: 7 }),
  disc(220, 220, 182, { fill: lamp("#fffaea", "#f0dfb8"), edge: "#5a3820", thick: 5 }),
  FIELDS.map((fill, i) => {
    const [from, to] = [i, i + 1].map(end => (end * SPREAD - 180) * Math.PI / 180);
    const place = (radius, angle) => `${220 + radius * Math.cos(angle)} ${220 + radius * Math.sin(angle)}`;
    return shape(`M${place(108, from)}L${place(168, from)}A168 168 0 0 1 ${place(168, to)}L${place(108, to)}A108 108 0 0 0 ${place(108, from)}Z`,
      { fill, edge: "#fffaea", thick: 6 });
  }),
];
const needle = shape("M220 56L238 118H202Z", { fill: "#3a2110", edge: "#fffaea", thick: 4 });

module.exports = {
  title: "A dungeon's gate",
  pictures: [
    picture("gate", WIDTH, HIGH, [wall, courses, rim, vines]),
    picture("stairs", WIDTH, STEPS * RISE, stairs),
    picture("dial", 440, 450, dial),
    picture("needle", 440, 440, needle),
  ],
};
