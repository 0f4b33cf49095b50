// What is higher than a house: towers, mills, castles, the airship.
const { box, disc, oval, shape, line, placed, darker } = require("../../svg.js");
const { points } = require("../plants.js");
const {
  solid,
  rounded,
  poly,
  bar,
  rope,
  lines,
  glow,
  shadow,
  window,
  door,
  arm,
  crate,
  arch,
  roof,
  spire,
  wheel,
  flag,
} = require("../build.js");

const TOWER_SIGN = [52, 90, 96];
const tower = (colour, wall) => [
  340,
  450,
  [
    shadow(170, 20),
    box(-116, -276, 232, 276, 6, rounded(wall)),
    lines(["M-114 -232H114M-114 -210H114M-114 -14H114"], darker(wall, 0.35), 6, 0.6),
    window(0, -268, 24, 30),
    door(-54, 86, 188, colour),
    spire(0, -270, 284, 150, colour),
    lines(["M-108 -300Q0 -280 108 -300M-68 -342Q0 -326 68 -342"], darker(colour, 0.4), 5, 0.6),
    points("-40,-320,9 30,-312,7 4,-362,8").map(([x, y, r]) => disc(x, y, r, "#ffe08a")),
    arm(TOWER_SIGN),
  ],
  TOWER_SIGN,
];

const watchtower = [
  340,
  450,
  [
    shadow(160, 20),
    box(-110, -300, 220, 300, 4, rounded("#a8a098")),
    lines(["M-108 -60H108M-108 -210H108M-108 -260H108M-50 -60V-4M40 -260V-210M-30 -300V-260"], "#6a625a", 5, 0.6),
    shape("M-136 -290V-386H-92V-352H-48V-386H-4V-352H40V-386H92V-352H92V-386H136V-290Z", solid("#b8b0a6", 5)),
    flag(0, -380, 44, "#c0473a", 44),
    [-1, 1].map(side => box(side * 80 - 6, -196, 12, 44, 6, "#3a3230")),
    arch(0, 98, 184, { fill: "#6b452a", edge: "#5a524a", thick: 12 }),
    lines(["M0 -178V-6M-44 -80H44"], "#3a2413", 5, 0.7),
  ],
];

// Of wood, with a ladder
const lookout = [
  340,
  530,
  [
    shadow(150, 18),
    lines(["M-104 2L-72 -290M104 2L72 -290M-94 -90L84 -190M94 -90L-84 -190"], "#3a2413", 22),
    lines(["M-104 2L-72 -290M104 2L72 -290M-94 -90L84 -190M94 -90L-84 -190"], "#a8794e", 13),
    lines(
      ["M-20 2V-286M20 2V-286" + [30, 70, 110, 150, 190, 230, 270].map(y => `M-20 ${-y}H20`).join("")],
      "#3a2413",
      13,
    ),
    lines(
      ["M-20 2V-286M20 2V-286" + [30, 70, 110, 150, 190, 230, 270].map(y => `M-20 ${-y}H20`).join("")],
      "#d8a868",
      6,
    ),
    bar(-112, -306, 224, 22, "#8a5f3c"),
    bar(-100, -366, 200, 62, "#a8794e"),
    lines(["M-60 -362V-308M-20 -362V-308M20 -362V-308M60 -362V-308"], "#6b452a", 5, 0.6),
    [-88, 88].map(x => line(x, -366, x, -412, "#6b452a", 12)),
    spire(0, -404, 260, 84, "#b98a44"),
  ],
];

const lighthouse = [
  340,
  560,
  [
    glow(0, -410, 130, "#ffe890", 0.8),
    shadow(160, 20),
    poly(points("-120,0 -80,-350 80,-350 120,0"), "#f6ecd8", 5),
    poly(points("-104,-220 -92,-300 92,-300 104,-220"), "#c0503e", 3),
    bar(-100, -368, 200, 22, "#7a6a5c"),
    bar(-54, -446, 108, 80, "#ffe890"),
    lines(["M0 -444V-370M-54 -408H54"], "#7a6a5c", 5),
    spire(0, -440, 150, 80, "#c0503e"),
    window(0, -266, 28, 36),
    door(0, 92, 190, "#4f7a86"),
  ],
];

const sail = placed(0, 0, [
  box(-6, -176, 12, 176, 2, "#5a3a22"),
  box(6, -170, 42, 134, 2, { fill: "#fbf1d6", edge: "#8a6238", thick: 3 }),
  lines(
    [0, 1, 2, 3].map(i => `M6 ${-146 + i * 27}h42`),
    "#8a6238",
    3,
  ),
]);

const mill = [
  340,
  430,
  [
    shadow(160, 20),
    poly(points("-130,0 -88,-300 88,-300 130,0"), "#f0dfba", 5),
    spire(0, -294, 230, 100, "#b65a3a"),
    door(-18, 84, 186),
    window(66, -112, 30, 40),
    shape("M-148 8Q-156 -34 -130 -46l-8 -12h44l-8 12Q-76 -34 -84 8Z", solid("#d8c49a")),
  ],
];

// Beside a brook
const paddles = Array.from({ length: 12 }, (_, i) => placed(118, -92, bar(-9, -94, 18, 30, "#a8794e", 2, 3), 1, i * 30));
const watermill = [
  440,
  430,
  [
    shadow(210, 22),
    bar(-176, -236, 232, 236, "#f0dfba", 4, 5),
    bar(-184, -84, 248, 84, "#a8a098", 4, 5),
    lines(["M-180 -42H60M-130 -80V-44M-40 -80V-44M30 -80V-44M-20 -38V-4M44 -38V-4"], "#5a524a", 4, 0.5),
    door(-116, 78, 160),
    window(-14, -186, 46, 56),
    roof(-60, -218, 312, 140, 66, "#6f7d45"),
    shape("M30 10Q34 -22 74 -20H196Q214 -16 212 10Z", { fill: "#62aab8", edge: "#3c6a74", thick: 4 }),
    paddles,
    wheel(118, -92, 74),
    lines(["M52 0q16 -10 32 0t32 0t32 0t32 0"], "#e8faf8", 6, 0.9),
  ],
];

// Turns around its middle, which sits 300 above the mill's foot.
const sails = [
  380,
  380,
  placed(0, -165, [[0, 1, 2, 3].map(i => placed(0, 0, sail, 1, i * 90)), disc(0, 0, 16, solid("#6b452a", 4))]),
];

const castle = [
  480,
  500,
  [
    shadow(240, 24),
    [-1, 1].map(side => [
      box(side * 168 - 56, -290, 112, 290, 4, rounded("#a8a098")),
      window(side * 168, -236, 24, 44),
      shape(`M${side * 168 - 66} -280v-50h28v20h24v-20h28v20h24v-20h28v50Z`, solid("#b8b0a6")),
      spire(side * 168, -324, 120, 100, "#5a6a8a"),
    ]),
    bar(-120, -230, 240, 230, "#b8b0a6"),
    shape("M-130 -222v-50h36v20h34v-20h36v20h48v-20h36v20h34v-20h36v50Z", solid("#c8c0b4")),
    flag(0, -260, 130, "#c0473a", 76),
    arch(0, 124, 160, { fill: "#2a2226", edge: "#7a7068", thick: 14 }),
    lines(["M-36 -130V-4M0 -152V-4M36 -130V-4M-56 -94H56M-56 -48H56"], "#8f8a90", 8),
  ],
  [0, 192, 84],
];

const airship = [
  520,
  540,
  [
    shadow(200, 18),
    rope(-100, -70, -190, 0),
    rope(100, -70, 190, 0),
    [-110, 110].map(x => rope(x, -350, x * 0.9, -200)),
    oval(0, -400, 236, 108, solid("#c87848", 6)),
    shape("M-70 -503Q-110 -400 -70 -297M0 -508V-292M70 -503Q110 -400 70 -297", {
      edge: "#7a3c1c",
      thick: 6,
      alpha: 0.7,
    }),
    poly(points("214,-400 256,-470 252,-330"), "#4f7a86", 5),
    shape("M-150 -206H150Q140 -20 90 -8H-90Q-140 -20 -150 -206Z", solid("#9a6a40", 5)),
    line(-148, -186, 148, -186, "#e0b070", 8),
    [-84, 0, 84].map(x => [disc(x, -132, 24, solid("#6b452a")), disc(x, -132, 16, "#ffe08a")]),
    lines(["M-130 -84H130"], "#5f3a20", 5, 0.6),
    crate(-176, 46),
  ],
];

module.exports = {
  tower_violet: tower("#6a5a9a", "#f0dfba"),
  watchtower,
  lookout,
  lighthouse,
  mill,
  mill_sails: sails,
  watermill,
  castle,
  airship,
};
