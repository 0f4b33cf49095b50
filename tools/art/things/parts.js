// Signs have one colour. Here their parts get tones of their own, so that one sees what a thing is made of.
const { wayOf } = require("../signs.js");
const { parse, print, polygon, holds, area } = require("../beings/lib/path.js");

const tones = {
  wood: "#a8703c",
  leather: "#8a5a38",
  gold: "#e8b840",
  steel: "#a8b4c0",
  bone: "#e8dcbc",
  cream: "#f4e6c4",
  leaf: "#6aa848",
  red: "#d0483c",
  dark: "#5a5058",
  fire: "#f08a30",
  brown: "#7a4a2c",
  ice: "#7accec",
  white: "#f8f6f0",
  skin: "#e8b890",
  glass: "#c8dce0",
};

// sign: parts by their place in its path, each list with its tone
const table = `
gladius: 0,2,3 leather
shard-sword: 1 gold, 2 leather
croc-sword: 0 gold
broadsword: 2 red
rune-sword: 1,2,3,4,5 ice, 6,7 leather
relic-blade: 1 gold
winged-sword: 0 gold, 1,2,3,5,6,7,8,9,10 cream
bone-knife: 0,1,2,3,4 leather
plain-dagger: 0,2 gold, 1 leather
broad-dagger: 0,1,3 leather, 2 gold
stiletto: 0,3 leather, 1 gold
curvy-knife: 0,1,2 leather
sacrificial-dagger: 0 gold, 1 red
trench-knife: 0,6 gold
bowie-knife: 0,3 leather, 2 gold
stone-axe: 7,8,9 wood
hatchet: 1 wood
wood-axe: 3 wood
fire-axe: 4 wood
sharp-axe: 5,6 gold, 7,8,9 wood
battle-axe: 3 gold, 6 wood
war-axe: 1,10,11 wood
battered-axe: 3 wood
crossed-axes: 4,5,6,7,8 wood
flat-hammer: 3 wood
3d-hammer: 3 wood
flanged-mace: 8,9,10,11,12 wood
warhammer: 6,8 wood
spiked-mace: 14 wood
thor-hammer: 3,4,5,6,7,8,9 leather
claw-hammer: 2,3,4,5,6 wood
stone-spear: 0,1,2 wood
sharp-halberd: 5,6,7,8,9 wood
halberd: 2 gold, 3 wood
glaive: 1,2 wood
barbed-spear: 0,1,2,3 wood
magic-trident: 3,4,5 wood
pocket-bow: 3 steel
bow-arrow: 0,2 cream, 1 steel, 4 red
high-shot: 0 steel
lightning-bow: 0 gold
war-bow: 1 cream, 3 steel, 4 red
horned-bow: 1,2,3,4 gold, 5 cream, 7 steel, 8 red
crescent-staff: 4 ice, 5,6,7,8 wood
engagement-ring: 0,1 skin, 2 gold
lunar-wand: 5,6,7,8,9,10,11 wood
crystal-wand: 5,6,7,8,9 wood
orb-wand: 3,4,5,6,7 gold

steak: 0,3,5 cream, 1,2,4 own
egg-clutch: 0,2,6 cream
spotted-mushroom: 1,2,3,4,6 cream, 5 cream
meat: 0,1,3 bone
ham-shank: 0 bone, 1,2 cream
chili-pepper: 0 leaf
shiny-apple: 0 brown, 2 cream
glass-shot: 0 white, 2,5 own
pumpkin: 0 leaf
cheese-wedge: 0 cream
beer-stein: 0 white, 1,3 cream
barrel: 6,11 steel
sliced-bread: 0,3 brown, 1,2 cream
cookie: 1,2,3,4,5,6,7 brown
camp-cooking-pot: 0,1,2 white, 5,6,7,8 wood
cabbage: 0,1,3,5 leaf
dango: 0 fire, 1 cream, 3 wood
jelly: 9,10 steel
sausage: 0,2 cream
fish-smoking: 14,15,16,17,18,19,20 fire, 3,4,5,6 wood
cauldron: 1,2 gold
cooking-pot: 0 cream
fish-cooked: 7 wood, 8 fire
noodles: 0 wood, 1,2,3,4 cream
duck: 4 fire
cake-slice: 0 red, 2,5 cream
meal: 0,1 steel, 2 white
bottled-bolt: 0 wood, 2 gold
croissant: 1,2 cream
bok-choy: 0 white, 1 leaf
plum: 1 leaf
pear: 0 brown
mushroom-gills: 1,2 cream
spiral-lollipop: 1 white
corn: 0,14,31 leaf
fruit-bowl: 6 wood, 7 gold, 2,3,4,5 leaf
salmon: 2 cream
spotted-fish: 1,2 fire, 3 dark, 4,5,6,7,8,9,10 brown
rabbit-foot: 1,2 gold
charcuterie: 0 leaf, 2,5,8 cream, 10 wood

health-potion: 0 wood
round-potion: 0 wood, 1,2 glass
round-bottom-flask: 0 wood, 1 glass
fire-bottle: 0,1 wood
heart-bottle: 0 wood
spiral-bottle: 0 wood
standing-potion: 4 wood
vial: 0,1 white
corked-tube: 0 wood, 1 glass
poison-bottle: 0 wood, 1,6,7,8,9 bone
booze: 0 wood, 2 cream, 3,4 glass
water-flask: 0,1,2 wood, 4 leather
holy-water: 0 wood
diploma: 5,6 red
locked-chest: 5,7,8 gold
medal: 0,1,2 red
star-medal: 0 gold, 1,3 red
candle-light: 0 fire
old-lantern: 6,7,8 cream
present: 0,1,2,4 gold
daisy: 6 red, 13,14,15,16,17 leaf
poppy: 0 leaf, 2 dark
spoted-flower: 3 gold
jasmine: 3 gold
knapsack: 4,5,6,7 gold
quiver: 0,2,4,5,6,7,8 cream
tattered-banner: 0 wood
scroll-quill: 2 white
tied-scroll: 1 gold
stick-grenade: 3 wood
unlit-bomb: 0 fire
vintage-robot: 2 ice
bamboo-shoot: 0 leaf
oyster-pearl: 1 gold
bowl-of-rice: 0,1 wood, 2,3,4,5,6,7 white

longbow: 1 cream, 2 leather
backward-bow: 1,2 cream, 3 wood, 4 steel, 5 red
rolling-pin: 1,2 leather
fire-tongs: 2 fire
bear-shield: 1 brown
tooth-shield: 1 cream
torch-hammer: 0 wood, 2,3 fire
rift-orb: 1 cream, 2 white
roast-boar: 4,5 steel, 6,7,8,9,10,11 fire
echo-drum: 14,15,16 cream
lamb-chops: 1,6 red, 2,3,4,7,8,9 bone
tenderloin: 1,3 cream, 2,4 red
star-mitt: 2 gold
whistle-fist: 15,16,17,19,20 gold
rain-horse: 10,11,12,13,14,15,16,17,18,19,20,21,22,23,24,25,26,27 ice
race-horse: 10,12,13,14,15 gold
fire-horse: 10,11 fire
wheel-bread: 7,8,9,10,11,12,13,14,15,16,17,18,19,20,21,22,23,24 cream
ash-egg: 0 cream, 2,3,4,5 fire
mantle: 0 dark, 3 gold
flower-staff: 0 wood
plumb-bob: 0 cream
long-robe: 1 gold
chicken-oven: 0,1,2,3,4 cream, 8,9 leaf
`;
const colours = new Map(
  table
    .trim()
    .split("\n")
    .filter(Boolean)
    .map(line => {
      const [sign, list] = line.split(": ");
      const parts = [...list.matchAll(/(\d[\d,]*) (\w+)/g)].flatMap(([, places, tone]) =>
        places.split(",").map(place => [+place, tone]),
      );
      return [sign, new Map(parts)];
    }),
);

const LARGEST = 16000; // of a hole, on 512 x 512: through larger ones one sees what is behind
const known = new Map();

// -> { whole, layers: [{ way, tone }] } from the back to the front; a tone is a colour, "own" or "hole"
function partsOf(sign) {
  if (!known.has(sign)) known.set(sign, split(sign));
  return known.get(sign);
}

function split(sign) {
  const parts = parse(wayOf(sign)).map((part, place) => ({ part, edge: polygon(part), tone: colours.get(sign)?.get(place) }));
  const isIn = (one, other) => one !== other && holds(other.edge, ...one.edge[0]);
  const isHole = one => parts.filter(other => isIn(one, other)).length % 2 === 1;
  const all = parts.filter(isHole), islands = parts.filter(one => !all.includes(one));
  const tonesOf = (list, usual) => [...new Set(list.map(({ tone = usual }) => tone))];
  const layersOf = (list, usual) =>
    tonesOf(list, usual).map(tone => {
      const those = list.filter(one => (one.tone ?? usual) === tone);
      const through = usual === "own" ? all.filter(hole => those.some(one => isIn(hole, one))) : [];
      return { way: print([...those, ...through].map(({ part }) => part)), tone: tones[tone] ?? tone };
    });
  const filled = all.filter(one => one.tone || area(one.edge) < LARGEST);
  return {
    whole: print(parts.map(({ part }) => part)),
    layers: [...layersOf(filled, "hole"), ...layersOf(islands, "own")],
  };
}

module.exports = { partsOf };
