import { E, el, G, glow, ground, lin, mark, mix, n, once, P, R, rad, rr, S, vol } from "./kit.mjs";

/** Chestnut leaf: broad fingers that are widest near their tips and touch each other. */
export const leaf = (x, y, s, rot, c = "#3fb68b") => {
  const A = [
      [-122, 0.6],
      [122, 0.6],
      [-82, 0.84],
      [82, 0.84],
      [-41, 0.98],
      [41, 0.98],
      [0, 1.06],
    ],
    tip = mix(c, c === "#e8b64a" || c === "#ef7b5c" ? "#c8502e" : "#e9b23c", 0.5);
  const f = lin(
    [
      [0, mix(c, "#1b4a8a", 0.22)],
      [0.5, c],
      [1, tip],
    ],
    0,
    1,
    0,
    0,
  );
  const id = once(
    `leaf${c}`,
    () =>
      `<g fill="${f}" stroke="${mix(c, "#f6ffd8", 0.5)}" stroke-width="1.2" stroke-opacity=".55">${A.map(([a, k]) => `<path transform="rotate(${a}) scale(${k})" d="M0 0C-2-12-12-26-13.5-41C-14-50-6-53 0-61C6-53 14-50 13.5-41C12-26 2-12 0 0Z"/>`).join("")}</g><path d="M0 0V-52M0 0L-32-37M0 0L32-37M0 0L-41-7M0 0L41-7" stroke="#fff6d2" stroke-opacity=".55" stroke-width="1.8" fill="none" stroke-linecap="round"/>`,
  );
  return `<use href="#${id}" transform="translate(${n(x)} ${n(y)}) rotate(${rot}) scale(${s})"/>`;
};
/** The prickly shell, half open, with its conker. */
export const husk = (x, y, s = 1, rot = 0) =>
  G(
    x,
    y,
    s,
    ground(3, 24, 32, 8, 0.34) +
      [...Array(15)]
        .map((_, i) => {
          const a = (i / 15) * 6.283;
          return S(
            `M${n(22 * Math.cos(a))} ${n(19 * Math.sin(a))}L${n(31 * Math.cos(a + 0.08))} ${n(27 * Math.sin(a + 0.08))}`,
            "#86b64e",
            4,
          );
        })
        .join("") +
      vol(el(0, 0, 26, 23), "#8fc25a", { s: 5 }) +
      P("M-17-9Q0-22 17-9Q22 8 0 14Q-22 8-17-9Z", "#f6efd0") +
      vol(el(0, -2, 13, 10.5), "#8f4526", { s: 3 }) +
      E(-4, -6, 3.4, 2, "#fff", 'opacity=".75"'),
    { rot },
  );
export const conker = (x, y, s = 1, rot = 0) =>
  G(
    x,
    y,
    s,
    ground(2, 13, 18, 5, 0.35) +
      vol(el(0, 0, 15, 13), "#8f4526", { s: 4, l: 0.1 }) +
      E(-4, 6, 7, 4, "#f0cfa6", 'opacity=".9" transform="rotate(-18)"') +
      E(-5, -6, 3.6, 2.2, "#fff", 'opacity=".75" transform="rotate(-30 -5 -6)"'),
    { rot },
  );
/** The little man of chestnuts and matches that every autumn class makes. */
export const conkerMan = (x, y, s = 1) =>
  G(
    x,
    y,
    s,
    ground(0, 34, 30, 6, 0.3) +
      S("M-7 14L-11 33M7 14L11 33M-13-2L-27-10M13-2L27-12", "#e8bd84", 4) +
      vol(el(0, 3, 17, 15), "#8f4526", { s: 4 }) +
      vol(el(0, -20, 12, 11), "#a5552f", { s: 3 }) +
      P("M-13-27Q0-42 13-27Q0-23-13-27Z", "#d9a45f") +
      S("M0-35v-5", "#b97f45", 3.4) +
      E(-4, -20, 1.7, 2, "#fff") +
      E(4, -20, 1.7, 2, "#fff") +
      S("M-3.500-15q3.500 3 7 0", "#fff", 1.6),
  );
const hills = (x, y, w, h) =>
  P(
    `M${x} ${n(y + h * 0.72)}C${n(x + w * 0.2)} ${n(y + h * 0.58)} ${n(x + w * 0.42)} ${n(y + h * 0.56)} ${n(x + w * 0.62)} ${n(y + h * 0.64)}C${n(x + w * 0.76)} ${n(y + h * 0.69)} ${n(x + w * 0.9)} ${n(y + h * 0.62)} ${n(x + w)} ${n(y + h * 0.6)}V${y + h}H${x}Z`,
    lin(["#b5e8e0", "#86d3c4"]),
  ) +
  P(
    `M${x} ${n(y + h * 0.86)}Q${n(x + w * 0.4)} ${n(y + h * 0.74)} ${x + w} ${n(y + h * 0.84)}V${y + h}H${x}Z`,
    lin(["#8ddc9c", "#4fb98f"]),
  );
export const setSquare = (x, y, s = 1, rot = 0) =>
  G(
    x,
    y,
    s,
    `<path d="M0 0H190L0-120ZM26-20H112L26-74Z" fill-rule="evenodd" fill="#2b1f78" opacity=".16" transform="translate(4 7)"/><path d="M0 0H190L0-120ZM26-20H112L26-74Z" fill-rule="evenodd" fill="${lin(
      [
        [0, "#7fe8ff", 0.85],
        [1, "#5a8bff", 0.8],
      ],
      0,
      0,
      1,
      1,
    )}"/>${S("M14-6v-7M28-6v-5M42-6v-5M56-6v-7M70-6v-5M84-6v-5M98-6v-7M112-6v-5M126-6v-5M140-6v-7", "#fff", 2)}`,
    { rot },
  );
/** A window with the school's chestnut tree behind it. */
export function win(x, y, w, h, o = {}) {
  const cols = o.cols ?? 2,
    f = o.f ?? 16,
    id = `${mark}-w${Math.round(x)}x${Math.round(y)}`;
  const L = o.leaves ?? [
    [0.1, 0.06, 0.9, 160],
    [0.3, 0.02, 1.1, 190],
    [0.52, 0.08, 0.9, 170],
    [0.2, 0.24, 1, 140],
    [0.42, 0.26, 0.85, 200],
    [0.06, 0.4, 0.9, 110],
  ];
  const u = h / 420,
    greens = ["#3fb68b", "#8ccf63", "#e8b64a", "#2f9f88", "#58c27f", "#ef9a4c"];
  const tree = `<g>${P(`M${n(x - 20 * u)} ${n(y + h * 0.2)}Q${n(x + w * 0.3)} ${n(y + h * 0.05)} ${n(x + w * 0.62)} ${n(y + h * 0.02)}L${n(x + w * 0.6)} ${n(y + h * 0.05)}Q${n(x + w * 0.3)} ${n(y + h * 0.12)} ${n(x - 20 * u)} ${n(y + h * 0.3)}Z`, "#8a6a86")}${L.map(([a, b, s, r], i) => leaf(x + w * a, y + h * b, s * u * 1.35, r, greens[i % 5])).join("")}</g>`;
  const panes = `<clipPath id="${id}"><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${14}"/></clipPath><g clip-path="url(#${id})">${R(x, y, w, h, 0, lin(["#a9dcff", "#d9f1ff", "#fff4e2"]))}${glow(x + w * 0.78, y + h * 0.2, w * 0.5, w * 0.5, "#fffbe6", 0.95)}${hills(...(o.view ? [o.view[0], y, o.view[1], h] : [x, y, w, h]))}${o.behind ?? ""}${o.noTree ? "" : tree}${P(`M${x + w * 0.62} ${y}h${w * 0.16}L${x + w * 0.3} ${y + h}h${-w * 0.16}Z`, "#fff", 'opacity=".2"')}${P(`M${x + w * 0.84} ${y}h${w * 0.05}L${x + w * 0.57} ${y + h}h${-w * 0.05}Z`, "#fff", 'opacity=".2"')}</g>`;
  let bars = "";
  for (let i = 1; i < cols; i++)
    bars += R(x + (w * i) / cols - f * 0.4, y, f * 0.8, h, 0, lin(["#fff", "#dcdcfb"], 0, 0, 1, 0));
  if (o.cross !== 0)
    bars += R(x, y + h * (o.cross ?? 0.34) - f * 0.3, w, f * 0.6, 0, lin(["#fff", "#d6d6f8"]));
  const frame = `<path d="${rr(x - f, y - f, w + 2 * f, h + 2 * f, 22)}${rr(x, y, w, h, 12)}" fill-rule="evenodd" fill="${lin(["#ffffff", "#eef0ff", "#cfd0f6"], 0, 0, 1, 1)}"/>`;
  const sill =
    o.sill === 0
      ? ""
      : P(rr(x - f * 2, y + h + f * 0.6, w + 4 * f, f * 1.7, 9), lin(["#ffffff", "#cfcdf4"])) +
        glow(x + w / 2, y + h + f * 3.2, w * 0.6, f * 1.6, "#4a37a8", 0.22);
  return (
    P(rr(x - f + 5, y - f + 9, w + 2 * f, h + 2 * f, 24), "#5b49c8", 'opacity=".13"') +
    panes +
    bars +
    frame +
    sill
  );
}
/** Light that falls through a window. */
export const beam = (d, op = 0.5, c = "#fff") =>
  P(
    d,
    lin(
      [
        [0, c, op],
        [1, c, 0],
      ],
      0.1,
      0,
      0.6,
      1,
    ),
  );
export function board(x, y, w, h, chalk = "", o = {}) {
  const f = o.f ?? 15;
  return (
    glow(x + w / 2, y + h + 20, w * 0.58, 46, "#3a2a9a", 0.25) +
    vol(rr(x - f, y - f, w + 2 * f, h + 2 * f, 20), "#f0b889", { s: 4 }) +
    vol(rr(x, y, w, h, 10), lin(["#2f8f8c", "#23727f", "#2c5688"], 0, 0, 1, 1), { s: 5, l: 0 }) +
    P(
      `M${x + w * 0.08} ${y}h${w * 0.22}L${x + w * 0.1} ${y + h}H${x}V${y + h * 0.4}Z`,
      "#c9fff5",
      'opacity=".09"',
    ) +
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${chalk}</g>` +
    (o.tray === 0
      ? ""
      : P(rr(x + w * 0.08, y + h + f - 3, w * 0.84, 13, 6), lin(["#ffd9b0", "#d79a6c"])) +
        R(x + w * 0.16, y + h + f - 10, 34, 8, 4, "#fff") +
        R(x + w * 0.16 + 42, y + h + f - 10, 24, 8, 4, "#ffe08a") +
        R(x + w * 0.7, y + h + f - 18, 56, 16, 5, lin(["#7d8cff", "#5546d6"])))
  );
}
export const pot = (x, y, s, kind = 0, c = "#ff8f6b") => {
  const g = ["#46c39b", "#2ea18b", "#7bd28d"];
  const stalk = (a, l, w, i) =>
    `<path transform="rotate(${a})" d="M0 0C${-w}-${l * 0.4}-${w}-${l * 0.75} 0-${l}C${w}-${l * 0.75} ${w}-${l * 0.4} 0 0Z" fill="${lin([mix(g[i % 3], "#eaffd0", 0.3), g[i % 3], mix(g[i % 3], "#23408c", 0.3)], 0, 0, 1, 0.8)}"/><path transform="rotate(${a})" d="M0-8V-${n(l * 0.82)}" stroke="#eaffd9" stroke-opacity=".4" stroke-width="2"/>`;
  const L =
    kind === 0
      ? [
          [-62, 74, 15, 1],
          [60, 78, 15, 1],
          [-36, 100, 17, 0],
          [38, 104, 17, 2],
          [-12, 122, 18, 1],
          [14, 116, 18, 0],
        ]
      : kind === 1
        ? [
            [-30, 130, 8, 1],
            [26, 122, 8, 1],
            [-16, 150, 9, 0],
            [14, 156, 9, 2],
            [0, 170, 9, 0],
          ]
        : [
            [-80, 60, 17, 1],
            [80, 60, 17, 1],
            [-50, 70, 18, 0],
            [50, 72, 18, 2],
            [-20, 76, 19, 2],
            [20, 80, 19, 0],
          ];
  return G(
    x,
    y,
    s,
    ground(0, 54, 54, 10, 0.3) +
      L.map((a) => stalk(...a)).join("") +
      vol("M-34-4H34L27 46Q26 54 17 54H-17Q-26 54-27 46Z", c, { s: 6 }) +
      vol(rr(-39, -12, 78, 17, 8), mix(c, "#fff", 0.12), { s: 3 }),
  );
};
export const pencil = (x, y, a, l = 90, c = "#ffc247", s = 1) =>
  G(
    x,
    y,
    s,
    P("M0 0L14-5.500V5.500Z", "#f6d6b4") +
      P("M0 0L5-2V2Z", "#443a66") +
      R(14, -5.5, l, 11, 0, lin([mix(c, "#fff", 0.45), c, mix(c, "#6a2a8a", 0.25)])) +
      R(14 + l, -5.5, 7, 11, 0, "#d7d9f2") +
      R(21 + l, -5.5, 11, 11, 4, "#ff8aa0"),
    { rot: a },
  );
export const cup = (x, y, s = 1, c = "#5f7bff") =>
  G(
    x,
    y,
    s,
    ground(0, 44, 36, 8, 0.3) +
      pencil(-12, -62, 82, 50, "#ff7a8a") +
      pencil(2, -74, 92, 60, "#ffc247") +
      pencil(14, -56, 101, 46, "#32c2b0") +
      vol("M-27-24H27L23 36Q22 44 14 44H-14Q-22 44-23 36Z", c, { s: 6 }) +
      E(0, -24, 27, 6, mix(c, "#fff", 0.35)),
  );
export const book = (x, y, w, c, h = 16) =>
  vol(rr(x, y, w, h, 5), c, { s: 3, steps: 2 }) +
  R(x + w - 20, y + 3.5, 22, h - 7, 2, "#fffdf6") +
  R(x + 12, y + h / 2 - 1.5, 26, 3, 1.5, "#fff", 'opacity=".6"');
export const globe = (x, y, s = 1) =>
  G(
    x,
    y,
    s,
    ground(0, 84, 48, 9, 0.3) +
      P("M-8 60H8L12 76H-12Z", "#c98a56") +
      vol(rr(-34, 72, 68, 13, 6), "#e2a36c", { s: 3 }) +
      S("M-34-42A56 56 0 1 0 38 42", "#e6c27a", 6) +
      vol(el(0, 0, 48), rad(["#a9ecff", "#4a9dff", "#3553cf"], 0.34, 0.28, 0.82), {
        s: 7,
        extra:
          P(
            "M-40-20C-30-44-8-48 0-38C6-28-10-24-8-12C-6 0-20-2-22 10C-24 22-42 10-46 0Z",
            "#63d59b",
          ) +
          P(
            "M12-22C24-36 46-24 50-4C48 14 34 30 20 34C10 32 18 18 8 10C0 0 2-12 12-22Z",
            "#3fbf8a",
          ) +
          P("M-20 28C-8 22 2 30 2 42H-18Z", "#3fbf8a"),
      }),
  );
/** A paper that lies on a table, seen from in front. */
export const sheet = (d, inner = "") =>
  `<path d="${d}" fill="#2b1f78" opacity=".14" transform="translate(5 9)"/>${P(d, lin(["#ffffff", "#f1f2ff"], 0, 0, 1, 1))}${inner}`;
export const wall = (w, h, a = "#e9f4ff", b = "#e4dcff", c = "#ffe9dc") =>
  R(0, 0, w, h, 0, lin([a, b, c], 0, 0, 0.9, 1));

/** Paper solids on a shelf. */
export const solids = (x, y, s = 1) =>
  G(
    x,
    y,
    s,
    ground(60, 2, 90, 8, 0.22) +
      P("M0 0V-44L22-54L46-46V0L24 4Z", lin(["#8fe6ff", "#4aa8f0"])) +
      P("M0-44L22-54L46-46L24-38Z", "#d2f6ff") +
      P("M24-38L46-46V0L24 4Z", "#2f7fd8", 'opacity=".5"') +
      P("M62 2L88-66L116 0Q88 10 62 2Z", lin(["#ffb3c4", "#ff6f8b"], 0, 0, 1, 0)) +
      P("M88-66L116 0Q102 6 90 6Z", "#b52f6a", 'opacity=".25"'),
  );
export const books = (
  x,
  y,
  s = 1,
  L = [
    ["#ff8f6b", 64, 18],
    ["#5f7bff", 78, 22],
    ["#2fbfa6", 70, 16],
    ["#ffc247", 60, 20],
    ["#9a6cf5", 74, 18],
  ],
) => {
  let q = 0;
  return G(
    x,
    y,
    s,
    L.map(([c, h, w], _i) => {
      const b =
        vol(rr(q, -h, w, h, 4), c, { s: 3, steps: 2 }) +
        R(q + w * 0.25, -h + 10, w * 0.5, 5, 2, "#fff", 'opacity=".7"');
      q += w + 1;
      return b;
    }).join(""),
  );
};

/** The window's light on a wall or a table, with the shade of leaves in it. d: [x, y, w, h, skew] */
export const sunPatch = (x, y, w, h, k = 60, op = 0.5) => {
  const q = (a, b, c, d) =>
    `M${n(x + w * a + k * b)} ${n(y + h * b)}L${n(x + w * c + k * b)} ${n(y + h * b)}L${n(x + w * c + k * d)} ${n(y + h * d)}L${n(x + w * a + k * d)} ${n(y + h * d)}Z`;
  const f = lin(
    [
      [0, "#fffdf0", op],
      [1, "#fff1f6", op * 0.35],
    ],
    0,
    0,
    0.6,
    1,
  );
  return P(
    q(0, 0, 0.46, 0.32) + q(0.54, 0, 1, 0.32) + q(0, 0.38, 0.46, 1) + q(0.54, 0.38, 1, 1),
    f,
  );
};

export const cloudlet = (x, y, s, o = 0.9) =>
  G(
    x,
    y,
    s,
    P(
      "M-88 30A30 30 0 0 1-66-18A44 44 0 0 1 14-34A36 36 0 0 1 72-8A24 24 0 0 1 82 30Z",
      lin([
        [0, "#ffffff", o],
        [1, "#ffffff", o * 0.35],
      ]),
    ),
  );
export const backpack = (x, y, c, k = 1) =>
  G(
    x,
    y,
    k,
    S("M-22-70Q0-104 22-70", mix(c, "#2c1578", 0.3), 9) +
      vol("M-56 60V-20C-56-60-36-76 0-76C36-76 56-60 56-20V60Q56 70 46 70H-46Q-56 70-56 60Z", c, {
        s: 9,
      }) +
      vol(rr(-40, 6, 80, 50, 14), mix(c, "#ffffff", 0.16), { s: 5 }) +
      S("M-28 22H28", mix(c, "#2c1578", 0.35), 4) +
      S("M-44-22H44", mix(c, "#2c1578", 0.3), 4, 'opacity=".5"'),
  );
