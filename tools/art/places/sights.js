// What a place in the wild is called after stands on a rise behind its streets: the thing that is its sign on the map
// (content/regions.tsv), as large as a house and in its own colours. What is no thing, such as a month or a noise, is
// hewn in stone: a statue, or a picture on a rock.
const fs = require("fs"),
  path = require("path");
const { shape, picture, placed, darker } = require("../svg.js");
const { partsOf } = require("../things/parts.js");
const { thing } = require("../things/painted.js");
const { afar } = require("./land.js");
const { STONE, bar, rod, rope, shadow, solid, lines, wheel } = require("./build.js");

// What they are made of, as things/materials.js names it, or their colour
const things = `
wood     door-watcher axe-in-stump barn bellows bindle boat-propeller cargo-crane cargo-crate cartwheel cellar-barrels
wood     barrel-leak carousel crosscut-saw cardboard-box-closed coffin direction-sign direction-signs djembe dog-house
wood     door drakkar drawbridge drum entry-door flute forest-camp gate granary half-log house hut
wood     ladder ladders-platform log lockers locked-chest mailbox old-wagon paddles park-bench rake
wood     ranch-gate rocking-chair rope-bridge round-table sailboat ship-wheel ship-wreck sinking-ship skis stable
wood     suspension-bridge tower-fall trophies-shelf triple-gate village watchtower wheelbarrow windmill windpump
wood     wood-beam wood-pile wooden-chair wooden-fence wooden-pier wooden-sign bar-stool guards tree-swing treehouse
wood     weight-scale window wooden-clogs crossed-sabres shepherds-crook basket tree-branch tree-roots plant-roots
wood     root-tip
#6a9a48  beanstalk bamboo bamboo-fountain burning-tree cabbage curling-vines family-tree fern forest-entrance frog
#6a9a48  fruit-tree high-grass holy-oak jungle leaf-skeleton leaf-swirl leek lily-pads new-shoot oasis pine-tree reed
#6a9a48  sprout three-leaves tree-face vines snake sugar-cane beetle-shell wine-bottle square-bottle broken-bottle
#6a9a48  beer-bottle
stone    ancient-columns arch-bridge boulder-dash bridge broken-wall clay-brick cliff-crossing closed-doors
stone    damaged-house defensive-wall graveyard menhir mountain-cave mountain-climbing mountain-road
stone    mountains mountaintop stone-bridge observatory stairs stone-crafting stone-path stone-pile stone-stack
stone    stone-tablet stone-throne stone-wall stone-wheel sundial temple-gate tombstone well stalagtite stalactites
stone    pestle-mortar
#b8603c  brick-pile brick-wall furnace smoking-volcano uluru broken-pottery teapot teapot-leaves pouring-pot
#b8603c  cooking-pot deer cow bison camel hound centaur tipi camping-tent animal-hide
#8a7a70  vulture rabbit maggot eel snail nest-birds coal-pile
#f4f0e4  goose dove peace-dove duck sheep goat snowman feather wool ghost lighthouse jasmine bathtub
#f4f0e4  garlic towel sail sound-off ballerina-shoes snow-bottle robe paper-plane baby-bottle
bone     broken-bone crossed-bones skull-crack skull-crossed-bones skull-slices desert-skull jawbone ribcage tooth
bone     spinal-coil bone-knife fishbone hunting-horn spiral-shell scallop
iron     anchor cauldron pipes wok mine-wagon railway spade trench-spade war-pick hammer-break pincers street-light
iron     valve old-lantern gas-stove gears wolf-trap padlock bubbling-bowl mining-helmet
steel    scissors shears gardening-shears sickle fishing-hook crossed-swords spoon angler-fish fish-scales
gold     ringing-bell bugle-call compass scales coins coins-pile money-stack jewel-crown magic-lamp keyring house-keys
gold     wheat grain-bundle corn scarecrow banana-bunch sun sunrise moon two-coins watch pocket-watch profit hourglass
#d8503c  scorpion spotted-bug cherry chili-pepper tomato mushrooms mushroom-house shrimp boxing-glove paper-lantern
#d8503c  pirate-flag tattered-banner vertical-banner ribbon umbrella present wrapped-sweet lotus-flower flowers
#d8503c  peach cigale
#e88830  pumpkin carrot campfire lantern-flame match-head fireflake fruit-bowl roast-chicken steak apple-maggot
#e88830  noodles
#8a5a34  backpack boots knapsack leather-boot walking-boot saddle school-bag suitcase coconuts running-shoe
#8a5a34  rubber-boot rope-coil lasso watering-can skimmer-hat fishing-pole slippers
#7a5aa0  aubergine zeppelin hummingbird
wax      candles candle-flame candle-light unlit-candelabra incense salt-shaker
#58a8d0  crystal-growth icicles-fence icicles-aura waterfall ice-skate big-wave amber-mosquito oyster-pearl
`;
const colours = new Map(
  things
    .trim()
    .split("\n")
    .map(row => row.split(/\s+/))
    .flatMap(([colour, ...signs]) => signs.map(sign => [sign, colour])),
);

const HIGH = 260;

// As large as there is room, with its lowest point on 0
function standing(sign, colour) {
  const { width, height } = partsOf(sign).bounds,
    size = HIGH * Math.min(1, (1.25 * Math.max(width, height)) / height);
  return placed(0, (-size * height) / Math.max(width, height) / 2, thing(sign, size, colour, 0.6));
}

// Their signs show more than the thing, or less: a furrowed field, somebody who paddles, water without a basin.
const drawn = {
  plow: [
    shape("M-176 8Q-120 -22 -40 -12Q40 -30 176 8Z", solid("#7a5638")),
    rod(-6, -40, -128, -196, 16, "#8a6240"),
    rod(-36, -50, 160, -128, 20),
    rod(26, -40, -96, -204, 16),
    rod(-96, -204, -132, -212, 16),
    rod(132, -36, 132, -116, 12),
    wheel(132, -32, 32),
    shape("M-62 -62L44 -74Q62 -30 104 -4H-20Q-24 -40 -62 -62Z", solid("#b4bcc0", 5)),
  ],
  canoe: [
    rod(-172, 0, -172, -112, 20),
    rope(-170, -84, -112, -70),
    rod(-30, -56, 118, -182, 12, "#a87c50"),
    shape("M100 -182L150 -226Q176 -226 168 -200L122 -158Z", solid("#c89a64")),
    shape("M-126 -92Q20 -44 176 -98Q158 -16 108 0H-62Q-108 -16 -126 -92Z", solid("#a8704a", 5)),
    lines(["M-112 -56Q20 -16 162 -60", "M-92 -28Q20 2 140 -30"], "#5a3a22", 4, 0.5),
  ],
  "full-wood-bucket": [
    shape("M-112 -190L-84 -10Q0 12 84 -10L112 -190Z", solid("#a8744a", 5)),
    lines(["M-66 -160L-50 -2", "M-22 -156L-17 2", "M22 -156L17 2", "M66 -160L50 -2"], "#5a3a22", 4, 0.5),
    shape("M-106 -148Q0 -118 106 -148L102 -122Q0 -92 -102 -122Z", solid("#8a8e94")),
    shape("M-92 -56Q0 -30 92 -56L88 -32Q0 -6 -88 -32Z", solid("#8a8e94")),
    shape("M-118 -192A118 36 0 1 1 118 -192A118 36 0 1 1 -118 -192Z", solid("#b8865a", 5)),
    shape("M-96 -192A96 24 0 1 1 96 -192A96 24 0 1 1 -96 -192Z", solid("#f6f4ec")),
  ],
  fountain: [
    placed(0, -40, standing("fountain", "#58a8d0"), 0.84),
    shape("M-150 -64H150Q138 -10 96 0H-96Q-138 -10 -150 -64Z", solid(STONE, 5)),
    bar(-162, -80, 324, 24, STONE, 8, 5),
  ],
};

// Whom one carves as a whole
const statues = new Set(
  `donkey hyena-head wolf-head wolf-howl monkey parrot-head croc-jaws fox-head buffalo-head bull bear-head eagle-head
  horse-head centaur-heart double-dragon baby-face person-in-bed bat-wing kneeling fist shaking-hands gloves knee-cap
  meeple-group spyglass megaphone abacus horseshoe trowel broom stamper corkscrew bowl-of-rice beer-stein hot-meal meal
  oil-can tyre paint-bucket quill-ink paper-windmill soap socks whistle stethoscope human-ear foot-plaster elbow-pad
  bullseye golf-flag windsock calendar`.split(/\s+/),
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
