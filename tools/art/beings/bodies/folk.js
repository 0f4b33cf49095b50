// The bodies of peoples that are no races of the player: both arms hang free, and what is above the belt may wear the
// clothes of a profession. 512 x 768, like the coats of standing.js.
"use strict";
const { mix, lighter, darker, fade } = require("../lib/colour.js");
const { lit, leather, linen, gold } = require("../lib/cloth.js");
const { ivory, plain } = require("../lib/face.js");
const {
  circle,
  mirrored,
  right,
  rightLine,
  fill,
  smooth,
  stroke,
  pair,
  pairLines,
  placed,
} = require("../lib/shapes.js");
const { fist } = require("../lib/hand.js");
const { shadow } = require("./ground.js");

const HIDE = "#8a5c3a";
const belt = (half, y = 550, buckle = gold) => [
  fill(mirrored(`0,${y - 15}c ${half},${y - 18}c ${half + 2},${y + 12}c 0,${y + 15}c`), leather),
  fill(circle(0, y - 1, 17), buckle, { line: 9 }),
];
const boots = (coat) => [
  ...pair("14,610c 106,600c 104,690 104,712 138,736 138,754c 16,754c", lit(darker(coat, 0.15))),
  ...pair("14,680c 106,672c 106,712 138,736 138,754c 16,754c", leather),
];
// Rags below the belt
const kilt = (half, foot, colour = HIDE) =>
  fill(
    mirrored(
      `0,540 ${half},536c ${half + 14},${foot - 20}c ${half * 0.72},${foot - 36}c ${half * 0.5},${foot}c ${half * 0.24},${foot - 24}c 0,${foot + 6}`,
    ),
    lit(colour),
  );
const nails = (xs, y, colour = ivory) =>
  xs.flatMap((x) => pair(`${x - 8},${y - 10}c ${x + 8},${y - 10}c ${x + 3},${y + 8}c`, colour, { line: 7 }));

// Through joints, each [x, y, half its width]
function limb(joints, colour) {
  const sides = [1, -1].map((side) =>
    joints.map(([x, y, half], i) => {
      const [from, to] = [joints[Math.max(0, i - 1)], joints[Math.min(joints.length - 1, i + 1)]];
      const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
      return [256 + x - (side * half * (to[1] - from[1])) / length, y + (side * half * (to[0] - from[0])) / length];
    }),
  );
  return fill(smooth([...sides[0], ...sides[1].reverse()]), lit(colour, 0.26, 0.12));
}

// Broad below, with fins wherever there is room for one
const fish = (coat) => {
  const fin = lit(mix(coat, "#e8823a", 0.8)),
    ray = darker(mix(coat, "#e8823a", 0.8), 0.4);
  return [
    shadow(),
    ...pair("150,470c 214,440 238,470c 222,486 236,512c 212,514 206,540c 180,530 160,540c", fin),
    ...pairLines("164,490 208,474", 7, ray),
    ...pairLines("166,514 206,508", 7, ray),
    ...pair(
      "20,620c 82,610c 80,690 92,710 150,740c 132,758c 106,746 94,760c 76,748 56,760c 36,750 14,758c 24,700",
      lit(coat),
    ),
    ...pairLines("60,724 58,744", 7, darker(coat, 0.45)),
    ...pairLines("92,722 100,740", 7, darker(coat, 0.45)),
    fill(mirrored("0,376 70,384 104,430 124,520 122,600 84,646 0,652"), lit(coat)),
    fill(mirrored("0,430 44,438 74,500 78,580 48,630 0,636"), lighter(mix(coat, "#f8e8b0", 0.5), 0.4), plain),
    ...[470, 504, 538, 572].flatMap((y, i) =>
      (i % 2 ? [-34, 0, 34] : [-18, 18]).map((x) =>
        stroke(rightLine(`${x - 16},${y} ${x},${y + 11} ${x + 16},${y}`), 6, darker(coat, 0.25)),
      ),
    ),
    kilt(110, 676, "#5a8a4a"),
    ...belt(122, 558, "#fff0d8"),
  ];
};

// All belly
const ogre = (coat) => [
  shadow(),
  ...pair("14,610c 112,600c 112,690 108,716 142,752c 16,752c", lit(darker(coat, 0.15))),
  ...nails([66, 94, 120], 748),
  kilt(128, 690),
  fill(mirrored("0,374 96,382 132,440 152,530 140,606 84,648 0,656"), lit(coat)),
  ...pairLines("16,462 60,470 104,446", 8, darker(coat, 0.35)),
  fill(circle(0, 590, 8, 10), darker(coat, 0.5), plain),
  ...pairLines("60,640 110,622 142,580", 8, darker(coat, 0.35)),
  ...[[36], [18, "#a8703c"]].map((look) => stroke(rightLine("-112,396 -20,470 60,540 136,566"), ...look)),
  fill(circle(-24, 466, 22), ivory),
];

// Shaggy, with claws
const furred = (coat) => [
  shadow(),
  ...pair("14,610c 96,600c 112,640 104,664c 116,690 106,710c 136,726 138,752c 16,752c 10,690", lit(darker(coat, 0.2))),
  ...nails([62, 88, 114], 750),
  fill(
    mirrored(
      "0,372 90,380 124,430 138,490c 128,504 142,530c 130,548 140,580c 120,600 116,626c 92,620 74,652c 50,636 30,660c 14,646 0,656",
    ),
    lit(coat),
  ),
  fill(
    mirrored("0,420c 20,440 44,428c 50,456 74,462c 62,484 76,510c 56,512 48,538c 30,526 0,546"),
    lighter(coat, 0.4),
    plain,
  ),
  ...pairLines("96,470 104,496", 8, darker(coat, 0.4)),
  ...pairLines("92,520 98,544", 8, darker(coat, 0.4)),
  kilt(104, 680),
  ...belt(122, 560, ivory),
];

// Heavy in the shoulders, where the bristles stand; on hooves
const boar = (coat) => {
  const bristles = darker(coat, 0.5);
  return [
    shadow(),
    ...pair(
      "30,400 70,340c 88,366 110,346c 118,374 146,362c 146,392 176,392c 166,416 190,432c 170,470 120,470",
      lit(bristles, 0.2, 0.1),
    ),
    ...pair("16,600c 94,590c 104,650 86,700 90,726c 22,726c 28,690", lit(darker(coat, 0.2))),
    ...pair("20,722c 92,722c 106,756c 10,756c", "#4a3a30"),
    ...pairLines("56,734 56,752", 7),
    fill(mirrored("0,374 92,382 128,440 134,530 122,600 80,636 0,644"), lit(coat)),
    fill(mirrored("0,450 48,456 74,520 64,590 0,620"), mix(coat, "#f0a088", 0.45), plain),
    ...pairLines("88,470 96,490", 8, bristles),
    ...pairLines("94,510 100,530", 8, bristles),
    kilt(108, 676, "#6a5a48"),
    ...belt(124, 556),
    ...[[34], [17, "#6a4a34"]].map((look) => stroke(rightLine("104,398 20,470 -60,530 -118,548"), ...look)),
  ];
};

// Lean and bent, on a dog's legs
const hound = (coat) => [
  shadow(),
  fill(
    right("-60,600c -150,600 -200,560 -222,500c -236,570 -214,640 -150,660 -90,664 -50,650"),
    lit(darker(coat, 0.2)),
  ),
  ...pair(
    "14,600c 92,590c 112,640 92,680 66,700 72,722 104,738 104,754c 18,754c 26,700 40,670 20,640",
    lit(darker(coat, 0.18)),
  ),
  ...nails([48, 70, 92], 752, "#4a3a30"),
  fill(mirrored("0,374 72,382 108,430 112,500 90,560 94,610 60,640 0,646"), lit(coat)),
  fill(
    mirrored("0,390 60,396 84,430c 70,444 76,468c 56,470 52,498c 34,490 24,520c 10,508 0,530"),
    lit(lighter(coat, 0.35), 0.2, 0.05),
  ),
  kilt(88, 672, "#7a4a3a"),
  ...belt(98, 556, ivory),
];

// Small, with much too large feet
const small = (coat) => [
  shadow(),
  ...pair("20,610c 72,600c 70,680 84,700 134,730 134,754c 16,754c 24,690", lit(darker(coat, 0.12))),
  ...pairLines("84,738 84,752", 7),
  ...pairLines("108,738 110,752", 7),
  fill(mirrored("0,378 62,386 90,440 96,540 84,620 0,632"), lit(coat)),
  fill(mirrored("0,440c 20,444 66,388c 92,440 96,540 90,560c 0,566c"), lit("#9a6a44", 0.2, 0.3)),
  ...pairLines("0,446 0,540", 8, "#4a2c1c"),
  ...[470, 506].map((y) => stroke(rightLine(`-16,${y} 16,${y + 8}`), 7, "#f0dcb4")),
  fill(right("40,500 74,496 78,532 44,536"), linen, { line: 8 }),
  kilt(86, 668, "#6a6a4a"),
  ...belt(94, 558),
];

// The same with a rat's tail
const digger = (coat) => {
  const tail = rightLine("-40,640 -140,690 -196,640 -180,570"),
    [ground, ...body] = small(coat);
  return [ground, stroke(tail, 34), stroke(tail, 16, mix(coat, "#f0a088", 0.4)), ...body];
};

// Skin above, stone below, as its head is
const crag = (coat) => {
  const stone = lit(mix(coat, "#7c7888", 0.8), 0.3, 0.25),
    crack = darker(mix(coat, "#7c7888", 0.8), 0.5);
  return [
    shadow(),
    ...pair("12,610c 100,596c 124,660c 140,752c 20,752c 10,680c", stone),
    ...pairLines("28,680 70,666 124,690", 8, crack),
    ...pairLines("72,668 80,716", 8, crack),
    fill(mirrored("0,374 92,384 130,440 134,540 120,610 0,640"), lit(coat)),
    ...pairLines("10,470 60,482 110,456", 8, darker(coat, 0.4)),
    ...pair("66,400c 96,358c 152,362c 186,406c 176,452c 116,446c", stone),
    ...pairLines("110,372 124,410 116,440", 8, crack),
    kilt(112, 680, "#6a5a4a"),
    ...belt(128, 558, "#a8a4b0"),
  ];
};

// A snake's from the waist on
const serpent = (coat) => {
  const pale = lighter(mix(coat, "#f8e8b0", 0.5), 0.35),
    dark = darker(coat, 0.35),
    fin = lit(mix(coat, "#c85a7a", 0.7));
  return [
    shadow(),
    fill(
      right(
        "150,690c 206,690 226,640 208,590c 226,584 240,560 236,530c 200,536 178,560 184,592c 184,630 170,650 130,650c",
      ),
      lit(coat),
    ),
    fill(right("206,590c 240,590 250,556 236,526c 206,530 178,546 184,592c"), fin),
    fill(mirrored("0,640 120,636 186,676 186,726 120,756 0,758"), lit(darker(coat, 0.12))),
    ...[-130, -86, -42, 2, 46, 90, 134].map((x) => stroke(rightLine(`${x - 10},740 ${x},716 ${x + 14},706`), 7, dark)),
    fill(
      right(
        "-96,540c -120,620 -170,640 -170,686 -110,716 0,712 120,700 150,670c 110,650 40,666 0,650 60,620 92,590 96,540c",
      ),
      lit(coat),
    ),
    fill(
      right("-46,560c -60,630 -120,650 -122,684 -60,700 -10,690c -40,676 -30,650 20,620 48,590 52,560c"),
      pale,
      plain,
    ),
    ...[588, 616, 642].map((y, i) =>
      stroke(rightLine(`${-50 - i * 20},${y} ${-10 - i * 18},${y + 12} ${40 - i * 26},${y}`), 7, mix(coat, pale, 0.3)),
    ),
    ...pair("140,460c 190,436 216,456c 204,476 212,500c 184,502 160,516c", fin),
    fill(mirrored("0,376 62,384 90,436 84,500 92,566 0,580"), lit(coat)),
    ...[440, 470, 500].flatMap((y, i) =>
      (i % 2 ? [-28, 28] : [0]).map((x) => stroke(rightLine(`${x - 14},${y} ${x},${y + 10} ${x + 14},${y}`), 6, dark)),
    ),
    fill(mirrored("0,410c 66,386 88,420 70,462 30,466 0,440"), fade("#ffe9a6", "#cc8e2c"), { line: 9 }),
    fill(mirrored("0,540 92,530c 104,580 56,570 40,612c 24,584 0,600"), lit("#3a6a8a")),
    ...belt(94, 546),
  ];
};

// A horse's, which stands behind him
const centaur = (coat) => {
  const hide = mix(coat, "#7a4020", 0.5),
    hoof = "#3a2a24";
  const leg = (x, foot) => [
    fill(
      right(
        `${x - 28},600c ${x + 26},600c ${x + 18},680 ${x + 16},${foot - 26}c ${x - 18},${foot - 26}c ${x - 16},680`,
      ),
      lit(darker(hide, x < -40 ? 0.25 : 0)),
    ),
    fill(right(`${x - 20},${foot - 28}c ${x + 18},${foot - 28}c ${x + 28},${foot}c ${x - 28},${foot}c`), hoof),
  ];
  return [
    shadow(),
    fill(right("-190,520c -236,520 -250,580 -236,680c -216,660 -196,620 -184,570"), lit(darker(hide, 0.5))),
    ...leg(-170, 736),
    ...leg(-112, 748),
    fill(right("60,540c -20,500 -130,476 -186,510 -214,560 -200,640 -150,656 -60,640 40,668"), lit(hide)),
    ...leg(-18, 756),
    ...leg(52, 752),
    fill(right("-64,540c 84,540c 96,600 84,650 20,666 -40,650 -70,600"), lit(hide)),
    fill(mirrored("0,376 70,384 102,436 98,510 88,566 0,580"), lit(coat)),
    ...pairLines("8,466 50,476 88,456", 8, darker(coat, 0.4)),
    stroke(rightLine("0,480 0,540"), 8, darker(coat, 0.4)),
    ...belt(94, 552),
    ...[[34], [17, "#7a5238"]].map((look) => stroke(rightLine("-88,398 -10,470 84,540"), ...look)),
  ];
};

// Feathers down to the talons; its wings belong to its head
const harpy = (coat) => {
  const skin = "#f0c8a8";
  return [
    shadow(),
    ...pairLines("44,650 52,736", 40),
    ...pairLines("44,650 52,736", 20, "#e0a83a"),
    ...pairLines("20,752 52,736 92,752", 30),
    ...pairLines("20,752 52,736 92,752", 13, "#e0a83a"),
    fill(mirrored("0,376 58,386 82,440 78,520 0,560"), lit(skin)),
    fill(mirrored("0,420c 40,396 84,404 92,470c 74,474 70,500c 50,490 40,512c 20,500 0,516"), lit(coat)),
    fill(
      mirrored("0,530 84,524c 110,570 116,620c 96,616 92,660c 70,640 58,680c 36,650 24,690c 10,670 0,690"),
      lit(coat),
    ),
    ...pairLines("30,580 34,640", 8, darker(coat, 0.4)),
    ...pairLines("70,570 82,620", 8, darker(coat, 0.4)),
    ...belt(84, 536),
  ];
};

// On a goat's legs
const satyr = (coat) => {
  const fur = darker(coat, 0.55);
  return [
    shadow(),
    ...pair("2,560c 92,552c 122,610 100,660c 110,676 84,690c 76,710 80,728c 30,728c 40,690 16,660", lit(fur, 0.3, 0.1)),
    ...pair("26,724c 82,724c 94,756c 16,756c", "#3a2a24"),
    ...pairLines("50,600 58,640", 8, darker(fur, 0.4)),
    fill(mirrored("0,376 64,384 96,436 90,510 94,566 0,580"), lit(coat)),
    ...pairLines("8,462 48,472 84,452", 8, darker(coat, 0.4)),
    fill(mirrored("0,548 96,540c 104,566 88,590c 70,574 52,610c 30,584 16,616c 6,600 0,612"), lit(fur, 0.3, 0.1)),
    ...belt(94, 546),
  ];
};

// What holds together without anything between
const bones = (coat) => {
  const bone = lit(coat, 0.2, 0.12),
    shank = (text) => [[34], [16, coat]].flatMap((look) => pairLines(text, ...look));
  return [
    shadow(),
    ...shank("44,600 56,660"),
    ...shank("56,670 54,734"),
    ...pair("14,736c 44,722 92,732 106,756c 14,756c", bone),
    ...pair("38,650 56,642 74,652 72,676 54,684 40,674", bone, { line: 9 }),
    fill(mirrored("0,380c 16,380c 18,600c 0,600c"), bone),
    ...[430, 462, 494, 524]
      .map((y, i) => [y, [78, 84, 76, 58][i]])
      .flatMap(([y, x]) => [
        stroke(rightLine(`${-x},${y} ${-x * 0.6},${y - 12} 0,${y + 6} ${x * 0.6},${y - 12} ${x},${y}`), 32),
        stroke(rightLine(`${-x},${y} ${-x * 0.6},${y - 12} 0,${y + 6} ${x * 0.6},${y - 12} ${x},${y}`), 15, coat),
      ]),
    ...pair("4,400c 60,380 112,392c 118,416 60,414 4,424c", bone),
    fill(mirrored("0,570c 40,580 84,556c 96,600 60,640 20,620c 0,650"), bone),
    kilt(76, 668, "#6a4a5a"),
    ...belt(84, 566, "#a8a4a0"),
  ];
};

// What it was buried in has seen better days
const corpse = (coat) => [
  shadow(),
  ...pair("12,600c 88,590c 84,690 92,716 124,738 122,754c 14,754c 20,690", lit(darker(coat, 0.15))),
  fill(mirrored("0,548 92,544c 98,690c 78,664 62,700c 44,676 20,694c 10,640 0,620"), lit("#5a5468")),
  fill(mirrored("0,376 66,384 100,430 96,560 0,570"), lit(coat)),
  ...[470, 494, 518].flatMap((y) => pairLines(`24,${y} 56,${y - 6} 78,${y + 6}`, 7, darker(coat, 0.4))),
  fill(
    mirrored(
      "0,470c 22,450 70,380c 124,404 136,450c 116,444 104,470c 106,520 98,564c 78,540 60,566c 50,520 30,500 0,480",
    ),
    lit("#a89c88", 0.2, 0.3),
  ),
  ...belt(96, 556, "#8a8a8a"),
];

// Thin as twigs, in a coat of leaves
const sprite = (coat) => [
  shadow(),
  ...[[30], [14, darker(coat, 0.2)]].flatMap((look) => [
    ...pairLines("30,640 36,730", ...look),
    ...pairLines("36,738 80,748", ...look),
  ]),
  fill(mirrored("0,386 50,392 66,450 60,540 0,560"), lit(coat)),
  ...pair("0,480c 50,470 104,560 116,660c 70,640 20,600 0,540", lit(mix(coat, "#4a7a2c", 0.5))),
  fill(mirrored("0,470 40,480 70,580 40,650 0,700c"), lit(mix(coat, "#4a7a2c", 0.35))),
  stroke(rightLine("0,500 0,670"), 8, darker(coat, 0.5)),
  ...pairLines("4,560 34,590", 7, darker(coat, 0.5)),
  ...pair("10,440c 40,390 80,384 112,412c 90,450 50,460", lit(mix(coat, "#4a7a2c", 0.35))),
];

// In rags, which it has pulled about itself
const gaunt = (coat) => [
  shadow(),
  ...pair("14,620c 72,610c 64,690 74,716 106,738 104,754c 14,754c 20,690", lit(darker(coat, 0.2))),
  fill(
    mirrored("0,376 64,384 98,440 92,540 112,690c 84,664 68,708c 46,676 26,716c 10,690 0,700"),
    lit("#5a4a44", 0.25, 0.2),
  ),
  ...pairLines("50,600 56,670", 8, "#2c2020"),
  ...pairLines("16,610 18,680", 8, "#2c2020"),
  fill(mirrored("0,380c 50,372 108,392 124,450c 96,440 84,470c 60,450 40,480c 20,460 0,484"), lit("#8a4a40")),
  ...belt(94, 552, "#a8a4a0"),
];

// All in plate, under a torn cape
const knight = (coat) => {
  const plate = lit(coat, 0.35, 0.15),
    dark = darker(coat, 0.5);
  return [
    shadow(),
    fill(
      mirrored("0,372 80,376 150,430 176,560 186,716c 156,690 136,724c 110,690 84,720c 50,690 0,700"),
      lit(dark, 0.15),
    ),
    ...pair("16,600c 84,590c 84,690 92,716 118,738 118,754c 16,754c 20,690", plate),
    ...pair("20,650 50,636 84,652 74,684 48,694 24,682", lit(coat, 0.5, 0)),
    ...pairLines("24,720 90,720", 8, dark),
    fill(mirrored("0,374 74,382 108,430 106,520 84,566 0,576"), plate),
    ...pairLines("0,430 40,450 90,430", 8, dark),
    stroke(rightLine("0,430 0,540"), 8, dark),
    ...pairLines("8,520 50,516 92,500", 8, dark),
    fill(mirrored("0,548 88,540c 104,630c 60,616 52,650c 24,622 0,664c"), plate),
    ...pairLines("50,560 52,640", 8, dark),
    ...belt(96, 552, "#d8d4dc"),
    ...pair("60,396c 90,362 140,364 162,392c 166,430 140,446 104,440c", lit(coat, 0.5, 0.05)),
    ...pair("104,366c 122,322c 138,370c", ivory, { line: 9 }),
  ];
};

// An orc behind a drum: its skin is a map
const drummer = (coat) => [
  shadow(),
  ...boots(coat),
  kilt(112, 690, "#7a3a2c"),
  fill(mirrored("0,374 96,382 130,440 128,530 110,600 0,620"), lit(coat)),
  ...pairLines("10,462 60,476 108,450", 8, darker(coat, 0.4)),
  ...[[38], [20, "#7a4a2c"]].flatMap((look) => pairLines("96,390 60,470 84,560", ...look)),
  fill(circle(0, 590, 104, 92), fade("#c8503a", "#7a2418")),
  fill(circle(0, 590, 80, 70), fade("#fff3d8", "#dcc090")),
  ...["-62,600 -30,570 0,592 34,560 62,574", "0,592 10,630 40,640"].map((text) =>
    stroke(rightLine(text), 8, "#8a5a34"),
  ),
  stroke("M210 566l18 18M228 566l-18 18", 9, "#c8382c"),
  ...[30, 90, 150, 210, 270, 330].map((turn) => {
    const angle = (turn * Math.PI) / 180;
    return fill(circle(92 * Math.cos(angle), 590 + 81 * Math.sin(angle), 9), ivory, { line: 7 });
  }),
  ...pair("58,392c 84,350 140,346 168,386c 172,430 140,446 96,440c", lit("#6a4a38")),
  ...pair("84,360c 92,312c 116,354c", ivory, { line: 9 }),
  ...pair("122,358c 146,316c 152,370c", ivory, { line: 9 }),
];

// out: how far their shoulders are from the axis; thick: half their arms' width; long: those arms; skin: of these, if the
// body's colour is that of feathers; weapon: what they have in their hand (belongings/)
const peoples = {
  鳍: { draw: fish, out: 88, thick: 25, weapon: "trident" },
  腹: { draw: ogre, out: 112, thick: 38, long: 1.08, weapon: "club" },
  毛: { draw: furred, out: 106, thick: 35, long: 1.05, weapon: "axe" },
  鬃: { draw: boar, out: 106, thick: 33, long: 1.02, weapon: "axe" },
  犬: { draw: hound, out: 88, thick: 25, long: 1.05, weapon: "sabre" },
  矮: { draw: small, out: 74, thick: 20, long: 0.96, weapon: "sabre" },
  挖: { draw: digger, out: 74, thick: 20, long: 0.96, weapon: "pickaxe" },
  岭: { draw: crag, out: 110, thick: 36, long: 1.06, weapon: "club" },
  盘: { draw: serpent, out: 78, thick: 22, weapon: "trident" },
  骑: { draw: centaur, out: 88, thick: 26, weapon: "spear" },
  羽: { draw: harpy, out: 70, thick: 19, skin: "#f0c8a8", weapon: "spear" },
  羊: { draw: satyr, out: 82, thick: 24, weapon: "club" },
  骨: { draw: bones, out: 100, thick: 13, weapon: "sword" },
  尸: { draw: corpse, out: 86, thick: 23, weapon: "bone" },
  铁: { draw: knight, out: 96, thick: 27, weapon: "sword" },
  鼓: { draw: drummer, out: 110, thick: 35, long: 1.04, weapon: "mallet" },
  叶: { draw: sprite, out: 60, thick: 13, weapon: "branch" },
  瘦: { draw: gaunt, out: 84, thick: 18, long: 1.05, weapon: "sickle" },
};

const HIGH = 406; // of a shoulder
const reach = (out) => Math.min(out + 60, 146); // of the hand that strikes: what it holds needs room beside it
const sizeOf = (thick) => 0.34 + thick / 50; // of a hand
// The one that hangs down
function free({ out, thick, long = 1, skin }, coat) {
  const low = HIGH + 146 * long;
  const joints = [
    [-out + 8, HIGH, thick],
    [-out - 38, HIGH + 76 * long, thick * 0.92],
    [-out - 48, low, thick * 0.76],
  ];
  return [
    limb(joints, skin ?? coat),
    ...placed(fist(skin ?? coat, undefined, true), 208 - out, low + 16, 0, sizeOf(thick)),
  ];
}
// The one that strikes, without its hand
const armed = ({ out, thick, long = 1, skin }, coat) => {
  const joints = [
    [out - 10, HIGH, thick],
    [Math.min(out + 32, 138), HIGH + 74 * long, thick * 0.95],
    [reach(out), HIGH + 112 * long, thick * 0.8],
  ];
  return [limb(joints, skin ?? coat)];
};

const each = (make) => Object.fromEntries(Object.entries(peoples).map(([name, look]) => [name, make(look)]));
module.exports = {
  folk: each((look) => (coat) => {
    const [ground, ...body] = look.draw(coat);
    return [ground, ...free(look, coat), ...body];
  }),
  arms: each((look) => (coat) => armed(look, coat)),
  hands: each(
    ({ out, thick, long = 1, skin }) =>
      (coat) =>
        placed(fist(skin ?? coat), 262 + reach(out), HIGH + 118 * long, 8, sizeOf(thick)),
  ),
  shoulders: each(({ out }) => [out - 10, HIGH]),
  weapons: each(({ weapon }) => weapon),
};
