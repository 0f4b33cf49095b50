// The hill behind a town, which bears its landmark clear of the roofs: white, to be tinted as the land is. Its top is 330
// high.
const { oval, picture, shape } = require("../../svg.js");
const { soft, mass } = require("../land.js");
const { bush, fir, stone } = require("../plants.js");

const [WIDE, HIGH] = [1500, 350];
const grown = { fill: soft("#b8c4a8", "#94a286"), edge: "#4c5646", thick: 2.5, alpha: 0.8 };

// A round one, a crag and one in steps: the outline, and what grows there
const shapes = [
  [
    "M0 350Q170 344 280 250Q370 150 420 74Q460 22 560 20H940Q1040 22 1080 74Q1130 160 1230 250Q1330 344 1500 350",
    bush(330, 262, 96) + bush(270, 300, 120) + bush(1180, 270, 110) + bush(1260, 312, 130) + bush(430, 160, 70),
  ],
  [
    "M30 350L190 322L262 236L352 214L392 120L440 104L486 34L550 20H950L1014 44L1050 116L1110 130L1140 220L1230 246L1300 326L1470 350",
    stone(380, 250, 110, 60) +
      stone(1120, 262, 130, 64) +
      fir(300, 300, 110) +
      fir(1210, 306, 130) +
      fir(1266, 320, 100),
  ],
  [
    "M0 350Q120 344 180 282Q220 240 300 238Q360 236 380 180Q400 132 450 128Q478 124 490 74Q506 22 570 20H930Q994 22 1010 74Q1022 124 1050 128Q1100 132 1120 180Q1140 236 1200 238Q1280 240 1320 282Q1380 344 1500 350",
    bush(300, 250, 90) + bush(420, 142, 60) + stone(1088, 150, 70, 36) + bush(1190, 250, 96) + bush(1250, 264, 70),
  ],
];
const WAY =
  "M724 26Q860 50 900 84Q930 116 780 140Q590 168 560 206Q540 250 720 268Q880 286 900 350H1000Q1000 262 820 240Q640 222 664 204Q700 180 840 156Q1010 124 960 76Q920 40 800 26Z";

module.exports = {
  pictures: shapes.map(([rim, things], i) =>
    picture(`town/hill${i + 1}`, WIDE, HIGH, [
      shape(rim + "Z", soft("#ffffff", "#cdd2c6")),
      shape(rim, { edge: "#3a4038", thick: 4, alpha: 0.4 }),
      shape(WAY, { fill: "#fff0cc", edge: "#5a5040", thick: 3, alpha: 0.6 }),
      oval(WIDE / 2, 32, 220, 12, { fill: "#20281c", alpha: 0.14 }),
      mass(things, grown),
    ]),
  ),
};
