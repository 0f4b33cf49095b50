// Sights of what a place makes, grows or keeps. They stand on 0 0, up to 270 high and 400 wide.
const { disc, oval, shape, placed, darker, lighter } = require("../../svg.js");
const { points, ring, way, tuft, leaf } = require("../plants.js");
const { STONE, GOLD, bar, deep, flat, glow, lines, rod, rope, solid, wheel } = require("../build.js");

const GREEN = "#6a9a48", PAPER = "#f6f0e2", RED = "#c8443a", COPPER = "#c8784c";

const leaves = (x, y, size, count = 5) =>
  Array.from({ length: count }, (_, i) => leaf(x, y, size, size * 0.24, -70 + (140 * i) / (count - 1))).join("");
const smoke = (x, y, size = 1) => placed(x, y, lines(["M0 0Q-22 -26 0 -52T0 -104"], "#ffffff", 12, 0.7), size);

module.exports = {
  "lotus-flower": [[-146, 150, "#f0d8d4"], [-76, 214, PAPER], [0, 166, "#e8b8c0"], [74, 232, PAPER], [146, 164, "#f0d8d4"]].map(([x, high, colour]) => [
    rod(x, 6, x, -high + 20, 7, "#b8a078"),
    shape(leaf(x, -high * 0.4, 50, 13, 62) + leaf(x, -high * 0.55, 46, 12, -62), solid("#b4bc9c", 3)),
    [-100, -66, -34, 34, 66, 100, 0].map(turn => placed(x, -high + 14, shape("M0 0L-17 -26L0 -56L17 -26Z", solid(colour, 3)), 1, turn)),
    disc(x, -high + 10, 9, solid("#e8c060", 3)),
  ]),
  "chili-pepper": [
    [-150, 150].map(x => [rod(x - 28, 6, x, -216, 12), rod(x + 28, 6, x, -216, 12)]),
    rod(-180, -206, 180, -206, 13),
    [-116, -58, 0, 58, 116].map((x, i) => [
      rope(x, -204, x, -70, 4),
      [0, 1, 2, 3, 4].map(k => [-1, 1].map(side =>
        shape(`M${x} ${-182 + k * 26}Q${x + side * 26} ${-186 + k * 26} ${x + side * 22} ${-150 + k * 26}Q${x + side * 10} ${-162 + k * 26} ${x} ${-172 + k * 26}Z`, solid(["#d8402c", "#b82c24"][(i + k) % 2], 3)))),
    ]),
    shape("M-70 6Q-40 -26 0 -28Q40 -26 70 6Z", solid("#5c4a44", 4)),
    [-30, 0, 30].map(x => disc(x, -12, 8, "#f08a3c")),
    smoke(-24, -30, 0.5), smoke(26, -32, 0.5),
  ],
  "wooden-fence": [
    rod(-190, -70, 190, -70, 12, RED), rod(-190, -134, 190, -134, 12, RED),
    [-164, -110, -56, 52, 106, 160].map((x, i) =>
      shape(`M${x - 20} 6V-172L${x} -198L${x + 20} -172V6Z`, deep(i === 4 ? "#d8c8a8" : "#b8503c", 12))),
    placed(0, 0, shape("M-20 6V-160L0 -186L20 -160V6Z", deep("#b8503c", 12)), 1, -14),
    shape([-184, -80, 30, 130].map(x => tuft(x, 8, 46)).join(""), solid(GREEN, 3)),
  ],
  scorpion: [
    [[-140, 92, 170], [140, 104, 190], [0, 190, 250]].map(([x, wide, high]) =>
      shape(way(points("-0.5,0 -0.4,0.6 -0.46,0.86 -0.2,1 0.3,0.96 0.46,0.8 0.38,0.4 0.5,0").map(([u, v]) => [x + u * wide, 6 - v * high])), deep("#c07048", 16))),
    lines(["M-20 -70Q40 -90 44 -140Q44 -190 8 -196Q-14 -192 -10 -176"], "#3c1c18", 15),
    oval(-26, -66, 34, 20, "#3c1c18"),
    lines(["M-50 -74L-74 -104L-58 -122M-50 -60L-80 -66L-84 -90M-40 -52L-52 -26M-24 -48L-26 -20M-6 -50L6 -24"], "#3c1c18", 8),
    lines(["M-62 -128L-54 -116L-46 -124M-92 -98L-82 -88L-74 -96"], "#3c1c18", 7),
  ],
  "vertical-banner": [-116, 116].map((x, i) => [
    rod(x, 6, x, -266, 13),
    rod(x - 60, -240, x + 60, -240, 10),
    shape(`M${x - 46} -234H${x + 46}V-60L${x} -84L${x - 46} -60Z`, deep(PAPER, 8)),
    [-194, -152, -110].map((y, k) => shape(`M${x} ${y - 17}l14 17l-14 17l-14 -17Z`, (k + i) % 2 ? "#3c3c48" : "#8c8c98")),
    shape(`M${x - 46} -234H${x + 46}V-222H${x - 46}Z`, RED),
  ]),
  cabbage: [
    shape("M-196 -110H196Q180 6 120 6H-130Q-176 -20 -196 -110Z", deep("#a8704a", 22)),
    lines(["M-186 -76H186M-170 -38H170"], "#5a3a22", 5, 0.6),
    shape("M-180 -112H180V-130Q0 -146 -180 -130Z", solid("#6c4a34", 4)),
    [-126, -42, 42, 126].map((x, i) => [
      shape(leaves(x, -122, 62, 6), solid("#5c9048", 4)),
      disc(x, -146, 32, solid(i % 2 ? "#8cbc5c" : "#a4c870", 4)),
      lines([`M${x} -118V-172M${x} -134Q${x - 20} -142 ${x - 22} -160M${x} -134Q${x + 20} -142 ${x + 22} -160`], "#4c7434", 4, 0.7),
    ]),
    rod(0, -134, 0, -262, 11),
    shape("M4 -262L62 -246L4 -230Z", solid(GREEN, 3)),
  ],
  "three-leaves": [
    [-150, 150].map(x => rod(x, 6, x, -176, 13)),
    shape("M-194 -164L-130 -244H130L194 -164Z", deep("#c8a45c", 20)),
    lines(["M-170 -192H170M-150 -218H150"], "#7c5c28", 5, 0.6),
    [-84, 0, 84].map((x, i) => [
      oval(x, -64, 52, 17, solid("#d8b070", 5)),
      shape(ring(x - 16, -70, 20, 9) + ring(x + 14, -72, 22, 10) + ring(x, -78, 18, 9), solid(["#6a9a48", "#4c7c3c", "#8cac58"][i], 3)),
      [-34, 34].map(dx => rod(x + dx, 4, x + dx * 0.6, -52, 7)),
    ]),
    shape(leaves(0, -240, 30, 3), solid(GREEN, 3)),
  ],
  wok: [
    shape("M-130 6L-150 -96H150L130 6Z", deep("#a89c8c", 26)),
    lines(["M-146 -62H146M-138 -26H138M-70 -92v28M20 -92v28M90 -60v32M-30 -60v32"], "#5c5448", 4, 0.55),
    shape("M-44 6V-30Q-40 -58 0 -58Q40 -58 44 -30V6Z", "#2c1c18"),
    shape("M-28 6Q-34 -24 -8 -44Q-4 -26 8 -30Q30 -16 26 6Z", solid("#f08a3c", 3)),
    shape("M-160 -112H160Q120 -78 0 -78Q-120 -78 -160 -112Z", solid("#5c5f68", 5)),
    oval(0, -114, 160, 30, solid("#5c5f68", 5)),
    oval(0, -112, 134, 21, "#33363e"),
    shape([-80, -46, -10, 30, 66, -28, 46].map((x, i) => leaf(x, -104 - (i % 3) * 4, 40, 10, 60 + i * 50)).join(""), solid("#7cac48", 3)),
    rod(60, -122, 140, -226, 11),
    smoke(-50, -134, 0.9), smoke(-6, -140, 1),
  ],
  "pouring-pot": [
    shape("M-60 6Q-130 -60 -96 -150Q-70 -196 -10 -196Q50 -196 76 -150Q110 -60 40 6Z", solid(COPPER, 5)),
    shape("M-80 -90Q-150 -110 -150 -180L-182 -196L-176 -214L-124 -200Q-116 -140 -70 -130Z", solid(COPPER, 5)),
    lines(["M-176 -200Q-196 -150 -190 -6"], "#5fb0cc", 17), lines(["M-178 -196Q-194 -150 -188 -12"], "#e4f8ff", 5),
    lines(["M70 -166Q160 -180 150 -100Q140 -50 74 -56"], darker(COPPER, 0.5), 26), lines(["M70 -166Q160 -180 150 -100Q140 -50 74 -56"], COPPER, 16),
    shape("M-50 -192Q-10 -232 32 -192Z", solid(lighter(COPPER, 0.2), 4)),
    disc(-10, -220, 12, solid(GOLD, 4)),
    lines(["M-60 -140Q-84 -90 -64 -40"], "#f4d0b0", 10, 0.7),
    oval(-150, -2, 50, 12, solid("#5fb0cc", 4)),
  ],
  cartwheel: [[-130, 46, -8], [126, 50, 7], [-4, 74, 3]].map(([x, r, turn]) => [
    placed(x, 0, [rod(0, 4, 0, -r * 1.3, 13), wheel(0, -r * 2 - 6, r)], 1, turn),
    shape(`M${x - r * 1.1} 8Q${x - r * 0.6} -30 ${x} -32Q${x + r * 0.6} -30 ${x + r * 1.1} 8Z`, solid("#9c6c4c", 4)),
    disc(x - r * 0.4, -8, 9, solid(STONE, 3)), disc(x + r * 0.3, -10, 11, solid(STONE, 3)),
  ]),
  "crossed-bones": [
    [-1, 1].map(side => placed(side * 118, 0, [
      shape("M-70 6L-60 -130L-20 -210L34 -226L62 -120L70 6Z", deep("#b8744c", 16)),
      lines(["M-40 -120L-10 -90L-24 -40M30 -170L20 -120"], "#6a3420", 5, 0.5),
    ], [side, 1])),
    [-24, 24].map(turn => placed(0, -108, shape("M-86 -12Q-116 -34 -122 -8Q-136 4 -122 14Q-114 38 -86 12H86Q114 38 122 14Q136 4 122 -8Q116 -34 86 -12Z", deep("#f0e4c4", 10)), 1, turn)),
  ],
  "boat-propeller": [
    [-136, 120].map((x, i) => [rod(x, 6, x + (i ? -20 : 20), -190, 15), rod(x + (i ? 40 : -40), 6, x + (i ? -10 : 10), -130, 11)]),
    shape("M-170 -110Q-140 -222 -20 -236L176 -216Q190 -150 150 -84Q20 -40 -110 -72Z", deep("#7c8c94", 20)),
    lines(["M-150 -120Q20 -90 170 -130M-120 -170Q20 -150 178 -176"], "#3c4a54", 5, 0.6),
    [0, 120, 240].map(turn => placed(-96, -76, shape("M0 0Q-40 -30 -22 -78Q0 -96 24 -74Q30 -30 0 0Z", deep("#c8944c", 8)), 1, turn + 20)),
    disc(-96, -76, 15, solid(GOLD, 4)),
  ],
  "money-stack": flat([
    shape("M-150 6V-56H150V6Z", deep("#a8744a", 24)),
    [[-92, 4], [0, 6], [92, 3]].map(([x, count], i) => Array.from({ length: count }, (_, k) =>
      [bar(x - 40 + (k % 2) * 4, -76 - k * 21, 80, 20, ["#8cac78", "#a4bc88"][(i + k) % 2], 3, 4), bar(x - 8 + (k % 2) * 4, -76 - k * 21, 16, 20, PAPER, 1, 2)])),
    rod(-186, 6, -186, -230, 11),
    shape("M-182 -230H-90L-108 -202L-90 -174H-182Z", solid(RED, 4)),
  ]),
  candles: [
    [[-160, 74, 34], [-104, 130, 40], [-40, 176, 46], [32, 206, 48], [100, 142, 42], [158, 90, 34]].map(([x, high, wide], i) => [
      glow(x, -high - 24, 46, "#ffc860", 0.7),
      shape(`M${x - wide / 2} 6V${-high}Q${x} ${-high - 12} ${x + wide / 2} ${-high}V${-high * 0.6}Q${x + wide * 0.8} ${-high * 0.5} ${x + wide / 2} ${-high * 0.36}V6Z`, solid(["#f0e0b8", "#e8d0a0"][i % 2], 5)),
      shape(`M${x} ${-high - 44}Q${x + 14} ${-high - 16} ${x} ${-high - 8}Q${x - 14} ${-high - 16} ${x} ${-high - 44}Z`, solid("#ffb040", 3)),
    ]),
    shape("M-196 8Q-150 -26 -90 -16Q0 -34 90 -16Q150 -26 196 8Z", solid("#ecd9a2", 4)),
  ],
};
