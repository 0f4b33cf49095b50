// Where the market's screens take place: the legion's stockade, the auction hall, the arena.
const { down, across, round, darker, lighter, box, disc, oval, line, ray, shape, placed, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const WIDTH = 1944, INK = "#2a1608";
const inked = (fill, thick = 7) => ({ fill, edge: INK, thick, ends: true });
let seed = 7;
const roll = () => ((seed = (seed * 16807) % 2147483647) / 2147483647);

// --- The stockade behind a legion's base: sharpened posts on a bow, highest in the middle ---

const BOW = 190;
const bow = x => 400 - BOW * (1 - ((x - 972) / 972) ** 2);
const post = x => placed(x, bow(x), shape("M-23 0V-160L0 -196L23 -160V0Z", inked(across("#b98250", "#96653a", "#6d4526"), 5)));
const rail = (rise, fill) => {
  const way = `M-20 ${bow(-20) - rise}Q972 ${bow(972) * 2 - bow(-20) - rise} 1964 ${bow(1964) - rise}`;
  return [shape(way, { edge: INK, thick: 32, ends: true }), shape(way, { edge: fill, thick: 22, ends: true })];
};
const stockade = [
  shape(`M0 ${bow(0)}Q972 ${2 * bow(972) - bow(0)} 1944 ${bow(1944)}V520H0Z`, down(["#3a2a10", 0, 0.4], ["#3a2a10", 100, 0])),
  Array.from({ length: 44 }, (_, i) => post(4 + i * 45)),
  rail(112, "#8a5c34"), rail(30, "#7a4f2c"),
];

// Around the feet of a building that is meant.
const ring = oval(230, 60, 218, 50, { edge: "#ffd24a", thick: 14, alpha: 0.9 });

// Enough of it is there.
const enough = [disc(42, 42, 38, inked(down("#7ab85a", "#3f7a2c"), 5)), shape("M22 44L37 59L63 27", { edge: "#fff6dc", thick: 11, ends: true })];

// --- The auction hall: panels and curtains; whoever sells stands between the hall and the desk ---

const HALL = 840;
const panel = x => [
  box(x, 330, 240, 260, 6, { fill: down("#a97c50", "#8f6540"), edge: darker("#8f6540", 0.4), thick: 5 }),
  box(x + 24, 354, 192, 212, 4, { edge: darker("#8f6540", 0.25), thick: 5 }),
];
const lantern = x => [
  line(x, 0, x, 44, INK, 7),
  disc(x, 92, 190, round(["#ffd98a", 0, 0.75], ["#ffd98a", 50, 0.25], ["#ffd98a", 100, 0])),
  shape(`M${x - 42} 62L${x} 34L${x + 42} 62Z`, inked("#5a4632", 6)),
  shape(`M${x - 34} 62H${x + 34}L${x + 26} 132H${x - 26}Z`, inked(down("#fff0b0", "#ffc04a"), 6)),
];
const FOLDS = ["#a8261c", "#c23a2c", "#8a1d16", "#b32f23", "#951f18"];
const drape = [
  FOLDS.map((colour, i) => {
    const left = i * 96, right = left + 96, waist = 60 + i * 44;
    return shape(
      `M${left} 0H${right}Q${right - 10} 330 ${waist + 44} 470Q${waist + 80} 650 ${waist + 40 + i * 8} 840H${waist - 60 + i * 8}Q${waist + 20} 650 ${waist} 470Q${left - 6} 330 ${left} 0Z`,
      inked(down(lighter(colour, 0.08), darker(colour, 0.2)), 6));
  }),
  shape("M-10 430Q160 520 330 430V486Q160 576 -10 486Z", inked(down("#f6cf6a", "#c98a2c"), 6)),
];
const hall = [
  box(0, 0, WIDTH, HALL, 0, down("#c9a070", ["#b98c5c", 60], "#a5794c")),
  Array.from({ length: 9 }, (_, i) => line(i * 243, 0, i * 243, 320, "#8f6540", 4, { alpha: 0.5 })),
  box(0, 306, WIDTH, 26, 0, inked("#8a6038", 5)),
  Array.from({ length: 8 }, (_, i) => panel(2 + i * 243)),
  box(0, 600, WIDTH, 240, 0, down("#8a6440", "#6b4a2c")),
  Array.from({ length: 17 }, (_, i) => line(972 + (i - 8) * 150, 600, 972 + (i - 8) * 330, HALL, "#4f341d", 5, { alpha: 0.55 })),
  lantern(560), lantern(1384),
];
const auction = [hall, drape, placed(WIDTH, 0, drape, [-1, 1])];
// One stands nearer: where few lots are left to look at.
const NEAR = 2.6;
const auctionNear = [
  placed(WIDTH / 2 * (1 - NEAR), 0, hall, NEAR), placed(0, 0, drape, [1.3, NEAR]), placed(WIDTH, 0, drape, [-1.3, NEAR]),
];
const gavel = (x, y, turn, size) => placed(x, y, [
  box(-14, 0, 28, 190, 10, inked(across("#f0d29a", "#c49a5c"), 6)),
  box(-86, -66, 172, 88, 14, inked(down("#f6dcaa", "#cfa468"), 7)),
  [-58, 42].map(at => box(at, -66, 16, 88, 0, "#a87c46")),
], size, turn);
const desk = [
  oval(450, 330, 440, 26, { fill: "#1d1208", alpha: 0.35 }),
  box(50, 60, 800, 270, 10, inked(down("#a36a3c", "#6f4423"), 8)),
  box(110, 100, 300, 190, 8, { edge: "#52301a", thick: 6 }), box(490, 100, 300, 190, 8, { edge: "#52301a", thick: 6 }),
  box(10, 20, 880, 54, 12, inked(down("#c98c54", "#96602f"), 8)),
];
const block = [oval(110, 250, 100, 26, inked("#7a4a26", 6)), oval(110, 236, 100, 24, inked("#a87040", 6)), gavel(62, 172, 282, 0.8)];

// --- The arena: an awning over the stands, and the sand before them ---

const ARENA = 2170, SAND = 860;
const stripes = Array.from({ length: 9 }, (_, i) => {
  const left = i * 216, right = left + 216, hem = x => 190 + 96 * Math.sin((x / WIDTH) * Math.PI * 3 + 1.4);
  return shape(`M${left} 0H${right}V${hem(right)}Q${left + 108} ${hem(left + 108) + 8} ${left} ${hem(left)}Z`,
    { fill: i % 2 ? down("#e07a68", "#c8503c") : down("#efe6cc", "#d8c9a0") });
});
const hem = shape("M0 284" + Array.from({ length: 36 }, (_, i) => {
  const x = (i + 1) * 54;
  return `L${x} ${Math.round(190 + 96 * Math.sin((x / WIDTH) * Math.PI * 3 + 1.4))}`;
}).join(""), { edge: INK, thick: 9, ends: true });

const SKINS = ["#e9b98a", "#8ab86a", "#7a9ad0", "#c98a5c", "#a7c4b0", "#d8a070", "#6a8f5a", "#b0a0c8"];
const HAIRS = ["#5a3a1c", "#c9a04a", "#2f2a2a", "#8a3a1c", "#9aa0a8"];
const CLOTHS = ["#a8463c", "#3a6a8a", "#6a8a3c", "#8a5a9a", "#c98a2c", "#4a7a72"];
const any = list => list[Math.floor(roll() * list.length)];
const watcher = (x, y) => {
  const hair = any(HAIRS);
  return [
    shape(`M${x - 34} ${y + 66}Q${x - 32} ${y + 20} ${x} ${y + 20}Q${x + 32} ${y + 20} ${x + 34} ${y + 66}Z`, inked(any(CLOTHS), 4)),
    disc(x, y, 25, inked(any(SKINS), 4)),
    shape(`M${x - 26} ${y + 2}A26 26 0 0 1 ${x + 26} ${y + 2}Q${x} ${y - 16} ${x - 26} ${y + 2}Z`, inked(hair, 4)),
  ];
};
const pole = (x, y, colour) => [line(x, y, x, y - 120, INK, 7), shape(`M${x} ${y - 120}l74 20l-74 24Z`, inked(colour, 5))];
const tier = (y, colour) => {
  const rise = x => y + 46 * (1 - ((x - 972) / 972) ** 2);  // the rows hang towards the middle
  return [
    Array.from({ length: 27 }, (_, i) => watcher(22 + i * 74 + roll() * 16, rise(22 + i * 74) - 52)),
    shape(`M0 ${y}Q972 ${y + 92} 1944 ${y}V${y + 200}H0Z`, inked(down(lighter(colour, 0.12), darker(colour, 0.12)), 7)),
  ];
};
const arena = [
  box(0, 0, WIDTH, 420, 0, down("#6fb8d8", "#a8dcee")),
  pole(590, 380, "#8a5a2c"), pole(1560, 372, "#a8463c"),
  tier(364, "#b07f50"), pole(260, 520, "#a8463c"), pole(1700, 520, "#6f8f4a"),
  tier(470, "#a5744a"), pole(960, 640, "#c9a04a"), pole(1390, 620, "#3a7a8a"),
  tier(580, "#96653f"),
  stripes, hem,
  box(0, 700, WIDTH, 160, 0, inked(down("#6f4526", "#4a2c16"), 8)),
  box(0, SAND, WIDTH, ARENA - SAND, 0, down("#d9ac6a", ["#e9c488", 45], "#c99a5c")),
  box(0, SAND, WIDTH, 90, 0, down(["#4a2c10", 0, 0.45], ["#4a2c10", 100, 0])),
  oval(972, 1530, 880, 520, { edge: "#fff0cc", thick: 12, alpha: 0.6 }),
  line(0, 1530, WIDTH, 1530, "#fff0cc", 9, { alpha: 0.5 }),
  Array.from({ length: 46 }, () => oval(roll() * WIDTH, SAND + 110 + roll() * 1160, 14 + roll() * 26, 6 + roll() * 5, { fill: "#a87840", alpha: 0.4 })),
];
const duel = [disc(104, 104, 98, inked(down("#ffe08a", "#c98a2c"), 8)), disc(104, 104, 78, inked(down("#8a2a1c", "#5d1a12"), 6)),
  sign("crossed-swords", 46, 46, 116, { fill: "#ffe9a8" })];
// A free place on the sand.
const free = [oval(150, 262, 132, 28, { edge: "#fff6dc", thick: 8, dash: "26 18" }),
  disc(150, 140, 92, { fill: "#fff6dc", alpha: 0.4 }), disc(150, 140, 92, { edge: "#8a5c34", thick: 8, dash: "30 18" }),
  shape("M150 92V188M102 140H198", { edge: "#6b452a", thick: 22, ends: true })];
const laurels = [sign("laurels-trophy", 0, 0, 420, { fill: "#b8935a", alpha: 0.22 })];

module.exports = {
  pictures: [
    picture("stockade", WIDTH, 520, stockade),
    picture("ring", 460, 120, ring),
    picture("enough", 84, 84, enough),
    picture("magic_light", 1204, 780, ray([602, 0, 250], [602, 780, 602], ["#fff2b8", 0, 0], ["#fff2b8", 100, 0.85])),
    picture("auction", WIDTH, HALL, auction),
    picture("auction_near", WIDTH, HALL * NEAR, auctionNear),
    picture("desk", 900, 360, desk),
    picture("gavel", 220, 280, block),
    picture("hammer", 160, 200, gavel(96, 74, 32, 0.62)),
    picture("arena", WIDTH, ARENA, arena),
    picture("duel", 208, 208, duel),
    picture("place", 300, 300, free),
    picture("laurels", 420, 420, laurels),
  ],
};
