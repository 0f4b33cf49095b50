// Signs in their materials
const { mix, lighter, down, shape, placed } = require("../svg.js");
const { partsOf } = require("./parts.js");
const { lit, colourOf } = require("./materials.js");

const INK = "#140c0a", CREAM = "#fff6dc";

// All signs are as large as a square of `size` around 0,0 has room for.
function fitted(sign, size, parts) {
  const { x, y, width, height } = partsOf(sign).bounds, scale = size / Math.max(width, height);
  return placed(-(x + width / 2) * scale, -(y + height / 2) * scale, parts, scale);
}

// `tones` says what "own", "light", "deep" and "trim" are, `dark` what lies in holes, `line` how thick outlines are.
function painted(sign, size, tones, dark, line = 1) {
  const { whole, rim, layers } = partsOf(sign);
  const part = ({ way, tone, ink }) => {
    const edge = ink && { edge: INK, thick: ink * line, ends: true };
    if (tone === "hole" || tone === "ink") return shape(way, { fill: tone === "ink" ? INK : dark, ...edge });
    return shape(way, { fill: tones[tone] ?? lit(tone), relief: 30, ...edge });
  };
  return fitted(sign, size, [shape(whole, { fill: INK, edge: INK, thick: rim * line, ends: true }), layers.map(part)]);
}

// What one holds. "steel/#53ad5d": what the thing is made of, and the colour of the ground behind it.
function thing(sign, size, colour, line) {
  const [own, behind] = colour.split("/"), body = colourOf(own);
  return painted(sign, size, {
    own: lit(own), light: lit(mix(body, "#fff8e0", 0.4)), deep: lit(mix(body, "#1c1020", 0.3)),
    trim: lit((behind ?? body) === body ? "gold" : lighter(behind, 0.3)),
  }, mix(body, "#160e08", 0.5), line);
}

// What one does, knows or looks for: pale on its colour
const emblem = (sign, size, colour) => painted(sign, size, {
  own: down(CREAM, lighter(colour, 0.28)),
  light: down("#ffffff", CREAM),
  deep: down(lighter(colour, 0.45), lighter(colour, 0.1)),
  trim: down(lighter(colour, 0.55), lighter(colour, 0.2)),
}, mix(colour, "#160e08", 0.6));

// One colour, such as a shadow's
const silhouette = (sign, size, look) => fitted(sign, size, shape(partsOf(sign).whole, look));

module.exports = { thing, emblem, silhouette };
