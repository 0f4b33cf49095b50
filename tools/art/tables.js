// The tables of content/ as lists of rows, each with its columns' names. Table.h tells how they are written.
const fs = require("fs"), path = require("path");

exports.readTable = name => {
  const text = fs.readFileSync(path.join(__dirname, `../../content/${name}.tsv`), "utf8");
  const rows = [];
  let header, presets = {};
  for (const line of text.split("\n").filter(line => line && !line.startsWith("#"))) {
    const preset = line.match(/^\[(.+=.+)\]$/);
    if (preset) presets = { ...presets, ...Object.fromEntries(preset[1].split(" ").map(each => each.split("="))) };
    else if (!header) header = line.split("\t");
    else rows.push({ ...presets, ...Object.fromEntries(line.split("\t").map((cell, i) => [header[i], cell])) });
  }
  return rows;
};
