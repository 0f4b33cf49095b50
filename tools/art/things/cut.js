// Cuts parts of paths (beings/lib/path.js) along straight lines.
const mixed = ([ax, ay], [bx, by], share) => [ax + (bx - ax) * share, ay + (by - ay) * share];

// A curve, or a line, from its first point to its last one -> both halves
function split(points, share) {
  const first = [points[0]], last = [points.at(-1)];
  for (let rest = points; rest.length > 1;) {
    rest = rest.slice(1).map((point, i) => mixed(rest[i], point, share));
    first.push(rest[0]);
    last.unshift(rest.at(-1));
  }
  return [first, last];
}

// What lies to the right of the way from one point to another, as one sees it.
function rightOf(part, [ax, ay], [bx, by]) {
  const side = ([x, y]) => (bx - ax) * (y - ay) - (by - ay) * (x - ax);
  const pieces = [];
  let from = part.start;
  for (const curve of [...part.curves, part.start]) {
    let rest = [from];
    for (let i = 0; i < curve.length; i += 2) rest.push(curve.slice(i, i + 2));
    from = rest.at(-1);
    const STEPS = 12, whole = rest;
    const at = share => side(split(whole, share)[1][0]);
    let done = 0;
    for (let step = 1; step <= STEPS; ++step) {
      let low = (step - 1) / STEPS, high = step / STEPS;
      if (at(low) > 0 === at(high) > 0) continue;
      const isIn = at(low) > 0;
      for (let i = 0; i < 12; ++i) {
        const middle = (low + high) / 2;
        if (at(middle) > 0 === isIn) low = middle;
        else high = middle;
      }
      const [before, after] = split(rest, (low - done) / (1 - done));
      if (isIn) pieces.push(before);
      rest = after;
      done = low;
    }
    if (at((done + 1) / 2) > 0) pieces.push(rest);
  }
  if (!pieces.length) return [];
  const isNext = i => i === 0 || String(pieces[i - 1].at(-1)) === String(pieces[i][0]);
  const curves = pieces.flatMap((points, i) => [...(isNext(i) ? [] : [points[0]]), points.slice(1).flat()]);
  return [{ start: pieces[0][0], curves, closed: true }];
}

// corners: two for a half of everything, more for what lies within them, clockwise
exports.cut = (parts, corners) => {
  const ends = corners.length === 2 ? [corners] : corners.map((corner, i) => [corner, corners[(i + 1) % corners.length]]);
  return ends.reduce((left, [from, to]) => left.flatMap(part => rightOf(part, from, to)), parts);
};
