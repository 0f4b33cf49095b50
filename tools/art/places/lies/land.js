// How the land itself lies between the rows: white, to be tinted.
const { shape, placed, darker, down } = require("../../svg.js");
const { WIDTH, chance, ridge, tables, along, around, sheet, mass } = require("../land.js");
const { ring, way, stone, sprout, tuft, mushroom } = require("../plants.js");
const { glow } = require("../build.js");
const { GATE, HIGH, band, between, strewn, sown } = require("./common.js");

const n = Math.round;
const EDGE = "#3c302a";
const ROCK = { fill: down("#d8ccbc", "#94867c"), edge: EDGE, thick: 4 };

// Rows of rock, one above the other: one high step, or two low ones
const step = (seed, rim, foot) => {
  const floor = ridge(320 + seed, foot, 12, 7),
    next = chance(330 + seed);
  const cracks = Array.from({ length: 34 }, (_, k) => {
    const x = ((k + next() * 0.8) * WIDTH) / 34,
      from = rim(x) + 14 + next() * 40;
    return `M${n(x)} ${n(from)}l${n(next() * 16 - 8)} ${n((floor(x) - from) * (0.3 + next() * 0.5))}`;
  }).join("");
  return [
    shape(between(rim, floor, 27, false), { fill: down("#e8dccc", ["#b8a898", 55], "#83766e"), edge: EDGE, thick: 6 }),
    [0.3, 0.62].map(share =>
      shape(
        between(
          x => rim(x) + (floor(x) - rim(x)) * share + 5 * Math.sin(x / 61.9),
          x => rim(x) + (floor(x) - rim(x)) * (share + 0.13) + 6 * Math.sin(x / 44.2 + 2),
          27,
          false,
        ),
        { fill: "#4a3a32", alpha: 0.16 },
      ),
    ),
    shape(cracks, { edge: EDGE, thick: 5, alpha: 0.4, ends: true }),
    placed(0, 7, shape(along(rim, 27, false), { edge: "#fff8ec", thick: 9, alpha: 0.85 })),
    sown(340 + seed, 20, 90, (x, share) => stone(x, floor(x) + 12, 44 + share * 56, 22 + share * 34), ROCK),
  ];
};
const cliff = form => 
  form === 1
    ? step(1, tables(311, 136, 34, 5), 314)
    : [step(2, tables(312, 104, 34, 5), 190), step(3, tables(313, 268, 34, 5), 352)];

const ropeBridge = (from, to) => {
  const high = to - from;
  const planks = Array.from({ length: 13 }, (_, i) => {
    const share = i / 12, half = 52 + 30 * share, y = from + high * share + 16 * Math.sin(share * Math.PI);
    return `M${n(GATE - half)} ${n(y)}h${n(2 * half)}`;
  }).join("");
  const ropes = [-1, 1].map(side => `M${GATE + side * 56} ${n(from - 46)}Q${GATE + side * 64} ${n(from + high / 2 - 8)} ${GATE + side * 86} ${n(to - 52)}`).join("");
  const posts = [-1, 1].map(side => `M${GATE + side * 56} ${n(from + 6)}v-60M${GATE + side * 86} ${n(to + 8)}v-70`).join("");
  return [
    shape(planks, { edge: EDGE, thick: 20, ends: true }),
    shape(planks, { edge: "#d8b88c", thick: 12, ends: true }),
    shape(posts, { edge: EDGE, thick: 18, ends: true }),
    shape(posts, { edge: "#c8a070", thick: 10, ends: true }),
    shape(ropes, { edge: EDGE, thick: 10 }),
    shape(ropes, { edge: "#e8d4a8", thick: 4 }),
  ];
};

// One looks down between two walls, and a bridge of rope leads across.
const gorge = form => {
  const far = ridge(440 + form, 112, 34, form === 1 ? 7 : 5, 0.5),
    near = ridge(442 + form, 334, 30, form === 1 ? 5 : 8, 0.5),
    DARK = "#1c1826";
  return [
    shape(between(far, near, 27, false), { fill: DARK, edge: EDGE, thick: 7 }),
    step(3 + form, far, 270),
    shape(between(x => far(x) + 50, near, 27, false), down([DARK, 0, 0], [DARK, 52, 0.86], [DARK, 100])),
    [0, 1].map(row =>
      sown(446 + form + row, 9, 220, (x, share) => ring(x, 272 + row * 24, 150 + share * 90, 15 + share * 8), { fill: "#a8b4cc", alpha: 0.22 }),
    ),
    placed(0, 4, shape(along(near, 27, false), { edge: EDGE, thick: 22 })),
    placed(0, 9, shape(along(near, 27, false), { edge: "#fff8ec", thick: 13 })),
    sown(448 + form, 16, 90, (x, share) => stone(x, near(x) + 32, 36 + share * 50, 20 + share * 24), ROCK, 120),
    ropeBridge(far(GATE) - 10, near(GATE) + 16),
  ];
};

// Where the land floats, there is nothing between its parts but air, in its own colours.
const air = form => {
  const far = ridge(490 + form, 104, 22, 6),
    near = ridge(492 + form, 322, 26, form === 1 ? 5 : 7);
  const puffs = (seed, rim, size) =>
    mass(
      strewn(seed, 26, 120, (x, share) => ring(x, rim(x) + share * 10, (52 + share * 40) * size, (20 + share * 18) * size)).join(""),
      { fill: down("#ffffff", "#e4e0f0"), edge: "#a8a0c0", thick: 4 },
    );
  const island = (x, y, size) =>
    placed(x, y, [
      shape("M-90 0Q-70 40 -30 52Q-10 96 10 60Q60 50 92 0Z", { fill: down("#c0a8a0", "#7c6c80"), edge: "#4c4458", thick: 5 }),
      shape("M-96 2Q-90 -18 -40 -20Q30 -28 96 2Q0 22 -96 2Z", { fill: down("#d0e8b0", "#98b880"), edge: "#4c5c48", thick: 5 }),
      shape(tuft(-30, -8, 40) + tuft(34, -6, 52), { fill: "#88a870", edge: "#4c5c48", thick: 3 }),
    ], size);
  return [
    shape(between(far, near), down("#8cb4dc", ["#b4d0ec", 60], "#e4e8f8")),
    sown(494 + form, 14, 200, (x, share, i) => ring(x, 150 + ((i * 0.618) % 1) * 130, 80 + share * 70, 9 + share * 6), { fill: "#ffffff", alpha: 0.55 }),
    (form === 1 ? [0.98, 2.02, 4.1] : [0.5, 1.96, 4.4]).map((column, i) => island((column * WIDTH) / 5, 186 + ((i * 37) % 60), 0.9 - 0.16 * (i % 2))),
    puffs(496 + form, far, 0.8),
    puffs(498 + form, near, 1),
    ropeBridge(far(GATE) - 14, near(GATE) + 22),
  ];
};

// What fades into the ground below it
const fading = (from, to) => down(from, [from, 24], [to, 62, 0.7], [to, 100, 0]);

// Hillsides that rise slowly and fall fast
const hill = form => {
  const rough = ridge(350 + form, 0, 7, 9),
    from = form === 1 ? 0.1 : 0.62;
  const crest = (x, y = 262, high = form === 1 ? 168 : 130) => {
    const place = (((x * form) / WIDTH + from) % 1 + 1) % 1,
      share = place < 0.72 ? place / 0.72 : (1 - place) / 0.28;
    return y - high * share * share * (3 - 2 * share) + rough(x);
  };
  return [
    sheet(crest, HIGH, fading("#ffffff", "#b4bc9c"), { shadow: 0.2, edge: 0.85, thick: 7 }),
    // Where cattle have walked along it
    [0.2, 0.42, 0.66].map(share =>
      shape(along(x => crest(x) + 30 + share * (400 - crest(x))), { edge: "#3c4830", thick: 5, alpha: 0.14 }),
    ),
    sown(360 + form, 30, 40, (x, share) => sprout(x, crest(x) + 20 + share * 110, 26 + share * 14), { fill: "#3c4830", alpha: 0.26 }),
    sown(362 + form, 7, 60, (x, share) => stone(x, crest(x) + 50 + share * 100, 40 + share * 30, 22 + share * 20), { ...ROCK, alpha: 0.9 }, 90),
  ];
};

// The wind has made them, and goes on at it.
const dunes = form =>
  [0, 1, 2].map(k => {
    const count = 2 + ((k + form) % 2),
      high = 62 + 14 * ((k * form) % 3),
      foot = 150 + k * 92;
    const place = x => (((x / WIDTH) * count + k * 0.37 + form * 0.21) % 1 + 1) % 1;
    const crest = x => {
      const at = place(x),
        share = at < 0.66 ? at / 0.66 : (1 - at) / 0.34;
      return foot - high * share ** 1.5;
    };
    const shades = Array.from({ length: count + 1 }, (_, i) => {
      const top = ((i + 0.66 - ((k * 0.37 + form * 0.21) % 1)) * WIDTH) / count,
        wide = WIDTH / count;
      return `M${n(top)} ${n(foot - high)}C${n(top + wide * 0.08)} ${n(foot - high * 0.5)} ${n(top - wide * 0.1)} ${n(foot - high * 0.1)} ${n(top - wide * 0.02)} ${n(foot + 34)}L${n(top + wide * 0.33)} ${n(foot + 4)}Q${n(top + wide * 0.14)} ${n(foot - high * 0.62)} ${n(top)} ${n(foot - high)}Z`;
    }).join("");
    return [
      sheet(crest, Math.min(HIGH, foot + 130), fading("#ffffff", "#dcd0b8"), { step: 27, shadow: 0.12, edge: 0.9, thick: 5 }),
      shape(shades, { fill: "#7c6448", alpha: 0.22 }),
      [0, 1, 2].map(i => shape(along(x => foot + 30 + i * 17 + 5 * Math.sin((x / WIDTH) * Math.PI * 26 + i)), { edge: "#7c6448", thick: 4, alpha: 0.2 })),
    ];
  });

// Snow keeps what has gone by: boots, paws, a sledge.
const tracks = form => {
  const lineOf = (from, to, wind, seed) => x => from + ((to - from) * x) / WIDTH + wind * Math.sin((x / WIDTH) * Math.PI * 2 * (1 + (seed % 2)) + seed);
  const boots = (line, count) =>
    Array.from({ length: count + 1 }, (_, i) => {
      const x = (i * WIDTH) / count, y = line(x) + (i % 2 ? 13 : -13);
      return ring(x, y, 17, 8) + ring(x - 27, y + 1, 9, 6);
    }).join("");
  const paws = (line, count) =>
    Array.from({ length: count }, (_, i) => {
      const x = ((i + 0.4) * WIDTH) / count, y = line(x) + (i % 2 ? 9 : -9);
      return ring(x, y, 11, 6) + [-7, 0, 7].map((dy, k) => ring(x + 15 + (k % 2) * 3, y + dy, 4.5, 3)).join("");
    }).join("");
  const first = lineOf(170, 170, 34, form),
    second = lineOf(290, 290, -30, form + 1),
    look = { fill: "#5c7088", edge: "#ffffff", thick: 4, alpha: 0.62 };
  return [
    sheet(ridge(500 + form, 120, 20, 4), HIGH, fading("#ffffff", "#dce4ec"), { shadow: 0.1, edge: 0.9, thick: 6 }),
    form === 1
      ? [0, 26].map(dy => shape(along(x => second(x) + dy), { edge: "#5c7088", thick: 8, alpha: 0.5 }))
      : shape(paws(second, 32), look),
    shape(boots(first, form === 1 ? 28 : 24), look),
    sown(502 + form, 8, 120, (x, share) => ring(x, 240 + share * 130, 70 + share * 50, 13), { fill: "#ffffff", alpha: 0.7 }, 90),
  ];
};

// Fire under the ground, in its own colours
const cracks = form => {
  const next = chance(450 + form);
  const veins = [0, 1, 2].flatMap(row =>
    Array.from({ length: 5 }, (_, i) => {
      let x = ((i + 0.2 + next() * 0.4) * WIDTH) / 5,
        y = 110 + row * 96 + next() * 40;
      const corners = [[x, y]];
      for (let k = 0; k < 6; k++) corners.push([(x += 34 + next() * 34), (y += next() * 60 - 30)]);
      const back = corners
        .slice(1, -1)
        .reverse()
        .map(([cx, cy], k) => [cx + next() * 8, cy + 12 + 9 * Math.sin(k + 1) + row * 3]);
      const [bx, by] = corners[3];
      return way([...corners, ...back]) + way([[bx - 8, by], [bx + 26, by + 44 + next() * 20], [bx + 10, by + 6]]);
    }),
  );
  const all = veins.join(""),
    twice = look => [0, -WIDTH].map(x => placed(x, 0, shape(all, look))); // some reach over the side
  return [
    twice({ edge: "#ff6a2a", thick: 46, alpha: 0.16, ends: true }),
    twice({ edge: "#241a1c", thick: 22, ends: true }),
    twice({ fill: down("#ffe07a", "#f4702a"), edge: "#e8501c", thick: 6 }),
    sown(452 + form, 22, 60, (x, share, i) => stone(x, 120 + ((i * 0.618) % 1) * 250, 36 + share * 44, 22 + share * 26), { fill: down("#7c6c6c", "#443a3e"), edge: "#1c1416", thick: 4 }, 90),
    sown(454 + form, 30, 0, (x, share, i) => ring(x, 80 + ((i * 0.382) % 1) * 260, 3 + share * 4), "#ffb04a"),
  ];
};

// Under the earth stones grow, and some of what grows there gives light: in its own colours.
const cave = form => {
  const spike = (x, y, high) => way([[x - high * 0.2, y], [x - high * 0.1, y - high * 0.5], [x, y - high], [x + high * 0.08, y - high * 0.46], [x + high * 0.22, y]]);
  const places = [0.42, 0.97, 1.5, 2.02, 2.46, 3.54, 3.98, 4.5].map((column, i) => [(column * WIDTH) / 5, 150 + ((i * 3 + form * 2) % 4) * 56, i]);
  const tones = ["#7ff0e8", "#b89cff", "#8cc8ff"];
  return [
    places.map(([x, y, i]) => glow(x, y - 20, 150, tones[(i + form) % 3], 0.34)),
    sown(510 + form, 9, 200, (x, share) => ring(x, 140 + share * 190, 120 + share * 50, 16), { fill: "#1c1838", alpha: 0.3 }),
    sown(512 + form, 13, 100, (x, share, i) => {
      const y = 140 + ((i * 0.618) % 1) * 210;
      return spike(x, y, 70 + share * 60) + spike(x + 34, y + 8, 44 + share * 30) + spike(x - 30, y + 6, 36 + share * 20);
    }, { fill: down("#a8a0d0", "#4c4478"), edge: "#241e44", thick: 4 }, 100),
    places.map(([x, y, i]) => {
      const tone = tones[(i + form) % 3];
      return (i + form) % 2
        ? shape([[-34, 62], [0, 104], [36, 50]].map(([dx, high], k) => mushroom(x + dx, y + k * 6, high)).join(""), { fill: down("#f0fffc", tone), edge: "#245060", thick: 4 })
        : shape([[-30, 60, -14], [0, 110, 2], [30, 76, 16]].map(([dx, high, lean]) => way([[x + dx - 15, y], [x + dx - 16 + lean, y - high * 0.8], [x + dx + lean, y - high], [x + dx + 15 + lean, y - high * 0.76], [x + dx + 14, y]])).join(""), { fill: down("#f4f8ff", tone), edge: "#2c3468", thick: 4 });
    }),
  ];
};

// Walls of dry stone hold the ground, and stairs lead from one to the next.
const terrace = form =>
  (form === 1 ? [150, 302] : [116, 216, 324]).map((y, row, { length }) => {
    const rim = ridge(460 + row + form * 5, y, 14, 3),
      high = length === 2 ? 54 : 38;
    const stones = Array.from({ length: 54 }, (_, i) =>
      [0, 1].map(course => {
        const x = ((i + course / 2) * WIDTH) / 54;
        if (Math.abs(x - GATE) < 78) return "";
        return around(x, 24, at => stone(at, rim(x) + (high * (course + 1)) / 2, 40 - ((i * 7 + course) % 5), high / 2 + 3)).join("");
      }).join(""),
    ).join("");
    const top = rim(GATE);
    return [
      shape(between(x => rim(x) - 26, rim), { fill: "#ffffff", alpha: 0.5 }),
      shape(between(rim, x => rim(x) + high), { fill: "#6c6258", edge: EDGE, thick: 4 }),
      shape(stones, { fill: down("#e8e0d0", "#a89c8c"), edge: EDGE, thick: 3 }),
      sown(464 + row, 26, 30, (x, share) => tuft(x, rim(x) + 4, 26 + share * 18), { fill: "#c4d8a0", edge: "#4c5c3c", thick: 2.5 }, 96),
      Array.from({ length: 4 }, (_, i) =>
        shape(`M${n(GATE - 54 - i * 5)} ${n(top + (i * high) / 4)}h${108 + i * 10}v${n(high / 4 + 5)}h${-108 - i * 10}Z`, { fill: i % 2 ? "#d8ccb8" : "#f0e8d8", edge: EDGE, thick: 3 }),
      ),
    ];
  });

// Fields that somebody ploughs, side by side on both sides of the way, whose furrows run where it leads
const CROPS = ["#fff4c0", "#d4e6b4", "#ecd0a8", "#fffae0", "#c8dca8"];
const PLOTS = [
  [[124, 400, 640, 872], [124, 340, 680, 872]],
  [[124, 500, 872], [124, 290, 560, 872]],
];
const field = form => {
  const rim = ridge(380 + form, 84, 10, 4),
    end = ridge(384 + form, 336, 14, 3);
  return [-1, 1].map((side, half) => {
    // So far from the way, between the upper rim and the lower one
    const at = (away, share) => {
      const x = GATE + side * away * (0.9 + 0.2 * share);
      return [x, rim(x) + (end(x) - rim(x)) * share];
    };
    const plot = (from, to, over = 0) => {
      const steps = [0, 1, 2, 3, 4, 5, 6].map(i => from + ((to - from) * i) / 6);
      return way([...steps.map(away => at(away, -over)), ...steps.reverse().map(away => at(away, 1 + over))]);
    };
    const cuts = PLOTS[form - 1][half];
    const parts = [
      shape(plot(cuts[0] - 12, cuts.at(-1) + 12, 0.06), { fill: down("#dccca4", "#b8a47c"), edge: "#6a5c40", thick: 4 }),
      cuts.slice(1).map((to, k) => {
        const from = cuts[k],
          tone = CROPS[(k * 2 + half * 3 + form) % CROPS.length],
          furrows = Array.from({ length: n((to - from) / 30) - 1 }, (_, r) => from + 26 + r * 30),
          isSown = (k + half) % 2,
          grown = furrows.flatMap(away => [0.14, 0.36, 0.6, 0.84, 1].map(share => (isSown ? sprout : tuft)(...at(away + 10, share), 26 + share * 16))).join("");
        return [
          shape(plot(from + 6, to - 6), { fill: down(tone, darker(tone, 0.16)), edge: darker(tone, 0.42), thick: 4 }),
          shape(furrows.map(away => `M${at(away, 0.03).map(n).join(" ")}L${at(away, 0.97).map(n).join(" ")}`).join(""), {
            edge: "#4a4430",
            thick: 9,
            alpha: 0.2,
            ends: true,
          }),
          (k + form) % 3 ? mass(grown, { fill: down(...(isSown ? ["#a8c478", "#6c8c50"] : ["#f8dc84", "#c49c48"])), edge: "#4c5030", thick: 2.5 }) : "",
        ];
      }),
    ];
    return [0, -WIDTH].slice(0, 1 + half).map(x => placed(x, 0, parts));
  });
};

module.exports = {
  pictures: [
    band("cliff", cliff),
    band("gorge", gorge),
    band("air", air),
    band("hill", hill),
    band("dunes", dunes),
    band("tracks", tracks),
    band("cracks", cracks),
    band("cave", cave),
    band("terrace", terrace),
    band("field", field),
  ].flat(),
};
