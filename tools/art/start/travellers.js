// The company from behind: it looks where it goes, and so does the player. Feet at 0, 0.
const { down, box, disc, oval, shape, line, placed, picture } = require("../svg.js");
const { sword, bundle, inked, INK } = require("./emblem.js");

const shade = way => shape(way, { fill: "#1a0d06", alpha: 0.24 });
const fold = (way, colour = "#1a0d06") => shape(way, { edge: colour, thick: 7, alpha: 0.4, ends: true });
const limb = (way, colour, thick) => [
  shape(way, { edge: INK, thick: thick + 22, ends: true }),
  shape(way, { edge: colour, thick, ends: true }),
];
const boots = (apart, height, colour) =>
  [-1, 1].map(side => [
    shape(
      `M${side * apart - 36} ${-height}L${side * apart - 38} -14Q${side * apart} 12 ${side * apart + 38} -14` +
        `L${side * apart + 36} ${-height}Z`,
      inked(colour, 11),
    ),
    box(side * apart - 30, -34, 60, 12, 5, "#1a0d06"),
  ]);

// A cloak from the shoulders at top down to its hem.
function cloak(top, wide, hem, spread, colour) {
  const [w, s] = [wide / 2, spread / 2];
  const edge =
    `M${-w} ${top + 90}C${-w} ${top + 20} ${-w * 0.6} ${top} 0 ${top}C${w * 0.6} ${top} ${w} ${top + 20} ` +
    `${w} ${top + 90}C${w + 8} ${hem - 200} ${s} ${hem - 90} ${s} ${hem}Q${s * 0.62} ${hem + 34} ${s * 0.36} ${hem + 4}` +
    `Q0 ${hem + 40} ${-s * 0.36} ${hem + 4}Q${-s * 0.62} ${hem + 34} ${-s} ${hem}C${-s} ${hem - 90} ${-w - 8} ` +
    `${hem - 200} ${-w} ${top + 90}Z`;
  return [
    shape(edge, inked(colour)),
    shade(
      `M${w * 0.34} ${top + 12}C${w * 0.9} ${top + 20} ${w - 4} ${top + 50} ${w - 4} ${top + 90}` +
        `C${w + 4} ${hem - 200} ${s - 6} ${hem - 90} ${s - 6} ${hem - 2}Q${s * 0.62} ${hem + 26} ${s * 0.4} ${hem}Z`,
    ),
    fold(`M${-w * 0.45} ${top + 150}Q${-s * 0.4} ${(top + hem) / 2} ${-s * 0.46} ${hem - 30}`),
    fold(`M${w * 0.1} ${top + 190}Q${s * 0.08} ${(top + hem) / 2} ${s * 0.02} ${hem - 20}`),
  ];
}

// Luggage hangs from its handle.
const suitcase = (colour, band) => [
  shape("M-46 6Q-46 -30 0 -30Q46 -30 46 6", { edge: INK, thick: 26, ends: true }),
  shape("M-46 6Q-46 -30 0 -30Q46 -30 46 6", { edge: "#a8763e", thick: 10, ends: true }),
  box(-116, 4, 232, 158, 24, inked(colour, 11)),
  box(-112, 96, 224, 62, 20, { fill: "#1a0d06", alpha: 0.2 }),
  box(-78, 6, 26, 154, 4, band),
  box(52, 6, 26, 154, 4, band),
  box(-80, 40, 30, 24, 5, "#ffd977"),
  box(50, 40, 30, 24, 5, "#ffd977"),
];
const label = (x, y, colour, turn) =>
  placed(x, y, [box(-22, -15, 44, 30, 5, colour), disc(0, 0, 8, "#fff3d0")], 1, turn);

const dwarf = [
  boots(62, 90, "#4a2f1c"),
  limb("M-140 -300Q-206 -230 -204 -168", "#6a7f86", 44),
  cloak(-392, 320, -70, 372, down("#8b5a30", "#65401f")),
  shape("M-104 -420L-100 -356Q0 -310 100 -356L104 -420Z", inked("#c2621f")),
  // an axe with two edges, across the back
  placed(
    0,
    -250,
    [
      line(0, -230, 0, 190, INK, 46, { ends: true }),
      line(0, -230, 0, 190, "#8d5d33", 22, { ends: true }),
      shape(
        "M-18 -196C-70 -250 -130 -250 -156 -226C-176 -160 -168 -90 -146 -50C-116 -62 -70 -70 -18 -110Z",
        inked("#cfd8dc"),
      ),
      shape("M18 -196C70 -250 130 -250 156 -226C176 -160 168 -90 146 -50C116 -62 70 -70 18 -110Z", inked("#9fb0b8")),
    ],
    0.92,
    28,
  ),
  // braids, helmet
  limb("M-96 -400Q-140 -350 -128 -286", "#d9762b", 40),
  limb("M96 -400Q140 -350 128 -286", "#c2621f", 40),
  disc(-128, -296, 17, "#ffd977"),
  disc(128, -296, 17, "#ffd977"),
  shape(
    "M-122 -400C-134 -530 -70 -584 0 -584C70 -584 134 -530 122 -400Q0 -360 -122 -400Z",
    inked(down("#b9c4c8", "#78868d")),
  ),
  shade("M30 -578C90 -570 126 -510 116 -402Q80 -386 40 -384Q84 -480 30 -578Z"),
  shape("M-132 -428Q0 -384 132 -428L130 -382Q0 -336 -130 -382Z", inked("#e0a94a", 10)),
  ...[-84, 0, 84].map(x => disc(x, x ? -396 : -382, 9, "#7a4a16")),
  placed(
    -206,
    -166,
    [suitcase("#a8703a", "#5f3a1c"), label(-10, 84, "#3f7f8c", -8), label(16, 126, "#c04a32", 10)],
    0.86,
  ),
];

const elf = [
  boots(44, 130, "#3d3a5a"),
  limb("M112 -520Q196 -440 194 -330", "#b9cbe6", 36),
  cloak(-620, 262, -106, 330, down("#3f7a6a", "#27524a")),
  // quiver and bow
  placed(
    30,
    -400,
    [
      ...[-32, 0, 32].map((x, i) => [
        line(x, -190 - (i % 2) * 26, x, -90, "#e9d3a0", 9),
        shape(
          `M${x - 16} ${-196 - (i % 2) * 26}L${x} ${-236 - (i % 2) * 26}L${x + 16} ${-196 - (i % 2) * 26}L${x + 12} ${-150 - (i % 2) * 26}` +
            `L${x - 12} ${-150 - (i % 2) * 26}Z`,
          inked(["#e0503a", "#fff0cf", "#e0503a"][i], 7),
        ),
      ]),
      box(-56, -130, 112, 300, 26, inked(down("#9a6232", "#6f4120"), 11)),
      box(-52, -96, 104, 24, 0, "#ffd977"),
      box(-52, 100, 104, 20, 0, "#ffd977"),
    ],
    0.9,
    22,
  ),
  shape("M-150 -690Q20 -560 -10 -400Q-40 -230 -196 -170", { edge: INK, thick: 34, ends: true }),
  shape("M-150 -690Q20 -560 -10 -400Q-40 -230 -196 -170", { edge: "#b98348", thick: 14, ends: true }),
  line(-150, -690, -196, -170, "#f5ecd6", 5),
  // ears, long hair
  shape("M-70 -730C-150 -770 -210 -830 -236 -850C-220 -770 -160 -690 -76 -676Z", inked("#b9cbe6", 11)),
  shape("M70 -730C150 -770 210 -830 236 -850C220 -770 160 -690 76 -676Z", inked("#9fb4d4", 11)),
  shape(
    "M-96 -700C-110 -810 -60 -852 0 -852C60 -852 110 -810 96 -700C116 -600 96 -500 60 -440Q40 -480 20 -430" +
      "Q0 -470 -24 -424Q-40 -476 -62 -440C-100 -500 -116 -600 -96 -700Z",
    inked(down("#8a86d8", "#4f4a96")),
  ),
  shade("M26 -846C84 -832 102 -780 92 -700C108 -600 92 -510 60 -452Q50 -460 44 -470Q84 -640 26 -846Z"),
  fold("M-40 -800Q-70 -640 -44 -490", "#d5d2ff"),
  fold("M6 -810Q10 -640 0 -480", "#2c2860"),
];

const leader = [
  boots(50, 120, "#5a3520"),
  limb("M-128 -470Q-206 -390 -202 -300", "#c9452f", 44),
  disc(-202, -290, 30, inked("#f0c79a", 11)),
  cloak(-590, 300, -98, 372, down("#c9452f", "#8f2a1e")),
  // his sword carries the luggage
  placed(322, -690, sword(17), [0.86, 0.6], 64),
  placed(476, -764, bundle(15), 0.66),
  limb("M120 -470Q206 -500 150 -596", "#b53a28", 48),
  disc(134, -602, 36, inked("#f0c79a", 11)),
  // neck, hair, travelling hat
  box(-46, -640, 92, 70, 20, inked("#e0b184", 11)),
  shape("M-82 -640Q-96 -740 0 -744Q96 -740 82 -640Q0 -600 -82 -640Z", inked("#4a2a18")),
  // a hat of bamboo, pointed, woven in rings
  shape(
    "M-236 -656Q-120 -760 -16 -852Q0 -864 16 -852Q120 -760 236 -656Q120 -606 0 -606Q-120 -606 -236 -656Z",
    inked(down("#efd492", "#bf9444")),
  ),
  shade("M8 -852Q120 -760 228 -656Q150 -622 60 -614Q80 -740 8 -852Z"),
  ...[
    [60, 792, 24],
    [112, 742, 34],
    [168, 694, 40],
  ].map(([x, y, deep]) => fold(`M${-x} ${-y}Q0 ${-y + deep * 1.6} ${x} ${-y}`, "#6b4a1c")),
  fold("M-10 -840Q-60 -740 -96 -640", "#6b4a1c"),
  fold("M6 -840Q30 -740 40 -634", "#6b4a1c"),
  placed(
    -204,
    -278,
    [suitcase("#3f7f8c", "#244d57"), label(0, 60, "#ffe0a0", 6), label(-14, 112, "#d0553c", -10)],
    0.94,
  ),
];

const orc = [
  boots(76, 130, "#3a2a20"),
  limb("M-176 -520Q-242 -420 -214 -320", "#7fa548", 66),
  limb("M176 -520Q242 -420 222 -320", "#668a38", 66),
  cloak(-610, 400, -104, 420, down("#5d4a3c", "#3c2e24")),
  placed(0, -420, [sword(15)], [1.1, 0.86], 208),
  shape(
    "M-216 -520Q-220 -640 -110 -640Q0 -600 110 -640Q220 -640 216 -520Q190 -560 168 -516Q136 -560 104 -512Q70 -556 36 -508" +
      "Q0 -552 -36 -508Q-70 -556 -104 -512Q-136 -560 -168 -516Q-190 -560 -216 -520Z",
    inked("#b58d5e"),
  ),
  shade("M60 -626Q100 -636 120 -636Q214 -634 210 -528Q190 -556 168 -520Q136 -560 104 -516Q80 -548 60 -532Z"),
  shape("M-104 -724C-160 -744 -196 -790 -206 -816C-206 -740 -160 -682 -98 -676Z", inked("#7fa548", 11)),
  shape("M104 -724C160 -744 196 -790 206 -816C206 -740 160 -682 98 -676Z", inked("#668a38", 11)),
  disc(-176, -742, 14, { edge: "#ffd977", thick: 8 }),
  shape(
    "M-108 -690C-122 -800 -70 -846 0 -846C70 -846 122 -800 108 -690Q96 -612 0 -606Q-96 -612 -108 -690Z",
    inked("#7fa548"),
  ),
  shade("M24 -842C84 -832 114 -780 102 -690Q92 -620 20 -612Q90 -720 24 -842Z"),
  shape("M-34 -812Q-56 -900 -16 -950Q60 -930 40 -812Q46 -700 10 -640Q-40 -700 -34 -812Z", inked("#2a1c18")),
  box(-40, -850, 84, 28, 10, inked("#d9a441", 9)),
  // a very small, very flowery case
  placed(
    246,
    -282,
    [
      suitcase("#f3b7c0", "#d97f93"),
      ...[
        [-30, 60],
        [24, 44],
        [6, 116],
        [-94, 120],
        [92, 118],
      ].map(([x, y]) => [0, 72, 144, 216, 288].map(turn => placed(x, y, oval(0, -10, 7, 9, "#fff7ea"), 1, turn))),
      ...[
        [-30, 60],
        [24, 44],
        [6, 116],
        [-94, 120],
        [92, 118],
      ].map(([x, y]) => disc(x, y, 6, "#f0a830")),
    ],
    0.72,
  ),
];

const minotaur = [
  boots(100, 150, "#4b3626"),
  limb("M-214 -640Q-300 -520 -270 -400", "#8a5a3a", 78),
  // a staff to walk with, with a lantern on it
  line(-272, -1010, -262, -4, INK, 42, { ends: true }),
  line(-272, -1010, -262, -4, "#a8763e", 20, { ends: true }),
  disc(-270, -400, 46, inked("#8a5a3a", 11)),
  limb("M214 -640Q286 -540 262 -440", "#744930", 78),
  cloak(-760, 470, -120, 490, down("#4f6f8f", "#30485f")),
  // horns, mane
  shape("M-90 -900C-180 -880 -270 -920 -300 -1040C-320 -930 -280 -800 -96 -814Z", inked(down("#fff4d8", "#c9b48a"))),
  shape("M90 -900C180 -880 270 -920 300 -1040C320 -930 280 -800 96 -814Z", inked(down("#f0e0b8", "#b09a70"))),
  shape("M-110 -826C-170 -820 -216 -790 -232 -762C-180 -742 -130 -756 -104 -776Z", inked("#8a5a3a", 11)),
  shape("M110 -826C170 -820 216 -790 232 -762C180 -742 130 -756 104 -776Z", inked("#744930", 11)),
  shape(
    "M-126 -800C-140 -910 -80 -960 0 -960C80 -960 140 -910 126 -800Q150 -700 100 -640L-100 -640Q-150 -700 -126 -800Z",
    inked("#8a5a3a"),
  ),
  shape("M-70 -930Q0 -1000 70 -930C120 -840 110 -720 70 -620L-70 -620C-110 -720 -120 -840 -70 -930Z", inked("#4a2c1c")),
  // a pack with all the pots
  box(-196, -640, 392, 400, 60, inked(down("#b98a4c", "#87602e"))),
  box(20, -634, 170, 388, 50, { fill: "#1a0d06", alpha: 0.2 }),
  shape("M-200 -560Q-200 -648 -140 -648L140 -648Q200 -648 200 -560L200 -470Q0 -420 -200 -470Z", inked("#a8763e")),
  box(-110, -500, 34, 110, 8, inked("#5f3a1c", 8)),
  box(76, -500, 34, 110, 8, inked("#5f3a1c", 8)),
  box(-106, -424, 26, 24, 4, "#ffd977"),
  box(80, -424, 26, 24, 4, "#ffd977"),
  box(-236, -744, 472, 112, 56, inked(down("#d9d0b4", "#a89a78"))),
  disc(-180, -688, 40, inked("#efe6cc", 8)),
  disc(-180, -688, 17, { edge: "#8a7a58", thick: 8 }),
  box(-100, -748, 30, 118, 4, "#7a4a26"),
  box(90, -748, 30, 118, 4, "#7a4a26"),
  placed(
    0,
    -320,
    [
      line(0, -60, 0, 0, "#5f3a1c", 12),
      oval(0, 66, 88, 84, inked("#3b4650")),
      oval(-18, 46, 50, 44, "#5a6872"),
      shape("M-30 -30Q0 -56 30 -30", { edge: INK, thick: 12, ends: true }),
    ],
    0.94,
  ),
];

const figures = { dwarf, elf, leader, orc, minotaur };
const pictures = Object.entries(figures).map(([name, parts]) =>
  picture("traveller_" + name, name === "leader" ? 1000 : 700, 1100, placed(350, 1070, parts)),
);
module.exports = { pictures };
