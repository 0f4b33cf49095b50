// What lies behind, around or beside the pictures of people and things.
const { box, disc, shape, down, round, picture } = require("../svg.js");

// The ground of round pictures, white, to be tinted, and the ring around them
const medal = picture("mark/medal", 180, 180, disc(90, 90, 88, round("#ffffff", "#9a8e80")));
const ring = picture("mark/ring", 180, 180, [
  disc(90, 90, 84, { edge: "#5f422c", thick: 11 }),
  disc(90, 90, 88, { edge: "#ffe9b0", thick: 3, alpha: 0.5 }),
]);

// How many monsters: the number stands on this shield, white, to be tinted.
const shield = { fill: down("#ffffff", "#d0d0d0"), edge: "#fff0c8", thick: 6 };
const tier = picture("mark/tier", 78, 98, shape("M5 5H73V51Q73 79 39 93Q5 79 5 51Z", shield));

// What somebody offers is written on a pennant. Nine parts, as high as here.
const cloth = { fill: down("#3f7f86", "#295a63"), edge: "#173b43", thick: 4 };
const pennant = picture("mark/pennant", 160, 66, shape("M2 2H156L138 33L156 64H2Z", cloth), 14);

// Whose name it is: the land shows through. Nine parts
const plate = picture("mark/plate", 60, 60, [
  box(1.5, 1.5, 57, 57, 16, { fill: "#fff6e0", alpha: 0.66 }),
  box(1.5, 1.5, 57, 57, 16, { edge: "#8a6238", thick: 3, alpha: 0.2 }),
], 9);

// The boards of the ways out. Nine parts, as high as here.
const wood = { fill: down("#fff3d2", "#e3c48a"), edge: "#5a3a22", thick: 6, ends: true };
const boards = [
  picture("mark/way_left", 160, 100, shape("M4 50L38 4H156V96H38Z", wood), 22),
  picture("mark/way_right", 160, 100, shape("M156 50L122 4H4V96H122Z", wood), 22),
];

module.exports = { pictures: [medal, ring, tier, pennant, plate, ...boards] };
