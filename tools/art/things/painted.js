// Signs in their materials
const { channels, mix, lighter, down, shape, placed } = require("../svg.js");
const { partsOf } = require("./parts.js");
const { lit, colourOf } = require("./materials.js");

const INK = "#140c0a", CREAM = "#fff6dc";

// All signs are as large as a square of `size` around 0,0 has room for.
function fitted(sign, size, parts) {
  const { x, y, width, height } = partsOf(sign).bounds, scale = size / Math.max(width, height);
  return placed(-(x + width / 2) * scale, -(y + height / 2) * scale, parts, scale);
}

// `toneOf` says what a material, "own", "light", "deep" or "trim" looks like, `dark` what lies in holes, `line` how thick
// outlines are.
function painted(sign, size, toneOf, dark, line = 1) {
  const { whole, rim, layers } = partsOf(sign);
  const part = ({ way, tone, ink }) => {
    const edge = ink && { edge: INK, thick: ink * line, ends: true };
    if (tone === "hole" || tone === "ink") return shape(way, { fill: tone === "ink" ? INK : dark, ...edge });
    return shape(way, { ...toneOf(tone), ...edge });
  };
  return fitted(sign, size, [shape(whole, { fill: INK, edge: INK, thick: rim * line, ends: true }), layers.map(part)]);
}

// What one holds. "steel/#53ad5d": what the thing is made of, and the colour of the ground behind it.
function thing(sign, size, colour, line) {
  const [own, behind] = colour.split("/"), body = colourOf(own);
  const tones = {
    own: lit(own), light: lit(own, mix(body, "#fff8e0", 0.4)), deep: lit(own, mix(body, "#1c1020", 0.3)),
    trim: lit((behind ?? body) === body ? "gold" : lighter(behind, 0.3)),
  };
  return painted(sign, size, tone => tones[tone] ?? lit(tone), mix(body, "#160e08", 0.5), line);
}

// How far apart two colours are, however light they are
function contrast(one, other) {
  const [a, b] = [one, other].map(colour => channels(colour).map((part, _, all) => part / Math.max(...all) * 255));
  return Math.hypot(...a.map((part, i) => part - b[i]));
}

// What one does, knows or looks for: pale on its colour, with an accent, which shines through holes if nothing else has it.
// What is as dark as the ground and has its colour is paler, too.
const GOLD = "#ffc93c", RED = "#f0553c";
function emblem(sign, size, colour) {
  const pale = (from, to) => ({ fill: down(from, to), relief: 30 });
  const accent = lit(contrast(colour, GOLD) > 120 ? GOLD : RED);
  const tones = {
    own: pale("#fffbee", lighter(colour, 0.62)),
    light: pale("#ffffff", CREAM),
    deep: pale(lighter(colour, 0.6), lighter(colour, 0.3)),
    trim: accent,
  };
  const isLost = tone => Math.max(...channels(colourOf(tone))) < 180 && contrast(colourOf(tone), colour) < 90;
  const toneOf = tone => isLost(tone) ? lit(lighter(colourOf(tone), 0.5)) : lit(tone);
  const isPlain = partsOf(sign).layers.every(({ tone }) => tone === "own" || tone === "hole");
  return painted(sign, size, tone => tones[tone] ?? toneOf(tone), isPlain ? accent.fill : mix(colour, "#160e08", 0.75));
}

// One colour, such as a shadow's
const silhouette = (sign, size, look) => fitted(sign, size, shape(partsOf(sign).whole, look));

module.exports = { thing, emblem, silhouette };
