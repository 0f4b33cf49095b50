// Where monsters are, built of what the land's ground gives: stakes, hides, earth and grass. The place grows with their number: 1 roam, 2 are scattered, 3 gathered, 4 a camp, 5 a lair.
const { disc, shape, line, placed, darker, lighter, down } = require("../../svg.js");
const { tuft } = require("../plants.js");
const { solid, tent, rod, lines, glow, shadow } = require("../build.js");

const grounds = {
  grass: { wood: "#8a5a38", hide: "#a86a42", earth: "#8f5a48", blade: "#b39a4e", flag: "#c0473a" },
  earth: { wood: "#a8683c", hide: "#c8885a", earth: "#a8583c", blade: "#c0944c", flag: "#3f7f86" },
  snow: { wood: "#6f6058", hide: "#94a4b4", earth: "#7c90a4", blade: "#b8c4cc", flag: "#c0473a", snow: true },
  sand: { wood: "#c0a070", hide: "#e4cc9c", earth: "#c8a068", blade: "#c8b070", flag: "#3f8a8a" },
  woodland: { wood: "#6c6040", hide: "#6c8850", earth: "#5c6840", blade: "#7c9c4c", flag: "#d8903a" },
  wet: { wood: "#7c7c5c", hide: "#98a07c", earth: "#6c7860", blade: "#94a45c", flag: "#8a5a8a" },
  paving: { wood: "#8c8078", hide: "#7888a4", earth: "#847c78", blade: "#94a464", flag: "#c0473a" },
  rock: { wood: "#746c94", hide: "#8c7cb8", earth: "#5c5484", blade: "#7c9cb8", flag: "#50b8a8" },
  ash: { wood: "#54443f", hide: "#94483a", earth: "#584444", blade: "#84746c", flag: "#e8a03a" },
  cloud: { wood: "#c0a8b0", hide: "#e0b0c0", earth: "#b4a0c0", blade: "#d8c4d8", flag: "#5a90c0" },
};

const grass = (x, y, high, colour) =>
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

const stakes = (from, to, high, { wood, snow }) => {
  const all = [];
  for (let x = from; x <= to; x += 26) {
    const top = high + ((x * x) % 5) * 6;
    all.push(`M${x - 11} 2V${-top + 16}L${x} ${-top}L${x + 11} ${-top + 16}V2Z`);
  }
  return [
    shape(all.join(""), solid(wood, 3)),
    snow ? shape(all.join("").replace(/M(\S+) 2V(\S+)L(\S+) (\S+)L(\S+) \S+V2Z/g, "M$1 $2L$3 $4L$5 $2Z"), "#f4f8fc") : "",
    line(from - 12, -high * 0.45, to + 12, -high * 0.45, darker(wood, 0.45), 9),
  ];
};

const roam = ({ blade }) => [
  300,
  180,
  [shadow(130, 14), [[-86, 8, 84], [88, 10, 92], [-52, 12, 52], [58, 12, 52]].map(place => grass(...place, blade))],
];

const scattered = ({ blade }) => [
  340,
  110,
  [
    shadow(140, 16),
    [[-136, 6, 64], [4, 2, 50], [138, 8, 56]].map(place => grass(...place, blade)),
    bone(-132, -16, -14, 52),
    bone(136, -18, 20, 52),
  ],
];

const gathered = look => [360, 230, [shadow(170, 20), stakes(-152, 134, 166, look)]];

const camp = ({ hide, flag, snow }) => [
  460,
  430,
  [
    shadow(210, 20),
    tent(-120, 170, 190, darker(hide, 0.12), snow),
    tent(120, 170, 190, darker(hide, 0.12), snow),
    tent(0, 330, 316, hide, snow),
    line(-8, -312, -8, -388, "#4a2f1c", 8),
    shape("M-4 -386L70 -362L-4 -338Z", solid(flag, 3)),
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

const lair = ({ earth }) => [
  460,
  470,
  [
    shadow(220, 22),
    shape(
      "M-196 6C-190 -120 -150 -190 -110 -240C-70 -330 -30 -352 10 -350C70 -346 100 -290 130 -226" +
        "C166 -170 196 -90 198 6Z",
      { fill: down(earth, darker(earth, 0.65)), edge: "#2a1614", thick: 6 },
    ),
    lines(["M-150 -110C-120 -190 -90 -240 -50 -290M60 -320C100 -270 130 -200 150 -130"], "#fff0d0", 5, 0.2),
    shape("M-112 4C-116 -130 -70 -216 0 -216C70 -216 116 -130 112 4Z", "#150b0b"),
    horn(-1),
    horn(1),
    skull,
    bone(-148, -22, -12),
    bone(150, -20, 16),
  ],
];

// Above the fifth: the same lair, burning
const lairFire = look => [460, 500, [glow(0, -200, 230, "#ff5a2a", 0.6), lair(look)[2]]];

const camps = [roam, scattered, gathered, camp, lair, lairFire].flatMap((draw, i) =>
  Object.entries(grounds).map(([ground, look]) => [`camp${i + 1}${ground === "grass" ? "" : "_" + ground}`, draw(look)]),
);
module.exports = { fire, ...Object.fromEntries(camps) };
