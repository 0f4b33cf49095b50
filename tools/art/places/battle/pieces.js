// What tells one dungeon from another of the same ground: one large thing that stands behind the enemy.
const { box, disc, oval, shape, line, placed, picture, darker } = require("../../svg.js");
const { spread } = require("../land.js");
const { points, bush, leaf } = require("../plants.js");
const { WOOD, GOLD, INK, solid, massed, bar, rod, lines, glow } = require("../build.js");

const egg = (x, y, size, tone) =>
  placed(
    x,
    y,
    [
      shape("M0 0q-92 -4 -92 -104q10 -116 92 -136q82 20 92 136q0 100 -92 104Z", solid(tone, 6)),
      points("-40,-70 26,-126 -6,-182").map(([left, up]) =>
        oval(left, up, 16, 20, { fill: darker(tone, 0.35), alpha: 0.7 }),
      ),
    ],
    size,
  );
// A heap of small things, as wide as it is said
const heap = (count, wide, high, draw) =>
  spread(7, count, 0.9).map(([at, share], i) => {
    const side = (at / 1944) * 2 - 1;
    return draw(side * wide, -share * high * (1 - side * side) - 10, i);
  });

// Open, full to its brim, with bands of iron
const chest = [
  shape("M-150 -150Q-160 -270 -120 -290H120Q160 -270 150 -150Z", solid("#8c5830", 9)),
  shape("M-126 -152Q-130 -236 -100 -250H100Q130 -236 126 -152Z", "#4c2c1c"),
  shape("M-140 -140Q-80 -220 -10 -196Q70 -226 140 -140Z", solid("#ffd04a", 7)),
  points("-84,-160 -36,-182 20,-170 70,-180 104,-152").map(([x, y]) => oval(x, y, 24, 14, solid("#fff0a0", 4))),
  bar(-156, -146, 312, 146, "#a86c3c", 8, 9),
  lines(["M-140 -98H140M-140 -50H140"], "#6c4024", 7),
  [-120, 84].map(x => bar(x, -150, 36, 154, "#d8b060", 4, 6)),
  bar(-28, -134, 56, 62, "#f0c860", 8, 7),
  disc(0, -106, 9, INK),
];
const cup = [
  shape("M-62 -170H62Q60 -80 16 -66V-30L50 -6V6H-50V-6L-16 -30V-66Q-60 -80 -62 -170Z", solid("#f4c04c", 8)),
  oval(0, -170, 62, 16, solid("#fff0b0", 6)),
  disc(0, -122, 15, solid("#e0485c", 5)),
];

const letter = (x, y, i) =>
  placed(
    x,
    y,
    [
      box(-54, -36, 108, 72, 4, solid(["#fff6e0", "#f0e0c0", "#e4ecf0"][i % 3], 4)),
      lines(["M-54 -36L0 12L54 -36"], "#a08c70", 5),
      disc(0, 10, 13, "#b8402c"),
    ],
    1,
    ((i * 47) % 70) - 35,
  );

const kettle = [
  [-190, 190].map(x => rod(x, 0, x * 0.8, -110, 26, "#4c4440")),
  glow(0, -30, 260, "#ff9a3c", 0.7),
  shape("M-330 -430Q-350 -110 -140 -70H140Q350 -110 330 -430Z", solid("#5c5860", 9)),
  oval(0, -430, 340, 60, solid("#7c7880", 9)),
  oval(0, -428, 296, 42, "#c8803c"),
  points("-160,-430,34 -40,-446,44 90,-424,30 190,-440,38").map(([x, y, r]) => disc(x, y, r, "#f0b860")),
  rod(120, -440, 300, -690, 24, WOOD),
];

const pieces = {
  hoard: [
    shape("M-560 0Q-460 -170 -260 -200Q-80 -330 90 -250Q300 -230 400 -120Q520 -80 560 0Z", solid(GOLD, 8)),
    heap(90, 500, 230, (x, y, i) => oval(x, y, 26, 15, solid(i % 4 ? "#f8d868" : "#fff0a8", 3))),
    egg(-240, -130, 1.1, "#d87860"),
    egg(30, -190, 1.35, "#e89870"),
    egg(290, -100, 1, "#c86858"),
    placed(-375, 0, chest, 1.15),
    placed(430, -70, cup, 1, 16),
    placed(330, -170, cup, 0.8, -24),
    points("-250,-40 260,-40 520,-20 -190,-130 200,-180").map(([x, y], i) =>
      shape(`M${x - 34} ${y - 8}L${x - 18} ${y - 30}H${x + 18}L${x + 34} ${y - 8}L${x} ${y + 30}Z`,
        solid(["#f0485c", "#48a8f0", "#50d078"][i % 3], 6))),
  ],
  eggs: [egg(
    -330,
    -20,
    1.1,
    "#c890d0",
  ), egg(310, -10, 1.2, "#b078c0"), egg(-110, 0, 1.6, "#e0b0e0"), egg(140, 0, 1.3, "#d0a0d8")],
  letters: [shape("M-520 0Q-300 -330 0 -400Q300 -330 520 0Z", solid("#d8c8a4", 7)), heap(84, 480, 400, letter)],
  tooth: [
    shape(
      "M-230 -520Q-150 -620 0 -560Q150 -620 230 -520Q290 -380 210 -220Q190 -20 120 0Q60 -20 50 -190Q0 -260 -50 -190" +
        "Q-60 -20 -120 0Q-190 -20 -210 -220Q-290 -380 -230 -520Z",
      solid("#f4ecdc", 9),
    ),
    shape("M40 -500Q130 -520 150 -420Q110 -350 50 -390Q10 -440 40 -500Z", "#4c3c3c"),
    rod(330, 0, 250, -430, 26, "#8c98a4"),
    rod(400, -10, 200, -400, 26, "#a8b4bc"),
  ],
  kettle,
  cart: [
    shape("M-330 -430H330L260 -130H-260Z", solid("#7c6a5c", 9)),
    heap(26, 290, 150, (x, y, i) => disc(x, y - 420, 54, solid(i % 2 ? "#34303a" : "#48444e", 4))),
    bar(-350, -450, 700, 44, "#a08468"),
    [-170, 170].map(x => [disc(x, -84, 84, solid("#5c5450", 9)), disc(x, -84, 26, "#c8b090")]),
  ],
  bell: [
    line(0, -760, 0, -520, "#c8a878", 26),
    shape("M-230 -110Q-170 -160 -160 -340Q-150 -520 0 -530Q150 -520 160 -340Q170 -160 230 -110Z", solid("#d0a048", 9)),
    bar(-250, -116, 500, 44, "#e0b860"),
    disc(0, -50, 46, solid("#a87830", 7)),
    lines(["M-150 -330H150M-156 -230H156"], "#8c6428", 12),
  ],
  table: [
    [-260, 260].map(x => rod(x, 0, x, -170, 26, "#7c8c90")),
    bar(-360, -230, 720, 66, "#e8f0ec"),
    shape("M-300 -230Q-310 -330 -200 -320H120Q240 -330 260 -230Z", solid("#b8d4cc", 6)),
    lines(["M-160 -300l30 50M-90 -300l30 50M-20 -300l30 50M50 -300l30 50M-180 -276H110"], "#a83c34", 9),
    line(0, -760, 0, -620, INK, 12),
    glow(0, -540, 300, "#fff8d0", 0.6),
    shape("M-130 -540Q-110 -640 0 -640Q110 -640 130 -540Z", solid("#a8bcb8", 7)),
    oval(0, -540, 130, 22, "#fffce0"),
  ],
  beds: [-320, 0, 320].map(x => [
    bar(x - 130, -380, 260, 330, "#a89478"),
    bar(x - 110, -330, 220, 90, "#ffffff"),
    bar(x - 124, -250, 248, 210, "#88b0a8"),
    lines([`M${x - 124} -190H${x + 124}`], "#d8e8e0", 14),
  ]),
  drawers: [0, 1, 2].map(row =>
    [-1, 0, 1].map(side => [
      bar(side * 260 - 125, -210 * row - 200, 250, 196, row === 1 && !side ? "#44586c" : "#a8c4d8"),
      bar(side * 260 - 50, -210 * row - 110, 100, 22, "#5c7890"),
      row === 2 ? shape(`M${side * 260 - 100} ${-620}l20 74l22 -74l24 50l20 -50Z`, "#f0fbff") : "",
    ]),
  ),
  telescope: [
    [-190, 0, 190].map(x => rod(0, -340, x, 0, 24, WOOD)),
    placed(
      0,
      -380,
      [
        bar(-330, -60, 330, 120, "#b8843c"),
        bar(-20, -84, 340, 168, "#d0a050"),
        bar(300, -104, 60, 208, "#e8c070"),
        bar(-390, -38, 70, 76, "#6c5030"),
      ],
      1,
      -32,
    ),
    disc(0, -370, 44, solid("#6c5030", 7)),
  ],
  blackboard: [
    [-330, 330].map(x => rod(x, 0, x * 0.9, -560, 24, WOOD)),
    bar(-430, -640, 860, 460, "#a87c48"),
    box(-396, -606, 792, 392, 4, "#31594a"),
    lines(
      ["M-330 -530H-60M-330 -450H120M-330 -370H-10M-330 -290H60M230 -530v120h70M230 -470a70 70 0 1 0 1 0"],
      "#e8f0e4",
      12,
      0.8,
    ),
  ],
  pumpkin: [
    [-300, 300, -170, 170, 0].map(
      (x, i) => oval(x, -270, 230, 270 - (i < 2 ? 40 : 0), solid(i % 2 ? "#e08a38" : "#f0a04c", 8)),
    ),
    shape("M-40 -520Q-30 -660 90 -700L140 -640Q60 -610 60 -520Z", solid("#6c8a3c", 7)),
    shape(
      "M-240 -330l90 -90l70 100ZM240 -330l-90 -90l-70 100Z" +
        "M-260 -200q260 130 520 0l-70 90l-70 -40l-80 60l-80 -60l-90 40Z",
      "#5c2c18",
    ),
  ],
  tusks: [-1, 1].map(side => [
    shape(
      `M${side * 310} 0Q${side * 500} -440 ${side * 30} -690Q${side * 280} -400 ${side * 130} 0Z`,
      solid("#b8483a", 9),
    ),
    bar(side * 215 - 130, -96, 260, 90, GOLD),
  ]),
  pots: [-330, 0, 330].map((x, i) => [
    shape(
      [-64, -34, -8, 20, 48, 70].map(angle => leaf(x, -210, 330 + (i % 2) * 110, 60, angle)).join(""),
      solid(["#5ca068", "#88b458", "#4c9080"][i], 5),
    ),
    disc(x, -470 - (i % 2) * 90, 46, solid(["#e87890", "#f0c050", "#b888e0"][i], 5)),
    shape(`M${x - 130} -230H${x + 130}L${x + 90} 0H${x - 90}Z`, solid(["#c07850", "#5c8c94", "#c8a060"][i], 8)),
    bar(x - 146, -256, 292, 50, "#d09468"),
  ]),
  sapling: [
    glow(0, -420, 420, "#fff0a8", 0.6),
    rod(0, -200, 0, -470, 22, "#8a6a40"),
    shape([-70, -36, 34, 68, 0].map(angle => leaf(0, -420, 240, 70, angle)).join(""), solid("#98c860", 6)),
    shape("M-190 -230H190L140 0H-140Z", solid("#c07850", 8)),
    bar(-210, -256, 420, 56, "#d09468"),
  ],
  stars: [
    [-250, 250].map(x => rod(x, 0, x * 0.4, -200, 26, WOOD)),
    disc(0, -400, 340, solid("#d0a050", 9)),
    disc(0, -400, 296, "#2c3c74"),
    [230, 150].map(reach => disc(0, -400, reach, { edge: "#a8b8f0", thick: 6, alpha: 0.6 })),
    lines(["M-180 -520L-60 -470L20 -560L150 -500M-120 -270L10 -330L130 -240L200 -330"], "#e8ecff", 7, 0.8),
    points("-180,-520 -60,-470 20,-560 150,-500 -120,-270 10,-330 130,-240 200,-330").map(([x, y]) =>
      disc(x, y, 17, "#fff4c0"),
    ),
  ],
  casks: [
    points("-270,0 0,0 270,0 -135,-240 135,-240 0,-480").map(([x, y]) => [
      disc(x, y - 130, 128, solid("#a87444", 9)),
      disc(x, y - 130, 98, solid("#c89058", 6)),
      lines([`M${x - 40} ${y - 214}v168M${x + 40} ${y - 214}v168`], "#7c5430", 6),
      disc(x, y - 120, 15, INK),
    ]),
  ],
  chimneys: points("-300,420 0,560 300,490").map(([x, high], i) => [
    points("10,60,60 50,150,84 -10,250,110").map(([dx, up, r]) =>
      disc(x + dx, -high - up * 0.5, r * 0.8, { fill: "#e8dcd8", alpha: 0.35 }),
    ),
    bar(x - 90, -high, 180, high, "#c4583c"),
    lines(
      [0, 1, 2, 3, 4, 5, 6].map(row => `M${x - 86} ${-60 - row * 64}H${x + 86}`).slice(0, 5 + (i % 2) * 2),
      "#6c3c30",
      6,
      0.6,
    ),
    bar(x - 110, -high - 30, 220, 50, "#e8b084"),
  ]),
  bandages: points("-280,0,190 240,0,220 -10,-290,170").map(([x, y, r]) => [
    shape(`M${x} ${y - 20}H${x + r * 1.2}l40 -30V${y + 4}H${x}Z`, solid("#e8e0cc", 6)),
    [1, 0.74, 0.48, 0.22].map((share, i) => disc(x, y - r, r * share, solid(i % 2 ? "#dcd0b8" : "#f8f2e4", 6))),
  ]),
  anchor: [
    rod(0, -60, 0, -560, 56, "#6c7c84"),
    rod(-150, -480, 150, -480, 40, WOOD),
    disc(0, -620, 60, { edge: "#6c7c84", thick: 36 }),
    shape(
      "M-330 -300L-230 -290Q-200 -110 0 -90Q200 -110 230 -290L330 -300Q300 0 0 20Q-300 0 -330 -300Z",
      solid("#7c8c94", 9),
    ),
    heap(60, 420, 90, (x, y, i) => oval(x, y, 30, 17, solid(i % 4 ? "#f0c458" : "#fff0a8", 4))),
  ],
  buried: [
    shape("M-210 0V-420Q-200 -600 0 -610Q200 -600 210 -420V0Z", solid("#b8a888", 9)),
    [-90, 90].map(x => [oval(x, -400, 52, 30, "#6c5c44"), lines([`M${x - 70} -470h140`], "#8c7c60", 22)]),
    shape("M-30 -400H30L50 -260H-50Z", solid("#a89878", 6)),
    shape("M-560 0Q-380 -150 -190 -170Q0 -230 200 -130Q420 -150 560 0Z", solid("#e0c088", 8)),
    rod(330, -110, 430, -520, 22, WOOD),
  ],
  pool: [
    oval(0, -60, 420, 76, solid("#c4d0cc", 9)),
    oval(0, -70, 350, 54, "#2c5a78"),
    oval(40, -70, 110, 26, "#f4f9ff"),
    glow(40, -200, 420, "#cfe6ff", 0.5),
    [-360, 360].map(x => massed(bush(x, 0, 170), "#4c7c64", 6)),
  ],
};

// How much room each takes
const sizes = {
  hoard: [1140, 580],
  eggs: [900, 420],
  letters: [1080, 470],
  tooth: [860, 640],
  kettle: [720, 720],
  cart: [720, 590],
  bell: [520, 770],
  table: [740, 770],
  beds: [920, 400],
  drawers: [780, 640],
  telescope: [800, 740],
  blackboard: [880, 660],
  pumpkin: [1080, 720],
  chimneys: [860, 760],
  bandages: [1060, 640],
  anchor: [900, 730],
  buried: [1140, 640],
  pool: [880, 520],
  tusks: [820, 720],
  pots: [1240, 700],
  sapling: [560, 700],
  stars: [720, 760],
  casks: [820, 760],
};

module.exports = Object.entries(sizes).map(([name, [wide, high]]) =>
  picture(`battle/piece_${name}`, wide, high + 20, placed(wide / 2, high - 10, pieces[name])),
);
