// What is made and sold there.
const { box, disc, shape, line, placed, down } = require("../../svg.js");
const { points } = require("../plants.js");
const { INK, GOLD, solid, bar, lines, glow, puffs, barrel, crate, arch } = require("../build.js");
const { things } = require("../yards.js");
const { HIGH, between, spots, sign, strip, dashed, wall, shop, LANE } = require("./common.js");

const furnace = [
  bar(-76, -136, 152, 138, "#8a807c", 4, 5),
  bar(-30, -HIGH, 60, 106, "#746c6c", 3, 5),
  bar(-40, -HIGH, 80, 18, "#5a5258", 3),
  lines(["M-74 -96H-46M46 -96H74M-74 -52H-50M50 -52H74"], "#4a4444", 5, 0.6),
  glow(0, -44, 110, "#ff9a40", 0.6),
  arch(0, 84, 96, { fill: down("#ffd870", "#f06a28"), edge: "#3a3030", thick: 8 }),
];
module.exports = {
  stalls: between(...["#c0503c", "#3f7f86", "#c88a2c", "#6a8a4a"].map(shop)),
  forges: [
    wall("#7c7a82", 176),
    between(
      furnace,
      [sign("anvil", 110, "steel"), glow(0, -130, 60, "#ffb860", 0.5)],
      furnace,
      sign("coal-pile", 100, "#4a464c"),
    ),
    dashed(8, 14, "40 6", "#4a4650", 0.6),
  ],
  pipes: [
    wall("#b8a488", 130),
    [170, 70].map((y, i) => [
      dashed(y, 40, "2000 1", INK),
      dashed(y, 30, "2000 1", ["#c88a4c", "#6a9a90"][i]),
      dashed(y + 7, 7, "2000 1", "#ffe8b8", 0.6),
      dashed(y, 46, "16 240", "#6a5248"),
    ]),
    between([sign("valve", 100, "#d8503c"), puffs(50, -190, 1.1)], sign("big-gear", 150, "#c8a050"), [
      bar(-44, -HIGH, 88, 236, "#8a9a94", 20, 5),
      disc(0, -150, 30, solid("#f4ecd0")),
      line(0, -150, 16, -168, "#c0402c", 6),
      puffs(0, -240, 0.8),
    ]),
  ],
  timber: [
    between(
      [0, 1, 2, 3].map(row =>
        Array.from({ length: 5 - row }, (_, i) =>
          placed((i - (4 - row) / 2) * 52, -26 - row * 44, [
            disc(0, 0, 26, solid("#d8b07c")),
            disc(0, 0, 13, { edge: "#a07040", thick: 4 }),
          ]),
        ),
      ),
      [sign("stump-regrowth", 140, "wood"), placed(96, 0, sign("axe-in-stump", 84, "wood"))],
    ),
  ],
  crates: [
    between(
      [crate(-70, 96), crate(38, 96), crate(-16, 84, -92)],
      things.crane[1],
      [crate(-40, 90), barrel(56, 0, 1.3), barrel(0, -86, 1)],
      [barrel(-70, 0, 1.4), barrel(0, 0, 1.4), barrel(70, 0, 1.4), barrel(-35, -100, 1.3), barrel(35, -100, 1.3)],
    ),
  ],
  vaults: [
    wall("#b89c68", 196, "#e0b850"),
    between(
      ...[0, 1].map(i => [
        disc(0, -100, 84, solid(["#c8a050", "#a8a4a0"][i], 6)),
        disc(0, -100, 62, solid(["#e0bc68", "#c4c0bc"][i], 5)),
        points("0,-76 54,-54 76,0 54,54 0,76 -54,54 -76,0 -54,-54").map(([x, y]) => disc(x, y - 100, 6, INK)),
        lines(["M-40 -100H40M0 -140V-60"], INK, 18),
        lines(["M-40 -100H40M0 -140V-60"], GOLD, 9),
        disc(0, -100, 15, solid(GOLD)),
      ]),
    ),
  ],
  clocks: [
    wall("#a8a4ac", 190, "#6a7a94"),
    between(
      ...["2,10", "7,3", "12,6", "9,1"].map(time => [
        disc(0, -106, 82, solid("#6a7a94", 6)),
        disc(0, -106, 64, { fill: "#fdf6e2", edge: INK, thick: 4 }),
        Array.from({ length: 12 }, (_, i) => placed(0, -106, line(0, -58, 0, -48, INK, 6), 1, i * 30)),
        time
          .split(",")
          .map((hour, i) =>
            placed(0, -106, line(0, 6, 0, i ? -34 : -48, INK, i ? 10 : 6, { ends: true }), 1, hour * 30),
          ),
      ]),
    ),
  ],
  letters: [
    strip(0, 200, solid("#8a6848", 5)),
    [30, 86, 142].map((y, row) =>
      spots(17, LANE + 14).map((x, i) => [
        box(x - 42, -y - 36, 84, 44, 3, { fill: "#3c2a20", edge: "#c09a68", thick: 6 }),
        (i * 5 + row * 3) % 4
          ? placed(
              x,
              -y - 18,
              shape("M-26 -16h52v32h-52ZM-26 -16L0 6L26 -16", { fill: "#fffaf0", edge: "#9a8468", thick: 3 }),
              1,
              ((i * 7 + row * 5) % 5) * 5 - 10,
            )
          : "",
      ]),
    ),
    strip(196, 222, solid("#b8473a")),
  ],
};
