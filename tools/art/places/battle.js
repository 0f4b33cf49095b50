// Grounds for battles, the whole screen high. Above the enemy's half lies cold light, below one's own a warm one.
// The fields begin at y 290 and leave 72 free on both sides: there stands a row of props, dark above, lit below.
const { box, disc, oval, shape, mix, darker, lighter, down, across: aside, placed, picture } = require("../svg.js");
const { WIDTH, ridge, tables, sheet, spread } = require("./land.js");
const { ring, fir, trunk, crown, palm, tuft, reed, leaf, stone, cactus } = require("./plants.js");
const { lines, blot } = require("./build.js");
const {
  silhouette,
  mound,
  growing,
  windows,
  shafts,
  sun,
  pillars,
  arches,
  hanging,
  houses,
  shelvesOf,
  doors,
  cells,
  stands,
  flags,
  timber,
  ribs,
  hull,
  curtains,
  icicles,
  trophies,
  bamboo,
  drum,
  candles,
} = require("./battle/backdrops.js");
const { HIGH, fading, across } = require("./battle/common.js");
const of = require("./battle/flanks.js");
const on = require("./battle/lying.js");
const { path, carpet, slabs, planks, patches, rises, things, rails } = require("./battle/floors.js");
const { lit, barrel, candle, torch, lantern, fungus, props } = require("./battle/props.js");

// colours: the sky or wall behind, then the ground from the enemy's side to one's own. light: behind the enemy
function ground(name, [top, far, middle, near], light, backdrop, floor, sides, prop) {
  const shade = mix(mix(far, middle, 0.5), "#080a1c", 0.78);
  return picture(`battle/${name}`, WIDTH, HIGH, [
    box(
      0,
      0,
      WIDTH,
      HIGH,
      0,
      down(top, [lighter(top, 0.2), 13], [far, 19], [middle, 48], [near, 76], darker(near, 0.2)),
    ),
    blot(972, 420, 1300, 460, light, 0.5),
    backdrop,
    floor,
    blot(972, 1560, 900, 900, light, 0.22),
    blot(972, 2560, 1100, 900, "#ffdc96", 0.25),
    sides,
    box(
      0,
      0,
      WIDTH,
      HIGH,
      0,
      aside([shade, 0, 0.5], [shade, 7, 0.22], [shade, 18, 0], [shade, 82, 0], [shade, 93, 0.22], [shade, 100, 0.5]),
    ),
    box(0, 0, WIDTH, 300, 0, down([shade, 0, 0.75], [shade, 50, 0.4], [shade, 100, 0])),
    box(0, 2640, WIDTH, 960, 0, down([shade, 0, 0], [shade, 55, 0.5], [shade, 100, 0.7])),
    prop ? props(prop) : "",
  ]);
}

// --- Under the sky ---
// Far off lies the land as its streets show it. Here is what one fights on, white, to be tinted, the light over it, and
// what stands on both sides.
const TOP = 370; // where the ground begins
const steps = (x, y, size) =>
  [0, 1, 2, 3].map(i => ring(x + i * 70 * size, y + (i % 2) * 34 * size, 16 * size, 9 * size)).join("");

const floor = (name, ...parts) =>
  picture(`battle/floor_${name}`, WIDTH, HIGH, [
    sheet(ridge(70, TOP + 20, 14, 5), HIGH, down("#ffffff", ["#f0f0ea", 30], "#c8c4ba"), { shadow: 0.12, edge: 0.4 }),
    placed(0, -240, parts),
  ]);

const floors = [
  floor(
    "grass",
    patches(6, "#ffffff", 0.22),
    patches(16, "#40583a", 0.16),
    path("#fff0d0"),
    rises("#fffff0", "#40583a"),
    things(7, 70, (x, y, size) => tuft(x, y, 40 * size), "#4a5a3a", 0.4),
    things(8, 40, (x, y, size) => ring(x, y, 8 * size), "#fffdf0", 0.8),
  ),
  floor(
    "earth",
    patches(28, "#5a2e26", 0.18),
    patches(29, "#ffffff", 0.2),
    placed(WIDTH, 0, path("#fff4e4"), [-1, 1]),
    rises("#fff8f0", "#5a3a26"),
    things(30, 24, (x, y, size) => stone(x, y, 44 * size, 15 * size), "#4a2a22", 0.35),
    things(31, 18, (x, y, size) => tuft(x, y, 38 * size), "#5a4a2a", 0.4),
  ),
  floor(
    "snow",
    patches(22, "#ffffff", 0.5),
    patches(23, "#5a78a8", 0.16),
    placed(WIDTH, 0, path("#d8c4ac"), [-1, 1]),
    rises("#ffffff", "#4a6898", false),
    things(9, 20, (x, y, size) => steps(x, y, size), "#4a6898", 0.3),
  ),
  floor(
    "sand",
    patches(25, "#ffffff", 0.3),
    patches(26, "#7a5a3c", 0.12),
    rises("#fffaf0", "#7a5a3c", false),
    lines(
      across(44, (x, i) => `M${Math.round((x * 7) % WIDTH)} ${560 + ((i * 613) % 2700)}q60 -24 120 0t120 0`),
      "#6a543c",
      8,
      0.34,
    ),
    things(24, 14, (x, y, size) => stone(x, y, 40 * size, 14 * size), "#6a543c", 0.3),
  ),
  floor(
    "woodland",
    patches(13, "#2c4a34", 0.2),
    path("#f4e4c4"),
    rises("#f8ffe8", "#2c4a34"),
    things(14, 70, (x, y, size) => leaf(x, y, 34 * size, 9, 70), "#f0d890", 0.55),
    things(10, 44, (x, y, size) => tuft(x, y, 44 * size), "#2c4a34", 0.4),
  ),
  floor(
    "wet",
    patches(32, "#2c4a44", 0.14),
    patches(31, "#c4f0f4", 0.5),
    things(33, 44, (x, y, size) => reed(x, y, 70 * size), "#2c4030", 0.45),
  ),
  floor("paving", slabs("#2c2420", 0.22), patches(34, "#ffffff", 0.12)),
  floor(
    "rock",
    patches(42, "#ffffff", 0.14),
    rises("#e8e4ff", "#1c1838", false),
    things(43, 26, (x, y, size) => stone(x, y, 34 * size, 16 * size), "#1c1838", 0.25),
  ),
  floor(
    "ash",
    patches(44, "#2a1c1c", 0.2),
    rises("#f0d8d0", "#2a1c1c", false),
    lines(
      across(14, (x, i) => `M${Math.round(x)} ${620 + ((i * 431) % 2500)}l70 26l40 -22l90 40l60 -14`),
      "#ff9a50",
      12,
      0.8,
    ),
    things(45, 20, (x, y, size) => stone(x, y, 44 * size, 17 * size), "#1c1418", 0.35),
  ),
  floor(
    "cloud",
    patches(36, "#ffffff", 0.6),
    patches(37, "#8088c0", 0.24),
    things(
      38,
      26,
      (x, y, size) => ring(x, y, 110 * size, 34 * size) + ring(x + 90 * size, y + 10, 70 * size, 24 * size),
      "#ffffff",
      0.5,
    ),
  ),
];

// Cold light on the enemy's half, warm light on one's own, shade where one looks in from
const SHADE = "#0c1024";
const light = picture("battle/light", WIDTH, HIGH, [
  box(
    0,
    370,
    WIDTH,
    HIGH - 370,
    0,
    down(
      ["#1c3c7c", 0, 0],
      ["#1c3c7c", 14, 0.2],
      ["#1c3c7c", 38, 0],
      ["#d87820", 42, 0],
      ["#d87820", 68, 0.2],
      ["#d87820", 100, 0.1],
    ),
  ),
  blot(972, 1000, 900, 640, "#fff8dc", 0.16),
  blot(972, 2460, 1000, 800, "#ffe4a8", 0.18),
  box(
    0,
    0,
    WIDTH,
    HIGH,
    0,
    aside([SHADE, 0, 0.3], [SHADE, 8, 0.12], [SHADE, 19, 0], [SHADE, 81, 0], [SHADE, 92, 0.12], [SHADE, 100, 0.3]),
  ),
  box(
    0,
    0,
    WIDTH,
    HIGH,
    0,
    down([SHADE, 0, 0.45], [SHADE, 6, 0.04], [SHADE, 12, 0], [SHADE, 55, 0.04], [SHADE, 78, 0.2], [SHADE, 100, 0.6]),
  ),
]);

const meadow = on.flowers("#6c9440", "#ffffff", "#ffd84a", "#f08ca0");
const heath = on.flowers("#4c6c48", "#c8a0e8", "#f0e4ff", "#8cb0e8");
const jungle = on.flowers("#2c7448", "#ff8c5c", "#ffd04a", "#f47cb0");
const sides = Object.entries({
  apples: [
    on.lying(on.worn("#c8ac70"), meadow, on.stones("#a8a898", "#94a85c"), meadow, on.log("#946c48"), meadow),
    of.flanks("#84b86c", "#3c7a34", of.laden, of.fence, of.slim, of.shrub, of.tree, of.stack, of.shrub),
  ],
  hedges: [
    on.lying(meadow, on.stones("#b0a890"), on.worn("#c8b480")),
    of.flanks("#a0bc70", "#4c7438", of.clipped, of.shrub, of.ball),
  ],
  pines: [
    on.lying(on.stones("#8c9498", "#7c9c70"), on.log("#7c5c44"), heath),
    of.flanks("#6c9078", "#2c4c3c", of.pine, of.shrub),
  ],
  snow: [
    on.lying(on.drift("#c8dcf0"), on.stones("#7c90a8", "#f4faff"), on.drift("#c8dcf0"), on.log("#6c5c58")),
    of.flanks("#90b0c8", "#48708c", of.snowy, of.snowy, of.rock),
  ],
  woods: [
    on.lying(on.log("#6c5440"), heath, on.stones("#7c8878", "#7ca05c")),
    of.flanks("#7c9c70", "#34543c", of.tree, of.stem, of.ferns),
  ],
  tufts: [
    on.lying(on.worn("#c8a868"), meadow, on.stones("#a89c80")),
    of.flanks("#c0bc70", "#7c8038", of.grass, of.rock, of.grass),
  ],
  reeds: [
    on.lying(heath, on.log("#5c5440"), on.stones("#6c7868", "#94a868")),
    of.flanks("#8c9c68", "#4c5c34", of.bare, of.rushes, of.rushes),
  ],
  cacti: [
    on.lying(on.stones("#b87858", "#e0a47c"), on.worn("#e0a878")),
    of.flanks("#c88464", "#7c4434", of.spire, of.cactus, of.rock),
  ],
  gold: [
    on.lying(on.stones("#d0a850", "#fff0a8"), on.worn("#e8cc88")),
    of.flanks("#f0cc70", "#a87c34", of.rock, of.rock, of.grass),
  ],
  crags: [
    on.lying(on.stones("#6c6890", "#a8a4d0"), on.worn("#a8a0b8")),
    of.flanks("#8c88bc", "#403c6c", of.spire, of.rock, of.spire),
  ],
  sketches: of.flanks("#8c94a0", "#4c5464", ...of.sketches),
  dunes: [
    on.lying(on.stones("#c0a078", "#f0d8ac"), on.worn("#f0d8a8")),
    of.flanks("#d8bc88", "#9c7850", of.rock, of.grass, of.signpost),
  ],
  leaves: [
    on.lying(jungle, on.log("#5c5038"), on.stones("#64806c", "#8cb45c")),
    of.flanks("#5ca47c", "#1c5434", of.palms, of.fronds, of.fronds),
  ],
  palms: [
    on.lying(on.log("#a88058"), on.stones("#a8a098", "#f0e4c8"), on.worn("#f4e4c0")),
    of.flanks("#8cac84", "#4c6c50", of.palms, of.shell, of.rock),
  ],
  toadstools: [
    on.lying(on.stones("#545c84", "#78d0d0"), heath),
    of.flanks("#78d0d0", "#2c8088", of.toadstool, of.rock),
  ],
  puffs: of.flanks("#d8dcf4", "#d0b4cc", of.puff),
  bamboo: [
    on.lying(jungle, on.stones("#7c8c74", "#a8c468"), on.log("#8c9c50")),
    of.flanks("#98bc74", "#4c7434", of.cane),
  ],
  walls: [
    on.lying(meadow, on.stones("#b0a898"), on.worn("#c8b890")),
    of.flanks("#c8c2b4", "#8c867c", of.wall, of.shrub),
  ],
  lamps: [
    on.lying(heath, on.stones("#787884"), on.log("#5c4c48")),
    of.flanks("#6c7060", "#34382c", of.lamp, of.shrub),
  ],
  ships: [
    on.lying(on.log("#8c7460"), meadow, on.stones("#94949c", "#c8ccc0")),
    of.flanks("#b0a494", "#6c5c4c", of.ship, of.rushes),
  ],
  letters: [
    on.lying(heath, on.log("#7c5c44"), on.worn("#c0a078")),
    of.flanks("#a08468", "#5c4430", of.letterTree, of.grass),
  ],
  banners: [
    on.lying(heath, on.stones("#8c8494"), on.worn("#b0a088")),
    of.flanks("#a498ac", "#605468", of.banner, of.grass),
  ],
  bottles: [
    on.lying(on.stones("#a89070", "#e0c89c"), on.worn("#e0c08c")),
    of.flanks("#90ac78", "#4c7048", of.bottle, of.rock),
  ],
  wagons: [
    on.lying(on.worn("#d89c70"), on.stones("#a87860", "#d8a888")),
    of.flanks("#c89070", "#8c5038", of.wagon, of.rock),
  ],
  bones: [
    on.lying(on.stones("#c0b098", "#f0e4c8"), on.worn("#e8d4a8")),
    of.flanks("#e8dcc4", "#b8a484", of.rib),
  ],
  silk: [
    on.lying(meadow, on.worn("#d8b478"), on.stones("#b09878")),
    of.flanks("#c89c60", "#84542c", of.standard, of.grass),
  ],
  candles: [
    on.lying(on.log("#6c6058"), heath, on.stones("#84807c", "#e8dcc0"), on.worn("#a89c88")),
    of.flanks("#a09c90", "#545048", of.bare, of.taper),
  ],
  columns: [
    on.lying(on.stones("#c8c0b4", "#f4f0e8"), meadow),
    of.flanks("#e0dcd4", "#a49c90", of.ruin, of.shrub),
  ],
  houses: [
    on.lying(on.stones("#948478", "#c0b0a0")),
    of.flanks("#b89c8c", "#847068", of.house, of.shrub, of.house),
  ],
  embers: [
    on.lying(on.stones("#54444c", "#947878"), on.log("#3c2c2c")),
    of.flanks("#7c6468", "#34242c", of.ember, of.rock),
  ],
  pumpkins: [
    on.lying(meadow, on.worn("#b08c5c"), on.log("#946c48")),
    of.flanks("#f0a850", "#c86c28", of.pumpkin, of.pumpkin, of.cabbage),
  ],
  seasons: [
    on.lying(meadow, on.log("#8c6848"), on.stones("#a0a098")),
    of.flanks("#ffffff", "#ffffff", of.season),
  ],
  springs: [
    on.lying(on.stones("#b89484", "#e8d0c0"), meadow),
    of.flanks("#d8b4a0", "#94705c", of.spring, of.rock),
  ],
}).map(([name, parts]) => picture(`battle/sides_${name}`, WIDTH, HIGH, parts));

// --- Under a roof, and where a dungeon has a land of its own ---
const pictures = [
  light,
  ...floors,
  ...sides,
  ...require("./battle/pieces.js"),
  ground(
    "meadow",
    ["#b4d4cc", "#7fa278", "#8a9e58", "#a3a158"],
    "#d8ecc8",
    [
      sun(1380, 330, "#fff0b8"),
      silhouette(ridge(3, 420, 60, 4), "#3f6468"),
      silhouette(ridge(5, 520, 40, 5), "#2f4c40"),
    ],
    [
      patches(6, "#c4cc74", 0.3),
      things(7, 60, (x, y, size) => tuft(x, y, 40 * size), "#5c7a3a", 0.5),
      things(8, 34, (x, y, size) => ring(x, y, 8 * size), "#fff4c8", 0.8),
      path("#cfb47c"),
    ],
    [
      on.lying(meadow, on.stones("#a8a898", "#94a85c"), on.log("#946c48")),
      of.flanks("#84b86c", "#3c7a34", of.tree, of.shrub),
    ],
  ),
  ground(
    "forest",
    ["#a2c8ae", "#54805f", "#65854c", "#868a48"],
    "#b8e0c8",
    [
      growing((x, y, high) => trunk(x, y, high * 2, 26), 11, 15, 680, 420, "#15282a"),
      growing(fir, 12, 17, 620, 420, "#1a3230"),
      mound(52, "#1d3634"),
    ],
    [
      patches(13, "#2c4a34", 0.22),
      things(14, 60, (x, y, size) => leaf(x, y, 34 * size, 9, 70), "#c8b060", 0.5),
      things(10, 40, (x, y, size) => tuft(x, y, 44 * size), "#35583a", 0.5),
    ],
    [
      on.lying(on.log("#6c5440"), heath, on.stones("#7c8878", "#7ca05c")),
      shafts("420,90 820,150 1340,110", "#f4ffc8", 420),
      of.flanks("#3c6a54", "#1e3a2c", of.pine, of.stem),
    ],
  ),
  ground(
    "jungle",
    ["#8ecfa4", "#2f7c62", "#468650", "#839844"],
    "#a8f0b8",
    [growing(crown, 15, 11, 640, 470, "#124038"), growing(palm, 16, 9, 640, 430, "#0c2c28"), mound(53, "#143a36")],
    [patches(17, "#123c2c", 0.22), things(18, 60, (x, y, size) => leaf(x, y, 60 * size, 15, 50), "#a8e07a", 0.35)],
    [
      on.lying(jungle, on.log("#5c5038"), on.stones("#64806c", "#8cb45c")),
      shafts("300,110 760,160 1300,120", "#e8ffb8", 460),
      of.flanks("#2c7a60", "#14442c", of.palms, of.fronds, of.stem),
    ],
  ),
  ground(
    "snow",
    ["#b8d4ea", "#8fb4d2", "#abc7dc", "#cbd9e2"],
    "#d8f0ff",
    [
      sun(700, 300, "#ffffff"),
      silhouette(tables(20, 420, 210, 6, -0.1), "#5a7c9c", false),
      growing(fir, 21, 15, 600, 250, "#3a5874"),
      mound(54, "#4c7090"),
    ],
    [patches(22, "#f4faff", 0.4), things(9, 26, (x, y, size) => fir(x, y, 34 * size), "#5c7c98", 0.4)],
    [
      on.lying(on.drift("#c8dcf0"), on.stones("#7c90a8", "#f4faff"), on.log("#6c5c58")),
      of.flanks("#6c90b0", "#38587a", of.snowy, of.snowy, of.rock),
    ],
  ),
  ground(
    "canyon",
    ["#eec0a0", "#aa6450", "#b36e4a", "#be8048"],
    "#ffc8a0",
    [
      sun(1180, 330, "#ffd8a0"),
      silhouette(tables(26, 470, 300, 5), "#8a4a44", false),
      silhouette(tables(27, 560, 180, 6), "#5c2e30", false),
    ],
    [patches(28, "#7a3a30", 0.25), things(29, 24, (x, y, size) => stone(x, y, 60 * size, 30 * size), "#6a2e26", 0.5)],
    [
      on.lying(on.stones("#a86850", "#e0a47c"), on.remains, on.worn("#d89c70")),
      of.flanks("#a0604c", "#5a2c28", of.spire, of.thorns, of.spire),
    ],
  ),
  ground(
    "clouds",
    ["#c4cdf2", "#8f9fd8", "#b3a6d4", "#dab4b8"],
    "#ffe8f4",
    [shape(across(8, (x, i) => ring(x, 470 + (i % 3) * 40, 210, 110)).join(""), fading("#c8c8f0", 0.7))],
    [patches(36, "#ffffff", 0.35)],
    of.flanks("#b4bcec", "#e0b8cc", of.puff),
  ),
  ground(
    "church",
    ["#7f9ea0", "#4f6c70", "#66706c", "#8a765e"],
    "#bfe6dc",
    [
      windows("#c8ecdf", "#10191d"),
      shafts("972,90", "#e8fff6"),
      shafts("612,80", "#e8fff6", -260),
      shafts("1332,80", "#e8fff6", 260),
    ],
    carpet("#6a2e2a"),
    [on.strewn(on.tapers, on.stones("#788484", "#a8b4b0"), on.books), of.flanks("#7c9a98", "#38464a", of.column)],
    candle,
  ),
  ground(
    "crypt",
    ["#6f78a6", "#4d567e", "#5d5c78", "#7c6a62"],
    "#a8b0f0",
    arches(6, "#3c4258", "#12141f"),
    slabs("#0a0c14"),
    [
      on.strewn(on.remains, on.tapers, on.stones("#70749c", "#a0a4c8")),
      shafts("486,94 810,94 1134,94 1458,94", "#b8c4ff", 0),
      of.flanks("#686f98", "#2a2c40", of.column),
    ],
    candle,
  ),
  ground(
    "cave",
    ["#5a5ca4", "#4a4b86", "#595b94", "#6a5f96"],
    "#8a90e8",
    hanging("#121028"),
    [patches(42, "#7c80c4", 0.25), things(43, 20, (x, y, size) => stone(x, y, 40 * size, 14 * size), "#2c2a5a", 0.4)],
    [
      on.strewn(on.crystals("#6cd0e8"), on.stones("#6c6ca8", "#9c9cdc"), on.crystals("#b08cf0"), on.remains),
      shafts("900,170", "#b8c0ff", 100),
      of.flanks("#4c4c8c", "#20204a", of.fang),
    ],
    fungus,
  ),
  ground(
    "mine",
    ["#7c8688", "#545c60", "#6a5e4c", "#8c6e46"],
    "#c8d0c8",
    [timber, hanging("#14161a")],
    [patches(44, "#3a2c1c", 0.25), rails],
    [
      on.strewn(on.crates("#a87c4c"), on.stones("#74706c", "#a8a098"), on.crystals("#f0c050")),
      shafts("810,130 1134,130", "#ffe8c0", 0),
      of.flanks("#74706a", "#3c2e22", of.post),
    ],
    lantern,
  ),
  ground(
    "temple",
    ["#d8d4b8", "#90938a", "#a39272", "#b2935e"],
    "#fff0c8",
    [pillars(7, "#8a8266"), box(0, 120, WIDTH, 70, 0, "#7a7258")],
    slabs("#1c180e"),
    [
      on.strewn(on.stones("#b0a484", "#e0d4ac"), on.arms, on.tapers),
      shafts("555,90 833,90 1110,90 1388,90", "#fff2c0", 120),
      of.flanks("#a8a080", "#6a5434", of.golden),
    ],
    torch,
  ),
  ground(
    "tower",
    ["#5a70c0", "#414f98", "#585898", "#7c6274"],
    "#b8c0ff",
    [
      windows("#3c5cc0", "#0e1024"),
      spread(46, 40).map(([x, share]) => disc(x, 110 + share * 420, 3 + share * 4, { fill: "#ffffff", alpha: 0.7 })),
    ],
    carpet("#4a3a7a"),
    [
      on.strewn(on.books, on.crystals("#8ca8ff"), on.tapers),
      shafts("612,66 972,90 1332,66", "#b8c8ff", 0),
      of.flanks("#5868b8", "#2a2858", of.golden),
    ],
    torch,
  ),
  ground(
    "archive",
    ["#8ca894", "#5a7668", "#6e7060", "#8f764e"],
    "#d8ecc0",
    shelvesOf,
    [slabs("#0e120e"), carpet("#4c7a54")],
    [
      on.strewn(on.books, on.crates("#94744c"), on.books, on.tapers),
      shafts("555,60 833,60 1110,60 1388,60", "#f0ffd0", 60),
      of.flanks("#6a8270", "#3c3426", of.shelves),
    ],
    lantern,
  ),
  ground(
    "forge",
    ["#9c5a44", "#66423e", "#7e5040", "#a06436"],
    "#ff8a4a",
    doors,
    [slabs("#2a1410"), things(48, 46, (x, y, size) => ring(x, y, 7 * size), "#ffc45a", 0.8)],
    [
      on.strewn(on.stones("#54444c", "#ff9a50"), on.crates("#8c5c3c"), on.arms),
      of.flanks("#8a5848", "#3c2422", of.pipe),
    ],
    torch,
  ),
  ground(
    "arena",
    ["#dcb89c", "#947068", "#b08a66", "#cda468"],
    "#ffdcb0",
    [stands, flags],
    [patches(49, "#f4d49c", 0.12), oval(972, 1640, 900, 1180, { edge: "#fff0c8", thick: 14, alpha: 0.4 })],
    [
      on.strewn(on.arms, on.worn("#c89868"), on.remains, on.worn("#c89868")),
      of.flanks("#a88470", "#5c3a2c", of.standard),
    ],
    torch,
  ),
  ground(
    "hive",
    ["#93549c", "#67397a", "#744270", "#8a544e"],
    "#e08af0",
    cells,
    [patches(50, "#4a1c4e", 0.3), things(51, 26, (x, y, size) => ring(x, y, 34 * size, 12 * size), "#e0a0e0", 0.4)],
    [
      on.strewn(on.remains, on.crystals("#e07af0"), on.stones("#744870", "#a870a8")),
      of.flanks("#7c4488", "#3a1a44", of.web),
    ],
    own => [
      lit(own, -40, "#e07af0"),
      oval(0, -34, 32, 46, { fill: own ? "#f0c8e8" : "#4a2c54", edge: own ? "#a85aa0" : "#2a1430", thick: 6 }),
    ],
  ),
  ground(
    "hold",
    ["#7c8c84", "#5c5a50", "#7c6448", "#9c7444"],
    "#c8e0d0",
    [hull, ribs("#4a3422")],
    planks("#2a1a10"),
    [
      on.strewn(on.crates("#a87c4c"), on.remains, on.crates("#8c6844")),
      shafts("972,120", "#e8fff0", 0),
      of.flanks("#6c6a5c", "#4a3020", of.post, of.cask),
    ],
    barrel,
  ),
  ground(
    "bones",
    ["#8a86a0", "#6a6478", "#84746c", "#a08868"],
    "#d8d0e8",
    ribs("#efe4c8"),
    [patches(56, "#e8dcc0", 0.1), things(57, 26, (x, y, size) => stone(x, y, 60 * size, 26 * size), "#efe4c8", 0.4)],
    [
      on.strewn(on.remains, on.stones("#a898a0", "#e0d4c8"), on.remains, on.worn("#a89484")),
      of.flanks("#a8a0a8", "#8c7c68", of.rib),
    ],
  ),
  ground(
    "icehouse",
    ["#7ca0c4", "#7c9cbc", "#94b0c8", "#b4c8d4"],
    "#d8f4ff",
    [arches(5, "#4c7090", "#243c58"), icicles],
    [slabs("#1c3850"), patches(58, "#f4fcff", 0.2)],
    [
      on.strewn(on.crystals("#a0e0ff"), on.drift("#c8dcf0"), on.crates("#7c90a0")),
      shafts("583,94 972,94 1361,94", "#e8fbff", -120),
      of.flanks("#84acc8", "#4c7898", of.block),
    ],
  ),
  ground(
    "ward",
    ["#9cb8b0", "#7c9c94", "#94a490", "#b0a480"],
    "#e8fff4",
    curtains,
    slabs("#1c302c"),
    [
      on.strewn(on.crates("#a8a480"), on.books, on.tapers),
      shafts("500,130 972,150 1440,130", "#f4fff8", 80),
      of.flanks("#9cb8b0", "#64806c", of.curtain),
    ],
    candle,
  ),
  ground(
    "trophies",
    ["#8c7058", "#6a5444", "#84644a", "#a07a4c"],
    "#ffe0b0",
    [timber, trophies],
    [planks("#2a1a10"), carpet("#6a2e2a")],
    [on.strewn(on.arms, on.remains, on.crates("#a07444")), of.flanks("#7c6450", "#4a3020", of.post)],
    torch,
  ),
  ground(
    "bamboo",
    ["#a4bc8c", "#708c64", "#8c9460", "#ac985c"],
    "#ecffc8",
    bamboo,
    planks("#2c3818"),
    [on.strewn(on.crates("#a89c54"), on.books, on.log("#8ca050")), of.flanks("#7c9c6c", "#4c6434", of.cane)],
    lantern,
  ),
  ground(
    "drum",
    ["#a86444", "#8c6450", "#b08c64", "#d0ac78"],
    "#ffd8a0",
    drum,
    [patches(59, "#fff0c8", 0.1), oval(972, 1640, 900, 1180, { edge: "#7a4428", thick: 16, alpha: 0.4 })],
    [
      on.strewn(on.arms, on.crates("#b07c48"), on.worn("#c09868")),
      shafts("972,260", "#fff0d0", 0),
      of.flanks("#98664c", "#5c2e20", of.staves),
    ],
    torch,
  ),
  ground(
    "wax",
    ["#7c5a6c", "#5c4862", "#806058", "#b08450"],
    "#ffd890",
    candles,
    patches(61, "#ffe8b0", 0.12),
    [on.strewn(on.tapers, on.stones("#e0c090", "#fff0cc"), on.tapers), of.flanks("#b89478", "#c8985c", of.taper)],
  ),
];

// Which dungeon has which ground, and what stands behind the enemy there; a fight elsewhere takes its map's land.
const dungeons = `
死信库          archive   battle/piece_letters
不毕业书院      archive   battle/piece_blackboard
税署总楼        archive   landmark/五道关
红牙斗场        arena     battle/piece_tusks
半帆竞技场      arena     landmark/湿鼓雨林
瓜壳斗场        arena     battle/piece_pumpkin
竹楼九十九层    bamboo    room/right_stairs
脊骨长廊        bones     landmark/卧骨旱地
失物招领        bones     room/right_wardrobe
坑底大车        canyon    landmark/车辙原
牙医洞          cave      battle/piece_tooth
女东家的巢      cave      battle/piece_hoard
熄烛教堂        church    room/left_shrine
最大的那瓶      clouds    landmark/碎瓶荒野
地窖下的地窖    crypt     battle/piece_casks
钟绳井          crypt     battle/piece_bell
鼓膛            drum      landmark/赤岩峡谷
月井倒影        forest    battle/piece_pool
最深的一炉      forge     room/left_forge
大灶上层        forge     room/left_hearth
大灶炉膛        forge     landmark/大灶山
大灶烟囱        forge     battle/piece_chimneys
三里后厨        forge     battle/piece_kettle
大灶食堂        forge     landmark/雾后田
深渊虫巢        hive      battle/piece_eggs
一阶深渊虫巢    hive      battle/piece_eggs
二阶深渊虫巢    hive      battle/piece_eggs
三阶深渊虫巢    hive      battle/piece_eggs
邪能裂隙        hive      body/rift
腐化            hive      body/crystal
迷失幻境        clouds    body/rift
搁浅税船        hold      battle/piece_anchor
不归院冰库      icehouse  battle/piece_drawers
半吞城          jungle    landmark/赤岩峡谷
不归院药圃      jungle    battle/piece_pots
鼓面地图        meadow    landmark/赤岩峡谷
大灶煤道        mine      battle/piece_cart
倒着走的人      snow      landmark/赶路沙海
搬沙遗迹        temple    battle/piece_buried
敲门神庙        temple    landmark/千墙丘
观星台东门      tower     battle/piece_sapling
观星台西门      tower     battle/piece_stars
观星台北门      tower     battle/piece_telescope
午钟楼          tower     landmark/午前都
战利品厅        trophies  landmark/旧猎苑
不归院绷带房    ward      battle/piece_bandages
不归院缝合室    ward      battle/piece_table
不归院查房廊    ward      battle/piece_beds
万芯蜡山        wax       landmark/无天洞
`
  .trim()
  .split("\n")
  .map(row => row.split(/ +/));

module.exports = { pictures, dungeons };
