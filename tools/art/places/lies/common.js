// A band of land between two rows of targets, from the feet of one to those of the next: each comes in two shapes.
const { shape } = require("../../svg.js");
const { WIDTH, along, around, spread, layer } = require("../land.js");

const HIGH = 430,
  COLUMN = WIDTH / 5,
  GATE = 3 * COLUMN; // here the way from row to row comes through (paths.js)

const band = (name, draw) => [1, 2].map(form => layer(`lie/${name}${form}`, 0, HIGH, draw(form)));

// From one line of land to another one below it
const between = (upper, lower, step, isSoft) =>
  `${along(upper, step, isSoft)}L${along(x => lower(WIDTH - x), step, isSoft)
    .slice(1)
    .replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${WIDTH - x} ${y}`)}Z`;

// Many things over the whole width, as far from the gate as said
const strewn = (seed, count, reach, draw, clear = 0) =>
  spread(seed, count)
    .filter(([x]) => Math.abs(x - GATE) > clear)
    .flatMap(([x, share], i) => around(x, reach, at => draw(at, share, i)));
const sown = (seed, count, reach, draw, look, clear) => shape(strewn(seed, count, reach, draw, clear).join(""), look);

module.exports = { HIGH, COLUMN, GATE, band, between, strewn, sown };
