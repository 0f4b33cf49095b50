// What stands about between the targets of a region: in towns what people use and leave, elsewhere what grows there.
const { disc, oval, shape, line, placed, darker, lighter, down } = require("../svg.js");
const { WIDTH, around, layer } = require("./land.js");
const { points, ring, bush, tuft, reed, leaf, deadTree, mushroom, cactus, stone, fir } = require("./plants.js");
const {
  WOOD,
  BEAM,
  INK,
  GOLD,
  solid,
  poly,
  bar,
  pillar,
  rod,
  lines,
  glow,
  shadow,
  flowers,
  barrel,
  crate,
  wheel,
} = require("./build.js");

// --- Things ---
const grown = (way, colour, thick = 4) => shape(way, solid(colour, thick));
const rocks = (tone = "#9a948c") => [shadow(80, 9), grown(stone(-22, 4, 96, 62) + stone(44, 8, 54, 34), tone)];
const shrub = (tone = "#6f9a4c", dots = "#f4f0e0") => [
  shadow(84, 9),
  grown(bush(0, 4, 150), tone),
  points("-44,-22 -8,-48 26,-26 52,-16 -24,-12").map(([x, y]) => disc(x, y, 6, dots)),
];
const blooms = tones => [
  grown(tuft(-30, 6, 50) + tuft(26, 8, 42), "#6f9a4c", 2.5),
  points("-56,-24 -34,-48 -10,-30 12,-34 34,-44 54,-20").map(([x, y], i) => [
    disc(x, y, 11, solid(tones[i % tones.length], 3)),
    disc(x, y, 4, "#fff2b0"),
  ]),
];
const log = [
  shadow(100, 10),
  bar(-90, -44, 160, 46, "#9a7048", 20, 4),
  lines(["M-60 -30H20M-40 -14H40"], "#5f4028", 4, 0.6),
  disc(70, -21, 23, solid("#d8b07c")),
  disc(70, -21, 11, { edge: "#a07848", thick: 4 }),
  grown(mushroom(-44, -42, 34), "#d0604c", 3),
];
const bones = [
  shadow(80, 9),
  lines(
    [-50, -18, 14, 46].map(x => `M${x} 2Q${x - 30} -50 ${x + 8} -${96 - Math.abs(x) * 0.6}`),
    "#8a7a5c",
    16,
  ),
  lines(
    [-50, -18, 14, 46].map(x => `M${x} 2Q${x - 30} -50 ${x + 8} -${96 - Math.abs(x) * 0.6}`),
    "#f2e8cc",
    9,
  ),
];
const lamp = [
  shadow(50, 8),
  pillar(0, 14, 190, "#4a4440"),
  bar(-22, -12, 44, 14, "#4a4440"),
  glow(0, -208, 76, "#ffd890", 0.5),
  shape("M-24 -190L-18 -236H18L24 -190Z", solid("#ffe9a8", 5)),
  poly(points("-32,-234 0,-260 32,-234"), "#4a4440", 3),
];
const bench = [
  shadow(92, 9),
  bar(-84, -92, 168, 20, WOOD),
  bar(-84, -64, 168, 14, WOOD),
  bar(-92, -44, 184, 16, "#a8794e"),
  [-68, 68].map(x => line(x, -88, x, 4, BEAM, 11)),
];
const handcart = [
  shadow(110, 11),
  shape("M-84 -62Q-60 -128 0 -128Q60 -128 84 -62Z", solid("#e0b84c", 4)),
  lines(["M-50 -84q20 -20 42 0M4 -96q18 -16 36 2"], "#a07c2c", 4, 0.7),
  poly(points("-96,-72 96,-72 80,-26 -80,-26"), WOOD, 4),
  rod(84, -50, 142, -18, 8),
  wheel(-10, -22, 30),
];
const planter = [
  shadow(74, 9),
  flowers(0, -46, 116),
  bar(-64, -44, 128, 48, "#b8704a", 4, 4),
  line(-58, -30, 58, -30, "#e09a6c", 5),
];
const hen = (x, tone) =>
  placed(x, 4, [
    lines(["M-6 0v-14M8 0v-14"], "#d89030", 5),
    shape("M-34 -44Q-30 -12 6 -12Q36 -14 34 -44L40 -62Q30 -78 18 -66L10 -46Q-10 -40 -30 -62Z", solid(tone, 3.5)),
    shape("M20 -70q4 -14 12 -4q8 -6 6 8Z", "#d0402c"),
    shape("M40 -62l14 5l-14 6Z", "#e8a030"),
    disc(31, -61, 3, INK),
  ]);
const stores = [shadow(110, 11), crate(-44, 74), barrel(34, 4, 1.05), barrel(86, 8, 0.8)];
const pots = [
  shadow(90, 9),
  points("-48,1.3 10,0.9 56,1.1").map(([x, size], i) =>
    placed(
      x,
      4,
      [
        shape(
          "M-15 -66h30v12q22 16 14 40q-6 14 -14 14h-30q-8 0 -14 -14q-8 -24 14 -40Z",
          solid(["#c0663c", "#5f8a94", "#d8a048"][i]),
        ),
        lines(["M-25 -32l12 10l13 -10l13 10l12 -10"], "#fff0cc", 4, 0.7),
      ],
      size,
    ),
  ),
];
const kettle = [
  shadow(80, 10),
  glow(0, -30, 80, "#ffb347", 0.6),
  lines(["M-66 4L-4 -150M66 4L4 -150"], INK, 15),
  lines(["M-66 4L-4 -150M66 4L4 -150"], "#a8794e", 8),
  shape("M-30 4Q-34 -26 -6 -46Q26 -28 28 4Z", down("#ffd45a", "#e8622a")),
  shape("M-34 -96H34Q40 -50 0 -48Q-40 -50 -34 -96Z", solid("#5a5660")),
  line(0, -146, 0, -100, INK, 5),
];
const warDrum = [
  shadow(76, 9),
  shape("M-60 -82L-44 4H44L60 -82Z", solid("#a8483a")),
  lines(["M-58 -70L-36 -4L-16 -70L0 -4L16 -70L36 -4L58 -70"], "#f0dcb0", 5),
  oval(0, -84, 62, 20, solid("#ecd8b4")),
];
const spears = [
  shadow(70, 9),
  [-36, 0, 36].map((x, i) => [
    rod(x * 1.5, 4, -x * 0.4, -168, 7),
    placed(-x * 0.4, -166, grown("M0 -46L15 -6L0 6L-15 -6Z", "#b8c0c8"), 1, -x * 0.5),
  ]),
  lines(["M-30 -84H30"], "#c04a3c", 9),
];
const shield = [
  shadow(60, 8),
  disc(0, -58, 60, solid("#a8603c", 5)),
  disc(0, -58, 44, { edge: GOLD, thick: 6 }),
  disc(0, -58, 13, solid(GOLD)),
];
const crystals = tone => [
  glow(0, -50, 90, tone, 0.5),
  points("-34,-70,-16 34,-60,18 0,-112,0").map(([x, top, turn]) =>
    placed(x, 4, grown(`M-16 0L-18 ${top + 22}L0 ${top}L18 ${top + 22}L16 0Z`, tone), 1, turn),
  ),
];
const puddle = [
  oval(0, -6, 110, 20, { fill: "#bfe4e8", edge: "#ffffff", thick: 4 }),
  grown(reed(-70, 0, 130) + reed(-50, 4, 100, -8), "#7a9a5c", 3),
];
const snowy = [
  shadow(84, 9),
  grown(fir(-20, 4, 190) + fir(48, 8, 130), "#6a9088"),
  grown(ring(0, 6, 92, 14), "#f4f8ff", 3),
];
const mound = [grown("M-96 8Q-70 -50 -10 -48Q60 -46 96 8Z", "#f4f8ff", 3), grown(stone(30, -20, 56, 40), "#9aa4b4")];
const stump = [
  shadow(70, 9),
  shape("M-60 6Q-44 -20 -42 -64H42Q44 -20 60 6Z", solid("#8a6848")),
  oval(0, -64, 42, 13, solid("#dcb888")),
  oval(0, -64, 20, 6, { edge: "#a07848", thick: 4 }),
];
const ferns = tone => [
  shadow(80, 8),
  grown([-76, -48, -20, 12, 44, 74].map(angle => leaf(0, 4, 104, 17, angle)).join(""), tone, 3),
];
const caps = tone => [shadow(70, 8), grown(mushroom(-26, 4, 104) + mushroom(36, 8, 70), tone)];
const cloudlet = grown(ring(-40, -10, 52, 34) + ring(20, -26, 58, 44) + ring(66, -6, 40, 28), "#fdfbff", 3);

// --- Where they stand: between the targets of the second street and of the third, and small ones before the first ---
const PLACES = [1496, 1904].flatMap((y, row) =>
  [368, 752, 1136, 1520, 1912].map((x, i) => [x + ((i * 37 + row * 53) % 60) - 30, y]),
);
// Two for each land, so that neighbours differ
const yard = (name, things) =>
  [1, 2].map(turn =>
    layer(
      `yard/${name}${turn}`,
      1230,
      1940,
      PLACES.map(([x, y], i) =>
        around(x, 150, at => placed(at, y, things[(i * 3 + turn + (i > 4 ? 2 : 0)) % things.length])),
      ),
    ),
  );

const hens = [hen(-34, "#f6efe0"), hen(44, "#c07840")];
const meadow = ["#e0607a", "#f6d060", "#a07ad0"];

module.exports = {
  pictures: [
    yard("联盟", [stores, lamp, planter, hens, bench, handcart, blooms(meadow)]),
    yard("部落", [pots, spears, kettle, warDrum, stores, shield, bones]),
    yard("grass", [shrub(), rocks(), blooms(meadow), log, shrub("#86a850", "#f0b040")]),
    yard("earth", [
      rocks("#b08868"),
      grown(cactus(0, 4, 150), "#7a9a5c"),
      bones,
      grown(tuft(0, 6, 80), "#b8a050", 3),
      stump,
    ]),
    yard("snow", [snowy, mound, rocks("#a4b0c0"), stump]),
    yard("sand", [
      rocks("#d0b084"),
      grown(tuft(0, 6, 96), "#b0a050", 3),
      log,
      grown(tuft(-20, 6, 60) + tuft(34, 8, 44), "#c0a850", 3),
    ]),
    yard("woodland", [log, ferns("#5f9058"), caps("#c8604c"), stump, shrub("#5f8a58", "#e0607a")]),
    yard("wet", [puddle, rocks("#98a098"), ferns("#7a9a68"), log]),
    yard("paving", [lamp, planter, bench, stores]),
    yard("rock", [crystals("#7ac0e8"), rocks("#8a84a0"), caps("#a078d0"), crystals("#b088f0")]),
    yard("ash", [rocks("#6a6064"), grown(deadTree(0, 6, 190), "#5a4a48"), crystals("#ff9a50"), stump]),
    yard("cloud", [cloudlet, crystals("#f0b8d8"), cloudlet, blooms(["#f4b8d0", "#ffffff"])]),
  ].flat(),
};
