// How each people builds: walls, roofs, windows, doors, and what stands on a roof. Houses and whole towns are put together
// from these. A roof's eaves lie on y; `wide` goes from one end of the eaves to the other.
const { box, disc, shape, line, placed, darker, lighter, down } = require("../svg.js");
const { points } = require("./plants.js");
const build = require("./build.js");
const { WOOD, BEAM, INK, PLASTER, GOLD, solid, poly, bar, lines, glow, arch } = build;

const n = Math.round;
const sides = [-1, 1];

// --- Walls ---

const plastered = (colour, beam) => (wide, high) => [
  box(-wide / 2, -high, wide, high, 4, down([darker(colour, 0.16), 0], [colour, 25], [darker(colour, 0.18), 100])),
  sides.map(side => line(side * (wide / 2 - 7), -high, side * (wide / 2 - 7), 0, beam, 14)),
  line(-wide / 2, -6, wide / 2, -6, "#7c6a58", 14),
  box(-wide / 2, -high + 14, wide, 26, 0, { fill: "#3a2413", alpha: 0.35 }),
];

// Boards, one above the other or side by side
const boarded = (colour, isUpright) => (wide, high) => {
  const seams = Array.from({ length: Math.floor((isUpright ? wide : high) / 36) }, (_, i) =>
    isUpright
      ? `M${n(-wide / 2 + 36 * (i + 1))} ${-high + 6}V-6`
      : `M${n(-wide / 2 + 5)} ${-36 * (i + 1)}H${n(wide / 2 - 5)}`,
  );
  return [bar(-wide / 2, -high, wide, high, colour, 3, 5), lines(seams, darker(colour, 0.5), 4, 0.5)];
};

// Squared stones, wider at the foot
const masonry = colour => (wide, high) => {
  const rows = Math.round(high / 42),
    step = high / rows;
  const seams = Array.from({ length: rows }, (_, i) => {
    const y = n(-step * (i + 1)),
      posts = [-0.34, -0.08, 0.2, 0.4].map(u => `M${n((u + (i % 2) * 0.1) * wide)} ${y}v${n(step)}`);
    return (i + 1 < rows ? `M${n(-wide / 2)} ${y}H${n(wide / 2)}` : "") + posts.join("");
  });
  return [
    poly(
      [
        [-wide / 2 - 12, 0],
        [-wide / 2 + 2, -high],
        [wide / 2 - 2, -high],
        [wide / 2 + 12, 0],
      ],
      colour,
      5,
    ),
    lines(seams, darker(colour, 0.45), 4, 0.5),
  ];
};

// Pale wood between slender pillars
const pillared = (wide, high) => [
  box(-wide / 2 + 8, -high, wide - 16, high, 4, down("#b8ccc8", ["#eef4ec", 40], "#c8d8d0")),
  [-0.5, -0.18, 0.18, 0.5].map(u => [
    bar(u * (wide - 14) - 7, -high, 14, high, "#f6f8f0", 6, 3),
    shape(`M${n(u * (wide - 14) - 20)} ${-high + 4}q20 34 20 60q0 -26 20 -60Z`, solid("#dce8dc", 3)),
  ]),
  bar(-wide / 2 - 6, -10, wide + 12, 14, "#a8b8b8", 5, 3),
];

// Cracked, with a board over the worst
const patched = (wide, high) => [
  poly(
    [
      [-wide / 2 + 6, 0],
      [-wide / 2 - 4, -high],
      [wide / 2 - 8, -high],
      [wide / 2, 0],
    ],
    "#a8a4a8",
    5,
  ),
  lines(
    [`M${n(-wide * 0.4)} ${-high + 30}l14 30l-12 22l16 26M${n(wide * 0.42)} -20l-12 -26l10 -18`],
    "#5c5660",
    4,
    0.7,
  ),
  sides.map(side => line(side * (wide / 2 - 8), -high, side * (wide / 2 - 4), 0, "#4c4450", 13)),
];

// Sheets from other things, bolted on
const sheeted = (wide, high) => [
  bar(-wide / 2, -high, wide, high, "#b8a488", 3, 5),
  [
    [-0.5, 1, 0.3, "#7a9a94"],
    [0.2, 0.62, 0.3, "#c88a4c"],
    [-0.2, 0.4, 0.36, "#9c8ab0"],
  ].map(([u, up, across, tone]) => [
    bar(u * wide, -high * up, across * wide, high * 0.42, tone, 2, 3),
    points("8,9 -8,9").map(([dx, dy]) =>
      disc(u * wide + (dx < 0 ? across * wide : 0) + dx, -high * up + dy, 3.5, "#4a3c34"),
    ),
  ]),
];

// --- Roofs ---

const ridgeOf = (wide, slope) => wide / 2 - slope;

// Like a leaf, its ends bent up
const leafed = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 + 14,
    top = y - high - 44;
  return [
    shape(
      `M${x - half} ${y - 24}Q${n(x - half * 0.42)} ${y - 22} ${x} ${top}Q${n(x + half * 0.42)} ${y - 22} ${x + half} ${y - 24}` +
        `Q${n(x + half * 0.6)} ${y + 16} ${x} ${y + 12}Q${n(x - half * 0.6)} ${y + 16} ${x - half} ${y - 24}Z`,
      solid(colour, 5),
    ),
    lines(
      [
        `M${x} ${top + 30}V${y + 6}`,
        ...sides.flatMap(side =>
          [0.3, 0.58].map(
            u =>
              `M${x} ${n(top + 50 + u * 30)}Q${n(x + side * half * u * 0.4)} ${n(y - 40)} ${n(x + side * half * u)} ${y + 2}`,
          ),
        ),
      ],
      lighter(colour, 0.45),
      4,
      0.7,
    ),
    line(x, top + 4, x, top - 22, "#dfe8ec", 6, { ends: true }),
    shape(`M${x - 2} ${top - 50}a15 15 0 1 0 15 19a13 13 0 0 1 -15 -19Z`, solid("#f4f8ff", 2.5)),
  ];
};

// Its corners rise; tiles run down it.
const curved = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 + 8,
    top = ridgeOf(wide, slope) - 10;
  return [
    shape(
      `M${x - half - 16} ${y - 34}Q${x - half * 0.8} ${y - 20} ${x - top} ${y - high}H${x + top}` +
        `Q${x + half * 0.8} ${y - 20} ${x + half + 16} ${y - 34}Q${x + half - 10} ${y + 10} ${x + half * 0.6} ${y + 8}` +
        `H${x - half * 0.6}Q${x - half + 10} ${y + 10} ${x - half - 16} ${y - 34}Z`,
      solid(colour, 5),
    ),
    lines(
      [-0.8, -0.6, -0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8].map(
        u =>
          `M${n(x + u * top)} ${y - high + 12}Q${n(x + u * half * 0.72)} ${y - 30} ${n(x + u * half * 0.94)} ${y + 2}`,
      ),
      darker(colour, 0.4),
      5,
      0.45,
    ),
    shape(
      `M${x - top - 26} ${y - high - 26}Q${x - top} ${y - high - 6} ${x} ${y - high - 6}Q${x + top} ${y - high - 6} ${x + top + 26} ${y - high - 26}` +
        `L${x + top + 8} ${y - high + 12}H${x - top - 8}Z`,
      solid(darker(colour, 0.28), 4),
    ),
  ];
};

// Slabs of slate between two steps of stone
const slated =
  (snow = "") =>
  (x, y, wide, high, slope, colour) => {
    const half = wide / 2,
      end = half - slope * 0.4;
    return [
      build.roof(x, y, wide, high, slope * 0.5, colour, 3),
      line(x - half + 10, y - 12, x + half - 10, y - 12, "#c88a4c", 9),
      points("-0.8,0 -0.4,0 0,0 0.4,0 0.8,0").map(([u]) => disc(x + u * half, y - 12, 5, "#ffe0a0")),
      sides.map(side =>
        [0, 1, 2].map(i =>
          bar(x + side * (end + 6 - i * 15) - 17, y - (i + 1) * (high / 3) - 6, 34, high / 3 + 6, "#8f8a88", 2, 4),
        ),
      ),
      snow &&
        shape(
          `M${n(x - end + 18)} ${y - high + 22}Q${n(x - end * 0.7)} ${y - high + 46} ${n(x - end * 0.5)} ${y - high + 20}T${n(x - 10)} ${y - high + 26}` +
            `T${n(x + end * 0.5)} ${y - high + 22}T${n(x + end - 18)} ${y - high + 20}L${n(x + end - 26)} ${y - high - 12}H${n(x - end + 26)}Z`,
          { fill: snow, edge: "#9ab0c8", thick: 3 },
        ),
    ];
  };

const tusk = (x, y, side, size = 1) =>
  placed(x, y, shape("M-16 14Q40 -6 34 -70Q4 -30 -30 -4Z", solid("#f0e4c8")), [side * size, size]);

// Hides over poles, tusks at its ends
const hided = (x, y, wide, high, slope, colour) => {
  const half = wide / 2,
    top = ridgeOf(wide, slope);
  return [
    lines(
      sides.flatMap(side => [`M${x + side * (top - 26)} ${y - high - 44}L${x + side * (top + 24)} ${y - high + 40}`]),
      BEAM,
      12,
    ),
    shape(
      `M${x - half - 6} ${y + 10}Q${n(x - half + slope * 0.3)} ${n(y - high * 0.4)} ${x - top} ${y - high - 16}Q${x} ${y - high + 34} ${x + top} ${y - high - 16}` +
        `Q${n(x + half - slope * 0.3)} ${n(y - high * 0.4)} ${x + half + 6} ${y + 10}l-38 -14l-34 16l-36 -14L${x} ${y + 8}l${n(-half + 108)} -10l-36 14l-34 -16Z`,
      solid(colour, 5),
    ),
    lines(
      [`M${n(x - half * 0.5)} ${y - 16}l16 ${n(-high * 0.6)}M${n(x + half * 0.5)} ${y - 16}l-16 ${n(-high * 0.6)}`],
      "#f0dcb0",
      5,
      0.8,
    ),
    lines(
      [-0.5, 0.5].flatMap(u => [0.2, 0.4, 0.6].map(v => `M${n(x + u * half - 9)} ${n(y - 16 - v * high * 0.8)}h${18}`)),
      "#f0dcb0",
      4,
      0.8,
    ),
    sides.map(side => tusk(x + side * (top + 6), y - high - 4, side)),
  ];
};

// Thick straw, and a face that keeps watch
const masked = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 + 6,
    top = y - high - 40;
  const fringe = Array.from({ length: 10 }, (_, i) => `l${n(-half / 5)} ${i % 2 ? -16 : 16}`).join("");
  return [
    shape(
      `M${x - half} ${y}Q${n(x - half * 0.7)} ${n(y - high * 0.9)} ${x - 24} ${top}Q${x} ${top - 14} ${x + 24} ${top}Q${n(x + half * 0.7)} ${n(y - high * 0.9)} ${x + half} ${y}${fringe}Z`,
      solid(colour, 5),
    ),
    lines(
      sides.flatMap(side =>
        [0.35, 0.7].map(
          u =>
            `M${n(x + side * half * u)} ${y - 18}Q${n(x + side * half * u * 0.8)} ${n(y - high * 0.6)} ${n(x + side * (10 + 14 * u))} ${top + 30}`,
        ),
      ),
      darker(colour, 0.4),
      5,
      0.5,
    ),
    sides.map(side =>
      shape(
        `M${x + side * 20} ${y - high * 0.74}q${side * 46} -20 ${side * 44} -62q${side * -32} 14 ${side * -56} 44Z`,
        solid(["#d8503c", "#3f9a94"][side < 0 ? 0 : 1], 3),
      ),
    ),
    shape(`M${x - 34} ${n(y - high * 0.86)}h68l-8 62l-26 30l-26 -30Z`, solid("#8a6ab0", 4)),
    sides.map(side => [
      disc(x + side * 14, y - high * 0.86 + 26, 9, "#fff0c0"),
      disc(x + side * 14, y - high * 0.86 + 26, 4, INK),
    ]),
    lines([`M${x - 14} ${n(y - high * 0.86 + 54)}h28`], "#fff0c0", 7),
  ];
};

// Too steep, out of true, and not quite whole
const crooked = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 - 6,
    top = y - high - 46,
    lean = 26;
  return [
    shape(
      `M${x - half} ${y + 4}Q${n(x - half * 0.5)} ${y - 26} ${x + lean - 34} ${top + 16}L${x + lean + 8} ${top - 6}L${x + lean + 40} ${top + 22}` +
        `Q${n(x + half * 0.56)} ${y - 40} ${x + half} ${y + 4}Z`,
      solid(colour, 5),
    ),
    lines(
      [0.25, 0.5, 0.74].map(
        u =>
          `M${n(x - half * (1 - u * 0.82) + 16)} ${n(y - u * high)}L${n(x + half * (1 - u * 0.72) - 14)} ${n(y - u * high - 8)}`,
      ),
      darker(colour, 0.5),
      4,
      0.6,
    ),
    shape(`M${n(x - half * 0.42)} ${y - 26}l34 -8l8 30l-36 10Z`, "#2c2634"),
    lines([`M${n(x - half * 0.5)} ${y - 12}l62 -16`], "#9a8268", 10),
    line(x + lean + 4, top, x + lean + 6, top - 24, "#4c4450", 7),
    glow(x + lean + 6, top - 36, 34, "#c8f090", 0.7),
    disc(x + lean + 6, top - 36, 10, solid("#e4f8b0", 4)),
  ];
};

// A long tent of leather, painted
const tented = (x, y, wide, high, slope, colour) => {
  const half = wide / 2,
    top = ridgeOf(wide, slope) + 6;
  const zigzag = Array.from({ length: 8 }, (_, i) => `l${n((half * 1.66) / 8)} ${i % 2 ? 18 : -18}`).join("");
  return [
    lines(
      sides.flatMap(side => [
        `M${x + side * (top - 20)} ${y - high + 10}L${x + side * (top + 20)} ${y - high - 54}M${x + side * (top + 18)} ${y - high + 10}L${x + side * (top - 22)} ${y - high - 54}`,
      ]),
      BEAM,
      9,
    ),
    shape(
      `M${x - half} ${y + 6}L${x - top} ${y - high - 6}Q${x} ${y - high + 26} ${x + top} ${y - high - 6}L${x + half} ${y + 6}Z`,
      solid(colour, 5),
    ),
    lines([`M${n(x - half * 0.83)} ${y - 20}${zigzag}`], "#fff0cc", 8),
    lines([`M${n(x - half * 0.92)} ${y - 6}H${n(x + half * 0.92)}`], "#b8473a", 8),
    sides.map(side =>
      shape(
        `M${x + side * (half - 16)} ${y + 4}q${side * 10} 30 ${-side * 2} 44q${-side * 12} -20 ${-side * 8} -44Z`,
        solid("#f6ead0", 2.5),
      ),
    ),
  ];
};

// One side higher than the other, with a pipe that smokes
const corrugated = (x, y, wide, high, slope, colour) => {
  const half = wide / 2;
  return [
    bar(x + half * 0.44, y - high - 52, 30, 90, "#8a7a70", 4, 4),
    bar(x + half * 0.44 - 7, y - high - 62, 44, 16, "#6a5c54", 4, 4),
    poly(
      [
        [x - half, y + 4],
        [x - half + 26, n(y - high * 0.56)],
        [x + half - 20, y - high - 14],
        [x + half, y + 4],
      ],
      colour,
      5,
    ),
    lines(
      [-0.72, -0.5, -0.28, -0.06, 0.16, 0.38, 0.6, 0.8].map(
        u => `M${n(x + u * half)} ${n(y - high * (0.72 + u * 0.28) + 8)}L${n(x + u * half * 1.06)} ${y}`,
      ),
      darker(colour, 0.4),
      5,
      0.45,
    ),
    poly(
      [
        [x - half * 0.5, y - 22],
        [x - half * 0.46, y - 74],
        [x - half * 0.06, y - 82],
        [x - half * 0.06, y - 24],
      ],
      "#d8a048",
      4,
    ),
    points("-0.46,-32 -0.42,-64 -0.1,-72 -0.1,-34").map(([u, dy]) => disc(x + u * half, y + dy, 4, INK)),
  ];
};

// A flat one behind its parapet, a dome in the middle
const domed = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 - 22,
    dome = Math.min(half * 0.62, high * 0.86);
  return [
    shape(
      `M${n(x - dome)} ${y - 36}C${n(x - dome * 1.1)} ${n(y - 36 - dome * 0.9)} ${n(x - dome * 0.3)} ${n(y - 36 - dome)} ${x} ${n(y - 62 - dome)}C${n(x + dome * 0.3)} ${n(y - 36 - dome)} ${n(x + dome * 1.1)} ${n(y - 36 - dome * 0.9)} ${n(x + dome)} ${y - 36}Z`,
      solid(colour, 5),
    ),
    lines(
      sides.map(
        side =>
          `M${x} ${n(y - 50 - dome)}Q${n(x + side * dome * 0.5)} ${n(y - 30 - dome * 0.6)} ${n(x + side * dome * 0.45)} ${y - 40}`,
      ),
      lighter(colour, 0.5),
      4,
      0.6,
    ),
    disc(x, y - 72 - dome, 9, solid(GOLD, 3)),
    bar(x - half, y - 40, half * 2, 44, "#ecd0a0", 3, 5),
    [-0.76, -0.38, 0, 0.38, 0.76].map(u => bar(x + u * half - 14, y - 58, 28, 22, "#ecd0a0", 2, 4)),
    [-0.8, -0.4, 0, 0.4, 0.8].map(u => disc(x + u * half, y - 14, 8, solid(WOOD, 3))),
  ];
};

// An old boat, its keel up
const hulled = (x, y, wide, high, slope, colour) => {
  const half = wide / 2 + 6;
  return [
    shape(
      `M${x - half} ${y + 8}Q${n(x - half * 0.86)} ${n(y - high * 1.06)} ${n(x - half * 0.2)} ${y - high}H${n(x + half * 0.3)}Q${n(x + half * 0.96)} ${n(y - high * 0.96)} ${x + half + 12} ${y + 8}Z`,
      solid(colour, 5),
    ),
    lines(
      [0.3, 0.6].map(
        u =>
          `M${n(x - half * (1 - u * 0.16) + 4)} ${n(y - u * high)}Q${x} ${n(y - u * high - 16)} ${n(x + half * (1 - u * 0.14))} ${n(y - u * high)}`,
      ),
      darker(colour, 0.45),
      5,
      0.5,
    ),
    line(x - half + 4, y - 4, x + half + 6, y - 4, "#f6ecd0", 11),
    bar(x - half * 0.5, y - high - 12, half, 18, darker(colour, 0.3), 6, 4),
    shape(`M${n(x + half * 0.4)} ${n(y - high * 0.62)}h46v32h-46Z`, solid(lighter(colour, 0.35), 3)),
  ];
};

// --- Windows and doors ---

const window =
  (edge, glass) =>
  (x, y, wide = 26, high = 40) => [
    box(x - wide / 2, y, wide, high, 3, { fill: glass, edge, thick: 5 }),
    lines([`M${x} ${y}v${high}M${x - wide / 2} ${n(y + high / 2)}h${wide}`], edge, 3),
  ];
const pointed =
  (edge, glass) =>
  (x, y, wide = 26, high = 40) => [
    shape(
      `M${x - wide / 2} ${y + high}V${n(y + high * 0.36)}Q${x - wide / 2} ${y + 2} ${x} ${y - 12}Q${x + wide / 2} ${y + 2} ${x + wide / 2} ${n(y + high * 0.36)}V${y + high}Z`,
      { fill: glass, edge, thick: 5 },
    ),
    lines([`M${x} ${y - 8}V${y + high}`], edge, 3),
  ];
const roundWindow =
  (edge, glass) =>
  (x, y, wide = 26, high = 40) => {
    const radius = Math.min(wide, high) * 0.56;
    return [
      disc(x, y + high / 2, radius, { fill: glass, edge, thick: 7 }),
      lines(
        [`M${n(x - radius)} ${n(y + high / 2)}h${n(radius * 2)}M${x} ${n(y + high / 2 - radius)}v${n(radius * 2)}`],
        edge,
        3,
      ),
    ];
  };
const LAMPLIGHT = down("#ffe79a", "#f3b04a"),
  MOONLIGHT = down("#f4fbff", "#a8d0e8"),
  GRAVELIGHT = down("#e4f8b0", "#90c078"),
  EMBERS = down("#ffc860", "#d85a28");

const archDoor =
  (edge, colour) =>
  (x, wide = 84, high = 186) => [
    arch(x, wide + 14, high + 8, solid(edge, 4)),
    arch(x, wide, high, solid(colour, 3)),
    lines(
      [`M${x} ${8 - high}V-4`, `M${n(x - wide / 2 + 4)} ${n(-high * 0.3)}h${wide - 8}`],
      darker(colour, 0.5),
      4,
      0.6,
    ),
    disc(x + wide * 0.3, -high * 0.42, 5, GOLD),
  ];
const curtain =
  colour =>
  (x, wide = 84, high = 186) => [
    arch(x, wide + 12, high + 6, { fill: "#2e1a10", edge: "#6b452a", thick: 8 }),
    shape(
      `M${x - wide / 2} ${-high + 24}Q${n(x - wide * 0.1)} ${n(-high * 0.4)} ${n(x - wide * 0.36)} -4H${x - wide / 2}Z`,
      solid(colour, 3),
    ),
  ];

// --- Chimneys: smoke rises from their top at -384 ---

const stack = (colour, wide) => x => [
  bar(x - wide / 2, -376, wide, 160, colour),
  bar(x - wide / 2 - 6, -384, wide + 12, 16, darker(colour, 0.14)),
];
const bent = x => [
  poly(
    [
      [x - 20, -220],
      [x - 34, -372],
      [x + 4, -380],
      [x + 20, -220],
    ],
    "#6c6470",
  ),
  poly(
    [
      [x - 42, -368],
      [x - 40, -384],
      [x + 10, -394],
      [x + 12, -378],
    ],
    "#5a5260",
  ),
];
const none = () => "";

// A gable seen from the front, with a window under its top
const gabled = (x, y, wide, high, colour) => [
  poly(
    [
      [x - wide / 2, y],
      [x, y - high],
      [x + wide / 2, y],
    ],
    colour,
    5,
  ),
  lines(
    [0.25, 0.5, 0.75].map(
      u => `M${n(x - (wide / 2) * (1 - u) + 6)} ${n(y - high * u)}H${n(x + (wide / 2) * (1 - u) - 6)}`,
    ),
    darker(colour, 0.4),
    4,
    0.45,
  ),
  wide > 200 ? [disc(x, y - high * 0.36, 18, "#5a3a22"), disc(x, y - high * 0.36, 12, "#ffd676")] : "",
];
// As the others roof whatever is tall
const peaked = roof => (x, y, wide, high, colour) => roof(x, y, wide, high * 0.76, wide * 0.32, colour);

// --- Peoples ---
// red to grey: the colours of their roofs; gable: of pillars and gables; cloth: of awnings.

const human = {
  wall: plastered(PLASTER, BEAM),
  roof: build.roof,
  peak: gabled,
  hasDormers: true,
  chimney: stack("#8a7a6e", 44),
  gable: "#f7ebcf",
  cross: lines(["M0 -514v-30M-11 -532h22"], GOLD, 7),
  window: window("#5a3a22", LAMPLIGHT),
  door: build.door,
  red: "#b65a3a",
  blue: "#4f7186",
  olive: "#6f7d45",
  ochre: "#a9762c",
  teal: "#5f7d7a",
  grey: "#6f6a64",
  cloth: "#3f7f86",
};

const dwarf = {
  wall: masonry("#b4aca4"),
  roof: slated(),
  peak: gabled,
  chimney: stack("#7c7672", 66),
  gable: "#c8c0b4",
  cross: human.cross,
  window: window("#4a4440", EMBERS),
  door: archDoor("#7c7670", "#9a5f38"),
  red: "#9a5040",
  blue: "#56687c",
  olive: "#5c6c5c",
  ochre: "#a87444",
  teal: "#5a8478",
  grey: "#5c5c66",
  cloth: "#9a5f38",
};

const peoples = {
  human,
  boat: {
    ...human,
    wall: boarded("#c4b69c"),
    roof: hulled,
    peak: peaked(hulled),
    hasDormers: false,
    cross: "",
    chimney: none,
    window: roundWindow("#5a4a3a", LAMPLIGHT),
    red: "#c0584a",
    blue: "#4a8a9a",
    olive: "#7a9a5c",
    ochre: "#d8a044",
    teal: "#6a9aa8",
    grey: "#8a8478",
  },
  tea: {
    ...human,
    wall: plastered("#f4ead0", "#8a4030"),
    roof: curved,
    peak: peaked(curved),
    hasDormers: false,
    cross: "",
    chimney: none,
    window: window("#7a3a2a", LAMPLIGHT),
    red: "#9a4638",
    blue: "#4f6f78",
    olive: "#5c7c50",
    ochre: "#8a6a3c",
    teal: "#4a7a70",
    grey: "#646a68",
    cloth: "#5c8a5c",
  },
  dwarf,
  snow: { ...dwarf, roof: slated("#f6faff") },
  copper: {
    ...dwarf,
    wall: masonry("#c8b89c"),
    red: "#5a9a88",
    blue: "#4a8a80",
    olive: "#6aa890",
    ochre: "#d0a040",
    teal: "#4f9084",
    grey: "#78a898",
    cloth: "#c89a38",
  },
  elf: {
    wall: pillared,
    roof: leafed,
    peak: peaked(leafed),
    chimney: none,
    gable: "#f4f6ee",
    window: pointed("#5c7c84", MOONLIGHT),
    door: archDoor("#dfe8e0", "#5c8a94"),
    red: "#8a6aa8",
    blue: "#4a7aa0",
    olive: "#5c9a7c",
    ochre: "#8aa8a0",
    teal: "#3f8a8c",
    grey: "#7488a0",
    cloth: "#6a7ab8",
  },
  orc: {
    wall: boarded("#a87450", true),
    roof: hided,
    peak: peaked(hided),
    chimney: none,
    gable: "#d8b488",
    window: roundWindow("#4a2c1c", EMBERS),
    door: curtain("#b8473a"),
    red: "#b0523a",
    blue: "#8a6248",
    olive: "#9a7444",
    ochre: "#c88a4c",
    teal: "#a0684a",
    grey: "#7a5a48",
    cloth: "#b8473a",
  },
  troll: {
    wall: boarded("#b89a68", true),
    roof: masked,
    peak: peaked(masked),
    chimney: none,
    gable: "#e0c890",
    window: roundWindow("#4a3a2c", LAMPLIGHT),
    door: curtain("#3f9a94"),
    red: "#b8804a",
    blue: "#7a8a5c",
    olive: "#8a9a50",
    ochre: "#c8a050",
    teal: "#6a9a70",
    grey: "#9a9070",
    cloth: "#3f9a94",
  },
  undead: {
    wall: patched,
    roof: crooked,
    peak: peaked(crooked),
    chimney: bent,
    gable: "#b8b0b8",
    window: pointed("#3c3444", GRAVELIGHT),
    door: archDoor("#5c5464", "#6a5468"),
    blooms: ["#b8a8c4", "#8a8494", "#e0d8e0"],
    red: "#84586c",
    blue: "#58607c",
    olive: "#5c6a5c",
    ochre: "#80705c",
    teal: "#507070",
    grey: "#5c5868",
    cloth: "#6a5a84",
  },
  tauren: {
    wall: boarded("#b08a60"),
    roof: tented,
    peak: peaked(tented),
    chimney: none,
    gable: "#ecd8b0",
    window: roundWindow("#5a3a22", LAMPLIGHT),
    door: curtain("#4a8a94"),
    red: "#c8724a",
    blue: "#6a94a0",
    olive: "#98a060",
    ochre: "#d8a860",
    teal: "#78a890",
    grey: "#b09878",
    cloth: "#c8724a",
  },
  goblin: {
    wall: sheeted,
    roof: corrugated,
    peak: peaked(corrugated),
    chimney: none,
    gable: "#d8c8a8",
    window: roundWindow("#4a3c34", LAMPLIGHT),
    door: archDoor("#6a5c54", "#5f9a5c"),
    red: "#c85a44",
    blue: "#5a8aa8",
    olive: "#7aa050",
    ochre: "#d8a040",
    teal: "#4fa094",
    grey: "#8a80a0",
    cloth: "#8a5ab0",
  },
  desert: {
    wall: plastered("#ecd0a0", "#c89a64"),
    roof: domed,
    peak: peaked(domed),
    chimney: none,
    gable: "#f0dcb4",
    window: pointed("#7a5030", LAMPLIGHT),
    door: archDoor("#c89a64", "#3f8a94"),
    red: "#c8704c",
    blue: "#4a90a8",
    olive: "#7a9c78",
    ochre: "#d8a850",
    teal: "#4fa49c",
    grey: "#a88ab0",
    cloth: "#d8a040",
  },
};

module.exports = { peoples, human, tusk };
