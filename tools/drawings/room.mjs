import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, R, G, vol, lin, rr, ground, person, cast } = K;
K.begin(0.65, "r");
let s = V.wall(1344, 768);
s +=
  P("M0 430H1344V768H0Z", lin(["#ffe2cc", "#f5c0b0", "#cf9fd2"])) +
  R(0, 418, 1344, 14, 0, lin(["#ffffff", "#d9d5fb"]));
const W = { f: 13, cols: 1 };
s +=
  V.win(690, 50, 176, 300, {
    ...W,
    view: [690, 612],
    leaves: [
      [0.1, 0.02, 1, 170],
      [0.66, 0.04, 1, 195],
      [0.3, 0.26, 0.9, 150],
    ],
  }) +
  V.win(906, 50, 176, 300, {
    ...W,
    view: [690, 612],
    leaves: [
      [0.2, 0.0, 1, 165],
      [0.62, 0.14, 1, 200],
    ],
  }) +
  V.win(1122, 50, 176, 300, {
    ...W,
    view: [690, 612],
    leaves: [
      [0.1, 0.03, 1, 175],
      [0.6, 0.0, 0.9, 190],
    ],
  });
s +=
  V.pot(736, 336, 0.52, 2, "#ff8f6b") +
  V.conkerMan(1032, 332, 0.85) +
  V.pot(1244, 334, 0.5, 0, "#8f7bff");
const chalk = `${S("M250 196H424L322 56Z", "#fff", 5) + S("M322 56V196", "#ffe08a", 4, 'stroke-dasharray="11 10"') + S("M322 178h18v18", "#8ef0ff", 4)}<circle cx="100" cy="76" r="44" stroke="#fff" stroke-width="4" opacity=".35"/>${S("M30 170Q90 120 150 164T214 150", "#d6fff6", 26, 'opacity=".12"')}`;
s += V.board(90, 72, 500, 254, `<g transform="translate(90 72)">${chalk}</g>`, { f: 12 });
s +=
  V.beam("M700 60H860L620 768H250Z", 0.3) +
  V.beam("M916 60H1076L960 768H640Z", 0.28) +
  V.beam("M1130 60H1290L1300 768H1010Z", 0.24) +
  V.sunPatch(400, 440, 210, 90, -70, 0.55) +
  V.sunPatch(700, 440, 210, 90, -70, 0.5);
// the pupil on duty wipes the board
s += person({
  ...cast.antoni,
  over: null,
  id: "antoni",
  behind: 1,
  s: 0.9,
  head: [188, 248],
  tilt: 6,
  chest: [180, 300],
  hip: [176, 420],
  trousers: "#3f4a9c",
  legs: [
    { x: -16, knee: [162, 490], foot: [160, 560] },
    { x: 18, knee: [196, 490], foot: [198, 560] },
  ],
  arms: [
    { side: -1, el: [126, 368], wr: [134, 416], hand: "rest", ang: 80 },
    {
      side: 1,
      far: 0,
      sh: [206, 326],
      el: [250, 290],
      wr: [262, 220],
      hand: "fist",
      ang: -80,
      hold: P(rr(18, -24, 26, 48, 7), lin(["#ffd35c", "#ff9f5c"])),
    },
  ],
});
const desk = (x, y, w, k, sheets = 2) => {
  const d = 54 * k,
    q = w * 0.06,
    t = 13 * k;
  let o = ground(x + w / 2, y + 96 * k, w * 0.56, 20 * k, 0.26);
  o +=
    [
      [x + 22 * k, 1],
      [x + w - 32 * k, 1],
    ]
      .map(([a]) => R(a, y, 10 * k, 104 * k, 4, "#7b78d8"))
      .join("") +
    P(
      `M${x} ${y}H${x + w}V${y + t - 6}Q${x + w} ${y + t} ${x + w - 8} ${y + t}H${x + 8}Q${x} ${y + t} ${x} ${y + t - 6}Z`,
      lin(["#e0a07a", "#c98496"]),
    ) +
    P(
      `M${K.n(x + q)} ${K.n(y - d)}H${K.n(x + w - q)}L${x + w} ${y + 2}H${x}Z`,
      lin(["#ffe3c4", "#f7c79b"]),
      `stroke="#fff0dc" stroke-width="2" stroke-linejoin="round"`,
    );
  for (let i = 0; i < sheets; i++) {
    const c = x + w * (0.27 + 0.46 * i);
    o +=
      P(
        `M${K.n(c - 32 * k)} ${K.n(y - d * 0.78)}H${K.n(c + 26 * k)}L${K.n(c + 34 * k)} ${K.n(y - d * 0.18)}H${K.n(c - 36 * k)}Z`,
        "#fff",
      ) +
      S(
        `M${K.n(c - 18 * k)} ${K.n(y - d * 0.34)}H${K.n(c + 14 * k)}L${K.n(c - 4 * k)} ${K.n(y - d * 0.64)}Z`,
        "#6f63f0",
        2.6 * k,
      ) +
      V.pencil(c + 38 * k, y - d * 0.24, -34, 16 * k, i ? "#ffc247" : "#ff7a8a", 0.62 * k);
  }
  for (let i = 0; i < 2; i++) {
    const c = x + w * (0.27 + 0.46 * i);
    o +=
      R(c - 30 * k, y + 50 * k, 8 * k, 62 * k, 3, "#7b78d8") +
      R(c + 22 * k, y + 50 * k, 8 * k, 62 * k, 3, "#7b78d8") +
      vol(rr(c - 42 * k, y + 14 * k, 84 * k, 46 * k, 14 * k), i ? "#7c5cff" : "#5b7bff", {
        s: 5 * k,
      }) +
      R(c - 20 * k, y + 26 * k, 40 * k, 8 * k, 4, "#2c1578", 'opacity=".16"');
  }
  return o;
};
// the teacher lays out the last sheet
const t = person({
  ...cast.marta,
  id: "marta",
  parts: 1,
  s: 1.02,
  head: [1034, 196],
  left: 1,
  tilt: -8,
  chest: [1052, 260],
  hip: [1066, 440],
  turn: 0.6,
  nod: 0.5,
  eyes: "down",
  skirt: "#3f4a9c",
  legs: [
    { x: -18, knee: [1050, 520], foot: [1050, 620], c: "#f2c9a8" },
    { x: 18, knee: [1084, 520], foot: [1086, 620], c: "#f2c9a8" },
  ],
  arms: [
    {
      side: 1,
      el: [1140, 372],
      wr: [1096, 404],
      hand: "cup",
      ang: 176,
      hold: G(
        20,
        -4,
        1,
        P(rr(-20, -46, 76, 56, 6), "#fff") + P(rr(-14, -40, 76, 56, 6), "#e4e1ff"),
        { rot: 4 },
      ),
    },
    { side: -1, el: [976, 368], wr: [930, 424], hand: "rest", ang: 138, mir: 1 },
  ],
});
s += t[0];
s += desk(60, 520, 300, 1.02) + desk(420, 520, 300, 1.02) + desk(780, 520, 300, 1.02, 2);
s += t[1];
s += desk(-70, 690, 420, 1.4) + desk(430, 690, 420, 1.4) + desk(930, 690, 420, 1.4);
export default K.doc(1344, 768, s);
