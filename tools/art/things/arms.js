// What the guilds forge. Drawings as those of drawings.js, upright, and laid aslant.
const { aslant, both, even, disc, box, line } = require("./shapes.js");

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
  "guild-spear": arm(
    ["wood", box(230, 150, 52, 400)],
    ...blade("iron", "steel", "M256 -190C186 -100 144 0 190 96L228 156H256", [176, 40, 70]),
    ["red", both("M250 200L170 230L190 310L214 284L226 344L250 310Z")],
    ["own", box(206, 140, 100, 78)], ...grip(400, 510, 34)),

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
};
