// What things are made of: the name says how light falls on it, too.
const { channels, mix, down, aslant } = require("../svg.js");

const MATERIALS = {
  metal: {
    steel: "#a4b2c0",
    iron: "#80838e",
    silver: "#bccad8",
    gold: "#e6b23c",
    copper: "#c47a48",
    green_steel: "#44b4a2",
    blue_steel: "#6c7ee0",
    black_steel: "#6a5f8c",
  },
  clear: {
    ice: "#7accec",
    glass: "#bcd8dc",
    ruby: "#d8343c",
    sapphire: "#4a80e8",
    emerald: "#38b060",
    amethyst: "#a458d8",
  },
  plain: {
    wood: "#a86f3c",
    leather: "#8a5836",
    brown: "#744628",
    bone: "#e4d8b6",
    paper: "#dccca4",
    cream: "#f4e6c4",
    white: "#f8f6f0",
    wax: "#ecd9a2",
    stone: "#9a948a",
    soot: "#625a66",
    dark: "#443c46",
    skin: "#e8b890",
    red: "#cc4438",
    blue: "#4a78c0",
    brick: "#b0603c",
    leaf: "#6aa848",
    fire: "#f08a30",
    glow: "#ffd468",
  },
};

// Things lie on dark grounds: what is dark itself is brighter there, and keeps its colour.
function bright(colour) {
  const [red, green, blue] = channels(colour), light = red * 0.3 + green * 0.59 + blue * 0.11;
  const times = Math.min(1.35, Math.max(1, 0.68 + 60 / light));
  return "#" + [red, green, blue].map(part => Math.min(255, Math.round(part * times)).toString(16).padStart(2, "0")).join("");
}

// Blades run from corner to corner: their two faces meet there. Metal and stones have a hard glint and a narrow rim, what
// is soft or dull has neither.
const glint = (from, to, colour) => [["#ffffff", from], ["#ffffff", to], [colour, to]];
const LIGHTS = {
  metal: colour => aslant([mix(colour, "#ffffff", 0.5), 0], [mix(colour, "#ffffff", 0.35), 30],
    ...glint(30, 37, mix(colour, "#ffffff", 0.35)), [mix(colour, "#ffffff", 0.25), 50],
    [mix(colour, "#201830", 0.22), 50], [mix(colour, "#ffffff", 0.08), 100]),
  clear: colour => aslant([mix(colour, "#ffffff", 0.6), 0], [mix(colour, "#ffffff", 0.3), 24],
    ...glint(24, 34, mix(colour, "#ffffff", 0.2)), [mix(colour, "#100830", 0.25), 100]),
  plain: colour => down(mix(bright(colour), "#fff4d8", 0.34), mix(bright(colour), "#fff4d8", 0.04)),
};
const RIMS = { metal: 16, clear: 12, plain: 30 };
const known = new Map(Object.entries(MATERIALS).flatMap(([kind, colours]) =>
  Object.entries(colours).map(([name, colour]) => [name, { colour, light: LIGHTS[kind], rim: RIMS[kind] }])));

// A material, or a colour of its own: "#a03c34"
function materialOf(name) {
  if (!name.startsWith("#") && !known.has(name)) throw new Error(`things/materials.js lacks ${name}`);
  return known.get(name) ?? { colour: name, light: LIGHTS.plain, rim: RIMS.plain };
}
const colourOf = name => materialOf(name).colour;
const lit = (name, colour = colourOf(name)) => ({ fill: materialOf(name).light(colour), relief: materialOf(name).rim });

module.exports = { colourOf, lit };
