// What a battle's ground shows behind the enemy, against the light.
const { disc, box, oval, shape, line, down, placed } = require("../../svg.js");
const { WIDTH, ridge, along, spread } = require("../land.js");
const { points, way, ring, leaf } = require("../plants.js");
const { glow, lines } = require("../build.js");
const { END, fading, across } = require("./common.js");

// Land or trees against the light behind the enemy
const silhouette = (height, colour, isSoft = true) =>
  shape(`${along(height, isSoft ? 54 : 18, isSoft)}V${END}H-60Z`, fading(colour));

// Where things that grow meet the ground
const mound = (seed, colour) =>
  shape(`${along(ridge(seed, 610, 20, 5))}V1100H-60Z`, down([colour, 0, 1], [colour, 30, 0.8], [colour, 100, 0]));

const growing = (kind, seed, count, y, high, colour) =>
  shape(
    spread(seed, count)
      .map(([x, share]) => kind(x, y + share * 30, high * (0.7 + share * 0.6)))
      .join(""),
    { fill: colour, alpha: 0.9 },
  );

const lancet = (x, wide, top) =>
  `M${x - wide / 2} 640V${top + wide * 0.9}Q${x - wide / 2} ${top + wide * 0.28} ${x} ${top}` +
  `Q${x + wide / 2} ${top + wide * 0.28} ${x + wide / 2} ${top + wide * 0.9}V640Z`;

const windows = (glass, frame) =>
  points("972,300,70 612,230,130 1332,230,130 252,190,190 1692,190,190").map(([x, wide, top]) => [
    shape(lancet(x, wide + 34, top - 24), fading(frame)),
    shape(lancet(x, wide, top), fading(glass, 0.9)),
    shape(`M${x - 4} ${top}h8V560h-8ZM${x - wide / 2} ${top + wide * 0.9}h${wide}v8h${-wide}Z`, fading(frame)),
  ]);

// A low sun behind thin clouds
const sun = (x, y, colour) => [
  glow(x, y, 520, colour, 0.9),
  disc(x, y, 78, { fill: "#fffdf0", alpha: 0.95 }),
  shape(
    points("300,250,210 760,330,150 1240,230,190 1700,320,230")
      .map(([at, high, wide]) => ring(at, high, wide, 20) + ring(at + wide * 0.3, high - 22, wide * 0.55, 22))
      .join(""),
    { fill: "#ffffff", alpha: 0.5 },
  ),
];

// Light that falls in over the field, from places as [x, half its width], and leans aside by so much. Its sheets end one
// after the other: no edge is seen.
const shafts = (places, colour, lean = 0) =>
  points(places).map(([x, half]) =>
    [1, 0.82, 0.64, 0.46].map((wide, i) => {
      const foot = 1700 + i * 160,
        top = half * wide,
        low = top * (1 + foot / 1200);
      return shape(
        `M${Math.round(x - top)} 200H${Math.round(x + top)}L${Math.round(x + lean + low)} ${foot}H${Math.round(x + lean - low)}Z`,
        down([colour, 0, 0], [colour, 20, 0.11], [colour, 60, 0.07], [colour, 100, 0]),
      );
    }),
  );

const pillars = (count, colour, wide = 90) =>
  across(count, x => box(x - wide / 2, 60, wide, END - 60, 6, fading(colour)));

const arches = (count, colour, inside) =>
  across(count, x => [
    shape(`M${x - 130} 640V300a130 150 0 0 1 260 0V640Z`, fading(colour)),
    shape(`M${x - 94} 640V310a94 114 0 0 1 188 0V640Z`, fading(inside)),
  ]);

const hanging = colour =>
  shape(
    across(17, (x, i) =>
      way([
        [x - 60, 0],
        [x, 190 + ((i * 67) % 210)],
        [x + 56, 0],
      ]),
    ).join(""),
    colour,
  );

const houses = shape(
  across(9, (x, i) => `M${x - 92} 640V${330 - ((i * 53) % 90)}l92 -100l92 100V640Z`).join(""),
  fading("#1e2a3a"),
);

const lights = across(9, (x, i) =>
  [-40, 40].map(dx => box(x + dx - 14, 380 + (i % 3) * 26, 28, 40, 3, { fill: "#ffd98a", alpha: 0.75 })),
);

const shelvesOf = across(7, (x, i) => [
  box(x - 120, 110, 240, 560, 4, fading("#2a2018")),
  [0, 1, 2].map(row =>
    [0, 1, 2, 3, 4, 5].map(k =>
      box(x - 104 + k * 35, 180 + row * 120 + ((k * 3 + i) % 3) * 8, 28, 86, 2, {
        fill: ["#7a4a3a", "#4a5a5a", "#7a6a3a"][(k + i + row) % 3],
        alpha: 0.7 - row * 0.2,
      }),
    ),
  ),
]);

const doors = across(5, (x, i) => [
  glow(x, 420, 210, "#ff7a2a", 0.6),
  shape(`M${x - 100} 560V330a100 100 0 0 1 200 0V560Z`, {
    fill: down("#ffc850", ["#e8561e", 60], ["#5a1a10", 100, 0.4]),
    edge: "#1c1214",
    thick: 18,
  }),
  lines(
    [-50, 0, 50].map(dx => `M${x + dx} 250V540`),
    "#1c1214",
    12,
  ),
]);

const cells = Array.from({ length: 3 }, (_, row) =>
  across(10, x => {
    const at = x + (row % 2 ? 97 : 0),
      y = 170 + row * 150;
    return shape(
      way([0, 1, 2, 3, 4, 5].map(k => [at + Math.sin((k * Math.PI) / 3) * 92, y + Math.cos((k * Math.PI) / 3) * 92])),
      { fill: row === 2 ? "#3a1c44" : "#55265c", edge: "#8a4a8a", thick: 9, alpha: 0.8 - row * 0.22 },
    );
  }),
);

// Who looks on: shoulders and heads of all peoples, some with horns, ears, hats, or their arms in the air
const SKINS = ["#a8b878", "#d8a880", "#8c9cc0", "#b88468", "#98a4a0"];
const COATS = ["#8c4438", "#4c6478", "#a8783c", "#5c6c48", "#74506c"];
const onlooker = (x, y, i) => {
  const skin = SKINS[(i * 3) % 5],
    edge = { edge: "#2a1c1c", thick: 5 };
  return [
    i % 4 === 1 ? lines([`M${x - 30} ${y + 50}L${x - 46} ${y - 34}M${x + 30} ${y + 50}L${x + 44} ${y - 40}`], skin, 15) : "",
    shape(`M${x - 46} ${y + 84}Q${x - 46} ${y + 30} ${x} ${y + 28}Q${x + 46} ${y + 30} ${x + 46} ${y + 84}Z`, {
      fill: COATS[(i * 2 + (i >> 2)) % 5],
      ...edge,
    }),
    i % 5 === 0 ? placed(x, y, shape("M-22 -10L-44 -44L-6 -24ZM22 -10L44 -44L6 -24Z", { fill: "#f0e0b8", ...edge })) : "",
    i % 5 === 2 ? placed(x, y, shape("M-20 -4L-56 -22L-22 14ZM20 -4L56 -22L22 14Z", { fill: skin, ...edge })) : "",
    oval(x, y, 27, 31, { fill: skin, ...edge }),
    i % 5 === 3 ? placed(x, y, shape("M-36 -10H36L16 -20L0 -58L-16 -20Z", { fill: "#c8a04c", ...edge })) : "",
    i % 5 === 4 ? placed(x, y, shape("M-28 -2Q-26 -42 0 -40Q26 -42 28 -2Q0 -22 -28 -2Z", { fill: "#5c3428", ...edge })) : "",
    oval(x - 10, y, 4, 5, "#2a1c1c"),
    oval(x + 10, y, 4, 5, "#2a1c1c"),
    i % 3 ? oval(x, y + 14, 7, i % 2 ? 7 : 3, "#4c1c1c") : "",
  ];
};
const stands = [0, 1, 2].map(row => [
  box(0, 150 + row * 126, WIDTH, 140, 0, ["#5c4438", "#6c5040", "#7c5c48"][row]),
  across(17, (x, i) => onlooker(Math.round(x + (row % 2 ? 50 : -6) + ((i * 29) % 17)), 196 + row * 126 + ((i * 7) % 16), i * 2 + row * 5)),
  box(0, 262 + row * 126, WIDTH, 30, 0, down("#c89868", "#7c5238")),
  box(0, 262 + row * 126, WIDTH, 6, 0, { fill: "#ffe0b0", alpha: 0.5 }),
]);

const flags = across(6, (x, i) =>
  shape(`M${x - 50} 90H${x + 50}V330L${x} 290L${x - 50} 330Z`, { fill: i % 2 ? "#8a342c" : "#a87a34", alpha: 0.9 }),
);

const timber = [across(6, x => box(x - 24, 40, 48, 620, 4, fading("#4a3422"))), box(0, 170, WIDTH, 50, 0, "#4a3422")];

// Ribs of a ship or of a beast, one behind the other
const ribs = colour =>
  points("960,96 690,70 470,50 310,36").map(([wide, thick], i) =>
    shape(
      `M${972 - wide * 0.8} 690C${972 - wide * 1.25} 420 ${972 - wide} ${60 + i * 40} 972 ${50 + i * 46}` +
        `C${972 + wide} ${60 + i * 40} ${972 + wide * 1.25} 420 ${972 + wide * 0.8} 690`,
      { edge: fading(colour), thick, alpha: 1 - i * 0.16 },
    ),
  );

// Behind them a ship's planks, and its hatch, through which light falls
const hull = [
  lines(
    [210, 290, 370, 450, 530].map(y => `M0 ${y}Q972 ${y + 60} ${WIDTH} ${y}`),
    "#2c1e14",
    8,
    0.4,
  ),
  box(832, 130, 280, 130, 8, { fill: "#dff0e4", edge: "#2c1e14", thick: 16 }),
  lines(["M925 130V260M1018 130V260"], "#2c1e14", 10),
];

// Beds behind their curtains
const curtains = across(6, (x, i) => [
  shape(
    `M${x - 140} 170H${x + 140}V590${[1, 0, -1, -2].map(k => `Q${x + k * 70 + 35} 630 ${x + k * 70} 590`).join("")}Z`,
    fading(i % 2 ? "#e4efe6" : "#c6dcd4"),
  ),
  lines(
    [-70, 0, 70].map(dx => `M${x + dx} 180V560`),
    "#5c7c78",
    8,
    0.35,
  ),
  line(x - 162, 166, x + 162, 166, "#4c6664", 14),
]);

const icicles = shape(
  across(27, (x, i) =>
    way([
      [x - 34, 100],
      [x, 200 + ((i * 83) % 190)],
      [x + 34, 100],
    ]),
  ).join(""),
  { fill: down("#f4fcff", "#9cd0ee"), alpha: 0.9 },
);

// Heads and horns of what was hunted, each on its shield
const trophies = across(5, (x, i) => [
  shape(`M${x - 74} 250H${x + 74}V370Q${x + 60} 450 ${x} 480Q${x - 60} 450 ${x - 74} 370Z`, {
    fill: "#8a5a34",
    edge: "#2c1a10",
    thick: 10,
  }),
  lines(
    [-1, 1].map(side =>
      i % 2
        ? `M${x + side * 20} 320Q${x + side * 120} 310 ${x + side * 110} 200`
        : `M${x + side * 16} 320Q${x + side * 50} 240 ${x + side * 120} 170M${x + side * 52} 252L${x + side * 44} 180` +
          `M${x + side * 84} 208L${x + side * 130} 226`,
    ),
    "#f0e2bc",
    20,
  ),
  shape(`M${x - 40} 310Q${x} 280 ${x + 40} 310L${x + 20} 420Q${x} 440 ${x - 20} 420Z`, {
    fill: "#f0e2bc",
    edge: "#2c1a10",
    thick: 6,
  }),
]);

// A house of bamboo: canes of all sizes, tied to beams, round windows with the hills behind, lanterns and leaves
const canes = (count, wide, shift, tone) =>
  across(count, (x, i) => {
    const half = wide * (0.36 + ((i * 37) % 10) / 40),
      left = x + shift + ((i * 53) % 40) - 20;
    return [
      box(left - half, 40, 2 * half, END - 40, 10, fading(i % 3 ? tone : "#a4c070")),
      box(left - half * 0.6, 40, half * 0.4, END - 40, 4, { fill: fading("#f0ffc8"), alpha: 0.4 }),
      lines(
        [0, 1, 2].map(k => `M${Math.round(left - half - 3)} ${170 + k * 170 + ((i * 61) % 130)}h${Math.round(2 * half + 6)}`),
        "#34502c",
        8,
        0.7,
      ),
    ];
  });
const moon = x => [
  disc(x, 390, 176, { fill: down("#fff4cc", "#bfe0c8"), edge: "#6c4c2c", thick: 30 }),
  shape(`M${x - 158} 436Q${x - 90} 330 ${x - 20} 400Q${x + 50} 300 ${x + 160} 430Q${x + 110} 552 ${x} 556Q${x - 110} 552 ${x - 158} 436Z`, "#7cac8c"),
  shape(`M${x - 146} 476Q${x - 50} 420 ${x + 30} 470Q${x + 90} 440 ${x + 150} 468Q${x + 100} 552 ${x} 556Q${x - 100} 552 ${x - 146} 476Z`, "#4c7c5c"),
  disc(x, 390, 176, { edge: "#c8985c", thick: 12 }),
  lines([`M${x} 222V558M${x - 168} 390H${x + 168}`], "#8c643c", 10),
];
const bamboo = [
  box(0, 40, WIDTH, END - 40, 0, fading("#3c5c38")),
  canes(15, 84, 0, "#6c9850"),
  [330, 1614].map(moon),
  [120, 600].map((y, i) => [
    box(0, y, WIDTH, 44, 18, { fill: down("#d8b070", "#8c6438"), edge: "#4c341c", thick: 7, alpha: 1 - i * 0.25 }),
    lines(
      across(9, x => `M${Math.round(x - 12)} ${y - 8}l24 60M${Math.round(x + 12)} ${y - 8}l-24 60`),
      "#f0dca8",
      9,
      0.8,
    ),
  ]),
  points("640,250 1304,250").map(([x, y]) => [
    line(x, 160, x, y - 56, "#4c341c", 7),
    glow(x, y, 170, "#ffb04a", 0.7),
    oval(x, y, 56, 62, { fill: down("#ff8c4c", "#c83c2c"), edge: "#5c1c14", thick: 7 }),
    box(x - 26, y - 72, 52, 16, 4, "#e8b850"),
    box(x - 26, y + 56, 52, 16, 4, "#e8b850"),
  ]),
  shape(
    points("60,150,1 560,140,-1 1380,150,1 1900,140,-1 980,150,1")
      .flatMap(([x, y, side]) => [100, 130, 160, 195].map(angle => leaf(x, y, 170, 22, side * angle)))
      .join(""),
    { fill: "#8cc05c", edge: "#2c4c24", thick: 5 },
  ),
];

// The inside of a drum: staves, and the cords that hold its skin
const drum = [
  across(15, (x, i) => box(x - 62, 60, 124, END - 60, 6, fading(i % 2 ? "#8a4a30" : "#9c583a"))),
  lines([`M0 150${across(12, x => `L${Math.round(x)} 460L${Math.round(x + 81)} 150`).join("")}`], "#f0d8a8", 16, 0.8),
  box(0, 110, WIDTH, 50, 0, "#5a2c20"),
];

// A hill of wax, and some of the wicks that burn on it
const candles = [
  silhouette(ridge(60, 470, 90, 5, 0.5), "#ecd0a0"),
  across(17, (x, i) => {
    const y = 330 + ((i * 71) % 130);
    return [
      box(x - 17, y, 34, 210, 8, fading("#fff0cc")),
      glow(x, y - 26, 90, "#ffb84a", 0.7),
      oval(x, y - 26, 9, 24, "#fffbe0"),
    ];
  }),
];

module.exports = {
  sun,
  shafts,
  candles,
  ribs,
  hull,
  curtains,
  icicles,
  trophies,
  bamboo,
  drum,
  silhouette,
  mound,
  growing,
  windows,
  pillars,
  arches,
  hanging,
  houses,
  lights,
  shelvesOf,
  doors,
  cells,
  stands,
  flags,
  timber,
};
