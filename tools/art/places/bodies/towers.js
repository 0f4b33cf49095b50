// What is higher than a house: towers, mills, castles, the airship.
const { box, disc, oval, shape, line, placed, darker } = require("../../svg.js");
const { points } = require("../plants.js");
const { solid, rounded, poly, bar, rope, lines, glow, shadow, window, spire, flag } = require("../build.js");

const tower = (colour, wall, rows = "#b09870") => [
  340,
  510,
  [
    shadow(170, 20),
    box(-116, -290, 232, 290, 6, rounded(wall)),
    lines(["M-114 -240H114M-114 -214H114M-114 -14H114"], darker(wall, 0.35), 6, 0.6),
    window(0, -276, 24, 34),
    spire(0, -284, 284, 186, colour),
    lines(["M-108 -318Q0 -296 108 -318M-72 -370Q0 -352 72 -370"], darker(colour, 0.4), 5, 0.6),
  ],
];

const watchtower = [
  340,
  500,
  [
    shadow(160, 20),
    box(-110, -300, 220, 300, 4, rounded("#a8a098")),
    lines(["M-108 -60H108M-108 -210H108M-108 -260H108M-50 -60V-4M40 -260V-210M-30 -300V-260"], "#6a625a", 5, 0.6),
    shape("M-136 -290V-386H-92V-352H-48V-386H-4V-352H40V-386H92V-352H92V-386H136V-290Z", solid("#b8b0a6", 5)),
    flag(0, -380, 90, "#c0473a"),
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
  [shadow(160, 20), poly(points("-130,0 -88,-300 88,-300 130,0"), "#f0dfba", 5), spire(0, -294, 230, 100, "#b65a3a")],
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
  ],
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
  ],
];

module.exports = {
  tower_violet: tower("#6a5a9a", "#f0dfba"),
  watchtower,
  lighthouse,
  mill,
  mill_sails: sails,
  castle,
  airship,
};
