// What is pressed, chosen, switched and drawn along.
const { down, box, disc, oval, shape, picture } = require("../svg.js");
const { SHADOW, WOOD, CHOSEN } = require("./papers.js");

// Light falls on the upper part of a face: two gradients meet at 42 of 100.
const face = (top, upper, lower, bottom) => down(top, [upper, 42], [lower, 42], bottom);
const buttons = {
  button: { face: ["#fffaea", "#faf0d9", "#f6e7c4", "#ecd5a3"], edge: "#a5793f" },
  button_main: { face: ["#ffedb2", "#fbdb92", "#f6c866", "#e8a63a"], edge: "#8a5a14" },
  button_red: { face: ["#df7a62", "#d0614a", "#c44c36", "#a83522"], edge: "#6b1f14" },
};

// Raised by a rim of 8.
const raised = ({ face: colours, edge }) => [
  box(0, 10, 120, 114, 19, edge),
  box(2, 2, 116, 112, 17, { fill: face(...colours), edge, thick: 4 }),
  box(7, 7, 106, 102, 12, { edge: "#ffffff", thick: 3, alpha: 0.45 }),
];
const disabled = [
  box(2, 4, 116, 116, 17, { fill: down("#e6dcc6", "#d3c7aa"), edge: "#a99a7c", thick: 4 }),
];

// Dark wood; the chosen one is a golden plate on it.
const tab = [
  box(2, 4, 116, 120, 16, { fill: down("#6e4828", "#4a2c16"), edge: "#2e1a0c", thick: 4 }),
  box(7, 9, 106, 110, 12, { edge: "#b4824f", thick: 3, alpha: 0.7 }),
];
const tabChosen = [
  box(0, 10, 120, 118, 18, "#3a2110"),
  box(2, 2, 116, 118, 17, { fill: CHOSEN, edge: "#fff6df", thick: 4 }),
];

// On planks and leather: sunk into the wood, or a golden plate on it.
const sunk = [
  box(2, 4, 116, 94, 16, { fill: "#2e1a0c", alpha: 0.5 }),
  box(2, 4, 116, 94, 16, { edge: "#b4824f", thick: 3 }),
];
const plate = radius => [
  box(0, 8, 120, 94, radius, "#3a2110"),
  box(2, 2, 116, 92, radius, { fill: CHOSEN, edge: "#fff6df", thick: 4 }),
];
const pill = [
  box(1, 7, 118, 95, 47, { fill: SHADOW, alpha: 0.4 }),
  box(2, 2, 116, 92, 46, { fill: down("#fdf3dc", "#e6cf9f"), edge: "#8a6238", thick: 4 }),
];

// --- Round ones ---

const goldenDisc = [
  disc(150, 164, 140, { fill: SHADOW, alpha: 0.45 }),
  disc(150, 150, 140, "#5a3214"),
  disc(150, 150, 135, { edge: "#e9c07a", thick: 5 }),
  disc(150, 150, 126, down("#ffe691", ["#f2b443", 55], "#d98a25")),
  oval(150, 91, 87, 42, { fill: "#ffffff", alpha: 0.28 }),
];
const smallDisc = (top, bottom, rim, mark) => [
  disc(73, 82, 66, { fill: SHADOW, alpha: 0.4 }),
  disc(73, 73, 66, { fill: down(top, bottom), edge: rim, thick: 7 }),
  mark,
];
const cross = shape("M49 49L97 97M97 49L49 97", { edge: "#fff6e6", thick: 16, ends: true });

const knob = [
  disc(62, 70, 58, { fill: SHADOW, alpha: 0.35 }),
  disc(62, 62, 57, { fill: down("#fff6dd", "#e6c98f"), edge: WOOD, thick: 7 }),
  disc(62, 62, 26, { fill: down("#c99a4c", "#e9c980"), edge: "#8a5a2c", thick: 4 }),
];

// --- Arrows ---

const INK = "#6b3c14";
const triangle = way => shape(way, { fill: INK, edge: INK, thick: 6, ends: true });
const arrows = {
  first: [triangle("M54 12L26 32L54 52Z"), box(8, 8, 10, 48, 3, INK)],
  previous: triangle("M48 10L18 32L48 54Z"),
  next: triangle("M16 10L46 32L16 54Z"),
  last: [triangle("M10 12L38 32L10 52Z"), box(46, 8, 10, 48, 3, INK)],
  arrow: triangle("M12 22H52L32 46Z"),
  arrow_up: shape("M12 44H52L32 20Z", { fill: "#a3271b", edge: "#a3271b", thick: 6, ends: true }),
};

module.exports = {
  title: "Buttons, tabs and switches",
  pictures: [
    ...Object.entries(buttons).map(([name, look]) => picture(name, 120, 124, raised(look), 18)),
    picture("button_off", 120, 124, disabled, 18),
    picture("tab", 120, 128, tab, 18),
    picture("tab_chosen", 120, 128, tabChosen, 18),
    picture("filter", 120, 102, sunk, 12),
    picture("filter_chosen", 120, 102, plate(16), 12),
    picture("pill", 120, 102, pill, 26),
    picture("pill_chosen", 120, 102, plate(46), 26),
    picture("switch", 120, 116, [
      box(0, 0, 120, 116, 20, "#5a3a22"), box(0, 0, 120, 40, 20, down(["#2a160a", 0, 0.55], ["#2a160a", 100, 0])),
    ], 12),
    picture("switch_chosen", 120, 100, box(0, 0, 120, 100, 14, CHOSEN), 10),
    picture("switch_off", 120, 100, box(0, 0, 120, 100, 14, down("#e6dfd0", "#cbc2b0")), 10),
    picture("round_main", 300, 306, goldenDisc),
    picture("round", 146, 150, smallDisc("#fff6dd", "#ecd5a3", "#a5793f", "")),
    picture("close", 146, 150, smallDisc("#d9604a", "#a3301f", "#fff0cf", cross)),
    picture("knob", 124, 130, knob),
    picture("check_ground", 80, 80, [
      box(2, 2, 76, 76, 16, { fill: "#fffdf6", edge: "#8a6238", thick: 4 }),
      box(5, 5, 70, 12, 10, { fill: down(["#5a3214", 0, 0.3], ["#5a3214", 100, 0]) }),
    ]),
    picture("check", 80, 80, [
      shape("M20 42l15 17l27 -36", { edge: "#fff3d6", thick: 20, ends: true }),
      shape("M20 42l15 17l27 -36", { edge: "#c0392b", thick: 12, ends: true }),
    ]),
    ...Object.entries(arrows).map(([name, parts]) => picture(name, 64, 64, parts)),
  ],
};
