// The maps of the regions and of the world, drawn from the tables of content/, and what stands on them.
const fs = require("fs");
const { sign } = require("../signs.js");
const { disc, mix, oval, picture, placed, svgText } = require("../svg.js");
const landmarks = require("../places/landmarks.js").printed;
const { readTable } = require("../tables.js");
const { between, curve, drawMap, line } = require("./map.js");
const { town, capital, ring, standard, stroke, way } = require("./signs.js");
const { rows: lands, names: columns } = require("../places/maps.js");

const WIDTH = 1944, HEIGHT = 2480;

// What stands around the coin of a place, and how high its name is written.
const grades = {
  2: { sign: [-135, -210, 135, 31], size: 76 },
  1: { sign: [-100, -174, 100, 31], size: 64 },
  0: { sign: [-49, -129, 49, 31], size: 54 },
};
const LEVELS = 44; // the line below the name; lands, which lie near each other, keep a gap below it

// What is there, in the list of a map's regions.
const marks = [["副本", "dungeon-gate"], ["飞行点", "feathered-wing"], ["路口", "direction-signs"], ["稀有", "spiked-dragon-head"], ["移动", "fast-forward-button"]];

// A land's landmark as its map shows it: printed with the rest, and this much smaller than in the land itself
const landmarkOf = land => landmarks.find(({ name }) => name === `landmark/${land}`);
const sizeOf = (land, scale) => [landmarkOf(land).width * scale, (landmarkOf(land).height - 30) * scale];
function printed(land, scale, [x, y, share]) {
  const { width, height, parts } = landmarkOf(land), size = scale * share;
  return [oval(x, y, width * size * 0.46, 16 * size, { fill: "#4a3120", alpha: 0.2 }),
          placed(x - width / 2 * size, y - (height - 30) * size, flat(parts).replace(/#[0-9a-f]{6}/g, color => mix(color, "#e0c898", 0.14)), size)];
}
const flat = parts => parts.replace(/ data-relief="[^"]*"/g, "");
const IN_LAND = 0.56, IN_WORLD = 0.2;
const HEADER = 240;  // the title and the buttons at the top lie over the map

function place({ name, x, y }, kind, { sign, size, levels = LEVELS }) {
  return { at: [Number(x), Number(y)], kind, sign, name: [[...name].length * size, size + levels] };
}

// name: of the picture; rows: its places; roads: [line, place, place]
function map(name, rows, roads, look) {
  const indexOf = place => rows.findIndex(row => row.name === place);
  const links = roads.map(([, a, b]) => [indexOf(a), indexOf(b)]);
  return { name, lines: roads.map(([line]) => line), names: rows.map(row => row.name), table: { width: WIDTH, height: HEIGHT, links, ...look } };
}

function regionMaps() {
  const regions = readTable("regions"), roads = readTable("roads");
  return readTable("maps").map(({ name, order, land, sea }) => {
    const rows = regions.filter(region => region.map === name);
    const links = roads.filter(road => road.map === name).map(({ line, a, b }) => [line, a, b]);
    const places = rows.map(row => place(row, land, grades[Math.max(0, row.city)]));
    const marks = [{ near: [WIDTH / 2, HEIGHT / 2], size: sizeOf(name, IN_LAND), top: HEADER }];
    return map(name, rows, links, { seed: Number(order), sea: sea === "-" ? "" : sea, grain: 1, places, marks });
  });
}

function worldMap() {
  const rows = readTable("maps"), regions = readTable("regions");
  const mapOf = region => regions.find(({ name }) => name === region).map;
  const links = readTable("crossings").map(({ line, a, b }) => [line, mapOf(a), mapOf(b)]);
  const coin = { sign: [-38, -38, 38, 38], size: 50, levels: 56 };
  const places = rows.map(row => place(row, row.land, coin));
  const marks = rows.map(({ name }, i) => ({ near: places[i].at, size: sizeOf(name, IN_WORLD), top: HEADER / 2 }));
  return map("世界", rows, links, { seed: 10, sea: "*", grain: 0.6, places, marks });
}

// How the ships sail on the map of the world. West of the plains they leave its edge.
const south = [[1890, 1650], [1940, 1920], [1890, 2200], [1650, 2370], [1240, 2400], [790, 2400], [510, 2330]];
const lanes = [
  [[230, 430], [310, 490], [300, 570], [200, 640], [170, 790], [220, 920], [300, 1090]],
  [[300, 1090], [170, 1010], [30, 1150], [-40, 1440], [-40, 1770], [40, 2060], [140, 2250], ...[...south].reverse(), [1700, 1590]],
  [[1700, 1590], ...south, [360, 2150], [340, 1920], [390, 1770]],
  [[370, 1430], [320, 1600], [270, 1770], [310, 1990], [450, 2230], [650, 2360], [860, 2300], [950, 2110], [1110, 2010]],
].map(points => rounded(rounded(rounded(points))));

// The same line with its corners cut.
function rounded(points) {
  const sides = points.slice(1).flatMap((point, i) => [between(points[i], point, .25), between(points[i], point, .75)]);
  return [points[0], ...sides, points.at(-1)];
}

// Lines need neither fill nor sharp corners.
const drawing = (name, width, height, parts) =>
  picture(name, width, height, ['<g fill="none" stroke-linecap="round" stroke-linejoin="round">', parts, "</g>"]);
const standing = (name, width, height, parts) =>
  drawing(name, width, height, [`<g transform="translate(${width / 2},${height - 10})">`, parts, "</g>"]);

exports.draw = ({ add, addTable, keep }) => {
  const places = [], lines = [];
  const script = fs.readFileSync(require.resolve("./map.js"), "utf8");
  for (const each of [...regionMaps(), worldMap()]) {
    const drawn = keep([each.table, script], () => drawMap(each.table));
    const isWorld = each.name === "世界";
    const marks = drawn.marks.map((spot, i) => spot && printed(isWorld ? each.names[i] : each.name, isWorld ? IN_WORLD : IN_LAND, spot));
    const ships = !isWorld ? [] :
      ['<g stroke-dasharray="1 20">', lanes.map(lane => line(curve(lane), 7, "#fbf1d2")), "</g>"].flat();
    add(`maps/${each.name}`, svgText(drawing(each.name, WIDTH, HEIGHT, [drawn.picture, ...marks.filter(Boolean), ...ships])));
    drawn.names.forEach(([left, top, right], i) =>
      places.push([each.names[i], Math.round((left + right) / 2), Math.round(top)]));
    drawn.roads.forEach((road, i) =>
      lines.push([each.name, each.lines[i], road.map(point => point.map(Math.round).join()).join(" ")]));
  }
  addTable("map_names", ["place", "x", "y"], places);
  addTable("map_lines", ["map", "line", "points"], lines);

  // Towns as their people builds, under their side's flag
  for (const { map: land, side, city } of readTable("regions").filter(region => region.city > 0)) {
    const people = lands.find(([name]) => name === land)[columns.indexOf(side === "部落" ? "tribe" : "builders")];
    const [kind, draw, ...size] = city > 1 ? ["capital", capital, 290, 230] : ["town", town, 220, 190];
    add(`maps/${kind}_${people}${side === "-" ? "" : side}`, svgText(standing(kind, ...size, draw(people, side))));
  }
  add("maps/ring", svgText(drawing("ring", 240, 260, ring)));
  add("maps/stroke", svgText(drawing("stroke", 52, 32, stroke)));
  add("maps/standard", svgText(drawing("standard", 180, 240, [`<g transform="translate(60,224)">`, standard, "</g>"])));
  add("maps/way_left", svgText(drawing("way_left", 380, 110, way)));
  add("maps/way_right", svgText(drawing("way_right", 380, 110, ['<g transform="translate(380,0) scale(-1,1)">', way, "</g>"])));
  for (const [name, icon] of marks) add(`maps/mark/${name}`, svgText(picture(name, 60, 60, sign(icon, 0, 0, 60, "#6b4a24"))));
  add("maps/coin", svgText(picture("coin", 68, 68, disc(34, 34, 31, { fill: "#fbf1d2", edge: "#4a3120", thick: 5 }))));
  for (const name of new Set(readTable("regions").map(row => row.sign).filter(name => name !== "-"))) {
    add(`maps/sign/${name}`, svgText(picture(name, 98, 98, sign(name, 0, 0, 98, "#3a2413"))));
  }
};
