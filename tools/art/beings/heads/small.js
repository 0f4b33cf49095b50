// Small animals, beetles and a root, seen from the front.
"use strict";
const { mix, lighter, darker, fade } = require("../lib/colour.js");
const { mirrored, right, rightLine, circle, fill, stroke, pair, pairLines } = require("../lib/shapes.js");
const { ivory, plain, eyes, brow } = require("../lib/face.js");
const { soft, ears, nose, mouth, embers } = require("../lib/head.js");

// With an acorn between its paws.
function squirrel({ coat, pale = lighter(coat, 0.7) }) {
  return [
    fill(right("40,470 130,450 176,370 170,280 214,220 216,120 160,66 96,90 84,160 100,300"), soft(darker(coat, 0.1))),
    stroke(rightLine("120,410 142,330 136,260 170,190 166,130 132,118"), 10, darker(coat, 0.35)),
    fill(mirrored("0,300 70,320 112,400 104,490 0,500"), soft(coat)),
    fill(mirrored("0,340 40,360 56,420 50,494 0,498"), pale, plain),
    ...ears(coat, "30,150c 40,80 76,26c 112,90 106,180c", "54,142c 58,104 76,70c 92,106 90,156c", "#e8a890"),
    fill(mirrored("0,116 60,122 112,172 130,240 108,296 56,332 0,340"), soft(coat)),
    ...pair("4,262 44,244 108,252 96,296 50,326 4,334", pale, plain),
    ...eyes(60, 216, 24, 24, { r: 23, iris: "#5a3418" }),
    ...nose(250, 20, 18),
    fill(mirrored("0,294 13,294c 12,322c 0,322c"), ivory, { line: 8 }),
    ...mouth(290, 30, 8),
    fill(mirrored("0,380 34,384 40,420 0,466c"), fade("#e8b060", "#a8682c")),
    fill(mirrored("0,360 34,366 48,396c 0,404"), soft("#7a4a28")),
    ...pair("86,388c 60,380 30,398 34,424 56,436 96,424c", soft(coat)),
  ];
}

function monkey({ coat, skin = "#e8b890" }) {
  return [
    ...pair("110,180 160,150 200,180 200,240 160,272 112,256", soft(coat)),
    ...pair("128,194 160,178 180,200 176,234 150,250 124,240", darker(skin, 0.12), plain),
    fill(mirrored("0,60c 16,34 34,72c 90,80 136,136 146,220 128,310 80,390 0,408"), soft(coat)),
    fill(mirrored("0,158 40,128 92,144 108,204 92,262 116,310 92,372 40,396 0,400"), soft(skin), { line: 9 }),
    ...eyes(48, 212, 23, 20, { tilt: 2, r: 18, iris: "#7a4a20" }),
    ...brow("16,186c 50,160 88,182c 52,176 22,198", darker(coat, 0.3)),
    ...pair("8,270 22,264 24,278 12,284", darker(skin, 0.7), plain),
    fill(mirrored("0,326 40,326 74,308c 62,366 24,372 0,372"), "#7a2a2a", { line: 9 }),
    fill(mirrored("0,327 38,327 62,318c 50,344 20,346 0,346"), ivory, plain),
    ...pairLines("30,112 40,92", 8, darker(coat, 0.4)),
  ];
}

const leg = (text, colour) => [...pairLines(text, 36), ...pairLines(text, 18, colour)];

// From above, its jaws in front. bears: "crystals" on its back, a "helmet" on its head, a "saw" for jaws, or a "barrow"
function beetle({ shell, bears, glow = "#ffd860" }) {
  const dark = darker(shell, 0.35);
  const crystal = (text) => pair(text, fade("#ffffff", lighter(shell, 0.2)), { line: 9 });
  return [
    ...leg("100,280 196,250 224,180", dark),
    ...leg("110,330 200,340 240,310", dark),
    ...leg("110,400 190,420 216,490", dark),
    fill(mirrored("0,280 90,286 156,340 166,420 130,500 0,520"), soft(shell, 0.5, 0.2)),
    stroke("M256 300V516", 13),
    ...pairLines("56,330 80,420 60,500", 9, dark),
    ...pairLines("112,350 132,400 130,440", 13, lighter(shell, 0.75)),
    ...(bears === "crystals"
      ? [...crystal("46,352c 72,404c 50,484c 20,410c"), ...crystal("112,362c 138,410c 112,462c 86,416c")]
      : []),
    fill(mirrored("0,222 90,226 140,262 144,320 96,346 0,352"), soft(darker(shell, 0.12))),
    ...pairLines("60,250 104,270 116,300", 12, lighter(shell, 0.5)),
    ...(bears === "saw"
      ? pair(
          "30,140c 80,124 110,90 96,40c 56,6c 110,-10 184,24 186,110 160,170 90,200c 134,150c 112,146c 140,118c 116,108c 138,82c 114,76c",
          "#d8dce0",
        )
      : pair(
          "30,140c 90,130 126,100 112,64c 84,70c 92,36 44,10c 110,-8 184,30 184,110 156,176 80,200c",
          soft("#7a5440"),
          {
            line: 10,
          },
        )),
    fill(mirrored("0,118 64,122 112,162 118,216 84,262 0,272"), soft(shell, 0.45, 0)),
    ...pair("10,204c 40,164 96,160 106,182 88,226 44,236 16,222", darker(shell, 0.7), plain),
    ...embers(58, 198, 21, glow, 9),
    stroke(rightLine("-30,244 0,252 30,244"), 10),
    ...(bears === "helmet"
      ? [
          fill(mirrored("0,62 60,70 100,110 106,158c 0,166c"), fade("#ffe890", "#e09a20")),
          fill(mirrored("0,146 100,140 132,162 0,180"), fade("#ffe890", "#c88420")),
          fill(circle(0, 116, 20), fade("#ffffff", "#a8e0f0")),
        ]
      : []),
    ...(bears === "barrow"
      ? [
          ...pairLines("150,330 116,440", 32),
          ...pairLines("150,330 116,440", 14, "#c8843a"),
          fill(mirrored("0,396c 30,384 50,408c 90,400 104,450c 0,460c"), soft("#9a9088")),
          fill(mirrored("0,440c 140,430c 104,526c 0,526c"), fade("#e09a5a", "#8a5228")),
          ...pairLines("0,482 116,480", 8, "#6a3c20"),
          fill(circle(0, 532, 40), "#4a3428"),
          fill(circle(0, 532, 15), fade("#ffe9a6", "#b8782c"), { line: 8 }),
        ]
      : []),
  ];
}

// An old root with a face, a beard of hair roots and berries on its crown.
function ginseng({ skin = "#d8b070", leaf = "#6a9a3c" }) {
  const line = darker(skin, 0.45);
  return [
    ...pairLines("96,300 160,330 190,410 226,440", 32),
    ...pairLines("96,300 160,330 190,410 226,440", 15, skin),
    ...pairLines("70,400 96,450 84,500", 32),
    ...pairLines("70,400 96,450 84,500", 15, skin),
    ...pair("6,110c 50,30 130,14 190,44c 170,100 90,130 10,124c", soft(leaf)),
    ...pair("4,110c -4,50 30,0 60,-24c 80,30 60,90 20,116c", soft(lighter(leaf, 0.15))),
    ...pairLines("20,108 90,74 150,56", 7, darker(leaf, 0.4)),
    ...[
      [0, 72, 20],
      [-34, 88, 18],
      [34, 88, 18],
    ].map(([x, y, r]) => fill(circle(x, y, r), fade("#ff9080", "#c8281c"), { line: 9 })),
    fill(mirrored("0,104 54,112 84,160 110,230 116,320 84,400 40,440 0,452"), soft(skin, 0.4, 0.2)),
    ...[146, 168].map((y) => stroke(rightLine(`-44,${y + 4} 0,${y - 4} 44,${y + 4}`), 8, line)),
    ...eyes(46, 240, 21, 13, { tilt: -4, r: 12, iris: "#7a5a20" }),
    ...pair("14,220c 46,186 96,206c 90,226 50,212 22,234", "#f0e8d0", { line: 8 }),
    fill(mirrored("0,244 18,262 24,290 0,300"), soft(mix(skin, "#c86a4a", 0.35)), { line: 9 }),
    fill(mirrored("0,324 26,322 42,330c 24,350 0,350"), darker(skin, 0.75), { line: 8 }),
    ...[0, 22, 44, 64].flatMap((x) =>
      pairLines(`${x},${372 - x / 6} ${x * 1.2},430 ${x * 0.9 + 6},${500 - x}`, 9, "#f0e4c0"),
    ),
    ...pairLines("84,300 100,306", 8, line),
  ];
}

function wasp({ coat, iris = "#a8301c" }) {
  const band = "#3a2a24";
  return [
    ...pair("40,250c 110,130 200,50 250,60 262,130 200,240 90,290c", fade("#ffffff", "#b8dce8"), { line: 10 }),
    ...pairLines("70,250 150,150 228,90", 7, "#6a94a4"),
    ...pairLines("96,264 170,206 236,140", 7, "#6a94a4"),
    fill(mirrored("0,300 70,310 104,370 78,440 30,480 0,540c"), soft(coat)),
    ...[["0,366 64,360 102,350 106,384 66,398 0,404"], ["0,428 50,424 84,412 70,448 40,460 0,464"]].map(([text]) =>
      fill(mirrored(text), band, plain),
    ),
    ...pairLines("30,120 60,40 110,20", 26),
    ...pairLines("30,120 60,40 110,20", 9, band),
    fill(mirrored("0,96 60,104 104,160 104,230 60,300 0,316"), soft(coat)),
    ...pair("38,140c 90,130 122,170 118,220 96,256 56,236 40,190", fade(lighter(iris, 0.35), darker(iris, 0.35)), {
      eye: true,
    }),
    ...[1, -1].map((side) => fill(circle(72 * side - 6, 172, 13, 19), "#ffffff", { line: 0, o: 0.8 })),
    ...pair("0,150c 30,130 90,112c 70,148 30,160 0,186c", band, plain),
    ...pair("6,268c 40,262 50,290 20,326c 18,300 6,296c", soft("#6a4a38"), { line: 9 }),
  ];
}

// Round as a drop. boils: it is about to burst
function aphid({ skin, boils }) {
  const dark = darker(skin, 0.4);
  return [
    ...leg("100,290 180,270 220,330", dark),
    ...leg("100,340 170,360 196,430", dark),
    ...leg("100,230 180,190 224,210", dark),
    ...pairLines("40,330 76,420 130,452", 26),
    ...pairLines("40,330 76,420 130,452", 9, dark),
    fill(mirrored("0,20 90,36 160,120 164,230 110,320 0,344"), soft(skin, 0.55, 0.2)),
    ...pairLines("112,84 134,140", 15, lighter(skin, 0.85)),
    ...(boils
      ? [
          [-70, 110, 37],
          [30, 80, 29],
          [76, 176, 41],
          [-16, 190, 31],
          [-112, 206, 25],
        ].flatMap(([x, y, r]) => [
          fill(circle(x, y, r), fade("#fff8a0", "#f08030"), { line: 9 }),
          fill(circle(x - r * 0.3, y - r * 0.35, r * 0.25), "#ffffff", plain),
        ])
      : [100, 160, 220].flatMap((y) => pairLines(`0,${y + 12} 60,${y + 6} 104,${y - 10}`, 8, dark))),
    fill(mirrored("0,270 60,276 96,330 80,392 0,410"), soft(skin, 0.3, 0.05)),
    ...eyes(46, 330, 25, 23, { tilt: boils ? 6 : -2, r: 21, iris: boils ? "#c8301c" : "#3a5a2c" }),
    stroke(rightLine(boils ? "-30,384 0,372 30,384" : "-24,376 0,386 24,376"), 10),
  ];
}

// A cap with somebody under it. breath: what comes out when it breathes
function mushroom({ cap, spots = "#fff6e0", stem = "#f0e0c0", glow, breath }) {
  return [
    fill(mirrored("0,220 90,230 92,330 120,430 96,480 0,486"), soft(stem, 0.4, 0.12)),
    ...(glow ? embers(42, 316, 17, glow, 7) : eyes(44, 312, 22, 21, { r: 19, iris: "#5a3418" })),
    fill(circle(0, 380, 24, 19), "#5a2a24", { line: 9 }),
    fill(mirrored("0,10 110,30 196,130 216,236c 150,280 60,262 0,264"), soft(cap, 0.4, 0.16)),
    ...[
      [0, 84, 43, 35],
      [-116, 140, 34, 38],
      [116, 148, 36, 40],
      [-30, 190, 29, 22],
      [176, 214, 19, 24],
      [-176, 214, 17, 22],
    ].map(([x, y, w, h]) => fill(circle(x, y, w, h), spots, { line: 8 })),
    ...(breath
      ? [
          [150, 380, 21],
          [190, 334, 15],
          [178, 428, 15],
          [-160, 360, 17],
          [-186, 416, 22],
        ].map(([x, y, r]) => fill(circle(x, y, r), fade(lighter(breath, 0.6), breath), { line: 8 }))
      : []),
  ];
}

module.exports = { squirrel, monkey, beetle, ginseng, wasp, aphid, mushroom };
