// The recruits' road to their town, to lie over any landscape, and the mark of the next fight.
const { down, disc, shape, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const way =
  "M2040 1580C1640 1700 1330 1620 1340 1420C1350 1270 1540 1300 1480 1210C1400 1100 880 1170 600 1090" +
  "C300 1000 400 880 760 830C1100 780 1470 740 1460 600C1450 480 1000 480 740 400C440 310 520 220 780 160" +
  "C980 110 1050 80 1030 20";
const road = [
  shape(way, { edge: "#a5813f", thick: 150, ends: true }),
  shape(way, { edge: "#e4cb8d", thick: 134, ends: true }),
  shape(way, { edge: "#f0dca6", thick: 70, alpha: 0.5, ends: true }),
];

const fight = [
  disc(90, 96, 82, { fill: "#2a160a", alpha: 0.35 }),
  disc(90, 90, 80, { fill: down("#ffe27a", "#e89a26"), edge: "#7a4a14", thick: 8 }),
  disc(90, 90, 70, { edge: "#fff3c0", thick: 4, alpha: 0.8 }),
  sign("crossed-swords", 38, 38, 104, "#5a2f12"),
];

module.exports = { pictures: [picture("road", 1944, 1700, road), picture("fight", 180, 186, fight)] };
