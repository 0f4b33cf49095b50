// Sights whose signs show more than the thing, or less, or parts that hold together only on a map: a furrowed field,
// water without a basin, a tree that ends at the sign's edge. They stand on 0 0, up to 270 high and 400 wide.
const { disc, line, oval, shape, placed, darker, lighter } = require("../../svg.js");
const { ring, way, trunk, crown, bush, palm, tuft, leaf } = require("../plants.js");
const { WOOD, STONE, GOLD, bar, door, glow, lines, massed, poly, puffs, rod, rope, solid, wheel } = require("../build.js");

const STRAW = "#e6bc58", GREEN = "#6a9a48", ICE = "#9cd0e8";

const tree = (x, y, high, colour = GREEN, thick = 0.05) => [
  shape(trunk(x, y, high * 0.5, high * thick), solid(WOOD)),
  massed(crown(x, y, high), colour),
];
const ladder = (x, high, lean) => {
  const at = (side, up) => [x + side * 24 + lean * up, -high * up];
  return [
    [0.12, 0.3, 0.48, 0.66, 0.84].map(up => rod(...at(-1, up), ...at(1, up), 7)),
    [-1, 1].map(side => rod(...at(side, 0), ...at(side, 1), 9)),
  ];
};
// Stones that have grown upwards, drop by drop
const dripstone = (x, high, wide = high * 0.2) => [
  shape(`M${x - wide} 2Q${x - wide * 0.3} ${-high * 0.5} ${x} ${-high}Q${x + wide * 0.4} ${-high * 0.5} ${x + wide} 2Z`, solid(STONE, 5)),
  lines([`M${x - wide * 0.5} ${-high * 0.2}h${wide * 0.7}M${x - wide * 0.3} ${-high * 0.45}h${wide * 0.5}`], darker(STONE, 0.35), 5, 0.6),
];
const peak = (x, high, half, colour = STONE) => [
  poly([[x - half, 2], [x - half * 0.52, -high * 0.5], [x - half * 0.4, -high * 0.46], [x, -high], [x + half * 0.34, -high * 0.6], [x + half * 0.46, -high * 0.62], [x + half, 2]], colour, 5),
  shape(way([[x, -high], [x + half * 0.24, -high * 0.72], [x + half * 0.06, -high * 0.66], [x - half * 0.08, -high * 0.76], [x - half * 0.22, -high * 0.68]]), "#f4f6f4"),
];
const cliff = side =>
  placed(0, 0, [
    poly([[-196, 2], [-190, -170], [-52, -176], [-60, -120], [-44, -80], [-66, 2]], STONE, 5),
    lines(["M-184 -112h60M-130 -60h56M-176 -30h40"], darker(STONE, 0.35), 6, 0.6),
    shape(tuft(-150, -168, 40) + tuft(-90, -172, 30), solid(GREEN, 3)),
  ], [side, 1]);

module.exports = {
  plow: [
    shape("M-176 8Q-120 -22 -40 -12Q40 -30 176 8Z", solid("#7a5638")),
    rod(-6, -40, -128, -196, 16, "#8a6240"),
    rod(-36, -50, 160, -128, 20),
    rod(26, -40, -96, -204, 16),
    rod(-96, -204, -132, -212, 16),
    rod(132, -36, 132, -116, 12),
    wheel(132, -32, 32),
    shape("M-62 -62L44 -74Q62 -30 104 -4H-20Q-24 -40 -62 -62Z", solid("#b4bcc0", 5)),
  ],
  canoe: [
    rod(-172, 0, -172, -112, 20),
    rope(-170, -84, -112, -70),
    rod(-30, -56, 118, -182, 12, "#a87c50"),
    shape("M100 -182L150 -226Q176 -226 168 -200L122 -158Z", solid("#c89a64")),
    shape("M-126 -92Q20 -44 176 -98Q158 -16 108 0H-62Q-108 -16 -126 -92Z", solid("#a8704a", 5)),
    lines(["M-112 -56Q20 -16 162 -60", "M-92 -28Q20 2 140 -30"], "#5a3a22", 4, 0.5),
  ],
  "full-wood-bucket": [
    shape("M-112 -190L-84 -10Q0 12 84 -10L112 -190Z", solid("#a8744a", 5)),
    lines(["M-66 -160L-50 -2", "M-22 -156L-17 2", "M22 -156L17 2", "M66 -160L50 -2"], "#5a3a22", 4, 0.5),
    shape("M-106 -148Q0 -118 106 -148L102 -122Q0 -92 -102 -122Z", solid("#8a8e94")),
    shape("M-92 -56Q0 -30 92 -56L88 -32Q0 -6 -88 -32Z", solid("#8a8e94")),
    shape("M-118 -192A118 36 0 1 1 118 -192A118 36 0 1 1 -118 -192Z", solid("#b8865a", 5)),
    shape("M-96 -192A96 24 0 1 1 96 -192A96 24 0 1 1 -96 -192Z", solid("#f6f4ec")),
  ],
  fountain: [
    lines(["M0 -60V-236M-6 -232Q-70 -250 -96 -70M6 -232Q70 -250 96 -70M-4 -236Q-36 -230 -44 -70M4 -236Q36 -230 44 -70"], ICE, 18),
    lines(["M0 -70V-230M-8 -234Q-66 -246 -92 -80M8 -234Q66 -246 92 -80"], "#eefaff", 6),
    shape("M-150 -64H150Q138 -10 96 0H-96Q-138 -10 -150 -64Z", solid(STONE, 5)),
    bar(-162, -80, 324, 24, STONE, 8, 5),
  ],
  scarecrow: [
    rod(0, 0, 0, -190, 14),
    rod(-128, -152, 128, -152, 12),
    lines(["M-122 -152l-42 -18M-122 -150l-48 4M-122 -148l-36 24M122 -152l42 -18M122 -150l48 4M122 -148l36 24"], STRAW, 8),
    shape("M-118 -176H118L120 -126L54 -124L68 -36L22 -50L0 -30L-26 -50L-66 -34L-54 -124L-120 -126Z", solid("#5a86a0", 5)),
    bar(12, -98, 34, 30, "#d8804a", 2, 3),
    lines(["M-40 -70l30 0M-36 -60l22 0"], "#2f4a5a", 5, 0.6),
    disc(0, -204, 38, solid("#e8d0a0", 5)),
    lines(["M-16 -210v1M16 -210v1"], "#3a2413", 11),
    lines(["M-14 -186h28M-8 -190v8M8 -190v8"], "#3a2413", 4),
    shape("M-80 -222Q0 -246 80 -222Q0 -200 -80 -222Z", solid(STRAW, 5)),
    shape("M-40 -230Q-34 -272 0 -274Q36 -272 42 -230Q0 -244 -40 -230Z", solid(STRAW, 5)),
  ],
  "wooden-pier": [
    [-160, -70, 20].map(x => rod(x, 0, x, -112, 18)),
    rod(140, 0, 136, -70, 18),
    lines(["M-160 -20L-70 -92M-70 -20L20 -92"], darker(WOOD, 0.3), 9),
    shape("M-196 -134H48L70 -124L52 -118L66 -106H-196Z", solid("#b08458", 5)),
    lines([-150, -104, -58, -12, 30].map(x => `M${x} -132v24`), darker(WOOD, 0.4), 5, 0.7),
    rod(-170, -136, -170, -180, 20),
    rope(-168, -160, -90, -128, 7),
  ],
  "park-bench": [
    bar(-176, -16, 352, 18, STONE, 4, 5),
    bar(-84, -66, 168, 16, "#a87848", 3, 4),
    [-66, 66].map(x => rod(x, -18, x, -50, 10)),
    [-128, 128].map(x => rod(x, -16, x, -150, 16, "#a8503c")),
    shape("M-190 -150Q-96 -170 -18 -246H18Q96 -170 190 -150L166 -132H-166Z", solid("#6a7a70", 5)),
    lines(["M-110 -152Q-60 -176 -12 -236M0 -150V-240M110 -152Q60 -176 12 -236"], "#3a4640", 5, 0.5),
    disc(0, -254, 12, solid(GOLD)),
  ],
  mountaintop: [
    peak(0, 236, 188),
    lines(["M-96 -6L-40 -30L-84 -58L0 -84L-50 -112L26 -140L-10 -164"], "#efe4c8", 9),
    rod(2, -232, 2, -272, 6),
    shape("M4 -272L52 -258L4 -244Z", solid("#c0473a", 3)),
  ],
  "mountain-road": [
    peak(-84, 176, 112, "#98a4ac"),
    peak(40, 244, 150),
    shape("M-60 2Q-40 -40 30 -50Q96 -64 70 -92Q40 -112 30 -140L42 -142Q56 -116 92 -98Q130 -58 40 -34Q20 -20 24 2Z", solid("#ecdcb4", 3)),
  ],
  mountains: [peak(-96, 170, 104, "#98a4ac"), peak(104, 150, 96, "#98a4ac"), peak(8, 240, 130)],
  "mountain-cave": [
    shape("M-190 2Q-196 -120 -120 -200Q-30 -270 60 -226Q176 -170 190 2Z", solid(STONE, 5)),
    lines(["M-150 -80l50 -30M110 -150l34 40M-60 -206l40 -14"], darker(STONE, 0.35), 7, 0.6),
    shape("M-80 2Q-86 -132 0 -146Q84 -132 82 2Z", solid("#3c4450", 5)),
    shape("M-66 2Q-40 -46 0 -44Q44 -46 68 2Z", "#78b8c8"),
    lines(["M-30 -22h26M0 -10h34"], "#e8fafa", 5),
  ],
  "cliff-crossing": [
    cliff(1),
    cliff(-1),
    lines(["M-70 -214Q0 -176 70 -214M-70 -172Q0 -128 70 -172"], "#7a5836", 7),
    lines([-44, -22, 0, 22, 44].map(x => `M${x} ${-192 + Math.abs(x) / 4}v44`), "#7a5836", 5),
    [-70, 70].map(x => rod(x, -168, x, -222, 12)),
  ],
  "ladders-platform": [
    [-150, 150].map(x => [rod(x - 34, 0, x, -190, 13), rod(x + 34, 0, x, -190, 13)]),
    rod(-182, -186, 182, -186, 14),
    ladder(-100, 244, 34),
    ladder(-12, 216, 30),
    ladder(76, 250, 22),
  ],
  "round-table": [
    [-146, 146].map(x => [rod(x - 18, 0, x - 14, -52, 9), rod(x + 18, 0, x + 14, -52, 9), oval(x, -58, 34, 12, solid("#c08a54"))]),
    rod(0, -8, 0, -110, 26),
    shape("M-56 2Q0 -34 56 2Z", solid(WOOD)),
    oval(0, -120, 140, 40, solid("#b87c4a", 5)),
    [[-66, -124], [62, -122], [0, -140], [2, -104]].map(([x, y]) => [
      shape(`M${x - 24} ${y - 14}H${x + 24}Q${x + 18} ${y + 6} ${x} ${y + 6}Q${x - 18} ${y + 6} ${x - 24} ${y - 14}Z`, solid("#f0ece0", 3)),
      oval(x, y - 14, 24, 7, solid("#f8f4e4", 3)),
    ]),
    puffs(2, -160, 0.6),
  ],
  "tree-swing": [
    shape("M-112 2Q-90 -60 -94 -150L-56 -150L100 -186L104 -172L-46 -120Q-50 -50 -28 2Z", solid(WOOD, 5)),
    massed(ring(-90, -200, 86, 62) + ring(-10, -220, 76, 48) + ring(70, -204, 60, 40) + ring(-140, -166, 50, 40), GREEN, 5),
    rope(24, -168, 22, -50, 7),
    rope(84, -180, 86, -50, 7),
    bar(8, -58, 92, 14, "#c08a54", 3, 4),
  ],
  flowers: [
    massed(bush(-70, 2, 230) + bush(70, 2, 250) + bush(0, -50, 240), GREEN, 5),
    [[-130, -30], [-96, -76], [-60, -30], [-40, -112], [-14, -66], [10, -138], [28, -24], [52, -92], [84, -52], [122, -84], [140, -28], [-4, -18]].map(([x, y], i) => [
      shape([-1, 1].map(side => ring(x + side * 11, y, 11) + ring(x, y + side * 11, 11)).join(""), solid(["#e86a7c", "#f0a0b4", "#d84c64"][i % 3], 3)),
      disc(x, y, 6, "#ffe08a"),
    ]),
  ],
  jungle: [[-104, 170, "#5a9048"], [92, 150, "#5a9048"], [-16, 212, GREEN]].map(([x, high, colour]) => shape(palm(x, 2, high), solid(colour))).concat([
    shape([-140, -50, 50, 140].map(x => tuft(x, 4, 56)).join(""), solid("#4c8444", 3)),
  ]),
  "forest-entrance": [-1, 1].map(side => placed(side * 84, 0, tree(0, 2, 220, "#b4c860"), 1, side * 9)),
  "tree-face": [
    shape("M-84 4Q-46 -40 -48 -130H48Q46 -40 84 4Q40 -8 0 0Q-40 -8 -84 4Z", solid(WOOD, 5)),
    massed(ring(-90, -168, 74, 56) + ring(0, -206, 96, 58) + ring(92, -166, 74, 56) + ring(0, -156, 90, 40), GREEN, 5),
    [-20, 20].map(x => oval(x, -84, 10, 14, "#2c1a10")),
    shape("M-20 -44Q0 -62 20 -44Q14 -22 0 -22Q-14 -22 -20 -44Z", "#2c1a10"),
  ],
  "holy-oak": [
    shape("M-92 4Q-50 -30 -46 -140H46Q50 -30 92 4Q40 -10 0 0Q-40 -10 -92 4Z", solid(WOOD, 5)),
    massed(ring(-110, -158, 80, 54) + ring(0, -206, 110, 60) + ring(112, -158, 78, 54) + ring(0, -150, 110, 40), "#5c8c4c", 5),
    shape("M-48 -92Q0 -76 48 -92V-66Q0 -50 -48 -66Z", solid("#d04a3c")),
    shape("M-6 -66L-20 -16L0 -26L16 -12L12 -62Z", solid("#d04a3c")),
  ],
  "paper-lantern": [
    rod(-90, 0, -90, -240, 14),
    lines(["M-90 -236Q-30 -276 30 -232V-204"], darker(WOOD, 0.5), 15),
    lines(["M-90 -236Q-30 -276 30 -232V-204"], WOOD, 9),
    glow(30, -136, 130, "#ffb060", 0.5),
    oval(30, -136, 72, 62, solid("#e0483a", 5)),
    lines(["M30 -196V-76M-4 -190Q-30 -136 -4 -82M64 -190Q90 -136 64 -82"], "#8c2418", 5, 0.6),
    [-206, -80].map(y => bar(0, y, 60, 14, GOLD, 3, 4)),
    lines(["M30 -64V-24"], GOLD, 9),
  ],
  uluru: [
    shape("M-196 2L-184 -70Q-150 -112 -90 -112L60 -120Q150 -116 180 -70L196 2Z", solid("#c8704a", 5)),
    lines(["M-150 -66L-160 -10M-90 -84L-96 -16M-20 -90V-14M60 -90L66 -20M130 -76L142 -14"], "#7c3820", 7, 0.5),
    lines([-90, 0, 90].map(x => `M${x} -134q-18 -22 0 -44t0 -44`), "#fff4e4", 9, 0.8),
  ],
  sail: [
    rod(0, 0, 0, -270, 14),
    rod(-110, -236, 110, -236, 11),
    shape("M-100 -230H100Q116 -120 84 -62Q0 -40 -84 -62Q-116 -120 -100 -230Z", solid("#f4eedc", 5)),
    lines(["M-40 -222Q-52 -130 -34 -62M40 -222Q52 -130 34 -62"], "#b0a488", 5, 0.6),
    shape("M4 -270L58 -256L4 -242Z", solid("#c0473a", 3)),
  ],
  "lily-pads": [
    oval(0, -34, 192, 42, solid("#78b8b0", 5)),
    [[-104, -38, 54], [76, -50, 62], [-10, -18, 50], [130, -24, 34]].map(([x, y, size]) =>
      placed(x, y, shape(`M0 0L${size} -6A${size} ${size * 0.3} 0 1 1 ${size * 0.7} -${size * 0.21}Z`, solid(GREEN)))),
    placed(70, -56, [-56, -28, 0, 28, 56].map(turn => placed(0, 0, oval(0, -26, 12, 28, solid("#f4a8bc", 3)), 1, turn))),
  ],
  stalactites: [-160, -108, -58, -10, 40, 92, 146].map((x, i) => dripstone(x, [250, 222, 194, 168, 142, 116, 90][i], 28)),
  stalagtite: [dripstone(-96, 256, 62), dripstone(20, 92, 24), dripstone(82, 78, 22), dripstone(142, 88, 24)],
  "icicles-aura": [
    [-140, 140].map(x => rod(x, 0, x, -190, 16)),
    shape([-120, -86, -50, -14, 22, 58, 94, 122].map((x, i) => `M${x - 17} -184H${x + 17}L${x} ${-184 + [70, 118, 56, 96, 130, 64, 104, 50][i]}Z`).join(""), solid(ICE)),
    shape("M-190 -176L-130 -250H130L190 -176Z", solid("#6a7a94", 5)),
    shape("M-150 -226L-130 -252H130L150 -226Q100 -212 60 -226Q20 -208 -30 -226Q-90 -210 -150 -226Z", "#f6faff"),
  ],
  "smoking-volcano": [
    [[-44, -228, 34], [6, -246, 42], [50, -214, 30]].map(([x, y, size]) => disc(x, y, size, { fill: "#f0ece8", alpha: 0.85 })),
    shape("M-180 2Q-90 -60 -52 -190H52Q90 -60 180 2Z", solid("#a8684c", 5)),
    shape("M-52 -190Q0 -172 52 -190L60 -160Q40 -150 34 -110Q20 -140 6 -146Q-8 -80 -20 -138Q-44 -130 -62 -158Z", solid("#f08a3c", 4)),
  ],
  "entry-door": [bar(-110, -14, 220, 16, STONE, 3, 5), door(0, 130, 230, "#5c8a94")],
  aubergine: [
    shape("M-150 -60Q-170 4 -90 2Q40 4 110 -90Q150 -150 110 -190Q70 -214 30 -170Q-20 -116 -90 -112Q-140 -108 -150 -60Z", solid("#7a4a9a", 5)),
    lines(["M-118 -70Q-100 -92 -60 -92"], lighter("#7a4a9a", 0.5), 14, 0.7),
    shape("M40 -184Q60 -230 116 -222Q150 -196 144 -140L116 -168L100 -130L82 -172L48 -156Z", solid(GREEN, 4)),
    rod(118, -214, 146, -256, 14, GREEN),
  ],
  coconuts: [
    disc(-66, -92, 94, solid("#8a5a38", 5)),
    [[-96, -120], [-56, -132], [-74, -92]].map(([x, y]) => disc(x, y, 10, "#3c2414")),
    shape("M4 -70A88 88 0 0 0 180 -70Z", solid("#8a5a38", 5)),
    oval(92, -70, 88, 26, solid("#8a5a38", 5)),
    oval(92, -70, 74, 18, "#fbf6ea"),
    oval(92, -66, 46, 9, "#d4e8e4"),
  ],
  railway: [
    lines(["M-196 -6H120"], "#4a4a52", 14),
    [-170, -120, -70, -20, 30, 80].map(x => bar(x, -8, 28, 12, WOOD, 2, 3)),
    [40, 120].map(x => rod(x, 0, x, -130, 18, "#6c7078")),
    rod(160, 0, 122, -110, 14, "#6c7078"),
    bar(4, -156, 152, 48, "#f0ece0", 4, 5),
    [16, 64, 112].map(x => shape(`M${x} -110L${x + 18} -154h22L${x + 22} -110Z`, "#d04a3c")),
    disc(80, -180, 18, solid("#f0a040")),
  ],
  lighthouse: [
    glow(0, -228, 170, "#ffe08a", 0.55),
    shape("M-196 2Q-150 -40 -80 -34L70 -30Q150 -36 190 2Z", solid(STONE, 5)),
    shape("M-52 -24L-34 -190H34L52 -24Z", solid("#f4efe4", 5)),
    shape("M-47 -70L-42 -112H42L47 -70ZM-38 -148L-34 -188H34L38 -148Z", solid("#d04a3c")),
    bar(-46, -204, 92, 16, "#8a8e94"),
    bar(-26, -246, 52, 42, "#ffe79a"),
    lines(["M0 -244v38"], "#5a3a22", 5),
    shape("M-38 -244L0 -274L38 -244Z", solid("#d04a3c")),
    bar(-12, -54, 24, 34, "#6a4a34", 10),
  ],
  "ship-wreck": [
    shape("M-190 2Q-180 -120 -40 -146Q110 -156 184 -40L190 2Z", solid("#a06e48", 5)),
    lines(["M-176 -50Q0 -116 176 -40M-184 -20Q0 -70 186 -14M-130 -96Q0 -146 130 -92"], darker(WOOD, 0.45), 5, 0.7),
    shape("M20 -74L52 -96L84 -72L96 -40L54 -30L28 -44Z", "#2c1c14"),
    lines(["M40 -88v52M70 -84v46"], "#7a5236", 9),
    shape("M-110 -132Q0 -172 118 -122L122 -140Q0 -192 -116 -148Z", solid("#7c5236")),
    rod(-150, 0, -186, -150, 12),
    shape("M-184 -146L-120 -128L-166 -84Z", solid("#e8dcc0")),
  ],
  windmill: [
    shape("M-66 2L-44 -150H44L66 2Z", solid("#f0e2c4", 5)),
    shape("M-54 -146Q-40 -204 0 -206Q40 -204 54 -146Z", solid("#b0563c", 5)),
    bar(-18, -56, 36, 58, "#7c5236", 14),
    bar(-12, -112, 24, 30, "#ffe08a"),
    [24, 114, 204, 294].map(turn =>
      placed(0, -160, [bar(4, -112, 30, 88, "#f8f0dc", 2, 3), lines(["M6 -84h26M6 -56h26"], darker(WOOD, 0.2), 4), rod(0, 0, 0, -114, 7)], 1, turn),
    ),
    disc(0, -160, 11, solid(WOOD)),
  ],
  well: [
    [-84, 84].map(x => rod(x, -70, x, -190, 13)),
    rod(-84, -140, 84, -140, 12),
    rope(0, -136, 0, -104, 6),
    shape("M-22 -112H22L16 -76H-16Z", solid("#a8744a")),
    shape("M-112 -78L-100 2H100L112 -78Z", solid(STONE, 5)),
    lines(["M-106 -40H106M-60 -74v32M0 -74v32M60 -74v32M-84 -38V0M-28 -38V0M30 -38V0M82 -38V0"], darker(STONE, 0.4), 5, 0.7),
    bar(-120, -92, 240, 20, STONE, 8, 5),
    shape("M-130 -182L-78 -250H78L130 -182Z", solid("#b0563c", 5)),
    lines(["M-104 -214H104"], darker("#b0563c", 0.4), 6, 0.6),
  ],
  house: [
    bar(-110, -120, 220, 122, "#f0e2c4", 3, 5),
    bar(70, -246, 34, 80, STONE, 3, 5),
    shape("M-156 -112L-84 -226H84L156 -112Z", solid("#6aa890", 5)),
    lines(["M-132 -148H132M-108 -186H108"], darker("#6aa890", 0.4), 6, 0.6),
    bar(-20, -76, 40, 78, "#7c5236"),
    [-70, 70].map(x => bar(x - 18, -84, 36, 36, "#ffe08a")),
  ],
  waterfall: [
    shape("M-186 2Q-190 -160 -120 -238L-40 -252L-46 2Z", solid(STONE, 5)),
    shape("M186 2Q196 -150 130 -226L44 -246L50 2Z", solid(STONE, 5)),
    shape("M-56 -222Q0 -250 56 -222L64 0H-64Z", solid("#7cc0dc")),
    lines(["M-30 -206V-40M-4 -216V-60M26 -206V-44"], "#eefaff", 9, 0.9),
    [[-70, 30], [-24, 38], [30, 36], [76, 28]].map(([x, size]) => disc(x, -10, size, { fill: "#f4fcff", alpha: 0.9 })),
  ],
  drawbridge: [
    lines([-48, -16, 16, 48].map(x => `M${x} -60V-2`), "#a8dcec", 22),
    bar(-72, -172, 144, 112, "#a0744c", 3, 5),
    lines([-36, 0, 36].map(x => `M${x} -168v104`), darker(WOOD, 0.45), 5, 0.7),
    lines(["M-66 -140H66M-66 -90H66"], "#5c6068", 12),
    [-1, 1].map(side => [
      bar(side * 104 - 34, -220, 68, 222, STONE, 3, 5),
      lines([-170, -120, -70, -24].map(y => `M${side * 104 - 30} ${y}h60`), darker(STONE, 0.4), 5, 0.6),
      line(side * 40, -168, side * 40, -226, "#5c6068", 8),
    ]),
    bar(-150, -248, 300, 28, STONE, 4, 5),
  ],
  stairs: [
    [0, 1, 2, 3, 4, 5].map(i => bar(-170 + 26 * i, -34 * (i + 1), 340 - 52 * i, 38, lighter(STONE, i / 14), 3, 5)),
    [-1, 1].map(side => [rod(side * 34, -200, side * 34, -256, 9, "#b0503c")]),
    lines(["M-52 -256H52"], darker("#b0503c", 0.5), 18),
    lines(["M-52 -256H52"], "#b0503c", 12),
  ],
  bamboo: [-120, -76, -30, 14, 62, 108].map((x, i) => {
    const high = [190, 250, 214, 262, 226, 176][i];
    return [
      bar(x - 11, -high, 22, high + 2, ["#7aa64c", "#8cb85c"][i % 2], 4, 4),
      lines([0.2, 0.42, 0.64, 0.86].map(up => `M${x - 10} ${-high * up}h20`), "#41602c", 6),
      [-1, 1].map(side => shape(leaf(x + side * 9, -high * (side > 0 ? 0.86 : 0.64), 52, 14, side * 62) + leaf(x + side * 9, -high * (side > 0 ? 0.86 : 0.64), 44, 12, side * 104), solid("#7aa64c", 3))),
    ];
  }),
  "oyster-pearl": [
    shape("M-150 -30Q-190 -190 0 -214Q190 -190 150 -30Q80 -64 0 -64Q-80 -64 -150 -30Z", solid("#d8b4b8", 5)),
    lines(["M-100 -52Q-130 -130 -92 -176M-36 -66V-196M36 -66V-196M100 -52Q130 -130 92 -176"], "#8c6470", 6, 0.6),
    shape("M-156 -34Q0 -96 156 -34Q120 4 0 6Q-120 4 -156 -34Z", solid("#c49ca4", 5)),
    shape("M-128 -36Q0 -80 128 -36Q90 -14 0 -12Q-90 -14 -128 -36Z", "#fbeef0"),
    disc(0, -62, 34, solid("#f8f6fc", 4)),
    disc(-11, -74, 9, "#ffffff"),
  ],
  oasis: [
    shape(palm(-84, -20, 158) + palm(72, -24, 192), solid("#6a9a58")),
    oval(0, -20, 186, 34, solid("#d8bc84", 5)),
    oval(0, -20, 150, 22, solid("#68b4c8")),
    lines(["M-80 -24h50M10 -14h64"], "#eefcfa", 5),
    shape([-150, -118, 128, 156].map(x => tuft(x, -4, 48)).join(""), solid("#6a9a58", 3)),
  ],
  "coins-pile": [
    shape("M-184 2Q-150 -60 -90 -96Q-40 -170 10 -168Q60 -160 96 -100Q160 -60 186 2Z", solid("#88a878", 5)),
    [[-120, -30], [-66, -84], [-50, -24], [-6, -130], [8, -64], [56, -104], [74, -34], [130, -28], [-12, -8]].map(([x, y], i) => [
      oval(x, y, 30, 15, solid(i % 3 ? GOLD : "#7ab094")),
      oval(x, y - 2, 17, 7, { edge: "#8a6424", thick: 4 }),
    ]),
  ],
  "big-wave": [
    shape("M-190 2Q-170 -150 -30 -216Q80 -250 130 -176Q150 -130 108 -106Q112 -150 66 -150Q6 -140 30 -70Q60 -16 190 2Z", solid("#5aa4c4", 5)),
    lines(["M-150 -16Q-120 -120 -20 -172M-104 -12Q-80 -90 -10 -130M-54 -8Q-40 -56 2 -84"], "#d4f0f8", 8, 0.8),
    [[-40, -214, 20], [4, -228, 26], [56, -226, 28], [104, -200, 26], [132, -160, 22], [112, -112, 17]].map(([x, y, size]) => disc(x, y, size, "#f6fdff")),
  ],
  "sinking-ship": [
    placed(-10, -30, [
      rod(-10, -70, -10, -210, 12),
      shape("M0 -206Q96 -150 90 -84H0Z", solid("#f4eedc", 5)),
      shape("M-140 -76H140Q120 0 70 20H-90Q-130 0 -140 -76Z", solid("#a8704a", 5)),
      lines(["M-132 -50H132"], darker(WOOD, 0.4), 6, 0.7),
      [-70, 0, 70].map(x => disc(x, -28, 11, "#ffe08a")),
    ], 1, 19),
    [[-150, -14, 44], [-84, -26, 50], [-10, -10, 46], [60, -24, 54], [132, -12, 46]].map(([x, y, size]) => oval(x, y, size * 1.2, size * 0.7, { fill: "#fbf6fa" })),
  ],
  "barrel-leak": [
    shape("M-90 2Q-120 -100 -90 -206H60Q90 -100 60 2Z", solid("#a8744a", 5)),
    lines(["M-46 -200Q-62 -100 -46 0M-14 -204V0M18 -200Q32 -100 18 0"], darker(WOOD, 0.45), 5, 0.5),
    lines(["M-102 -160H72M-104 -48H74"], "#6a6e76", 15),
    lines(["M66 -100Q132 -96 138 -10"], "#6ab0d0", 15),
    lines(["M66 -102Q128 -98 136 -20"], "#e4f8ff", 4),
    oval(140, -4, 54, 13, solid("#6ab0d0")),
  ],
  "stone-wall": [-1, 1].map(side => [
    [0, 1, 2, 3, 4].map(row =>
      [0, 1, 2].slice(0, row < 4 ? 3 : 2).map(i =>
        bar(side * (118 - i * 42 + (row % 2) * 12) - 24, -38 * (row + 1), 44, 38, ["#aca498", "#9c948a", "#b8b0a4"][(i + row * 2) % 3], 9, 5),
      ),
    ),
    shape(tuft(side * 158, 4, 50) + tuft(side * 20, 4, 34), solid(GREEN, 3)),
  ]),
};
