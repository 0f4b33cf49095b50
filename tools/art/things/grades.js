// What comes in grades, or in several sorts, has a shape for each: one tells them apart before one reads the pips.
// Drawings as those of drawings.js
const { joined, both, around, even, disc, box, line, lines, star, fur } = require("./shapes.js");

// --- Stones: from a pebble to a star ---

const way = points => "M" + points.map(point => point.join(" ")).join("L") + "Z";
const inner = (points, share) => points.map(([x, y]) => [256 + (x - 256) * share, 256 + (y - 256) * share]);

// Each edge is a face, lit from the upper left. `metal` runs around it, with what else there is on it.
function stone(points, size, metal, ...more) {
  const middle = inner(points, 0.76), faces = { light: "", own: "", deep: "" };
  points.forEach(([x, y], i) => {
    const next = (i + 1) % points.length, [u, v] = points[next], side = (v - y) - (u - x);  // above 0: it looks to the lower right
    faces[side > 120 ? "deep" : side < -60 ? "light" : "own"] += way([[x, y], [u, v], middle[next], middle[i]]);
  });
  const rim = way(points) + way(inner(points, 0.87));
  return {
    places: [[256, 256, size]], material: "glow",
    parts: [
      ["own", way(points)], ...Object.entries(faces).filter(([, face]) => face).map(([tone, face]) => [tone, face, 8]),
      ...(metal ? [[metal, rim, 8]] : []), ...more,
    ],
  };
}
const PEBBLE = [[150, 54], [336, 40], [452, 146], [478, 316], [376, 462], [182, 476], [52, 370], [36, 186]];
const SLAB = [[84, 492], [84, 180], [146, 76], [256, 28], [366, 76], [428, 180], [428, 492]];
const HEXAGON = [[256, 10], [470, 134], [470, 378], [256, 502], [42, 378], [42, 134]];
const RHOMB = [[256, -10], [522, 256], [256, 522], [-10, 256]];
const STAR = Array.from({ length: 16 }, (_, i) => {
  const r = i % 2 ? 206 : 268, angle = Math.PI / 8 * i;
  return [256 + r * Math.sin(angle), 256 - r * Math.cos(angle)];
});
const ROUND = Array.from({ length: 12 }, (_, i) => [256 + 240 * Math.sin(Math.PI / 6 * i), 256 - 240 * Math.cos(Math.PI / 6 * i)]);
const SHARD = [[256, -20], [400, 150], [492, 490], [256, 440], [20, 490], [112, 150]];

// --- Scrolls: a torn sheet, one between two rods, one that fills both hands ---

const SHEET = [
  ["paper", "M92 96H420L410 250L424 400L380 444L350 420L312 470L270 434L230 476L190 440L150 466L96 424L104 250Z"],
  ["cream", "M72 44H440V126H72Z"], ["deep", disc(92, 85, 26), 8],
];
const RODS = "M70 40H442V106H70ZM70 406H442V472H70Z";

// --- Bags, from what hangs on a stick to a house on one's back ---

const PACK = [
  ["deep", both("M96 200L40 230V420L96 440Z")],
  ["own", even("M256 150H150C110 150 90 190 90 240V470C90 490 100 500 120 500H256")],
  ["light", even("M256 150H150C110 150 90 190 90 240V290H256")],
  ["leather", box(156, 150, 34, 350) + box(322, 150, 34, 350)], ["gold", box(148, 300, 50, 44) + box(314, 300, 50, 44)],
  ["deep", box(206, 370, 100, 90)],
];

// --- Medals: each hangs on a ribbon of its own, and has more around it ---
const rosette = (ribbon, ...around) => ({
  places: [[256, 330, 150]], material: "own",
  parts: [
    [ribbon, "M120 -30H230L300 200H200ZM392 -30H282L212 200H312Z"], ["white", "M156 -10H186L246 190H216ZM356 -10H326L266 190H296Z", 0],
    ["gold", box(100, -60, 312, 50)], ...around, ["own", star(256, 330, 196, 18, 0.9)], [ribbon, disc(256, 330, 146)], ["cream", disc(256, 330, 108), 8],
  ],
});

module.exports = {
  "plain-rosette": rosette("#7a8a5a"),
  rosette: rosette("blue"),
  "star-rosette": rosette("red", ["trim", star(256, 330, 250, 8, 0.7)]),
  "laurel-rosette": rosette("#2f8a70", ["leaf", both("M230 520C90 510 10 400 30 250C60 250 76 270 80 300C60 300 90 420 240 480Z")], ["leaf", both("M40 300L-20 260L10 350ZM60 380L-4 370L44 440ZM110 450L50 470L120 506Z")]),
  "winged-rosette": rosette("#7a4ab0", ["white", both("M120 300C60 180 -30 170 -80 190C-60 220 -50 236 -30 250C-50 250 -60 256 -70 262C-50 300 -20 310 0 316C-10 320 -20 326 -24 334C10 390 80 380 130 380Z")]),
  stone: stone(PEBBLE, 240),
  slab: stone(SLAB, 230, "steel"),
  hexagon: stone(HEXAGON, 240, "gold"),
  rhomb: stone(RHOMB, 210, "gold", ["ruby", around(disc(256, 6, 30), 4), 10]),
  "star-stone": stone(STAR, 230, "gold", ["ruby", around(disc(256, 20, 20), 8), 8]),
  "round-stone": stone(ROUND, 260),
  shard: { ...stone(SHARD, 210), places: [[256, 290, 210]] },
  "two-eyed-shard": { ...stone(SHARD, 150, "silver"), places: [[180, 350, 150], [332, 350, 150]] },
  "three-eyed-shard": { ...stone(SHARD, 150, "gold"), places: [[256, 190, 150], [170, 356, 150], [342, 356, 150]] },

  "sheet-scroll": { places: [[258, 280, 210]], material: "own", parts: SHEET },
  scroll: {
    places: [[256, 256, 210]], material: "own",
    parts: [["paper", even("M256 84H118C130 200 108 320 118 428H256")], ["own", both(box(34, 50, 44, 46) + box(34, 416, 44, 46))], ["gold", RODS]],
  },
  "hand-scroll": {
    places: [[256, 250, 230]], material: "own",
    parts: [
      ["paper", box(60, 100, 392, 300)], ["own", box(60, 100, 392, 36) + box(60, 364, 392, 36), 8],
      ["red", "M430 420H470L488 512H412Z"], ["gold", both(box(12, 60, 66, 380))],
      ["ruby", disc(45, 40, 32) + disc(467, 40, 32) + disc(45, 460, 32) + disc(467, 460, 32)],
    ],
  },

  satchel: {
    parts: [
      ["leather", "M70 270C70 -100 442 -100 442 270H404C404 -50 108 -50 108 270Z"],
      ["own", "M40 230H472V450C472 486 452 504 416 504H96C60 504 40 486 40 450Z"],
      ["light", "M26 210H486V350C486 380 466 390 440 390H72C46 390 26 380 26 350Z"],
      ["leather", both(box(120, 210, 44, 230))], ["gold", both(box(112, 360, 60, 54))],
    ],
  },
  "great-pack": {
    parts: [
      ...PACK, ["red", "M40 60H472V160H40Z"], ["cream", disc(60, 110, 52)], ["red", disc(60, 110, 26), 8], ["leather", box(150, 50, 36, 120) + box(326, 50, 36, 120)],
      ["steel", "M392 330H500V420C500 450 392 450 392 420Z"], ["gold", box(384, 316, 124, 26), 10],
    ],
  },

  "hide-scrap": {
    parts: [
      ["own", "M70 190L150 110L230 130L330 70L380 140L460 160L420 250L450 340L360 360L310 440L220 390L130 420L120 320L40 280Z"],
      ["light", "M110 200L160 150L236 170L330 116L356 160L240 210L160 200Z", 0],
      ["cream", lines(12, [200, 260], [320, 300]) + [0, 1, 2, 3].map(i => line(212 + 32 * i, 236 + 10 * i, 200 + 32 * i, 290 + 10 * i, 12)).join(""), 6],
    ],
  },
  "stretched-hide": {
    parts: [
      ["own", even("M256 90L190 110L96 76L84 170L130 256L84 342L96 436L190 402L256 424")],
      ["light", even("M256 130L196 150L130 120L124 170L170 256L140 300L220 250L256 180"), 0],
      ["cream", both(lines(14, [100, 80], [50, 40]) + lines(14, [88, 170], [40, 160]) + lines(14, [88, 342], [40, 352]) + lines(14, [100, 432], [50, 474])) +
        lines(14, [256, 92], [256, 40]) + lines(14, [256, 420], [256, 470]), 8],
      ["wood", both(box(16, -10, 42, 532)) + box(-10, 16, 532, 42) + box(-10, 454, 532, 42)],
    ],
  },
  "thick-hide": {
    parts: [
      ["deep", even("M256 80L200 60L150 110L70 60L20 130L96 210L110 320L30 400L70 480L170 430L256 490")],
      ["light", even("M256 56L200 36L150 86L70 36L20 106L96 186L110 296L30 376L70 456L170 406L256 466"), 8],
      ["own", even("M256 30L204 10L152 62L76 14L30 76L106 160L122 270L46 344L80 420L178 372L256 430")],
      ["light", "M152 62L76 14L30 76L106 160L116 214L150 130L190 96Z", 0],
      ["deep", lines(12, [180, 180], [206, 214], [232, 180]) + lines(12, [280, 250], [306, 284], [332, 250]) + lines(12, [190, 300], [216, 334], [242, 300]) +
        lines(12, [300, 130], [326, 164], [352, 130]), 0],
    ],
  },
  "croc-hide": {
    parts: [
      ["own", both("M140 130L40 90L10 130L60 150L150 200ZM140 330L40 400L20 450L80 440L160 390Z") + "M206 440L256 620L306 440Z"],
      ["own", even("M256 -10H210L190 90C130 150 120 300 150 390C170 450 210 480 256 490")],
      ["light", joined(...[0, 1, 2, 3, 4].map(row => [-1, 0, 1].map(i => `M${256 + 66 * i - 26} ${120 + 68 * row}h52v28l-26 20l-26 -20z`).join(""))), 8],
      ["deep", "M226 10H286L280 80H232Z", 8],
    ],
  },
  "riveted-plate": {
    parts: [
      ["own", "M40 90L430 40L480 420L380 410L350 490L80 460Z"], ["light", "M350 490L380 410L480 420Z"], ["deep", "M110 150L380 116L390 150L114 184Z", 0],
      ["gold", disc(90, 136, 20) + disc(390, 98, 20) + disc(120, 412, 20), 8],
    ],
  },
  tuft: {
    parts: [
      ["own", "M230 430C100 380 40 250 60 90C110 180 130 200 150 210C130 130 150 60 200 10C210 100 230 140 250 170C270 110 310 50 370 20C350 100 360 150 360 200C390 170 420 150 470 130C470 270 400 390 282 430Z"],
      ["light", "M90 170C110 260 160 340 236 390C150 350 90 270 90 170ZM196 80C200 200 230 290 254 380C210 280 180 190 196 80ZM346 80C330 190 300 290 270 380C280 270 300 180 346 80ZM436 190C410 270 360 340 290 392C350 330 400 260 436 190Z", 6],
      ["own", "M220 420H292L320 520L280 490L256 520L230 490L190 520Z"], ["red", "M206 396H306V440H206Z"],
    ],
  },
  "cracked-shell": {
    parts: [
      ["own", "M30 240C30 100 130 20 256 20C382 20 482 100 482 240L420 200L370 270L310 200L256 280L200 200L140 270L90 200Z"],
      ["own", "M30 300L90 270L140 340L200 280L256 350L310 280L370 340L420 270L482 300C470 430 370 500 256 500C142 500 42 430 30 300Z"],
      ["light", "M70 190C90 110 150 66 230 56C160 90 120 130 106 196ZM80 350C110 410 160 450 230 464C150 460 90 420 70 350Z", 0],
      ["deep", disc(330, 110, 20) + disc(390, 160, 14) + disc(330, 430, 18) + disc(200, 420, 13), 0],
    ],
  },
  fleece: {
    parts: [
      ["own", both("M120 150L30 60L70 20L180 100ZM120 370L40 470L90 500L190 420Z")],
      ["light", fur([130, 120], [130, 400], 4, 26) + fur([382, 400], [382, 120], 4, 26) + fur([382, 120], [130, 120], 4, 26) + fur([130, 400], [382, 400], 4, 26)],
      ["own", "M130 110H382V410H130Z", 0],
      ["light", [[190, 180], [270, 170], [330, 210], [220, 250], [300, 280], [190, 320], [260, 350], [336, 350]].map(([x, y]) => `M${x - 34} ${y}C${x - 30} ${y + 34} ${x + 30} ${y + 34} ${x + 34} ${y}L${x + 20} ${y}C${x + 14} ${y + 18} ${x - 14} ${y + 18} ${x - 20} ${y}Z`).join(""), 6],
    ],
  },

  // --- Cloth and what it is woven with, bandages, dust ---
  sash: {
    parts: [
      ["own", "M30 130C120 50 220 60 300 120C370 170 430 170 482 110L500 330C440 400 350 400 280 340C200 280 120 290 50 370Z"],
      ["light", "M60 150C130 90 200 94 250 130L240 280C180 260 120 270 72 310Z", 0],
      ["deep", "M300 120C330 142 360 154 388 154L400 376C350 380 310 366 280 340Z", 0],
      ["trim", "M50 370C120 290 200 280 280 340C350 400 440 400 500 330L504 376C440 446 346 444 274 384C200 326 126 336 54 418Z", 10],
    ],
  },
  bolt: {
    places: [[306, 250, 220]], material: "glow",
    parts: [
      ["own", "M150 60L490 40L470 430L140 470Z"], ["deep", "M150 130L176 128L166 466L140 470Z", 0],
      ["light", "M60 60C60 10 170 10 170 60L160 450C160 500 50 500 50 450Z"], ["deep", disc(114, 62, 26), 8],
      ["light", "M476 60L490 40L470 430L456 432Z", 0],
    ],
  },
  "rune-bandage": {
    parts: [
      ["own", "M400 330L500 400L450 500L340 440Z"], ["own", "M90 130V400C90 500 422 500 422 400V130Z"],
      ["light", "M90 130C90 30 422 30 422 130C422 230 90 230 90 130Z"], ["deep", "M170 130C170 80 342 80 342 130C342 180 170 180 170 130Z", 10],
      ["glow", lines(18, [150, 270], [150, 390]) + lines(18, [150, 290], [190, 330]) + lines(18, [256, 290], [256, 420]) + lines(18, [220, 320], [256, 356], [292, 320]) +
        lines(18, [360, 270], [360, 390]) + lines(18, [330, 300], [390, 360]), 8],
    ],
  },
  dust: {
    places: [[256, 170, 320]], material: "white",
    parts: [
      ["own", "M10 490C80 400 150 400 190 340C220 300 292 300 322 340C362 400 432 400 502 490C440 520 72 520 10 490Z"],
      ["light", "M60 474C120 410 180 410 212 356C226 340 250 336 262 340C240 400 180 440 60 474Z", 0],
    ],
  },

  // --- Engineering and alchemy ---
  robot: {
    places: [[256, 330, 150]], material: "glow",
    parts: [
      ["steel", box(246, -10, 20, 70)], ["red", disc(256, -10, 26)], ["steel", both(box(40, 240, 70, 170) + box(160, 430, 70, 80))],
      ["own", box(140, 50, 232, 150)], ["dark", box(164, 86, 184, 70), 8], ["glow", both(disc(212, 121, 22)), 6],
      ["own", box(104, 214, 304, 230)], ["light", box(134, 240, 244, 180), 8], ["own", both(disc(76, 430, 44))],
    ],
  },
  "shield-flask": {
    places: [[256, 300, 230]], material: "white",
    parts: [
      ["wood", box(200, 0, 112, 80)], ["glass", even("M256 70H200V120C150 150 90 150 50 140C44 320 120 450 256 520")],
      ["own", even("M256 190C200 200 130 200 82 186C90 320 150 420 256 480"), 8], ["gold", box(184, 66, 144, 34)],
    ],
  },
  rod: {
    places: [[372, 140, 270]], material: "own",
    parts: [
      ["own", "M10 440L250 200L312 262L72 502C40 530 -20 470 10 440Z"], ["trim", "M60 390L110 340L172 402L122 452Z"],
      ["glow", lines(14, [150, 336], [196, 340], [186, 290]) + lines(14, [206, 290], [246, 290]), 6],
    ],
  },

  // --- Chests, by what is on their front ---
  coffer: {
    places: [[256, 330, 220]], material: "gold",
    parts: [
      ["own", "M30 210H482V480H30Z"], ["light", "M30 210C30 90 90 40 150 40H362C422 40 482 90 482 210Z"],
      ["gold", both("M30 190H90V480H30ZM30 190C30 90 90 40 150 40H190C120 50 90 110 90 190Z")], ["gold", box(20, 186, 472, 40)],
      ["deep", box(110, 240, 292, 220), 8],
    ],
  },
};
