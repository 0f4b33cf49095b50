// People, and small things that stand or rise beside others.
const { shape, down } = require("../../svg.js");
const { lines, shadow, puffs } = require("../build.js");

// White, to be tinted. It covers the lower edge of a portrait and makes a whole person of it.
const folds = lines(["M0 -96L-8 4M-46 -84Q-54 -40 -52 2M46 -84Q54 -40 52 2"], "#3a3430", 5, 0.4);
const cloak = [
  230,
  170,
  [
    shadow(108, 14),
    shape("M-74 -128Q0 -70 74 -128C90 -90 98 -40 100 0Q0 16 -100 0C-98 -40 -90 -90 -74 -128Z", {
      fill: down("#ffffff", "#909090"),
      edge: "#3a302a",
      thick: 5,
    }),
    folds,
    lines(["M-97 -8Q0 8 97 -8", "M-72 -122Q0 -62 72 -122"], "#ffffff", 6, 0.7),
  ],
];


// Rises from chimneys
const smoke = [140, 190, puffs(-8, -30, 1.2)];

module.exports = { cloak, smoke };
