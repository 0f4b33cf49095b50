// Where two lands meet, with the sun in the gap. 1944 wide; the horizon lies at 1290, the road runs on to 3600.
const { down, across, round, box, disc, oval, shape, line, placed, picture } = require("../svg.js");

const SUN = [972, 1130];
const ray = i => {
  const at = Math.PI * (1 + (i + 0.5) / 14),
    far = 1900;
  const end = turn =>
    `${Math.round(SUN[0] + far * Math.cos(at + turn))} ${Math.round(SUN[1] + far * Math.sin(at + turn))}`;
  return shape(`M${SUN.join(" ")}L${end(-0.045)}L${end(0.045)}Z`, { fill: "#fff6d8", alpha: 0.15 });
};
const sky = [
  box(0, 0, 1944, 1400, 0, down("#3f86a6", ["#8cc3c8", 36], ["#f6e2b4", 72], "#ffd08a")),
  disc(...SUN, 900, round(["#fff8dc", 0], ["#ffeeb4", 32, 0.8], ["#ffdf9a", 100, 0])),
  Array.from({ length: 14 }, (_, i) => ray(i)),
  disc(...SUN, 190, "#fffbe8"),
];

const cloud = (x, y, scale, alpha) => placed(x, y, shape(
  "M-210 0Q-250 -52 -180 -70Q-170 -130 -96 -120Q-50 -176 30 -140Q96 -164 118 -104Q196 -104 190 -48Q240 -40 214 0Z",
  { fill: "#fffaf0", alpha }), scale);
const clouds = [cloud(330, 700, 1, 0.7), cloud(1010, 690, 0.7, 0.55), cloud(1760, 720, 0.95, 0.7), cloud(60, 440, 0.6, 0.4),
  cloud(1850, 400, 0.7, 0.4)];

const hills = [
  shape("M0 960Q180 900 380 980Q620 1070 800 1170Q900 1230 1000 1300L0 1300Z", "#9cc0b4"),
  shape("M0 1080Q160 1020 360 1090Q600 1170 900 1300L0 1300Z", "#86ad86"),
  shape("M0 1190Q200 1130 420 1190Q640 1240 840 1300L0 1300Z", "#d9c56a"),
  ...[60, 150, 240, 330, 420, 510].map((x, i) =>
    shape(`M${x} ${1172 - (i % 3) * 6 + i * 8}Q${x + 40} 1240 ${x + 90} 1300`, {
      edge: "#b99a3e",
      thick: 6,
      alpha: 0.6,
    }),
  ),
];
const mesas = [
  shape("M1944 900L1800 890L1770 960L1600 950L1560 1040L1380 1050L1330 1140L1180 1160L1060 1300L1944 1300Z", "#e2a284"),
  shape(
    "M1944 1010L1860 1000L1830 1060L1690 1066L1650 1130L1480 1140L1420 1210L1240 1230L1120 1300L1944 1300Z",
    "#cf8260",
  ),
  shape("M1944 1130L1780 1126L1740 1180L1580 1190L1530 1240L1340 1256L1200 1300L1944 1300Z", "#bb6844"),
  ...[
    [1860, 910, 986],
    [1690, 964, 1050],
    [1460, 1062, 1130],
    [1900, 1020, 1110],
    [1760, 1080, 1170],
    [1560, 1150, 1180],
  ].map(([x, y, to]) => line(x, y, x - 6, to, "#8a4228", 7, { alpha: 0.35, ends: true })),
];
const land = [
  box(0, 1290, 1944, 2310, 0, across("#7d9f52", ["#8fae5c", 42], ["#c98a58", 56], "#b5623c")),
  box(0, 1290, 1944, 900, 0, down(["#ffdf9a", 0, 0.75], ["#ffdf9a", 100, 0])),
  shape(
    "M940 1290L1004 1290C1100 1420 1500 1700 2400 2400L3600 3600L-1656 3600L-456 2400C444 1700 844 1420 940 1290Z",
    down("#ffeec2", ["#ecd09a", 20], ["#cfa76e", 60], "#a87c48"),
  ),
  shape("M940 1290C844 1420 444 1700 -456 2400", { edge: "#7a5a30", thick: 12, alpha: 0.5 }),
  shape("M1004 1290C1100 1420 1500 1700 2400 2400", { edge: "#7a4a28", thick: 12, alpha: 0.5 }),
  // ruts, and stones
  shape("M962 1300C900 1500 640 2000 200 3600", { edge: "#9a7440", thick: 20, alpha: 0.28 }),
  shape("M982 1300C1044 1500 1304 2000 1744 3600", { edge: "#9a7440", thick: 20, alpha: 0.28 }),
  ...[
    [560, 1990, 30],
    [1330, 1960, 24],
    [300, 2300, 44],
    [1500, 2480, 50],
    [820, 2700, 46],
    [1180, 3100, 60],
    [420, 3200, 56],
  ].map(([x, y, r]) => oval(x, y, r, r * 0.36, { fill: "#7a5a34", alpha: 0.35 })),
  ...[
    [60, 1500],
    [180, 1620],
    [40, 1720],
    [260, 1480],
  ].map(([x, y]) =>
    shape(
      `M${x - 26} ${y}L${x - 14} ${y - 34}L${x - 4} ${y}L${x + 8} ` +
        `${y - 44}L${x + 18} ${y}L${x + 34} ${y - 28}L${x + 36} ${y}Z`,
      "#5f8040",
    ),
  ),
  ...[
    [1880, 1500, 34],
    [1740, 1470, 22],
    [1900, 1660, 40],
  ].map(([x, y, r]) => [
    oval(x, y, r * 1.5, r * 0.9, "#8a4a2c"),
    oval(x - r * 0.3, y - r * 0.3, r, r * 0.4, "#c07a50"),
  ]),
];
const pictures = [picture("border", 1944, 3600, [sky, clouds, hills, mesas, land]),
  // What the company throws towards us, and a pass without a picture
  picture("shadow", 440, 200, shape("M120 0H320L440 200H0Z", down(["#3a2408", 0, 0.45], ["#3a2408", 100, 0]))),
  picture("nobody", 208, 208, [
    box(4, 4, 200, 200, 18, { fill: "#efe0b8", edge: "#b99a66", thick: 5, dash: "18 12" }),
    disc(104, 78, 36, "#c9a56c"),
    shape("M38 184Q40 120 104 120Q168 120 170 184Z", "#c9a56c"),
  ])];
module.exports = { pictures };
