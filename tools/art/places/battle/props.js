// Props in the margins of a battle, one beside each row but the first: dark with the enemy, lit on one's own side.
const { box, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { stone, mushroom } = require("../plants.js");
const { glow, lines } = require("../build.js");

// One prop beside each row but the first
const rows = [2, 3, 4, 5, 6, 7, 8].map(row => ({ y: 290 + (row - 1) * 320 + (row > 4 ? 50 : 0) + 300, own: row > 4 }));

const props = draw => rows.flatMap(({ y, own }) => [34, 1910].map(x => placed(x, y, draw(own), [x < 972 ? 1 : -1, 1])));

const lit = (own, y, colour = "#ffb45a") => (own ? glow(0, y, 190, colour, 0.4) : "");

const flame = (own, y, tone = "#ffb03a") =>
  own
    ? shape(`M0 ${y - 44}Q22 ${y - 12} 0 ${y}Q-22 ${y - 12} 0 ${y - 44}Z`, { fill: "#fff0b8", edge: tone, thick: 6 })
    : shape(`M0 ${y}q-10 -24 4 -42t-2 -44`, { edge: "#b8cccc", thick: 6, alpha: 0.3, ends: true });

// --- Props ---
const candle = own => [
  lit(own, -104),
  box(-15, -84, 30, 90, 6, own ? down("#ffe9be", "#a88a5a") : down("#6a7878", "#2c3a3c")),
  box(-24, 0, 48, 12, 5, own ? "#6a4a24" : "#1c282a"),
  flame(own, -88),
];

const torch = own => [
  lit(own, -120),
  line(0, 10, 0, -90, own ? "#7a5030" : "#2c2c30", 18, { ends: true }),
  shape("M-24 -92h48l-10 30h-28Z", own ? "#a8743c" : "#3a3a40"),
  flame(own, -96),
];

const lantern = own => [
  lit(own, -70),
  line(0, 10, 0, -110, own ? "#5a3a22" : "#24242a", 12),
  shape("M-24 -104h48l-6 62h-36Z", { fill: own ? "#ffd98a" : "#3c444a", edge: own ? "#5a3a22" : "#1a1e22", thick: 6 }),
];

const plant = (kind, high, cold, warm) => own => shape(kind(0, 14, high), { fill: own ? warm : cold, alpha: 0.9 });

const boulder = (cold, warm) => own =>
  shape(stone(0, 14, 90, 80), {
    fill: own ? lighter(warm, 0.1) : cold,
    edge: darker(own ? warm : cold, 0.4),
    thick: 5,
  });

const fungus = own => [lit(own, -50, "#6af0e0"), shape(mushroom(0, 14, 96), own ? "#b8fff0" : "#3c5a6a")];

const barrel = own => [
  shape("M-38 10Q-56 -44 -38 -98H38Q56 -44 38 10Z", {
    fill: own ? down("#c08a50", "#7a4c28") : "#3c3a36",
    edge: own ? "#3c2212" : "#1c1e1e",
    thick: 6,
  }),
  lines(["M-45 -18H45M-45 -70H45"], own ? "#4a3020" : "#1c1e1e", 10),
];

const ice = own => [
  shape("M-44 10L-50 -66L-10 -96L46 -74L42 10Z", {
    fill: own ? "#e4f8ff" : "#7aa4c4",
    edge: own ? "#7ab4d4" : "#3c6484",
    thick: 6,
  }),
  lines(["M-48 -64L-4 -52L44 -72M-4 -52V6"], own ? "#a4d4ec" : "#5c84a4", 6),
];

module.exports = { barrel, ice, lit, candle, torch, lantern, plant, boulder, fungus, props };
