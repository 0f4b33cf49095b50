const { down, box, disc, oval, shape, line, placed, picture } = require("../svg.js");

const INK = "#24160c";
const inked = (fill, thick = 12) => ({ fill, edge: INK, thick, ends: true });

// A sword, point up, 1000 long, its middle in the middle.
const sword = (ink = 22) => [
  shape("M-44 260L-44 -400L0 -500L44 -400L44 260Z", inked("#e9eef0", ink)),
  shape("M0 -486L38 -396L38 254L0 254Z", "#a9b7bf"),
  line(0, -330, 0, 250, "#7b8b95", 8),
  box(-30, 300, 60, 140, 14, inked("#7a3f22", ink)),
  line(-24, 340, 24, 326, "#c98a4a", 10),
  line(-24, 384, 24, 370, "#c98a4a", 10),
  shape(
    "M-150 248Q-170 300 -130 306L130 306Q170 300 150 248Q60 274 0 270Q-60 274 -150 248Z",
    inked(down("#ffe08a", "#d98a25"), ink),
  ),
  disc(0, 458, 42, inked(down("#ffe08a", "#d98a25"), ink)),
];

// All that one owns, in a red cloth. It hangs on its knot at 0, 0 and is 460 wide.
const bundle = (ink = 22) => [
  shape(
    "M-20 0C-190 70 -250 190 -226 300C-200 420 -90 452 6 450C110 452 214 410 230 296C244 186 180 70 30 0Z",
    inked(down("#e0503a", "#a82c20"), ink),
  ),
  shape("M30 12C170 80 232 186 220 292C206 400 112 442 20 440C120 400 170 300 140 190C124 120 80 60 30 12Z", {
    fill: "#5c130e",
    alpha: 0.32,
  }),
  ...[
    [-120, 180],
    [-150, 300],
    [-30, 260],
    [-50, 380],
    [70, 340],
    [60, 170],
    [150, 250],
  ].map(([x, y]) => disc(x, y, 21, "#ffe3b0")),
  line(-14, 40, -60, 120, "#7c1a12", 12, { ends: true }),
  line(30, 44, 64, 110, "#7c1a12", 12, { ends: true }),
  shape("M-10 -10C-60 -120 -170 -150 -190 -90C-200 -40 -90 20 -10 26Z", inked("#e0503a", ink)),
  shape("M20 -10C60 -130 170 -150 186 -92C196 -40 100 20 20 26Z", inked("#c23c2a", ink)),
  oval(6, 6, 56, 48, inked("#e86a4e", ink)),
];




const pictures = [
  // below 32 pixels: no frame, no sun, everything thicker
  picture("emblem_small", 1024, 1024, [
    box(0, 0, 1024, 1024, 200, down("#2b6a84", "#f0cc84")),
    placed(512, 512, sword(15), [1.9, 1.12], 45),
    placed(650, 330, bundle(34), 1.12),
  ]),
];
module.exports = { pictures, sword, bundle, inked, INK };
