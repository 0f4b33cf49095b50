// What the market's screens need beyond the widgets.
const { wayOf } = require("../signs.js");
const { svgText } = require("../svg.js");

const drawn = [];
exports.draw = ({ add, addTable }) => {
  drawn.forEach(([name, text]) => add("market/" + name, text));
  require("./scenes.js").pictures.forEach((picture) => add("market/" + picture.name, svgText(picture)));
  const places = Object.entries(houses).map(([name, [, , thread, hall, left, right, host = "-"]]) => [name, hall, left, right, thread, host]);
  addTable("houses", ["name", "hall", "left", "right", "light", "host"], places);
};

const ink = "#2a1608";
let defs = "";
let gradients = 0;

const rgb = (c) => [1, 3, 5].map((i) => parseInt(c.slice(i, i + 2), 16));
const mix = (a, b, t) => "#" + rgb(a).map((v, i) => Math.round(v + (rgb(b)[i] - v) * t).toString(16).padStart(2, "0")).join("");
const dark = (c, t) => mix(c, "#160e08", t);
const light = (c, t) => mix(c, "#fff4d8", t);
const stops = (list) => list.map(([at, c, a = 1]) => `<stop offset="${at}%" stop-color="${c}" stop-opacity="${a}"/>`).join("");
function lin(list, flat) {
  const id = "g" + ++gradients;
  defs += `<linearGradient id="${id}" x1="0%" y1="0%" x2="${flat ? 100 : 0}%" y2="${flat ? 0 : 100}%">${stops(list)}</linearGradient>`;
  return `url(#${id})`;
}
function rad(list) {
  const id = "g" + ++gradients;
  defs += `<radialGradient id="${id}" cx="50%" cy="50%" r="50%">${stops(list)}</radialGradient>`;
  return `url(#${id})`;
}
const edge = (w, c = ink) => `stroke="${c}" stroke-width="${w}" stroke-linejoin="round" stroke-linecap="round"`;
const rect = (x, y, w, h, r, fill, more = "") => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
const path = (d, fill, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;
const disc = (x, y, r, fill, more = "") => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
const oval = (x, y, rx, ry, fill, more = "") => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
const sign = (name, x, y, size, c) => `<g transform="translate(${x},${y}) scale(${size / 512})"><path fill="${c}" d="${wayOf(name)}"/></g>`;

function save(name, w, h, body) {
  drawn.push([name, `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}"><defs>${defs}</defs>${body}</svg>\n`]);
  defs = "";
  gradients = 0;
}

// Whoever trades for standing, points or other goods: emblem, cloth and thread, which colour the counter, too; and their
// hall, with what stands at its left and right. One hangs its flag upside down. Last whose face is seen there when nobody
// sells (content/services.tsv).
const houses = {
  晨钟城: ["ringing-bell", "#2f5fa8", "#f0c860", "stone", "arms", "glass"],
  深砧城: ["anvil", "#8a3a1c", "#f0a040", "stone", "forge", "bars"],
  银叶城: ["moon", "#1f6a66", "#dfeee8", "wood", "books", "night"],
  战鼓城: ["drum", "#a8261c", "#f6dca0", "cloth", "arms", "stairs"],
  齿轮学社: ["gears", "#6a5a8a", "#ffd070", "stone", "still", "loom", "人型31007"],
  暮钟城: ["candle-flame", "#5a4c70", "#f2e6c0", "stone", "shrine", "wardrobe"],
  沼影猎手: ["tribal-mask", "#4a5c34", "#d8e4c8", "cloth", "hearth", "plants", "人型61003"],
  图腾城: ["totem-head", "#4f7434", "#f0dca0", "cloth", "stores", "plants"],
  金鳞号: ["fish-scales", "#1f7460", "#ffd860", "stone", "strongroom", "bars"],
  两头锤: ["warhammer", "#2c2a2e", "#ff9a3c", "stone", "forge", "day"],
  早班团: ["old-lantern", "#c8892a", "#fff4d8", "wood", "stores", "day"],
  倒旗帮: ["pirate-hat", "#30404c", "#e8e0cc", "wood", "stores", "day", "人型61001"],
  半帆竞技场: ["crossed-swords", "#8a4a2c", "#f6e0b0", "cloth", "arms", "day"],
  瓜壳斗场: ["pumpkin", "#b8641c", "#fff0c0", "cloth", "arms", "plants"],
  地精兑换: ["trade", "#5a7a34", "#ffe070", "wood", "strongroom", "wardrobe"],
  通缉旧园丁: ["curling-vines", "#3a6a5c", "#e8f0c0", "stone", "shrine", "plants"],
  守桥营: ["stone-bridge", "#3f5f7a", "#f0e0b0", "stone", "arms", "bars", "人型11144"],
  过桥营: ["arch-bridge", "#8a4a2a", "#f6dca0", "cloth", "hearth", "stairs", "人型51008"],
  关闸队: ["valve", "#2a5a7a", "#cfe8f0", "stone", "still", "bars", "人型11381"],
  开闸队: ["waterfall", "#b0502a", "#ffe0b0", "wood", "still", "day", "人型51072"],
  山顶团: ["mountaintop", "#5a6a8a", "#f4f0e0", "stone", "arms", "dusk", "人型11187"],
  山脚团: ["mountain-climbing", "#6a6a34", "#f0e0a0", "cloth", "arms", "day", "人型51025"],
  白牙镇: ["tooth", "#8a3a44", "#fff4e0", "cloth", "stores", "day", "人型7719"],
  分期镇: ["calendar", "#3a6a7a", "#ffe8a0", "wood", "books", "plants", "人型7232"],
  挪窝镇: ["old-wagon", "#b87a2a", "#fff0d0", "cloth", "stores", "day", "人型7172"],
  拓印镇: ["boot-prints", "#4a6a9a", "#eef4fa", "wood", "books", "dusk", "人型12325"],
  杂货帮: ["swap-bag", "#5a4a3a", "#e8c878", "wood", "stores", "bars", "人型11090"],
  没来过: ["hidden", "#6a6a72", "#d8d8de", "stone", "stores", "wardrobe"],
  三日集: ["basket", "#4a8a4a", "#fff0b0", "cloth", "stores", "day", "人型12326"],
  娘家部: ["dress", "#b03a5a", "#ffe0d0", "cloth", "hearth", "plants", "半人马"],
  婆家部: ["engagement-ring", "#9a2a2a", "#ffd878", "cloth", "hearth", "stairs", "半人马"],
  年轮圈: ["holy-oak", "#3a6a3a", "#e0f0b0", "wood", "shrine", "plants", "人型41001"],
  灰旗营: ["tattered-banner", "#6e6e6a", "#e8e4d8", "cloth", "arms", "day", "人型71001"],
  六封邮局: ["envelope", "#a8341c", "#fff0d8", "wood", "books", "loom", "人型71042"],
  候补王室: ["crown", "#6a2c7a", "#ffd860", "stone", "strongroom", "glass", "人型11168"],
  蜂蜜部: ["honeypot", "#c8821c", "#fff0b0", "wood", "books", "dusk", "熊怪"],
};
for (const [name, [emblem, cloth, thread]] of Object.entries(houses)) {
  const folds = lin([[0, dark(cloth, 0.2)], [20, light(cloth, 0.1)], [50, cloth], [80, light(cloth, 0.08)], [100, dark(cloth, 0.22)]], true);
  save("banner_" + name, 560, 620,
    path("M50 34h460v480l-230 92l-230 -92z", folds, edge(9)) +
    path("M82 58v434l198 80l198 -80V58", "none", edge(12, thread)) +
    disc(280, 266, 172, thread, edge(7)) + disc(280, 266, 152, dark(cloth, 0.15)) + `<g transform="rotate(${name === "倒旗帮" ? 180 : 0} 280 266)">${sign(emblem, 168, 154, 224, thread)}</g>` +
    rect(8, 14, 544, 34, 17, lin([[0, "#e0b070"], [100, "#7a4c28"]]), edge(7)));
  // The counter, seen from before it
  const front = dark(cloth, 0.35);
  save("counter_" + name, 200, 200,
    rect(0, 0, 200, 200, 0, lin([[0, dark(front, 0.5)], [26, front], [100, dark(front, 0.4)]])) +
    rect(0, 0, 200, 30, 0, lin([[0, light(thread, 0.3)], [60, thread], [100, dark(thread, 0.45)]])) +
    rect(0, 0, 200, 4, 0, ink) + rect(0, 30, 200, 5, 0, ink));
}

// An offer's days: the candle's body stands apart, the flame sits on it
save("candle_holder", 128, 44, oval(64, 25, 58, 16, lin([[0, "#ffd98a"], [100, "#a8701f"]]), edge(5)));
save("candle", 56, 60, rect(4, 4, 48, 52, 9, lin([[0, "#fffdf0"], [60, "#f3e2b8"], [100, "#cfae74"]], true), edge(5)));
for (const [name, top, low] of [["flame", "#ffb02a", "#fff0a0"], ["flame_low", "#ff5a2a", "#ffc04a"]])
  save(name, 140, 140, disc(70, 70, 66, rad([[0, top, 0.7], [100, top, 0]])) + path("M70 100v18", "none", edge(5)) +
    path("M70 38C96 70 88 102 70 102S44 70 70 38Z", lin([[0, top], [100, low]]), edge(4, "#8a3a10")));

// Letters
const body = (a, b) => rect(6, 116, 560, 330, 12, lin([[0, a], [100, b]]), edge(7)) + path("M14 436L240 268M558 436L332 268", "none", edge(5, "#b8935a"));
const wax = (x, y, r) => {
  let d = "";
  for (let i = 0; i < 14; i++) {
    const a = (i * Math.PI) / 7, q = r * (i % 2 ? 1.06 : 0.95);
    d += (i ? "L" : "M") + (x + q * Math.cos(a)).toFixed(1) + " " + (y + q * Math.sin(a)).toFixed(1);
  }
  return path(d + "Z", lin([[0, "#c85a48"], [100, "#b0281c"]]), edge(6, "#5d1a12")) + disc(x, y, r * 0.66, "none", edge(5, "#7a2015")) + sign("hunting-horn", x - r * 0.44, y - r * 0.44, r * 0.88, "#ffd0b8");
};
save("letter_new", 572, 452, body("#fff8e4", "#f0dcae") + path("M10 122L286 314L562 122Z", "#fffcf0", edge(6)) + wax(286, 274, 62));
save("letter_read", 572, 452, path("M6 122L286 12L566 122Z", "#cfb98c", edge(6)) + rect(50, 72, 472, 220, 6, "#fffdf4", edge(5)) +
  path("M96 106h380M96 140h260", "none", edge(6, "#c9a468")) + body("#ecdcb8", "#cfb98c") + path("M10 124L286 294L562 124", "none", edge(5, "#b8935a")));

// Gifts: what standing and loyalty look like, and the chest that takes them
save("standing", 96, 96, sign("vertical-banner", 4, 4, 88, "#a8483a"));
save("loyalty", 96, 96, sign("shaking-hands", 4, 4, 88, "#3f7a6a"));
const board = (y) => rect(34, y, 712, 82, 6, lin([[0, "#c08a54"], [100, "#8f5f34"]]), edge(6));
const leg = (x) => rect(x, 0, 72, 290, 10, lin([[0, "#b07c48"], [100, "#6d4526"]]), edge(7)) + disc(x + 36, 40, 8, ink) + disc(x + 36, 250, 8, ink);
save("gifts", 780, 300, board(20) + board(106) + board(192) + leg(6) + leg(702));

// Where they lie: a deep box with its board
save("pigeonhole", 620, 454, rect(3, 3, 614, 440, 12, lin([[0, "#4a2e1a"], [30, "#7a5230"], [100, "#9a6c40"]]), edge(6, "#120904")) +
  rect(0, 426, 620, 26, 8, lin([[0, "#c08a54"], [100, "#7a4c28"]]), edge(5)));
// The post's stamp, cancelled
const holes = (x, y, dx, dy, n) => [...Array(n)].map((_, i) => disc(x + i * dx, y + i * dy, 8, "#cfb27c")).join("");
save("stamp", 500, 360, `<g transform="rotate(4 350 170)">` + rect(228, 12, 250, 316, 4, "#fffdf0", edge(4, "#cfb27c")) + holes(240, 12, 25, 0, 10) + holes(240, 328, 25, 0, 10) +
  holes(228, 24, 0, 24.5, 13) + holes(478, 24, 0, 24.5, 13) + rect(252, 36, 202, 268, 2, lin([[0, "#7aa6c0"], [100, "#3a6a8a"]]), edge(4)) + sign("mailbox", 268, 84, 170, "#fff4d8") + "</g>" +
  disc(236, 258, 84, "none", edge(6, "#a8584a")) + disc(236, 258, 62, "none", edge(4, "#a8584a")) +
  [0, 1, 2].map((i) => path(`M8 ${228 + i * 30}q18 -18 36 0t36 0t36 0t36 0`, "none", edge(5, "#a8584a"))).join(""));

// A plot where nothing has been built yet; its foot is 30 above the lower edge
const post = (x, y) => rect(x - 9, y - 110, 18, 112, 5, "#a8713f", edge(5));
const beam = (i) => rect(90 + i * 14, 120 - i * 30, 220 - i * 28, 30, 8, ["#b07c48", "#c08a54", "#a8713f"][i], edge(5));
save("plot", 400, 214, oval(200, 160, 190, 44, "#8a6a3a", 'opacity=".45"') + post(50, 130) + post(350, 130) + path("M50 44Q200 80 350 44", "none", edge(8, "#f3e3b8")) +
  beam(0) + beam(1) + beam(2) + post(30, 184) + post(370, 184) + path("M30 98Q200 142 370 98M30 98L50 44M370 98L350 44", "none", edge(8, "#f3e3b8")));

// The magic box: cells of 290 lie in its sockets, the vial in its tube
const star = (x, y, s) => sign("polar-star", x, y, s, "#f0c868");
const corner = (x, d) => path(`M${x} 876q${d * 150} 0 ${d * 150} 150H${x + d * 30}q${-d * 30} 0 ${-d * 30} -30Z`, lin([[0, "#ffd878"], [100, "#a8701f"]]), edge(8)) + disc(x + d * 52, 976, 13, "#fff0c0", edge(5));
save("magic_box", 1660, 1040,
  path("M78 180L188 10H1472L1582 180Z", lin([[0, "#3b2560"], [100, "#6a4690"]]), edge(9)) + path("M140 170L226 40H1434L1520 170Z", "#8a64c0", edge(6, "#f0c060")) +
  rect(38, 180, 1584, 846, 34, lin([[0, "#7a50a8"], [50, "#5a3a86"], [100, "#3a2560"]]), edge(10)) + corner(38, 1) + corner(1622, -1) +
  star(118, 350, 56) + star(1486, 350, 56) + star(158, 550, 36) + star(1466, 550, 36) +
  rect(12, 150, 1636, 84, 18, lin([[0, "#ffe08a"], [50, "#d0922c"], [100, "#8a5a1a"]]), edge(8)) + rect(30, 162, 1600, 10, 5, "#fff6d0", 'opacity=".7"'));
save("socket", 342, 342, rect(5, 5, 332, 332, 40, "#241540", edge(8, "#f0c060")));
