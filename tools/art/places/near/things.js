// What stands right behind the first street, between its houses, in its own colours: what people left there.
const { box, shape, line, disc, darker, lighter, placed } = require("../../svg.js");
const { WIDTH, spread, soft } = require("../land.js");
const { points, way, bush, blade, tuft, deadTree } = require("../plants.js");
const { glow } = require("../build.js");
const { FOOT, near, row, plants } = require("./common.js");

// --- Things that belong to one country ---
const wall = near(
  "wall",
  row(19, 54, (x, share) =>
    shape(
      way([
        [x - 20, FOOT + 16],
        [x - 19, FOOT - 20 - share * 14],
        [x + 18, FOOT - 22 - share * 12],
        [x + 20, FOOT + 16],
      ]),
      { fill: ["#c8c2b4", "#b4aea4", "#d4cebe"][Math.floor(share * 3)], edge: "#7a7468", thick: 3 },
    ),
  ),
);

const lamps = near(
  "lamps",
  plants(20, 20, bush, 60, "#7a8a5a"),
  row(21, 7, x => [
    line(x, FOOT + 10, x, 800, "#3a3430", 10),
    glow(x, 780, 120, "#ffd98a", 0.6),
    shape(`M${x - 22} 800l-6 -44h56l-6 44Z`, { fill: "#ffe9a8", edge: "#3a3430", thick: 5 }),
    shape(
      way([
        [x - 36, 758],
        [x, 734],
        [x + 36, 758],
      ]),
      "#3a3430",
    ),
  ]),
);

// Old ships that stand on the mud, painted, lived in.
const ship = (x, share, i) => {
  const tone = ["#c0584a", "#4a8a9a", "#d8a044", "#7a9a5c"][i % 4],
    high = 120 + share * 60;
  return [
    line(x, FOOT - 60, x, FOOT - 60 - high, "#6b4a30", 9),
    shape(
      way([
        [x + 6, FOOT - 56 - high],
        [x + 70, FOOT - 90],
        [x + 6, FOOT - 84],
      ]),
      { fill: "#f0e4c8", edge: "#8a7a5c", thick: 3 },
    ),
    shape(
      `M${x - 100} ${FOOT - 70}H${x + 104}Q${x + 84} ${FOOT + 8} ${x + 50} ${FOOT + 14}H${x - 62}` +
        `Q${x - 92} ${FOOT - 10} ${x - 100} ${FOOT - 70}Z`,
      { fill: soft(lighter(tone, 0.2), darker(tone, 0.25)), edge: darker(tone, 0.55), thick: 4 },
    ),
    shape(`M${x - 50} ${FOOT - 44}h22v22h-22ZM${x + 6} ${FOOT - 44}h22v22h-22Z`, "#ffe08a"),
  ];
};

const ships = near("ships", row(22, 7, ship, 130));

// Trees full of letters
const letters = near(
  "letters",
  plants(23, 8, deadTree, 260, "#8a6a4a", 0.3),
  row(23, 8, (x, share) =>
    points("-44,-150 -70,-190 -10,-216 30,-170 60,-200 10,-120 -26,-100 46,-126 76,-160").map(([dx, dy], i) =>
      placed(
        x + dx,
        FOOT + 20 + dy * (0.84 + share * 0.3),
        shape("M-13 -9h26v18h-26ZM-13 -9L0 2L13 -9", { fill: "#fffaf0", edge: "#9a8468", thick: 2.5 }),
        1,
        ((i * 47) % 40) - 20,
      ),
    ),
  ),
);

const banners = near(
  "banners",
  plants(24, 22, tuft, 50, "#a88ab0", 0.6),
  row(25, 12, (x, share) => [
    line(x, FOOT + 12, x, 700 + share * 40, "#6a6058", 8),
    shape(`M${x + 4} ${704 + share * 40}q34 -14 60 2t58 -2v58q-30 14 -58 0t-60 4Z`, {
      fill: soft("#d4d0d0", "#a8a4aa"),
      edge: "#7a767c",
      thick: 3,
    }),
  ]),
);

const bottles = near(
  "bottles",
  row(26, 19, (x, share, i) => {
    const high = 70 + share * 90,
      wide = 20 + share * 12,
      tone = i % 2 ? "#7aa060" : "#a87848";
    return placed(
      x,
      FOOT + 16,
      shape(
        `M${-wide} 0V${-high * 0.6}Q${-wide} ${-high * 0.72} ${-wide * 0.4} ${-high * 0.78}V${-high}` +
          `H${wide * 0.4}V${-high * 0.78}Q${wide} ${-high * 0.72} ${wide} ${-high * 0.6}V0Z`,
        { fill: soft(lighter(tone, 0.45), tone), edge: darker(tone, 0.5), thick: 3 },
      ),
      1,
      ((i * 53) % 70) - 35,
    );
  }),
);

const wagons = near(
  "wagons",
  row(27, 7, (x, share, i) => {
    const tone = ["#d0604a", "#e8b04a", "#5a9a9a", "#9a6ab0", "#f0e0b8"][i % 5];
    return [
      shape(
        `M${x - 78} ${FOOT - 44}Q${x - 86} ${FOOT - 140} ${x} ${FOOT - 144}` +
          `Q${x + 86} ${FOOT - 140} ${x + 78} ${FOOT - 44}Z`,
        { fill: soft(lighter(tone, 0.25), darker(tone, 0.12)), edge: darker(tone, 0.5), thick: 4 },
      ),
      box(x - 86, FOOT - 48, 172, 26, 4, { fill: "#a8764a", edge: "#4a2f1c", thick: 4 }),
      [-50, 50].map(dx => [
        disc(x + dx, FOOT - 12, 25, { edge: "#5a3a22", thick: 8 }),
        disc(x + dx, FOOT - 12, 6, "#5a3a22"),
      ]),
    ];
  }),
);

const bones = near(
  "bones",
  row(28, 15, (x, share) =>
    shape(
      `M${x - 34} ${FOOT + 20}Q${x - 50} ${FOOT - 150 - share * 70} ${x + 60} ${FOOT - 190 - share * 70}` +
        `Q${x - 8} ${FOOT - 130 - share * 60} ${x - 4} ${FOOT + 20}Z`,
      { fill: soft("#fffaf0", "#d8ccb0"), edge: "#a08a68", thick: 3 },
    ),
  ),
);

const silk = near(
  "silk",
  row(29, 12, x => line(x, FOOT + 16, x, 800, "#7a5a3a", 9)),
  shape(
    spread(29, 12)
      .map(([x], i, all) => {
        const next = i < 11 ? all[i + 1][0] : all[0][0] + WIDTH;
        return (
          `M${Math.round(x)} 806Q${Math.round((x + next) / 2)} 890 ${Math.round(next)} 806v34` +
          `Q${Math.round((x + next) / 2)} 926 ${Math.round(x)} 840Z` +
          (i === 11
            ? `M${Math.round(x - WIDTH)} 806` +
              `Q${Math.round((x + next) / 2 - WIDTH)} 890 ${Math.round(next - WIDTH)} 806v34` +
              `Q${Math.round((x + next) / 2 - WIDTH)} 926 ${Math.round(x - WIDTH)} 840Z`
            : "")
        );
      })
      .join(""),
    { fill: soft("#e85a4a", "#b03030"), edge: "#7a2020", thick: 3 },
  ),
);

const shells = near(
  "shells",
  row(30, 26, (x, share) => [
    line(x, 690, x, 850 + share * 60, "#c8c0b0", 3),
    [0, 1, 2, 3].map(i =>
      shape(`M${x} ${712 + i * 44 + share * 14}q-18 4 -16 26q16 10 32 0q2 -22 -16 -26Z`, {
        fill: "#fffaf4",
        edge: "#a8a098",
        thick: 2.5,
      }),
    ),
  ]),
  line(0, 690, WIDTH, 690, "#8a7a68", 7),
);

const candles = near(
  "candles",
  plants(31, 7, deadTree, 230, "#8a8884", 0.4),
  row(32, 17, (x, share) => {
    const high = 30 + share * 50;
    return [
      glow(x, FOOT - high, 74, "#ffc870", 0.5),
      box(x - 11, FOOT + 14 - high, 22, high, 4, { fill: "#f4ead0", edge: "#8a8068", thick: 3 }),
      shape(blade(x, FOOT + 14 - high, 2, -30, 15, -0.2), "#ffb63a"),
    ];
  }),
);

const columns = near(
  "columns",
  row(34, 9, (x, share) => {
    const high = 90 + share * 150;
    return [
      box(x - 26, FOOT + 16 - high, 52, high, 3, { fill: soft("#fdfaf2", "#c8c4bc"), edge: "#8a867e", thick: 4 }),
      shape(`M${x - 10} ${FOOT + 8}v${-high + 20}M${x + 10} ${FOOT + 8}v${-high + 20}`, { edge: "#a8a49c", thick: 4 }),
      box(x - 36, FOOT + 2, 72, 18, 3, { fill: "#e4e0d8", edge: "#8a867e", thick: 4 }),
    ];
  }),
);

module.exports = {
  pictures: [wall, lamps, ships, letters, banners, bottles, wagons, bones, silk, shells, candles, columns],
};
