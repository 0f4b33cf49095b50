// What a town's three rows of houses and people stand on, as its people paves it, white, to be tinted, and on `front` what
// joins the houses of the first, in its own colours. Both have the five columns of the targets.
const { box, shape, placed, mix, darker, lighter, down } = require("../svg.js");
const { WIDTH, ridge, along, around, spread, layer, edge } = require("./land.js");
const { ring, way, bush, tuft, reed, leaf } = require("./plants.js");

const TOP = 640,
  BOTTOM = 2250,
  COLUMN = WIDTH / 5;
const n = Math.round;

// --- Streets: where each begins and ends, and how large its stones are ---
const STREETS = [
  { back: 896, front: 1074, size: 0.72 },
  { back: 1316, front: 1502, size: 0.9 },
  { back: 1738, front: BOTTOM + 90, size: 1.15 },
];
// Lanes lead from one to the next one: between which columns.
const LANES = [3, 1];

const JOINT = { edge: "#4a3c2c", thick: 4, alpha: 0.2 };
const rows = ({ back, front, size }, high) => {
  const all = [];
  for (let y = back + 14, step = high * size; y + step < front; y += step, step *= 1.13) all.push([n(y), n(step)]);
  return all;
};

// Closes on itself
const wave = (x, times, from) => Math.sin((x / WIDTH) * 2 * Math.PI * times + from);

// Round stones in patches, where feet have not buried them
const cobbles = street =>
  shape(
    rows(street, 26)
      .flatMap(([y, high], i) => {
        const wide = high * 1.9,
          count = n(WIDTH / wide);
        return Array.from({ length: count }, (_, k) => {
          const x = ((k + (i % 2) / 2) * WIDTH) / count;
          return wave(x, 3, i * 0.7) + wave(x, 8, -i) > 0.1
            ? around(x, wide, at => ring(at, y + high / 2, wide * 0.43, high * 0.38)).join("")
            : "";
        });
      })
      .join(""),
    { fill: "#fff8ec", edge: "#6a5a44", thick: 3, alpha: 0.3 },
  );
// Each wider in front than behind, as what lies on the ground is; here and there they are worn smooth.
const flags = street =>
  shape(
    rows(street, 30)
      .flatMap(([y, high], i) => {
        const count = n(WIDTH / (high * 4.4)),
          wide = WIDTH / count,
          slant = wide * 0.07;
        return Array.from({ length: count }, (_, k) => {
          const x = (k + 0.37 * (i % 3) + 0.1 * Math.sin(k * 7 + i)) * wide;
          if (wave(x, 3, i * 0.7) + wave(x, 7, -i) < -0.2) return "";
          return around(x, wide, at =>
            way([
              [at + slant, y + 3],
              [at + wide - slant, y + 3],
              [at + wide - 5, y + high * 0.7],
              [at + wide - slant, y + high - 2],
              [at + slant, y + high - 2],
              [at + 5, y + high * 0.7],
            ]),
          ).join("");
        });
      })
      .join(""),
    { fill: "#fff8ec", edge: "#6a5a44", thick: 3, alpha: 0.28 },
  );
// They lie across, so that one sees how far off each is.
const planks = street =>
  shape(
    rows(street, 24)
      .map(([y, high], i) => {
        const count = 4 + (i % 2);
        const ends = Array.from({ length: count }, (_, k) => n(((k + 0.3 * (i % 3) + 0.15 * Math.sin(k * 5 + i) + 0.15) * WIDTH) / count) % WIDTH);
        return `M0 ${y}H${WIDTH}` + ends.map(x => `M${x} ${y}v${high}M${x - 14} ${n(y + high / 2)}h3M${x + 12} ${n(y + high / 2)}h3`).join("");
      })
      .join(""),
    { ...JOINT, alpha: 0.32, ends: true },
  );
const trodden = street => [
  shape(
    spread(93 + street.back, 26)
      .flatMap(([x, share]) =>
        around(x, 30, at =>
          ring(
            at,
            street.back + 20 + share * (Math.min(street.front, 2200) - street.back - 40),
            16 * street.size + share * 12,
            5,
          ),
        ),
      )
      .join(""),
    { fill: "#4a3c2c", alpha: 0.13 },
  ),
  shape(
    [0.3, 0.62]
      .map(share => along(x => street.back + share * Math.min(190, street.front - street.back) + 7 * Math.sin((x / WIDTH) * Math.PI * 4)))
      .join(""),
    { edge: "#4a3c2c", thick: 9 * street.size, alpha: 0.12 },
  ),
];
const kinds = { cobbles, planks, trodden, flags };
const pavings = {
  human: "cobbles",
  undead: "cobbles",
  goblin: "cobbles",
  boat: "planks",
  orc: "trodden",
  troll: "trodden",
  tauren: "trodden",
  desert: "trodden",
  tea: "flags",
  dwarf: "flags",
  snow: "flags",
  copper: "flags",
  elf: "flags",
  wild_paving: "flags",
};

const STONES = down("#ffffff", ["#f4eee4", 40], "#d8cebc");
function street(kind, at) {
  const isSoft = kind === "trodden",
    back = ridge(92 + at.back, at.back, isSoft ? 9 : 2, 5),
    front = x => at.front + (isSoft ? 9 * Math.sin((x / WIDTH) * Math.PI * 6) : 0);
  const way = `${along(front)}V${at.back + 8}H-60Z`,
    isLast = at.front > BOTTOM;
  return [
    isLast ? "" : placed(0, 12, shape(way, { fill: "#2a2018", alpha: 0.22 })),
    shape(way, STONES),
    shape(`${along(back)}V${at.front - 20}H-60Z`, STONES),
    shape(along(back), { edge: "#6a5a48", thick: 4, alpha: 0.35 }),
    kinds[kind](at),
    isLast
      ? ""
      : isSoft
        ? shape(along(front), { edge: "#6a5a48", thick: 4, alpha: 0.3 })
        : [
            // The kerb
            shape(`M0 ${at.front}H${WIDTH}`, { edge: "#6a5a48", thick: 16, alpha: 0.55 }),
            shape(`M0 ${at.front - 2}H${WIDTH}`, { edge: "#fffaf0", thick: 9, dash: `${n(52 * at.size)} 4` }),
          ],
  ];
}
function lane(kind, i) {
  const x = LANES[i] * COLUMN,
    top = STREETS[i].front - 8,
    end = STREETS[i + 1].back + 10,
    half = 58 + 14 * i;
  const steps = Array.from({ length: 6 }, (_, k) => top + 14 + ((end - top) * k) / 6);
  const wide = y => half + ((y - top) / (end - top)) * 22;
  return [
    kind === "trodden"
      ? shape(
          `M${x - half - 50} ${top - 4}Q${x - half + 10} ${top + 20} ${x - half + 6} ${(top + end) / 2}Q${x - half} ${end - 30} ${x - half - 70} ${end + 6}` +
            `H${x + half + 70}Q${x + half} ${end - 30} ${x + half - 6} ${(top + end) / 2}Q${x + half - 10} ${top + 20} ${x + half + 50} ${top - 4}Z`,
          { fill: STONES, edge: "#6a5a48", thick: 4 },
        )
      : shape(`M${x - half} ${top}H${x + half}L${x + half + 22} ${end}H${x - half - 22}Z`, {
          fill: STONES,
          edge: "#6a5a48",
          thick: 4,
        }),
    kind === "trodden"
      ? ""
      : steps.map(y => [
          box(x - wide(y), y, 2 * wide(y), 9, 0, { fill: "#4a3c2c", alpha: 0.2 }),
          box(x - wide(y), y - 4, 2 * wide(y), 5, 0, { fill: "#ffffff", alpha: 0.8 }),
        ]),
  ];
}
const streets = Object.keys(kinds).map(kind =>
  layer(`street/${kind}`, 880, BOTTOM, [LANES.map((_, i) => lane(kind, i)), STREETS.map(at => street(kind, at))]),
);

// --- What joins neighbours: a run from x to x, so high, on y = 0 ---
const look = (colour, thick = 3) => ({
  fill: down(lighter(colour, 0.16), darker(colour, 0.2)),
  edge: darker(colour, 0.45),
  thick,
});
const posts = (from, to, step) => {
  const count = Math.max(1, n((to - from) / step));
  return Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count);
};
const bars = (xs, wide, high, foot = 0) => xs.map(x => `M${n(x - wide / 2)} ${foot}v${-high}h${wide}v${high}Z`).join("");

const walled =
  (colour, cap = lighter(colour, 0.3), snow) =>
  (from, to, high) => {
    const courses = Math.round(high / 30),
      step = high / courses;
    const seams = Array.from({ length: courses }, (_, i) => {
      const y = n(-step * i);
      return (
        (i ? `M${from} ${y}H${to}` : "") +
        posts(from, to, 62)
          .slice(0, -1)
          .map(x => `M${n(x + 14 + 31 * (i % 2))} ${y}v${n(-step)}`)
          .join("")
      );
    });
    return [
      box(from, -high, to - from, high, 0, look(colour)),
      shape(seams.join(""), { edge: darker(colour, 0.4), thick: 3, alpha: 0.35 }),
      shape(bars(posts(from, to, COLUMN / 2), 38, high + 14), look(colour)),
      box(from, -high - 14, to - from, 18, 3, look(cap)),
      shape(
        posts(from, to, COLUMN / 2)
          .map(x => `M${n(x - 27)} ${-high - 12}v-18h54v18Z`)
          .join(""),
        look(cap),
      ),
      snow
        ? shape(
            `M${from} ${-high - 6}V${-high - 22}` +
              posts(from, to, 52)
                .slice(1)
                .map((x, i) => `Q${n(x - 26)} ${-high - (i % 2 ? 40 : 30)} ${n(x)} ${-high - 22}`)
                .join("") +
              `V${-high - 6}Z`,
            { fill: snow, edge: "#9ab0c8", thick: 3 },
          )
        : "",
    ];
  };
// Whitewashed under a cap of tiles, with openings that one looks through
const tiled = (from, to, high) => [
  box(from, -high, to - from, high, 0, look("#f0ece0")),
  box(from, -22, to - from, 22, 0, look("#a8a498")),
  shape(
    posts(from, to, COLUMN / 2)
      .slice(0, -1)
      .map(x => ring(x + COLUMN / 4, -high * 0.54, high * 0.22))
      .join(""),
    { fill: "#7c9a78", edge: "#6a6a60", thick: 6 },
  ),
  shape(
    posts(from, to, COLUMN / 2)
      .slice(0, -1)
      .map(x => {
        const r = high * 0.22,
          at = n(x + COLUMN / 4),
          y = n(-high * 0.54);
        return `M${at} ${n(y - r)}v${n(2 * r)}M${n(at - r)} ${y}h${n(2 * r)}`;
      })
      .join(""),
    { edge: "#6a6a60", thick: 4 },
  ),
  shape(`M${from} ${-high + 10}L${from} ${-high - 12}L${from + 10} ${-high - 30}H${to - 10}L${to} ${-high - 12}V${-high + 10}Z`, look("#5c6a6c")),
  shape(
    posts(from, to, 22)
      .map(x => `M${n(x)} ${-high - 28}V${-high + 8}`)
      .join(""),
    { edge: "#38464a", thick: 5, alpha: 0.5 },
  ),
  box(from, -high - 38, to - from, 12, 4, look("#4a585c")),
];
const fenced =
  (colour, { wide = 30, step = 38, pointed = 16, rail = darker(colour, 0.2), uneven = 0 } = {}) =>
  (from, to, high) => {
    const pales = posts(from, to, step)
      .map((x, i) => {
        const up = high - uneven * (0.5 + 0.5 * Math.sin(i * 2.3));
        return `M${n(x - wide / 2)} 0V${n(-up)}L${n(x)} ${n(-up - pointed)}L${n(x + wide / 2)} ${n(-up)}V0Z`;
      })
      .join("");
    return [
      [0.26, 0.72].map(share => box(from, n(-high * share) - 7, to - from, 14, 0, look(rail))),
      shape(pales, look(colour)),
    ];
  };
const tied =
  (colour, options) =>
  (from, to, high) => [
    fenced(colour, options)(from, to, high),
    [0.34, 0.74].map(share =>
      shape(`M${from} ${n(-high * share)}H${to}`, { edge: "#e0c898", thick: 8, dash: "16 12" }),
    ),
  ];
const woven = (from, to, high) => [
  box(from, -high + 12, to - from, high - 12, 0, look("#c8a468")),
  shape(
    [0, 1, 2, 3, 4]
      .map(i => {
        const y = n(-high + 22 + ((high - 24) * i) / 4.4);
        return `M${from} ${y}` + posts(from, to, 48).slice(1).map((_, k) => `q${n(24)} ${(i + k) % 2 ? 12 : -12} 48 0`).join("");
      })
      .join(""),
    { edge: "#8a6a3c", thick: 5, alpha: 0.7 },
  ),
  shape(bars(posts(from, to, 97), 16, high + 16), look("#a8844c")),
];
const railed = (from, to, high) => [
  shape(
    posts(from, to, 34)
      .map((x, i) => (i % 11 === 4 ? `M${n(x)} 0l14 ${n(-high * 0.6)}` : `M${n(x)} 0V${n(-high)}m-7 14l7 -24l7 24`))
      .join(""),
    { edge: "#4a4450", thick: 7, ends: true },
  ),
  shape(`M${from} ${n(-high * 0.78)}H${to}M${from} ${-34}H${to}`, { edge: "#4a4450", thick: 7 }),
  box(from, -30, to - from, 30, 0, look("#8a8690")),
  shape(bars(posts(from, to, COLUMN / 2), 40, high + 4), look("#8a8690")),
  shape(
    posts(from, to, COLUMN / 2)
      .map(x => `M${n(x - 28)} ${-high}L${n(x)} ${-high - 26}L${n(x + 28)} ${-high}Z`)
      .join(""),
    look("#74707c"),
  ),
];
const arched = (from, to, high) => {
  const [spring, crown, top] = [0.5, 0.8, 0.94].map(share => n(-high * share));
  const arches = posts(from, to, 49)
    .slice(0, -1)
    .map(x => {
      const left = n(x + 5), right = n(x + 44);
      return `M${left} -16V${spring}Q${left} ${crown} ${n(x + 24.5)} ${top}Q${right} ${crown} ${right} ${spring}V-16`;
    })
    .join("");
  return [
    box(from, -18, to - from, 18, 0, look("#c4d2cc")),
    shape(arches, { edge: "#8aa09c", thick: 13 }),
    shape(arches, { edge: "#e8f0ea", thick: 8 }),
    box(from, -high - 6, to - from, 16, 5, look("#e0eae4")),
  ];
};
const sheets = (from, to, high) => [
  posts(from, to, 97)
    .slice(0, -1)
    .map((x, i) => {
      const tone = ["#b8a488", "#7a9a94", "#c08a54", "#a89cb0", "#9aa070"][(i * 3) % 5],
        up = high - [0, 18, 6, 26][i % 4];
      return [
        box(n(x), -up, 98, up, 2, look(tone)),
        shape([20, 40, 60, 80].map(dx => `M${n(x + dx)} ${-up + 6}V-6`).join(""), { edge: darker(tone, 0.4), thick: 4, alpha: 0.4 }),
      ];
    }),
  box(from, n(-high * 0.5), to - from, 14, 6, look("#b8743c")),
];
const crenelled = (from, to, high) => [
  shape(
    `M${from} 0V${-high}` +
      posts(from, to, 97)
        .slice(0, -1)
        .map(() => `h49v-20h48v20`)
        .join("") +
      `V0Z`,
    look("#e4c494"),
  ),
  shape(
    posts(from, to, 97)
      .map(x => `M${n(x)} ${n(-high * 0.62)}l14 -16l14 16l-14 16Z`)
      .join(""),
    { fill: "#4f9a9a", alpha: 0.7 },
  ),
  box(from, -18, to - from, 18, 0, { fill: "#a87c4c", alpha: 0.35 }),
];

// --- What joins the houses of the first street, by the people that builds there, and the plants at the screen's corners ---
const bushes = (x, y, high) => bush(x, y, high * 1.9);
const fan =
  (...turns) =>
  (x, y, high) =>
    turns.map(turn => leaf(x, y, high, high * 0.13, turn)).join("");
const fronds = fan(-70, -40, -10, 20, 50, 78),
  spikes = fan(-60, -30, 0, 30, 60);
const sets = {
  human: [walled("#b0a698"), "#7c9c54", bushes],
  boat: [fenced("#a8a08c", { wide: 40, step: 42, pointed: 0, uneven: 26 }), "#98a070", reed],
  tea: [tiled, "#6c9c5c", bushes],
  dwarf: [walled("#948c88", "#b48a58"), "#6c8c74", bushes],
  snow: [walled("#98a0ac", "#b8c0cc", "#f6faff"), "#7c9ca0", bushes],
  copper: [walled("#a89878", "#c88a4c"), "#8c9c6c", bushes],
  elf: [arched, "#6c9c94", bushes],
  orc: [tied("#a87850", { wide: 36, step: 39, pointed: 34, uneven: 30 }), "#a08858", tuft],
  troll: [woven, "#7ca054", fronds],
  undead: [railed, "#746c74", tuft],
  tauren: [tied("#b89468", { wide: 18, step: 64, pointed: 20, uneven: 20 }), "#98a860", tuft],
  goblin: [sheets, "#8ca060", bushes],
  desert: [crenelled, "#88a468", spikes],
};
const FOOT = STREETS[0].back + 8;
const fronts = Object.entries(sets).map(([people, [run]]) =>
  layer(
    `front/${people}`,
    TOP,
    FOOT + 14,
    placed(0, FOOT, [box(0, -8, WIDTH, 22, 0, { fill: "#1a1008", alpha: 0.22 }), run(0, WIDTH, 104)]),
  ),
);
const edges = Object.entries(sets).map(([people, [, colour, plant]]) =>
  edge(people, plant, 44, mix(colour, "#283024", 0.7)),
);

module.exports = { pictures: [...streets, ...fronts, ...edges], pavings };
