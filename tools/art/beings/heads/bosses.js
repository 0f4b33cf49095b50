// Last ones of a dungeon whom one remembers: nobody else has their faces.
"use strict";
const { INK, fade } = require("../lib/colour.js");
const { mirrored, left, right, rightLine, circle, fill, stroke, pair, pairLines, placed } = require("../lib/shapes.js");
const { ivory, plain, isKnot, speaks } = require("../lib/face.js");
const { soft, tusks, embers } = require("../lib/head.js");
const { bare } = require("./groups.js");
const human = require("../races/human.js");
const dwarf = require("../races/dwarf.js");
const elf = require("../races/elf.js");
const orc = require("../races/orc.js");
const troll = require("../races/troll.js");
const folk = require("./peoples.js");
const { covered } = require("./covers.js");
const beasts = require("./beasts.js");
const { nightcap } = require("../kin/worn.js");

const flat = (...head) => bare(...head).filter((shape) => !isKnot(shape));
const gold = fade("#fff0b8", "#cc8422"),
  wood = fade("#e0a868", "#9a6234");

// He beats time on his own head and shouts it, too.
const drummer = () => {
  const stick = (x, turn) =>
    placed(
      [fill("M-10 120L-8 -90H8L10 120Z", wood), fill(circle(-256, -104, 25), fade("#f08070", "#a8302c"))],
      256 + x,
      66,
      turn,
    );
  return [
    ...stick(-58, -28),
    ...stick(58, 28),
    fill(mirrored("0,-30c 22,20 52,-16c 58,40 100,14c 96,74 130,60c 124,130 110,190c 60,200 0,200"), soft("#f0b030")),
    ...flat(troll, "man", { skin: "#4aa8a0", hair: "#c86a1c" }),
    fill(mirrored("0,150 62,156 104,186 108,214c 60,190 0,186"), soft("#c8382c")),
    ...[-72, -36, 0, 36, 72].map((x) => fill(circle(x, 174 + (x * x) / 400, 9), "#fff0c8", { line: 7 })),
    // its mouth never shuts
    ...speaks(
      fill(mirrored("0,336 46,330 84,312c 92,380 66,434 0,438"), "#5a1822", { line: 11 }),
      fill(mirrored("0,398 40,396 46,422 0,434"), "#e0707a", plain),
    ),
    ...tusks(62, 346, 26, -40, 4),
    fill(mirrored("0,332 34,331c 30,352c 0,354c"), ivory, { line: 8 }),
    ...pairLines("66,268 112,252", 13, "#fff6e0"),
    ...pairLines("68,292 112,280", 13, "#f0b030"),
    fill(mirrored("0,236 16,248 22,280 40,306 34,328 0,334"), soft("#6ac0b4")),
  ];
};

// Tomorrow; his eyes are shut already.
const sleeper = () => [
  ...flat(elf, "man", { skin: "#b8c0e8", hair: "#f0f0fa" }),
  fill(right("-104,176c -110,40 -40,-50 70,-44 170,-40 210,40 196,150c 168,110 150,96 120,104c 110,130 112,176c"), soft("#3a4aa0")),
  fill(mirrored("0,144c 104,152c 116,196c 60,180 0,178"), fade("#ffffff", "#c8cce8")),
  ...[
    [-20, 66, 13],
    [50, 20, 16],
    [110, 60, 11],
    [40, 108, 9],
  ].map(([x, y, r]) =>
    placed([fill("M0 -20L6 -6L20 0L6 6L0 20L-6 6L-20 0L-6 -6Z", "#ffe890", { line: 7 })], 256 + x, y, 0, r / 12)[0],
  ),
  fill(circle(196, 166, 27), fade("#fff6c0", "#f0b840")),
  // heavy lids
  ...pair("12,240c 40,222 72,236c 74,258 42,262 12,256c", soft("#a8b0dc")),
  ...pairLines("14,262 42,268 74,256", 11),
  ...pairLines("24,284 44,290 64,282", 7, "#7a80b8"),
  ...pair("0,322c 34,312 66,326 104,372c 62,372 24,350 0,342c", soft("#f0f0fa")),
  fill(mirrored("0,366 40,360 70,386 60,440 30,470 0,530c"), soft("#f0f0fa")),
  ...pairLines("16,400 24,450", 8, "#a8acc8"),
];

// The pot is his, and so is what is in it.
const ladler = () => {
  const copper = fade("#f0a868", "#8a4424");
  return [
    ...folk.ogre({ skin: "#d89078" }).filter((shape) => !isKnot(shape)),
    fill(mirrored("0,-20c 124,-14c 132,120c 140,166c 60,180 0,180"), copper),
    fill(mirrored("0,136c 150,140c 156,176c 60,192 0,192"), copper),
    ...pairLines("136,40 196,30 204,84 138,96", 34),
    ...pairLines("136,40 196,30 204,84 138,96", 17, "#c87a48"),
    stroke("M168 20L160 110", 12, "#ffd8a8"),
    // noodles hang over the rim
    ...[-130, -106, 104, 130].map((x, i) => stroke(rightLine(`${x},130 ${x + 8},180 ${x - 4},${220 + (i % 2) * 30} ${x + 6},${246 + (i % 2) * 34}`), 21)),
    ...[-130, -106, 104, 130].map((x, i) =>
      stroke(rightLine(`${x},130 ${x + 8},180 ${x - 4},${220 + (i % 2) * 30} ${x + 6},${246 + (i % 2) * 34}`), 11, "#ffe6a0"),
    ),
    // licks his lips
    fill(right("10,340c 60,344 100,328c 116,352 104,392 76,392 50,388 46,362 10,362"), fade("#f09aa0", "#c8505c"), { line: 9 }),
  ];
};

// He has looked into the last fire for too long.
const stoker = () => [
  ...flat(dwarf, "man", { skin: "#7a5a50", hair: "#4a3a38" }),
  fill(mirrored("0,40 74,50 122,110 128,206c 60,176 0,174"), soft("#5a4a40")),
  ...pairLines("30,60 74,100 96,160", 8, "#2c2420"),
  ...[50, -50].flatMap((x) => [
    fill(circle(x, 240, 48), fade("#c8a070", "#6a4424")),
    fill(circle(x, 240, 33), fade("#ffe070", "#e0401c"), { line: 9, eye: true, lit: true }),
    fill(circle(x - 10, 228, 9), "#fffbe0", { ...plain, lit: true }),
  ]),
  stroke("M250 236H262", 16, "#c8a070"),
  // embers in the beard
  ...[
    [-70, 380, 9],
    [-30, 430, 11],
    [24, 396, 8],
    [66, 420, 12],
    [84, 356, 7],
    [-92, 330, 7],
  ].flatMap(([x, y, r]) => [
    fill(circle(x, y, r * 2), "#ff8030", { line: 0, o: 0.35 }),
    fill(circle(x, y, r), fade("#fff0a0", "#ff7020"), plain),
  ]),
];

// From the bottom of a well
const drowned = () => [
  ...flat(elf, "woman", { skin: "#8ac0c8", hair: "#2c6a70" }),
  ...embers(38, 254, 22, "#c0ffe8", 5),
  fill(mirrored("0,72 70,86 122,150 134,260c 120,330 136,420c 104,392 96,440c 84,340 92,230 60,166 0,136c"), soft("#2c6a70")),
  ...pairLines("30,96 90,150 112,260", 8, "#123a40"),
  ...placed(
    [fill("M0 0C-46 -8 -60 -40 -40 -62L0 -30L40 -62C60 -40 46 -8 0 0Z", fade("#a8e080", "#3a8a4a"))],
    230,
    118,
    -14,
  ),
  ...placed(
    [
      ...[-52, -18, 18, 52].map((turn) => placed([fill("M0 0C-20 -20 -16 -56 0 -70C16 -56 20 -20 0 0Z", fade("#ffffff", "#f0a0c8"))], 0, 0, turn)[0]),
      fill(circle(-256, -8, 12), "#ffe070", { line: 7 }),
    ],
    300,
    112,
    16,
  ),
  ...[
    [-150, 330, 17],
    [-172, 280, 11],
    [158, 210, 14],
    [176, 160, 20],
  ].map(([x, y, r]) => fill(circle(x, y, r), fade("#f0ffff", "#6ac0d8"), { line: 8, o: 0.9 })),
];

// Thirty-nine fights, and never on his back
const champion = () => [
  ...flat(orc, "man", { skin: "#8aa050", hair: "#2c2420" }),
  fill(circle(50, 252, 37, 30), fade("#7a5a90", "#4a3060")),
  ...pairLines("30,256 50,262 72,252", 10).slice(0, 1),
  fill(left("34,352c 38,316 54,284c 68,318 66,354c"), gold, { line: 10 }),
  // plaster, and laurel of gold
  ...placed([fill("M-40 -13H40V13H-40Z", "#ffe6c8", { line: 8 }), stroke("M-10 -8V8M10 -8V8", 5, "#c89a70")], 206, 178, -16),
  ...[
    [128, 206, 132],
    [116, 160, 110],
    [90, 122, 88],
    [54, 98, 66],
  ].flatMap(([x, y, turn]) =>
    [1, -1].flatMap((side) =>
      placed([fill("M0 6C-24 -12 -24 -44 0 -66C24 -44 24 -12 0 6Z", gold, { line: 9 })], 256 + x * side, y, (turn - 100) * side, 1.1),
    ),
  ),
  fill(circle(0, 88, 24), fade("#ff9080", "#b02c20")),
];

// It will ring, and he doesn't want to hear it.
const deaf = () => [
  ...flat(human, "man", { skin: "#e0b090", hair: "#c8c4d8" }),
  fill(mirrored("0,40 66,52 112,110 118,196c 60,160 0,158"), soft("#5a3a80")),
  fill("M256 54L266 84L296 94L266 104L256 134L246 104L216 94L246 84Z", fade("#fff6c0", "#f0a040"), { line: 9 }),
  ...pair("0,322c 34,314 62,330 84,372c 60,420 20,470 0,500c 0,400 0,344c", soft("#d8d4e4")),
  ...speaks(stroke(rightLine("-24,352 0,340 24,352"), 11)),
  // wool over his ears, tied under his beard
  ...pairLines("112,300 96,372 40,410", 22),
  ...pairLines("112,300 96,372 40,410", 10, "#c8503a"),
  ...pair(
    "92,216c 100,190 122,196c 136,176 150,196c 176,194 170,220c 192,236 174,256c 184,284 158,288c 146,308 126,292c 100,298 98,274c 80,262 92,242c",
    fade("#ffffff", "#d8ccc0"),
  ),
  ...pairLines("118,228 140,236 132,256", 8, "#b0a498"),
];

// Forty years of family trees, and his own is the thickest.
const ancestor = ({ coat = "#d0ccc8" } = {}) => {
  const white = fade("#ffffff", "#d8d4cc");
  return [
    ...beasts.boar({ coat }),
    ...pair("10,210c 40,176 100,172 146,206c 128,208 140,228c 96,204 50,208 18,236c", white),
    // the beard begins beside the snout
    ...pair("78,330c 120,300 140,280c 160,340 130,420 100,440c 96,420 60,470c 56,430 20,500c 10,440 6,396c 50,396 78,370", white),
    ...pairLines("100,350 96,400", 8, "#a8a49c"),
    ...pairLines("60,410 50,440", 8, "#a8a49c"),
    ...pairLines("92,314 122,300", 20),
    ...pairLines("92,314 122,300", 9, "#f0c050"),
    ...[62, -62].flatMap((x) => [
      fill(circle(x, 224, 41), "#d8f0ff", { line: 0, o: 0.3 }),
      stroke(circle(x, 224, 41), 22),
      stroke(circle(x, 224, 41), 10, "#f0c050"),
    ]),
    stroke("M236 222C248 212 264 212 276 222", 12, "#f0c050"),
  ];
};

// Moved in before there was a stair; has been asleep since.
const lodger = () => [
  ...folk.bearfolk({ coat: "#6a5644" }),
  ...placed(nightcap(), -6, 6, 0, 1.03),
  // the mark of the pillow, and what he sleeps with over his eyes, pushed up
  ...pairLines("104,300 132,286", 7, "#3a2c20"),
  ...pairLines("104,316 136,306", 7, "#3a2c20"),
];

// Orcs with a trade are known by what they wear for it.
const worker = covered(({ skin, hair = "#2c2420", cut }) => flat(orc, "man", { skin, hair, cut }), 124, 186);

// What three hundred years of bad debts have become: all mouth, and it has seen everybody fall.
const abyss = () => {
  const ring = (count, r, size, colour) =>
    Array.from({ length: count }, (_, i) => (i * 360) / count).flatMap((angle) => {
      const turn = (angle * Math.PI) / 180;
      return placed([fill(`M${-size * 0.46} 0L0 ${size}L${size * 0.46} 0Z`, colour, { line: 8 })], 256 + r * Math.sin(turn), 270 - r * Math.cos(turn), angle);
    });
  const eyes = [-128, -88, -52, 52, 88, 128].map((angle) => (angle * Math.PI) / 180);
  return [
    ...[-150, -110, -70, -30, 10, 50, 90, 130].flatMap((angle) => {
      const turn = (angle * Math.PI) / 180;
      return placed([fill("M-32 20C-22 -30 -10 -50 10 -76C14 -40 26 -14 32 20Z", soft("#4a2448"))], 256 + 200 * Math.sin(turn), 270 - 200 * Math.cos(turn), angle);
    }),
    fill(circle(0, 270, 214), fade("#b070a0", "#4a2048")),
    stroke(circle(0, 270, 176), 9, "#3a1638"),
    fill(circle(0, 270, 138), fade("#7a2438", "#2a0c1c")),
    ...ring(14, 138, 62, ivory),
    ...ring(10, 84, 40, fade("#e8d8b0", "#b08a60")),
    fill(circle(0, 270, 40), "#0c0408", plain),
    ...eyes.flatMap((turn) => {
      const x = 182 * Math.sin(turn),
        y = 270 - 182 * Math.cos(turn);
      return [
        fill(circle(x, y, 25), "#fff6b0", { line: 9, eye: true }),
        fill(circle(x - x / 26, y + 2, 9, 14), INK, plain),
      ];
    }),
    // the last page that somebody showed it
    ...placed(
      [
        fill("M-50 -36L40 -46L56 40L-34 52Z", fade("#fffdf4", "#dccba0")),
        stroke("M-34 -18L34 -26M-30 2L38 -6", 7, "#8a7a5a"),
        fill(circle(-246, 26, 15), "#d8402c", { line: 7 }),
      ],
      338,
      404,
      10,
    ),
  ];
};

module.exports = { drummer, sleeper, ladler, stoker, drowned, champion, deaf, ancestor, lodger, worker, abyss };
