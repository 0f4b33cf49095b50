// Dragons and what is akin to them. They look to the left, past whoever stands before them.
"use strict";
const { INK, lighter, darker, fade } = require("../lib/colour.js");
const { AXIS, right: shape, rightLine: line, circle, fill, stroke, smooth, placed } = require("../lib/shapes.js");
const { ivory, plain } = require("../lib/face.js");
const { soft } = require("../lib/head.js");

const lines = (texts, colour, width = 8) => texts.map((text) => stroke(line(text), width, colour));
const dim = (colour) =>
  colour
    .split("|")
    .map((each) => darker(each, 0.3))
    .join("|");

// What stands up from a line of points, one between each two: sharp, round or feathered
const tips = {
  spines: [46, 0.4],
  needles: [84, 0.7],
  plumes: [96, 0.9],
};
const comb = (points, kind, colour) =>
  points.slice(1).map(([x, y], i) => {
    const [u, v] = points[i],
      [height, lean] = tips[kind],
      dx = x - u,
      dy = y - v,
      long = Math.hypot(dx, dy);
    const tip = [(u + x) / 2 + (dy / long) * height + dx * lean, (v + y) / 2 - (dx / long) * height + dy * lean];
    const between = ([a, b], [c, d], out) => [(a + c) / 2 + (dy / long) * out, (b + d) / 2 - (dx / long) * out];
    const at = ([a, b], corner = true) => [AXIS + a, b, corner];
    const round = kind === "plumes" ? 14 : 0;
    const sides = round ? [between([u, v], tip, round), between(tip, [x, y], round)] : [];
    return fill(
      smooth([
        at([u - dx * 0.1, v - dy * 0.1]),
        ...sides.slice(0, 1).map((point) => at(point, false)),
        at(tip),
        ...sides.slice(1).map((point) => at(point, false)),
        at([x + dx * 0.1, y + dy * 0.1]),
      ]),
      colour,
    );
  });

// The far one and the near one, each with its rings
const horns = {
  // long, and laid back
  swept: (colour) => [
    [fill(shape("6,118c 40,40 110,-6 214,-30c 160,20 130,70 124,140c"), dim(colour))],
    [
      fill(shape("44,130c 90,58 170,24 272,40c 208,62 158,100 132,166c"), colour),
      ...lines(["86,88 118,116", "124,62 152,90", "168,46 190,68"], "#7a5a3a"),
    ],
  ],
  // a wreath of spikes
  crown: (colour) => [
    comb(
      [
        [-16, 110],
        [42, 92],
        [100, 106],
        [150, 144],
        [176, 200],
        [170, 256],
      ],
      "needles",
      colour,
    ),
    [],
  ],
  // straight as spears
  straight: (colour) => [
    [fill(shape("0,116c 60,30c 130,-60c 110,40c 70,140c"), dim(colour))],
    [
      fill(shape("50,130c 130,56c 256,-20c 196,90c 126,164c"), colour),
      ...lines(["106,92 140,118", "150,50 176,78"], "#7a5a3a"),
    ],
  ],
  // a stag's
  antlers: (colour) => [
    [],
    [
      ["M290 130C300 60 330 10 350 -40M306 60C270 30 262 0 262 -30M322 20C350 10 380 -10 390 -40", 0],
      ["M346 140C390 90 440 60 500 40M396 92C400 40 420 10 440 -20M440 66C480 80 500 90 520 90", 1],
    ].flatMap(([way, near]) => [
      stroke(way, 40),
      stroke(way, 21, near ? colour.split("|")[0] : dim(colour).split("|")[0]),
    ]),
  ],
  short: (colour) => [
    [fill(shape("10,116c 40,70 60,56 96,44c 96,80 90,110 80,140c"), dim(colour))],
    [fill(shape("60,130c 96,90 124,76 166,74c 156,110 142,136 120,160c"), colour)],
  ],
  // rolled up at the cheek
  ram: (colour) => [
    [fill(shape("20,112c 60,40 130,10 190,36c 150,60 120,90 110,140c"), dim(colour))],
    [
      fill(
        shape(
          "52,128c 96,60 190,36 250,90 284,150 262,230 206,250 160,254 140,214 160,186 184,176 204,190 200,206c 222,196 226,160 204,138 170,112 130,130 110,164c",
        ),
        colour,
      ),
      ...lines(["104,86 124,136", "156,62 162,118", "212,72 194,126", "252,112 216,148", "264,176 222,178"], "#4a2c20"),
    ],
  ],
  none: () => [[], []],
};

// What a lady of the house, or an old fighter, has about the eye
const wears = {
  lorgnette: () => [
    stroke("M292 230C340 262 380 300 372 372", 17),
    stroke("M292 230C340 262 380 300 372 372", 7, "#f6d070"),
    fill(circle(-12, 206, 62, 56), "#d8f0ff", { line: 0, o: 0.28 }),
    stroke(circle(-12, 206, 62, 56), 25),
    stroke(circle(-12, 206, 62, 56), 12, "#f6c84a"),
    ...[
      [186, 262],
      [196, 292],
      [200, 324],
    ].map(([x, y], i) => fill(circle(x, y, 15 - i * 2), fade("#ffffff", "#e8c8d0"), { line: 9 })),
  ],
  scar: () => [
    stroke("M196 120C222 180 240 226 300 300M206 168L240 150M228 214L262 196M256 262L288 240", 24),
    stroke("M196 120C222 180 240 226 300 300M206 168L240 150M228 214L262 196M256 262L288 240", 10, "#f0a080"),
  ],
};

const wings = (colour) => [
  fill(
    shape(
      "60,330c 20,180 20,20 90,-150c 130,-90 190,-60 270,-70c 260,-10 290,50 350,80c 310,120 310,190 350,240c 290,250 250,290 240,360c",
    ),
    soft(colour),
  ),
  ...lines(["90,260 70,60 92,-124", "130,270 180,90 262,-60", "170,290 250,170 340,84"], INK, 11),
];

// Heads: what is open shows a tongue.
const skulls = {
  great: {
    head: "-236,296c -262,262 -252,222 -214,210 -190,186c -170,204 -130,200 -104,176 -70,132 -20,104 40,104 100,116 140,156 150,214 128,270 74,316c 20,284 -30,280 -76,294 -120,286 -160,298 -200,288",
    teeth: [
      [-220, 38],
      [-180, 30],
      [-138, 28],
      [-98, 26],
      [-56, 20],
    ],
    gum: 288,
    jaw: "110,250c 110,330 50,390 -30,404 -120,410 -196,392 -226,356c -150,350 -60,340 0,300",
    open: [
      "70,270c 40,344 -70,366 -204,360c -180,290 -70,270",
      "36,318c -30,324 -90,322 -150,342c -100,356 -20,356 36,318",
    ],
    fangs: [-184, -144, -106],
    shine: "-236,276 -190,264 -110,266 -30,256 20,240 -30,242 -110,246 -200,246",
    nostril: "-226,238 -210,226 -194,232 -200,246 -216,250",
    eye: "-76,232c -50,186 0,172 44,186c 20,224 -26,240",
    pupil: [-18, 208, 6, 20],
    brow: "-116,226c -80,156 0,130 100,138c 68,160 60,176 62,188c 10,170 -40,186 -74,236c",
  },
  // shut, with fangs outside
  shut: {
    head: "-226,316c -258,280 -250,228 -206,214 -180,210 -120,200 -92,176 -60,132 -20,104 40,104 100,116 140,156 150,214 140,290 90,346c 20,330 -40,322 -100,328 -160,330",
    teeth: [
      [-196, 44],
      [-130, 30],
      [-66, 34],
    ],
    gum: 320,
    jaw: "110,250c 120,340 60,392 -30,398 -110,398 -170,384 -204,344c -220,300c -100,290 0,300",
    shine: "-230,290 -190,280 -110,282 -30,272 20,254 -30,252 -110,256 -200,258",
    nostril: "-226,250 -208,238 -192,244 -198,258 -216,262",
    eye: "-72,226c -46,184 4,174 46,192c 20,224 -26,236",
    pupil: [-14, 206, 6, 19],
    brow: "-112,216c -76,154 0,132 96,144c 66,164 58,180 60,192c 10,172 -40,182 -74,228c",
  },
  // a child's: all brow and eyes
  young: {
    head: "-176,306c -206,272 -198,234 -166,224 -130,214 -116,176 -90,116 -24,74 60,80 134,108 170,176 160,254 116,310 56,338c 0,322 -60,324 -104,324 -150,320",
    teeth: [
      [-128, 30],
      [-70, 24],
    ],
    gum: 316,
    jaw: "110,270c 100,344 40,376 -30,380 -100,378 -150,360 -170,326c -190,290c 0,300",
    shine: "-166,290 -140,280 -80,284 -20,276 10,264 -30,262 -90,266 -150,264",
    nostril: "-168,252 -152,242 -140,250 -146,262 -160,264",
    eye: "-74,216 -54,168 0,150 50,176 66,216 36,256 -14,266 -60,252",
    pupil: [-8, 210, 19, 38],
    glint: [-18, 188, 11],
    brow: "-86,166c -50,120 10,110 60,136c 10,132 -40,146 -74,184c",
  },
  // a hunter's on two legs
  lean: {
    head: "-262,276c -276,246 -254,226 -214,224 -140,212 -96,190 -64,148 -10,124 54,124 112,150 130,206 116,258 76,300c 20,274 -60,272 -130,280 -210,288",
    teeth: [
      [-240, 24],
      [-206, 26],
      [-172, 26],
      [-138, 26],
      [-104, 24],
      [-70, 22],
      [-36, 18],
    ],
    gum: 274,
    jaw: "96,250c 92,322 40,356 -50,366 -140,372 -220,362 -250,336c -160,330 -60,324 0,300",
    open: [
      "60,270c 30,324 -80,344 -236,338c -180,276 -60,264",
      "20,300c -40,304 -100,304 -160,324c -110,334 -30,336 20,300",
    ],
    fangs: [-214, -182, -150, -118],
    fang: 336,
    shine: "-250,254 -200,244 -110,246 -30,240 20,226 -30,224 -110,228 -210,232",
    nostril: "-244,246 -226,238 -214,244 -220,254 -236,256",
    eye: "-62,208c -40,168 14,166 44,192c 16,220 -26,224",
    pupil: [-10, 194, 6, 20],
    brow: "-90,196c -50,146 10,140 72,166c 46,172 42,182 44,192c 6,172 -34,178 -62,208c",
  },
};

function neck({ skin, belly, back, fin, collar, crested }) {
  const top = crested
    ? [
        [-40, 122],
        [20, 102],
        [74, 108],
      ]
    : [];
  return [
    ...comb([...top, [122, 134], [172, 176], [206, 228], [224, 290], [228, 356], [222, 424]], back, soft(fin)),
    fill(
      shape("100,130c 170,170 214,250 226,340 222,440c 190,420c 172,476c 134,440c 100,486c 70,430 40,380 20,330c"),
      soft(skin, 0.2, 0.2),
    ),
    fill(shape("30,330c 60,350 100,410 134,440c 100,486c 66,440 40,400 10,360c"), belly, { line: 9 }),
    ...lines(["36,392 76,372", "62,434 106,412"], darker(belly, 0.4)),
    ...lines(["176,280 194,298 184,320", "150,340 168,358 158,378", "186,366 200,384 190,402"], darker(skin, 0.35)),
    ...(collar
      ? [
          fill(
            shape("66,396c 130,390 190,350 232,300c 240,340 238,352 230,366c 190,410 140,440 92,446c"),
            soft(collar, 0.5, 0.2),
          ),
          fill(circle(160, 392, 20), fade("#fff0b0", "#d8402c"), { line: 9 }),
        ]
      : []),
  ];
}

function head({ skin, skull, iris, frill, beard }) {
  const { fang = 360, ...look } = skulls[skull];
  const tooth = (x, y, height, lean) =>
    fill(shape(`${x - 13},${y}c ${x + lean},${y + height}c ${x + 13},${y}c`), ivory, { line: 8 });
  return [
    fill(shape(look.jaw), soft(darker(skin, 0.1), 0.2, 0.2)),
    ...(look.open
      ? [
          fill(shape(look.open[0]), fade("#a02834", "#4a1018"), { line: 9 }),
          fill(shape(look.open[1]), "#e8707a", { line: 7 }),
          ...look.fangs.map((x) => tooth(x, fang, -44, -2)),
        ]
      : []),
    ...(beard
      ? ["M86 270C20 300 -10 350 -20 420C-30 470 10 480 30 450", "M150 400C140 440 160 470 200 480"].flatMap((way) => [
          stroke(way, 24),
          stroke(way, 10, beard),
        ])
      : []),
    ...(frill
      ? [
          fill(
            shape(
              "70,320c 100,350 130,380 176,392c 176,350 190,330 226,320c 206,290 206,260 236,226c 190,226 160,210 130,180c",
            ),
            soft(frill),
          ),
          ...lines(["110,300 160,372", "120,270 206,312", "126,236 214,232"], darker(frill, 0.4)),
        ]
      : []),
    fill(shape(look.head), soft(skin)),
    ...look.teeth.map(([x, height]) => tooth(x, look.gum, height, 1)),
    fill(shape(look.shine), lighter(skin, 0.35), plain),
    fill(shape(look.nostril), INK, plain),
    ...lines(["70,226 86,242 76,262", "102,200 118,218 108,240", "30,274 50,268 58,282"], darker(skin, 0.35)),
    fill(shape(look.eye), fade("#fffbe0", iris), { line: 9, eye: true }),
    fill(circle(...look.pupil), INK, plain),
    ...(look.glint ? [fill(circle(...look.glint), "#ffffff", plain)] : []),
    fill(shape(look.brow), soft(darker(skin, 0.2)), { line: 10 }),
  ];
}

const usual = ({ skin }) => ({
  belly: lighter(skin, 0.5),
  skull: "great",
  horn: ["swept", "#b89a6a"],
  back: "spines",
  fin: darker(skin, 0.25),
  iris: "#ffc830",
});

// skull, horn, back: kinds of the tables above; fin: the colour of what stands on its back; frill: at its cheeks; beard:
// threads at nose and chin; collar: it serves somebody; wears: what it has about its eye
function dragon(given) {
  const look = { ...usual(given), ...given },
    [kind, colour = "#b89a6a"] = look.horn,
    [far, near] = horns[kind](fade("#fff3d0", colour));
  return [
    ...(look.wing ? wings(look.wing) : []),
    ...far,
    ...neck({ ...look, crested: kind === "none" }),
    ...head(look),
    ...near,
    ...(look.wears ? wears[look.wears]() : []),
  ];
}

// The second one looks over the first one's shoulder.
const twoHeaded = ({ other, ...look }) => [...placed(dragon({ ...look, ...other }), 76, -196), ...dragon(look)];

module.exports = { dragon, twoHeaded };
