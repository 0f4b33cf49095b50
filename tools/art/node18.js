// Debian 12, which the game is built on, has node 18. Takes away what newer ones know beyond it, so that a script which
// needs that fails on every machine.
const fs = require("fs"), path = require("path"), crypto = require("crypto");

const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
const typedArrays = Object.getPrototypeOf(Int8Array.prototype);
const newer = [
  [globalThis, "Iterator Float16Array URLPattern WebSocket File CustomEvent crypto navigator"],
  [Array, "fromAsync"],
  [Array.prototype, "toReversed toSorted toSpliced with"],
  [typedArrays, "toReversed toSorted with"],
  [ArrayBuffer.prototype, "resize transfer transferToFixedLength"],
  [iterators, "drop every filter find flatMap forEach map reduce some take toArray"],
  [Map, "groupBy"],
  [Object, "groupBy"],
  [Set.prototype, "difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union"],
  [Promise, "try withResolvers"],
  [String.prototype, "isWellFormed toWellFormed"],
  [RegExp, "escape"],
  [Math, "f16round sumPrecise"],
  [fs, "glob globSync mkdtempDisposableSync openAsBlob"],
  [path, "matchesGlob"],
  [crypto, "hash"],
];
for (const [owner, names] of newer) for (const name of names.split(" ")) delete owner[name];
