// The ways of what drawings.js draws, on a square of 512.
const { parse, moved, print, polygon, holds } = require("../beings/lib/path.js");

const changed = (way, move) => print(moved(parse(way), move));
const mirrored = way => changed(way, (x, y) => [512 - x, y]);
const joined = (...ways) => print(ways.flatMap(parse));
const both = way => joined(way, mirrored(way));
const turned = (way, angle) => {
  const cos = Math.cos(angle * Math.PI / 180), sin = Math.sin(angle * Math.PI / 180);
  return changed(way, (x, y) => [256 + (x - 256) * cos - (y - 256) * sin, 256 + (x - 256) * sin + (y - 256) * cos]);
};
const aslant = (angle, parts) => ({ parts: parts.map(([tone, way, ink]) => [tone, turned(way, angle), ink]) });
const around = (way, count) => joined(...Array.from({ length: count }, (_, i) => turned(way, 360 / count * i)));

const disc = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;
const box = (x, y, width, height) => `M${x} ${y}h${width}v${height}h${-width}z`;

const line = (x1, y1, x2, y2, thick) => {
  const long = Math.hypot(x2 - x1, y2 - y1), dx = (y1 - y2) / long * thick / 2, dy = (x2 - x1) / long * thick / 2;
  return `M${x1 + dx} ${y1 + dy}L${x2 + dx} ${y2 + dy}L${x2 - dx} ${y2 - dy}L${x1 - dx} ${y1 - dy}Z`;
};
const lines = (thick, ...points) => points.slice(1).map((to, i) => line(...points[i], ...to, thick)).join("");
const star = (x, y, size, points = 5, waist = 0.45) => "M" + Array.from({ length: points * 2 }, (_, i) => {
  const r = i % 2 ? size * waist : size, angle = Math.PI / points * i;
  return `${x + r * Math.sin(angle)} ${y - r * Math.cos(angle)}`;
}).join("L") + "Z";

// A part from its end to its start
function reversed(part) {
  const points = [part.start, ...part.curves.map(curve => curve.slice(-2))];
  const back = part.curves.map((curve, i) =>
    curve.length === 2 ? points[i] : [...curve.slice(2, 4), ...curve.slice(0, 2), ...points[i]]);
  return { ...part, start: points.at(-1), curves: back.reverse() };
}

// A shape that is the same on its left and right, from the half of its edge that goes from its middle above to that below.
function even(half) {
  const [part] = parse(half), [other] = parse(mirrored(half)).map(reversed);
  return print([{ ...part, curves: [...part.curves, ...other.curves], closed: true }]);
}

// Light falls on a shape by the way its edge runs round: clockwise, and the other way round its holes.
function directed(way) {
  const parts = parse(way).map(part => ({ part, edge: polygon(part) }));
  const turn = edge => edge.reduce((sum, [x, y], i) => {
    const [u, v] = edge[(i + 1) % edge.length];
    return sum + x * v - y * u;
  }, 0);
  const isIn = (edge, other) => edge !== other && holds(other, ...edge[0]);
  return print(parts.map(({ part, edge }) => {
    const isHole = parts.filter(other => isIn(edge, other.edge)).length % 2 === 1;
    return turn(edge) > 0 === isHole ? reversed(part) : part;
  }));
}

// A roll of fur from one point to another
function fur([x1, y1], [x2, y2], bumps, thick) {
  const dx = (x2 - x1) / bumps, dy = (y2 - y1) / bumps, long = Math.hypot(dx, dy), r = Math.round(long * 0.56);
  const there = `a${r} ${r} 0 0 1 ${dx} ${dy}`.repeat(bumps), back = `a${r} ${r} 0 0 1 ${-dx} ${-dy}`.repeat(bumps);
  return `M${x1} ${y1}${there}l${-dy / long * thick} ${dx / long * thick}${back}z`;
}

// Rows of the same as far as a shape has room for them; `link` draws one around x, y.
function mesh(way, size, link) {
  const edge = polygon(parse(way)[0]), half = size / 2, links = [];
  for (let y = 484, row = 0; y > 60; y -= size * 0.86, ++row)
    for (let x = row % 2 * half; x < 512; x += size) {
      const corners = [[x - half, y], [x + half, y], [x, y - half], [x, y + half]];
      if (corners.every(corner => holds(edge, ...corner))) links.push(link(Math.round(x), Math.round(y)));
    }
  return links.join("");
}
const rings = way => mesh(way, 38, (x, y) => disc(x, y, 13));
const scales = way => mesh(way, 46, (x, y) => `M${x - 20} ${y - 22}h40v20c0 16 -10 20 -20 28c-10 -8 -20 -12 -20 -28z`);

module.exports = {
  changed, mirrored, joined, both, turned, aslant, around, even, directed, disc, box, line, lines, star, fur, rings, scales,
};
