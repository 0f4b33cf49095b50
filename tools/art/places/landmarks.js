// One landmark for each map: its width, its height and its parts, which stand on 0. That foot is in the picture's
// middle, 30 above its lower edge.
const { picture, placed, shape, oval } = require("../svg.js");
const { soft, afar, mass } = require("./land.js");
const { bush, stone, tuft } = require("./plants.js");

const all = Object.assign(
  {},
  ...["towers", "ships", "machines", "nature", "things"].map(theme => require(`./landmarks/${theme}.js`)),
);
const drawn = look =>
  Object.entries(all).map(([map, [wide, high, parts]]) =>
    picture(`landmark/${map}`, wide, high + 10, placed(wide / 2, high - 20, look(parts))),
  );

// It stands on a hill of its own, above the roofs: white, to be tinted as the land is. Its top is 200 high, and as wide as
// the largest of them.
const crowned = ways => mass(ways, { fill: soft("#b8c4a8", "#94a286"), edge: "#4c5646", thick: 2.5, alpha: 0.7 });
const hills = [
  // A knoll, a crag and a rise in steps: the outline, its shaded side, and what lies on it
  [
    "M0 250Q170 246 262 168Q352 76 470 66Q600 58 736 66Q872 78 952 162Q1040 244 1200 250",
    "M736 66Q872 78 952 162Q1040 244 1200 250H820Q930 160 736 66Z",
    bush(336, 132, 84) + bush(288, 170, 104) + bush(930, 168, 96),
  ],
  [
    "M20 250L150 236L214 176L296 164L352 96L430 84L470 64H744L796 92L874 100L916 164L1010 186L1060 236L1180 250",
    "M744 64L796 92L874 100L916 164L1010 186L1060 236L1180 250H780L840 180L770 150Z",
    stone(300, 176, 96, 50) + stone(936, 196, 120, 56) + bush(1040, 226, 96),
  ],
  [
    "M0 250Q100 248 170 206Q220 168 320 168Q368 166 392 112Q420 66 500 64H760Q840 66 866 116Q888 158 980 166Q1070 176 1110 220Q1150 250 1200 250",
    "M760 64Q840 66 866 116Q888 158 980 166Q1070 176 1110 220Q1150 250 1200 250H760Q840 200 800 130Z",
    bush(250, 178, 92) + stone(360, 170, 60, 34) + bush(1000, 180, 84) + bush(1064, 200, 70),
  ],
].map(([rim, shade, things], i) =>
  picture(
    `landmark/hill${i + 1}`,
    1200,
    280,
    placed(
      0,
      0,
      [
        shape(rim + "Z", soft("#ffffff", "#cdd2c6")),
        shape(shade, { fill: "#3a4a5a", alpha: 0.1 }),
        shape(rim, { edge: "#3a4038", thick: 3, alpha: 0.4 }),
        oval(600, 82, 250, 16, { fill: "#20281c", alpha: 0.14 }),
        shape("M570 76Q690 96 750 118Q790 142 640 168Q480 196 500 250H640Q620 212 770 184Q910 156 836 116Q780 88 640 72Z", {
          fill: "#fff0cc",
          alpha: 0.7,
        }),
        crowned(things),
      ],
      [1, 1.2],
    ),
  ),
);

// Earth, grass and stones over its foot, on the same hill: without them it would float.
const rooted = { fill: soft("#ffffff", "#b4bca4"), edge: "#4c5644", thick: 3 };
const MOUND = "M10 98Q70 66 180 62Q300 54 420 62Q530 66 590 98";
const foot = picture("landmark/foot", 600, 100, [
  shape(MOUND, { edge: "#20281c", thick: 26, alpha: 0.16 }),
  shape(MOUND, { edge: "#20281c", thick: 12, alpha: 0.2 }),
  shape(MOUND + "Z", soft("#ffffff", "#eef0ea")),
  shape(stone(96, 78, 84, 44) + stone(478, 76, 64, 32) + stone(524, 84, 70, 46), rooted),
  shape(
    tuft(46, 84, 44) + tuft(150, 84, 40) + tuft(256, 80, 26) + tuft(372, 82, 30) + tuft(436, 84, 42) + tuft(566, 86, 38),
    rooted,
  ),
]);

module.exports = { pictures: [...drawn(afar), ...hills, foot], printed: drawn(parts => parts) };
