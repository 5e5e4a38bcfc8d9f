import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, R, G, vol, lin, mix, el, rr, ground, person, cast } = K;
K.begin(0.65, "p");
let s = V.wall(1344, 768, "#e2f2ff", "#dfd8ff", "#ffe3d8");
s +=
  P("M0 600H1344V768H0Z", lin(["#ffdcc4", "#f3b9ae", "#c99ad0"])) +
  R(0, 588, 1344, 14, 0, lin(["#ffffff", "#d9d5fb"]));
s += V.win(56, 60, 220, 330, {
  cols: 1,
  leaves: [
    [0.1, 0.04, 1.1, 160],
    [0.6, 0.0, 1.15, 190],
    [0.2, 0.28, 0.95, 150],
    [0.6, 0.28, 0.8, 205],
  ],
});
// pegs with coats and shoe bags
s +=
  P(rr(354, 98, 930, 46, 16), "#5b49c8", 'opacity=".12" transform="translate(4 9)"') +
  vol(rr(350, 92, 930, 46, 16), "#f0b889", { s: 5 });
const peg = (x) => vol(el(x, 118, 12), "#7c6cf5", { s: 3 });
const coat = (x, c, k = 1) =>
  G(
    x,
    118,
    k,
    vol(
      "M-16 0C-44 8-56 36-62 96C-68 140-70 190-66 214Q0 232 66 214C70 190 68 140 62 96C56 36 44 8 16 0Q0 12-16 0Z",
      c,
      {
        s: 10,
        extra:
          S("M0 14V230", mix(c, "#2c1578", 0.3), 4, 'opacity=".5"') +
          S("M-40 70Q-46 130-44 214M40 70Q46 130 44 214", "#2c1578", 5, 'opacity=".12"'),
      },
    ) +
      vol("M-20-2Q0 24 20-2Q34 8 30 26Q0 44-30 26Q-34 8-20-2Z", mix(c, "#ffffff", 0.2), { s: 4 }) +
      P(rr(-48, 140, 30, 9, 4), mix(c, "#2c1578", 0.3), 'opacity=".5"') +
      P(rr(18, 140, 30, 9, 4), mix(c, "#2c1578", 0.3), 'opacity=".5"'),
  );
const bag = (x, y, c) =>
  S(
    `M${x} 118Q${x - 14} ${y - 30} ${x - 12} ${y}M${x} 118Q${x + 14} ${y - 30} ${x + 12} ${y}`,
    "#fff",
    4,
  ) +
  vol(
    `M${x - 16} ${y}Q${x} ${y + 12} ${x + 16} ${y}C${x + 40} ${y + 20} ${x + 44} ${y + 70} ${x + 36} ${y + 92}Q${x} ${y + 106} ${x - 36} ${y + 92}C${x - 44} ${y + 70} ${x - 40} ${y + 20} ${x - 16} ${y}Z`,
    c,
    { s: 7 },
  );
s +=
  coat(430, "#ff8b6a") +
  coat(700, "#5f8bff", 0.96) +
  coat(1100, "#ffc247", 0.92) +
  bag(566, 200, "#2fbfa6") +
  bag(838, 206, "#f27fb0") +
  bag(960, 196, "#8f7bff") +
  bag(1222, 210, "#37b9e0") +
  [430, 566, 700, 838, 960, 1100, 1222].map(peg).join("");
s +=
  V.beam("M66 66H270L780 768H330Z", 0.22) +
  V.pot(140, 556, 1.35, 0, "#ff8f6b") +
  V.sunPatch(300, 640, 300, 110, 80, 0.5) +
  V.sunPatch(640, 640, 260, 110, 80, 0.35);
// the bench
s +=
  ground(800, 704, 520, 30, 0.3) +
  R(420, 520, 20, 176, 6, "#7b78d8") +
  R(1180, 520, 20, 176, 6, "#7b78d8") +
  R(430, 634, 760, 12, 6, "#8f8ce0") +
  [
    [500, "#ff7f6e"],
    [1050, "#37b9e0"],
    [1106, "#37b9e0"],
  ]
    .map(([x, c]) =>
      vol(`M${x - 24} 608Q${x - 4} 606 ${x} 618Q${x + 26} 620 ${x + 26} 634H${x - 24}Z`, c, {
        s: 4,
      }),
    )
    .join("") +
  vol(rr(384, 494, 850, 34, 15), "#f2bd8c", { s: 6 });
s += V.backpack(1120, 428, "#7c5cff", 0.95) + V.leaf(1120, 474, 0.5, 0, "#e8b64a");
const leg = (x, knee, foot, dir) => ({ x, knee, foot, dir });
const a = person({
  ...cast.antoni,
  id: "antoni",
  parts: 1,
  s: 1.36,
  head: [624, 246],
  tilt: 8,
  chest: [600, 326],
  hip: [584, 508],
  turn: 0.6,
  nod: 0.5,
  eyes: "down",
  trousers: "#4456b8",
  legs: [leg(20, [726, 528], [716, 668], 1), leg(-10, [662, 536], [650, 676], 1)],
  arms: [
    { side: 1, mid: 1, el: [694, 440], wr: [716, 470], hand: "none", nocuff: 1 },
    { side: -1, el: [504, 440], wr: [586, 474], hand: "rest", ang: 4, mir: 1 },
  ],
});
const z = person({
  ...cast.zuzia,
  id: "zuzia",
  parts: 1,
  s: 1.36,
  head: [862, 252],
  tilt: -6,
  left: 1,
  chest: [882, 332],
  hip: [898, 508],
  turn: 0.6,
  nod: 0.4,
  mouth: "open",
  trousers: "#7a5cf0",
  legs: [leg(-20, [760, 528], [772, 668], -1), leg(10, [826, 536], [840, 676], -1)],
  arms: [
    { side: 1, el: [988, 444], wr: [900, 476], hand: "rest", ang: 178 },
    { side: -1, el: [800, 444], wr: [768, 424], hand: "point", ang: 150, mir: 1 },
  ],
});
const open = G(
  742,
  478,
  1,
  ground(0, 36, 130, 14, 0.3) +
    P(
      "M-128-24Q-60-50 0-28Q60-50 128-24L138 26Q64 4 0 26Q-64 4-138 26Z",
      "#5546d6",
      'transform="translate(0 8)"',
    ) +
    P("M-128-24Q-60-50 0-28V26Q-64 4-138 26Z", lin(["#ffffff", "#e9e7ff"], 0, 0, 1, 0)) +
    P("M128-24Q60-50 0-28V26Q64 4 138 26Z", lin(["#ece9ff", "#ffffff"], 0, 0, 1, 0)) +
    S("M-84-18Q-50-30-18-18M-84-2Q-50-14-18-4", "#c9c6f0", 4) +
    S("M22-4L84-14L52-32Z", "#4f46e5", 4),
);
s += a[0] + z[0] + open + a[1] + z[1];
export default K.doc(1344, 768, s);
