// Sights that are the land itself: water, roads, holes, weather. They stand on 0 0, up to 270 high and 400 wide.
const { disc, oval, shape, placed, darker, lighter, down } = require("../../svg.js");
const { ring, way, points, bush, tuft, reed, leaf, cactus, deadTree } = require("../plants.js");
const { STONE, bar, deep, flat, glow, lines, massed, puffs, rod, rope, solid, wheel } = require("../build.js");

const WATER = "#5fb0cc", GREEN = "#6a9a48", EARTH = "#9a6c46", SAND = "#dcb878", SNOW = "#eef4f8", FOAM = "#f0fbff";

const boulder = (x, wide, high, colour = STONE, y = 4) => [
  shape(way(points("-0.5,0 -0.46,0.5 -0.2,0.94 0.16,1 0.44,0.6 0.5,0").map(([u, v]) => [x + u * wide, y - v * high])), deep(colour, wide * 0.1)),
  lines([way(points("-0.2,0.94 -0.06,0.6 0.16,1").map(([u, v]) => [x + u * wide, y - v * high])).replace("Z", ""), `M${x - wide * 0.06} ${y - high * 0.6}L${x - wide * 0.16} ${y - high * 0.16}`], darker(colour, 0.4), 4, 0.45),
];
const pool = (x, y, half, colour = WATER, shore = STONE) => [
  oval(x, y, half, half * 0.26, solid(shore, 5)),
  oval(x, y + 2, half * 0.86, half * 0.19, { fill: down(darker(colour, 0.25), colour), edge: darker(colour, 0.55), thick: 3 }),
  lines([`M${x - half * 0.5} ${y + 2}h${half * 0.34}M${x + half * 0.08} ${y + half * 0.09}h${half * 0.4}`], lighter(colour, 0.65), 4, 0.8),
];
// Down the slope behind it: a brook, a road
const WINDING = "M-66 6Q-90 -34 -10 -56Q58 -72 22 -96Q-14 -112 2 -144L22 -145Q18 -118 52 -102Q108 -70 46 -42Q20 -26 50 6Z";
const winding = (top, low, on = "") =>
  placed(0, 14, [shape(WINDING, { fill: down(top, low), edge: darker(low, 0.5), thick: 5 }), on], [1.7, 1.1]);
const wisp = (x, y, size = 1) =>
  placed(x, y, lines(["M0 0Q-22 -26 0 -52T0 -104"], "#ffffff", 13, 0.75), size);
const signpost = (x, high) => rod(x, 4, x, -high, 13);

module.exports = {
  river: [
    winding("#a4dcea", WATER, lines(["M-30 -8q16 -10 40 -14M20 -76q16 -6 18 -16M6 -40q24 -6 34 -14"], FOAM, 4)),
    boulder(-10, 64, 44, STONE, -136),
    boulder(54, 50, 34, STONE, -134),
    shape([-150, -134, -116, 122, 140].map((x, i) => reed(x, 4 - (i % 2) * 10, 80)).join(""), solid("#5c8440", 3)),
    boulder(168, 66, 42),
  ],
  "horizon-road": [
    winding("#f0dcae", "#dcbc84"),
    signpost(96, 226),
    shape("M100 -222Q140 -240 176 -216L164 -196L180 -172Q140 -190 100 -174Z", solid("#b8443a", 4)),
    shape(bush(-120, -60, 90), solid("#6a9048", 4)),
  ],
  trail: [
    winding("#c89468", "#a8704a", lines(["M-40 2Q-62 -34 6 -58Q66 -74 32 -98Q4 -112 8 -140M26 2Q2 -26 44 -46Q88 -72 44 -100Q14 -118 17 -140"], "#6a3c24", 5)),
    placed(-118, -64, [wheel(0, -30, 42), lines(["M-56 12Q0 -8 56 12"], "#6a3c24", 8)], 1, -12),
  ],
  "stone-path": [
    points("-14,-8,62 20,-40,52 44,-68,42 20,-92,34 8,-114,28 16,-134,22").map(([x, y, wide]) =>
      oval(1.6 * x, 1.3 * y + 10, 1.2 * wide, 0.34 * wide, solid("#f0ece0", 4))),
    [-118, 124].map(x => shape(bush(x, -24, 92), solid("#5a8444", 4))),
  ],
  crossroad: [
    shape("M-196 6L-60 -34L-150 -66H-112L0 -44L112 -66H150L60 -34L196 6H120L0 -22L-120 6Z", solid("#e4c898", 4)),
    signpost(0, 250),
    [[-1, -212], [1, -190], [-1, -162], [1, -138]].map(([side, y]) =>
      placed(0, y, shape("M6 -13H96L118 0L96 13H6Z", deep("#b8864e", 8)), [side, 1])),
    glow(0, -262, 70, "#ffd070", 0.7),
    shape("M-18 -244L-24 -276H24L18 -244Z", solid("#ffe08a", 4)),
  ],
  "water-drop": [
    boulder(-92, 150, 190),
    boulder(84, 170, 150),
    boulder(0, 130, 236, lighter(STONE, 0.12)),
    shape("M-12 -150Q4 -160 18 -150Q30 -70 40 -24H-34Q-16 -80 -12 -150Z", { fill: down("#d8f4fa", WATER), edge: "#2c6478", thick: 4 }),
    lines(["M0 -140Q0 -80 -10 -34M10 -138Q16 -80 22 -34"], FOAM, 4, 0.9),
    pool(2, -16, 130),
    shape(tuft(-150, 6, 50) + tuft(158, 6, 44), solid(GREEN, 3)),
  ],
  drop: flat([
    oval(0, -6, 194, 30, { fill: "#f4f8f8", edge: "#8c98a0", thick: 4 }),
    [[-120, 104, 96], [112, 130, 122], [-10, 170, 196]].map(([x, wide, high]) => [
      shape(`M${x - wide / 2} 0Q${x - wide * 0.6} ${-high * 0.5} ${x - wide * 0.24} ${-high * 0.62}Q${x - wide * 0.16} ${-high} ${x} ${-high * 1.14}Q${x + wide * 0.12} ${-high * 0.9} ${x + wide * 0.26} ${-high * 0.66}Q${x + wide * 0.62} ${-high * 0.46} ${x + wide / 2} 0Z`, deep("#3c4450", 14)),
      lines([`M${x - wide * 0.3} ${-high * 0.4}Q${x - wide * 0.2} ${-high * 0.66} ${x - wide * 0.04} ${-high * 0.8}`], "#a8b8c8", 8, 0.8),
    ]),
    [[-176, -10, 13], [-62, -4, 18], [56, -2, 14], [180, -8, 11]].map(([x, y, r]) => oval(x, y, r * 1.4, r * 0.6, "#2c323c")),
    [[-74, -182, 9], [60, -206, 12], [92, -172, 7]].map(([x, y, r]) => disc(x, y, r, "#2c323c")),
  ]),
  steam: flat([
    [-80, 6, 92].map((x, i) => wisp(x, -70 - (i % 2) * 24, 1.3)),
    pool(0, -28, 176, "#7cc8c0"),
    [-160, -112, 118, 164].map((x, i) => boulder(x, 66, 44 + (i % 2) * 16)),
    puffs(10, -70, 0.5),
  ]),
  "boiling-bubbles": flat([
    pool(0, -28, 170, "#d88a4c", "#6c6064"),
    [[-70, -44, 26], [-20, -60, 36], [40, -48, 30], [84, -36, 18], [8, -110, 16], [-40, -134, 11]].map(([x, y, r]) => [
      disc(x, y, r, solid("#f0b070", 4)), disc(x - r * 0.3, y - r * 0.35, r * 0.25, "#fff4e0")]),
    [-70, 70].map(x => wisp(x, -96, 1.1)),
    [-164, 160].map(x => boulder(x, 70, 50, "#6c6064")),
  ]),
  fog: [
    shape("M-150 6V-190L-120 -204V-176H-90V-206L-60 -200V-176H-20V-196H20V-176H60V-206L90 -200V-176H120V-196L150 -190V6Z", deep(STONE, 30)),
    lines(["M-148 -140H148M-148 -92H148M-148 -44H148M-90 -174V-142M20 -174V-142M-40 -138V-94M80 -138V-94M-100 -90V-46M30 -90V-46"], darker(STONE, 0.4), 4, 0.5),
    [[-110, -30, 96, 30], [60, -16, 130, 32], [120, -84, 84, 22], [-60, -104, 100, 22]].map(([x, y, wide, high]) => oval(x, y, wide, high, { fill: "#f8fafa", alpha: 0.82 })),
  ],
  snowing: flat([
    oval(0, -20, 192, 44, solid("#d8eaf4", 5)),
    oval(0, -18, 160, 32, { fill: down("#8cc4e0", "#b8e0f0"), edge: "#4a7c98", thick: 4 }),
    lines(["M-120 -20L-50 -10L-20 -34L60 -22L120 -30M-50 -10L-30 10M60 -22L70 2"], "#f4fcff", 4),
    [[-70, -104, 40], [-20, -128, 54], [44, -112, 44], [86, -96, 28]].map(([x, y, r]) => disc(x, y, r, { fill: "#f6fafc", alpha: 0.94 })),
    [-128, 136].map(x => boulder(x, 70, 48, "#c4d8e4")),
  ]),
  "fluffy-cloud": flat([
    pool(0, -30, 190, "#7cc0dc", "#8cac68"),
    shape(ring(-50, -28, 34, 10) + ring(-6, -34, 44, 14) + ring(44, -28, 36, 10), { fill: "#ffffff", alpha: 0.85 }),
    massed(ring(-54, -180, 44, 34) + ring(-4, -204, 56, 46) + ring(54, -182, 46, 34) + ring(0, -170, 80, 26), "#f4f6f8", 4),
    shape([-170, -150, 152, 172].map((x, i) => reed(x, -10, 86 - (i % 2) * 20)).join(""), solid("#5c8440", 3)),
  ]),
  "heavy-rain": [
    massed(ring(-70, -216, 54, 34) + ring(0, -232, 66, 38) + ring(70, -216, 54, 34), "#8c98a4", 5),
    lines(["M-90 -170l-16 44M-40 -174l-16 44M10 -174l-16 44M60 -172l-16 44M-60 -112l-14 38M-8 -110l-14 38M44 -112l-14 38M94 -164l-14 38"], "#8cd0e8", 8),
    boulder(-134, 120, 74, "#9c8c74"),
    boulder(134, 120, 84, "#9c8c74"),
    shape("M-90 6Q-60 -34 0 -36Q60 -34 90 6Z", { fill: down("#a4dcea", WATER), edge: "#2c6478", thick: 4 }),
  ],
  "water-splash": [
    shape("M-180 6V-230L-110 -252H110L180 -230V6Z", deep("#7c9480", 16)),
    shape("M-118 -214H118L132 -8H-132Z", { fill: down("#e0f6fa", "#7cc4dc"), edge: "#2c6478", thick: 5 }),
    lines([-96, -58, -20, 18, 56, 94].map((x, i) => `M${x} -206Q${x + 6} -100 ${x * 1.1} ${-40 - (i % 2) * 30}`), "#ffffff", 9, 0.8),
    [-120, -64, 0, 60, 118].map((x, i) => disc(x, -8, 26 + (i % 2) * 8, FOAM)),
    shape([-150, -60, 40, 140].map(x => tuft(x, -222, 46)).join(""), solid(GREEN, 3)),
  ],
  droplets: [
    [-150, 150].map(x => signpost(x, 190)),
    shape("M-190 -172L-140 -252H140L190 -172Z", deep("#6a7a84", 20)),
    lines(["M-166 -210H166M-90 -250L-116 -176M0 -250V-176M90 -250L116 -176"], "#3a464e", 4, 0.5),
    [-94, 0, 94].map((x, i) => [
      [-150, -116, -82].slice(i % 2).map(y => shape(`M${x} ${y - 20}Q${x + 14} ${y + 2} ${x} ${y + 6}Q${x - 14} ${y + 2} ${x} ${y - 20}Z`, solid("#7cc8e4", 3))),
      shape(`M${x - 34} -50H${x + 34}L${x + 26} 4H${x - 26}Z`, solid("#a8744a", 4)),
      oval(x, -50, 34, 9, solid("#7cc8e4", 3)),
    ]),
  ],
  dew: [
    shape(leaf(-8, 0, 230, 70, -46) + leaf(8, 0, 240, 74, 44) + leaf(0, 0, 250, 60, 0), solid("#5c9a54", 5)),
    lines(["M0 -6V-220M-10 -8L-150 -148M10 -8L160 -156"], "#2f5a34", 5, 0.5),
    [[-96, -104, 30], [100, -104, 34], [0, -150, 28], [40, -50, 20]].map(([x, y, r]) => [
      disc(x, y, r, solid("#a4dcf0", 4)), disc(x - r * 0.3, y - r * 0.35, r * 0.28, "#ffffff")]),
  ],
  "cracked-glass": [
    winding("#f0cca0", "#dca878", lines(["M-60 -16L-24 -20L-6 4M-24 -20L-14 -50L20 -44L30 -20L-24 -20M20 -44L44 -70L78 -72M44 -70L30 -92L54 -98M30 -92L4 -108L30 -116"], "#7a4a2c", 5)),
    placed(-124, -24, [lines(["M-60 0H50M-36 -16V16M-14 -18V18M8 -16V16M28 -12V12"], "#f4ead0", 9), shape("M50 -20L92 0L50 20Z", solid("#f4ead0", 4)), shape("M-60 0L-86 -18V18Z", solid("#f4ead0", 4))]),
  ],
  desert: [
    [[120, 90], [-120, 104], [0, 150]].map(([x, high]) => [
      shape(`M${x - 120} 6Q${x - 50} ${-high * 0.9} ${x + 10} ${-high}Q${x + 60} ${-high * 0.5} ${x + 110} 6Z`, solid(SAND, 5)),
      shape(`M${x + 10} ${-high}Q${x + 60} ${-high * 0.5} ${x + 110} 6H${x + 30}Q${x - 10} ${-high * 0.4} ${x + 10} ${-high}Z`, { fill: "#7a4a20", alpha: 0.28 }),
    ]),
    shape(cactus(-110, -70, 130), solid(GREEN, 4)),
  ],
  sandstorm: [
    boulder(-110, 90, 80, SAND),
    boulder(120, 110, 66, SAND),
    [[0, -10, 50], [10, -52, 74], [-6, -100, 100], [8, -154, 128], [-4, -210, 156]].map(([x, y, half], i) => [
      oval(x, y, half, 24 + i * 3, { fill: down("#f0d8a0", "#c89a5c"), edge: "#8a6434", thick: 4 }),
      lines([`M${x - half * 0.7} ${y + 2}Q${x} ${y + 22} ${x + half * 0.5} ${y + 8}`], "#fff0cc", 5, 0.8),
    ]),
  ],
  field: [
    shape("M-194 6Q-170 -96 -80 -132Q10 -166 96 -120Q176 -76 194 6Z", solid("#8c6242", 5)),
    lines(["M-150 0Q-120 -70 -40 -130M-84 2Q-70 -70 -8 -138M-10 2Q-6 -80 24 -140M70 2Q50 -80 56 -134M146 0Q110 -70 88 -120"], "#5a3a22", 10, 0.8),
    shape([-120, -100, -84, -66].map((x, i) => tuft(x + i * 6, -10 - i * 28, 48 - i * 5)).join(""), solid("#8cbc4c", 3)),
    rod(96, -60, 60, -220, 10),
    shape("M88 -64L124 -72L118 -24L96 -16Z", solid("#a8b0b8", 4)),
  ],
  hole: flat([
    boulder(-130, 110, 84),
    boulder(132, 110, 74),
    oval(0, -28, 140, 46, solid(EARTH, 5)),
    oval(0, -26, 112, 32, "#1c1218"),
    [-60, 60].map(x => rod(x, -14, x * 0.66, -220, 10)),
    rod(-50, -206, 50, -206, 12),
    rope(0, -200, 0, -40),
  ]),
  "dig-hole": flat([
    [[-120, 84, 60], [124, 94, 72]].map(([x, half, high]) => shape(`M${x - half} 6Q${x - half * 0.4} ${-high} ${x} ${-high}Q${x + half * 0.5} ${-high} ${x + half} 6Z`, solid(EARTH, 5))),
    [[-70, -24, 50], [70, -20, 46], [0, -10, 60]].map(([x, y, half]) => [oval(x, y, half, half * 0.32, solid("#7a5234", 4)), oval(x, y + 2, half * 0.76, half * 0.2, "#23160f")]),
    rod(128, -50, 160, -226, 11),
    rod(142, -228, 180, -220, 12),
    shape("M108 -62L150 -52L138 -8Q112 -4 104 -22Z", solid("#a8b0b8", 4)),
  ]),
  maze: [0, 1, 2, 3].map(i => {
    const half = 100 + 30 * i, y = -112 + i * 38;
    return [
      shape(`M${-half} ${y + 30}V${y - 26}H${half}V${y + 30}Z`, deep(["#5c8c48", "#6c9c50"][i % 2], 14)),
      shape(`M${[-40, 50, -90, 10][i]} ${y + 30}v-50h44v50Z`, "#25401e"),
    ];
  }),
  vines: [
    shape("M-194 6Q-120 -54 -30 -50Q80 -60 194 6Z", solid(SAND, 5)),
    lines(["M-160 -14Q-120 -90 -60 -70T40 -84T130 -60Q170 -50 180 -20"], "#4c7434", 9),
    shape([[-120, -64, -40], [-70, -76, 20], [0, -86, -14], [76, -86, 30], [140, -52, 70]].map(([x, y, turn]) => leaf(x, y, 74, 30, turn)).join(""), solid(GREEN, 4)),
    [[-40, -40, 44], [92, -34, 36]].map(([x, y, r]) => [oval(x, y, r, r * 0.84, solid("#7cac48", 5)), lines([`M${x} ${y - r * 0.8}V${y + r * 0.8}M${x - r * 0.5} ${y - r * 0.6}Q${x - r * 0.8} ${y} ${x - r * 0.5} ${y + r * 0.6}M${x + r * 0.5} ${y - r * 0.6}Q${x + r * 0.8} ${y} ${x + r * 0.5} ${y + r * 0.6}`], "#3c6428", 5, 0.7)]),
  ],
  clothesline: [
    [-168, 168].map(x => signpost(x, 226)),
    rope(-168, -212, 168, -212, 5),
    shape("M-130 -212H-60L-46 -186L-62 -174L-70 -182V-110H-120V-182L-128 -174L-144 -186Z", solid("#d8685c", 4)),
    shape("M-26 -212H36V-100L10 -102L6 -170L0 -102L-26 -100Z", solid("#5a86a8", 4)),
    shape("M62 -212H140V-130Q120 -142 100 -130Q80 -142 62 -130Z", solid("#f4ecd8", 4)),
    massed(ring(-70, -250, 60, 18) + ring(40, -254, 70, 20), "#8c98a4", 4),
  ],
  papers: [
    rod(0, 4, 0, -90, 20),
    shape("M-150 -76V-240H150V-76Z", deep("#b0804c", 16)),
    [[-104, -196, -6], [-30, -204, 4], [44, -192, -3], [108, -200, 7], [-70, -128, 5], [10, -124, -7], [86, -126, 3]].map(([x, y, turn]) =>
      placed(x, y, [bar(-30, -30, 60, 66, "#f8f0dc", 2, 3), lines(["M-18 -12h36M-18 2h36M-18 16h22"], "#8c7c64", 4), disc(0, -24, 6, "#c8443a")], 1, turn)),
  ],
  fireflake: [
    massed(bush(-90, 4, 200) + bush(90, 4, 200) + bush(0, -10, 230), "#3c6a48", 5),
    [[-130, -70], [-70, -130], [-20, -70], [30, -150], [84, -90], [140, -50], [-110, -190], [0, -220], [110, -190]].map(([x, y]) => [
      glow(x, y, 38, "#f8f08a", 0.9), disc(x, y, 7, "#fffbd0")]),
  ],
  "mirror-mirror": [
    shape("M-110 -70L-98 4H98L110 -70Z", deep(STONE)),
    lines(["M-104 -34H104M-50 -66v30M20 -66v30M-10 -32V2M60 -32V2"], darker(STONE, 0.4), 5, 0.6),
    oval(0, -78, 120, 24, solid(STONE, 5)),
    oval(0, -76, 98, 16, "#35607c"),
    [-70, 70].map(x => rod(x, -76, x * 0.94, -150, 10)),
    oval(0, -176, 74, 88, solid("#d8a848", 5)),
    oval(0, -176, 56, 70, { fill: down("#eefaff", "#8cbcd4"), edge: "#6a4a1c", thick: 4 }),
    lines(["M-30 -160L16 -224M-10 -140L38 -204"], "#ffffff", 9, 0.75),
  ],
  eclipse: [
    [-1, 1].map(side => placed(side * 126, 0, [boulder(0, 110, 130), shape(tuft(-40, 6, 36), solid(GREEN, 3))], [side, 1])),
    shape("M-26 -250A118 118 0 1 0 92 -70A104 104 0 1 1 -26 -250Z", deep("#e8d088", 26)),
    [[-78, -160, 10], [-58, -92, 13], [-20, -44, 9]].map(([x, y, r]) => disc(x, y, r, { fill: "#b08c48", alpha: 0.6 })),
  ],
  footprint: flat([
    placed(-8, -30, [
      oval(0, 0, 96, 24, solid("#a8a498", 4)),
      oval(0, 2, 84, 17, "#5fb0cc"),
      [[-62, -34, 13], [-34, -42, 14], [-4, -45, 15], [28, -42, 15], [62, -34, 20]].map(([x, y, r]) => [oval(x, y, r, r * 0.5, solid("#a8a498", 3)), oval(x, y + 1, r * 0.7, r * 0.3, "#5fb0cc")]),
    ], 1.6),
    shape([-160, -140, 150].map(x => reed(x, -10, 90)).join(""), solid("#a89868", 3)),
  ]),
  "fishing-net": [
    [-150, 150].map(x => signpost(x, 250)),
    shape("M-150 -236Q0 -160 150 -236Q150 -120 60 -50Q0 -10 -60 -50Q-150 -120 -150 -236Z", { fill: "#e8dcb4", alpha: 0.35 }),
    lines(["M-150 -236Q0 -160 150 -236M-146 -190Q0 -110 146 -190M-130 -140Q0 -66 130 -140M-100 -90Q0 -30 100 -90M-110 -218Q-90 -110 -30 -34M-56 -202Q-50 -110 0 -24M0 -198V-24M56 -202Q50 -110 0 -24M110 -218Q90 -110 30 -34M-150 -236Q-150 -120 -60 -50Q0 -10 60 -50Q150 -120 150 -236"], "#8a7048", 6),
    placed(0, -92, shape("M-50 0Q-10 -34 36 -6L62 -24V24L36 6Q-10 34 -50 0Z", solid("#7cb0c8", 4)), 1, 18),
  ],
  "skid-mark": [
    placed(0, 14, lines(["M-70 4Q-94 -36 -14 -60Q52 -76 18 -98Q-12 -112 2 -140M-20 4Q-40 -30 20 -50Q84 -74 46 -100Q14 -118 22 -140"], "#7ca4c0", 7), [1.7, 1.1]),
    placed(104, -118, [lines(["M-60 30H50Q72 28 70 6M-40 26V0M20 26V0"], "#7a3c24", 9), bar(-62, -14, 106, 16, "#c8583c", 3, 4)], 1, 12),
  ],
  "sinking-trap": flat([
    oval(0, -20, 190, 44, solid("#8a6444", 5)),
    oval(0, -16, 150, 30, "#4a3020"),
    placed(-20, -66, [shape("M-90 -60H80L66 10H-76Z", deep("#a8744a", 18)), lines(["M-84 -34H74M-80 -10H70"], "#5a3a22", 5, 0.6), wheel(60, 6, 42), rod(-86, -50, -150, -96, 10)], 1, 20),
    shape("M-150 -20Q-60 0 0 -4Q90 0 150 -20Q120 18 0 18Q-120 18 -150 -20Z", "#5c3c28"),
  ]),
  "boulder-dash": [
    shape("M-194 6L194 -80V6Z", solid("#b87c54", 5)),
    placed(20, -128, [disc(0, 0, 104, solid("#a89888", 5)), lines(["M-60 -60L-20 -40L-34 10L10 40M40 -80L60 -30L30 0M-80 20L-50 50"], "#5c4c40", 6, 0.6)]),
    shape("M104 -60L150 -70L146 -34Z", solid("#8a7868", 4)),
    lines(["M-150 -100h50M-170 -140h60M-150 -180h44"], "#f4ead8", 8, 0.7),
  ],
  "lightning-storm": [
    shape(deadTree(-20, 4, 236), solid("#4c3c38", 4)),
    glow(40, -150, 120, "#fff08a", 0.7),
    shape("M60 -268L-4 -150H40L4 -40L104 -176H58L110 -268Z", deep("#ffd84c", 10)),
    boulder(-130, 100, 56),
    boulder(130, 90, 46),
  ],
  spikes: flat([
    oval(0, -10, 190, 34, solid("#c8d8e4", 5)),
    [[-140, 120], [-84, 176], [-20, 236], [44, 190], [100, 150], [150, 96]].map(([x, high]) => shape(`M${x - 28} 0L${x + 4} ${-high}L${x + 30} 0Z`, deep("#8cc8e4", 12))),
    rod(-170, 0, -170, -150, 10),
    bar(-196, -196, 52, 52, "#d8503c", 3, 4),
    lines(["M-170 -186v20M-170 -154v1"], "#ffffff", 8),
  ]),
};
