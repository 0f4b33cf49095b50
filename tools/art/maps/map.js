// Draws a map from plain tables, as if by hand: land and water around the places, rivers, relief, roads, names.
//
// drawMap({ width, height, seed,
//           sea,      the sides on which the sea lies, such as "W" or "SE"; "" for none, "*" for all around
//           grain,    how large the relief is drawn: 1 on a region's map, 0.6 on the map of the world
//           places,   [{ at: [x, y], kind: "平原", sign: [left, top, right, bottom] around it, name: [width, height] }]
//           links,    [[a place's index, another's]]
//           marks })  what shall stand on it beside that: [{ near: [x, y], size: [width, height], top: how high it may reach }]
// gives { picture,    an SVG of plain paths and two-colour gradients, to be drawn once
//         marks,      where each of them stands, [x, y, scale]; null: there was no room
//         roads,      the points of each link's road, and
//         names }     the box of each place's name, for what lies on top and can change.
// All lengths are units of the screen. The same table gives the same map.
"use strict";

// --- Kinds of land -------------------------------------------------------------------------------------------------
// Tints; what stands on the heights, lower down, in the green, and here and there; and above which noise it does so: the
// lower the number, the more there is.

const kinds = {
  平原: { ground: "#e9dca6", green: "#a9b56a", high: "#c9ae74", light: "#f4e8c2", shade: "#b39a6c",
          peak: "mountain", peaks: .67, hill: "hill", hills: .60, tree: "oak", trees: .57, bits: ["grass", "field", "grass"] },
  山地: { ground: "#e0d3a6", green: "#93a56a", high: "#b2966a", light: "#f1e6c6", shade: "#9c8866",
          peak: "mountain", peaks: .48, hill: "hill", hills: .45, tree: "fir", trees: .55, bits: ["stone"] },
  森林: { ground: "#d9d99c", green: "#86a05c", high: "#b0a372", light: "#efe9c0", shade: "#9b9064",
          peak: "mountain", peaks: .67, hill: "hill", hills: .60, tree: "fir", trees: .46, bits: ["grass"] },
  草原: { ground: "#ecdf9c", green: "#c2b95c", high: "#cfae66", light: "#f6eab8", shade: "#bda264",
          peak: "mesa", peaks: .67, hill: "hill", hills: .54, tree: "oak", trees: .63, bits: ["grass"] },
  峡谷: { ground: "#eccb98", green: "#d39c60", high: "#c47f4e", light: "#f5dcae", shade: "#ba7f54",
          peak: "mesa", peaks: .49, hill: "hill", hills: .46, tree: "dead", trees: .65, bits: ["stone"] },
  荒漠: { ground: "#f1dda4", green: "#e0bc72", high: "#d6a862", light: "#f9ebc0", shade: "#d2a86c",
          peak: "mesa", peaks: .67, hill: "dune", hills: .42, tree: "palm", trees: .66, bits: ["stone"] },
  雪原: { ground: "#eeede2", green: "#c3d3d0", high: "#b3c5cb", light: "#fffef8", shade: "#9eb0b8",
          peak: "mountain", peaks: .56, hill: "hill", hills: .48, tree: "snowfir", trees: .56, bits: ["stone"] },
  沼泽: { ground: "#d9d49c", green: "#94a064", high: "#a89c6a", light: "#ece4b8", shade: "#989260",
          peak: "hill", peaks: .65, hill: "reed", hills: .42, tree: "dead", trees: .61, bits: ["reed"] },
  焦土: { ground: "#dcc7a8", green: "#a08a76", high: "#8f6c5c", light: "#e6d2b6", shade: "#84665a",
          peak: "mountain", peaks: .53, hill: "hill", hills: .46, tree: "dead", trees: .55, bits: ["stone"] },
  泥滩: { ground: "#dcd6c2", green: "#b4b49c", high: "#b8a88c", light: "#eee8d6", shade: "#a09682",
          peak: "hill", peaks: .72, hill: "reed", hills: .55, tree: "boat", trees: .665, bits: ["reed", "boat", "stone"] },
  茶山: { ground: "#dfe0ac", green: "#8fae62", high: "#a4a468", light: "#f0eec8", shade: "#92965c",
          peak: "mountain", peaks: .60, hill: "terrace", hills: .44, tree: "tea", trees: .50, bits: ["tea", "grass"] },
  暮林: { ground: "#dcd2b8", green: "#8a8a84", high: "#a494a0", light: "#efe4d4", shade: "#8a7c8c",
          peak: "mountain", peaks: .70, hill: "hill", hills: .62, tree: "duskfir", trees: .47, bits: ["lamp", "grass"] },
  雪山: { ground: "#ebe6d8", green: "#bccbc4", high: "#a9b6ba", light: "#fdfbf2", shade: "#8c9aa2",
          peak: "mountain", peaks: .50, hill: "hill", hills: .46, tree: "snowfir", trees: .55, bits: ["stone"] },
  骨地: { ground: "#efd0a4", green: "#dca46c", high: "#cf8c5a", light: "#f8e2ba", shade: "#c28a60",
          peak: "mesa", peaks: .62, hill: "hill", hills: .56, tree: "rib", trees: .63, bits: ["rib", "stone"] },
  信坡: { ground: "#e6d8b4", green: "#bda680", high: "#c0a274", light: "#f3e8c8", shade: "#a89070",
          peak: "hill", peaks: .66, hill: "hill", hills: .50, tree: "lettertree", trees: .56, bits: ["letter", "grass"] },
  灰林: { ground: "#dad8c8", green: "#a2a698", high: "#aaa49a", light: "#ece8dc", shade: "#8e8a84",
          peak: "hill", peaks: .68, hill: "hill", hills: .60, tree: "dead", trees: .47, bits: ["candle", "grave", "stone"] },
  墙丘: { ground: "#e0e0a8", green: "#a4ba68", high: "#b6b478", light: "#f2efc8", shade: "#9aa066",
          peak: "hill", peaks: .60, hill: "hill", hills: .48, tree: "wall", trees: .57, bits: ["wall", "grass"] },
  石楠: { ground: "#e6d6cc", green: "#b490ac", high: "#a890a4", light: "#f2e6e0", shade: "#98809a",
          peak: "hill", peaks: .66, hill: "hill", hills: .52, tree: "heather", trees: .50, bits: ["flag", "heather"] },
  雨林: { ground: "#d2dc9c", green: "#6c9c54", high: "#98a868", light: "#e8eec0", shade: "#84945c",
          peak: "karst", peaks: .62, hill: "hill", hills: .60, tree: ["palmtree", "jungle"], trees: .46, bits: ["grass"] },
  深谷: { ground: "#e2d0bc", green: "#a89cac", high: "#8c8ca8", light: "#ecdccc", shade: "#7c7c9a",
          peak: "mesa", peaks: .50, hill: "hill", hills: .47, tree: "dead", trees: .68, bits: ["stone"] },
  竹海: { ground: "#dee2a6", green: "#84a85c", high: "#a4ac70", light: "#eef0c6", shade: "#8c985e",
          peak: "karst", peaks: .66, hill: "hill", hills: .60, tree: "bamboo", trees: .45, bits: ["grass"] },
  街区: { ground: "#e6dcc4", green: "#c4b49c", high: "#cbb496", light: "#f2ead6", shade: "#aa987e",
          peak: "hill", peaks: .74, hill: "hill", hills: .68, tree: "houselet", trees: .52, bits: ["houselet", "lamp"] },
  碱滩: { ground: "#f2eee0", green: "#dcdccc", high: "#d2ccbc", light: "#fffdf4", shade: "#b8b4a8",
          peak: "mountain", peaks: .62, hill: "hill", hills: .52, tree: "stone", trees: .66, bits: ["stone"] },
  瓶滩: { ground: "#ecdcb4", green: "#cfc08c", high: "#c8aa7c", light: "#f6eaca", shade: "#b89c76",
          peak: "dune", peaks: .70, hill: "dune", hills: .52, tree: ["bottle", "brownbottle"], trees: .58, bits: ["bottle", "brownbottle"] },
  金山: { ground: "#ebe0ba", green: "#b4b890", high: "#cfae62", light: "#fbe9a8", shade: "#b08c50",
          peak: "mountain", peaks: .50, hill: "hill", hills: .46, tree: "fir", trees: .62, bits: ["stone"] },
  雾田: { ground: "#ece2c0", green: "#d8c488", high: "#cdbe96", light: "#f7f0d8", shade: "#b4a682",
          peak: "hill", peaks: .70, hill: "hill", hills: .60, tree: "sheaf", trees: .50, bits: ["field", "sheaf", "field"] },
  菜畦: { ground: "#e4dca4", green: "#a0b45c", high: "#c0a470", light: "#f2eac0", shade: "#a8905e",
          peak: "hill", peaks: .72, hill: "hill", hills: .62, tree: ["pumpkin", "cabbage", "eggplant"], trees: .48, bits: ["cabbage", "field"] },
  猎苑: { ground: "#e8e0b4", green: "#8ca068", high: "#b8ac7c", light: "#f4eecc", shade: "#9c9468",
          peak: "hill", peaks: .70, hill: "hill", hills: .62, tree: "topiary", trees: .49, bits: ["hedge", "grass"] },
  石城: { ground: "#f0ead8", green: "#d8d4c4", high: "#d6c8a8", light: "#fffbee", shade: "#b4aa94",
          peak: "column", peaks: .72, hill: "column", hills: .64, tree: "palace", trees: .52, bits: ["column"] },
  车辙: { ground: "#ecd4a2", green: "#cfa46c", high: "#c89664", light: "#f7e4bc", shade: "#b8885e",
          peak: "mesa", peaks: .70, hill: "hill", hills: .58, tree: "wagon", trees: .62, bits: ["wheel", "grass"] },
  菌洞: { ground: "#dcd4e0", green: "#b0b0cc", high: "#b0a2c0", light: "#e8e0ec", shade: "#8e80a2",
          peak: "mountain", peaks: .60, hill: "crystal", hills: .58, tree: ["mushroom", "glowcap"], trees: .545, bits: ["crystal", "stone"] },
  云峰: { ground: "#ecdcd4", green: "#c4b8c8", high: "#b4a4bc", light: "#fbf0ea", shade: "#a090ac", water: "#dfe3ee", deep: "#c4cce0", ripple: "#8c98b8",
          peak: "mountain", peaks: .54, hill: "cloud", hills: .47, tree: "fir", trees: .62, bits: ["cloud"] },
  酒席: { ground: "#f0e0a0", green: "#d8b458", high: "#d2a860", light: "#f9ecc0", shade: "#bc9858",
          peak: "hill", peaks: .68, hill: "hill", hills: .54, tree: "poplar", trees: .57, bits: ["lantern", "grass"] },
  月林: { ground: "#d4dcc4", green: "#7c9c90", high: "#98aa9c", light: "#e8eee0", shade: "#7c9088",
          peak: "hill", peaks: .66, hill: "hill", hills: .60, tree: "moontree", trees: .46, bits: ["moonwell", "grass"] },
  贝岸: { ground: "#f0e4c4", green: "#bcc090", high: "#c8b48c", light: "#faf2dc", shade: "#ac9c7c",
          peak: "mesa", peaks: .66, hill: "dune", hills: .58, tree: "palm", trees: .60, bits: ["shell", "shell", "grass"] },
  倒木: { ground: "#dedaa0", green: "#94a458", high: "#b49c64", light: "#f0eac0", shade: "#988458",
          peak: "hill", peaks: .70, hill: "log", hills: .63, tree: ["oak", "fir"], trees: .50, bits: ["log", "grass"] },
  汤谷: { ground: "#eadcc2", green: "#c8b49c", high: "#c4a088", light: "#f6ead6", shade: "#a88c78",
          peak: "mountain", peaks: .60, hill: "pool", hills: .54, tree: "fir", trees: .64, bits: ["pool", "stone"] },
  四季: { ground: "#e6e2b8", green: "#b0bc80", high: "#c0b48c", light: "#f4efd0", shade: "#a09c74",
          peak: "mountain", peaks: .70, hill: "hill", hills: .64, tree: ["pinktree", "oak", "redtree", "whitetree"], trees: .46, bits: ["grass"] },
  墨岸: { ground: "#f4f1e6", green: "#dddcd4", high: "#cfcec8", light: "#fffef8", shade: "#a4a4a4", water: "#e4e8e6", deep: "#ccd2d2", ripple: "#5c6468",
          peak: "mountain", peaks: .62, hill: "sketch", hills: .54, tree: "inkblot", trees: .60, bits: ["inkblot", "sketch"] },
  灯坪: { ground: "#e6d8b0", green: "#a8ac7c", high: "#bca486", light: "#f4e8cc", shade: "#a08c74",
          peak: "hill", peaks: .70, hill: "hill", hills: .62, tree: "oak", trees: .55, bits: ["lantern", "grass", "lantern"] },
};
const ink = "#5f452e", paper = "#f2e6c0";
const waters = { water: "#a9c3bb", deep: "#86a9a8", ripple: "#4f7476" };    // but where a land has others

// --- Noise -----------------------------------------------------------------------------------------------------------

const mix = (a, b, t) => a + (b - a) * t;

function chance(x, y, seed) {                       // 0 to 1, another for each whole x and y
  let h = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(seed + 1, 1442695041);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  h = Math.imul(h ^ (h >>> 15), 2246822519);
  return ((h ^ (h >>> 16)) >>> 0) / 2 ** 32;
}

function wave(x, y, seed) {
  const i = Math.floor(x), j = Math.floor(y), ease = t => t * t * (3 - 2 * t), u = ease(x - i), v = ease(y - j);
  return mix(mix(chance(i, j, seed), chance(i + 1, j, seed), u),
             mix(chance(i, j + 1, seed), chance(i + 1, j + 1, seed), u), v);
}

// Heights and hollows `size` wide with smaller ones on them: 0.5 on average, seldom below 0.2 or above 0.8.
const noise = ([x, y], size, seed) =>
  [8, 4, 2, 1].reduce((sum, part, i) => sum + part / 15 * wave(x / size * 2 ** i, y / size * 2 ** i, seed + i), 0);

// --- Points [x, y], boxes [left, top, right, bottom], paths -----------------------------------------------------------

const between = (a, b, t = .5) => [mix(a[0], b[0], t), mix(a[1], b[1], t)];
const distance = (a, b) => Math.hypot(a[0] - b[0], a[1] - b[1]);
function nearest([x, y], points) {                  // how far the nearest is
  let least = 1e8;
  for (let i = 0; i < points.length; i++) {
    const across = points[i][0] - x, down = points[i][1] - y;
    least = Math.min(least, across * across + down * down);
  }
  return Math.sqrt(least);
}
function isInside([x, y], ring) {
  let isOdd = false;
  for (let i = 0, last = ring.length - 1; i < ring.length; last = i++) {
    const a = ring[last], b = ring[i];
    if (a[1] > y !== b[1] > y && x < mix(a[0], b[0], (y - a[1]) / (b[1] - a[1]))) isOdd = !isOdd;
  }
  return isOdd;
}

const box = ([x, y], width, height = width) => [x - width / 2, y - height / 2, x + width / 2, y + height / 2];
const signBox = ({ at: [x, y], sign: [left, top, right, bottom] }) => [x + left, y + top, x + right, y + bottom];
const shared = (a, b) =>                            // the area that two boxes share
  Math.max(0, Math.min(a[2], b[2]) - Math.max(a[0], b[0])) * Math.max(0, Math.min(a[3], b[3]) - Math.max(a[1], b[1]));

const apart = (a, b) => Math.hypot(Math.max(0, a[0] - b[2], b[0] - a[2]), Math.max(0, a[1] - b[3], b[1] - a[3]));

// The same path elsewhere, in whole units and as steps from point to point.
function moved(path, at = [0, 0], scale = 1) {
  let spot = [0, 0], last = [0, 0];                 // as the path has it, and as it is written
  return path.replace(/([a-z])([^a-z]*)/gi, (_, command, numbers) => {
    const kind = command.toUpperCase(), isStep = kind !== command, from = spot;
    if (kind === "Z") return "z";
    const values = numbers.match(/-?[\d.]+/g).map(Number), own = isStep ? [0, 0] : from;
    const points = kind === "H" ? values.map(x => [x, own[1]]) : kind === "V" ? values.map(y => [own[0], y])
      : values.flatMap((x, i) => i % 2 ? [] : [[x, values[i + 1]]]);
    const every = { C: 3, Q: 2 }[kind] || 1;        // points of a piece
    let steps = "";
    points.forEach((point, i) => {
      const start = isStep ? spot : [0, 0], place = point.map((v, axis) => v + start[axis]);
      const written = place.map((v, axis) => Math.round(at[axis] + v * scale));
      steps += kind === "M" && i === 0 ? `M${written.join(" ")}` : `${i % every ? " " : kind === "M" ? "l" : "hvlqc"["HVLQC".indexOf(kind)]}` +
        (kind === "H" ? written[0] - last[0] : kind === "V" ? written[1] - last[1] : `${written[0] - last[0]} ${written[1] - last[1]}`);
      if ((i + 1) % every === 0) [spot, last] = [place, written];
    });
    return steps;
  });
}

const text = point => point.map(Math.round).join();
const straight = points => "M" + points.map(text).join("L");
const curve = points => `M${text(points[0])}L${text(between(points[0], points[1]))}` +          // soft, close by the points
  points.slice(1, -1).map((p, i) => `Q${text(p)} ${text(between(p, points[i + 2]))}`).join("") + `L${text(points.at(-1))}`;
const ring = points => moved(`M${text(between(points.at(-1), points[0]))}` +
  points.map((p, i) => `Q${text(p)} ${text(between(p, points[(i + 1) % points.length]))}`).join("") + "Z");
const faded = (kind, opacity) => opacity === 1 ? "" : ` ${kind}-opacity="${opacity}"`;
const fill = (path, color, opacity = 1, more = "") => `<path d="${path}" fill="${color}"${faded("fill", opacity)} ${more}/>`;
// Lies in a group that has neither fill nor sharp corners.
const line = (path, width, color = ink, opacity = 1) =>
  `<path d="${path}" stroke="${color}" stroke-width="${width}"${faded("stroke", opacity)}/>`;

// --- Glyphs: they stand on (0, 0), fade out at the foot, and hide what lies behind them ------------------------------------

// The left face in the light, the right face in the shade, and no two alike.
function mountain(lit, shaded, random) {
  const swing = size => (random() - .5) * size;
  const rough = (a, b, size) => [.25, .5, .75].map(t => between(a, b, t).map(v => v + swing(size)));
  const top = [swing(40), -150 - swing(30)], left = [-100, 0], right = [100, 0], foot = [14 + swing(30), -6];
  const west = rough(left, top, 16), east = rough(top, right, 16), ridge = rough(top, foot, 30);
  const hatches = [.14, .28, .42, .56, .7].map(t => {
    const [x, y] = between(top, right, t), length = Math.min(24 + 34 * random(), -y - 12);
    return `M${text([x - 9, y + 12])}l${text([-length * .3, length])}`;
  }).join("");
  return fill(straight([left, ...west, top, ...east, right]) + "Z", lit) +
    fill(straight([top, ...east, right, foot, ...[...ridge].reverse()]) + "Z", shaded) +
    line(straight([top, ...ridge]) + hatches, 2.4, ink, .5) +
    line(straight([left, ...west, top]), 3.2) + line(straight([top, ...east, right]), 4.8);
}

const outline = `stroke="${ink}" stroke-width="2.4" stroke-linejoin="round"`;
const fir = color => fill("M0,-62L11,-39H6L17,-21H9L20,-4H-20L-9,-21H-17L-6,-39H-11Z", color, 1, outline) +
  fill("M2,-55L10,-40H4L15,-22H5L17,-6H4Z", ink, .25) + line("M0,-3V3", 4);

const oak = color => line("M0,2V-18", 5) +
  fill("M-17,-13Q-32,-30 -12,-43Q4,-58 18,-42Q32,-26 17,-13Q0,-7 -17,-13Z", color, 1, outline) +
  fill("M10,-47Q34,-28 17,-13Q0,-8 -14,-13Q16,-20 10,-47Z", ink, .2);

const glyphs = {
  mountain: { width: 200, height: 160, draw: mountain },
  mesa: { width: 190, height: 100, draw: (lit, shaded) =>
    fill("M-95,0L-64,-84Q-56,-100 -40,-98L44,-100Q60,-100 64,-84L95,0Z", lit) + fill("M22,0L26,-78Q50,-80 64,-84L95,0Z", shaded) +
    line("M-50,-66l-8,30M-32,-64l-3,44M-10,-62v26M8,-62l2,40M40,-68l8,44M56,-66l14,40", 2.2, ink, .5) +
    line("M-95,0L-64,-84Q-56,-100 -40,-98L44,-100Q60,-100 64,-84L95,0M-64,-84Q0,-70 64,-84", 3.4) },
  hill: { width: 140, height: 44, draw: (lit, shaded) =>
    fill("M-70,0C-50,-4 -40,-42 -6,-42C26,-42 40,-10 70,0Z", lit) +
    fill("M-6,-42C26,-42 40,-10 70,0H16C28,-14 18,-34 -6,-42Z", shaded, .7) +
    line("M14,-30q10,8 14,18M2,-30q8,8 10,16M28,-22q8,7 12,13", 2, ink, .5) + line("M-70,0C-50,-4 -40,-42 -6,-42C26,-42 40,-10 70,0", 3) },
  dune: { width: 130, height: 40, draw: (lit, shaded) =>
    fill("M-65,0Q-10,-8 10,-38Q24,-10 65,0Z", lit) + fill("M10,-38Q24,-10 65,0H12Q-8,-14 10,-38Z", shaded) +
    line("M-65,0Q-10,-8 10,-38Q24,-10 65,0M10,-38Q-8,-16 12,-2", 2.6, ink, .8) },
  fir: { isFlat: true, width: 40, height: 64, draw: () => fir("#93a466") },
  snowfir: { isFlat: true, width: 40, height: 64, draw: () => fir("#9db2ac") +
    fill("M0,-60L7,-44L0,-47L-8,-43ZM-5,-37L4,-35L-2,-28L-15,-22ZM-8,-19L2,-19L-4,-10L-17,-6Z", "#fffef8") },
  oak: { isFlat: true, width: 46, height: 52, draw: () => oak("#abb46c") },
  duskfir: { isFlat: true, width: 40, height: 64, draw: () => fir("#7c8490") },
  pinktree: { isFlat: true, width: 46, height: 52, draw: () => oak("#eab0bc") },
  redtree: { isFlat: true, width: 46, height: 52, draw: () => oak("#dc9048") },
  whitetree: { isFlat: true, width: 46, height: 52, draw: () => oak("#f4f6f4") },
  moontree: { isFlat: true, width: 46, height: 52, draw: () => oak("#9cbcae") },
  poplar: { isFlat: true, width: 26, height: 66, draw: () => line("M0,2V-14", 4) + fill("M0,-66C14,-52 14,-18 0,-8C-14,-18 -14,-52 0,-66Z", "#d8b84c", 1, outline) },
  bamboo: { isFlat: true, width: 36, height: 76, draw: () => line("M-9,0V-66M3,0V-76M13,0V-58", 5, "#5c7c40") +
    fill("M-9,-66L-22,-50L-9,-56ZM3,-76L18,-62L3,-66ZM3,-50L-8,-38L3,-42ZM13,-58L24,-42L13,-46ZM-9,-40L-20,-28L-9,-32Z", "#8cb058", 1, outline) },
  jungle: { isFlat: true, width: 54, height: 50, draw: () => line("M0,2V-16", 6) +
    fill("M-26,-14Q-30,-40 -6,-44Q6,-54 18,-42Q32,-34 26,-14Q12,-20 0,-12Q-12,-20 -26,-14Z", "#7fa856", 1, outline) },
  palmtree: { isFlat: true, width: 50, height: 62, draw: () => line("M0,0Q6,-26 0,-46", 5) +
    fill("M0,-48Q-14,-62 -26,-42Q-14,-50 0,-44ZM0,-48Q14,-64 26,-44Q14,-52 0,-44ZM0,-46Q-18,-44 -18,-26Q-10,-40 0,-42ZM0,-46Q18,-46 19,-28Q10,-40 0,-42Z", "#6f9c4c", 1, outline) },
  karst: { width: 120, height: 150, draw: (lit, shaded) => fill("M-56,0Q-50,-120 -10,-146Q38,-130 52,0Z", lit) + fill("M-4,-144Q38,-130 52,0H8Q24,-80 -4,-144Z", shaded) +
    line("M-56,0Q-50,-120 -10,-146Q38,-130 52,0", 3.6) + line("M-34,-60q6,-30 14,-44M16,-40q4,-34 -4,-64", 2.2, ink, .5) },
  boat: { isFlat: true, width: 70, height: 60, draw: () => line("M2,-14V-58", 4) + fill("M6,-54L28,-20H6Z", "#f6ecd2", 1, outline) +
    fill("M-32,-18H34L22,0H-20Z", "#c09a78", 1, outline) },
  terrace: { width: 150, height: 56, draw: (lit, shaded) => fill("M-75,0C-54,-6 -40,-54 -4,-54C34,-54 44,-10 75,0Z", lit) +
    fill("M-4,-54C34,-54 44,-10 75,0H24C34,-20 22,-44 -4,-54Z", shaded, .6) +
    line("M-52,-8Q0,-20 56,-8M-40,-22Q0,-34 44,-22M-28,-36Q0,-46 30,-36", 3, "#6c8440") + line("M-75,0C-54,-6 -40,-54 -4,-54C34,-54 44,-10 75,0", 3) },
  tea: { isFlat: true, width: 66, height: 22, draw: () => fill("M-30,0Q-32,-18 -20,-18Q-9,-18 -10,0ZM-10,0Q-12,-20 0,-20Q12,-20 10,0ZM10,0Q9,-18 20,-18Q32,-18 30,0Z", "#8cac5c", 1, outline) },
  lamp: { isFlat: true, width: 22, height: 44, draw: () => line("M0,0V-30", 3.4) + fill("M-7,-30L-5,-42H5L7,-30Z", "#ffd878", 1, outline) },
  lantern: { isFlat: true, width: 30, height: 48, draw: () => line("M-8,0V-44H8V-38", 3.2) + fill("M0,-38Q12,-36 12,-27Q12,-18 8,-17Q-4,-18 -4,-27Q-4,-36 0,-38Z", "#d8503c", 1, outline) },
  rib: { isFlat: true, width: 50, height: 62, draw: () => fill("M-18,0Q-34,-44 10,-60Q-12,-36 -8,0ZM4,0Q-6,-34 26,-48Q10,-26 13,0Z", "#fff8e4", 1, outline) },
  letter: { isFlat: true, width: 34, height: 24, draw: () => fill("M-14,0V-20H14V0Z", "#fffaec", 1, outline) + line("M-14,-20L0,-8L14,-20", 2.4) },
  lettertree: { isFlat: true, width: 44, height: 60, draw: () => line("M0,0L1,-28L-3,-56M1,-28L16,-48M0,-20L-15,-40M9,-38L7,-54", 3.2) +
    fill("M-22,-42h12v9h-12ZM10,-54h12v9h-12ZM-8,-62h12v9h-12ZM6,-34h12v9h-12Z", "#fffaec", 1, outline) },
  candle: { isFlat: true, width: 22, height: 40, draw: () => fill("M-5,0V-24H5V0Z", "#fbf2d8", 1, outline) + fill("M0,-40Q7,-31 0,-25Q-7,-31 0,-40Z", "#f0a030", 1) },
  grave: { isFlat: true, width: 30, height: 34, draw: () => fill("M-11,0V-20Q-10,-32 0,-32Q10,-32 11,0Z", "#c4c2bc", 1, outline) + line("M-5,-20H5M-5,-14H5", 2) },
  wall: { isFlat: true, width: 104, height: 22, draw: () =>
    fill("M-52,0V-14H-34V0ZM-34,0V-18H-14V0ZM-14,0V-14H8V0ZM8,0V-18H28V0ZM28,0V-14H50V0Z", "#d2cec2", 1, outline) },
  heather: { isFlat: true, width: 44, height: 24, draw: () => fill("M-20,0Q-22,-16 -10,-16Q-4,-24 4,-18Q18,-20 19,0Z", "#b48cb0", 1, outline) },
  flag: { isFlat: true, width: 36, height: 64, draw: () => line("M-8,0V-62", 3.6) + fill("M-8,-62Q2,-67 8,-61Q14,-56 22,-61V-42Q14,-38 8,-43Q2,-48 -8,-43Z", "#cfc8c6", 1, outline) },
  houselet: { isFlat: true, width: 52, height: 46, draw: () => fill("M-18,0V-22H18V0Z", "#f2e2c0", 1, outline) + fill("M-24,-20L-12,-42H12L24,-20Z", "#c98468", 1, outline) +
    fill("M-4,0V-13H4V0Z", ink) },
  column: { isFlat: true, width: 34, height: 56, draw: () => fill("M-8,-6V-44H8V-6Z", "#fffdf4", 1, outline) + fill("M-13,0V-7H13V0ZM-13,-44V-52H13V-44Z", "#ece6d4", 1, outline) },
  palace: { isFlat: true, width: 78, height: 62, draw: () => fill("M-32,0V-28H32V0Z", "#fffaea", 1, outline) + fill("M-38,-28L0,-54L38,-28Z", "#a8bccc", 1, outline) +
    line("M-20,-4V-24M-7,-4V-24M7,-4V-24M20,-4V-24", 4, "#b8ac90") },
  bottle: { isFlat: true, width: 28, height: 50, draw: () => fill("M-10,0V-24Q-10,-30 -4,-33V-46H4V-33Q10,-30 10,-24V0Z", "#9cbc8c", 1, outline) },
  brownbottle: { isFlat: true, width: 50, height: 26, draw: () => fill("M-22,0L-20,-18H4Q10,-18 12,-12H24V-5H12Q10,0 4,0Z", "#c09058", 1, outline) },
  sheaf: { isFlat: true, width: 36, height: 44, draw: () => fill("M-6,0L-4,-18L-16,-40L0,-34L15,-41L4,-18L7,0Z", "#e4bc50", 1, outline) + line("M-6,-17H6", 4, "#a8702c") },
  pumpkin: { isFlat: true, width: 84, height: 62, draw: () => fill("M-38,-24Q-38,-50 0,-48Q38,-50 38,-24Q36,0 0,0Q-36,0 -38,-24Z", "#e6b070", 1, outline) +
    line("M-14,-46Q-24,-24 -13,-2M14,-46Q24,-24 13,-2M0,-48V-58", 3) },
  cabbage: { isFlat: true, width: 62, height: 46, draw: () => fill("M-28,-14Q-32,-34 -12,-38Q0,-46 12,-38Q32,-34 28,-14Q20,0 0,0Q-20,0 -28,-14Z", "#a8c870", 1, outline) +
    line("M0,-2V-30M-2,-12L-16,-28M2,-12L16,-28", 2.6, "#6c8c44") },
  eggplant: { isFlat: true, width: 50, height: 66, draw: () => fill("M-6,-52Q-26,-30 -22,-14Q-18,0 0,0Q20,0 22,-16Q24,-34 8,-52Z", "#9a84a8", 1, outline) + fill("M-12,-46L0,-64L14,-46L2,-50Z", "#8cac5c", 1, outline) },
  topiary: { isFlat: true, width: 40, height: 66, draw: () => line("M0,0V-12", 5) + fill("M-17,-10L0,-42L17,-10Z", "#7c9c5c", 1, outline) +
    fill("M-10,-50Q-10,-62 0,-62Q10,-62 10,-50Q10,-40 0,-40Q-10,-40 -10,-50Z", "#8cac68", 1, outline) },
  hedge: { isFlat: true, width: 90, height: 24, draw: () => fill("M-42,0V-18Q-28,-24 -14,-18Q0,-12 14,-18Q28,-24 42,-18V0Z", "#7c9c5c", 1, outline) },
  wheel: { isFlat: true, width: 38, height: 38, draw: () => line("M-16,-17Q-16,-33 0,-33Q16,-33 16,-17Q16,-1 0,-1Q-16,-1 -16,-17M-16,-17H16M0,-33V-1", 3.6, "#7a5434") },
  wagon: { isFlat: true, width: 70, height: 50, draw: () => fill("M-28,-16Q-30,-46 0,-46Q30,-46 28,-16Z", "#e4c48c", 1, outline) + fill("M-32,-17H32V-9H-32Z", "#a06c40", 1, outline) +
    line("M-25,-5Q-25,-12 -18,-12Q-11,-12 -11,-5Q-11,2 -18,2Q-25,2 -25,-5M11,-5Q11,-12 18,-12Q25,-12 25,-5Q25,2 18,2Q11,2 11,-5", 3.4) },
  mushroom: { isFlat: true, width: 54, height: 56, draw: () => fill("M-6,0V-28H6V0Z", "#ece4e4", 1, outline) + fill("M-25,-24Q-22,-52 0,-52Q22,-52 25,-24Q0,-32 -25,-24Z", "#b4a0cc", 1, outline) },
  glowcap: { isFlat: true, width: 42, height: 44, draw: () => fill("M-4,0V-22H5V0Z", "#e4f0ec", 1, outline) + fill("M-18,-18Q-16,-40 0,-40Q16,-40 18,-18Q0,-26 -18,-18Z", "#98d0c8", 1, outline) },
  crystal: { isFlat: true, width: 50, height: 60, draw: () => fill("M-8,0L-10,-36L0,-56L9,-34L8,0ZM-22,0L-24,-18L-15,-32L-10,-16V0ZM10,0L12,-20L20,-28L24,-14L20,0Z", "#a8b4dc", 1, outline) },
  cloud: { isFlat: true, width: 110, height: 40, draw: () => fill("M-50,-2Q-58,-20 -36,-22Q-26,-40 -4,-32Q18,-44 30,-24Q54,-24 50,-2Q20,4 0,0Q-24,4 -50,-2Z", "#fffaf6", 1, 'stroke="#9c94b4" stroke-width="2.4"') },
  moonwell: { isFlat: true, width: 50, height: 30, draw: () => fill("M-22,-14L-18,0H18L22,-14Z", "#d4dcd6", 1, outline) + fill("M-22,-14Q-20,-22 0,-22Q20,-22 22,-14Q20,-7 0,-7Q-20,-7 -22,-14Z", "#4c7c94", 1, outline) },
  shell: { isFlat: true, width: 34, height: 28, draw: () => fill("M-4,0L-16,-14Q-14,-26 0,-26Q14,-26 16,-14L4,0Z", "#fff6ea", 1, outline) + line("M0,-2V-24M-2,-2L-10,-20M2,-2L10,-20", 2) },
  log: { isFlat: true, width: 120, height: 40, draw: () => fill("M-56,-6Q-58,-26 -48,-28L46,-36Q56,-34 54,-20Q56,-8 46,-8L-48,0Q-54,0 -56,-6Z", "#b8905c", 1, outline) +
    line("M-36,-20L20,-25M-28,-10L34,-16M46,-36Q38,-22 46,-8", 2.4) },
  pool: { isFlat: true, width: 100, height: 40, draw: () => fill("M-44,-14Q-42,-30 0,-30Q42,-30 44,-14Q42,0 0,0Q-42,0 -44,-14Z", "#f4ead8", 1, outline) +
    fill("M-35,-15Q-33,-25 0,-25Q33,-25 35,-15Q33,-5 0,-5Q-33,-5 -35,-15Z", "#74b8bc", 1) + line("M-10,-28q-7,-7 0,-13q7,-6 0,-13M10,-28q-7,-7 0,-13q7,-6 0,-13", 2.4, "#a89c94") },
  sketch: { isFlat: true, width: 120, height: 50, draw: () => line("M-58,0Q-30,-6 -10,-44Q6,-50 18,-26M28,-14L34,-9M42,-6L50,-3", 2.6, ink, .7) },
  inkblot: { isFlat: true, width: 44, height: 26, draw: () => fill("M-14,-4Q-20,-20 -4,-19Q6,-26 13,-14Q22,-6 8,-2Q-6,4 -14,-4ZM20,-3L24,-6L26,-1Z", "#3c3c40", .85) },
  palm: { isFlat: true, width: 44, height: 56, draw: () =>
    line("M0,0Q5,-24 0,-44M0,-44q-12,-12 -21,0M0,-44q12,-14 22,-2M0,-44q-10,0 -16,13M0,-44q9,0 17,12", 4, "#72743f") },
  dead: { isFlat: true, width: 40, height: 56, draw: () => line("M0,0L1,-28L-3,-56M1,-28L16,-48M0,-20L-15,-40M9,-38L7,-54M-8,-30L-16,-30", 3.2) },
  grass: { isFlat: true, width: 36, height: 18, draw: () => line("M-12,0Q-13,-8 -17,-11M-4,0V-15M4,0Q5,-9 10,-13", 2.6, "#80793a", .8) },
  field: { isFlat: true, width: 120, height: 46, draw: () => fill("M-60,0L-38,-44L56,-46L42,2Z", "#dcbb5c", .5) +
    line("M-60,0L-38,-44L56,-46L42,2ZM-43,0L-22,-44M-26,1L-6,-45M-9,1L10,-45M8,1L26,-45M25,2L42,-46", 2.2, "#94763a", .6) },
  reed: { isFlat: true, width: 56, height: 30, draw: () => line("M-26,0H26M-14,8H14M-9,-3V-22M0,-3V-30M9,-3V-20", 3, "#6f7848") },
  stone: { isFlat: true, width: 30, height: 12, draw: () => line("M-14,0Q-9,-12 0,-10Q10,-9 14,0", 2.4, ink, .5) },
};

// --- Fields: values on a grid, and the rings around all that lies above a level --------------------------------------------

const gap = 20;                                     // units between two points of the grid

class Field {
  constructor(width, height, valueAt) {
    this.columns = Math.ceil(width / gap) + 3;      // one more on every side, so that all rings close outside
    this.rows = Math.ceil(height / gap) + 3;
    this.values = Array.from({ length: this.columns * this.rows }, (_, k) =>
      valueAt([(k % this.columns - 1) * gap, (Math.floor(k / this.columns) - 1) * gap]));
  }

  at([x, y]) {
    const { columns, rows, values } = this;
    const u = Math.min(columns - 1.01, Math.max(0, x / gap + 1)), v = Math.min(rows - 1.01, Math.max(0, y / gap + 1));
    const i = Math.floor(u), j = Math.floor(v), k = j * columns + i;
    return mix(mix(values[k], values[k + 1], u - i), mix(values[k + columns], values[k + columns + 1], u - i), v - j);
  }

  // Notes for each cell where a ring enters and leaves it, and then follows the rings around. Tiny ones don't count.
  rings(level) {
    const { columns, rows, values } = this, next = new Map(), points = new Map(), rings = [];
    const above = (i, j) => i < 1 || j < 1 || i > columns - 2 || j > rows - 2 ? -1 : values[j * columns + i] - level;
    for (let j = 0; j + 1 < rows; j++) for (let i = 0; i + 1 < columns; i++) {
      const high = (above(i, j) > 0) + (above(i + 1, j) > 0) + (above(i + 1, j + 1) > 0) + (above(i, j + 1) > 0);
      if (high === 0 || high === 4) continue;       // no border here, as nearly everywhere
      const corners = [[i, j], [i + 1, j], [i + 1, j + 1], [i, j + 1], [i, j]], isUp = corners.map(c => above(...c) > 0);
      const crossing = side => {
        const [a, b] = corners.slice(side, side + 2).sort((p, q) => p[0] - q[0] || p[1] - q[1]), key = `${a} ${b}`;
        points.set(key, between(a, b, above(...a) / (above(...a) - above(...b))).map(v => (v - 1) * gap));
        return key;
      };
      for (let side = 0; side < 4; side++) if (isUp[side] && !isUp[side + 1]) {
        let end = (side + 1) % 4;
        while (isUp[end] || !isUp[end + 1]) end = (end + 1) % 4;
        next.set(crossing(side), crossing(end));
      }
    }
    for (const start of next.keys()) {
      const found = [];
      for (let key = start, following; (following = next.get(key)); key = following) {
        found.push(points.get(key));
        next.delete(key);
      }
      if (found.length > 12) rings.push(found);
    }
    return rings;
  }

  area(level) { return this.rings(level).map(ring).join(""); }
}

// --- The steps ---------------------------------------------------------------------------------------------------------------

// 1. Roads swing with the noise, most in the middle, and keep away from places that they don't lead to.
function layRoads({ places, links, seed }) {
  return links.map(([from, to]) => {
    const a = places[from].at, b = places[to].at, length = distance(a, b), steps = Math.ceil(length / 30);
    return Array.from({ length: steps + 1 }, (_, i) => {
      const spot = between(a, b, i / steps), free = Math.sin(Math.PI * i / steps), swing = free * Math.min(300, length * .9);
      const point = spot.map((v, axis) => v + swing * (noise(spot, 260, seed + 50 + 10 * axis) - .5));
      for (const { at } of places) if (at !== a && at !== b) {
        const off = distance(spot, at), push = free * 80 * Math.exp(-((off / 130) ** 2)) / (off + 1);
        point.forEach((_, axis) => point[axis] += (spot[axis] - at[axis]) * push);
      }
      return point;
    });
  });
}

// 2. How far it is to the shore: above 0 on land, below 0 in the water. Land lies around places and roads. On the sides of
// the sea it ends soon beyond them, elsewhere it goes on. Lands that no road joins are parted by water.
function findShore({ width, height, seed, places, links, sea }, roads) {
  let lands = places.map((_, i) => i);
  for (const [a, b] of links) {
    const joined = [lands[a], lands[b]];
    lands = lands.map(land => joined.includes(land) ? joined[0] : land);
  }
  const dots = [...new Set(lands)].map(land =>
    [...places.filter((_, i) => lands[i] === land).map(p => p.at), ...roads.filter((_, i) => lands[links[i][0]] === land).flat()]);
  const towardsSea = ([x, y]) => Math.max(0, ...[...sea].map(side =>
    1 - { N: y / height, S: 1 - y / height, W: x / width, E: 1 - x / width, "*": 0 }[side] / .42));
  const land = new Field(width, height, point => {
    const [near, next = 1e4] = dots.map(group => nearest(point, group)).sort((a, b) => a - b);
    const rough = 3 * (noise(point, 420, seed) - .5) + 2.4 * (noise(point, 140, seed + 5) - .5);
    return 1.15 + rough - towardsSea(point) * near / 120 + Math.max(0, 1.8 - near / 50) - 3 * Math.max(0, 1 - (next - near) / 80);
  });
  const coasts = land.rings(0), coast = coasts.flat().filter(([x, y]) => x > 0 && y > 0 && x < width && y < height);
  const isLand = point => coasts.filter(one => isInside(point, one)).length % 2 === 1;        // a lake is a ring in a ring
  return new Field(width, height, point => nearest(point, coast) * (isLand(point) ? 1 : -1));
}

// 3. Every name goes where it covers least (signs, other names, roads, the coast, the rim) and where nobody can take it for
// another place's. A few rounds, as each of them gives way to the others.
function placeNames({ width, height, places }, dots, coast) {
  const sides = [[0, 1], [1, 0], [-1, 0], [0, -1], [.5, 1], [-.5, 1], [1, .5], [-1, .5], [1, -.5], [-1, -.5], [.5, -1], [-.5, -1]];
  const choices = places.map(place => {
    const [left, top, right, bottom] = signBox(place), [w, h] = place.name;
    return sides.map(([i, j]) =>
      box([(left + right + i * (right - left + w + 44)) / 2, (top + bottom + j * (bottom - top + h)) / 2], w, h));
  });
  const signs = places.map(signBox), names = choices.map(some => some[0]), page = [40, 40, width - 40, height - 40];
  const covered = (name, boxes) => boxes.reduce((sum, other) => sum + shared(name, other), 0);
  const roadBoxes = dots.map(dot => box(dot, 16)), coastBoxes = coast.map(dot => box(dot, 16));
  for (let round = 0; round < 4; round++) choices.forEach((some, i) => {
    const areOthers = (_, other) => other !== i;
    const otherSigns = signs.filter(areOthers), others = [...names.filter(areOthers), ...otherSigns];
    const costs = some.map((name, order) => {
      const doubt = Math.max(0, apart(name, signs[i]) + 40 - Math.min(...otherSigns.map(sign => apart(name, sign))));
      return 150 * order + 400 * doubt + 40 * covered(name, others) + 6 * covered(name, roadBoxes) +
        2 * covered(name, coastBoxes) + 20 * (shared(name, name) - shared(name, page));
    });
    names[i] = some[costs.indexOf(Math.min(...costs))];
  });
  return names;
}

// 4. From the heights, water takes the cheapest way to the sea or out of the picture; words and roads are dear. Rivers that
// meet go on as one.
function findRivers({ width, height, seed, sea }, shore, dots, words) {
  const cell = 40, columns = Math.ceil(width / cell) + 1, rows = Math.ceil(height / cell) + 1;
  const spots = Array.from({ length: columns * rows }, (_, k) => [k % columns * cell, Math.floor(k / columns) * cell]);
  const isWord = spots.map(spot => words.some(word => shared(word, box(spot, 60))));
  const toll = spots.map((spot, k) =>
    1 + 24 * Math.abs(noise(spot, 330, seed + 70) - .5) + (isWord[k] ? 16 : 0) + (nearest(spot, dots) < 50 ? 3 : 0));
  const isOut = ([x, y]) => shore.at([x, y]) < 0 || !sea && (x <= 0 || y <= 0 || x >= width || y >= height);
  const cost = spots.map(spot => isOut(spot) ? 0 : Infinity), next = [];
  const steps = [-1, 0, 1].flatMap(j => [-1, 0, 1].map(i => ({ step: j * columns + i, length: Math.hypot(i, j) })));
  for (let isChanged = true; isChanged;) {
    isChanged = false;
    for (let k = 0; k < spots.length; k++) for (const { step, length } of steps) {
      const other = k + step, sum = cost[other] + toll[k] * length;
      if (sum < cost[k] - 1e-6 && Math.abs(spots[other][0] - spots[k][0]) <= cell) {
        cost[k] = sum;
        next[k] = other;
        isChanged = true;
      }
    }
  }
  const rivers = [], wet = [];
  for (let i = 0; i < 3; i++) {
    const worth = spots.map((spot, k) => isWord[k] || cost[k] < 30 || cost[k] === Infinity || nearest(spot, dots) < 90 ||
      nearest(spot, wet) < 380 ? 0 : cost[k] * noise(spot, 520, seed + 20) ** 2);
    const source = worth.indexOf(Math.max(...worth)), river = [];
    if (worth[source] === 0) break;
    for (let k = source; k !== undefined; k = next[k]) {
      river.push(spots[k].map((v, axis) => v + 26 * (chance(k, axis, seed) - .5)));
      if (wet.includes(spots[k])) break;
      wet.push(spots[k]);
    }
    if (river.length > 6) rivers.push(river);
  }
  return rivers;
}

function riverbed(points, width) {                  // widens on its way
  const bank = side => points.map((point, i) => {
    const a = points[Math.max(0, i - 1)], b = points[Math.min(points.length - 1, i + 1)];
    const half = side * width / 2 * Math.min(1, .1 + i / 24) / (distance(a, b) || 1);
    return [point[0] + (b[1] - a[1]) * half, point[1] + (a[0] - b[0]) * half];
  });
  return ring([...bank(1), ...bank(-1).reverse()]);
}

// 5. A compass rose where the map is emptiest, best at sea, if there is room.
function findRose({ width, height }, shore, words, dots) {
  let best = { size: 90 };
  for (let y = 380; y < height - 180; y += 40) for (let x = 180; x < width - 180; x += 40) {
    const size = Math.min(130, nearest([x, y], dots) - 30) + (shore.at([x, y]) < 0 ? 1 : 0);
    if (size > best.size && !words.some(word => shared(word, box([x, y], 2 * size + 60)))) best = { at: [x, y], size };
  }
  return best;
}

function compassRose({ at, size }) {
  const ray = (angle, length) => `<g transform="rotate(${angle})">` + fill(`M0,0L-13,-16L0,${-length}Z`, "#f8eecb") +
    fill(`M0,0L13,-16L0,${-length}Z`, ink) + line(`M0,${-length}L-13,-16L0,0L13,-16Z`, 2.4) + "</g>";
  const circle = radius => line(`M${-radius},0a${radius},${radius} 0 1,0 ${2 * radius},0a${radius},${radius} 0 1,0 ${-2 * radius},0`, 2.4);
  return `<g transform="translate(${text(at)})scale(${(size / 104).toFixed(2)})" opacity=".8">` + circle(62) + circle(54) +
    [45, 135, 225, 315].map(angle => ray(angle, 60)).join("") + ray(90, 88) + ray(180, 88) + ray(270, 88) + ray(0, 104) + "</g>";
}

// Landmarks stand as near as can be to where they are wanted, as large as there is room for, and in no other place's land.
// Only their tops and sides may reach over the sea.
function standMark({ width, height, places, grain }, { near, size, top }, shore, taken) {
  const others = places.map(place => place.at).filter(at => grain < 1 && at !== near);
  for (const scale of [1, .86, .74, .62, .52, .44]) {
    const [w, h] = size.map(v => v * scale);
    const isOnLand = (x, y) =>
      [-.4, -.2, 0, .2, .4].every(i => [0, .25, .5, .7].every(j => shore.at([x + i * w, y - j * h]) >= 4));
    let best = null, least = Infinity;
    for (let y = h + top; y < height - 40; y += 10) for (let x = w / 2 + 30; x < width - w / 2 - 30; x += 10) {
      const spot = [x, y - h / 2], far = distance(spot, near);
      if (far >= least || !isOnLand(x, y) || nearest(spot, others) < far ||
        taken.some(other => shared(other, [x - w / 2 - 14, y - h - 8, x + w / 2 + 14, y + 10]))) continue;
      [best, least] = [[x, y, scale], far];
    }
    if (best) return best;
  }
  return null;
}

// 6. Peaks first, then hills, bits and trees, each where nothing is in the way, and smaller where there is less room. What
// stands further north is drawn first.
function raiseRelief({ width, height, seed, grain }, landAt, high, green, shore, taken) {
  const relief = [];
  const layers = [                                  // how densely they are tried; how close they stand, beside and behind
    { of: "peak", step: 62, beside: .42, behind: .36 }, { of: "hill", step: 70, beside: .6, behind: .7 },
    { of: "bit", step: 70, beside: .8, behind: .6 }, { of: "tree", step: 36, beside: .45, behind: .24 }];
  for (const { of, step, beside, behind } of layers) {
    const standing = [];
    for (let j = 0; j * step * .8 * grain < height + 80; j++) for (let i = 0; i * step * grain < width + 80; i++) {
      const x = (i + j % 2 / 2 + .7 * chance(i, j, seed + 80)) * step * grain, y = (j + .6 * chance(i, j, seed + 81)) * step * .8 * grain;
      const land = landAt([x, y]), height = high([x, y]), growth = green([x, y]), luck = chance(i, j, seed + 82);
      const stands = { peak: height > land.peaks, hill: height > land.hills,
                       tree: growth > land.trees, bit: luck < .2 && growth < land.trees };
      if (!stands[of]) continue;
      const some = of === "bit" ? land.bits : [land[of]].flat();                  // each kind of tree has woods of its own
      const turn = of === "bit" ? luck / .2 : Math.min(.99, Math.max(0, (noise([x, y], 620 * grain, seed + 60) - .34) / .32));
      const glyph = glyphs[some[Math.floor(turn * some.length)]];
      const size = grain * (.85 + .3 * chance(i, j, seed + 83)) * (of === "peak" ? 1 + 2 * (height - land.peaks) : 1);
      const scale = [1, .8, .62, .48].map(share => share * size).find(scale => {
        const w = glyph.width * scale, h = glyph.height * scale, room = [x - w / 2, y - h, x + w / 2, y + 4];
        return shore.at([x, y]) > w / 2 && !taken.some(other => shared(other, room)) &&
          !standing.some(other => Math.abs(other.x - x) < (other.w + w) / 2 * beside && Math.abs(other.y - y) < h * behind);
      });
      if (scale) standing.push({ x, y, scale, glyph, land, w: glyph.width * scale, h: glyph.height * scale, key: i * 997 + j });
    }
    if (of !== "tree") taken = taken.concat(standing.map(({ x, y, w, h }) => [x - w * .42, y - h * .6, x + w * .42, y + 6]));
    relief.push(...standing);
  }
  return drawInOrder(relief.sort((a, b) => a.y - b.y), seed);
}

// Trees and grass stand there by the thousand. Those of one kind that hide nothing between them are drawn as one, which
// makes the pictures a third as long.
function drawInOrder(relief, seed) {
  const layers = [];
  for (const { x, y, scale, glyph, land, w, h, key } of relief) {
    let count = 0;
    const random = () => chance(key, count++, seed + 90);
    const room = [x - w / 2 - 3, y - h - 3, x + w / 2 + 3, y + 6], drawing = glyph.draw(land.lit, land.shaded, random);
    let free = layers.length;
    while (free > 0 && !layers[free - 1].rooms.some(other => shared(other, room))) free--;
    const layer = glyph.isFlat && layers.slice(free).find(layer => layer.glyph === glyph);
    if (layer) layer.rooms.push(room);
    else layers.push({ glyph, rooms: [room], parts: [] });
    const { parts } = layer || layers.at(-1);
    if (!glyph.isFlat) parts.push(`<g transform="translate(${text([x, y])})scale(${scale.toFixed(2)})">${drawing}</g>`);
    else [...drawing.matchAll(/<path d="([^"]*)"(.*?)\/>/g)].forEach(([, path, look], i) =>
      (parts[i] ??= { look, path: "" }).path += moved(path, [x, y], scale));
  }
  return layers.flatMap(({ parts }) => parts.map(part => part.look ? `<path d="${part.path}"${part.look}/>` : part)).join("\n");
}

// 7. All of it, from the ground up. Tints lie in three steps, like thin colour that has dried.
function drawMap(map) {
  const { width, height, seed, grain, places } = map;
  const roads = layRoads(map), dots = roads.flat(), shore = findShore(map, roads), coast = shore.rings(0).flat();
  const names = placeNames(map, dots, coast), words = [...places.map(signBox), ...names];
  const rivers = findRivers(map, shore, dots, words), rose = findRose(map, shore, words, [...dots, ...coast, ...rivers.flat()]);
  const taken = [...words, ...dots.map(dot => box(dot, 34 * grain)), ...rivers.flat().map(dot => box(dot, 44 * grain))];
  if (rose.at) taken.push(box(rose.at, 2 * rose.size));
  const marks = map.marks.map(mark => {
    const spot = standMark(map, mark, shore, taken);
    if (spot) taken.push([spot[0] - mark.size[0] * spot[2] / 2, spot[1] - mark.size[1] * spot[2], spot[0] + mark.size[0] * spot[2] / 2, spot[1] + 10]);
    return spot;
  });

  // Each spot has the land of the nearest place; the borders between lands swing with the noise.
  const lands = [...new Set(places.map(p => p.kind))].map((kind, i) => ({ ...kinds[kind], lit: `url(#lit${i})`, shaded: `url(#shaded${i})`,
    own: places.filter(p => p.kind === kind).map(p => p.at), others: places.filter(p => p.kind !== kind).map(p => p.at) }));
  const swung = point => point.map((v, axis) => v + 160 * (noise(point, 150, seed + 40 + axis) - .5));
  const landAt = point => {
    const spot = swung(point);
    return lands.reduce((a, b) => nearest(spot, a.own) < nearest(spot, b.own) ? a : b);
  };
  const high = point => noise(point, 520 * grain ** 2, seed + 20), green = point => noise(point, 300 * grain, seed + 30);

  const tint = (color, opacity, levels, valueAt) => {
    const field = new Field(width, height, valueAt);
    return levels.map(level => fill(field.area(level), color, opacity));
  };
  const tints = lands.map(land => {
    const own = new Field(width, height, point =>
      Math.min(shore.at(point), nearest(swung(point), land.others) - nearest(swung(point), land.own)) / 60);
    return [tint(land.ground, .5, [-.4, 0, .4], point => own.at(point)),
            tint(land.green, .24, [0, .03, .07], point => Math.min(own.at(point), green(point) - land.trees + .04)),
            tint(land.high, .26, [0, .04, .09], point => Math.min(own.at(point), high(point) - land.hills + .03))];
  });
  const page = `M-40,-40H${width + 40}V${height + 40}H-40Z`;
  const sea = (level, color, opacity) => fill(page + shore.area(level), color, opacity, 'fill-rule="evenodd"');
  const { water, deep, ripple } = { ...waters, ...kinds[places[0].kind] };
  const fade = (id, color) => `<linearGradient id="${id}" x1="0%" y1="0%" x2="0%" y2="100%"><stop offset=".55" stop-color="${color}"/>` +
    `<stop offset="1" stop-color="${color}" stop-opacity="0"/></linearGradient>`;

  const picture = [
    "<defs>", lands.map((land, i) => fade(`lit${i}`, land.light) + fade(`shaded${i}`, land.shade)), "</defs>",
    fill(page, paper), tints, sea(24, ink, .06), sea(10, ink, .08),
    rivers.map(river => line(riverbed(river, 20 * grain), 5, ripple, .9)),
    sea(0, water, 1), sea(-70, deep, .4), sea(-130, deep, .4),
    [-16, -34, -56].map((level, i) => line(shore.area(level), 2.6, ripple, [.7, .5, .3][i])), line(shore.area(0), 4.6, "#6b5138"),
    rivers.map(river => fill(riverbed(river, 20 * grain), water)),
    roads.map(road => line(curve(road), 6 + 8 * grain, "#6d4a2a", .6)), roads.map(road => line(curve(road), 3 + 5 * grain, "#f6e9c2")),
    rose.at ? compassRose(rose) : "", raiseRelief(map, landAt, high, green, shore, taken),
  ].flat(3).join("\n");
  return { picture, marks, roads, names };
}

module.exports = { between, drawMap, curve, fill, line };
