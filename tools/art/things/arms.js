// What the guilds forge. Drawings as those of drawings.js, upright, and laid aslant.
const { aslant, changed, both, even, disc, box, line } = require("./shapes.js");

const arm = (...parts) => aslant(45, parts);

// Two faces that meet in the middle, the left one in the light, from the half of a blade's edge; glints: [x, y, size]
const blade = (dark, lit, half, ...glints) => [
  [dark, even(half)], [lit, half + "Z", 0],
  ["white", glints.map(([x, y, size]) => `M${x} ${y}l${size} ${-size}v${size * 0.6}l${-size} ${size}Z`).join(""), 0],
];
// Leather, wound around from one height to another
function grip(top, bottom, half = 28) {
  const turns = Array.from({ length: Math.floor((bottom - top) / 34) }, (_, i) => top + 14 + 34 * i);
  return [
    ["leather", box(256 - half, top, 2 * half, bottom - top)],
    ["ink", turns.map(y => line(256 - half, y + 14, 256 + half, y, 8)).join(""), 0],
  ];
}

// On a shaft that is longer than one's arm; its fittings
const polearm = (fittings, ...head) => arm(
  ["wood", box(233, 30, 46, 500)], ...grip(250, 360, 28),
  ...head.map(([tone, way, ink]) => [tone, changed(way, (x, y) => [256 + (x - 256) * 1.7, 50 + (y - 50) * 1.5]), ink]),
  [fittings, box(220, 30, 72, 48) + box(224, 500, 64, 50)]);

module.exports = {
  // --- The first ones: iron with fittings of their own metal ---
  "arming-sword": arm(
    ...blade("iron", "steel", "M256 -170C224 -130 206 -100 202 -60L208 390H256", [208, 0, 48], [208, 80, 48], [210, 300, 46]),
    ...grip(430, 550), ["own", even("M256 376H130C98 376 98 440 130 440H256")], ["own", disc(256, 580, 46)], ["light", disc(256, 580, 20), 8]),
  "guild-dagger": arm(
    ...blade("iron", "steel", "M256 -60C206 10 176 110 200 300H256", [192, 150, 64]),
    ...grip(350, 470, 34), ["own", even("M256 290H150C114 290 114 356 150 356H256")], ["own", disc(256, 494, 48)]),
  "bearded-axe": arm(
    ["wood", "M232 -90H284L292 480H224Z"], ...grip(330, 450, 38),
    ["iron", "M196 -50H300L450 -130C520 0 520 190 430 330C404 250 370 180 300 140H196Z"],
    ["steel", "M450 -130C520 0 520 190 430 330L398 246C452 150 452 10 400 -104Z", 10],
    ["white", "M470 0L492 30L484 120L466 96Z", 0],
    ["own", box(186, -60, 124, 44) + box(186, 106, 124, 44)]),
  // --- Polearms: a long shaft, and another head for each step ---
  "guild-spear": polearm("own",
    ["red", both("M250 40L196 66L210 150L230 122L244 160Z")],
    ...blade("iron", "steel", "M256 -200C214 -140 198 -70 216 -10L238 40H256", [222, -50, 36])),
  "guild-glaive": polearm("own",
    ["iron", "M236 40L214 -20C176 -70 190 -160 262 -216C270 -160 336 -130 336 -50C336 0 300 20 276 40Z"],
    ["steel", "M262 -216C270 -160 336 -130 336 -50C336 0 300 20 276 40L268 10C300 -40 290 -100 256 -140Z", 8]),
  "guild-trident": polearm("gold",
    ["own", both("M250 30H180C150 20 140 0 142 -30L150 -100L124 -96L156 -176L186 -90L164 -94L166 -40C168 -16 180 -8 200 -8H250Z")],
    ...blade("own", "light", "M256 -216L222 -130L240 -134L236 40H256")),
  partisan: polearm("red",
    ...blade("own", "light", "M256 -220L204 -70L214 -30L140 -70C140 0 180 44 256 44", [206, -60, 50]),
    ["ruby", disc(256, 0, 22), 10]),
  "jade-halberd": polearm("gold",
    ["own", "M270 -90L340 -150C410 -80 410 40 340 100L270 40Z"],
    ["light", "M340 -150C410 -80 410 40 340 100L326 70C370 20 370 -70 326 -120Z", 8],
    ["own", "M242 -80L150 -110L176 -40L140 0L242 20Z"],
    ...blade("own", "light", "M256 -230L228 -130L236 60H256")),
  "moon-halberd": polearm("silver",
    ["silver", both(box(276, -86, 92, 20) + box(276, 6, 92, 20))],
    ["own", both("M326 -150C436 -90 436 40 326 96C376 30 376 -84 326 -150Z")],
    ...blade("own", "light", "M256 -230L214 -110L236 44H256", [216, -100, 40])),
  "raven-glaive": polearm("silver",
    ["own", both("M244 56C170 50 110 0 96 -90L140 -50L142 -110L186 -50L200 -90L244 -20Z")],
    ...blade("own", "light", "M256 -230L210 -110L228 -80L206 -30L236 56H256", [214, -100, 36]),
    ["ruby", "M256 -20L280 20L256 60L232 20Z", 10]),

  // --- For whoever has earned more ---
  "knight-sword": arm(
    ...blade("own", "light", "M256 -190L196 -100L206 390H256", [206, 20, 46]),
    ["deep", even("M256 -60L242 -30V330L256 350"), 8],
    ...grip(430, 550), ["trim", even("M256 376H190L110 326L84 362L160 436H256")], ["trim", "M256 536L306 586L256 636L206 586Z"]),
  "great-sword": arm(
    ...blade("own", "light", "M256 -210L200 -120L216 40L196 290L212 360H256", [208, -30, 44], [208, 180, 44]),
    ["sapphire", "M256 90L276 150L256 210L236 150Z", 10],
    ...grip(420, 570), ["gold", even("M256 340H200C170 340 150 320 130 280C90 300 80 350 104 384C130 424 190 430 256 430")],
    ["ruby", disc(256, 386, 26), 10], ["gold", even("M256 560H214L204 600L256 650")]),
  "jade-sword": arm(
    ...blade("own", "light", "M256 -210C210 -150 172 -90 180 -10L210 70L196 390H256", [196, 0, 46], [206, 250, 40]),
    ["glow", [-60, 30, 120, 210, 300].map(y => `M256 ${y - 30}L276 ${y}L256 ${y + 30}L236 ${y}Z`).join(""), 8],
    ...grip(420, 560), ["gold", even("M256 366H180C140 360 110 330 104 286C60 330 60 410 116 436C160 450 210 440 256 440")],
    ["gold", disc(256, 594, 46)], ["emerald", disc(256, 594, 22), 8]),
  "raven-sword": arm(
    ...blade("own", "light", "M256 -220L196 -130L216 -80L190 20L214 70L194 170L214 220L204 390H256", [208, -100, 40], [206, 110, 40]),
    ["deep", even("M256 -90L240 -50V310L256 340"), 8],
    ...grip(420, 560), ["silver", both("M250 360C170 350 90 310 40 200C10 260 20 320 60 350L30 352C40 400 80 420 116 416L100 432C140 460 200 456 250 440Z")],
    ["ruby", "M256 340L296 400L256 460L216 400Z", 10], ["silver", "M256 546L304 596L256 650L208 596Z"]),

  // --- What guards a fist ---
  "blade-glove": {
    parts: [
      ["steel", "M124 300L96 60L130 -10L176 300ZM222 290L226 10L256 -60L286 10L290 290ZM388 300L416 60L382 -10L336 300Z"],
      ["white", "M130 -10L96 60L124 300L140 300ZM256 -60L226 10L222 290L244 290ZM382 -10L368 60L344 300L336 300Z", 0],
      ["own", "M96 270C96 230 416 230 416 270L430 400C430 450 82 450 82 400Z"], ["light", "M110 280H180V340H104ZM196 276H250V336H196ZM264 276H316V336H264ZM332 280H400L406 340H332Z", 10],
      ["leather", "M110 430H402L420 560H92Z"], ["gold", "M100 456H412L416 496H96Z", 10], ["gold", disc(150, 254, 20) + disc(256, 250, 20) + disc(362, 254, 20), 8],
    ],
  },
  "dragon-fist": {
    parts: [
      ["gold", "M96 150L70 20L150 120ZM190 130L190 -10L246 120ZM290 120L322 -10L342 130ZM376 130L446 20L426 160Z"],
      ["own", "M50 180C50 100 462 100 462 180V290C462 340 50 340 50 290Z"], ["ink", box(146, 128, 12, 190) + box(250, 122, 12, 200) + box(354, 128, 12, 190), 0],
      ["light", "M66 176C80 140 110 130 140 130V190L66 210ZM164 130C190 122 220 122 244 124V186L164 188ZM268 124C300 122 330 124 348 130V188L268 186ZM372 132C410 136 440 150 448 180V210L372 190Z", 0],
      ["deep", "M40 290C120 260 220 280 300 330C310 370 260 400 200 390L60 370Z"],
      ["own", "M100 370H412L470 540H42Z"], ["gold", "M96 360H416L424 400H88Z"],
      ["deep", [[110, 440], [190, 440], [270, 440], [350, 440], [150, 500], [230, 500], [310, 500], [390, 500]].map(([x, y]) => `M${x} ${y - 20}h56v20c0 20 -16 26 -28 36c-12 -10 -28 -16 -28 -36z`).join(""), 8],
      ["glow", disc(380, 330, 34)], ["ink", "M376 300H386V360H376Z", 0],
    ],
  },
};
