// The words that a script was called with. It needs some, and prints the comment that it begins with when there are none
// or one is an option.
const fs = require("fs");

const words = process.argv.slice(2), isAsked = words.includes("--help");
if (!words.length || words.some(word => word.startsWith("--"))) {
  const help = fs.readFileSync(process.argv[1], "utf8").match(/(^\/\/.*\n)+/m)[0].replace(/^\/\/ ?/gm, "");
  (isAsked ? process.stdout : process.stderr).write(help);
  process.exit(isAsked ? 0 : 2);
}
module.exports = words;
