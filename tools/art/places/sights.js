// What a place in the wild is called after stands on a rise behind its streets: the thing that is its sign on the map
// (content/regions.tsv), as large as a house and in its own colours. What is no thing, such as a month or a noise, is
// hewn in stone: a statue, or a picture on a rock.
const fs = require("fs"),
  path = require("path");
const { shape, picture, placed, darker } = require("../svg.js");
const { partsOf } = require("../things/parts.js");
const { thing, silhouette } = require("../things/painted.js");
const { colourOf } = require("../things/materials.js");
const { afar } = require("./land.js");
const { bar, shadow, solid, lines } = require("./build.js");
const drawn = require("./sights/drawn.js");

// What they are made of, as things/materials.js names it, or their colour
const things = `
wood     door-watcher axe-in-stump barn bellows bindle boat-propeller cargo-crane cargo-crate cartwheel cellar-barrels
wood     carousel crosscut-saw cardboard-box-closed coffin direction-sign direction-signs djembe dog-house door
wood     drakkar drum flute gate granary half-log hut ladder log lockers locked-chest mailbox old-wagon paddles rake
wood     ranch-gate rocking-chair rope-bridge sailboat ship-wheel skis stable suspension-bridge tower-fall
wood     trophies-shelf triple-gate village watchtower wheelbarrow windpump wood-beam wood-pile wooden-chair
wood     wooden-fence wooden-sign bar-stool guards treehouse weight-scale window wooden-clogs crossed-sabres
wood     shepherds-crook basket tree-branch tree-roots plant-roots root-tip
#6a9a48  beanstalk bamboo-fountain burning-tree cabbage fern frog fruit-tree high-grass leaf-skeleton leek new-shoot
#6a9a48  pine-tree reed sprout three-leaves snake sugar-cane beetle-shell wine-bottle square-bottle broken-bottle
#6a9a48  beer-bottle forest-camp
stone    ancient-ruins ancient-columns arch-bridge bridge broken-wall clay-brick closed-doors damaged-house
stone    defensive-wall graveyard menhir stone-bridge observatory stone-crafting stone-pile stone-stack stone-tablet
stone    stone-throne stone-wheel sundial temple-gate tombstone pestle-mortar
#b8603c  brick-pile brick-wall furnace broken-pottery teapot teapot-leaves pouring-pot cooking-pot deer cow bison
#b8603c  camel centaur tipi camping-tent animal-hide
#8a7a70  vulture rabbit maggot eel snail nest-birds coal-pile
#f4f0e4  goose dove peace-dove duck sheep snowman feather wool ghost jasmine bathtub garlic towel ballerina-shoes
#f4f0e4  snow-bottle robe paper-plane baby-bottle
bone     broken-bone crossed-bones skull-crack skull-crossed-bones skull-slices desert-skull jawbone ribcage tooth
bone     spinal-coil bone-knife fishbone hunting-horn spiral-shell scallop
iron     anchor cauldron pipes wok mine-wagon spade trench-spade war-pick hammer-break pincers street-light valve
iron     old-lantern gas-stove gears wolf-trap padlock bubbling-bowl mining-helmet
steel    scissors shears gardening-shears sickle fishing-hook crossed-swords spoon angler-fish
gold     ringing-bell bugle-call compass scales coins money-stack jewel-crown magic-lamp keyring house-keys wheat
gold     grain-bundle corn banana-bunch sun sunrise moon two-coins watch pocket-watch hourglass
#d8503c  scorpion spotted-bug cherry chili-pepper tomato mushrooms mushroom-house shrimp boxing-glove pirate-flag
#d8503c  tattered-banner vertical-banner ribbon umbrella present wrapped-sweet lotus-flower peach cigale
#e88830  pumpkin carrot campfire lantern-flame match-head fruit-bowl roast-chicken steak apple-maggot noodles
#8a5a34  backpack boots knapsack leather-boot walking-boot saddle school-bag suitcase running-shoe rubber-boot
#8a5a34  rope-coil lasso watering-can skimmer-hat fishing-pole slippers
#7a5aa0  zeppelin hummingbird
wax      candles candle-flame candle-light unlit-candelabra incense salt-shaker
#58a8d0  crystal-growth icicles-fence ice-skate amber-mosquito
`;
const colours = new Map(
  things
    .trim()
    .split("\n")
    .map(row => row.split(/\s+/))
    .flatMap(([colour, ...signs]) => signs.map(sign => [sign, colour])),
);

const HIGH = 260,
  JOINT = 48; // so far apart parts of a thing still hold together

// As large as there is room, with its lowest point on 0
function standing(sign, colour) {
  const { width, height } = partsOf(sign).bounds,
    size = HIGH * Math.min(1, (1.25 * Math.max(width, height)) / height);
  const deep = darker(colourOf(colour), 0.5);
  return placed(0, (-size * height) / Math.max(width, height) / 2, [
    silhouette(sign, size, { fill: deep, edge: deep, thick: JOINT, ends: true }),
    thing(sign, size, colour, 0.6),
  ]);
}

// Whom one carves as a whole
const statues = new Set(
  `donkey hyena-head hound goat wolf-head monkey parrot-head croc-jaws fox-head buffalo-head bull
  bear-head eagle-head horse-head centaur-heart double-dragon baby-face person-in-bed bat-wing kneeling fist
  shaking-hands gloves knee-cap meeple-group spyglass megaphone abacus horseshoe trowel broom stamper corkscrew
  bowl-of-rice beer-stein hot-meal meal oil-can tyre paint-bucket quill-ink paper-windmill soap socks whistle
  stethoscope human-ear foot-plaster elbow-pad bullseye golf-flag windsock calendar`.split(/\s+/),
);
// What else has its picture on a rock: each time on another one, of another stone
const rocks = [
  [
    "M-150 2L-158 -70Q-150 -150 -96 -206L-30 -246L52 -238Q118 -204 138 -130L156 -40L150 2Z",
    "M-96 -206L-70 -176L-30 -246M138 -130L112 -110M-140 -30l40 -16M126 -24l-34 -12",
  ],
  ["M-128 2V-156Q-128 -256 0 -256Q128 -256 128 -156V2Z", "M-108 -22V-154Q-108 -236 0 -236Q108 -236 108 -154V-22Z"],
  [
    "M-122 2L-132 -188L-84 -250L-20 -228L44 -258L124 -214L134 -96L118 2Z",
    "M-84 -250L-76 -214L-20 -228M124 -214L100 -196M134 -96l-26 8M-126 -40l30 10",
  ],
  ["M-96 2Q-136 -40 -136 -122A136 134 0 0 1 136 -122Q136 -40 96 2Z", "M-112 -122A112 110 0 1 1 112 -122A112 110 0 1 1 -112 -122Z"],
];
const stones = ["#b0a89c", "#c4a07c", "#98a4ac", "#bc9484", "#a4a888"];
const marked = (sign, i) => {
  const [form, seams] = rocks[i % rocks.length],
    colour = stones[i % stones.length];
  return [
    shape(form, solid(colour, 5)),
    lines([seams], darker(colour, 0.35), 5, 0.5),
    placed(2, -118, thing(sign, 160, darker(colour, 0.12), 0.5)),
  ];
};
const hewn = (sign, i) =>
  statues.has(sign)
    ? [
        bar(-120, -22, 240, 24, "#a8a298", 3, 5),
        bar(-88, -64, 176, 44, "#b4aea4", 3, 5),
        placed(0, -62, standing(sign, "#b8b4ac"), 0.72),
      ]
    : marked(sign, i);

const regions = fs
  .readFileSync(path.join(__dirname, "../../../content/regions.tsv"), "utf8")
  .split("\n")
  .filter(row => row && !/^[#[]/.test(row))
  .slice(1)
  .map(row => row.split("\t"));
const signs = [...new Set(regions.map(row => row[7]).filter(sign => sign !== "-"))];

exports.pictures = signs.map((sign, i) =>
  picture(
    `sight/${sign}`,
    420,
    HIGH + 90,
    placed(210, HIGH + 60, [
      shadow(150, 16),
      afar(drawn[sign] ?? (colours.has(sign) ? standing(sign, colours.get(sign)) : hewn(sign, i))),
    ]),
  ),
);
