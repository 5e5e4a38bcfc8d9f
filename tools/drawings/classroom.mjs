import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, R, vol, lin, el, rr, ground, person, cast } = K;
K.begin(0.6, "c");
let s = V.wall(1344, 768);
s +=
  P("M0 520H1344V768H0Z", lin(["#ffdcc4", "#f3b9ae", "#c99ad0"])) +
  R(0, 508, 1344, 14, 0, lin(["#ffffff", "#d9d5fb"]));
s += V.win(46, 56, 180, 340, {
  cols: 1,
  view: [46, 420],
  leaves: [
    [0.1, 0.04, 1, 160],
    [0.6, 0.02, 1.1, 190],
    [0.2, 0.28, 0.95, 150],
    [0.62, 0.26, 0.8, 205],
  ],
});
s += V.win(286, 56, 180, 340, {
  cols: 1,
  view: [46, 420],
  leaves: [
    [0.16, 0.02, 1.05, 170],
    [0.6, 0.0, 0.9, 200],
    [0.1, 0.2, 0.8, 130],
  ],
});
const chalk =
  S("M236 226H468L330 62Z", "#fff", 5) +
  S("M330 62V226", "#ffe08a", 4, 'stroke-dasharray="11 10"') +
  S("M330 206h20v20", "#8ef0ff", 4) +
  S("M264 226a30 30 0 0 0-10-23", "#ff9fb8", 4) +
  S("M52 60H150M52 84H124", "#fff", 4, 'opacity=".5"');
s += V.board(540, 76, 500, 262, `<g transform="translate(540 76)">${chalk}</g>`, { f: 12 });
s +=
  vol(rr(1170, 300, 200, 14, 6), "#f0b889", { s: 3 }) +
  V.books(1180, 300, 0.95) +
  V.globe(1300, 222, 0.9);
s += V.pot(1270, 470, 1.15, 0, "#8f7bff");
s += V.beam("M50 60H220L620 768H250Z", 0.34) + V.beam("M290 60H460L960 768H640Z", 0.28);
s += V.sunPatch(420, 545, 260, 120, 90, 0.5) + V.sunPatch(760, 560, 260, 120, 100, 0.4);
s += person({
  ...cast.maja,
  id: "maja",
  s: 0.86,
  head: [602, 262],
  tilt: -4,
  chest: [588, 316],
  hip: [584, 430],
  turn: 0.75,
  mouth: "open",
  skirt: "#5546d6",
  arms: [
    { side: -1, far: 0, el: [548, 396], wr: [560, 450], hand: "rest", ang: 80 },
    {
      side: 1,
      el: [674, 364],
      wr: [733, 321],
      hand: "pen",
      ang: -28,
      hold: R(38, -2, 22, 8, 4, "#fff"),
    },
  ],
  legs: [
    { x: -18, knee: [572, 540], foot: [570, 620], c: "#f2c9a8" },
    { x: 18, knee: [602, 540], foot: [604, 620], c: "#f2c9a8" },
  ],
});
s += person({
  ...cast.jan,
  id: "jan",
  s: 0.98,
  head: [1092, 186],
  left: 1,
  chest: [1098, 250],
  hip: [1100, 440],
  turn: 0.6,
  mouth: "open",
  trousers: "#3f4a9c",
  legs: [
    { x: -24, knee: [1076, 540], foot: [1074, 640], dir: -1 },
    { x: 26, knee: [1128, 540], foot: [1130, 640], dir: -1 },
  ],
  arms: [
    { side: 1, el: [1174, 372], wr: [1132, 420], hand: "cup", ang: 190, holdOver: "" },
    { side: -1, el: [1000, 346], wr: [950, 286], hand: "point", ang: 206, mir: 1 },
  ],
});
// the class, seen from behind
const desk = (x, w) =>
  ground(x + w / 2, 700, w * 0.56, 26, 0.25) +
  R(x + 24, 640, 12, 140, 4, "#7b78d8") +
  R(x + w - 36, 640, 12, 140, 4, "#7b78d8") +
  vol(rr(x, 622, w, 26, 12), "#f2bd8c", { s: 4 });
const chair = (x, c) =>
  vol(rr(x - 66, 694, 132, 110, 26), c, { s: 7 }) +
  R(x - 34, 716, 68, 12, 6, "#2c1578", 'opacity=".14"');
const wheels = (x) =>
  vol(rr(x - 58, 690, 116, 110, 18), "#3f4aa8", { s: 6 }) +
  [-1, 1]
    .map(
      (f) =>
        R(x + f * 62 - 7, 676, 14, 100, 6, "#b9bdf0") +
        R(x + f * 62 - 11, 668, 22, 34, 9, "#2f3478") +
        vol(el(x + f * 94, 762, 13, 78), "#2f3478", { s: 4 }) +
        E(x + f * 97, 762, 5, 58, "#8fd8ff") +
        E(x + f * 97, 762, 3, 12, "#fff"),
    )
    .join("");
s += desk(90, 470) + desk(740, 480);
s +=
  V.sheet("M120 622L240 606H330L300 622Z") +
  vol(rr(610 - 30, 0, 0, 0, 0), "#fff", { s: 1 }).slice(0, 0);
const back = (c, x, y, o = {}) =>
  person({
    ...c,
    over: o.over,
    id: o.id,
    s: 1.22,
    behind: 1,
    head: [x, y],
    tilt: o.tilt ?? 0,
    chest: [x + (o.dx ?? 0), y + 70],
    hip: [x + (o.dx ?? 0), 800],
    arms: o.arms ?? [
      { side: -1, el: [x - 84, 700], wr: [x - 60, 640], hand: "none", nocuff: 1, far: 1 },
      { side: 1, el: [x + 84, 700], wr: [x + 60, 640], hand: "none", nocuff: 1, far: 1 },
    ],
  });
s += back(cast.antoni, 210, 516, { tilt: 5, id: "antoni" }) + chair(210, "#5b6cff");
s +=
  back({ ...cast.alicja }, 440, 524, {
    tilt: -3,
    id: "alicja",
    arms: [
      { side: -1, el: [360, 700], wr: [384, 640], hand: "none", nocuff: 1, far: 1 },
      { side: 1, far: 1, sh: [474, 640], el: [514, 562], wr: [512, 478], hand: "wave", ang: -88 },
    ],
  }) + chair(440, "#5b6cff");
s += back({ ...cast.zuzia, cut: "curls" }, 862, 522, { tilt: 4, id: "franek" }) + wheels(862);
s +=
  person({
    ...cast.olek,
    id: "olek",
    s: 1.22,
    head: [1090, 514],
    left: 1,
    turn: 0.8,
    tilt: -4,
    mouth: "open",
    chest: [1096, 586],
    hip: [1096, 800],
    over: null,
    arms: [{ side: -1, el: [1016, 700], wr: [1030, 640], hand: "none", nocuff: 1, far: 1 }],
  }) + chair(1096, "#7c5cff");
export default K.doc(1344, 768, s);
