// The battle: a unit's card of 336 × 296 and what lies on and around it, projectiles and hits, the legions' means.
// A picture that is larger than the card lies centred on it, unless the README names its place.
const { mix, lighter, darker, down, across, round, box, disc, oval, line, shape, placed, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const WIDE = 336, HIGH = 296, INK = "#1c100a";
const HORN = down("#fff0b8", "#e9a93a", "#a8641c");

// --- The card ---

// The slab has the colour of its side, or of what happens to the unit: dark glass that is lit from its foot.
const slab = (colour, tint) => [
  box(0, 5, WIDE, HIGH, 24, { fill: INK, alpha: 0.5 }),
  box(0, 0, WIDE, HIGH, 24, INK),
  box(4, 4, WIDE - 8, HIGH - 8, 20,
    down(mix(colour, INK, 0.78), [mix(colour, INK, 0.58), 40], [mix(colour, INK, 0.26), 82])),
  placed(WIDE / 2, 226, disc(0, 0, 150, round([tint, 0, 0.7], [tint, 50, 0.3], [tint, 100, 0])), [1.06, 1]),
  box(7, 7, WIDE - 14, HIGH - 14, 17, { edge: down([tint, 0, 0.25], [mix(colour, tint, 0.45), 100, 1]), thick: 6 }),
];
const OWN = "#cdf59a", ENEMY = "#ffa47a";
const GROUNDS = {
  own: ["#5fb848", OWN],
  enemy: ["#d8483a", ENEMY],
  danger: ["#ff2a12", ENEMY],
  casting: ["#ffc23a", "#fff0c0"],
  mutated: ["#f00078", "#ffc8e4"],
  dead: ["#5a5a5a", "#c8c8c8"],
};

// The same on the ground, for a figure without a card: its shadow, and a ring of light
const stand = (colour, tint) => [
  oval(200, 70, 196, 58, { fill: INK, alpha: 0.3 }),
  oval(200, 66, 166, 46, { fill: round([tint, 0, 0.6], [colour, 100, 0.5]), edge: INK, thick: 13 }),
  oval(200, 66, 166, 46, { edge: mix(colour, tint, 0.4), thick: 7 }),
];

// Golden frame with four claws: an elite. They reach 14 beyond the card.
const claw = [
  shape("M-10 54C-14 10 10 -14 54 -10C34 -2 22 4 14 14C4 22 -2 34 -10 54Z",
    { fill: down("#fff0b8", "#d08a26"), edge: "#4a2a0c", thick: 4 }),
  disc(6, 6, 9, { fill: "#e8402a", edge: "#4a2a0c", thick: 3 }),
];
const elite = [
  box(17.5, 17.5, WIDE - 7, HIGH - 7, 20, { edge: "#f2c25a", thick: 7 }),
  [14, WIDE + 14].map((x, i) => [14, HIGH + 14].map((y, j) => placed(x, y, claw, [i ? -1 : 1, j ? -1 : 1]))),
];

const standElite = [
  oval(200, 66, 182, 54, { edge: "#4a2a0c", thick: 14 }),
  oval(200, 66, 182, 54, { edge: "#f2c25a", thick: 8 }),
  [70, 330].map((x, i) => [28, 104].map((y, j) => placed(x, y, claw, [i ? -0.7 : 0.7, j ? -0.7 : 0.7]))),
];

// A boss stands in a crown: its points rise behind him.
const GOLD = across("#b87420", ["#ffe9a0", 35], ["#e9a93a", 65], "#9c5c18");
const point = (angle, high, gem) => {
  const x = 225 - 188 * Math.cos(angle), y = 140 - 56 * Math.sin(angle), lean = (x - 225) * 0.1;
  const wide = 11 + 14 * Math.sin(angle), root = y - 8 + 12 * Math.sin(angle);
  return [
    shape(`M${x - wide} ${root}L${x - wide * 0.7 + lean * 0.5} ${y - high * 0.4}L${x + lean} ${y - high}L${x + wide * 0.7 + lean * 0.5} ${y - high * 0.4}L${x + wide} ${root}Z`,
      { fill: GOLD, edge: "#4a2a0c", thick: 6, ends: true }),
    disc(x + lean, y - high, 9, { fill: gem, edge: "#4a2a0c", thick: 4 }),
  ];
};
const standBoss = [
  [[1.57, 40], [1.05, 46], [2.09, 46], [0.55, 58], [2.59, 58], [0.1, 66], [3.04, 66]].map(([angle, high], i) =>
    point(angle, high, i % 2 ? "#e8402a" : "#5cc8e8")),
  oval(225, 140, 190, 58, { edge: "#4a2a0c", thick: 24 }),
  oval(225, 140, 190, 58, { edge: GOLD, thick: 14 }),
  oval(225, 137, 190, 58, { edge: "#fff3c8", thick: 3, alpha: 0.7 }),
];

// From the upper corners of a boss's card, beside its face: their roots end 46 below the edge.
const horn = [
  shape("M104 166L98 112C112 102 120 84 118 62C118 42 112 22 100 4C146 18 172 54 172 96C172 132 158 156 134 170Z",
    { fill: HORN, edge: "#4a2a0c", thick: 6 }),
  shape("M122 150C140 134 150 108 150 74", { edge: "#7a4a14", thick: 6, ends: true }),
];
const horns = [placed(176, 0, horn), placed(176, 0, horn, [-1, 1])];

// A soft light around the card, 32 wide, white for tinting: many thin layers, as there is no blur.
const halo = Array.from({ length: 10 }, (_, i) => {
  const inset = i * 3.2, look = { fill: "#ffffff", alpha: 0.06 + i * 0.012 };
  return box(inset, inset, WIDE + 64 - 2 * inset, HIGH + 64 - 2 * inset, 52 - 3 * i, look);
});

const chosen = [
  box(10, 10, WIDE + 14, HIGH + 14, 28, { edge: "#3a1a00", thick: 17, alpha: 0.6 }),
  box(10, 10, WIDE + 14, HIGH + 14, 28, { edge: "#fff2c0", thick: 11 }),
];
// Behind the head of whoever has an aura
const nimbus = [
  disc(160, 146, 138, round(["#ffe28a", 0, 0], ["#ffe28a", 72, 0.1], ["#ffe28a", 100, 0.5])),
  disc(160, 146, 138, { edge: "#ffe9a6", thick: 7 }),
];
const aura = [18, 6].map((thick, i) => oval(164, 52, 154, 42, { edge: "#ffe28a", thick, alpha: i ? 1 : 0.3 }));

const state = light => [
  box(0, 0, 50, 50, 10, light),
  box(3, 3, 44, 44, 8, down("#4a3a2c", "#1c140e")),
];
// Stars that go round a head: those behind it are smaller.
const starry = Array.from({ length: 7 }, (_, i) => {
  const angle = 0.35 + i * Math.PI * 2 / 7, size = 34 + 12 * Math.sin(angle);
  const points = star(5, size, size, 0.46, [1]);
  return placed(140 + 116 * Math.cos(angle) - size / 2, 55 + 30 * Math.sin(angle) - size / 2,
    shape(points, { fill: "#ffe14a", edge: "#2a1a00", thick: 5 }));
});
const stunned = [
  oval(140, 55, 116, 30, { edge: "#2a1a00", thick: 10, alpha: 0.5 }),
  oval(140, 55, 116, 30, { edge: "#ffe9a6", thick: 4 }),
  starry,
];

// A small plate with a sign; a number has its place beside the sign where the plate is wide.
const plate = (width, fill, edge, mark) => [box(1.5, 1.5, width - 3, 49, 12, { fill, edge, thick: 3 }), mark];
const exclamation = [shape("M25 9h10l-2 20h-6Z", "#b01e10"), disc(30, 39, 5, "#b01e10")];

const RANKS = ["#3fa03f", "#4a6ae0", "#a43ce0", "#f0641e", "#e02828"];
// The plate of the profession, and a rank's frame around it
const profession = [box(0, 0, 66, 70, 13, INK), box(4, 4, 58, 62, 10, down("#fff6dc", "#ecd6a4"))];
const rank = i => [
  box(4, 4, 58, 62, 10, { edge: RANKS[i], thick: 8 }),
  box(1.5, 1.5, 63, 67, 12, { edge: "#fff3d0", thick: 3 }),
  Array.from({ length: i + 2 }, (_, k) => disc(33 + (k - (i + 1) / 2) * 11, 63, 4, "#ffffff")),
];

// --- The field ---

const place = [
  box(0, 0, 352, 312, 18, { fill: "#ffffff", alpha: 0.07 }),
  box(2, 2, 348, 308, 16, { edge: "#ffffff", thick: 3, alpha: 0.2 }),
];
const corner = "M4 62V16Q4 4 16 4H62";
const formation = [[0, 0, 1, 1], [360, 0, -1, 1], [0, 320, 1, -1], [360, 320, -1, -1]].map(([x, y, a, b]) =>
  placed(x, y, shape(corner, { edge: "#ffffff", thick: 8, ends: true }), [a, b]));

const medal = [
  disc(46, 46, 46, "#2a1810"), disc(46, 46, 41, down("#ffe9a6", "#c98a2b")),
  sign("crossed-swords", 17, 17, 58, "#3a2008"),
];
const spirit = shape("M46 4L88 52L46 100L4 52Z",
  { fill: down("#c8ffff", "#2fa8c8", "#12506e"), edge: "#fff3d0", thick: 6 });

// What a side has done, in its colour: paper on a cloth with swallow tails
const notice = cloth => [
  shape("M8 26H92V140H8L44 83ZM332 26H248V140H332L296 83Z",
    { fill: down(lighter(cloth, 0.25), darker(cloth, 0.25)), edge: INK, thick: 6, ends: true }),
  box(46, 14, 248, 126, 14, { fill: INK, alpha: 0.4 }),
  box(46, 6, 248, 126, 14, { fill: down("#fffbe8", "#f0dcae"), edge: INK, thick: 6 }),
  box(57, 17, 226, 104, 8, { edge: cloth, thick: 7 }),
];

// --- What flies and hits ---

// What is thrown: where no spell does it, blows.js has it, else schools.js.
const STEEL = across("#8c9aac", ["#ffffff", 70], "#dfe8f0");
const burst = [
  disc(110, 110, 108,
    round(...[[0, 0.9], [34, 0.25], [62, 0.1], [80, 0.75], [100, 0]].map(([at, alpha]) => ["#ffffff", at, alpha]))),
  Array.from({ length: 8 }, (_, i) => {
    const turn = i * Math.PI / 4 + 0.3, x = Math.cos(turn), y = Math.sin(turn), far = i % 2 ? 92 : 104;
    return line(110 + x * 50, 110 + y * 50, 110 + x * far, 110 + y * far, "#ffffff", 9, { ends: true });
  }),
];
// What great spells are made of, most of it white for tinting: they stand on the middle of their lower edge.
const SHADE = down("#ffffff", ["#e4e4e4", 55], "#9a9a9a");
const spikes = [[60, 150, 46, -26], [290, 130, 44, 26], [112, 60, 54, -14], [236, 40, 56, 16], [174, 0, 62, 0]].map(([x, top, half, lean]) => [
  shape(`M${x - half} 300L${x + lean} ${top + 8}L${x + half} 300Z`, { fill: SHADE, edge: "#2c4a66", thick: 8, ends: true }),
  shape(`M${x - half * 0.1} 290L${x + lean} ${top + 30}L${x + half * 0.55} 290Z`, { fill: "#ffffff", alpha: 0.65 }),
]);
// They stand at both sides: in the middle they would be hair.
const thorns = [[42, 1, 1.05], [306, -1, 1.05], [92, 1, 0.6], [256, -1, 0.6]].map(([x, side, scale]) => placed(x, 300,
  shape("M-30 0C-52 -70 -30 -130 -22 -180C-18 -226 8 -262 50 -270C26 -240 16 -216 14 -180C10 -120 2 -70 22 0Z",
    { fill: SHADE, edge: "#1c1424", thick: 8, ends: true }), [side * scale, scale]));
const rock = [
  shape("M300 90L330 40L400 20L460 46L486 96L452 150L380 168L322 144Z",
    { fill: down("#b8a890", "#6e6252"), edge: INK, thick: 9, ends: true }),
  shape("M340 60L398 40L430 70L384 100Z", { fill: "#ffffff", alpha: 0.25 }),
];
const beam = [1, 0.8, 0.6, 0.4, 0.2].map(wide => shape(`M${150 - 100 * wide} 0H${150 + 100 * wide}L${150 + 150 * wide} 900H${150 - 150 * wide}Z`,
  { fill: down(["#ffffff", 0, 0], ["#ffffff", 50, 0.7], ["#ffffff", 100, 0.3]), alpha: 0.35 }));
// Lightning comes out of a cloud over whom it strikes.
const storm = [
  [["#5a6cff", 58, 0.35], ["#ffd83a", 30, 1], ["#ffffff", 13, 1]].map(([colour, thick, alpha]) =>
    shape("M190 90L120 300L200 320L110 500L180 516L150 690M200 320L256 430", { edge: colour, thick, alpha, ends: true })),
  shape("M70 150Q10 146 18 96Q26 56 74 62Q90 10 150 20Q206 -2 238 48Q302 40 304 96Q306 150 246 148Q160 166 70 150Z",
    { fill: down("#8c9cc8", "#3c4674"), edge: INK, thick: 9 }),
  shape("M60 88Q86 62 104 80Q122 36 164 48Q206 34 222 74", { edge: "#c4d0f0", thick: 9, alpha: 0.8, ends: true }),
];
// What is left of the fallen: a sword, bones, or a machine's plates and a cog
const gone = oval(60, 62, 58, 14, { fill: "#140c08", alpha: 0.4 });
const fallen = {
  sword: [
    gone,
    placed(58, 58, [
      shape("M-7 0V-64L0 -78L7 -64V0Z", { fill: STEEL, edge: INK, thick: 4, ends: true }),
      box(-20, -4, 40, 9, 4, { fill: "#e9b94e", edge: INK, thick: 4 }), box(-4, 5, 8, 20, 4, { fill: "#6e4628", edge: INK, thick: 4 }),
    ], 0.9, 68),
  ],
  bones: [
    gone,
    [18, -24].map(turn => placed(60, 50, [-34, 34].map(x => [[x, -6], [x, 6]].map(([cx, cy]) =>
      disc(cx, cy, 8, { fill: "#f4ead0", edge: INK, thick: 4 }))).concat(box(-34, -6, 68, 12, 4, "#f4ead0")), 1, turn)),
  ],
  scraps: [
    gone,
    shape("M12 60L22 38L50 44L58 62L36 68Z", { fill: "#7a8694", edge: INK, thick: 4 }),
    shape("M66 64L96 46L110 58L92 70Z", { fill: "#b06a3a", edge: INK, thick: 4 }),
    [0, 45, 90, 135].map(turn => placed(66, 42, box(-22, -5, 44, 10, 2, { fill: STEEL, edge: INK, thick: 4 }), 1, turn)),
    disc(66, 42, 15, STEEL), disc(66, 42, 6, INK),
  ],
};
// What leaves the fallen
const soul = [
  disc(80, 76, 76, round(["#d8f4ff", 0, 0.7], ["#b8e4ff", 60, 0.25], ["#b8e4ff", 100, 0])),
  shape("M80 22C120 22 124 62 116 92C110 120 124 138 108 168C100 150 90 150 84 174C74 152 66 154 56 166" +
    "C50 142 54 118 46 92C36 58 44 22 80 22Z",
    { fill: down(["#ffffff", 0, 0.95], ["#d0f0ff", 60, 0.8], ["#a8d8f8", 100, 0]), edge: "#5c8cb0", thick: 4 }),
  oval(66, 70, 8, 12, "#3c5c78"), oval(96, 70, 8, 12, "#3c5c78"), oval(81, 98, 7, 9, "#3c5c78"),
];

// A star whose points reach `outer` of its half size, in turn, and whose hollows reach `inner`.
function star(points, wide, high, inner, outer) {
  const corners = Array.from({ length: 2 * points }, (_, i) => {
    const angle = i * Math.PI / points, reach = i % 2 ? inner : outer[i / 2 % outer.length];
    const x = wide / 2 * (1 + Math.cos(angle) * reach), y = high / 2 * (1 + Math.sin(angle) * reach);
    return `${Math.round(x)} ${Math.round(y)}`;
  });
  return `M${corners.join("L")}Z`;
}
const critical = [
  shape(star(14, 420, 206, 0.6, [0.97, 0.82]), { fill: "#c8380c", edge: "#4a1400", thick: 7 }),
  placed(24, 12, shape(star(14, 372, 182, 0.6, [0.97, 0.82]), round("#fffbe0", ["#ffe25a", 55], "#ff9a1c"))),
];
// Behind whoever is struck: what is seen of it are its rays
const hit = [
  disc(100, 100, 100, round(["#ffffff", 0, 0.9], ["#fff0b0", 70, 0.7], ["#ffc24a", 100, 0])),
  shape(star(14, 200, 200, 0.62, [0.98, 0.84]), { fill: "#ffffff", alpha: 0.85 }),
];
const heal = shape("M16 3h16v13h13v16h-13v13h-16v-13h-13v-16h13Z",
  { fill: "#a8ff92", edge: "#0a4a10", thick: 4, ends: true });

// --- The gate before a battle ---

// One leaf of it, as wide as the screen: planks between iron bands, lit from its middle. Both leaves are the same.
const SCREEN = 1944, LEAF = 1806;
const iron = (x, y, wide, high) => [
  box(x, y + 10, wide, high, 6, { fill: "#0c0806", alpha: 0.45 }),
  box(x, y, wide, high, 6, down("#5e6068", ["#3c3e46", 50], "#24252c")),
  box(x, y + 4, wide, 5, 0, { fill: "#a8acb8", alpha: 0.45 }),
];
const rivet = (x, y) => [disc(x, y + 4, 19, "#15120f"), disc(x, y, 17, round("#c8ccd4", "#7a7e88", "#3c3e46"))];
const leaf = [
  box(0, 0, SCREEN, LEAF, 0, "#2a1810"),
  Array.from({ length: 12 }, (_, i) => [
    box(i * 162 + 3, 0, 156, LEAF, 0,
      across(mix("#3c2415", "#6e4628", (i * 5 % 7) / 9), [mix("#5a3820", "#80542f", (i * 3 % 7) / 7), 22], "#3a2314")),
    [36, 76, 116].map(grain =>
      shape(`M${i * 162 + grain} 0q${i * 7 % 30 - 16} 900 4 ${LEAF}`, { edge: "#24140b", thick: 4, alpha: 0.35 })),
  ]),
  [250, 1436].map(y => [iron(0, y, SCREEN, 120), Array.from({ length: 12 }, (_, i) => rivet(i * 162 + 81, y + 60))]),
  disc(SCREEN / 2, LEAF / 2, 1200, round(["#ffb050", 0, 0.3], ["#ffb050", 50, 0.12], ["#ffb050", 100, 0])),
  box(0, 0, SCREEN, LEAF, 0,
    across(["#080406", 0, 0.8], ["#080406", 30, 0.1], ["#080406", 70, 0.1], ["#080406", 100, 0.8])),
];
// Two swords behind the face of whom one will meet
const sword = [
  shape("M0 -780L58 -680V400H-58V-680Z",
    { fill: across("#fbfdff", ["#dfe6ec", 49], ["#a3b0bc", 51], "#8494a4"), edge: INK, thick: 10 }),
  shape("M0 -650V400", { edge: "#6c7c8c", thick: 8 }),
  box(-38, 440, 76, 230, 14, { fill: across("#a8683c", "#5c3018"), edge: INK, thick: 10 }),
  shape("M-36 490L36 526M-36 550L36 586M-36 610L36 646", { edge: "#3c1c0c", thick: 8 }),
  shape("M-190 382Q-210 416 -190 454Q0 490 190 454Q210 416 190 382Q0 422 -190 382Z", { fill: HORN, edge: INK, thick: 10 }),
  disc(0, 700, 54, { fill: HORN, edge: INK, thick: 10 }),
];
const swords = [-45, 45].map(angle => placed(600, 600, sword, 0.92, angle));

// --- The legions' skills and the potion ---

const skill = (frame, paper, edge) => [
  box(0, 4, 214, 220, 22, { fill: "#000000", alpha: 0.5 }),
  box(0, 0, 214, 220, 22, edge), box(3, 3, 208, 214, 19, frame), box(9, 9, 196, 202, 14, paper),
  box(9, 9, 196, 144, 14, down("#5a4a3a", "#1a120d")), box(9, 139, 196, 14, 0, "#1a120d"),
];

const flask = [
  box(66, 4, 68, 30, 8, { fill: "#b07a44", edge: "#3a2008", thick: 5 }),
  box(70, 30, 60, 34, 2, { fill: "#f2d9a0", edge: "#3a2008", thick: 5 }),
  disc(100, 126, 96, "#3a2008"), disc(100, 126, 91, down("#ffe9a6", "#d0902e")), disc(100, 126, 82, "#240e0a"),
];
const flaskShine = [
  line(2, 80, 26, 80, "#ffe9a6", 7), line(134, 80, 158, 80, "#ffe9a6", 7),
  shape("M20 42Q44 14 82 10", { edge: "#ffffff", thick: 10, alpha: 0.5, ends: true }),
];

module.exports = {
  title: "Battle",
  pictures: [
    ...Object.entries(GROUNDS).flatMap(([name, colours]) => [
      picture("slab_" + name, WIDE, HIGH, slab(...colours)),
      picture("stand_" + name, 400, 130, stand(...colours)),
    ]),
    picture("card_elite", WIDE + 28, HIGH + 28, elite),
    picture("stand_elite", 400, 130, standElite),
    picture("stand_boss", 450, 212, standBoss),
    picture("card_horns", 352, 172, horns),
    picture("card_chosen", WIDE + 34, HIGH + 34, chosen, 26),
    picture("card_halo", WIDE + 64, HIGH + 64, halo, 40),
    picture("card_aura", 328, 104, aura),
    picture("nimbus", 320, 290, nimbus),
    picture("card_bars", WIDE - 8, 66, box(0, 0, WIDE - 8, 66, 14, INK), 8),
    picture("profession", 66, 70, profession),
    picture("shield_fill", 60, 16, box(1, 1, 58, 14, 5, { fill: "#bfeaff", edge: "#2a5a80", thick: 2 }), 4),
    picture("cast", 120, 52, [box(0, 0, 120, 52, 15, "#3a2412"), box(6, 6, 108, 40, 10, "#fff6dc")], 10),
    picture("cast_fill", 60, 40, box(0, 0, 60, 40, 10, down("#ffdc7a", "#f2a92c")), 6),
    picture("state_good", 50, 50, state("#bfefa8")),
    picture("state_bad", 50, 50, state("#ff9a88")),
    picture("stunned", 280, 110, stunned),
    ...RANKS.map((_, i) => picture(`rank${i + 2}`, 66, 70, rank(i))),
    picture("wanted", 60, 52, plate(60, "#ffd23c", "#5a3a22", exclamation)),
    picture("lifetime", 96, 52, plate(96, "#fbf0d2", "#5a3a22", sign("sands-of-time", 5, 6, 40, "#8a5a32"))),
    picture("mutation", 96, 52, plate(96, "#f00078", "#ffe0f0", sign("dna1", 5, 6, 40, "#ffffff"))),
    picture("hunted", 96, 52, plate(96, "#2a1810", "#ffe0a0", sign("target-arrows", 7, 7, 38, "#ffd23c"))),
    picture("place", 352, 312, place, 14),
    picture("formation", 360, 320, formation, 36),
    picture("front", 60, 44, box(0, 0, 60, 44, 22, "#120c08"), 11),
    picture("front_fill", 60, 34, [
      box(0, 0, 60, 34, 17, down("#ffffff", "#a0a0a0")), box(8, 4, 44, 9, 4, { fill: "#ffffff", alpha: 0.4 }),
    ], 9),
    picture("front_medal", 92, 92, medal),
    picture("spirit", 92, 104, spirit),
    picture("notice_own", 340, 146, notice("#4c9a3c"), 54),
    picture("notice_enemy", 340, 146, notice("#c03a2c"), 54),
    picture("pause", 44, 52, [0, 26].map(x => box(x, 0, 16, 52, 4, "#4a2a12"))),
    picture("reinforcements", 72, 72, sign("backup", 0, 0, 72, "#4a2a12")),
    picture("light", WIDE, HIGH, box(0, 0, WIDE, HIGH, 24, { fill: "#ffffff", alpha: 0.5 })),
    picture("spell_ground", 400, 160, placed(200, 80, disc(0, 0, 200, round(["#ffffff", 0, 0.9], ["#ffffff", 55, 0.6], ["#ffffff", 100, 0])), [1, 0.4])),
    picture("spell_spikes", 348, 300, spikes),
    picture("spell_thorns", 348, 300, thorns),
    picture("spell_rock", 500, 180, rock),
    picture("spell_beam", 300, 900, beam),
    picture("spell_storm", 320, 700, storm),
    picture("mark_burst", 220, 220, burst),
    picture("soul", 160, 180, soul),
    ...Object.entries(fallen).map(([name, parts]) => picture("fallen_" + name, 120, 80, parts)),
    picture("critical", 420, 206, critical),
    picture("hit", 200, 200, hit),
    picture("heal", 48, 48, heal),
    picture("wake", 60, 20, [1, 0.7, 0.4].map(high => box(0, 10 - 10 * high, 60, 20 * high, 0, { fill: "#ffffff", alpha: 0.45 }))),
    picture("aim_line", 400, 18, shape("M0 6L400 0V18L0 12Z", across(["#ffffff", 0, 0.2], ["#ffffff", 100, 0.95]))),
    picture("aim_head", 74, 68, shape("M70 34L4 4L20 34L4 64Z", { fill: "#ffffff", edge: "#10180c", thick: 4 })),
    picture("skill", 214, 224, skill(down("#ffe39a", "#c98a2b"), "#fbf1d8", "#7a4a14"), 36),
    picture("skill_off", 214, 224, skill("#7a6446", "#d8c8a4", "#4a3420"), 36),
    picture("gate_leaf", SCREEN, LEAF, leaf),
    picture("gate_swords", 1200, 1200, swords),
    picture("potion", 200, 226, flask),
    picture("potion_fill", 160, 160, disc(80, 80, 80, down("#ff6a5a", "#a8141c"))),
    picture("potion_shine", 160, 160, flaskShine),
  ],
};
