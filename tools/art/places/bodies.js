// What a target stands in. Its own picture hangs on the front: a square of 172, its middle 98 above the foot.
// Each theme gives names with a width, a height and the parts, which stand on 0. That foot is in the picture's middle,
// 30 above its lower edge.
const { picture, placed } = require("../svg.js");

const themes = ["houses", "towers", "places", "camps", "finds", "people"];
const pictures = themes.flatMap(theme =>
  Object.entries(require(`./bodies/${theme}.js`)).map(([name, [wide, high, parts]]) =>
    picture(`body/${name}`, wide, high + 10, placed(wide / 2, high - 20, parts)),
  ),
);

module.exports = { pictures };
