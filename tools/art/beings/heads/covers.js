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
};

// The same figure, which now takes a cover: its kind and the colour of its cloth
const covered =
  (figure, width, brow) =>
  ({ cover, ...look } = {}) => {
    if (!cover) return figure(look);
    const [kind, cloth = "#a8402c"] = cover,
      scale = width / 132,
      worn = placed(covers[kind](cloth), 256 * (1 - scale), brow - 180 * scale, 0, scale);
    return [...worn.filter((shape) => shape.neck), ...figure(look), ...worn.filter((shape) => !shape.neck)];
  };

module.exports = { covered };
