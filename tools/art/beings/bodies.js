// What is below the heads of animals, for whoever is seen whole: 512 x 768, like the coats of standing.js.
"use strict";
const { INK, lighter, darker } = require("./lib/colour.js");
const { lit } = require("./lib/cloth.js");
const { circle, mirrored, right, rightLine, fill, stroke, pair, pairLines } = require("./lib/shapes.js");
const beasts = require("./heads/beasts.js");
const birds = require("./heads/birds.js");
const scaled = require("./heads/scaled.js");
const { dragon } = require("./heads/dragons.js");
const { gargoyle } = require("./heads/elements.js");
const { scarecrow } = require("./heads/made.js");

const shadow = () => fill(circle(0, 752, 168, 15), INK, { line: 0, o: 0.3 });
const tail = (text, width, colour) => [
  stroke(rightLine(text), width + 20),
  stroke(rightLine(text), width, colour),
];
const paws = (coat) => [
  ...pair("92,724 112,706 150,712 160,740 148,758c 88,758c", lit(coat, 0.35, 0)),
  ...pair("10,730 26,712 62,712 84,734 80,758c 8,758c", lit(coat, 0.35, 0)),
  ...pairLines("14,600 20,660 16,712", 9),
  ...pairLines("66,570 72,650 74,716", 9),
  ...pairLines("34,738 34,756", 7),
  ...pairLines("58,738 58,756", 7),
];
// Sits, and looks at us
const sitting = (coat) => [
  shadow(),
  ...pair("54,560 128,570 156,660 136,740c 60,744c", lit(coat)),
  fill(mirrored("0,380 70,390 100,470 104,600 80,716c 0,720"), lit(coat)),
  fill(mirrored("0,430 44,440 58,520 44,620 0,640"), lighter(coat, 0.5), { line: 0 }),
  ...paws(coat),
];
// Stands, as who has hooves does
const HOOF = "#4a3a30";
const standing = (coat) => [
  shadow(),
  ...pair("88,590c 152,590c 138,690 138,722c 96,722c", lit(darker(coat, 0.25))),
  ...pair("94,716c 140,716c 146,746c 88,746c", HOOF),
  fill(mirrored("0,380 70,390 134,456 160,560 130,648 0,664"), lit(coat)),
  fill(mirrored("0,440 42,450 56,530 40,610 0,626"), lighter(coat, 0.4), { line: 0 }),
  ...pair("10,620c 56,606c 52,690 54,728c 16,728c", lit(coat)),
  ...pair("14,722c 56,722c 64,758c 6,758c", HOOF),
];

const bodies = {
  爪: (coat) => [...tail("110,700 190,690 214,610 190,540", 34, coat), ...sitting(coat)],
  蹄: (coat) => [...tail("150,570 206,590 214,670", 16, darker(coat, 0.3)), ...standing(coat)],
  // Perched, its wings half open
  翅: (coat) => [
    shadow(),
    fill(mirrored("0,600 50,610 74,728 40,716 20,738 0,722"), lit(darker(coat, 0.35))),
    ...pairLines("46,650 50,738", 18, "#d89a30"),
    ...pairLines("16,752 50,738 88,752", 16, "#d89a30"),
    ...pair("60,436c 130,380 204,396 238,470c 250,540 236,600c 214,584 206,560c 204,630 184,652c 166,626 164,596c 156,660 132,676c 96,640 70,560c", lit(darker(coat, 0.2))),
    ...pairLines("206,560 200,500", 8, darker(coat, 0.5)),
    ...pairLines("164,596 158,520", 8, darker(coat, 0.5)),
    fill(mirrored("0,380 70,400 124,480 128,580 84,668 0,690"), lit(coat)),
    ...[500, 550, 600].map((y) => stroke(rightLine(`-40,${y} -20,${y + 14} 0,${y} 20,${y + 14} 40,${y}`), 8, darker(coat, 0.4))),
  ],
  // On two legs, and looks where it goes
  龙: (coat) => [
    shadow(),
    stroke(rightLine("-60,620 -150,640 -216,590 -232,500"), 56),
    stroke(rightLine("-60,620 -150,640 -216,590 -232,500"), 36, darker(coat, 0.1)),
    fill(right("20,600 96,600 104,676 92,716 140,744c 40,748c 48,690"), lit(darker(coat, 0.3))),
    fill(right("-120,400 10,396 92,460 120,550 84,640 -20,680 -120,650 -156,540"), lit(coat)),
    fill(right("36,420 92,476 118,556 84,638 30,660 62,560"), lighter(coat, 0.5), { line: 8 }),
    ...[490, 550, 606].map((y) => stroke(rightLine(`58,${y} 108,${y - 6}`), 7, darker(coat, 0.3))),
    stroke(rightLine("60,500 120,530 150,500"), 38),
    stroke(rightLine("60,500 120,530 150,500"), 20, coat),
    fill(right("-120,560 -40,530 30,580 20,650 -20,690 -16,716 40,748c -84,750c -70,690 -116,640"), lit(coat, 0.3, 0.1)),
    ...[-40, -8].map((x) => stroke(rightLine(`${x},734 ${x + 4},750`), 7)),
  ],
  // In the air, over its shadow
  蝠: (coat) => [
    shadow(),
    ...pair("40,450c 100,340 180,290 248,310c 232,390 250,460 236,540c 214,504 190,516 178,574c 158,530 130,540 118,596c 96,552 64,560 40,570c", lit(darker(coat, 0.25))),
    ...pairLines("56,460 150,380 240,320", 9, darker(coat, 0.5)),
    ...pairLines("150,380 176,470 178,566", 8, darker(coat, 0.5)),
    ...pairLines("100,420 120,500 118,586", 8, darker(coat, 0.5)),
    ...pairLines("26,600 30,640", 13),
    fill(mirrored("0,380 58,396 78,470 60,580 0,624"), lit(coat)),
    fill(mirrored("0,440 34,450 44,510 30,580 0,596"), lighter(coat, 0.4), { line: 0 }),
  ],
  // On its pole, under an old coat
  桩: (coat) => [
    shadow(),
    fill(mirrored("0,400 17,400 20,750 0,754"), lit("#9a6c40")),
    ...pairLines("6,620 8,730", 5, "#5a3a20"),
    ...pair("60,560 104,560 96,640 84,598 66,650 44,600 26,640 20,570", "#e8c050"),
    fill(mirrored("0,400 92,400 112,580 84,560 62,592 36,566 0,596"), lit(coat)),
    fill(right("20,500 62,494 66,538 26,544"), "#c8503a", { line: 8 }),
    fill(mirrored("0,728c 40,724c 84,756c 0,760c"), "#8a7a4c"),
  ],
  // Of stone, on the ledge that it came from
  像: (coat) => [
    ...sitting(coat),
    fill(mirrored("0,724c 186,724c 196,760c 0,760c"), lit(darker(coat, 0.25))),
    ...pair("96,696 128,690 150,706 152,736c 132,724 118,738c 106,724 90,738c", lit(coat)),
  ],
};

const { bat, ...walkers } = beasts;
const { boar, hoofed, horse, behemoth, ...pawed } = walkers;
const kinds = {
  爪: [...Object.values(pawed), scaled.lizard, scaled.crocodile],
  蹄: [boar, hoofed, horse, behemoth],
  翅: Object.values(birds),
  龙: [dragon],
  蝠: [bat],
  桩: [scarecrow],
  像: [gargoyle],
};

module.exports = {
  bodies: Object.entries(bodies).map(([name, draw]) => [name, ({ coat = "#8a8d96" } = {}) => draw(coat)]),
  bodyOf: (figure) => Object.keys(kinds).find((name) => kinds[name].includes(figure)) ?? "",
};
