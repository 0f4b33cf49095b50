// What stands about between the targets of a region, where there is room for it: in towns what this people uses and
// leaves, elsewhere what grows there. Each is as wide as it needs, 280 high, and stands in its middle, 20 above its edge.
const { disc, oval, shape, line, placed, picture, lighter, down } = require("../svg.js");
const { thing } = require("../things/painted.js");
const { partsOf } = require("../things/parts.js");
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
  glow(0, -208, 52, "#ffd890", 0.6),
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
const barrow = [
  shadow(90, 9),
  shape("M-44 -84Q-20 -112 6 -104Q40 -112 54 -84Z", solid("#8a6444", 4)),
  rod(-40, -44, -46, -2, 8),
  poly(points("-58,-88 66,-88 40,-38 -34,-38"), WOOD, 4),
  rod(-104, -64, 56, -26, 8),
  wheel(56, -24, 24),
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
const canoe = [
  shadow(104, 9),
  rod(-30, -34, 92, -78, 7, "#c89a64"),
  shape("M86 -80L116 -98Q130 -96 124 -82L96 -66Z", solid("#d8b07c", 3)),
  shape("M-112 -62Q0 -20 112 -60Q100 -6 66 4H-64Q-100 -6 -112 -62Z", solid("#a8704a")),
  lines(["M-102 -42Q0 -6 102 -40"], "#5a3a22", 4, 0.5),
];
const washing = [
  shadow(100, 9),
  [-96, 96].map(x => rod(x, 4, x, -136, 9)),
  lines(["M-96 -130Q0 -108 96 -130"], INK, 4),
  shape("M-78 -124l16 -2q10 8 20 4l16 2l12 24l-14 8l-6 -8v38h-36v-38l-6 8l-14 -8Z", solid("#d8604c", 3)),
  shape("M-8 -118h38l4 66h-15l-7 -44l-6 44h-16Z", solid("#5f8a94", 3)),
  shape("M46 -120l38 -6v62l-36 2Z", solid("#f4ecd8", 3)),
];
// Sits, and looks at us
const cat = [
  shadow(46, 7),
  lines(["M18 -4Q52 0 46 -28Q44 -42 54 -46"], INK, 15),
  lines(["M18 -4Q52 0 46 -28Q44 -42 54 -46"], "#d08c40", 8),
  shape("M-26 4Q-34 -26 -15 -50H15Q34 -26 26 4Z", solid("#e0a050")),
  shape("M-9 -40Q0 -46 9 -40Q12 -22 0 -16Q-12 -22 -9 -40Z", "#fbecd0"),
  lines(["M-10 2V-14M10 2V-14M0 2V-10"], "#8a5420", 3.5),
  shape("M-28 -64L-25 -96L-9 -85H9L25 -96L28 -64Q23 -43 0 -43Q-23 -43 -28 -64Z", solid("#e8ac5c")),
  lines(["M0 -83v8M-8 -82v5M8 -82v5M-25 -62h6M25 -62h-6"], "#a8642a", 3.5),
  [-11, 11].map(x => [oval(x, -67, 5, 6.5, INK), disc(x + 1.5, -69.5, 1.8, "#ffffff")]),
  shape("M-4 -58h8l-4 5Z", "#a84c3c"),
  lines(["M0 -53q-5 5 -9 2M0 -53q5 5 9 2"], INK, 2.5),
];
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
  glow(0, -50, 60, tone, 0.5),
  points("-34,-70,-16 34,-60,18 0,-112,0").map(([x, top, turn]) =>
    placed(x, 4, grown(`M-16 0L-18 ${top + 22}L0 ${top}L18 ${top + 22}L16 0Z`, tone), 1, turn),
  ),
];
const puddle = [
  oval(0, -6, 110, 24, { fill: "#d8c490", edge: "#5c5040", thick: 4 }),
  oval(0, -5, 94, 17, down("#a8dcd8", "#4a90a6")),
  lines(["M-50 -9h36M-2 2h42"], "#f4fffc", 4, 0.7),
  grown(ring(40, -8, 20, 6) + ring(62, -2, 13, 4), "#7cb060", 3),
  grown(reed(-84, 0, 110) + reed(-68, 6, 78, -8) + reed(88, 2, 70), "#7a9a5c", 3),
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

const anchor = [
  shadow(80, 9),
  lines(["M0 -150V-14M-66 -54Q-56 -4 0 -8Q56 -4 66 -54M-34 -116H34"], INK, 26),
  lines(["M0 -150V-14M-66 -54Q-56 -4 0 -8Q56 -4 66 -54M-34 -116H34"], "#7a8894", 15),
  disc(0, -166, 18, { edge: INK, thick: 15 }),
  disc(0, -166, 18, { edge: "#7a8894", thick: 7 }),
];
const nets = [
  shadow(100, 9),
  [-80, 80].map(x => rod(x, 4, x, -140, 8)),
  line(-84, -134, 84, -134, WOOD, 9),
  lines(
    [-60, -36, -12, 12, 36, 60].flatMap(x => [
      `M${x} -130Q${x + 16} -70 ${x - 10} -24`,
      `M${x} -130Q${x - 16} -70 ${x + 10} -24`,
    ]),
    "#d8ccac",
    4,
  ),
  points("-54,-30 0,-22 54,-30").map(([x, y]) => disc(x, y, 9, solid("#d0604a", 3))),
];
const lantern = [
  shadow(50, 8),
  bar(-36, -16, 72, 20, "#a8a49c", 3),
  pillar(0, 22, 110, "#b4b0a8", -14),
  bar(-34, -176, 68, 54, "#c8c4bc", 3),
  bar(-17, -166, 34, 36, "#ffd070", 2, 3),
  glow(0, -148, 60, "#ffc860", 0.6),
  shape("M-56 -172Q-30 -184 0 -214Q30 -184 56 -172Z", solid("#8a8880")),
];
const teaTable = [
  shadow(90, 9),
  [-62, 62].map(x => line(x, -50, x, 4, BEAM, 11)),
  bar(-84, -62, 168, 16, "#a8553c"),
  shape("M-26 -64Q-44 -104 -6 -110Q34 -104 16 -64ZM20 -92l26 -12l4 6l-26 20Z", solid("#c87f44")),
  [-58, 58].map(x => shape(`M${x - 12} -80h24l-4 18h-16Z`, solid("#f4f0e4", 3))),
];
const ingots = [
  shadow(90, 9),
  points("-52,0 0,0 52,0 -26,-28 26,-28 0,-56").map(([x, y], i) =>
    shape(`M${x - 28} ${y}L${x - 20} ${y - 28}H${x + 20}L${x + 28} ${y}Z`, solid(i % 3 ? "#c88a4c" : "#e0b04a", 4)),
  ),
];
const anvil = [
  shadow(76, 9),
  bar(-44, -52, 88, 56, "#8a6848", 4),
  shape(
    "M-74 -116H44V-106Q74 -104 82 -92Q50 -80 30 -80Q22 -66 34 -50H-34Q-22 -66 -32 -80Q-66 -84 -74 -116Z",
    solid("#6f7a88", 5),
  ),
];
const moonLamp = [
  shadow(46, 8),
  shape("M0 4Q-30 -90 14 -190Q28 -216 0 -214", { edge: INK, thick: 15, ends: true }),
  shape("M0 4Q-30 -90 14 -190Q28 -216 0 -214", { edge: "#c4d4d0", thick: 8, ends: true }),
  glow(-8, -186, 47, "#d4e8ff", 0.9),
  disc(-8, -186, 22, solid("#f4f9ff")),
];
const moonWell = [
  shadow(96, 9),
  shape("M-84 -64L-74 4H74L84 -64Z", solid("#c4d0cc")),
  lines(["M-80 -32H80M-30 -60V-34M36 -60V-34M0 -30V0"], "#7c908c", 4, 0.6),
  oval(0, -66, 86, 22, solid("#dfe9e4")),
  oval(0, -66, 66, 15, "#2c5a78"),
  oval(14, -66, 18, 6, "#f4f9ff"),
  glow(0, -76, 90, "#cfe6ff", 0.5),
];
const gravestone = [
  shadow(76, 9),
  shape("M-44 4V-92Q-40 -136 0 -138Q40 -136 44 -92V4Z", solid("#a09ca4")),
  lines(["M-20 -96H20M-20 -74H20M-20 -52H8"], "#5c5862", 5),
  bar(46, -34, 18, 38, "#f4ead0", 4, 3),
  glow(55, -48, 20, "#ffc860", 0.8),
  shape("M55 -66q11 15 0 27q-11 -12 0 -27Z", "#ffb636"),
];
const coffin = [
  shadow(104, 9),
  shape("M-100 -34L-70 -72H80L100 -44L84 4H-80Z", solid("#7a5a6a", 5)),
  lines(["M-94 -34H98"], "#4a3444", 5),
  points("-30,-82 0,-92 30,-82").map(([x, y]) => [disc(x, y, 12, solid("#e0d8e0", 3)), disc(x, y, 4, "#f6d060")]),
];
const cogs = [
  shadow(90, 9),
  points("-40,-46,44 40,-34,32").map(([x, y, r], i) => [
    disc(x, y, r, { edge: INK, thick: r * 0.62, dash: `${Math.round(r * 0.42)} ${Math.round(r * 0.36)}` }),
    disc(x, y, r * 0.86, solid(["#c88a4c", "#7a9a94"][i], 5)),
    disc(x, y, r * 0.3, "#4a3c34"),
  ]),
];
const offer = [
  shadow(64, 8),
  rod(0, 4, 0, -130, 10),
  bar(-66, -176, 132, 70, "#f0dcb0", 3),
  [-34, 0, 34].map(x => disc(x, -141, 15, solid(GOLD))),
];
const rug = [
  shadow(110, 9),
  shape("M-108 4L-84 -36H84L108 4Z", solid("#b8473a")),
  lines(["M-90 -8L-74 -28H74L90 -8Z"], "#f0dcb0", 5),
  placed(-34, -14, shape("M-13 -56h26v9q19 14 12 36q-5 11 -12 11h-26q-7 0 -12 -11q-7 -22 12 -36Z", solid("#4f98a4"))),
  placed(26, -12, shape("M-30 0Q-34 -30 0 -30Q34 -30 30 0Z", solid("#d8a048"))),
];
const totem = [
  shadow(56, 8),
  ["#d8a03c", "#3f8a86", "#c0503c"].map((tone, i) => [
    bar(-34, -66 - i * 62, 68, 62, tone, 10, 4),
    [-14, 14].map(x => [disc(x, -42 - i * 62, 9, "#fff0cc"), disc(x, -42 - i * 62, 4, INK)]),
    lines([`M-18 ${-18 - i * 62}h36`], INK, 7),
  ]),
  [-1, 1].map(side =>
    poly(
      [
        [side * 32, -176],
        [side * 64, -224],
        [side * 12, -192],
      ],
      "#f0e4c8",
    ),
  ),
];

// --- What fills a place where nobody stands ---
const tufts = (xs, tone = "#8a9a58") => grown(xs.map(([x, high]) => tuft(x, 8, high)).join(""), tone, 3);
// Its foot is of stone.
const parasol = tone => [
  shadow(70, 9),
  rod(0, 0, 0, -184, 9),
  shape("M-110 -116Q-90 -200 0 -206Q90 -200 110 -116q-18 -20 -37 0q-18 -20 -37 0q-18 -20 -36 0q-18 -20 -36 0q-19 -20 -37 0q-19 -20 -37 0Z", solid(tone, 4)),
  lines(["M0 -202Q-44 -170 -36 -118M0 -202Q44 -170 36 -118"], lighter(tone, 0.6), 5, 0.8),
  bar(-36, -18, 72, 22, "#a8a098", 6),
];
// By the wayside: a shrine, hay that dries, a wall that nobody mends
const shrine = [
  shadow(130, 14),
  bar(-120, -22, 240, 24, "#a8a298", 4, 4),
  bar(-84, -44, 168, 24, "#b4aea4", 4, 4),
  [-62, 62].map(x => pillar(x, 18, 118, "#b0503c", -42)),
  shape("M-34 -42V-96A34 34 0 0 1 34 -96V-42Z", solid("#8c8880")),
  glow(0, -66, 60, "#ffd070", 0.6),
  bar(-9, -70, 18, 28, "#f4ead0", 4, 3),
  shape("M0 -72q-10 -14 0 -30q10 16 0 30Z", "#ffb040"),
  shape("M-140 -154Q-66 -172 -16 -226H16Q66 -172 140 -154L118 -136H-118Z", solid("#5c7870")),
  lines(["M-72 -154Q-34 -180 -12 -216M0 -146V-218M72 -154Q34 -180 12 -216"], "#34483f", 4, 0.5),
];
const hay = [
  shadow(160, 14),
  [-146, 0, 146].map(x => rod(x, 0, x, -150, 11)),
  [[-72, 1], [74, 0.9]].map(([x, size]) =>
    placed(x, 0, [
      shape("M-64 -26Q-72 -110 -50 -146Q0 -172 50 -146Q72 -110 64 -26Q0 -10 -64 -26Z", solid("#dcb45c")),
      lines(["M-40 -34q-8 -50 6 -100M-12 -28q-4 -60 2 -120M18 -28q8 -60 0 -118M44 -36q8 -46 -4 -92"], "#9c7430", 4, 0.6),
    ], [1, size]),
  ),
  rod(-164, -146, 164, -146, 10),
  rod(168, 0, 146, -196, 8),
  lines(["M132 -190q12 26 28 -4M146 -196l-4 -34M132 -190l-8 -34M160 -194l4 -34"], INK, 7),
];
const oldWall = [
  shadow(160, 14),
  [[0, 9, -156, 0], [1, 8, -150, 16], [2, 5, -152, -4], [3, 3, -146, 10]].map(([row, count, x, aside]) =>
    Array.from({ length: count }, (_, i) =>
      bar(x + aside + i * 35, -30 - row * 28, 33 + ((i * 3 + row) % 3), 28, ["#b4ac9c", "#a49c90", "#c0b8a8"][(i + row * 2) % 3], 9, 4),
    ),
  ),
  shape(tuft(-160, 4, 50) + tuft(120, 4, 62) + tuft(150, 6, 44), solid("#7c9850", 3)),
  shape([-120, -70, 20].map((x, i) => ring(x, [-118, -114, -88][i], 22, 9)).join(""), solid("#7c9850", 3)),
];
const wreck = [
  shadow(160, 13),
  placed(-10, -36, [
    poly(points("-120,-74 118,-62 104,10 -104,6"), WOOD, 5),
    lines(["M-112 -46L108 -36M-108 -20L104 -12", "M-60 -70V2M10 -66V6M70 -64V8"], "#4a2f1c", 5, 0.6),
    [-70, 0, 66].map(x => rod(x, -66, x + 12, -128, 9)),
    shape("M-86 -112Q-30 -150 4 -130L-6 -74L-84 -78Z", solid("#e4d8bc", 4)),
  ], 1, 9),
  wheel(-92, -34, 42),
  placed(136, -12, wheel(0, 0, 42), [1, 0.42]),
  tufts([[-150, 44], [40, 36]]),
];
const hearth = [
  shadow(160, 13),
  bar(-160, -40, 104, 40, "#8a6444", 18, 5),
  disc(-58, -20, 20, solid("#d8b07c", 4)),
  bar(60, -36, 96, 36, "#8a6444", 16, 5),
  disc(62, -18, 18, solid("#d8b07c", 4)),
  rod(-44, 4, 0, -140, 9),
  rod(44, 4, 0, -140, 9),
  shape("M-28 -84H28Q32 -46 0 -44Q-32 -46 -28 -84Z", solid("#5a5660", 4)),
  line(0, -134, 0, -86, INK, 5),
  lines(["M-34 0L30 -18M34 0L-30 -18"], "#4a3428", 13),
  points("-44,0 -24,8 0,11 24,8 44,0").map(([x, y]) => oval(x, y, 14, 10, solid("#948c88", 4))),
];
const fallen = [
  shadow(176, 14),
  shape("M-150 -6L-164 -64L-110 -72L120 -56Q138 -30 120 -2Z", solid("#8a6848", 5)),
  lines(["M-120 -50L96 -38M-100 -26L70 -18"], "#4f3826", 5, 0.6),
  shape("M110 -60L150 -120L142 -72L186 -92L158 -50L190 -34L152 -24L170 10L118 2Z", solid("#7a5a3e", 5)),
  shape("M-30 -62L-40 -128L-20 -112L-6 -150L2 -106L-6 -62Z", solid("#7a5a3e", 5)),
  grown(mushroom(-96, -62, 46) + mushroom(-66, -62, 32), "#d8a04c", 3),
  grown(bush(66, 8, 90), "#7c9456", 4),
];
const menhirs = [
  shadow(160, 13),
  [
    [-106, 150, 62, -5],
    [0, 214, 74, 2],
    [104, 126, 64, 7],
  ].map(([x, high, wide, turn]) =>
    placed(x, 6, [
      shape(`M${-wide / 2} 0L${-wide / 2 + 6} ${-high * 0.8}Q0 ${-high * 1.1} ${wide / 2 - 4} ${-high * 0.84}L${wide / 2} 0Z`, solid("#a09a94", 5)),
      lines([`M${-wide * 0.16} ${-high * 0.66}a12 12 0 1 1 14 14M0 ${-high * 0.42}v30`], "#6a6460", 6, 0.7),
    ], 1, turn),
  ),
  tufts([[-54, 44], [50, 50], [148, 38]]),
];
const pond = [
  oval(0, -18, 168, 34, { fill: "#c8ac78", edge: "#6a5a40", thick: 4 }),
  oval(0, -20, 150, 26, { fill: down("#a4dcd8", "#4a8fa0"), edge: "#eefcfa", thick: 4 }),
  [-50, 26, 70].map((x, i) => oval(x, -22 + i * 5, 22, 7, solid("#7ca85c", 3))),
  disc(28, -28, 9, solid("#f0a0b8", 3)),
  grown(reed(-132, 0, 150) + reed(-108, 4, 120, -8) + reed(122, 2, 136) + reed(142, 6, 100, 12), "#7a9a5c", 4),
];
const ribs = [
  shadow(168, 13),
  [12, 0].map(more =>
    lines([-120, -70, -20, 30, 80].map((x, i) => `M${x} 4Q${x - 62} ${-90 - i * 8} ${x + 28} ${-196 + Math.abs(i - 1.5) * 26}`), more ? "#8a7a5c" : "#f2e8cc", 15 + more),
  ),
  shape("M104 2Q96 -52 138 -60Q184 -58 176 -16L168 4L150 -6L138 6L122 -4Z", solid("#f2e8cc", 5)),
  disc(142, -30, 10, "#5a4a34"),
];
const stall = [
  shadow(160, 13),
  [-134, 134].map(x => rod(x, 4, x, -190, 11)),
  bar(-144, -84, 288, 86, "#a8794e", 4, 5),
  lines(["M-72 -78V-4M0 -78V-4M72 -78V-4"], "#6a4a2c", 5, 0.5),
  points("-104,-92 -72,-96 -38,-92 2,-94 34,-98 66,-92 104,-94").map(([x, y], i) =>
    disc(x, y, 17, solid(["#d8503c", "#e8a83c", "#7a9a48"][i % 3], 4)),
  ),
  [-3, -2, -1, 0, 1, 2].map(i =>
    shape(`M${i * 54} -238H${i * 54 + 54}L${i * 58 + 58} -174q-29 26 -58 0Z`, solid(i % 2 ? "#f4ead0" : "#c0503c", 4)),
  ),
];
const statue = [
  shadow(140, 13),
  bar(-116, -24, 232, 28, "#b4aca0", 3, 5),
  bar(-76, -92, 152, 70, "#c4bcb0", 3, 5),
  bar(-48, -74, 96, 32, "#d8c088", 3, 4),
  placed(0, -90, [
    shape("M-40 0Q-52 -84 -18 -108H18Q52 -84 40 0Z", solid("#a8b4ac", 5)),
    disc(0, -126, 22, solid("#a8b4ac", 5)),
    rod(44, -2, 44, -164, 9, "#a8b4ac"),
    lines(["M-18 -98Q4 -50 -8 -4M12 -100Q24 -50 18 -4"], "#6c7a72", 5, 0.6),
  ]),
];
const fountain = [
  shadow(160, 13),
  lines(["M0 -196Q-64 -206 -76 -66M0 -196Q64 -206 76 -66M0 -196Q-30 -190 -34 -70M0 -196Q30 -190 34 -70"], "#c4ecf4", 9, 0.9),
  bar(-14, -180, 28, 130, "#b4aca0", 4, 5),
  oval(0, -128, 52, 13, solid("#c4bcb0", 4)),
  oval(0, -62, 146, 26, solid("#c4bcb0", 5)),
  oval(0, -64, 124, 18, "#6ab4c4"),
  shape("M-146 -60Q-140 -4 -108 4H108Q140 -4 146 -60Q80 -34 0 -34Q-80 -34 -146 -60Z", solid("#b4aca0", 5)),
];
const bonfire = [
  shadow(160, 13),
  glow(0, -70, 170, "#ffb347", 0.5),
  [-132, 132].map(x => [rod(x, 4, x, -170, 13), grown(`M${x - 26} -168Q${x} -232 ${x + 26} -168L${x + 14} -142H${x - 14}Z`, "#f0e4c8", 4), [-9, 9].map(dx => disc(x + dx, -172, 6, INK))]),
  lines(["M-132 -120Q0 -70 132 -120"], "#8a5a34", 6),
  lines(["M-66 2L40 -46M66 2L-40 -46M0 4V-60"], INK, 25),
  lines(["M-66 2L40 -46M66 2L-40 -46M0 4V-60"], "#8a5f3c", 16),
  shape("M-54 -20Q-66 -74 -26 -102Q-30 -74 -10 -72Q-16 -130 22 -166Q16 -118 42 -96Q48 -108 46 -122Q74 -74 52 -20Z", down("#ffe07a", "#e8622a")),
  shape("M-24 -20Q-26 -54 4 -78Q4 -54 24 -44Q28 -30 22 -20Z", "#fff2b8"),
];
const crypt = [
  shadow(150, 13),
  bar(-104, -138, 208, 142, "#9a96a0", 3, 5),
  lines(["M-100 -92H-48M48 -92H100M-100 -46H-48M48 -46H100"], "#5c5862", 5, 0.5),
  poly(points("-126,-136 0,-214 126,-136"), "#7c7886", 5),
  shape("M-38 4V-74Q-34 -112 0 -114Q34 -112 38 -74V4Z", solid("#3c3444", 5)),
  lines(["M-16 -100V0M16 -100V0M-36 -52H36"], "#8a8494", 6),
  disc(0, -158, 14, solid("#d8e4a0", 4)),
  glow(0, -158, 50, "#c8f090", 0.6),
];
const crane = [
  shadow(150, 13),
  [-1, 1].map(side => rod(side * 70, 4, -20, -222, 14)),
  lines(["M-48 -70H38M-36 -130H16"], BEAM, 10),
  rod(-96, -176, 128, -248, 15),
  line(120, -240, 120, -100, "#8a7048", 6),
  bar(82, -104, 76, 62, "#b8864e", 3, 5),
  lines(["M84 -102L156 -44M156 -102L84 -44"], "#7a5230", 6, 0.7),
  crate(-100, 62),
];

// The thing of a sign (signs.tsv), as high as said
function sign(name, high, colour) {
  const { width, height } = partsOf(name).bounds,
    size = (high * Math.max(width, height)) / height,
    wide = (high * width) / height;
  return [Math.round(wide) + 20, [shadow(wide * 0.42, 9), placed(0, 4 - high / 2, thing(name, size, colour, 0.8))]];
}

// On a pole
function raised(name, high, colour) {
  const [wide, [, it]] = sign(name, high, colour);
  return [wide, [shadow(40, 8), rod(0, 4, 0, -70, 13), placed(0, -52, it)]];
}

// --- Every thing's width, and what it is ---
const meadow = ["#e0607a", "#f6d060", "#a07ad0"];
const things = {
  blooms: [140, blooms(meadow)],
  stores: [226, stores],
  pots: [184, pots],
  kettle: [160, kettle],
  lamp: [104, lamp],
  planter: [152, planter],
  hens: [130, placed(0, 0, [hen(-34, "#f6efe0"), hen(44, "#c07840")], 0.72)],
  bench: [200, bench],
  handcart: [250, handcart],
  nets: [184, nets],
  anchor: [160, anchor],
  lantern: [120, lantern],
  tea_table: [180, teaTable],
  ingots: [180, ingots],
  anvil: [170, anvil],
  firs: [190, snowy],
  moon_lamp: [110, moonLamp],
  moon_well: [180, moonWell],
  drum: [150, warDrum],
  spears: [140, spears],
  shield: [124, shield],
  bones: [160, bones],
  totem: [120, totem],
  gravestone: [150, gravestone],
  coffin: [210, coffin],
  dead_tree: [110, grown(deadTree(0, 6, 190), "#6a6468")],
  cogs: [170, cogs],
  offer: [140, offer],
  rug: [222, rug],
  cactus: [124, grown(cactus(0, 4, 150), "#7a9a5c")],
  well: sign("well", 170, "stone"),
  cat: [100, placed(0, 0, cat, 0.76)],
  dog: sign("sitting-dog", 88, "#b08050"),
  geese: sign("goose", 80, "#f4f0e4"),
  washing: [230, washing],
  barrow: [220, barrow],
  wood_pile: sign("wood-pile", 110, "wood"),
  canoe: [250, canoe],
  ropes: sign("rope-coil", 96, "#c8a468"),
  crab: sign("crab", 54, "#d8603c"),
  bamboo: sign("bamboo-fountain", 130, "#7aa050"),
  parasol: [230, parasol("#d8503c")],
  wagon: sign("mine-wagon", 120, "iron"),
  coal: sign("coal-pile", 90, "#5a565c"),
  beer: sign("cellar-barrels", 120, "wood"),
  snowman: sign("snowman", 150, "#f4f8fc"),
  lyre: sign("lyre", 130, "gold"),
  sundial: sign("sundial", 110, "stone"),
  dummy: sign("target-dummy", 160, "#c89a5c"),
  boar: sign("roast-boar", 110, "#b8603c"),
  mask: raised("tribal-mask", 150, "#c8703c"),
  djembe: sign("djembe", 120, "wood"),
  bust: sign("stone-bust", 130, "stone"),
  candles: sign("unlit-candelabra", 150, "#8a7a90"),
  hide: sign("animal-hide", 140, "#b8804c"),
  robot: sign("vintage-robot", 150, "#7a9a94"),
  jar: sign("amphora", 130, "#c8743c"),
  camel: sign("camel", 190, "#c89a5c"),

  moss: [170, shrub()],
  berries: [170, shrub("#86a850", "#f0b040")],
  roses: [170, shrub("#5f8a58", "#e0607a")],
  rocks: [170, rocks()],
  red_rocks: [170, rocks("#b08868")],
  sand_rocks: [170, rocks("#d0b084")],
  grey_rocks: [170, rocks("#98a098")],
  dark_rocks: [170, rocks("#6a6064")],
  blue_rocks: [170, rocks("#a4b0c0")],
  log: [204, log],
  dry_grass: [120, grown(tuft(0, 6, 92), "#b8a050", 3)],
  stump: [140, stump],
  ferns: [190, ferns("#5f9058")],
  caps: [150, caps("#c8604c")],
  pale_caps: [150, caps("#a078d0")],
  puddle: [224, puddle],
  blue_crystals: [120, crystals("#7ac0e8")],
  red_crystals: [120, crystals("#ff9a50")],
  rose_crystals: [120, crystals("#f0b8d8")],
  cloudlet: [210, cloudlet],
  mound: [200, mound],
  wreck: [370, wreck],
  shrine: [320, shrine],
  hay: [380, hay],
  old_wall: [360, oldWall],
  hearth: [350, hearth],
  fallen: [390, fallen],
  menhirs: [340, menhirs],
  pond: [350, pond],
  ribs: [390, ribs],
  stall: [350, stall],
  statue: [320, statue],
  fountain: [340, fountain],
  bonfire: [340, bonfire],
  crypt: [320, crypt],
  crane: [340, crane],
  frog: sign("frog", 46, "#6a9a48"),
  snail: sign("snail", 44, "#b88a5c"),
  nest: sign("nest-birds", 64, "#a87c50"),
  skull: sign("animal-skull", 90, "bone"),
  hollow: sign("half-log", 90, "wood"),
  cairn: sign("stone-stack", 130, "stone"),
};

// --- Where they belong: by the people that builds there, or by what grows there; lies.js adds what the land has. What is
// wider than 300 stands where nobody else does. They come in turn, so that each place begins with another one. ---
const places = {
  human: "well lamp geese washing stores cat handcart blooms hens barrow bench dog planter stall fountain statue",
  boat: "nets ropes anchor canoe stores crab lamp washing cat crane stall",
  tea: "lantern tea_table bamboo pots parasol blooms cat planter washing fountain stall",
  dwarf: "wagon beer anvil ingots coal lamp stores wood_pile crane statue",
  snow: "firs wood_pile snowman beer lamp anvil dog stores hearth statue",
  copper: "wagon ingots lamp coal anvil beer stores statue crane",
  elf: "moon_lamp lyre blooms moon_well sundial ferns planter fountain statue",
  orc: "drum dummy boar spears shield kettle bones pots bonfire ribs",
  troll: "mask djembe pots ferns kettle totem canoe bonfire pond",
  undead: "gravestone candles coffin bust dead_tree cat pots crypt",
  tauren: "totem hide pots kettle djembe drum bonfire",
  goblin: "cogs robot stores offer barrow lamp pots crane stall",
  desert: "rug jar camel cactus pots parasol offer stall",
  wild_grass: "moss rocks blooms log berries snail nest stump",
  wild_steppe: "dry_grass rocks blooms snail cairn stump",
  wild_firs: "log moss caps berries stump nest grey_rocks",
  wild_jungle: "ferns caps log roses hollow snail frog",
  wild_bamboo: "ferns snail caps rocks nest lantern stump",
  wild_bare: "dead_tree stump caps skull gravestone grey_rocks log hollow",
  wild_hedges: "blooms roses bust planter rocks stump",
  wild_patch: "blooms snail berries log barrow rocks nest stump",
  wild_palms: "sand_rocks crab log ropes canoe cairn",
  wild_cacti: "red_rocks cactus skull dry_grass bones cairn stump hollow",
  wild_earth: "red_rocks skull dry_grass stump bones cairn hollow",
  wild_sand: "sand_rocks dry_grass log crab cairn",
  wild_woodland: "log ferns caps stump roses hollow nest snail",
  wild_wet: "puddle grey_rocks frog ferns hollow snail",
  wild_paving: "planter lamp cat bench bust",
  wild_rock: "blue_crystals grey_rocks pale_caps cairn skull",
  wild_ash: "dark_rocks dead_tree red_crystals skull stump",
  wild_cloud: "cloudlet rose_crystals blooms nest",
  wild_snow: "firs mound blue_rocks stump cairn",
};
for (const name of Object.values(places).flatMap(list => list.split(" ")))
  if (!things[name]) throw new Error(`yards.js: there is no "${name}"`);

module.exports = {
  things,
  pictures: Object.entries(things).map(([name, [wide, parts]]) =>
    picture(`yard/${name}`, wide, 280, placed(wide / 2, 260, parts)),
  ),
  places,
};
