// What a figure wears, and what lies before it.
"use strict";
const { fade, lighter } = require("../lib/colour.js");
const { mirrored, circle, fill, stroke, pair, pairLines, placed } = require("../lib/shapes.js");
const { plain } = require("../lib/face.js");

const gold = fade("#fff0b8", "#cc8422");

// Below it
const water = () => [
  fill(
    "M-10 426C30 400 66 400 98 420C134 442 166 442 200 420C236 398 276 398 312 420C346 442 378 442 414 420C446 400 482 400 522 426V560H-10Z",
    fade("#a8e4f4", "#2c7ab0"),
  ),
  stroke("M30 478C56 462 76 462 100 478M176 492C206 474 228 474 256 492M340 480C368 462 390 462 418 480", 9, "#f0fcff"),
];
// Without ink, and thinner at the top; its ends are wisps
const mist = () =>
  [
    [
      "M0 424C60 384 140 404 216 386C300 368 400 404 512 376C476 408 484 440 512 450V512H0V470C30 456 28 436 0 424Z",
      0.5,
    ],
    [
      "M0 462C90 420 170 446 262 428C360 410 420 446 512 424C488 450 492 470 512 482V512H0V494C16 484 20 472 0 462Z",
      0.65,
    ],
    ["M0 488C100 456 180 484 280 466C380 450 440 482 512 466V512H0Z", 0.8],
  ].map(([way, o]) => fill(way, fade("#ffffff", "#dce8f2"), { ...plain, o }));
const chain = () => [
  ...[-214, -156, -98, 98, 156, 214].flatMap((x) => {
    const y = 476 - (x * x) / 900;
    return placed(
      [
        stroke("M-22 0C-22 -24 22 -24 22 0C22 24 -22 24 -22 0Z", 27),
        stroke("M-22 0C-22 -24 22 -24 22 0C22 24 -22 24 -22 0Z", 12, "#c8ccd4"),
      ],
      256 + x,
      y,
      -x / 8,
      1.3,
    );
  }),
  stroke("M222 440C222 384 290 384 290 440", 34),
  stroke("M222 440C222 384 290 384 290 440", 16, "#dce0e8"),
  fill("M196 430H316V510H196Z", gold),
  fill(circle(0, 462, 12), "#3a2414", plain),
  fill("M250 464H262V490H250Z", "#3a2414", plain),
];

// On its head and in its face: for eyes that are 60 from the axis, at y = 230
const crown = () => [
  fill(mirrored("0,10c 22,62 60,18c 66,70 104,36c 98,130c 0,142c"), gold),
  ...[
    [0, 98, 14],
    [54, 94, 11],
    [-54, 94, 11],
  ].map(([x, y, r]) => fill(circle(x, y, r), "#d8402c", { line: 8 })),
];
const candles = () =>
  [
    [-50, 0.8],
    [50, 0.8],
    [0, 1.1],
  ].flatMap(([x, scale]) =>
    placed(
      [
        fill("M-22 0V-76C-14 -84 14 -84 22 -76V0C30 16 -30 16 -22 0Z", fade("#fffdf0", "#e0c890")),
        fill("M0 -150C26 -118 26 -98 12 -86C4 -80 -4 -80 -12 -86C-26 -98 -26 -118 0 -150Z", fade("#fff8b0", "#f0802a")),
      ],
      256 + x,
      138,
      x / 6,
      scale * 0.84,
    ),
  );
const helmet = () => [
  fill(mirrored("0,30 72,42 118,96 128,184c 66,162 0,160"), fade("#e4e8ee", "#7a828e")),
  fill(mirrored("0,30 17,34 20,160c 0,160c"), gold),
  ...pairLines("36,150 86,154 122,168", 9, "#5a626e"),
  ...[54, 94].flatMap((x) => [x, -x].map((at) => fill(circle(at, 134 + x / 9, 6), "#fff6d8", { line: 6 }))),
];
const nightcap = () => [
  fill(
    mirrored("0,70 100,86 112,150c 60,136 0,134").map((part) => part),
    fade("#fff8e8", "#e0d0b0"),
  ),
  fill(
    "M164 104C176 20 250 -50 330 -16C386 8 410 70 404 128C380 92 356 76 344 106C300 92 214 92 164 104Z",
    fade("#a8b8f0", "#4a5ab0"),
  ),
  ...[
    [236, 30],
    [296, 44],
    [258, 78],
  ].map(([x, y]) => fill(circle(x - 256, y, 10), "#fff0a0", plain)),
  fill(circle(148, 138, 25), fade("#ffffff", "#e0d8c8")),
];
const strawHat = () => [
  fill(mirrored("0,10 56,14 80,60 84,110c 0,116c"), fade("#ffe8a0", "#d0a048")),
  fill(mirrored("0,82 84,78 176,112c 110,142 0,140"), fade("#ffe8a0", "#c8943a")),
  ...pairLines("0,74 50,72 82,82", 18, "#b8402c"),
  ...pairLines("110,112 146,116", 7, "#9a6c24"),
];
const mushrooms = () =>
  [
    [-62, 0.72, "#e8a04a"],
    [56, 0.84, "#c87ad0"],
    [-4, 1.1, "#e0503a"],
  ].flatMap(([x, scale, cap]) =>
    placed(
      [
        fill("M-17 8C-12 -20 -12 -40 -15 -56H15C12 -40 12 -20 17 8Z", fade("#fffbf0", "#dcc8a4")),
        fill("M-62 -50C-56 -112 56 -112 62 -50C30 -38 -30 -38 -62 -50Z", fade(lighter(cap, 0.3), cap)),
        ...[
          [-26, -74, 9],
          [8, -86, 10],
          [34, -66, 8],
        ].map(([u, v, r]) => fill(circle(u - 256, v, r), "#fff8e8", plain)),
      ],
      256 + x,
      126,
      x / 4,
      scale,
    ),
  );

// Above one eye
const scar = () => [
  stroke("M266 112C290 136 318 158 352 172M276 148L296 118M302 166L320 136M330 178L346 148", 22),
  stroke("M266 112C290 136 318 158 352 172M276 148L296 118M302 166L320 136M330 178L346 148", 9, "#f0907a"),
];
// Its holes are as large as the eyes that look out.
const mask = () => [
  fill(
    "M110 184C160 160 216 178 256 194C296 178 352 160 402 184C412 252 364 300 300 288C280 282 270 262 256 260C242 262 232 282 212 288C148 300 100 252 110 184ZM148 226C160 270 224 272 240 240C226 196 160 192 148 226ZM364 226C352 192 286 196 272 240C288 272 352 270 364 226Z",
    fade("#5a5468", "#28222e"),
    { line: 8 },
  ),
];
const whiteBrows = () =>
  pair("12,196c 44,150 100,140 152,160c 142,178 158,190 164,214c 116,188 62,188 18,216c", fade("#ffffff", "#d0ccc4"));
const paint = () => [
  ...pairLines("84,276 134,262", 24),
  ...pairLines("88,310 132,298", 24),
  ...pairLines("84,276 134,262", 12, "#f0503a"),
  ...pairLines("88,310 132,298", 12, "#fff6e0"),
  stroke("M256 120V178", 26),
  stroke("M256 120V178", 13, "#f0503a"),
];

module.exports = {
  water,
  mist,
  chain,
  crown,
  candles,
  helmet,
  nightcap,
  strawHat,
  mushrooms,
  scar,
  mask,
  whiteBrows,
  paint,
};
