// The six capitals behind their walls, each as its people builds.
const { disc, shape, line, darker } = require("../../svg.js");
const { points, crown, trunk } = require("../plants.js");
const { solid, massed, poly, bar, lines, glow, puffs, arch } = require("../build.js");
const { peoples } = require("../peoples.js");
const { town, house, keep } = require("./common.js");

// Each wall is half as wide as the screen, its middle on 0.
const HALF = 486;

const ramparts = tone => [
  shape(`M${-HALF} 0V-110${"h36v-20h36v20".repeat(13).slice(0, -3)}H${HALF}V0Z`, solid(tone)),
  lines([`M${-HALF} -70H${HALF}M${-HALF} -34H${HALF}`], darker(tone, 0.3), 4, 0.5),
];

const palisade = tone =>
  shape(
    Array.from({ length: 27 }, (_, i) => {
      const x = -HALF + i * 36,
        top = 100 + ((i * 37) % 30);
      return `M${x} 0V${-top}l18 -26l18 26V0Z`;
    }).join(""),
    solid(tone),
  );

// Hewn from the mountain: gates with fire behind them, and chimneys
const hewn = [
  shape(`M${-HALF} 0V-150l60 -30h180l40 24h200l60 -30h190l50 30h156l36 -18V0Z`, solid("#8c8a90")),
  lines([`M${-HALF} -104H${HALF}M${-HALF} -52H${HALF}`], "#4a484e", 5, 0.45),
  [-330, 0, 330].map(x => [
    arch(x, 104, 118, { fill: "#ff9a44", edge: "#55504e", thick: 16 }),
    glow(x, -50, 100, "#ff9a40", 0.5),
    lines([`M${x - 22} -4V-96M${x + 22} -4V-96`], "#55504e", 7),
  ]),
  [-170, 170].map(x => [
    bar(x - 26, -270, 52, 120, "#77757c"),
    bar(x - 34, -282, 68, 20, "#5c5a62"),
    puffs(x, -304, 1.1),
  ]),
];

// An arcade that carries water, and moonlight in every arch
const arcade = [
  bar(-HALF, -134, HALF * 2, 24, "#eef4ec", 2, 4),
  line(-HALF, -128, HALF, -128, "#a8d8ec", 8),
  Array.from({ length: 9 }, (_, i) => {
    const x = -HALF + 54 + i * 108;
    return [
      glow(x, -44, 60, "#cfe6ff", 0.5),
      shape(
        `M${x - 54} 0V-112H${x + 54}V0H${x + 36}V-50Q${x + 34} -84 ${x} -100Q${x - 34} -84 ${x - 36} -50V0Z`,
        solid("#dfe9e4", 4),
      ),
    ];
  }),
];
const greatTree = [
  shape(trunk(0, 0, 250, 44), solid("#9a9484")),
  massed(crown(0, 20, 460), "#7fa89a"),
  lines(["M-60 -130H60"], "#e8f0ea", 12),
  points("-70,-250 60,-290 0,-190 -20,-340 96,-220").map(([x, y]) => [
    glow(x, y, 30, "#e4f4ff", 0.9),
    disc(x, y, 7, "#ffffff"),
  ]),
];

// Broken, and a candle for everybody who lies behind it
const gravewall = [
  shape(
    `M${-HALF} 0V-96h70l14 -34h60v34h120l20 26h70v-26h150l10 -40h66v40h130l16 30h80l8 -30H${HALF}V0Z`,
    solid("#7c7884"),
  ),
  lines([`M${-HALF} -62H${HALF}M${-HALF} -28H${HALF}`], "#3c3844", 4, 0.5),
  Array.from({ length: 12 }, (_, i) => {
    const x = -HALF + 40 + i * 81,
      y = -100 - ((i * 7) % 4) * 4;
    return [
      glow(x, y - 30, 38, "#ffd070", 0.6),
      bar(x - 7, y - 22, 14, 26, "#f4ead0", 3, 3),
      disc(x, y - 32, 7, "#ffb636"),
    ];
  }),
];

// No wall: cloths hang from one totem to the next.
const POLES = [-HALF + 81, -162, 162, HALF - 81];
const totems = [
  [...POLES, HALF + 81].map((x, i) => [
    shape(`M${x - 324} -150Q${x - 162} -84 ${x} -150`, { edge: "#6b452a", thick: 6 }),
    [0.25, 0.5, 0.75].map((u, k) => {
      const y = -150 + 4 * 33 * u * (1 - u);
      return shape(`M${x - 324 * u - 20} ${y}h40l-20 46Z`, solid(["#c8503c", "#4a8a94", "#e0b050"][(i + k) % 3], 3));
    }),
  ]),
  POLES.map(x => [
    bar(x - 18, -196, 36, 196, "#a8683a", 5),
    ["#c8503c", "#4a8a94", "#e0b050"].map((tone, i) => [
      bar(x - 27, -190 + i * 58, 54, 46, tone, 9, 4),
      [-10, 10].map(dx => disc(x + dx, -172 + i * 58, 6, "#fff0cc")),
    ]),
    poly(points(`${x - 27},-186 ${x - 66},-226 ${x - 27},-160`), "#f0e4c8", 3),
    poly(points(`${x + 27},-186 ${x + 66},-226 ${x + 27},-160`), "#f0e4c8", 3),
  ]),
];

const towers = p => [
  [200, keep(p, "blue", 200)],
  [430, house(p, "red", 310, 330)],
  [640, keep(p, "teal", 170)],
  [972, keep(p, "blue", 230)],
  [1180, house(p, "olive", 310, 350)],
  [1420, keep(p, "teal", 180)],
  [1680, keep(p, "red", 210)],
];
const groves = p => [
  [200, keep(p, "blue", 220)],
  [420, greatTree],
  [640, keep(p, "red", 180)],
  [860, house(p, "olive", 310, 330)],
  [1060, keep(p, "teal", 240)],
  [1330, greatTree],
  [1560, keep(p, "blue", 190)],
  [1790, house(p, "red", 310, 340)],
];

const city = (people, wall, things = towers) =>
  town(`city_${people}`, [...things(peoples[people]), [HALF, wall], [3 * HALF, wall]]);

module.exports = {
  pictures: [
    city("human", ramparts("#ece2cc")),
    city("snow", hewn),
    city("elf", arcade, groves),
    city("orc", palisade("#8a5a3c")),
    city("undead", gravewall),
    city("tauren", totems),
  ],
};
