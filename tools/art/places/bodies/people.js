// Small things that rise beside others.
const { puffs } = require("../build.js");

// Rises from chimneys
const smoke = [140, 190, puffs(-8, -30, 1.2)];

module.exports = { smoke };
