// Houses, told apart by their shape and the colour of their roof.
const { box, disc, shape, line, darker, lighter, down } = require("../../svg.js");
const { points, ring } = require("../plants.js");
const {
  WOOD,
  BEAM,
  PLASTER,
  GOLD,
  solid,
  poly,
  bar,
  lines,
  glow,
  shadow,
  window,
  arch,
  roof,
  spire,
  flag,
} = require("../build.js");

const HIGH = 196; // of the walls

const walls = (wide, colour = PLASTER, beam = BEAM) => [
  box(-wide / 2, -HIGH, wide, HIGH, 4, down([darker(colour, 0.16), 0], [colour, 25], [darker(colour, 0.18), 100])),
  [-1, 1].map(side => line(side * (wide / 2 - 7), -HIGH, side * (wide / 2 - 7), 0, beam, 14)),
  line(-wide / 2, -6, wide / 2, -6, "#7c6a58", 14),
  box(-wide / 2, -HIGH + 14, wide, 26, 0, { fill: "#3a2413", alpha: 0.35 }),
];

// Smoke is a picture of its own: it rises from the chimney's top at -374.
const chimney = x => [bar(x - 22, -366, 44, 110, "#8a7a6e"), bar(x - 28, -374, 56, 16, "#7b6a5e")];

const cottage = (colour, more = "") => [
  420,
  more ? 420 : 350,
  [shadow(210, 22), more, walls(292), roof(0, -174, 360, 144, 72, colour)],
];

const inn = [
  420,
  420,
  [
    shadow(210, 22),
    chimney(-96),
    walls(292),
    window(-110, -112),
    window(110, -112),
    roof(0, -174, 360, 144, 72, "#4f7186"),
  ],
];

const smithy = [
  420,
  420,
  [
    shadow(210, 22),
    glow(0, -170, 200, "#ff9a40", 0.35),
    chimney(92),
    walls(292, "#c8b49a"),
    roof(0, -174, 360, 144, 72, "#6f7d45"),
  ],
];

const hall = (colour, cloth) => [
  440,
  470,
  [
    shadow(220, 22),
    flag(0, -352, 80, cloth),
    walls(322),
    roof(0, -174, 382, 106, 56, colour, 2),
    shape("M-92 -202L0 -346L92 -202Z", solid("#f7ebcf")),
    disc(0, -244, 20, "#5a3a22"),
    disc(0, -244, 14, "#ffd676"),
    shape("M-106 -196L0 -362L106 -196", { edge: darker(colour, 0.45), thick: 26, ends: true }),
    shape("M-106 -196L0 -362L106 -196", { edge: lighter(colour, 0.15), thick: 17, ends: true }),
  ],
];

const stall = colour => {
  const strip = i => {
    const x = -168 + i * 42,
      lean = edge => (edge < 0 ? 14 : edge > 0 ? -14 : 0);
    return shape(`M${x + lean(x)} -288L${x + 42 + lean(x + 42)} -288L${x + 42} -188a21 20 0 0 1 -42 0Z`, {
      fill: i % 2 ? lighter(colour, 0.76) : colour,
      edge: darker(colour, 0.4),
      thick: 3,
    });
  };
  return [
    420,
    330,
    [
      shadow(200, 22),
      bar(-140, -HIGH, 280, HIGH, "#6a4a2e", 4),
      [0, 1, 2, 3, 4, 5, 6, 7].map(strip),
      line(-156, -290, 156, -290, BEAM, 12, { ends: true }),
    ],
  ];
};

const church = [
  420,
  540,
  [
    shadow(210, 22),
    walls(292),
    roof(0, -174, 352, 126, 60, "#5f7d7a"),
    bar(-40, -376, 80, 110, PLASTER, 4, 5),
    arch(0, 40, 60, "#4a2f1c", -286),
    disc(0, -312, 13, GOLD),
    spire(0, -370, 116, 114, "#5f7d7a"),
    lines(["M0 -484v-30M-11 -502h22"], GOLD, 7),
  ],
];

const barn = [
  440,
  430,
  [
    shadow(220, 22),
    bar(-160, -230, 320, 230, "#a8563c", 4),
    lines(
      [-120, -80, -40, 0, 40, 80, 120].map(x => `M${x} -226V-4`),
      "#7a3424",
      4,
      0.5,
    ),
    poly(points("-194,-214 -130,-330 0,-390 130,-330 194,-214 130,-236 -130,-236"), "#6f6a64", 5),
    bar(-34, -318, 68, 60, "#f0dcb0", 4),
    lines(["M-34 -318L34 -258M34 -318L-34 -258"], "#8a5a34", 6),
  ],
];

const straw = "#c8a050";

const hut = [
  420,
  370,
  [
    shadow(200, 22),
    bar(-130, -170, 260, 170, "#a8794e", 8),
    lines(
      [-100, -60, -20, 20, 60, 100].map(x => `M${x} -166V-4`),
      "#6b4526",
      5,
      0.5,
    ),
    shape(
      "M-190 -140Q-150 -250 -20 -340Q0 -352 20 -340Q150 -250 190 -140L160 -152L130 -136L98 -152L64 -136L32 -152" +
        "L0 -136L-32 -152L-64 -136L-98 -152L-130 -136L-160 -152Z",
      solid(straw, 5),
    ),
    lines(
      ["M-120 -170Q-90 -240 -20 -310M-50 -160Q-40 -240 -6 -310M120 -170Q90 -240 20 -310M50 -160Q40 -240 6 -310"],
      darker(straw, 0.4),
      5,
      0.5,
    ),
  ],
];

const tent = (colour, stripe) => [
  440,
  400,
  [
    shadow(220, 22),
    lines(["M-18 -352L14 -300M18 -352L-14 -300", "M-206 6L-150 -60M206 6L150 -60"], BEAM, 9),
    poly(points("-190,0 -12,-320 12,-320 190,0"), colour, 5),
    poly(points("-12,-320 12,-320 64,0 -64,0"), stripe, 3),
    poly(points("-92,0 0,-214 92,0"), darker(colour, 0.6), 4),
  ],
];

const igloo = [
  420,
  290,
  [
    shadow(210, 22),
    shape("M-186 0C-186 -170 -100 -250 0 -250C100 -250 186 -170 186 0Z", solid("#e4eefa", 5)),
    lines(
      [
        "M-178 -70H178M-150 -140H150M-96 -204H96M-100 0V-70M100 0V-70M-50 -70V-140M50 -70V-140M-120 -70V-140" +
          "M120 -70V-140M0 -140V-204",
      ],
      "#9ab4d0",
      5,
      0.8,
    ),
  ],
];

const treehouse = [
  460,
  560,
  [
    shadow(150, 20),
    shape("M-110 0Q-60 -70 -62 -210H62Q60 -70 110 0Z", solid("#8a6a4c", 5)),
    shape(ring(0, -410, 150, 116) + ring(-130, -330, 90, 80) + ring(130, -330, 90, 80), solid("#7fa06a", 5)),
    bar(-150, -224, 300, 20, WOOD),
    bar(-96, -330, 192, 108, "#e8dcc0"),
    window(-54, -306),
    window(54, -306),
    roof(0, -324, 250, 72, 56, "#5f8090", 1),
  ],
];

// Jars, tubes and a kettle on the roof
const laboratory = [
  440,
  520,
  [
    shadow(210, 22),
    chimney(-100),
    points("-100,-400,20 -84,-440,28").map(([x, y, r]) => disc(x, y, r, { fill: "#a8e878", alpha: 0.6 })),
    walls(292, "#d4d0c4"),
    roof(0, -174, 360, 120, 72, "#6a5a8a"),
    shape("M60 -300V-360h-14v-18h68v18h-14v60q60 34 40 90h-120q-20 -56 40 -90Z", {
      fill: down(["#e8f8f0", 0, 0.9], ["#78d078", 55, 0.95], ["#3f9a5a", 100, 0.95]),
      edge: "#2a4a3a",
      thick: 6,
    }),
    points("64,-246,9 96,-262,7 82,-230,6").map(([x, y, r]) => disc(x, y, r, "#e0ffd0")),
  ],
];

module.exports = {
  cottage_red: cottage("#b65a3a"),
  cottage_blue: cottage("#4f7186"),
  cottage_green: cottage("#6f7d45"),
  workshop: cottage("#a9762c", chimney(70)),
  inn,
  smithy,
  hall_red: hall("#9a4a3c", "#c0473a"),
  hall_blue: hall("#46608c", "#d8a83c"),
  hall_green: hall("#5f7a52", "#c0473a"),
  stall_red: stall("#b8473a"),
  stall_blue: stall("#3f7f86"),
  church,
  barn,
  hut,
  tent_hide: tent("#b07848", "#d8a870"),
  tent_cloth: tent("#f0e2c4", "#b8473a"),
  igloo,
  treehouse,
  laboratory,
};
