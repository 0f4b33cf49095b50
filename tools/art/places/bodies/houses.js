// The houses of a town, told apart by their shape and the colour of their roof. Each people builds them its own way.
const { disc, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { points } = require("../plants.js");
const { peoples } = require("../peoples.js");
const {
  WOOD,
  BEAM,
  INK,
  GOLD,
  solid,
  poly,
  bar,
  rod,
  lines,
  glow,
  shadow,
  arm,
  flowers,
  barrel,
  crate,
  arch,
  flag,
} = require("../build.js");

const HIGH = 226; // of the walls

const SIGN = [82, 116, 118]; // on a house: its middle, and its size

// People's homes need no sign; each looks different.
const cottage = p => [
  420,
  430,
  [
    shadow(210, 22),
    p.chimney(84),
    p.wall(292, HIGH),
    p.window(76, -164, 60, 62),
    flowers(76, -96, 82, p.blooms),
    p.door(-62),
    p.roof(0, -204, 360, 144, 72, p.red),
    barrel(166, 8, 0.8),
  ],
];

// Two floors, and washing in the wind
const townhouse = p => [
  420,
  460,
  [
    shadow(170, 20),
    p.wall(216, 304),
    line(-108, -204, 108, -204, BEAM, 13),
    p.window(-52, -278, 38, 46),
    p.window(52, -278, 38, 46),
    p.window(60, -164, 42, 56),
    flowers(60, -102, 58, p.blooms),
    p.door(-48, 84, 186),
    p.peak(0, -290, 284, 134, p.blue),
    lines(["M104 -250Q150 -226 196 -250M196 -262V4"], INK, 5),
    shape("M116 -242h28v52h-28Z", solid("#d8705a", 3)),
    shape("M152 -240h30v38h-30Z", solid("#f4ecd8", 3)),
  ],
];

// Low and long, with a porch and wood for the winter
const farmhouse = p => [
  440,
  430,
  [
    shadow(220, 22),
    p.chimney(-90),
    p.wall(320, 212),
    p.door(0, 84, 180),
    p.window(-100, -154, 54, 56),
    p.window(100, -154, 54, 56),
    p.roof(0, -190, 414, 126, 46, p.olive),
    [-186, 186].map(x => line(x, -192, x, 4, BEAM, 12)),
    points("118,-10 146,-10 174,-10 132,-34 160,-34").map(([x, y]) => [
      disc(x, y, 15, solid("#d8a868", 4)),
      disc(x, y, 6, "#a87440"),
    ]),
  ],
];

const inn = p => [
  420,
  430,
  [
    shadow(210, 22),
    p.chimney(-96),
    p.wall(292, HIGH),
    p.door(-70),
    p.roof(0, -204, 360, 144, 72, p.blue),
    p.hasDormers
      ? [-60, 60].map(x => [
          poly(
            [
              [x - 34, -256],
              [x, -316],
              [x + 34, -256],
            ],
            p.blue,
          ),
          p.window(x, -282, 26, 30),
        ])
      : "",
    arm(SIGN),
    barrel(-170, 8, 0.8),
  ],
  SIGN,
];

// One sees the fire from the street.
const smithy = p => [
  420,
  430,
  [
    shadow(210, 22),
    glow(-60, -90, 200, "#ff9a40", 0.35),
    p.chimney(92),
    p.wall(292, HIGH),
    arch(-66, 124, 188, { fill: down("#3a1c14", "#8a3416"), edge: "#6a5a4e", thick: 12 }),
    glow(-66, -44, 74, "#ffb040", 0.9),
    shape("M-104 0Q-98 -46 -66 -74Q-34 -46 -28 0Z", down("#ffe27a", "#f0662a")),
    shape("M-108 -46H-38L-24 -38H-48Q-58 -22 -48 -8V4H-92V-8Q-82 -22 -92 -34Q-108 -36 -108 -46Z", solid("#5a5a66", 4)),
    p.roof(0, -204, 360, 144, 72, p.olive),
    arm(SIGN),
  ],
  SIGN,
];

const workshop = p => [
  420,
  430,
  [
    shadow(210, 22),
    p.chimney(70),
    p.wall(292, HIGH),
    p.door(-66, 104, 186),
    p.roof(0, -204, 360, 144, 72, p.ochre),
    arm(SIGN),
    [0, 1, 2].map(i => rod(-196 + i * 13, 4, -170 + i * 13, -150 - i * 8, 9, "#c89a60")),
  ],
  SIGN,
];

// A gable over the door, and its colours
const hall = (tone, cloth) => p => [
  440,
  450,
  [
    shadow(220, 22),
    flag(0, -382, 40, cloth, 44),
    p.wall(322, HIGH),
    p.door(-74, 104, 186),
    p.roof(0, -204, 382, 106, 56, p[tone]),
    shape("M-92 -232L0 -376L92 -232Z", solid(p.gable)),
    disc(0, -274, 20, "#5a3a22"),
    disc(0, -274, 14, "#ffd676"),
    shape("M-106 -226L0 -392L106 -226", { edge: darker(p[tone], 0.45), thick: 26, ends: true }),
    shape("M-106 -226L0 -392L106 -226", { edge: lighter(p[tone], 0.15), thick: 17, ends: true }),
    arm([86, 116, 118]),
  ],
  [86, 116, 118],
];

const awning = colour => {
  const strip = i => {
    const x = -168 + i * 42,
      lean = edge => (edge < 0 ? 14 : edge > 0 ? -14 : 0);
    return shape(`M${x + lean(x)} -288L${x + 42 + lean(x + 42)} -288L${x + 42} -188a21 20 0 0 1 -42 0Z`, {
      fill: i % 2 ? lighter(colour, 0.76) : colour,
      edge: darker(colour, 0.4),
      thick: 3,
    });
  };
  return [[0, 1, 2, 3, 4, 5, 6, 7].map(strip), line(-156, -290, 156, -290, BEAM, 12, { ends: true })];
};

// Under the hammer: a vase, a chest, a picture
const auction = p => [
  420,
  330,
  [
    shadow(200, 22),
    bar(-140, -HIGH, 280, HIGH, "#5a3e28", 4),
    shape("M-112 -66q-16 -26 6 -46v-16h28v16q22 20 6 46Z", solid("#5a9ab0", 4)),
    bar(-62, -124, 58, 58, "#e0b04a", 2, 4),
    shape("M-54 -74l18 -28l12 14l10 -10l10 24Z", "#5f8a5a"),
    bar(-156, -66, 312, 66, WOOD),
    lines(["M-150 -48H150M-90 -44V-4M-20 -44V-4"], "#5a3a22", 4, 0.5),
    awning(p.cloth),
    crate(-176, 50),
  ],
  [78, 76, 112],
];

// Pillars, and a coin over them
const bank = p => [
  420,
  430,
  [
    shadow(210, 22),
    p.wall(300, 230),
    p.door(-54, 84, 192),
    [-128, 20, 144].map(x => [
      bar(x - 18, -222, 36, 214, p.gable, 3, 4),
      bar(x - 25, -230, 50, 16, p.gable, 2, 3),
      bar(x - 25, -12, 50, 14, p.gable, 2, 3),
    ]),
    bar(-178, -252, 356, 26, p.gable),
    poly(points("-186,-250 0,-356 186,-250"), p.red, 5),
    poly(points("-120,-262 0,-330 120,-262"), p.gable, 3),
    disc(0, -286, 20, solid("#f0bc3c", 4)),
  ],
  [82, 104, 86],
];

const church = p => [
  420,
  490,
  [
    shadow(210, 22),
    p.wall(292, HIGH),
    arch(-66, 104, 200, { fill: "#6b452a", edge: BEAM, thick: 10 }),
    lines(["M-66 -194V-6M-112 -86H-20"], "#3a2413", 5, 0.7),
    p.roof(0, -204, 352, 126, 60, p.teal),
    placed(0, 80, [
      bar(-40, -406, 80, 100, p.gable, 4, 5),
      arch(0, 40, 60, "#4a2f1c", -326),
      disc(0, -352, 13, GOLD),
      p.peak(0, -400, 116, 114, p.teal),
      p.cross ?? "",
    ]),
    arm(SIGN),
  ],
  SIGN,
];

const barn = p => [
  440,
  430,
  [
    shadow(220, 22),
    p.wall(320, 230),
    p.roof(0, -214, 388, 150, 70, p.grey),
    bar(-128, -186, 124, 186, "#8a4430", 3, 4),
    lines(["M-124 -182L-8 -4M-8 -182L-124 -4M-128 -186H-4V0H-128Z"], "#f0dcb0", 9),
    arm([84, 84, 116]),
    shape("M-208 6Q-206 -44 -170 -46Q-132 -44 -132 6Z", solid("#e0b84c", 4)),
    lines(["M-190 -10q18 -18 40 0M-184 -28q14 -10 28 0"], "#a07c2c", 4, 0.7),
  ],
  [84, 84, 116],
];

const houses = {
  cottage,
  townhouse,
  farmhouse,
  workshop,
  inn,
  smithy,
  hall_red: hall("red", "#c0473a"),
  hall_blue: hall("blue", "#d8a83c"),
  hall_green: hall("olive", "#c0473a"),
  auction,
  bank,
  church,
  barn,
};

// "inn" is people's, "inn_elf" that of the elves.
module.exports = Object.fromEntries(
  Object.entries(peoples).flatMap(([people, kit]) =>
    Object.entries(houses).map(([name, build]) => [people === "human" ? name : `${name}_${people}`, build(kit)]),
  ),
);
