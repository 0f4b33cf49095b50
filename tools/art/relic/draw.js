// The relic, an old bell of 42 shards: seven rings of six, ring by ring from the crown to the lip.
// Pictures: the hollow bell, 1 to 42 (bronze, in place), ready1 to ready42 (can be activated).
const { svgText } = require("../svg.js");

const drawn = [];
const shards = []; // number, x, y, width and height on the bell, the middle of its letter
exports.draw = ({ add, addTable }) => {
  for (const [name, text] of drawn) add("relic/" + name, text);
  for (const scene of require("./scenes.js").pictures) add("relic/" + scene.name, svgText(scene));
  addTable("shards", ["number", "x", "y", "width", "height", "letterX", "letterY"], shards);
};
const f = v => Math.round(v * 10) / 10;
function rng(seed) {
  let s = seed >>> 0;
  return () => {
    s = (s + 0x6d2b79f5) | 0;
    let t = Math.imul(s ^ (s >>> 15), 1 | s);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}
const H = 1120,
  RIM = 620,
  PROFILE = [
    [0, 0.34],
    [0.012, 0.41],
    [0.03, 0.468],
    [0.055, 0.51],
    [0.085, 0.543],
    [0.12, 0.566],
    [0.16, 0.582],
    [0.3, 0.61],
    [0.45, 0.635],
    [0.6, 0.675],
    [0.74, 0.735],
    [0.85, 0.815],
    [0.93, 0.905],
    [1, 1],
  ];
const half = t => {
  for (let i = 1; i < PROFILE.length; i++) {
    const [a, A] = PROFILE[i - 1],
      [b, B] = PROFILE[i];
    if (t <= b) {
      const k = (t - a) / (b - a);
      return RIM * (A + (B - A) * k);
    }
  }
  return RIM;
};
const across = u => Math.sin(u * 1.05) / Math.sin(1.05);
// a place on the bell: u from -1 (left edge) to 1, t from 0 (crown) to 1 (lip); rings bend upwards in the middle, as seen from below
const spot = (u, t) => {
  const x = half(t) * across(u);
  const bend = (34 + 70 * t) * (half(t) / RIM);
  return [x, H * t - bend * Math.sqrt(Math.max(0, 1 - across(u) ** 2)) + bend * 0.55];
};
const RINGS = [0, 0.145, 0.285, 0.425, 0.565, 0.705, 0.85, 1];
const r = rng(41);
// cracks between the rings: zigzags over u
const cracks = RINGS.map((t, j) => {
  const k = [];
  for (let i = 0; i <= 18; i++) {
    const u = -1 + i / 9;
    k.push([u, t + (j && j < 7 ? (r() - 0.5) * 0.042 : 0)]);
  }
  return k;
});
const tAt = (j, u) => {
  const k = cracks[j];
  for (let i = 1; i < k.length; i++)
    if (u <= k[i][0] + 1e-9) {
      const q = (u - k[i - 1][0]) / (k[i][0] - k[i - 1][0]);
      return k[i - 1][1] + (k[i][1] - k[i - 1][1]) * q;
    }
  return k[18][1];
};
const EDGES = [-1, -0.57, -0.27, 0.02, 0.3, 0.6, 1];
const seams = [];
for (let j = 0; j < 7; j++) {
  seams.push(
    EDGES.map((u, i) => {
      if (i == 0 || i == 6) return [u, u, u, u];
      const s = j % 2 ? 0.07 : -0.07;
      return [0, 1, 2, 3].map(() => u + s * 0.6 + (r() - 0.5) * 0.08);
    }),
  );
}
const pieces = [];
for (let j = 0; j < 7; j++)
  for (let i = 0; i < 6; i++) {
    const L = seams[j][i],
      R = seams[j][i + 1];
    const pts = [];
    const top = [L[0], ...cracks[j].map(k => k[0]).filter(u => u > L[0] + 0.01 && u < R[0] - 0.01), R[0]];
    for (const u of top) pts.push([u, tAt(j, u)]);
    const side = (S, up) => {
      const u3 = S[3],
        u0 = S[0],
        a = tAt(j, u0),
        b = tAt(j + 1, u3);
      const steps =
        (i == 0 && S === L) || (i == 5 && S === R)
          ? [0.05, 0.1, 0.17, 0.25, 0.35, 0.45, 0.55, 0.7, 0.85]
          : [0.33, 0.66];
      const q = steps.map((k, n) => [steps.length == 2 ? S[n + 1] : S[0], a + (b - a) * k]);
      return up ? q.reverse() : q;
    };
    pts.push(...side(R, false));
    const bot = [L[3], ...cracks[j + 1].map(k => k[0]).filter(u => u > L[3] + 0.01 && u < R[3] - 0.01), R[3]].reverse();
    for (const u of bot) pts.push([u, tAt(j + 1, u)]);
    pts.push(...side(L, true));
    const P = pts.map(([u, t]) => spot(u, t));
    const cu = (L[0] + L[3] + R[0] + R[3]) / 4,
      ct = (tAt(j, cu) + tAt(j + 1, cu)) / 2;
    pieces.push({
      n: j * 6 + i + 1,
      ring: j,
      P,
      c: spot(cu, ct),
      L,
      R,
      top: u => tAt(j, u),
      bottom: u => tAt(j + 1, u),
    });
  }
// lines of the casting: a curve at height t over a shard's width
const ornament = (p, t) => {
  const at = (S, k) => {
    const i = Math.min(2, Math.floor(k * 3)),
      q = k * 3 - i;
    return S[i] + (S[i + 1] - S[i]) * q;
  };
  const k = (t - RINGS[p.ring]) / (RINGS[p.ring + 1] - RINGS[p.ring]);
  const a = at(p.L, k),
    b = at(p.R, k);
  return [0, 0.25, 0.5, 0.75, 1].map(q => spot(a + (b - a) * q, t));
};
const outline = (() => {
  const o = [];
  for (let i = 0; i <= 18; i++) o.push(spot(-1 + i / 9, 0));
  for (let i = 1; i <= 60; i++) o.push(spot(1, i / 60));
  for (let i = 18; i >= 0; i--) o.push(spot(-1 + i / 9, 1));
  for (let i = 59; i >= 1; i--) o.push(spot(-1, i / 60));
  return o;
})();

const INK = "#2a160a",
  M = 24,
  X0 = -660,
  Y0 = -150,
  W = 1320,
  HH = 1500;
const BRONZE = [
  [0, "#6a3a1a"],
  [0.1, "#a8662a"],
  [0.3, "#f0b95c"],
  [0.38, "#ffe7a8"],
  [0.47, "#eab256"],
  [0.72, "#b06a2a"],
  [0.92, "#74401c"],
  [1, "#8a5226"],
];
const HOLLOW = [
  [0, "#5a3a26"],
  [0.06, "#3a2419"],
  [0.22, "#7a563c"],
  [0.31, "#b08a62"],
  [0.4, "#7c573d"],
  [0.7, "#442b1f"],
  [0.93, "#2a1812"],
  [0.975, "#8a6242"],
  [1, "#b48a5c"],
];
const box = P => {
  const x = P.map(p => p[0]),
    y = P.map(p => p[1]);
  return [Math.min(...x), Math.min(...y), Math.max(...x), Math.max(...y)];
};
// the bell's light from left to right, measured in per cent of the shape that it falls on
const across_ = (id, stops, [x0, , x1]) =>
  `<linearGradient id="${id}" x1="${f(((-RIM - x0) / (x1 - x0)) * 100)}%" y1="0%" x2="${f(((RIM - x0) / (x1 - x0)) * 100)}%" y2="0%">${stops.map(([o, c]) => `<stop offset="${o * 100}%" stop-color="${c}"/>`).join("")}</linearGradient>`;
const d = (P, x, y, close = true) => "M" + P.map(p => f(p[0] - x) + " " + f(p[1] - y)).join("L") + (close ? "Z" : "");
const svg = (w, h, defs, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${f(w / 2)}" height="${f(h / 2)}" viewBox="0 0 ${f(w)} ${f(h)}"><defs>${defs}</defs>${body}</svg>\n`;
const LINES = [[0.55], [0.3], [], [], [], [0.62, 0.8], [0.35, 0.55]];
for (const p of pieces) {
  const b = box(p.P),
    x = b[0] - M,
    y = b[1] - M,
    w = b[2] - b[0] + 2 * M,
    h = b[3] - b[1] + 2 * M,
    way = d(p.P, x, y);
  const lines = LINES[p.ring]
    .map(q => {
      const m = ornament(p, RINGS[p.ring] + (RINGS[p.ring + 1] - RINGS[p.ring]) * q);
      return `<path d="${d(m, x, y, false)}" fill="none" stroke="#5a2e12" stroke-width="9" opacity=".55"/><path d="${d(m, x, y - 8, false)}" fill="none" stroke="#fff0c0" stroke-width="5" opacity=".5"/>`;
    })
    .join("");
  drawn.push([
    p.n,
    svg(
      w,
      h,
      across_("a", BRONZE, b),
      `<path d="${way}" fill="url(#a)" stroke="${INK}" stroke-width="7" stroke-linejoin="round"/>${lines}`,
    ),
  ]);
  drawn.push([
    "ready" + p.n,
    svg(
      w,
      h,
      '<linearGradient id="a" x1="0%" y1="0%" x2="0%" y2="100%"><stop offset="0%" stop-color="#fffbe2"/><stop offset="100%" stop-color="#ffd35e"/></linearGradient>',
      `<path d="${way}" fill="#ffffff" stroke="#ffffff" stroke-width="20" stroke-linejoin="round"/><path d="${way}" fill="url(#a)" stroke="#b000b0" stroke-width="7" stroke-linejoin="round"/>`,
    ),
  ]);
  shards.push([p.n, x - X0, y - Y0, w, h, p.c[0] - X0, p.c[1] - Y0].map(Math.round));
}
{
  const ly = spot(-1, 1)[1],
    o = `translate(${-X0} ${-Y0})`,
    loop = (way, w, a) =>
      `<path d="${way}" fill="none" stroke="${INK}" stroke-width="${w + 20}" stroke-linecap="round"/><path d="${way}" fill="none" stroke="${a}" stroke-width="${w}" stroke-linecap="round"/>`;
  const body =
    `<g transform="${o}"><ellipse cx="0" cy="${f(ly - 8)}" rx="${RIM - 8}" ry="82" fill="#1c100b" stroke="${INK}" stroke-width="16"/><ellipse cx="0" cy="${f(ly + 6)}" rx="${RIM - 60}" ry="52" fill="url(#lip)"/>` +
    `<rect x="-16" y="${f(ly - 60)}" width="32" height="120" fill="#3a2418" stroke="${INK}" stroke-width="8"/><circle cx="0" cy="${f(ly + 84)}" r="58" fill="url(#ball)" stroke="${INK}" stroke-width="10"/>` +
    loop("M-150 30C-190 -110 -80 -150 -60 -20", 42, "#e0a24a") +
    loop("M150 30C190 -110 80 -150 60 -20", 42, "#b87434") +
    loop("M-70 40C-70 -150 70 -150 70 40", 46, "#eab256") +
    `<path d="${d(outline, 0, 0)}" fill="url(#hollow)" stroke="${INK}" stroke-width="20" stroke-linejoin="round"/>` +
    pieces
      .map(
        p =>
          `<path d="${d(p.P, 4, 5)}" fill="none" stroke="#d8b488" stroke-width="4" stroke-linejoin="round" opacity=".35"/><path d="${d(p.P, 0, 0)}" fill="none" stroke="#23130c" stroke-width="5" stroke-linejoin="round" opacity=".75"/>`,
      )
      .join("") +
    "</g>";
  drawn.push([
    "bell",
    svg(
      W,
      HH,
      across_("hollow", HOLLOW, box(outline)) +
        '<linearGradient id="lip" x1="0%" y1="0%" x2="0%" y2="100%"><stop offset="0%" stop-color="#2a1810"/><stop offset="100%" stop-color="#5c3a24"/></linearGradient><radialGradient id="ball" cx="38%" cy="32%" r="70%"><stop offset="0%" stop-color="#e0a85c"/><stop offset="60%" stop-color="#8a5226"/><stop offset="100%" stop-color="#4a2814"/></radialGradient>',
      body,
    ),
  ]);
}
