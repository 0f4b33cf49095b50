// What somebody arms himself with, if neither his name nor a profession tells of anything: drawn like tools.js.
"use strict";
const { fade } = require("../lib/colour.js");
const { mirrored, circle, fill, stroke, pair } = require("../lib/shapes.js");
const { wood, rod } = require("./stuff.js");

const bone = fade("#fffbe8", "#d0b888"),
  stone = fade("#b8b4bc", "#64606c"),
  rusty = fade("#d8d4cc", "#8a6a58");

module.exports = {
  club: {
    turn: 16,
    scale: 1.3,
    draw: () => [
      ...pair("30,-140c 84,-150c 48,-112c", bone, { line: 9 }),
      ...pair("34,-80c 80,-74c 40,-50c", bone, { line: 9 }),
      fill(mirrored("0,-196 44,-186 58,-120 40,-20 20,70 22,168c 0,172"), wood),
      fill("M244 -150L256 -120L270 -150L262 -164Z", bone, { line: 8 }),
      stroke("M240 -70L250 -10M274 -40L268 20", 8, "#5a341c"),
    ],
  },
  axe: {
    turn: 3,
    scale: 1.15,
    draw: () => [
      ...rod("M256 -190V170", "#a8703c", 18),
      fill("M262 -166C292 -166 326 -190 344 -202C368 -146 368 -74 340 -22C316 -50 292 -60 262 -60Z", stone),
      stroke("M320 -158C332 -122 330 -88 318 -62", 8, "#f0ecf0"),
      stroke("M238 -146L284 -86M284 -146L238 -86", 13, "#e0c090"),
    ],
  },
  sabre: {
    turn: 14,
    scale: 1.2,
    draw: () => [
      fill("M240 70C236 -40 250 -120 330 -200C342 -120 330 -80 318 -66L328 -48L306 -34C290 0 278 40 276 70Z", rusty),
      stroke("M262 50C262 -30 280 -90 316 -140", 7, "#7a6a64"),
      fill("M206 66H308V90H206Z", fade("#d8a850", "#8a5a24")),
      fill("M242 90H274V160H242Z", wood),
    ],
  },
  sword: {
    turn: 12,
    scale: 1.2,
    draw: () => [
      fill("M236 60V-150L256 -196L276 -150V-90L264 -78L276 -62V-10L266 0L276 12V60Z", rusty),
      stroke("M256 -150V50", 7, "#7a6a64"),
      fill("M198 56H314V80H198Z", fade("#a8a4a0", "#5a544c")),
      fill("M244 80H268V150H244Z", wood),
      fill(circle(0, 158, 15), fade("#a8a4a0", "#5a544c")),
    ],
  },
  // for a drum as large as a shield
  mallet: {
    turn: 12,
    scale: 1.3,
    draw: () => [
      fill(mirrored("0,-110 12,-108 10,0 12,130 30,140 26,166 8,160 0,170"), bone),
      fill(circle(0, -134, 50, 46), fade("#e0604a", "#8a2418")),
      stroke("M212 -150L300 -118M214 -116L298 -152", 9, "#f0dcb4"),
    ],
  },
  sickle: {
    turn: 6,
    scale: 1.25,
    draw: () => [
      ...rod("M256 -150V180", "#8a6a4a", 15),
      fill("M250 -140C290 -210 380 -190 400 -90C360 -140 310 -140 266 -108Z", rusty),
    ],
  },
};
