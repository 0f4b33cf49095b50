// One landmark for each map: its width, its height and its parts, which stand on 0. That foot is in the picture's
// middle, 30 above its lower edge.
const { down, picture, placed, shape } = require("../svg.js");
const { soft, afar, mass } = require("./land.js");
const { bush, leaf, reed, ring, stone, tuft, way } = require("./plants.js");

const all = Object.assign(
  {},
  ...["towers", "ships", "machines", "nature", "things"].map(theme => require(`./landmarks/${theme}.js`)),
);
const drawn = look =>
  Object.entries(all).map(([map, [wide, high, parts]]) =>
    picture(`landmark/${map}`, wide, high + 10, placed(wide / 2, high - 20, look(parts))),
  );

// It stands on a hill of its own, above the roofs: white, to be tinted as the land is. Its top is 200 high, and as wide as
// the largest of them.
const crowned = ways => mass(ways, { fill: soft("#b8c4a8", "#94a286"), edge: "#4c5646", thick: 2.5, alpha: 0.7 });
const seams = ways => shape(ways, { edge: "#3a4038", thick: 3, alpha: 0.28, ends: true });
const PATH =
  "M570 76Q690 96 750 118Q790 142 640 168Q480 196 500 250H640Q620 212 770 184Q910 156 836 116Q780 88 640 72Z";
// The outline, its shaded side, what grows there and what else lies on it
const hills = {
  knoll: [
    "M0 250Q170 246 262 168Q352 76 470 66Q600 58 736 66Q872 78 952 162Q1040 244 1200 250",
    "M736 66Q872 78 952 162Q1040 244 1200 250H820Q930 160 736 66Z",
    bush(336, 132, 84) + bush(288, 170, 104) + bush(930, 168, 96),
    shape(PATH, { fill: "#fff0cc", alpha: 0.7 }),
  ],
  crag: [
    "M20 250L150 236L214 176L296 164L352 96L430 84L470 64H744L796 92L874 100L916 164L1010 186L1060 236L1180 250",
    "M744 64L796 92L874 100L916 164L1010 186L1060 236L1180 250H780L840 180L770 150Z",
    stone(300, 176, 96, 50) + stone(936, 196, 120, 56),
    seams("M352 96L390 150L360 210M470 64L500 120L476 176M600 130L640 190M744 64L770 150"),
  ],
  steps: [
    "M0 250Q100 248 170 206Q220 168 320 168Q368 166 392 112Q420 66 500 64H760Q840 66 866 116Q888 158 980 166Q1070 176 1110 220Q1150 250 1200 250",
    "M760 64Q840 66 866 116Q888 158 980 166Q1070 176 1110 220Q1150 250 1200 250H760Q840 200 800 130Z",
    bush(250, 178, 92) + stone(360, 170, 60, 34) + bush(1000, 180, 84),
    seams("M392 116Q600 134 866 118M320 170Q600 196 980 168"),
  ],
  ridge: [
    "M0 250Q40 176 140 160Q240 148 320 186Q390 100 476 72Q600 54 736 68Q830 84 890 146Q960 120 1040 156Q1130 196 1200 250",
    "M736 68Q830 84 890 146Q960 120 1040 156Q1130 196 1200 250H800Q920 190 736 68Z",
    bush(150, 168, 110) + bush(250, 172, 70) + bush(1010, 156, 96),
    seams("M320 186Q350 214 420 222M890 146Q860 180 800 196M470 130q50 -14 100 0M610 176q46 -12 92 2"),
  ],
  bluff: [
    "M230 250L276 214L290 150L340 124L352 84L430 64H730Q880 76 990 166Q1080 232 1200 250",
    "M230 250L276 214L290 150L340 124L352 84L430 64L470 110L440 160L476 210L440 250Z",
    stone(262, 252, 90, 46) + bush(880, 116, 100) + bush(980, 172, 80),
    seams("M352 84L400 120L380 180M290 150L350 170L340 230M430 64L470 110L440 160L476 210M620 130q60 -14 120 6M700 196q60 -10 116 8"),
  ],
  // Higher on one side than where the thing stands
  shoulder: [
    "M0 250Q110 220 180 130Q250 26 330 14Q410 8 470 64Q600 78 730 66Q840 76 920 160Q1010 236 1200 250",
    "M330 14Q410 8 470 64Q600 78 730 66Q840 76 920 160Q1010 236 1200 250H720Q620 130 470 110Q400 80 330 14Z",
    bush(210, 118, 104) + bush(310, 34, 76) + bush(930, 180, 100),
    seams("M470 64Q500 90 560 96M230 150q50 -24 96 -10M300 216q60 -20 120 -4M700 160q60 -8 110 14"),
  ],
  dune: [
    "M0 250Q220 240 380 130Q470 68 640 62Q760 62 800 84Q880 190 1200 250",
    "M800 84Q880 190 1200 250H560Q760 200 800 84Z",
    "",
    seams("M300 214Q420 190 520 212M420 160Q520 140 620 160M900 220Q980 214 1040 232M560 108Q640 94 720 110"),
  ],
  mesa: [
    "M40 250Q180 244 240 222L330 206L352 116L424 108L440 64H772L790 112L846 120L868 208L960 224Q1040 246 1160 250",
    "M772 64L790 112L846 120L868 208L960 224Q1040 246 1160 250H700L740 120Z",
    stone(290, 228, 80, 40) + stone(930, 234, 70, 34),
    seams("M440 66L446 112L430 200M520 116V206M600 110V190M680 116V210M424 108H790M342 160H560M640 164H858"),
  ],
  drift: [
    "M0 250Q140 250 260 196Q330 160 380 110Q440 62 520 66Q620 74 700 62Q800 60 860 118Q900 170 1000 190Q1100 220 1200 250",
    "M860 118Q900 170 1000 190Q1100 220 1200 250H640Q860 220 860 118Z",
    "",
    seams("M330 190Q420 150 520 170M600 130Q700 110 780 134M420 228Q560 206 700 226"),
  ],
  islet: [
    "M60 250Q240 236 330 160Q380 84 480 68Q620 60 750 70Q830 88 880 160Q960 236 1140 250",
    "M750 70Q830 88 880 160Q960 236 1140 250H720Q860 180 750 70Z",
    [330, 360, 384, 850, 884, 912].map((x, i) => reed(x, 190 + (i % 3) * 14, 84 - (i % 2) * 20)).join(""),
    shape("M360 206Q600 176 840 206Q700 236 600 234Q480 236 360 206Z", { fill: "#ffffff", alpha: 0.45 }),
  ],
  terrace: [
    "M100 250V180H250V124H400V66H800V124H950V180H1100V250",
    "M800 66V124H950V180H1100V250H860V124H780V66Z",
    bush(180, 182, 70) + bush(1020, 182, 70),
    seams("M400 124H800M250 180H950M480 68V122M600 68V122M720 68V122M340 126V178M460 126V178M580 126V178M700 126V178M840 126V178M200 182V248M330 182V248M460 182V248M590 182V248M720 182V248M870 182V248M1000 182V248"),
  ],
  heap: [
    "M60 250L240 220L300 172L372 150L430 84L500 64L560 70L640 60L760 68L800 104L850 130L900 190L990 216L1140 250",
    "M760 68L800 104L850 130L900 190L990 216L1140 250H700L800 170Z",
    stone(380, 160, 70, 40) + stone(440, 216, 90, 44) + stone(820, 150, 60, 34) + stone(900, 220, 100, 50) + stone(620, 232, 70, 36),
    seams("M520 120l40 14M640 110l30 -12M560 180l36 10M700 160l40 -8"),
  ],
  cloud: [
    "M40 250Q60 190 150 190Q180 130 270 140Q300 70 400 80Q460 50 530 66Q620 48 700 64Q800 50 850 98Q940 90 960 150Q1060 140 1080 200Q1150 206 1160 250",
    "M850 98Q940 90 960 150Q1060 140 1080 200Q1150 206 1160 250H720Q900 220 850 98Z",
    "",
    seams("M270 140Q320 140 340 180M530 120Q600 100 640 140M780 150Q840 140 860 180M420 210Q480 180 530 216"),
  ],
};
const onHill = ([rim, shade, plants, more]) =>
  placed(
    0,
    0,
    [
      shape(rim + "Z", soft("#ffffff", "#cdd2c6")),
      shape(shade, { fill: "#3a4a5a", alpha: 0.1 }),
      shape(rim, { edge: "#3a4038", thick: 3, alpha: 0.4 }),
      more,
      plants && crowned(plants),
    ],
    [1, 1.2],
  );

// Water and ways lie at its foot, or wind down to there.
const slope = placed(
  0,
  100,
  onHill([
    "M0 250Q140 240 250 140Q360 6 480 -22Q560 -36 640 -10Q700 -34 790 -6Q900 40 970 150Q1050 240 1200 250",
    "M790 -6Q900 40 970 150Q1050 240 1200 250H820Q940 150 790 -6Z",
    bush(300, 104, 100) + bush(376, 48, 70) + bush(930, 104, 104),
    seams("M640 -10Q660 20 730 30M380 130q50 -24 96 -10M760 120q46 -14 86 4"),
  ]),
);

// Earth, grass and stones over its foot, on the same hill: without them it would float, and some of it lies in the earth.
// Below, the earth becomes the hill.
const rooted = { fill: soft("#ffffff", "#b4bca4"), edge: "#4c5644", thick: 3 };
const MOUND = "M10 98Q70 66 180 60Q300 50 420 60Q530 66 590 98";
const feet = {
  grass: tuft(76, 86, 44) + tuft(118, 80, 56) + stone(452, 80, 64, 34) + tuft(506, 86, 40),
  flowers: tuft(96, 84, 38) + [70, 100, 132, 470, 500].map(x => ring(x, 58 + (x % 4) * 5, 8)).join("") + tuft(484, 84, 46),
  roots: leaf(90, 86, 62, 16, -50) + leaf(96, 86, 70, 18, -14) + leaf(104, 86, 58, 16, 30) + stone(486, 84, 84, 36),
  reeds: [64, 88, 108, 500, 524].map((x, i) => reed(x, 88, 74 - (i % 3) * 14)).join(""),
  stones: stone(100, 88, 96, 52) + stone(166, 84, 50, 28) + stone(470, 84, 60, 40) + stone(524, 90, 74, 34),
  rubble: [[70, 50, 26], [116, 44, 36], [160, 36, 18], [410, 40, 20], [456, 58, 38], [510, 48, 24], [548, 34, 18]]
    .map(([x, wide, high]) => way([[x - wide / 2, 88], [x - wide / 2, 88 - high], [x + wide / 2, 84 - high], [x + wide / 2, 88]]))
    .join(""),
  soft: "",
};
const foot = things => [
  shape(MOUND, { edge: "#20281c", thick: 26, alpha: 0.16 }),
  shape(MOUND, { edge: "#20281c", thick: 12, alpha: 0.2 }),
  shape(MOUND + "Q560 200 300 200Q40 200 10 98Z", down(["#ffffff", 0], ["#f2f3ee", 66], ["#e8eae2", 100, 0])),
  things && shape(things, rooted),
];

// By the ground: four hills, and what lies at the foot of what stands on them
const grounds = {
  grass: ["knoll shoulder ridge bluff", "grass flowers"],
  wet: ["islet knoll shoulder ridge", "reeds grass"],
  woodland: ["knoll crag ridge shoulder", "roots grass"],
  snow: ["drift crag shoulder ridge", "soft stones"],
  earth: ["mesa crag bluff heap", "stones rubble"],
  sand: ["dune mesa shoulder bluff", "soft stones"],
  ash: ["heap crag bluff mesa", "stones rubble"],
  paving: ["terrace steps knoll ridge", "rubble grass"],
  rock: ["crag heap bluff mesa", "stones rubble"],
  cloud: ["cloud drift shoulder ridge", "soft soft"],
};
const stood = Object.entries(grounds).flatMap(([ground, [rises, things]]) => [
  ...rises.split(" ").map((name, i) => picture(`landmark/hill_${ground}${i + 1}`, 1200, 280, onHill(hills[name]))),
  ...things.split(" ").map((name, i) => picture(`landmark/foot_${ground}${i + 1}`, 600, 200, foot(feet[name]))),
]);
stood.push(picture("landmark/slope", 1200, 380, slope));

module.exports = { pictures: [...drawn(afar), ...stood], printed: drawn(parts => parts) };
