// Clothes in pieces, for the game to put a head between them: all that has a coat may be drawn in another one. A person
// stands on 512 x 768, and heads lie on the upper 512.
"use strict";
const { coats } = require("./coats.js");
const { bounds } = require("./figure.js");
const outfits = require("./outfits.js");
const professions = require("./professions.js");
const travellers = require("./travellers.js");
const { INK } = require("./lib/colour.js");
const { leather, lit, folds } = require("./lib/cloth.js");
const { hold, carry, clasp } = require("./lib/hand.js");
const { AXIS, circle, fill, mirrored } = require("./lib/shapes.js");
const { slim, boots, shoes, trousers, hands, knees } = require("./lib/wear.js");

const shadow = (y = 752) => fill(circle(0, y, 168, 15), INK, { line: 0, o: 0.3 });
const below = {
  "-腿": (colour) => [...boots(leather), trousers(lit(colour, 0, 0.3))],
  "-裙": (colour) => [
    ...shoes(leather),
    fill(mirrored("0,540c 92,540c 112,620 142,728c 0,740"), lit(colour, 0, 0.3)),
    ...folds("56,600 74,716", colour),
  ],
};
const near = (arms) => arms.filter((_, i) => i % 2 === 0),
  far = (arms) => arms.filter((_, i) => i % 2 === 1);
// What lies on one shoulder alone goes with the arm.
const isNearPad = (shape) => bounds([shape]).left > AXIS + 80;
const isPad = (shape) => isNearPad(shape) || bounds([shape]).right < AXIS - 80;

// [path, what draws it in a coat]
const clothes = [
  ["standing/手", ({ coat = "#a8744c" } = {}) => far(hands(lit(coat, 0.25, 0.12)))],
  ["hand/手", ({ coat = "#a8744c" } = {}) => clasp({ glove: [coat] }, 410, 474, 8, 0.86)],
  // raised beside the chin, for what hangs from it in a portrait
  [
    "hand/肘",
    ({ coat = "#a8744c" } = {}) => [
      fill(
        "M374 352C386 340 408 338 420 346C442 392 466 450 474 540H392C394 470 388 410 374 352Z",
        lit(coat, 0.25, 0.2),
      ),
    ],
  ],
  ["standing/手-臂", ({ coat = "#a8744c" } = {}) => near(hands(lit(coat, 0.25, 0.12)))],
];
const garments = [
  ...Object.entries(coats).map(([name, wear]) => [name, "#a08060", wear]),
  ...Object.entries(travellers).map(([race, [colour, wear]]) => ["旅装" + race, colour, wear]),
];
for (const [name, colour, wear] of garments) {
  const add = (path, pick, legs = below["-腿"]) =>
    clothes.push([path, ({ coat = colour } = {}) => pick(wear(coat, legs), coat)]);
  add("bust/" + name, ({ bust }) => bust);
  for (const sex in below) add(`standing/${name}${sex}`, ({ legs }) => [shadow(), ...legs], below[sex]);
  add("standing/" + name, ({ bust, over, arms }) => [...slim(bust), ...over, ...far(arms)]);
  add(`standing/${name}-臂`, ({ arms }) => near(arms));
  add(`standing/${name}-坐`, ({ knees: cloth }, coat) => knees(cloth ?? lit(coat, 0, 0.3), leather));
}
for (const [name, profession] of Object.entries(professions)) {
  const { legs, over, arms, knees: colours } = outfits[name],
    bust = profession.wear(profession.colour),
    [tilt, size] = profession.stands ?? [10, 0.92],
    holds = (...place) => [carry(profession, ...place, size), clasp(profession, ...place, 0.92)],
    [thing, hand] = holds(410, 474, tilt), // where people.js has all hands
    open = far(hands(profession.glove[0]));
  const add = (path, shapes) => clothes.push([path, () => shapes]);
  add("bust/" + name, bust);
  add(`standing/${name}-腿`, [shadow(), ...legs]);
  add("standing/" + name, [...slim(bust.filter((shape) => !isPad(shape))), ...over, ...far(arms), ...open]);
  // Over a body that is no man's, and over its arm
  add(`standing/${name}-肩`, slim(bust, 0.36));
  add(`standing/${name}-甲`, slim(bust.filter(isNearPad), 0.36));
  add(`standing/${name}-臂`, near(arms));
  add(`standing/${name}-坐`, knees(...colours));
  add("held/" + name, hold(profession));
  add("carried/" + name, thing);
  if (profession.at.length > 1) add(`carried/${name}-左`, holds(2 * AXIS - 410, 474, -tilt).flat());
  add("hand/" + name, hand);
}

module.exports = { clothes };
