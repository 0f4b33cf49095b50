// What lies on the workshops' bench and is drawn with them. The measures are those of the screen; src/ui/look/
// BenchTemplates.xml puts the pictures together.
const { svgText } = require("../svg.js");

exports.draw = ({ add }) => {
  for (const part of ["./wood.js", "./mats.js", "./tools.js", "./scenes.js"]) {
    for (const picture of require(part).pictures) add("bench/" + picture.name, svgText(picture));
  }
};
