// Landmarks: what carries people, or lets them pass.
const { disc, oval, shape, line, placed } = require("../../svg.js");
const { points } = require("../plants.js");
const { WOOD, PLASTER, GOLD, solid, bar, rod, rope, lines, window, roof, flag, wheel } = require("../build.js");

const hull = (left, right, top, colour) =>
  shape(
    `M${left} ${top}H${right}Q${right - 26} -20 ${right - 70} 0H${left + 70}Q${left + 26} -20 ${left} ${top}Z`,
    solid(colour, 5),
  );

// The whole town's washing hangs in its rigging.
const washing = (x1, y1, x2, y2, seed) => [
  rope(x1, y1, x2, y2, 4),
  [0.14, 0.34, 0.54, 0.74].map((share, i) => {
    const x = x1 + (x2 - x1) * share,
      y = y1 + (y2 - y1) * share;
    return shape(
      `M${Math.round(x)} ${Math.round(y)}h32l4 44h-38Z`,
      solid(["#f4ead4", "#d0604a", "#6aa0b0", "#e8b450"][(i + seed) % 4], 3),
    );
  }),
];

const threeMaster = [
  620,
  560,
  [
    [-170, 0, 170].map((x, i) => [rod(x, -80, x, -480 + Math.abs(x) * 0.4, 12), rod(x - 66, -360, x + 66, -360, 7)]),
    washing(-170, -390, 0, -460, 0),
    washing(0, -460, 170, -390, 1),
    washing(-170, -270, 0, -300, 2),
    washing(0, -300, 170, -270, 3),
    flag(0, -470, 60, "#c0473a", 50),
    hull(-280, 290, -120, "#4a8a94"),
    line(-270, -84, 278, -84, "#f0e0b0", 10),
    [-170, -90, -10, 70, 150].map(x => window(x, -66, 30, 26)),
    [-150, 150].map(x => rod(x, 0, x * 1.14, -56, 10)),
  ],
];

const halfBoat = [
  540,
  400,
  [
    [-230, -90, 60, 220].map(x => rod(x, 0, x, -92, 13)),
    bar(-262, -104, 524, 24, WOOD),
    shape("M-200 -250H20V-110H-120Q-190 -150 -200 -250Z", solid("#d0784a", 5)),
    lines(["M-192 -210H20M-176 -170H20"], "#7a3a1c", 5),
    shape("M20 -250V-110", { edge: "#f8e0b0", thick: 12 }),
    rod(-70, -250, -70, -380, 10),
    shape("M-64 -374L10 -270H-64Z", solid("#f4ead4")),
    lines(
      [
        "M40 -250h20M80 -250h20M120 -250h20M160 -250h20M176 -226l-5 18M166 -190l-8 18M150 -156l-10 14M128 -128" +
          "l-14 12M96 -110h-20M56 -110h-20",
      ],
      "#f4ead4",
      7,
    ),
  ],
];

const sledgeTown = [
  780,
  420,
  [
    shape("M-190 -20H290Q316 -20 316 -60M-220 -46Q-216 -20 -190 -20", { edge: "#5a3a22", thick: 14, ends: true }),
    [-130, 0, 130, 250].map(x => rod(x, -22, x, -70, 9)),
    bar(-190, -92, 480, 26, WOOD),
    [
      [-110, 110, 90, "#5a8aa0"],
      [30, 130, 130, "#c06a44"],
      [190, 120, 100, "#8a9a50"],
    ].map(([x, wide, high, tone]) => [
      bar(x - wide / 2, -92 - high, wide, high, PLASTER),
      window(x, -70 - high + 10),
      roof(x, -86 - high, wide + 36, 66, 34, tone, 1),
    ]),
    flag(30, -280, 80, GOLD, 50),
    rope(-190, -76, -240, -90),
    [-318, -296, -252, -234].map(x => rod(x, -6, x, -60, 9, "#94684a")),
    shape(
      "M-372 -146Q-350 -162 -330 -142Q-316 -130 -270 -134Q-220 -132 -218 -88Q-222 -52 -270 -52Q-320 -50 -330 -84" +
        "Q-336 -104 -350 -108Q-384 -106 -388 -122Q-388 -136 -372 -146Z",
      solid("#a87a5a"),
    ),
    disc(-358, -134, 4, "#2a1a10"),
    shape("M-338 -146q-14 -30 4 -42", { edge: "#f4ead4", thick: 9, ends: true }),
  ],
];

const bridgeArch = (x, wide) =>
  `M${x} 0V-230H${x + wide}V0H${x + wide - 26}V-90a${wide / 2 - 26} ${wide / 2 - 26} 0 0 0 ${52 - wide} 0V0Z`;

const brokenBridge = [
  760,
  460,
  [
    [-370, -200].map(x => shape(bridgeArch(x, 170), solid("#c0402f", 5))),
    shape(bridgeArch(200, 170), solid("#c0402f", 5)),
    shape("M-30 0V-230H40L24 -190L44 -160L10 -120Q-4 -100 -4 -60V0Z", solid("#c0402f", 5)),
    shape("M200 0V-230H130L148 -196L126 -170L160 -130Q174 -100 174 -60V0Z", solid("#c0402f", 5)),
    lines(
      ["M-370 -270H44M126 -270H370", ...[-350, -280, -210, -140, -70, 0, 150, 220, 290, 350].map(x => `M${x} -270v36`)],
      "#8a2418",
      10,
    ),
    rod(10, -236, 10, -380, 10),
    rod(160, -236, 160, -380, 10),
    rope(10, -376, 160, -376, 6),
    rope(86, -376, 86, -190, 6),
    bar(50, -192, 72, 56, "#d8b070", 10),
    lines(["M52 -172h68M52 -154h68"], "#8a6430", 4),
  ],
];

const crashTower = [
  500,
  600,
  [
    [
      [0, 0, 300, "#c0584a"],
      [-30, -104, 260, "#d8a044"],
      [34, -204, 230, "#4a8a9a"],
      [-20, -300, 200, "#8a6ab0"],
      [16, -390, 160, "#7a9a4c"],
    ].map(([x, y, wide, tone], i) =>
      placed(
        x,
        y,
        [
          [-0.32, 0.32].map(u => wheel(wide * u, -22, 26)),
          bar(-wide / 2, -62, wide, 30, WOOD),
          shape(`M${-wide / 2 + 8} -60Q${-wide / 2} -112 0 -114Q${wide / 2} -112 ${wide / 2 - 8} -60Z`, solid(tone)),
          window(-wide * 0.2, -98, 24, 28),
          window(wide * 0.2, -98, 24, 28),
        ],
        1,
        i % 2 ? 4 : -4,
      ),
    ),
    flag(10, -500, 70, "#c0473a", 60),
  ],
];

const pier = [
  620,
  360,
  [
    [-290, -180, -70, 40].map(x => rod(x, 0, x, -130, 14)),
    bar(-320, -146, 400, 24, WOOD),
    lines(
      [-280, -230, -180, -130, -80, -30, 20, 60].map(x => `M${x} -144v20`),
      "#5a3a22",
      4,
    ),
    rod(70, -146, 70, -230, 10),
    shape("M48 -230l44 0l-8 46h-28Z", solid("#ffe08a", 4)),
    rope(76, -150, 150, -120),
    shape("M130 -140H310Q296 -70 250 -64H180Q140 -74 130 -140Z", solid("#c06a44", 5)),
    rod(220, -140, 220, -300, 8),
    shape("M228 -296Q310 -230 296 -160H228Z", solid("#f8f0dc")),
    points("150,-30,90 240,-18,110 -40,-10,90 -220,-8,110").map(([x, y, r]) =>
      oval(x, y, r, 32, { fill: "#ffffff", alpha: 0.94 }),
    ),
  ],
];

const shellArch = [
  560,
  520,
  [
    shape(
      "M-270 0V-210C-270 -420 -130 -500 0 -500C130 -500 270 -420 270 -210V0H150V-200C150 -310 80 -370 0 -370" +
        "C-80 -370 -150 -310 -150 -200V0Z",
      solid("#e8dcd0", 6),
    ),
    Array.from({ length: 19 }, (_, i) => {
      const a = Math.PI * (i / 18),
        x = Math.cos(a) * 210,
        y = i < 1 || i > 17 ? -40 : -200 - Math.sin(a) * 236;
      return shape(
        `M${Math.round(x)} ${Math.round(y) + 24}q-40 -14 -26 -46q26 -22 52 0q14 32 -26 46Z`,
        solid(["#fffaf4", "#f8d4cc", "#d4e4ec"][i % 3], 3),
      );
    }),
    shape("M-100 -60H100Q84 -6 50 0H-50Q-84 -6 -100 -60Z", solid("#4a7a94", 5)),
    rod(0, -60, 0, -250, 8),
    shape("M8 -246Q90 -180 84 -84H8Z", solid("#f8f0dc")),
  ],
];

module.exports = {
  晾船滩: threeMaster,
  湿鼓雨林: halfBoat,
  赶路沙海: sledgeTown,
  九里桥: brokenBridge,
  车辙原: crashTower,
  云渡群峰: pier,
  贝铃海岸: shellArch,
};
