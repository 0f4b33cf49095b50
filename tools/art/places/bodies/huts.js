// What else people live in: huts, tents, trees; and the laboratory.
const { disc, shape, placed, darker, lighter, down } = require("../../svg.js");
const { points, ring } = require("../plants.js");
const {
  WOOD,
  BEAM,
  INK,
  solid,
  massed,
  poly,
  bar,
  rod,
  lines,
  glow,
  shadow,
  window,
  door,
  barrel,
  crate,
  arch,
  roof,
} = require("../build.js");
const { human } = require("../peoples.js");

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
    arch(at, 92, 148, { fill: "#2e1a10", edge: darker(walls, 0.5), thick: 9 }),
    shape(`M${at - 42} -132Q${at - 6} -70 ${at - 42} -4Z`, solid("#c0664a", 3)), // a curtain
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
    massed(ring(0, -410, 150, 116) + ring(-130, -330, 90, 80) + ring(130, -330, 90, 80), "#7fa06a", 5),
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
    massed(ring(0, -330, 160, 126) + ring(-120, -250, 96, 80) + ring(120, -250, 96, 80), "#7fa06a", 5),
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
    human.chimney(-100),
    points("-100,-400,20 -84,-440,28").map(([x, y, r]) => disc(x, y, r, { fill: "#a8e878", alpha: 0.6 })),
    human.wall(292, 196),
    door(-58, 74, 150, "#6a5a8a"),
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

module.exports = {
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
