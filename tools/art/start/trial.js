// The mark of the recruits' next fight.
const { down, disc, picture } = require("../svg.js");
const { sign } = require("../signs.js");

const fight = [
  disc(90, 96, 82, { fill: "#2a160a", alpha: 0.35 }),
  disc(90, 90, 80, { fill: down("#ffe27a", "#e89a26"), edge: "#7a4a14", thick: 8 }),
  disc(90, 90, 70, { edge: "#fff3c0", thick: 4, alpha: 0.8 }),
  sign("crossed-swords", 38, 38, 104, "#5a2f12"),
];

module.exports = { pictures: [picture("fight", 180, 186, fight)] };
