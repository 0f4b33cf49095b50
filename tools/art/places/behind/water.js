// What lies at the water, or floats.
const { oval, placed, darker, down } = require("../../svg.js");
const { ring, stone } = require("../plants.js");
const { solid, bar, puffs } = require("../build.js");
const {
  HIGH,
  between,
  spots,
  all,
  grown,
  sign,
  strip,
  land,
  dashed,
  wall,
  water,
  quay,
  boat,
  strung,
} = require("./common.js");

module.exports = {
  canal: [water, wall("#b0a698", 66)],
  boats: between(
    boat("#c0584a", "#f8f0dc"),
    boat("#4a7a94", "#f0d8a0"),
    boat("#7a9a5c", "#f8f0dc"),
    boat("#d8a044", "#e8b8a0"),
  ),
  pumps: between(sign("windpump", 224, "#c8b090"), sign("water-mill", 150, "wood")),
  springs: [
    land("#c8c0a8"),
    between(
      ...["#6cb4bc", "#7cc0b4"].map(tone => [
        oval(0, -92, 156, 62, solid("#a49c90", 5)),
        oval(0, -96, 132, 46, { fill: down("#d8f4f0", tone), edge: darker(tone, 0.4), thick: 4 }),
        placed(-50, -120, puffs(0, 0, 1.1)),
        placed(54, -104, puffs(0, 0, 1.3)),
        grown(stone(-140, -40, 70, 50) + stone(136, -44, 80, 60), "#a49c90"),
      ]),
    ),
    all(19, i => bar(-46, -60 - (i % 2) * 6, 92, 64 + (i % 2) * 6, i % 2 ? "#b88a58" : "#a87848", 2)),
    dashed(34, 8, "18 10", "#f0dcb0"),
  ],
  clouds: [
    strip(0, HIGH, down("#d8d4f0", "#f8f0fc")),
    grown(
      spots(15)
        .map((x, i) => ring(x, -50 - (i % 3) * 34, 100, 46))
        .join(""),
      "#f6f0fa",
      3,
    ),
    between(sign("zeppelin", 150, "#b86a5a"), placed(0, -30, boat("#7a6a9c", "#f4e8d0"), 0.9)),
    grown(
      spots(17)
        .map(x => ring(x, -8, 70, 30))
        .join(""),
      "#ffffff",
      3,
    ),
    quay("#b49478"),
  ],
  nets: [
    strung(196, i => sign(["scallop", "spiral-shell"][i % 2], -50, ["#f0b8a8", "#f8f0e0", "#d8a8c0"][i % 3])),
    between(sign("fishing-net", 100, "#c8b488"), sign("oyster-pearl", 70, "#c8b8d0")),
  ],
};
