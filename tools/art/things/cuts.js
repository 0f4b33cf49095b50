// What is worn, as tailors cut it
const { both, even, line } = require("./shapes.js");

const SLEEVES = both("M168 92C112 104 88 150 66 214L22 332L116 378L186 226Z");
const CUFFS = both("M34 300L22 332L116 378L130 348Z");
const GOWN = even("M256 88L208 72C190 88 172 92 158 100C176 176 174 236 152 306L100 478C152 500 204 506 256 506");
const SHIRT = even("M256 92C232 92 214 84 198 66L130 92L36 206L104 266L136 236V468C176 482 216 486 256 486");
const VEST = even("M256 150L204 48L150 62C152 124 138 160 108 186C124 262 124 336 106 440C156 466 206 474 256 474");

// Thick leather: its side away from the light, and its seams
const HIDE = [
  ["deep", "M404 186C388 262 388 336 406 440C376 454 340 464 306 470C350 380 366 280 344 130L362 92C368 130 384 160 404 186Z", 0],
  ["cream", both([0, 1, 2, 3, 4].map(i => line(150 - 3 * i, 214 + 38 * i, 148 - 3 * i, 236 + 38 * i, 9)).join("")), 0],
];

module.exports = { SLEEVES, CUFFS, GOWN, SHIRT, VEST, HIDE };
