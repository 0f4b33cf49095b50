// What somebody has, sells or looks after, drawn like the tools.
"use strict";
const { fade } = require("../lib/colour.js");
const { mirrored, circle, fill, stroke, pair, pairLines, held, placed } = require("../lib/shapes.js");
const { ivory, plain } = require("../lib/face.js");
const worn = require("../kin/worn.js");
const { wood, steel, brass, red, leather, paper, rod, book } = require("./stuff.js");

const boot = (x, colour) => [
  fill(`M${x - 26} -60H${x + 26}V20C${x + 50} 24 ${x + 72} 40 ${x + 72} 66H${x - 26}Z`, colour),
  fill(`M${x - 32} 62H${x + 78}V82H${x - 32}Z`, "#3a2418", { line: 8 }),
  fill(`M${x - 34} -72H${x + 34}V-46H${x - 34}Z`, fade("#f0dcb8", "#c8a070"), { line: 9 }),
];

// An ear of wheat on its stalk, x beside the middle one: grains in pairs, and awns
function ear(x) {
  const grain = fade("#fff0a0", "#d8902c");
  return held(
    [
      stroke("M256 120V0", 18),
      stroke("M256 120V0", 8, "#e8c050"),
      ...["M256 -100V-160", "M240 -90L222 -146", "M272 -90L290 -146"].flatMap((way) => [
        stroke(way, 13),
        stroke(way, 5, "#f8d870"),
      ]),
      fill("M256 -124C274 -106 274 -84 256 -68C238 -84 238 -106 256 -124Z", grain, { line: 8 }),
      ...[-62, -32, -2].flatMap((y) =>
        pair(`0,${y + 24} 6,${y - 8} 30,${y - 32}c 34,${y - 4} 22,${y + 16}`, grain, { line: 8 }),
      ),
    ],
    256 + x,
    Math.abs(x) * 0.3 - 20,
    x * 0.45,
    0.86,
  );
}

module.exports = {
  abacus: {
    turn: -6,
    draw: () => [
      fill("M148 -78H364V84H148Z", fade("#a8683a", "#5a3420")),
      fill("M168 -58H344V64H168Z", "#f0dcb4", { line: 8 }),
      ...[-28, 4, 36].flatMap((y, i) => [
        stroke(`M168 ${y}H344`, 7, "#5a3420"),
        ...[190, 222, 290 - 22 * i, 322].map((x) =>
          fill(circle(x - 256, y, 13, 15), i % 2 ? brass : fade("#f07858", "#a8281c"), { line: 7 }),
        ),
      ]),
    ],
  },
  amber: {
    turn: 14,
    draw: () => [
      fill(mirrored("0,-120 40,-60 84,10 66,74 0,96"), fade("#ffe890", "#d8781c")),
      stroke("M256 -24V44M230 -10L282 30M282 -10L230 30", 8, "#7a3a14"),
      fill(circle(0, 10, 15, 26), "#7a3a14", plain),
      stroke("M214 -20C222 -44 232 -56 240 -66", 10, "#fffbe0"),
    ],
  },
  silver: {
    draw: () => [
      fill("M242 20H270V78C300 84 312 92 314 104H198C200 92 212 84 242 78Z", steel),
      ...pair("62,-70c 110,-84 118,-20 60,-8c 60,-28c 92,-34 88,-62 60,-52c", steel, { line: 9 }),
      fill("M182 -92H330C332 -10 306 30 256 30C206 30 180 -10 182 -92Z", fade("#ffffff", "#8e9cb0")),
      fill(circle(0, -92, 74, 16), "#5a6678", { line: 9 }),
      stroke("M202 -58C206 -28 214 -10 226 2", 10, "#ffffff"),
    ],
  },
  helmet: { draw: () => placed(worn.helmet(), 0, -107) },
  feather: {
    turn: 28,
    scale: 1.1,
    draw: () => [
      fill(
        "M256 130C226 80 196 30 204 -50C208 -100 236 -140 262 -150C300 -110 316 -40 300 20L276 14L290 44C284 74 272 104 256 130Z",
        fade("#ffffff", "#c8d4e0"),
      ),
      stroke("M258 -110C252 -20 252 60 250 150", 9, "#8a96a8"),
      stroke("M254 10L222 -20M256 -30L288 -64", 7, "#8a96a8"),
    ],
  },
  boots: {
    scale: 0.9,
    draw: () => [
      stroke("M196 -66C210 -130 290 -150 330 -66", 18),
      stroke("M196 -66C210 -130 290 -150 330 -66", 7, "#f0dcb8"),
      ...boot(304, red),
      ...boot(196, fade("#70a8d0", "#2c5a8a")),
    ],
  },
  slippers: {
    draw: () =>
      [-52, 52].flatMap((x) => [
        fill(circle(x, 10, 40, 84), fade("#fff0f4", "#d8a0b0")),
        fill(
          `M${212 + x} -20C${212 + x} -90 ${300 + x} -90 ${300 + x} -20C${280 + x} 0 ${232 + x} 0 ${212 + x} -20Z`,
          fade("#f890a8", "#c84a70"),
        ),
        fill(circle(x, -40, 14), "#ffffff", { line: 7 }),
      ]),
  },
  cover: {
    draw: () => [
      fill(circle(0, 64, 112, 21), steel),
      fill("M170 52C170 -50 342 -50 342 52Z", fade("#ffffff", "#a0a8b8")),
      fill(circle(0, -38, 16), brass),
      stroke("M196 26C202 -4 222 -16 240 -18", 9, "#ffffff"),
    ],
  },
  letter: {
    turn: -8,
    draw: () => [
      fill("M152 -62H360V72H152Z", paper),
      stroke("M156 -56L256 18L356 -56", 9, "#a88a5a"),
      stroke("M156 68L226 0M356 68L286 0", 8, "#c8a878"),
      fill(circle(0, 20, 26), red),
    ],
  },
  medicine: {
    turn: 8,
    draw: () => [
      fill("M226 -116H286V-80H226Z", wood),
      fill(mirrored("0,-84c 24,-84c 26,-40 72,0 74,90c 0,94c"), fade("#f0fcff", "#8ac8d8")),
      fill(mirrored("0,14c 70,14c 72,88c 0,92c"), fade("#80e0a8", "#2c9a6a"), { line: 8 }),
      fill("M244 24H268V42H286V62H268V80H244V62H226V42H244Z", "#ffffff", plain),
    ],
  },
  whistle: {
    draw: () => [
      stroke("M150 -140C180 -60 200 -60 230 -30", 18),
      stroke("M150 -140C180 -60 200 -60 230 -30", 8, "#e0483a"),
      fill("M206 -36H356V6H312C326 50 300 86 262 86C216 86 190 50 196 6Z", fade("#f0f4f8", "#8a96a8")),
      fill(circle(2, 26, 25), "#2a2430", { line: 8 }),
    ],
  },
  book: { turn: 8, draw: book(fade("#4a8ab8", "#24486a")) },
  keys: {
    draw: () => [
      fill(circle(0, -76, 52), brass),
      fill(circle(0, -76, 32), "#3a2a20", { line: 8 }),
      ...[-32, 6, 42].flatMap((turn, i) =>
        held(
          [
            fill("M244 0H268V120H300V98H284V82H268H244Z", [brass, steel, fade("#e09a60", "#8a4a24")][i], { line: 9 }),
            fill(circle(0, 4, 24), [brass, steel, fade("#e09a60", "#8a4a24")][i], { line: 9 }),
          ],
          256 - turn * 0.5,
          -30,
          turn,
        ),
      ),
    ],
  },
  flute: {
    turn: 52,
    scale: 1.2,
    draw: () => [
      fill("M234 -150H278V140H234Z", fade("#e8c078", "#a8743a")),
      ...[-70, -30, 10, 50, 90].map((y) => fill(circle(0, y, 9), "#2a1810", plain)),
      fill("M230 -124H282V-104H230Z", red, { line: 7 }),
    ],
  },
  pot: {
    draw: () => [
      stroke("M168 -30C180 -120 332 -120 344 -30", 24),
      stroke("M168 -30C180 -120 332 -120 344 -30", 9, "#c8ccd4"),
      fill("M154 -30H358C366 60 330 100 256 100C182 100 146 60 154 -30Z", fade("#f0a870", "#a84a24")),
      fill(circle(0, -30, 106, 24), fade("#ffe0a0", "#d0883a")),
      stroke("M182 16C186 40 198 58 214 68", 10, "#ffe0c0"),
    ],
  },
  egg: {
    scale: 0.95,
    draw: () => [
      fill(mirrored("0,-110 50,-70 80,10 60,74 0,96"), fade("#fff8e0", "#e0b880")),
      ...[
        [-26, -30, 15],
        [30, 6, 18],
        [-30, 44, 13],
        [14, -64, 10],
      ].map(([x, y, r]) => fill(circle(x, y, r), "#c86a4a", { line: 0, o: 0.8 })),
      ...pair("0,60c 60,50c 110,40c 100,84c 60,110 0,112c", fade("#e8c860", "#a8782c")),
    ],
  },
  flowers: {
    draw: () => [
      ...rod("M256 10V-60", "#5f9a3c", 9),
      ...[0, 1, 2, 3, 4].map((i) =>
        fill(circle(44 * Math.sin(i * 1.257), -86 - 40 * Math.cos(i * 1.257), 29), fade("#ffffff", "#f0d0e0")),
      ),
      fill(circle(0, -86, 22), "#ffc840", { line: 8 }),
      fill("M180 30H332L314 116H198Z", fade("#e08a5a", "#9a4a28")),
      fill("M170 4H342V40H170Z", fade("#f0a070", "#b05a34")),
    ],
  },
  bone: {
    turn: 36,
    scale: 1.1,
    draw: () => [
      fill(
        "M236 -84C196 -90 204 -140 238 -132C252 -158 296 -140 284 -110C300 -96 290 -80 276 -84V84C316 90 308 140 274 132C260 158 216 140 228 110C212 96 222 80 236 84Z",
        ivory,
      ),
    ],
  },
  suitcase: {
    draw: () => [
      stroke("M216 -56C216 -104 296 -104 296 -56", 30),
      stroke("M216 -56C216 -104 296 -104 296 -56", 12, "#e8b878"),
      fill("M148 -56H364V88H148Z", leather),
      ...["M190 -56V88", "M322 -56V88"].map((way) => stroke(way, 17, "#e8b878")),
      fill("M238 -6H274V26H238Z", brass, { line: 8 }),
    ],
  },
  purse: {
    draw: () => [
      fill(
        "M204 -62C186 -100 216 -104 230 -92L256 -112L282 -92C296 -104 326 -100 308 -62C376 -10 370 92 320 96H192C142 92 136 -10 204 -62Z",
        leather,
      ),
      stroke("M206 -58H306", 22),
      stroke("M206 -58H306", 9, "#ffe08a"),
      fill(circle(0, 26, 39), brass),
      fill("M244 14H268V38H244Z", "#6a3c1c", plain),
    ],
  },
  bucket: {
    draw: () => [
      stroke("M176 -50C186 -140 326 -140 336 -50", 24),
      stroke("M176 -50C186 -140 326 -140 336 -50", 9, "#c8ccd4"),
      fill("M164 -50H348L326 100H186Z", wood),
      ...["M214 -44L222 96", "M256 -44V96", "M298 -44L290 96"].map((way) => stroke(way, 7, "#6a3c20")),
      ...["M172 -6H340", "M182 62H330"].flatMap((way) => [stroke(way, 24), stroke(way, 10, "#b0b6c2")]),
      fill(circle(0, -50, 92, 21), fade("#c8f0ff", "#3a90c8")),
    ],
  },
  mug: {
    draw: () => [
      fill("M318 -40C390 -50 390 70 318 60V34C352 40 352 -18 318 -12Z", wood),
      fill("M180 -60H330L322 100H188Z", wood),
      ...["M222 -50L226 94", "M256 -50V94", "M290 -50L286 94"].map((way) => stroke(way, 7, "#6a3c20")),
      ...["M184 -20H328", "M188 64H324"].flatMap((way) => [stroke(way, 22), stroke(way, 9, "#ffe08a")]),
      fill(
        "M172 -50C150 -90 190 -120 212 -104C224 -140 280 -140 292 -106C326 -124 360 -88 338 -50C330 -24 312 -40 300 -44C284 -30 270 -6 250 -40C230 -34 190 -26 172 -50Z",
        fade("#ffffff", "#f0e0b8"),
      ),
    ],
  },
  umbrella: {
    turn: 16,
    scale: 1.15,
    draw: () => [
      stroke("M256 -60V90C256 124 300 124 300 94", 28),
      stroke("M256 -60V90C256 124 300 124 300 94", 11, "#e8b878"),
      fill(
        "M140 -10C146 -150 366 -150 372 -10C352 -30 326 -30 308 -10C292 -30 272 -30 256 -10C240 -30 220 -30 204 -10C186 -30 160 -30 140 -10Z",
        fade("#f08068", "#a8302c"),
      ),
      ...pairLines("0,-114 48,-14", 8, "#6a1c1c"),
    ],
  },
  fish: {
    turn: -62,
    scale: 1.1,
    draw: () => [
      fill("M130 0C180 -70 270 -70 326 -12L376 -52V52L326 12C270 70 180 70 130 0Z", fade("#c8f0f8", "#3a88b0")),
      fill(circle(-80, -12, 12), "#ffffff", { line: 8 }),
      stroke("M212 -38C226 -14 226 14 212 38M250 -24l12 16M254 12l12 12M286 -10l10 12", 8, "#1c4a70"),
    ],
  },
  wheat: {
    draw: () => [
      fill("M240 50H272L312 136H200Z", fade("#f0d060", "#a87424")),
      ...pairLines("4,66 8,128", 6, "#8a5a1c"),
      ...pairLines("10,66 28,128", 6, "#8a5a1c"),
      ...[-52, 52, 0].flatMap(ear),
      stroke("M230 52H282", 30),
      stroke("M230 52H282", 15, "#a8382c"),
    ],
  },
  teapot: {
    draw: () => [
      stroke("M206 -60C210 -130 302 -130 306 -60", 28),
      stroke("M206 -60C210 -130 302 -130 306 -60", 12, "#a8683a"),
      fill("M184 30C150 20 140 -20 120 -50L148 -60C166 -30 176 -20 196 -20Z", fade("#8ad0c0", "#2c7a70")),
      fill(circle(6, 20, 80, 70), fade("#a8e8d8", "#2c8a7a")),
      fill(circle(6, -50, 40, 16), fade("#c8f8e8", "#3a9a88")),
      fill(circle(6, -68, 13), brass, { line: 8 }),
      stroke("M206 10C210 -10 222 -22 236 -28", 10, "#ffffff"),
    ],
  },
  crate: {
    draw: () => [
      fill("M152 -70H360V96H152Z", wood),
      stroke("M156 -64L356 90M356 -64L156 90", 24),
      stroke("M156 -64L356 90M356 -64L156 90", 10, "#f0c890"),
      ...["M152 -60H360", "M152 86H360"].flatMap((way) => [stroke(way, 32), stroke(way, 15, "#c8843a")]),
    ],
  },
  lantern: {
    turn: -8,
    draw: () => [
      stroke("M206 -76C210 -150 302 -150 306 -76", 22),
      stroke("M206 -76C210 -150 302 -150 306 -76", 8, "#f2c14a"),
      fill(mirrored("0,-94c 40,-90 66,-56c 0,-56c"), brass),
      fill(mirrored("0,-56c 56,-56c 62,64c 0,64c"), fade("#fffbe0", "#ffb840")),
      fill(mirrored("0,-24c 18,20 14,50 0,54"), fade("#ffe070", "#f0602a"), { line: 7 }),
      ...pairLines("34,-54 38,62", 8),
      fill(mirrored("0,60c 72,60c 72,88c 0,88c"), brass),
    ],
  },
  honey: {
    draw: () => [
      fill(mirrored("0,-60c 70,-60c 92,-20 86,84c 0,96c"), fade("#ffe070", "#e08a1c")),
      fill(mirrored("0,-96c 72,-96c 72,-58c 0,-58c"), fade("#fff6e0", "#e0b878")),
      fill(circle(0, 22, 35, 29), paper, { line: 8 }),
      stroke("M190 -20C184 4 184 24 186 44", 11, "#fffbe0"),
    ],
  },
  column: {
    turn: 18,
    scale: 1.25,
    draw: () => [
      fill("M216 -110H296V120H216Z", fade("#f4ecd8", "#a89878")),
      ...["M236 -100V110", "M256 -100V110", "M276 -100V110"].map((way) => stroke(way, 7, "#8a7a5c")),
      fill("M198 -142H314V-106H198Z", fade("#fff8e4", "#c8b490")),
      fill("M198 110H314V146H198Z", fade("#e8dcc0", "#a08c68")),
    ],
  },
  cup: {
    scale: 1.1,
    draw: () => [
      ...pair("50,-84c 110,-96 116,-10 40,6c 50,-14 84,-30 50,-60c", brass, { line: 9 }),
      fill(mirrored("0,-100c 66,-100c 62,-10 20,24 16,60c 0,60c"), brass),
      fill(mirrored("0,54c 44,58c 56,100c 0,100c"), wood),
      fill("M256 -80L265 -56L290 -54L270 -38L277 -14L256 -28L235 -14L242 -38L222 -54L247 -56Z", "#fff8e0", { line: 7 }),
    ],
  },
  bomb: {
    draw: () => [
      stroke("M276 -50C280 -100 320 -110 346 -92", 22),
      stroke("M276 -50C280 -100 320 -110 346 -92", 9, "#e8c888"),
      fill(
        "M350 -130l9 22l24 -6l-10 22l18 16l-24 4l-4 24l-18 -16l-22 10l6 -24l-18 -16l24 -6Z",
        fade("#fff6b0", "#f0802a"),
        { line: 7 },
      ),
      fill(circle(0, 24, 78), fade("#7a7a8a", "#2c2c3a")),
      stroke("M204 14C208 -8 222 -22 238 -28", 11, "#d0d0e0"),
    ],
  },
  crystal: {
    draw: () => [
      fill("M186 70H326L344 106H168Z", brass),
      fill(circle(0, 4, 82), fade("#f0e0ff", "#7a4ac0")),
      fill("M256 -38L266 -6L298 4L266 14L256 46L246 14L214 4L246 -6Z", "#fffbe0", { line: 6 }),
      stroke("M200 -8C206 -34 222 -50 242 -56", 10, "#ffffff"),
    ],
  },
  sign: {
    turn: -6,
    draw: () => [
      stroke("M176 -40L256 -128L336 -40", 19),
      stroke("M176 -40L256 -128L336 -40", 8, "#e8d0a0"),
      fill("M150 -46H362V76H150Z", fade("#f0c890", "#b0743c")),
      ...["M186 -6H326", "M186 36H286"].map((way) => stroke(way, 10, "#7a4a24")),
      fill(circle(0, -128, 13), steel, { line: 8 }),
    ],
  },
  moon: {
    draw: () => [
      fill(
        "M290 -100C210 -110 160 -50 166 14C172 84 240 124 310 92C250 90 222 50 224 0C226 -46 250 -84 290 -100Z",
        fade("#fffbe0", "#f0c850"),
      ),
      fill("M312 -50L322 -22L350 -12L322 -2L312 26L302 -2L274 -12L302 -22Z", "#fffbe0", { line: 8 }),
    ],
  },
  cloud: {
    draw: () => [
      fill(
        "M176 50C130 50 126 -14 170 -20C170 -76 240 -96 266 -56C300 -84 350 -54 340 -12C386 -6 380 50 338 50Z",
        fade("#ffffff", "#a8c8e0"),
      ),
      ...["M196 74l-10 30", "M256 74l-10 30", "M316 74l-10 30"].flatMap((way) => [
        stroke(way, 24),
        stroke(way, 11, "#70c0f0"),
      ]),
    ],
  },
  branch: {
    turn: 16,
    scale: 1.2,
    draw: () => [
      ...rod("M256 150C250 60 262 -20 256 -130M256 20L316 -40M254 -20L200 -76", "#a8683a", 13),
      ...[
        [0, -140, 0],
        [70, -52, 60],
        [-66, -88, -50],
        [34, -84, 30],
      ].flatMap(([x, y, turn]) =>
        held(
          [fill("M256 20C220 -4 226 -50 256 -66C286 -50 292 -4 256 20Z", fade("#b8e070", "#5f9a3c"), { line: 9 })],
          256 + x,
          y,
          turn,
        ),
      ),
    ],
  },
  crown: {
    draw: () => [
      fill(mirrored("0,-90c 34,-20c 96,-70c 84,50c 0,56c"), brass),
      fill(mirrored("0,44c 88,38c 88,78c 0,84c"), red),
      fill(circle(0, 12, 17), fade("#a8e8ff", "#2c78b8"), { line: 8 }),
      ...[0, 96, -96].map((x) => fill(circle(x, x ? -74 : -94, 14), "#fff0b8", { line: 8 })),
    ],
  },
  watch: {
    draw: () => [
      fill(circle(0, -100, 21), brass),
      fill(circle(0, 8, 94), brass),
      fill(circle(0, 8, 68), "#fffbe8", { line: 9 }),
      stroke("M256 8V-38M256 8H290", 13),
      fill(circle(0, 8, 9), "#c8382c", plain),
    ],
  },
  map: {
    turn: -10,
    draw: () => [
      fill("M150 -80L216 -98L292 -74L362 -94V74L292 94L216 70L150 88Z", paper),
      ...["M216 -96V70", "M292 -74V92"].map((way) => stroke(way, 7, "#b89a6a")),
      ...["M176 44L196 26", "M212 20L236 24", "M252 20L268 0", "M276 -14L294 -30"].map((way) =>
        stroke(way, 10, "#8a5228"),
      ),
      stroke("M306 -62L336 -32M336 -62L306 -32", 14, "#d8382c"),
      fill("M176 -40L196 -68L216 -40Z", fade("#b8e070", "#5f9a3c"), { line: 7 }),
    ],
  },
  ticket: {
    turn: -14,
    draw: () => [
      fill("M148 -54H364V-22C340 -18 340 26 364 30V62H148V30C172 26 172 -18 148 -22Z", red),
      ...["M206 -44V-28", "M206 -12V4", "M206 20V36"].map((way) => stroke(way, 8, "#ffe9a6")),
      fill("M282 -34L294 -8L322 -6L300 12L308 40L282 24L256 40L264 12L242 -6L270 -8Z", "#ffe9a6", { line: 7 }),
    ],
  },
  basket: {
    draw: () => [
      stroke("M170 0C170 -150 342 -150 342 0", 30),
      stroke("M170 0C170 -150 342 -150 342 0", 13, "#c8843a"),
      ...[
        [-48, -22, 36],
        [44, -26, 38],
        [0, -44, 38],
      ].map(([x, y, r], i) => fill(circle(x, y, r), [red, fade("#c8e070", "#6a9a2c"), fade("#ffd070", "#d8842c")][i])),
      fill("M154 -10H358L328 96H184Z", wood),
      ...["M166 24H346", "M176 60H336"].map((way) => stroke(way, 8, "#6a3c20")),
      ...["M214 -4L222 90", "M256 -4V90", "M298 -4L290 90"].map((way) => stroke(way, 7, "#6a3c20")),
    ],
  },
  jewel: {
    draw: () => [
      stroke(circle(0, 30, 58), 42),
      stroke(circle(0, 30, 58), 22, "#f2c14a"),
      fill("M210 -88H302L330 -54L256 10L182 -54Z", fade("#f0fcff", "#3a98d8")),
      stroke("M184 -54H328M232 -86L226 -54L256 6L286 -54L280 -86", 7, "#1c5a8a"),
    ],
  },
};
