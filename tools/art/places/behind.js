// What lies behind a town's second street and its third, down to the one before: what its people live on. Each is as
// wide as the screen and closes on itself; at x = 0 the lane comes down, and the targets stand before the middles of the
// five columns. y = 0 is the street's back.
const { placed, darker } = require("../svg.js");
const { layer } = require("./land.js");
const { solid } = require("./build.js");
const { peoples } = require("./peoples.js");
const { HIGH, LANE, spots, strip } = require("./behind/common.js");

// A capital's streets have houses on both sides.
const terrace = people => {
  const p = peoples[people],
    tones = ["red", "blue", "ochre", "teal", "olive"];
  return [
    strip(0, 90, solid(darker(p.gable, 0.25))),
    spots(8, LANE + 10).map((x, i) =>
      placed(
        x,
        0,
        [
          p.wall(400, 260 + (i % 3) * 50),
          [-0.28, 0.28].map(u => p.window(400 * u, -190 - (i % 3) * 50, 54, 76)),
          p.door(0, 84, 150),
          p.roof(0, -240 - (i % 3) * 50, 470, 170, 84, p[tones[i % 5]]),
        ],
        0.5,
      ),
    ),
  ];
};
const capitals = Object.fromEntries(
  ["human", "snow", "elf", "orc", "undead", "tauren"].map(people => [`houses_${people}`, terrace(people)]),
);

const all = {
  ...require("./behind/fields.js"),
  ...require("./behind/water.js"),
  ...require("./behind/works.js"),
  ...require("./behind/life.js"),
  ...capitals,
};
module.exports = {
  pictures: Object.entries(all).map(([name, parts]) => layer(`behind/${name}`, -HIGH - 24, 20, parts)),
};
