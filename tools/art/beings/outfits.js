// What each profession wears, down to the feet: the clothes of its portrait (professions.js), with legs and arms.
"use strict";
const { fade } = require("./lib/colour.js");
const { leather, fur, gold, lit, folds } = require("./lib/cloth.js");
const { AXIS, circle, mirrored, right, rightLine, fill, stroke, pair, pairLines, placed } = require("./lib/shapes.js");
const { boots, shoes, trousers, robe, belt, sleeves, cuffs } = require("./lib/wear.js");

const steel = fade("#f4f1e6", "#8d8f96"),
  dark = fade("#4a4450", "#2a2630");
const pads = (paint) => pair("72,424 92,394 126,384 158,404 168,446 144,464 106,456 82,446", paint);

// legs: what is below the belt; over: what else lies on the chest; arms: in pairs (lib/wear.js); knees: the colours of
// who sits on the ground, and of his shoes
module.exports = {
  战士: {
    legs: [
      trousers(fade("#7a2228", "#4e161c")),
      ...boots(steel, 640),
      ...pair("10,640c 20,622 82,618 96,636c 84,664 26,666", steel),
      ...pairLines("24,704 88,700", 8, "#7d8792"),
      ...pairLines("24,730 94,728", 8, "#7d8792"),
      ...pair("22,548c 104,540c 122,628c 76,646 34,636c", steel),
      ...pairLines("32,590 110,582", 8, "#7d8792"),
      fill(mirrored("0,548c 30,548c 36,664c 0,688c"), fade("#c8404a", "#8a2026")),
      ...pairLines("22,560 26,660", 7, "#f2cd7a"),
    ],
    over: belt(),
    arms: [
      ...sleeves(lit("#b5343a")),
      ...cuffs(steel),
      ...pads(gold),
      ...pair("86,420 102,400 126,394 150,410 158,440 138,452 108,446 92,436", steel, { line: 8 }),
    ],
    knees: [fade("#7a2228", "#4e161c"), steel],
  },
  圣骑士: {
    legs: [
      trousers(fade("#d8c8a0", "#a08c60")),
      ...boots(gold, 650),
      ...pair("12,650c 24,632 80,630 94,646c 82,670 28,672", gold),
      fill(mirrored("0,540c 96,540c 118,680c 60,692 0,692"), fade("#fff6e0", "#d0bc90")),
      stroke(rightLine("-114,664 -60,676 0,677 60,676 114,664"), 11, "#d8a040"),
      ...folds("70,580 84,656", "#d8c8a0"),
      ...[0, 45, 90, 135].flatMap((a) => placed([stroke("M0 -26V26", 9, "#d8a040")], AXIS, 618, a)),
      fill(circle(0, 618, 14), "#fff3c4", { line: 8 }),
    ],
    over: belt(gold, "#8fd8f0"),
    arms: [
      ...sleeves(lit("#f1e6cc")),
      ...cuffs(gold),
      ...pads(gold),
      ...pairLines("84,440 94,404 126,396", 8, "#a8742c"),
      ...pairLines("112,446 120,416 148,412", 8, "#a8742c"),
    ],
    knees: [fade("#fff6e0", "#d0bc90"), gold],
  },
  猎人: {
    legs: [
      ...["-150,316 -92,430", "-168,336 -104,440"].flatMap((way) => [
        stroke(rightLine(way), 17),
        stroke(rightLine(way), 7, "#f3dfb0"),
      ]),
      fill(right("-176,352c -142,310 -128,330c -140,352c"), "#d8523a", { line: 8 }),
      trousers(fade("#7f9a46", "#4a5e2a")),
      ...boots(leather, 640),
      ...pair("10,640c 96,632c 100,664c 14,670c", fur, { line: 9 }),
      fill(mirrored("0,540c 98,540c 110,622c 86,612 70,634c 48,616 30,638c 14,620 0,640c"), lit("#7d5a34")),
    ],
    over: belt(),
    arms: [
      ...sleeves(lit("#7d5a34")),
      ...cuffs(leather),
      ...pair("60,420 78,390 118,384 154,400c 152,420 166,440c 144,440 136,462c 118,448 100,462c 92,446 70,446c", fur),
    ],
    knees: [fade("#7f9a46", "#4a5e2a"), leather],
  },
  萨满: {
    legs: [
      ...boots(fur, 690),
      ...robe("#23938f"),
      fill(mirrored("0,540c 62,540c 74,640c 52,626 40,656c 20,636 0,672c"), fade("#c89058", "#7a4a28"), { line: 9 }),
      stroke(
        rightLine("-130,702c -104,684c -78,712c -52,688c -26,714c 0,690c 26,714c 52,688c 78,712c 104,684c 130,702c"),
        10,
        "#fff4d8",
      ),
    ],
    over: [
      ...belt(fade("#b8743a", "#7a4624"), "#fff4d8"),
      ...pairLines("40,556 44,616", 15),
      ...pairLines("40,556 44,616", 6, "#f0d8a0"),
      ...pair("34,610c 56,608c 46,650c", fade("#fffbe8", "#d8bc80"), { line: 8 }),
    ],
    arms: [
      ...sleeves(lit("#23938f")),
      ...cuffs(fur),
      ...pair(
        "64,428 84,390c 104,376 132,376c 130,394 160,396c 150,414 176,424c 156,432 162,456c 134,448 120,464c 104,448 82,456c",
        fade("#fffbe8", "#8fd0c4"),
      ),
    ],
    knees: [lit("#23938f"), fur],
  },
  盗贼: {
    legs: [
      trousers(dark),
      ...boots(fade("#6a5a4a", "#3a3028"), 650),
      ...[668, 694, 718].flatMap((y) => pairLines(`22,${y + 8} 88,${y - 6}`, 8, "#a8906a")),
      ...pair("16,540c 98,536c 114,628c 66,650c 30,600c", lit("#464c62")),
      ...pairLines("30,566 66,634", 7, "#2c3044"),
    ],
    over: [
      ...belt(leather, "#e0b04a"),
      ...pair("50,550c 88,546c 92,590 54,594", lit("#9a6a44"), { line: 9 }),
      ...pairLines("54,566 88,562", 7, "#5c3a24"),
    ],
    arms: [...sleeves(lit("#464c62")), ...cuffs(leather), ...pairLines("118,536 172,528", 7, "#e0b04a")],
    knees: [dark, fade("#6a5a4a", "#3a3028")],
  },
  德鲁伊: {
    legs: [
      ...shoes(leather),
      ...robe("#7a5a38"),
      ...[-112, -76, -38, 0, 38, 76, 112].flatMap((x, i) =>
        placed(
          [fill("M0 0C-26 14 -28 46 0 74C28 46 26 14 0 0Z", lit(i % 2 ? "#8fbf52" : "#6fae4a"), { line: 9 })],
          AXIS + x,
          668 + (x * x) / -900,
          x * -0.14,
        ),
      ),
    ],
    over: belt(fade("#8fbf52", "#4f8f3c"), "#d8a03a"),
    arms: [
      ...sleeves(lit("#7a5a38")),
      ...cuffs(fade("#8fbf52", "#4f8f3c")),
      ...pair("70,428c 86,380 128,376 168,398c 160,428 130,452 70,428", lit("#6fae4a")),
      ...pair("92,452c 100,416 132,404 172,424c 166,458 136,474 92,452", lit("#8fbf52")),
      ...pairLines("84,422 148,398", 6, "#3c6a24"),
      ...pairLines("104,446 154,428", 6, "#3c6a24"),
    ],
    knees: [lit("#7a5a38"), leather],
  },
  牧师: {
    legs: [
      ...shoes(gold),
      ...robe("#f3ead4"),
      stroke(rightLine("-136,708 -70,722 0,723 70,722 136,708"), 11, "#d8a040"),
      ...pair("14,540c 46,540c 54,676c 18,680c", gold),
      ...pairLines("33,630 35,662", 8, "#a8542c"),
      ...pairLines("23,643 46,641", 8, "#a8542c"),
    ],
    over: belt(fade("#fffaf0", "#d8c8a0"), "#f07a2c"),
    arms: [
      ...pair("72,410 108,392 146,418 176,490 198,556c 160,582 112,572c 110,506 88,456", lit("#f3ead4")),
      ...pairLines("112,566 158,574 194,552", 11, "#d8a040"),
    ],
    knees: [lit("#f3ead4"), gold],
  },
  法师: {
    legs: [
      ...shoes(fade("#4f6ab0", "#2c3a70")),
      ...robe("#3a70c8"),
      fill(mirrored("0,540c 36,540c 58,720c 0,724c"), fade("#9cc0f0", "#5a86d0"), { line: 9 }),
      ...pairLines("36,552 57,716", 8, "#f0c860"),
      stroke(rightLine("-136,706 -70,720 0,721 70,720 136,706"), 13, "#f0c860"),
      ...[
        [-84, 640, 1.1],
        [88, 664, 1.2],
        [0, 640, 1.1],
      ].flatMap(([x, y, size]) =>
        placed([fill("M0 -17L5 -5L17 0L5 5L0 17L-5 5L-17 0L-5 -5Z", "#ffe08a", { line: 0 })], AXIS + x, y, 0, size),
      ),
    ],
    over: belt(fade("#f0c860", "#b8842c"), "#9fe4ff"),
    arms: [
      ...pair("72,410 108,392 146,418 178,490 204,560c 160,588 112,574c 110,506 88,456", lit("#3a70c8")),
      ...pairLines("112,566 158,576 198,554", 12, "#f0c860"),
    ],
    knees: [lit("#3a70c8"), fade("#4f6ab0", "#2c3a70")],
  },
  术士: {
    legs: [
      ...shoes(dark),
      fill(
        mirrored("0,530c 92,530c 112,620 148,722c 124,716 112,744c 92,718 74,748c 54,722 34,750c 18,724 0,748c"),
        lit("#5d2f83"),
      ),
      ...folds("44,600 56,708", "#5d2f83"),
      ...folds("82,600 102,700", "#5d2f83"),
      fill(mirrored("0,540c 34,540c 40,640 0,690c"), fade("#7c3fae", "#4a2468")),
      fill("M256 600l13 18l-13 24l-13 -24Z", "#a6f06a", { line: 8 }),
    ],
    over: belt(dark, "#a6f06a"),
    arms: [
      ...pair(
        "72,410 108,392 146,418 178,490 206,548c 186,554 184,584c 164,564 146,590c 132,566 112,574c 110,506 88,456",
        lit("#5d2f83"),
      ),
      ...pair(
        "66,436 82,404 110,398 122,352c 136,386 170,372c 162,408 178,430c 150,456 104,458",
        fade("#9a64c0", "#5c2f82"),
      ),
    ],
    knees: [lit("#5d2f83"), dark],
  },
};
