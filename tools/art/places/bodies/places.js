// Places that are no houses: what people meet at, go through or draw from.
const { mix, box, disc, oval, shape, line, placed, darker, down, round } = require("../../svg.js");
const { rimmed } = require("../../signs.js");
const { points, way, blade } = require("../plants.js");
const {
  WOOD,
  GOLD,
  solid,
  rounded,
  poly,
  bar,
  pillar,
  rod,
  rope,
  lines,
  glow,
  shadow,
  barrel,
  crate,
  arch,
  roof,
  flag,
  wheel,
} = require("../build.js");

// A board on two posts under a little roof
const post = [
  260,
  320,
  [
    shadow(120, 16),
    [-58, 58].map(x => pillar(x, 20, 100, "#7a5434")),
    poly(points("-114,-214 0,-280 114,-214"), "#90633f", 5),
    line(-88, -228, 88, -228, "#4a2f1c", 4, { alpha: 0.5 }),
  ],
  [0, 146, 172],
];

// The same with what people wrote on it
const paper = (x, y, wide, high, turn, tone = "#fbf1d6") =>
  placed(
    x,
    y,
    [
      box(-wide / 2, 0, wide, high, 1, { fill: tone, edge: "#8a6a48", thick: 3 }),
      lines(
        Array.from(
          { length: Math.floor(high / 13) - 1 },
          (_, i) => `M${-wide / 2 + 8} ${16 + i * 12}h${wide - 18 - (i % 2) * 8}`,
        ),
        "#a08a6c",
        4,
      ),
      disc(0, 5, 6, "#c0402c"),
    ],
    1,
    turn,
  );
const board = [
  278,
  290,
  placed(0, 0, [
    shadow(140, 16),
    [-98, 98].map(x => pillar(x, 22, 230, "#7a5434")),
    bar(-116, -214, 232, 150, "#a8794e", 3, 5),
    lines(["M-112 -164H112M-112 -114H112"], "#6b452a", 4, 0.5),
    paper(-66, -204, 64, 84, -5),
    paper(12, -200, 70, 60, 3, "#f4dca0"),
    paper(76, -206, 44, 72, 6),
    paper(8, -132, 58, 56, -3),
    poly(points("-148,-214 0,-292 148,-214"), "#90633f", 5),
    line(-116, -230, 116, -230, "#4a2f1c", 4, { alpha: 0.5 }),
  ], 0.87),
];

const mailbox = [
  192,
  220,
  placed(0, 0, [
    shadow(100, 14),
    pillar(0, 26, 120, "#7a5434"),
    shape("M-86 -110V-190Q-86 -240 -36 -240H60Q94 -240 94 -190V-110Z", solid("#c0473a", 6)),
    shape("M-86 -110V-190Q-86 -240 -40 -240Q6 -240 6 -190V-110Z", solid("#d8604c", 6)),
    bar(-64, -186, 48, 12, "#3a1c18", 4, 3),
    shape("M-72 -216h58l4 42h-62Z", { fill: "#fbf1d6", edge: "#8a6a48", thick: 4 }),
    shape("M-72 -216l30 24l28 -24", { edge: "#8a6a48", thick: 4 }),
    line(60, -190, 60, -262, "#5a3a22", 9),
    shape("M60 -266h40v26h-40Z", solid("#f0bc3c", 3)),
  ], 0.74),
];

const arrow = (y, way, wide, tone) =>
  shape(
    `M${-way * wide * 0.4} ${y}H${way * wide * 0.5}l${way * 30} 24l${-way * 30} 24H${-way * wide * 0.4}Z`,
    solid(tone, 5),
  );
const signpost = [
  236,
  280,
  placed(0, 0, [
    shadow(110, 14),
    pillar(0, 24, 280, "#7a5434"),
    [-256, -188, -120].map((y, i) => [
      arrow(y, i % 2 ? -1 : 1, 170 - i * 14, ["#d8a868", "#c08a50", "#e0bc84"][i]),
      lines([`M${-44} ${y + 24}h88`], "#6b452a", 6, 0.7),
    ]),
    shape("M-64 8Q-50 -22 -26 -12Q0 -34 22 -12Q50 -20 62 8Z", solid("#9a9488", 4)),
  ], 0.84),
];

// A perch above the street, and a nest on it. It is low enough for a mark over its head.
const roost = [
  320,
  310,
  placed(0, 0, [
    shadow(130, 16),
    lines(["M-70 0L-40 -92M70 0L40 -92M-56 -44H56"], "#3a2413", 20),
    lines(["M-70 0L-40 -92M70 0L40 -92M-56 -44H56"], "#a8794e", 12),
    bar(-110, -110, 220, 22, WOOD),
    shape("M-104 -108Q-100 -160 0 -160Q100 -160 104 -108Z", solid("#c8a050", 5)),
    rimmed("griffin-symbol", -92, -296, 184, down("#fff0c0", "#d89a3c"), "#3a2413", 30),
    shape("M-104 -108Q-96 -138 0 -134Q96 -138 104 -108Z", solid("#c8a050", 5)),
    lines(["M-84 -114l34 -12M-40 -114l46 -14M20 -114l40 -12"], "#8a6a2c", 5, 0.8),
  ], 0.86),
];

const well = [
  420,
  370,
  [
    shadow(200, 22),
    [-120, 120].map(x => pillar(x, 18, 250, WOOD)),
    shape("M-150 -90V-14Q0 34 150 -14V-90Z", solid("#aaa296", 5)),
    lines(["M-146 -50Q0 -10 146 -50M-80 -80v36M70 -78v36M0 -30v34"], "#5a524a", 5, 0.6),
    rod(-112, -206, 112, -206, 13),
    rope(0, -204, 0, -132, 6),
    shape("M-26 -134H26L20 -86H-20Z", solid("#b8864e", 4)),
    roof(0, -236, 330, 92, 120, "#a85a40", 2),
  ],
];

const ears = Array.from({ length: 17 }, (_, i) => {
  const x = -176 + i * 22,
    high = 130 + ((i * 37) % 50);
  return [shape(blade(x, 6, 6, -high, 7), "#b08a34"), oval(x + 6, 6 - high, 10, 28, solid("#f0c850", 3))];
});

const field = [440, 230, [shadow(210, 20), ears]];

const altar = [
  420,
  410,
  [
    glow(0, -200, 190, "#b8a0ff", 0.5),
    shadow(210, 22),
    bar(-190, -30, 380, 30, "#8d8790"),
    bar(-160, -60, 320, 32, "#a09aa2"),
    [-150, 150].map(x => [
      pillar(x, 44, 250, "#b4aeb6", -60),
      shape(`M${x} -356q26 34 0 56q-26 -22 0 -56Z`, solid("#b890ff", 3)),
    ]),
    bar(-92, -138, 184, 78, "#b4aeb6"),
    bar(-108, -156, 216, 24, "#c8c2cc"),
    shape("M0 -300L16 -254L64 -254L26 -226L40 -180L0 -208L-40 -180L-26 -226L-64 -254L-16 -254Z", solid("#c8a0ff", 5)),
    lines(["M-60 -100H60"], "#7a6a9a", 6, 0.7),
  ],
];

const crystal = [
  420,
  560,
  [
    glow(0, -300, 210, "#8ac8ff", 0.7),
    shadow(190, 22),
    points("-120,-210,66,-14 120,-230,70,12 -60,-330,80,-7 66,-350,76,8 0,-500,110,0").map(([x, top, wide, turn]) =>
      placed(
        x,
        0,
        [
          shape(
            way([
              [-wide / 2, 0],
              [-wide / 2, top + wide * 0.6],
              [0, top],
              [wide / 2, top + wide * 0.6],
              [wide / 2, 0],
            ]),
            solid("#7ab4e8", 5),
          ),
          shape(
            way([
              [0, 0],
              [0, top],
              [wide / 2, top + wide * 0.6],
              [wide / 2, 0],
            ]),
            { fill: "#2f5aa0", alpha: 0.3 },
          ),
          line(-wide * 0.24, top + wide * 0.7, -wide * 0.24, -20, "#ffffff", 7, { alpha: 0.6 }),
        ],
        1,
        turn,
      ),
    ),
  ],
];

const arena = [
  480,
  340,
  [
    shadow(240, 24),
    shape("M-220 0V-210Q0 -300 220 -210V0Z", solid("#d8b48a", 5)),
    [-170, -110, 110, 170].map(x => arch(x, 40, 74, { fill: "#6a4a34", edge: "#8a6a48", thick: 4 }, -110)),
    [-170, -110, 110, 170].map(x => arch(x, 40, 74, { fill: "#6a4a34", edge: "#8a6a48", thick: 4 }, -8)),
    arch(0, 120, 170, { fill: "#2e1c14", edge: "#b08a60", thick: 14 }),
    lines(["M-36 -140V-4M-12 -156V-4M12 -156V-4M36 -140V-4M-54 -100H54M-54 -50H54"], "#8a7a6a", 7),
    [-190, -64, 64, 190].map((x, i) => flag(x, -236 + Math.abs(x) * 0.12, 74, i % 2 ? GOLD : "#c0473a", 44)),
  ],
];

const pad = [
  420,
  330,
  [
    glow(0, -150, 160, "#6ae8d0", 0.7),
    shadow(200, 22),
    oval(0, -6, 190, 34, solid("#7a7480", 5)),
    oval(0, -14, 150, 24, solid("#6ae8d0", 4)),
    [96, 70, 44].map((r, i) =>
      oval(0, -150, r, r * 1.3, { edge: ["#3aa894", "#7af0dc", "#e0fff8"][i], thick: 13 - i * 3, alpha: 0.9 }),
    ),
    disc(0, -150, 18, "#f4fffc"),
    [-168, 168].map(x => [
      pillar(x, 34, 250, "#8a7a64"),
      disc(x, -262, 22, solid("#6ae8d0", 4)),
      lines([`M${x - 18} -60h36M${x - 18} -120h36M${x - 18} -180h36`], GOLD, 7),
    ]),
  ],
];

const dock = [
  480,
  300,
  [
    oval(0, -4, 230, 44, down("#9adbd6", "#3f8a98")),
    [-190, -100, 100, 190].map(x => rod(x, 14, x, -120, 13)),
    bar(-216, -60, 432, 28, WOOD),
    lines(
      [-170, -120, -70, -20, 30, 80, 130, 180].map(x => `M${x} -58v24`),
      "#5a3a22",
      4,
    ),
    rod(-150, -60, -150, -250, 10),
    shape("M-172 -250h44l-8 46h-28Z", solid("#ffe08a", 4)),
    rope(-190, -120, 190, -120, 6),
    crate(-60, 58, -60),
    barrel(8, -58, 0.8),
    shape("M60 -24Q70 20 110 20H176Q214 20 224 -24Q142 -4 60 -24Z", solid("#a8563c", 5)),
  ],
];

const stones = [-150, -110, -60, 0, 60, 110, 150].map(x => {
  const out = -170 - Math.sqrt(1 - (x / 170) ** 2) * 165,
    inner = -170 - Math.sqrt(1 - (x / 170) ** 2) * 112;
  return `M${Math.round(x * 0.98)} ${Math.round(out)}L${Math.round(x * 0.72)} ${Math.round(inner)}`;
});

const gate = (stoneTone, light) => [
  420,
  380,
  [
    shadow(190, 20),
    shape("M-168 4V-170C-168 -290 -90 -340 0 -340C90 -340 168 -290 168 -170V4Z", solid(stoneTone, 6)),
    shape("M-118 4V-160C-118 -240 -70 -284 0 -284C70 -284 118 -240 118 -160V4Z", round(light, "#120a14")),
    [0, 1, 2, 3].map(i => bar(-114 + i * 13, -22 - i * 22, 228 - i * 26, 26, darker(stoneTone, 0.1 + i * 0.2), 2, 3)),
    lines(["M-80 -268V-196M-40 -282V-184M0 -284V-196M40 -282V-184M80 -268V-196M-104 -226H104"], "#1a1014", 15),
    lines(["M-80 -268V-196M-40 -282V-184M0 -284V-196M40 -282V-184M80 -268V-196M-104 -226H104"], "#8a8088", 8),
    lines(stones, darker(stoneTone, 0.6), 5, 0.6),
    [-1, 1].map(side => [
      rod(side * 143, -110, side * 143, -170, 9),
      shape(`M${side * 143} -226q24 30 0 54q-24 -24 0 -54Z`, solid("#ffb03a", 3)),
      glow(side * 143, -196, 66, "#ffb347"),
    ]),
  ],
];

const cave = [
  440,
  370,
  [
    shadow(220, 22),
    shape("M-206 4L-190 -130L-130 -240L-60 -330L30 -340L120 -270L180 -150L206 4Z", solid("#8f857c", 6)),
    lines(["M-150 -150L-96 -236M60 -316L110 -240M150 -130L166 -60"], "#5a524a", 6, 0.6),
    shape("M-112 4C-116 -130 -70 -216 0 -216C70 -216 116 -130 112 4Z", "#1c1414"),
    glow(0, -120, 84, "#ffc860", 0.6),
    line(0, -184, 0, -150, "#8a7048", 5),
    shape("M-16 -150h32l6 40h-44Z", solid("#ffe08a", 4)),
    lines(["M-70 4L-22 -72M70 4L22 -72"], "#9a98a0", 9),
    lines(["M-62 -8H62M-50 -28H50M-36 -48H36"], "#6b452a", 9),
    lines(["M-120 4V-180M120 4V-180M-136 -188H136"], "#4a2f1c", 26),
    lines(["M-120 4V-180M120 4V-180M-136 -188H136"], "#9a6a40", 16),
  ],
  [0, 250, 92],
];

const grave = [
  440,
  380,
  [
    shadow(220, 22),
    shape("M-206 4Q-190 -150 -130 -190H130Q190 -150 206 4Z", solid("#74806c", 5)),
    bar(-130, -250, 260, 250, "#9a98a0"),
    poly(points("-160,-244 0,-330 160,-244"), "#b0aeb6", 5),
    disc(0, -276, 18, solid("#6a6870")),
    [-112, 112].map(x => pillar(x, 30, 220, "#b8b6be")),
    box(-90, -216, 180, 216, 4, "#2a2630"),
    bar(-72, -196, 144, 196, "#86848c"),
    lines(["M0 -192V-4M-52 -150H-20M20 -150H52M-52 -60H-20M20 -60H52"], "#5a5862", 6),
    [-16, 16].map(x => disc(x, -100, 12, { edge: "#d8b060", thick: 6 })),
  ],
];

// The air is torn open from top to bottom; what lies behind it glows.
const tear = points(
  "-8,-400 50,-342 34,-322 112,-272 88,-250 160,-198 118,-176 142,-126 76,-104 90,-64 28,-44 6,0 " +
    "-32,-50 -88,-70 -66,-112 -144,-140 -108,-170 -164,-214 -98,-248 -120,-290 -46,-322 -62,-354",
);
const RIFT_INK = "#1e0c30";
const torn = share => tear.map(([x, y], i) => [x * share(i) * 0.92, y * share(i) - 196 * (1 - share(i))]);
// The broken air stands around it like glass, and light from the upper left falls on its facets.
const rim = torn(() => 1), inside = torn(i => (i % 2 ? 0.7 : 0.56));
const facets = rim.map(([x, y], i) => {
  const next = (i + 1) % rim.length, dx = rim[next][0] - x, dy = rim[next][1] - y;
  const light = (0.85 * dx - 0.5 * dy) / Math.hypot(dx, dy);
  const tone = mix("#7c3cc4", light > 0 ? "#ecccff" : "#34125c", Math.abs(light));
  return shape(way([rim[i], rim[next], inside[next], inside[i]]), { fill: tone, edge: tone, thick: 1.5 });
});
const splinter = (x, y, size, turn) =>
  placed(x, y, [
    shape("M-22 8L4 -24L22 2L2 20Z", { fill: "#7c3cc4", edge: RIFT_INK, thick: 8, ends: true }),
    shape("M-22 8L4 -24L0 0Z", "#e0b8ff"),
    shape("M22 2L2 20L0 0Z", "#4a1c80"),
  ], size, turn);

const rift = [
  420,
  450,
  [
    glow(0, -190, 205, "#b060ff", 0.6),
    shadow(170, 20),
    shape(way(rim), { fill: RIFT_INK, edge: RIFT_INK, thick: 10, ends: true }),
    placed(0, -196, disc(0, 0, 130, round(["#ffffff", 0], ["#f4c8ff", 22], ["#b050f0", 48], ["#4a1a90", 78], ["#1a0a38", 100])), [0.7, 1]),
    facets,
    points("-30,-262,5 34,-246,4 44,-160,5 -44,-150,4 8,-286,4 -14,-118,4").map(([x, y, r]) => disc(x, y, r, "#fff0ff")),
    splinter(-168, -318, 1, 20),
    splinter(158, -300, 0.8, 80),
    splinter(172, -84, 1, 150),
    splinter(-160, -70, 0.7, 210),
  ],
];

const column = (x, high) => [
  box(x - 20, -high, 40, high, 3, rounded("#d8c8a8")),
  bar(x - 28, -high - 14, 56, 18, "#e3cfa8"),
  lines([`M${x - 8} ${-high + 8}V-6M${x + 7} ${-high + 8}V-6`], "#8a6a48", 3, 0.5),
];

const ruin = [
  420,
  370,
  [
    shadow(190, 20),
    column(-128, 250),
    column(126, 160),
    shape("M-86 6L-70 -60L-20 -84L6 -40L-12 6Z", solid("#d8c4a0", 4)),
    shape("M20 8q-26 -36 2 -62l-2 -12l18 6l12 -8l4 16q28 26 2 60Z", solid("#b8704a", 4)),
    lines(["M16 -30l16 10l14 -12l16 8"], "#6a3a24", 5),
    poly(points("-160,-262 -96,-262 20,-292 10,-316 -160,-290"), "#dcc8a4"),
    poly(points("138,4 146,-30 172,-44 200,-30 206,4"), "#c9a880"),
  ],
];

const wagon = [
  420,
  250,
  [
    shadow(180, 18),
    placed(0, 0, bar(-150, -96, 260, 66, "#8a5f3c", 6, 5), 1, -9),
    wheel(-120, -20, 50),
    wheel(128, -34, 58),
  ],
];

module.exports = {
  post,
  board,
  mailbox,
  signpost,
  roost,
  well,
  field,
  altar,
  crystal,
  arena,
  portal: pad,
  dock,
  gate: gate("#7a7080", "#8a78b0"),
  gate_large: gate("#8a4a44", "#e8703a"),
  cave,
  grave,
  rift,
  ruin,
  wagon,
};
