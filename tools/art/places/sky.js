// The sky stands still. Clouds, mist and what falls are pictures of their own that close on themselves.
const { box, disc, shape, down, round, placed, picture } = require("../svg.js");
const { WIDTH, chance, spread, around, layer } = require("./land.js");
const { points, ring, way } = require("./plants.js");
const { blot } = require("./build.js");

const HIGH = 1240;

// colours: from the top to the horizon at 800. light: [x, y, radius, colour, how far it shines]
function sky(name, colours, light, more = []) {
  const stops = colours.map((colour, i) => [colour, (64 * i) / (colours.length - 1)]);
  const sun =
    light &&
    (([x, y, radius, colour, reach]) => [
      disc(x, y, reach, round([colour, 0, 0.85], [colour, 35, 0.4], [colour, 100, 0])),
      disc(x, y, radius, { fill: colour, alpha: 0.95 }),
    ])(light);
  return layer(`sky/${name}`, 0, HIGH, [
    box(0, 0, WIDTH, HIGH, 0, down(...stops, [colours.at(-1), 100])),
    sun || "",
    more,
  ]);
}

const stars = (seed, count, low) => {
  const next = chance(seed);
  return Array.from({ length: count }, () =>
    disc(next() * WIDTH, next() * low, 2 + next() * 4, { fill: "#fffbe8", alpha: 0.4 + next() * 0.6 }),
  );
};

const strips = (colour, alpha) =>
  points("160,330,620 980,290,560 1300,440,600 30,500,480 820,560,420").map(([x, y, wide]) =>
    shape(
      `M${x} ${y}Q${x + wide / 4} ${y - 18} ${x + wide / 2} ${y - 6}T${x + wide} ${y}` +
        `Q${x + wide * 0.6} ${y + 13} ${x + wide * 0.4} ${y + 9}T${x} ${y}Z`,
      { fill: colour, alpha },
    ),
  );

// One sheet of cloud over another, round below
const ceiling = (y, size, count, colour, alpha) =>
  shape(
    `M0 0H${WIDTH}V${y}H0Z` +
      spread(count, count)
        .flatMap(([x, share]) => around(x, 400, at => ring(at, y, size * (1 + share * 0.6), 34 + share * 46)))
        .join(""),
    { fill: colour, alpha },
  );

const heavy = (colour, alpha) => [
  ceiling(380, 200, 9, colour, alpha * 0.6),
  ceiling(290, 230, 7, colour, alpha * 0.8),
  ceiling(200, 260, 6, colour, alpha),
];

const birds = points("1240,380,1 1310,410,0.8 1180,420,0.7").map(([x, y, size]) =>
  placed(x, y, shape("M-28 -8Q-12 -20 0 0Q12 -20 28 -8", { edge: "#4a3040", thick: 5, alpha: 0.7, ends: true }), size),
);

const crescent = (x, y, r) =>
  shape(`M${x} ${y - r}a${r} ${r} 0 1 0 ${r} ${r}a${r * 0.8} ${r * 0.8} 0 0 1 ${-r} ${-r}Z`, "#fff6d0");

const aurora = ["#7af0b8", "#8ad0f8", "#b89af0"].map((colour, i) =>
  shape(
    `M${-40} ${330 + i * 60}Q400 ${170 + i * 70} 860 ${320 + i * 50}T1984 ${250 + i * 60}V${430 + i * 60}` +
      `Q1400 ${500 + i * 50} 900 ${470 + i * 50}T-40 ${520 + i * 50}Z`,
    down([colour, 0, 0], [colour, 45, 0.5], [colour, 100, 0]),
  ),
);

const skies = [
  sky("morning", ["#5f9fbd", "#a3cdd2", "#f3e6c2", "#fbdfae"], [1180, 540, 68, "#fff6cf", 560]),
  sky("day", ["#3f8fc4", "#86bfdc", "#d6eaf0"], [1500, 330, 70, "#fffbe0", 420]),
  sky("noon", ["#5aa4cc", "#b4dcea", "#f4f6ee"], [972, 300, 82, "#fffdf0", 700]),
  sky(
    "evening",
    ["#43618f", "#8a84a6", "#e79a7a", "#ffcf86"],
    [820, 438, 118, "#fff0b0", 860],
    [strips("#fff0d2", 0.45), birds],
  ),
  sky("dusk", ["#1f2a52", "#4a4a80", "#a8709a", "#f0a888"], null, [
    stars(4, 40, 460),
    crescent(1420, 360, 62),
    strips("#e8a0b0", 0.25),
  ]),
  sky("night", ["#0f1a3a", "#1f3464", "#4a6a98"], [1380, 350, 76, "#f4f6e4", 400], stars(5, 90, 700)),
  sky("aurora", ["#0e1838", "#1c3a66", "#5a8ab0", "#b4d4e4"], null, [stars(6, 70, 600), aurora]),
  sky("overcast", ["#7f939c", "#a8b6ba", "#d4dad6"], null, heavy("#dde4e4", 0.35)),
  sky("rain", ["#4a606a", "#748a90", "#aebeb8"], null, heavy("#38484f", 0.35)),
  sky("mist", ["#c4ccc8", "#dcdfd6", "#f0ede0"], [1200, 420, 64, "#fffcee", 420]),
  sky("paper", ["#e4eaec", "#f4f6f4", "#ffffff"], null),
  sky("empty", ["#4f9ec8", "#6fb2d2", "#9accdf"], null),
  sky("dust", ["#c48a5a", "#e4b27a", "#f6dba4"], [1240, 380, 80, "#fff4d0", 500], strips("#f8e0b0", 0.4)),
  sky("smoke", ["#2c2428", "#5a4046", "#a8603c", "#f09a4c"], null, heavy("#1c161a", 0.4)),
  sky(
    "cave",
    ["#120e22", "#241c40", "#3c3460"],
    null,
    spread(22, 26).map(([x, share]) =>
      shape(
        way([
          [x - 44, 0],
          [x - 6, 330 + share * 190],
          [x + 40, 0],
        ]),
        down("#0c0a18", "#2c2448"),
      ),
    ),
  ),
  sky("rose", ["#7a9ccc", "#c4b4d8", "#f8c8c4", "#ffe6c0"], [1300, 420, 84, "#fff6dc", 620], strips("#ffffff", 0.6)),
  sky("ice", ["#6a9cc0", "#a8cce0", "#e4f0f4"], [1440, 380, 60, "#ffffff", 460], strips("#ffffff", 0.5)),
];

const cloud = (x, y, size, alpha) =>
  around(x, 220 * size, at =>
    placed(
      at,
      y,
      shape("M-210 0Q-220 -44 -150 -46Q-130 -104 -50 -92Q0 -140 70 -98Q130 -112 146 -56Q214 -52 210 0Z", {
        fill: "#ffffff",
        alpha,
      }),
      size,
    ),
  );

const clouds = layer("weather/clouds", 0, 400, [
  cloud(310, 340, 0.9, 0.75),
  cloud(840, 300, 0.55, 0.55),
  cloud(1320, 180, 0.7, 0.5),
  cloud(1850, 330, 0.65, 0.6),
  cloud(620, 130, 0.5, 0.4),
]);

// Between two layers of land: nothing above, the horizon's colour below
const haze = layer("weather/haze", 0, 360, box(0, 0, WIDTH, 360, 0, down(["#ffffff", 0, 0], ["#ffffff", 100, 1])));

const mist = layer(
  "weather/mist",
  0,
  260,
  spread(61, 8).map(([x, share]) =>
    around(x, 520, at => blot(at, 90 + share * 80, 420 + share * 90, 60 + share * 24, "#ffffff", 0.7)),
  ),
);

// What falls: a picture of 972 × 972 that closes on itself on all sides
const SIDE = 972;

function falling(name, seed, count, draw, look) {
  const next = chance(seed),
    ways = [];
  for (let i = 0; i < count; i++) {
    const x = next() * SIDE,
      y = next() * SIDE,
      share = next();
    for (const dx of [-SIDE, 0, SIDE])
      for (const dy of [-SIDE, 0, SIDE])
        if (x + dx > -70 && x + dx < SIDE + 70 && y + dy > -70 && y + dy < SIDE + 70)
          ways.push(draw(Math.round(x + dx), Math.round(y + dy), share));
  }
  return picture(`weather/${name}`, SIDE, SIDE, shape(ways.join(""), look));
}

const flake = (x, y, share) => ring(x, y, 3 + share * 6);

const fall = [
  falling("rain", 71, 60, (x, y, share) => `M${x} ${y}l${-8} ${Math.round(36 + share * 30)}`, {
    edge: "#e4f2f8",
    thick: 4,
    alpha: 0.5,
    ends: true,
  }),
  falling("snow", 72, 50, flake, { fill: "#ffffff", alpha: 0.85 }),
  falling(
    "ash",
    73,
    44,
    (x, y, share) =>
      way([
        [x - 5 - share * 4, y],
        [x, y - 4],
        [x + 6 + share * 4, y + 2],
        [x, y + 5],
      ]),
    { fill: "#d8ccc8", alpha: 0.6 },
  ),
  falling("petals", 74, 30, (x, y, share) => `M${x} ${y}q${Math.round(8 + share * 8)} -12 22 0q-10 12 -22 0Z`, {
    fill: "#ffffff",
    alpha: 0.85,
  }),
  falling("sparks", 75, 34, (x, y, share) => ring(x, y, 3 + share * 4), { fill: "#ffe9a0", alpha: 0.8 }),
  falling("dust", 76, 26, (x, y, share) => `M${x} ${y}h${Math.round(30 + share * 40)}`, {
    edge: "#fff0d0",
    thick: 4,
    alpha: 0.45,
    ends: true,
  }),
];

module.exports = { pictures: [...skies, clouds, haze, mist, ...fall] };
