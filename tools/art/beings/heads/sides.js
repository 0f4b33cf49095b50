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

// Looks up from what it has found
function rat({ coat, skin = "#e8a898", iris = "#c8382a" }) {
  return [
    stroke(line("190,430 250,380 246,290 200,250"), 36),
    stroke(line("190,430 250,380 246,290 200,250"), 18, skin),
    fill(shape("20,210 90,190 170,240 220,330 226,440 150,486 20,490 -40,440 -30,330"), soft(darker(coat, 0.08))),
    fill(shape("-20,110c -50,50 -20,10 30,10 60,40 50,100 20,130"), soft(darker(coat, 0.2))),
    fill(
      shape("-232,214 -206,190 -150,172 -90,132 -20,106 60,120 110,180 110,250 60,310 -10,326 -90,300 -160,264 -214,244"),
      soft(coat),
    ),
    fill(shape("16,150 -6,84 30,30 92,30 130,80 110,150 66,178"), soft(coat, 0.2, 0.16)),
    fill(shape("36,142 24,92 46,58 84,58 106,90 92,136 62,154"), skin, plain),
    fill(shape("-244,206 -232,190 -212,194 -210,212 -228,222"), "#d8706a"),
    fill(shape("-196,244c -176,252c -180,290c -196,286c"), ivory, { line: 8 }),
    stroke(line("-214,240 -170,250 -120,248"), 10),
    ...eye(-84, 182, 26, iris),
    fill(shape("-120,166c -84,140 -40,160c -60,168 -90,160"), darker(coat, 0.4), { line: 7 }),
    ...lines(["-180,222 -130,200", "-180,230 -120,232", "-178,238 -130,262"], lighter(coat, 0.7), 6),
    // its paws, and a crumb
    fill(shape("-70,372 -30,340 10,350 20,390 -20,410 -66,404"), soft(skin, 0.3, 0.1)),
    ...lines(["-54,384 -40,372", "-40,392 -26,380"], darker(skin, 0.4), 6),
    fill(shape("-120,352 -92,334 -62,346 -58,376 -84,396 -114,384"), fade("#ffe6a0", "#d0903a")),
    fill(circle(-92, 360, 7), "#a8682a", plain),
    ...lines(["100,300 130,350 120,400", "150,320 176,370"], darker(coat, 0.35)),
  ];
}

// Has something to say
function crow({ coat, beak = "#5a5868" }) {
  const shine = lighter(coat, 0.3);
  return [
    fill(
      shape(
        "-96,176 -70,110 0,74 80,84 140,140 176,230 200,340c 170,350 214,440c 168,430 170,494c 120,460 96,506c 70,462 30,492c 10,440 -40,452c -36,410 -74,396c -60,330 -80,270 -104,230",
      ),
      soft(coat, 0.34, 0.1),
    ),
    fill(shape("-92,150c -170,130 -240,170c -170,190 -96,206c"), soft(beak, 0.4, 0.1)),
    fill(shape("-94,206c -160,214 -216,262c -140,260 -92,244c"), soft(darker(beak, 0.2), 0.3, 0.1)),
    fill(shape("-100,204c -170,200c -190,226c -100,226c"), "#8a2c3a", plain),
    ...lines(["-180,166 -150,160"], lighter(beak, 0.5), 7),
    fill(circle(-24, 158, 30), darker(coat, 0.4), plain),
    fill(circle(-24, 158, 21), fade("#fff0a0", "#f0a020"), { line: 8, eye: true }),
    fill(circle(-28, 158, 9), INK, plain),
    ...lines(["-70,124 -30,112 10,128"], darker(coat, 0.5), 13),
    ...lines(["40,110 90,150", "60,220 110,250 140,300", "20,290 70,320 100,380", "-30,330 10,370 20,420", "100,360 140,410"], shine, 8),
  ];
}

// Has waited for this
function vulture({ coat, skin = "#d89a8a" }) {
  return [
    fill(shape("-112,470 -124,410 -90,330 0,290 90,270 190,320 236,410 250,470c 206,470 196,512c 156,480 130,516c 96,482 60,514c 30,482 -10,508c -30,480 -70,496c -80,470 -112,470c"), soft(coat, 0.2, 0.2)),
    ...lines(["60,350 100,420 96,490", "140,350 176,420 176,490", "-30,380 -10,440"], darker(coat, 0.45), 9),
    // the neck bends out of its collar
    fill(shape("-30,330 -10,250 30,200 10,150 60,110 130,150 136,230 100,300 90,350"), soft(darker(skin, 0.08))),
    ...lines(["30,230 70,240", "20,262 66,272"], darker(skin, 0.35), 8),
    fill(
      shape(
        "-70,350c -50,320 -60,300c -20,306 -10,280c 20,300 40,276c 66,300 96,280c 104,306 150,300c 146,330 176,350c 130,370 120,400c 90,376 60,404c 30,376 0,402c -20,370 -60,384c",
      ),
      fade("#ffffff", "#dcd0c0"),
    ),
    fill(shape("-90,140 -60,84 10,60 90,70 136,120 130,176 70,206 -10,210 -70,190"), soft(skin)),
    fill(shape("-78,126c -130,110 -186,140 -206,200 -200,250c -170,230 -150,206 -120,204 -80,196c"), fade("#ffe0a0", "#c8842c")),
    stroke(line("-84,176 -130,172 -160,190"), 9),
    fill(circle(-110, 142, 6), INK, plain),
    ...eye(-4, 126, 28, "#e8a020"),
    fill(shape("-54,104c 0,76 52,102c 30,116 -10,108"), darker(skin, 0.4), { line: 7 }),
    ...lines(["66,90 60,60", "86,96 92,64", "46,84 34,56"], darker(coat, 0.2), 9),
  ];
}

// Chews, and thinks
function goat({ coat, pale = lighter(coat, 0.6) }) {
  return [
    fill(shape("30,130c 60,40 150,-10 226,40c 250,110 210,180c 206,110 150,90 90,160c"), fade("#fff3d0", "#b89a62")),
    ...lines(["84,64 104,116", "132,34 144,90", "184,30 184,92", "222,62 204,112"], "#94784a"),
    fill(
      shape(
        "-190,260 -176,226 -110,190 -50,130 20,108 90,130 130,200 170,300 210,400 214,470c 176,462 160,506c 120,470 80,504c 50,462 10,480c 6,420 -20,370 -60,340 -120,344 -170,328 -192,300",
      ),
      soft(coat),
    ),
    fill(shape("-120,338c -110,400 -140,450c -96,440 -70,400 -62,340c"), soft(pale)),
    fill(shape("-196,250 -160,232 -124,250 -116,300 -140,330 -176,324 -196,296"), soft(pale, 0.4, 0.1), { line: 9 }),
    fill(circle(-176, 262, 8, 6), INK, plain),
    stroke(line("-190,296 -160,302 -120,290"), 10),
    stroke(line("-186,300 -220,312 -250,300"), 17),
    stroke(line("-186,300 -220,312 -250,300"), 8, "#b8d050"),
    fill(shape("60,180c 120,160 190,190 220,240c 160,260 100,240 64,216c"), soft(coat, 0.2, 0.16)),
    fill(shape("90,190c 130,184 170,204 190,230c 150,236 116,224 90,206c"), mix(coat, "#f0b0a0", 0.5), plain),
    ...eye(-30, 190, 29, "#d8a040"),
    fill(shape("-76,172c -30,146 24,172c 0,180 -40,168"), darker(coat, 0.35), { line: 7 }),
    ...lines(["60,280 100,330 100,390", "120,300 150,360"], darker(coat, 0.3)),
  ];
}

module.exports = { wolf, panther, bear, boar, rat, crow, vulture, goat };
