// What lies on a map and can change: towns and the company's standard, which stand on (0, 0), the ring around the chosen
// place, and the strokes that light a road.
const { sign } = require("../signs.js");
const { fill, line } = require("./map.js");

const ink = "#4a3120", wall = "#fbf1d2", wallInShade = "#d8bf8e", red = "#c0281c", light = "#fff6d2", gold = "#f2c766";
const sides = { 联盟: "#2f5fa8", 部落: "#b3261c" };
const at = (x, y, ...drawings) => `<g transform="translate(${x},${y})">${drawings.join("")}</g>`;

const pennant = color => color ? line("M0,0V-44", 4, ink) + fill("M0,-44l40,10l-40,13Z", color) + line("M0,-44l40,10l-40,13Z", 2.5, ink) : "";

// A roof over walls that are 60 wide and 24 high, and its two colours. What is written last lies on it.
const roofs = {
  human: ["M12,-47H48L62,-22H-2Z", "#b4573a", "#a84b33"],
  boat: ["M-4,-20Q0,-48 20,-48H42Q62,-46 66,-20Z", "#4a8a9a", "#c0584a"],
  tea: ["M-8,-34Q8,-32 16,-48H44Q52,-32 68,-34Q58,-20 50,-21H10Q2,-20 -8,-34Z", "#5c7c50", "#9a4638"],
  dwarf: ["M-2,-22V-36H8V-48H52V-36H62V-22Z", "#6c7884", "#8c6050"],
  snow: ["M-2,-22V-36H8V-48H52V-36H62V-22Z", "#6c7884", "#8c6050", "M8,-48H52V-38Q44,-32 36,-38T20,-38T8,-38Z"],
  copper: ["M-2,-22V-36H8V-48H52V-36H62V-22Z", "#5a9a88", "#d0a040"],
  elf: ["M-10,-30Q20,-28 30,-68Q40,-28 70,-30Q52,-16 30,-18Q8,-16 -10,-30Z", "#4a8a94", "#8a6aa8"],
  orc: ["M-4,-18L6,-34L12,-52Q30,-38 48,-52L54,-34L64,-18Z", "#a0603c", "#b0523a", "M12,-46Q-4,-50 -2,-66Q4,-56 16,-54ZM48,-46Q64,-50 62,-66Q56,-56 44,-54Z"],
  troll: ["M-6,-18Q0,-52 30,-56Q60,-52 66,-18L54,-24L42,-18L30,-24L18,-18L6,-24Z", "#b89450", "#8a9a50", "M23,-46H37L34,-32L30,-27L26,-32Z"],
  undead: ["M-2,-20Q14,-32 24,-66L35,-68Q44,-36 62,-20Z", "#6c6480", "#84586c"],
  tauren: ["M-4,-20L10,-50Q30,-40 50,-50L64,-20Z", "#d0905c", "#6a94a0", "M2,-27L12,-34L21,-27L30,-34L39,-27L48,-34L58,-27L60,-23H0Z"],
  goblin: ["M-2,-20L4,-36L60,-56L62,-20Z", "#5a8aa8", "#c85a44", "M12,-26V-38L24,-42V-26Z"],
  desert: ["M-2,-22V-32H8Q10,-54 30,-62Q50,-54 52,-32H62V-22Z", "#4f98a4", "#d0804c"],
};
const roof = (people, turn) => {
  const [way, ...colours] = roofs[people], more = colours[2];
  return fill(way, colours[turn]) + line(way, 3.4, ink) + (more ? fill(more, light) + line(more, 2, ink) : "");
};

const house = (people, turn) => fill("M2,0V-24H58V0Z", wall) + fill("M34,0V-24H58V0Z", wallInShade) + line("M2,0V-24H58V0Z", 3.4, ink) +
  fill("M12,0v-13h9v13Z", ink) + roof(people, turn);

const spire = (people, flag) => fill("M-17,0V-62H17V0Z", wall) + fill("M3,0V-62H17V0Z", wallInShade) + line("M-17,0V-62H17V0", 3.6, ink) +
  `<g transform="translate(-22,-45)scale(.73)">${roof(people, 1)}</g>` + fill("M-4,-42v16h8v-16Z", ink) + at(0, -84, pennant(flag));

function keep(width, height, flag) {
  const half = width / 2, merlon = (width + 8) / 7, battlement = `M${-half - 4},${-height}v${-2 * merlon}` +
    `h${merlon}v${merlon}h${merlon}v${-merlon}`.repeat(3) + `h${merlon}v${2 * merlon}Z`;
  return fill(`M${-half},0V${-height}H${half}V0Z`, wall) + fill(`M${width * .1},0V${-height}H${half}V0Z`, wallInShade) +
    line(`M${-half},0V${-height}H${half}V0Z`, 3.6, ink) + fill(battlement, wall) + line(battlement, 3.6, ink) +
    fill(`M${-width * .26},${-height * .7}v18h9v-18ZM${width * .06},${-height * .7}v18h9v-18Z`, ink) + at(0, -height - 2 * merlon, pennant(flag));
}

// 200 wide and 174 high with its pennant; 270 and 220.
const town = (people, side) => at(-84, -34, house(people, 1)) + at(6, -32, spire(people, sides[side])) + at(28, -36, house(people, 0)) +
  at(-62, -6, house(people, 0)) + at(14, -4, house(people, 1));

// What a capital's wall is of
const walls = { human: wall, snow: "#b4b0b0", elf: "#e4f0ec", orc: "#b07850", undead: "#a8a4b0", tauren: "#c8945c" };
const merlons = "M-98,0V-48" + "h15v12h15v-12".repeat(6) + "h16V0Z", stakes = "M-98,0V-44" + "l8,-12l8,12".repeat(12) + "V0Z";
const capital = (people, side) => {
  const rampart = ["orc", "tauren"].includes(people) ? stakes : merlons, tower = x => at(x, 2, spire(people));
  const middle = people === "human" ? keep(84, 110, sides[side]) : `<g transform="scale(1.62)">${spire(people, sides[side])}</g>`;
  return at(4, -38, middle) + at(-88, -40, house(people, 1)) + at(46, -40, house(people, 0)) +
    at(-46, -34, house(people, 0)) + fill(rampart, walls[people]) + line(rampart, 3.6, ink) + fill("M-18,0v-20q18,-20 36,0v20Z", ink) +
    tower(-108) + tower(108);
};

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
