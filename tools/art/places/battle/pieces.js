// What tells one dungeon from another of the same ground: one large thing that stands behind the enemy.
const { box, disc, oval, shape, line, placed, picture, darker, lighter } = require("../../svg.js");
const { spread } = require("../land.js");
const { points, bush } = require("../plants.js");
const { WOOD, GOLD, INK, solid, bar, rod, lines, glow } = require("../build.js");

const egg = (x, y, size, tone) => [
  shape(
    `M${x} ${y}q${-92 * size} ${-4 * size} ${-92 * size} ${-104 * size}q${10 * size} ${-116 * size} ${92 * size} ${-136 * size}` +
      `q${82 * size} ${20 * size} ${92 * size} ${136 * size}q0 ${100 * size} ${-92 * size} ${104 * size}Z`,
    solid(tone, 6),
  ),
  [-40, 26, -6].map((dx, i) =>
    oval(x + dx * size, y - (70 + i * 56) * size, 16 * size, 20 * size, { fill: darker(tone, 0.35), alpha: 0.7 }),
  ),
];
// A heap of small things, as wide as it is said
const heap = (count, wide, high, draw) =>
  spread(7, count, 0.9).map(([at, share], i) => {
    const side = (at / 1944) * 2 - 1;
    return draw(side * wide, -share * high * (1 - side * side) - 10, i);
  });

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
    bar(-470, -90, 130, 84, WOOD),
  ],
  eggs: [egg(-330, -20, 1.1, "#c890d0"), egg(310, -10, 1.2, "#b078c0"), egg(-110, 0, 1.6, "#e0b0e0"), egg(140, 0, 1.3, "#d0a0d8")],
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
    [-300, 300, -170, 170, 0].map((x, i) => oval(x, -270, 230, 270 - (i < 2 ? 40 : 0), solid(i % 2 ? "#e08a38" : "#f0a04c", 8))),
    shape("M-40 -520Q-30 -660 90 -700L140 -640Q60 -610 60 -520Z", solid("#6c8a3c", 7)),
    shape("M-240 -330l90 -90l70 100ZM240 -330l-90 -90l-70 100ZM-260 -200q260 130 520 0l-70 90l-70 -40l-80 60l-80 -60l-90 40Z", "#5c2c18"),
  ],
  pool: [
    oval(0, -60, 420, 76, solid("#c4d0cc", 9)),
    oval(0, -70, 350, 54, "#2c5a78"),
    oval(40, -70, 110, 26, "#f4f9ff"),
    glow(40, -200, 420, "#cfe6ff", 0.5),
    [-360, 360].map(x => shape(bush(x, 0, 170), solid("#4c7c64", 6))),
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
  pool: [880, 520],
};

module.exports = Object.entries(sizes).map(([name, [wide, high]]) =>
  picture(`battle/piece_${name}`, wide, high, placed(wide / 2, high - 10, pieces[name])),
);
