// Roofs behind the first street, where a region is a town: one picture for each people, with what else one sees there.
const { box, disc, line, shape, placed } = require("../../svg.js");
const { points, crown, trunk, deadTree, fir } = require("../plants.js");
const { WOOD, BEAM, INK, GOLD, solid, massed, poly, bar, rod, lines, glow } = require("../build.js");
const { puffs, window, arch, spire, flag } = require("../build.js");
const { peoples } = require("../peoples.js");
const { town, house, tower } = require("./common.js");

// --- What is there beside houses ---

// So tall that its cap, which carries the sails, is seen over the first street's roofs
const MILL = 290;
const sails = placed(
  0,
  -MILL,
  [0, 1, 2, 3]
    .map(i =>
      placed(
        0,
        0,
        [box(-4, -118, 8, 118, 2, "#5a3a22"), box(4, -114, 26, 84, 2, { fill: "#fbf1d6", edge: "#8a6238", thick: 3 })],
        1,
        38 + i * 90,
      ),
    )
    .concat(disc(0, 0, 10, "#5a3a22")),
);
const mill = [
  poly(
    [
      [-62, 0],
      [-40, 10 - MILL],
      [40, 10 - MILL],
      [62, 0],
    ],
    "#f0dfba",
  ),
  spire(0, 14 - MILL, 108, 74, "#b65a3a"),
  window(0, 50 - MILL, 20, 28),
  sails,
];

const forge = [
  bar(-70, -110, 140, 110, "#8a8078"),
  arch(0, 60, 74, { fill: "#ff9a40", edge: "#3a2a24", thick: 6 }),
  glow(0, -40, 56, "#ff9a40"),
  bar(-20, -230, 40, 124, "#6a625c"),
  puffs(0, -250, 0.9),
  bar(-84, -126, 168, 20, "#6a625c"),
];

const boat = tone => [
  rod(0, -30, 0, -170, 8),
  shape("M8 -166Q80 -110 74 -44H8Z", solid("#f8f0dc", 3)),
  shape("M-84 -40H90Q76 0 50 4H-50Q-76 -4 -84 -40Z", solid(tone)),
];

const hide = (tone, wide, high) => [
  lines(
    [
      `M${-wide * 0.08} ${-high - 34}L${wide * 0.1} ${-high + 20}M${wide * 0.08} ${-high - 34}` +
        `L${-wide * 0.1} ${-high + 20}`,
    ],
    "#5a3a22",
    8,
  ),
  poly(
    [
      [-wide / 2, 0],
      [-wide * 0.06, -high],
      [wide * 0.06, -high],
      [wide / 2, 0],
    ],
    tone,
  ),
  poly(
    [
      [-wide * 0.13, 0],
      [0, -high * 0.5],
      [wide * 0.13, 0],
    ],
    "#3a2018",
  ),
  lines(
    [
      `M${-wide * 0.33} ${-high * 0.34}L${-wide * 0.2} ${-high * 0.42}M${wide * 0.2} ${-high * 0.42}` +
        `L${wide * 0.33} ${-high * 0.34}`,
    ],
    "#f3e0b8",
    6,
  ),
];

const watch = [
  [-34, 34].map(x => rod(x, 0, x * 0.8, -180, 11)),
  lines(["M-30 -40L28 -110M30 -40L-28 -110"], BEAM, 7),
  bar(-48, -216, 96, 40, WOOD),
  poly(points("-62,-212 0,-276 62,-212"), "#a8553c"),
];

const post = tone => [
  bar(-20, -130, 40, 130, tone, 6),
  [-8, 8].map(x => disc(x, -104, 5, "#fff6e0")),
  shape("M-20 -124q-40 -20 -44 -50q30 6 46 22ZM20 -124q40 -20 44 -50q-30 6 -46 22Z", solid("#f0e4c8", 3)),
];

const perch = (tone, high) => [
  shape(trunk(0, 0, high + 60, 26), solid("#8a7460")),
  massed(crown(0, -high + 70, 260), tone),
  bar(-70, -high, 140, 14, WOOD),
  placed(0, -high, house(peoples.elf, "blue", 200, 130), 0.8),
  lines([`M-40 ${-high + 12}v${high - 20}M-24 ${-high + 12}v${high - 20}`], "#c8b088", 4),
];

const moonLamp = [
  rod(0, 0, 0, -120, 8, "#a8b4b8"),
  glow(0, -140, 66, "#dcecff", 0.8),
  disc(0, -140, 17, solid("#f4f8ff", 3)),
];

const candles = [
  shape(deadTree(-50, 0, 190), solid("#6c6670", 3)),
  points("10,90 38,60 62,104").map(([x, high]) => [
    glow(x, -high - 14, 40, "#ffd070", 0.7),
    bar(x - 9, -high, 18, high, "#f4ead0", 4, 3),
    shape(`M${x} ${-high - 32}q11 15 0 27q-11 -12 0 -27Z`, "#ffb636"),
  ]),
];

const pipes = [
  lines(["M-40 0V-150H20V-220", "M40 0V-96H-10"], "#4a3c34", 30),
  lines(["M-40 0V-150H20V-220", "M40 0V-96H-10"], "#c88a4c", 20),
  puffs(20, -236, 0.8),
];

const teaRows = points("-84,40 -42,62 0,44 42,66 84,42").map(([x, wide]) =>
  shape(`M${x - wide / 2} 0Q${x - wide / 2} ${-wide} ${x} ${-wide}T${x + wide / 2} 0Z`, solid("#7aa85c", 3)),
);

const palm = [
  shape("M-8 0Q6 -80 -2 -160H10Q20 -80 8 0Z", solid("#a07a50", 3)),
  lines(
    ["M4 -160q-50 -36 -84 10M4 -160q50 -40 86 6M4 -160q-36 -4 -56 44M4 -160q36 -6 60 40M4 -160q0 -40 -20 -56"],
    "#5c8a4c",
    13,
  ),
];

const snowyFir = [shape(fir(0, 0, 210), solid("#a8c0c8", 3)), shape(fir(74, 0, 150), solid("#b8ccd4", 3))];

const belfry = [
  tower(peoples.human, "red", 470, 150),
  disc(0, -164, 17, solid(GOLD, 3)),
  line(0, -164, 0, -176, INK, 4),
  line(0, -164, 8, -160, INK, 4),
];
const gate = [
  [-62, 62].map(x => [bar(x - 26, -240, 52, 240, "#8a8690", 3), bar(x - 33, -254, 66, 20, "#74707c", 3)]),
  bar(-62, -200, 124, 46, "#8a8690", 3),
  lines([-32, -11, 11, 32].map(x => `M${x} -150V0`).concat("M-36 -100H36M-36 -46H36"), "#4a4450", 7),
];
const greenery = [
  shape(trunk(-50, 0, 100, 8) + trunk(56, 0, 80, 8), solid("#8a6240", 3)),
  massed(crown(-50, 0, 270) + crown(60, 0, 220), "#7c9c54"),
];
const tents = ["#c8503c", "#e0b050"].map((tone, i) =>
  placed(i * 110 - 55, 0, [
    shape("M-74 0V-110L0 -196L74 -110V0Z", solid("#f4ead0", 3)),
    shape(
      "M-84 -104Q-30 -140 0 -216Q30 -140 84 -104q-14 22 -28 0q-14 22 -28 0q-14 22 -28 0q-14 22 -28 0q-14 22 -28 0q-14 22 -28 0Z",
      solid(tone, 3),
    ),
    flag(0, -210, 30, GOLD, 34),
  ]),
);

// --- Towns ---

// Houses of this people, and things in three of the gaps between them; some towns have a picture of their own.
const street = (people, things, name = people) => {
  const p = peoples[people];
  return town(name, [
    [130, house(p, "red")],
    [300, house(p, "blue", 230, 160), 20],
    [470, things[0]],
    [650, house(p, "ochre", 320)],
    [850, house(p, "olive", 250, 170), 12],
    [1030, tower(p, "teal")],
    [1180, things[1]],
    [1340, house(p, "red", 270, 170)],
    [1520, house(p, "blue", 320, 190), 6],
    [1690, things[2]],
    [1840, house(p, "ochre", 240, 160), 10],
  ]);
};

module.exports = {
  pictures: [
    street("human", [house(peoples.human, "olive", 260, 240), tower(peoples.human, "grey", 330), belfry]),
    street("human", [mill, tower(peoples.human, "grey", 330), belfry], "麦溪镇"),
    street("human", [gate, gate, gate], "铁门镇"),
    street("human", [greenery, tower(peoples.human, "olive", 420), greenery], "守篱镇"),
    street("human", [belfry, tower(peoples.human, "blue", 520), belfry], "换班镇"),
    street("human", [mill, mill, mill], "泵桥镇"),
    street("human", [tents, tower(peoples.human, "red", 330), tents], "随礼镇"),
    street("boat", [boat("#c0584a"), boat("#4a7a94"), boat("#d8a044")]),
    street("tea", [teaRows, tower(peoples.tea, "red", 480), teaRows]),
    street("dwarf", [forge, tower(peoples.dwarf, "grey", 330), forge]),
    street("snow", [forge, snowyFir, forge]),
    street("copper", [forge, tower(peoples.copper, "ochre", 460), forge]),
    street("elf", [perch("#8fb49a", 130), moonLamp, perch("#7fa890", 110)]),
    street("orc", [hide("#b8744a", 210, 200), watch, hide("#a0603c", 180, 170)]),
    street("troll", [post("#8a6ab0"), perch("#8aa85c", 90), post("#3f9a94")]),
    street("undead", [candles, tower(peoples.undead, "blue", 480), candles]),
    street("tauren", [hide("#d8a870", 220, 210), post("#4a8a94"), hide("#c8905c", 200, 190)]),
    street("goblin", [pipes, tower(peoples.goblin, "grey", 440), pipes]),
    street("desert", [palm, tower(peoples.desert, "blue", 480), palm]),
  ],
};
