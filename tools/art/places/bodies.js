// What a target stands in. Each theme gives names with a width, a height and the parts, which stand on 0. That foot is in
// the picture's middle, 30 above its lower edge. Where a building's own picture hangs, a fourth tells: [x and height of
// its middle, its size].
const { picture, placed } = require("../svg.js");

const themes = ["houses", "huts", "towers", "places", "camps", "finds", "people"];
const pictures = themes.flatMap(theme =>
  Object.entries(require(`./bodies/${theme}.js`)).map(([name, [wide, high, parts]]) =>
    picture(`body/${name}`, wide, high + 10, placed(wide / 2, high - 20, parts)),
  ),
);

const signs = Object.fromEntries(
  themes.flatMap(theme =>
    Object.entries(require(`./bodies/${theme}.js`)).map(([name, body]) => [name, body[3] ?? [0, 0, 0]]),
  ),
);

module.exports = { pictures, signs };
