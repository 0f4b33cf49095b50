// Landmarks: tools, ovens, locks, as large as houses.
const { box, disc, oval, shape, line, placed, darker, down } = require("../../svg.js");
const { points } = require("../plants.js");
const {
  BEAM,
  STONE,
  BRONZE,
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
  arch,
  roof,
  wheel,
} = require("../build.js");

const kettle = [
  560,
  480,
  [
    [0, 1, 2].map(i => bar(-240 + i * 30, -26 - i * 24, 480 - i * 60, 26, STONE)),
    shape("M150 -210Q230 -230 236 -330L270 -336Q280 -190 160 -130Z", solid(BRONZE, 5)),
    shape("M-150 -300C-250 -300 -250 -150 -150 -150", { edge: darker(BRONZE, 0.5), thick: 26 }),
    shape("M-150 -300C-250 -300 -250 -150 -150 -150", { edge: BRONZE, thick: 16 }),
    shape("M-110 -74C-200 -150 -190 -340 0 -346C190 -340 200 -150 110 -74Z", rounded("#c87f44", 5)),
    shape("M-90 -330Q0 -380 90 -330Z", solid("#d89454", 5)),
    disc(0, -378, 18, solid(GOLD)),
    lines(["M-120 -270q-30 60 -6 130"], "#ffe0b0", 14, 0.6),
    puffs(240, -360, 0.9),
  ],
];

const anvil = [
  520,
  430,
  [
    poly(points("-190,0 -160,-100 160,-100 190,0"), "#77706c"),
    lines(["M-176 -50H176M-60 -100V-50M70 -50V0"], "#48423e", 5),
    shape(
      "M-250 -330H150V-300Q240 -300 250 -270Q190 -226 90 -226Q70 -180 110 -140V-100H-120V-140" +
        "Q-70 -190 -110 -226Q-220 -230 -250 -330Z",
      solid("#6f7a88", 6),
    ),
    line(-236, -324, 144, -324, "#c8d4e0", 9),
    placed(20, -336, [rod(0, -20, 170, -56, 14), bar(-60, -56, 90, 56, "#8a94a0", 6)]),
  ],
];

const crane = [
  540,
  600,
  [
    [-120, 20].map(x => rod(x, 0, -50, -430, 18)),
    lines(["M-104 -70H4M-88 -150H-8M-76 -230H-22"], BEAM, 10),
    rod(-190, -380, 230, -540, 18),
    rod(-50, -420, -50, -500, 12),
    rope(-190, -380, -50, -500),
    rope(-50, -500, 230, -540),
    bar(-230, -400, 70, 64, STONE),
    disc(226, -532, 18, solid(GOLD)),
    rope(240, -524, 240, -6, 9),
    wheel(-50, -110, 56),
    oval(240, -4, 62, 10, { fill: "#dff4f0", alpha: 0.8 }),
  ],
];

const eaveBeast = [
  560,
  560,
  [
    pillar(170, 60, 400, "#a86a4a"),
    poly(points("-250,-366 -190,-420 270,-470 270,-396 120,-392"), "#5f8078", 6),
    lines(
      [0, 1, 2, 3, 4, 5, 6].map(i => `M${-160 + i * 62} ${-420 - i * 7}l-16 40`),
      "#34504a",
      6,
      0.6,
    ),
    shape(
      "M-250 -380Q-290 -470 -190 -486Q-110 -490 -96 -420Q-80 -380 -110 -350L-140 -330L-210 -320L-226 -344L-250 -350Z",
      solid("#5a9a86", 5),
    ),
    shape("M-210 -480l10 -50l26 46M-160 -486l26 -44l10 54", solid("#7ab8a0", 4)),
    disc(-196, -420, 13, "#ffe08a"),
    disc(-196, -420, 5, "#1a2a24"),
    shape("M-226 -340h86v18h-80Z", solid("#e88a7a", 3)),
    shape("M-226 -330Q-262 -200 -250 0H-190Q-200 -200 -196 -326Z", { fill: "#d8f4f4", edge: "#8ac0cc", thick: 4 }),
    oval(-220, -4, 66, 12, { fill: "#eefcfc", alpha: 0.9 }),
  ],
];

const stove = [
  640,
  660,
  [
    shape("M-310 0Q-250 -330 -120 -440H130Q250 -330 310 0Z", solid("#5c5256", 6)),
    bar(-40, -540, 90, 120, "#6c6266"),
    points("6,-560,34 36,-592,44").map(([x, y, r]) => disc(x, y, r, { fill: "#b0a8a8", alpha: 0.7 })),
    points("0,-16,150 -120,-134,110 110,-140,110 -50,-262,90 70,-340,80").map(([x, y, wide]) => [
      glow(x, y - wide * 0.5, wide * 0.7, "#ff8a30", 0.8),
      arch(x, wide, wide * 0.86, { fill: down("#ffe070", "#f0641e"), edge: "#2a1a1c", thick: 9 }, y),
      lines(
        [-0.24, 0, 0.24].map(u => `M${Math.round(x + u * wide)} ${y - 4}v${Math.round(-wide * 0.5)}`),
        "#3a2224",
        7,
      ),
    ]),
  ],
];

const abacusGate = [
  560,
  520,
  [
    box(-230, -240, 460, 240, 4, solid("#d8d4c8", 5)),
    arch(0, 130, 170, { fill: "#4a4a54", edge: "#8a8678", thick: 7 }),
    lines(["M-230 -80H-70M70 -80H230M-230 -160H-70M70 -160H230"], "#a8a494", 5),
    roof(0, -236, 520, 54, 40, "#7a8a94", 1),
    bar(-200, -480, 400, 194, "#8a4a2c", 6, 6),
    box(-180, -462, 360, 158, 0, "#f2e6c8"),
    line(-180, -410, 180, -410, "#6a3418", 12),
    [0, 1, 2, 3, 4, 5, 6].map(i => {
      const x = -150 + i * 50;
      return [
        line(x, -462, x, -304, "#6a3418", 5),
        [-436 + (i % 2) * 12, -386 + (i % 3) * 12, -362 + (i % 3) * 12, -322].map(y =>
          oval(x, y, 21, 11, solid("#c0402f", 3)),
        ),
      ];
    }),
  ],
];

const vault = [
  560,
  480,
  [
    shape("M-280 0L-230 -260L-130 -400L10 -466L150 -400L240 -240L280 0Z", solid("#8f8a84", 6)),
    shape("M-130 -400L10 -466L150 -400L70 -380L10 -410L-40 -376Z", solid(GOLD)),
    disc(0, -170, 158, solid("#6aa08c", 8)),
    disc(0, -170, 128, solid("#86bca4", 5)),
    lines(
      [0, 45, 90, 135].map(a => {
        const x = Math.cos((a * Math.PI) / 180) * 90,
          y = Math.sin((a * Math.PI) / 180) * 90;
        return `M${Math.round(-x)} ${Math.round(-170 - y)}L${Math.round(x)} ${Math.round(-170 + y)}`;
      }),
      "#b98a34",
      13,
    ),
    disc(0, -170, 34, solid(GOLD, 5)),
    shape("M196 -300Q250 -220 216 -130L240 -96L190 -84L196 -134Q214 -210 176 -284Z", solid("#c0503a", 4)),
  ],
];

const greatWheel = [
  520,
  560,
  [
    rod(0, -290, -130, 0, 16),
    rod(0, -290, 130, 0, 16),
    disc(0, -290, 216, { edge: "#6a3a22", thick: 20 }),
    disc(0, -290, 216, { edge: "#d8a050", thick: 9 }),
    lines(
      [0, 45, 90, 135].map(a => {
        const x = Math.cos((a * Math.PI) / 180) * 210,
          y = Math.sin((a * Math.PI) / 180) * 210;
        return `M${Math.round(-x)} ${Math.round(-290 - y)}L${Math.round(x)} ${Math.round(-290 + y)}`;
      }),
      "#8a5a34",
      10,
    ),
    [0, 1, 2, 3, 4, 5, 6, 7].map(i => {
      const x = Math.sin((i * Math.PI) / 4) * 214,
        y = -290 - Math.cos((i * Math.PI) / 4) * 214;
      return [
        glow(x, y + 26, 46, "#ffd070", 0.7),
        shape(
          `M${Math.round(x) - 32} ${Math.round(y) + 6}h64l-10 42h-44Z`,
          solid(["#d0503a", "#e8b040", "#4a8a94", "#8a5aa0"][i % 4]),
        ),
      ];
    }),
    disc(0, -290, 30, solid(GOLD, 5)),
  ],
];

const drum = [
  560,
  460,
  [
    poly(points("-230,0 -170,-130 170,-130 230,0"), "#d4ac84", 6),
    lines(["M-210 -44H210M-190 -88H190"], "#7a5438", 5, 0.7),
    shape("M-250 -340V-190Q0 -36 250 -190V-340Z", solid("#b83c2c", 6)),
    lines(
      [-200, -130, -60, 10, 80, 150, 220].map(
        (x, i) => `M${x - 30} -320L${x} ${(-170 + Math.abs(x) * -0.07) | 0}L${x + 36} -320`,
      ),
      "#f3d9a0",
      8,
    ),
    oval(0, -340, 250, 70, solid("#f6e6c4", 8)),
    oval(0, -340, 120, 32, { edge: "#c0503a", thick: 10 }),
    [-1, 1].map(side => [rod(side * 60, -372, side * 190, -440, 13), disc(side * 60, -372, 22, solid("#f6e6c4", 5))]),
  ],
];

module.exports = {
  茶阶山: kettle,
  炉脚山麓: anvil,
  闷响湖: crane,
  长檐下: eaveBeast,
  大灶山: stove,
  五道关: abacusGate,
  金鳞坳: vault,
  收刀坪: greatWheel,
  赤岩峡谷: drum,
};
