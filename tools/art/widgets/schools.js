// What spells throw, and how they hit: each school has its own shape, which all its skills share.
const { mix, lighter, across, round, disc, shape, placed, picture } = require("../svg.js");

const INK = "#1c100a";

// Each flies to the right, and reaches about 100 from its middle.
const thrown = (colour, way, fill, ...more) => [
  shape(way, { fill, edge: mix(colour, INK, 0.72), thick: 11, ends: true }),
  ...more,
];
const lit = colour => across(colour, [lighter(colour, 0.3), 60], lighter(colour, 0.75));
const veins = (way, colour, thick = 8) => shape(way, { edge: colour, thick, ends: true });

const SCHOOLS = {
  fire: ["#ff6a1a", colour => thrown(
    colour,
    "M96 0Q92 62 26 74Q-28 80 -74 56Q-112 54 -150 74Q-134 40 -106 26Q-150 22 -196 -4Q-140 -8 -104 -24Q-130 -44 -140 -76Q-104 -52 -70 -58Q-28 -80 26 -74Q92 -62 96 0Z",
    across("#e8380c", ["#ff7a1a", 50], "#ffb42c"),
    shape("M78 0Q74 42 28 48Q-14 48 -50 26Q-34 12 -84 0Q-34 -12 -50 -26Q-14 -48 28 -48Q74 -42 78 0Z", "#ffd83a"),
    shape("M66 0Q60 26 30 26Q0 22 -20 0Q0 -22 30 -26Q60 -26 66 0Z", "#fffbe0"),
  )],
  ice: ["#4cb8f4", colour => thrown(
    colour,
    "M120 0L46 50L-84 40L-122 0L-84 -40L46 -50Z",
    "#a8e4ff",
    shape("M120 0L46 -50L-84 -40L-122 0L-60 -8L40 -10Z", "#f4fdff"),
    shape("M120 0L40 -10L-60 -8L-84 40L46 50Z", "#5cbcf0"),
    veins("M40 -10L46 -50M40 -10L46 50M-60 -8L-84 -40M-60 -8L-84 40M-60 -8L40 -10", "#2c6c9c", 5),
    [-1, 1].map(side => shape(`M0 ${side * 78}L-48 ${side * 92}L-96 ${side * 72}L-44 ${side * 62}Z`,
      { fill: "#d8f6ff", edge: "#1c4a70", thick: 8, ends: true })),
  )],
  nature: ["#6cc830", colour => thrown(
    colour,
    "M118 0Q62 -86 -34 -72Q-96 -60 -118 0Q-96 60 -34 72Q62 86 118 0Z",
    across("#3c9424", ["#7cd43c", 60], "#c8f87c"),
    shape("M118 0Q62 -86 -34 -72Q-96 -60 -118 0Z", { fill: "#ffffff", alpha: 0.28 }),
    veins("M-160 0H92M-50 0L-16 -48M-50 0L-16 48M8 0L38 -36M8 0L38 36", "#1c5414"),
  )],
  // A skull in a cloud: whichever way it flies, its eyes lie beside each other.
  shadow: ["#7a3cd0", colour => thrown(
    colour,
    "M90 0Q96 58 40 72Q8 98 -34 78Q-78 92 -100 60Q-140 64 -176 40Q-140 30 -128 14Q-160 8 -190 -12Q-150 -14 -128 -22Q-140 -44 -164 -62Q-124 -66 -100 -56Q-78 -92 -34 -78Q8 -98 40 -72Q96 -58 90 0Z",
    across("#3c1478", ["#6a2cc0", 55], "#9c5cf0"),
    shape("M74 0Q74 50 22 56Q-4 56 -18 40L-56 32V-32L-18 -40Q-4 -56 22 -56Q74 -50 74 0Z", "#e8d8ff"),
    [-26, 26].map(y => disc(18, y, 18, "#240a4c")),
    veins("M-54 -14H-32M-54 14H-32", "#240a4c", 7),
    shape("M-6 0L-24 -8V8Z", "#240a4c"),
  )],
  arcane: ["#d04cf0", colour => thrown(
    colour,
    "M-36 -92A94 94 0 1 1 -36 92A112 112 0 0 0 -36 -92Z",
    across("#8c1cc8", ["#e45cff", 60], "#ffc8ff"),
    shape("M10 0L-22 13L-36 46L-50 13L-84 0L-50 -13L-36 -46L-22 -13Z",
      { fill: "#fff0ff", edge: "#5c1480", thick: 8, ends: true }),
  )],
  holy: ["#ffc82c", colour => thrown(
    colour,
    "M118 0L42 20L62 62L20 42L0 118L-20 42L-62 62L-42 20L-118 0L-42 -20L-62 -62L-20 -42L0 -118L20 -42L62 -62L42 -20Z",
    round("#fffdf0", ["#fff0a0", 45], "#ffb81c"),
    disc(0, 0, 24, "#ffffff"),
  )],
  storm: ["#5c7cff", colour => thrown(
    colour,
    "M124 22L-8 -70L4 -18L-130 -44L12 66L4 16Z",
    "#ffe23a",
    shape("M92 8L6 -50L16 -4L-84 -28L-4 28L-2 2Z", "#fffce0"),
  )],
};

// What it leaves behind it, white where it is hottest
const trail = colour => [
  disc(390, 120, 118, round([lighter(colour, 0.5), 0, 0.9], [colour, 60, 0.4], [colour, 100, 0])),
  shape("M390 62Q240 80 20 120Q240 160 390 178Z", across([colour, 0, 0], [lighter(colour, 0.2), 70, 0.75], [lighter(colour, 0.4), 100, 0])),
];

// Around whoever it hits: the face in the middle stays free.
const RAYS = 8;
const impact = (colour, drawn) => [
  disc(200, 200, 196, round([colour, 0, 0], [colour, 48, 0.05], [lighter(colour, 0.4), 74, 0.75], [colour, 100, 0])),
  Array.from({ length: RAYS }, (_, i) => {
    const turn = (i + 0.5) * 360 / RAYS, angle = turn * Math.PI / 180, far = i % 2 ? 138 : 150;
    return placed(200 + far * Math.cos(angle), 200 + far * Math.sin(angle), drawn, i % 2 ? 0.3 : 0.42, turn);
  }),
];

module.exports = {
  title: "Spells",
  pictures: Object.entries(SCHOOLS).flatMap(([name, [colour, draw]]) => [
    picture("bolt_" + name, 520, 240, [trail(colour), placed(390, 120, draw(colour))]),
    picture("mark_" + name, 400, 400, impact(colour, draw(colour))),
  ]),
};
