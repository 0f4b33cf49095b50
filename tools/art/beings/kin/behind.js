// What is seen behind a figure that fills most of the box.
"use strict";
const { fade } = require("../lib/colour.js");
const { circle, fill, stroke, placed } = require("../lib/shapes.js");
const { plain, ivory } = require("../lib/face.js");

const gold = fade("#fff0b8", "#cc8422");

// What grows out from its middle: each piece is drawn upright above (0, 0).
const around = (pieces, reach, draw) =>
  pieces.flatMap(([angle, scale = 1], i) => {
    const turn = (angle * Math.PI) / 180;
    return placed(draw(i), 256 + reach * Math.sin(turn), 290 - reach * Math.cos(turn), angle, scale);
  });
// On both sides: [angle, scale], 0 is above
const both = (...pieces) =>
  pieces.flatMap(([angle, scale]) =>
    angle
      ? [
          [-angle, scale],
          [angle, scale],
        ]
      : [[0, scale]],
  );

const ice = () =>
  around(both([112, 0.7], [86, 0.9], [62, 0.7], [44, 1.25], [22, 0.8], [0, 0.95]), 120, () => [
    fill("M-30 0L-38 -92L0 -168L38 -92L30 0Z", fade("#ffffff", "#7ac0f0")),
    fill("M-30 0L-38 -92L0 -168L-4 -80L-2 0Z", "#ffffff", { line: 0, o: 0.55 }),
  ]);
const flames = () =>
  around(both([118, 0.8], [92, 1], [66, 0.85], [42, 1.2], [20, 0.9], [0, 1.05]), 118, () => [
    fill("M-46 10C-64 -50 -24 -74 -34 -112C0 -96 2 -136 14 -166C26 -120 62 -70 46 10Z", fade("#ffe070", "#d8301c")),
    fill("M-22 6C-32 -36 -8 -46 -8 -78C18 -56 34 -34 22 6Z", fade("#fffbd0", "#ffb030"), plain),
  ]);
const bubbles = () =>
  [
    [-186, 330, 40],
    [190, 300, 46],
    [-206, 214, 30],
    [-160, 120, 56],
    [-84, 50, 36],
    [150, 104, 62],
    [206, 196, 28],
    [60, 40, 28],
    [0, 62, 40],
  ].flatMap(([x, y, r]) => [
    fill(circle(x, y, r), fade("#e8f890", "#6a9a1c")),
    fill(circle(x - r * 0.3, y - r * 0.36, r * 0.24), "#ffffff", plain),
  ]);
const leaves = () =>
  around(both([122, 0.9], [98, 1.05], [74, 0.9], [50, 1.25], [26, 0.95], [0, 1.1]), 112, (i) => [
    fill(
      "M0 0C-52 -40 -50 -110 0 -166C50 -110 52 -40 0 0Z",
      i % 3 ? fade("#b8e070", "#4a8a2c") : fade("#e0e878", "#7a9a2c"),
    ),
    stroke("M0 -10V-136M0 -50L-22 -76M0 -50L22 -76M0 -84L-16 -106M0 -84L16 -106", 7, "#2c5a1c"),
  ]);
const petals = () =>
  around(both([126, 1], [96, 1], [64, 1.05], [32, 1.05], [0, 1]), 104, () => [
    fill(
      "M0 10C-66 -30 -70 -128 -26 -158C-12 -164 -6 -150 0 -142C6 -150 12 -164 26 -158C70 -128 66 -30 0 10Z",
      fade("#fff0f4", "#f07a9a"),
    ),
    ...[-22, 0, 22].map((x) => stroke(`M${x / 2} -30L${x} -104`, 6, "#d8587a")),
  ]);
const rocks = () =>
  around(both([108, 0.9], [80, 1.1], [50, 1.2], [24, 0.95], [0, 1.1]), 116, () => [
    fill("M-52 10L-44 -76L-14 -142L24 -124L50 -60L54 10Z", fade("#c8c4bc", "#6a665e")),
    fill("M-14 -142L24 -124L50 -60L54 10H16L8 -70Z", "#2c2620", { line: 0, o: 0.25 }),
  ]);
const bones = () =>
  around(both([118, 0.9], [74, 1], [40, 1.2]), 90, () => [
    fill(
      "M-15 0V-120C-44 -112 -54 -146 -30 -156C-34 -184 0 -186 0 -164C0 -186 34 -184 30 -156C54 -146 44 -112 15 -120V0Z",
      ivory,
    ),
  ]);
const bolts = () =>
  around(both([104, 1], [66, 1.1], [32, 1.2], [0, 0.9]), 108, () => [
    fill("M-30 0L-8 -68L-40 -62L6 -172L0 -100L34 -106L14 0Z", fade("#fffde0", "#f0b81c")),
  ]);
const rays = () => [
  ...around(both([120, 0.9], [100, 0.7], [80, 1], [60, 0.8], [40, 1.25], [20, 0.8], [0, 1]), 150, () => [
    fill("M-34 10L0 -112L34 10Z", fade("#fff0a0", "#f09a2c")),
  ]),
  fill(circle(0, 282, 186), fade("#fff6c0", "#f0b040")),
];
// A crescent around all of it, open to the left
const moon = () => [
  fill(
    "M196 6C360 -24 510 90 510 268C510 420 400 512 256 512C380 480 440 380 430 262C420 130 330 30 196 6Z",
    fade("#fffbe0", "#f0cc60"),
  ),
  ...[
    [46, 70, 1.1],
    [122, 30, 0.7],
    [24, 170, 0.7],
  ].flatMap(([x, y, scale]) =>
    placed([fill("M0 -40L10 -10L40 0L10 10L0 40L-10 10L-40 0L-10 -10Z", "#fff6b0", { line: 9 })], x, y, 0, scale),
  ),
];
const shell = () => [
  ...around(both([96, 0.96], [72, 1.04], [48, 1.1], [24, 1.1], [0, 1.1]), 60, () => [
    fill(
      "M-12 20C-60 -100 -58 -180 -40 -200C-20 -220 20 -220 40 -200C58 -180 60 -100 12 20Z",
      fade("#fff4e8", "#f0a088"),
    ),
    stroke("M0 -60V-176", 7, "#c8705c"),
  ]),
];
const coins = () =>
  around(both([114, 0.9], [88, 1], [60, 1], [34, 1.15], [11, 0.95]), 190, () => [
    fill(circle(-256, 0, 44), gold),
    fill(circle(-256, 0, 30), fade("#f8d878", "#e0a030"), { line: 6 }),
    fill("M-10 -10H10V10H-10Z", "#7a4a1c", plain),
  ]);
const sheets = () =>
  around(both([116, 0.8], [82, 1], [50, 1.1], [18, 0.95]), 124, (i) => [
    ...placed(
      [
        fill("M-44 0V-104L-20 -126H44V0Z", fade("#fffdf4", "#e0d4b4")),
        fill("M-44 -104H-20V-126Z", "#c8b890", { line: 7 }),
        ...[-80, -56, -32].map((y) => stroke(`M-24 ${y}H26`, 7, "#9a8a6a")),
      ],
      0,
      0,
      i % 2 ? 12 : -12,
    ),
  ]);
// For who is rare: a hoop of gold
const rim = () => [
  stroke(circle(0, 256, 236), 26),
  stroke(circle(0, 256, 236), 11, "#f0c050"),
  ...[-60, 0, 60].flatMap((angle) =>
    placed([fill("M0 -258L17 -236L0 -214L-17 -236Z", gold, { line: 8 })], 256, 256, angle),
  ),
];
const web = () => {
  const at = (angle, r) =>
    `${256 + r * Math.sin((angle * Math.PI) / 180)} ${270 - r * Math.cos((angle * Math.PI) / 180)}`;
  const spokes = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => i * 45 + 22.5);
  const way =
    spokes.map((angle) => `M256 270L${at(angle, 258)}`).join("") +
    [150, 196, 240]
      .flatMap((r) => spokes.map((angle) => `M${at(angle, r)}Q${at(angle + 22.5, r * 0.8)} ${at(angle + 45, r)}`))
      .join("");
  return [stroke(way, 17), stroke(way, 8, "#f4f4fa")];
};

const wheel = () => [
  ...around(both([135], [90], [45], [0]).concat([[180, 1]]), 0, () => [
    stroke("M0 -60V-236", 44),
    stroke("M0 -60V-236", 22, "#c88a4a"),
    fill("M-17 -212H17V-262C8 -272 -8 -272 -17 -262Z", fade("#f0c080", "#a8683a")),
  ]),
  stroke(circle(0, 290, 184), 50),
  stroke(circle(0, 290, 184), 28, "#d89a58"),
  stroke(circle(0, 290, 184), 6, "#8a5228"),
];
const cutlery = () => {
  const steel = fade("#ffffff", "#98a2b0");
  return [
    ...placed(
      [
        fill(
          "M-22 400V-40C-70 -52 -76 -110 -72 -206H-46V-104H-34V-216H-12V-104H12V-216H34V-104H46V-206H72C76 -110 70 -52 22 -40V400Z",
          steel,
        ),
      ],
      176,
      230,
      -38,
    ),
    ...placed(
      [
        fill("M-24 400V50H-38V-226C24 -216 54 -110 46 50H24V400Z", steel),
        stroke("M18 -146C30 -84 30 -36 28 26", 8, "#7a8494"),
      ],
      336,
      230,
      38,
    ),
  ];
};
const notes = () =>
  [
    [54, 300, 1],
    [64, 158, 1.2],
    [168, 92, 1.05],
    [318, 96, 1.2],
    [430, 146, 1.1],
    [442, 300, 1.1],
  ].flatMap(([x, y, scale], i) =>
    placed(
      [
        fill("M14 -74C50 -66 66 -42 52 -8C46 -30 34 -38 14 -40Z", i % 2 ? "#f0b040" : "#58b8e8"),
        stroke("M16 22V-66", 27),
        stroke("M16 22V-66", 11, i % 2 ? "#f8c860" : "#78ccf4"),
        ...placed(
          [fill(circle(-256, 0, 31, 23), i % 2 ? fade("#ffe890", "#e08a20") : fade("#b0ecff", "#2c7ac8"))],
          -8,
          26,
          -18,
        ),
      ],
      x,
      y,
      0,
      scale,
    ),
  );
module.exports = {
  ice,
  flames,
  bubbles,
  leaves,
  petals,
  rocks,
  bones,
  rim,
  bolts,
  rays,
  moon,
  shell,
  coins,
  sheets,
  web,
  wheel,
  cutlery,
  notes,
};
