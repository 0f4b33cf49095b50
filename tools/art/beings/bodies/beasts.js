// The bodies of beasts that stand ready to fight: their heads look at us, and what is behind them shows who they are.
// head: where that lies, in shares of the picture, and how wide it is.
"use strict";
const { mix, lighter, darker } = require("../lib/colour.js");
const { lit } = require("../lib/cloth.js");
const { ivory, plain } = require("../lib/face.js");
const { circle, right, rightLine, mirrored, fill, stroke, pair, pairLines } = require("../lib/shapes.js");
const { shadow } = require("./ground.js");

const FOOT = 752;
const far = (coat) => darker(coat, 0.28);
// A foreleg, which stands at x; w: half its width
const foreleg = (x, top, w, coat, foot = FOOT) => [
  fill(
    right(
      `${x - w},${top}c ${x + w},${top}c ${x + w * 0.8},${foot - 60} ${x + w},${foot - 8} ${x + w * 0.5},${foot} ` +
        `${x - w * 1.2},${foot} ${x - w * 1.5},${foot - 16} ${x - w * 0.9},${foot - 44}`,
    ),
    lit(coat),
  ),
  ...[0.7, 0.1].map((at) => stroke(rightLine(`${x - w * at},${foot - 18} ${x - w * at - 3},${foot - 2}`), 7)),
];
// A hind leg, whose hip is at x, y
const hindleg = (x, y, w, coat, foot = FOOT) => {
  const at = (list) => list.map(([u, v]) => `${x + u * w},${y + v * (foot - y)}`).join(" ");
  const leg = [
    [-1.1, 0.1],
    [-0.4, -0.22],
    [0.7, -0.16],
    [1.25, 0.14],
    [0.95, 0.42],
    [0.62, 0.56],
    [0.95, 0.74],
    [0.6, 0.96],
    [0.3, 1],
    [-0.55, 1],
    [-0.75, 0.92],
    [-0.1, 0.82],
    [-0.1, 0.62],
    [-0.75, 0.44],
  ];
  return [
    fill(right(at(leg)), lit(coat)),
    ...[-0.35, -0.05].map((u) => stroke(rightLine(`${x + u * w},${foot - 18} ${x + u * w - 3},${foot - 2}`), 7)),
  ];
};
const hoofs = (x, top, w, coat, foot = FOOT) => [
  fill(
    right(
      `${x - w},${top}c ${x + w},${top}c ${x + w * 0.7},${foot - 90} ${x + w * 0.8},${foot - 32}c ${x - w * 0.8},${foot - 32}c ${x - w * 0.7},${foot - 90}`,
    ),
    lit(coat),
  ),
  fill(
    right(
      `${x - w * 0.85},${foot - 34}c ${x + w * 0.85},${foot - 34}c ${x + w * 1.1},${foot}c ${x - w * 1.2},${foot}c`,
    ),
    "#4a3a30",
  ),
];

// Lean, its hackles up
const wolf = (coat) => [
  shadow(),
  fill(right("150,470c 190,470 210,420 196,350c 236,376 252,440 236,500 216,550 180,560c"), lit(coat)),
  fill(right("196,350c 236,376 250,420 244,462c 226,440 222,420 204,420 206,390"), lighter(coat, 0.5), plain),
  ...hindleg(96, 560, 46, far(coat), 738),
  ...foreleg(-10, 560, 24, far(coat), 738),
  fill(
    right(
      "-130,420 -60,370 -10,356c 4,372 30,358c 44,380 70,376c 84,398 110,400c 170,420 206,480 186,570 130,610 60,604 0,640 -90,640 -140,560",
    ),
    lit(coat),
  ),
  ...hindleg(150, 540, 54, coat),
  ...foreleg(-104, 560, 27, coat),
  ...foreleg(-34, 570, 27, coat),
  fill(
    right("-140,470 -60,450 10,480 4,560c -14,560 -18,600c -40,590 -52,640c -74,606 -90,624c -100,590 -126,590c"),
    lighter(coat, 0.45),
    { line: 8 },
  ),
];

// High shoulders, a back that falls away, and spots
const hyena = (coat) => {
  const dark = darker(coat, 0.5);
  return [
    shadow(),
    fill(right("176,500c 214,500 226,560 214,640c 196,626 180,640 168,600"), lit(dark)),
    ...hindleg(92, 590, 42, far(coat), 738),
    ...foreleg(-10, 560, 24, far(coat), 738),
    fill(
      right(
        "-140,430 -70,350c -52,372 -30,344c -20,368 6,352c 14,384 40,372c 44,400 66,402c 130,430 196,510 180,590 130,630 60,620 0,650 -90,640 -140,560",
      ),
      lit(coat),
    ),
    ...[
      [40, 450, 15],
      [86, 470, 12],
      [60, 510, 13],
      [120, 510, 11],
      [16, 500, 12],
      [96, 550, 10],
      [40, 560, 12],
    ].map(([x, y, r]) => fill(circle(x, y, r, r * 0.8), dark, plain)),
    ...hindleg(142, 580, 48, coat),
    ...foreleg(-104, 560, 27, coat),
    ...foreleg(-34, 570, 27, coat),
    fill(right("-140,470 -60,450 10,480 6,560 -40,620 -90,620 -134,580"), lighter(coat, 0.3), { line: 8 }),
  ];
};

// Low on its paws, with a tail that whips
const cat = (coat, coatOf = () => []) => [
  shadow(),
  ...[[46], [26, coat]].map((look) => stroke(rightLine("150,520 214,540 236,470 204,410 216,350"), ...look)),
  stroke(rightLine("206,384 214,352"), 26, darker(coat, 0.55)),
  ...hindleg(84, 596, 44, far(coat), 738),
  ...foreleg(-4, 600, 25, far(coat), 738),
  fill(right("-140,500 -70,440 0,450 60,470 120,440 180,470 196,550 170,630 80,640 0,660 -90,660 -142,600"), lit(coat)),
  ...coatOf(darker(coat, 0.62)),
  ...hindleg(146, 570, 54, coat),
  ...foreleg(-112, 590, 29, coat),
  ...foreleg(-36, 600, 29, coat),
  fill(right("-120,520 -50,510 0,540 -6,610 -50,640 -104,630"), lighter(coat, 0.6), plain),
];
const stripes = (ink) =>
  ["16,454c 34,458c 30,530c", "62,470c 82,462c 70,540c", "108,446c 130,444c 112,520c", "40,650c 56,644c 50,590c"].map(
    (text) => fill(right(text), ink, plain),
  );
const spots = (ink) =>
  [
    [24, 490],
    [62, 506],
    [100, 478],
    [36, 544],
    [82, 560],
    [50, 600],
    [126, 500],
  ].map(([x, y]) => stroke(circle(x, y, 10, 8), 8, ink));

// All shoulders, with a crest of bristles down its back
const boar = (coat) => {
  const bristles = darker(coat, 0.5);
  return [
    shadow(),
    ...[[22], [9, coat]].map((look) => stroke(rightLine("176,520 214,500 220,540 196,546 206,580"), ...look)),
    ...hoofs(96, 600, 24, far(coat), 738),
    ...hoofs(-6, 610, 24, far(coat), 738),
    fill(
      right(
        "-130,420 -90,330c -66,356 -44,310c -26,346 0,306c 14,350 40,320c 50,366 80,344c 86,396 116,384c 116,430 150,430",
      ),
      lit(bristles, 0.2, 0.1),
    ),
    fill(right("-150,480 -100,390 0,368 90,410 170,460 196,540 170,630 60,676 -60,676 -140,620"), lit(coat)),
    stroke(rightLine("50,440 64,470"), 8, bristles),
    stroke(rightLine("92,470 104,500"), 8, bristles),
    stroke(rightLine("40,520 52,548"), 8, bristles),
    ...hoofs(142, 610, 29, coat),
    ...hoofs(-102, 620, 29, coat),
    ...hoofs(-32, 630, 29, coat),
    fill(right("86,560 120,500 180,520 186,600 150,650 100,630"), lit(coat, 0.2, 0.1)),
  ];
};

// Up on its hind legs, both paws raised
const bear = (coat) => {
  const dark = darker(coat, 0.5);
  const paw = (x) => [
    ...[-30, -10, 10, 30].map((u) =>
      fill(right(`${x + u - 8},276c ${x + u},240c ${x + u + 8},276c`), ivory, { line: 7 }),
    ),
    fill(circle(x, 310, 46, 44), lit(coat)),
    fill(circle(x, 324, 20, 15), dark, plain),
    ...[-24, -8, 8, 24].map((u) => fill(circle(x + u, 294 + Math.abs(u) / 4, 7), dark, plain)),
  ];
  return [
    shadow(),
    ...pair("20,620c 116,600c 128,680 116,710 150,738 146,754c 18,754c 16,700", lit(darker(coat, 0.15))),
    ...[70, 98, 124].flatMap((x) => pair(`${x - 8},736c ${x + 8},736c ${x + 3},756c`, ivory, { line: 7 })),
    fill(mirrored("0,330 90,340 140,420 158,520 146,620 90,676 0,684"), lit(coat)),
    fill(mirrored("0,440 60,450 90,530 78,610 0,650"), lighter(coat, 0.35), plain),
    ...pairLines("112,560 128,580", 8, darker(coat, 0.4)),
    ...pairLines("108,592 122,610", 8, darker(coat, 0.4)),
    ...pair("80,392 130,384 164,392 176,330 236,330 238,400 216,460 160,496 100,480", lit(coat)),
    ...paw(204),
    ...paw(-204),
  ];
};

// Hunched over its forepaws, with a long bare tail
const rat = (coat) => {
  const skin = mix(coat, "#f0a898", 0.6);
  return [
    shadow(),
    ...[[34], [16, skin]].map((look) => stroke(rightLine("120,690 200,716 236,640 200,560 214,480 240,450"), ...look)),
    fill(right("-130,520 -60,430 30,396 120,430 176,520 184,630 150,710 40,730 -70,716 -130,640"), lit(coat)),
    fill(right("-110,560 -50,520 0,560 0,660 -50,700 -100,680"), lighter(coat, 0.4), plain),
    fill(right("60,600 110,560 164,590 170,680 130,728 60,724 40,670"), lit(coat, 0.3, 0.05)),
    fill(right("10,730c 40,704 110,708 120,740 116,756c 6,756c"), skin),
    ...[30, 54].map((x) => stroke(rightLine(`${x},738 ${x - 4},754`), 7)),
    ...[
      [-96, 690],
      [-30, 704],
    ].flatMap(([x, y]) => [
      fill(
        right(
          `${x - 18},${y - 90}c ${x + 20},${y - 90}c ${x + 16},${y} ${x + 18},${y + 34} ${x - 26},${y + 36} ${x - 28},${y + 10} ${x - 14},${y - 10}`,
        ),
        skin,
      ),
      stroke(rightLine(`${x - 8},${y + 18} ${x - 10},${y + 32}`), 7),
    ]),
    ...[
      [70, 450],
      [110, 480],
      [40, 470],
    ].map(([x, y]) => stroke(rightLine(`${x},${y} ${x + 18},${y + 16}`), 8, darker(coat, 0.4))),
  ];
};

// On hooves, with its head held low; mane: a horse's, with the tail that goes with it
const hoofed = (coat, mane) => [
  shadow(),
  mane
    ? fill(right("160,470c 226,460 240,540 226,660c 200,640 190,660 176,620 190,560"), lit(mane))
    : fill(right("160,440c 200,410 222,440 210,490c 186,500 170,490"), lit(coat)),
  ...hoofs(104, 590, 20, far(coat), 738),
  ...hoofs(-4, 590, 20, far(coat), 738),
  fill(right("-130,470 -80,400 0,410 90,420 160,430 190,500 176,590 120,630 20,626 -70,650 -130,590"), lit(coat)),
  fill(right("100,480 150,450 188,500 176,600 140,640 104,610"), lit(coat, 0.25, 0.05)),
  ...hoofs(146, 590, 23, coat),
  ...hoofs(-100, 590, 23, coat),
  ...hoofs(-40, 600, 23, coat),
  fill(right("-120,500 -60,490 -20,540 -40,620 -90,626 -126,570"), lighter(coat, 0.35), plain),
];

// Grey and slow, on legs like columns
const heavy = (coat) => {
  const column = (x, top, colour, foot) => [
    fill(
      right(
        `${x - 38},${top}c ${x + 38},${top}c ${x + 34},${foot - 40} ${x + 44},${foot}c ${x - 44},${foot}c ${x - 34},${foot - 40}`,
      ),
      lit(colour),
    ),
    ...[-24, 0, 24].map((u) =>
      fill(
        right(`${x + u - 10},${foot}c ${x + u - 8},${foot - 18} ${x + u + 8},${foot - 18} ${x + u + 10},${foot}c`),
        ivory,
        { line: 7 },
      ),
    ),
  ];
  return [
    shadow(),
    ...[[24], [10, coat]].map((look) => stroke(rightLine("180,480 216,530 210,600"), ...look)),
    ...column(88, 590, far(coat), 738),
    fill(right("-150,480 -110,390 -20,350 80,360 160,410 204,500 196,600 150,660 0,680 -100,670 -150,600"), lit(coat)),
    ...["60,380 76,420", "106,400 120,440", "140,440 150,480"].map((text) =>
      stroke(rightLine(text), 8, darker(coat, 0.4)),
    ),
    ...column(146, 600, coat, 752),
    ...column(-96, 600, coat, 752),
    ...column(-8, 610, coat, 752),
  ];
};

// Long and low, its back arched
const weasel = (coat) => [
  shadow(),
  fill(right("150,600c 200,590 206,520 190,450c 234,480 242,560 220,630 180,670 140,660"), lit(coat)),
  fill(right("190,450c 228,470 240,510 236,540c 210,530 200,510"), darker(coat, 0.5), plain),
  ...hindleg(100, 640, 34, far(coat), 740),
  fill(right("-120,540 -60,470 20,480 80,450 150,480 180,570 160,650 90,676 20,640 -50,680 -116,650"), lit(coat)),
  ...hindleg(144, 620, 38, coat),
  ...foreleg(-20, 630, 21, far(coat), 742),
  ...foreleg(-96, 630, 23, coat),
  fill(right("-110,560 -50,540 -20,600 -50,660 -100,650"), lighter(coat, 0.6), plain),
];

// Comes down on its prey: wings up, talons first
const bird = (coat) => [
  shadow(),
  ...pair(
    "44,470c 90,330 150,200 226,120c 242,190 240,240 232,280c 244,320 236,360 220,390c 232,430 214,456 188,470c 180,510 150,524 124,524c 100,560 60,560 40,550c",
    lit(darker(coat, 0.2)),
  ),
  ...["90,480 160,330 222,200", "100,500 180,400 230,320", "90,530 160,470 206,420"].flatMap((text) =>
    pairLines(text, 8, darker(coat, 0.5)),
  ),
  fill(mirrored("0,600 44,610 80,690 48,676 26,706 0,684"), lit(darker(coat, 0.35))),
  ...[[42], [22, "#e8a83a"]].flatMap((look) => pairLines("44,630 66,690", ...look)),
  ...[[32], [14, "#e8a83a"]].flatMap((look) =>
    ["66,690 30,720 26,744", "66,690 70,730 66,752", "66,690 108,716 116,740"].flatMap((text) =>
      pairLines(text, ...look),
    ),
  ),
  fill(mirrored("0,380 62,396 104,470 104,560 64,650 0,664"), lit(coat)),
  ...[500, 545, 590].map((y) =>
    stroke(rightLine(`-40,${y} -20,${y + 14} 0,${y} 20,${y + 14} 40,${y}`), 8, darker(coat, 0.4)),
  ),
];

// Knuckles on the ground
const monkey = (coat) => [
  shadow(),
  ...[[40], [20, coat]].map((look) => stroke(rightLine("60,660 170,690 216,610 190,540 220,500"), ...look)),
  ...pair("16,610c 84,590 120,640 96,700 116,740 112,754c 16,754c 30,700", lit(darker(coat, 0.15))),
  fill(mirrored("0,390 70,396 104,470 100,590 60,650 0,660"), lit(coat)),
  fill(mirrored("0,450 44,460 62,540 40,620 0,630"), "#e8b890", { line: 8 }),
  ...pair(
    "60,400c 130,400 176,480 186,580 176,680 190,730 180,752c 120,752c 128,700 130,600 96,500",
    lit(coat, 0.26, 0.08),
  ),
  ...pairLines("146,728 146,750", 7),
  ...pairLines("164,728 164,750", 7),
];

// What hangs between its wings, which its head has
const bat = (coat) => [
  shadow(),
  ...pairLines("30,610 34,656", 30),
  ...pairLines("30,610 34,656", 13, darker(coat, 0.3)),
  fill(mirrored("0,340 70,370 104,470 84,590 0,630"), lit(coat)),
  fill(mirrored("0,420 46,440 64,500 50,570 0,592"), lighter(coat, 0.4), plain),
];

// Its neck ends at the back of its head, which looks to the left
const dragon = (coat) => {
  const skin = darker(coat, 0.3),
    pale = lighter(coat, 0.5);
  const claws = (x, foot) =>
    [-30, -12, 6].map((u) =>
      fill(right(`${x + u - 8},${foot - 12}c ${x + u + 8},${foot - 12}c ${x + u - 5},${foot + 6}c`), ivory, {
        line: 7,
      }),
    );
  return [
    shadow(),
    fill(
      right("-20,420c -10,300 10,170 80,60c 100,120 140,130 150,190c 176,220 170,280 120,420c"),
      lit(darker(skin, 0.3)),
    ),
    fill(
      right("130,640 180,656 210,620 200,560c 176,560 188,520 212,490c 236,530 240,600 224,660 190,706 120,700"),
      lit(coat),
    ),
    ...hindleg(76, 580, 48, far(coat), 736),
    ...foreleg(-24, 590, 27, far(coat), 736),
    fill(
      right("-60,300 20,300 70,380 130,430 190,500 190,590 140,650 40,650 -50,670 -116,610 -124,490 -90,400"),
      lit(coat),
    ),
    fill(right("-74,340 -30,360 -20,440 -40,540 -36,650 -80,650 -114,590 -118,490 -88,410"), pale, { line: 8 }),
    ...[420, 470, 520, 570].map((y) => stroke(rightLine(`-104,${y + 5} -42,${y}`), 7, darker(coat, 0.3))),
    ...hindleg(138, 560, 58, coat),
    ...claws(136, 746),
    ...foreleg(-78, 570, 30, coat),
    ...claws(-82, 746),
    fill(
      right(
        "24,470c 10,330 80,170 220,90c 212,160 238,200 232,270c 206,276 196,320 206,370c 166,360 144,390 146,440c 108,424 84,450 76,490c",
      ),
      lit(skin, 0.3, 0.15),
    ),
    ...["40,450 100,270 214,104", "60,440 150,320 228,266", "70,450 140,390 200,366"].map((text) =>
      stroke(rightLine(text), 9, darker(skin, 0.5)),
    ),
  ];
};

const striped = (coat) => cat(coat, stripes),
  spotted = (coat) => cat(coat, spots);
const horse = (coat) => hoofed(coat, darker(coat, 0.55));
// Each with the place of its head: x, y and width, in shares of the picture
module.exports = {
  beasts: {
    狼: wolf,
    鬣: hyena,
    猫: cat,
    虎: striped,
    豹: spotted,
    猪: boar,
    熊: bear,
    鼠: rat,
    蹄: hoofed,
    马: horse,
    犀: heavy,
    鼬: weasel,
    翅: bird,
    猴: monkey,
    蝠: bat,
    龙: dragon,
  },
  heads: {
    狼: [-0.02, 0.25, 0.68],
    鬣: [-0.02, 0.25, 0.66],
    猫: [-0.02, 0.34, 0.66],
    虎: [-0.02, 0.34, 0.66],
    豹: [-0.02, 0.34, 0.66],
    猪: [-0.03, 0.32, 0.66],
    熊: [0.19, 0.07, 0.62],
    鼠: [-0.02, 0.36, 0.66],
    蹄: [0, 0.21, 0.66],
    马: [-0.02, 0.22, 0.66],
    犀: [-0.04, 0.3, 0.68],
    鼬: [0, 0.36, 0.6],
    翅: [0.2, 0.14, 0.6],
    猴: [0.14, 0.1, 0.72],
    蝠: [0.04, 0.05, 0.92],
    龙: [-0.04, 0.06, 0.66],
  },
};
