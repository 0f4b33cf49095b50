// People, and small things that stand or rise beside others.
const { shape, down } = require("../../svg.js");
const { lines, shadow, puffs } = require("../build.js");

// White, to be tinted. It covers a portrait's lower edge and shoulders, armoured ones too, and makes a whole person of it.
const folds = lines(["M0 -96L-8 4M-46 -90Q-54 -40 -52 2M46 -90Q54 -40 52 2"], "#3a3430", 5, 0.4);
const cloak = [
  230,
  170,
  [
    shadow(108, 14),
    shape("M-66 -128Q0 -62 66 -128C92 -128 102 -108 104 -84Q108 -40 108 0Q0 16 -108 0Q-108 -40 -104 -84C-102 -108 -92 -128 -66 -128Z", {
      fill: down("#ffffff", "#909090"),
      edge: "#3a302a",
      thick: 5,
    }),
    folds,
    lines(["M-104 -8Q0 8 104 -8", "M-64 -122Q0 -54 64 -122"], "#ffffff", 6, 0.7),
  ],
];


// Rises from chimneys
const smoke = [140, 190, puffs(-8, -30, 1.2)];

module.exports = { cloak, smoke };
