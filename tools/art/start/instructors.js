// The six instructors: townspeople in a fighter's armour, with a scar, all hair grey. Layers become one picture.
const channels = colour => [1, 3, 5].map(at => parseInt(colour.slice(at, at + 2), 16));
const multiply = (text, tint) =>
  text.replace(
    /#[0-9a-f]{6}\b/gi,
    colour =>
      "#" +
      channels(colour)
        .map((value, i) =>
          Math.round((value * channels(tint)[i]) / 255)
            .toString(16)
            .padStart(2, "0"),
        )
        .join(""),
  );

const grey = "#8a8078";
const looks = {
  人型4398: ["人类男", ["顶", "后"], "胡子", "#f0d4bc"],
  人型4476: ["矮人男", ["后"], "", "#ffeedd"],
  人型2232: ["暗夜精灵男", ["后"], "", "#ffffff"],
  人型12989: ["兽人男", ["顶", "后"], "", "#f0e8b8"],
  人型10619: ["被遗忘者男", ["后"], "", "#ffffff"],
  人型2087: ["牛头人男", ["后"], "", "#e0d0c8"],
};
// pictures: those of beings, by name, as files' texts.
exports.instructors = pictures =>
  Object.entries(looks).map(([key, [kind, back, beard, skin]]) => {
    const layers = [
      ...back.map(layer => [`town/${kind}-${layer}`, grey]),
      ["bust/战士", "#ffffff"],
      [`town/${kind}-脸`, skin],
      ...(beard ? [[`town/${kind}-${beard}`, grey]] : []),
      [`town/${kind}-发`, grey],
      [`town/${kind}-伤疤`, "#ffffff"],
      ["held/战士", "#ffffff"],
    ];
    const [[, head]] = pictures.get("beings/" + layers[0][0]).matchAll(/^(<svg[^>]*>)/g);
    const parts = layers.map(([name, tint], i) => {
      const text = pictures.get("beings/" + name);
      return multiply(text.slice(text.indexOf(">") + 1, text.lastIndexOf("</svg>")), tint)
        .replace(/id="/g, `id="l${i}`)
        .replace(/url\(#/g, `url(#l${i}`);
    });
    return [key, `${head}${parts.join("")}</svg>\n`];
  });
