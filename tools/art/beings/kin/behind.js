// The sky and the place behind a figure that fills most of the box.
"use strict";
const { fade } = require("../lib/colour.js");
const { circle, fill, stroke, placed } = require("../lib/shapes.js");
const { plain } = require("../lib/face.js");

// A crescent, open to the left
const moon = () => [
  fill(
    "M196 6C360 -24 510 90 510 268C510 420 400 512 256 512C380 480 440 380 430 262C420 130 330 30 196 6Z",
    fade("#fffbe0", "#f0cc60"),
  ),
  ...[
    [46, 70, 1.1],
    [122, 30, 0.7],
    [24, 170, 0.7],
  ].flatMap(([x, y, scale]) =>
    placed([fill("M0 -40L10 -10L40 0L10 10L0 40L-10 10L-40 0L-10 -10Z", "#fff6b0", { line: 9 })], x, y, 0, scale),
  ),
];
// At noon, half behind the head
const sun = () => [
  ...[-150, -118, -86, -56, -24, 8, 40, 74].flatMap((angle, i) =>
    placed([fill("M-26 8L0 -62L26 8Z", fade("#fff0a0", "#f09a2c"))], ...onCircle(156, 156, 88, angle), angle, i % 2 ? 0.6 : 0.85),
  ),
  fill(circle(-100, 156, 84), fade("#fffbd8", "#f8b840")),
];
const onCircle = (x, y, r, angle) => [
  x + r * Math.sin((angle * Math.PI) / 180),
  y - r * Math.cos((angle * Math.PI) / 180),
];
// In a corner of the room; its maker hangs from it.
const web = () => {
  const way =
    "M-10 -10L300 40M-10 -10L262 150M-10 -10L176 236M-10 -10L40 330" +
    "M110 8C104 40 90 62 74 78C56 92 36 98 14 98M190 20C176 64 158 96 128 124C98 148 66 158 24 160" +
    "M268 34C246 84 220 120 172 168C130 198 84 212 32 232";
  return [
    stroke(way, 19),
    stroke(way, 9, "#f4f4fa"),
    stroke("M452 -10V92", 17),
    stroke("M452 -10V92", 7, "#f4f4fa"),
    stroke("M428 96L400 76M424 112L394 112M428 128L402 148M476 96L504 76M480 112L510 112M476 128L502 148", 9),
    fill(circle(196, 112, 30, 34), fade("#7a5a78", "#3a2a40")),
    ...[-8, 8].map((x) => fill(circle(196 + x, 126, 6), "#ffe070", plain)),
  ];
};
// They rise from its mouth.
const notes = () =>
  [
    [456, 330, 0.85, -10],
    [452, 196, 1.15, 8],
    [392, 100, 1.15, 18],
    [250, 78, 0.85, -8],
  ].flatMap(([x, y, scale, turn], i) =>
    placed(
      [
        fill("M14 -74C50 -66 66 -42 52 -8C46 -30 34 -38 14 -40Z", i % 2 ? "#f0b040" : "#58b8e8"),
        stroke("M16 22V-66", 27),
        stroke("M16 22V-66", 11, i % 2 ? "#f8c860" : "#78ccf4"),
        ...placed(
          [fill(circle(-256, 0, 31, 23), i % 2 ? fade("#ffe890", "#e08a20") : fade("#b0ecff", "#2c7ac8"))],
          -8,
          26,
          -18,
        ),
      ],
      x,
      y,
      turn,
      scale,
    ),
  );

module.exports = { moon, sun, web, notes };
