// Landmarks that were built to be seen.
const { box, disc, shape, line, placed, darker } = require("../../svg.js");
const { points, leaf } = require("../plants.js");
const {
  WOOD,
  BEAM,
  STONE,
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
  puffs,
  window,
  arch,
  roof,
  spire,
} = require("../build.js");

const bell = (x, y, size, colour = GOLD) => [
  shape(
    `M${x - size * 0.5} ${y}q${size * 0.14} ${-size * 0.2} ${size * 0.14} ${-size * 0.6}` +
      `a${size * 0.36} ${size * 0.36} 0 0 1 ${size * 0.72} 0q0 ${size * 0.4} ${size * 0.14} ${size * 0.6}Z`,
    rounded(colour),
  ),
  disc(x, y + size * 0.06, size * 0.1, darker(colour, 0.4)),
];

// Its rope goes into the ground, and nobody knows how far.
const bellTower = [
  320,
  680,
  [
    box(-92, -420, 184, 420, 4, rounded("#e9d9b6")),
    lines(["M-92 -300H92M-92 -170H92M-92 -40H92"], "#b89a6a", 5, 0.6),
    window(-44, -260, 30, 52),
    window(44, -260, 30, 52),
    arch(0, 70, 110, { fill: "#5a3a22", edge: "#3a2413", thick: 5 }),
    bar(-112, -440, 224, 26, "#c9a878"),
    [-84, 84].map(x => pillar(x, 24, 110, "#d9c49a", -440)),
    box(-72, -548, 144, 108, 0, { fill: "#4a3424", alpha: 0.5 }),
    bell(0, -462, 96),
    rope(0, -450, 0, -6, 11),
    spire(0, -548, 270, 110, "#b65a3a"),
  ],
];

const candleWall = [
  560,
  420,
  [
    shape("M-260 0V-300H-210V-340H-150V-310H-60V-370H60V-310H150V-350H220V-300H260V0Z", solid("#8d9098")),
    [0, 1, 2, 3].map(row => [
      line(-236, -56 - row * 66, 236, -56 - row * 66, "#5a5c66", 8),
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map(i => {
        const x = -212 + i * 53,
          y = -60 - row * 66,
          high = 18 + ((i * 7 + row * 5) % 4) * 6;
        return [
          box(x - 7, y - high, 14, high, 2, "#f6ecd0"),
          shape(`M${x} ${y - high - 26}q10 14 0 24q-10 -10 0 -24Z`, "#ffc040"),
        ];
      }),
    ]),
    glow(0, -170, 200, "#ffb850", 0.45),
  ],
];

// The last pull of a door: no walls, everybody goes through it.
const loneDoor = [
  300,
  440,
  [
    bar(-120, -20, 240, 20, STONE),
    bar(-100, -390, 200, 372, BEAM, 6, 5),
    bar(-78, -366, 156, 346, "#4f8a8a", 4),
    points("-62,-346 10,-346 -62,-180 10,-180").map(([x, y]) => box(x, y, 52, 140, 4, { edge: "#2a5a5c", thick: 5 })),
    disc(58, -190, 10, solid(GOLD, 3)),
    bar(-120, -414, 240, 28, WOOD),
  ],
];

const flagHill = [
  500,
  620,
  [
    shape("M-230 0Q-90 -120 0 -124Q110 -118 230 0Z", solid("#a88cb4")),
    rod(0, -120, 0, -580, 12, "#9a8a78"),
    disc(0, -588, 12, solid(GOLD, 3)),
    shape("M10 -570q70 -26 120 4t100 -4v130q-46 30 -104 2t-116 4Z", solid("#c4bfc4")),
    lines(["M40 -556q40 -4 80 12M34 -500q60 -10 150 8"], "#9a949c", 5, 0.7),
  ],
];

const pump = (x, size, turn) =>
  placed(
    x,
    0,
    [
      poly(points("-44,0 -20,-250 20,-250 44,0"), "#b8402f"),
      lines(["M-36 -60L30 -130M36 -60L-30 -130M-28 -130L24 -200M28 -130L-24 -200"], "#6a1d14", 6),
      placed(0, -262, [
        [0, 1, 2, 3, 4, 5, 6, 7].map(i =>
          placed(0, 0, shape("M-6 -14L-20 -112H22L8 -14Z", solid("#f3e2c0", 3)), 1, i * 45 + turn),
        ),
        disc(0, 0, 15, solid("#7a3a2a", 3)),
      ]),
    ],
    size,
  );

const windPumps = [
  600,
  430,
  [pump(-180, 0.8, 10), pump(180, 0.86, 30), pump(0, 1.06, 0), line(-290, -4, 290, -4, "#6a7a5a", 10)],
];

const ladderHouse = [
  360,
  620,
  [
    [-110, 110].map(x => rod(x, 0, x * 0.9, -400, 16, "#8aa05c")),
    lines(["M-104 -120L100 -260M104 -120L-100 -260"], "#5a6a3c", 8),
    bar(-140, -412, 280, 22, WOOD),
    bar(-104, -520, 208, 110, "#d4b478"),
    window(-50, -490),
    window(50, -490),
    roof(0, -514, 290, 84, 70, "#5f8a4a", 2),
    rod(-18, 0, 14, -412, 7, "#d8b070"),
    rod(34, 0, 66, -412, 7, "#d8b070"),
    lines(
      Array.from({ length: 14 }, (_, i) => `M${-16 + i * 2} ${-14 - i * 28}h52`),
      "#a87c40",
      8,
    ),
  ],
];

// Somebody wedged a chair before the great hand, two minutes before noon.
const noonTower = [
  380,
  640,
  [
    box(-100, -430, 200, 430, 4, rounded("#f4f2ec")),
    lines(["M-100 -90H100M-100 -180H100"], "#b8b4ac", 5),
    arch(0, 76, 120, { fill: "#56606e", edge: "#8a8e94", thick: 5 }),
    disc(0, -310, 92, solid("#e8d8a8", 6)),
    disc(0, -310, 76, "#fffdf4"),
    lines(
      Array.from({ length: 12 }, (_, i) => {
        const a = (i * Math.PI) / 6;
        return (
          `M${Math.round(Math.sin(a) * 70)} ${Math.round(-310 - Math.cos(a) * 70)}` +
          `L${Math.round(Math.sin(a) * 60)} ${Math.round(-310 - Math.cos(a) * 60)}`
        );
      }),
      "#6a5a3a",
      5,
    ),
    line(0, -310, -6, -356, "#3a2e28", 11, { ends: true }),
    line(0, -310, -14, -374, "#3a2e28", 7, { ends: true }),
    ["#3a2018", "#c8743c"].map((colour, i) => lines(["M-2 -380V-318M-2 -346H34V-318"], colour, 15 - 7 * i)),
    bar(-116, -450, 232, 24, "#dcd8ce"),
    [-80, 80].map(x => pillar(x, 20, 110, "#ece8de", -450)),
    bar(-100, -578, 200, 22, "#dcd8ce"),
    lines(["M0 -556v34M-16 -522h32"], "#7a6a4a", 7),
    spire(0, -578, 180, 44, "#8fa8b4"),
  ],
];

const bathhouse = [
  420,
  640,
  [
    Array.from({ length: 9 }, (_, i) => {
      const wide = 300 - i * 19,
        y = -i * 62;
      return [
        bar(-wide / 2, y - 46, wide, 46, "#c08a54"),
        [-0.34, -0.12, 0.12, 0.34].map(u => box(wide * u - 9, y - 36, 18, 24, 2, "#ffe090")),
        poly(
          [
            [-wide / 2 - 26, y - 42],
            [-wide / 2, y - 62],
            [wide / 2, y - 62],
            [wide / 2 + 26, y - 42],
          ],
          "#a2503a",
          3,
        ),
      ];
    }),
    points("-140,-260,0.9 150,-150,1 90,-420,0.8 -110,-480,0.7").map(([x, y, size]) => puffs(x, y, size)),
  ],
];

const face = (y, colour, beak) => [
  bar(-58, y - 104, 116, 104, colour, 12),
  [-26, 26].map(x => [disc(x, y - 66, 17, "#fff6e0"), disc(x, y - 64, 8, "#2a1810")]),
  beak
    ? poly(
        [
          [-18, y - 48],
          [18, y - 48],
          [0, y - 14],
        ],
        GOLD,
        3,
      )
    : box(-32, y - 36, 64, 20, 6, { fill: "#fff6e0", edge: "#2a1810", thick: 4 }),
];

const totem = [
  440,
  580,
  [
    poly(points("-90,0 -66,-26 66,-26 90,0"), STONE),
    face(-24, "#a0523c", 0),
    face(-130, "#3f7f86", 1),
    [-1, 1].map(side =>
      shape(
        `M${side * 56} -330Q${side * 130} -400 ${side * 206} -390Q${side * 190} -330 ${side * 150} -326` +
          `Q${side * 140} -290 ${side * 100} -296Q${side * 90} -264 ${side * 56} -262Z`,
        solid("#c8503a"),
      ),
    ),
    face(-236, "#d8a040", 1),
    face(-342, "#7a9a4a", 0),
    [-1, 0, 1].map(i => shape(leaf(i * 20, -444, 110, 17, i * 24), solid(i ? "#c8503a" : "#f3e2c0", 3))),
  ],
];

module.exports = {
  晨钟平原: bellTower,
  灰烛林地: candleWall,
  千墙丘: loneDoor,
  褪旗高地: flagHill,
  沼影泽: windPumps,
  夜长竹海: ladderHouse,
  午前都: noonTower,
  热汤谷: bathhouse,
  风蹄草原: totem,
};
