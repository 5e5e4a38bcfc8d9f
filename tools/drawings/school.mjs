import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, R, G, vol, lin, rr, glow, ground, person, cloud, cast } = K;
K.begin(0.44, "s");
let s =
  R(0, 0, 1344, 768, 0, lin(["#aedcff", "#dcdfff", "#ffe8d8"])) +
  glow(1130, 130, 380, 330, "#fff3c4", 1) +
  V.cloudlet(300, 96, 1.1) +
  V.cloudlet(930, 74, 0.8) +
  V.cloudlet(1230, 190, 0.7, 0.8);
s +=
  P("M0 470C180 400 300 420 470 440S900 380 1344 450V768H0Z", lin(["#bfe9e6", "#8fd8c4"])) +
  P("M0 560C300 520 900 520 1344 556V768H0Z", lin(["#a7e59c", "#58c09a", "#3f9fa0"]));
// the building
const roof = lin(["#38c6ee", "#5b7bff", "#8a56f5"], 0, 0, 1, 0),
  glass = lin(["#d9f6ff", "#9fd0ff", "#a9a4ff"], 0, 0, 1, 1),
  warmGlass = lin(["#fff0c8", "#ffd3a8", "#d9b4ff"], 0, 0, 1, 1);
const pane = (x, y, w, h, i) =>
  `<use href="#${K.once(`pane${w}${h}${i % 3 === 1}`, () => P(rr(-6, -6, w + 12, h + 12, 13), "#ffffff") + P(rr(0, 0, w, h, 9), i % 3 === 1 ? warmGlass : glass) + R(w / 2 - 2.5, 0, 5, h, 0, "#fff") + P(`M8 ${h * 0.5}L${w * 0.4} 6H${w * 0.24}L8 ${h * 0.28}Z`, "#fff", 'opacity=".6"') + R(-10, h + 5, w + 20, 8, 4, lin(["#fff", "#cfcdf4"])))}" x="${x}" y="${y}"/>${i % 4 === 2 ? V.leaf(x + w * 0.74, y + h * 0.74, 0.3, 12, i % 8 === 2 ? "#e8b64a" : "#ef7b5c") : ""}`;
s += ground(690, 566, 560, 42, 0.34);
s += vol(rr(262, 250, 860, 316, 16), lin(["#fffaf2", "#f6e9f4", "#d9d0f6"]), { s: 9, steps: 24 });
let i = 0;
for (const x of [300, 394, 488, 838, 932, 1026])
  for (const y of [290, 428]) s += pane(x, y, 62, 88, i++);
s += vol(rr(240, 224, 904, 42, 20), roof, { s: 6 });
s += vol("M566 250H818V566H566Z", lin(["#ffffff", "#fbf0f2", "#e2d8f8"]), { s: 7, steps: 20 });
s += vol("M540 262Q524 240 546 224L672 120Q692 106 712 120L838 224Q860 240 844 262Z", roof, {
  s: 8,
  steps: 18,
});
s +=
  E(692, 196, 35, 35, "#dcd8ff") +
  E(692, 196, 29, 29, "#fff") +
  S("M692 178V196L704 204", "#4f46e5", 6) +
  pane(598, 290, 48, 74, 3) +
  pane(668, 290, 48, 74, 4) +
  pane(738, 290, 48, 74, 6);
// the door, open for everybody
s +=
  R(604, 410, 176, 156, 14, "#fff") +
  P("M616 566V452Q616 422 646 422H738Q768 422 768 452V566Z", lin(["#ffe9b8", "#ffc79a"])) +
  P("M616 566V452Q616 422 646 422H652V566Z", lin(["#5a6cff", "#3f3fc4"])) +
  P("M768 566V452Q768 422 738 422H732V566Z", lin(["#6a5cf2", "#4a35b8"])) +
  vol(rr(584, 392, 216, 22, 11), roof, { s: 4 }) +
  P("M580 566H804L824 586H560Z", "#f3eefc") +
  P("M560 586H824V598H560Z", "#cfc6ee");
s += S("M880 206V120", "#b9b6e6", 0);
// the flag
s +=
  R(842, 330, 7, 236, 3, lin(["#ffffff", "#b9b4e6"], 0, 0, 1, 0))
    .replace("842", "1176")
    .replace("330", "250")
    .replace("236", "320") +
  E(1179.5, 248, 7, 7, "#ffd35c") +
  P("M1184 258Q1212 246 1238 258T1290 258V284Q1264 296 1238 284T1184 284Z", "#ffffff") +
  P("M1184 284Q1212 272 1238 284T1290 284V310Q1264 322 1238 310T1184 310Z", "#ef4a62");
// the path
s += P(
  "M582 598H802C840 660 900 720 960 768H380C460 720 540 660 582 598Z",
  lin(["#fff1e2", "#f7cfc0", "#dcb0d4"]),
);
const bush = (x, y, r, c = "#4fbf94") =>
  ground(x, y + r * 0.62, r * 1.3, r * 0.24, 0.26) +
  vol(cloud(x, y, r * 1.1, r * 0.66, 11), c, { s: 9 });
s +=
  bush(330, 566, 44) +
  bush(426, 574, 34, "#7fd08a") +
  bush(960, 572, 38, "#7fd08a") +
  bush(1056, 566, 46);
// the chestnut tree
s +=
  ground(120, 700, 190, 34, 0.34) +
  vol(
    "M84 700C100 640 96 560 84 470L60 400L92 420L112 360L134 430L170 396L148 480C140 560 146 640 170 700Q126 716 84 700Z",
    "#9a6a72",
    { s: 9 },
  );
s +=
  vol(
    cloud(96, 236, 196, 176, 17, 0.62, 0.2),
    lin(["#9bdc7a", "#46b489", "#2a7f8f"], 0.1, 0, 0.7, 1),
    { s: 14, steps: 16 },
  ) +
  vol(cloud(212, 330, 92, 74, 12), lin(["#8fd67c", "#3fae8b"], 0.1, 0, 0.7, 1), { s: 9 }) +
  vol(cloud(20, 340, 110, 80, 12), lin(["#6fc983", "#2f9488"], 0.1, 0, 0.7, 1), { s: 9 });
const tones = ["#a8dc6a", "#7fd07c", "#6cc98a", "#b9dc62", "#e8b64a"];
[
  [64, 118, -20],
  [128, 138, 24],
  [196, 168, 50],
  [12, 172, -60],
  [84, 190, 0],
  [150, 214, 30],
  [238, 236, 70],
  [30, 246, -40],
  [196, 262, 10],
  [104, 274, -10],
  [252, 318, 90],
  [172, 326, 20],
  [40, 322, -90],
  [104, 350, 170],
  [226, 382, 130],
  [10, 392, -140],
  [160, 392, 190],
  [74, 408, 200],
].forEach(([x, y, r], i) => {
  s += V.leaf(x, y, 0.62 + (i % 3) * 0.08, r, tones[(i * 3 + (i > 9)) % 5]);
});
s +=
  V.conker(236, 712, 0.9) +
  V.husk(190, 730, 0.8) +
  V.leaf(280, 744, 0.7, 70, "#e8b64a") +
  V.conker(66, 738, 0.9, 40);
// people on their way
const walk = (x, y, k, d = 8) => [
  { x: -17, knee: [x - 15 * k, y - 78 * k], foot: [x - 14 * k, y - d * k] },
  { x: 17, knee: [x + 17 * k, y - 80 * k], foot: [x + 18 * k, y] },
];
const kidAt = (c, x, y, k, o = {}) =>
  person({
    ...c,
    ...(o.behind ? { over: null } : {}),
    s: k,
    head: [x + (o.lean ?? 0), y - 354 * k],
    tilt: o.tilt ?? 0,
    chest: [x, y - 292 * k],
    hip: [x, y - 166 * k],
    legs: walk(x, y - 24 * k, k),
    trousers: o.tr ?? "#4456b8",
    ...o,
  });
const k1 = 0.66;
s += person({
  ...cast.marta,
  id: "marta",
  s: 0.46,
  head: [694, 426],
  chest: [694, 456],
  hip: [694, 540],
  turn: 0.3,
  mouth: "open",
  skirt: "#3f4a9c",
  legs: [
    { x: -16, knee: [687, 566], foot: [687, 580], c: "#f2c9a8" },
    { x: 16, knee: [701, 566], foot: [702, 580], c: "#f2c9a8" },
  ],
  arms: [
    { side: -1, el: [660, 468], wr: [648, 434], hand: "wave", ang: -104, mir: 1 },
    { side: 1, el: [728, 508], wr: [722, 540], hand: "rest", ang: 84 },
  ],
});
s += person({
  ...cast.mama,
  over: null,
  id: "mama",
  turn: 0.85,
  nod: 0.5,
  mouth: "open",
  s: k1,
  head: [450, 404],
  tilt: 10,
  chest: [442, 444],
  hip: [440, 566],
  trousers: "#3f4a9c",
  legs: [
    { x: -20, knee: [428, 640], foot: [426, 712] },
    { x: 20, knee: [456, 636], foot: [458, 722] },
  ],
  arms: [
    { side: -1, el: [388, 530], wr: [392, 584], hand: "rest", ang: 86 },
    { side: 1, el: [496, 526], wr: [514, 574], hand: "fist", ang: 70 },
  ],
});
s +=
  kidAt(cast.antoni, 556, 742, k1, {
    id: "antoni",
    behind: 1,
    tilt: -4,
    arms: [
      { side: -1, el: [522, 596], wr: [518, 578], hand: "none", nocuff: 1 },
      { side: 1, el: [598, 612], wr: [594, 646], hand: "rest", ang: 96 },
    ],
  }) + V.backpack(556, 600, "#ffc247", 0.62);
s += kidAt(cast.zuzia, 872, 746, k1, {
  id: "zuzia",
  turn: 0.55,
  tilt: 5,
  mouth: "open",
  tr: "#7a5cf0",
  arms: [
    { side: -1, el: [828, 604], wr: [836, 646], hand: "rest", ang: 80 },
    { side: 1, el: [924, 590], wr: [932, 544], hand: "wave", ang: -74 },
  ],
});
s += kidAt(cast.olek, 1024, 738, k1, {
  id: "olek",
  left: 1,
  turn: 0.55,
  tilt: -4,
  mouth: "open",
  tr: "#2f7f9c",
  arms: [
    { side: 1, el: [1072, 600], wr: [1062, 640], hand: "rest", ang: 96 },
    { side: -1, el: [974, 588], wr: [966, 546], hand: "wave", ang: -108, mir: 1 },
  ],
});
// a bicycle waits
s += G(
  1226,
  660,
  0.86,
  `${ground(0, 62, 120, 12, 0.3)}<g fill="none" stroke="#3b3f8a" stroke-width="7"><circle cx="-62" cy="18" r="40"/><circle cx="62" cy="18" r="40"/></g>${S("M-62 18L-26-38H38L62 18M-26-38L4 18L38-38M4 18H-62M-30-52H-12M38-38L32-62H50", "#ff7f6e", 8)}${S("M-38-54H-12", "#3b3f8a", 10)}${vol(rr(48, -66, 42, 30, 8), "#f2bd8c", { s: 4 })}${V.leaf(70, -62, 0.42, 10, "#e8b64a")}`,
);
export default K.doc(1344, 768, s);
