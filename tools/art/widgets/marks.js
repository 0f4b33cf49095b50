// What is set on pictures: cells and their frames, badges, counters, locks, marks.
const { darker, lighter, down, lamp, box, disc, shape, picture } = require("../svg.js");
const { SHADOW, SLIP } = require("./papers.js");
const { sign, rimmed } = require("../signs.js");

const QUALITIES = ["#8a8a8a", "#4a9a4a", "#3c6ac0", "#8a3cc0", "#d08a2c", "#c03c3c"];
const BEING = "#5a3a22";

// --- Cells ---

// A frame lies over its picture.
const frame = colour => [
  box(6, 6, 198, 198, 20, { edge: down(lighter(colour, 0.18), darker(colour, 0.12)), thick: 12 }),
  box(4, 4, 202, 202, 23, { edge: "#ffe9b0", thick: 3, alpha: 0.45 }),
];

const slot = [
  box(0, 0, 150, 142, 20, { fill: "#2a160a", alpha: 0.85 }),
  box(4, 4, 142, 134, 17, { edge: "#a5713f", thick: 3 }),
];
const freeSlot = [
  box(0, 0, 264, 264, 34, { fill: "#2a160a", alpha: 0.55 }),
  box(8, 8, 248, 248, 28, { edge: "#d9b27a", thick: 6, dash: "22 16", alpha: 0.8 }),
];
// Where others can stand or lie, behind a list that holds few: as large as its cells.
const places = (columns, rows, wide, high, gap, what) => [columns * (wide + gap) - gap, rows * (high + gap) - gap,
  Array.from({ length: columns * rows }, (_, i) => {
    const x = i % columns * (wide + gap), y = Math.floor(i / columns) * (high + gap), size = 0.6 * high;
    return [
      box(x, y, wide, high, 24, { fill: "#2a160a", alpha: 0.3 }),
      box(x + 8, y + 8, wide - 16, high - 16, 18, { edge: "#d9b27a", thick: 4, dash: "22 16", alpha: 0.45 }),
      sign(what, x + (wide - size) / 2, y + (high - size) / 2, size, { fill: "#d9b27a", alpha: 0.16 }),
    ];
  })];

const plus = shape("M75 49V93M53 71H97", { edge: "#a5713f", thick: 9, ends: true });

const chosenRing = [
  box(6, 6, 148, 148, 29, { edge: "#8a4a10", thick: 12, alpha: 0.55 }),
  box(9, 9, 142, 142, 26, { edge: "#ffd76a", thick: 12 }),
  box(8, 8, 144, 144, 27, { edge: "#fff6cf", thick: 3 }),
];
const auraRing = [
  [20, 14, 8].map(thick => box(12, 12, 136, 136, 36, { edge: "#ffd95a", thick, alpha: 0.25 })),
  box(12, 12, 136, 136, 36, { edge: "#d9962a", thick: 5 }),
];

// --- Badges ---

const badge = (fill, edge) => [
  box(2, 8, 68, 68, 34, { fill: SHADOW, alpha: 0.35 }),
  box(3, 3, 66, 66, 33, { fill, edge, thick: 5 }),
];
const plate = (fill, edge = "#6b3c14") => [
  box(1, 6, 66, 66, 15, { fill: SHADOW, alpha: 0.35 }),
  box(2, 2, 64, 64, 14, { fill, edge, thick: 4 }),
];
const round68 = (colour, mark) => [
  disc(38, 42, 34, { fill: SHADOW, alpha: 0.4 }),
  disc(38, 38, 34, { fill: down(lighter(colour, 0.2), colour), edge: "#fff3d6", thick: 5 }),
  mark,
];
const tick = shape("M22 40l12 13l22 -28", { edge: "#fffbe8", thick: 10, ends: true });

// --- Marks over somebody who has a task ---

const MARK = down("#ffe65a", "#ffb81f"), INK = "#5a2408";
const drawn = (way, dot) => [
  shape(way, { edge: INK, thick: 34, ends: true }), disc(...dot, 19, INK),
  shape(way, { edge: "#ffd63a", thick: 17, ends: true }), disc(...dot, 10.5, MARK),
];
const exclamation = drawn("M50 26L48 84", [47, 118]);
const question = drawn("M27 46C27 12 78 14 75 46C73 66 50 66 49 88", [48, 118]);

// A side's emblem hangs on it, or a plan's name.
const pennant = (...cloth) => [
  shape("M22 24H328V438L175 356L22 438Z", { fill: SHADOW, alpha: 0.35 }),
  shape("M18 14H332V430L175 348L18 430Z", { fill: down(...cloth), edge: "#1c2c34", thick: 7 }),
  shape("M34 26H316V402L175 328L34 402Z", { edge: "#f4dc96", thick: 7 }),
  box(2, 2, 346, 26, 13, { fill: down("#a06c40", "#6b4326"), edge: "#3a2110", thick: 5 }),
];

module.exports = {
  title: "Cells, badges and marks",
  pictures: [
    ...QUALITIES.map((colour, i) => picture(`frame${i + 1}`, 210, 210, frame(colour), 14)),
    picture("portrait", 210, 210, frame(BEING), 14),
    picture("tile", 210, 210, box(6, 6, 198, 198, 20, lamp("#ffffff", "#30281f")), 14),
    picture("tile_pale", 120, 120, box(0, 0, 120, 120, 14, "#ffffff"), 12),
    picture("slot", 150, 142, slot, 14),
    picture("slot_free", 264, 264, freeSlot),
    picture("places_people", ...places(5, 4, 363, 354, 12, "meeple")),
    picture("places_medals", ...places(3, 4, 601, 284, 14, "star-medal")),
    picture("slot_add", 150, 142, [slot, plus]),
    picture("plus", 170, 170, [
      disc(85, 85, 80, { fill: "#fdf6e2", edge: "#a5713f", thick: 9 }),
      shape("M85 42V128M42 85H128", { edge: "#6b452a", thick: 26 }),
    ]),
    picture("somebody", 600, 600, shape(
      "M64 590C64 452 160 408 236 388C140 318 128 24 300 24C472 24 460 318 364 388C440 408 536 452 536 590",
      { edge: "#fdf6e2", thick: 11, dash: "36 24", ends: true, alpha: 0.85 })),
    picture("something", 600, 600, shape(
      "M300 20C386 76 470 96 556 96C560 330 480 500 300 584C120 500 40 330 44 96C130 96 214 76 300 20Z",
      { edge: "#fdf6e2", thick: 11, dash: "36 24", ends: true, alpha: 0.85 })),
    picture("chosen", 160, 160, chosenRing, 18),
    picture("outline", 120, 120, box(4, 4, 112, 112, 16, { edge: "#ffffff", thick: 7 }), 14),
    picture("aura", 160, 160, auraRing, 26),
    picture("pennant", 350, 450, pennant("#3f8a9c", "#22566a")),
    picture("pennant_chosen", 350, 450, pennant("#d4543c", "#96262a")),
    picture("counter", 72, 78, badge(down("#fffdf2", "#f3dfae"), "#8a5a2c"), 18),
    picture("counter_violet", 72, 78, badge(down("#f3ecff", "#cfc0e6"), "#8a5a2c"), 18),
    picture("link", 60, 56, box(2, 4, 56, 48, 24, { fill: "#f4eafb", edge: "#a07cc0", thick: 3 }), 13),
    picture("tag", 60, 60, [
      box(2, 7, 57, 52, 12, { fill: SHADOW, alpha: 0.35 }),
      box(1.5, 1.5, 57, 52, 12, { fill: down("#fffaea", "#f0e0bd"), edge: "#8a6238", thick: 3 }),
    ], 9),
    picture("lock", 68, 74, [plate(down("#ffe9a6", "#e0a544")), sign("padlock", 9, 8, 50, "#5a2e0e")]),
    picture("mark_hired", 68, 74, [plate(SLIP), sign("two-coins", 8, 8, 52, "#b07a1c")]),
    picture("mark_placed", 68, 74, [
      plate(down("#8fc45a", "#4f8a34"), "#fff3cd"), sign("flying-flag", 8, 8, 52, "#fffbe8"),
    ]),
    picture("task_new", 100, 140, exclamation),
    picture("task_ready", 100, 140, question),
    picture("task_running", 100, 140, rimmed("sands-of-time", 6, 26, 88, "#fff6dc", "#5a3a22", 60)),
    picture("done", 76, 80, round68("#4f7f28", tick)),
    picture("more", 60, 64, [
      disc(30, 30, 27, { fill: "#fff3d2", edge: "#8a5a2c", thick: 5 }),
      shape("M18 24H42L30 42Z", "#6b452a"),
    ]),
    picture("dead", 100, 100, [["#fff0d8", 30], ["#e0402c", 18]].map(([edge, thick]) =>
      shape("M22 22L78 78M78 22L22 78", { edge, thick, ends: true }))),
    picture("star", 64, 64, shape("M32 4L42 20L61 24L48 38L51 58L32 50L13 58L16 38L3 24L22 20Z",
      { fill: down("#fff2a0", "#f0a830"), edge: "#6b3c0c", thick: 4, ends: true })),
  ],
};
