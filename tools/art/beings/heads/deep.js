// What reaches out of the deep.
"use strict";
const { lighter, darker, fade } = require("../lib/colour.js");
const { circle, fill, stroke, pairLines } = require("../lib/shapes.js");
const { plain } = require("../lib/face.js");
const { soft } = require("../lib/head.js");

const pool = (colour) => [
  fill(circle(0, 470, 190, 40), fade(darker(colour, 0.3), darker(colour, 0.7))),
  stroke("M120 466C150 446 200 442 226 444M330 450C360 452 384 460 396 472", 8, lighter(colour, 0.3)),
];

// It curls over its prey, suckers outwards.
function tentacle({ skin, belly = lighter(skin, 0.6) }) {
  const suckers = [
    [214, 420, 21],
    [192, 366, 21],
    [172, 308, 20],
    [166, 246, 19],
    [178, 186, 18],
    [210, 136, 17],
    [258, 108, 16],
    [308, 112, 14],
    [344, 142, 12],
    [352, 182, 10],
  ];
  const small = (x, turn) => [
    stroke(`M${256 + x} 470C${256 + x + 10 * turn} 400 ${256 + x + 50 * turn} 390 ${256 + x + 40 * turn} 340`, 46),
    stroke(
      `M${256 + x} 470C${256 + x + 10 * turn} 400 ${256 + x + 50 * turn} 390 ${256 + x + 40 * turn} 340`,
      27,
      skin,
    ),
  ];
  return [
    ...pool(skin),
    ...small(-120, -1),
    ...small(116, 1),
    fill(
      "M190 476C150 400 120 310 138 220C152 130 220 62 300 74C376 86 412 150 394 206C380 250 326 256 310 220" +
        "C324 226 348 214 344 178C338 140 290 124 258 150C222 182 226 250 250 320C272 380 312 420 330 476Z",
      soft(skin, 0.35, 0.2),
    ),
    fill(
      "M190 476C150 400 120 310 138 220C152 130 220 62 300 74C376 86 412 150 394 206C392 150 350 104 292 106" +
        "C228 108 184 160 180 232C178 320 216 400 244 476Z",
      belly,
      plain,
    ),
    ...suckers.flatMap(([x, y, r]) => [
      fill(circle(x - 256, y, r), fade("#fff0f0", darker(belly, 0.15)), { line: 8 }),
      fill(circle(x - 256, y, r * 0.42), darker(skin, 0.5), plain),
    ]),
    stroke("M282 330C296 370 314 396 326 430", 9, darker(skin, 0.4)),
    stroke("M254 220C252 250 262 280 270 300", 9, darker(skin, 0.4)),
  ];
}

// One eye on a neck without a body.
function eyestalk({ skin, iris = "#f0b030" }) {
  const lid = darker(skin, 0.15);
  return [
    ...pool(skin),
    fill("M186 476C230 420 200 380 214 320H298C290 380 320 410 336 476Z", soft(darker(skin, 0.1))),
    ...[352, 388, 424, 456].map((y, i) =>
      stroke(`M${214 - i * 3} ${y}C240 ${y + 14} 280 ${y + 14} ${302 + i * 7} ${y}`, 9, darker(skin, 0.45)),
    ),
    ...pairLines("110,110 150,60 140,16", 30),
    ...pairLines("110,110 150,60 140,16", 14, skin),
    ...pairLines("40,80 56,30 40,-10", 30),
    ...pairLines("40,80 56,30 40,-10", 14, skin),
    fill(circle(0, 206, 156, 146), soft(skin, 0.4, 0.2)),
    fill("M112 214C150 120 362 120 400 214C360 304 152 304 112 214Z", fade("#fffdf0", "#f0d8c8")),
    stroke("M128 216L166 206M134 230L170 232M384 216L348 206M378 230L342 232", 6, "#d0584a"),
    fill(circle(0, 212, 66), fade(lighter(iris, 0.3), darker(iris, 0.25))),
    fill(circle(0, 212, 17, 52), "#1a0c14", plain),
    fill(circle(-26, 186, 15), "#ffffff", plain),
    fill("M100 214C110 110 200 66 256 66C312 66 402 110 412 214C350 136 162 136 100 214Z", soft(lid, 0.3, 0.1)),
    stroke("M170 122C200 100 226 94 246 94", 10, lighter(skin, 0.6)),
  ];
}

module.exports = { tentacle, eyestalk };
