// A building cut open: its roof, the hall where people stand, the storey below with what it offers.
const { box, shape, line, darker, down, across } = require("../../svg.js");
const { BEAM, INK, bar, lines } = require("../build.js");

const LEFT = 88,
  RIGHT = 1856,
  WIDE = RIGHT - LEFT;

const WALL = 960,
  FLOOR = 1390; // where the wall ends, where the hall ends; from the eaves

const every = (gap, from, to, draw) => {
  const all = [];
  for (let at = from; at < to; at += gap) all.push(draw(Math.round(at)));
  return all;
};

const frame = tone => box(40, 0, 1864, FLOOR + 40, 8, { fill: down(tone, darker(tone, 0.3)), edge: INK, thick: 6 });

const boards = (tone, marks) => [
  shape(`M${LEFT} ${WALL}H${RIGHT}V${FLOOR}H${LEFT}Z`, down(darker(tone, 0.3), tone)),
  marks === "slabs"
    ? lines(
        [40, 120, 240].map(y => `M${LEFT} ${WALL + y}H${RIGHT}`),
        "#2a2018",
        4,
        0.3,
      )
    : "",
  lines(
    every(
      92,
      972 - 92 * 9,
      972 + 92 * 10,
      x => `M${x} ${WALL}L${Math.max(LEFT, Math.min(RIGHT, Math.round(972 + (x - 972) * 1.39)))} ${FLOOR}`,
    ),
    "#3a2110",
    4,
    0.4,
  ),
];

const ceiling = tone => [box(LEFT, 0, WIDE, 46, 0, down(darker(tone, 0.35), tone)), line(LEFT, 48, RIGHT, 48, INK, 5)];

const dim = box(
  LEFT,
  0,
  WIDE,
  FLOOR,
  0,
  across(["#1d0f08", 0, 0.4], ["#1d0f08", 22, 0], ["#1d0f08", 78, 0], ["#1d0f08", 100, 0.4]),
);

const panels = [
  box(LEFT, WALL - 330, WIDE, 330, 0, down("#7a4e2d", "#5f3a1f")),
  box(LEFT, WALL - 344, WIDE, 22, 0, "#a8743f"),
  every(118, LEFT + 20, RIGHT - 90, x => box(x, WALL - 290, 90, 250, 8, { edge: "#46290f", thick: 5, alpha: 0.55 })),
];

const wood = [
  1944,
  1430,
  [
    frame(BEAM),
    box(LEFT, 0, WIDE, WALL, 0, down("#8a5a36", ["#c79460", 25], "#a5713f")),
    lines(
      every(118, LEFT + 110, RIGHT, x => `M${x} 0V${WALL}`),
      "#5f3c20",
      4,
      0.35,
    ),
    panels,
    boards("#b98552"),
    dim,
    ceiling(BEAM),
  ],
];

const blocks = every(80, 46, WALL, y => [
  `M${LEFT} ${y}H${RIGHT}`,
  ...every(190, LEFT + 60 + ((y * 7) % 120), RIGHT, x => `M${x} ${y}v80`),
]).flat();

const stone = [
  1944,
  1430,
  [
    frame("#77706a"),
    box(LEFT, 0, WIDE, WALL, 0, down("#6a6668", ["#a39e9a", 30], "#8a8480")),
    lines(blocks, "#46423f", 5, 0.4),
    [340, 1604].map(x => [
      box(x - 44, 46, 88, WALL - 46, 0, { fill: across("#8f8a86", "#c4beb6", "#7c7672"), edge: "#46423f", thick: 5 }),
      bar(x - 60, WALL - 50, 120, 50, "#a8a29a"),
    ]),
    boards("#a39a90", "slabs"),
    dim,
    ceiling("#6a6460"),
  ],
];

const cloth = [
  1944,
  1430,
  [
    frame("#7a5434"),
    box(LEFT, 0, WIDE, WALL, 0, down("#a87448", ["#dcb07c", 30], "#c08e5c")),
    shape(
      every(
        220,
        LEFT,
        RIGHT - 100,
        x => `M${x} 0Q${x + 40} ${WALL / 2} ${x + 10} ${WALL}H${x + 90}Q${x + 120} ${WALL / 2} ${x + 100} 0Z`,
      ).join(""),
      { fill: "#6a3c1c", alpha: 0.16 },
    ),
    [300, 972, 1640].map(x => [
      box(x - 14, 0, 28, WALL, 4, { fill: across("#6b4526", "#a8794e", "#5a3820"), edge: INK, thick: 4 }),
    ]),
    boards("#b08a5c", "slabs"),
    dim,
    ceiling("#7a5434"),
  ],
];

// The storey below: an edge of floor, a wall for texts and openings, the foundation. Its middle may be stretched.
const below = [
  1944,
  1610,
  [
    box(40, 0, 1864, 1520, 0, { fill: BEAM, edge: INK, thick: 6 }),
    box(40, 0, 1864, 58, 0, { fill: down("#9a683f", ["#73492a", 30], "#4f2f1a"), edge: INK, thick: 5 }),
    line(44, 6, 1900, 6, "#d2a369", 5),
    box(LEFT, 58, WIDE, 1452, 0, down("#5a381e", ["#8a5f38", 6], "#6b4526")),
    lines(
      every(90, 148, 1500, y => `M${LEFT} ${y}H${RIGHT}`),
      "#3a2110",
      4,
      0.3,
    ),
    box(20, 1510, 1904, 100, 0, { fill: down("#9a8e84", "#6a5f56"), edge: INK, thick: 6 }),
    lines(
      every(122, 60, 1900, x => `M${x} 1512V1610`),
      "#4a423a",
      6,
      0.5,
    ),
  ],
];

// A lit opening for one service: nine parts, border 40
const niche = [
  240,
  240,
  [
    box(0, 0, 240, 240, 22, "#2a160a"),
    box(12, 12, 216, 228, 14, { fill: down("#c98a44", "#f6cf86"), edge: "#5a3a22", thick: 8 }),
    box(16, 16, 208, 20, 8, { fill: "#2a160a", alpha: 0.3 }),
  ],
];

module.exports = { ...require("./roofs.js"), hall_wood: wood, hall_stone: stone, hall_cloth: cloth, below, niche };
