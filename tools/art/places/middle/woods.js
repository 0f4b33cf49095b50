// The land behind the first street, white, to be tinted: woods of every kind.
const { box, shape, darker } = require("../../svg.js");
const { WIDTH, ridge, sheet, soft } = require("../land.js");
const { ring, way, trunk, crown, leaf, palm, deadTree } = require("../plants.js");
const { BOTTOM, middle, LIGHT, FULL, TREE, DARK, PALE, grown, stand } = require("./common.js");

const pines = middle(
  "pines",
  stand(3, 38, 800, 170, PALE),
  stand(9, 30, 845, 210, TREE),
  sheet(ridge(46, 838, 16, 5), BOTTOM, FULL),
  stand(11, 16, 890, 190, DARK),
);

const oldwood = middle(
  "oldwood",
  stand(4, 16, 800, 250, PALE, crown),
  stand(4, 16, 800, 100, TREE, (x, y, high) => trunk(x, y, high, high * 0.1)),
  sheet(ridge(47, 800, 14, 5), BOTTOM, LIGHT),
  stand(12, 11, 880, 300, TREE, (x, y, high) => crown(x, y, high) + trunk(x, y, high * 0.5, high * 0.05)),
  sheet(ridge(48, 862, 14, 6), BOTTOM, FULL),
);

const deadwood = middle(
  "deadwood",
  stand(13, 22, 800, 190, PALE, deadTree),
  sheet(ridge(49, 800, 22, 5), BOTTOM, LIGHT),
  stand(15, 13, 872, 250, TREE, deadTree),
  sheet(ridge(50, 864, 14, 5), BOTTOM, FULL),
);

const cane = (x, y, high) =>
  [0.2, 0.42, 0.64, 0.84].map(share => `M${Math.round(x - 7)} ${Math.round(y - high * share)}h14v4h-14Z`).join("");

const bamboo = middle(
  "bamboo",
  [
    [31, 40, 12, PALE],
    [32, 30, 15, TREE],
  ].map(([seed, count, wide, tone]) => [
    shape(
      grown(seed, count, (x, share) => trunk(x, 960, 330 + share * 130, wide / 2)),
      tone,
    ),
    shape(
      grown(seed, count, (x, share) => cane(x, 960, 310 + share * 120)),
      { fill: "#5a6458", alpha: 0.7 },
    ),
    shape(
      grown(seed, count, (x, share) =>
        [-100, -64, -24, 20, 62, 104].map(angle => leaf(x, 960 - 320 - share * 130, 64, 13, angle)).join(""),
      ),
      tone,
    ),
  ]),
  sheet(ridge(61, 862, 16, 5), BOTTOM, FULL),
);

const jungle = middle(
  "jungle",
  stand(33, 13, 800, 260, PALE, crown),
  sheet(ridge(62, 780, 20, 7), BOTTOM, soft("#c2c8be", "#dadfd4")),
  stand(35, 9, 860, 240, TREE, palm),
  shape(
    grown(36, 17, (x, share) => [-60, -30, 0, 30, 60].map(angle => leaf(x, 890, 90 + share * 60, 22, angle)).join("")),
    DARK,
  ),
  sheet(ridge(63, 872, 12, 6), BOTTOM, FULL),
);

// Hedges cut to shapes along a white path.
const hedge = (x, form) => [
  shape(
    form === 0
      ? ring(x, 800, 58) + ring(x, 712, 40) + ring(x, 650, 24)
      : form === 1
        ? way([
            [x - 62, 880],
            [x, 640],
            [x + 62, 880],
          ])
        : way([
            [x - 80, 880],
            [x - 80, 740],
            [x - 50, 740],
            [x - 50, 766],
            [x - 16, 766],
            [x - 16, 740],
            [x + 16, 740],
            [x + 16, 766],
            [x + 50, 766],
            [x + 50, 740],
            [x + 80, 740],
            [x + 80, 880],
          ]),
    { fill: soft("#c4ccc0", "#8c968a"), edge: "#eef2ea", thick: 4 },
  ),
];

const topiary = middle(
  "topiary",
  sheet(ridge(68, 820, 8, 4), BOTTOM, LIGHT),
  Array.from({ length: 9 }, (_, i) => hedge(108 + i * 216, i % 3)),
  box(0, 872, WIDTH, 210, 0, soft("#ffffff", "#dcdcd4")),
);

const seasons = middle(
  "seasons",
  sheet(ridge(71, 800, 16, 4), BOTTOM, soft("#dcecc0", "#b8cc98")),
  ["#f8b8cc", "#a8cc84", "#f0b850", "#f4f8ff"].map((tone, season) =>
    [0, 1, 2, 3].map(i => {
      const x = season * 486 + 66 + i * 118,
        y = 866 - (i % 2) * 26,
        high = 250 + ((i * 53) % 60);
      return [
        shape(trunk(x, y, high * 0.5, high * 0.03), "#8a7868"),
        shape(crown(x, y, high), soft(tone, darker(tone, 0.18))),
      ];
    }),
  ),
  sheet(ridge(72, 862, 8, 5), BOTTOM, soft("#cfe2b0", "#b4c890")),
);

module.exports = { pictures: [pines, oldwood, deadwood, bamboo, jungle, seasons, topiary] };
