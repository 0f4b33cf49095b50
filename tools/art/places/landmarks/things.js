// Landmarks: what was left behind or piled up.
const { box, disc, oval, shape, line, placed, darker, down } = require("../../svg.js");
const { points } = require("../plants.js");
const { GOLD, solid, poly, bar, rod, lines, glow, puffs, roof } = require("../build.js");

const moon = (x, y, r, phase) => [
  disc(x, y, r, solid("#4a5470", 3)),
  phase > 2
    ? disc(x, y, r - 2, "#fff2b8")
    : shape(`M${x} ${y - r}a${r} ${r} 0 0 1 0 ${2 * r}q${[10, 0, -r][phase]} ${-r} 0 ${-2 * r}Z`, "#fff2b8"),
];

const dutyBoard = [
  440,
  480,
  [
    [-170, 170].map(x => rod(x, 0, x, -400, 18)),
    bar(-200, -400, 400, 290, "#7a5a3c", 6, 6),
    box(-182, -382, 364, 254, 2, "#f4e8c8"),
    roof(0, -396, 460, 56, 50, "#5a6478", 1),
    [0, 1, 2, 3].map(row => [
      line(-160, -138 - row * 62, 160, -138 - row * 62, "#c8b080", 4),
      line(-150, -162 - row * 62, 60 - (row % 2) * 40, -162 - row * 62, "#6a5238", 9, { ends: true }),
      moon(130, -168 - row * 62, 22, row),
    ]),
  ],
];

const postBox = (x, y, size, tone) =>
  placed(
    x,
    y,
    [
      box(-40, -150, 80, 150, 8, solid(tone)),
      shape("M-46 -146a46 40 0 0 1 92 0Z", solid(tone)),
      box(-26, -134, 52, 12, 3, "#2a1410"),
      box(-24, -96, 48, 34, 3, { fill: "#fff4da", edge: darker(tone, 0.5), thick: 3 }),
      shape("M-18 -140l10 -34h36l-8 36Z", solid("#fffaf0", 3)),
    ],
    size,
  );

const postBoxes = [
  600,
  480,
  [
    points("-190,-170,0.9 -60,-190,1 70,-186,0.94 190,-160,0.9"),
    points("-240,-80,1 -130,-90,1 -10,-96,1.08 120,-90,1 234,-76,1"),
    points("-190,0,1.05 -76,0,1.1 50,0,1.1 180,0,1.05"),
  ].map((row, r) =>
    row.map(([x, y, size], i) => postBox(x, y, size, ["#c0402f", "#b4382c", "#3f7a6a", "#c8503a"][(i + r) % 4])),
  ),
];

const plate = (x, y, turn, tone) =>
  placed(
    x,
    y,
    [
      box(-34, -22, 68, 44, 6, { fill: tone, edge: "#203858", thick: 4 }),
      box(-26, -14, 52, 28, 3, { edge: "#fffaf0", thick: 3 }),
      line(-12, 0, 12, 0, "#fffaf0", 7, { ends: true }),
    ],
    1,
    turn,
  );

const plateHill = [
  600,
  420,
  [
    shape("M-290 0Q-150 -150 -40 -350Q0 -400 50 -340Q160 -140 290 0Z", solid("#4a6c98")),
    Array.from({ length: 44 }, (_, i) => {
      const row = Math.floor((Math.sqrt(8 * i + 1) - 1) / 2),
        k = i - (row * (row + 1)) / 2;
      return plate(
        (k - row / 2) * 62,
        -356 + row * 42,
        ((i * 47) % 50) - 25,
        ["#3f6ab0", "#4f7ac0", "#f4f0e4", "#3a5c9a"][i % 4],
      );
    }),
  ],
];

const greatBottle = [
  420,
  620,
  [
    shape("M-170 -8V-330Q-170 -400 -90 -430Q-56 -444 -56 -500V-560H56V-500Q56 -444 90 -430Q170 -400 170 -330V-8Z", {
      fill: down(["#c8e8c0", 0, 0.95], ["#5a7a94", 40, 0.95], ["#2f3a5c", 100, 0.98]),
      edge: "#2a4434",
      thick: 8,
    }),
    points("-70,-260,62 10,-280,76 84,-256,56").map(([x, y, r]) => disc(x, y, r, "#8a94ac")),
    shape("M10 -230L-50 -130H-6L-30 -30L60 -160H14L44 -230Z", { fill: "#ffe868", edge: "#a8741c", thick: 4 }),
    bar(-46, -606, 92, 60, "#c89a60", 8),
    lines(["M-136 -330V-60"], "#ffffff", 16, 0.5),
  ],
];

const bowls = (from, to, y, count, tone) =>
  Array.from({ length: count }, (_, i) => {
    const x = from + ((to - from) * (i + 0.5)) / count;
    return shape(`M${Math.round(x) - 17} ${y - 16}h34q-4 18 -17 18t-17 -18Z`, solid(tone, 3));
  });

const harvestTable = [
  760,
  250,
  [
    shape("M-370 0V-30H370V0M-340 -30V0M340 -30V0", { edge: "#6b452a", thick: 10 }),
    bar(-360, -130, 720, 24, "#c08a54"),
    [-320, -160, 0, 160, 320].map(x => rod(x, -106, x * 1.02, -6, 13)),
    bowls(-350, 350, -132, 18, "#fffaf0"),
    [-240, 0, 240].map(x => [shape(`M${x - 36} -134q-4 -54 36 -54t36 54Z`, solid("#6a7078")), puffs(x, -190, 0.4)]),
    bar(-370, -46, 740, 16, "#a8764a"),
  ],
];

const weddingTable = [
  820,
  360,
  [
    [-380, -130, 130, 380].map(x => rod(x, 0, x, -300, 10)),
    points("-380,-130 -130,130 130,380").map(([a, b]) => [
      shape(`M${a} -300Q${(a + b) / 2} -220 ${b} -300`, { edge: "#c0392b", thick: 14 }),
      glow((a + b) / 2, -230, 60),
      oval((a + b) / 2, -232, 24, 28, solid("#e05a3a")),
    ]),
    shape(
      "M-370 -130H370L384 -30Q346 -10 308 -30T231 -30T154 -30T77 -30T0 -30T-77 -30T-154 -30T-231 -30T-308 -30" +
        "T-384 -30Z",
      solid("#c8382e", 5),
    ),
    [
      [-300, "#e8b450"],
      [-170, "#5a8aa0"],
      [-20, "#f0e0c0"],
      [120, "#8aa05c"],
      [260, "#b070a0"],
    ].map(([x, tone]) => box(x, -100, 46, 44, 2, { fill: tone, edge: "#fff0d0", thick: 3 })),
    bowls(-360, 360, -132, 15, GOLD),
    shape("M-16 -134V-160Q-44 -176 -40 -210H40Q44 -176 16 -160V-134Z", solid(GOLD)),
  ],
];

const rake = [
  600,
  600,
  [
    poly(points("60,0 90,-300 150,-430 284,-470 294,0"), "#a08a70", 6),
    lines(["M110 -240l70 30M120 -340l90 20M90 -110l100 20"], "#6a563e", 5, 0.6),
    placed(-40, 0, [
      rod(-210, -10, 170, -470, 24),
      rod(100, -540, 250, -416, 22, "#8a94a0"),
      [0, 1, 2, 3, 4].map(i => rod(104 + i * 36, -536 + i * 30, 60 + i * 36, -470 + i * 30, 11, "#8a94a0")),
    ]),
  ],
];

const well = (x, y, size, share) =>
  placed(
    x,
    y,
    [
      shape("M-50 -60V-8Q0 18 50 -8V-60Z", solid("#b4bcc0")),
      oval(0, -60, 50, 16, solid("#2a3c5c")),
      disc(share * 14, -60, 11, "#f8f4d0"),
      lines(["M-46 -32Q0 -10 46 -32M-20 -42v24M22 -42v24"], "#7a8288", 3),
      [-42, 42].map(post => rod(post, -54, post, -126, 7)),
      poly(points("-60,-118 0,-164 60,-118"), "#6a5a98"),
    ],
    size,
  );

const sevenWells = [
  780,
  380,
  [
    shape("M-388 10Q-376 -150 -330 -196Q-180 -170 0 -80Q180 0 376 10Z", solid("#7fa49c")),
    lines(["M-360 -60Q-200 -60 -60 -20M-350 -130Q-250 -130 -140 -90"], "#5c8480", 5, 0.6),
    glow(290, -90, 100, "#d8ecff", 0.7),
    [0, 1, 2, 3, 4, 5, 6].map(i => well(-336 + i * 68 + i * i * 6.1, -190 + i * 31, 0.62 + i * 0.12, (i - 3) / 3)),
  ],
];

const signPole = [
  460,
  600,
  [
    rod(0, 0, 0, -580, 20),
    Array.from({ length: 11 }, (_, i) => {
      const side = i % 2 ? 1 : -1,
        y = -90 - i * 45,
        wide = 150 + ((i * 37) % 50);
      return placed(
        0,
        y,
        shape(
          `M${side * -26} -20H${side * wide}l${side * 26} 20l${side * -26} 20H${side * -26}Z`,
          solid(i % 3 ? "#fffaf0" : "#e8e4dc"),
        ),
        1,
        ((i * 31) % 17) - 8,
      );
    }),
  ],
];

module.exports = {
  轮月乡: dutyBoard,
  迟信坡: postBoxes,
  万户郊: plateHill,
  碎瓶荒野: greatBottle,
  雾后田: harvestTable,
  三里席: weddingTable,
  巨人菜畦: rake,
  月井森林: sevenWells,
  墨尽角: signPole,
};
