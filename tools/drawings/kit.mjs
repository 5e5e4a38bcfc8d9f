// One light for all pictures: white-cyan from the upper left, violet in the shade.
let D = [],
  N = 0,
  seen = new Map(),
  lx = 1;
export const n = (v) => String(Math.round(v * 10) / 10).replace(/^(-?)0\./, "$1.");
const pt = (p) => `${n(p[0])} ${n(p[1])}`;
let Q = 1;
/** q below 1 spares steps of shade where figures are small; the letter keeps the ids of two pictures on one page apart. */
export let mark = "a";
export function begin(q = 1, letter = "a") {
  D = [];
  N = 0;
  seen = new Map();
  lx = 1;
  Q = q;
  mark = letter;
}
const nid = () => mark + (N++).toString(36);
const hex = (c) => {
  if (c.length === 4) c = `#${[...c.slice(1)].map((x) => x + x).join("")}`;
  return [1, 3, 5].map((i) => parseInt(c.slice(i, i + 2), 16));
};
export const mix = (a, b, t) => {
  const A = hex(a),
    B = hex(b);
  return `#${A.map((v, i) =>
    Math.round(v + (B[i] - v) * t)
      .toString(16)
      .padStart(2, "0"),
  ).join("")}`;
};
function def(key, make) {
  if (!seen.has(key)) {
    const i = nid();
    seen.set(key, i);
    D.push(make(i));
  }
  return `url(#${seen.get(key)})`;
}
/** Draws a thing once and returns its id, so that it can be used many times. */
export const once = (key, make) => {
  def(`s${key}`, (i) => `<g id="${i}">${make()}</g>`);
  return seen.get(`s${key}`);
};
const stops = (s) =>
  s
    .map((c, i) => {
      const [o, col, op] = Array.isArray(c) ? c : [i / (s.length - 1), c];
      return `<stop offset="${n(o * 100) / 100}" stop-color="${col}"${op == null ? "" : ` stop-opacity="${op}"`}/>`;
    })
    .join("");
export const lin = (s, x1 = 0, y1 = 0, x2 = 0, y2 = 1) =>
  def(
    `l${JSON.stringify([s, x1, y1, x2, y2])}`,
    (i) =>
      `<linearGradient id="${i}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(s)}</linearGradient>`,
  );
export const rad = (s, cx = 0.5, cy = 0.5, r = 0.5) =>
  def(
    `r${JSON.stringify([s, cx, cy, r])}`,
    (i) => `<radialGradient id="${i}" cx="${cx}" cy="${cy}" r="${r}">${stops(s)}</radialGradient>`,
  );
const warm = (c) => {
  const [r, _g, b] = hex(c);
  return r > 150 && r > b + 50;
};
const lit = (c) => mix(c, warm(c) ? "#fff3dc" : "#ffffff", 0.22),
  dim = (c) => (warm(c) ? mix(c, "#c03a6a", 0.26) : mix(c, "#3a1f9a", 0.2));

/** A soft volume: s is how deep its shade reaches in. */
export function vol(d, c, o = {}) {
  const { s = 6, l = 0.13, extra = "", flat } = o,
    shade = o.shade ?? (c[0] === "#" && warm(c) ? "#8c2468" : "#2c1578");
  const steps = Math.max(2, Math.round((o.steps ?? (s > 6.5 ? 9 : s > 4.5 ? 7 : 3)) * Q)),
    a = ((o.a ?? 0.07) * 3.2) / steps;
  const fill = c.startsWith("url")
    ? c
    : flat
      ? c
      : lin([lit(c), c, dim(c)], lx > 0 ? 0.1 : 0.9, 0, lx > 0 ? 0.8 : 0.2, 1);
  // On small figures nobody sees the shade of small parts.
  if (s * Q < 1.45 && !extra) return `<path d="${d}" fill="${fill}"/>`;
  const i = nid();
  D.push(`<path id="${i}" d="${d}"/><clipPath id="${i}c"><use href="#${i}"/></clipPath>`);
  const ring = (k, sg, w) =>
    `<use href="#${i}" x="${n(-k * lx * sg)}" y="${n(-k * sg)}" stroke-width="${n(w)}"/>`;
  let sh = "";
  for (let j = 1; j <= steps; j++) {
    const k = (s * 1.75 * j) / steps;
    sh += ring(k, 1, k * 2.5);
  }
  const li = l
    ? `<g stroke="${c[0] === "#" ? mix(c, "#eef8ff", 0.72) : "#f2fbff"}" stroke-opacity="${n(l * 85) / 100}">${(Q < 1 ? [0.22, 0.45] : [0.18, 0.34, 0.52]).map((k) => ring(s * k, -1, s * k * 2.3)).join("")}</g>`
    : "";
  return `<use href="#${i}" fill="${fill}"/><g clip-path="url(#${i}c)" fill="none">${extra}<g stroke="${shade}" stroke-opacity="${n(a * 100) / 100}">${sh}</g>${li}</g>`;
}
/** Keeps what is drawn inside a shape, such as lamplight on a face. */
const within = (d, inner) => {
  const i = nid();
  D.push(`<clipPath id="${i}"><path d="${d}"/></clipPath>`);
  return `<g clip-path="url(#${i})">${inner}</g>`;
};
export const P = (d, fill, o = "") => `<path d="${d}" fill="${fill}" ${o}/>`;
export const S = (d, stroke, w, o = "") =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${n(w)}" stroke-linecap="round" stroke-linejoin="round" ${o}/>`;
export const E = (x, y, rx, ry, fill, o = "") =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${o}/>`;
export const R = (x, y, w, h, r, fill, o = "") =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(r)}" fill="${fill}" ${o}/>`;
export const rr = (x, y, w, h, r) =>
  `M${n(x + r)} ${n(y)}h${n(w - 2 * r)}a${r} ${r} 0 0 1 ${r} ${r}v${n(h - 2 * r)}a${r} ${r} 0 0 1 ${-r} ${r}h${n(2 * r - w)}a${r} ${r} 0 0 1 ${-r} ${-r}v${n(2 * r - h)}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
export const el = (x, y, rx, ry = rx) =>
  `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 1 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-2 * rx)} 0Z`;
export function cloud(cx, cy, rx, ry, k, bump = 0.62, ph = 0) {
  let d = "";
  for (let i = 0; i <= k; i++) {
    const a = ph + (i / k) * Math.PI * 2,
      x = cx + rx * Math.cos(a),
      y = cy + ry * Math.sin(a),
      w =
        Math.hypot(
          rx * (Math.cos(a) - Math.cos(a - (Math.PI * 2) / k)),
          ry * (Math.sin(a) - Math.sin(a - (Math.PI * 2) / k)),
        ) * bump;
    d += i ? `A${n(w)} ${n(w)} 0 0 1 ${n(x)} ${n(y)}` : `M${n(x)} ${n(y)}`;
  }
  return `${d}Z`;
}
export const G = (x, y, s, inner, o = {}) => {
  const f = o.flip;
  const keep = lx;
  if (f) lx = -lx;
  const body = typeof inner === "function" ? inner() : inner;
  lx = keep;
  return `<g${o.id ? ` id="${mark}-${o.id}"` : ""} transform="translate(${n(x)} ${n(y)})${o.rot ? ` rotate(${n(o.rot)})` : ""}${s !== 1 || f ? ` scale(${f ? -s : s}${f ? ` ${s}` : ""})` : ""}"${o.op ? ` opacity="${o.op}"` : ""}>${body}</g>`;
};
export const glow = (x, y, rx, ry, c, op = 0.5) =>
  E(
    x,
    y,
    rx,
    ry,
    rad([
      [0, c, op],
      [0.3, c, n(op * 62) / 100],
      [0.6, c, n(op * 24) / 100],
      [0.82, c, n(op * 6) / 100],
      [1, c, 0],
    ]),
  );
export const ground = (x, y, rx, ry, op = 0.28) => glow(x, y, rx, ry, "#2b1f78", op);

/** A limb through joints, thick at each joint as told. */
function limb(pts, ws) {
  const c = [],
    M = Q < 0.55 ? 4 : 5,
    q = pts.length;
  const at = (i) => pts[Math.max(0, Math.min(q - 1, i))];
  for (let i = 0; i < q - 1; i++)
    for (let j = 0; j < M + (i === q - 2 ? 1 : 0); j++) {
      const t = j / M,
        [p0, p1, p2, p3] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
      const f = (k) =>
        0.5 *
        (2 * p1[k] +
          (p2[k] - p0[k]) * t +
          (2 * p0[k] - 5 * p1[k] + 4 * p2[k] - p3[k]) * t * t +
          (3 * p1[k] - p0[k] - 3 * p2[k] + p3[k]) * t * t * t);
      c.push([f(0), f(1), ws[i] + (ws[i + 1] - ws[i]) * t]);
    }
  const A = [],
    B = [];
  c.forEach((p, i) => {
    const a = c[Math.max(0, i - 1)],
      b = c[Math.min(c.length - 1, i + 1)];
    const dx = b[0] - a[0],
      dy = b[1] - a[1],
      m = Math.hypot(dx, dy) || 1,
      w = p[2] / 2;
    A.push([p[0] - (dy / m) * w, p[1] + (dx / m) * w]);
    B.push([p[0] + (dy / m) * w, p[1] - (dx / m) * w]);
  });
  const run = (L) => {
    let s = "";
    for (let i = 1; i < L.length - 1; i++) {
      const m =
        i === L.length - 2 ? L[i + 1] : [(L[i][0] + L[i + 1][0]) / 2, (L[i][1] + L[i + 1][1]) / 2];
      s += `Q${pt(L[i])} ${pt(m)}`;
    }
    return s;
  };
  const we = ws.at(-1) / 2,
    w0 = ws[0] / 2;
  B.reverse();
  return `M${pt(A[0])}${run(A)}A${n(we)} ${n(we)} 0 0 0 ${pt(B[0])}${run(B)}A${n(w0)} ${n(w0)} 0 0 0 ${pt(A[0])}Z`;
}

export const skins = {
  rose: "#f7cfb4",
  warm: "#efb98f",
  tan: "#d79a68",
  brown: "#a46a42",
  deep: "#7a4a2e",
  pale: "#fbdcc8",
};
const hairs = {
  black: "#2c2233",
  brown: "#6b3f2a",
  chestnut: "#8a4a2b",
  blond: "#dcae5e",
  red: "#c25b2e",
  grey: "#c9c6d6",
  dark: "#432c2c",
  honey: "#b57f3f",
};

/** A head that faces right by turn (0 to 1); 100 wide at scale 1. */
export function head(o) {
  const t = o.turn ?? 0,
    fy = (o.nod ?? 0) * 11,
    kid = o.kid,
    sk = skins[o.skin ?? "warm"],
    hc = hairs[o.hair ?? "brown"];
  const deep = mix(sk, "#8a2f2a", 0.38),
    chin = kid ? 47 : 53,
    W = kid ? 49 : 46;
  const style = o.cut ?? "short";
  const face = `M${-W} -6C${-W} -40-28-54 0-54C28-54 ${W}-40 ${W}-6C${W} 10 ${W - 3} ${chin - 26} ${n(W - 13 + 2 * t)} ${chin - 14}C${n(W - 23 + 5 * t)} ${chin - 3} ${n(13 + 6 * t)} ${chin} ${n(6 * t)} ${chin}C${n(-14 + 4 * t)} ${chin}-${W - 20} ${chin - 5}-${W - 11} ${chin - 16}C${-W + 3} ${chin - 28} ${-W} 10 ${-W} -6Z`;
  const ex = 19 - 1.5 * t,
    ox = 20 * t,
    ey = (kid ? 4 : 0) + fy,
    er = kid ? 1.15 : 1;
  const eye = (x, w) => {
    if (o.eyes === "down")
      return (
        E(x + (o.gaze ?? 0), ey + 2.5, 5 * er * w, 5.2 * er, "#33202f") +
        E(x - 1.3 * lx, ey + 1.4, 1.5, 1.5, "#fff", 'opacity=".85"') +
        S(
          `M${n(x - 7.6 * w)} ${n(ey - 0.6)}Q${n(x)} ${n(ey - 7)} ${n(x + 7.6 * w)} ${n(ey - 0.6)}`,
          "#33202f",
          2.7,
        )
      );
    if (o.eyes === "happy")
      return S(
        `M${n(x - 7 * w)} ${n(ey + 2.5)}Q${n(x)} ${n(ey - 6)} ${n(x + 7 * w)} ${n(ey + 2.5)}`,
        "#33202f",
        3.6,
      );
    const g = (o.gaze ?? 0) * 1.5;
    return (
      E(x + g, ey, 5 * er * w, 6.3 * er, "#33202f") +
      E(x + g - 1.4 * lx, ey - 2.2, 1.8, 2.1, "#fff") +
      E(x + g + 1.6, ey + 2.6, 1, 1, "#fff", 'opacity=".5"')
    );
  };
  const lock0 = ["bob", "long", "bun", "greybun"].includes(style);
  const by = ey - (kid ? 15 : 13) - (o.brow ?? (o.eyes === "down" ? 1 : 0)) * 3;
  const bc = style === "bald" ? mix(hc, "#5a4a5a", 0.3) : mix(hc, "#2a1a2a", 0.25);
  const brow = (x, w, k) =>
    S(
      `M${n(x - 8 * w)} ${n(by + 2 + k)}Q${n(x)} ${n(by - 3.5)} ${n(x + 8 * w)} ${n(by + 2 - k)}`,
      bc,
      kid || lock0 ? 3 : 3.8,
      'opacity=".85"',
    );
  const mx = n(ox * 1.08),
    my = (kid ? 26 : 28) + fy * 0.75;
  const mouth =
    o.mouth === "open"
      ? P(
          `M${-11.5 + +mx} ${n(my - 3)}Q${mx} ${n(my + 1)} ${11.5 + +mx} ${n(my - 3)}Q${10 + +mx} ${n(my + 10)} ${mx} ${n(my + 10)}Q${-10 + +mx} ${n(my + 10)} ${-11.5 + +mx} ${n(my - 3)}Z`,
          "#8e2f43",
        ) +
        P(
          `M${-9.5 + +mx} ${n(my - 2)}Q${mx} ${n(my + 1.5)} ${9.5 + +mx} ${n(my - 2)}L${8 + +mx} ${n(my + 2)}Q${mx} ${n(my + 4)} ${-8 + +mx} ${n(my + 2)}Z`,
          "#fff",
        ) +
        E(+mx, my + 8, 5, 2.6, "#f07f83")
      : S(
          `M${n(mx - 12)} ${n(my - 1)}Q${n(+mx + 0.5)} ${n(my + 10)} ${n(+mx + 12)} ${n(my - 1)}`,
          o.skin === "deep"
            ? "#3a1420"
            : o.skin === "brown"
              ? "#5c2130"
              : mix(deep, "#8e2f43", 0.45),
          3.6,
        );
  const nx = ox * 1.4,
    ny = 12 + fy;
  const nose =
    t > 0.2
      ? P(
          `M${n(nx - 3)} ${n(ny - 8)}Q${n(nx + 8)} ${n(ny + 1)} ${n(nx + 4)} ${n(ny + 4)}Q${n(nx)} ${n(ny + 6)} ${n(nx - 5)} ${n(ny + 3)}Z`,
          deep,
          'opacity=".28"',
        ) +
        S(
          `M${n(nx + 4)} ${n(ny - 1)}Q${n(nx + 7)} ${n(ny + 4)} ${n(nx - 1)} ${n(ny + 4.5)}`,
          deep,
          2.6,
          'opacity=".75"',
        )
      : S(
          `M${n(nx - 4)} ${n(ny + 2)}Q${n(nx)} ${n(ny + 6)} ${n(nx + 4)} ${n(ny + 2)}`,
          deep,
          3,
          'opacity=".75"',
        );
  const cheek = (x, w) =>
    E(
      x,
      ey + 14,
      10 * w,
      7.5,
      rad([
        [0, "#ff6f7d", 0.42],
        [0.6, "#ff6f7d", 0.2],
        [1, "#ff6f7d", 0],
      ]),
    );
  const ear = (x) =>
    vol(el(x, 6, 9, 12), mix(sk, deep, 0.12), { s: 3 }) +
    S(`M${n(x - 3)} 1Q${n(x + 4)} 4 ${n(x - 1)} 11`, deep, 2.4, 'opacity=".4"');
  const gl = o.glasses
    ? (() => {
        const c = o.glasses,
          r = 14;
        return `<g fill="#dff3ff" fill-opacity=".22" stroke="${c}" stroke-width="3.4" stroke-linecap="round"><ellipse cx="${n(ox - ex)}" cy="${n(ey + 1)}" rx="${r}" ry="${r}"/><ellipse cx="${n(ox + ex * (1 - 0.05 * t))}" cy="${n(ey + 1)}" rx="${n(r * (1 - 0.22 * t))}" ry="${r}"/><path fill="none" d="M${n(ox - ex + r)} ${n(ey - 1)}Q${n(ox)} ${n(ey - 5)} ${n(ox + ex - r * (1 - 0.1 * t))} ${n(ey - 1)}M${n(ox - ex - r)} ${n(ey - 1)}L${n(-W + 3 + 16 * t)} ${n(ey - 4 - fy * 0.4)}${t < 0.3 ? `M${n(ox + ex + r)} ${n(ey - 1)}L${W - 2} ${n(ey - 4)}` : ""}"/></g>${S(`M${n(ox - ex - 7)} ${n(ey - 4)}l6 -5`, "#fff", 2.6, 'opacity=".7"')}`;
      })()
    : "";

  // Hair: the contour of the skull, then the line over the forehead.
  const FT = [W + 1 + t, -6 - 10 * t],
    SB = [-W + 3 + 26 * t, -8 + 3 * t];
  const lock = ["bob", "long", "bun"].includes(style);
  const crown = `M${pt(FT)}C${n(W + 7)} -44 32-67 ${n(-3 - 4 * t)}-67C${n(-42 - 5 * t)}-67 ${n(-W - 12 - 7 * t)}-40 ${n(-W - 8 - 7 * t)} -6C`;
  const cap =
    crown +
    (lock
      ? `${n(-W - 9 - 5 * t)} 14 ${n(-W - 10 - 3 * t)} 30 ${n(-W - 7)} 44C${n(-W - 2)} 56 ${n(SB[0] - 8)} 50 ${n(SB[0] - 4)} 34C${n(SB[0] + 2)} 18 ${n(SB[0] + 4)} 4 ${pt(SB)}`
      : `${n(-W - 7 - 6 * t)} ${n(2 + 10 * t)} ${n(-W - 4 - 4 * t)} ${n(2 + 24 * t)} ${n(-W - 1 + 4 * t)} ${n(-1 + 36 * t)}C${n(-W + 2 + 12 * t)} ${n(-2 + 24 * t)} ${n(SB[0] - 1)} ${n(4 * t)} ${pt(SB)}`);
  const k = 10 * t;
  const fringe = {
    short: `C${n(SB[0] + 3)}-30 ${n(-16 + k)}-38 ${n(4 + k)}-39C${n(20 + k)}-40 ${n(34 + k * 0.6)}-34 ${pt(FT)}Z`,
    swept: `C${n(SB[0] + 2)}-22 ${n(-24 + k)}-27 ${n(-12 + k)}-44C${n(4 + k)}-30 ${n(30 + k * 0.6)}-24 ${pt(FT)}Z`,
    part: `C${n(SB[0] + 4)}-24 ${n(-10 + k)}-26 ${n(12 + k)}-46C${n(18 + k)}-30 ${n(36 + k * 0.6)}-24 ${pt(FT)}Z`,
    centre: `C${n(SB[0] + 5)}-22 ${n(-22 + 16 * t)}-26 ${n(18 * t)}-46C${n(16 + 16 * t)}-26 ${n(38 + 6 * t)}-22 ${pt(FT)}Z`,
    bangs: `C${n(SB[0] + 2)}-18 ${n(SB[0] + 6)}-22 ${n(SB[0] + 9)}-24C${n(-12 + k)}-15 ${n(14 + k)}-15 ${n(36 + 5 * t)}-24C${n(40 + 5 * t)}-20 ${n(42 + 5 * t)}-14 ${pt(FT)}Z`,
  };
  const line =
    {
      short: "short",
      boy: "swept",
      bun: "part",
      bob: "part",
      long: "part",
      braids: "centre",
      pony: "swept",
      curls: "short",
      puffs: "centre",
      greybun: "part",
      bangs: "bangs",
      fade: "short",
      tousle: "swept",
    }[style] ?? "short";
  const shine = S(
    `M${n(-36 - 2 * t)} -38Q${n(-24)} -56 ${n(2)} -58M${n(-28)} -31Q${-22} -40 ${-12} -45`,
    mix(hc, "#ffe3c9", 0.55),
    4.5,
    'opacity=".38"',
  );
  const _balls = (L, s = 4) =>
    L.map(([x, y, r]) => vol(el(x, y, r), hc, { s, l: 0.1, steps: 2 })).join("");
  let back = "",
    top = "",
    over = "";
  if (style === "bun")
    back =
      vol(el(-14 - 22 * t, -72 + 6 * t, 22, 20), hc, { s: 5 }) +
      S(
        `M${n(-26 - 22 * t)} ${n(-80 + 6 * t)}q10 -9 22 -3`,
        mix(hc, "#ffe3c9", 0.5),
        3.6,
        'opacity=".5"',
      );
  if (style === "greybun") back = vol(el(-30 - 30 * t, -56 + 10 * t, 21), hc, { s: 5 });
  if (style === "bob" || style === "bun")
    back += vol(
      `M0-62C-44-62-${W + 12}-32-${W + 12} 6C-${W + 12} 26-${W + 12} 40-${W + 4} 52C-${W - 4} 62 -24 60 -16 54H${n(20 - 8 * t)}C${n(30 - 8 * t)} 60 ${n(W - 2 - 10 * t)} 58 ${n(W + 3 - 8 * t)} 48C${n(W + 10 - 8 * t)} 30 ${n(W + 10 - 6 * t)} -30 0-62Z`,
      mix(hc, "#24123f", 0.2),
      { s: 6 },
    );
  if (style === "long")
    back += vol(
      `M0-62C-46-62-${W + 14}-32-${W + 14} 6C-${W + 13} 50-${W + 26} 76-${W + 20} 112C-${W} 128-24 122-14 112H14C${n(30 - 10 * t)} 122 ${n(W + 4 - 14 * t)} 124 ${n(W + 14 - 14 * t)} 108C${n(W + 18 - 14 * t)} 70 ${n(W + 12 - 6 * t)} -30 0-62Z`,
      mix(hc, "#24123f", 0.16),
      { s: 8 },
    );
  if (style === "pony")
    back +=
      vol(
        `M${-30 - 8 * t}-52C-74-66-96-30-88 8C-84 30-92 46-80 62C-62 54-56 30-58 8C-60-12-52-24-40-34Z`,
        hc,
        { s: 6 },
      ) + E(-47 - 6 * t, -44, 7, 9, "#ff7a9c");
  if (style === "curls" || style === "puffs") {
    const c = style === "puffs";
    if (c)
      back +=
        vol(cloud(-52, -56, 26, 25, 9), hc, { s: 7 }) +
        vol(cloud(50 - 10 * t, -66, 25, 24, 9, 0.62, 0.3), hc, { s: 7 });
    else back += vol(cloud(-2 - 4 * t, -22, 56, 44, 13), hc, { s: 6 });
  }
  const capd = cap + fringe[line];
  top = vol(capd, hc, { s: 6, extra: shine });
  if (style === "curls") {
    const q = 6 * t;
    top = vol(
      `M${pt(SB)}C${n(SB[0] + 1)}-16 ${n(SB[0] + 5)}-22 ${n(SB[0] + 8)}-24A11 11 0 0 1 ${n(-16 + q)}-32A11 11 0 0 1 ${n(2 + q)}-35A11 11 0 0 1 ${n(21 + q)}-33A10 10 0 0 1 ${n(36 + q * 0.8)}-25Q${n(42 + q * 0.7)}-18 ${pt(FT)}A13 13 0 0 0 56-26A15 15 0 0 0 46-48A16 16 0 0 0 24-64A17 17 0 0 0 -6-70A17 17 0 0 0 -34-60A16 16 0 0 0 -54-40A15 15 0 0 0 -60-16A13 13 0 0 0 -54 6Q${n(SB[0] - 4)} 8 ${pt(SB)}Z`,
      hc,
      {
        s: 6,
        extra: S(
          "M-40-36a9 9 0 0 1 12-10M-20-54a9 9 0 0 1 14-4M4-50a8 8 0 0 1 12 2M-16-38a8 8 0 0 1 10-3M26-46a8 8 0 0 1 10 5",
          mix(hc, "#ffe3c9", 0.5),
          3.4,
          'opacity=".34"',
        ),
      },
    );
  }
  if (style === "tousle")
    top = vol(
      `M${pt(FT)}C${W + 10}-30 ${W + 2}-50 36-56C38-64 28-70 20-68C16-76 0-78-8-72C-18-78-32-74-36-64C-50-64-60-50-58-38C${-W - 14} -28 ${n(-W - 10 - 6 * t)} -14 ${n(-W - 7 - 5 * t)} ${n(-4 + 8 * t)}C${n(-W - 6)} ${n(20 * t)} ${n(-W - 2)} ${n(24 * t)} ${n(-W - 1 + 4 * t)} ${n(-1 + 32 * t)}C${n(-W + 2 + 12 * t)} ${n(-2 + 22 * t)} ${n(SB[0] - 1)} ${n(4 * t)} ${pt(SB)}C${n(SB[0])}-20 ${n(SB[0] + 6)}-26 ${n(-20 + k)}-36C${n(-16 + k)}-28 ${n(-10 + k)}-26 ${n(-6 + k)}-26C${n(-4 + k)}-34 ${n(4 + k)}-38 ${n(10 + k)}-38C${n(14 + k)}-30 ${n(24 + k)}-26 ${n(30 + k)}-26C${n(34 + k * 0.6)}-24 ${n(40 + k * 0.4)}-18 ${pt(FT)}Z`,
      hc,
      { s: 6, extra: shine },
    );
  if (style === "fade")
    top = vol(capd, hc, {
      s: 6,
      l: 0.1,
      extra: S(
        [-44, -30, -16, -2, 12, 26, 40]
          .map((x, i) =>
            [-58, -46, -34]
              .map(
                (y, j) =>
                  `M${x + (j % 2) * 7} ${n(y + (i % 2) * 3 + Math.abs(x) * 0.18)}a4 4 0 0 1 7-2`,
              )
              .join(""),
          )
          .join(""),
        mix(hc, "#ffe3c9", 0.4),
        2.6,
        'opacity=".5"',
      ),
    });
  if (style === "bald")
    top =
      P(
        `M${n(-W - 3)} 8C${n(-W - 9)} -8 ${-W - 5} -26 ${-W + 4} -32C${n(-W + 12 + 10 * t)} -20 ${n(-W + 6 + 20 * t)} -4 ${n(-W + 8 + 16 * t)} 6Z`,
        hc,
      ) +
      (t < 0.3
        ? P(
            `M${W + 3} 8C${W + 9} -8 ${W + 5} -26 ${W - 4} -32C${W - 10}-20 ${W - 6}-4 ${W - 6} 6Z`,
            hc,
          )
        : "") +
      E(-12, -38, 18, 9, "#fff", 'opacity=".22"');
  if (lock)
    over = S(
      `M${n(-W + 1 - 4 * t)} -14Q${n(-W - 4)} 12 ${n(-W + 1)} 38M${n(SB[0] - 7)} -20Q${n(SB[0] - 3)} 8 ${n(SB[0] - 10)} 36`,
      mix(hc, "#ffe3c9", 0.5),
      3,
      'opacity=".22"',
    );
  if (style === "braids") {
    const br = (x, f) => {
      let s = "";
      [
        [0, 20, 12, 14],
        [-3, 40, 12, 14],
        [-5, 60, 11.5, 14],
        [-5, 80, 10.5, 13],
        [-3, 98, 9, 12],
      ].forEach(([dx, y, rx, ry]) => {
        s += vol(el(x + f * dx, y, rx, ry), hc, { s: 4, steps: 2 });
      });
      return (
        s +
        E(x - f * 3, 110, 7.5, 5.5, o.band ?? "#ff7a9c") +
        vol(`M${x - f * 3 - 7} 113q7-5 14 0q3 12-7 18q-10-6-7-18Z`, hc, { s: 3, steps: 2 })
      );
    };
    over = br(-W - 2 + 6 * t, 1) + (t < 0.75 ? "" : "");
    back += br(W - 2 - 10 * t, -1);
  }
  const hideEar = ["bob", "long", "bun"].includes(style);
  const shadow =
    style === "bald"
      ? ""
      : `<path d="${capd}" fill="${deep}" opacity=".2" transform="translate(${n(2 * lx)} 6)"/>`;
  const beard = o.beard
    ? vol(
        `M${n(SB[0] - 1)} 0C${n(SB[0] + 4)} 12 ${n(SB[0] + 10)} 17 ${n(mx - 16)} ${n(my - 7)}Q${mx} ${n(my - 15)} ${n(+mx + 16)} ${n(my - 7)}C${n(W - 10 + 3 * t)} ${n(my - 9)} ${W - 2} 10 ${n(W + 0.5)} -4C${W + 2} 26 ${n(W - 8 + 3 * t)} ${chin - 4} ${n(22 + 6 * t)} ${chin + 4}Q${n(6 * t)} ${chin + 9} ${n(-20 + 5 * t)} ${chin + 4}C${-W + 8} ${chin - 6} ${n(-W + 1 + 8 * t)} 26 ${n(SB[0] - 1)} 0Z`,
        hc,
        { s: 4, l: 0.06 },
      ) + (o.mouth === "open" ? "" : E(+mx, my + 3, 13, 6.5, mix(sk, deep, 0.2)))
    : "";
  const wr = o.old
    ? S(
        `M${n(ox - ex - 13)} ${n(ey + 7)}q3 5 8 5M${n(ox + ex + 11)} ${n(ey + 7)}q-3 4-6 5M${n(mx - 17)} ${n(my - 8)}q-4 6-2 12M${n(+mx + 16)} ${n(my - 8)}q4 6 2 12`,
        deep,
        2.2,
        'opacity=".45"',
      )
    : "";
  const dark = ["deep", "brown"].includes(o.skin),
    faceFill = rad(
      [
        [0, dark ? mix(sk, "#ffc08a", 0.3) : mix(sk, "#fff6ea", 0.45)],
        [0.5, sk],
        [1, mix(sk, "#b2506a", 0.3)],
      ],
      lx > 0 ? 0.36 : 0.64,
      0.36,
      0.78,
    );
  const front =
    (t < 0.3 && !hideEar ? ear(W) : "") +
    vol(face, faceFill, {
      s: 5,
      a: 0.04,
      l: 0.1,
      extra: shadow + cheek(ox - 24, 1) + cheek(ox + 24 - 3 * t, 1 - 0.3 * t),
    }) +
    (o.lamp ? within(face, o.lamp) : "") +
    (o.freckles
      ? [
          [-33, 17],
          [-26, 21],
          [-20, 16],
          [19, 17],
          [25, 21],
          [30, 16],
        ]
          .map(([a, b]) => E(a + ox, b + fy, 1.5, 1.5, deep, 'opacity=".5"'))
          .join("")
      : "") +
    nose +
    eye(ox - ex, 1) +
    eye(ox + ex, 1 - 0.16 * t) +
    brow(ox - ex - 1, 1, 0) +
    brow(ox + ex + 1, 1 - 0.2 * t, 0) +
    wr +
    beard +
    mouth +
    (hideEar ? "" : ear(-W - 1 + 21 * t)) +
    top +
    over +
    gl +
    (o.add ?? "");
  return { back, front };
}

/** The back of a head. */
function headBack(o) {
  const hc = hairs[o.hair ?? "brown"],
    sk = skins[o.skin ?? "warm"],
    st = o.cut,
    light = mix(hc, "#ffe3c9", 0.55);
  const ears = [-1, 1].map((f) => vol(el(f * 48, 8, 8.5, 11.5), sk, { s: 3 })).join("");
  const nape = P(
    "M-40 6C-40 34-28 48-16 52H16C28 48 40 34 40 6Z",
    lin([sk, mix(sk, "#8a2f5a", 0.26)], 0, 0.3, 0, 1),
  );
  const whorl = S(
    "M-34-34Q-20-54 8-54M-28-18Q-20-34-4-40M10-34Q26-30 32-14",
    light,
    4.5,
    'opacity=".32"',
  );
  if (st === "curls" || st === "puffs")
    return {
      back: "",
      front:
        ears +
        nape +
        vol(cloud(0, -14, 52, 50, 15), hc, {
          s: 9,
          extra: S(
            "M-36-34a10 10 0 0 1 14-11M-12-46a10 10 0 0 1 16-4M14-42a9 9 0 0 1 14 4M-40-8a9 9 0 0 1 13-7M-16-18a10 10 0 0 1 15-5M10-16a9 9 0 0 1 14 2M-30 12a9 9 0 0 1 12-6M-4 8a9 9 0 0 1 14-3M20 12a8 8 0 0 1 12-1",
            light,
            3.6,
            'opacity=".36"',
          ),
        }) +
        (st === "puffs"
          ? [-1, 1]
              .map(
                (f) =>
                  vol(cloud(f * 50, -52, 25, 24, 9), hc, { s: 6 }) +
                  E(f * 36, -40, 8, 8, "#ffd35c"),
              )
              .join("")
          : ""),
    };
  const cap =
    st === "bob" || st === "bun"
      ? `M0-66C-40-66-56-38-55 0C-55 22-58 36-50 48Q-36 58 0 57Q36 58 50 48C58 36 55 22 55 0C56-38 40-66 0-66Z`
      : st === "long"
        ? `M0-66C-42-66-60-36-59 0C-58 40-66 70-60 104Q0 122 60 104C66 70 58 40 59 0C60-36 42-64 0-66Z`
        : st === "tousle"
          ? `M0-70C-6-78-20-76-24-68C-36-72-46-64-46-54C-58-48-60-32-56-18C-58-6-54 10-46 18Q-44 28-36 28Q-32 38-22 34Q-14 42-2 36Q8 42 16 35Q28 38 34 28Q44 28 46 17C54 8 58-8 55-20C60-34 54-50 44-54C42-66 30-72 20-67C14-76 4-76 0-70Z`
          : `M0-66C-40-66-57-38-55-6C-54 8-50 18-44 22Q-38 36-26 33Q0 44 26 33Q38 36 44 22C50 18 54 8 55-6C57-38 40-66 0-66Z`;
  let x = "";
  if (st === "pony")
    x =
      vol(`M-12-30C-26 0-24 50-8 84C0 92 8 90 12 82C26 50 26 0 12-30Z`, mix(hc, "#ffffff", 0.05), {
        s: 6,
      }) + E(0, -30, 14, 8, "#ff7a9c");
  if (st === "braids")
    x =
      S("M0-62Q5-20 0 34", mix(hc, "#2c1578", 0.3), 2.6, 'opacity=".5"') +
      [-1, 1]
        .map(
          (f) =>
            [22, 43, 63, 82]
              .map((y, i) => vol(el(f * (39 + i * 1.5), y + 4, 12 - i, 14), hc, { s: 4, steps: 2 }))
              .join("") + E(f * 45, 102, 7, 5, o.band ?? "#37c8e8"),
        )
        .join("");
  return { back: "", front: ears + nape + vol(cap, hc, { s: 9, extra: whorl }) + x };
}

/** Hands start at the wrist and point right. */
export function hand(kind, c) {
  const k = mix(c, "#8a2f2a", 0.42),
    fl = lin([mix(c, "#fff6ea", 0.18), c, mix(c, "#c0566a", 0.2)], 0, 0, 0.2, 1),
    _b = mix(c, "#b8505f", 0.1);
  const f = (p, w) => P(limb(p, w), c),
    m = (d) => P(d, fl),
    cr = (d, w = 2.2) => S(d, k, w, 'opacity=".42"');
  if (kind === "fist")
    return (
      m("M-10-12C6-19 24-18 30-8C35 2 31 14 20 16C10 19-2 17-10 13Z") +
      cr("M30-6q-9-3-14 0M31 2q-9-3-15 0M28 9q-8-2-12 0")
    );
  if (kind === "pen")
    return (
      f(
        [
          [12, -8],
          [27, -9],
          [40, 4],
        ],
        [13, 12, 8.5],
      ) +
      m("M-10-12C4-19 18-17 25-9C33 0 29 13 18 17C8 19-2 17-10 13Z") +
      cr("M25 5q-6-3-11-1M22 12q-5-2-9 0M22-6Q28-6 33-1") +
      P(
        limb(
          [
            [4, 5],
            [22, 6],
            [37, 7],
          ],
          [13, 12, 8.5],
        ),
        mix(c, "#fff6ea", 0.12),
      ) +
      cr("M12 12Q24 14 36 11")
    );
  if (kind === "point")
    return (
      f(
        [
          [10, -8],
          [26, -9],
          [43, -7],
        ],
        [15, 13, 10],
      ) +
      m("M-10-13C4-19 18-17 24-9C29 2 27 14 16 16C8 18-2 17-10 13Z") +
      cr("M26-2q-7-3-12-1M25 6q-6-2-11 0M26-4Q20-6 14-4") +
      P(
        limb(
          [
            [2, 9],
            [14, 7],
            [25, 1],
          ],
          [12, 11, 9],
        ),
        mix(c, "#fff6ea", 0.12),
      ) +
      cr("M10 13Q20 12 28 4")
    );
  if (kind === "wave")
    return (
      f(
        [
          [10, -10],
          [24, -18],
          [36, -25],
        ],
        [12, 11, 9],
      ) +
      f(
        [
          [14, -5],
          [32, -9],
          [47, -12],
        ],
        [12, 11, 9],
      ) +
      f(
        [
          [14, 2],
          [34, 2],
          [48, 3],
        ],
        [12, 11, 9],
      ) +
      f(
        [
          [12, 8],
          [28, 13],
          [40, 17],
        ],
        [11, 10, 8.5],
      ) +
      m("M-10-11C4-17 18-15 24-8C27 2 25 11 18 14C8 17-2 15-10 11Z") +
      f(
        [
          [0, -8],
          [7, -22],
          [12, -30],
        ],
        [13, 11, 9],
      )
    );
  if (kind === "cup")
    return (
      m("M-10-12C4-18 20-17 30-12C40-9 42-2 38 4C34 12 24 15 14 15C4 17-4 16-10 13Z") +
      cr("M40-2q-9-3-17-2M37 5q-8-2-15-1") +
      f(
        [
          [0, -9],
          [10, -19],
          [20, -22],
        ],
        [12, 11, 9],
      )
    );
  return (
    f(
      [
        [2, 8],
        [15, 17],
        [27, 19],
      ],
      [12, 11, 9],
    ) +
    m("M-10-12C6-18 22-18 35-13C45-10 48-4 45 1C46 7 40 11 30 12C18 16 2 17-10 13Z") +
    cr("M44-4q-8-3-17-2M45 2q-8-2-18-1") +
    cr("M8 15Q14 13 20 14", 1.8)
  );
}

export const shoe = (x, y, s, dir, c = "#ffffff") =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${n(dir < 0 ? -s * 100 : s * 100) / 100} ${n(s * 100) / 100})">${ground(dir ? 10 : 0, 26, dir ? 42 : 32, 8, 0.32)}${dir ? vol("M-18-8H14C16 4 30 6 40 12C46 16 44 26 40 26H-18C-24 26-24 0-18-8Z", c, { s: 4 }) + P("M-21 20H43Q44 27 39 27H-17Q-22 27-21 20Z", "#ff7f6e") : vol("M-18-8H18C24 4 26 26 20 26H-20C-26 26-24 4-18-8Z", c, { s: 4 }) + P("M-23 18H23Q24 27 18 27H-18Q-24 27-23 18Z", "#ff7f6e")}</g>`;

/** A person from joints in the picture's own measures. Layers: behind, arms behind, trunk, head, arms before. */
export function person(o) {
  const s = o.s ?? 1,
    kid = o.kid,
    sw = o.sw ?? (kid ? 50 : 66),
    hw = o.hw ?? (kid ? 46 : 58),
    c = o.top,
    sk = skins[o.skin ?? "warm"];
  const [cx, cy] = o.chest,
    [px, py] = o.hip,
    ang = (Math.atan2(py - cy, px - cx) * 180) / Math.PI - 90,
    len = Math.hypot(px - cx, py - cy) / s;
  const rot = (ang * Math.PI) / 180,
    at = (x, y) => [
      cx + s * (x * Math.cos(rot) - y * Math.sin(rot)),
      cy + s * (x * Math.sin(rot) + y * Math.cos(rot)),
    ];
  const H = o.behind ? headBack(o) : head(o);
  const hx = o.head[0],
    hy = o.head[1],
    hs = s * (o.hs ?? 1);
  const wrap = (inner) =>
    inner &&
    `<g transform="translate(${n(hx)} ${n(hy)}) rotate(${n(o.tilt ?? 0)}) scale(${(n(hs * 100) / 100) * (o.left ? -1 : 1)} ${n(hs * 100) / 100})">${inner}</g>`;
  // Mirrored heads keep the light where it is.
  let HH = H;
  if (o.left) {
    lx = -1;
    HH = o.behind ? headBack(o) : head(o);
    lx = 1;
  }
  const ap = Math.min(64, len * 0.45),
    body = `M-19-6C-21 5-${n(sw * 0.42)} 9-${n(sw * 0.64)} 14C-${n(sw - 1)} 20-${sw + 3} 36-${sw + 2} ${n(ap)}C-${sw + 1} ${n(ap + len * 0.2)}-${hw + 1} ${n(len * 0.72)}-${hw + 1} ${n(len - 9)}Q-${hw + 1} ${n(len)}-${hw - 8} ${n(len)}H${hw - 8}Q${hw + 1} ${n(len)} ${hw + 1} ${n(len - 9)}C${hw + 1} ${n(len * 0.72)} ${sw + 1} ${n(ap + len * 0.2)} ${sw + 2} ${n(ap)}C${sw + 3} 36 ${n(sw - 1)} 20 ${n(sw * 0.64)} 14C${n(sw * 0.42)} 9 21 5 19-6Z`;
  const trunk = `<g transform="translate(${n(cx)} ${n(cy)}) rotate(${n(ang)}) scale(${n(s * 100) / 100})">${vol(body, lin([mix(c, "#ffffff", 0.08), c, dim(c)], 0.1, 0, 0.7, 1), { s: 9, l: 0.07, steps: Q < 0.6 ? 18 : 9, shade: warm(c) ? "#8c2468" : "#2c1578", extra: o.wear?.(len, sw, hw) ?? "" })}${o.over?.(len, sw, hw) ?? ""}</g>`;
  const neckTop = [hx + (cx - hx) * 0.25, hy + (cy - hy) * 0.25];
  const nw = (kid ? 28 : 35) * s;
  const neck = P(
    limb([neckTop, [(hx + cx) / 2, (hy + cy) / 2 + 6 * s], at(0, 4)], [nw, nw, nw * 1.1]),
    lin([
      [0.25, mix(sk, "#8a2f5a", 0.42)],
      [0.85, mix(sk, "#8a2f5a", 0.26)],
    ]),
  );
  const lw = (kid ? 0.84 : 1) * s,
    tr = o.trousers ?? "#4a55a8";
  const legs = (o.legs ?? [])
    .map((q) => {
      const h = at(q.x ?? 0, len - 14),
        col = q.c ?? tr;
      return (
        shoe(q.foot[0], q.foot[1], lw, q.dir ?? 0, o.shoes) +
        vol(
          limb([h, q.knee, q.foot], [56 * lw, 46 * lw, 33 * lw]),
          lin([mix(col, "#fff", 0.08), col, dim(col)]),
          { s: 7 * lw, l: 0, shade: warm(col) ? "#8c2468" : "#2c1578" },
        )
      );
    })
    .join("");
  const skirt = o.skirt
    ? `<g transform="translate(${n(cx)} ${n(cy)}) rotate(${n(ang)}) scale(${n(s * 100) / 100})">${vol(`M-${hw - 4} ${n(len - 16)}C-${hw + 8} ${n(len + 20)}-${hw + 22} ${n(len + 60)}-${hw + 24} ${n(len + 82)}Q0 ${n(len + 100)} ${hw + 24} ${n(len + 82)}C${hw + 22} ${n(len + 60)} ${hw + 8} ${n(len + 20)} ${hw - 4} ${n(len - 16)}Z`, o.skirt, { s: 8, extra: S(`M-26 ${n(len + 10)}L-34 ${n(len + 92)}M4 ${n(len + 10)}L4 ${n(len + 96)}M32 ${n(len + 10)}L42 ${n(len + 90)}`, "#2c1578", 5, 'opacity=".12"') })}</g>`
    : "";
  const collar = o.collar
    ? `<g transform="translate(${n(cx)} ${n(cy)}) rotate(${n(ang)}) scale(${n(s * 100) / 100})">${o.collar}</g>`
    : "";
  const arm = (a) => {
    const w = (kid ? 0.82 : 1) * s * (a.w ?? 1),
      sh = a.sh ?? at(a.side * (sw - 20 * (kid ? 0.82 : 1)), kid ? 37 : 43),
      ac = a.c ?? c;
    const g = a.wr,
      e = a.el,
      da = a.ang ?? (Math.atan2(g[1] - e[1], g[0] - e[0]) * 180) / Math.PI,
      hsz = w * (a.hs ?? 1.05);
    const short = a.short,
      mid = [(sh[0] + e[0]) / 2, (sh[1] + e[1]) / 2];
    const hnd = `<g transform="translate(${n(g[0])} ${n(g[1])}) rotate(${n(da)}) scale(${n(hsz * 100) / 100} ${n(hsz * 100 * (a.mir ? -1 : 1)) / 100})">${a.hold ?? ""}${a.hand === "none" ? "" : hand(a.hand ?? "rest", sk)}${a.holdOver ?? ""}</g>`;
    const sf = lin([ac, mix(ac, "#ffffff", 0.05), dim(ac)], 0, 0, 0.3, 1),
      hl = (pts, w) => {
        const d = `M${pts
          .map((q) => `${n(q[0] - w * 0.14)} ${n(q[1] - w * 0.16)}`)
          .join("Q")
          .replace(/Q([^Q]*)Q/, "Q$1 ")}`;
        return [0.62, 0.42, 0.22].map((f) => S(d, "#fff", w * f, 'opacity=".05"')).join("");
      };
    const slv = (pts, ws, col) =>
      vol(limb(pts, ws), col, {
        s: 7.5 * w,
        l: 0,
        a: 0.065,
        shade: warm(ac) ? "#8c2468" : "#2c1578",
        extra: hl(pts, ws[0]),
      });
    const ul = Math.hypot(g[0] - e[0], g[1] - e[1]) || 1,
      gs = a.nocuff
        ? g
        : [g[0] - ((g[0] - e[0]) / ul) * 13 * w, g[1] - ((g[1] - e[1]) / ul) * 13 * w];
    const sleeve = short
      ? vol(limb([mid, e, g], [27 * w, 26 * w, 22 * w]), sk, { s: 4 * w, l: 0, shade: "#8a2f5a" }) +
        slv(
          [
            sh,
            [mid[0] * 0.8 + sh[0] * 0.2, mid[1] * 0.8 + sh[1] * 0.2],
            [mid[0] * 0.6 + e[0] * 0.4, mid[1] * 0.6 + e[1] * 0.4],
          ],
          [46 * w, 44 * w, 40 * w],
          sf,
        )
      : slv([sh, e, gs], [46 * w, 39 * w, 28 * w], sf);
    const cuff =
      short || a.nocuff
        ? ""
        : `<g transform="translate(${n(g[0])} ${n(g[1])}) rotate(${n((Math.atan2(g[1] - e[1], g[0] - e[0]) * 180) / Math.PI)}) scale(${n(w * 100) / 100})">${P(rr(-9, -16, 15, 32, 6), lin([mix(a.cuff ?? ac, "#fff", 0.22), a.cuff ?? ac, dim(a.cuff ?? ac)]))}</g>`;
    const cast = a.on
      ? `<g transform="translate(${n(e[0] * 0.35 + g[0] * 0.65 + 5 * w)} ${n(e[1] * 0.35 + g[1] * 0.65 + 17 * w)}) rotate(${n((Math.atan2(g[1] - e[1], g[0] - e[0]) * 180) / Math.PI)})">${glow(8 * w, 0, 74 * w, 27 * w, "#6a1f6e", 0.42)}</g>`
      : "";
    const jc = mix(c, "#ffffff", 0.03),
      jp = at(a.side * (sw - (kid ? 20 : 27)), 45),
      jr = kid ? 17 : 25;
    const joint =
      a.far || a.sh || ac !== c
        ? ""
        : E(
            jp[0],
            jp[1],
            jr * s,
            (jr + 3) * s,
            rad([
              [0, jc, 1],
              [0.45, jc, 0.8],
              [1, jc, 0],
            ]),
          );
    return cast + hnd + sleeve + cuff + joint;
  };
  const A = o.arms ?? [];
  if (o.parts)
    return [
      `<g${o.id ? ` id="${mark}-${o.id}"` : ""}>${wrap(HH.back)}${A.filter((a) => a.far)
        .map(arm)
        .join("")}${legs}${skirt}${neck}${trunk}${collar}${wrap(HH.front)}${A.filter((a) => a.mid)
        .map(arm)
        .join("")}</g>`,
      `<g${o.id ? ` id="${mark}-${o.id}-arms"` : ""}>${A.filter((a) => !a.far && !a.mid)
        .map(arm)
        .join("")}</g>`,
    ];
  return `<g${o.id ? ` id="${mark}-${o.id}"` : ""}>${wrap(HH.back)}${A.filter((a) => a.far)
    .map(arm)
    .join("")}${legs}${skirt}${neck}${trunk}${collar}${wrap(HH.front)}${A.filter((a) => !a.far)
    .map(arm)
    .join("")}</g>`;
}
/** Who lives in these pictures. */
export const cast = {
  marta: {
    skin: "rose",
    hair: "brown",
    cut: "bun",
    glasses: "#4f46e5",
    top: "#6a5cf2",
    over: (len) => cardigan("#6a5cf2", skins.rose, len),
  },
  jan: {
    skin: "brown",
    hair: "black",
    cut: "curls",
    top: "#23a08c",
    over: () => shirt("#ffffff", skins.brown),
  },
  alicja: {
    kid: 1,
    skin: "warm",
    hair: "red",
    cut: "braids",
    band: "#37c8e8",
    freckles: 1,
    top: "#ffb93f",
    wear: () => S("M-80 84H80M-80 112H80", "#fff3d6", 11, 'opacity=".85"'),
  },
  antoni: {
    kid: 1,
    skin: "rose",
    hair: "chestnut",
    cut: "tousle",
    top: "#22b3a6",
    over: () => hood("#22b3a6"),
  },
  zuzia: {
    kid: 1,
    skin: "deep",
    hair: "black",
    cut: "puffs",
    top: "#ff7f6e",
    over: () => round("#ff7f6e"),
  },
  olek: {
    kid: 1,
    skin: "pale",
    hair: "blond",
    cut: "boy",
    top: "#5b7bff",
    wear: () => P("M-80 70H80V104H-80Z", "#dfe6ff", 'opacity=".9"'),
    over: () => round("#5b7bff"),
  },
  maja: {
    kid: 1,
    skin: "tan",
    hair: "black",
    cut: "pony",
    top: "#f27fb0",
    over: () => round("#f27fb0"),
  },
  kuba: {
    kid: 1,
    skin: "brown",
    hair: "black",
    cut: "fade",
    top: "#8a6cf5",
    over: () => hood("#8a6cf5"),
  },
  mama: {
    skin: "warm",
    hair: "honey",
    cut: "bob",
    top: "#f07a68",
    over: () => shirt("#fff1e6", skins.warm),
  },
  urszula: {
    skin: "pale",
    hair: "grey",
    cut: "bob",
    old: 1,
    glasses: "#d2447f",
    top: "#e2628f",
    over: () =>
      shirt("#ffffff", skins.pale) +
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) =>
          E(-21 + i * 7, 20 + [0, 9, 15, 18, 15, 9, 0][i], 4.2, 4.2, i % 2 ? "#ffd35c" : "#37c8e8"),
        )
        .join(""),
  },
  babcia: {
    skin: "pale",
    hair: "grey",
    cut: "greybun",
    old: 1,
    glasses: "#b2558a",
    top: "#7b8cf6",
    over: () =>
      round("#7b8cf6") +
      [0, 1, 2, 3, 4]
        .map((i) => E(-18 + i * 9, 12 + [0, 4, 6, 4, 0][i], 4.6, 4.6, "#fff7ff"))
        .join(""),
  },
  director: {
    skin: "warm",
    hair: "dark",
    cut: "short",
    beard: 1,
    top: "#1f8f93",
    over: (len) => jacket("#1f8f93", skins.warm, len),
  },
};
export const hood = (c) =>
  vol(
    "M-34 6C-30-14-22-12-18-6Q0 18 18-6C22-12 30-14 34 6Q22 32 0 32Q-22 32-34 6Z",
    mix(c, "#2b1a88", 0.12),
    { s: 4 },
  ) + S("M-10 30V60M10 30V54", "#fff", 3.6, 'opacity=".9"');
const jacket = (c, skin, len = 200) =>
  P("M-28 12L0 92L28 12L0 26Z", "#f3f1ff") +
  P("M-6 40L0 34L6 40L5 88L0 96L-5 88Z", "#7c5cff") +
  shirt("#ffffff", skin) +
  vol(
    "M-27-2C-40 2-44 20-42 34L-30 40L-36 50L0 112L-2 84C-16 50-24 24-27-2Z",
    mix(c, "#2b1a88", 0.18),
    { s: 4 },
  ) +
  vol("M27-2C40 2 44 20 42 34L30 40L36 50L0 112L2 84C16 50 24 24 27-2Z", mix(c, "#2b1a88", 0.24), {
    s: 4,
  }) +
  S(`M0 112V${len}`, "#123f66", 3, 'opacity=".4"') +
  E(8, 134, 4, 4, "#cfeef0") +
  E(8, 164, 4, 4, "#cfeef0");
/** What people wear, drawn in the measures of the trunk. */
const shirt = (c = "#fffaf4", skin = skins.warm) =>
  P(
    "M-20.5-9C-19 10-8 30 0 46C8 30 19 10 20.5-9Z",
    lin([mix(skin, "#8a2f5a", 0.26), mix(skin, "#8a2f5a", 0.08), skin]),
  ) +
  vol("M-19-9C-27-5-31 4-30 12L-10 34L0 44L-6 26C-14 14-19 4-19-9Z", c, { s: 3 }) +
  vol("M19-9C27-5 31 4 30 12L10 34L0 44L6 26C14 14 19 4 19-9Z", c, { s: 3 });
const cardigan = (c, skin = skins.warm, len = 200) =>
  P(`M-28 14L0 84L28 14L0 30Z`, "#fffaf4") +
  S(`M0 44V84`, "#d9d4f0", 2.4) +
  shirt("#ffffff", skin) +
  S(`M-29 13L0 86V${len}`, mix(c, "#2b1a88", 0.3), 3.4, 'opacity=".55"') +
  S(`M29 13L0 86`, mix(c, "#2b1a88", 0.3), 3.4, 'opacity=".35"') +
  [104, 130, 156].map((y) => E(7, y, 3.4, 3.4, "#fff", 'opacity=".9"')).join("");
export const round = (c) => S("M-20-4Q0 16 20-4", mix(c, "#ffffff", 0.3), 7);
export const doc = (w, h, inner) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}"><defs>${D.join("")}</defs>${inner}</svg>`
    .replace(/ \/>/g, "/>")
    .replace(/ +>/g, ">");
