// What the player's peoples wear on the road while they follow no profession: for each its own colour, and clothes as in
// coats.js.
"use strict";
const { lighter, darker, fade } = require("./lib/colour.js");
const { linen, leather, fur, gold, red, lit, folds } = require("./lib/cloth.js");
const { AXIS, mirrored, right, rightLine, circle, fill, stroke, pair, pairLines, placed } = require("./lib/shapes.js");
const { boots, trousers, belt, sleeves, cuffs } = require("./lib/wear.js");

const steel = fade("#f4f1e6", "#8d8f96"),
  bone = fade("#fffbe8", "#d8bc80");
// of trousers
const cloths = {
  grey: fade("#8a8474", "#56503f"),
  brown: fade("#8a6a48", "#553c26"),
  night: fade("#5a5470", "#363048"),
  hide: fade("#7a6248", "#46352a"),
  sea: fade("#5a7a84", "#34505a"),
  ash: fade("#7a7868", "#4a483c"),
  tan: fade("#8a6a4a", "#523c28"),
  plum: fade("#8a5a86", "#523458"),
};
const body = (paint) => fill(mirrored("0,376 56,366 96,396 172,430 214,470 228,560c 0,560c"), paint);
// Open in the middle, over a shirt
const vest = (paint) => pair("52,380 96,396 150,420 158,470 150,560c 42,560c 50,470", paint);
const strap = (way, colour) => [stroke(rightLine(way), 34), stroke(rightLine(way), 19, colour)];
const lines = (ways, width, colour) => ways.map((way) => stroke(rightLine(way), width, colour));
const bag = (x, paint) => [
  fill(right(`${x - 38},548c ${x + 36},544c ${x + 42},606 ${x},616 ${x - 44},606`), paint),
  fill(right(`${x - 40},546c ${x + 38},542c ${x + 34},580 ${x},586 ${x - 36},580`), leather, { line: 9 }),
  fill(circle(x, 580, 8), gold, { line: 7 }),
];
const patch = (x, y, colour) => [
  fill(right(`${x - 24},${y - 24}c ${x + 22},${y - 28}c ${x + 26},${y + 20}c ${x - 20},${y + 24}c`), colour, {
    line: 8,
  }),
  ...lines([`${x - 30},${y - 8} ${x - 16},${y - 10}`, `${x + 16},${y - 6} ${x + 32},${y - 8}`], 6),
];
const wraps = (colour) => [674, 698, 722].flatMap((y) => pairLines(`20,${y + 6} 90,${y - 8}`, 8, colour));

module.exports = {
  // a leather vest, a scarf, a bag at his side
  人类: [
    "#3f7392",
    (coat) => ({
      bust: [
        body(linen),
        ...vest(leather),
        ...pairLines("56,470 70,466", 8, "#f2cd7a"),
        ...pairLines("52,506 66,502", 8, "#f2cd7a"),
        ...strap("-128,408 120,560", "#c88a4c"),
        fill(mirrored("0,366 78,350 116,388 92,428 0,452"), lit(coat)),
        fill(right("-14,430c -60,424c -78,520c -52,508c -30,526c"), lit(coat)),
        ...lines(["-92,384 -30,418 60,420", "-80,406 -10,436"], 8, darker(coat, 0.45)),
      ],
      legs: [...boots(leather, 656), trousers(cloths.grey), ...patch(52, 632, "#c8843a")],
      over: [...belt(), ...bag(70, lit("#b8864c"))],
      arms: [...sleeves(linen), ...cuffs(leather)],
      knees: cloths.grey,
    }),
  ],
  // quilted, with steel shoulders and a rope
  矮人: [
    "#4f6a8c",
    (coat) => ({
      bust: [
        body(lit(coat)),
        ...["120,420 96,560", "168,436 150,560", "210,474 196,560"].flatMap((way) =>
          pairLines(way, 8, darker(coat, 0.45)),
        ),
        ...["90,440 150,470 216,500", "80,490 140,516 220,548"].flatMap((way) => pairLines(way, 8, darker(coat, 0.45))),
        fill(mirrored("0,372 60,362 110,384c 134,412 128,438c 96,436 84,462c 50,452 30,480c 0,468"), fur),
        ...pair("112,424 138,398 186,402 226,440 238,492 206,508 150,490 116,466", steel),
        ...pairLines("150,412 138,442 144,478", 8, "#7d8792"),
        ...pairLines("188,414 190,450 202,494", 8, "#7d8792"),
      ],
      legs: [
        ...boots(leather, 660),
        ...pair("14,716c 66,712c 112,736c 112,758c 16,758c", steel),
        trousers(cloths.brown),
        fill(mirrored("0,540c 98,540c 112,634c 0,644c"), lit(coat)),
        ...["40,560 46,636", "78,556 88,632"].flatMap((way) => pairLines(way, 8, darker(coat, 0.45))),
      ],
      over: [
        fill(mirrored("0,524c 96,518c 100,560c 0,570c"), leather),
        fill("M224 524H288V568H224Z", gold),
        fill("M242 538H270V554H242Z", "#5c3a24", { line: 7 }),
        ...[32, 22].flatMap((r) => [stroke(circle(74, 600, r), 15), stroke(circle(74, 600, r), 7, "#e8cc90")]),
      ],
      arms: [
        ...sleeves(lit("#b8583a")),
        ...cuffs(leather),
        ...pair("72,424 92,394 126,384 158,404 168,446 144,464 106,456 82,446", steel),
        ...pairLines("86,440 98,410 124,398", 7, "#7d8792"),
        ...pairLines("114,448 122,422 148,416", 7, "#7d8792"),
      ],
      knees: cloths.brown,
    }),
  ],
  // a striped waistcoat with pockets full of tools
  侏儒: [
    "#2f8a80",
    (coat) => ({
      bust: [
        body(fade("#fff0c0", "#e0b868")),
        ...vest(lit(coat)),
        ...pairLines("76,420 72,560", 7, lighter(coat, 0.5)),
        ...pairLines("112,420 110,560", 7, lighter(coat, 0.5)),
        ...[456, 496, 534].map((y) => fill(circle(0, y, 9), gold, { line: 7 })),
        ...pair("4,412 50,388c 58,440c", red, { line: 9 }),
        fill(circle(0, 414, 14), "#d8523a", { line: 9 }),
        ...lines(["122,452 124,500", "142,446 146,500"], 17),
        ...lines(["122,452 124,500", "142,446 146,500"], 7, "#dfe6ee"),
        fill(right("100,486c 160,480c 162,534c 104,538c"), leather, { line: 9 }),
      ],
      legs: [
        ...boots(leather, 690),
        ...pair("20,640c 84,636c 84,700c 20,704c", fade("#fff0c0", "#e0b868")),
        ...pairLines("22,662 82,656", 9, "#d8523a"),
        ...pairLines("22,684 82,678", 9, "#d8523a"),
        fill(mirrored("0,540c 100,540c 118,640 84,662 20,656c 10,620 0,616c"), cloths.plum),
        ...patch(-56, 614, "#e8b850"),
      ],
      over: [...belt(leather, "#8fd8f0"), ...bag(72, lit("#c88a4c"))],
      arms: [...sleeves(fade("#fff0c0", "#e0b868")), ...cuffs(leather)],
      knees: cloths.plum,
    }),
  ],
  // a short cloak over a tunic whose hem is cut like leaves
  暗夜精灵: [
    "#3f7a5c",
    (coat) => ({
      bust: [
        body(fade("#c8b8e0", "#8a76ac")),
        fill(mirrored("0,440 40,420 84,560c 0,560c"), leather),
        ...["-26,470 26,486", "26,470 -26,486", "-30,510 30,526", "30,510 -30,526"].map((way) =>
          stroke(rightLine(way), 7, "#f0dcb4"),
        ),
        fill(
          right(
            "-62,366 -110,392 -190,430 -230,480 -236,560c -172,532c -150,552c -110,496 -30,456 60,436 120,448c 176,436c 150,410 96,384 62,366 0,400",
          ),
          lit(coat),
        ),
        ...lines(["-170,440 -190,520", "-120,420 -136,494", "-60,404 -50,450"], 8, darker(coat, 0.45)),
        fill(right("72,396c 92,420 72,452c 50,424"), steel, { line: 9 }),
      ],
      legs: [
        fill(
          right("-20,400c -110,410c -156,560 -162,668c -128,650c -104,684c -72,660c -40,690c 0,660c"),
          lit(darker(coat, 0.3)),
        ),
        trousers(cloths.night),
        ...boots(fade("#7a6a9a", "#463a60"), 634),
        ...pairLines("22,660 88,652", 8, "#d8cce8"),
        fill(
          mirrored("0,540c 96,540c 112,604 98,640c 78,620 62,654c 42,626 30,650c 14,626 0,662c"),
          fade("#c8b8e0", "#8a76ac"),
        ),
      ],
      over: [...belt(leather, "#e8f0ff"), ...bag(-68, lit(coat))],
      arms: [...sleeves(fade("#c8b8e0", "#8a76ac")), ...cuffs(leather), ...pairLines("118,540 174,530", 7, "#f0dcb4")],
      knees: cloths.night,
    }),
  ],
  // hides, teeth, and a fur on one shoulder
  兽人: [
    "#a8442c",
    (coat) => ({
      bust: [
        body(fade("#b88a5a", "#6e4a2c")),
        fill(mirrored("0,430 70,396 96,560c 0,560c"), lit(coat)),
        ...["-30,486 30,500", "30,486 -30,500", "-34,526 34,540", "34,526 -34,540"].map((way) =>
          stroke(rightLine(way), 8, "#f0dcb4"),
        ),
        ...strap("126,410 -120,560", "#6a4428"),
        fill(
          right(
            "-60,384c -104,380 -140,394c -190,404 -206,430c -244,452 -238,482c -250,512 -222,524c -196,500 -184,520c -160,486 -140,502c -122,470 -96,482c -84,446 -56,446c",
          ),
          fur,
        ),
        stroke(rightLine("-70,412 -34,450 0,460 34,450 70,412"), 9, "#4a2c1c"),
        ...pair("14,454c 36,446c 32,490c", bone, { line: 8 }),
        ...pair("42,442c 62,428c 62,470c", bone, { line: 8 }),
      ],
      legs: [
        ...boots(fur, 690),
        trousers(cloths.hide),
        ...wraps("#e0c090"),
        fill(mirrored("0,540c 98,536c 108,616c 74,604 62,640c 40,616 22,676c 0,650c"), fade("#b88a5a", "#6e4a2c")),
        fill(mirrored("0,540c 30,540c 34,670c 0,694c"), lit(coat)),
      ],
      over: [
        fill(mirrored("0,526c 96,520c 100,558c 0,568c"), leather),
        fill(circle(0, 546, 24, 22), bone),
        ...pair("4,542 14,538 16,548 8,552", "#20130b", { line: 0 }),
      ],
      arms: [...sleeves(fade("#b88a5a", "#6e4a2c")), ...cuffs(leather), ...pairLines("118,540 174,530", 8, "#d8dce4")],
      knees: cloths.hide,
    }),
  ],
  // a woven poncho with a fringe
  巨魔: [
    "#c8612c",
    (coat) => ({
      bust: [
        body(linen),
        fill(mirrored("0,400 60,376 140,404 204,448 222,520c 150,536 70,560c 0,560c"), lit(coat)),
        ...[
          ["8,482c 40,456c 74,478c 108,450c 142,470c 176,446c 206,462c", 22, "#fff0c8"],
          ["8,482c 40,456c 74,478c 108,450c 142,470c 176,446c 206,462c", 9, "#2f8a80"],
          ["0,530c 34,508c 70,530c 106,504c 142,522c 180,496c 214,506c", 11, "#ffd070"],
        ].flatMap((look) => pairLines(...look)),
        ...[0, 30, -30, 58, -58].flatMap((x, i) =>
          fill(circle(x, 436 - Math.abs(x) / 2.6, 12), ["#d8523a", "#fff0c8", "#fff0c8", "#2f8a80", "#2f8a80"][i], {
            line: 8,
          }),
        ),
      ],
      legs: [...boots(leather, 716), trousers(cloths.sea), ...wraps("#f0dcb4"), ...patch(50, 626, "#e8a850")],
      over: [
        fill(mirrored("0,520c 92,500c 108,560c 60,590 0,604c"), lit(coat)),
        ...pairLines("0,576c 30,556c 60,568c 98,536c", 11, "#ffd070"),
        ...[8, 34, 60, 86].flatMap((x) => pairLines(`${x},${604 - x / 2.4} ${x + 4},${630 - x / 2.4}`, 9, "#fff0c8")),
      ],
      arms: [...sleeves(linen), ...cuffs(fade("#2f8a80", "#1c5a54"))],
      knees: cloths.sea,
    }),
  ],
  // the coat of his burial, mended by himself
  被遗忘者: [
    "#5c4a70",
    (coat) => ({
      bust: [
        body(fade("#c8c4a8", "#8a8670")),
        ...pairLines("14,440 20,560", 7, "#6a6650"),
        ...pair("44,410 58,352c 108,372 118,400c 176,430 216,470 230,560c 60,560c", lit(coat)),
        ...pair("44,410 84,420c 74,448c 100,462c 58,540c", lit(coat, 0.45, 0)),
        ...folds("150,450 166,520", coat),
        fill(right("128,470c 178,462c 186,514c 134,520c"), fade("#a8a060", "#6a6838"), { line: 8 }),
        ...lines(["120,484 136,482", "122,504 138,502", "174,476 192,474", "178,498 194,496"], 6),
        ...strap("-140,412 60,560", "#7a5a3a"),
      ],
      legs: [
        fill(
          mirrored("0,530c 96,530c 124,640 146,704c 116,690c 104,724c 78,694c 50,716c 0,700c"),
          lit(darker(coat, 0.2)),
        ),
        ...boots(fade("#6a5a4a", "#3a3028"), 670),
        trousers(cloths.ash),
        ...patch(-52, 640, "#a85a3a"),
        ...pair("52,530c 98,530c 118,620 132,690c 100,676c 84,700c", lit(coat)),
      ],
      over: [
        ...[17, 8].flatMap((width, i) => [
          stroke(rightLine("-94,540 0,554 94,538"), width, i ? "#e8cc90" : undefined),
          stroke(rightLine("16,552 26,600"), width, i ? "#e8cc90" : undefined),
        ]),
        ...bag(-66, lit("#8a7a5a")),
      ],
      arms: [
        ...sleeves(lit(coat)),
        ...cuffs(linen),
        ...pairLines("116,538 172,532", 7, "#8a7a5a"),
        ...pairLines("118,558 174,550", 7, "#8a7a5a"),
      ],
      knees: cloths.ash,
    }),
  ],
  // a striped blanket over one shoulder, held by a harness
  牛头人: [
    "#2f7a84",
    (coat) => ({
      bust: [
        body(fade("#d8b080", "#94683c")),
        ...["110,430 120,560", "170,450 180,560"].flatMap((way) => pairLines(way, 8, "#6a4428")),
        fill(right("-66,380 -130,400 -200,446 -232,500 -236,560c 90,560c 40,490 -10,430"), lit(coat)),
        ...lines(["-164,420 -60,560"], 30, "#fff0c8"),
        ...lines(["-164,420 -60,560"], 12, "#d8523a"),
        ...lines(["-106,396 10,560"], 12, "#ffd070"),
        ...strap("116,404 -60,560", "#7a4a28"),
        ...placed(
          [
            fill("M0 -26C20 -20 24 6 28 20H-28C-24 6 -20 -20 0 -26Z", gold, { line: 9 }),
            fill("M-7 22H7V32H-7Z", "#8a5a24", { line: 7 }),
          ],
          AXIS + 40,
          472,
        ),
      ],
      legs: [
        ...boots(fur, 680),
        trousers(cloths.tan),
        ...wraps("#f0dcb4"),
        fill(mirrored("0,540c 98,540c 112,650c 0,662c"), fade("#d8b080", "#94683c")),
        fill(right("-98,540c 10,540c 0,690c -110,676c"), lit(coat)),
        ...lines(["-104,632 4,644"], 28, "#fff0c8"),
        ...lines(["-104,632 4,644"], 11, "#d8523a"),
      ],
      over: [...belt(leather, "#8fd8f0"), ...bag(70, lit("#b8864c"))],
      arms: [...sleeves(fade("#d8b080", "#94683c")), ...cuffs(leather), ...pairLines("118,540 174,530", 8, "#8fd8f0")],
      knees: cloths.tan,
    }),
  ],
};
