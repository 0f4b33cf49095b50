// The coats of people.js down to the feet, for whoever is seen whole: 512 x 768, and heads lie on the upper 512. Linen,
// leather and fur keep their colours, all else follows the coat's (coat.js).
"use strict";
const { INK } = require("./lib/colour.js");
const { linen, leather, fur, gold, red, lit, folds } = require("./lib/cloth.js");
const {
  circle,
  mirrored,
  leftLine,
  right,
  rightLine,
  fill,
  stroke,
  pair,
  pairLines,
  placed,
} = require("./lib/shapes.js");
const { bounds } = require("./figure.js");

const shadow = () => fill(circle(0, 752, 168, 15), INK, { line: 0, o: 0.3 });
const boots = () => pair("22,690c 84,690c 88,728c 106,740c 106,758c 22,758c", leather);
const shoes = () => pair("16,724c 66,724c 88,744c 88,758c 16,758c", leather);
const chest = (colour) => fill(mirrored("0,370 60,374 110,396 108,470 104,564c 0,570"), colour);
const collar = (colour) => fill(mirrored("0,356 54,350 62,384 0,400"), colour);
const belt = (y) => [
  fill(mirrored(`0,${y - 12}c 104,${y - 14}c 106,${y + 14}c 0,${y + 16}c`), leather),
  fill(circle(0, y + 1, 17), gold),
];
// From the shoulder to the hand, which a cuff hides
const sleeves = (colour, cuff) => [
  ...pair("66,386 118,396 148,440 172,556c 114,566c 96,470", colour),
  ...pair("170,536 178,564 166,578 120,584 110,560 114,546c", cuff),
];

// What is below the belt
const trousers = (colour) => [
  ...boots(),
  fill(mirrored("0,548c 100,548c 96,706c 14,706c 8,600 0,600c"), lit(colour, 0, 0.3)),
];
const skirt = (colour) => [
  ...shoes(),
  fill(mirrored("0,540c 92,540c 112,620 142,728c 0,740"), lit(colour, 0, 0.3)),
  ...folds("56,600 74,716", colour),
];

const coats = {
  披风: (cloth, below) => [
    fill(mirrored("0,372 70,372 132,404 168,520 184,668c 0,668"), lit(cloth, 0, 0.6)),
    ...below("#b09870"),
    chest(linen),
    ...belt(548),
    ...pair("40,366 96,380 150,424 176,540 184,660c 130,676c 122,560 96,450", lit(cloth)),
    ...folds("128,452 152,560 158,650", cloth),
    fill(mirrored("0,352 60,346 96,380 72,432 0,456"), lit(cloth, 0.4, 0)),
    fill(circle(0, 440, 19), gold),
  ],
  围裙: (cloth, below) => [
    ...below(cloth),
    chest(lit(cloth)),
    ...sleeves(lit(cloth), linen),
    fill(mirrored("0,420c 62,416c 66,520 100,560 112,690c 0,700"), linen),
    ...pairLines("62,420 66,376", 13, "#fff6e0"),
    fill(mirrored("0,584c 48,582c 46,634 0,640"), linen),
  ],
  围巾: (cloth, below) => [
    ...below("#7a6a5c"),
    fill(mirrored("0,370 60,374 112,396 112,540 136,660c 0,672"), lit(cloth)),
    stroke("M256 560V668", 9),
    ...sleeves(lit(cloth), leather),
    ...belt(552),
    fill(mirrored("0,360 72,346 112,388 88,430 0,446"), linen),
    fill(right("8,424c 60,420c 70,528c 16,534c"), linen),
    ...pairLines("20,382 62,382 92,374", 9, "#a8865a"),
  ],
  毛领: (cloth) => [
    ...boots(),
    fill(mirrored("0,370 62,374 116,396 120,540 154,712c 0,722"), lit(cloth)),
    stroke("M256 470V712", 9),
    fill(mirrored("0,690c 148,680c 164,700 158,726 0,736"), fur),
    ...sleeves(lit(cloth), fur),
    ...belt(560),
    fill(
      mirrored(
        "0,356 44,340c 80,350 104,356c 128,388 158,396c 144,424 158,446c 112,444 96,468c 64,454 42,486c 20,464 0,488",
      ),
      fur,
    ),
  ],
  背带: (cloth, below) => [
    ...below(cloth),
    chest(linen),
    ...sleeves(linen, leather),
    fill(mirrored("0,494c 74,490c 102,540 104,580c 0,584c"), lit(cloth)),
    ...pairLines("70,386 66,500", 24),
    ...pairLines("70,386 66,500", 12, "#8a5a34"),
    ...pairLines("66,500 66,504", 17, "#f2c14a"),
    fill(mirrored("0,372c 34,368 52,376 26,406c 0,392c"), red),
  ],
  长衫: (cloth) => [
    ...shoes(),
    fill(mirrored("0,370 62,374 112,396 110,540 126,730c 0,738"), lit(cloth)),
    ...folds("92,620 98,726", cloth),
    ...pair("64,386 118,394 160,450 194,560c 120,590c 96,480", lit(cloth)),
    ...pairLines("196,560 122,590", 13, "#fff6e0"),
    stroke("M222 384L322 452L316 730", 25),
    stroke("M222 384L322 452L316 730", 11, "#fff6e0"),
    collar(linen),
  ],
};

// A cloak that lies around somebody who sits, and his knees before him: its shoulders are as high as on all others.
const seated = (cloth) => [
  fill(circle(0, 648, 222, 15), INK, { line: 0, o: 0.3 }),
  fill(mirrored("0,372 70,372 140,410 188,530 218,648c 0,654"), lit(cloth, 0, 0.6)),
  chest(linen),
  ...pair("40,366 96,380 152,424 192,540 220,646c 150,654c 132,550 96,450", lit(cloth)),
  ...folds("134,452 172,560 188,640", cloth),
  fill(mirrored("0,352 60,346 96,380 72,432 0,456"), lit(cloth, 0.4, 0)),
];
const knees = (cloth) => [
  ...pair("6,630c 2,560 14,506 56,498 100,506 112,560 102,630c", lit(cloth, 0.45, 0)),
  ...folds("34,530 60,520 86,534", cloth),
  ...pair("8,598c 96,598c 102,622 128,634 128,656c 8,656c", leather),
];
// An arm that is held up, from behind the shoulder
const raised = (cloth) => [fill(right("66,420 96,380 128,240c 172,246c 158,400 126,470"), lit(cloth))];

// Bare hands, which the sleeves lie over
const hands = (skin) => [
  ...pair("128,548 170,548 178,584 172,612 150,622 130,612 122,584", lit(skin, 0.25, 0.12)),
  ...pairLines("146,600 147,618", 7),
  ...pairLines("160,598 160,616", 7),
];

// Of who follows a profession, as his clothes end at the shoulders. What he holds has its hand, and may be where an arm
// that hangs down doesn't reach.
const arms = ({ sleeve, glove: [hand, cuff], reach: [near, far] = [] }) => {
  const cloth = sleeves(lit(sleeve), cuff);
  const half = (shapes, side) => shapes.filter((_, i) => i % 2 === side);
  const bent = (line) => [stroke(line, 58), stroke(line, 37, sleeve)];
  return [
    ...(near ? bent(rightLine(near)) : half(cloth, 0)),
    ...(far ? bent(leftLine(far)) : half([...hands(hand), ...cloth], 1)),
  ];
};

// What a profession holds, for another's hand: of two things the last. It lies as belongings do (belongings.js).
function withoutHand(shapes) {
  let from = 0;
  shapes.forEach(({ hand }, i) => {
    if (i && !hand && shapes[i - 1].hand) from = i;
  });
  const own = shapes.slice(from),
    { left, right, top, bottom } = bounds(own.filter(({ hand }) => hand));
  const thing = own.filter(({ hand }) => !hand);
  return placed(thing, 410 - (left + right) / 2, 491 - (top + bottom) / 2);
}

// [name, what draws it in a coat]: for each sex one
const standing = Object.entries(coats).flatMap(([name, draw]) =>
  Object.entries({ 男: trousers, 女: skirt }).map(([sex, below]) => [
    name + sex,
    ({ coat = "#a08060" } = {}) => [shadow(), ...draw(coat, below)],
  ]),
);
for (const [name, draw] of Object.entries({ 披风坐: seated, 坐膝: knees, 举手: raised }))
  standing.push([name, ({ coat = "#a08060" } = {}) => draw(coat)]);

module.exports = { standing, hands, arms, withoutHand };
