// How a town lives, and what it remembers.
const { box, disc, oval, shape, line, placed, darker } = require("../../svg.js");
const { ring, fir, tuft, leaf, stone } = require("../plants.js");
const { INK, GOLD, solid, bar, rod, lines, glow, shadow, arch, wheel, flag } = require("../build.js");
const {
  HIGH,
  between,
  spots,
  all,
  grown,
  sign,
  strip,
  land,
  dashed,
  wall,
  rails,
  strung,
  cloths,
  LANE,
} = require("./common.js");

const tent = (tone, flap = "#3a2018") => [
  shadow(110, 12),
  shape("M-118 0Q-40 -70 0 -206Q40 -70 118 0Z", solid(tone, 5)),
  shape("M-34 0L0 -130L34 0Z", flap),
  lines(["M-66 -40Q-30 -90 -6 -180M66 -40Q30 -90 6 -180"], darker(tone, 0.4), 4, 0.6),
  flag(0, -204, 30, "#c0503c", 44),
];
const totem = [
  ["#c8503c", "#4a8a94", "#e0b050"].map((tone, i) => [
    bar(-36, -70 - i * 62, 72, 66, tone, 10),
    [-15, 15].map(x => [disc(x, -44 - i * 62, 10, "#fff0cc"), disc(x, -44 - i * 62, 4, INK)]),
    lines([`M-20 ${-18 - i * 62}h40`], INK, 8),
  ]),
  [-1, 1].map(side =>
    shape(
      `M${side * 34} -190Q${side * 92} -190 ${side * 96} -234Q${side * 60} -216 ${side * 34} -214Z`,
      solid("#f0e4c8", 4),
    ),
  ),
];
module.exports = {
  laundry: [
    strung(206, i =>
      shape(
        [
          "M-26 0h52l4 74h-24l-6 -44l-6 44h-24Z",
          "M-30 0h60v84h-60Z",
          "M-22 0h44l20 26l-14 12l-8 -8v50h-40v-50l-8 8l-14 -12Z",
        ][i % 3],
        solid(cloths[i % 5], 3),
      ),
    ),
  ],
  tents: between(tent("#d8b47c"), tent("#b8603c"), tent("#c8a468"), tent("#7a8a6a")),
  ribs: [
    [13, 0].map(more =>
      lines(
        spots(13).map((x, i) => `M${x} 0Q${x - 74} -120 ${x + 34} ${-210 + (i % 3) * 14}`),
        more ? "#8a7a5c" : "#f6ecd4",
        20 + more,
      ),
    ),
    between(sign("dinosaur-bones", 120, "bone"), sign("animal-skull", 110, "bone")),
  ],
  feast: [
    strung(216, i => [
      glow(0, 36, 62, "#ffb848", 0.6),
      line(0, 0, 0, 14, INK, 4),
      oval(0, 36, 22, 24, solid(i % 2 ? "#d8402c" : "#e8a030", 3)),
      line(0, 60, 0, 74, GOLD, 5),
    ]),
    strip(10, 86, solid("#c8483a", 4)),
    strip(76, 96, solid("#f4ead0", 3)),
    spots(21, LANE + 30).map((x, i) =>
      i % 3
        ? [bar(x - 12, -128, 24, 36, "#d8a048", 4, 3), oval(x, -128, 14, 7, "#fffaf0")]
        : [
            oval(x, -98, 36, 9, solid("#f4f0e4", 3)),
            shape(ring(x - 8, -110, 14, 12) + ring(x + 12, -108, 12, 10), solid("#b8703c", 3)),
          ],
    ),
  ],
  wagons: [
    between(
      ...["#d0604a", "#f0e0b8", "#5a9a9a", "#e8b04a"].map(tone => [
        shadow(130, 12),
        shape("M-112 -78Q-124 -208 0 -212Q124 -208 112 -78Z", solid(tone, 5)),
        lines(["M-56 -84Q-60 -200 -20 -208M56 -84Q60 -200 20 -208M0 -84V-208"], darker(tone, 0.4), 5, 0.5),
        bar(-124, -86, 248, 36, "#a8764a", 4, 5),
        [-72, 72].map(x => wheel(x, -38, 34)),
      ]),
    ),
  ],
  snow: [
    land("#eef4fc"),
    grown(
      spots(12, 140)
        .map((x, i) => fir(x, -70 - (i % 2) * 30, 156))
        .join(""),
      "#8ab0b4",
    ),
    between(
      [
        shape("M-110 0Q-110 -150 0 -152Q110 -150 110 0Z", solid("#e4f0fc", 5)),
        lines(["M-104 -44H104M-88 -90H88M-50 -88V-46M20 -88V-46M70 -44V-2M-76 -44V-2M0 -148V-92"], "#8aa8c8", 5, 0.7),
        arch(0, 66, 76, { fill: "#2c4460", edge: "#8aa8c8", thick: 7 }),
      ],
      [sign("snowman", 150, "#f4f8fc"), placed(100, 0, sign("ice-cube", 70, "#a8d8f0"))],
    ),
    grown(
      spots(17)
        .map((x, i) => ring(x, -4, 74, 22 + (i % 2) * 10))
        .join(""),
      "#f8fbff",
      3,
    ),
  ],
  hoardings: [
    all(9, i => [
      [-66, 66].map(x => rod(x, 0, x, -HIGH + 20, 10)),
      bar(-88, -206 + (i % 3) * 14, 176, 120, ["#e8dcc0", "#c8a878", "#f4f0e8"][i % 3], 3, 5),
      i % 2
        ? lines([`M-60 ${-170 + (i % 3) * 14}h90M-60 ${-140 + (i % 3) * 14}h${60 + i * 6}`], "#a89c88", 7, 0.8)
        : "",
    ]),
    wall("#b4ac9c", 30),
  ],
  lights: [
    land("#6c5c74"),
    all(7, i => [
      shadow(110, 10),
      shape("M-96 0V-112Q-50 -146 0 -138Q60 -150 96 -112V0Z", solid(["#8a7a94", "#9a8478", "#7a8a8c"][i % 3])),
      lines(["M-50 -124V0M46 -130V0M-96 -50H96"], "#4a3c50", 5, 0.5),
    ]),
    strung(222, i => [
      glow(0, 18, 50, ["#ffd870", "#ff9a78", "#a8e0d0"][i % 3], 0.8),
      disc(0, 18, 13, solid(["#ffe9a8", "#ffb498", "#c8f0e4"][i % 3], 3)),
    ]),
  ],
  drums: [
    between(
      ...["#b8473a", "#3f8a86"].map(tone => [
        shadow(120, 12),
        lines(["M-84 0L-40 -70M84 0L40 -70"], INK, 20),
        disc(0, -118, 96, solid(tone, 6)),
        disc(0, -118, 74, solid("#f0dcb4", 5)),
        shape("M0 -178L18 -132L60 -118L18 -104L0 -58L-18 -104L-60 -118L-18 -132Z", { fill: tone, alpha: 0.75 }),
      ]),
    ),
    all(19, i =>
      shape(`M-26 0V${-70 - (i % 3) * 12}L0 ${-104 - (i % 3) * 12}L26 ${-70 - (i % 3) * 12}V0Z`, solid("#9a6844")),
    ),
  ],
  horns: [
    all(11, i => [
      rod(0, 0, 0, -HIGH + 30, 11),
      shape(`M5 ${-HIGH + 36}h70l-16 30l16 30h-70Z`, solid(cloths[i % 3], 3.5)),
    ]),
    between([rod(-60, 0, -10, -110, 12), rod(60, 0, 10, -110, 12), placed(0, -70, sign("hunting-horn", 150, "bone"))]),
    rails("#8a5a3c", 56),
  ],
  totems: [between(totem), strung(190, i => shape("M-24 0h48l-24 56Z", solid(cloths[i % 3], 3)))],
  masks: [
    all(19, i =>
      shape(
        `M-24 0V${-120 - (i % 3) * 16}L0 ${-150 - (i % 3) * 16}L24 ${-120 - (i % 3) * 16}V0Z`,
        solid(i % 2 ? "#b89058" : "#a87c48"),
      ),
    ),
    dashed(60, 12, "16 10", "#f0dcb0"),
    between(placed(0, -34, sign("tribal-mask", 200, "#c8703c")), placed(0, -34, sign("totem-mask", 200, "#6a9a90"))),
  ],
  umbrellas: [
    between(
      ...["#d8503c", "#3f8a94", "#e0a840", "#8a6ab0"].map(tone => [
        shadow(80, 9),
        rod(0, 0, 0, -196, 9),
        shape(
          "M-128 -118Q-104 -214 0 -220Q104 -214 128 -118q-22 -22 -44 0q-20 -22 -42 0q-20 -22 -42 0q-22 -22 -42 0q-22 -22 -42 0q-22 -22 -44 0Z",
          solid(tone, 5),
        ),
        lines(["M0 -214Q-50 -180 -42 -122M0 -214Q50 -180 42 -122"], darker(tone, 0.4), 4, 0.6),
        bar(-62, -58, 124, 14, "#a8794e", 4),
        [-44, 44].map(x => line(x, -46, x, 0, "#6b452a", 9)),
      ]),
    ),
  ],
  cages: [
    between(
      ...["#3f9a94", "#d8503c", "#e0a840"].map(tone => [
        shadow(90, 10),
        placed(0, -50, sign("hummingbird", 80, tone)),
        lines(
          [
            "M-84 -10V-120Q-80 -204 0 -208Q80 -204 84 -120V-10M-42 -10V-130Q-38 -190 0 -208Q38 -190 42 -130V-10M0 -208V-10M-84 -110H84",
          ],
          INK,
          13,
        ),
        lines(
          [
            "M-84 -10V-120Q-80 -204 0 -208Q80 -204 84 -120V-10M-42 -10V-130Q-38 -190 0 -208Q38 -190 42 -130V-10M0 -208V-10M-84 -110H84",
          ],
          "#d8a848",
          7,
        ),
        bar(-96, -22, 192, 24, "#8a5f3c", 4, 5),
      ]),
    ),
  ],
  rampart: [
    strip(0, 170, solid("#b4aca0", 5)),
    [20, 60, 100, 140].map((y, i) => dashed(y, 36, `${i % 2 ? 92 : 78} 6`, "#6a6258", 0.18)),
    all(16, i => ((i * 5) % 7 > 1 ? bar(-36, -212, 72, 48, "#b4aca0", 3, 5) : grown(tuft(0, -168, 40), "#8a9a58", 3))),
    between(
      [
        arch(0, 74, 96, { fill: "#4a4038", edge: "#d4ccc0", thick: 9 }, -40),
        lines(["M-14 -44V-128M14 -44V-128"], "#8a8680", 7),
      ],
      grown([-30, 0, 34].map(x => leaf(x, -170, 110, 20, 180 + x)).join(""), "#7c9c54"),
    ),
    grown(stone(330, 4, 90, 50) + stone(1250, 4, 120, 60) + stone(1600, 4, 70, 40), "#a49c90"),
  ],
  bars: [
    lines(
      spots(48).map(x => `M${x} 0V-176m-9 16l9 -26l9 26`),
      "#2c2834",
      9,
    ),
    [24, 140].map(y => strip(y, y + 12, solid("#4a4450", 3))),
    between(
      [
        bar(-30, -200, 60, 202, "#8a8290", 3, 5),
        bar(-40, -212, 80, 18, "#746c7c", 3),
        glow(0, -228, 70, "#ffd070", 0.7),
        sign("padlock", 70, GOLD),
      ],
      sign("keyring", 110, "#d8a848"),
    ),
  ],
  moons: [
    land("#6c9888"),
    all(
      19,
      () => [arch(0, 92, 160, solid("#e4eee8")), arch(0, 60, 128, { fill: "#5c8c88", edge: "#8aa8a4", thick: 4 })],
      LANE,
    ),
    strip(154, 172, solid("#f0f6f0")),
    between([
      glow(0, -166, 120, "#dcecff", 0.8),
      shape("M14 -226A62 62 0 1 0 56 -134A54 54 0 0 1 14 -226Z", solid("#f8fbff")),
      oval(0, -40, 96, 26, solid("#d4e0dc")),
      oval(0, -42, 76, 17, "#3c6c88"),
      bar(-70, -34, 140, 36, "#c4d0cc"),
    ]),
  ],
  birches: [
    land("#6c9c90"),
    spots(22).map((x, i) => [
      box(x - 9, -HIGH + 6, 18, HIGH - 6, 3, { fill: "#e4ece8", edge: "#7c908c", thick: 3 }),
      lines([`M${x - 7} ${-60 - (i % 4) * 20}h8M${x} ${-120 - (i % 3) * 18}h7`], "#5c706c", 4),
    ]),
    grown(
      spots(13)
        .map((x, i) => ring(x, -204 + (i % 2) * 12, 92, 36))
        .join(""),
      "#a8c8c4",
    ),
    between([glow(0, -120, 80, "#dcecff", 0.8), placed(0, -80, sign("paper-lantern", 84, "#e4f0fc"))]),
  ],
};
