// The table content/things.tsv: which sign and colour a name stands for.
const { readTable } = require("../tables.js");

// -> [{ kind, words, sign, colour }]
exports.readTable = () => readTable("things").map(row => ({ ...row, words: row.words.split(",") }));
