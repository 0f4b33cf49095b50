// Skills that are about somebody show his head and shoulders. Drawings as those of drawings.js
const { changed, joined, both, turned, disc, box, star } = require("./shapes.js");

const FACE = "M256 90C170 90 138 150 142 230C146 310 200 360 256 360C312 360 366 310 370 230C374 150 342 90 256 90Z";
const EYES = both(disc(208, 240, 17)), SHUT = both("M176 232C190 262 226 262 240 232L228 226C218 244 198 244 188 226Z");
const AWAKE = [["ink", EYES + "M224 300H288C280 326 232 326 224 300Z", 0]], CALM = [["ink", SHUT + "M230 306H282V318H230Z", 0]];

const LONG = "M256 10C120 10 84 120 96 230C102 300 130 330 160 340H352C382 330 410 300 416 230C428 120 392 10 256 10Z";
const SHORT = "M256 10C130 10 92 100 106 220L140 270H372L406 220C420 100 382 10 256 10Z";

const person = (x, y, size, { hair = "#7a4a28", cut = SHORT, robe = "own", skin = "skin", look = AWAKE } = {}) => [
  [robe, "M256 320C110 320 20 390 0 530H512C492 390 402 320 256 320Z"],
  [hair, cut], [skin, FACE, 10], ...look,
  [hair, "M124 210C120 90 190 40 276 50C360 60 396 130 388 210C350 190 326 164 314 130C270 170 200 196 124 210Z", 8],
].map(([tone, way, ink]) => [tone, changed(way, (u, v) => [u * size + x, v * size + y]), ink]);
const face = (look, tones) => person(0, 0, 1, { ...tones, look }).slice(1);
const HEART = "M0 44C-76 0 -56 -54 -24 -48C-8 -44 0 -32 0 -24C0 -32 8 -44 24 -48C56 -54 76 0 0 44Z";
const hearts = (...places) => joined(...places.map(([x, y, size]) => changed(HEART, (u, v) => [u * size + x, v * size + y])));

// Whoever is only a shadow has no face.
const SHADOW = "M256 10C150 10 100 90 110 220C114 270 134 300 160 326C80 350 20 410 0 530H512C492 410 432 350 352 326C378 300 398 270 402 220C412 90 362 10 256 10Z";
const shadow = (x, y) => ["deep", changed(SHADOW, (u, v) => [u * 0.8 + x, v * 0.8 + y])];
const PLUS = "M-18 -54H18V-18H54V18H18V54H-18V18H-54V-18H-18Z";
const pluses = (...places) => joined(...places.map(([x, y, size]) => changed(PLUS, (u, v) => [u * size + x, v * size + y])));

module.exports = {
  warded: {
    parts: [
      ["gold", disc(256, 256, 300)], ["#fff2bc", disc(256, 256, 256), 10], ...person(92, 110, 0.64, { robe: "white", cut: LONG, hair: "#c88a3c" }),
      ["white", "M30 250C30 130 110 50 210 30C130 90 80 160 76 260Z", 0], ["white", disc(440, 400, 22), 0],
    ],
  },
  praying: {
    parts: [
      ["gold", "M256 -90C380 -90 380 0 256 0C132 0 132 -90 256 -90ZM256 -64C180 -64 180 -26 256 -26C332 -26 332 -64 256 -64Z"],
      ...person(0, 20, 1, { cut: LONG, look: CALM }),
      ["skin", "M256 370C300 400 310 470 300 560H212C202 470 212 400 256 370Z"], ["ink", box(252, 384, 8, 170), 0],
    ],
  },
  friends: {
    parts: [
      ...person(-100, 40, 0.72, { robe: "red", cut: LONG, hair: "#d8a04c" }), ...person(244, 40, 0.72, { robe: "leaf", hair: "#3c3440" }),
      ...person(46, 110, 0.82, { robe: "blue" }),
    ],
  },
  healed: {
    parts: [...person(0, 20, 1, { robe: "white" }), ["leaf", pluses([20, 90, 1.3], [490, 60, 1.5], [500, 290, 1])]],
  },
  "in-light": {
    parts: [["glow", star(256, 256, 370, 14, 0.76)], ["white", star(256, 256, 300, 14, 0.76), 0], ...person(66, 90, 0.74, { robe: "gold" })],
  },
  meditating: {
    parts: [...person(0, 20, 1, { look: CALM }), ["glow", star(256, 440, 84, 4, 0.34)], ["glow", star(20, 130, 64, 4, 0.3) + star(492, 130, 64, 4, 0.3)]],
  },
  // He shows his arms.
  mighty: {
    parts: [
      ["skin", both("M120 500C40 500 -70 470 -90 380L-100 230C-110 170 0 160 4 220L4 330C40 300 100 310 140 370Z")], ["skin", both("M-110 230C-130 140 -90 100 -40 104C20 100 40 150 14 226Z")],
      ["own", "M90 380C150 330 362 330 422 380L390 620H122Z"], ["leather", box(122, 540, 268, 44)], ["gold", box(226, 530, 60, 64)], ...face(AWAKE).map(([tone, way, ink]) => [tone, changed(way, (x, y) => [x * 0.9 + 26, y * 0.9 + 40]), ink]),
    ],
  },
  dazed: {
    parts: [
      ...face([["glow", star(204, 232, 48) + star(308, 232, 48), 8], ["ink", "M206 316C222 290 240 290 256 306C272 290 290 290 306 316L294 324C284 306 274 306 256 324C238 306 228 306 218 324Z", 0]]),
      ["glow", star(100, 50, 66) + star(256, -10, 76) + star(412, 50, 66)],
    ],
  },
  charmed: {
    parts: [
      ...face([["red", hearts([204, 232, 0.9], [308, 232, 0.9]), 8], ["ink", "M206 296H306C296 346 216 346 206 296Z", 0]], { cut: LONG }),
      ["red", hearts([90, 60, 1.3], [424, 50, 1.6])],
    ],
  },
  gagged: { parts: face([["ink", EYES, 0], ["red", "M180 268L256 296L332 268L340 296L290 314L340 334L330 360L256 334L182 360L172 334L222 314L172 296Z", 8]]) },
  frightened: {
    parts: [
      ...face([["white", both(disc(204, 226, 36)), 8], ["ink", both(disc(208, 228, 12)) + "M256 280C296 280 296 350 256 350C216 350 216 280 256 280Z", 0]], { skin: "#c8c4e0", hair: "#5c5478" }),
      ["ice", both("M76 70C116 124 128 146 128 170C128 216 24 216 24 170C24 146 36 124 76 70Z")],
    ],
  },
  bawling: {
    parts: [
      ["glow", both("M84 150C50 210 50 290 84 350L48 374C0 300 0 200 48 126Z")],
      ...face([["ink", "M150 196L240 226L232 246L146 218ZM362 196L272 226L280 246L366 218ZM256 266C320 266 320 346 256 346C192 346 192 266 256 266Z", 0], ["red", "M216 326C230 306 282 306 296 326C282 346 230 346 216 326Z", 0]], { hair: "#c8602c" }),
    ],
  },
  gulping: {
    parts: [
      ...face([["ink", SHUT, 0], ["#8a2c28", "M256 264C340 264 340 356 256 356C172 356 172 264 256 264Z", 8]]),
      ["bone", "M420 420L500 500C470 530 500 560 530 540C560 560 590 520 560 500C580 470 540 440 520 470L444 396Z"],
      ["#b8683c", "M236 300C290 260 400 290 440 350C470 400 430 440 390 430C310 420 240 370 236 300Z"], ["light", "M270 306C320 296 370 320 396 350C350 350 300 340 270 306Z", 0],
    ],
  },
  bandaged: {
    parts: [
      ...person(0, 0, 1, { robe: "brown" }), ["cream", "M104 130L398 70L408 140L106 206Z"], ["white", box(226, 90, 60, 60), 10], ["red", pluses([256, 120, 0.4]), 0],
      ["leaf", pluses([470, 80, 1.4])],
    ],
  },
  // A blow throws him back.
  "thrown-back": {
    parts: [
      ["fire", star(20, 250, 180, 10, 0.5)], ["glow", star(20, 250, 116, 10, 0.5), 0],
      ...person(0, 0, 1, { look: [["ink", SHUT + "M256 290C286 290 286 336 256 336C226 336 226 290 256 290Z", 0]] }).map(([tone, way, ink]) => [tone, turned(way, 16), ink]),
      ["white", "M420 60H500V10L600 100L500 190V140H420Z"],
    ],
  },
  hunter: {
    parts: [
      ...person(0, 0, 1, { cut: LONG }), ["own", "M60 190C70 60 220 -70 400 -10L470 120C330 80 180 110 60 190Z"],
      ["leather", "M60 190C180 110 330 80 470 120L474 160C330 120 180 150 70 224Z"], ["red", "M330 90C340 -20 410 -90 500 -110C490 -20 440 60 360 100Z"],
    ],
  },
  jailed: {
    parts: person(0, 0, 1, { robe: "#c8a058", look: [["ink", EYES + "M220 318C230 294 282 294 292 318L280 322C272 308 240 308 232 322Z", 0]] }),
    over: [["iron", joined(...[-10, 116, 366, 492].map(x => box(x, -20, 30, 570)))], ["iron", box(-40, -40, 602, 46) + box(-40, 524, 602, 46)]],
  },
  skilled: {
    parts: [
      ["trim", joined(box(330, 240, 200, 26), box(420, 60, 26, 390), box(430, 60, 110, 26), box(430, 424, 110, 26)), 12],
      ...person(-60, 20, 0.84), ["gold", disc(550, 73, 54) + disc(550, 253, 54) + disc(550, 437, 54)],
    ],
  },
  fleeing: {
    parts: [
      ["white", joined(box(-130, 180, 170, 30), box(-170, 290, 190, 30), box(-110, 400, 110, 30)), 10],
      ["#4a3c50", "M190 370L260 400L170 520L20 560L10 510L130 470Z"], ["#5c4c64", "M240 370L330 350L430 430L380 560L330 550L350 450L250 430Z"],
      ["skin", "M180 230L210 270L110 340L60 280L90 256L118 290Z"],
      ["own", "M220 200C290 170 360 190 370 240L340 400H190Z"], ["skin", "M330 230L360 220L400 300L490 270L504 306L380 350Z"],
      ...face([["ink", EYES + "M256 290C280 290 280 330 256 330C232 330 232 290 256 290Z", 0]]).map(([tone, way, ink]) => [tone, changed(way, (x, y) => [x * 0.64 + 150, y * 0.64 - 40]), ink]),
    ],
  },
  // An arrow meets only what he was before.
  sidestep: {
    parts: [
      shadow(-100, 90), ["own", changed(SHADOW, (x, y) => [x * 0.8, y * 0.8 + 90])], ...person(130, 0, 1),
      ["wood", box(-100, 246, 190, 34)], ["steel", "M76 196L196 263L76 330Z"], ["red", "M-150 196H-80L-40 263L-80 330H-150L-110 263Z"],
    ],
  },
  zombie: {
    parts: person(0, 0, 1, {
      robe: "brown", skin: "#9cc47a", hair: "#4a4438",
      look: [
        ["white", disc(204, 234, 36) + disc(308, 240, 24), 8], ["ink", disc(210, 238, 11) + disc(306, 242, 9) + "M196 300H316V314H196ZM216 288H226V328H216ZM250 288H260V328H250ZM284 288H294V328H284Z", 0],
      ],
    }),
  },
  "in-ice": {
    parts: [
      ["ice", "M60 20L250 -30L460 10L500 300L470 540H40L10 280Z"], ...person(76, 110, 0.7, { robe: "blue", skin: "#b8d8ec", hair: "#5a80a8" }),
      ["white", "M60 20L250 -30L230 10L100 50L80 260L40 300L30 270ZM400 480L480 330L470 510Z", 0],
    ],
  },
  "self-and-shadows": { parts: [shadow(-120, 0), shadow(222, 0), ...person(16, 60, 0.94)] },
  // Spells go through every ward.
  "pierced-ward": {
    parts: [
      ["#f0c8ff", turned("M226 300H286V500L256 590L226 500Z", 45)],
      ["own", "M256 10C320 60 400 80 470 80C480 300 410 430 256 510C102 430 32 300 42 80C112 80 192 60 256 10Z"],
      ["light", "M256 50V460C130 390 80 290 80 116C140 112 206 92 256 50Z", 0],
      ["deep", star(256, 256, 150, 8, 0.5), 10], ["#f0c8ff", turned("M256 -130L300 -20L286 256H226L212 -20Z", 45)], ["white", turned("M256 -130L256 256H226L212 -20Z", 45), 0],
    ],
  },
};
