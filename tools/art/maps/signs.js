// What lies on a map and can change: towns and the company's standard, which stand on (0, 0), the ring around the chosen
// place, and the strokes that light a road.
const { sign } = require("../signs.js");
const { fill, line } = require("./map.js");

const ink = "#4a3120", wall = "#fbf1d2", wallInShade = "#d8bf8e", red = "#c0281c", light = "#fff6d2", gold = "#f2c766";
const sides = { 联盟: "#2f5fa8", 部落: "#b3261c" };
const at = (x, y, ...drawings) => `<g transform="translate(${x},${y})">${drawings.join("")}</g>`;

const pennant = color => color ? line("M0,0V-44", 4, ink) + fill("M0,-44l40,10l-40,13Z", color) + line("M0,-44l40,10l-40,13Z", 2.5, ink) : "";

const house = roof => fill("M0,0V-24L12,-46L25,-24V0Z", wall) + fill("M25,0V-24H60V0Z", wallInShade) + fill("M12,-47H48L62,-22H25Z", roof) +
  line("M0,0V-24L12,-47H48L62,-22H25V0M0,0H60V-22M12,-47L25,-22", 3.4, ink) + fill("M9,0v-11h7v11Z", ink);

const spire = (roof, flag) => fill("M-17,0V-62H17V0Z", wall) + fill("M3,0V-62H17V0Z", wallInShade) + line("M-17,0V-62H17V0", 3.6, ink) +
  fill("M-22,-62L0,-98L22,-62Z", roof) + line("M-22,-62L0,-98L22,-62Z", 3.6, ink) + fill("M-4,-42v16h8v-16Z", ink) + at(0, -97, pennant(flag));

function keep(width, height, flag) {
  const half = width / 2, merlon = (width + 8) / 7, battlement = `M${-half - 4},${-height}v${-2 * merlon}` +
    `h${merlon}v${merlon}h${merlon}v${-merlon}`.repeat(3) + `h${merlon}v${2 * merlon}Z`;
  return fill(`M${-half},0V${-height}H${half}V0Z`, wall) + fill(`M${width * .1},0V${-height}H${half}V0Z`, wallInShade) +
    line(`M${-half},0V${-height}H${half}V0Z`, 3.6, ink) + fill(battlement, wall) + line(battlement, 3.6, ink) +
    fill(`M${-width * .26},${-height * .7}v18h9v-18ZM${width * .06},${-height * .7}v18h9v-18Z`, ink) + at(0, -height - 2 * merlon, pennant(flag));
}

// 200 wide and 174 high with its pennant; 270 and 220.
const town = side => at(-84, -34, house("#a84b33")) + at(6, -32, spire("#b4573a", sides[side])) + at(28, -36, house("#bd6a45")) +
  at(-62, -6, house("#b4573a")) + at(14, -4, house("#a84b33"));
const rampart = "M-98,0V-48" + "h15v12h15v-12".repeat(6) + "h16V0Z";
const capital = side => at(4, -38, keep(84, 110, sides[side])) + at(-88, -40, house("#a84b33")) + at(46, -40, house("#bd6a45")) +
  at(-46, -34, house("#b4573a")) + fill(rampart, wall) + line(rampart, 3.6, ink) + fill("M-18,0v-20q18,-20 36,0v20Z", ink) +
  at(-106, 2, keep(40, 62)) + at(106, 2, keep(40, 62));

// As of red ink, 240 wide and 260 high
const loop = "M170,24C60,-3 5,92 20,142C40,232 170,242 215,157C235,82 180,20 110,16";
const ring = line(loop, 26, light, 0.8) + line(loop, 12, red);

// A stroke of the way, on light; the next one begins where its halo ends.
const stroke = line("M-6,16H58", 32, light, 0.8) + line("M13,16H39", 14, red);

const cloth = "M2,-196H112V-84L57,-108L2,-84Z";
const standard = fill("M-26,2a34,10 0 1,0 68,0a34,10 0 1,0 -68,0", "#2c1a0c", 0.35) +
  line("M0,0V-206", 13, ink) + line("M0,-2V-204", 6, "#c89a4a") + fill(cloth, red) + line(cloth, 5, ink) +
  line("M12,-186H102V-100L57,-119L12,-100Z", 4, gold) + sign("wolf-howl", 26, -180, 62, gold) +
  line("M0,-210V-209", 24, ink) + line("M0,-210V-209", 17, gold);

// A board that points to the left, 380 × 110
const board = "M8,55L50,12H370V98H50Z";
const way = fill(board, wall) + line(board, 6, ink) + line("M60,28H354M60,82H354", 2.5, wallInShade);

module.exports = { town, capital, ring, standard, stroke, way };
