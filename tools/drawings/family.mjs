import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, G, vol, lin, rr, glow, ground, person, cast } = K;
K.begin(0.8, "f");
let s = V.wall(1344, 768, "#dfe6ff", "#e6d6ff", "#ffdccb");
// the evening outside
s +=
  V.win(70, 70, 250, 300, {
    leaves: [
      [0.1, 0.03, 1, 165],
      [0.5, 0.0, 1, 190],
      [0.2, 0.25, 0.9, 145],
    ],
  }) +
  P(
    rr(70, 70, 250, 300, 12),
    lin([
      [0, "#6a5cf2", 0.3],
      [1, "#ff9a8a", 0.34],
    ]),
  ) +
  V.pot(280, 352, 0.55, 0, "#ff8f6b") +
  V.conkerMan(112, 356, 0.9);
// kitchen shelf
s +=
  vol(rr(900, 150, 390, 15, 7), "#f0b889", { s: 3 }) +
  vol(rr(930, 96, 52, 54, 10), "#37b9e0", { s: 4 }) +
  S("M982 108q18 2 16 16t-16 14", "#37b9e0", 7) +
  vol(rr(1010, 104, 46, 46, 10), "#ff8f9f", { s: 4 }) +
  S("M1056 114q16 2 14 13t-14 12", "#ff8f9f", 6) +
  vol(rr(1090, 74, 54, 76, 14), "#ffd35c", { s: 5 }) +
  vol(rr(1086, 66, 62, 18, 8), "#fff", { s: 2 }) +
  V.pot(1224, 104, 0.85, 2, "#8f7bff");
s +=
  vol(rr(900, 316, 420, 15, 7), "#f0b889", { s: 3 }) +
  [
    [930, "#ffffff"],
    [1010, "#e4ecff"],
    [1190, "#ffe3d6"],
  ]
    .map(([x, c]) =>
      vol(`M${x} 280H${x + 62}Q${x + 58} 316 ${x + 31} 316Q${x + 4} 316 ${x} 280Z`, c, { s: 4 }),
    )
    .join("");
// the lamp
s += S("M690 0V46", "#5546d6", 5) + glow(690, 300, 560, 360, "#ffe2a0", 0.55);
const m = person({
  ...cast.mama,
  id: "mama",
  parts: 1,
  s: 1.6,
  head: [398, 250],
  tilt: 6,
  chest: [378, 348],
  hip: [352, 660],
  turn: 0.62,
  nod: 0.1,
  arms: [
    { side: -1, el: [238, 566], wr: [326, 652], hand: "rest", ang: 14, mir: 1, on: 1 },
    {
      side: 1,
      el: [520, 566],
      wr: [548, 486],
      hand: "fist",
      ang: -78,
      hold: G(
        30,
        -6,
        1,
        P("M-6 0L74-30Q86 0 74 30Z", "#e0a052") +
          P("M-6 0L66-26Q75 0 66 26Z", "#ffd66b") +
          E(48, -9, 8, 8, "#ef5b52") +
          E(36, 8, 7, 7, "#ef5b52") +
          S("M58 8l6 5", "#3f9f5b", 5),
      ),
    },
  ],
});
const a = person({
  ...cast.antoni,
  id: "antoni",
  parts: 1,
  s: 1.5,
  head: [726, 330],
  tilt: -5,
  left: 1,
  chest: [728, 424],
  hip: [730, 660],
  turn: 0.4,
  mouth: "open",
  arms: [
    { side: -1, el: [624, 592], wr: [650, 636], hand: "point", ang: 40, mir: 1, on: 1 },
    { side: 1, el: [836, 590], wr: [806, 640], hand: "rest", ang: 150, on: 1 },
  ],
});
const b = person({
  ...cast.babcia,
  id: "babcia",
  parts: 1,
  s: 1.52,
  head: [1000, 286],
  tilt: -6,
  left: 1,
  chest: [1022, 380],
  hip: [1040, 660],
  turn: 0.6,
  nod: 0.3,
  eyes: "happy",
  arms: [
    { side: 1, el: [1160, 582], wr: [1080, 632], hand: "rest", ang: 176, on: 1 },
    { side: -1, el: [930, 586], wr: [1000, 640], hand: "rest", ang: 14, mir: 1 },
  ],
});
s += m[0] + b[0] + a[0];
s +=
  vol("M-40 590Q672 556 1384 590V800H-40Z", lin(["#ffe0bd", "#f9c295", "#d99aa8"], 0, 0, 0.3, 1), {
    s: 7,
  }) + glow(690, 660, 460, 120, "#fff6d0", 0.6);
// a paper pizza in eighths, one of them in mum's hand
const px = 690,
  py = 688,
  rx = 176,
  ry = 62,
  at = (t, f = 1) =>
    [px + rx * f * Math.cos(t), py + ry * f * Math.sin(t)].map((v) => K.n(v)).join(" ");
s += ground(px + 4, py + 18, 210, 66, 0.32);
for (let i = 0; i < 8; i++)
  if (i !== 5) {
    const t0 = (i * Math.PI) / 4 + 0.03,
      t1 = ((i + 1) * Math.PI) / 4 - 0.03,
      c = (t0 + t1) / 2,
      o = `transform="translate(${K.n(Math.cos(c) * 5)} ${K.n(Math.sin(c) * 3)})"`;
    s += `<g ${o}>${P(`M${px} ${py}L${at(t0)}A${rx} ${ry} 0 0 1 ${at(t1)}Z`, "#b9713f", 'transform="translate(0 8)"')}${P(`M${px} ${py}L${at(t0)}A${rx} ${ry} 0 0 1 ${at(t1)}Z`, lin(["#f0b768", "#dd9448"]))}${P(`M${px} ${py}L${at(t0, 0.86)}A${K.n(rx * 0.86)} ${K.n(ry * 0.86)} 0 0 1 ${at(t1, 0.86)}Z`, lin(["#ffe08a", "#ffc850"]))}${[
      [0.62, -0.14, 10],
      [0.44, 0.16, 9],
      [0.72, 0.2, 8],
    ]
      .map(([f, d, r]) =>
        E(px + rx * f * Math.cos(c + d), py + ry * f * Math.sin(c + d), r, r * 0.5, "#ef5b52"),
      )
      .join(
        "",
      )}${E(px + rx * 0.6 * Math.cos(c + 0.02), py + ry * 0.6 * Math.sin(c + 0.02), 5, 2.4, "#3f9f5b")}</g>`;
  }
s += m[1] + b[1] + a[1];
// scissors, crayons, tea
const mug = (x, y, c) =>
  S(`M${x + 26} ${y - 20}q24 2 20 20t-24 14`, c, 8) +
  ground(x, y + 32, 40, 8, 0.3) +
  vol(
    `M${x - 30} ${y - 34}H${x + 30}L${x + 26} ${y + 22}Q${x + 24} ${y + 32} ${x + 14} ${y + 32}H${x - 14}Q${x - 24} ${y + 32} ${x - 26} ${y + 22}Z`,
    c,
    { s: 5 },
  ) +
  E(x, y - 34, 30, 7, "#fff3e2") +
  E(x, y - 33, 24, 5, "#b4623a") +
  S(
    `M${x - 8} ${y - 50}q-8-10 0-20t0-20M${x + 10} ${y - 50}q-8-10 0-20`,
    "#fff",
    5,
    'opacity=".55"',
  );
s +=
  mug(1150, 684, "#37b9e0") +
  V.pencil(196, 742, -14, 70, "#ff7a8a") +
  V.pencil(236, 716, 8, 70, "#32c2b0") +
  G(
    420,
    722,
    1,
    `${S("M0 0L74-22M4-26L74 2", "#c9d2f2", 9)}<g fill="none" stroke="#7c5cff" stroke-width="9"><ellipse cx="-18" cy="8" rx="19" ry="12" transform="rotate(-16 -18 8)"/><ellipse cx="-14" cy="-32" rx="19" ry="12" transform="rotate(22 -14 -32)"/></g>${E(38, -12, 4, 4, "#5546d6")}`,
  );
// the shade of the lamp hangs in front
s +=
  vol("M612 120Q618 44 690 44Q762 44 768 120Q690 136 612 120Z", "#6a5cf2", { s: 8 }) +
  E(690, 122, 77, 11, "#fff0c4");
export default K.doc(1344, 768, s);
