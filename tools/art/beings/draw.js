// Portraits of everybody: the player's figures, followers, monsters, people of the towns.
const { darker, fade } = require("./lib/colour.js");
const { svg } = require("./lib/svg.js");
const { circle, fill, placed, stroke } = require("./lib/shapes.js");
const { protagonist, bounds, fitted, seated, KIN } = require("./figure.js");
const emblems = require("./emblems.js");
const headgear = require("./headgear.js");
const parts = require("./people.js");
const table = require("./table.js");
const faces = require("./faces.js");
const { belongings, drawHeld } = require("./belongings.js");
const { coated } = require("./coat.js");
const { clothes } = require("./standing.js");
const { bodies, hands, armOf, headOf, shouldersOf } = require("./bodies.js");
const { marks, held } = require("./kin.js");

const races = ["human", "dwarf", "gnome", "elf", "orc", "troll", "undead", "minotaur"].map((name) =>
  require(`./races/${name}.js`),
);

// Where a figure's eyes are, as the game asks for it: shares of the picture.
function eyesOf(shapes) {
  const eyes = shapes.filter((shape) => shape.eye).map((shape) => bounds([shape]));
  const middles = eyes.map(({ left, right }) => (left + right) / 2),
    heights = eyes.map(({ top, bottom }) => (top + bottom) / 2);
  const [left, right] = eyes.length ? [Math.min(...middles), Math.max(...middles)] : [196, 316],
    height = eyes.length ? heights.reduce((sum, y) => sum + y, 0) / eyes.length : 230;
  return [(left + right) / 2, height, (right - left) / 2].map((value) => Math.round((value / 512) * 1000) / 1000);
}

// Of the hands, unless it follows the coat. Who shows no neck wears gloves.
function skinOf(shapes, coat) {
  const neck = shapes.find((shape) => shape.skin);
  if (!neck) return coat ? "" : "#8a6048";
  return neck.fill.includes("@") ? "" : neck.skin;
}

exports.draw = ({ add, addTable }) => {
  const write = (name, shapes, options) => add(name, svg(shapes, options));
  // The head of who wears clothes is two pictures: what lies behind his shoulders, and what lies before them.
  const writeHead = (name, shapes, options) => {
    const behind = shapes.filter((shape) => shape.neck);
    write(name + "-后", behind.length ? behind : [fill(circle(0, 380, 40), "#3a2a20")], options);
    write(
      name + "-前",
      shapes.filter((shape) => !shape.neck),
      options,
    );
  };

  // The player's own portraits, by the keys that the game knows them by
  for (const [race, profession, ...keys] of faces)
    keys.forEach((key, i) => {
      if (key === "-") return;
      const kind = races.find(({ name }) => name === race);
      const look = i === 2 ? { cut: 2, hair: darker(kind.hair, 0.4) } : {};
      const head = protagonist(kind, ["man", "woman", "man"][i], profession, look);
      writeHead("beings/hero/" + key, head, { tone: [kind.skin, KIN] });
    });
  for (const side in emblems) write(`beings/hero/${side}徽记`, emblems[side](), { outline: 18, box: "16 -14 480 480" });

  // Not a being, but a thing that a work leads to
  const brass = fade("#ffe8a0", "#c98a30");
  const clue = [
    fill("M-24 200H24L34 460H-34Z", fade("#a8683a", "#6b3c1e")),
    fill("M-30 150H30V216H-30Z", brass),
    fill(circle(-256, 0, 166), brass),
    fill(circle(-256, 0, 130), fade("#f2fbff", "#9cc8d8")),
    stroke("M-92 -14A94 94 0 0 1 -8 -92", 20, "#ffffff"),
  ];
  write("beings/hero/任务线索", placed(clue, 294, 202, 40));

  const looks = {};
  const drawHead = (name, figure, people) => {
    const { coat, shapes } = coated(figure),
      whole = (people ? seated : fitted)(shapes);
    if (people) writeHead("beings/people/" + name, whole, { coat });
    else write("beings/being/" + name, whole, { coat });
    return { coat, eyes: eyesOf(whole), skin: skinOf(shapes, coat), foot: bounds(whole).bottom / 512 };
  };
  for (const { words, heads, people } of table) {
    const drawn = heads.map((figure, i) => drawHead(words[0] + (i || ""), figure, people));
    // How many can bear what is drawn for the eyes of the first. People wear hats already.
    const isAlike = ({ eyes }) => eyes.every((value, i) => Math.abs(value - drawn[0].eyes[i]) < 0.04);
    const others = people ? 1 : drawn.findIndex((look) => !isAlike(look));
    looks[words[0]] = { ...drawn[0], alike: others < 0 ? heads.length : others };
  }
  // What the game looks names up in
  addTable(
    "beings",
    (
      "word clothed heads facing alike picture ground body shoulders coat skin eyesX eyesY eyesReach " +
      "handX handY shoulderX shoulderY headX headY headSize weapon"
    ).split(" "),
    table.flatMap(({ words: [picture, ...others], ground, people, heads, facing, body, claw, weapon }) =>
      [picture, ...others].map((word) => {
        const { coat, skin, eyes, foot, alike } = looks[picture];
        const row = [word, people ? 1 : 0, heads.length, facing, alike, picture, ground, body, shouldersOf(body)];
        const place = body || people ? headOf(body) : [0, Math.round((0.98 - (foot * 2) / 3) * 1000) / 1000, 1]; // on the ground
        const arm = claw ? [...claw, 0, 0] : armOf(body);
        return [...row, coat ?? "", coat && body ? "" : skin, ...eyes, ...arm, ...place, weapon];
      }),
    ),
  );

  const dyed = (name, figure, box) => {
    const { coat, shapes } = coated(figure);
    write("beings/" + name, shapes, { coat, box });
  };
  for (const [name, figure] of clothes) dyed(name, figure, name.startsWith("standing/") ? "0 0 512 768" : undefined);

  // Townspeople, and whoever is for hire: the layers of each head with both hairdos, and what it may wear
  for (const race of races)
    for (const [sex, letter] of [
      ["man", "男"],
      ["woman", "女"],
    ]) {
      const town = (layer, shapes, options) => write(`beings/town/${race.name}${letter}${layer}`, shapes, options);
      const features = race.features[sex];
      for (const cut of [1, 2])
        for (let i = 0; i < (features.faces ?? 1); ++i) {
          const { top, back, face, hair } = parts.layers(race, sex, cut, i);
          const head = `${cut === 1 ? "" : cut}${["", "乙", "丙", "丁"][i]}-`;
          if (top.length) town(head + "顶", top);
          town(head + "后", [...back, ...parts.shadows([...face, ...hair])]);
          town(head + "脸", face, { outline: 0 });
          town(head + "发", hair, { outline: 0 });
        }
      const { mouth } = parts.layers(race, sex, 1, 0);
      if (mouth.length) {
        town("-嘴", mouth, { outline: 0 });
        for (const mood in parts.moods) town("-嘴" + mood, parts.moods[mood](features.mouth[1]), { outline: 0 });
      }
      const worn = { ...parts.things, ...(features.beards && { ...parts.beards, ...features.beards }) };
      for (const thing in worn) {
        const shapes = worn[thing](features);
        if (shapes.length) town("-" + thing, shapes, { outline: 0 });
      }
    }
  for (const name in parts.hats) write("beings/town/" + name, parts.hats[name]());
  for (const [name, { behind, over }] of Object.entries(headgear)) {
    write("beings/town/" + name, over());
    if (behind) write(`beings/town/${name}-后`, behind());
  }
  for (const [name, figure] of bodies) dyed("standing/" + name, figure, "0 0 512 768");
  for (const [name, figure] of hands) dyed("hand/" + name, (look) => parts.grip(figure(look)));

  for (const { thing, draw, show, wear } of belongings) {
    write("beings/belonging/" + thing, draw());
    write("beings/shown/" + thing, show());
    write("beings/worn/" + thing, wear(), { box: "0 0 512 768" });
  }
  const arms = new Set(table.map(({ weapon }) => weapon).filter(Boolean));
  for (const thing of arms) write("beings/belonging/" + thing, drawHeld(thing));
  for (const { number, draw, lie } of marks) {
    if (draw) write("beings/kin/" + number, draw(), { outline: 14 });
    if (lie) write("beings/worn/" + number, lie(), { outline: 14, box: "0 0 512 768" });
  }
  addTable(
    "marks",
    ["word", "picture", "place", "number", "coat"],
    [
      ...marks.flatMap(({ number, words, place, coat, picture }) =>
        words.map((word) => [word, picture, place, number, coat]),
      ),
      ...belongings.flatMap(({ thing, words, place }) => words.map((word) => [word, thing, place, ...held(thing)])),
    ],
  );

  // The ground of every portrait: white to shade, to be tinted
  add(
    "beings/ground",
    '<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512" viewBox="0 0 512 512"><defs>' +
      '<radialGradient id="g" cx="50%" cy="38%" r="72%"><stop offset="0" stop-color="#fff"/>' +
      '<stop offset="1" stop-color="#6e645c"/></radialGradient></defs><path fill="url(#g)" d="M0 0h512v512H0z"/></svg>\n',
  );
};
