// The bloodline trial: a night of its own, and a road of two twisted strands with a lamp for each of its battles.
const { svgText, picture, down, lamp, round, disc, oval, box, shape, line, ray } = require("../svg.js");

const WIDTH = 1944, HIGH = 3600, HORIZON = 1400;

// --- The road upwards: ten steps to a turn, with the lamps at equal distances along it ---
const LAMPS = 26;
const ROAD = { x: 1480, foot: 1300, step: 40, reach: 290 };  // beside the hero of a trial
const WHOLE = { x: 1410, foot: 2310, step: 80, reach: 440 };  // as its end shows it
const turn = at => ((at - 0.2) * Math.PI) / 5;
const spot = (road, at, side = 1) => ({
  x: road.x + side * road.reach * (1 - at / 180) * Math.sin(turn(at)),
  y: road.foot - road.step * at - 0.3 * road.step * side * Math.cos(turn(at)),
});
const lamps = way => {
  const road = Array.from({ length: (LAMPS - 1) * 100 + 1 }, (_, i) => spot(way, i / 100));
  const far = [0];
  road.slice(1).forEach((p, i) => far.push(far[i] + Math.hypot(p.x - road[i].x, p.y - road[i].y)));
  return Array.from({ length: LAMPS }, (_, i) => road[far.findIndex(way => way >= (far.at(-1) * i) / (LAMPS - 1))]);
};

const strand = (road, side) =>
  "M" + Array.from({ length: LAMPS * 4 - 3 }, (_, i) => spot(road, i / 4, side)).map(p => `${p.x.toFixed(1)} ${p.y.toFixed(1)}`).join("L");
const rungs = road => Array.from({ length: LAMPS * 2 - 1 }, (_, i) => {
  const from = spot(road, i / 2), to = spot(road, i / 2, -1);
  return line(from.x, from.y, to.x, to.y, "#b58ac8", 6, { alpha: 0.25 });
});
const strands = road => [
  rungs(road),
  [-1, 1].map(side => [
    shape(strand(road, side), { edge: "#1c0e2c", thick: 34, ends: true }),
    shape(strand(road, side), { edge: side > 0 ? "#9a6cae" : "#5c3a74", thick: 20, ends: true }),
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
const ridge = (y, rise, colour, count, horizon = HORIZON) => {
  const tops = Array.from({ length: count }, (_, i) => `L${((i + 0.5) * WIDTH) / count} ${y - rise * (0.5 + roll() / 2)}L${((i + 1) * WIDTH) / count} ${y - rise * 0.15 * roll()}`);
  return shape(`M0 ${y}${tops.join("")}V${horizon}H0Z`, colour);
};
const tree = (x, high, horizon = HORIZON) => {
  const top = horizon - high;
  return shape(
    `M${x} ${horizon}L${x} ${top}M${x} ${top + high * 0.4}l${-high * 0.28} ${-high * 0.3}M${x} ${top + high * 0.5}l${high * 0.3} ${-high * 0.34}` +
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

// --- It dawns ---
const DAWN = 2250;
const dawn = [
  box(0, 0, WIDTH, DAWN, 0, down("#2c1f4c", "#54306a", "#8c4468", ["#d87a58", 82], "#f0b060")),
  stars.slice(0, 50),
  oval(420, 1750, 1100, 900, { fill: round(["#ffd890", 0, 0.7], ["#f0a060", 50, 0.3], ["#d87a58", 100, 0]) }),
  ridge(2060, 300, "#8a4a62", 6, DAWN),
  ridge(2180, 130, "#6a3a56", 10, DAWN),
  Array.from({ length: 34 }, (_, i) => tree(i * 60 + roll() * 34, 90 + roll() * 90, DAWN)),
  box(0, DAWN, WIDTH, HIGH - DAWN, 0, down("#5c3050", "#3a1c40", "#281432")),
  line(0, DAWN, WIDTH, DAWN, "#2c1230", 10),
];

const pictures = [
  picture("night", WIDTH, HIGH, night),
  picture("dawn", WIDTH, HIGH, dawn),
  picture("strands", WIDTH, HORIZON, strands(ROAD)),
  picture("strands_whole", WIDTH, DAWN + 150, strands(WHOLE)),
  picture("lamp", 86, 86, light(lamp("#d8c4e8", "#8a6aa4"), "#f0e4ff")),
  picture("lamp_won", 86, 86, light(lamp("#ffe9a8", "#f0a83c"), "#fff6d8")),
  picture("beam", 640, 1240, ray([320, 0, 130], [320, 1240, 320], ["#ffd9a8", 0, 0.15], ["#ffc890", 100, 0.5])),
];

exports.draw = ({ add, addTable }) => {
  for (const each of pictures) add("xuemai/" + each.name, svgText(each));
  const whole = lamps(WHOLE);
  addTable("lamps", ["number", "x", "y", "wholeX", "wholeY"],
    lamps(ROAD).map((p, i) => [i + 1, p.x, p.y, whole[i].x, whole[i].y].map(Math.round)));
};
