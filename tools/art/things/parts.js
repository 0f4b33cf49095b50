// Signs have one colour. What parts of them have a tone of their own, parts.tsv tells.
const fs = require("fs"), path = require("path");
const { wayOf } = require("../signs.js");
const { compose } = require("./drawings.js");
const { parse, print, polygon, holds, area } = require("../beings/lib/path.js");

// "0,2@0:99>512:99 leather" -> { places, corners, tone }; without places all parts are meant
function readPart(text) {
  const [, places, corners, tone] = text.match(/^([\d,]*)@?([\d:>]*) (\w+)$/);
  return {
    places: places ? places.split(",").map(Number) : null,
    corners: corners && corners.split(">").map(corner => corner.split(":").map(Number)),
    tone,
  };
}
const lines = fs.readFileSync(path.join(__dirname, "parts.tsv"), "utf8").trim().split("\n");
const rows = lines.filter(line => !line.startsWith("#")).slice(1).map(line => line.split("\t"));
const table = new Map(rows.map(([sign, parts]) => [sign, parts.split(", ").map(readPart)]));

const GAPPED = 0.66; // Between the parts of a sign are gaps: through thinner lines one would see what is behind.
const LARGEST = 16000; // of a hole, on 512 x 512: through larger ones one sees what is behind
const known = new Map();

// -> { whole, rim: how thick the ink around it is, large: how much of that it keeps where it is drawn large, bounds,
// layers: [{ way, tone, ink }] } from the back to the front.
// A tone is a material, "own", "light", "deep", "trim", "hole" or "ink"; ink: how thick the layer's own outline is.
function partsOf(sign) {
  if (!known.has(sign)) {
    const parts = compose(sign, partsOf) ?? split(sign);
    known.set(sign, { ...parts, bounds: boundsOf(parts.whole) });
  }
  return known.get(sign);
}

// What of a polygon lies to the right of the way from one point to another, as one sees it.
function rightOf(points, [ax, ay], [bx, by]) {
  const side = ([x, y]) => (bx - ax) * (y - ay) - (by - ay) * (x - ax);
  return points.flatMap((to, i) => {
    const from = points.at(i - 1), share = side(from) / (side(from) - side(to));
    const border = from.map((value, axis) => value + (to[axis] - value) * share);
    return [...(side(from) > 0 === side(to) > 0 ? [] : [border]), ...(side(to) > 0 ? [to] : [])];
  });
}

// corners: two for a half of everything, more for what lies within them, clockwise
function cut(parts, corners) {
  const sides = corners.map((corner, i) => [corner, corners[(i + 1) % corners.length]]);
  const ends = corners.length === 2 ? [corners] : sides;
  const polygons = parts.map(part => ends.reduce((points, [from, to]) => rightOf(points, from, to), polygon(part)));
  return polygons.filter(points => points.length).map(([start, ...curves]) => ({ start, curves, closed: true }));
}

function split(sign) {
  const tones = table.get(sign) ?? [];
  const toneOf = place => tones.find(({ places, corners }) => !corners && places.includes(place))?.tone;
  const parts = parse(wayOf(sign)).map((part, place) => ({ part, place, edge: polygon(part), tone: toneOf(place) }));
  const isIn = (one, other) => one !== other && holds(other.edge, ...one.edge[0]);
  const isHole = one => parts.filter(other => isIn(one, other)).length % 2 === 1;
  const all = parts.filter(isHole), islands = parts.filter(one => !all.includes(one));
  const withHoles = list => [...list, ...all.filter(hole => list.some(one => isIn(hole, one)))].map(({ part }) => part);
  const layersOf = (list, usual, partsOf) =>
    [...new Set(list.map(({ tone = usual }) => tone))].map(tone =>
      ({ way: print(partsOf(list.filter(one => (one.tone ?? usual) === tone))), tone }));
  const filled = all.filter(one => one.tone || area(one.edge) < LARGEST);
  const cuts = tones.filter(({ corners }) => corners).map(({ places, corners, tone }) =>
    ({ way: print(cut(withHoles(islands.filter(({ place }) => !places || places.includes(place))), corners)), tone }));
  return {
    whole: print(parts.map(({ part }) => part)),
    rim: 28, large: GAPPED,
    layers: [
      ...layersOf(filled, "hole", list => list.map(({ part }) => part)),
      ...layersOf(islands, "own", withHoles),
      ...cuts,
    ],
  };
}

function boundsOf(way) {
  const points = parse(way).flatMap(polygon);
  const [left, top] = [0, 1].map(i => Math.min(...points.map(point => point[i])));
  const [right, bottom] = [0, 1].map(i => Math.max(...points.map(point => point[i])));
  return { x: left, y: top, width: right - left, height: bottom - top };
}

module.exports = { partsOf };
