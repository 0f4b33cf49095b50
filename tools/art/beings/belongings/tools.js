// What somebody works with, drawn upright on the axis around y = 0, about 220 high.
"use strict";
const { fade } = require("../lib/colour.js");
const { mirrored, rightLine, circle, fill, stroke, pair, pairLines } = require("../lib/shapes.js");
const { plain } = require("../lib/face.js");
const { wood, steel, brass, red, paper, rod, book } = require("./stuff.js");

module.exports = {
  ladder: {
    turn: 14,
    scale: 1.35,
    draw: () => [
      ...pairLines("44,-180 44,150", 34),
      ...[-136, -76, -16, 44, 104].flatMap((y) => rod(`M212 ${y}H300`, "#e8b878", 12)),
      ...pairLines("44,-180 44,150", 17, "#c8843a"),
    ],
  },
  saw: {
    turn: 28,
    scale: 1.15,
    draw: () => [
      fill(
        "M226 -130H300L316 60H216L204 46L218 34L204 20L219 8L205 -6L220 -18L206 -32L221 -44L208 -58L222 -70L210 -84L224 -96L212 -110Z",
        steel,
      ),
      fill("M210 52H322L330 128C300 150 230 150 206 128Z", wood),
      fill(circle(10, 98, 25, 17), "#3a2414", { line: 8 }),
    ],
  },
  ledger: {
    turn: 10,
    draw: () => [
      ...book(fade("#c8503a", "#7a2418"))(),
      fill("M270 50C270 -20 300 -90 360 -130C370 -60 340 10 284 56Z", fade("#ffffff", "#c0d0e0"), { line: 9 }),
      stroke("M264 74C284 10 310 -50 350 -112", 8, "#6a5a4a"),
    ],
  },
  brush: {
    turn: 16,
    scale: 1.2,
    draw: () => [
      ...rod("M256 -80V150", "#c8843a"),
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((i) => {
        const a = (i * Math.PI) / 5;
        return [stroke(`M256 -110L${Math.round(256 + 78 * Math.sin(a))} ${Math.round(-110 - 70 * Math.cos(a))}`, 26)];
      }),
      fill(circle(0, -110, 52, 46), fade("#6a6468", "#2c282c")),
      fill(circle(0, -110, 17), brass, { line: 8 }),
    ],
    face: () => [
      fill(
        "M150 250C170 226 190 242 212 232C236 236 232 262 218 270C224 290 196 286 188 300C172 304 172 284 156 284C140 276 142 260 150 250Z",
        "#15100e",
        { line: 0, o: 0.85 },
      ),
      fill(
        "M222 142C246 126 262 140 286 128C318 126 340 142 330 160C322 176 300 168 286 182C262 190 250 172 232 174C216 168 214 152 222 142Z",
        "#15100e",
        { line: 0, o: 0.8 },
      ),
      fill("M290 300C304 286 322 296 338 288C352 296 346 316 334 322C322 336 298 330 290 320Z", "#15100e", {
        line: 0,
        o: 0.8,
      }),
    ],
  },
  hide: {
    scale: 1.1,
    draw: () => [
      ...rod("M168 -110V110M344 -110V110M150 -92H362M150 92H362", "#a8683a", 15),
      ...["M168 -92L206 -56", "M344 -92L306 -56", "M168 92L206 56", "M344 92L306 56", "M168 0H200", "M344 0H312"].map(
        (way) => stroke(way, 8, "#f0dcb8"),
      ),
      fill(
        "M204 -58C226 -40 286 -40 308 -58C296 -30 300 -14 316 0C300 14 296 30 308 58C286 40 226 40 204 58C216 30 212 14 196 0C212 -14 216 -30 204 -58Z",
        fade("#f8dcb0", "#c8905a"),
      ),
    ],
  },
  drum: {
    scale: 1.05,
    draw: () => [
      fill("M166 -40L180 84C200 108 312 108 332 84L346 -40Z", red),
      ...["M170 -20L206 92L240 -6L272 100L306 -8L330 84"].map((way) => stroke(way, 9, "#ffe9a6")),
      fill(circle(0, -44, 92, 36), fade("#fff6e0", "#e0c090")),
      ...rod("M230 -54L150 -140M290 -50L372 -128", "#c8843a", 10),
      fill(circle(-32, -54, 15), paper, { line: 8 }),
      fill(circle(36, -50, 15), paper, { line: 8 }),
    ],
  },
  anchor: {
    turn: 10,
    draw: () => [
      stroke(circle(0, -92, 24), 30),
      stroke(circle(0, -92, 24), 13, "#b8c2d0"),
      fill(
        mirrored(
          "0,-64c 15,-64c 15,-40c 52,-40c 52,-14c 15,-14c 15,64c 60,56 70,34 62,26c 110,-4c 112,60 60,104 0,110c",
        ),
        fade("#dce4ee", "#6a788c"),
      ),
    ],
  },
  trident: {
    turn: 10,
    scale: 1.15,
    draw: () => [
      ...rod("M256 190V-40", "#a8683a"),
      fill(
        mirrored("0,-170c 16,-130c 12,-62c 40,-66 44,-100 40,-120c 66,-156c 76,-100 70,-36 14,-24c 14,0c 0,0c"),
        fade("#ffc890", "#b05a24"),
      ),
    ],
  },
  signpost: {
    draw: () => [
      ...rod("M256 170V-104", "#a8683a", 16),
      fill("M196 -92H320L352 -64L320 -36H196Z", fade("#f8d8a0", "#c08a4a")),
      fill("M316 -16H200L168 12L200 40H316Z", fade("#f8d8a0", "#c08a4a")),
      stroke("M220 -64H296M224 12H296", 8, "#8a5a34"),
    ],
  },
  hammer: {
    turn: 24,
    scale: 1.15,
    draw: () => [
      ...rod("M256 -60V140", "#c8843a", 18),
      fill("M182 -126H318L340 -106V-62L318 -44H182Z", fade("#b0b6c2", "#5a606c")),
      stroke("M200 -104H296", 9, "#ffffff"),
    ],
  },
  bell: {
    turn: -12,
    draw: () => [
      fill("M238 -130H274V-70H238Z", wood),
      fill(circle(0, 84, 21), brass),
      fill(mirrored("0,-84 40,-76 62,-30 66,30 100,76c 0,76c"), brass),
      stroke(rightLine("-64,36 0,42 64,36"), 8, "#8a5a1c"),
    ],
  },
  telescope: {
    turn: 40,
    scale: 1.15,
    draw: () => [
      fill("M234 40H278V130H234Z", fade("#e0b85a", "#8a5a1c")),
      fill("M222 -40H290V50H222Z", fade("#5a6ab0", "#2c3468")),
      fill("M208 -130H304V-30H208Z", fade("#e8c060", "#a8702c")),
      fill(circle(0, -130, 48, 17), fade("#f0fcff", "#6ab8e0")),
      stroke("M226 -100V-50", 9, "#fff4c8"),
    ],
  },
  scissors: {
    turn: 18,
    draw: () => [
      ...pair("-12,20c 30,-60 40,-140c 66,-90 50,-10 18,30c", steel),
      ...pairLines("-6,10 -30,60", 24),
      ...[1, -1].flatMap((side) => [
        fill(circle(40 * side, 84, 37, 43), red),
        fill(circle(40 * side, 84, 16, 21), "#2a1810", { line: 7 }),
      ]),
      fill(circle(0, 14, 12), brass, { line: 7 }),
    ],
  },
  oar: {
    turn: 16,
    scale: 1.25,
    draw: () => [
      ...rod("M256 -40V150", "#c8843a", 15),
      fill("M256 -170C300 -150 300 -60 276 -20H236C212 -60 212 -150 256 -170Z", fade("#f0c890", "#a8683a")),
      stroke("M256 -140V-40", 8, "#8a5228"),
    ],
  },
  ladle: {
    turn: 18,
    scale: 1.15,
    draw: () => [
      ...rod("M256 -140V30", "#c8ccd4", 13),
      fill("M190 20H322C326 90 296 124 256 124C216 124 186 90 190 20Z", steel),
      fill(circle(0, 22, 66, 20), fade("#f0803a", "#c8401c")),
      fill(circle(0, -140, 17), steel),
    ],
  },
  cleaver: {
    turn: 20,
    scale: 1.1,
    draw: () => [
      fill("M190 -130H320V40H190C180 -20 180 -80 190 -130Z", steel),
      fill(circle(44, -104, 11), "#2a1810", plain),
      fill("M274 36H318V136H274Z", wood),
    ],
  },
  stamp: {
    turn: 8,
    draw: () => [
      fill(mirrored("0,-120 36,-112 44,-80 20,-40 24,10c 0,10c"), wood),
      fill(mirrored("0,0c 60,4c 78,56c 0,56c"), steel),
      fill(mirrored("0,52c 84,52c 84,86c 0,86c"), red),
    ],
  },
  gun: {
    turn: 34,
    scale: 1.3,
    draw: () => [
      fill("M242 -150H270V40H242Z", fade("#a8b0bc", "#4a505c")),
      fill("M232 -30H280L286 50L316 130H250L226 50Z", wood),
      stroke("M292 30C312 30 312 60 298 66", 9, "#f2c14a"),
    ],
  },
  ruler: {
    turn: 20,
    scale: 1.25,
    draw: () => [
      fill("M228 -150H284V140H228Z", fade("#ffe8a0", "#d0983c")),
      ...[-120, -90, -60, -30, 0, 30, 60, 90, 120].map((y, i) =>
        stroke(`M230 ${y}H${i % 2 ? 248 : 262}`, 8, "#6a3c1c"),
      ),
    ],
  },
  wrench: {
    turn: 24,
    scale: 1.1,
    draw: () => [
      fill(
        "M236 -50L206 -70C186 -110 210 -146 230 -150V-100H282V-150C302 -146 326 -110 306 -70L276 -50V130H236Z",
        steel,
      ),
      fill(circle(0, 106, 10), "#2a2430", plain),
    ],
  },
  needle: {
    turn: 30,
    scale: 1.15,
    draw: () => [
      stroke("M256 -110C340 -150 380 -60 320 -20C280 10 330 60 360 40", 20),
      stroke("M256 -110C340 -150 380 -60 320 -20C280 10 330 60 360 40", 9, "#f06a5a"),
      fill("M256 150L240 -110C240 -146 272 -146 272 -110Z", steel),
      fill(circle(0, -108, 5, 15), "#2a1810", plain),
    ],
  },
  broom: {
    turn: 24,
    scale: 1.2,
    draw: () => [
      ...rod("M256 -170V30", "#c8843a", 13),
      fill(mirrored("0,10c 24,10c 40,50 78,130c 40,122 0,136"), fade("#ffe08a", "#c8902c")),
      stroke("M228 34H284", 13, "#a8382c"),
      ...pairLines("0,60 0,124", 7, "#8a5a1c"),
      ...pairLines("20,60 40,118", 7, "#8a5a1c"),
    ],
  },
  crook: {
    turn: 12,
    scale: 1.3,
    draw: () => rod("M256 150V-90C256 -160 336 -160 336 -96C336 -70 310 -66 304 -84", "#c8843a", 16),
  },
  spear: {
    turn: 10,
    scale: 1.3,
    draw: () => [
      ...rod("M256 -90V160", "#c8843a", 14),
      fill("M256 -180C290 -130 290 -110 270 -84H242C222 -110 222 -130 256 -180Z", steel),
      fill("M262 -76C300 -90 330 -50 372 -70L352 -30L372 4C330 20 300 -16 262 0Z", red),
    ],
  },
  bow: {
    turn: 14,
    scale: 1.3,
    draw: () => [
      stroke("M216 -130L200 0L216 130", 6, "#fffaf0"),
      ...rod("M216 -134C300 -100 320 -40 300 0C320 40 300 100 216 134", "#b8743a", 15),
      ...rod("M180 0H352", "#e8d0a0", 7),
      fill("M344 -24L396 0L344 24Z", steel, { line: 9 }),
    ],
  },
  staff: {
    turn: 12,
    scale: 1.3,
    draw: () => [
      ...rod("M256 -60V160", "#8a5ab0", 14),
      fill(
        "M214 -60C196 -110 216 -150 230 -160C220 -120 236 -90 256 -84C276 -90 292 -120 282 -160C296 -150 316 -110 298 -60C280 -40 232 -40 214 -60Z",
        brass,
      ),
      fill(circle(0, -124, 27), fade("#f0fcff", "#4aa8f0")),
    ],
  },
  pickaxe: {
    turn: 26,
    scale: 1.05,
    draw: () => [
      ...rod("M256 -90V150", "#c8843a", 16),
      fill("M126 -50C166 -130 346 -130 386 -50C346 -90 300 -92 278 -88V-70H234V-88C212 -92 166 -90 126 -50Z", steel),
    ],
  },
  shovel: {
    turn: 14,
    scale: 1.2,
    draw: () => [
      ...rod("M256 -30V130", "#c8843a", 15),
      fill("M216 130H296V152H216Z", wood, { line: 9 }),
      fill("M204 -20H308C314 -80 300 -130 256 -150C212 -130 198 -80 204 -20Z", fade("#8a909c", "#4a505c")),
    ],
  },
};
