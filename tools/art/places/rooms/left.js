// What stands at a hall's left wall: 560 × 940, its foot 20 above the picture's lower edge.
const { box, disc, oval, shape, placed, down } = require("../../svg.js");
const { chance } = require("../land.js");
const { points } = require("../plants.js");
const { WOOD, GOLD, solid, rounded, poly, bar, rod, lines, glow } = require("../build.js");
const { thing } = require("../../things/painted.js");
const { LINE, candle, glass } = require("./common.js");

// A fire over its embers, 300 wide and 236 high
const TONGUES =
  "M-150 0C-172 -50 -140 -80 -132 -124C-112 -104 -104 -84 -98 -66C-96 -120 -66 -140 -70 -194C-40 -164 -30 -130 -26 -100" +
  "C-16 -150 14 -180 2 -236C46 -200 60 -150 54 -104C66 -122 72 -140 70 -170C102 -134 106 -100 98 -68C112 -82 120 -96 120 -116" +
  "C148 -80 168 -46 150 0Z";
const blaze = (x, y, size) =>
  placed(x, y, [
    shape(TONGUES, { fill: down("#ff9a34", "#e2481c"), edge: LINE, thick: 10, ends: true, relief: 16 }),
    placed(4, 0, shape(TONGUES, down("#ffe07a", "#ffae34")), [0.74, 0.7]),
    placed(-2, 0, shape(TONGUES, down("#fffce8", "#ffe890")), [0.46, 0.42]),
    [-128, -76, -20, 38, 92, 136].map((at, i) => [
      disc(at, 2, 30 - (i % 3) * 4, { fill: down("#6a3226", "#2a1614"), edge: LINE, thick: 8, relief: 10 }),
      lines([`M${at - 14} ${-4 + (i % 2) * 6}l12 8l14 -8`], "#ff8a30", 5),
    ]),
  ], size);

const bricks = (x, wide, high) => {
  const all = [];
  for (let y = 78; y < high; y += 78) {
    all.push(`M${x} ${-y}h${wide}`);
    for (let at = x + 50 + (y % 4) * 24; at < x + wide; at += 100) all.push(`M${at} ${-y}v78`);
  }
  return lines(all, "#5a5048", 5, 0.6);
};

// --- Left: 560 × 940 ---
const hearth = [
  glow(0, -250, 270, "#ff9a3a", 0.5),
  bar(-200, -880, 400, 880, "#948a82"),
  bricks(-198, 396, 880),
  shape("M-144 0V-230a144 130 0 0 1 288 0V0Z", { fill: "#1d0f08", edge: "#5a5048", thick: 18 }),
  glow(0, -130, 150, "#ff9a3a", 0.8),
  blaze(0, -26, 0.8),
  bar(-240, -430, 480, 44, "#8a5f3c", 8),
  candle(-190, -430),
  candle(190, -430),
];

const forge = [
  glow(0, -260, 280, "#ff7a2a", 0.5),
  bar(-110, -880, 220, 440, "#7a706a"),
  poly(points("-230,-420 -110,-560 110,-560 230,-420"), "#8a8078", 6),
  bar(-230, -180, 460, 180, "#8a8078"),
  bricks(-228, 456, 170),
  box(-200, -420, 400, 240, 0, "#2a1a14"),
  glow(0, -250, 190, "#ff8a30", 0.8),
  blaze(0, -204, 0.86),
];

const shrine = [
  glow(0, -430, 280, "#ffe9a0", 0.6),
  bar(-210, -60, 420, 60, "#b4aea4"),
  bar(-170, -240, 340, 180, "#c8c2b6"),
  glass(150, -256, -560, 190),
  candle(-130, -240),
  candle(0, -240),
  candle(130, -240),
];

const books = (() => {
  const next = chance(7),
    rows = [0, 1, 2, 3, 4, 5].map(row => {
      const all = [];
      for (let x = -196; x < 170;) {
        const wide = 18 + next() * 20,
          high = 84 + next() * 30;
        all.push(
          box(
            x,
            -24 - row * 142 - high,
            wide,
            high,
            2,
            solid(["#a8483a", "#4a7a8a", "#c8943a", "#6a8a4a", "#7a5a8a", "#8a6a4a"][Math.floor(next() * 6)], 3),
          ),
        );
        x += wide + 3;
      }
      return [all, bar(-216, -24 - row * 142, 432, 18, "#8a5f3c")];
    });
  return [bar(-230, -890, 460, 890, "#6a4426", 6, 6), box(-206, -866, 412, 850, 0, "#3a2413"), rows];
})();

const strongroom = [
  bar(-230, -760, 460, 760, "#7a7674", 8, 6),
  disc(0, -380, 196, solid("#8a94a0", 8)),
  disc(0, -380, 160, solid("#a8b2bc", 5)),
  lines(
    [0, 60, 120].map(a => {
      const x = Math.round(Math.cos((a * Math.PI) / 180) * 104),
        y = Math.round(Math.sin((a * Math.PI) / 180) * 104);
      return `M${-x} ${-380 - y}L${x} ${-380 + y}`;
    }),
    "#b98a34",
    18,
  ),
  disc(0, -380, 40, solid(GOLD, 5)),
  points("-190,-720 190,-720 -190,-40 190,-40").map(([x, y]) => disc(x, y, 15, solid("#b8b2aa", 3))),
  points("-120,0 -60,0 -90,-34").map(([x, y]) => [0, 1, 2].map(i => oval(x, y - 8 - i * 11, 32, 10, solid(GOLD, 3)))),
];

const SHIELD = "M-100 -640H100V-440Q100 -330 0 -270Q-100 -330 -100 -440Z";
const arms = [
  bar(-230, -800, 460, 30, WOOD),
  bar(-230, -230, 460, 30, WOOD),
  [-210, 210].map(x => rod(x, 0, x, -820, 20)),
  [-150, 150].map(x => placed(x, -505, thing("two-handed-sword", 400, "steel", 0.7), 1, 45)),
  shape(SHIELD, { edge: LINE, thick: 30 }),
  shape(SHIELD, { fill: down("#c8503c", "#8a2c24"), edge: GOLD, thick: 12 }),
  shape("M0 -580L20 -522H78L31 -487L48 -430L0 -464L-48 -430L-31 -487L-78 -522H-20Z", { ...solid(GOLD, 7), edge: LINE }),
];

const barrel = (x, y, size) =>
  placed(
    x,
    y,
    [
      shape("M-84 0C-118 -80 -118 -160 -84 -240H84C118 -160 118 -80 84 0Z", rounded("#a8703f", 5)),
      lines(["M-100 -60Q0 -36 100 -60M-100 -180Q0 -156 100 -180"], "#4a4640", 15),
      oval(0, -240, 84, 20, solid("#c08a54")),
    ],
    size,
  );

const stores = [
  barrel(-120, -240, 0.9),
  barrel(-140, 0, 1),
  barrel(90, 0, 1.05),
  shape("M40 -250Q20 -400 90 -420L70 -460H150L130 -420Q200 -400 180 -250Z", solid("#d8bc88", 5)),
  lines(["M78 -420H142"], "#8a5a2c", 10),
];

const still = [
  bar(-220, -250, 440, 30, WOOD, 4, 5),
  [-190, 190].map(x => rod(x, 0, x, -230, 18)),
  shape("M-150 -250Q-210 -330 -150 -410L-120 -440V-540H-60V-440L-30 -410Q30 -330 -30 -250Z", {
    fill: down(["#e8f8f0", 0, 0.85], ["#78d078", 60, 0.95], ["#3f9a5a", 100, 0.95]),
    edge: LINE,
    thick: 10,
  }),
  shape("M-160 -350Q-150 -390 -124 -414M-84 -530V-470", { edge: "#ffffff", thick: 12, alpha: 0.6, ends: true }),
  points("-60,-300,12 -110,-320,9 -84,-366,8").map(([x, y, r]) => disc(x, y, r, { fill: "#d8ffc8", alpha: 0.8 })),
  [[LINE, 38], ["#c87f44", 20], ["#f0b880", 6]].map(([edge, thick]) =>
    shape("M-90 -540Q-90 -640 20 -620Q120 -600 130 -430", { edge, thick, ends: true }),
  ),
  shape("M80 -250V-360Q80 -420 130 -420Q180 -420 180 -360V-250Z", {
    fill: down(["#f8e8ff", 0, 0.85], ["#b070e0", 100, 0.95]),
    edge: LINE,
    thick: 10,
  }),
  shape("M100 -350V-300", { edge: "#ffffff", thick: 11, alpha: 0.6, ends: true }),
  points("-90,-600,26 -60,-680,34 -96,-760,44").map(([x, y, r]) => disc(x, y, r, { fill: "#a8e878", alpha: 0.4 })),
  blaze(-90, -14, 0.42),
  glow(-90, -100, 120, "#ff9a3a"),
];

module.exports = { hearth, forge, shrine, books, strongroom, arms, stores, still };
