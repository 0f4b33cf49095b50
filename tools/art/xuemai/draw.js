// The bloodline trial: a night of its own, and a road of two twisted strands with a lamp for each of its battles.
const { svgText, picture, down, lamp, round, disc, oval, box, shape, line } = require("../svg.js");

const WIDTH = 1944, HIGH = 3600, HORIZON = 1400;

// --- The road upwards: ten steps to a turn, with the lamps at equal distances along it ---
const LAMPS = 26, ROAD = { x: 1480, foot: 1300, step: 40, reach: 290 };
const turn = at => ((at - 0.2) * Math.PI) / 5;
const spot = (at, side = 1) => ({
  x: ROAD.x + side * ROAD.reach * (1 - at / 180) * Math.sin(turn(at)),
  y: ROAD.foot - ROAD.step * at - 12 * side * Math.cos(turn(at)),
});
const lamps = () => {
  const road = Array.from({ length: (LAMPS - 1) * 100 + 1 }, (_, i) => spot(i / 100));
  const far = [0];
  road.slice(1).forEach((p, i) => far.push(far[i] + Math.hypot(p.x - road[i].x, p.y - road[i].y)));
  return Array.from({ length: LAMPS }, (_, i) => road[far.findIndex(way => way >= (far.at(-1) * i) / (LAMPS - 1))]);
};

const strand = side =>
  "M" + Array.from({ length: LAMPS * 4 - 3 }, (_, i) => spot(i / 4, side)).map(p => `${p.x.toFixed(1)} ${p.y.toFixed(1)}`).join("L");
const rungs = Array.from({ length: LAMPS * 2 - 1 }, (_, i) => {
  const from = spot(i / 2), to = spot(i / 2, -1);
  return line(from.x, from.y, to.x, to.y, "#b58ac8", 6, { alpha: 0.25 });
});
const strands = [
  rungs,
  [-1, 1].map(side => [
    shape(strand(side), { edge: "#1c0e2c", thick: 34, ends: true }),
    shape(strand(side), { edge: side > 0 ? "#9a6cae" : "#5c3a74", thick: 20, ends: true }),
  ]),
];

const light = (ground, rim) => [
  disc(43, 43, 40, { fill: ground, edge: "#1c0e2c", thick: 6 }),
  disc(43, 43, 33, { edge: rim, thick: 4, alpha: 0.8 }),
];

// --- The night ---
let seed = 7;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);
const stars = Array.from({ length: 130 }, () =>
  disc(roll() * WIDTH, roll() * 900, 1.5 + roll() * 3.5, { fill: "#ffe9ff", alpha: 0.25 + roll() * 0.6 }));
const ridge = (y, rise, colour, count) => {
  const tops = Array.from({ length: count }, (_, i) => `L${((i + 0.5) * WIDTH) / count} ${y - rise * (0.5 + roll() / 2)}L${((i + 1) * WIDTH) / count} ${y - rise * 0.15 * roll()}`);
  return shape(`M0 ${y}${tops.join("")}V${HORIZON}H0Z`, colour);
};
const tree = (x, high) => {
  const top = HORIZON - high;
  return shape(
    `M${x} ${HORIZON}L${x} ${top}M${x} ${top + high * 0.4}l${-high * 0.28} ${-high * 0.3}M${x} ${top + high * 0.5}l${high * 0.3} ${-high * 0.34}` +
      `M${x - high * 0.14} ${top + high * 0.25}l${-high * 0.02} ${-high * 0.22}M${x + high * 0.15} ${top + high * 0.33}l${high * 0.02} ${-high * 0.24}`,
    { edge: "#2c1230", thick: 9, ends: true },
  );
};
const night = [
  box(0, 0, WIDTH, HIGH, 0, down("#120a26", "#120a26")),
  box(0, 0, WIDTH, HORIZON, 0, down("#120a26", "#331650", "#6a2050", "#a04848")),
  stars,
  oval(540, 900, 900, 800, { fill: round(["#e08a54", 0, 0.5], ["#a03c50", 50, 0.2], ["#6a2050", 100, 0]) }),
  ridge(1240, 330, "#4a2458", 5),
  ridge(1330, 150, "#3a1a48", 9),
  Array.from({ length: 34 }, (_, i) => tree(i * 60 + roll() * 34, 90 + roll() * 90)),
  box(0, HORIZON, WIDTH, HIGH - HORIZON, 0, down("#451f46", "#2c1236", "#120a26")),
  line(0, HORIZON, WIDTH, HORIZON, "#1c0e2c", 10),
];

const pictures = [
  picture("night", WIDTH, HIGH, night),
  picture("strands", WIDTH, HORIZON, strands),
  picture("lamp", 86, 86, light(lamp("#d8c4e8", "#8a6aa4"), "#f0e4ff")),
  picture("lamp_won", 86, 86, light(lamp("#ffe9a8", "#f0a83c"), "#fff6d8")),
  picture("beam", 640, 1240, shape("M190 0H450L640 1240H0Z", { fill: down(["#ffd9a8", 0, 0.1], ["#ffc890", 100, 0.4]) })),
];

exports.draw = ({ add, addTable }) => {
  for (const each of pictures) add("xuemai/" + each.name, svgText(each));
  addTable("lamps", ["number", "x", "y"], lamps().map((p, i) => [i + 1, p.x, p.y].map(Math.round)));
};
