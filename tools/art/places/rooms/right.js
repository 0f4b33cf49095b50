// What stands at a hall's right wall (460 × 960).
const { mix, lighter, darker, box, disc, shape, line, down } = require("../../svg.js");
const { leaf } = require("../plants.js");
const { WOOD, GOLD, INK, solid, bar, rod, lines, glow } = require("../build.js");
const { LINE, glass } = require("./common.js");

// --- Right: 460 × 940 ---
// A sun or a moon stands in each.
const panes = (wide, high, y, sky, land) => {
  const left = -wide / 2, foot = y + high;
  const hill = (from, top, to, look) =>
    shape(`M${left} ${foot}V${foot - high * from}Q${wide * 0.05} ${foot - high * top} ${-left} ${foot - high * to}V${foot}Z`, look);
  return [
    box(left - 22, y - 22, wide + 44, high + 44, 14, { fill: down("#8a5a36", "#5a3a22"), edge: LINE, thick: 8 }),
    box(left, y, wide, high, 6, sky),
    disc(wide * 0.22, y + high * 0.27, 46, { fill: "#fff3cf", alpha: 0.25 }),
    disc(wide * 0.22, y + high * 0.27, 27, "#fff3cf"),
    hill(0.26, 0.62, 0.3, mix(land, "#c8dce4", 0.35)),
    [[-96, 0.24, 30], [-62, 0.2, 22], [98, 0.27, 26]].map(([x, up, size]) => [
      line(x, foot - high * up, x, foot - high * up + size * 1.6, darker(land, 0.6), 8),
      disc(x, foot - high * up, size, { fill: darker(land, 0.22), edge: darker(land, 0.55), thick: 4 }),
    ]),
    hill(0.16, 0.06, 0.24, { fill: down(lighter(land, 0.15), darker(land, 0.15)), edge: darker(land, 0.5), thick: 4 }),
    shape(`M${left + 20} ${y + 110}L${left + 110} ${y + 20}h34L${left + 20} ${y + 144}Z`, { fill: "#ffffff", alpha: 0.28 }),
    box(left, y, wide, high, 6, { edge: LINE, thick: 7 }),
    [[0, y, 0, foot], [left, y + high / 2, -left, y + high / 2]].map(([x1, y1, x2, y2]) => [
      line(x1, y1, x2, y2, LINE, 22),
      line(x1, y1, x2, y2, "#7a4e2e", 11),
    ]),
    box(left - 38, foot + 14, wide + 76, 28, 7, { fill: down(lighter(WOOD, 0.25), WOOD), edge: LINE, thick: 8 }),
  ];
};

const rights = {
  dusk: panes(290, 290, -760, down("#3f5a86", ["#c98a78", 60], "#f6c07a"), "#4f5f5c"),
  day: panes(290, 290, -760, down("#5a9ac8", "#d8ecf0"), "#7a9a5c"),
  night: panes(290, 290, -760, down("#16203e", "#3c5a80"), "#22343e"),
  stairs: [
    [0, 1, 2, 3, 4, 5, 6, 7].map(i =>
      bar(-190 + i * 48, -80 - i * 100, 390 - i * 48, 80 + i * 100 > 800 ? 800 : 26, "#a8764a", 2),
    ),
    lines(
      [0, 1, 2, 3, 4, 5, 6, 7].map(i => `M${-170 + i * 48} ${-80 - i * 100}v-130`),
      "#6b4526",
      12,
    ),
    rod(-180, -200, 170, -920, 12),
  ],
  glass: [
    glass(130, -240, -620, 170),
    glow(0, -500, 220, "#fff0c0", 0.35),
  ],
  wardrobe: [
    bar(-170, -700, 340, 700, "#8a5a38", 8, 6),
    [-80, 80].map(x => [
      box(x - 68, -660, 136, 600, 6, { edge: "#4a2f1c", thick: 7, alpha: 0.7 }),
      disc(x > 0 ? 24 : -24, -360, 12, solid(GOLD, 3)),
    ]),
    bar(-190, -724, 380, 34, "#a8764a", 6),
  ],
  plants: [
    [-90, 90].map((x, i) => [
      shape(
        [-40, -24, -8, 8, 24, 40].map(angle => leaf(x, -150, 210 - i * 50, 36, angle)).join(""),
        solid("#5f9a5c", 4),
      ),
      shape(`M${x - 66} -160H${x + 66}L${x + 46} 0H${x - 46}Z`, solid(i ? "#4a7a8a" : "#b8643c", 5)),
    ]),
  ],
  bars: [
    box(-170, -720, 340, 720, 4, "#1c1614"),
    lines(
      [-130, -65, 0, 65, 130].map(x => `M${x} -716V0`),
      "#8a8a90",
      18,
    ),
    lines(["M-170 -480H170M-170 -220H170"], "#8a8a90", 18),
    box(-170, -720, 340, 720, 4, { edge: "#5a5654", thick: 20 }),
    bar(90, -380, 70, 90, GOLD),
  ],
  loom: [
    [-150, 150].map(x => rod(x, 0, x, -640, 22)),
    rod(-170, -620, 170, -620, 18),
    rod(-170, -180, 170, -180, 18),
    box(-110, -600, 220, 410, 0, {
      fill: down("#f4e8c8", ["#f4e8c8", 45], ["#a8483a", 46], "#c8743a"),
      edge: INK,
      thick: 4,
    }),
    lines(
      [-90, -60, -30, 0, 30, 60, 90].map(x => `M${x} -600V-410`),
      "#a89878",
      4,
    ),
  ],
};

module.exports = { rights };
