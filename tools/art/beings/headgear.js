// What a profession wears on the head, so that five of one people are five persons. Drawn for a brow at y = 190 whose
// temples are 116 from the axis; behind, what lies behind the head; over, what covers the crown. Whatever keepsHair
// lets knots and crests of hair be seen, and what hidesBraids has them in it.
"use strict";
const { lighter, darker, fade } = require("./lib/colour.js");
const { AXIS, mirrored, right, left, rightLine, leftLine, circle, fill, stroke, pair, pairLines, placed } = require("./lib/shapes.js");
const { ivory, plain } = require("./lib/face.js");

const steel = fade("#f8f6ee", "#83868f"),
  gold = fade("#fff0b8", "#c8862a");
const lit = (colour) => fade(lighter(colour, 0.3), darker(colour, 0.25));
const feather = (x, y, angle, size, colour) =>
  placed(
    [
      fill("M0 6C-26 -20 -26 -76 4 -112C26 -76 24 -20 0 6Z", lit(colour), { line: 10 }),
      stroke("M0 0C-2 -34 0 -62 4 -90", 6, darker(colour, 0.45)),
    ],
    AXIS + x,
    y,
    angle,
    size,
  );
const leaf = (x, y, angle, colour) =>
  placed(
    [
      fill("M0 0C-22 -14 -24 -42 0 -66C24 -42 22 -14 0 0Z", lit(colour), { line: 9 }),
      stroke("M0 -6V-44", 5, darker(colour, 0.45)),
    ],
    AXIS + x,
    y,
    angle,
  );

module.exports = {
  // an open helmet with a crest
  战士: {
    behind: () => [
      fill(left("-14,70c -8,26 50,12 104,30 148,62 172,120 164,206c 146,170 132,176c 116,140 60,104"), lit("#d0403a")),
      ...["40,40 92,62 128,112", "80,36 128,72 150,130"].map((line) => stroke(leftLine(line), 7, "#7a1c1c")),
    ],
    over: () => [
      fill(mirrored("0,62 72,74 116,128 126,206 124,262c 106,252c 102,212 66,184 0,180c"), steel),
      fill(mirrored("0,154 62,160 106,188 126,220c 122,234c 104,212 62,186 0,180c"), gold, { line: 9 }),
      fill(mirrored("0,52c 15,56 17,150c 0,152c"), gold, { line: 9 }),
      stroke(leftLine("46,86 78,112 92,144"), 10, "#ffffff"),
      ...pairLines("50,100 72,126 80,150", 7, "#7d8792"),
      fill("M256 152l13 16l-13 17l-13 -17Z", "#e0503c", { line: 8 }),
    ],
  },
  // wings at the temples
  圣骑士: {
    behind: () =>
      pair(
        "92,190c 104,140 138,92 196,44c 196,76 186,92c 204,92c 200,118 184,130c 196,134c 184,164 160,170c 150,196 104,214c",
        fade("#ffffff", "#d8c890"),
      ),
    over: () => [
      fill(mirrored("0,54c 40,74 104,108 122,206c 66,174 22,180 0,204c"), gold),
      stroke(leftLine("38,88 78,118 94,154"), 9, "#fff8dc"),
      ...pairLines("22,92 30,130 24,168", 7, "#a8742c"),
      ...pair("100,168 120,166 130,190 118,212 100,206", steel, { line: 9 }),
      ...pairLines("134,164 152,128 178,92", 7, "#b8a468"),
      ...pairLines("138,182 164,152", 7, "#b8a468"),
      fill(circle(0, 146, 14), "#8fd8f0", { line: 9 }),
    ],
  },
  // a hood that leaves the face free
  盗贼: {
    hidesBraids: true,
    over: () => [
      fill(
        mirrored(
          "0,36 62,46 122,108 142,210 138,320 112,410 78,440c 98,380 114,320 114,260 104,200 64,164 0,150c",
        ),
        lit("#59607a"),
      ),
      ...pairLines("22,62 82,94 114,160", 8, "#2c3044"),
      ...pairLines("126,230 128,300 114,360", 8, "#2c3044"),
      stroke(leftLine("54,64 98,104 118,150"), 8, "#a0a8c4"),
    ],
  },
  // a soft hat with a feather
  猎人: {
    behind: () => [...feather(84, 128, 40, 1.2, "#d8523a"), ...feather(70, 122, 18, 1, "#f0d8a0")],
    over: () => [
      fill(right("-104,172c -104,100 -66,52 6,56 76,60 108,104 106,172c 40,150 -40,150"), lit("#6f8a3c")),
      fill(right("-152,178c -120,150 -60,148 0,148 60,148 122,152 158,184c 104,214 60,190 0,188 -60,188 -110,208"), lit("#7f9a46")),
      stroke(rightLine("-98,146 -50,132 0,130 50,132 98,146"), 20),
      stroke(rightLine("-98,146 -50,132 0,130 50,132 98,146"), 10, "#a8683a"),
      stroke(leftLine("20,74 58,84 78,112"), 8, "#c8dc8a"),
    ],
  },
  // a high band with feathers and bones
  萨满: {
    behind: () => [
      ...feather(-76, 140, -34, 1.05, "#2f9c98"),
      ...feather(76, 140, 34, 1.05, "#2f9c98"),
      ...feather(-40, 126, -17, 1.15, "#f4ead0"),
      ...feather(40, 126, 17, 1.15, "#f4ead0"),
      ...feather(0, 122, 0, 1.05, "#d8523a"),
    ],
    over: () => [
      fill(mirrored("0,120 66,128 112,168 122,214c 70,178 0,168c"), lit("#a8683a")),
      ...[-78, -40, 0, 40, 78].map((x) =>
        fill(circle(x, 144 + (x * x) / 240, x ? 9 : 14), x ? "#fff4d8" : "#3ab8b0", { line: 8 }),
      ),
    ],
  },
  // a wreath, and twigs like antlers
  德鲁伊: {
    keepsHair: true,
    behind: () => [
      ...pairLines("56,140 84,86 88,30", 30),
      ...pairLines("82,92 122,66 134,36", 27),
      ...pairLines("56,140 84,86 88,30", 14, "#b8844c"),
      ...pairLines("82,92 122,66 134,36", 12, "#b8844c"),
    ],
    over: () =>
      [
        [112, 214, 150],
        [94, 184, 118],
        [66, 164, 104],
        [34, 152, 96],
      ]
        .flatMap(([x, y, turn], i) =>
          [1, -1].flatMap((side) => leaf((x - 26) * side, y - 8, (turn - 60) * side, i % 2 ? "#8fbf52" : "#5f9e40")),
        )
        .concat([fill(circle(0, 150, 17), fade("#ffe890", "#e08a30"), { line: 9 })]),
  },
  // a white cap with a golden hem
  牧师: {
    over: () => [
      fill(mirrored("0,34 46,48 96,96 118,190c 60,160 0,156c"), fade("#ffffff", "#dccfae")),
      fill(mirrored("0,138 62,144 112,180 122,218c 62,178 0,174c"), gold),
      ...pairLines("48,70 66,104 72,136", 7, "#c4b48c"),
      fill("M256 56C286 86 288 108 272 122C262 130 250 130 240 122C224 108 226 86 256 56Z", fade("#ffe07a", "#e8782c"), {
        line: 9,
      }),
      fill(circle(0, 108, 9), "#fffbe0", plain),
    ],
  },
  // a pointed hat whose tip has given way
  法师: {
    over: () => [
      fill(right("-98,170c -84,110 -56,50 -10,20 40,-4 98,8 132,54c 96,46 72,56 72,76 92,110 100,170c"), lit("#3a70c8")),
      fill(mirrored("0,142 66,144 128,160 176,196c 110,206 60,186 0,184"), lit("#4f86dc")),
      stroke(rightLine("-92,142 -44,128 0,126 44,128 90,142"), 23),
      stroke(rightLine("-92,142 -44,128 0,126 44,128 90,142"), 12, "#f0c860"),
      ...placed([fill("M0 -20L6 -6L20 0L6 6L0 20L-6 6L-20 0L-6 -6Z", "#ffe890", plain)], 246, 82, 0, 1.2),
      stroke(rightLine("44,40 34,56 40,74"), 8, "#1f4484"),
    ],
  },
  // a tight cap with horns; its point reaches down between the brows
  术士: {
    behind: () => [
      ...pair("62,140c 120,120 134,76 108,22c 172,62 182,140 96,184c", ivory),
      ...pairLines("116,110 142,132", 7, "#a8884a"),
      ...pairLines("128,78 154,92", 7, "#a8884a"),
    ],
    over: () => [
      fill(mirrored("0,68 70,78 112,128 124,226 112,262c 104,206 76,178 48,172 24,178 0,214c"), lit("#6c3a98")),
      ...pairLines("26,88 66,112 94,164", 7, "#3a1a58"),
      stroke(leftLine("48,86 84,114 100,146"), 8, "#c89af0"),
      fill("M256 132l15 20l-15 26l-15 -26Z", "#a6f06a", { line: 9 }),
    ],
  },
};
