// What makes one hall an inn and another a smithy.
const { placed } = require("../../svg.js");
const { backs, counters } = require("./counters.js");
const { rights } = require("./right.js");

const named = (kind, wide, high, all) =>
  Object.fromEntries(
    Object.entries(all).map(([name, parts]) => [`${kind}_${name}`, [wide, high, placed(wide / 2, high - 20, parts)]]),
  );

module.exports = {
  ...named("left", 560, 940, require("./left.js")),
  ...named("back", 660, 350, backs),
  ...named("counter", 780, 480, counters),
  ...named("right", 460, 960, rights),
  ...require("./peoples.js"),
};
