// What a place in the wild is called after stands on a rise behind its streets: the thing that is its sign on the map
// (content/regions.tsv), as large as a house, in its own colours, and as thick as it is. What is no thing, such as a month
// or a noise, somebody has carved or painted there, on what the land has to offer.
const { mix, shape, picture, placed, lighter, darker, down } = require("../svg.js");
const { readTable } = require("../tables.js");
const { partsOf } = require("../things/parts.js");
const { thing, silhouette } = require("../things/painted.js");
const { colourOf } = require("../things/materials.js");
const { WOOD, deep, rod, rope, blot, solid, lines } = require("./build.js");
const maps = require("./maps.js");
const drawn = Object.assign({}, ...["drawn", "goods", "lands", "traces"].map(theme => require(`./sights/${theme}.js`)));

// What they are made of, as things/materials.js names it, or their colour
const things = `
wood     door-watcher axe-in-stump barn bellows bindle cargo-crane cargo-crate cellar-barrels carousel crosscut-saw
wood     cardboard-box-closed direction-sign direction-signs djembe dog-house door drakkar drum flute gate granary
wood     half-log hut ladder log lockers locked-chest mailbox old-wagon paddles rake ranch-gate rocking-chair sailboat
wood     ship-wheel skis stable suspension-bridge tower-fall trophies-shelf triple-gate village watchtower
wood     windpump wood-beam wood-pile wooden-chair wooden-sign bar-stool guards treehouse window wooden-clogs
wood     crossed-sabres shepherds-crook basket tree-roots plant-roots root-tip
#6a9a48  beanstalk bamboo-fountain burning-tree fern frog fruit-tree high-grass leaf-skeleton leek new-shoot pine-tree
#6a9a48  sprout snake sugar-cane beetle-shell wine-bottle square-bottle broken-bottle beer-bottle forest-camp deer
#6a9a48  rabbit
stone    ancient-columns arch-bridge bridge broken-wall clay-brick closed-doors damaged-house defensive-wall graveyard
stone    menhir stone-bridge observatory stone-pile stone-stack stone-throne stone-wheel sundial temple-gate
stone    pestle-mortar
#b8603c  brick-pile broken-pottery teapot-leaves cooking-pot bison camel centaur tipi camping-tent
#8a7a70  vulture maggot eel snail nest-birds coal-pile
#f4f0e4  dove peace-dove duck sheep snowman feather wool ghost jasmine bathtub garlic towel ballerina-shoes
#f4f0e4  snow-bottle robe paper-plane baby-bottle
bone     broken-bone skull-crack skull-crossed-bones skull-slices desert-skull jawbone ribcage tooth spinal-coil
bone     bone-knife fishbone hunting-horn spiral-shell scallop
iron     anchor cauldron trench-spade war-pick hammer-break pincers valve old-lantern gas-stove gears
iron     wolf-trap padlock bubbling-bowl mining-helmet
steel    scissors shears gardening-shears sickle fishing-hook crossed-swords spoon angler-fish
gold     compass scales coins jewel-crown magic-lamp keyring house-keys wheat grain-bundle
gold     corn banana-bunch sunrise two-coins watch pocket-watch hourglass
#d8503c  spotted-bug cherry tomato mushrooms mushroom-house shrimp boxing-glove pirate-flag tattered-banner ribbon
#d8503c  umbrella present wrapped-sweet peach cigale
#e88830  pumpkin carrot campfire lantern-flame match-head fruit-bowl roast-chicken apple-maggot
#8a5a34  backpack boots knapsack leather-boot walking-boot saddle school-bag suitcase running-shoe rubber-boot
#8a5a34  rope-coil lasso watering-can skimmer-hat fishing-pole slippers
#7a5aa0  hummingbird
wax      candle-flame candle-light unlit-candelabra salt-shaker
#58a8d0  crystal-growth icicles-fence amber-mosquito
`;
const colours = new Map(
  things
    .trim()
    .split("\n")
    .map(row => row.split(/\s+/))
    .flatMap(([colour, ...signs]) => signs.map(sign => [sign, colour])),
);

// How it stands there, if not upright on the ground
const stands = new Map(
  `
sunk     anchor salt-shaker leather-boot ship-wheel compass spiral-shell spoon djembe beer-bottle wine-bottle
sunk     square-bottle broken-bottle snow-bottle coins gears trench-spade crossed-swords crossed-sabres basket
sunk     hunting-horn gardening-shears jewel-crown shears crosscut-saw flute cauldron cooking-pot knapsack school-bag
sunk     backpack suitcase bindle sickle locked-chest scales sundial hourglass slippers walking-boot running-shoe
sunk     rubber-boot ribcage skull-crack tooth broken-bone spinal-coil skull-slices jawbone bone-knife fishbone
sunk     pestle-mortar desert-skull baby-bottle boxing-glove present rake watering-can mining-helmet magic-lamp
sunk     scissors hammer-break stone-wheel scallop valve wooden-clogs broken-pottery drum skull-crossed-bones boots
sunk     wolf-trap sailboat drakkar old-wagon pumpkin carrot garlic tomato peach two-coins bubbling-bowl match-head
hung     padlock umbrella old-lantern house-keys keyring watch pocket-watch fishing-hook pincers towel
hung     robe ribbon saddle lasso skimmer-hat candle-light wrapped-sweet roast-chicken feather
hung     ballerina-shoes shepherds-crook fishing-pole rope-coil wool banana-bunch cherry
grove    wheat corn new-shoot fern sugar-cane high-grass sprout leek mushrooms pine-tree fruit-tree jasmine
grove    icicles-fence crystal-growth beanstalk war-pick burning-tree mushroom-house
raised   deer rabbit sheep camel bison snake frog duck eel snail spotted-bug shrimp cigale maggot centaur angler-fish
raised   apple-maggot amber-mosquito beetle-shell ghost fruit-bowl trophies-shelf
perch    dove peace-dove hummingbird vulture
`
    .trim()
    .split("\n")
    .map(row => row.split(/\s+/))
    .flatMap(([stand, ...signs]) => signs.map(sign => [sign, stand])),
);

// As large as there is room in so many units, with its lowest point on 0
function standing(sign, colour, room = 260, depth = 26) {
  const { width, height } = partsOf(sign).bounds,
    size = Math.min(1.25 * room, (room * Math.max(width, height)) / height),
    scale = size / Math.max(width, height),
    own = colourOf(colour);
  return placed(0, (-scale * height) / 2, [
    silhouette(sign, size, { fill: darker(own, 0.1), edge: darker(own, 0.66), thick: 6 / scale, ends: true, depth: depth / scale }),
    thing(sign, size, colour, 0.45),
  ]);
}

const plinths = [
  stone => [shape("M-120 4V-22H120V4Z", deep(stone)), shape("M-84 -22V-66H84V-22Z", deep(stone, 24))],
  stone => [
    shape("M-96 4L-84 -50H84L96 4Z", deep(stone)),
    shape("M-100 -50V-68H100V-50Z", deep(lighter(stone, 0.15))),
  ],
  stone => [
    shape("M-140 4L-128 -34L-76 -66L64 -70L112 -44L138 4Z", deep(stone)),
    lines(["M-76 -66L-58 -34L-128 -34M64 -70L48 -30L112 -44M-58 -34L48 -30"], darker(stone, 0.4), 4, 0.5),
  ],
];

// An old tree with one branch left
const LIMB = "M-176 8Q-136 -30 -138 -130Q-146 -210 -176 -250L-150 -244L-132 -206L-112 -268L-92 -216Q0 -272 124 -250L126 -238Q0 -244 -88 -170Q-100 -50 -76 8Q-120 -10 -176 8Z";

const ways = {
  upright: (sign, colour) => standing(sign, colour),
  // Fallen there long ago: the ground has risen over its lower end
  sunk: (sign, colour, i) => placed(0, 44, standing(sign, colour, 270), 1, i % 2 ? 11 : -9),
  hung: (sign, colour, i) => {
    const side = i % 2 ? 1 : -1;
    const frame = i % 3
      ? [rod(-118, 4, -118, -262, 16), rod(-118, -190, -62, -250, 10), rod(-138, -252, 108, -252, 14)]
      : shape(LIMB, deep(WOOD, 14));
    return [
      placed(0, 0, frame, [side, 1]),
      rope(side * 18, -246, side * 18, -140, 7),
      placed(side * 18, -30, standing(sign, colour, 172, 16), 1, side * 4),
    ];
  },
  // They grow there, and have grown for long
  grove: (sign, colour) => [
    placed(-104, -6, standing(sign, darker(colourOf(colour), 0.16), 160, 6), [-1, 1]),
    placed(112, -4, standing(sign, darker(colourOf(colour), 0.1), 180, 6)),
    placed(0, 4, standing(sign, colour, 250, 8)),
  ],
  raised: (sign, colour, i, stone) => [plinths[i % plinths.length](stone), placed(0, -64, standing(sign, colour, 196))],
  perch: (sign, colour) => [
    rod(0, 4, 0, -96, 18),
    rod(-44, -50, 0, -90, 10),
    rod(-92, -96, 92, -96, 14),
    placed(0, -96, standing(sign, colour, 170, 18)),
  ],
};

// Whom one carves as a whole
const statues = new Set(
  `donkey hyena-head hound goat wolf-head monkey parrot-head croc-jaws fox-head buffalo-head bear-head eagle-head
  horse-head centaur-heart double-dragon baby-face person-in-bed bat-wing kneeling fist shaking-hands gloves
  knee-cap spyglass megaphone abacus horseshoe trowel broom stamper corkscrew bowl-of-rice beer-stein hot-meal
  meal oil-can tyre paint-bucket quill-ink paper-windmill soap socks whistle stethoscope human-ear foot-plaster
  elbow-pad bullseye golf-flag windsock calendar`.split(/\s+/),
);
const BRONZE = "#8a9c78";
const statue = (sign, i, stone) => ways.raised(sign, i % 3 ? lighter(stone, 0.2) : BRONZE, i, stone);

// What bears a picture: a standing stone, what is left of a wall, cloth between two poles, a board with a roof, a stump.
// Each has its own paint.
const paints = ["#b4442f", "#34688c", "#8c4a78", "#3f7a54", "#a86418"];
const painted = (sign, size, paint, ground) => [
  placed(2, 3, silhouette(sign, size, { fill: lighter(ground, 0.45), alpha: 0.7 })),
  silhouette(sign, size, { fill: down(lighter(paint, 0.12), paint) }),
];
const rocks = [
  ["M-132 6L-140 -70Q-134 -150 -90 -206L-26 -250L48 -240Q108 -204 124 -130L138 -40L132 6Z", "M-90 -206L-66 -180L-26 -250M124 -130L100 -112M-126 -30l36 -14M112 -24l-30 -12"],
  ["M-104 6V-150Q-104 -254 0 -254Q104 -254 104 -150V6Z", "M-86 -20V-150Q-86 -234 0 -234Q86 -234 86 -150V-20Z"],
  ["M-112 6L-122 -188L-74 -250L-14 -228L44 -258L114 -214L124 -96L108 6Z", "M-74 -250L-66 -218L-14 -228M114 -214L92 -196M124 -96l-24 8M-116 -40l28 10"],
];
const bearers = {
  stone: (sign, i, stone, paint) => {
    const [form, seams] = rocks[i % rocks.length];
    return [
      shape(form, deep(stone, 40)),
      lines([seams], darker(stone, 0.4), 4, 0.5),
      placed(0, -124, painted(sign, 150, mix(paint, darker(stone, 0.5), 0.4), stone)),
    ];
  },
  wall: (sign, i, stone, paint) => [
    shape("M-186 6V-120L-160 -124V-164L-132 -168V-208L-96 -214V-236L40 -240V-222L96 -218V-196L128 -190V-130L160 -124V-74L190 -68V6Z", deep(stone, 34)),
    lines(
      ["M-184 -36H188M-184 -80H158M-158 -124H126M-130 -168H126M-94 -206H94", "M-140 -36V4M-60 -36V4M150 -36V4M70 -36V4M-166 -80V-38M130 -80V-38M-146 -122V-82M134 -122V-82M-116 -166V-126M108 -166V-126"],
      darker(stone, 0.4), 4, 0.6,
    ),
    shape("M-118 -22L-128 -96L-104 -150L-110 -196L-40 -216L30 -206L92 -214L108 -140L98 -92L118 -30L40 -18L-30 -26Z", { fill: down("#f6ead0", "#e4d2ac"), edge: darker(stone, 0.45), thick: 3 }),
    placed(-2, -116, painted(sign, 156, paint, "#f0e0c0")),
  ],
  cloth: (sign, i, stone, paint) => [
    rod(-138, 6, -130, -266, 13),
    rod(138, 6, 130, -266, 13),
    shape("M-130 -250Q0 -222 130 -250Q118 -150 134 -50Q90 -66 50 -42Q0 -64 -52 -40Q-92 -62 -134 -46Q-118 -150 -130 -250Z", solid("#f0e4c8", 5)),
    lines(["M-84 -236Q-74 -150 -88 -60M84 -236Q74 -150 92 -62"], "#a8946c", 5, 0.45),
    shape("M-130 -250Q0 -222 130 -250L129 -232Q0 -204 -129 -232Z", paint),
    placed(0, -138, painted(sign, 134, paint, "#f0e4c8")),
  ],
  board: (sign, i, stone, paint) => [
    [-112, 112].map(x => shape(`M${x - 11} 6V-214H${x + 11}V6Z`, deep(WOOD, 14))),
    shape("M-134 -36V-206H134V-36Z", deep("#c89a64", 18)),
    lines(["M-132 -78H132M-132 -120H132M-132 -164H132"], "#7a5230", 4, 0.5),
    placed(0, -120, painted(sign, 146, paint, "#c89a64")),
    shape("M-170 -200L-130 -254H130L170 -200Z", deep(paint, 22)),
    lines(["M-148 -226H148M-90 -252L-104 -228M-30 -252L-34 -228M30 -252L34 -228M90 -252L104 -228M-60 -224L-70 -202M0 -224V-202M60 -224L70 -202"], darker(paint, 0.5), 4, 0.5),
  ],
  stump: (sign, i, stone, paint) => [
    shape("M-176 8Q-122 -22 -116 -104L-122 -218L-84 -204L-60 -246L-20 -214L34 -250L66 -210L116 -226L112 -104Q122 -24 178 8Q110 -10 70 6Q0 -10 -64 6Q-110 -8 -176 8Z", deep(WOOD, 30)),
    lines(["M-96 -196Q-84 -100 -104 -30M98 -200Q86 -110 104 -34M-130 -12Q-100 -30 -96 -50M130 -14Q108 -30 102 -56"], darker(WOOD, 0.45), 5, 0.6),
    shape("M-84 -110Q-82 -196 0 -196Q82 -196 84 -110Q80 -28 0 -28Q-80 -28 -84 -110Z", { fill: down("#ecc890", "#d8a868"), edge: darker(WOOD, 0.5), thick: 5 }),
    placed(0, -112, painted(sign, 120, mix(paint, "#4a2c18", 0.3), "#e0b478")),
  ],
};

// By the ground: its stone, and what bears pictures there
const lands = {
  grass: ["#aca89c", "wall board stone"],
  wet: ["#9ca494", "cloth board"],
  woodland: ["#a8a490", "stump board stone"],
  snow: ["#a8d0e4", "stone cloth"],
  earth: ["#c88c68", "stone cloth wall"],
  sand: ["#dcb888", "wall cloth stone"],
  ash: ["#7c7478", "stone wall"],
  paving: ["#c8c0b4", "wall board"],
  rock: ["#8c84ac", "stone"],
  cloud: ["#d8c4d8", "cloth stone"],
};
const groundOf = map => maps.rows.find(([name]) => name === map)[maps.names.indexOf("ground")];

function sight({ sign, map }, i) {
  const [stone, kinds] = lands[groundOf(map)], all = kinds.split(" ");
  if (drawn[sign]) return drawn[sign];
  if (colours.has(sign)) return ways[stands.get(sign) ?? "upright"](sign, colours.get(sign), i, stone);
  if (statues.has(sign)) return statue(sign, i, stone);
  return bearers[all[i % all.length]](sign, i, stone, paints[i % paints.length]);
}

// Water and ways don't lie on top of a hill.
const low = new Set(
  `reed oasis lily-pads ice-skate footprint steam boiling-bubbles snowing fluffy-cloud drop water-drop river
  horizon-road trail stone-path skid-mark cracked-glass field`.split(/\s+/),
);

// Some places share one.
const places = new Map(readTable("regions").filter(({ sign }) => sign !== "-").reverse().map(place => [place.sign, place]));
exports.pictures = [...places.values()]
  .reverse()
  .map((place, i) => picture(`sight/${low.has(place.sign) ? "low_" : ""}${place.sign}`, 420, 350, placed(210, 320, [blot(64, -4, 200, 28, "#1a1008", 0.5), sight(place, i)])));
