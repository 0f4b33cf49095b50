// What lies at somebody's feet when he is seen whole, 512 x 768. In a portrait, worn.js has it before him.
"use strict";
const { fade } = require("../lib/colour.js");
const { circle, right, rightLine, fill, stroke } = require("../lib/shapes.js");

const water = () => [
  fill(
    right(
      "-236,736 -196,712 -150,724 -100,708 -50,724 0,710 50,724 100,708 150,724 196,712 236,736 200,758 100,766 0,768 -100,766 -200,758",
    ),
    fade("#a8e4f4", "#3a88bc"),
  ),
  ...["-170,742 -130,734 -90,742", "-30,752 10,744 50,752", "100,740 140,732 180,740"].map((text) =>
    stroke(rightLine(text), 8, "#f0fcff"),
  ),
];
const mist = () => {
  const white = fade("#ffffff", "#a8c0d4");
  return [
    fill(right("-240,762c -240,726 -204,714 -186,732 -170,700 -126,704 -120,734 -96,726 -76,742 -80,762c"), white),
    fill(right("88,762c 84,738 104,726 124,736 132,708 174,704 186,732 206,716 238,730 238,762c"), white),
    ...["-204,744 -188,736 -176,748", "-142,738 -126,734 -116,746", "146,738 162,732 174,746"].map((text) =>
      stroke(rightLine(text), 7, "#8aa4bc"),
    ),
  ];
};
const rocks = () => [
  fill(right("118,764c 128,716 168,690 214,704 246,764c"), fade("#c8c4bc", "#6a665e")),
  fill(right("-246,764c -236,706 -196,690 -156,708 -140,764c"), fade("#d4d0c8", "#747068")),
  fill(right("-170,766c -150,736 -112,734 -92,766c"), fade("#b4b0a8", "#5e5a54")),
  fill(right("74,766c 90,742 124,742 138,766c"), fade("#b4b0a8", "#5e5a54")),
  fill(right("-236,716 -200,692 -160,704 -180,718 -206,716"), fade("#b8d060", "#6a8a2c"), { line: 8 }),
];
const hoard = () =>
  [
    [-206, 736],
    [-150, 744],
    [206, 738],
    [152, 746],
    [-178, 714],
    [-96, 752],
    [180, 716],
    [98, 752],
    [-40, 756],
    [36, 756],
  ].flatMap(([x, y]) => [
    fill(circle(x, y, 32, 18), fade("#fff0b8", "#cc8422")),
    fill(circle(x, y - 2, 18, 8), "#e0a030", { line: 6 }),
  ]);
// It leans against whoever has it
const wheel = () => {
  const rim = (width, colour) => stroke(circle(-174, 690, 56, 62), width, colour);
  const spokes = ["M82 628V752", "M26 690H138", "M42 646L122 734", "M42 734L122 646"].join("");
  return [
    stroke(spokes, 24),
    stroke(spokes, 11, "#c88a4a"),
    rim(32),
    rim(17, "#d89a58"),
    fill(circle(-174, 690, 17), fade("#f0c080", "#a8683a")),
  ];
};

module.exports = { water, mist, rocks, hoard, wheel };
