import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, R, G, vol, lin, mix, rr, glow, ground, person, cast } = K;
K.begin(0.8, "o");
let s = V.wall(1344, 768, "#e6f4ff", "#e2dbff", "#ffe6da");
s += V.win(40, 60, 170, 330, {
  cols: 1,
  leaves: [
    [0.15, 0.03, 1.1, 160],
    [0.7, 0.0, 1.1, 195],
    [0.25, 0.28, 0.9, 150],
  ],
});
s +=
  vol(rr(1170, 176, 220, 15, 7), "#f0b889", { s: 3 }) +
  V.books(1186, 176, 1.05) +
  vol(rr(1170, 344, 220, 15, 7), "#f0b889", { s: 3 }) +
  V.pot(1246, 296, 0.85, 2, "#ff8f6b");
// the week's plan, put together from blocks
s +=
  glow(672, 470, 330, 50, "#3a2a9a", 0.22) +
  vol(rr(404, 60, 536, 384, 24), "#dfe0fb", { s: 5 }) +
  R(420, 76, 504, 352, 14, lin(["#ffffff", "#f3f2ff"], 0, 0, 1, 1));
const cols = ["#6f8bff", "#ff9a7c", "#37c3b0", "#ffc247", "#b08cff", "#f58ab8"],
  grid = ["012340", "25314.", "1403.5", "3.2514", "5420.1"];
for (let i = 0; i < 5; i++) {
  s += R(442 + i * 94, 92, 82, 14, 7, "#cfcdf4");
  for (let j = 0; j < 6; j++) {
    const k = grid[i][j],
      x = 442 + i * 94,
      y = 118 + j * 50;
    s +=
      k === "."
        ? `<rect x="${x}" y="${y}" width="82" height="40" rx="11" fill="#eceafd"/>`
        : P(rr(x, y, 82, 40, 11), lin([mix(cols[k], "#ffffff", 0.25), cols[k]], 0, 0, 0.4, 1)) +
          R(x + 12, y + 13, 38, 6, 3, "#fff", 'opacity=".85"') +
          R(x + 12, y + 24, 22, 5, 2.5, "#fff", 'opacity=".55"');
  }
}
s +=
  V.beam("M50 66H200L700 768H330Z", 0.34) +
  glow(1250, 650, 480, 280, "#7c5cff", 0.26) +
  glow(80, 700, 420, 260, "#44d0ee", 0.2);
const block = (c) =>
  G(
    24,
    0,
    1,
    P(rr(-8, -22, 56, 30, 8), "#2c1578", 'opacity=".16" transform="translate(4 6)"') +
      P(rr(-8, -22, 56, 30, 8), lin([mix(c, "#fff", 0.25), c])) +
      R(0, -13, 28, 5, 2.5, "#fff"),
  );
const m = person({
  ...cast.marta,
  id: "marta",
  parts: 1,
  s: 1.6,
  head: [306, 258],
  tilt: 2,
  chest: [292, 354],
  hip: [282, 680],
  turn: 0.7,
  mouth: "open",
  arms: [
    { side: -1, el: [160, 556], wr: [226, 632], hand: "rest", ang: 14, mir: 1, on: 1 },
    {
      side: 1,
      el: [446, 470],
      wr: [516, 376],
      hand: "fist",
      ang: -50,
      hold: G(0, 0, 1, block("#ffc247"), { rot: 50 }),
    },
  ],
});
const d = person({
  ...cast.director,
  id: "director",
  parts: 1,
  s: 1.66,
  head: [1038, 232],
  tilt: -2,
  left: 1,
  chest: [1054, 334],
  hip: [1062, 690],
  turn: 0.6,
  trousers: "#334",
  arms: [
    { side: 1, el: [1202, 560], wr: [1130, 640], hand: "rest", on: 1 },
    { side: -1, el: [914, 470], wr: [838, 364], hand: "point", ang: 216, mir: 1 },
  ],
});
s += m[0] + d[0];
s +=
  vol("M-40 596Q672 562 1384 596V800H-40Z", lin(["#ffdcb8", "#f7bd92", "#d99aa0"], 0, 0, 0.3, 1), {
    s: 7,
  }) + V.sunPatch(360, 640, 280, 128, -60, 0.4);
// laptop from behind, cups, papers
s +=
  ground(672, 716, 200, 22, 0.32) +
  vol(rr(548, 556, 248, 156, 16), "#c9cdf6", { s: 6 }) +
  E(672, 632, 17, 17, lin(["#59dcf6", "#7c5cff"], 0, 0, 1, 1)) +
  E(667, 626, 5, 4, "#fff", 'opacity=".6"') +
  vol(rr(526, 704, 292, 18, 9), "#e6e8ff", { s: 3 });
s +=
  V.sheet(
    "M860 664L1010 658L1046 728L868 736Z",
    S("M888 684L984 680M890 700L996 696M892 716L960 713", "#cfcdf0", 6),
  ) + V.pencil(1020, 716, -24, 60, "#ff7a8a");
s += V.cup(438, 664, 1.1, "#37b9e0") + V.conkerMan(364, 672, 1.15) + V.conker(1226, 700, 1.3);
s += m[1] + d[1];
export default K.doc(1344, 768, s);
