// A hand that holds something upright, around (0, 0). If it has a cuff, that lies below to the right; the other hand's lies
// to the left.
"use strict";
const { lighter, darker, fade } = require("./colour.js");
const { moved } = require("./path.js");
const { fill, held, placed } = require("./shapes.js");

const turned = (shapes) => shapes.map((shape) => ({ ...shape, path: moved(shape.path, (x, y) => [-x, y]) }));

function fist(skin, cuff, isOther = false) {
  const paint = fade(lighter(skin, 0.3), darker(skin, 0.14));
  const finger = (y) => `M-24 ${y}H4C14 ${y} 14 ${y + 18} 4 ${y + 18}H-24C-38 ${y + 18} -38 ${y} -24 ${y}Z`;
  const hand = [
    ...(cuff ? [fill("M22 -14C44 -8 62 4 74 18C74 38 62 56 44 66C26 58 10 46 2 30Z", cuff, { line: 10 })] : []),
    fill("M-24 -32C-4 -42 24 -40 34 -22C44 -2 38 26 22 36C6 42 -16 40 -26 34Z", paint, { line: 10 }),
    ...[19, 2, -15, -32].map((y) => fill(finger(y), paint, { line: 7 })),
    fill("M-22 -28C-26 -42 -10 -48 4 -44C20 -42 32 -34 34 -20C22 -14 4 -20 -12 -20C-18 -20 -21 -23 -22 -28Z", paint, {
      line: 7,
    }),
  ];
  return isOther ? turned(hand) : hand;
}

// A profession's thing, as its portrait shows it
const hold = ({ behind = [], thing, before = [], grip: [x, y], glove, isOtherHand, at }) =>
  at.flatMap((place) =>
    held([...behind, ...thing(), ...before, ...placed(fist(...glove, isOtherHand), x, y)], ...place),
  );
// The same for a hand at x, y whose arm comes from above, and that hand: always the usual one
function carry({ thing, grip: [u, v], isOtherHand }, ...place) {
  const home = placed(thing(), -u, -v);
  return placed(isOtherHand ? turned(home) : home, ...place);
}
const clasp = ({ glove: [hand] }, ...place) => placed(fist(hand), ...place);

module.exports = { fist, hold, carry, clasp };
