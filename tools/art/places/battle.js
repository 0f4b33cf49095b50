// Grounds for battles, the whole screen high. Above the enemy's half lies cold light, below one's own a warm one.
// The fields begin at y 290 and leave 72 free on both sides: there stands a row of props, dark above, lit below.
const { box, disc, oval, shape, darker, lighter, down, picture } = require("../svg.js");
const { WIDTH, ridge, tables, spread } = require("./land.js");
const { ring, fir, trunk, crown, palm, deadTree, tuft, reed, leaf, stone, cactus } = require("./plants.js");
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

// colours: the sky or wall behind, then the ground from the enemy's side to one's own. light: behind the enemy
function ground(name, [top, far, middle, near], light, backdrop, floor, prop) {
  return picture(`battle/${name}`, WIDTH, HIGH, [
    box(0, 0, WIDTH, HIGH, 0, down(top, [lighter(top, 0.2), 13], [far, 19], [middle, 48], [near, 76], darker(near, 0.2))),
    blot(972, 420, 1300, 460, light, 0.5),
    backdrop,
    floor,
    blot(972, 2560, 1500, 1040, "#ffdc96", 0.2),
    props(prop),
    box(0, 0, WIDTH, 240, 0, down(["#0a1014", 0, 0.6], ["#0a1014", 60, 0.35], ["#0a1014", 100, 0])),
  ]);
}

const pictures = [
  ground(
    "meadow",
    ["#b4d4cc", "#7fa278", "#8a9e58", "#a3a158"],
    "#d8ecc8",
    [silhouette(ridge(3, 420, 60, 4), "#3f6468"), silhouette(ridge(5, 520, 40, 5), "#2f4c40")],
    [
      patches(6, "#c4cc74", 0.3),
      things(7, 60, (x, y, size) => tuft(x, y, 40 * size), "#5c7a3a", 0.5),
      things(8, 34, (x, y, size) => ring(x, y, 8 * size), "#fff4c8", 0.8),
      path("#dcc88c"),
    ],
    plant(tuft, 130, "#3f6a4c", "#66782e"),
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
    plant(fir, 170, "#23483c", "#3f5a30"),
  ),
  ground(
    "jungle",
    ["#8ecfa4", "#2f7c62", "#468650", "#839844"],
    "#a8f0b8",
    [growing(crown, 15, 11, 640, 470, "#124038"), growing(palm, 16, 9, 640, 430, "#0c2c28"), mound(53, "#143a36")],
    [patches(17, "#123c2c", 0.22), things(18, 60, (x, y, size) => leaf(x, y, 60 * size, 15, 50), "#a8e07a", 0.35)],
    plant(
      (x, y, high) => [-50, -20, 15, 50].map(angle => leaf(x, y, high, 26, angle)).join(""),
      130,
      "#174c3e",
      "#466e28",
    ),
  ),
  ground(
    "snow",
    ["#b8d4ea", "#8fb4d2", "#abc7dc", "#cbd9e2"],
    "#d8f0ff",
    [
      silhouette(tables(20, 420, 210, 6, -0.1), "#5a7c9c", false),
      growing(fir, 21, 15, 600, 250, "#3a5874"),
      mound(54, "#4c7090"),
    ],
    [patches(22, "#f4faff", 0.4), things(9, 26, (x, y, size) => fir(x, y, 34 * size), "#5c7c98", 0.4)],
    plant(fir, 170, "#3c5c78", "#5f7a8a"),
  ),
  ground(
    "desert",
    ["#e8d8a8", "#c7ab70", "#cda663", "#c9934f"],
    "#fff0c0",
    [silhouette(ridge(23, 380, 80, 3, 0.1), "#8a7c54"), silhouette(ridge(24, 500, 50, 4, 0.1), "#6c5c3c")],
    [patches(25, "#ffe6ac", 0.3), things(24, 22, (x, y, size) => stone(x, y, 46 * size, 24 * size), "#8a6434", 0.45)],
    boulder("#7c6a48", "#a87840"),
  ),
  ground(
    "canyon",
    ["#eec0a0", "#aa6450", "#b36e4a", "#be8048"],
    "#ffc8a0",
    [silhouette(tables(26, 470, 300, 5), "#8a4a44", false), silhouette(tables(27, 560, 180, 6), "#5c2e30", false)],
    [patches(28, "#7a3a30", 0.25), things(29, 24, (x, y, size) => stone(x, y, 60 * size, 30 * size), "#6a2e26", 0.5)],
    plant(cactus, 150, "#4c5a44", "#5c6c34"),
  ),
  ground(
    "marsh",
    ["#bcd2b4", "#64897a", "#76895a", "#8d8b50"],
    "#d0e8c0",
    [growing(deadTree, 30, 11, 620, 420, "#182c2a"), mound(55, "#263e3a")],
    [patches(31, "#a8dcdc", 0.35), things(32, 40, (x, y, size) => reed(x, y, 70 * size), "#2c4030", 0.6)],
    plant((x, y, high) => reed(x - 14, y, high) + reed(x + 12, y, high * 0.8), 160, "#2c4a3e", "#4c5428"),
  ),
  ground(
    "shore",
    ["#bfe6ee", "#4b9cb4", "#b0a880", "#cfb278"],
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
    [patches(34, "#fff0c8", 0.3), lines(["M0 1000Q500 940 972 1000T1944 990"], "#e8fcff", 12, 0.25)],
    boulder("#3c6478", "#94805a"),
  ),
  ground(
    "clouds",
    ["#c4cdf2", "#8f9fd8", "#b3a6d4", "#dab4b8"],
    "#ffe8f4",
    [shape(across(8, (x, i) => ring(x, 470 + (i % 3) * 40, 210, 110)).join(""), fading("#c8c8f0", 0.7))],
    [patches(36, "#ffffff", 0.35)],
    own => shape(ring(0, 0, 66, 30), { fill: own ? "#f0d4c8" : "#a8b0d8", alpha: 0.7 }),
  ),
  ground(
    "volcano",
    ["#a8564a", "#57383e", "#6e3e38", "#8c4e2e"],
    "#ff9a5a",
    [silhouette(ridge(37, 430, 150, 4, 0.5), "#4a2a2c"), glow(972, 380, 420, "#ffb04a", 0.6)],
    [
      lines(
        across(12, (x, i) => `M${Math.round(x)} ${760 + ((i * 431) % 2300)}l70 26l40 -22l90 40l60 -14`),
        "#ffa04a",
        12,
        0.8,
      ),
    ],
    boulder("#3a3038", "#6c4030"),
  ),
  ground("street", ["#7486b4", "#4c5f84", "#60647c", "#8a765c"], "#b8c8f0", [houses, lights], slabs("#0e1420"), lantern),
  ground(
    "avenue",
    ["#d4e2e6", "#90a8b2", "#a4a69a", "#b39f76"],
    "#ffffff",
    arches(5, "#a8b8c0", "#5c7482"),
    slabs("#20282c", 0.22),
    torch,
  ),
  ground(
    "church",
    ["#7f9ea0", "#4f6c70", "#66706c", "#8a765e"],
    "#bfe6dc",
    [windows("#c8ecdf", "#10191d"), beams],
    carpet("#6a2e2a"),
    candle,
  ),
  ground(
    "crypt",
    ["#6f78a6", "#4d567e", "#5d5c78", "#7c6a62"],
    "#a8b0f0",
    arches(6, "#3c4258", "#12141f"),
    slabs("#0a0c14"),
    candle,
  ),
  ground(
    "cave",
    ["#5a5ca4", "#4a4b86", "#595b94", "#6a5f96"],
    "#8a90e8",
    hanging("#121028"),
    [patches(42, "#7c80c4", 0.25), things(43, 20, (x, y, size) => stone(x, y, 60 * size, 36 * size), "#2c2a5a", 0.5)],
    fungus,
  ),
  ground(
    "mine",
    ["#7c8688", "#545c60", "#6a5e4c", "#8c6e46"],
    "#c8d0c8",
    [timber, hanging("#14161a")],
    [patches(44, "#3a2c1c", 0.25), rails],
    lantern,
  ),
  ground(
    "temple",
    ["#d8d4b8", "#90938a", "#a39272", "#b2935e"],
    "#fff0c8",
    [pillars(7, "#8a8266"), box(0, 120, WIDTH, 70, 0, "#7a7258")],
    slabs("#1c180e"),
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
    torch,
  ),
  ground(
    "archive",
    ["#8ca894", "#5a7668", "#6e7060", "#8f764e"],
    "#d8ecc0",
    shelvesOf,
    [slabs("#0e120e"), carpet("#4c7a54")],
    lantern,
  ),
  ground(
    "forge",
    ["#9c5a44", "#66423e", "#7e5040", "#a06436"],
    "#ff8a4a",
    doors,
    [slabs("#2a1410"), things(48, 46, (x, y, size) => ring(x, y, 7 * size), "#ffc45a", 0.8)],
    torch,
  ),
  ground(
    "arena",
    ["#dcb89c", "#947068", "#b08a66", "#cda468"],
    "#ffdcb0",
    [stands, flags],
    [patches(49, "#f4d49c", 0.3), oval(972, 1640, 900, 1180, { edge: "#fff0c8", thick: 14, alpha: 0.4 })],
    torch,
  ),
  ground(
    "hive",
    ["#93549c", "#67397a", "#744270", "#8a544e"],
    "#e08af0",
    cells,
    [patches(50, "#4a1c4e", 0.3), things(51, 26, (x, y, size) => ring(x, y, 34 * size, 12 * size), "#e0a0e0", 0.4)],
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
