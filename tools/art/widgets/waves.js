// Between two waves: a window for each, lit when it is won, glowing when it comes next. After the last: how it ended.
const { down, lamp, disc, shape, oval, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const arch = (x, top, width, foot, look) => {
  const half = width / 2, spring = top + width * 0.78;
  return shape(`M${x} ${foot}L${x} ${spring}C${x} ${top + width * 0.3} ${x + half * 0.55} ${top + width * 0.1} ${x + half} ${top}` +
    `C${x + half * 1.45} ${top + width * 0.1} ${x + width} ${top + width * 0.3} ${x + width} ${spring}L${x + width} ${foot}Z`, look);
};
const window = (frame, glass, glow) => [
  glow ? oval(150, 220, 150, 220, { fill: lamp([glow, 0, 0.55], [glow, 60, 0.25], [glow, 100, 0]) }) : "",
  arch(22, 22, 256, 436, { fill: frame, edge: "#140d08", thick: 6 }),
  arch(44, 56, 212, 432, { fill: glass, edge: "#140d08", thick: 4 }),
];

const medal = (rim, ground, name, look) => [
  disc(110, 110, 104, { fill: rim, edge: "#2a1810", thick: 8 }),
  disc(110, 110, 84, { fill: ground, edge: "#2a1810", thick: 5 }),
  sign(name, 46, 46, 128, look),
];

module.exports = {
  title: "Between two waves and after them",
  pictures: [
    picture("window_won", 300, 440, window("#2b2420", down("#fffbe8", "#ffd98a", "#f2ae4a"), "#ffc860")),
    picture("window_next", 300, 440, window(down("#ffe9a8", "#d99a32"), down("#ffe6c8", "#ff9a78", "#d84a30"), "#ff8a50")),
    picture("window_ahead", 300, 440, window("#1c2226", down("#b8c4c8", "#8496a0", "#5c6c76"))),
    picture("medal_won", 220, 220,
      medal(down("#ffe691", "#c9822a"), lamp("#5c4630", "#20150d"), "laurels", down("#fff3c0", "#e0a23a"))),
    picture("medal_lost", 220, 220,
      medal(down("#8c8478", "#4a443c"), lamp("#4c4a48", "#1c1a18"), "shattered-sword", "#d8d0c0")),
  ],
};
