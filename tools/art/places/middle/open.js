// The land behind the first street, white, to be tinted: fields, grass, hills, sand.
const { shape, oval } = require("../../svg.js");
const { ridge, tables, sheet, around, spread, soft } = require("../land.js");
const { points, ring, way, poplar, bush, sprout, stone } = require("../plants.js");
const { BOTTOM, middle, LIGHT, FULL, TREE, PALE, grown } = require("./common.js");

// Strips of ploughed land on a hill, drawn as wide as they look from here.
function field(x, y, wide, deep, tone) {
  const rows = Array.from({ length: 8 }, (_, i) => {
    const share = (i + 1) / 9;
    return `M${Math.round(x + wide * share)} ${y}L${Math.round(x - 50 + (wide + 100) * share)} ${y + deep}`;
  });
  return [
    shape(`M${x} ${y}Q${x + wide / 2} ${y - 22} ${x + wide} ${y + 4}L${x + wide + 50} ${y + deep}H${x - 50}Z`, tone),
    shape(rows.join(""), { edge: "#6a6a50", thick: 5, alpha: 0.25 }),
  ];
}

const plain = ridge(41, 800, 30, 4);

const fields = middle(
  "fields",
  sheet(plain, BOTTOM, LIGHT),
  field(90, 838, 420, 110, "#fff6c8"),
  field(720, 850, 400, 100, "#ffe9ac"),
  field(1330, 840, 430, 110, "#fff2bc"),
  shape(
    grown(5, 9, (x, share) => poplar(x, 880, 110 + share * 70)),
    TREE,
  ),
  shape(
    grown(8, 12, x => bush(x, 862, 44)),
    PALE,
  ),
);

// Swells of grass; the shadows of clouds lie on them.
const swell = (seed, y, size, hills, look) => sheet(ridge(seed, y, size, hills), BOTTOM, look);

const pasture = middle(
  "pasture",
  swell(42, 785, 38, 3, LIGHT),
  points("330,840 1180,850 1690,836").map(([x, y]) => oval(x, y, 190, 18, { fill: "#5a6a5a", alpha: 0.16 })),
  swell(17, 862, 24, 5, FULL),
  shape(
    grown(6, 34, (x, share) => sprout(x, 880 + share * 40, 28 + share * 16), 20),
    PALE,
  ),
);

// Low hills, a stone wall over each.
const wall = height => {
  const tops = spread(33, 120, 0.3).map(([x, share]) =>
    way([
      [x - 9, height(x) + 3],
      [x - 8, height(x) - 13 - share * 5],
      [x + 7, height(x) - 14 - share * 4],
      [x + 9, height(x) + 3],
    ]),
  );
  return shape(tops.join(""), { fill: "#aaa8a4", edge: "#7c7a78", thick: 2 });
};

const walls = middle(
  "walls",
  points("43,765,50,4 44,820,40,5 45,876,22,4").map(([seed, y, size, hills]) => {
    const height = ridge(seed, y, size, hills);
    return [sheet(height, BOTTOM, LIGHT), wall(height)];
  }),
);

// Steps that climb a slope, each with its own light edge.
const step = (i, rise, seed) => ridge(seed, 590 + i * 44, 62 - i * 6, 3, 0.12);

const steps = look =>
  Array.from({ length: 8 }, (_, i) => {
    const height = step(i, 40, 53);
    return [
      sheet(height, BOTTOM, look(i), { thick: 6, shadow: 0.16 }),
      i % 2
        ? ""
        : shape(
            spread(60 + i, 26)
              .map(([x]) => ring(x, height(x) + 16, 16, 10))
              .join(""),
            { fill: "#7f8a78", alpha: 0.5 },
          ),
    ];
  });

const terraces = middle(
  "terraces",
  steps(i => soft("#ffffff", i % 2 ? "#c8cec0" : "#d8dcd0")),
);

// Each dune turns a dark side away from the light.
const dune = (seed, y, size, hills) => {
  const height = ridge(seed, y, size, hills, 0.08);
  const lee = ([x, share]) => {
    const top = Math.round(height(x)) + 4,
      wide = Math.round(150 + share * 120);
    return around(
      x,
      400,
      at =>
        `M${Math.round(at)} ${top}q${wide} 10 ${wide * 1.6} 96q${-wide * 0.7} -46 ${-wide * 1.2} -34` +
        `q${-wide * 0.1} -34 ${-wide * 0.4} -62Z`,
    ).join("");
  };
  return [
    sheet(height, BOTTOM, soft("#ffffff", "#e4dccc")),
    shape(spread(seed, 5).map(lee).join(""), { fill: "#6a78a0", alpha: 0.18 }),
  ];
};

const dunes = middle("dunes", dune(57, 760, 60, 3), dune(58, 850, 34, 4));

const mesa = tables(59, 840, 200, 6, 0.12);

const buttes = middle(
  "buttes",
  sheet(mesa, BOTTOM, LIGHT, { step: 18, isSoft: false }),
  points("30,0.1 74,0.09 120,0.08").map(([deep, alpha]) =>
    sheet(x => mesa(x) + deep, BOTTOM, { fill: "#502830", alpha }, { step: 18, isSoft: false, shadow: 0, edge: 0 }),
  ),
  sheet(ridge(60, 872, 16, 5), BOTTOM, FULL),
  shape(
    grown(23, 9, (x, share) => stone(x, 884, 60 + share * 60, 30 + share * 30)),
    "#b4aeac",
  ),
);

// Heaps of slag with rails over them.
const slag = middle(
  "slag",
  points("240,230,150 760,300,190 1260,250,160 1700,290,200").map(([x, wide, high]) =>
    around(x, wide, at =>
      shape(
        way([
          [at - wide, 880],
          [at - wide * 0.3, 880 - high],
          [at + wide * 0.16, 872 - high],
          [at + wide, 880],
        ]),
        { fill: soft("#c4bcbc", "#948c8e"), edge: "#ffffff", thick: 3 },
      ),
    ),
  ),
  sheet(ridge(67, 850, 12, 5), BOTTOM, FULL),
  shape("M0 884H1944M0 900H1944", { edge: "#5a5054", thick: 6 }),
  shape(Array.from({ length: 54 }, (_, i) => `M${i * 36 + 8} 878h10v28h-10Z`).join(""), "#7c7072"),
);

module.exports = { pictures: [fields, pasture, walls, terraces, dunes, buttes, slag] };
