// Small things that several rooms have.
const { disc, box, shape, down, lighter, darker } = require("../../svg.js");
const { way } = require("../plants.js");
const { INK, glow } = require("../build.js");

const LINE = "#2a0e08";  // as thick and dark as that of the people

const candle = (x, y) => [
  glow(x, y - 50, 70, "#ffdf8a"),
  box(x - 11, y - 46, 22, 46, 4, { fill: "#f6ecd0", edge: INK, thick: 3 }),
  shape(`M${x} ${y - 80}q14 20 0 32q-14 -12 0 -32Z`, "#ffc040"),
];

// A church's window: panes of coloured glass in lead, two rings of them around a golden one. `half` as wide, it stands
// on `foot`; its arch begins at `spring` and rises by `rise`.
const LEAD = "#453e3a";
const glass = (half, foot, spring, rise) => {
  const arch = [0, 1, 2, 3, 4, 5, 6, 7, 8].map(i => {
    const turn = (i * Math.PI) / 8;
    return [-half * Math.cos(turn), spring - rise * Math.sin(turn)];
  });
  const side = (foot + spring) / 2, middle = (foot + spring - rise) / 2;
  const rim = [[0, foot], [-half, foot], [-half, side], ...arch, [half, side], [half, foot]];
  const ring = (from, to, tones) =>
    rim.map((corner, i) => {
      const next = rim[(i + 1) % rim.length], at = ([x, y], share) => [x * share, middle + (y - middle) * share];
      const tone = tones[i % tones.length];
      const look = { fill: down(lighter(tone, 0.35), darker(tone, 0.1)), edge: LEAD, thick: 7, ends: true };
      return shape(way([at(corner, from), at(next, from), at(next, to), at(corner, to)]), look);
    });
  return [
    shape(way(rim), { fill: LEAD, edge: "#8a8278", thick: 34, ends: true }),
    shape(way(rim), { edge: LEAD, thick: 12, ends: true }),
    ring(1, 0.62, ["#3c78b8", "#6a58b0", "#2f9a92"]),
    ring(0.62, 0.1, ["#d8503c", "#f0a63c"]),
    disc(0, middle, half * 0.34, { fill: down("#fff2b0", "#f0b83c"), edge: LEAD, thick: 8 }),
  ];
};

module.exports = { LINE, candle, glass };
