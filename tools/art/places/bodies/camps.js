// Where monsters are. The place grows with their number: 1 roam, 2 are scattered, 3 gathered, 4 a camp, 5 a lair.
const { disc, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { tuft } = require("../plants.js");
const { solid, poly, rod, lines, glow, shadow } = require("../build.js");

const grass = (x, y, high, colour = "#b39a4e") =>
  shape(tuft(x, y, high), {
    fill: down(lighter(colour, 0.35), darker(colour, 0.12)),
    edge: darker(colour, 0.5),
    thick: 2.5,
  });

const bone = (x, y, turn, wide = 74) =>
  placed(
    x,
    y,
    [6, 0].map(more => [
      line(-wide / 2, 0, wide / 2, 0, more ? "#8a7a5c" : "#efe2c4", 11 + more, { ends: true }),
      [-1, 1].map(side => [-7, 7].map(dy => disc((side * wide) / 2, dy, 9 + more / 2, more ? "#8a7a5c" : "#efe2c4"))),
    ]),
    1,
    turn,
  );

// Fires are a picture of their own, so that they can flicker.
const fire = [
  220,
  150,
  [
    glow(0, -50, 80, "#ffb347", 0.65),
    rod(-32, 0, 30, -8, 10, "#5a3420"),
    rod(-30, -8, 32, 0, 10, "#5a3420"),
    shape("M-28 -8C-36 -46 -8 -52 -6 -92C20 -66 34 -40 26 -8Z", {
      fill: down("#ffd45a", "#e8622a"),
      edge: "#a83c14",
      thick: 3,
    }),
    shape("M-12 -8C-14 -30 2 -36 4 -58C16 -40 18 -24 12 -8Z", "#fff0b0"),
  ],
];

const stakes = (from, to, high) => {
  const all = [];
  for (let x = from; x <= to; x += 26) {
    const top = high + ((x * x) % 5) * 6;
    all.push(`M${x - 11} 2V${-top + 16}L${x} ${-top}L${x + 11} ${-top + 16}V2Z`);
  }
  return [shape(all.join(""), solid("#8a5a38", 3)), line(from - 12, -high * 0.45, to + 12, -high * 0.45, "#4f3420", 9)];
};

const tent = (x, wide, high, colour) =>
  placed(x, 0, [
    poly(
      [
        [-wide / 2, 0],
        [-8, -high],
        [wide / 2, 0],
      ],
      colour,
      5,
    ),
    poly(
      [
        [-8, -high],
        [wide * 0.16, 0],
        [-wide * 0.2, 0],
      ],
      darker(colour, 0.65),
      3,
    ),
    line(-8, -high - 24, -8, -high + 10, "#4a2f1c", 8),
  ]);

const roam = [300, 180, [shadow(130, 14), grass(-86, 8, 84), grass(88, 10, 92), grass(-52, 12, 52), grass(58, 12, 52)]];

const scattered = [
  340,
  200,
  [
    shadow(140, 16),
    [-112, 112].map(x => rod(x, 4, x * 0.92, -150, 7)),
    bone(-100, -4, -14),
    bone(104, 0, 20),
    bone(70, 8, -8, 56),
  ],
];

const gathered = [380, 230, [shadow(190, 20), stakes(-150, 150, 126)]];

const camp = [
  460,
  430,
  [
    shadow(210, 20),
    tent(-120, 170, 190, "#946040"),
    tent(120, 170, 190, "#946040"),
    tent(0, 330, 316, "#a86a42"),
    line(-8, -312, -8, -388, "#4a2f1c", 8),
    shape("M-4 -386L70 -362L-4 -338Z", solid("#c0473a", 3)),
  ],
];

const horn = side =>
  shape(
    `M${side * 60} -322C${side * 110} -340 ${side * 150} -380 ${side * 146} -430` +
      `C${side * 112} -398 ${side * 70} -388 ${side * 34} -346Z`,
    solid("#f0e4c8"),
  );

const skull = [
  shape("M-44 -316a44 44 0 0 1 88 0q0 24 -18 32v20h-52v-20q-18 -8 -18 -32Z", solid("#f2e6c8")),
  [-18, 18].map(x => disc(x, -312, 11, "#2a1614")),
  lines(["M-10 -266v-14M10 -266v-14"], "#2a1614", 4),
];

const lair = [
  460,
  470,
  [
    shadow(220, 22),
    shape(
      "M-196 6C-190 -120 -150 -190 -110 -240C-70 -330 -30 -352 10 -350C70 -346 100 -290 130 -226" +
        "C166 -170 196 -90 198 6Z",
      { fill: down("#8f5a48", "#3f2420"), edge: "#2a1614", thick: 6 },
    ),
    lines(["M-150 -110C-120 -190 -90 -240 -50 -290M60 -320C100 -270 130 -200 150 -130"], "#fff0d0", 5, 0.2),
    shape("M-112 4C-116 -130 -70 -216 0 -216C70 -216 116 -130 112 4Z", "#150b0b"),
    horn(-1),
    horn(1),
    skull,
    bone(-134, 2, -12),
    bone(140, 4, 16),
  ],
];

// Above the fifth: the same lair, burning
const lairFire = [460, 500, [glow(0, -200, 230, "#ff5a2a", 0.6), lair[2]]];

module.exports = { fire, camp1: roam, camp2: scattered, camp3: gathered, camp4: camp, camp5: lair, camp6: lairFire };
