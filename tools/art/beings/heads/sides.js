// Heads of beasts that look past us, to the left. Their eyes are not where those of the others are.
"use strict";
const { INK, mix, lighter, darker, fade } = require("../lib/colour.js");
const { right: shape, rightLine: line, circle, fill, stroke } = require("../lib/shapes.js");
const { ivory, plain } = require("../lib/face.js");
const { soft } = require("../lib/head.js");

const lines = (texts, colour, width = 8) => texts.map((text) => stroke(line(text), width, colour));
// x, y: its middle; size: half of its width
const eye = (x, y, size, iris, white = "#fff8e6") => [
  fill(shape(`${x - size},${y + size * 0.3}c ${x - size * 0.2},${y - size * 0.6} ${x + size},${y - size * 0.2}c ${x},${y + size * 0.6}`), white, { ...plain, eye: true }),
  fill(circle(x - size * 0.1, y, size * 0.52), INK, plain),
  fill(circle(x - size * 0.1, y, size * 0.42), iris, plain),
  fill(circle(x - size * 0.1, y, size * 0.22), INK, plain),
  fill(circle(x - size * 0.24, y - size * 0.18, size * 0.13), "#ffffff", plain),
  stroke(line(`${x - size - 2},${y + size * 0.3} ${x - size * 0.2},${y - size * 0.64} ${x + size + 4},${y - size * 0.24}`), 12),
];
const tooth = (x, y, w, h) => fill(shape(`${x - w / 2},${y}c ${x + w / 2},${y}c ${x + w * 0.1},${y + h}c`), ivory, { line: 8 });

// Howls
function wolf({ coat, pale = lighter(coat, 0.62), iris = "#e8b030" }) {
  return [
    fill(shape("96,128c 118,40 182,20c 196,90 170,170c"), soft(darker(coat, 0.25))),
    fill(
      shape(
        "-206,36 -160,44 -96,96 -30,120 50,104 130,140 196,230 232,340 236,430c 196,440 186,496c 150,460 120,512c 90,470 50,506c 30,466 -20,486c -30,456 -84,440c -40,420 -62,380c -30,366 -66,336 -120,300 -172,262c -190,246 -176,232 -150,234 -100,216 -96,190 -150,130 -214,76",
      ),
      soft(coat),
    ),
    fill(shape("-176,256 -120,244 -60,236 -20,270 14,330 40,400 50,500c 30,466 -20,486c -30,456 -84,440c -40,420 -62,380c -30,366 -66,336 -120,300"), pale, plain),
    // the open mouth, seen from the side
    fill(shape("-190,106c -140,150 -96,196c -70,224 -66,240 -110,240 -160,238c -130,226 -122,200 -150,160"), "#6a1c26", { line: 9 }),
    fill(shape("-156,232 -118,206 -90,214 -84,232"), "#e0707a", plain),
    tooth(-166, 128, 18, 30),
    fill(shape("-158,236c -140,236c -152,208c"), ivory, { line: 8 }),
    fill(shape("-222,60 -206,32 -180,34 -176,54 -196,76"), "#2c2020"),
    fill(shape("40,150c 40,40 116,-14c 150,60 134,160c"), soft(coat, 0.2, 0.16)),
    fill(shape("64,140c 70,66 108,26c 122,80 112,144c"), darker(coat, 0.45), plain),
    ...lines(["120,250 150,280 150,320", "90,310 120,350 116,390", "170,350 194,400"], darker(coat, 0.35)),
    // its eye is shut with delight
    fill(circle(-46, 166, 22, 10), darker(coat, 0.1), { ...plain, eye: true, hollow: true }),
    stroke(line("-74,160 -46,178 -18,170"), 13),
    ...lines(["-80,136 -40,132 -10,146"], darker(coat, 0.42), 13),
  ];
}

// Creeps up, its shoulders higher than its head
function panther({ coat, pale = lighter(coat, 0.16), iris = "#f0c030" }) {
  const tail = "196,250 250,190 262,110 226,50 180,60";
  return [
    stroke(line(tail), 50),
    stroke(line(tail), 29, lighter(coat, 0.1)),
    // back and far leg
    fill(shape("-40,220 20,110 90,70 150,110 220,180 262,280 264,430c 190,436 180,400 120,396 60,420 -20,400"), soft(darker(coat, 0.12), 0.3, 0.1)),
    fill(shape("84,250c 140,240 190,290 196,360 190,440 210,470 200,496 110,500 96,470 110,420 70,380"), soft(coat, 0.22, 0.12)),
    ...lines(["130,474 130,492", "160,474 160,492"], darker(coat, 0.6), 7),
    // the head, flat and short
    fill(shape("-28,196c -30,140 0,116 34,126 56,160 40,212c"), soft(coat, 0.3, 0.14)),
    fill(shape("-14,190c -12,160 4,146 22,150 32,172 26,198c"), mix(coat, "#e08a8a", 0.4), plain),
    fill(shape("-150,196c -160,150 -132,132 -104,146 -92,176c"), soft(darker(coat, 0.2))),
    fill(
      shape(
        "-228,318 -216,284 -186,262 -168,214 -110,180 -40,176 30,196 78,250 86,320 50,376 -20,402 -100,412 -176,404 -212,376 -226,346",
      ),
      soft(coat, 0.34, 0.06),
    ),
    fill(shape("-222,320 -190,306 -150,314 -132,346 -144,384 -184,396 -214,372 -224,346"), soft(pale, 0.34, 0.05), { line: 9 }),
    fill(shape("-238,306 -226,286 -198,288 -192,308 -214,322"), "#b85a5a"),
    stroke(line("-214,322 -208,350 -172,356 -136,340"), 10),
    tooth(-186, 352, 16, 34),
    tooth(-152, 348, 12, 22),
    ...lines(["-160,328 -70,350", "-158,318 -60,322"], lighter(coat, 0.6), 5),
    ...eye(-116, 258, 38, iris, "#fff6c0"),
    fill(shape("-168,252c -120,210 -62,226c -76,240 -120,238"), darker(coat, 0.5), { line: 7 }),
    ...lines(["0,280 26,320 16,360", "40,260 56,300"], darker(coat, 0.45)),
  ];
}

// Roars
function bear({ coat, pale = lighter(coat, 0.45), iris = "#e0a038" }) {
  return [
    fill(shape("26,112 22,70 56,48 88,66 92,110"), soft(darker(coat, 0.3))),
    fill(
      shape(
        "-214,176 -170,150 -110,142 -70,104 0,80 90,90 170,140 226,230 246,330 240,424c 200,436 190,488c 150,456 120,502c 90,464 50,496c 30,462 -30,478c -30,458 -66,452c -30,430 -50,396c -90,414 -150,410 -176,388 -160,366 -110,350 -84,316 -120,270 -190,252 -222,220",
      ),
      soft(coat),
    ),
    fill(shape("-206,250c -130,262 -70,250 -40,290 -60,350 -110,384 -164,388c -120,350 -110,320 -130,290"), "#6a1c26", { line: 9 }),
    fill(shape("-150,378 -120,340 -80,320 -56,330 -80,366 -116,386"), "#e0707a", plain),
    fill(shape("-220,180 -170,160 -110,180 -70,216 -60,256 -130,262 -204,252 -224,220"), soft(pale, 0.4, 0.1), { line: 9 }),
    tooth(-184, 252, 22, 46),
    tooth(-140, 260, 14, 26),
    tooth(-108, 260, 12, 20),
    fill(shape("-160,388c -138,386c -152,346c"), ivory, { line: 8 }),
    fill(shape("-232,184 -216,154 -180,156 -170,180 -192,206 -222,206"), "#2c2020"),
    ...lines(["-140,190 -120,210", "-110,190 -92,214"], darker(pale, 0.4)),
    fill(shape("70,140c 60,84 92,50 136,62 160,100 142,152c"), soft(coat, 0.2, 0.16)),
    fill(shape("88,130c 86,98 104,80 126,88 138,110 128,138c"), mix(coat, "#e8a890", 0.4), plain),
    ...eye(-40, 172, 30, iris),
    fill(shape("-84,160c -50,126 20,150c 0,164 -40,152"), darker(coat, 0.42), { line: 7 }),
    ...lines(["90,230 120,270 112,310", "40,310 70,350 60,390", "150,310 180,360 170,410"], darker(coat, 0.4), 9),
  ];
}

// Charges with its head down
function boar({ coat, skin = mix(coat, "#f0a088", 0.5) }) {
  const bristles = darker(coat, 0.5);
  return [
    fill(shape("-40,110c -30,50 10,80c 20,20 64,62c 84,10 120,62c 150,20 176,86c 220,60 230,130c 200,220 60,190"), soft(bristles, 0.2, 0.1)),
    fill(
      shape(
        "-226,330 -196,290 -130,240 -80,170 -10,116 90,96 190,120 244,190 258,290 250,400c 214,404 204,452c 168,420 140,460c 112,424 72,448c 60,424 30,410 -50,420 -130,410 -190,396 -222,370",
      ),
      soft(coat),
    ),
    fill(shape("96,180c 60,110 90,60 130,40c 180,80 196,140 176,200c"), soft(coat, 0.2, 0.16)),
    fill(shape("112,170c 94,120 108,90 130,74c 158,110 164,150 154,184c"), skin, plain),
    fill(shape("-238,320 -216,300 -190,306 -178,340 -186,380 -212,392 -234,372"), soft(skin, 0.35, 0.1)),
    fill(circle(-212, 336, 8, 12), INK, plain),
    stroke(line("-180,384 -120,372 -60,380 -20,360"), 11),
    fill(shape("-150,388c -104,386c -96,330 -124,262c -166,306 -166,350"), ivory),
    ...eye(-36, 226, 28, "#a8482a"),
    fill(shape("-84,210c -40,176 24,206c 0,216 -40,202"), darker(coat, 0.45), { line: 7 }),
    ...lines(["-130,290 -112,312", "-104,270 -84,294", "60,270 90,310 80,350", "130,260 160,310"], darker(coat, 0.4), 9),
  ];
}

module.exports = { wolf, panther, bear, boar };
