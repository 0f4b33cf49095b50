// What is below the heads of animals and monsters, for whoever is seen whole: 512 x 768, like the coats of standing.js.
"use strict";
const { mix, lighter, darker, fade } = require("./lib/colour.js");
const { lit } = require("./lib/cloth.js");
const shapes = require("./lib/shapes.js");
const { circle, mirrored, left, leftLine, right, rightLine, fill, stroke, pair, pairLines, placed } = shapes;
const { fist } = require("./lib/hand.js");
const { bounds } = require("./figure.js");
const beasts = require("./heads/beasts.js");
const birds = require("./heads/birds.js");
const scaled = require("./heads/scaled.js");
const small = require("./heads/small.js");
const bosses = require("./heads/bosses.js");
const { dragon, twoHeaded } = require("./heads/dragons.js");
const elements = require("./heads/elements.js");
const demons = require("./heads/demons.js");
const undead = require("./heads/undead.js");
const made = require("./heads/made.js");
const peoples = require("./heads/peoples.js");
const groups = require("./heads/groups.js");
const { folk, arms, hands: folkHands, shoulders: folkShoulders, weapons } = require("./bodies/folk.js");
const { beasts: fighting, heads: places } = require("./bodies/beasts.js");
const { shadow } = require("./bodies/ground.js");

const STRAW = "#e8c050";
const tail = (text, width, colour) => [stroke(rightLine(text), width + 20), stroke(rightLine(text), width, colour)];
const paws = (coat) => [
  ...pair("92,724 112,706 150,712 160,740 148,758c 88,758c", lit(coat, 0.35, 0)),
  ...pair("10,730 26,712 62,712 84,734 80,758c 8,758c", lit(coat, 0.35, 0)),
  ...pairLines("14,600 20,660 16,712", 9),
  ...pairLines("66,570 72,650 74,716", 9),
  ...pairLines("34,738 34,756", 7),
  ...pairLines("58,738 58,756", 7),
];
// Sits, and looks at us
const sitting = (coat, torso = "0,380 70,390 100,470 104,600 80,716c 0,720") => [
  shadow(),
  ...pair("54,560 128,570 156,660 136,740c 60,744c", lit(coat)),
  fill(mirrored(torso), lit(coat)),
  fill(mirrored("0,430 44,440 58,520 44,620 0,640"), lighter(coat, 0.5), { line: 0 }),
  ...paws(coat),
];
// Both arms, in pairs: the right one strikes, and is a drawing of its own.
const free = (pairs) => pairs.map((shape, i) => (i % 2 ? shape : { ...shape, arm: true }));

// What trails behind a shroud, and touches nothing
const trail = (coat) => [
  shadow(),
  fill(
    right(
      "-116,370 0,350 116,370 130,470 104,560 110,640 156,690 214,690c 170,736 90,740 40,700c 30,716 8,722 -10,716c -4,690 -20,664 -40,640c -52,654 -74,660 -92,652c -84,610 -130,500",
    ),
    fade(mix(coat, "#1c1430", 0.4), lighter(coat, 0.55)),
  ),
  ...["-60,440 -50,540 -20,620", "0,440 6,560 50,670", "64,440 56,560 90,660 140,700"].map((text) =>
    stroke(rightLine(text), 9, mix(coat, "#1c1430", 0.3)),
  ),
];

const bodies = {
  ...folk,
  ...fighting,
  影: () => [shadow()],
  // Of who stands on four legs, from the front
  胸: (coat) => [
    fill(mirrored("0,380 60,386c 84,396 96,418c 120,426 130,450c 154,466 160,500c 170,540 172,700c 0,700c"), lit(coat)),
    fill(mirrored("0,420c 50,424 70,470c 60,540 64,700c 0,700c"), lighter(coat, 0.45), { line: 0 }),
  ],
  // Flat on its belly, its tail raised behind it
  爬: (coat) => [
    shadow(),
    fill(right("70,560c 140,570 182,510 188,410c 222,470 232,580 160,680c"), lit(darker(coat, 0.1))),
    ...["192,470 212,474", "186,516 218,524", "168,554 208,574"].map((text) =>
      stroke(rightLine(text), 7, darker(coat, 0.4)),
    ),
    fill(mirrored("0,500 96,514 158,584 176,670 140,738 0,748"), lit(coat)),
    fill(mirrored("0,560 62,570 92,650 70,736 0,744"), lighter(coat, 0.5), { line: 0 }),
    ...[640, 674, 708].map((y) => stroke(rightLine(`-66,${y} 0,${y + 6} 66,${y}`), 7, darker(coat, 0.2))),
    ...pair(
      "112,600 168,596 208,634 206,690 236,738c 212,756c 140,754c 152,700 140,664 104,650",
      lit(darker(coat, 0.08)),
    ),
    ...pairLines("176,736 178,752", 7),
    ...pairLines("204,734 208,752", 7),
  ],
  // On two legs, and looks to the left as its head does, whose neck ends at the back
  奔: (coat) => [
    shadow(),
    ...tail("60,620 150,640 216,590 232,500", 36, darker(coat, 0.1)),
    fill(left("20,600 96,600 104,676 92,716 140,744c 40,748c 48,690"), lit(darker(coat, 0.3))),
    fill(left("-64,300 -16,330 20,396 84,450 120,550 84,640 -20,680 -120,650 -156,540 -146,440 -112,350"), lit(coat)),
    fill(left("6,376 40,420 92,476 118,556 84,638 30,660 62,560 40,470"), lighter(coat, 0.5), { line: 8 }),
    ...[490, 550, 606].map((y) => stroke(leftLine(`58,${y} 108,${y - 6}`), 7, darker(coat, 0.3))),
    stroke(leftLine("60,500 120,530 150,500"), 38),
    stroke(leftLine("60,500 120,530 150,500"), 20, coat),
    fill(left("-120,560 -40,530 30,580 20,650 -20,690 -16,716 40,748c -84,750c -70,690 -116,640"), lit(coat, 0.3, 0.1)),
    ...[-40, -8].map((x) => stroke(leftLine(`${x},734 ${x + 4},750`), 7)),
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
  // Boulders that hold together
  岩: (coat) => [
    shadow(),
    ...pair("18,600c 96,590c 122,664c 132,752c 22,752c 10,680c", lit(darker(coat, 0.15))),
    ...pairLines("30,690 74,678 126,700", 8, darker(coat, 0.5)),
    ...free(pair("112,350c 184,350c 206,440c 196,524c 134,520c", lit(darker(coat, 0.15)))),
    fill(mirrored("0,370c 104,370c 138,440c 118,550c 124,610c 60,640c 0,626c"), lit(coat)),
    ...pair("0,476c 54,462c 108,478c 94,540c 40,556c 0,544c", lit(lighter(coat, 0.12)), { line: 9 }),
    ...pairLines("116,560 70,576 60,632", 8, darker(coat, 0.5)),
    ...free([
      ...pair("132,508c 204,502c 234,566c 212,628c 152,634c 120,576c", lit(coat)),
      ...pairLines("164,586 166,630", 8, darker(coat, 0.5)),
      ...pairLines("192,582 196,626", 8, darker(coat, 0.5)),
    ]),
  ],
  // On wheels, with pincers
  械: (coat) => [
    shadow(),
    ...pairLines("60,650 60,690", 44),
    ...pair("66,634 136,634 146,650 146,742 136,756 66,756 56,742 56,650", "#4a4448"),
    ...[664, 694, 724].flatMap((y) => pairLines(`62,${y} 140,${y}`, 9)),
    fill(mirrored("0,640c 60,640c 60,700c 0,700c"), lit(darker(coat, 0.4))),
    ...free([
      ...pairLines("100,470 176,500 184,560", 42),
      ...pairLines("100,470 176,500 184,560", 22, darker(coat, 0.15)),
      ...pair("166,556c 204,556c 226,590 218,640c 200,636 196,604 186,596 174,604 170,636 152,640c 142,590", "#d8a850"),
    ]),
    fill(mirrored("0,400c 44,400c 44,440c 0,440c"), lit(darker(coat, 0.4))),
    fill(mirrored("0,428 96,428 116,446 110,620 92,650 0,650"), lit(coat)),
    fill(mirrored("0,470c 66,470c 62,560c 0,560c"), lit(darker(coat, 0.35)), { line: 9 }),
    ...[-34, 0, 34].map((x, i) => fill(circle(x, 514, 12), ["#f0604a", "#f0c850", "#7ad080"][i], { line: 8 })),
    ...pairLines("0,596 70,594", 8, darker(coat, 0.45)),
    ...[450, 624].flatMap((y) => [90, -90].map((x) => fill(circle(x, y, 6), "#ece4d0", { line: 6 }))),
  ],
  暗: trail,
  // The same with two sleeves
  灵: (coat) => {
    const cloth = fade(lighter(coat, 0.5), mix(coat, "#1c1430", 0.2)),
      hand = lighter(coat, 0.6);
    return [
      ...trail(coat),
      ...free([
        ...pair("122,470 146,458 168,470 174,496 160,518 136,518 120,500", hand),
        ...pairLines("140,502 142,516", 7),
        ...pairLines("156,500 158,514", 7),
        ...pair(
          "100,352 130,366 158,410 180,470c 164,464 156,482c 142,474 130,490c 122,476 108,484c 102,448 92,420 80,396 80,364",
          cloth,
        ),
      ]),
    ];
  },
  // A gown in rags, and hands that reach out of it
  纱: (coat) => {
    const cloth = mix(coat, "#3a3458", 0.5);
    return [
      shadow(),
      fill(
        mirrored("0,396 60,402 92,440 76,540 110,630 176,722c 138,712 122,742c 92,712 66,748c 40,716 0,752c"),
        fade(lighter(coat, 0.3), cloth),
      ),
      ...pairLines("26,580 52,650 66,712", 8, cloth),
      ...pairLines("0,590 4,720", 8, cloth),
      ...pair("150,560 176,556 196,590 204,640 188,622 186,650 172,626 164,648 156,616", lit(coat, 0.3, 0), {
        line: 9,
      }),
      ...pair(
        "46,404c 104,410 158,480 200,566c 176,566 172,598c 152,574 134,604c 116,560 80,500",
        lit(mix(coat, "#3a3458", 0.15), 0.4, 0),
      ),
      fill(mirrored("0,330c 26,330c 28,390 54,402c 30,446 0,470c"), lit(coat, 0.1, 0.1), { line: 9 }),
      fill(mirrored("0,536c 78,530c 78,556c 0,564c"), lit(cloth, 0, 0.2), { line: 9 }),
    ];
  },
  // A spout over the pool that it drew up
  水: (coat) => [
    shadow(),
    fill(mirrored("0,690 110,690 214,716 226,744 120,762 0,764"), fade(lighter(coat, 0.5), coat)),
    fill(
      mirrored("0,360 110,370 116,430 80,510 66,580 84,660 150,724c 0,740"),
      fade(lighter(coat, 0.2), darker(coat, 0.1)),
    ),
    ...["-90,440 -20,476 84,450", "-72,520 -10,552 68,530", "-64,596 0,630 74,606", "-92,676 0,706 96,682"].map(
      (text) => stroke(rightLine(text), 11, lighter(coat, 0.7)),
    ),
    ...pairLines("96,738 150,744 196,730", 9, lighter(coat, 0.7)),
  ],
  // Rises from its own embers
  焰: (coat) => [
    shadow(),
    fill(
      mirrored(
        "0,360 90,380 106,462 150,466 178,416 174,350c 230,420 222,520 122,556c 136,610 176,620 200,580c 210,660 170,730 110,748c 0,752",
      ),
      fade(coat, mix(coat, "#ffd060", 0.55)),
    ),
    fill(
      mirrored(
        "0,450c 26,500 50,520 54,556 80,546 90,510c 112,580 80,600 84,640 112,650 128,630c 136,690 100,736 0,740",
      ),
      fade("#ffe070", "#fff6c0"),
      { line: 0 },
    ),
    ...pair("30,738 60,710 110,714 156,746c 130,760 36,760", "#4a3430"),
    fill(mirrored("0,722 34,728 46,758c 0,762"), "#5c403a"),
  ],
  // Walks on its roots
  树: (coat) => [
    shadow(),
    ...[[42], [24, coat]].flatMap((look) => [
      ...pairLines("50,384 140,364 190,296 192,246", ...look),
      ...pairLines("156,344 204,336 226,304", ...look),
    ]),
    ...pair(
      "0,400 70,400 104,520 92,620 110,690 176,736 190,756c 120,750 96,734c 84,758c 30,758c 40,720 20,600 0,580",
      lit(darker(coat, 0.12)),
    ),
    ...pairLines("60,480 70,580 62,690", 8, darker(coat, 0.5)),
    ...pairLines("30,470 36,560", 8, darker(coat, 0.5)),
  ],
  // Broad, heavy and barefoot
  巨: (coat) => [
    shadow(),
    ...pair("10,600c 108,590c 112,680 104,716 132,752c 20,752c", lit(darker(coat, 0.2))),
    ...pairLines("70,736 72,750", 7),
    ...pairLines("98,736 102,750", 7),
    ...free([
      ...pair(
        "100,380c 160,390 182,440 196,560 206,610 190,650 152,650 136,610 140,560 118,490",
        lit(darker(coat, 0.08)),
      ),
      ...pairLines("170,620 170,646", 7),
      ...pairLines("190,616 192,640", 7),
    ]),
    fill(mirrored("0,380 130,390 146,460 124,560 118,620 0,630"), lit(coat)),
    ...pairLines("8,500 60,512 116,484", 8, darker(coat, 0.4)),
    fill(circle(0, 572, 7, 9), darker(coat, 0.5), { line: 0 }),
    fill(mirrored("0,600c 122,590c 126,626c 66,630c 50,700c 0,690c"), "#7a5238"),
    fill(circle(0, 614, 24), "#e0b050", { line: 9 }),
  ],
  // Legs alone, for who has all the rest
  腿: (coat) => [
    shadow(),
    ...pair("14,540c 72,540c 72,660c 18,660c", lit("#e8dcc0", 0, 0.3)),
    ...pair("4,400c 92,400c 100,470c 84,574c 14,574c", lit(darker(coat, 0.15))),
    ...pair("16,640c 88,634c 96,690c 130,752c 12,752c", lit(coat)),
    ...pairLines("22,690 92,686", 14, "#e8dcc0"),
  ],
  // The same of straw
  秸: () => [
    shadow(),
    ...pair(
      "6,420c 100,400c 104,500 78,590 98,680 132,748c 108,738 94,756c 78,738 58,756c 44,738 12,754c 26,680 10,600",
      lit(STRAW),
    ),
    ...["44,440 46,570", "78,430 72,560", "44,630 36,720", "70,630 86,720"].flatMap((text) =>
      pairLines(text, 8, darker(STRAW, 0.4)),
    ),
    ...[[34], [17, "#a8482c"]].flatMap((look) => pairLines("14,596 46,604 80,596", ...look)),
  ],
  // Lean, with a tail that is never still
  鬼: (coat) => [
    shadow(),
    ...tail("-40,630 -130,690 -196,660 -190,570", 16, darker(coat, 0.15)),
    fill(right("-190,520c -226,584c -190,572 -156,588c"), lit(darker(coat, 0.3)), { line: 9 }),
    ...pair("12,600c 72,590c 80,650 50,700 92,734 94,754c 14,754c 24,690", lit(darker(coat, 0.2))),
    ...pairLines("50,738 52,752", 7),
    ...free(pair("56,396c 104,410 134,470 126,530 146,590 134,622 108,616 98,540 72,480", lit(darker(coat, 0.08)))),
    fill(mirrored("0,380 60,390 74,460 66,510 88,580 62,632 0,640"), lit(coat)),
    fill(mirrored("0,470 36,480 54,570 36,612 0,616"), lighter(coat, 0.3), { line: 0 }),
    fill(circle(0, 584, 6, 8), darker(coat, 0.5), { line: 0 }),
  ],
  // On high heels, with a tail that ends in a heart
  魅: (coat) => {
    const dark = mix(coat, "#3a0c2c", 0.8);
    return [
      shadow(),
      ...pair(
        "40,470c 110,380 190,340 244,350c 226,410 240,460 226,520c 200,496 176,506 160,560c 130,530 90,540 60,560c",
        lit(dark, 0.3, 0.1),
      ),
      ...pairLines("70,480 150,410 236,360", 8, darker(dark, 0.5)),
      ...pairLines("80,500 150,460 226,510", 8, darker(dark, 0.5)),
      ...tail("-30,600 -120,650 -190,640 -200,570", 14, dark),
      fill(right("-200,590c -250,560 -232,516 -202,536c -176,512 -150,556 -200,590c"), lit("#d8385a"), { line: 9 }),
      ...pair("8,590c 70,580c 66,660 50,700 56,740 60,754c 20,754c 22,700", lit(coat)),
      ...pair("14,650c 64,650c 52,700 76,740 84,754c 56,754c 44,734 40,754c 24,754c", lit(dark, 0.25)),
      ...free([
        ...pair("50,396c 96,396 124,450 134,520 146,566 134,600 108,600 98,566 92,510 72,460", lit(coat)),
        ...pairLines("112,574 114,594", 6),
      ]),
      fill(mirrored("0,376 54,386 74,440 56,510 78,580 0,600"), lit(coat)),
      fill(mirrored("0,440c 30,420 70,420 74,450c 58,510 82,590 70,620c 40,606 0,650c"), lit(dark, 0.25)),
      ...[470, 500, 530].map((y) => stroke(rightLine(`-12,${y} 12,${y + 10}`), 7, "#f0c0d0")),
    ];
  },
  // Hangs from its strings
  偶: () => {
    const joint = (x, y) =>
      pair(`${x - 16},${y} ${x},${y - 15} ${x + 16},${y} ${x},${y + 15}`, lit("#e0a870"), { line: 9 });
    return [
      shadow(),
      ...[[38], [20, "#e0a870"]].flatMap((look) => [
        ...pairLines("46,560 64,640", ...look),
        ...pairLines("64,640 50,720", ...look),
      ]),
      ...joint(64, 640),
      ...pair("28,712c 70,708c 104,736 104,752c 24,752c", lit("#4a3a34")),
      fill(mirrored("0,496c 94,496c 100,590c 22,600c 14,560 0,560"), lit("#3a5a8a")),
      ...pairLines("60,600 62,570", 7, "#24365a"),
    ];
  },
  // Of stone, on the ledge that it came from, ready to leave it
  像: (coat) => [
    ...pair(
      "50,470c 100,360 170,300 240,300c 228,350 250,380 240,430c 250,480 236,530 226,560c 206,530 186,540 176,580c 150,540 110,560 70,590c",
      lit(darker(coat, 0.15)),
    ),
    ...pairLines("80,470 160,380 232,310", 9, darker(coat, 0.5)),
    ...pairLines("90,500 170,460 238,440", 8, darker(coat, 0.5)),
    ...sitting(coat),
    fill(mirrored("0,724c 186,724c 196,760c 0,760c"), lit(darker(coat, 0.25))),
    ...pair("96,696 128,690 150,706 152,736c 132,724 118,738c 106,724 90,738c", lit(coat)),
  ],
};

// The hand that holds something, for who has one. Others wear what they have (belongings.js).
const grips = (x, y, size) => (coat) => placed(fist(coat), 256 + x, y, 8, size);
const hands = {
  ...folkHands,
  桩: grips(-168, 300, 0.8),
  岩: grips(170, 572, 1.45),
  械: () => [
    fill(
      right(
        "150,566c 190,552 226,566 232,604c 226,640 206,656 196,648c 204,622 190,602 172,606 158,626 166,650c 142,640",
      ),
      "#d8a850",
    ),
  ],
  暗: grips(150, 368, 1.05),
  灵: grips(148, 490, 0.9),
  纱: grips(178, 606, 0.9),
  水: grips(170, 236, 0.9),
  焰: (coat) => grips(172, 390, 1)(mix(coat, "#ffc850", 0.45)),
  树: grips(174, 314, 0.85),
  巨: grips(172, 628, 1.2),
  鬼: grips(130, 604, 0.9),
  魅: grips(120, 594, 0.65),
  腿: grips(152, 376, 1),
  秸: grips(152, 376, 1),
};
// Where a head lies on it: x, y and width, in shares of the picture
const ownPlaces = { 爬: [0.1, 0.2, 0.8], 像: [0.15, 0.11, 0.7], 魅: [0.15, 0.07, 0.7], 偶: [0.02, 0.04, 0.96] };
const headOf = (body) => places[body] ?? ownPlaces[body] ?? [0.1, 0.04, 0.8];
// What a portrait shows below the head: of who stands on four legs his chest alone
const shouldersOf = (body) => (places[body] ? "胸" : body);
// Where an arm begins that strikes, from the axis on. Branches point up: a tree strikes with all of itself.
const shoulders = {
  ...folkShoulders,
  岩: [148, 396],
  灵: [100, 374],
  械: [100, 474],
  巨: [136, 424],
  鬼: [84, 424],
  魅: [74, 414],
};
// The middle of a hand and the shoulder, in shares of the body's picture
function armOf(body) {
  const shares = ([x, y]) => [x / 512, y / 768].map((share) => Math.round(share * 1000) / 1000);
  const shoulder = shoulders[body] ? shares([256 + shoulders[body][0], shoulders[body][1]]) : [0, 0];
  if (!hands[body]) return [0, 0, ...shoulder];
  const { left, right, top, bottom } = bounds(hands[body]("#000000"));
  return [...shares([(left + right) / 2, (top + bottom) / 2]), ...shoulder];
}

const { wolf, tiger, leopard, boar, weasel, rat, bat } = beasts;
const kinds = {
  狼: [wolf, demons.hound],
  鬣: [beasts.hyena],
  猫: [beasts.cat],
  虎: [tiger],
  豹: [leopard],
  猪: [boar, bosses.ancestor],
  熊: [beasts.bear, beasts.polarBear, beasts.cub],
  鼠: [rat],
  蹄: [beasts.hoofed],
  马: [beasts.horse],
  犀: [beasts.behemoth],
  鼬: [weasel],
  猴: [small.monkey],
  翅: [birds.owl, birds.vulture, birds.eagle, birds.crow],
  蝠: [bat],
  爬: [scaled.lizard, scaled.crocodile],
  龙: [dragon, twoHeaded],
  桩: [made.scarecrow],
  像: [elements.gargoyle],
  岩: [elements.golem, elements.earth, demons.infernal],
  械: [made.robot, made.bell],
  腿: [elements.construct],
  秸: [elements.strawGiant],
  暗: [demons.shadow],
  灵: [undead.ghost],
  纱: [undead.banshee],
  水: [elements.water],
  焰: [elements.fire],
  树: [elements.treant],
  巨: [demons.guard, undead.sewn, undead.mummy],
  鬼: [demons.imp],
  魅: [demons.succubus],
  偶: [made.puppet],
  鳍: [peoples.fishman],
  腹: [peoples.ogre],
  毛: [peoples.bearfolk, peoples.yeti, bosses.lodger],
  鬃: [peoples.boarman],
  犬: [peoples.gnoll, peoples.werewolf],
  矮: [peoples.goblin],
  挖: [peoples.kobold],
  岭: [peoples.cragman],
  盘: [peoples.naga],
  骑: [peoples.centaur],
  羽: [peoples.harpy],
  羊: [peoples.satyr],
  骨: [undead.skeleton],
  尸: [undead.zombie, undead.ghoul],
  铁: [undead.deathKnight],
  鼓: [groups.drummer],
  叶: [peoples.sprite],
  瘦: [peoples.lostOne],
};

// Where whoever has no such body grips things: in shares of its picture
const claws = [
  [scaled.crab, 0.86, 0.31],
  [scaled.scorpion, 0.83, 0.39],
  [scaled.spider, 0.91, 0.29],
  [scaled.snake, 0.94, 0.54],
  [small.beetle, 0.89, 0.35],
  [small.aphid, 0.95, 0.46],
];

const dyed = ([name, draw]) => [name, ({ coat = "#8a8d96" } = {}) => draw(coat)];
module.exports = {
  bodies: [
    ...Object.entries(bodies).flatMap(([name, draw]) => [
      [name, (coat) => draw(coat).filter(({ arm }) => !arm)],
      ...(shoulders[name] && !arms[name] ? [[name + "-臂", (coat) => draw(coat).filter(({ arm }) => arm)]] : []),
    ]),
    ...Object.entries(arms).map(([name, draw]) => [name + "-臂", draw]),
  ].map(dyed),
  hands: Object.entries(hands).map(dyed),
  weapons,
  armOf,
  headOf,
  shouldersOf,
  clawOf: (figure) => claws.find(([who]) => who === figure)?.slice(1),
  bodyOf: (figure) => Object.keys(kinds).find((name) => kinds[name].includes(figure)) ?? "",
};
