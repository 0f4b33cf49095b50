// Our own drawings, each a list of parts from the back to the front: [material, way, how thick its ink is]. Those with
// `places`, [x, y, size], may carry a sign there: "staff+flame:fire" is a staff with a flame at its top, made of fire.
// A name among the parts stands for all those of that drawing or sign.
// What is over the sign stands in `over`.
const { changed, joined, both, turned, around, even, directed, disc, box, line, lines, star, fur, rings, scales } = require("./shapes.js");
const { SLEEVES, CUFFS, GOWN, SHIRT, VEST, HIDE } = require("./cuts.js");

// --- What better ones have ---

const RAYS = around("M256 -10L290 120H222Z", 12);
const filled = (glass, liquid) => [
  ["wood", "M204 24H308L298 100H214Z"], ["glass", glass], ["own", liquid, 8], ["gold", "M196 88H316V118H196Z", 10],
];
const PHIAL = filled(
  "M212 92H300V170C372 190 420 250 420 326C420 420 348 490 256 490C164 490 92 420 92 326C92 250 140 190 212 170Z",
  "M116 282C130 300 200 262 256 284C312 306 384 262 396 282C402 300 402 312 402 326C402 408 338 472 256 472C174 472 110 408 110 326C110 312 112 298 116 282Z");

const MAIL = [
  ["deep", SHIRT],
  ["own", rings(SHIRT), 6],
  ["leather", box(132, 336, 248, 34)], ["gold", box(230, 328, 52, 50)],
  ["gold", even("M256 124C216 124 190 104 176 74L198 66C214 84 232 92 256 92")],
];

// A shoe of cloth, its tip to the left
const shoe = (x, y) => [
  ["own", "M30 330C50 262 140 262 206 210C240 180 250 140 300 130H462C484 200 484 280 476 340H30Z"],
  ["dark", "M262 168C300 118 440 118 458 156C440 204 320 224 262 168Z", 10], ["cream", "M20 322H484V384H56C30 380 18 350 20 322Z"],
].map(([tone, way, ink]) => [tone, changed(way, (u, v) => [u + x, v + y]), ink]);

const lyingCoin = (x, y) => [
  ["own", `M${x - 150} ${y}V${y + 46}A150 56 0 0 0 ${x + 150} ${y + 46}V${y}Z`],
  ["light", `M${x - 150} ${y}A150 56 0 0 1 ${x + 150} ${y}A150 56 0 0 1 ${x - 150} ${y}Z`],
];

// --- What a sign is set on ---

const drawings = {
  ...require("./arms.js"),
  ...require("./finds.js"),
  ...require("./clothes.js"),
  ...require("./mounts.js"),
  ...require("./grades.js"),
  ...require("./spells.js"),
  ...require("./summoned.js"),
  ...require("./foods.js"),
  ...require("./stories.js"),
  ...require("./works.js"),
  ...require("./plants.js"),
  "leaf-hut": {
    parts: [
      "hut",
      ["leaf", "M148 150H366L492 326L438 370L392 328L348 376L304 332L262 380L220 332L176 376L132 328L86 370L32 326Z"],
      ["ink", [[232, 196], [188, 112], [282, 322], [330, 408]].map(([x, to]) => line(x, 180, to, 315, 10)).join(""), 0],
    ],
  },
  gown: {
    places: [[256, 366, 156]], material: "trim",
    parts: [
      ["own", SLEEVES], ["trim", CUFFS], ["own", GOWN],
      ["trim", even("M256 506C204 506 152 500 100 478L111 442C158 462 206 468 256 468")],
      ["leather", even("M256 226H172L166 262H256")], ["gold", box(232, 220, 48, 48)],
      ["trim", even("M256 150L186 82L206 44C224 60 240 64 256 64")],
      ["dark", even("M256 128L216 80C230 86 244 88 256 88")],
    ],
  },
  "fur-gown": {
    places: [[256, 362, 150]], material: "trim",
    parts: [
      ["own", SLEEVES], ["own", GOWN], ["white", both(fur([20, 322], [112, 370], 3, 26))],
      ["white", fur([98, 462], [414, 462], 8, 26)], ["leather", even("M256 226H172L166 262H256")],
      ["white", both(fur([180, 72], [262, 172], 3, 34))],
    ],
  },
  "open-gown": {
    places: [[256, 340, 130]], material: "own",
    parts: [
      ["own", SLEEVES], ["deep", CUFFS], ["cream", GOWN],
      ["own", both("M208 72C190 88 172 92 158 100C176 176 174 236 152 306L100 478C128 490 158 497 190 501L216 240Z")],
      ["trim", both("M208 72L180 96L206 250L182 500L204 503L232 250Z")],
    ],
  },
  tunic: {
    places: [[256, 308, 160]], material: "trim",
    parts: [
      ["own", VEST], ...HIDE, ["dark", even("M256 250L204 48C222 64 240 68 256 68")],
      ["deep", both("M204 48L150 62L152 92L214 74ZM108 186C118 160 132 140 146 122L164 140C152 160 142 182 136 206Z")],
      ["cream", "M212 112H300V128H212ZM226 156H286V172H226Z", 8],
      ["brown", even("M256 400L112 394L108 432L256 440")], ["gold", box(230, 394, 52, 52)],
    ],
  },
  "fur-vest": {
    places: [[256, 336, 160]], material: "trim",
    parts: [
      ["own", VEST], ...HIDE, ["dark", even("M256 220L210 60H256")],
      ["white", fur([106, 424], [406, 424], 8, 36)],
      ["white", both(fur([196, 46], [250, 236], 5, 36))],
      ["white", both(fur([106, 206], [158, 60], 4, 20))],
    ],
  },
  "strapped-vest": {
    places: [[256, 336, 150]], material: "gold",
    parts: [
      ["own", VEST], ...HIDE, ["dark", even("M256 150L208 60H256")],
      ["brown", "M140 96L178 74L408 386L404 436L374 440Z"], ["gold", "M226 190L270 160L310 214L266 246Z"], ["brown", "M240 196L268 176L294 210L266 230Z", 8],
      ["light", both("M150 62L206 46L196 130C166 160 120 170 84 160C96 112 120 82 150 62Z")], ["gold", both(disc(142, 124, 13)), 8],
      ["brown", even("M256 420L110 408L106 448L256 462")], ["gold", box(228, 412, 56, 56)],
    ],
  },
  mail: { places: [[256, 226, 170]], material: "trim", parts: MAIL },
  brigandine: {
    places: [[256, 226, 170]], material: "gold",
    parts: [
      ["own", SHIRT], ["trim", both("M36 206L104 266L122 246L54 182Z")],
      ["gold", both([0, 1, 2, 3].map(row => disc(168, 150 + 62 * row, 10) + disc(214, 150 + 62 * row, 10)).join("")), 8],
      ["trim", box(248, 96, 16, 390)], ["leather", box(132, 356, 248, 34)],
      ["trim", even("M256 132C210 128 188 100 176 74L198 66C214 84 232 92 256 92")],
    ],
  },
  "spiked-plate": {
    places: [[256, 260, 140]], material: "gold",
    parts: [
      ["light", both("M120 120L60 20L176 92ZM82 170L8 96L140 130ZM70 220L0 190L110 176Z")],
      ["own", even("M256 130C226 130 206 112 192 84L128 100C96 124 76 160 72 216L130 236C132 300 128 350 146 410C180 452 220 480 256 496")],
      ["deep", even("M256 372C212 372 172 350 136 330L146 410C180 452 220 480 256 496")],
      ["light", "M256 190L286 250L256 330L226 250Z"],
      ["gold", even("M256 160C212 156 182 128 168 92L192 84C206 112 226 130 256 130")],
    ],
  },
  "scale-shirt": {
    places: [[256, 300, 130]], material: "trim",
    parts: [
      ["own", SHIRT], ["light", scales(SHIRT), 7], ["leather", box(132, 336, 248, 34)], ["gold", box(230, 328, 52, 50)],
      ["gold", even("M256 124C216 124 190 104 176 74L198 66C214 84 232 92 256 92")],
    ],
  },
  hauberk: {
    places: [[256, 340, 130]], material: "trim",
    parts: [
      ["deep", SHIRT], ["own", rings(SHIRT), 6], ["own", even("M256 10C176 10 150 90 156 170L196 220H256")],
      ["dark", even("M256 56C206 56 196 110 204 160C220 176 240 180 256 180")], ["leather", box(132, 376, 248, 34)],
      ["gold", box(230, 368, 52, 50)],
    ],
  },
  "caped-mail": {
    places: [[256, 226, 150]], material: "trim",
    parts: [
      ["red", even("M256 60L140 70C70 190 40 350 24 500C60 516 100 490 136 500C180 516 220 496 256 500")],
      ...MAIL, ["gold", both("M176 70L96 104L44 180L120 216C150 190 176 150 190 96Z")], ["ruby", disc(256, 128, 26), 10],
    ],
  },
  "mirror-mail": {
    places: [[256, 226, 110]], material: "gold",
    parts: [
      ...MAIL, ["leather", both("M152 84L182 72L300 300L270 318Z")], ["gold", disc(256, 232, 88)], ["light", disc(256, 232, 62), 10],
      ["white", "M210 236C210 200 236 186 262 186C236 200 226 216 226 240Z", 0],
    ],
  },
  "plated-mail": {
    places: [[256, 226, 130]], material: "gold",
    parts: [
      ...MAIL, ["own", even("M256 128C226 126 204 112 190 90L150 104C162 170 148 220 144 260C160 316 210 336 256 352")],
      ["light", "M248 132H264V344H248Z", 8], ["own", both("M172 72L96 104L44 180L124 216C150 180 168 130 172 72Z")],
      ["gold", both("M44 180L124 216L134 194L58 160Z"), 8],
    ],
  },
  surcoat: {
    places: [[256, 250, 130]], material: "gold",
    parts: [
      ["deep", SHIRT], ["own", rings(SHIRT), 6], ["red", even("M256 110C226 106 204 92 190 72L160 86V440L256 486")],
      ["cream", even("M256 150C220 146 196 128 180 110V426L256 462"), 0],
      ["red", even("M256 164C230 160 210 148 194 134V416L256 446"), 0],
      ["leather", box(146, 340, 220, 32)], ["gold", box(232, 332, 48, 48)],
    ],
  },
  cuirass: {
    places: [[256, 240, 170]], material: "gold",
    parts: [
      ["deep", even("M256 410L120 372L96 486C140 504 200 506 256 506")],
      ["own", even("M256 396L116 366L104 436C150 462 206 466 256 466")],
      ["own", even("M256 90C226 90 204 72 190 40L126 58C136 110 116 146 76 164C84 260 96 320 124 376C170 400 214 408 256 408")],
      ["gold", even("M256 126C212 122 176 92 160 48L190 40C204 72 226 90 256 90")],
      ["light", "M246 290H266V408H246Z", 8],
      ["own", both("M146 50C70 40 20 90 14 168C60 196 100 184 130 160C150 130 154 90 146 50Z")],
      ["trim", both("M14 168C60 196 100 184 130 160L138 188C104 216 56 224 14 198Z")],
    ],
  },
  "odd-gown": {
    parts: [
      ["own", "M300 90C360 60 400 40 440 16L500 96C430 140 380 170 330 190Z"],
      ["trim", "M424 26L440 16L500 96L482 108Z"],
      ["own", SLEEVES], ["trim", CUFFS], ["own", GOWN],
      ["trim", even("M256 506C204 506 152 500 100 478L111 442C158 462 206 468 256 468")],
      ["leather", even("M256 226H172L166 262H256")], ["gold", box(232, 220, 48, 48)],
      ["trim", even("M256 150L186 82L206 44C224 60 240 64 256 64")],
    ],
  },
  bib: {
    places: [[256, 340, 170]], material: "trim",
    parts: [
      ["leather", "M186 96C190 20 322 20 326 96L304 98C300 50 212 50 208 98ZM128 250L28 222V246L124 276ZM384 250L484 222V246L388 276Z"],
      ["own", even("M256 84H170C170 170 150 214 112 244L92 484H256")],
      ["trim", even("M256 84H170L169 112H256")],
    ],
  },

  // --- What is read ---
  tome: {
    places: [[286, 216, 180]], material: "gold",
    parts: [
      ["cream", "M110 400H430V474H110Z"],
      ["own", "M96 36H436V414H130C118 414 112 424 112 440C112 456 118 464 130 464H436V492H122C90 492 72 470 72 440V62C72 46 80 36 96 36Z"],
      ["deep", "M96 36H136V414C110 414 90 420 72 440V62C72 46 80 36 96 36Z"],
      ["gold", "M436 36H372L436 100ZM436 414H372L436 350Z"],
    ],
  },
  // Somebody's head fills its cover.
  primer: {
    parts: [
      ["cream", "M40 430H490V486H40Z"],
      ["own", "M40 10H490V444H70C56 450 56 476 70 480H490V506H60C24 500 6 480 6 450V44C6 22 20 10 40 10Z"],
      ["deep", "M40 10H76V444C46 444 22 446 6 466V44C6 22 20 10 40 10Z"],
      ["gold", "M490 10H420L490 80ZM490 444H420L490 374Z"],
    ],
  },
  sheet: {
    places: [[262, 330, 190]], material: "own",
    parts: [
      ["paper", "M84 26H340L440 126V488H84Z"], ["cream", "M340 26L440 126H340Z"],
      ["brown", "M126 80H290V98H126ZM126 126H290V144H126ZM126 172H396V190H126Z", 0],
    ],
  },
  talisman: {
    places: [[256, 270, 176]], material: "red",
    parts: [
      ["glow", "M150 30H362C354 180 370 330 358 484C300 474 220 494 154 482C142 330 158 180 150 30Z"],
      ["red", "M186 66H326V86H186ZM186 108H326V120H186ZM190 416H324V432H190Z", 0],
    ],
  },
  card: {
    places: [[256, 256, 230]], material: "glow",
    parts: [["cream", turned(box(112, 40, 288, 432), 8)], ["own", turned(box(140, 68, 232, 376), 8)]],
  },

  // --- What holds a power ---
  orb: {
    places: [[256, 208, 230]], material: "white",
    parts: [
      ["gold", even("M256 392H160L104 488H256")], ["own", disc(256, 214, 190)],
      ["light", "M122 168C142 106 192 70 250 66C206 92 168 124 150 182Z"],
    ],
  },
  tablet: {
    places: [[256, 210, 150]], material: "gold",
    parts: [
      ["red", "M240 372H272L296 492H216Z"], ["own", even("M256 28H196L132 92V372H256")],
      ["gold", even("M256 28H196L132 92V372H256V346H158V102L206 54H256")],
    ],
  },
  prism: {
    places: [[256, 270, 190]], material: "white",
    parts: [["own", "M256 16L398 130V390L256 496L114 390V130Z"], ["light", "M256 16L114 130V390L166 350V160Z"],
      ["deep", "M398 130V390L256 496L262 440L346 372V160Z"]],
  },
  "step-gem": {
    parts: [["own", "M156 24H356L488 156V356L356 488H156L24 356V156Z"],
      ["light", "M156 24H356L318 118H194L118 194L24 156Z", 8],
      ["deep", "M488 356L356 488H156L194 394H318L394 318Z", 8],
      ["light", "M194 118H318L394 194V318L318 394H194L118 318V194Z", 8]],
  },
  "star-gem": {
    parts: [["own", "M256 16L460 140V372L256 496L52 372V140Z"], ["light", "M256 16L52 140L176 210L256 70Z", 8],
      ["deep", "M256 496L460 372L336 302L256 442Z", 8],
      ["light", "M176 210L256 166L336 210V302L256 346L176 302Z", 8], ["deep", "M52 372V140L176 210V302Z", 8]],
  },
  pearl: {
    parts: [
      ["own", disc(256, 256, 216)], ["light", "M96 200C116 120 180 72 256 70C196 104 150 150 134 220Z", 0],
      ["ink", "M116 270C170 350 342 350 396 270L410 282C350 376 162 376 102 282ZM150 336L124 376L138 384L166 346ZM248 352V400H264V352ZM346 346L374 384L388 376L362 336Z", 0],
    ],
  },
  crescent: { parts: [["own", "M330 20A236 236 0 1 0 480 350A190 190 0 0 1 330 20Z"]] },

  rough: {
    places: [[276, 226, 300]], material: "own",
    parts: [["stone", "M70 130L200 40L380 60L490 200L470 380L330 480L140 460L24 320Z"]],
  },
  bezel: { places: [[256, 256, 320]], material: "own", parts: [["gold", disc(256, 256, 240)], ["dark", disc(256, 256, 190), 8]] },
  radiance: {
    places: [[256, 256, 290]], material: "own",
    parts: [["glow", RAYS], ["gold", disc(256, 256, 210)], ["dark", disc(256, 256, 170), 8]],
  },
  pair: { places: [[170, 190, 330], [330, 320, 330]], material: "own", parts: [] },
  three: { places: [[140, 150, 270], [370, 180, 270], [256, 350, 290]], material: "own", parts: [] },
  four: { places: [[140, 140, 250], [372, 140, 250], [140, 372, 250], [372, 372, 250]], material: "own", parts: [] },
  coaster: {
    places: [[256, 220, 400]], material: "own",
    parts: [["silver", "M60 400H452L420 470H92Z"], ["silver", "M120 470H392V500H120Z"]],
  },
  shrine: {
    places: [[256, 226, 360]], material: "own",
    parts: [["glow", RAYS], ["gold", "M50 396H462L424 470H88Z"], ["gold", "M110 470H402V506H110Z"], ["ruby", disc(256, 434, 20), 8]],
  },

  // --- What hangs ---
  cord: {
    places: [[256, 330, 330]], material: "own",
    parts: [["leather", "M60 20C70 130 150 196 246 214L254 190C170 172 100 116 88 16ZM452 20C442 130 362 196 266 214L258 190C342 172 412 116 424 16Z"]],
  },
  signet: signet(disc(256, 160, 150), disc(256, 160, 116)),
  "square-signet": signet(box(116, 20, 280, 280), box(150, 54, 212, 212)),
  "shield-signet": signet(even("M256 10L106 40V170C110 250 180 300 256 330"), even("M256 46L138 70V168C142 224 196 266 256 290")),
  "diamond-signet": signet("M256 -30L446 160L256 350L66 160Z", "M256 18L398 160L256 302L114 160Z"),
  "six-sided-signet": signet("M176 20H336L426 160L336 300H176L86 160Z", "M194 52H318L388 160L318 268H194L124 160Z"),

  // --- What is swung, shot and worn on the arm ---
  staff: {
    places: [[342, 170, 310]], material: "trim",
    parts: [
      ["own", "M30 452L232 250L262 280L60 482C44 496 16 468 30 452Z"], ["gold", "M214 232L246 202L310 266L280 298Z"],
      ["leather", "M90 392L128 354L158 384L120 422Z"],
    ],
  },
  scepter: {
    places: [[352, 160, 300]], material: "trim",
    parts: [
      ["gold", "M52 484L20 452L216 214L288 286ZM40 500a34 34 0 1 1 1 0z"], ["red", "M96 372L132 330L174 372L130 408Z"],
      ["own", "M196 180C250 200 300 250 320 306L270 316L186 232Z"],
    ],
  },
  branch: {
    places: [[346, 166, 290]], material: "trim",
    parts: [
      ["own", "M20 470L92 380L70 320L96 310L128 356L176 300L166 226L196 214L216 262L250 226L286 262L232 320L290 340L286 368L206 346L140 410L54 492Z"],
      ["leaf", "M62 318C20 300 10 260 24 226C66 240 88 276 76 318ZM290 336C330 320 366 336 384 370C346 392 306 384 286 362Z"],
    ],
  },
  maul: {
    places: [[318, 194, 370]], material: "steel",
    parts: [["own", "M22 460L262 220L292 250L52 490C36 504 8 476 22 460Z"],
      ["leather", "M60 422L110 372L140 402L90 452Z"]],
  },
  buckler: {
    places: [[256, 256, 250]], material: "trim",
    parts: [["own", disc(256, 256, 226)], ["deep", disc(256, 256, 176)],
      ["gold", around(disc(256, 55, 13), 6), 8]],
  },
  heater: {
    places: [[256, 230, 240]], material: "trim",
    parts: [
      ["own", even("M256 26C196 60 126 68 62 60C56 250 96 410 256 490")],
      ["deep", even("M256 76C210 98 156 108 108 106C110 260 146 366 256 432")],
    ],
  },
  quill_case: {
    places: [[220, 330, 170]], material: "trim",
    parts: [
      ["wood", "M236 190L300 40L314 46L262 200ZM276 196L380 76L392 86L296 212ZM200 184L226 30L242 32L226 194Z"],
      ["red", "M286 60L300 6L330 22L324 76ZM360 84L392 36L420 60L398 108ZM216 46L222 0H252L250 52Z"],
      ["own", "M156 176L330 236L262 492L96 436Z"],
      ["deep", "M156 176L330 236L320 276L146 216ZM106 398L272 454L262 492L96 436Z"],
    ],
  },

  // --- What holds something ---
  phial: { places: [[256, 326, 200]], material: "white", parts: PHIAL },
  "square-phial": {
    places: [[256, 332, 200]], material: "white",
    parts: filled("M212 92H300V160H400L424 184V466L400 490H112L88 466V184L112 160H212Z",
      "M108 226C160 250 200 206 256 226C312 246 360 206 404 226V458L392 470H120L108 458Z"),
  },
  "cone-phial": {
    places: [[256, 366, 180]], material: "white",
    parts: filled("M212 92H300V190L456 440C466 466 456 490 430 490H82C56 490 46 466 56 440L212 190Z",
      "M150 320C190 340 220 300 256 320C292 340 322 300 362 320L436 444C440 460 436 470 424 470H88C76 470 72 460 76 444Z"),
  },
  "pointed-phial": {
    places: [[256, 290, 180]], material: "white",
    parts: filled("M212 92H300V150L430 210L404 370L256 500L108 370L82 210L212 150Z",
      "M104 224C160 244 200 206 256 226C312 246 360 206 408 224L386 362L256 476L126 362Z"),
  },
  tube: {
    places: [[256, 330, 130]], material: "white",
    parts: [["glass", "M180 90H332V410C332 460 300 492 256 492C212 492 180 460 180 410Z"],
      ["own", "M200 230H312V410C312 448 290 472 256 472C222 472 200 448 200 410Z", 8], ["wood", "M190 30H322V96H190Z"]],
  },
  "gilded-phial": {
    places: [[256, 316, 180]], material: "white",
    parts: [...PHIAL, ["gold", "M120 470H392L420 508H92Z"], ["gold", "M196 76H316V130H196Z", 10]],
  },
  decanter: {
    places: [[256, 316, 170]], material: "white",
    parts: [["gold", both("M140 210C60 130 20 220 40 300C56 360 110 390 130 370L120 344C80 350 60 250 84 220C100 200 120 220 130 240Z")],
      ...PHIAL, ["gold", "M120 470H392L420 508H92Z"], ["ruby", disc(256, 50, 44)], ["gold", "M196 82H316V130H196Z", 10]],
  },
  "radiant-decanter": {
    places: [[256, 316, 170]], material: "white",
    parts: [["glow", RAYS], ["gold", both("M140 210C60 130 20 220 40 300C56 360 110 390 130 370L120 344C80 350 60 250 84 220C100 200 120 220 130 240Z")],
      ...PHIAL, ["gold", "M120 470H392L420 508H92Z"], ["ruby", disc(256, 50, 44)], ["gold", "M196 82H316V130H196Z", 10]],
  },
  jar: {
    places: [[256, 320, 220]], material: "bone",
    parts: [
      ["glass", "M150 96H362V130C410 140 432 170 432 210V440C432 476 410 492 376 492H136C102 492 80 476 80 440V210C80 170 102 140 150 130Z"],
      ["own", "M104 214C160 196 200 232 256 214C312 196 352 232 408 214V436C408 458 394 468 374 468H138C118 468 104 458 104 436Z", 8],
      ["wood", "M132 24H380V100H132Z"],
    ],
  },
  pouch: {
    places: [[256, 350, 190]], material: "gold",
    parts: [
      ["own", even("M256 36C220 60 190 30 150 50C160 90 190 110 204 140H256")],
      ["own", even("M256 150H200C110 200 60 290 70 380C80 470 160 490 256 490")],
      ["trim", box(186, 130, 140, 34)],
    ],
  },
  "flour-sack": {
    parts: [
      ["own", even("M256 186H96C60 250 30 340 44 430C52 480 90 496 140 494H256")],
      ["deep", both("M120 300C104 350 100 400 112 440L126 436C118 398 122 350 136 306ZM196 330C188 366 188 400 194 430L208 428C204 398 206 366 212 334Z"), 0],
      ["white", "M88 200C130 150 170 60 250 36C330 40 370 140 424 200C340 236 172 236 88 200Z"],
      ["cream", "M262 40C330 50 370 140 424 200C380 216 340 224 300 226C340 180 320 90 262 40Z", 0],
      ["own", "M72 182C130 226 382 226 440 182C466 200 466 240 440 256C370 292 142 292 72 256C46 240 46 200 72 182Z"],
      ["white", "M20 496C40 460 90 440 130 466C160 470 180 484 190 500C130 512 70 512 20 496Z", 10],
    ],
  },
  bowl: {
    places: [[256, 128, 180]], material: "white",
    parts: [
      ["deep", "M36 284C36 230 136 206 256 206C376 206 476 230 476 284C476 330 376 350 256 350C136 350 36 330 36 284Z"],
      ["own", "M72 282C72 250 150 236 256 236C362 236 440 250 440 282C440 308 362 322 256 322C150 322 72 308 72 282Z"],
      ["cream", "M36 290C60 330 150 350 256 350C362 350 452 330 476 290C470 390 410 450 342 470V496H170V470C102 450 42 390 36 290Z"],
      ["trim", "M52 360C120 400 392 400 460 360L444 396C380 428 132 428 68 396Z", 8],
    ],
  },

  // --- What one uses ---
  machine: {
    places: [[220, 250, 200]], material: "glow",
    parts: [
      ["iron", "M70 440H150V490H70ZM290 440H370V490H290Z"], ["iron", "M380 300H420V180H448V328H380Z"],
      ["red", disc(434, 150, 40)],
      ["own", box(40, 90, 360, 360)], ["dark", disc(220, 250, 134)],
      ["gold", joined(...[[70, 120], [370, 120], [70, 420], [370, 420]].map(([x, y]) => disc(x, y, 12))), 6],
      ["light", "M90 40H350V90H90Z"],
    ],
  },
  mirror: {
    places: [[256, 236, 250]], material: "white",
    parts: [
      ["gold", even("M256 430H210L140 492H256")], ["gold", even("M256 20C140 20 84 110 84 236C84 350 150 446 256 446")],
      ["ice", even("M256 56C166 56 122 130 122 236C122 330 172 410 256 410")],
    ],
  },
  tag: {
    places: [[270, 290, 200]], material: "red",
    parts: [["leather", "M120 130C60 90 40 40 70 8L92 22C72 48 84 76 140 112Z"], ["own", "M88 150L186 76H440V490H88Z"],
      ["dark", disc(174, 148, 24)]],
  },
  paddle: {
    places: [[256, 180, 200]], material: "trim",
    parts: [["wood", "M226 330H286L296 496H216Z"], ["own", disc(256, 184, 168)], ["light", disc(256, 184, 128)]],
  },
  badge: {
    places: [[256, 250, 230]], material: "gold",
    parts: [["own", even("M256 24L190 74L94 64C70 130 60 190 60 250C70 370 160 450 256 492")],
      ["deep", even("M256 78L204 114L122 108C104 160 98 200 98 250C106 344 176 410 256 444")]],
  },
  money: {
    parts: [
      ...[380, 320, 260, 200].flatMap((y, i) => lyingCoin(180 + i % 2 * 16, y)),
      ["own", disc(360, 350, 144)], ["light", disc(360, 350, 108), 10], ["deep", star(360, 350, 72), 8],
    ],
  },
  coin: {
    places: [[256, 250, 250]], material: "deep",
    parts: [["deep", disc(262, 274, 220)], ["own", disc(256, 250, 220)], ["light", disc(256, 250, 172), 8]],
  },
  seal: {
    parts: [
      ["gold", "M168 190C150 110 190 40 256 40C322 40 362 110 344 190H300C312 140 296 92 256 92C216 92 200 140 212 190Z"],
      ["own", box(96, 180, 320, 190)], ["light", "M96 180H416V218H96Z"], ["red", "M96 370H416V424H96Z"],
      ["red", "M56 452H456V474H56Z", 8],
    ],
  },
  drumsticks: {
    parts: [
      ["own", "M30 452L352 130L376 154L54 476C38 490 16 468 30 452Z"], ["trim", disc(390, 116, 74)],
      ["deep", "M300 174L328 146L360 178L332 206Z", 8],
      ["own", "M482 452L160 130L136 154L458 476C474 490 496 468 482 452Z"], ["trim", disc(122, 116, 74)],
      ["deep", "M212 174L184 146L152 178L180 206Z", 8],
    ],
  },
  thimble: {
    places: [[256, 256, 200]],
    parts: [
      ["own", even("M256 56C176 56 150 110 144 180L112 420H256")], ["light", box(92, 400, 328, 56)],
      ["deep", joined(...[0, 1, 2, 3].map(row => [0, 1, 2, 3, 4].slice(row % 2).map(i => disc(176 + 40 * i - (row % 2) * 20, 160 + 56 * row, 11)).join(""))), 0],
    ],
  },
  fuse: {
    parts: [
      ["copper", turned(box(10, 246, 492, 20), -45)], ["glass", turned(box(110, 190, 292, 132), -45)],
      ["glow", turned("M150 262L200 226L240 286L280 226L320 286L364 250V266L318 306L280 250L240 308L200 250L150 282Z", -45), 6],
      ["own", joined(turned(box(70, 178, 80, 156), -45), turned(box(362, 178, 80, 156), -45))],
    ],
  },
  plugs: {
    parts: [
      ["own", "M96 250C70 110 160 30 256 30C352 30 442 110 416 250L392 246C410 130 340 56 256 56C172 56 102 130 120 246Z"],
      ["skin", both("M60 236H156L140 330L108 470L76 330Z")], ["red", both(box(52, 226, 112, 40))],
    ],
  },
  "cold-candle": {
    parts: [["white", "M250 150C200 120 290 80 244 20L264 12C320 80 236 116 276 150Z", 8],
      ["ink", "M248 150H264V190H248Z"],
      ["cream", "M190 186H322V392H190Z"],
      ["white", "M190 186H322V220C300 250 290 210 270 240C250 290 236 210 216 236C200 250 190 230 190 220Z", 8],
      ["own", "M60 390H452L410 468H102ZM440 400C500 330 520 440 440 450L444 426C478 424 470 384 452 416Z"]],
  },

  // --- Bells ---
  "cow-bell": {
    parts: [
      ["leather", even("M256 20H150V140H184V56H256")], ["dark", disc(256, 450, 44)],
      ["own", even("M256 120H170L92 440H256")], ["deep", even("M256 400H102L92 440H256")],
      ["light", "M190 150L150 370L184 372L216 150Z", 0],
    ],
  },
  "hand-bell": {
    parts: [
      ["wood", "M226 20H286L280 190H232Z"], ["gold", box(212, 176, 88, 34)], ["dark", disc(256, 452, 40)],
      ["own", even("M256 200C170 200 168 300 140 350C120 390 84 400 76 446H256")],
      ["light", "M206 236C186 280 182 330 160 376L190 380C206 330 214 280 232 236Z", 0],
    ],
  },
  jingles: {
    places: [[256, 360, 200]],
    parts: [
      ["leather", "M40 120C120 200 392 200 472 120L492 164C404 256 108 256 20 164Z"],
      ["own", disc(96, 270, 66) + disc(416, 270, 66) + disc(256, 330, 96)],
      ["ink", "M60 268H132V282H60ZM380 268H452V282H380ZM196 330H316V348H196Z" + disc(256, 372, 20), 0],
    ],
  },
  collar: {
    places: [[256, 392, 200]], material: "gold",
    parts: [
      ["steel", both("M64 196L4 190L50 130ZM112 258L66 318L166 286Z") + "M230 286L256 340L282 286Z"],
      ["deep", "M44 130C60 50 160 20 256 20C352 20 452 50 468 130L420 142C400 90 330 66 256 66C182 66 112 90 92 142Z"],
      ["own", "M44 130C60 190 160 216 256 216C352 216 452 190 468 130C480 250 380 300 256 300C132 300 32 250 44 130Z"],
    ],
  },
  hooks: {
    places: [[130, 330, 220], [382, 330, 220]], material: "own",
    parts: [["gold", "M122 220V130C122 90 180 90 176 130L196 132C206 56 98 56 98 130V220ZM374 220V130C374 90 432 90 428 130L448 132C458 56 350 56 350 130V220Z"]],
  },
  bangle: {
    places: [[256, 316, 160]], material: "gold",
    parts: [
      ["deep", "M20 210C20 130 130 90 256 90C382 90 492 130 492 210L440 220C430 170 350 140 256 140C162 140 82 170 72 220Z"],
      ["own", "M20 200C40 260 140 290 256 290C372 290 472 260 492 200V300C472 380 372 416 256 416C140 416 40 380 20 300Z"],
      ["light", "M40 250C80 300 160 316 256 316V340C150 340 70 320 36 276Z", 0],
    ],
  },

  // --- What is shot: bows lie across, their belly to the upper left ---
  bow: bow("M256 60C170 60 90 120 22 270L48 286C110 170 180 110 256 110", 52, 118, "gold"),
  recurve: bow("M256 66C196 66 176 116 126 134C76 152 40 186 18 250C14 268 36 276 46 260C66 214 96 196 142 180C200 158 214 116 256 116",
    58, 124, "light"),
  "horn-bow": bow("M256 36C180 36 84 100 14 274L52 290C120 190 186 136 256 136", 28, 144, "bone"),

  // --- What grows, swims and is eaten ---
  "broad-leaf": {
    parts: [["own", "M60 480C10 250 120 60 470 40C500 330 330 470 130 420L84 490Z"],
      ["light", "M78 486C150 340 270 200 410 100L422 114C300 220 190 350 104 492ZM190 330L150 190L166 186L212 302ZM290 222L276 110L292 108L312 200ZM230 296L380 300V316L216 318ZM316 206L430 190V206L302 224Z", 0]],
  },
  anise: {
    parts: [
      ["own", around("M256 256C206 190 214 90 256 16C298 90 306 190 256 256Z", 8)],
      ["gold", around("M256 176C238 150 240 120 256 94C272 120 274 150 256 176Z", 8), 8],
      ["deep", disc(256, 256, 34)],
    ],
  },
  catfish: {
    parts: [
      ["deep", "M196 170L250 84L312 186ZM180 330L226 430L280 326Z"],
      ["own", "M26 262C26 190 110 150 206 158C310 168 366 222 424 226L492 150C480 214 482 270 498 336L418 284C350 296 300 346 200 352C100 356 26 330 26 262Z"],
      ["cream", "M34 290C120 316 250 316 340 300C300 332 250 350 200 352C110 356 52 332 34 290Z", 8],
      ["ink", "M28 268C64 286 104 284 134 262L130 246C100 264 66 264 28 252Z" + disc(142, 214, 17), 0],
      ["light", "M54 300C60 360 10 390 16 450L36 452C36 398 84 370 82 306ZM104 312C120 372 76 400 92 458L112 454C100 404 146 374 132 316ZM64 206C20 180 6 130 24 74L44 80C34 126 44 164 90 190Z", 10],
    ],
  },
  pastry: {
    parts: [
      ["own", "M56 300C50 170 140 90 256 90C330 90 392 120 428 176L380 196L398 244L344 258L356 316L300 330C200 356 80 350 56 300Z"],
      ["light", "M96 276C110 190 170 134 256 128L260 152C190 158 140 204 126 280ZM160 286C172 234 206 196 262 186L268 208C224 216 198 248 190 290Z", 8],
      ["cream", disc(214, 118, 9) + disc(286, 116, 9) + disc(340, 142, 9) + disc(160, 150, 9) + disc(250, 160, 9), 4],
      ["own", "M70 400L106 384L120 412L86 426ZM176 420L214 406L222 440L186 446ZM300 396L330 372L350 404L318 424ZM410 300L452 290L456 330L420 336ZM392 400L428 392L434 424L400 430ZM270 452L296 446L300 470L276 474ZM456 386L484 380L484 408L460 410Z", 10],
    ],
  },
  flatbread: {
    parts: [
      ["own", disc(256, 196, 176)], ["light", disc(256, 196, 136), 6],
      ["brown", disc(190, 150, 18) + disc(300, 120, 20) + disc(330, 200, 16) + disc(236, 220, 14), 0],
      ["paper", "M50 226L462 270L400 492H120Z"], ["red", "M150 330H370V350H150ZM160 380H358V398H160Z", 0],
    ],
  },
  "arch-cake": {
    parts: [
      ["cream", both("M24 432V290C24 150 120 60 226 48V236C196 248 180 276 180 310V432Z")],
      ["leaf", both("M24 352H180V394H24Z"), 8], ["red", both("M30 240L182 292L180 334L24 290Z"), 8],
      ["leaf", both("M112 96L204 242L226 236V202L150 74Z"), 8], ["wood", box(6, 432, 500, 46)],
    ],
  },
  "candied-plum": {
    parts: [
      ["leaf", "M280 110C300 30 400 10 470 40C450 120 370 150 280 110Z"],
      ["brown", "M240 130C236 80 250 40 280 14L300 28C276 56 266 90 270 130Z"],
      ["own", "M256 130C360 90 460 170 460 290C460 410 370 494 250 494C130 494 50 410 50 300C50 170 160 90 256 130Z"],
      ["light", "M96 290C100 210 150 164 214 158C170 190 140 240 136 300Z", 0],
      ["deep", "M256 130C300 220 300 380 250 494C280 380 276 220 240 140Z", 0],
      ["white", disc(330, 240, 11) + disc(380, 320, 11) + disc(330, 400, 11) + disc(200, 400, 11) + disc(180, 250, 11) + disc(390, 230, 9), 4],
    ],
  },
  tofu: {
    places: [[256, 180, 250]], material: "own",
    parts: [["cream", "M40 250L256 190L472 250V400L256 484L40 400Z"], ["white", "M40 250L256 190L472 250L256 324Z", 8],
      ["bone", "M472 250V400L256 484V324Z", 8]],
  },
  "honey-loaf": {
    parts: [
      ["own", "M20 330C10 190 110 110 256 110C402 110 502 190 492 330C492 430 430 456 256 456C82 456 20 430 20 330Z"],
      ["light", "M50 380C90 436 200 430 256 430C312 430 422 436 462 380C470 440 400 450 256 450C112 450 42 440 50 380Z", 0],
      ["glow", "M60 250C80 160 160 120 256 120C352 120 432 160 452 250C460 300 410 310 402 262C396 240 366 240 362 270V350C360 390 310 390 308 350V290C304 260 270 260 266 290V310C262 346 216 346 212 310V280C208 250 176 250 172 280V390C168 430 122 430 120 390V290C116 260 60 300 60 250Z"],
      ["white", "M120 206C150 166 200 150 250 150C206 166 160 186 136 222ZM132 330L146 326V390L132 386Z", 0],
    ],
  },
  "broken-mask": {
    parts: [
      ["own", "M240 20C130 30 40 80 40 190C40 340 140 470 250 500C370 470 472 340 472 200L400 230L350 160L290 190L300 90Z"],
      ["own", "M320 0C410 20 470 70 490 140L416 176L366 110L316 130Z"],
      ["dark", "M96 230C130 180 200 190 226 240C190 270 130 270 96 230ZM300 250C330 200 390 210 416 240C390 276 330 280 300 250Z"],
      ["red", "M170 370C210 340 230 356 256 360C282 356 302 340 342 370C300 420 212 420 170 370Z", 10],
      ["ink", lines(10, [290, 190], [262, 260], [284, 300], [250, 340]) + lines(9, [140, 60], [170, 120], [150, 160]), 0],
      ["trim", disc(104, 320, 30) + disc(408, 320, 30), 0], ["trim", "M236 60L262 120L236 170L210 120Z", 8],
    ],
  },
  meteorite: {
    parts: [
      ["fire", "M230 90C250 20 330 -10 400 10C380 30 390 50 410 50C460 20 510 30 530 60C500 70 500 90 520 110C550 180 530 250 470 290Z"],
      ["glow", "M270 110C300 50 350 40 380 50C390 90 420 90 460 90C490 140 480 210 440 260Z", 0],
      ["own", "M30 290L90 160L230 90L380 130L470 270L430 410L290 500L130 470Z"], ["light", "M30 290L90 160L230 90L260 170L140 220L110 310Z", 0],
      ["deep", "M470 270L430 410L290 500L260 420L350 380L390 290Z", 0], ["glow", lines(14, [140, 220], [200, 290], [180, 360], [240, 420]) + lines(12, [200, 290], [300, 270], [330, 200]), 6],
      ["deep", disc(300, 350, 24) + disc(120, 390, 18) + disc(230, 150, 16), 0],
    ],
  },
  // Hard biscuits in paper
  ration: {
    parts: [
      ["own", "M240 50L452 30L474 300L262 320Z"], ["own", "M50 70L262 30L300 290L90 330Z"],
      ["deep", [[104, 120], [164, 108], [224, 96], [114, 184], [174, 172], [234, 160], [320, 90], [390, 84], [330, 160], [400, 154]].map(([x, y]) => disc(x, y, 13)).join(""), 0],
      ["paper", "M10 280L130 240L256 270L390 230L502 270L466 490H50Z"], ["cream", "M10 280L130 240L256 270L230 330L120 300ZM502 270L390 230L256 270L290 330L400 290Z", 10],
      ["red", "M32 384L486 376L482 408L38 416Z"], ["red", "M250 380C180 300 130 340 150 380C160 410 210 410 250 400ZM262 380C330 300 380 340 362 380C350 410 300 410 262 400Z"], ["red", disc(256, 392, 24)],
    ],
  },
  "milk-bottle": {
    parts: [
      ["glass", "M196 60H316V130C316 170 390 200 390 270V460C390 500 122 500 122 460V270C122 200 196 170 196 130Z"],
      ["white", "M150 250C200 230 312 230 362 250V450C350 476 162 476 150 450Z", 8], ["red", "M184 14H328V76H184Z"], ["blue", "M122 300H390V400H122Z", 10],
      ["white", star(256, 350, 46, 6, 0.4), 0], ["ice", "M10 420L90 390L150 430L140 500L60 510L10 480ZM370 430L440 390L510 420L500 490L430 510L376 490Z"],
      ["white", "M10 420L90 390L150 430L70 450ZM370 430L440 390L510 420L440 450Z", 0],
    ],
  },
  "lunch-box": {
    parts: [
      ["leather", "M160 150C160 30 352 30 352 150H312C312 80 200 80 200 150Z"],
      ["own", "M44 230H468V430C468 466 450 484 414 484H98C62 484 44 466 44 430Z"],
      ["light", "M26 200C26 156 50 134 94 134H418C462 134 486 156 486 200V264H26Z"], ["gold", box(222, 232, 68, 76)],
    ],
  },
  griddle: {
    parts: [
      ["wood", "M320 156L456 20C480 -4 516 32 492 56L356 192Z"], ["own", disc(210, 302, 200)], ["deep", disc(210, 302, 160), 10],
      ["#e8b868", disc(210, 302, 112), 10], ["brown", disc(170, 270, 14) + disc(236, 256, 11) + disc(254, 326, 15) + disc(184, 344, 11), 0],
    ],
  },
  "wrapped-fist": {
    parts: ["fist", ["cream", "M132 372L352 356V404L132 420Z"], ["cream", "M132 424L352 408V456L132 472Z"], ["cream", "M132 476L352 460V512H132Z"]],
  },
  "cloth-shoes": { parts: [...shoe(50, -100), ...shoe(-30, 90)] },
  earmuffs: {
    parts: [
      ["leather", "M70 300C60 20 452 20 442 300H396C400 80 112 80 116 300Z"],
      ["own", both(star(94, 350, 104, 14, 0.86))], ["light", both(disc(94, 350, 54)), 0],
    ],
  },
  "round-lantern": {
    parts: [
      ["wood", "M60 -40H452V-6H60Z"], ["dark", box(248, -6, 16, 60)], ["own", "M170 90C-30 130 -30 350 170 390H342C542 350 542 130 342 90Z"],
      ["light", "M214 90C150 130 150 350 214 390H298C362 350 362 130 298 90Z", 8], ["gold", box(160, 50, 192, 44) + box(160, 386, 192, 44)],
      ["gold", box(204, 430, 20, 100) + box(246, 430, 20, 120) + box(288, 430, 20, 100), 8],
    ],
  },
  "wing-case": {
    parts: [
      ["deep", even("M256 40C190 40 150 70 140 120H256")], ["own", even("M256 110C120 110 50 220 60 330C70 430 160 490 256 500")],
      ["dark", "M250 114H262L270 498H242Z", 0], ["light", both(disc(160, 230, 30) + disc(140, 340, 24) + disc(204, 410, 22)), 8],
      ["white", "M96 290C96 230 130 180 180 156C150 190 126 230 120 296Z", 0],
    ],
  },
  "flat-iron": {
    parts: [
      ["wood", "M180 240L210 110H440V240H392V160H246L228 240Z"], ["own", "M30 400C60 290 170 226 300 220H476V400Z"],
      ["deep", "M6 390H486V448H20C8 430 4 410 6 390Z"],
    ],
  },
  eraser: {
    parts: [
      ["cream", "M20 330L230 120L330 200L120 420Z"], ["deep", "M120 420L330 200V270L124 484L24 396L20 330Z"],
      ["own", "M170 180L330 20L490 140L330 300Z"], ["deep", "M330 300L490 140V210L330 372Z"],
    ],
  },
  "roof-tile": {
    parts: [
      ["deep", "M96 40C160 -10 352 -10 416 40L400 300H112Z"], ["own", "M40 180C120 100 392 100 472 180L440 476C370 410 142 410 72 476Z"],
      ["light", "M120 190C160 166 210 154 250 152L246 396C200 398 160 406 136 416Z", 0],
    ],
  },
  cork: {
    parts: [
      ["own", "M110 100H402L356 450C330 490 182 490 156 450Z"], ["light", "M110 100C110 30 402 30 402 100C402 170 110 170 110 100Z"],
      ["deep", disc(200, 240, 14) + disc(300, 210, 11) + disc(260, 320, 16) + disc(206, 390, 11) + disc(320, 380, 13) + disc(230, 96, 12) + disc(310, 110, 9), 0],
    ],
  },
  gourd: {
    parts: [
      ["wood", "M236 120L226 30C226 4 286 4 286 30L276 120Z"],
      ["own", even("M256 100C190 100 152 146 160 200C166 236 194 250 184 280C104 306 68 366 82 430C98 496 180 510 256 510")],
      ["white", "M120 410C116 360 150 326 190 312C164 344 152 376 150 416ZM190 190C188 160 206 140 230 134C216 152 210 170 210 192Z", 0],
      ["red", "M176 244H336V288H176Z"], ["red", "M300 280L372 330L350 420L320 350L284 288Z"],
    ],
  },
  chestnut: {
    parts: [
      ["own", even("M256 20C226 110 50 140 50 300C50 410 150 460 256 460")], ["cream", even("M256 350C180 350 110 366 70 392C110 466 190 484 256 484")],
      ["white", "M110 290C110 230 150 196 196 176C160 220 146 260 146 310Z", 0],
    ],
  },
  "wooden-fish": {
    parts: [
      ["cream", line(350, 130, 520, -40, 30)], ["own", "M40 330C40 200 140 120 260 120C390 120 470 210 470 330C470 440 380 490 256 490C130 490 40 440 40 330Z"],
      ["dark", "M44 350C160 390 350 380 464 296L470 336C360 420 170 430 50 388Z", 10], ["gold", disc(170, 240, 36)], ["dark", disc(170, 240, 14), 0],
      ["red", disc(340, 140, 50)],
    ],
  },
  skewer: { places: [[256, 190, 380]], material: "white", parts: [["wood", "M242 260H270L262 504H250Z"]] },
};

// A bow from the half of its limbs, from where to where its grip reaches, and what its ends are of
function bow(limb, top, bottom, ends) {
  return {
    places: [[370, 376, 230]], material: "trim",
    parts: [
      ["cream", turned(box(30, 262, 452, 10), -45), 8], ["own", turned(even(limb), -45)],
      ["leather", turned(box(212, top, 88, bottom - top), -45)],
      [ends, turned(both("M14 236L66 216L78 250L30 292Z"), -45)],
    ],
  };
}

// A ring with a broad plate: its outline and its face
function signet(plate, face) {
  return {
    places: [[256, 160, 180]], material: "own",
    parts: [
      ["own", "M256 200a156 156 0 1 0 1 0zM256 270a92 92 0 1 1 -1 0z"], ["deep", both("M256 190H130L104 330L160 300L256 280Z")],
      ["light", plate], ["deep", face],
    ],
  };
}

// --- How they are put together ---

const GAPS = 25; // Ink that fills those between the parts of a sign

// A sign in a square around x, y: its ink, then what it consists of
function setOn(parts, [x, y, size], material) {
  const { x: left, y: top, width, height } = parts.bounds, scale = size / Math.max(width, height);
  const move = (u, v) => [x + (u - left - width / 2) * scale, y + (v - top - height / 2) * scale];
  const tones = material === "own" ? {} : { own: material, light: material, deep: material };
  return [
    { way: changed(parts.whole, move), tone: "ink", ink: GAPS },
    ...parts.layers.map(({ way, tone, ink }) =>
      ({ way: changed(way, move), tone: tones[tone] ?? tone, ink: ink && ink * scale })),
  ];
}

// partsOf tells what a sign consists of. -> undefined for those that are no drawing of ours
exports.compose = (name, partsOf) => {
  const [base, carried] = name.split("+"), drawing = drawings[base];
  if (!drawing) return undefined;
  const inked = ([tone, way, ink = 14]) => ({ way: directed(way), tone, ink });
  const ofSign = ({ whole, layers }) => [{ way: whole, tone: "ink", ink: GAPS }, ...layers];
  const layersOf = part => typeof part !== "string" ? [inked(part)] :
    drawings[part] ? drawings[part].parts.flatMap(layersOf) : ofSign(partsOf(part));
  const layers = drawing.parts.flatMap(layersOf);
  const others = drawing.parts.filter(part => typeof part === "string");
  if (carried) {
    const [sign, material = drawing.material] = carried.split(":");
    others.push(sign);
    for (const place of drawing.places) layers.push(...setOn(partsOf(sign), place, material));
  }
  layers.push(...(drawing.over ?? []).map(inked));
  const large = Math.max(0.6, ...others.map(other => partsOf(other).large));
  return { whole: joined(...layers.map(({ way }) => way)), rim: 14, large, layers };
};
