// Which colours of a figure follow its coat, so that the game can draw its kin in other coats.
"use strict";
const DYED = { cloth: 1.8 }; // cloth may have any colour, fur only some
const COATS = "coat steel plume skin shell bark cap rock colour bone iron wood cloth paint sack".split(" ");

const channels = (colour) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
const coloursOf = (shapes) => shapes.map((shape) => (shape.fill || shape.stroke).split("|"));

// All colours are mixed from the coat and others, in fixed shares: a black coat and a white one tell which.
function coated(figure) {
  const shapes = figure(),
    colours = coloursOf(shapes);
  for (const name of COATS) {
    const [black, white] = ["#000000", "#ffffff"].map((colour) => coloursOf(figure({ [name]: colour })));
    let most = 0.1,
      coat;
    const shares = colours.map((stops, i) =>
      stops.map((colour, j) => {
        const [from, to, now] = [black[i][j], white[i][j], colour].map(channels);
        const share = (to[0] - from[0]) / 255;
        if (share > most) {
          most = share;
          coat = now.map((value, k) => Math.round(Math.min(255, Math.max(0, (value - from[k]) / share))));
        }
        return share > 0.02 ? `${colour}@${Math.round(share * (DYED[name] || 1) * 100) / 100}` : colour;
      }),
    );
    if (!coat) continue;
    const paints = shares.map((stops) => stops.join("|"));
    return {
      coat: "#" + coat.map((value) => value.toString(16).padStart(2, "0")).join(""),
      shapes: shapes.map((shape, i) => ({ ...shape, [shape.fill ? "fill" : "stroke"]: paints[i] })),
    };
  }
  return { shapes };
}

module.exports = { coated };
