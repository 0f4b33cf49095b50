// What reaches out of the deep.
"use strict";
const { lighter, darker, fade } = require("../lib/colour.js");
const { circle, fill, stroke, pairLines, placed } = require("../lib/shapes.js");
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
    fill("M112 214C150 120 362 120 400 214C360 304 152 304 112 214Z", fade("#fffdf0", "#f0d8c8"), { lesser: true }),
    stroke("M128 216L166 206M134 230L170 232M384 216L348 206M378 230L342 232", 6, "#d0584a"),
    fill(circle(0, 212, 66), fade(lighter(iris, 0.3), darker(iris, 0.25))),
    fill(circle(0, 212, 17, 52), "#1a0c14", plain),
    fill(circle(-26, 186, 15), "#ffffff", plain),
    fill("M100 214C110 110 200 66 256 66C312 66 402 110 412 214C350 136 162 136 100 214Z", soft(lid, 0.3, 0.1)),
    stroke("M170 122C200 100 226 94 246 94", 10, lighter(skin, 0.6)),
  ];
}

// Five fingers, and an eye in the palm.
function hand({ skin, glow = "#ffe080" }) {
  const finger = (way) => [stroke(way, 76), stroke(way, 57, skin)];
  const nail = (x, y, turn) =>
    placed(
      [
        fill("M-24 16C-28 -10 -10 -44 4 -62C16 -40 28 -10 24 16C8 26 -8 26 -24 16Z", fade("#fff6e0", "#a89878"), {
          line: 9,
        }),
      ],
      x,
      y,
      turn,
    );
  return [
    ...pool(skin),
    ...finger("M190 290C160 220 136 170 122 120"),
    ...finger("M230 270C222 190 214 130 212 66"),
    ...finger("M284 270C294 190 304 130 312 72"),
    ...finger("M326 290C352 230 378 190 398 142"),
    ...finger("M180 370C130 350 90 320 66 278"),
    ...nail(114, 92, -18),
    ...nail(211, 36, -3),
    ...nail(316, 42, 8),
    ...nail(410, 116, 24),
    ...nail(50, 252, -36),
    fill(
      "M164 250C210 226 310 226 352 258C370 320 352 370 330 400C322 430 326 450 334 480H182C190 450 186 420 172 396C146 350 146 300 164 250Z",
      soft(skin, 0.3, 0.2),
    ),
    ...["M140 196L160 186", "M196 150H228", "M290 154L320 158", "M358 206L378 218"].map((way) =>
      stroke(way, 9, darker(skin, 0.45)),
    ),
    fill("M188 330C214 286 302 286 328 330C302 372 214 372 188 330Z", fade("#fffdf0", "#f0d8c8"), { lesser: true }),
    fill(circle(2, 330, 29), fade(lighter(glow, 0.3), darker(glow, 0.3))),
    fill(circle(2, 330, 8, 23), "#1a0c14", plain),
    fill(circle(-8, 318, 7), "#ffffff", plain),
    stroke("M200 430C220 440 290 440 312 430", 9, darker(skin, 0.45)),
  ];
}

module.exports = { tentacle, eyestalk, hand };
