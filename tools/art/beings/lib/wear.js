// Pieces of clothes from the shoulders down to the feet, 512 x 768, before and behind those that a portrait shows.
"use strict";
const { moved } = require("./path.js");
const { AXIS, circle, mirrored, fill, pair, pairLines } = require("./shapes.js");
const { lit, folds, leather, gold } = require("./cloth.js");

// From 0 to 1 between two places
function rise(at, from, to) {
  const part = Math.min(1, Math.max(0, (at - from) / (to - from)));
  return part * part * (3 - 2 * part);
}
// The shoulders of a portrait are twice as broad as those that legs carry.
const slim = (shapes, less = 0.46) =>
  shapes.map((shape) => ({
    ...shape,
    path: moved(shape.path, (x, y) => {
      const off = x - AXIS,
        down = y < 400 ? y : 400 + (y - 400) * 0.9,
        share = 1 - less * rise(y, 390, 430) * rise(Math.abs(off), 30, 170);
      return [AXIS + off * share * (1 - 0.2 * rise(down, 430, 540)), down];
    }),
  }));

const boots = (paint, top = 670) => pair(`18,${top}c 88,${top - 4}c 90,724c 112,738c 112,758c 16,758c`, paint);
const shoes = (paint) => pair("16,724c 66,722c 92,742c 92,758c 14,758c", paint);
const trousers = (paint) => fill(mirrored("0,540c 98,540c 92,706c 16,706c 10,616 0,612c"), paint);
const robe = (colour) => [
  fill(mirrored("0,530c 92,530c 112,620 140,728c 70,742 0,742"), lit(colour)),
  ...folds("44,600 58,724", colour),
  ...folds("82,600 104,716", colour),
];
const belt = (paint = leather, buckle = gold) => [
  fill(mirrored("0,532c 94,526c 98,556c 0,564c"), paint),
  fill(circle(0, 547, 17), buckle, { line: 9 }),
];

// Arms are drawn in pairs: the right one of each is the arm that strikes.
const hands = (paint) => [
  ...pair("126,556 172,552 182,588 174,614 152,624 132,614 122,588", paint),
  ...pairLines("148,602 149,620", 7),
  ...pairLines("162,600 163,618", 7),
];
const sleeves = (paint) => pair("80,414 110,392 146,418 166,484 174,548c 122,558c 112,498 94,456", paint);
const cuffs = (paint) => pair("114,524c 166,514c 178,546 176,572c 124,580c", paint);

// Of who sits on the ground
const knees = (cloth, shoe) => [
  ...pair("6,630c 2,560 14,506 56,498 100,506 112,560 102,630c", cloth),
  ...pair("8,598c 96,598c 102,622 128,634 128,656c 8,656c", shoe),
];

module.exports = { slim, boots, shoes, trousers, robe, belt, hands, sleeves, cuffs, knees };
