// Landmarks: what grew there, or died there.
const { disc, oval, shape, line, placed, down } = require("../../svg.js");
const { points, way, ring } = require("../plants.js");
const { WOOD, solid, massed, poly, bar, lines, glow } = require("../build.js");

// One side of a pair of ribs; those behind are lower and darker.
const bones = ["#cfc2a6", "#d8ccb0", "#e0d4ba", "#e8dec6", "#f2e9d4", "#fbf4e4"];
function rib(side, i) {
  const top = -476 + i * 18;
  const curve = (x1, y1, x2, y2, x, y) => `C${side * x1} ${y1} ${side * x2} ${y2} ${side * x} ${y}`;
  const outside = curve(300 - i * 20, -260 - i * 10, 200 - i * 12, -450 + i * 12, 16, top);
  const inside = curve(170 - i * 12, -420 + i * 12, 250 - i * 20, -250 - i * 8, 256 - i * 14, -i * 8);
  return shape(`M${side * (290 - i * 14)} ${-i * 8}${outside}L${side * 16} ${top + 32}${inside}Z`, solid(bones[i], 4));
}
const ribGate = [
  640,
  520,
  [
    [5, 4, 3, 2, 1, 0].map(i => [-1, 1].map(side => rib(side, i))),
    [0, 1, 2].map(i => disc(0, -470 + i * 20, 34 - i * 4, solid("#f2e9d4"))),
    placed(-30, -38, [
      bar(-60, -50, 110, 34, WOOD),
      shape("M-60 -50Q-56 -100 -4 -102Q46 -100 50 -50Z", solid("#d0604a")),
      [-34, 26].map(x => disc(x, -12, 16, { edge: "#4a2f1c", thick: 7 })),
    ]),
  ],
];

const green = solid("#5f8a50", 5);

const hedgeStag = [
  520,
  580,
  [
    shape(
      "M-150 0V-130Q-180 -260 -110 -280H60L96 -380Q100 -440 150 -440Q200 -436 214 -390L196 -366L160 -356" +
        "L150 -250Q150 -200 130 -160V0H92V-130H-70V-130L-112 0Z",
      green,
    ),
    shape("M130 -436Q90 -480 100 -550M110 -490Q70 -500 56 -536M170 -440Q196 -490 180 -556M186 -500Q220 -510 232 -548", {
      edge: "#33502c",
      thick: 26,
      ends: true,
    }),
    shape("M130 -436Q90 -480 100 -550M110 -490Q70 -500 56 -536M170 -440Q196 -490 180 -556M186 -500Q220 -510 232 -548", {
      edge: "#6f9a5c",
      thick: 15,
      ends: true,
    }),
    disc(172, -398, 8, "#22301c"),
    shape("M74 -546h56q-4 26 -28 26t-28 -26Z", solid("#a8784a")),
    points("88,-556 112,-558").map(([x, y]) => [
      disc(x, y, 13, solid("#e8b450", 3)),
      poly(
        [
          [x + 10, y - 2],
          [x + 24, y + 3],
          [x + 10, y + 7],
        ],
        "#d0603a",
        2,
      ),
    ]),
    shape(
      points("-100,-220 -30,-230 40,-220 -80,-160 0,-170 70,-160 110,-290 130,-340")
        .map(([x, y]) => ring(x, y, 15, 9))
        .join(""),
      { fill: "#9ac07c", alpha: 0.7 },
    ),
  ],
];

const prints = points(
  "-190,-24 -160,-52 -128,-74 -96,-98 -62,-116 -30,-134 4,-146 40,-138 70,-120 100,-98 128,-74 158,-50 186,-22",
);

const footprints = [
  640,
  300,
  [
    shape("M-310 0Q-250 -190 0 -216Q250 -190 310 0Z", solid("#e6eefa", 4)),
    oval(0, -104, 230, 80, { fill: down("#a8d4ec", "#dff2fc"), edge: "#ffffff", thick: 8 }),
    lines(["M-120 -120l60 20l30 -14M40 -70l70 -10"], "#ffffff", 5, 0.8),
    shape(prints.map(([x, y], i) => ring(x, y + (i % 2 ? 7 : -7), 13, 8)).join(""), "#3f5c86"),
    shape(ring(6, -156, 15, 9) + ring(-20, -160, 13, 8) + ring(28, -160, 13, 8), "#3f5c86"),
  ],
];

const waxHill = [
  600,
  520,
  [
    glow(0, -260, 240, "#ffc860", 0.5),
    shape(
      "M-290 0C-250 -60 -240 -170 -190 -170C-170 -260 -130 -300 -110 -300C-90 -400 -50 -450 0 -450" +
        "C60 -450 90 -400 110 -310C150 -300 170 -240 190 -180C240 -170 250 -60 290 0Z",
      solid("#f3e0b0", 6),
    ),
    lines(
      ["M-110 -296q-10 70 12 120M60 -420q20 90 0 150M190 -176q-8 50 14 90M-190 -166q14 60 -6 100M-10 -300q14 80 0 130"],
      "#d0b070",
      13,
      0.8,
    ),
    points(
      "0,-450 -110,-300 110,-310 -190,-170 190,-180 -50,-380 60,-390 -60,-250 50,-240 -130,-150 130,-140 " +
        "0,-150 -230,-70 230,-70 -70,-70 80,-70",
    ).map(([x, y], i) => [
      line(x, y + 4, x, y - 14, "#4a3420", 5),
      i % 3 === 2
        ? ""
        : shape(`M${x} ${y - 48}q15 20 0 36q-15 -16 0 -36Z`, { fill: "#ffb636", edge: "#e0701c", thick: 2 }),
    ]),
  ],
];

const rootWall = [
  660,
  580,
  [
    shape("M290 0V-150Q170 -180 90 -140V0Z", solid("#7a6248", 6)),
    lines(["M130 -110H290M120 -60H290"], "#4a3826", 6, 0.6),
    lines(
      points("-190,-500 -60,-530 80,-500 180,-400 -270,-380 -290,-210 -250,-70 210,-250").map(
        ([x, y]) => `M10 -210Q${Math.round(x * 0.3)} ${Math.round(y * 0.8)} ${x} ${y}`,
      ),
      "#3a2a1c",
      44,
    ),
    lines(
      points("-190,-500 -60,-530 80,-500 180,-400 -270,-380 -290,-210 -250,-70 210,-250").map(
        ([x, y]) => `M10 -210Q${Math.round(x * 0.3)} ${Math.round(y * 0.8)} ${x} ${y}`,
      ),
      "#96785a",
      30,
    ),
    disc(0, -230, 150, solid("#8a6c4e", 6)),
    shape(way(points("-100,-190 -80,-290 0,-330 90,-290 100,-190 30,-140 -60,-146")), solid("#a8a8a8", 6)),
    lines(
      ["M-150 -210Q-80 -160 -40 -220M150 -220Q80 -150 50 -210M-40 -360Q-20 -300 -50 -270M50 -350Q20 -300 50 -280"],
      "#3a2a1c",
      26,
    ),
    lines(
      ["M-150 -210Q-80 -160 -40 -220M150 -220Q80 -150 50 -210M-40 -360Q-20 -300 -50 -270M50 -350Q20 -300 50 -280"],
      "#96785a",
      16,
    ),
  ],
];

const boundaryTree = [
  560,
  600,
  [
    shape("M-46 0Q-24 -120 -34 -260H34Q24 -120 46 0Z", solid("#7a5a40", 5)),
    [
      ["#f6a8c4", -96, -300, -90, -420],
      ["#8ac068", -120, -440, -10, -500],
      ["#f0b040", 120, -440, 30, -420],
      ["#f2f8ff", 96, -300, 60, -330],
    ].map(([tone, x, y, x2, y2]) => massed(ring(x, y, 104, 92) + ring(x2, y2, 80, 72), tone)),
    points("-150,-320 -100,-290 -170,-270").map(([x, y]) => disc(x, y, 9, "#fff4f8")),
    points("110,-460 150,-430 60,-430").map(([x, y]) => disc(x, y, 11, solid("#d8483a", 2))),
  ],
];

module.exports = {
  卧骨旱地: ribGate,
  旧猎苑: hedgeStag,
  留痕雪原: footprints,
  无天洞: waxHill,
  倒树长岭: rootWall,
  分季林: boundaryTree,
};
