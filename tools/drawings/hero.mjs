import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, R, G, vol, lin, rad, mix, el, rr, glow, ground, person, cast } = K;
K.begin(0.8, "h");
const sun = [1456, 548],
  paper = "#f4f8ff";
// The sky begins in the page's colour and stays quiet where the words stand.
let s =
  R(
    0,
    0,
    1916,
    821,
    0,
    lin([paper, [0.16, "#e6f3ff"], [0.46, "#d3ebff"], [0.68, "#eaf1ff"], [0.88, "#fff1e0"]]),
  ) +
  glow(980, 470, 420, 340, "#fffaf0", 0.95) +
  V.cloudlet(748, 110, 0.52, 0.9) +
  V.cloudlet(940, 268, 0.4, 0.8);
s +=
  P(
    "M0 664C120 618 260 610 420 640S700 672 850 600S1130 520 1280 560S1480 600 1600 570V780H0Z",
    lin(["#cfe6fb", "#d9f0f0"]),
  ) +
  P(
    "M0 690C180 640 360 650 560 676S880 664 1010 626S1350 590 1600 640V780H0Z",
    lin(["#c2ece2", "#9fdccb"]),
  ) +
  P("M0 722C260 676 560 690 760 704S1240 660 1600 690V780H0Z", lin(["#aee6b0", "#6cc79b"]));
// the school in the valley
s += G(
  892,
  684,
  0.54,
  ground(0, 2, 92, 12, 0.22) +
    P("M-78-46H78V0H-78Z", lin(["#fffaf2", "#e4daf6"])) +
    P("M-86-46L-76-62H76L86-46Z", "#5b8bff") +
    P("M-28-58H28V0H-28Z", "#fff") +
    P("M-36-56L0-86L36-56Z", lin(["#38c6ee", "#6a6cf7"], 0, 0, 1, 0)) +
    P("M-9 0V-22Q0-32 9-22V0Z", "#5a55d8") +
    E(0, -60, 6, 6, "#dcd8ff") +
    [-66, -46, 36, 56].map((x) => R(x, -34, 11, 17, 2, "#a9cfff")).join(""),
);
const tree = (x, y, k, c = "#4fbf94") =>
  G(
    x,
    y,
    k,
    ground(0, 2, 26, 5, 0.22) +
      P("M-3-14H3L5 2H-5Z", "#9a6a72") +
      P(
        K.cloud(0, -34, 24, 24, 9),
        lin([mix(c, "#eaffc0", 0.45), c, mix(c, "#2a6f9f", 0.3)], 0.1, 0, 0.8, 1),
      ),
  );
s += tree(944, 690, 0.78) + tree(330, 704, 0.62, "#8fd6a4") + tree(356, 706, 0.46, "#7accaa");
// window
const post = (x, w) =>
  R(x + 8, 0, w, 752, 0, "#5b49c8", 'opacity=".1"') +
  R(x, 0, w, 752, 0, lin(["#ffffff", "#f4f4ff", "#d5d5f8"], 0, 0, 1, 0));
const fade = (x, w) =>
  R(
    x,
    0,
    w,
    130,
    0,
    lin([
      [0, paper, 1],
      [0.2, paper, 0.86],
      [0.6, paper, 0.3],
      [1, paper, 0],
    ]),
  );
s += post(992, 20) + fade(0, 1598);
s +=
  P("M1610 22Q1420 16 1180 77L1180 81Q1420 27 1610 36Z", "#a58a9c") +
  S("M1300 50Q1290 84 1300 118", "#9a7f92", 5) +
  [
    [1188, 82, 0.95, 195],
    [1262, 60, 1.05, 168],
    [1226, 142, 0.86, 205],
    [1306, 122, 0.95, 176],
    [1346, 42, 0.95, 160],
    [1546, 34, 0.8, 214],
    [1584, 92, 0.8, 196],
    [1592, 36, 1.02, 176],
  ]
    .map(([x, y, k, r], i) =>
      V.leaf(x, y, k * 1.1, r, ["#8ccf63", "#3fb68b", "#e8b64a", "#58c27f", "#2f9f88"][i % 5]),
    )
    .join("");
s +=
  P("M1380 0H1470L1180 752H1060Z", "#fff", 'opacity=".16"') +
  P("M1500 0H1530L1240 752H1205Z", "#fff", 'opacity=".16"');
s +=
  R(1606, 0, 310, 821, 0, lin(["#f0f1ff", "#e6dcff", "#ffe3d6"], 0, 0, 0.4, 1)) +
  post(1598, 24) +
  fade(1598, 318) +
  R(1622, 756, 294, 14, 0, "#ece6fb") +
  V.sunPatch(1680, 300, 150, 150, 60, 0.5);
s +=
  P(rr(-40, 742, 1640, 30, 10), lin(["#ffffff", "#dcdaf9"])) +
  R(0, 768, 1916, 53, 0, lin(["#cfc8f3", "#e9dcf6"]));
// shelf
s +=
  vol(rr(1672, 236, 300, 15, 7), "#f0b889", { s: 3 }) +
  V.books(1690, 236, 0.86, [
    ["#ff8f6b", 64, 18],
    ["#5f7bff", 78, 22],
    ["#2fbfa6", 70, 16],
    ["#ffc247", 60, 20],
  ]);
const velta = (x, y, k) =>
  G(x, y, k, () => {
    const c = "#f3f3ff",
      ear = lin(["#35d6f5", "#5b7bff", "#8b4dff"], 0, 0, 1, 1);
    return (
      ground(0, 0, 96, 14, 0.3) +
      vol("M-52-90C-77-86-91-68-93-47C-94-36-80-32-74-41C-67-52-58-58-45-62Z", c, { s: 5 }) +
      vol("M52-90C77-86 91-68 93-47C94-36 80-32 74-41C67-52 58-58 45-62Z", c, { s: 5 }) +
      vol(el(-28, -12, 25, 13), c, { s: 4 }) +
      vol(el(28, -12, 25, 13), c, { s: 4 }) +
      vol("M0-132C46-132 66-100 66-66C66-33 39-14 0-14S-66-33-66-66C-66-100-46-132 0-132Z", c, {
        s: 9,
      }) +
      S("M-11-79L0-59L11-79", "#5b6cff", 8) +
      S("M0-278V-294", "#c7c9f2", 8) +
      E(0, -302, 11, 11, ear) +
      R(-117, -228, 28, 66, 14, ear) +
      R(89, -228, 28, 66, 14, ear) +
      vol("M0-282C66-282 102-248 102-196S66-116 0-116S-102-144-102-196S-66-282 0-282Z", c, {
        s: 12,
      }) +
      P(
        "M0-248C49-248 76-228 76-195S49-143 0-143S-76-162-76-195S-49-248 0-248Z",
        lin(["#2c3a7a", "#0d1434"]),
      ) +
      E(-31, -198, 10, 16, "#5cecff") +
      E(31, -198, 10, 16, "#5cecff") +
      S("M-13-170Q0-156 13-170", "#5cecff", 6)
    );
  });
s += velta(1846, 236, 0.34);
// things on the sill
s +=
  V.pot(62, 712, 0.68, 0, "#8f7bff") +
  V.conkerMan(822, 724, 0.9) +
  V.conker(872, 744, 0.8, 30) +
  V.book(560, 728, 130, "#5f7bff") +
  V.book(572, 712, 112, "#ffc247") +
  V.book(566, 696, 104, "#2fbfa6");
s += glow(1456, 560, 560, 420, "#ffe2a6", 0.5);

const ball = (x, y, r, c, x2 = "") =>
  vol(el(x, y, r), rad([mix(c, "#ffffff", 0.65), c, mix(c, "#3a1f9a", 0.4)], 0.34, 0.28, 0.82), {
    s: r * 0.2,
    extra: x2,
  });
const saturn = (x, y) =>
  G(
    x,
    y,
    1,
    () =>
      S("M-38 0A38 11 0 0 1 38 0", "#ffdf9e", 5) +
      ball(0, 0, 23, "#ff9f4a") +
      S("M-38 0A38 11 0 0 0 38 0", "#fff0c8", 5),
    { rot: -16 },
  );
const warm = (x, y, r, op = 0.6) => glow(x, y, r, r, "#ffe48a", op);
const lamp = (x, y) => glow(x, y, 76, 66, "#ffe8c2", 1);
// A hand that lies over a shoulder from behind.
const drape = (c) =>
  P(
    "M-10-12C6-18 22-18 35-13C46-10 49-3 46 3C45 9 40 12 30 13C18 16 2 17-10 13Z",
    lin([mix(c, "#c0566a", 0.2), c, mix(c, "#fff6ea", 0.18)], 0, 0, 0.2, 1),
  ) +
  S("M43-6q-9-2-18-1M47 0q-9-1-20 0M43 7q-8 0-16 1", mix(c, "#8a2f2a", 0.42), 2.2, 'opacity=".42"');
const a = person({
  ...cast.antoni,
  id: "antoni",
  parts: 1,
  s: 1.42,
  head: [1150, 366],
  tilt: 8,
  chest: [1136, 454],
  hip: [1122, 700],
  turn: 0.62,
  nod: 0.6,
  eyes: "down",
  mouth: "open",
  lamp: lamp(46, 44),
  wear: () => warm(60, 90, 90, 0.5),
  arms: [
    { side: -1, el: [1024, 650], wr: [1112, 706], hand: "rest", ang: 12, mir: 1, on: 1 },
    { side: 1, el: [1232, 652], wr: [1266, 610], hand: "cup", ang: -36 },
  ],
});
const m = person({
  ...cast.marta,
  id: "marta",
  parts: 1,
  s: 1.5,
  head: [1424, 228],
  tilt: 5,
  chest: [1418, 324],
  hip: [1430, 700],
  turn: 0.45,
  nod: 0.3,
  lamp: lamp(14, 58),
  wear: () => warm(18, 156, 130, 0.7),
  arms: [
    {
      side: -1,
      el: [1312, 506],
      wr: [1228, 470],
      hand: "none",
      ang: 157,
      hs: 0.95,
      holdOver: drape(K.skins.rose),
    },
    { side: 1, el: [1582, 450], wr: [1574, 354], hand: "cup", ang: -97, hs: 0.95 },
  ],
});
const g = person({
  ...cast.alicja,
  id: "alicja",
  parts: 1,
  s: 1.42,
  head: [1704, 384],
  left: 1,
  tilt: -6,
  chest: [1722, 472],
  hip: [1736, 700],
  turn: 0.62,
  nod: 0,
  mouth: "open",
  lamp: lamp(46, 44),
  wear: () => S("M-80 84H80M-80 112H80", "#fff3d6", 11, 'opacity=".85"') + warm(-60, 90, 90, 0.5),
  arms: [
    { side: 1, el: [1836, 640], wr: [1728, 672], hand: "rest", ang: 172, on: 1 },
    { side: -1, el: [1650, 640], wr: [1586, 596], hand: "point", ang: 214, mir: 1 },
  ],
});
s += m[0] + a[0] + g[0];
// the round table
s +=
  glow(1450, 800, 560, 60, "#3a2a9a", 0.3) +
  P(
    "M966 694A484 98 0 0 0 1934 694V718A484 98 0 0 1 966 718Z",
    lin(["#e0a07a", "#c98496", "#b98ac0"], 0, 0, 1, 0),
  ) +
  vol(el(1450, 694, 484, 98), lin(["#ffdcb8", "#f7bd92", "#e3a69c"], 0, 0, 0.5, 1), { s: 5 }) +
  glow(1456, 694, 330, 76, "#fff2b8", 0.95);
// the planets
const [X, Y] = sun,
  ring = (rx, ry, rot, half, w = 4) => {
    const d = half
      ? `M${X - rx} ${Y}A${rx} ${ry} 0 0 0 ${X + rx} ${Y}`
      : `M${X - rx} ${Y}A${rx} ${ry} 0 0 1 ${X + rx} ${Y}`;
    return S(d, half ? "#fff6d8" : "#ffe6a8", w, `transform="rotate(${rot} ${X} ${Y})"`);
  };
s +=
  ground(1456, 716, 84, 16, 0.3) +
  vol("M1400 700Q1400 688 1456 688T1512 700V708Q1512 722 1456 722T1400 708Z", "#e2a36c", { s: 4 }) +
  P("M1449 560H1463L1466 696H1446Z", lin(["#ffe9b0", "#e6c27a", "#b98546"], 0, 0, 1, 0));
s +=
  ring(190, 48, -5, 0) +
  ring(112, 28, -5, 0) +
  glow(X, Y, 150, 150, "#ffe38a", 0.95) +
  vol(el(X, Y, 44), rad(["#fffbe0", "#ffd863", "#ff9f3a"], 0.4, 0.36, 0.7), {
    s: 5,
    shade: "#ff7a3a",
  }) +
  ring(112, 28, -5, 1) +
  ring(190, 48, -5, 1);
s += ball(1520, 568, 15, "#f7779a") + ball(1384, 536, 11, "#46d1a6");
s += ball(
  1290,
  566,
  27,
  "#4f9dff",
  P("M1268 556Q1280 540 1296 550Q1300 566 1286 572Q1274 574 1268 556Z", "#63d59b") +
    P("M1298 572Q1312 566 1316 576Q1308 592 1296 588Z", "#63d59b"),
);
s +=
  V.sheet(
    "M1166 716L1316 704L1352 758L1180 772Z",
    S("M1196 742A62 17 -5 1 0 1320 732A62 17 -5 1 0 1196 742Z", "#6f63f0", 3.5) +
      E(1258, 737, 11, 7, "#ffc247") +
      E(1200, 732, 5, 3.6, "#37a6e8") +
      E(1312, 742, 5, 3.6, "#ff7a8a"),
  ) + V.pencil(1300, 766, -14, 60, "#ff7a8a");
s +=
  saturn(1556, 290) +
  a[1] +
  m[1] +
  glow(1716, 690, 60, 18, "#6a1f6e", 0.4) +
  g[1] +
  glow(X, Y, 300, 230, "#ffe9a6", 0.3);
s += V.conker(1426, 758, 1) + V.leaf(1572, 744, 0.86, 60, "#e8b64a");
// she sits on our side of the table
s +=
  ball(1690, 728, 20, "#9a7cf5") +
  person({
    ...cast.zuzia,
    over: null,
    id: "zuzia",
    behind: 1,
    s: 1.46,
    head: [1830, 664],
    tilt: -8,
    chest: [1842, 752],
    hip: [1850, 1010],
    arms: [{ side: -1, far: 1, el: [1716, 846], wr: [1684, 782], hand: "cup", mir: 1, ang: -108 }],
  });
export default K.doc(1916, 821, s);
