// One landmark for each map: its width, its height and its parts, which stand on 0. That foot is in the picture's
// middle, 30 above its lower edge.
const { picture, placed, shape, oval } = require("../svg.js");
const { soft, afar } = require("./land.js");
const { bush, stone, tuft } = require("./plants.js");

const all = Object.assign(
  {},
  ...["towers", "ships", "machines", "nature", "things"].map(theme => require(`./landmarks/${theme}.js`)),
);
const drawn = look =>
  Object.entries(all).map(([map, [wide, high, parts]]) =>
    picture(`landmark/${map}`, wide, high + 10, placed(wide / 2, high - 20, look(parts))),
  );

// In towns it stands on a hill of its own, above the roofs: white, to be tinted as the land is. Its top is 200 high.
const rim = "M30 250Q170 236 236 150Q290 66 400 64H800Q910 66 964 150Q1030 236 1170 250";
const hill = picture(
  "landmark/hill",
  1200,
  280,
  placed(
    0,
    0,
    [
      shape(rim + "Z", soft("#ffffff", "#cdd2c6")),
      shape("M964 150Q1030 236 1170 250H700Q900 200 800 64Q910 66 964 150Z", { fill: "#3a4a5a", alpha: 0.12 }),
      shape(rim, { edge: "#3a4038", thick: 4, alpha: 0.5 }),
      oval(600, 82, 250, 16, { fill: "#20281c", alpha: 0.16 }),
      shape(
        "M560 74Q700 96 760 120Q800 142 640 168Q470 196 500 250H640Q620 212 780 184Q930 156 850 116Q790 88 640 70Z",
        {
          fill: "#fff0cc",
          alpha: 0.75,
        },
      ),
      shape(bush(330, 104, 70) + bush(900, 150, 90) + bush(236, 186, 84) + stone(960, 196, 60, 34), {
        fill: "#9aa68c",
        edge: "#5c6652",
        thick: 3,
      }),
    ],
    [1, 1.2],
  ),
);

// Grass and stones before its foot, on the same hill: without them it would float.
const rooted = { fill: soft("#ffffff", "#b4bca4"), edge: "#4c5644", thick: 3 };
const foot = picture("landmark/foot", 600, 100, [
  shape(stone(96, 78, 84, 44) + stone(478, 76, 64, 32) + stone(524, 84, 70, 46), rooted),
  shape(
    tuft(46, 84, 44) + tuft(150, 84, 40) + tuft(256, 80, 26) + tuft(372, 82, 30) + tuft(436, 84, 42) + tuft(566, 86, 38),
    rooted,
  ),
]);

module.exports = { pictures: [...drawn(afar), hill, foot], printed: drawn(parts => parts) };
