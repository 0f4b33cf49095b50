// Places that are no houses: what people meet at, go through or draw from.
const { box, disc, oval, shape, line, placed, darker, down, round } = require("../../svg.js");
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
  arch,
  roof,
  flag,
  wheel,
} = require("../build.js");

// A board on two posts under a little roof. Its picture hangs higher: the middle 146 above the foot.
const post = [
  260,
  320,
  [
    shadow(120, 16),
    [-58, 58].map(x => pillar(x, 20, 100, "#7a5434")),
    poly(points("-114,-214 0,-280 114,-214"), "#90633f", 5),
    line(-88, -228, 88, -228, "#4a2f1c", 4, { alpha: 0.5 }),
  ],
];

const well = [
  420,
  370,
  [
    shadow(200, 22),
    [-120, 120].map(x => pillar(x, 18, 250, WOOD)),
    shape("M-150 -90V-14Q0 34 150 -14V-90Z", solid("#aaa296", 5)),
    lines(["M-146 -50Q0 -10 146 -50M-80 -80v36M70 -78v36M0 -30v34"], "#5a524a", 5, 0.6),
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
    lines(["M-120 4V-180M120 4V-180M-136 -188H136"], "#4a2f1c", 26),
    lines(["M-120 4V-180M120 4V-180M-136 -188H136"], "#9a6a40", 16),
  ],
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
  ],
];

// The air is torn open from top to bottom; what lies behind it glows.
const tear = points(
  "-8,-400 50,-342 34,-322 112,-272 88,-250 160,-198 118,-176 142,-126 76,-104 90,-64 28,-44 6,0 " +
    "-32,-50 -88,-70 -66,-112 -144,-140 -108,-170 -164,-214 -98,-248 -120,-290 -46,-322 -62,-354",
);
const RIFT_INK = "#1e0c30";
const torn = (share, look) => placed(0, -196 * (1 - share), shape(way(tear), look), [share * 0.9, share]);
const splinter = (x, y, size, turn) =>
  placed(x, y, shape("M-22 8L4 -24L22 2L2 20Z", { fill: "#8a3cc8", edge: RIFT_INK, thick: 8, ends: true }), size, turn);

const rift = [
  420,
  450,
  [
    glow(0, -190, 205, "#b060ff", 0.5),
    shadow(170, 20),
    torn(1, { fill: "#5a2490", edge: RIFT_INK, thick: 13, ends: true }),
    torn(0.7, "#a04ce0"),
    torn(0.4, "#f0c0ff"),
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
