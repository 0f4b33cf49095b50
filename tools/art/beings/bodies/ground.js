"use strict";
const { INK } = require("../lib/colour.js");
const { circle, fill } = require("../lib/shapes.js");

// Under whoever is seen whole
const shadow = () => fill(circle(0, 752, 168, 15), INK, { line: 0, o: 0.3 });

module.exports = { shadow };
