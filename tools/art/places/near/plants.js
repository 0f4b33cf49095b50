// What stands right behind the first street, between its houses, in its own colours: what grows or lies there.
const { shape, line, darker } = require("../../svg.js");
const { soft, mass } = require("../land.js");
const { ring, way, fir, trunk, crown, bush, tuft, reed, leaf, mushroom, cactus, stone } = require("../plants.js");
const { TOP, FOOT, near, row, plants } = require("./common.js");

const orchard = near(
  "orchard",
  shape(row(3, 9, (x, share) => trunk(x, FOOT + share * 24, 80, 9)).join(""), "#6b4a30"),
  plants(3, 9, crown, 210, "#86a65a"),
  plants(4, 12, bush, 80, "#7d9a48"),
);

const hedge = near("hedge", plants(5, 26, bush, 120, "#7f9a5a"), plants(6, 14, bush, 80, "#93ac68"));

const firs = near("firs", plants(7, 13, fir, 230, "#5f7f6a", 0.5));

const snowFirs = near(
  "snow_firs",
  row(7, 11, (x, share) => {
    const y = FOOT + share * 24,
      high = 160 + share * 90;
    return [
      shape(fir(x, y, high), { fill: soft("#f4f8ff", "#7f98a8"), edge: "#5a7488", thick: 3 }),
      shape(ring(x, y, 52, 9), "#f4f8ff"),
    ];
  }),
);


const grass = near("grass", plants(9, 40, tuft, 70, "#c8c088", 0.7));

const reeds = near(
  "reeds",
  plants(10, 46, (x, y, high) => reed(x, y, high, 8), 140, "#8a9a5c", 0.8),
);

const cacti = near(
  "cacti",
  plants(11, 8, cactus, 130, "#7a9a5c", 0.6),
  row(12, 7, (x, share) =>
    shape(stone(x, FOOT + 10, 80 + share * 50, 44), { fill: "#b8886a", edge: "#7a5040", thick: 3 }),
  ),
);

const rocks = near(
  "rocks",
  row(13, 13, (x, share) =>
    shape(stone(x, FOOT + 14, 90 + share * 90, 50 + share * 70), {
      fill: soft("#d0c8c0", "#8a827c"),
      edge: "#5a524e",
      thick: 3,
    }),
  ),
);

const leaves = near(
  "leaves",
  mass(
    row(14, 15, (x, share) =>
      [-64, -36, -10, 16, 42, 68].map(angle => leaf(x, FOOT + 20, 120 + share * 70, 30, angle)).join(""),
    ).join(""),
    { fill: soft("#7fc070", "#2f7a50"), edge: "#1f4a34", thick: 3 },
  ),
  row(15, 7, (x, share, i) => {
    const y = FOOT - 110 - share * 40,
      tone = ["#f06a6a", "#f8b04a", "#e878c8"][i % 3];
    return [
      line(x, FOOT, x, y, "#2f6a44", 7),
      shape(
        way([
          [x - 52, y + 10],
          [x, y - 30],
          [x + 52, y + 10],
          [x + 26, y + 2],
          [x, y + 14],
          [x - 26, y + 2],
        ]),
        { fill: tone, edge: darker(tone, 0.4), thick: 3 },
      ),
    ];
  }),
);

const mushrooms = near(
  "mushrooms",
  row(16, 12, (x, share) => {
    const high = 70 + share * 90;
    return [
      shape(ring(x, FOOT - high * 0.6, high * 0.7), { fill: "#7ff0e8", alpha: 0.16 }),
      shape(mushroom(x, FOOT + 12, high), { fill: soft("#d0fff4", "#4ab8b8"), edge: "#24606c", thick: 3 }),
    ];
  }),
);

const puffs = near(
  "puffs",
  shape(row(17, 12, (x, share) => ring(x, FOOT + 10, 110 + share * 50, 44 + share * 26), 200).join(""), {
    fill: "#ffffff",
    alpha: 0.85,
  }),
);

const bamboo = near(
  "bamboo",
  row(18, 13, (x, share) => {
    const wide = 17 + share * 8;
    return [
      shape(
        way([
          [x - wide / 2, FOOT + 20],
          [x - wide / 2, TOP - 9],
          [x + wide / 2, TOP - 9],
          [x + wide / 2, FOOT + 20],
        ]),
        { fill: "#7fa858", edge: "#3a5a34", thick: 3 },
      ),
      shape(
        [0, 1, 2, 3]
          .map(i => `M${Math.round(x - wide / 2)} ${Math.round(FOOT - 40 - i * 78 - share * 30)}h${Math.round(wide)}`)
          .join(""),
        { edge: "#3a5a34", thick: 5 },
      ),
    ];
  }),
);

module.exports = {
  pictures: [orchard, hedge, firs, snowFirs, grass, reeds, cacti, rocks, leaves, mushrooms, puffs, bamboo],
};
