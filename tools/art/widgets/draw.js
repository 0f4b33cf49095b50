// What frames, holds and is pressed.
const { svgText } = require("../svg.js");

const themes = ["papers", "wood", "buttons", "marks", "bars", "shades", "battle", "blows", "schools", "waves", "gate"];

exports.draw = ({ add }) => {
  for (const theme of themes)
    for (const picture of require(`./${theme}.js`).pictures) add("look/" + picture.name, svgText(picture));
};
