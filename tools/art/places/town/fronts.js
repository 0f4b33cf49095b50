// What stands between the houses of a town's first row, where the town has a lay of its own (lays.js): on y = 0, up to 250
// high. The houses hide it but for the gaps at the columns' sides.
const { box, disc, line, placed, shape, darker, down } = require("../../svg.js");
const { WIDTH, along, around, layer, mass, ridge, spread, tables } = require("../land.js");
const { bush, crown, palm, reed, ring, stone, trunk, tuft } = require("../plants.js");
const { INK, arch, bar, glow, lines, rod, solid } = require("../build.js");

const TOP = 640,
  FOOT = 904,
  COLUMN = WIDTH / 5;
const n = Math.round;
const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));
// In every gap; the first one is at both sides of the picture.
const gaps = draw => times(5, k => around(k * COLUMN, 200, x => placed(x, 0, draw(k))));
const land = (height, look) => shape(`${along(height, 27)}V8H-60Z`, look);
const green = (ways, colour = "#84a45c") =>
  mass(ways, { fill: down(colour, darker(colour, 0.25)), edge: darker(colour, 0.55), thick: 4 });

const HULLS = ["#c0584a", "#4a7a94", "#7a9a5c", "#d8a044", "#8a6a9c"];
const posts = (tone, high) => [
  times(15, k => around(((k + 0.5) * WIDTH) / 15, 20, x => bar(x - 11, -high, 22, high + 6, tone, 5))),
  [11, 5].map(thick =>
    shape(`M0 ${-high + 16}` + times(15, () => `q${n(WIDTH / 30)} 36 ${n(WIDTH / 15)} 0`).join(""), {
      edge: thick > 9 ? INK : "#e0c898",
      thick,
    }),
  ),
];
const ship = k => [
  rod(0, -40, 0, -250, 11),
  shape("M8 -236Q44 -150 40 -70H8ZM-8 -206Q-34 -150 -34 -70H-8Z", solid(["#f8f0dc", "#f0d8a0", "#f4e4d0"][k % 3])),
  shape("M-84 -60H84Q74 0 44 6H-44Q-74 0 -84 -60Z", solid(HULLS[k], 5)),
  line(-76, -44, 76, -44, "#fff0d0", 6),
];

const all = {
  harbour: [box(-9, -56, WIDTH + 18, 66, 0, down("#b8dcdc", "#5c98ac")), gaps(ship), posts("#8a6848", 54)],
  marsh: [
    box(-9, -44, WIDTH + 18, 54, 0, down("#c4d4b4", "#7c9c88")),
    green(
      spread(601, 60)
        .flatMap(([x, share]) => around(x, 20, at => reed(at, 0, n(110 + share * 100))))
        .join(""),
      "#98a860",
    ),
    posts("#8a6848", 62),
  ],
  jetties: [
    mass(
      spread(603, 18)
        .flatMap(([x, share]) => around(x, 200, at => ring(at, -20, n(90 + share * 40), n(60 + share * 50))))
        .join(""),
      { fill: down("#ffffff", "#e4e0f0"), edge: "#b4acc8", thick: 4 },
    ),
    posts("#b08c64", 84),
  ],
  // A balustrade, and lamps on it
  canals: [
    box(-9, -104, WIDTH + 18, 22, 4, solid("#e4dac8")),
    times(40, k => shape(`M${n(((k + 0.5) * WIDTH) / 40 - 10)} 0q-14 -44 4 -82h12q18 38 4 82Z`, solid("#d4c8b4", 3.5))),
    box(-9, -18, WIDTH + 18, 24, 0, solid("#c4b8a4")),
    gaps(() => [
      bar(-24, -124, 48, 128, "#d4c8b4"),
      rod(0, -124, 0, -200, 10, "#5c5c64"),
      glow(0, -216, 70, "#ffe0a0", 0.6),
      disc(0, -216, 21, solid("#fff0c0")),
    ]),
  ],
  slope: [0, 1, 2].map(i => [
    green(times(24, k => ring(((k + (i % 2) / 2) * WIDTH) / 24, -184 + i * 64, 46, 34)).join(""), "#84ac64"),
    box(-9, -176 + i * 64, WIDTH + 18, 70, 0, solid("#bcb09a")),
    line(0, -144 + i * 64, WIDTH, -144 + i * 64, "#5a5040", 52, { dash: "4 66", alpha: 0.22 }),
    box(-9, -182 + i * 64, WIDTH + 18, 14, 0, solid("#e4dac4", 3.5)),
  ]),
  camp: [
    green(
      spread(605, 50)
        .flatMap(([x, share]) => around(x, 60, at => tuft(at, 4, n(40 + share * 40))))
        .join(""),
      "#a0a060",
    ),
    // Ropes with cloths from spear to spear
    gaps(k => [
      [-1, 1].map(side => lines([`M0 -190Q${side * 100} -120 ${(side * COLUMN) / 2} -130`], "#6a4c30", 5)),
      times(7, j => {
        const x = (j - 3) * 50;
        return shape(
          `M${x - 17} ${-186 + Math.abs(j - 3) * 17}h34l-17 44Z`,
          solid(["#c8503c", "#4a8a94", "#e0b050"][(j + k) % 3], 3),
        );
      }),
      rod(0, 4, 0, -214, 13),
      shape("M-16 -212L0 -252L16 -212L0 -200Z", solid("#c4c8cc")),
    ]),
  ],
  // An arcade
  plaza: [
    box(-9, -206, WIDTH + 18, 212, 0, solid("#ecdcc0")),
    times(20, k =>
      arch(((k + 0.5) * WIDTH) / 20, 66, 150, { fill: down("#8a6a54", "#5a4034"), edge: "#b89c7c", thick: 7 }),
    ),
    box(-9, -216, WIDTH + 18, 22, 0, solid("#c8704c")),
    times(40, k =>
      shape(
        `M${n((k * WIDTH) / 40)} -196h${n(WIDTH / 40)}l-4 28q-20 16 -40 0Z`,
        solid(k % 2 ? "#f8f0dc" : "#c8584a", 3),
      ),
    ),
  ],
  trees: [
    green(
      spread(607, 16)
        .flatMap(([x, share]) => around(x, 200, at => ring(at, n(-90 - share * 50), 110, 70)))
        .join(""),
      "#6c9c74",
    ),
    gaps(() => [
      shape("M-60 8Q-46 -90 -52 -262H52Q46 -90 60 8Z", solid("#8a7458", 6)),
      lines(["M-24 -10q8 -90 0 -230M6 -20q-8 -80 4 -220M30 -6q-6 -90 -2 -210"], "#54422e", 6, 0.5),
      glow(0, -130, 90, "#ffd070", 0.7),
      bar(-15, -152, 30, 44, "#ffe08a", 10),
    ]),
  ],
  mine: [
    land(tables(609, -150, 40, 7), { fill: down("#b8aca4", ["#8c8078", 60], "#6c625e"), edge: "#3a302c", thick: 6 }),
    placed(0, 8, shape(along(tables(609, -150, 40, 7), 27, false), { edge: "#fff4e4", thick: 8, alpha: 0.6 })),
    gaps(k => [
      arch(0, 108, 150, { fill: down("#4a3c34", "#18100c"), edge: "#54402c", thick: 14 }),
      glow(0, -80, 70, "#ffb850", 0.8),
      disc(0, -112, 11, solid("#ffe08a", 3)),
      k % 2 ? "" : lines(["M-18 0L-8 -70M18 0L8 -70"], "#9a9ca4", 6),
    ]),
  ],
  fields: [
    land(ridge(611, -70, 22, 5), { fill: down("#dcc060", "#b89444"), edge: "#7a6430", thick: 4 }),
    green(
      spread(613, 34)
        .flatMap(([x, share]) => around(x, 90, at => bush(at, 4, n(80 + share * 50))))
        .join(""),
    ),
    gaps(() => [shape(trunk(0, 4, 130, 15), solid("#8a6240")), green(crown(0, 0, 240), "#7ca04c")]),
  ],
  dunes: [
    land(ridge(615, -60, 34, 4), { fill: down("#f4dca4", "#d8b478"), edge: "#8a6438", thick: 4 }),
    gaps(k => [green(palm(0, 4, 230 - (k % 2) * 30), "#88a458"), green(stone(44, 6, 60, 32), "#c8a070")]),
  ],
  canyon: [
    land(tables(617, -140, 60, 6), { fill: down("#e09468", ["#c06848", 55], "#94482f"), edge: "#4c2418", thick: 6 }),
    [90, 44].map(y => line(0, -y, WIDTH, -y, "#7a3424", 13, { alpha: 0.26, dash: "210 34 120 26" })),
    gaps(k => [
      rod(0, 0, 0, -232, 12),
      shape("M6 -226h72l-18 34l18 34h-72Z", solid(["#b8473a", "#3f8a86", "#d8a044"][k % 3], 3.5)),
    ]),
  ],
  graves: [
    land(ridge(619, -50, 26, 5), { fill: down("#8c8c7c", "#5c5c50"), edge: "#34342c", thick: 4 }),
    shape(times(81, k => `M${n((k * WIDTH) / 81)} 0V-118m-8 14l8 -26l8 26`).join(""), { edge: "#3c3844", thick: 8 }),
    [-96, -26].map(y => line(0, y, WIDTH, y, "#3c3844", 9)),
    gaps(() => [
      bar(-28, -150, 56, 156, "#948e98", 3, 5),
      bar(-38, -164, 76, 20, "#7c7680"),
      glow(0, -186, 70, "#ffd070", 0.75),
      bar(-9, -196, 18, 34, "#f4ead0", 4, 3),
      disc(0, -204, 9, "#ffb636"),
    ]),
  ],
};
module.exports = {
  pictures: Object.entries(all).map(([name, parts]) => layer(`front/${name}`, TOP, FOOT + 14, placed(0, FOOT, parts))),
};
