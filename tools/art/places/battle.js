// Grounds for battles, the whole screen high. Above the enemy's half lies cold light, below one's own a warm one.
// The fields begin at y 290 and leave 72 free on both sides: there stands a row of props, dark above, lit below.
const { box, disc, oval, shape, darker, down, picture } = require("../svg.js");
const { WIDTH, ridge, tables, spread } = require("./land.js");
const { ring, fir, trunk, crown, palm, deadTree, sprout, tuft, reed, leaf, stone, cactus } = require("./plants.js");
const { glow, lines, blot } = require("./build.js");
const {
  silhouette,
  mound,
  growing,
  windows,
  beams,
  pillars,
  arches,
  hanging,
  houses,
  lights,
  shelvesOf,
  doors,
  cells,
  stands,
  flags,
  timber,
} = require("./battle/backdrops.js");
const { HIGH, fading, across } = require("./battle/common.js");
const { path, carpet, slabs, patches, things, rails } = require("./battle/floors.js");
const { lit, candle, torch, lantern, plant, boulder, fungus, props } = require("./battle/props.js");

// colours: the enemy's ground, the middle, one's own ground. light: behind the enemy
function ground(name, [top, middle, bottom], light, backdrop, floor, prop) {
  return picture(`battle/${name}`, WIDTH, HIGH, [
    box(
      0,
      0,
      WIDTH,
      HIGH,
      0,
      down(top, [darker(top, 0.15), 30], [middle, 48], [bottom, 72], [darker(bottom, 0.3), 100]),
    ),
    blot(972, 330, 1500, 640, light, 0.45),
    backdrop,
    floor,
    blot(972, 2560, 1500, 1040, "#ffb45a", 0.26),
    props(prop),
    box(0, 0, WIDTH, 220, 0, down(["#0a1014", 0, 0.9], ["#0a1014", 55, 0.65], ["#0a1014", 100, 0])),
  ]);
}

const pictures = [
  ground(
    "meadow",
    ["#2c4648", "#37482c", "#4a4422"],
    "#d8ecc8",
    [silhouette(ridge(3, 420, 60, 4), "#3f6468"), silhouette(ridge(5, 520, 40, 5), "#2f4c40")],
    [path("#8a7a4a"), things(7, 50, (x, y, size) => sprout(x, y, 46 * size), "#9ab060", 0.2)],
    plant(tuft, 110, "#4a6a5c", "#b0a04c"),
  ),
  ground(
    "forest",
    ["#1f3836", "#26382a", "#3c3a1e"],
    "#b8e0c8",
    [
      growing((x, y, high) => trunk(x, y, high * 2, 26), 11, 15, 680, 420, "#15282a"),
      growing(fir, 12, 17, 620, 420, "#1a3230"),
      mound(52, "#1d3634"),
    ],
    [patches(13, "#0c1a14"), things(14, 50, (x, y, size) => leaf(x, y, 34 * size, 9, 70), "#a8a060", 0.22)],
    plant(fir, 150, "#2f524c", "#6f8048"),
  ),
  ground(
    "jungle",
    ["#143c38", "#1c4030", "#38421c"],
    "#a8f0b8",
    [growing(crown, 15, 11, 640, 470, "#124038"), growing(palm, 16, 9, 640, 430, "#0c2c28"), mound(53, "#143a36")],
    [patches(17, "#082018"), things(18, 60, (x, y, size) => leaf(x, y, 60 * size, 15, 50), "#7ac06a", 0.16)],
    plant(
      (x, y, high) => [-50, -20, 15, 50].map(angle => leaf(x, y, high, 26, angle)).join(""),
      130,
      "#2a6454",
      "#7fa048",
    ),
  ),
  ground(
    "snow",
    ["#2f4c6c", "#52687c", "#6a645c"],
    "#d8f0ff",
    [
      silhouette(tables(20, 420, 210, 6, -0.1), "#5a7c9c", false),
      growing(fir, 21, 15, 600, 250, "#3a5874"),
      mound(54, "#4c7090"),
    ],
    [patches(22, "#e8f4ff", 0.12)],
    plant(fir, 140, "#5a7890", "#b4b4a8"),
  ),
  ground(
    "desert",
    ["#56503c", "#6a5434", "#6a4a26"],
    "#fff0c0",
    [silhouette(ridge(23, 380, 80, 3, 0.1), "#8a7c54"), silhouette(ridge(24, 500, 50, 4, 0.1), "#6c5c3c")],
    [patches(25, "#ffe0a0", 0.1)],
    boulder("#5a5444", "#9a7444"),
  ),
  ground(
    "canyon",
    ["#4a2c34", "#5c342a", "#6a3e22"],
    "#ffc8a0",
    [silhouette(tables(26, 470, 300, 5), "#8a4a44", false), silhouette(tables(27, 560, 180, 6), "#5c2e30", false)],
    [patches(28, "#2a1210"), things(29, 24, (x, y, size) => stone(x, y, 60 * size, 30 * size), "#2a1210", 0.25)],
    plant(cactus, 120, "#5a5448", "#8a8a4c"),
  ),
  ground(
    "marsh",
    ["#26403c", "#34422c", "#44401e"],
    "#d0e8c0",
    [growing(deadTree, 30, 11, 620, 420, "#182c2a"), mound(55, "#263e3a")],
    [patches(31, "#a8d8d0", 0.14), things(32, 40, (x, y, size) => reed(x, y, 70 * size), "#0f201c", 0.35)],
    plant((x, y, high) => reed(x - 14, y, high) + reed(x + 12, y, high * 0.8), 140, "#3f5c50", "#94904c"),
  ),
  ground(
    "shore",
    ["#204a60", "#4a5a54", "#6e5c38"],
    "#d0f4ff",
    [
      box(0, 300, WIDTH, 400, 0, fading("#3f88a4")),
      lines(
        across(14, (x, i) => `M${Math.round(x)} ${340 + ((i * 53) % 200)}h90`),
        "#d8f8ff",
        6,
        0.5,
      ),
    ],
    [patches(34, "#fff0c8", 0.1), lines(["M0 1000Q500 940 972 1000T1944 990"], "#e8fcff", 12, 0.25)],
    boulder("#3c5c6c", "#8a7854"),
  ),
  ground(
    "clouds",
    ["#4a5a90", "#7a709a", "#8a6a70"],
    "#ffe8f4",
    [shape(across(8, (x, i) => ring(x, 470 + (i % 3) * 40, 210, 110)).join(""), fading("#c8c8f0", 0.7))],
    [patches(36, "#ffffff", 0.16)],
    own => shape(ring(0, 0, 66, 30), { fill: own ? "#f0d4c8" : "#a8b0d8", alpha: 0.7 }),
  ),
  ground(
    "volcano",
    ["#2c2028", "#3a2022", "#4c2614"],
    "#ff9a5a",
    [silhouette(ridge(37, 430, 150, 4, 0.5), "#4a2a2c"), glow(972, 380, 420, "#ff6a24", 0.45)],
    [
      lines(
        across(12, (x, i) => `M${Math.round(x)} ${760 + ((i * 431) % 2300)}l70 26l40 -22l90 40l60 -14`),
        "#ff7a34",
        10,
        0.45,
      ),
    ],
    boulder("#3a3038", "#6c4030"),
  ),
  ground("street", ["#22304a", "#34344a", "#4a3a2c"], "#b8c8f0", [houses, lights], slabs("#0e1420"), lantern),
  ground(
    "avenue",
    ["#4c6472", "#66685e", "#6a5a3c"],
    "#ffffff",
    arches(5, "#a8b8c0", "#5c7482"),
    slabs("#20282c", 0.22),
    torch,
  ),
  ground(
    "church",
    ["#22343a", "#262c2a", "#3a2e1e"],
    "#bfe6dc",
    [windows("#c8ecdf", "#10191d"), beams],
    carpet("#6a2e2a"),
    candle,
  ),
  ground(
    "crypt",
    ["#20243a", "#2a2834", "#38301f"],
    "#a8b0f0",
    arches(6, "#3c4258", "#12141f"),
    slabs("#0a0c14"),
    candle,
  ),
  ground(
    "cave",
    ["#1e1c3a", "#262442", "#2e2c34"],
    "#8a90e8",
    hanging("#121028"),
    [patches(42, "#0a0818", 0.3), things(43, 20, (x, y, size) => stone(x, y, 60 * size, 36 * size), "#0a0818", 0.3)],
    fungus,
  ),
  ground(
    "mine",
    ["#24282c", "#30291f", "#40301a"],
    "#c8d0c8",
    [timber, hanging("#14161a")],
    [patches(44, "#0c0c0c", 0.25), rails],
    lantern,
  ),
  ground(
    "temple",
    ["#3c4244", "#4c4232", "#5a4424"],
    "#fff0c8",
    [pillars(7, "#8a8266"), box(0, 120, WIDTH, 70, 0, "#7a7258")],
    slabs("#1c180e"),
    torch,
  ),
  ground(
    "tower",
    ["#1c2450", "#2c2848", "#3c2c30"],
    "#b8c0ff",
    [
      windows("#3c5cc0", "#0e1024"),
      spread(46, 40).map(([x, share]) => disc(x, 110 + share * 420, 3 + share * 4, { fill: "#ffffff", alpha: 0.7 })),
    ],
    carpet("#4a3a7a"),
    torch,
  ),
  ground(
    "archive",
    ["#26342e", "#30302a", "#40321e"],
    "#d8ecc0",
    shelvesOf,
    [slabs("#0e120e"), path("#4a5a3a")],
    lantern,
  ),
  ground("forge", ["#2a1e20", "#38221c", "#4a2814"], "#ff8a4a", doors, [slabs("#0e0808"), path("#8a3a1a")], torch),
  ground(
    "arena",
    ["#3a2c34", "#4c362c", "#6a4a28"],
    "#ffdcb0",
    [stands, flags],
    [patches(49, "#f0c88a", 0.12), oval(972, 1640, 900, 1180, { edge: "#f0d8a0", thick: 12, alpha: 0.14 })],
    torch,
  ),
  ground(
    "hive",
    ["#2c1430", "#34182c", "#40221c"],
    "#e08af0",
    cells,
    [patches(50, "#12060f", 0.3), things(51, 26, (x, y, size) => ring(x, y, 34 * size, 12 * size), "#c87ad0", 0.16)],
    own => [
      lit(own, -40, "#e07af0"),
      oval(0, -34, 32, 46, { fill: own ? "#f0c8e8" : "#4a2c54", edge: own ? "#a85aa0" : "#2a1430", thick: 6 }),
    ],
  ),
];

// Which dungeon has which ground; a fight elsewhere takes that of its map.
const dungeons = Object.entries({
  archive: "死信库 不毕业书院 税署总楼 不归院查房廊",
  arena: "红牙斗场 鼓膛 战利品厅 半帆竞技场 瓜壳斗场",
  canyon: "坑底大车 失物招领",
  cave: "牙医洞 万芯蜡山 女东家的巢 脊骨长廊",
  church: "熄烛教堂",
  clouds: "最大的那瓶",
  crypt: "地窖下的地窖 钟绳井 不归院缝合室",
  forest: "月井倒影",
  forge: "最深的一炉 大灶上层 大灶炉膛 三里后厨 大灶食堂",
  hive: "一阶深渊虫巢 二阶深渊虫巢 三阶深渊虫巢 邪能裂隙 腐化之地 不归院绷带房",
  jungle: "半吞城 不归院药圃",
  meadow: "鼓面地图",
  mine: "大灶煤道 搁浅税船",
  snow: "倒着走的人 不归院冰库",
  temple: "搬沙遗迹 敲门神庙",
  tower: "竹楼九十九层 观星台东门 观星台西门 观星台北门 午钟楼",
  volcano: "大灶烟囱",
}).flatMap(([name, places]) => places.split(" ").map(place => [place, name]));

module.exports = { pictures, dungeons };
