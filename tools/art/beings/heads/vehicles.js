// Wagons and guns that go by themselves, seen from the front.
"use strict";
const { lighter, darker, fade } = require("../lib/colour.js");
const { mirrored, rightLine, circle, fill, stroke, pair, pairLines } = require("../lib/shapes.js");
const { plain, brow } = require("../lib/face.js");
const { soft, embers } = require("../lib/head.js");

const brass = fade("#ffe9a6", "#b8782c");

// A wheel seen from its side, or narrower when it is seen from ahead.
function wheel(x, y, r, wood, rx = r) {
  const spokes = [0, 1, 2, 3].map((i) => {
    const a = (i * Math.PI) / 4 + 0.2,
      dx = rx * 0.8 * Math.cos(a),
      dy = r * 0.8 * Math.sin(a);
    return stroke(`M${256 + x - dx} ${y - dy}L${256 + x + dx} ${y + dy}`, 11, lighter(wood, 0.3));
  });
  return [
    fill(circle(x, y, rx, r), soft(darker(wood, 0.2))),
    fill(circle(x, y, rx * 0.74, r * 0.78), "#2a1a12", { line: 8 }),
    ...spokes,
    fill(circle(x, y, rx * 0.26, r * 0.24), brass, { line: 8 }),
  ];
}
const wheels = (x, y, r, wood, rx) => [...wheel(x, y, r, wood, rx), ...wheel(-x, y, r, wood, rx)];

const heap = (colour) => [
  fill(mirrored("0,40c 30,20 60,50c 100,46 110,90c 150,100 150,170c 0,180c"), soft(colour)),
  ...pair("10,120c 30,76 70,84c 84,130 50,150c", soft(lighter(colour, 0.12)), { line: 9 }),
];
const tops = {
  coal: ({ glow }) => [...heap("#4a4648"), ...embers(100, 126, 9, glow, 0), fill(circle(0, 74, 11), glow, { line: 7 })],
  ore: () => [
    ...heap("#8a7a70"),
    ...pair("70,90c 96,-4c 130,30c 122,130c", fade("#ffffff", "#6ac8e8")),
    fill(mirrored("0,0c 28,44c 22,130c 0,140c"), fade("#fff4c0", "#e8a030")),
  ],
  // a tram's roof, and the moon for its destination
  roof: ({ wood, glow }) => [
    fill(mirrored("0,-4 90,4 146,60c 150,176c 0,176c"), soft(darker(wood, 0.3))),
    fill(mirrored("0,46c 84,46c 84,124c 0,124c"), "#241c38", { line: 9 }),
    fill("M262 54A32 32 0 1 0 286 104A40 40 0 0 1 262 54Z", fade("#fffbe0", glow), plain),
  ],
  // a canvas over hoops, and nobody on the box
  canvas: () => [
    fill(mirrored("0,-30 100,-10 160,70 156,184c 0,184c"), soft("#e8dcc0")),
    fill(mirrored("0,24 70,36 108,90 108,184c 0,184c"), "#2a1c16"),
    ...pairLines("92,10 132,80 134,170", 8, "#a8946c"),
  ],
};

// bears: one of the tops; on: the places and sizes of its wheels
function wagon({ wood, glow = "#ffd860", bears, on = "two" }) {
  const under = {
    two: wheels(152, 330, 116, wood, 46),
    three: [...wheels(158, 350, 92, wood, 38)],
    four: [...wheels(184, 270, 100, wood, 40), ...wheels(132, 370, 104, wood, 44)],
  };
  return [
    ...(bears ? tops[bears]({ wood, glow }) : []),
    ...under[on],
    fill(mirrored("0,160c 150,160c 126,360c 0,360c"), soft(wood)),
    ...[226, 292].map((y) =>
      stroke(rightLine(`${-144 + (y - 160) / 8},${y} ${144 - (y - 160) / 8},${y}`), 8, darker(wood, 0.45)),
    ),
    fill(mirrored("0,150c 160,150c 158,182c 0,182c"), brass, { line: 10 }),
    ...[1, -1].map((side) => fill(circle(68 * side, 240, 38), fade("#8a8078", "#3a322e"))),
    ...embers(68, 242, 21, glow, 7),
    ...brow("20,206c 66,186 122,184c 110,212 66,208 26,228c", darker(wood, 0.6), { line: 8 }),
    fill(mirrored("0,304c 78,300c 70,344c 0,348c"), "#241812", { line: 9 }),
    ...[0, 26, 52].flatMap((x) => pairLines(`${x},306 ${x * 0.95},342`, 9, "#d8c8a8")),
    ...(on === "three" ? wheel(0, 420, 82, wood) : []),
    ...(bears === "canvas"
      ? [...pairLines("40,362 50,430 84,480", 26), ...pairLines("40,362 50,430 84,480", 12, "#c8843a")]
      : []),
  ];
}

// It looks along its barrel. walks: on feet, not on wheels
function cannon({ iron = "#7a7e8a", wood = "#a8683a", glow = "#ff8030", walks }) {
  const boots = [
    ...pairLines("80,340 110,390 100,430", 46),
    ...pairLines("80,340 110,390 100,430", 28, wood),
    ...pair("66,416c 124,416c 170,470 166,492c 62,492c", soft(darker(wood, 0.2))),
  ];
  return [
    ...(walks ? boots : wheels(160, 330, 130, wood, 52)),
    fill(mirrored("0,60 60,66 112,110 130,190 130,330 70,380 0,384"), soft(darker(iron, 0.15))),
    fill(circle(0, 50, 26), brass),
    ...embers(58, 152, 22, glow, 10),
    ...brow("10,142c 60,98 116,102c 104,130 60,128 22,160c", darker(iron, 0.55), { line: 9 }),
    fill(circle(0, 294, 116), soft(iron, 0.5, 0.2)),
    fill(circle(0, 294, 82), brass),
    fill(circle(0, 294, 62), fade("#120c0c", "#4a2018")),
    fill(circle(0, 316, 30, 24), glow, { line: 0, o: 0.55 }),
    stroke("M164 262C172 236 190 216 214 206", 12, lighter(iron, 0.75)),
  ];
}

module.exports = { wagon, cannon };
