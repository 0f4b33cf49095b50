// The title scene, the travellers, the torn pass, the emblem, the mark of the next trial and the six instructors.
const { svgText } = require("../svg.js");
const { instructors } = require("./instructors.js");

exports.draw = ({ add, pictures }) => {
  for (const theme of ["emblem", "travellers", "gate", "land", "torn", "trial"])
    for (const picture of require(`./${theme}.js`).pictures) add("start/" + picture.name, svgText(picture));
  for (const [key, drawing] of instructors(pictures)) add("beings/hero/" + key, drawing);
};
