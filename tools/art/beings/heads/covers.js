// What anybody may wear on his head: drawn for one that is 132 wide from its middle, with its brow at y = 180.
"use strict";
const { lighter, darker, fade } = require("../lib/colour.js");
const { mirrored, right, rightLine, circle, fill, stroke, pair, pairLines, placed } = require("../lib/shapes.js");
const { ivory, plain } = require("../lib/face.js");
const { soft } = require("../lib/head.js");

const iron = fade("#d8d4cc", "#7a7c86"),
  brass = fade("#e8c070", "#9a6a2c");
const covers = {
  helmet: () => [
    fill(mirrored("0,56 82,66 138,136 146,216c 116,190 60,176 0,176"), iron),
    fill(mirrored("0,170 60,176 118,194 150,226c 148,200 116,170 60,154 0,150"), brass),
    ...pairLines("44,82 66,140", 8, "#5c5f68"),
  ],
  // dented, with a nose guard and flaps at the cheeks
  casque: () => [
    ...pair("104,180c 148,190c 154,300c 116,340c 104,260", iron),
    fill(mirrored("0,30c 40,56 120,96 144,200c 100,184 26,184c 18,262c 0,270c"), iron),
    stroke("M300 84L330 112L316 146", 8, "#5c5f68"),
    ...[-110, -66, 66, 110].map((x) => fill(circle(x, 172 + Math.abs(x) / 12, 7), "#f0d090", { line: 7 })),
  ],
  horned: () => [
    ...pair("98,150c 150,140 184,100 176,20c 232,80 224,180 118,206c", ivory),
    ...pairLines("164,104 200,120", 8, "#8a6a3a"),
    fill(mirrored("0,56 82,66 132,136 138,206c 100,180 60,172 0,172"), iron),
    fill(mirrored("0,56c 18,60 18,174c 0,178c"), brass),
  ],
  kettle: () => [
    fill(mirrored("0,26 70,34 108,96 116,156c 0,162c"), iron),
    fill(mirrored("0,132 110,136 190,180c 120,196 60,184 0,184"), fade("#b8b8bc", "#5c5f68")),
    ...pairLines("40,50 58,116", 8, "#5c5f68"),
  ],
  // Its opening runs against its edge, so that the face is free.
  hood: (cloth) => [
    fill(
      [
        ...mirrored("0,14c 76,50 146,120 160,230 156,350 190,440 120,486 0,500"),
        ...mirrored("0,112c -64,134 -112,190 -118,270 -104,350 -60,406 0,418"),
      ],
      soft(cloth),
    ),
    ...pairLines("40,64 104,120 136,210", 8, darker(cloth, 0.4)),
    ...pairLines("136,300 128,370 140,430", 8, darker(cloth, 0.4)),
    ...pairLines("30,440 50,470", 8, darker(cloth, 0.4)),
  ],
  kerchief: (cloth) => [
    fill(right("118,160c 160,150 200,180c 180,190 196,232c 150,226 114,200c"), soft(cloth, 0.1, 0.2)),
    fill(mirrored("0,62 76,72 126,130 134,196c 70,160 0,156"), soft(cloth)),
    ...pairLines("30,86 80,112 108,150", 8, darker(cloth, 0.4)),
    ...[-74, -30, 22, 66].map((x, i) => fill(circle(x, 118 + (i % 2) * 18, 8), lighter(cloth, 0.8), plain)),
  ],
  // thin on top
  hair: (cloth) => [
    ...pair("74,92c 120,110 150,170 156,250 170,340c 140,330 132,350 116,318c 124,250 120,200 96,150c", soft(cloth)),
    ...pairLines("112,130 134,200 138,290", 8, darker(cloth, 0.4)),
    stroke("M232 76C226 40 250 30 262 44M262 78C266 50 286 48 292 62", 8, darker(cloth, 0.3)),
  ],
  // What somebody wears at work
  nurse: () => [
    fill(mirrored("0,26c 84,34 112,60c 124,160c 60,146 0,144"), fade("#ffffff", "#d8e0e4")),
    fill("M244 56H268V78H290V102H268V124H244V102H222V78H244Z", "#3aa86a", { line: 8 }),
  ],
  cap: (cloth) => [
    fill(mirrored("0,2 90,10 156,62 148,100 126,128c 0,118c"), soft(cloth, 0.2, 0.25)),
    fill(mirrored("0,104c 126,112c 128,152c 0,144c"), darker(cloth, 0.45)),
    fill(mirrored("0,140c 122,148c 96,186 0,180"), fade("#4a4450", "#1c1820")),
    fill(circle(0, 70, 23), fade("#ffe9a6", "#cc8e2c")),
  ],
  board: (cloth) => [
    fill(mirrored("0,110c 116,118c 128,190c 60,174 0,172"), darker(cloth, 0.2)),
    fill("M256 22L438 86L256 146L74 86Z", soft(cloth)),
    stroke("M256 84L404 108V190", 16),
    stroke("M256 84L404 108V190", 7, "#f0c050"),
    fill("M392 180H416L422 228H386Z", fade("#ffe9a6", "#cc8e2c"), { line: 9 }),
  ],
  topHat: (cloth) => [
    fill(mirrored("0,-30c 92,-26c 84,60 90,146c 0,150c"), soft(cloth, 0.3, 0.2)),
    fill(mirrored("0,100c 86,98c 90,140c 0,146c"), "#c8402c", { line: 9 }),
    fill(mirrored("0,132c 90,136 176,124c 186,156 120,186 0,180"), soft(cloth, 0.15, 0.25)),
  ],
  bicorne: (cloth) => [
    fill(mirrored("0,20 70,30 130,90 206,150c 190,186 110,178 0,176"), soft(cloth, 0.25, 0.2)),
    stroke(rightLine("-196,156 -110,96 0,66 110,96 196,156"), 12, "#f0c050"),
    fill(circle(0, 112, 24), fade("#ffffff", "#d8402c"), { line: 9 }),
  ],
  // against the lamp over the ledger
  shade: (cloth) => [
    fill(mirrored("0,120c 122,130c 128,160c 0,152c"), fade("#8a6a4a", "#5a4028")),
    fill(mirrored("0,146c 122,154c 168,184 90,198 0,192"), soft(cloth, 0.4, 0)),
  ],
  // a doctor's
  mirror: () => [
    fill(mirrored("0,140c 122,152c 128,180c 0,168c"), fade("#6a5a4a", "#3a2e24")),
    fill(circle(0, 120, 44), fade("#ffffff", "#8ab0c8")),
    fill(circle(0, 120, 11), "#2a3038", { line: 7 }),
  ],
};

// The same figure, which now takes a cover: its kind and the colour of its cloth
const covered =
  (figure, width, brow) =>
  ({ cover, ...look } = {}) => {
    if (!cover) return figure(look);
    const [kind, cloth = "#a8402c"] = cover,
      scale = width / 132,
      worn = placed(covers[kind](cloth), 256 * (1 - scale), brow - 180 * scale, 0, scale);
    return [
      ...worn.filter((shape) => shape.neck),
      ...figure({ ...look, isCapped: true }),
      ...worn.filter((shape) => !shape.neck),
    ];
  };

module.exports = { covered, covers };
