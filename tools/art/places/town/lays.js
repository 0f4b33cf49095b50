// How a town lies, where it has no paved streets: what its three rows stand on and what is between them, over the land's
// own ground. The targets stand before the middles of the five columns; ways lead down where those of the streets do.
const { box, disc, line, oval, placed, shape, darker, down, lighter } = require("../../svg.js");
const { WIDTH, along, around, layer, mass, ridge, spread, tables } = require("../land.js");
const { bush, points, ring, stone, tuft, way } = require("../plants.js");
const { INK, arch, bar, blot, glow, lines, rod, solid } = require("../build.js");
const { waters, bridge } = require("../ground.js");

const TOP = 880,
  BOTTOM = 2250,
  COLUMN = WIDTH / 5;
const n = Math.round;
// From where to where one walks, and where the way from above comes down to it
const ROWS = [
  { back: 894, front: 1050 },
  { back: 1312, front: 1484, lane: 3 * COLUMN },
  { back: 1734, front: 1934, lane: COLUMN },
  { back: 2060, front: BOTTOM + 60, lane: 4 * COLUMN },
];
const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i));
const wavy =
  (y, size, hills, from = 0) =>
  x =>
    y + size * Math.sin((x / WIDTH) * 2 * Math.PI * hills + from);
const band = (upper, lower) =>
  `${along(upper, 27)}L${along(x => lower(WIDTH - x), 27)
    .slice(1)
    .replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${WIDTH - x} ${y}`)}Z`;
const earth = { fill: "#e8c898", edge: "#6a4c30", thick: 4, alpha: 0.5 };

// --- Piers ---
// Between two columns a pier is narrower, so that one sees that it was built piece by piece.
const pier = (tone, { back, front }, i) => {
  const wide = COLUMN * (i % 2 ? 3 : 2),
    narrow = 60;
  const edge = x => (Math.abs(((x + WIDTH) % wide) - wide / 2) > wide / 2 - narrow ? front - 74 : front);
  const rim = times(WIDTH / 2 + 1, k => 2 * k).filter(x => edge(x) !== edge(x - 2) || edge(x) !== edge(x + 2));
  const corners = [-20, ...rim, WIDTH + 20].map(x => `${x} ${edge(x)}`);
  const face = `M-20 ${back}H${WIDTH + 20}L${corners.reverse().join("L")}Z`;
  return [
    placed(0, 46, shape(face, { fill: "#12303a", alpha: 0.3 })),
    times(15, k => {
      const x = (k + 0.5) * (WIDTH / 15);
      return [
        bar(x - 13, edge(x) - 6, 26, 62, darker(tone, 0.25), 4),
        oval(x, edge(x) + 56, 26, 6, { fill: "#f0fcfc", alpha: 0.6 }),
      ];
    }),
    placed(0, 20, shape(face, solid(darker(tone, 0.3)))),
    shape(face, { fill: down(lighter(tone, 0.28), tone), edge: darker(tone, 0.55), thick: 5 }),
    shape(times(54, k => `M${n((k * WIDTH) / 54)} ${back + 4}V${edge((k * WIDTH) / 54) - 4}`).join(""), {
      edge: darker(tone, 0.5),
      thick: 4,
      alpha: 0.4,
    }),
    line(0, back + 8, WIDTH, back + 8, lighter(tone, 0.5), 6, { alpha: 0.6 }),
  ];
};
const gangway = (tone, i) => {
  const x = ROWS[i].lane,
    [from, to] = [ROWS[i - 1].front - 50, ROWS[i].back + 18];
  return [
    shape(`M${x - 50} ${from}H${x + 50}L${x + 66} ${to}H${x - 66}Z`, solid(tone, 5)),
    times(9, k => {
      const y = from + ((k + 0.5) * (to - from)) / 9;
      return line(x - 50 - k * 1.7, y, x + 50 + k * 1.7, y, darker(tone, 0.5), 4, { alpha: 0.6 });
    }),
    [-1, 1].map(side => [
      rod(x + side * 54, from + 10, x + side * 54, from - 40, 11, tone),
      rod(x + side * 70, to, x + side * 70, to - 56, 12, tone),
      lines(
        [`M${x + side * 54} ${from - 34}Q${x + side * 58} ${(from + to) / 2} ${x + side * 70} ${to - 50}`],
        "#e0c898",
        7,
      ),
    ]),
  ];
};
const piers = (tone, under) => [under, [1, 2, 3].map(i => gangway(tone, i)), ROWS.map((row, i) => pier(tone, row, i))];
const sea = (light, deep) => [
  box(-9, 1030, WIDTH + 18, BOTTOM, 0, down(light, deep)),
  shape(
    spread(501, 70)
      .map(([x, share], i) => `M${n(x)} ${n(1090 + ((i * 0.618) % 1) * 1100)}q22 -9 44 0t${n(30 + share * 40)} 0`)
      .join(""),
    { edge: "#f4fefc", thick: 5, alpha: 0.55, ends: true },
  ),
];

// --- Canals between quays of stone, with round bridges ---
const quay = ({ back, front }, i) => [
  box(-9, back, WIDTH + 18, front - back, 0, { fill: down("#f0e8d8", "#d8ccb8"), edge: "#6a6058", thick: 5 }),
  [0.3, 0.55, 0.8].map((share, k) => {
    const y = back + share * (front - back);
    return shape(
      `M0 ${n(y)}H${WIDTH}` +
        times(12, j => `M${n(((j + k / 3) * WIDTH) / 12)} ${n(y)}v${n(0.24 * (front - back))}`).join(""),
      {
        edge: "#6a5c4c",
        thick: 3.5,
        alpha: 0.26,
      },
    );
  }),
  box(-9, front - 8, WIDTH + 18, 52, 0, solid("#b4a898", 5)),
  line(0, front + 18, WIDTH, front + 18, "#6a6058", 36, { dash: "4 66", alpha: 0.5 }),
  box(-9, front - 14, WIDTH + 18, 15, 0, solid("#e8dcc8")),
  times(5, k => {
    const x = (k + (i % 2) * 0.06) * COLUMN + 20;
    return [rod(x, front - 8, x, front - 46, 16, "#8a8078"), disc(x, front - 50, 12, solid("#c4b8a8"))];
  }),
];
const span = i => {
  const x = ROWS[i].lane,
    [from, to] = [ROWS[i - 1].front - 12, ROWS[i].back + 10],
    high = to - from;
  return placed(x, from, [
    shape(`M-150 ${high}Q-96 ${high * 0.4} -92 0H92Q96 ${high * 0.4} 150 ${high}Z`, solid("#d8ccb8", 6)),
    times(7, k => {
      const y = 12 + (k * high) / 7;
      return line(-84 - k * 4, y, 84 + k * 4, y, "#7a6e60", 4, { alpha: 0.45 });
    }),
    [-1, 1].map(side => [
      lines([`M${side * 92} -14Q${side * 98} ${high * 0.36} ${side * 150} ${high - 12}`], "#6a6058", 27),
      lines([`M${side * 92} -14Q${side * 98} ${high * 0.36} ${side * 150} ${high - 12}`], "#ece0cc", 18),
    ]),
  ]);
};
const canals = [sea("#a8dcd8", "#4a8fa0"), ROWS.map(quay), [1, 2, 3].map(span)];

// --- A slope: terraces that climb from column to column, with stairs from one to the next ---
const CLIMBS = [
  [70, 112, 154, 196, 112],
  [150, 192, 108, 66, 108],
];
const terraces = i => {
  const foot = ROWS[i].back + 14,
    highs = CLIMBS[i - 1],
    top = ROWS[i - 1].front;
  const at = k => foot - highs[(k + 5) % 5];
  return [
    // The bank above them, and what grows there in rows
    mass(
      times(5, k =>
        times(7, j => (at(k) - 34 > top ? ring(k * COLUMN + 30 + j * 55, at(k) - 12, 34, 26) : "")).join(""),
      ).join(""),
      { fill: down("#a8cc7c", "#6c9850"), edge: "#40602c", thick: 3.5 },
    ),
    times(5, k => [
      bar(k * COLUMN, at(k), COLUMN, foot - at(k), "#c0b49c", 0, 5),
      times(Math.floor(highs[k] / 30), j => {
        const y = at(k) + 26 + j * 30;
        return line(k * COLUMN + 4, y, (k + 1) * COLUMN - 4, y, "#5a5040", 28, {
          dash: `4 ${j % 2 ? 58 : 50}`,
          alpha: 0.24,
        });
      }),
      bar(k * COLUMN - 6, at(k) - 12, COLUMN + 12, 20, "#e4dac4", 3, 4),
    ]),
    // Where a wall is higher than its neighbour, steps lead up to it.
    times(5, k => {
      const [here, next] = [at(k), at(k + 1)],
        rise = here - next,
        side = Math.sign(rise),
        low = Math.max(here, next),
        x = ((k + 1) % 5) * COLUMN;
      return around(x, 200, from =>
        times(6, j => {
          const wide = ((6 - j) * 150) / 6;
          return bar(
            side > 0 ? from - wide : from,
            low - ((j + 1) * Math.abs(rise)) / 6,
            wide,
            Math.abs(rise) / 6 + 2,
            "#d8ccb4",
            0,
            3,
          );
        }),
      );
    }),
    // And one flight comes down to the row.
    around(ROWS[i].lane, 120, x =>
      times(8, j => {
        const y = top - 6 + ((foot - top) * j) / 8,
          half = 54 + j * 5;
        return bar(x - half, y, 2 * half, (foot - top) / 8 + 6, j % 2 ? "#dccfb6" : "#e8dec8", 0, 3);
      }),
    ),
  ];
};
const paved = ({ back, front }, i) => [
  shape(band(wavy(back, 3, 2), wavy(front, i < 3 ? 14 : 0, 2, i)), {
    fill: "#fff4dc",
    edge: "#5a4c3c",
    thick: 4,
    alpha: 0.5,
  }),
  mass(
    spread(520 + i, 30)
      .map(([x, share], k) =>
        ring(x, back + 22 + ((k * 0.618) % 1) * (Math.min(front, 2230) - back - 44), 30 + share * 26, 9 + share * 4),
      )
      .join(""),
    { fill: "#fffaf0", edge: "#6a5a44", thick: 1.5, alpha: 0.3 },
  ),
];
const slope = [ROWS.map(paved), terraces(1), terraces(2)];

// --- Rings of trodden earth, each around a fire, and paths from them to whoever lives outside ---
const FIRES = [COLUMN, 4 * COLUMN];
const HEARTH = 1616;
const trodden = (ways, thick) => [
  shape(ways, { edge: "#6a4c30", thick: thick + 9, alpha: 0.3, ends: true }),
  shape(ways, { edge: "#e6c494", thick, alpha: 0.62, ends: true }),
];
const ringed = (x, y, across, high) =>
  `M${n(x - across)} ${y}A${across} ${high} 0 0 1 ${n(x + across)} ${y}A${across} ${high} 0 0 1 ${n(x - across)} ${y}`;
const campfire = [
  blot(0, 6, 250, 62, "#ffb040", 0.75),
  mass(times(11, k => stone(n(92 * Math.cos(k * 0.571)), n(10 + 24 * Math.sin(k * 0.571)), 44, 28)).join(""), {
    fill: down("#c8bcac", "#8a7e74"),
    edge: "#3c302a",
    thick: 3,
  }),
  rod(-58, 12, 40, -26, 17),
  rod(58, 12, -40, -26, 17),
  shape(
    "M-52 4Q-74 -56 -30 -94Q-28 -66 -12 -66Q-24 -124 16 -160Q16 -112 40 -86Q70 -48 48 4Z",
    down("#ffd860", "#e8582a"),
  ),
  shape("M-24 4Q-32 -36 0 -72Q4 -44 20 -32Q34 -14 22 4Z", "#fff2b8"),
];
const camp = [
  trodden(
    FIRES.flatMap((fire, i) =>
      around(
        fire,
        400,
        x => `${ringed(x, HEARTH, 330, 226)}M${n(x)} ${HEARTH - 226}Q${n(x + 40)} 1200 ${n(x + (i ? 190 : -190))} 980`,
      ),
    ).join("") +
      along(wavy(976, 16, 2), 27) +
      `M${n(2 * COLUMN - 70)} ${HEARTH + 60}Q${n(2.5 * COLUMN)} 1780 ${n(3 * COLUMN + 70)} ${HEARTH + 60}` +
      `M${n(2 * COLUMN - 70)} ${HEARTH - 60}Q${n(2.5 * COLUMN)} 1330 ${n(3 * COLUMN + 70)} ${HEARTH - 60}`,
    100,
  ),
  mass(
    spread(531, 34)
      .map(([x, share], k) => tuft(x, 1080 + ((k * 0.618) % 1) * 1080, 30 + share * 26))
      .join(""),
    { fill: "#8a9858", edge: "#4a5430", thick: 2.5, alpha: 0.7 },
  ),
  FIRES.map((x, i) => placed(x + (i ? 64 : -64), HEARTH, campfire, 0.6)),
];

// --- A market square: one floor, with a pattern that grows towards the front ---
const scales = times(14, i => {
  const y = 905 + i * i * 5.2 + i * 32,
    high = 36 + i * 10.4,
    count = 2 * n(WIDTH / (high * 5)),
    wide = WIDTH / count;
  return { y, high, tiles: times(count, k => [(k + (i % 2) / 2) * wide, wide, k]) };
});
const plaza = [
  box(-9, 894, WIDTH + 18, BOTTOM, 0, { fill: down("#f6e8cc", "#e8d4b0"), alpha: 0.72 }),
  [0, 1].map(odd =>
    shape(
      scales
        .flatMap(({ y, high, tiles }, i) =>
          tiles
            .filter(([, , k]) => (k + (i >> 1)) % 2 === odd)
            .flatMap(([x, wide]) =>
              around(x, wide, at =>
                way([
                  [at, y - high],
                  [at + wide / 2, y],
                  [at, y + high],
                  [at - wide / 2, y],
                ]),
              ),
            ),
        )
        .join(""),
      { fill: ["#c87c5c", "#fff8e8"][odd], edge: "#6a5040", thick: 3, alpha: [0.24, 0.34][odd] },
    ),
  ),
  line(0, 896, WIDTH, 896, "#6a5040", 6, { alpha: 0.5 }),
];

// --- In the trees: rows of planks that hang between trunks, over the depth of the wood ---
const BARK = "#8a7458";
// Before each column hangs a floor, and bridges lead from one to the next.
const hung = ({ back, front }, i) => {
  const isLast = front > BOTTOM,
    high = Math.min(front, BOTTOM + 20) - back,
    half = 150 + 8 * i;
  const floor = `M${-half + 40} 0H${half - 40}Q${half + 14} ${n(high * 0.1)} ${half + 8} ${n(high * 0.55)}Q${half} ${high} ${half - 60} ${high}H${-half + 60}Q${-half} ${high} ${-half - 8} ${n(high * 0.55)}Q${-half - 14} ${n(high * 0.1)} ${-half + 40} 0Z`;
  const boards = { edge: "#4a3220", thick: 4, alpha: 0.45 };
  return times(5, k => [
    around(k * COLUMN, 120, x =>
      placed(x, back + 34, [
        placed(0, 15, shape("M-80 0Q0 34 80 0V62Q0 96 -80 62Z", solid("#7a5a3c"))),
        shape("M-80 0Q0 34 80 0V62Q0 96 -80 62Z", { fill: down("#e0c090", "#b88c5c"), edge: "#4a3220", thick: 5 }),
        shape(times(9, j => `M${-64 + j * 16} ${n(16 - Math.abs(j - 4) * 3)}v60`).join(""), boards),
        [-84, -44].map(y =>
          [13, 7].map(thick => shape(`M-90 ${y}Q0 ${y + 60} 90 ${y}`, { edge: thick > 9 ? INK : "#e4cc98", thick })),
        ),
        [-80, 80].map(dx => rod(dx, 4, dx, -92, 12)),
      ]),
    ),
    placed((k + 0.5) * COLUMN, back, [
      isLast ? "" : placed(0, 44, shape(floor, { fill: "#10201c", alpha: 0.35 })),
      placed(0, 18, shape(floor, solid("#7a5a3c"))),
      shape(floor, { fill: down("#e8cca0", "#bc9464"), edge: "#4a3220", thick: 5 }),
      shape(times(13, j => `M${n((j - 6) * half * 0.15)} 6V${high - 6}`).join(""), boards),
    ]),
  ]);
};
const ladder = i => {
  const x = ROWS[i].lane + 130,
    [from, to] = [ROWS[i - 1].front - 20, ROWS[i].back + 24];
  return [
    [-30, 30].map(dx => rod(x + dx, from, x + dx, to, 10, "#b89468")),
    times(8, k =>
      rod(x - 30, from + 20 + k * ((to - from) / 8), x + 30, from + 20 + k * ((to - from) / 8), 8, "#b89468"),
    ),
  ];
};
const trees = [
  box(-9, 1000, WIDTH + 18, BOTTOM, 0, down("#7ca488", ["#4c7868", 40], "#345850")),
  [0, 1, 2].map(i =>
    mass(
      spread(540 + i, 13)
        .flatMap(([x, share]) =>
          around(x, 220, at => ring(at, 1120 + i * 420 + share * 90, 130 + share * 50, 66 + share * 20)),
        )
        .join(""),
      {
        fill: down(["#8cb890", "#74a480", "#5c8c70"][i], ["#5c8c70", "#487862", "#3c6858"][i]),
        edge: "#2c4c40",
        thick: 4,
      },
    ),
  ),
  times(6, k => [
    shape(
      `M${n(k * COLUMN - 60)} 880Q${n(k * COLUMN - 46)} 1500 ${n(k * COLUMN - 80)} 2260H${n(k * COLUMN + 80)}Q${n(k * COLUMN + 46)} 1500 ${n(k * COLUMN + 60)} 880Z`,
      solid(BARK, 6),
    ),
    lines(
      [-22, 2, 24].map((dx, j) => `M${n(k * COLUMN + dx)} ${900 + j * 60}q10 180 -4 360t6 400t-6 480`),
      darker(BARK, 0.4),
      6,
      0.5,
    ),
  ]),
  [1, 2, 3].map(ladder),
  ROWS.map(hung),
];

// --- A mine: rock between the rows, galleries in it, and rails along them ---
const rock = i => {
  const top = ROWS[i - 1].front + 26,
    foot = ROWS[i].back + 12,
    rim = tables(550 + i, top + 24, 30, 6),
    base = wavy(foot, 5, 6);
  const gallery = x =>
    placed(x, foot, [
      arch(0, 178, 186, { fill: down("#4a3c34", "#18100c"), edge: "#54402c", thick: 10 }),
      glow(0, -110, 80, "#ffb850", 0.75),
      lines(["M-30 0L-12 -96M30 0L12 -96"], "#8a8c94", 7),
      [-92, 92].map(dx => rod(dx, 4, dx, -146, 20)),
      rod(-112, -152, 112, -152, 24),
      disc(0, -126, 13, solid("#ffe08a", 4)),
    ]);
  return [
    shape(band(rim, base), { fill: down("#c4b8b0", ["#94887f", 60], "#746a66"), edge: "#3a302c", thick: 6 }),
    shape(
      spread(556 + i, 40)
        .map(
          ([x, share]) => `M${n(x)} ${n(rim(x) + 16 + share * 40)}l${n(share * 20 - 10)} ${n(50 + share * 60)}l14 20`,
        )
        .join(""),
      { edge: "#3a302c", thick: 5, alpha: 0.35, ends: true },
    ),
    placed(0, 8, shape(along(rim, 27, false), { edge: "#fff4e4", thick: 8, alpha: 0.7 })),
    points("1,0 2,1 3,0 4,1 5,0")
      .filter(([k]) => k * COLUMN !== ROWS[i].lane)
      .map(([k, isOre]) =>
        isOre === i % 2
          ? around((k * COLUMN) % WIDTH, 130, gallery)
          : around((k * COLUMN) % WIDTH, 90, x =>
              points("-50,-60 -14,-110 36,-70 56,-130 -40,-146 8,-34").map(([dx, dy], j) =>
                shape(
                  way([
                    [x + dx - 14, foot + dy],
                    [x + dx, foot + dy - 22],
                    [x + dx + 16, foot + dy - 4],
                    [x + dx + 2, foot + dy + 14],
                  ]),
                  solid(j % 2 ? "#f0b848" : "#7cc0d0", 4),
                ),
              ),
            ),
      ),
  ];
};
const rails = (y, size) => [
  line(0, y, WIDTH, y, "#54402c", 34 * size, { dash: "16 22.88" }),
  [-9, 11].map(dy => [
    line(0, y + dy * size, WIDTH, y + dy * size, INK, 11 * size),
    line(0, y + dy * size - 1, WIDTH, y + dy * size - 1, "#b4bac4", 6 * size),
  ]),
];
const slide = i => {
  const x = ROWS[i].lane,
    [from, to] = [ROWS[i - 1].front - 4, ROWS[i].back + 30];
  return [
    shape(`M${x - 84} ${from}H${x + 84}L${x + 112} ${to}H${x - 112}Z`, solid("#a08c78", 5)),
    times(9, k => {
      const y = from + 14 + (k * (to - from)) / 9;
      return rod(x - 48 - k * 3, y, x + 48 + k * 3, y, 11, "#7a5a3c");
    }),
    [-1, 1].map(side => [
      line(x + side * 32, from, x + side * 52, to, INK, 15),
      line(x + side * 32, from, x + side * 52, to, "#b4bac4", 8),
    ]),
  ];
};
const mine = [
  ROWS.map(({ back, front }, i) =>
    shape(band(wavy(back, 4, 3), wavy(front + 24, 6, 5, i)), {
      fill: "#a89888",
      edge: "#4a3c34",
      thick: 4,
      alpha: 0.45,
    }),
  ),
  [1, 2].map(rock),
  [1, 2].map(slide),
  rails(1048, 0.8),
  rails(1490, 1),
  rails(1946, 1.1),
];

// --- Fields: a country road that winds through them, and a brook ---
const SOWN = [
  ["#e4bc54", "#a87a28"],
  ["#a4c464", "#5c8438"],
  ["#c89a64", "#7a5430"],
  ["#d4d070", "#8a8a34"],
  ["#8cb45c", "#4c7430"],
];
const sown = (from, to, first) => {
  const tilt = 90;
  return times(7, k => {
    const [tone, seam] = SOWN[(k + first) % 5],
      x = (k - 1) * COLUMN + 60;
    return [
      shape(`M${n(x)} ${from}h${n(COLUMN)}l${-tilt} ${to - from}h${n(-COLUMN)}Z`, {
        fill: down(lighter(tone, 0.15), tone),
        edge: "#5a6a34",
        thick: 5,
      }),
      shape(times(9, j => `M${n(x + 24 + j * 42)} ${from + 8}l${n(-tilt * 0.94)} ${n((to - from) * 0.94)}`).join(""), {
        edge: seam,
        thick: 12,
        dash: k % 2 ? "12 10" : undefined,
        alpha: 0.5,
      }),
    ];
  }).concat(
    mass(
      times(7, k =>
        times(6, j => bush(n((k - 1) * COLUMN + 60 - (tilt * j) / 5), n(from + 14 + ((to - from) * j) / 5), 46)).join(
          "",
        ),
      ).join(""),
      { fill: down("#8cac5c", "#5c803c"), edge: "#34502a", thick: 3.5 },
    ),
  );
};
const road = (y, high, from) => band(wavy(y, 16, 2, from), wavy(y + high, 20, 2, from + 0.6));
const ruts = (y, high, from) =>
  [0.3, 0.64].map(share =>
    shape(along(wavy(y + high * share, 18, 2, from + 0.3), 27), { edge: "#9a7448", thick: 10, alpha: 0.3 }),
  );
const turn = (x, from, to) =>
  `M${x - 60} ${from}H${x + 60}Q${x + 150} ${(from + to) / 2} ${x + 90} ${to}H${x - 90}Q${x + 40} ${(from + to) / 2} ${x - 60} ${from}Z`;
const ROADS = [
  [890, 160, 0],
  [1310, 180, 2],
  [1730, 200, 4],
];
const fields = [
  sown(1040, 1330, 0),
  placed(0, 1560, [waters.river, bridge(n(ROWS[2].lane), 70)]),
  mass([...ROADS.map(each => road(...each)), turn(ROWS[1].lane, 1010, 1350)].join(""), {
    fill: "#ecd0a0",
    edge: "#8a6c48",
    thick: 4,
  }),
  ROADS.map(each => ruts(...each)),
];

// --- Open sand: tracks instead of streets, and a pool with all that drinks there ---
const dunes = [
  [1120, 1290, 1560, 1720, 2010].map((y, i) => {
    const crest = ridge(570 + i, y, 44, 3 + (i % 2));
    return [
      shape(
        band(crest, x => crest(x) + 90),
        down(["#fff0c8", 0, 0.85], ["#fff0c8", 100, 0]),
      ),
      shape(
        band(
          x => crest(x) - 4,
          x => crest(x) + 5,
        ),
        { fill: "#8a6438", alpha: 0.4 },
      ),
    ];
  }),
  [960, 1400, 1850].map((y, i) =>
    [-16, 16].map(dy =>
      shape(along(wavy(y + dy, 26, 1 + (i % 2), i * 2), 27), { edge: "#9a7040", thick: 9, alpha: 0.35, dash: "26 7" }),
    ),
  ),
  placed(4 * COLUMN, 1640, [
    oval(0, 0, 330, 66, solid("#9cb060", 5)),
    oval(0, 0, 290, 50, { fill: down("#c8f0ec", "#3c94a8"), edge: "#2c6470", thick: 5 }),
    lines(["M-150 -12h90M20 14h120M60 -20h60M-100 20h60"], "#f4fefc", 6, 0.8),
  ]),
];

// --- A canyon: ledges of red rock with dwellings in them, and ramps of logs ---
const ledge = i => {
  const top = ROWS[i - 1].front + 10,
    foot = ROWS[i].back + 14,
    rim = tables(580 + i, top + 20, 34, 5),
    base = wavy(foot, 8, 5, i);
  const strata = [0.24, 0.46, 0.7].map(share =>
    shape(
      band(
        x => rim(x) + (foot - rim(x)) * share + 6 * Math.sin(x / 70),
        x => rim(x) + (foot - rim(x)) * (share + 0.1) + 7 * Math.sin(x / 53 + 2),
      ),
      { fill: "#7a3424", alpha: 0.26 },
    ),
  );
  const dwelling = (x, k) =>
    placed(x, foot + 2, [
      arch(0, 118, 156, { fill: down("#4a2418", "#241008"), edge: "#e8a87c", thick: 10 }),
      glow(0, -70, 70, "#ffb050", 0.6),
      shape(
        "M-52 -104Q0 -84 52 -104L40 -30Q10 -52 0 -20Q-16 -50 -44 -34Z",
        solid(["#b8473a", "#3f8a86", "#d8a044"][k % 3]),
      ),
    ]);
  return [
    shape(band(rim, base), { fill: down("#e09468", ["#c06848", 55], "#94482f"), edge: "#4c2418", thick: 6 }),
    strata,
    placed(0, 8, shape(along(rim, 27, false), { edge: "#ffd8b0", thick: 9, alpha: 0.8 })),
    times(5, k => (k * COLUMN === ROWS[i].lane ? "" : around(k * COLUMN, 100, x => dwelling(x, k + i)))),
    around(ROWS[i].lane, 150, x => [
      shape(`M${x - 70} ${top - 8}H${x + 70}L${x + 120} ${foot + 16}H${x - 120}Z`, solid("#d89468", 5)),
      times(7, k => {
        const y = top + 12 + (k * (foot - top)) / 7,
          half = 62 + k * 7;
        return rod(x - half, y, x + half, y, 13, "#8a5a3c");
      }),
    ]),
  ];
};
const canyon = [1, 2].map(ledge);

// --- A graveyard: rows of stones on mounds, and crooked paths between them ---
const HEADSTONES = [
  "M-24 0V-62Q0 -92 24 -62V0Z",
  "M-22 0V-76H-38V-96H-22V-118H-2V-96H14V-76H-2V0Z",
  "M-28 0V-70L0 -90L28 -70V0Z",
];
// From one row down to the next, wider where it opens into them: its middle and half its width after a share of its way
const crooked = (i, share) => [
  ROWS[i].lane - 0.18 * (ROWS[i].back - ROWS[i - 1].front) * Math.cos(Math.PI * share),
  53 + 54 * (2 * share - 1) ** 8,
];
// The ground that both rows and the path between them leave free, cut out of theirs
const lawns = i => {
  const upper = wavy(ROWS[i - 1].front, 16, 3, i),
    lower = wavy(ROWS[i].back, 10, 3, i);
  return [-1, 1].map(side => {
    const path = times(21, k => {
      const [middle, half] = crooked(i, k / 20),
        x = middle + side * half;
      return [x, upper(x) + ((lower(x) - upper(x)) * k) / 20];
    });
    const end = side < 0 ? -60 : WIDTH + 60,
      rim = (edge, from) => times(49, k => from + ((end - from) * k) / 48).map(x => [x, edge(x)]);
    const corners = [...rim(upper, path[0][0]).reverse(), ...path, ...rim(lower, path[20][0])];
    return way(side < 0 ? corners.reverse() : corners);
  });
};
const plots = (y, size, i, isFree) =>
  spread(590 + i, 17, 0.3)
    .filter(([x]) => isFree(x))
    .map(([x, share], k) =>
      around(x, 70, at =>
        placed(
          at,
          y + share * 14,
          [
            oval(0, 6, 56, 15, { fill: down("#a8a488", "#6c6c58"), edge: "#3c3c34", thick: 4 }),
            shape(HEADSTONES[(k * 2 + i) % 3], solid(["#a8a4ac", "#949098", "#b4aeb0"][k % 3])),
            k % 3
              ? ""
              : [glow(42, -22, 46, "#ffd070", 0.75), bar(36, -22, 12, 26, "#f4ead0", 3, 3), disc(42, -30, 6, "#ffb636")],
          ],
          size,
        ),
      ),
    );
const graves = [
  shape(band(wavy(ROWS[0].back, 10, 3), () => BOTTOM + 60) + [1, 2, 3].flatMap(lawns).join(""), {
    fill: "#e4dccc",
    edge: "#4a443c",
    thick: 4,
    alpha: 0.5,
  }),
  [1, 2].map(i => {
    const [from, to] = [ROWS[i - 1].front, ROWS[i].back];
    return [0.48, 0.76, 1].map((share, k) => {
      const [middle, half] = crooked(i, share),
        size = 0.6 + 0.16 * k + 0.08 * i;
      return plots(from + (to - from) * share - 6, size, 3 * i + k, x => Math.abs(x - middle) > half + 60 * size);
    });
  }),
];

const all = {
  harbour: piers("#cca67c", sea("#a4d4d8", "#3c7c98")),
  marsh: piers("#c4a47c", sea("#c0d8b0", "#648c7c")),
  jetties: piers("#c09c78", ""),
  canals,
  slope,
  camp,
  plaza,
  trees,
  mine,
  fields,
  dunes,
  canyon,
  graves,
};
module.exports = { pictures: Object.entries(all).map(([name, parts]) => layer(`lay/${name}`, TOP, BOTTOM, parts)) };
