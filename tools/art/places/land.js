// Lines of land. Whatever is as wide as the screen closes on itself: two copies side by side have no seam.
const { shape, placed, picture, down, mix } = require("../svg.js");

const WIDTH = 1944;

const EDGE = 60; // drawn beyond the picture's sides, so that no outline shows there

// Numbers between 0 and 1, the same in every run.
function chance(seed) {
  let state = (seed * 2654435761) >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
}

// A soft line between -1 and 1 with so many hills over the width.
function waves(seed, hills) {
  const next = chance(seed),
    heights = Array.from({ length: hills }, () => next() * 2 - 1);
  const at = i => heights[((i % hills) + hills) % hills];
  return x => {
    const place = (x / WIDTH) * hills,
      i = Math.floor(place),
      share = place - i;
    return at(i) + (at(i + 1) - at(i)) * share * share * (3 - 2 * share);
  };
}

// The height of a ridge at x: large hills with smaller ones on them.
function ridge(seed, y, size, hills, rough = 0.3) {
  const large = waves(seed, hills),
    small = waves(seed + 50, hills * 3);
  return x => y - size * (large(x) + rough * small(x));
}

// Steep steps and flat tops.
function tables(seed, y, size, hills, share = 0) {
  const large = waves(seed, hills),
    small = waves(seed + 50, hills * 6);
  const step = (value, from) => Math.min(1, Math.max(0, (value - from) / 0.09));
  return x => y - size * (0.72 * step(large(x), share) + 0.28 * step(large(x), share + 0.28)) - 5 * small(x);
}

const whole = Math.round;

// The way along a line of land, soft or with its corners.
function along(height, step = 54, isSoft = true) {
  const points = [];
  for (let x = -step; x <= WIDTH + step; x += step) points.push([x, height(x)]);
  if (!isSoft) return "M" + points.map(([x, y]) => `${whole(x)} ${whole(y)}`).join("L");
  const middles = points.slice(1).map(([x, y], i) => [(x + points[i][0]) / 2, (y + points[i][1]) / 2]);
  const curves = points
    .slice(1, -1)
    .map(([x, y], i) => `Q${whole(x)} ${whole(y)} ${whole(middles[i + 1][0])} ${whole(middles[i + 1][1])}`);
  return `M${whole(middles[0][0])} ${whole(middles[0][1])}${curves.join("")}`;
}

// One sheet of land as cut from paper: its shadow on what lies behind, its light edge.
function sheet(height, bottom, look, { step, isSoft, shadow = 0.1, edge = 0.5, thick = 4 } = {}) {
  const way = along(height, step, isSoft);
  return [
    shadow ? shape(way, { edge: "#1a2030", thick: 18, alpha: shadow }) : "",
    shape(`${way}V${bottom}H-${EDGE}Z`, look),
    edge ? shape(way, { edge: "#ffffff", thick, alpha: edge }) : "",
  ];
}

// Draws a thing that may reach over a side once more at the other one.
function around(x, reach, draw) {
  const copies = [x];
  if (x < reach) copies.push(x + WIDTH);
  if (x > WIDTH - reach) copies.push(x - WIDTH);
  return copies.map(draw);
}

// Places for things over the whole width: [x, a number between 0 and 1] each.
function spread(seed, count, loose = 0.8) {
  const next = chance(seed);
  return Array.from({ length: count }, (_, i) => [((i + 0.5 + (next() - 0.5) * loose) * WIDTH) / count, next()]);
}

// A layer: as wide as the screen, drawn in the screen's own measures, cut at the top and the bottom.
const layer = (name, top, bottom, parts) => picture(name, WIDTH, bottom - top, placed(0, -top, parts));

// Many parts as one silhouette: no line shows where one lies over another.
const mass = (way, { fill, edge, thick, alpha }) => [shape(way, { edge, thick: 2 * thick, alpha }), shape(way, fill)];

// What is nearest: plants at the screen's lower corners, dark before the light behind them. 230 high.
const edge = (name, plant, high, colour) =>
  layer(`edge/${name}`, 0, 230, [
    mass(
      [-250, -150, -60, 30, 120, 210, 280]
        .flatMap((x, i) =>
          around((x + WIDTH) % WIDTH, 400, at =>
            plant(Math.round(at), 234, Math.round(Math.min(high, 105) * (1.7 - Math.abs(x) / 260 + (i % 2) * 0.4))),
          ),
        )
        .join(""),
      { fill: down(mix(colour, "#fff4d8", 0.12), colour), edge: mix(colour, "#160e08", 0.6), thick: 6 },
    ),
  ]);

const soft = (top, bottom) => down(top, bottom);

// As things look from far off: thin lines, and the air before all colours.
const AIR = "#dce6e8";
const afar = parts =>
  [parts]
    .flat(9)
    .join("")
    .replace(/stroke="(#\w{6})"/g, (_, colour) => `stroke="${mix(colour, AIR, 0.2)}"`)
    .replace(/#\w{6}/g, colour => mix(colour, AIR, 0.24))
    .replace(/stroke-width="([\d.]+)"/g, (_, wide) => `stroke-width="${Math.round(wide * 6) / 10}"`);

module.exports = {
  WIDTH,
  chance,
  ridge,
  tables,
  along,
  sheet,
  around,
  spread,
  layer,
  soft,
  afar,
  mass,
  edge,
};
