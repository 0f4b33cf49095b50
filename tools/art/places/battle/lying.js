// What lies beside a field, before what stands there, as large as those who fight would find it; under the sky the
// shade of clouds over it.
const { darker, lighter, down, box, disc, oval, shape, placed } = require("../../svg.js");
const { chance } = require("../land.js");
const { ring, tuft, stone } = require("../plants.js");
const { blot, lines, massed } = require("../build.js");

const solid = colour => ({
  fill: down(lighter(colour, 0.3), darker(colour, 0.2)),
  edge: darker(colour, 0.5),
  thick: 5,
});
const rest = (wide, high, colour = "#141c10", alpha = 0.4) => blot(0, 0, wide, high, colour, alpha);

// Many small ones around one place, those behind first
const around = (seed, count, wide, high, draw) => {
  const next = chance(seed);
  return Array.from({ length: count }, () => [next() * 2 - 1, next() * 2 - 1])
    .filter(([x, y]) => x * x + y * y < 1)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y], i) => draw(x * wide, y * high, i));
};

// Four petals around x y, as two short thick lines
const petals = (x, y) => `M${Math.round(x - 9)} ${Math.round(y)}h18m-9 -9v18`;
const flowers =
  (green, ...colours) =>
  seed => {
    const places = around(seed, 40, 210, 64, (x, y) => [x, y]);
    return [
      rest(270, 90, "#141c10", 0.3),
      massed(places.map(([x, y]) => ring(x, y + 16, 56, 28)).join(""), green),
      shape(
        places
          .filter((_, i) => i % 5 === 0)
          .map(([x, y]) => tuft(x, y + 24, 54))
          .join(""),
        darker(green, 0.1),
      ),
      colours.map((colour, k) =>
        lines(
          places.filter((_, i) => i % colours.length === k).map(([x, y]) => petals(x, y)),
          colour,
          17,
        ),
      ),
      lines(
        places.map(([x, y]) => `M${Math.round(x)} ${Math.round(y)}h1`),
        "#fff0a0",
        9,
      ),
    ];
  };
const stones =
  (colour, moss = lighter(colour, 0.35)) =>
  () => [
    rest(230, 60),
    [
      [-90, 0, 190, 130],
      [70, 14, 230, 92],
      [-10, 40, 110, 60],
    ].map(([x, y, wide, high]) => [
      shape(stone(x, y, wide, high), solid(colour)),
      oval(x - wide * 0.06, y - high * 0.76, wide * 0.22, high * 0.12, { fill: moss, alpha: 0.8 }),
    ]),
  ];
const log = colour => () => [
  rest(240, 56),
  placed(
    0,
    -34,
    [
      box(-190, -42, 350, 84, 30, solid(colour)),
      lines(["M-130 -14H60M-90 12H110M-20 -26H90"], darker(colour, 0.4), 6, 0.6),
      oval(160, 0, 28, 42, solid(lighter(colour, 0.45))),
      oval(160, 0, 12, 20, { edge: darker(colour, 0.2), thick: 5 }),
    ],
    1,
    -9,
  ),
];
// Where many feet have gone
const worn = colour => seed => [
  blot(0, 0, 330, 104, colour, 0.95),
  around(seed, 18, 260, 70, (x, y, i) => oval(x, y, 9 + (i % 3) * 5, 5 + (i % 3) * 2, darker(colour, i % 2 ? 0.3 : 0.1))),
];
// Snow that the wind has heaped up
const drift = colour => () => [
  blot(20, 26, 330, 74, "#4c6c98", 0.45),
  [
    [-130, 4, 190, 50],
    [90, -6, 240, 66],
    [-10, 14, 300, 46],
  ].map(([x, y, wide, high]) => blot(x, y, wide, high, "#ffffff", 0.85)),
  lines(["M-170 6q90 -34 170 -14M30 -14q100 -40 190 2"], colour, 8, 0.8),
];

// --- Under a roof ---
const book = (x, y, turn, colour) =>
  placed(
    x,
    y,
    [
      box(-74, -20, 148, 40, 5, solid(colour)),
      box(-62, -12, 136, 14, 2, "#f8ecd0"),
      box(-40, -20, 12, 40, 0, lighter(colour, 0.5)),
    ],
    1,
    turn,
  );
const books = () => [
  rest(210, 58),
  placed(110, 6, shape("M-84 -8Q-40 -46 0 -14Q40 -46 84 -8L96 26Q44 -2 0 24Q-44 -2 -96 26Z", solid("#fff4dc"))),
  lines(["M56 0q26 -12 44 0M62 12q22 -10 36 0M124 0q24 -12 44 0M126 12q22 -10 40 0"], "#a08c70", 4),
  book(-84, 2, 0, "#a84c3c"),
  book(-74, -38, -4, "#3c7c84"),
  book(-92, -78, 7, "#c89c40"),
];
const crystals = colour => () => [
  blot(0, -40, 280, 170, colour, 0.35),
  rest(170, 44),
  [
    [-84, -30, 92, 30],
    [74, 26, 120, 34],
    [-10, -6, 200, 46],
    [34, 10, 84, 26],
  ].map(([x, lean, high, half]) => [
    shape(
      `M${x - half} 6L${x - half + lean} ${-high * 0.72}L${x + lean} ${-high}L${x + half + lean} ${-high * 0.68}L${x + half} 6Z`,
      solid(colour),
    ),
    shape(`M${x - half} 6L${x - half + lean} ${-high * 0.72}L${x + lean} ${-high}L${x - half * 0.1} 6Z`, {
      fill: "#ffffff",
      alpha: 0.45,
    }),
  ]),
];
const BONE = solid("#f0e4c8");
const bone = (x, y, turn) =>
  placed(
    x,
    y,
    shape("M-60 -9H60Q66 -30 80 -22Q94 -10 82 0Q94 10 80 22Q66 30 60 9H-60Q-66 30 -80 22Q-94 10 -82 0Q-94 -10 -80 -22Q-66 -30 -60 -9Z", BONE),
    1,
    turn,
  );
const remains = () => [
  rest(190, 50),
  bone(96, -6, 14),
  bone(70, 10, -20),
  placed(-66, -10, [
    shape("M-58 -44Q-54 -106 4 -106Q62 -102 60 -42Q58 -20 36 -12V20H-32V-10Q-56 -18 -58 -44Z", BONE),
    oval(-20, -44, 17, 20, "#4c3c34"),
    oval(28, -44, 17, 20, "#4c3c34"),
    shape("M4 -26L-6 -8H14Z", "#4c3c34"),
    lines(["M-14 2V18M4 2V18M20 2V18"], "#8c7c64", 5),
  ]),
];
const crates = colour => () => [
  rest(220, 54),
  box(-150, -150, 170, 156, 6, solid(colour)),
  box(-132, -132, 134, 120, 2, { fill: darker(colour, 0.3), edge: darker(colour, 0.5), thick: 4 }),
  lines(["M-124 -20L-8 -124"], lighter(colour, 0.2), 22),
  shape("M40 6Q10 -60 66 -104L54 -130Q88 -144 118 -130L106 -104Q166 -60 138 6Z", solid("#d8bc88")),
  lines(["M62 -104H110"], "#8c5c34", 10),
];
const tapers = () => [
  blot(0, -70, 300, 220, "#ffc45a", 0.35),
  oval(0, 0, 130, 34, { fill: "#fff0cc", alpha: 0.7 }),
  [
    [-64, 84],
    [60, 62],
    [0, 136],
  ].map(([x, high]) => [
    box(x - 24, -high, 48, high + 6, 12, solid("#f8e8c0")),
    oval(x, -high - 26, 11, 25, { fill: "#fffbe0", edge: "#ffb03c", thick: 7 }),
  ]),
];
// A shield and a broken spear that nobody has taken away
const arms = () => [
  rest(220, 56),
  placed(60, -8, [box(-170, -8, 250, 16, 6, solid("#a8784c")), shape("M76 -24L150 0L76 24Z", solid("#c8d4dc"))], 1, -16),
  placed(-60, -14, [
    disc(0, 0, 84, solid("#b04838")),
    disc(0, 0, 56, { edge: "#f0c870", thick: 10 }),
    disc(0, 0, 22, solid("#f0c870")),
  ], [1, 0.62]),
];

// A cloud's shade
const shade = (x, y, size) =>
  placed(
    x,
    y,
    [
      [-210, 20, 330, 110],
      [120, -30, 380, 130],
      [330, 50, 260, 84],
    ].map(([left, top, wide, high]) => blot(left, top, wide, high, "#0c2440", 0.15)),
    size,
  );

// Where they lie: across, down, and how large
const PLACES = [
  [290, 860, 0.36],
  [1680, 990, 0.42],
  [230, 1260, 0.5],
  [1740, 1500, 0.56],
  [180, 1850, 0.64],
  [1770, 2150, 0.7],
  [160, 2540, 0.78],
  [1780, 2860, 0.86],
];
const strewn = (...things) =>
  PLACES.map(([x, y, size], i) => placed(x, y, things[i % things.length](70 + i), i % 2 ? [-size, size] : size));
const lying = (...things) => [shade(1300, 980, 0.9), shade(480, 1960, 1.3), shade(1500, 2640, 1.6), strewn(...things)];

module.exports = {
  lying,
  strewn,
  flowers,
  stones,
  log,
  worn,
  drift,
  books,
  crystals,
  remains,
  crates,
  tapers,
  arms,
};
