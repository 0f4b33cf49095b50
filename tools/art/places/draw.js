// Landscapes and all that stands in them, the insides of buildings, the grounds of battles.
const { svgText } = require("../svg.js");
const { signs } = require("./bodies.js");

const themes = [
  "sky",
  "far",
  "middle/open",
  "middle/woods",
  "middle/water",
  "middle/strange",
  "town/towns",
  "town/cities",
  "town/hills",
  "town/lays",
  "town/fronts",
  "landmarks",
  "sights",
  "near/plants",
  "near/things",
  "ground",
  "streets",
  "squares",
  "behind",
  "paths",
  "lies",
  "yards",
  "bodies",
  "marks",
  "pictures",
  "rooms",
  "battle",
];

exports.draw = ({ add, addTable }) => {
  for (const theme of themes)
    for (const picture of require(`./${theme}.js`).pictures)
      add(picture.name.startsWith("Img_") ? picture.name : "places/" + picture.name, svgText(picture));

  addTable(
    "buildings",
    ["word", "body", "signX", "signHeight", "signSize"],
    require("./pictures.js").table.map(([word, body]) => {
      if (!signs[body]) throw new Error(`pictures.js: "${word}": there is no body "${body}"`);
      return [word, body, ...signs[body]];
    }),
  );
  const { pavings } = require("./streets.js");
  addTable(
    "streets",
    ["place", "street", "things"],
    Object.entries(require("./yards.js").places).map(([place, things]) => [
      place,
      pavings[place] ?? "path",
      things.replaceAll(" ", ","),
    ]),
  );
  addTable("lies", ["lie", "words", "colour", "near", "over", "trees", "whole", "things"], require("./lies.js").table);
  addTable("towns", ["town", "lay", "floor", "second", "third"], require("./squares.js").table);
  addTable("grounds", ["place", "ground", "piece"], require("./battle.js").dungeons);
  addTable("rooms", ["building", "roof", "hall", "left", "back", "counter", "right"], require("./rooms.js").table);
  const { names, rows, towns } = require("./maps.js");
  addTable("landscapes", names, [...rows, ...towns]);
};
