// What flies where no spell does, and the mark that it leaves on whom it strikes: by what its striker fights with.
// White or of steel, for tinting. Both are drawn as a blow to the right; the mark is turned as if it came from above.
const { across, down, disc, line, oval, shape, placed, picture } = require("../svg.js");

const RIM = "#26303c";
const STEEL = across("#8c9aac", ["#ffffff", 70], "#dfe8f0"), PALE = down("#ffffff", ["#f0f0f0", 55], "#b4b4b4");
const inked = (way, fill = "#ffffff", thick = 8) => shape(way, { fill, edge: RIM, thick, ends: true });
const WOOD = "#c8935a", LEATHER = down("#e8b47c", "#a8683c");

// Long cuts, each pointed at both ends: from its left end, so long and so thick
const slash = (x, y, long, thick, turn = 0) => placed(x, y, inked(
  `M0 0Q${long / 2} ${-thick * 1.5} ${long} 0Q${long / 2} ${thick * 0.4} 0 0Z`, "#ffffff", 6), 1, turn);
const chips = spots => spots.map(([x, y, size, turn = 0]) =>
  placed(x, y, inked("M-14 -10L12 -14L16 8L-8 14Z", PALE, 6), size, turn));
const drop = (x, y, size, turn = 0) => placed(x, y, [
  inked("M60 0Q56 42 8 42Q-40 38 -104 0Q-40 -38 8 -42Q56 -42 60 0Z", PALE),
  oval(20, -16, 20, 9, { fill: "#ffffff", alpha: 0.9 }),
], size, turn);
const puff = (x, y, size) => placed(x, y, inked(
  "M-60 30Q-96 18 -76 -12Q-78 -48 -38 -42Q-16 -72 18 -48Q60 -60 66 -20Q94 4 64 28Q40 54 6 40Q-30 56 -60 30Z", PALE), size);
// Both jaws of a mouth whose middle is the point 0, 0. The upper one is bent from one angle to the other, its teeth
// point inwards, and the lower one is its mirror image.
const jaws = (from, to, count) => {
  const at = (share, far) => {
    const angle = (from + (to - from) * share) * Math.PI / 180;
    return `${Math.round(far * Math.cos(angle))} ${Math.round(far * Math.sin(angle))}`;
  };
  const teeth = Array.from({ length: count }, (_, i) =>
    inked(`M${at(i / count, 92)}L${at((i + 0.5) / count, i % (count - 1) ? 54 : 34)}L${at((i + 1) / count, 92)}Z`, "#ffffff", 7));
  const gum = inked(`M${at(0, 84)}A84 84 0 0 1 ${at(1, 84)}L${at(1, 104)}Q${at(0.75, 134)} ${at(0.5, 126)}Q${at(0.25, 134)} ${at(0, 104)}Z`, "#e0585c");
  return [1, -1].map(way => placed(0, 0, [teeth, gum], [1, way]));
};
const rays = (count, from, to, thick = 10) => Array.from({ length: count }, (_, i) => {
  const angle = (i + 0.5) * 2 * Math.PI / count, x = Math.cos(angle), y = Math.sin(angle), far = i % 2 ? to : to * 0.82;
  return [[RIM, thick + 10], ["#ffffff", thick]].map(([colour, thick]) =>
    line(x * from, y * from, x * far, y * far, colour, thick, { ends: true }));
});
const ring = (radius, thick) => [
  disc(0, 0, radius, { edge: RIM, thick: thick + 12 }), disc(0, 0, radius, { edge: "#ffffff", thick }),
];
const thump = [ring(62, 13), rays(8, 92, 138, 13)];
const SPARK = "M64 0Q14 10 0 64Q-10 14 -64 0Q-14 -10 0 -64Q10 -14 64 0Z";
const shaft = (from, to) => [
  line(from, 0, to, 0, RIM, 24, { ends: true }), line(from + 4, 0, to - 4, 0, WOOD, 12, { ends: true }),
];
const fletching = x => inked(`M${x - 50} -40L${x} 0L${x - 50} 40L${x + 30} 32L${x + 56} 0L${x + 30} -32Z`, "#e8503a");
const cog = radius => [
  Array.from({ length: 8 }, (_, i) => placed(0, 0, inked(`M${radius - 8} -14H${radius + 18}V14H${radius - 8}Z`, STEEL), 1, i * 45)),
  disc(0, 0, radius, { fill: STEEL, edge: RIM, thick: 8 }), disc(0, 0, radius * 0.36, RIM),
];

// By name: what flies, around its middle; the mark, around its own
const BLOWS = {
  slash: [
    inked("M-34 -112Q142 0 -34 112Q30 0 -34 -112Z"),
    placed(0, 0, slash(-146, 20, 292, 56), 1, 34),
  ],
  chop: [
    inked("M-50 -34L-6 -38Q26 -62 40 -104Q126 0 40 104Q26 62 -6 38L-50 34Z", STEEL),
    [inked("M-110 -64Q20 -40 110 0Q20 40 -110 64Q-30 0 -110 -64Z"), chips([[60, -66, 1.1, 20], [106, -40, 0.7], [70, 62, 0.9, 50]])],
  ],
  stab: [
    [-44, 44].map(y => inked(`M${-60 - y / 2} ${y - 15}H${10 - y / 2}L${92 - y / 2} ${y}L${10 - y / 2} ${y + 15}H${-60 - y / 2}Z`, STEEL)),
    placed(0, 0, [slash(-100, -26, 170, 44), slash(-60, 50, 170, 44)], 1, 34),
  ],
  thrust: [
    [shaft(-180, 0), inked("M-20 -34L112 0L-20 34L6 0Z", STEEL)],
    inked("M140 0L26 18L0 70L-18 18L-130 0L-18 -18L0 -70L26 -18Z"),
  ],
  thud: [
    [shaft(-190, 10), inked("M-6 -84Q50 -96 66 -84L76 -40V40L66 84Q50 96 -6 84L-16 40V-40Z", STEEL), inked("M-16 -22H76V22H-16Z", "#c9a04a", 6)],
    thump,
  ],
  club: [
    [
      inked("M-180 -14L-10 -40Q92 -62 104 0Q92 62 -10 40L-180 14Z", down("#e0ac70", "#a06c3c")),
      shape("M20 -18Q46 -22 64 -14M-30 12Q10 18 40 16", { edge: "#6e4628", thick: 8, ends: true }),
    ],
    thump,
  ],
  punch: [
    placed(0, 0, [
      [-46, 0, 46].map((y, i) => line(i === 1 ? -206 : -184, y, -150, y, "#ffffff", 12, { ends: true })),
      inked("M-64 -40L-136 -58Q-118 0 -136 58L-64 40Z", down("#d8503c", "#8c2c28")),
      inked("M-76 -44Q-40 -78 24 -76V76Q-40 78 -76 44Z", LEATHER),
      [-57, -19, 19, 57].map((y, i) => inked(`M4 ${y - 19}H${i % 3 ? 70 : 56}Q${i % 3 ? 98 : 84} ${y} ${i % 3 ? 70 : 56} ${y + 19}H4Z`, LEATHER)),
      inked("M-56 20Q-30 -14 10 -8L44 -2Q58 14 40 28L-10 34Q-40 48 -56 20Z", LEATHER),
    ], 0.72),
    thump,
  ],
  spark: [
    [disc(0, 0, 56, { fill: "#b4b4b4", edge: RIM, thick: 8 }), shape(SPARK, "#ffffff"), placed(-104, -30, inked(SPARK, "#ffffff", 12), 0.5), placed(-150, 26, inked(SPARK, "#ffffff", 14), 0.36)],
    [inked(SPARK), Array.from({ length: 5 }, (_, i) => placed(0, 0, placed(104, 0, inked(SPARK, "#ffffff", 12), 0.42), 1, i * 72))],
  ],
  arrow: [
    [shaft(-200, 40), inked("M10 -34L110 0L10 34L30 0Z", STEEL), fletching(-160)],
    [rays(6, 40, 92), shaft(-130, 10), fletching(-96)],
  ],
  stone: [
    [inked("M-70 -20L-46 -66L10 -76L64 -44L78 6L44 58L-18 68L-64 36Z", down("#c8baa4", "#7a6e60")),
      shape("M-38 -40L8 -60L40 -36L-4 -14Z", { fill: "#ffffff", alpha: 0.35 })],
    [[0, 72], [0, -72], [-70, 0]].map(([x, y]) => puff(x, y, 0.75)).concat(chips([[56, -60, 1.3], [84, 4, 1], [50, 66, 1.2, 40]])),
  ],
  claws: [
    [-58, 0, 58].map((y, i) => slash(i === 1 ? -140 : -170, y + 10, 250, 46)),
    placed(0, 0, [-60, 0, 60].map((y, i) => slash(i === 1 ? -146 : -128, y + 12, 270, 48)), 1, 24),
  ],
  bite: [
    placed(0, 0, jaws(186, 306, 4), 0.9),
    placed(0, 0, jaws(200, 340, 5), 0.8, -90),
  ],
  beak: [
    [inked("M-60 -56Q60 -60 112 6Q50 -6 -50 0Z", "#ffd25a"), inked("M-50 6Q40 4 84 14Q30 44 -44 40Z", "#e8a03a")],
    [[-70, -40], [50, -56], [0, 46]].map(([x, y]) => placed(x, y, [inked("M-46 -26L52 0L-46 26L-22 0Z"), rays(3, 66, 80, 6)], 0.9)),
  ],
  horns: [
    [-1, 1].map(side => placed(0, 0, inked("M-70 12Q-66 74 20 82Q70 80 116 46Q66 54 30 44Q-20 36 -24 8Z", down("#fff6dc", "#d8b478")), [1, side])),
    [ring(60, 16), [-1, 1].map(side => inked(`M-40 ${side * 62}L60 ${side * 38}L10 ${side * 92}Z`))],
  ],
  lash: [
    inked("M-190 30Q-130 -70 -60 0Q0 60 50 -10Q76 -50 118 -34Q96 -18 86 10Q50 80 -30 50Q-60 40 -86 14Q-130 -30 -190 30Z"),
    [inked("M-140 60Q-60 -90 10 0Q50 60 140 -60Q70 110 -10 46Q-60 -20 -140 60Z"), rays(4, 104, 134)],
  ],
  splash: [
    [drop(0, 0, 1.1), drop(-116, -46, 0.4), drop(-130, 50, 0.32)],
    Array.from({ length: 7 }, (_, i) => placed(0, 0, drop(104, 0, i % 2 ? 0.5 : 0.7), 1, i * 360 / 7 - 90)),
  ],
  cog: [
    cog(56),
    [rays(10, 50, 130), placed(-70, -60, cog(22)), placed(76, 54, cog(18))],
  ],
  puff: [
    [puff(0, 0, 1.15), puff(-120, 30, 0.5), puff(-150, -30, 0.36)],
    [puff(-74, 24, 0.8), puff(70, 30, 0.9), puff(0, -66, 0.8)],
  ],
};

module.exports = {
  title: "Blows",
  pictures: Object.entries(BLOWS).flatMap(([name, [flies, mark]]) => [
    picture("bolt_" + name, 340, 240, placed(210, 120, flies)),
    picture("mark_" + name, 300, 300, placed(150, 150, mark, 1, 90)),
  ]),
};
