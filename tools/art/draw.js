// node draw.js OUT: draws all pictures of the game that scripts know how to draw.
//
// OUT/art.pack holds them: a line "PATH<tab>BYTES" for each, an empty line, and their texts one behind the other.
// OUT/tables holds what the game must know about them, as tables like those of content/.
require("./node18.js");
const fs = require("fs"), path = require("path");
const { createHash } = require("crypto");

const folders = ["widgets", "places", "maps", "beings", "things", "start", "market", "relic", "xuemai", "workshops", "collect", "pens"];

const [out] = require("./words.js"), kept = path.join(out, "kept");

// What takes long is drawn again only when something that it is made of has changed.
function keep(parts, draw) {
  const file = path.join(kept, createHash("sha256").update(JSON.stringify(parts)).digest("hex") + ".json");
  if (!fs.existsSync(file)) fs.writeFileSync(file, JSON.stringify(draw()));
  return JSON.parse(fs.readFileSync(file, "utf8"));
}

const pictures = new Map(), tables = new Map();
const art = {
  pictures,
  keep,
  add: (name, svg) => pictures.set(name, svg),
  addTable: (name, columns, rows) => tables.set(name, [columns, ...rows].map(row => row.join("\t") + "\n").join("")),
};
fs.rmSync(path.join(out, "tables"), { recursive: true, force: true });  // one of them may have lost its name
for (const folder of ["tables", "kept"]) fs.mkdirSync(path.join(out, folder), { recursive: true });
for (const folder of folders) require(`./${folder}/draw.js`).draw(art);

// Whatever it would mean without saying so
const unsaid = / xmlns="[^"]*"| x1="0%"| y1="0%"| offset="0%"/g;

for (const [name, text] of tables) fs.writeFileSync(path.join(out, "tables", name + ".tsv"), text);
const texts = [...pictures].map(([name, svg]) => [name, Buffer.from(svg.trimEnd().replace(unsaid, ""))]);
const index = texts.map(([name, text]) => `${name}\t${text.length}\n`).join("") + "\n";
fs.writeFileSync(path.join(out, "art.pack"), Buffer.concat([Buffer.from(index), ...texts.map(([, text]) => text)]));
