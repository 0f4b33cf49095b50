// The table content/things.tsv: which sign and colour a name stands for.
const fs = require("fs"), path = require("path");

// -> [{ kind, words, sign, colour }]
exports.readTable = () => {
  const rows = [];
  let kind = "";
  const text = fs.readFileSync(path.join(__dirname, "../../../content/things.tsv"), "utf8");
  for (const line of text.split("\n").filter(line => line && !line.startsWith("#"))) {
    const heading = line.match(/^\[kind=(.+)\]$/);
    if (heading) kind = heading[1];
    if (heading || !kind) continue;
    const [words, sign, colour] = line.split("\t");
    rows.push({ kind, words: words.split(","), sign, colour });
  }
  return rows;
};
