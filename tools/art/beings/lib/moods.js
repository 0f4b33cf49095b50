// What a face changes with its mood. Whoever draws a head only marks what is what: eye (lesser, if nothing worn goes by
// it), mouth, brow. An eye that is hollow stays, and what is lit goes out when others shut theirs. Lids are drawn here.
"use strict";
const { INK, mix, light } = require("./colour.js");
const { fill, stroke } = require("./shapes.js");
const { polygon, holds, moved } = require("./path.js");

const edgeOf = (shape) => shape.path.flatMap(polygon);
function boxOf(...shapes) {
  const points = shapes.flatMap(edgeOf),
    side = (i, pick) => pick(...points.map((point) => point[i]));
  const [left, right, top, bottom] = [side(0, Math.min), side(0, Math.max), side(1, Math.min), side(1, Math.max)];
  return { left, right, top, bottom, x: (left + right) / 2, y: (top + bottom) / 2 };
}
// The last colour of a fill, without what it tells of coats
const colourOf = ({ fill }) => fill.split("|").pop().split("@")[0];

// An iris, a light, lashes: what lies on an eye and reaches hardly beyond it
function isOn({ box }, shape) {
  const room = 4 + 0.3 * Math.max(box.right - box.left, box.bottom - box.top),
    own = boxOf(shape);
  const reaches = [box.left - own.left, own.right - box.right, box.top - own.top, own.bottom - box.bottom];
  return !shape.brow && !shape.mouth && Math.max(...reaches) < room;
}

// One line for each eye: a bow that hangs, a wedge that points to the nose, a bow that stands.
const lids = {
  "shut sad": ({ left, right, x, y }, high) => `M${left} ${y - high * 0.1}Q${x} ${y + high} ${right} ${y - high * 0.1}`,
  hurt: ({ left, right, x, y }, high, nose) => {
    const [from, to] = x < nose ? [left, right] : [right, left];
    return `M${from} ${y - high * 0.8}L${to} ${y}L${from} ${y + high * 0.8}`;
  },
  glad: ({ left, right, x, y }, high) => `M${left} ${y + high * 0.5}Q${x} ${y - high * 1.3} ${right} ${y + high * 0.5}`,
};
function closed(eyes, nose) {
  const [{ box, ink }] = eyes,
    width = Math.max(7, Math.min(13, (box.right - box.left) * 0.24));
  const highOf = ({ left, right, top, bottom }) => Math.min(bottom - top, (right - left) * 0.7) / 2;
  return Object.entries(lids).map(([mood, lid]) => [
    stroke(eyes.map(({ box }) => lid(box, highOf(box), nose)).join(""), width, ink),
    mood,
  ]);
}

// Neither joy nor sorrow frowns: the inner ends rise. reach: how far an eye is from the nose
function raised(brow, nose, reach) {
  const lift = (x) => 15 * Math.max(-0.4, 1.3 - Math.abs(x - nose) / reach);
  return { ...brow, path: moved(brow.path, (x, y) => [x, y - lift(x)]) };
}

// Shows its teeth in joy, and draws its corners down in pain and after a defeat.
function opened(shapes) {
  const { left, right, x, top } = boxOf(...shapes),
    wide = (right - left) / 2;
  const smile = (reach, high) => {
    const side = (sign) => `Q${x + reach * 0.8 * sign} ${top + high}`;
    return `M${x - reach} ${top}Q${x} ${top + 12} ${x + reach} ${top}${side(1)} ${x} ${top + high}${side(-1)} ${x - reach} ${top}Z`;
  };
  return [
    [fill(smile(wide, 6 + wide * 0.9), "#6a2420", { line: 8 }), "glad"],
    [fill(smile(wide * 0.74, wide * 0.55), "#fffbe8", { line: 0 }), "glad"],
    [stroke(`M${x - wide * 0.8} ${top + 14}Q${x} ${top - 10} ${x + wide * 0.8} ${top + 14}`, 9), "hurt sad"],
  ];
}

// -> [shape, moods]: without any it is seen in all.
function inMoods(shapes) {
  const isEye = (shape) => shape.eye || shape.lesser;
  const middles = shapes.filter(isEye).map((shape) => boxOf(shape).x);
  const nose = middles.reduce((sum, x) => sum + x, 0) / middles.length,
    reach = Math.max(...middles) - nose;
  const list = [];
  let eyes = [],
    mouth = []; // those met last
  const end = () => {
    const lidded = eyes.filter(({ hasLids }) => hasLids);
    if (lidded.length) list.push(...closed(lidded, nose));
    if (mouth.length) list.push(...opened(mouth));
    eyes = [];
    mouth = [];
  };
  shapes.forEach((shape, i) => {
    const on = eyes.find((eye) => isOn(eye, shape));
    if (isEye(shape)) {
      const edge = edgeOf(shape);
      const holdsAll = ({ path }) => edge.every(([x, y]) => path.some((part) => holds(polygon(part), x, y)));
      const covers = (each) => each.fill && !each.o && !isEye(each) && holdsAll(each);
      const below = shapes.slice(0, i).filter(covers).pop();
      const isDark = below && light(colourOf(below)) < 0.2;
      eyes.push({
        box: boxOf(shape),
        ink: isDark ? mix(colourOf(below), colourOf(shape), 0.6) : INK,
        hasLids: !shape.lit && !shape.hollow,
      });
      list.push([shape, shape.hollow ? "" : shape.lit ? "open glad" : "open"]);
    } else if (shape.lit) list.push([shape, "open glad"]);
    else if (on) list.push([shape, on.hasLids ? "open" : "open glad"]);
    else if (shape.mouth) {
      mouth.push(shape);
      list.push([shape, "open shut"]);
    } else {
      end();
      if (shape.brow && reach > 0) list.push([shape, "open shut hurt"], [raised(shape, nose, reach), "glad sad"]);
      else list.push([shape, ""]);
    }
  });
  end();
  return list;
}

module.exports = { inMoods };
