// Houses, told apart by their shape and the colour of their roof.
const { mix, box, disc, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { points, ring } = require("../plants.js");
const {
  WOOD,
  BEAM,
  INK,
  PLASTER,
  GOLD,
  solid,
  poly,
  bar,
  rod,
  rounded,
  lines,
  glow,
  shadow,
  window,
  door,
  arm,
  flowers,
  barrel,
  crate,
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

const SIGN = [82, 92, 118]; // on a house: its middle, and its size

// People's homes need no sign; each looks different.
const cottage = [
  420,
  420,
  [
    shadow(210, 22),
    chimney(84),
    walls(292),
    window(74, -130, 56, 52),
    flowers(74, -74, 78),
    door(-62),
    roof(0, -174, 360, 144, 72, "#b65a3a"),
    barrel(166, 8, 0.8),
  ],
];

// Two floors, and washing in the wind
const townhouse = [
  420,
  520,
  [
    shadow(170, 20),
    bar(-104, -330, 208, 330, PLASTER, 3, 4),
    lines(["M-100 -196H100M-98 -320L-4 -202M98 -320L4 -202M0 -320V-200"], BEAM, 12),
    [-1, 1].map(side => line(side * 98, -330, side * 98, 0, BEAM, 13)),
    window(-52, -292, 38, 54),
    window(52, -292, 38, 54),
    window(54, -128, 44, 50),
    flowers(54, -74, 60, ["#f6d060", "#f08a4a"]),
    door(-46, 58, 116, "#4f7186"),
    poly(points("-140,-316 0,-474 140,-316"), "#4f7186", 5),
    lines(["M-106 -350H106M-72 -390H72M-38 -428H38"], darker("#4f7186", 0.4), 4, 0.45),
    disc(0, -372, 18, "#5a3a22"),
    disc(0, -372, 12, "#ffd676"),
    lines(["M104 -250Q150 -226 196 -250M196 -262V4"], INK, 5),
    shape("M116 -242h28v52h-28Z", solid("#d8705a", 3)),
    shape("M152 -240h30v38h-30Z", solid("#f4ecd8", 3)),
  ],
];

// Low and long, with a porch and wood for the winter
const farmhouse = [
  440,
  410,
  [
    shadow(220, 22),
    chimney(-90),
    bar(-160, -150, 320, 150, "#c8a070", 3, 4),
    lines(["M-156 -116H156M-156 -84H156M-156 -50H156M-156 -18H156"], "#7a5434", 4, 0.5),
    door(0, 64, 112, "#6f7d45"),
    window(-98, -112, 44, 44),
    window(98, -112, 44, 44),
    roof(0, -134, 420, 150, 46, "#6f7d45"),
    [-186, 186].map(x => line(x, -136, x, 4, BEAM, 12)),
    points("118,-10 146,-10 174,-10 132,-34 160,-34").map(([x, y]) => [
      disc(x, y, 15, solid("#d8a868", 4)),
      disc(x, y, 6, "#a87440"),
    ]),
  ],
];

const inn = [
  420,
  420,
  [
    shadow(210, 22),
    chimney(-96),
    walls(292),
    door(-70),
    roof(0, -174, 360, 144, 72, "#4f7186"),
    [-60, 60].map(x => [poly(points(`${x - 34},-226 ${x},-286 ${x + 34},-226`), "#4f7186"), window(x, -252, 26, 30)]),
    arm(SIGN),
    barrel(-170, 8, 0.8),
  ],
  SIGN,
];

// One sees the fire from the street.
const smithy = [
  420,
  420,
  [
    shadow(210, 22),
    glow(-60, -90, 200, "#ff9a40", 0.35),
    chimney(92),
    walls(292, "#c8b49a"),
    arch(-66, 122, 150, { fill: down("#3a1c14", "#8a3416"), edge: "#6a5a4e", thick: 12 }),
    glow(-66, -44, 74, "#ffb040", 0.9),
    shape("M-104 0Q-98 -46 -66 -74Q-34 -46 -28 0Z", down("#ffe27a", "#f0662a")),
    shape("M-108 -46H-38L-24 -38H-48Q-58 -22 -48 -8V4H-92V-8Q-82 -22 -92 -34Q-108 -36 -108 -46Z", solid("#5a5a66", 4)),
    roof(0, -174, 360, 144, 72, "#6f7d45"),
    arm(SIGN),
  ],
  SIGN,
];

const workshop = [
  420,
  420,
  [
    shadow(210, 22),
    chimney(70),
    walls(292),
    door(-66, 92, 128, "#b0763c"),
    roof(0, -174, 360, 144, 72, "#a9762c"),
    arm(SIGN),
    [0, 1, 2].map(i => rod(-196 + i * 13, 4, -170 + i * 13, -150 - i * 8, 9, "#c89a60")),
  ],
  SIGN,
];

const hall = (colour, cloth) => [
  440,
  470,
  [
    shadow(220, 22),
    flag(0, -352, 80, cloth),
    walls(322),
    door(-74, 96, 128, darker(colour, 0.1)),
    roof(0, -174, 382, 106, 56, colour, 2),
    shape("M-92 -202L0 -346L92 -202Z", solid("#f7ebcf")),
    disc(0, -244, 20, "#5a3a22"),
    disc(0, -244, 14, "#ffd676"),
    shape("M-106 -196L0 -362L106 -196", { edge: darker(colour, 0.45), thick: 26, ends: true }),
    shape("M-106 -196L0 -362L106 -196", { edge: lighter(colour, 0.15), thick: 17, ends: true }),
    arm([86, 92, 118]),
  ],
  [86, 92, 118],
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
const auction = [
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
    awning("#3f7f86"),
    crate(-176, 50),
  ],
  [78, 76, 112],
];

// Pillars, and bars before the window
const bank = [
  420,
  430,
  [
    shadow(210, 22),
    bar(-150, -230, 300, 230, "#d8ccb8", 3, 4),
    door(-40, 78, 140, "#6a5036"),
    [-128, 20, 144].map(x => [
      box(x - 18, -222, 36, 214, 3, rounded("#f0e6d2")),
      bar(x - 25, -230, 50, 16, "#f0e6d2", 2, 3),
      bar(x - 25, -12, 50, 14, "#f0e6d2", 2, 3),
    ]),
    bar(-178, -252, 356, 26, "#e6dac4"),
    poly(points("-186,-250 0,-356 186,-250"), "#b8473a", 5),
    poly(points("-120,-262 0,-330 120,-262"), "#f0e6d2", 3),
    disc(0, -286, 20, solid("#f0bc3c", 4)),
  ],
  [82, 104, 86],
];

const church = [
  420,
  540,
  [
    shadow(210, 22),
    walls(292),
    arch(-66, 82, 136, { fill: "#6b452a", edge: BEAM, thick: 10 }),
    lines(["M-66 -130V-6M-98 -60H-34"], "#3a2413", 5, 0.7),
    roof(0, -174, 352, 126, 60, "#5f7d7a"),
    bar(-40, -376, 80, 110, PLASTER, 4, 5),
    arch(0, 40, 60, "#4a2f1c", -286),
    disc(0, -312, 13, GOLD),
    spire(0, -370, 116, 114, "#5f7d7a"),
    lines(["M0 -484v-30M-11 -502h22"], GOLD, 7),
    arm(SIGN),
  ],
  SIGN,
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
    bar(-128, -150, 124, 150, "#8a4430", 3, 4),
    lines(["M-124 -146L-8 -4M-8 -146L-124 -4M-128 -150H-4V0H-128Z"], "#f0dcb0", 9),
    arm([84, 84, 116]),
    shape("M-208 6Q-206 -44 -170 -46Q-132 -44 -132 6Z", solid("#e0b84c", 4)),
    lines(["M-190 -10q18 -18 40 0M-184 -28q14 -10 28 0"], "#a07c2c", 4, 0.7),
  ],
  [84, 84, 116],
];

const straw = "#c8a050";

const thatch = (way, tone) => [
  shape(way, solid(tone, 5)),
  lines(
    ["M-120 -170Q-90 -240 -20 -310M-50 -160Q-40 -240 -6 -310M120 -170Q90 -240 20 -310M50 -160Q40 -240 6 -310"],
    darker(tone, 0.4),
    5,
    0.5,
  ),
];
const EAVES = "L160 -152L130 -136L98 -152L64 -136L32 -152L0 -136L-32 -152L-64 -136L-98 -152L-130 -136L-160 -152Z";

const hut = (tone, walls, at, more = []) => [
  420,
  370,
  [
    shadow(200, 22),
    bar(-130, -170, 260, 170, walls, 8),
    lines(
      [-100, -60, -20, 20, 60, 100].map(x => `M${x} -166V-4`),
      darker(walls, 0.4),
      5,
      0.5,
    ),
    arch(at, 84, 122, { fill: "#2e1a10", edge: darker(walls, 0.5), thick: 9 }),
    shape(`M${at - 38} -112Q${at - 6} -60 ${at - 38} -4Z`, solid("#c0664a", 3)), // a curtain
    thatch("M-190 -140Q-150 -250 -20 -340Q0 -352 20 -340Q150 -250 190 -140" + EAVES, tone),
    more,
  ],
];

const jar = (x, tone, size = 1) =>
  placed(x, 6, shape("M-14 -66h28v10q22 16 14 42q-6 14 -14 14h-28q-8 0 -14 -14q-8 -26 14 -42Z", solid(tone, 4)), size);
const skins = x => [
  rod(x - 44, 6, x - 36, -120, 8),
  rod(x + 44, 6, x + 36, -120, 8),
  rod(x - 46, -116, x + 46, -116, 8),
  shape(`M${x - 30} -108h60l-6 30l10 24l-20 -6l-14 16l-14 -16l-20 6l10 -24Z`, solid("#d8a46c", 4)),
];
// Faces one above the other
const totem = x => [
  bar(x - 30, -250, 60, 250, "#a8683a", 6, 5),
  [-210, -130, -50].map((y, i) => [
    bar(x - 38, y - 34, 76, 70, ["#c0503c", "#3f8a86", "#d8a03c"][i], 12, 4),
    [-15, 15].map(dx => [disc(x + dx, y - 10, 10, "#fff0cc"), disc(x + dx, y - 10, 4, INK)]),
    lines([`M${x - 20} ${y + 16}h40`], INK, 8),
  ]),
  [-1, 1].map(side => poly(points(`${x + side * 30},-240 ${x + side * 54},-292 ${x + side * 10},-262`), "#f0e4c8")),
];

const tent = (colour, stripe, more) => [
  440,
  400,
  [
    shadow(220, 22),
    lines(["M-18 -352L14 -300M18 -352L-14 -300", "M-206 6L-150 -60M206 6L150 -60"], BEAM, 9),
    poly(points("-190,0 -12,-320 12,-320 190,0"), colour, 5),
    poly(points("-12,-320 12,-320 64,0 -64,0"), stripe, 3),
    poly(points("-92,0 0,-214 92,0"), darker(colour, 0.6), 4),
    poly(points("-92,0 0,-214 -34,0"), lighter(colour, 0.15), 4),
    more,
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
    arch(0, 150, 140, solid("#d4e2f4", 5)),
    arch(0, 96, 108, down("#1c2c44", "#3c5474")),
    glow(0, -34, 60, "#ffc860", 0.7),
  ],
];

const treehouse = [
  460,
  560,
  [
    shadow(150, 20),
    shape("M-110 0Q-60 -70 -62 -210H62Q60 -70 110 0Z", solid("#8a6a4c", 5)),
    shape(ring(0, -410, 150, 116) + ring(-130, -330, 90, 80) + ring(130, -330, 90, 80), solid("#7fa06a", 5)),
    lines(["M-26 0V-214M26 0V-214M-26 -30H26M-26 -70H26M-26 -110H26M-26 -150H26M-26 -190H26"], "#5a3a22", 14),
    lines(["M-26 0V-214M26 0V-214M-26 -30H26M-26 -70H26M-26 -110H26M-26 -150H26M-26 -190H26"], "#d8a868", 7),
    bar(-150, -224, 300, 20, WOOD),
    bar(-96, -330, 192, 108, "#e8dcc0"),
    window(-54, -306),
    window(54, -306),
    roof(0, -324, 250, 72, 56, "#5f8090", 1),
  ],
];

const tree = [
  460,
  500,
  [
    shadow(170, 20),
    shape("M-70 4Q-34 -50 -38 -200H38Q34 -50 70 4Z", solid("#8a6a4c", 5)),
    shape(ring(0, -330, 160, 126) + ring(-120, -250, 96, 80) + ring(120, -250, 96, 80), solid("#7fa06a", 5)),
    points("-130,-250 -70,-330 -20,-250 40,-380 70,-290 140,-250 -60,-410 10,-320").map(([x, y]) => [
      disc(x, y, 17, solid("#d8503c", 4)),
      disc(x - 5, y - 6, 4, "#ffe0c8"),
    ]),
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
    door(-58, 66, 120, "#6a5a8a"),
    window(72, -134, 64, 62),
    shape("M56 -78v-18l-8 0v-6h26v6h-8v18q14 16 4 22h-18q-10 -6 4 -22Z", {
      fill: "#58b070",
      edge: "#2a4a3a",
      thick: 3,
    }),
    roof(0, -174, 360, 120, 72, "#6a5a8a"),
    shape("M60 -300V-360h-14v-18h68v18h-14v60q60 34 40 90h-120q-20 -56 40 -90Z", {
      fill: down(["#e8f8f0", 0, 0.9], ["#78d078", 55, 0.95], ["#3f9a5a", 100, 0.95]),
      edge: "#2a4a3a",
      thick: 6,
    }),
    points("64,-246,9 96,-262,7 82,-230,6").map(([x, y, r]) => disc(x, y, r, "#e0ffd0")),
  ],
];

const houses = {
  cottage,
  townhouse,
  farmhouse,
  workshop,
  inn,
  smithy,
  hall_red: hall("#9a4a3c", "#c0473a"),
  hall_blue: hall("#46608c", "#d8a83c"),
  hall_green: hall("#5f7a52", "#c0473a"),
  auction,
  bank,
  church,
  barn,
  hut: hut(straw, "#a8794e", -44, jar(176, "#b8603c", 1.1)),
  hut_green: hut("#8a9a50", "#9a7a5c", 46, [jar(-176, "#5f8a94"), jar(-134, "#c89048", 0.8)]),
  hut_red: hut("#b87848", "#b08a64", 0, skins(166)),
  hut_grey: hut("#8f9088", "#8a7058", -10, barrel(-172, 8, 0.8)),
  hut_totem: hut(straw, "#a8563c", -56, totem(150)),
  tent_hide: tent("#b07848", "#d8a870", crate(176, 56)),
  tent_cloth: tent("#f0e2c4", "#b8473a", barrel(-186, 8, 0.8)),
  igloo,
  treehouse,
  tree,
  laboratory,
};

// --- The same elsewhere: houses take their colours from the land ---

// Where a roof ends, from the middle and the foot
const ROOFS = {
  cottage: [104, 316],
  townhouse: [112, 322],
  farmhouse: [160, 282],
  workshop: [104, 316],
  inn: [104, 316],
  smithy: [104, 316],
  hall_red: [140, 276],
  hall_blue: [140, 276],
  hall_green: [140, 276],
  auction: [150, 288],
  bank: [168, 250],
  church: [112, 298],
  barn: [126, 330],
};
// The Horde puts tusks there.
const tusk = (x, y) => {
  const side = Math.sign(x);
  return shape(
    `M${x - side * 16} ${-y + 14}Q${x + side * 40} ${-y - 6} ${x + side * 34} ${-y - 70}Q${x + side * 4} ${-y - 30} ${x - side * 30} ${-y - 4}Z`,
    solid("#f0e4c8"),
  );
};
const STYLES = {
  horde: ["#a85a34", 0.34],
  snow: ["#c4d8ec", 0.22],
  sand: ["#e0b070", 0.4],
  earth: ["#c88850", 0.3],
  wet: ["#6a8a94", 0.34],
};
const tinted = (text, [tone, share]) => text.replace(/#[0-9a-f]{6}/g, colour => mix(colour, tone, share));
const elsewhere = Object.entries(STYLES).flatMap(([style, tone]) =>
  Object.entries(ROOFS).map(([name, [x, y]]) => {
    const [wide, high, parts, sign] = houses[name];
    const more = style === "horde" ? [tusk(-x, y), tusk(x, y)] : [];
    return [`${name}_${style}`, [wide, Math.max(high, y + 100), [tinted([parts].flat(9).join(""), tone), more], sign]];
  }),
);

module.exports = { ...houses, ...Object.fromEntries(elsewhere) };
