// Fields and gardens.
const { box, disc, shape, placed } = require("../../svg.js");
const { points, crown, leaf } = require("../plants.js");
const { INK, solid, bar, rod, lines, shadow, barrel, crate } = require("../build.js");
const { HIGH, between, spots, grown, sign, land, dashed, rails, trees, trunks } = require("./common.js");

const sheaf = [
  shadow(56, 8),
  shape("M-34 0Q-10 -66 -50 -136Q-20 -158 0 -142Q22 -160 50 -136Q12 -66 34 0Z", solid("#e8b84a")),
  lines(["M-16 -10Q-2 -70 -24 -130M16 -10Q2 -70 24 -130M0 -8V-132"], "#9a6a20", 4, 0.6),
  bar(-22, -76, 44, 14, "#b8603c", 5, 3),
];
const scarecrow = [
  rod(0, 0, 0, -150, 10),
  rod(-88, -128, 88, -128, 9),
  shape("M-74 -146H74L70 -104L32 -108L40 -34L16 -46L0 -30L-18 -46L-40 -34L-32 -108L-70 -104Z", solid("#4a7a94")),
  bar(8, -86, 22, 22, "#d8a048", 2, 3),
  disc(0, -168, 26, solid("#ecd0a0")),
  [-9, 9].map(x => disc(x, -170, 3.5, INK)),
  shape("M-52 -180Q-24 -190 -22 -218Q0 -230 22 -218Q24 -190 52 -180Q0 -168 -52 -180Z", solid("#c89a44")),
];
module.exports = {
  sheaves: between(sheaf, scarecrow),
  orchard: [
    land("#a8c070"),
    trunks(8, 110),
    trees(crown, 8, 214, "#7ca04c"),
    spots(8, 150).map((x, i) =>
      points("-36,-128 8,-160 34,-112 -8,-104").map(([dx, y]) =>
        disc(x + dx, y - (i % 2) * 16, 10, solid("#d8503c", 3)),
      ),
    ),
    between(placed(0, 0, [barrel(-30), crate(40, 62)]), [
      rod(-34, 0, -12, -190, 8),
      rod(34, 0, 12, -190, 8),
      lines(["M-30 -36H30M-26 -76H26M-22 -116H22M-16 -156H16"], INK, 8),
    ]),
    rails("#c8a878", 46),
  ],
  maples: [
    land("#d0b068"),
    trunks(8, 120),
    trees(crown, 8, 226, "#e08038"),
    grown(
      spots(4, 260)
        .map(x => crown(x, -6, 150))
        .join(""),
      "#c8483a",
    ),
    dashed(12, 12, "14 38", "#e8a040"),
    rails("#b89468", 44),
  ],
  bamboo: [
    land("#88a860"),
    spots(34).map((x, i) =>
      box(x - 9, -HIGH + (i % 3) * 14, 18, HIGH - (i % 3) * 14, 3, {
        fill: i % 2 ? "#8ab45c" : "#a4c46c",
        edge: "#48683a",
        thick: 3,
      }),
    ),
    [50, 112, 174].map(y => dashed(y, 5, "17 35", "#48683a", 0.9)),
    grown(
      spots(20)
        .map((x, i) => [-60, -100, 70].map(turn => leaf(x, -150 - (i % 3) * 24, 56, 12, turn)).join(""))
        .join(""),
      "#6c9c48",
      2.5,
    ),
    between(sign("wood-pile", 110, "#a8c068"), sign("bamboo-shoot", 96, "#b8a060")),
  ],
  paddock: [
    dashed(150, 22, "3 40", "#6a8438", 0.5),
    between(sign("cow", 130, "#a86a40"), [sheaf, placed(70, 0, sheaf, 0.7)], sign("sheep", 110, "#f4f0e4")),
    rails("#a8794e", 84),
  ],
};
