// Counters (780 × 480), and what hangs behind the host (660 × 350).
const { box, disc, oval, shape, line, placed, down, darker, lighter } = require("../../svg.js");
const { points, leaf } = require("../plants.js");
const { WOOD, GOLD, INK, solid, bar, lines, shadow } = require("../build.js");
const { thing } = require("../../things/painted.js");
const { candle } = require("./common.js");

const bottle = (x, y, high, tone) =>
  shape(
    `M${x - 15} ${y}v${-high * 0.6}q0 ${-high * 0.12} 9 ${-high * 0.16}v${-high * 0.24}h12v${high * 0.24}` +
      `q9 ${high * 0.04} 9 ${high * 0.16}v${high * 0.6}Z`,
    solid(tone, 3),
  );

const tones = ["#4f7a5a", "#8a3c34", "#b8862c", "#4a6a8a", "#6a4a7a"];

// --- Behind the host: 660 × 330, hung on the wall ---
const shelves = fill => [0, 160].map(lift => [bar(-300, -lift - 20, 600, 20, WOOD), fill(-lift - 20)]);

const backs = {
  bottles: shelves(y =>
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(i =>
      bottle(-266 + i * 53, y, 76 + ((i * 37 + y * y) % 32), tones[(i * 3 + (y < -90 ? 1 : 0)) % 5]),
    ),
  ),
  scrolls: shelves(y => [
    [-240, 10, 250].map((x, i) =>
      points("-40,-20 0,-20 40,-20 -20,-54 20,-54 0,-88").slice(0, y < -90 ? 5 : 6 - 3 * (i % 2)).map(([dx, dy]) => [
        disc(x + dx, y + dy, 19, { fill: down("#fbf0cc", "#d8bc84"), edge: INK, thick: 6 }),
        disc(x + dx, y + dy, 8, { edge: "#8a6438", thick: 4 }),
      ]),
    ),
    [-115, 130].map((x, i) =>
      [0, 1, 2].map(lift => {
        const tone = tones[(lift + i * 2 + (y < -90 ? 1 : 0)) % 5];
        return bar(x - 52 + lift * 6, y - 28 - lift * 27, 100 - lift * 9, 27, tone, 5, 6);
      }),
    ),
  ]),
  tools: [
    bar(-300, -250, 600, 26, WOOD),
    // Each is turned until it hangs upright.
    Object.entries({ pincers: -45, "flat-hammer": -45, horseshoe: 0, "claw-hammer": -45, "hand-saw": -50 }).map(
      ([sign, turn], i) => [
        line(i * 118 - 236, -230, i * 118 - 236, -170, INK, 8),
        placed(i * 118 - 236, -112, thing(sign, 128, "iron"), 1, turn),
      ],
    ),
  ],
  banner: [
    bar(-170, -320, 340, 18, GOLD),
    shape("M-150 -302H150V-60L75 -20L0 -60L-75 -20L-150 -60Z", solid("#a8382c", 6)),
    shape("M0 -270L22 -206H90L36 -166L56 -100L0 -140L-56 -100L-36 -166L-90 -206H-22Z", solid(GOLD, 4)),
  ],
};

// --- Counters: 780 × 290 ---
const mug = (x, y) =>
  placed(x, y, [
    shape("M-26 0V-58H26V0Z", solid("#c89a60", 5)),
    shape("M27 -48q26 0 26 19t-26 19", { edge: INK, thick: 7 }),
    shape("M-30 -58q4 -20 18 -14q8 -16 22 -4q18 -4 18 18Z", { fill: "#fffaf0", edge: INK, thick: 4 }),
  ]);

const desk = (tone, ...more) => [
  shadow(390, 18),
  bar(-345, -210, 690, 210, tone, 6, 6),
  [0, 1, 2, 3].map(i => box(-318 + i * 162, -174, 140, 140, 8, { edge: darker(tone, 0.5), thick: 6, alpha: 0.7 })),
  bar(-369, -236, 738, 40, lighter(tone, 0.25), 10, 6),
  more,
];

const counters = {
  bar: desk("#8a5f3c", mug(-283, -236), mug(-209, -234), mug(275, -236)),
  desk: desk(
    "#7a4a34",
    placed(-250, -236, [bar(-60, -18, 120, 18, "#f4e8c8"), bar(-50, -34, 110, 16, "#a8483a")]),
    shape("M230 -236q-10 -30 10 -30h40q20 0 10 30Z", solid("#3a4a6a")),
    shape(leaf(262, -262, 90, 20, 24), solid("#fffaf0", 3)),
  ),
  bench: desk(
    "#9a7450",
    placed(-240, -296, thing("anvil", 190, "iron")),
    placed(262, -276, thing("3d-hammer", 130, "iron")),
  ),
  grille: desk(
    "#6a5a4a",
    [-300, -220, 220, 300].map(x => line(x, -236, x, -440, "#b98a34", 13)),
    lines(["M-340 -440H-190M190 -440H340M-340 -340H-190M190 -340H340"], "#b98a34", 11),
    points("-262,4 262,3").map(([x, count]) =>
      Array.from({ length: count }, (_, i) => oval(x, -246 - i * 12, 32, 10, solid(GOLD, 3))),
    ),
  ),
  altar: desk(
    "#b4aea4",
    candle(-290, -236),
    candle(290, -236),
    shape("M-190 -236L-176 -266Q-130 -280 -100 -262Q-70 -280 -24 -266L-10 -236Z", solid("#fffaf0")),
  ),
  maps: desk(
    "#6a5038",
    shape("M-330 -240L-300 -264H-60L-40 -240Z", solid("#f0deb0")),
    lines(["M-270 -252q40 -10 80 2t90 -4"], "#a8382c", 5),
    [200, 250, 300].map((x, i) => [
      disc(x, -274, 15, solid(["#a8483a", "#4a7a8a", "#c8943a"][i], 3)),
      shape(`M${x - 16} -236L${x} -266L${x + 16} -236Z`, solid(["#a8483a", "#4a7a8a", "#c8943a"][i], 3)),
    ]),
  ),
};

module.exports = { backs, counters };
