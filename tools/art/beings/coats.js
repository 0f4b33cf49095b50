// What people wear who follow no profession: as far as a portrait shows it, and all else as in outfits.js. Linen, leather
// and fur keep their colours, the rest follows the coat's (coat.js). below: trousers or a skirt
"use strict";
const { lighter, darker, fade } = require("./lib/colour.js");
const { linen, leather, fur, gold, red, lit, folds } = require("./lib/cloth.js");
const { mirrored, right, circle, fill, stroke, pair, pairLines } = require("./lib/shapes.js");
const { plain } = require("./lib/face.js");
const { boots, shoes, trousers, belt, sleeves, cuffs } = require("./lib/wear.js");

const body = (colour) => fill(mirrored("0,376 56,366 96,396 172,430 214,470 228,560c 0,560c"), colour);
// A coat that ends above or below the knees
const skirts = (colour, end) => [
  fill(mirrored(`0,530c 92,530c 110,${end - 60} 122,${end}c 0,${end + 10}`), lit(colour, 0.05, 0.3)),
  stroke(`M256 550V${end}`, 9),
];
const gown = (colour) => [
  fill(mirrored("0,530c 92,530c 108,620 128,730c 0,740"), lit(colour, 0.05, 0.3)),
  ...folds("84,620 96,722", colour),
];

const coats = {
  披风: (coat, below) => ({
    bust: [
      body(linen),
      ...pair("44,360 96,384 172,424 216,468 232,560c 90,560c 96,480 70,420", lit(coat)),
      ...folds("130,440 150,500 150,560", coat),
      ...folds("180,456 196,520", coat),
      fill(mirrored("0,352 60,346 100,384 76,440 0,468"), lit(coat, 0.4, 0)),
      fill(circle(0, 448, 18), gold),
    ],
    legs: [fill(mirrored("0,400 100,410 150,560 166,690c 0,700"), lit(coat, 0, 0.5)), ...below("#b09870")],
    over: belt(),
    arms: [...sleeves(linen), ...cuffs(leather)],
  }),
  围裙: (coat, below) => ({
    bust: [
      body(lit(coat)),
      ...folds("130,440 150,500 150,560", coat),
      fill(mirrored("0,424c 76,418c 84,560c 0,560c"), linen),
      ...pairLines("74,420 78,372", 20),
      ...pairLines("74,420 78,372", 11, "#fff6e0"),
    ],
    legs: below(coat),
    over: [
      fill(mirrored("0,536c 96,530c 108,690c 0,700"), linen),
      fill(mirrored("0,584c 48,582c 46,634 0,640"), linen),
      ...pairLines("0,540 94,534", 8, "#b8a888"),
    ],
    arms: [...sleeves(lit(coat)), ...cuffs(linen)],
  }),
  围巾: (coat, below) => ({
    bust: [
      body(lit(coat)),
      ...folds("130,440 150,500 150,560", coat),
      stroke("M256 430V560", 9),
      fill(mirrored("0,360 76,344 118,388 92,432 0,448"), linen),
      fill(right("8,426c 64,422c 74,536c 16,542c"), linen),
      ...pairLines("20,384 62,384 96,376", 9, "#a8865a"),
    ],
    legs: [...below("#7a6a5c"), ...skirts(coat, 650)],
    over: belt(),
    arms: [...sleeves(lit(coat)), ...cuffs(leather)],
  }),
  毛领: (coat) => ({
    bust: [
      body(lit(coat)),
      ...folds("150,460 160,520 158,560", coat),
      stroke("M256 470V560", 9),
      fill(
        mirrored(
          "0,356 44,340c 80,350 104,356c 132,388 164,398c 148,426 164,450c 114,446 98,470c 66,456 42,488c 20,466 0,490",
        ),
        fur,
      ),
    ],
    legs: [...boots(leather), ...skirts(coat, 690), fill(mirrored("0,676c 118,668c 134,690 128,712 0,720"), fur)],
    over: belt(),
    arms: [...sleeves(lit(coat)), ...cuffs(fur)],
  }),
  背带: (coat, below) => ({
    bust: [
      body(linen),
      ...pair("90,560c 96,520 130,510 228,520c 230,560c", lit(coat)),
      ...pairLines("82,390 100,560", 30),
      ...pairLines("82,390 100,560", 16, "#8a5a34"),
      ...pairLines("98,500 99,510", 18, "#f2c14a"),
      fill(mirrored("0,372c 40,366 62,380 30,416c 0,400c"), red),
    ],
    legs: below(coat),
    over: [fill(mirrored("0,532c 94,526c 98,558c 0,566c"), lit(coat))],
    arms: [...sleeves(linen), ...cuffs(linen)],
  }),
  长衫: (coat) => ({
    bust: [
      body(lit(coat)),
      ...folds("150,450 168,510 168,560", coat),
      stroke("M216 372L318 452L312 560", 25),
      stroke("M216 372L318 452L312 560", 11, "#fff6e0"),
      fill(mirrored("0,356 54,350 62,384 0,400"), linen),
    ],
    legs: [...shoes(leather), ...gown(coat), stroke("M300 540L306 730", 25), stroke("M300 540L306 728", 11, "#fff6e0")],
    over: [],
    arms: [
      ...pair("72,410 108,392 146,418 178,490 200,556c 160,582 112,572c 110,506 88,456", lit(coat)),
      ...pairLines("112,566 158,576 194,552", 12, "#fff6e0"),
    ],
  }),
};

// Of monsters: a tunic without sleeves over a shirt, laced, patched, with fur, or with a strap for what one carries
const worked = (coat, ...more) => ({
  bust: [
    body(linen),
    fill(mirrored("0,380 60,370 100,396 152,422 164,480 152,560c 0,560c"), lit(coat, 0.3, 0.2)),
    ...folds("112,440 126,500 122,540", coat),
    ...more,
  ],
  legs: [
    trousers(fade("#7a6a58", "#4a3e34")),
    ...boots(leather),
    fill(mirrored("0,530c 92,530c 106,616c 70,640 40,618c 18,640 0,628"), lit(coat, 0.1, 0.25)),
  ],
  over: belt(),
  arms: [...sleeves(linen), ...cuffs(leather)],
  knees: fade("#7a6a58", "#4a3e34"),
});
const plainClothes = [
  (coat) =>
    worked(
      coat,
      fill(mirrored("0,400 52,376 76,410 44,470 0,520c"), lit(coat, 0.7, -0.3)),
      ...pairLines("14,440 -14,456", 6, "#8a5a34"),
      ...pairLines("10,470 -10,484", 6, "#8a5a34"),
    ),
  (coat) =>
    worked(
      coat,
      fill(mirrored("0,392 60,372c 96,404c 84,430c 66,428c 58,462c 36,452c 22,496c 0,470c"), lit(coat, 0, 0.5)),
      fill("M334 452L404 440L414 496L346 506Z", lighter(coat, 0.6), { line: 8 }),
      stroke("M344 446l4 16M372 442l4 16M354 498l-4 -14M388 492l-4 -14", 6),
    ),
  (coat) =>
    worked(
      coat,
      fill(
        mirrored(
          "0,392 56,366c 84,380 112,376c 134,404 170,410c 156,438 172,462c 128,458 112,486c 78,468 54,500c 28,476 0,500c",
        ),
        fur,
      ),
      ...pairLines("60,410 76,440", 7, "#6a4e38"),
      ...pairLines("112,408 124,436", 7, "#6a4e38"),
    ),
  (coat) =>
    worked(
      coat,
      fill(mirrored("0,392 46,376 66,396 40,430 0,440"), lit(coat, 0.7, 0)),
      stroke("M150 404L356 560", 42),
      stroke("M150 404L356 560", 25, "#8a5a34"),
      fill(circle(-6, 478, 23), gold),
      fill(circle(-6, 478, 9), "#6a5a4a", plain),
    ),
];
plainClothes.forEach((draw, i) => (coats["布衣" + i] = draw));

// Whoever works at a fire may do without. Its coat is his skin.
coats["赤膊"] = (skin) => ({
  bust: [
    body(lit(skin, 0.3, 0.12)),
    ...pairLines("10,470 60,488 120,470", 10, darker(skin, 0.4)),
    stroke("M256 440V520", 9, darker(skin, 0.4)),
    ...pairLines("150,436 172,470 170,520", 9, darker(skin, 0.4)),
    stroke("M150 410L350 560", 38),
    stroke("M150 410L350 560", 21, "#8a5a34"),
    fill(circle(-8, 480, 17), gold),
  ],
  legs: [trousers(fade("#7a5a40", "#4a3424")), ...boots(leather)],
  over: belt(),
  arms: [...sleeves(lit(skin, 0.3, 0.12)), ...cuffs(leather)],
});

module.exports = { coats };
