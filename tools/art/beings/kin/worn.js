// What a figure wears, and what lies before it.
"use strict";
const { fade, lighter } = require("../lib/colour.js");
const { mirrored, circle, fill, stroke, pair, pairLines, placed } = require("../lib/shapes.js");
const { plain, ivory } = require("../lib/face.js");

const gold = fade("#fff0b8", "#cc8422");

// Below it
const water = () => [
  fill(
    "M-10 426C30 400 66 400 98 420C134 442 166 442 200 420C236 398 276 398 312 420C346 442 378 442 414 420C446 400 482 400 522 426V560H-10Z",
    fade("#a8e4f4", "#2c7ab0"),
  ),
  stroke("M30 478C56 462 76 462 100 478M176 492C206 474 228 474 256 492M340 480C368 462 390 462 418 480", 9, "#f0fcff"),
];
// Clouds on both sides, so that they are no collar
const mist = () => {
  const white = fade("#ffffff", "#a8c0d4");
  return [
    fill(
      "M-20 530V440C0 404 46 404 62 432C86 398 142 408 146 446C178 444 196 470 186 494C204 500 210 516 206 530Z",
      white,
    ),
    stroke("M30 452C46 440 66 446 72 462M110 470C124 460 142 466 146 482", 9, "#8aa4bc"),
    fill("M300 530C292 504 314 482 340 488C340 452 390 438 410 466C428 432 486 438 496 470L532 476V530Z", white),
    stroke("M372 482C386 472 404 478 408 494M446 476C458 464 478 468 484 484", 9, "#8aa4bc"),
    fill("M6 330C-6 308 18 292 36 300C42 276 82 276 88 300C112 296 122 322 104 334C76 342 30 342 6 330Z", white, {
      line: 9,
    }),
  ];
};
const chain = () => [
  ...[-214, -156, -98, 98, 156, 214].flatMap((x) => {
    const y = 476 - (x * x) / 900;
    return placed(
      [
        stroke("M-22 0C-22 -24 22 -24 22 0C22 24 -22 24 -22 0Z", 27),
        stroke("M-22 0C-22 -24 22 -24 22 0C22 24 -22 24 -22 0Z", 12, "#c8ccd4"),
      ],
      256 + x,
      y,
      -x / 8,
      1.3,
    );
  }),
  stroke("M222 440C222 384 290 384 290 440", 34),
  stroke("M222 440C222 384 290 384 290 440", 16, "#dce0e8"),
  fill("M196 430H316V510H196Z", gold),
  fill(circle(0, 462, 12), "#3a2414", plain),
  fill("M250 464H262V490H250Z", "#3a2414", plain),
];

// What lies before it, never the same on both sides
const rocks = () => [
  fill("M286 520L300 446L346 404L410 400L462 440L520 452V520Z", fade("#c8c4bc", "#6a665e")),
  fill("M410 400L462 440L520 452V520H440L424 452Z", "#2c2620", { line: 0, o: 0.22 }),
  fill("M-10 520V424L44 396L112 414L150 458L164 520Z", fade("#d4d0c8", "#747068")),
  fill("M112 414L150 458L164 520H100L92 462Z", "#2c2620", { line: 0, o: 0.22 }),
  fill("M140 520L156 470L210 452L262 468L290 520Z", fade("#b4b0a8", "#5e5a54")),
  fill("M4 420C28 396 60 388 92 406C72 414 66 430 48 420C34 434 18 432 4 420Z", fade("#b8d060", "#6a8a2c"), { line: 8 }),
];
const hoard = () => {
  const coin = (x, y, size, turn) =>
    placed(
      [
        fill(circle(-256, 0, 40), gold),
        fill(circle(-256, 0, 27), fade("#f8d878", "#e0a030"), { line: 6 }),
        fill("M-9 -9H9V9H-9Z", "#7a4a1c", plain),
      ],
      x,
      y,
      turn,
      size,
    );
  const pile = [
    [34, 452, 0.9, 10],
    [102, 436, 1, -14],
    [392, 446, 1, 12],
    [458, 418, 1.05, -8],
    [498, 466, 1, 20],
    [66, 492, 1.1, 24],
    [146, 484, 1, 0],
    [218, 496, 1.05, -20],
    [300, 492, 1, 16],
    [370, 494, 1.1, 4],
    [440, 486, 1.1, -16],
  ];
  return pile.flatMap((each) => coin(...each));
};
// A wheel leans there, with the rope that held it.
const wheel = () => {
  const spokes = [0, 45, 90, 135]
    .map((angle) => [Math.sin((angle * Math.PI) / 180) * 104, Math.cos((angle * Math.PI) / 180) * 104])
    .map(([x, y]) => `M${142 + x} ${456 + y}L${142 - x} ${456 - y}`)
    .join("");
  const rope = "M160 492C220 452 300 500 356 476C420 450 470 480 520 462";
  return [
    stroke(rope, 38),
    stroke(rope, 22, "#e0c080"),
    stroke("M206 466L220 488M252 468L262 492M300 476L306 500M350 464L364 486M400 450L412 474M448 454L456 478", 7, "#8a6434"),
    stroke(spokes, 34),
    stroke(spokes, 17, "#c88a4a"),
    stroke(circle(-114, 456, 94), 44),
    stroke(circle(-114, 456, 94), 25, "#d89a58"),
    stroke(circle(-114, 456, 94), 6, "#8a5228"),
    fill(circle(-114, 456, 26), fade("#f0c080", "#a8683a")),
  ];
};

// Around its neck
const string = "M70 392C110 470 190 496 256 496C322 496 402 470 442 392";
const teeth = () => [
  stroke(string, 22),
  stroke(string, 10, "#8a5a34"),
  ...[
    [92, 428, 34, 0.8],
    [136, 462, 26, 1],
    [190, 484, 12, 1.1],
    [322, 484, -12, 1.1],
    [376, 462, -26, 1],
    [420, 428, -34, 0.8],
  ].flatMap(([x, y, turn, size]) => placed([fill("M-20 -12C-8 -20 8 -20 20 -12C18 16 10 36 0 50C-10 36 -18 16 -20 -12Z", ivory)], x, y, turn, size)),
  fill("M226 448C226 424 286 424 286 448C292 470 284 482 274 486V504H238V486C228 482 220 470 226 448Z", ivory),
  ...[-13, 13].map((x) => fill(circle(x, 462, 8, 9), "#2c2018", plain)),
];
// A cloth that is knotted in front, with a coin
const scarf = () => [
  fill("M66 382C130 440 200 452 256 452C312 452 382 440 446 382C462 404 456 430 440 446C390 492 320 500 256 500C192 500 122 492 72 446C56 430 50 404 66 382Z", fade("#e8604c", "#a82c2c")),
  stroke("M108 438C140 462 180 472 206 474M404 438C372 462 332 472 306 474", 8, "#7a1c1c"),
  ...[
    [-130, 446],
    [-70, 466],
    [70, 466],
    [130, 446],
  ].map(([x, y]) => fill(circle(x, y, 8), "#ffe8c0", plain)),
  fill(circle(0, 478, 32), gold),
  fill("M256 456L263 471L279 473L267 484L270 500L256 492L242 500L245 484L233 473L249 471Z", "#fff8d0", { line: 6 }),
];
// For who eats
const bib = () => [
  fill("M112 384C150 420 210 430 256 430C302 430 362 420 400 384C412 440 396 500 372 540H140C116 500 100 440 112 384Z", fade("#ffffff", "#dcd8cc")),
  fill("M112 384C84 366 60 372 48 396C66 404 74 414 72 432C96 428 112 412 112 384ZM400 384C428 366 452 372 464 396C446 404 438 414 440 432C416 428 400 412 400 384Z", fade("#ffffff", "#dcd8cc")),
  stroke("M150 436C190 458 322 458 362 436", 9, "#d85a48"),
  fill("M300 474C316 458 344 462 348 482C362 488 354 506 338 502C326 514 304 506 308 492C296 490 292 480 300 474Z", "#c8402c", { line: 0, o: 0.85 }),
  fill(circle(-60, 486, 12), "#c8402c", { line: 0, o: 0.75 }),
];

// On its head and in its face: for eyes that are 60 from the axis, at y = 230
const crown = () => [
  fill(mirrored("0,10c 22,62 60,18c 66,70 104,36c 98,130c 0,142c"), gold),
  ...[
    [0, 98, 14],
    [54, 94, 11],
    [-54, 94, 11],
  ].map(([x, y, r]) => fill(circle(x, y, r), "#d8402c", { line: 8 })),
];
const candles = () =>
  [
    [-50, 0.8],
    [50, 0.8],
    [0, 1.1],
  ].flatMap(([x, scale]) =>
    placed(
      [
        fill("M-22 0V-76C-14 -84 14 -84 22 -76V0C30 16 -30 16 -22 0Z", fade("#fffdf0", "#e0c890")),
        fill("M0 -150C26 -118 26 -98 12 -86C4 -80 -4 -80 -12 -86C-26 -98 -26 -118 0 -150Z", fade("#fff8b0", "#f0802a")),
      ],
      256 + x,
      138,
      x / 6,
      scale * 0.84,
    ),
  );
const helmet = () => [
  fill(mirrored("0,30 72,42 118,96 128,184c 66,162 0,160"), fade("#e4e8ee", "#7a828e")),
  fill(mirrored("0,30 17,34 20,160c 0,160c"), gold),
  ...pairLines("36,150 86,154 122,168", 9, "#5a626e"),
  ...[54, 94].flatMap((x) => [x, -x].map((at) => fill(circle(at, 134 + x / 9, 6), "#fff6d8", { line: 6 }))),
];
const nightcap = () => [
  fill(
    mirrored("0,70 100,86 112,150c 60,136 0,134").map((part) => part),
    fade("#fff8e8", "#e0d0b0"),
  ),
  fill(
    "M164 104C176 20 250 -50 330 -16C386 8 410 70 404 128C380 92 356 76 344 106C300 92 214 92 164 104Z",
    fade("#a8b8f0", "#4a5ab0"),
  ),
  ...[
    [236, 30],
    [296, 44],
    [258, 78],
  ].map(([x, y]) => fill(circle(x - 256, y, 10), "#fff0a0", plain)),
  fill(circle(148, 138, 25), fade("#ffffff", "#e0d8c8")),
];
const strawHat = () => [
  fill(mirrored("0,10 56,14 80,60 84,110c 0,116c"), fade("#ffe8a0", "#d0a048")),
  fill(mirrored("0,82 84,78 176,112c 110,142 0,140"), fade("#ffe8a0", "#c8943a")),
  ...pairLines("0,74 50,72 82,82", 18, "#b8402c"),
  ...pairLines("110,112 146,116", 7, "#9a6c24"),
];
const mushrooms = () =>
  [
    [-62, 0.72, "#e8a04a"],
    [56, 0.84, "#c87ad0"],
    [-4, 1.1, "#e0503a"],
  ].flatMap(([x, scale, cap]) =>
    placed(
      [
        fill("M-17 8C-12 -20 -12 -40 -15 -56H15C12 -40 12 -20 17 8Z", fade("#fffbf0", "#dcc8a4")),
        fill("M-62 -50C-56 -112 56 -112 62 -50C30 -38 -30 -38 -62 -50Z", fade(lighter(cap, 0.3), cap)),
        ...[
          [-26, -74, 9],
          [8, -86, 10],
          [34, -66, 8],
        ].map(([u, v, r]) => fill(circle(u - 256, v, r), "#fff8e8", plain)),
      ],
      256 + x,
      126,
      x / 4,
      scale,
    ),
  );

// What has come down on it: a cap with a ragged hem
const snow = () => [
  fill(
    mirrored("0,46 54,52 104,84 136,140 150,196c 132,160c 118,232c 100,158c 84,186c 66,150c 40,178c 22,150c 0,164c"),
    fade("#ffffff", "#a8d4f4"),
  ),
  ...pairLines("44,78 84,98 108,130", 8, "#9cc4e4"),
  fill(circle(-34, 36, 20), fade("#ffffff", "#cfe6f8")),
];
const slime = () => [
  fill(
    "M118 190C110 110 170 56 256 54C342 56 402 110 398 186C402 236 396 268 384 268C370 268 372 226 366 196C356 168 340 172 334 188C326 204 314 196 310 178C296 158 276 160 262 172C246 184 236 168 224 164C206 162 202 190 190 192C176 194 172 170 160 172C148 178 152 220 146 244C136 256 122 246 118 190Z",
    fade("#e0f070", "#7aa01c"),
  ),
  stroke("M168 116C190 92 214 82 240 80", 12, "#fbffd0"),
  ...[
    [70, 40, 22],
    [108, 70, 12],
  ].map(([x, y, r]) => fill(circle(x, y, r), fade("#f0ff9a", "#8ab02c"))),
];
const burning = () => [
  fill(
    "M150 170C116 120 148 92 144 48C178 66 186 88 190 112C204 74 188 40 214 4C246 34 244 66 250 92C268 66 262 50 276 24C306 56 302 84 308 108C322 92 328 76 350 60C352 100 392 128 362 170C330 146 290 138 256 138C222 138 182 146 150 170Z",
    fade("#ffe070", "#d8301c"),
  ),
  fill(
    "M186 148C176 126 186 118 186 104C206 116 210 124 214 132C224 104 218 92 226 72C246 96 246 114 252 128C266 112 268 100 276 88C288 106 288 120 292 132C304 124 308 116 318 108C322 126 336 134 326 148C290 134 222 134 186 148Z",
    fade("#fffbd0", "#ffb030"),
    plain,
  ),
];
// Lightning has left its sign, and its ears still crackle.
const struck = () => [
  fill("M236 44L300 44L276 100L312 96L244 204L256 128L218 134Z", fade("#fffde0", "#f0b81c")),
  ...[
    [118, 92, -34, 0.9],
    [394, 92, 34, 0.9],
    [166, 46, -14, 0.62],
    [346, 46, 14, 0.62],
  ].flatMap(([x, y, turn, size]) =>
    placed([fill("M-10 44L-2 8L-22 10L6 -48L2 -8L22 -12Z", fade("#ffffff", "#8ad0f8"), { line: 9 })], x, y, turn, size),
  ),
];
// Growing there
const leaf = (x, y, angle, size, colour = "#7ab040") =>
  placed(
    [
      fill("M0 0C-46 -34 -44 -96 0 -146C44 -96 46 -34 0 0Z", fade(lighter(colour, 0.45), colour)),
      stroke("M0 -8V-118M0 -42L-18 -64M0 -42L18 -64M0 -72L-13 -90M0 -72L13 -90", 7, "#2c5a1c"),
    ],
    x,
    y,
    angle,
    size,
  );
const shoots = () => [
  ...leaf(196, 132, -62, 0.72, "#5a9a3a"),
  ...leaf(226, 124, -24, 0.9),
  ...leaf(322, 136, 66, 0.95, "#5a9a3a"),
  ...leaf(292, 124, 34, 0.72, "#a8b040"),
  ...leaf(258, 122, 6, 0.8, "#8ac048"),
];
const blossoms = () =>
  [
    [352, 128, 1.05, "#f07a9a"],
    [300, 94, 0.66, "#f8c050"],
    [168, 134, 0.62, "#f07a9a"],
  ].flatMap(([x, y, size, colour], i) => [
    ...leaf(x, y, i === 2 ? -70 : 74, size * 0.72),
    ...placed(
      [
        ...[0, 72, 144, 216, 288].flatMap((angle) =>
          placed([fill("M0 -6C-36 -24 -34 -62 0 -66C34 -62 36 -24 0 -6Z", fade("#fff4f4", colour))], 0, 0, angle),
        ),
        fill(circle(-256, 0, 18), fade("#fff0a0", "#e8a030"), { line: 8 }),
      ],
      x,
      y,
      i * 20,
      size,
    ),
  ]);
const starfish = () => [
  stroke("M150 120C120 160 138 190 116 232M172 110C150 150 164 170 148 204", 26),
  stroke("M150 120C120 160 138 190 116 232M172 110C150 150 164 170 148 204", 13, "#4a9a6a"),
  ...placed(
    [
      fill(
        "M0 -74C14 -66 18 -36 26 -26C42 -24 70 -32 74 -16C72 0 44 14 38 24C40 42 56 64 42 74C26 76 12 54 0 48C-12 54 -26 76 -42 74C-56 64 -40 42 -38 24C-44 14 -72 0 -74 -16C-70 -32 -42 -24 -26 -26C-18 -36 -14 -66 0 -74Z",
        fade("#ffc07a", "#e0603a"),
      ),
      ...[
        [0, -44],
        [42, -10],
        [-42, -10],
        [26, 46],
        [-26, 46],
        [0, 8],
      ].map(([x, y]) => fill(circle(x - 256, y, 6), "#fff0d0", plain)),
    ],
    340,
    118,
    16,
    0.92,
  ),
];
// Folded from what was written on
const paperHat = () =>
  placed(
    [
      fill("M-148 34L-20 -112L10 -116L138 26C60 -2 -60 0 -148 34Z", fade("#fffdf4", "#e4d8b8")),
      fill("M-152 36C-60 -2 60 -4 142 28L136 62C50 30 -60 34 -142 70Z", fade("#fffdf4", "#d8c8a0")),
      stroke("M-20 -112L14 10", 8, "#b8a880"),
      stroke("M-66 -14L-34 -46M-44 -14L-26 -32M36 -58L66 -26M34 -30L50 -14", 7, "#8a7a5a"),
    ],
    260,
    124,
    -5,
  );

// Above one eye
const scar = () => [
  stroke("M266 112C290 136 318 158 352 172M276 148L296 118M302 166L320 136M330 178L346 148", 22),
  stroke("M266 112C290 136 318 158 352 172M276 148L296 118M302 166L320 136M330 178L346 148", 9, "#f0907a"),
];
// Its holes are as large as the eyes that look out.
const mask = () => [
  fill(
    "M110 184C160 160 216 178 256 194C296 178 352 160 402 184C412 252 364 300 300 288C280 282 270 262 256 260C242 262 232 282 212 288C148 300 100 252 110 184ZM148 226C160 270 224 272 240 240C226 196 160 192 148 226ZM364 226C352 192 286 196 272 240C288 272 352 270 364 226Z",
    fade("#5a5468", "#28222e"),
    { line: 8 },
  ),
];
const whiteBrows = () =>
  pair("12,196c 44,150 100,140 152,160c 142,178 158,190 164,214c 116,188 62,188 18,216c", fade("#ffffff", "#d0ccc4"));
const paint = () => [
  ...pairLines("84,276 134,262", 24),
  ...pairLines("88,310 132,298", 24),
  ...pairLines("84,276 134,262", 12, "#f0503a"),
  ...pairLines("88,310 132,298", 12, "#fff6e0"),
  stroke("M256 120V178", 26),
  stroke("M256 120V178", 13, "#f0503a"),
];

module.exports = {
  rocks,
  hoard,
  wheel,
  teeth,
  scarf,
  bib,
  snow,
  slime,
  burning,
  shoots,
  blossoms,
  starfish,
  struck,
  paperHat,
  water,
  mist,
  chain,
  crown,
  candles,
  helmet,
  nightcap,
  strawHat,
  mushrooms,
  scar,
  mask,
  whiteBrows,
  paint,
};
