// The roof over a building cut open, as its people builds it: white, to be tinted in the house's colour. The title hangs
// before its middle, from 116 to 306.
const { disc, line, shape, down } = require("../../svg.js");
const { peoples } = require("../peoples.js");
const { INK, lines } = require("../build.js");

const WIDE = 1944,
  EAVES = 450,
  MIDDLE = WIDE / 2;

const whole = (way, tone = "#ffffff") => shape(way, { fill: down(tone, "#c4c4c4"), edge: INK, thick: 8 });
const seams = (ways, alpha = 0.45, thick = 6) => lines(ways, "#3a3a3a", thick, alpha);
const bright = (ways, thick = 10) => lines(ways, "#ffffff", thick, 0.9);
const eaves = line(8, EAVES + 2, WIDE - 8, EAVES + 2, "#6a6a6a", 18, { ends: true });
// The same on both sides of the middle: draw(x) gives a place's x from its distance to the middle.
const sides = draw => [-1, 1].map(side => draw(away => Math.round(MIDDLE + side * away)));
const steps = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));

const rows = steps(5, i => {
  const y = Math.round(40 + (410 * (i + 1)) / 6),
    from = 214 - (206 * (i + 1)) / 6,
    gap = (WIDE - 2 * from) / (27 + i);
  const joints = steps(26 + i, k => `M${Math.round(from + gap * (k + (i % 2 ? 0.5 : 1)))} ${y}v60`);
  return `M${Math.round(from)} ${y}H${Math.round(WIDE - from)}${joints.join("")}`;
});
const shingled = [
  whole("M8 450L214 40H1730L1936 450Z"),
  seams(rows),
  line(196, 40, 1748, 40, "#ffffff", 22, { ends: true }),
  eaves,
];

// Between two stairs of stone
const stepped = [
  shingled,
  sides(x =>
    steps(5, i =>
      whole(`M${x(772 + i * 42)} ${20 + i * 86}H${x(860 + i * 26)}V${116 + i * 86}H${x(772 + i * 42)}Z`, "#d8d8d8"),
    ),
  ),
];

const curved = [
  whole(
    "M4 384Q70 400 130 330Q210 230 250 60H1694Q1734 230 1814 330Q1874 400 1940 384Q1930 470 1850 458H94Q14 470 4 384Z",
  ),
  seams(
    steps(23, i => `M${Math.round(280 + i * 63)} 70Q${Math.round(200 + i * 70)} 320 ${Math.round(110 + i * 78.4)} 446`),
  ),
  whole("M206 10Q250 44 320 44H1624Q1694 44 1738 10L1716 88H228Z", "#d0d0d0"),
];

const leafed = [
  whole("M4 372Q420 400 720 170Q860 40 972 6Q1084 40 1224 170Q1524 400 1940 372Q1900 462 1760 456H184Q44 462 4 372Z"),
  bright(
    sides(x =>
      steps(4, i => `M${x(30 + i * 60)} ${60 + i * 62}Q${x(180 + i * 130)} ${300 + i * 22} ${x(260 + i * 190)} 440`),
    ).flat(),
    8,
  ),
];

const hided = [
  whole(
    "M6 452Q150 260 210 70Q600 150 972 96Q1344 150 1734 70Q1794 260 1938 452L1800 424L1660 456L1500 426L1330 456L1150 428" +
      "L972 456L794 428L614 456L444 426L284 456L144 424Z",
  ),
  bright(sides(x => steps(6, i => `M${x(500 - i * 4)} ${150 + i * 42}h34`)).flat()),
  seams(
    sides(x => `M${x(516)} 130Q${x(500)} 280 ${x(540)} 430`),
    0.6,
  ),
  sides(x => whole(`M${x(700)} 96Q${x(860)} 90 ${x(870)} -60Q${x(930)} 90 ${x(790)} 150Z`)),
];

const thatched = [
  whole(
    `M4 404Q110 130 520 40Q972 -20 1424 40Q1834 130 1940 404${steps(24, i => `L${1940 - (i + 1) * 80.6} ${i % 2 ? 404 : 458}`).join("")}Z`,
  ),
  seams(
    sides(x =>
      steps(6, i => `M${x(60 + i * 70)} ${34 + i * 5}Q${x(130 + i * 120)} ${150 + i * 12} ${x(150 + i * 150)} 400`),
    ).flat(),
  ),
  sides(x => [
    whole(`M${x(560)} 150H${x(700)}L${x(684)} 280L${x(630)} 340L${x(576)} 280Z`),
    sides(y => disc(x(630) + (y(28) - MIDDLE), 206, 15, "#3a3a3a")),
    seams([`M${x(604)} 268H${x(656)}`], 0.9, 12),
  ]),
];

const crooked = [
  whole("M8 450L190 88L330 40L700 66L1130 24L1600 74L1716 30L1936 450Z"),
  seams(rows),
  shape("M330 208l96 -8l14 62l-104 8ZM1500 276l70 10l-6 56l-74 -8Z", "#2c2634"),
  lines(["M316 250L452 226M1480 316L1590 300"], "#8a8078", 26),
  eaves,
];

const tented = [
  seams(sides(x => [`M${x(700)} 130L${x(780)} 2`, `M${x(780)} 130L${x(700)} 2`]).flat(), 1, 20),
  whole("M8 454L226 66Q972 130 1718 66L1936 454Z"),
  bright([`M96 350${steps(22, i => `l80 ${i % 2 ? 44 : -44}`).join("")}`], 20),
  seams(["M60 412H1884"], 0.6, 14),
];

const corrugated = [
  whole("M8 452L90 214L1840 26L1936 452Z"),
  seams(steps(23, i => `M${Math.round(130 + i * 74)} ${Math.round(222 - i * 8)}L${Math.round(64 + i * 80)} 440`)),
  whole("M210 292L420 268L428 392L212 402ZM1500 140L1690 120L1706 260L1508 272Z", "#e0e0e0"),
  steps(8, i =>
    disc([228, 404, 410, 230, 1518, 1674, 1688, 1524][i], [306, 286, 376, 386, 156, 138, 246, 256][i], 7, "#3a3a3a"),
  ),
  eaves,
];

const domed = [
  sides(x => [
    whole(`M${x(520)} 170C${x(480)} 30 ${x(620)} 0 ${x(680)} -80C${x(740)} 0 ${x(880)} 30 ${x(840)} 170Z`),
    bright([`M${x(680)} -50Q${x(610)} 50 ${x(610)} 160`, `M${x(680)} -50Q${x(750)} 50 ${x(750)} 160`], 7),
  ]),
  whole(`M20 452V150${steps(14, () => "h68v30h68v-30").join("")}V452Z`, "#f0f0f0"),
  seams(["M30 240H1914M30 320H560M1380 320H1914M30 396H1914"], 0.4, 9),
  eaves,
];

const hulled = [
  whole("M6 452Q60 90 420 40H1500Q1880 90 1940 452Z"),
  seams(steps(4, i => `M${210 - i * 50} ${150 + i * 74}Q972 ${96 + i * 74} ${1734 + i * 50} ${150 + i * 74}`)),
  whole("M520 8H1424L1460 56H484Z", "#c8c8c8"),
  sides(x => disc(x(640), 268, 44, { fill: "#ffe9a8", edge: INK, thick: 12 })),
  eaves,
];

const roofs = {
  boat: hulled,
  tea: curved,
  dwarf: stepped,
  snow: stepped,
  copper: stepped,
  elf: leafed,
  orc: hided,
  troll: thatched,
  undead: crooked,
  tauren: tented,
  goblin: corrugated,
  desert: domed,
};

module.exports = Object.fromEntries(
  Object.keys(peoples).map(people => [`roof_${people}`, [WIDE, 480, roofs[people] ?? shingled]]),
);
