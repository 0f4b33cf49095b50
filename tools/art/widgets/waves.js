// Between two waves: a window for each, lit when it is won, glowing when it comes next. After the last: how it ended.
const { down, across, lamp, round, box, disc, shape, oval, ray, placed, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const arch = (x, top, width, foot, look) => {
  const half = width / 2, spring = top + width * 0.78;
  return shape(`M${x} ${foot}L${x} ${spring}C${x} ${top + width * 0.3} ${x + half * 0.55} ${top + width * 0.1} ${x + half} ${top}` +
    `C${x + half * 1.45} ${top + width * 0.1} ${x + width} ${top + width * 0.3} ${x + width} ${spring}L${x + width} ${foot}Z`, look);
};
const window = (frame, glass, glow) => [
  glow ? [42, 32, 22, 12].map(thick => arch(22, 22, 256, 436, { edge: glow, thick, alpha: 0.18 })) : "",
  arch(22, 22, 256, 436, { fill: frame, edge: "#140d08", thick: 6 }),
  arch(44, 56, 212, 432, { fill: glass, edge: "#140d08", thick: 4 }),
];

// In the open land a tent of hides stands for each: one looks into it.
const HIDES = "M150 62Q226 214 292 404Q150 430 8 404Q74 214 150 62Z", DOOR = "M150 104Q196 250 236 414Q150 426 64 414Q104 250 150 104Z";
const bush = (x, size) => {
  const leaves = [[-0.7, 0.1, 0.6], [0.7, 0.14, 0.6], [0, -0.2, 0.8]].map(([aside, up, radius]) => [x + aside * size, 408 + up * size, radius * size]);
  return [
    leaves.map(([at, y, radius]) => disc(at, y, radius + 4, "#2e3a1c")),
    leaves.map(([at, y, radius]) => disc(at, y, radius, down("#86a054", "#5f7a3c"))),
  ];
};
const tent = (light, glow) => [
  oval(150, 416, 148, 22, { fill: "#140d08", alpha: 0.35 }),
  glow ? [46, 34, 22].map(thick => shape(HIDES, { edge: glow, thick, alpha: 0.2 })) : "",
  ["#140d08", "#8a5c34"].map((edge, i) => shape("M128 118L176 14M172 118L124 14M150 112V6", { edge, thick: i ? 7 : 15, ends: true })),
  glow ? shape("M154 8L214 24L154 44Z", { fill: glow, edge: "#140d08", thick: 4 }) : "",
  shape(HIDES, { fill: across("#d0a070", ["#b8845a", 40], "#7c5034"), edge: "#140d08", thick: 6 }),
  shape("M92 212L74 206M64 300L42 292M208 212L226 206M236 300L258 292", { edge: "#4a2c18", thick: 4, alpha: 0.45, ends: true }),
  shape(DOOR, { fill: light, edge: "#140d08", thick: 5 }),
  // The hides that are folded back from the door
  shape("M150 104Q104 250 64 414L36 408Q84 242 150 104ZM150 104Q196 250 236 414L264 408Q216 242 150 104Z", { fill: "#e8c498", edge: "#140d08", thick: 4 }),
  bush(37, 24), bush(268, 20),
];

const medal = (rim, ground, name, look) => [
  disc(110, 110, 104, { fill: rim, edge: "#2a1810", thick: 8 }),
  disc(110, 110, 84, { fill: ground, edge: "#2a1810", thick: 5 }),
  sign(name, 46, 46, 128, look),
];

// A cloak on the ground, and a candle beside it.
const fallen = [
  shape("M20 128C40 84 92 66 150 70C210 66 262 90 286 128C200 142 100 142 20 128Z", { fill: down("#6c6660", "#38322e"), edge: "#1c1612", thick: 6 }),
  shape("M84 126Q98 92 132 78M150 128Q160 96 150 76M214 126Q204 96 176 78", { edge: "#1c1612", thick: 5, alpha: 0.5 }),
  disc(300, 70, 68, round(["#ffc860", 0, 0.55], ["#ffb040", 60, 0.2], ["#ffb040", 100, 0])),
  shape("M288 72h26v58h-26Z", { fill: down("#fff0cc", "#b89a68"), edge: "#4a3420", thick: 4 }),
  shape("M301 26Q320 54 301 68Q282 54 301 26Z", { fill: "#fff0b8", edge: "#ffb03a", thick: 5 }),
];
// Light on somebody who has become better.
const risen = [
  ray([165, 0, 100], [165, 262, 148], ["#ffe691", 0, 0.05], ["#ffe691", 100, 0.8]),
  oval(165, 262, 148, 26, { fill: "#ffd860", edge: "#fff3c0", thick: 6, alpha: 0.8 }),
];

// Behind how it ended, as wide as the screen: light that bursts from the medal, or gloom, with rain where there is a sky.
const wedge = (angle, half, long) => [-half, half].map(aside => {
  const turn = (angle + aside) * Math.PI / 180;
  return `${Math.round(972 + Math.cos(turn) * long)} ${Math.round(278 + Math.sin(turn) * long)}`;
});
const rays = [
  placed(972, 278, disc(0, 0, 1500, round(["#ffd070", 0, 0.85], ["#ffc050", 40, 0.42], ["#ffb040", 100, 0]))),
  Array.from({ length: 24 }, (_, i) => {
    const [left, right] = wedge(i * 15 + 4, i % 2 ? 2.6 : 4.2, 1500 - i % 3 * 160);
    return shape(`M972 278L${left}L${right}Z`, round(["#fffbe0", 0, 0.95], ["#fff0b0", 55, 0.45], ["#ffe9a0", 100, 0]));
  }),
];
// What the winners stand on: a carpet under petals, between two standards that rise beside the ribbon.
const standard = [
  oval(0, 1130, 70, 16, { fill: "#140d08", alpha: 0.35 }),
  box(-11, 0, 22, 1130, 8, { fill: across("#e8b860", "#8a5424"), edge: "#2a1810", thick: 5 }),
  disc(0, -14, 26, { fill: down("#ffe691", "#c9822a"), edge: "#2a1810", thick: 5 }),
  shape("M-86 70H86V400L0 336L-86 400Z", { fill: down("#c8403a", "#8c2028"), edge: "#2a1810", thick: 6 }),
  shape("M-70 84H70V366L0 316L-70 366Z", { edge: "#f0c060", thick: 6 }),
  box(-104, 52, 208, 22, 8, { fill: "#e0a84c", edge: "#2a1810", thick: 5 }),
  sign("laurels", -56, 148, 112, down("#fff3c0", "#e0a23a")),
];
const carpet = [
  shape("M362 0H1582L1934 2460H10Z", { fill: "#140d08", alpha: 0.25 }),
  shape("M380 0H1564L1904 2460H40Z", { fill: down("#84262c", ["#b83c3a", 40], "#8a262c"), edge: "#3c1014", thick: 6 }),
  shape("M416 0L102 2460M1528 0L1842 2460", { edge: "#f0c060", thick: 14 }),
  shape("M446 0L150 2460M1498 0L1794 2460", { edge: "#f0c060", thick: 5, alpha: 0.7 }),
  ["#ffe9a0", "#ffffff", "#f08a7a"].map((fill, k) => shape(Array.from({ length: 34 }, (_, i) => {
    const y = 60 + (i * 839 + k * 307) % 2340, half = 520 + y / 9, long = 15 + y / 200;
    const x = Math.round(972 - half + (i * 577 + k * 263) % (2 * half));
    return `M${x} ${y}q${long} ${-long * 0.7} ${2 * long} 0q${-long} ${long * 0.7} ${-2 * long} 0Z`;
  }).join(""), { fill, edge: "#4a141a", thick: 3, alpha: 0.85 })),
];
const honours = [placed(0, 400, carpet), [96, 1848].map(x => placed(x, 30, standard))];
const gloom = box(0, 0, 1944, 1700, 0, down(["#0c1420", 0, 0.7], ["#0c1420", 45, 0.35], ["#0c1420", 100, 0]));
const rain = [
  gloom,
  [0.5, 0.28].map((alpha, k) => shape(Array.from({ length: 46 }, (_, i) => {
    const x = (i * 547 + k * 211) % 1984, y = (i * 811 + k * 397) % 1560, long = 70 + i * 37 % 60;
    return `M${x} ${y}l${Math.round(-long / 6)} ${long}`;
  }).join(""), { edge: "#c8dcec", thick: k ? 4 : 3, alpha, ends: true })),
];

// Over the wall that the windows are in: dark towards its ends, a candle between them
const stick = x => [
  disc(x, 318, 170, round(["#ffb850", 0, 0.5], ["#ffa840", 45, 0.18], ["#ffa840", 100, 0])),
  box(x - 44, 408, 88, 16, 6, { fill: "#5c4028", edge: "#1c1008", thick: 4 }),
  box(x - 17, 344, 34, 66, 6, { fill: down("#fff0cc", "#c0a070"), edge: "#4a3420", thick: 4 }),
  shape(`M${x} 270Q${x + 24} 312 ${x} 336Q${x - 24} 312 ${x} 270Z`, { fill: "#fff8d0", edge: "#ffb03a", thick: 6 }),
];
const dusk = [
  box(0, 0, 1944, 452, 0,
    across(...[[0, 0.88], [30, 0.5], [50, 0.34], [70, 0.5], [100, 0.88]].map(([at, alpha]) => ["#0c0c18", at, alpha]))),
  box(0, 0, 1944, 120, 0, down(["#080810", 0, 0.7], ["#080810", 100, 0])),
  [150, 1794].map(stick),
];

module.exports = {
  title: "Between two waves and after them",
  pictures: [
    picture("window_won", 300, 440, window("#2b2420", down("#fffbe8", "#ffd98a", "#f2ae4a"), "#ffc860")),
    picture("window_next", 300, 440, window(down("#ffe9a8", "#d99a32"), down("#ffe6c8", "#ff9a78", "#d84a30"), "#ff8a50")),
    picture("window_ahead", 300, 440, window("#1c2226", down("#b8c4c8", "#8496a0", "#5c6c76"))),
    picture("camp_won", 300, 440, tent(down("#fff3cc", "#ffdf98", "#e8b35c"), "#ffc860")),
    picture("camp_next", 300, 440, tent(down("#fff0d8", "#ffc0a0", "#e07850"), "#ff8a50")),
    picture("camp_ahead", 300, 440, tent(down("#e2e0d2", "#bfbfae", "#94988a"))),
    picture("medal_won", 220, 220,
      medal(down("#ffe691", "#c9822a"), lamp("#5c4630", "#20150d"), "laurels", down("#fff3c0", "#e0a23a"))),
    picture("medal_lost", 220, 220,
      medal(down("#8c8478", "#4a443c"), lamp("#4c4a48", "#1c1a18"), "shattered-sword", "#d8d0c0")),
    picture("wall_dusk", 1944, 452, dusk),
    picture("triumph", 1944, 1700, rays),
    picture("honours", 1944, 2860, honours),
    picture("gloom", 1944, 1700, gloom),
    picture("rain", 1944, 1700, rain),
    picture("fallen", 380, 160, fallen),
    picture("risen", 330, 290, risen),
  ],
};
