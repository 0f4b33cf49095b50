// One landmark for each map: its width, its height and its parts, which stand on 0. That foot is in the picture's
// middle, 30 above its lower edge.
const { picture, placed } = require("../svg.js");

const all = Object.assign(
  {},
  ...["towers", "ships", "machines", "nature", "things"].map(theme => require(`./landmarks/${theme}.js`)),
);
const pictures = Object.entries(all).map(([map, [wide, high, parts]]) =>
  picture(`landmark/${map}`, wide, high + 10, placed(wide / 2, high - 20, parts)),
);

module.exports = { pictures };
