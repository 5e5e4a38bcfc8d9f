import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { P, S, E, G, vol, lin, mix, rr, glow, person, cast } = K;
K.begin(0.8, "e");
let s = V.wall(1344, 768);
s += V.win(60, 50, 300, 330, {
  leaves: [
    [0.08, 0.05, 1, 160],
    [0.34, 0.0, 1.1, 185],
    [0.6, 0.05, 0.9, 175],
    [0.2, 0.27, 1, 145],
    [0.44, 0.26, 0.8, 205],
  ],
});
// leaves pressed on paper
[
  ["#58c27f", 1016],
  ["#e8b64a", 1136],
  ["#ef7b5c", 1256],
].forEach(([c, x], i) => {
  s += G(
    x,
    124,
    0.9,
    P(rr(-52, -66, 104, 138, 10), "#5b49c8", 'opacity=".14" transform="translate(4 7)"') +
      P(rr(-52, -66, 104, 138, 10), lin(["#ffffff", "#f0eeff"])) +
      V.leaf(0, 28, 0.98, 0, c) +
      S("M0 32v20", mix(c, "#7a4a2a", 0.4), 4) +
      E(0, -56, 5, 5, ["#ff7a9c", "#37c8e8", "#7c5cff"][i]),
    { rot: [-3, 2, -1][i] },
  );
});
s +=
  vol(rr(1100, 300, 300, 15, 7), "#f0b889", { s: 3 }) +
  V.pot(1190, 252, 0.85, 2, "#37b9e0") +
  V.books(1090, 300, 0.5).slice(0, 0);
s +=
  V.beam("M70 60H210L560 768H240Z", 0.32) +
  V.beam("M220 60H350L860 768H640Z", 0.26) +
  V.sunPatch(470, 120, 190, 210, 60, 0.5);
s += glow(1250, 650, 480, 280, "#7c5cff", 0.26) + glow(80, 700, 420, 260, "#44d0ee", 0.22);
const u = person({
  ...cast.urszula,
  id: "urszula",
  parts: 1,
  s: 1.62,
  head: [672, 232],
  tilt: 4,
  chest: [664, 330],
  hip: [660, 640],
  turn: 0.45,
  mouth: "open",
  arms: [
    { side: -1, el: [548, 540], wr: [606, 628], hand: "rest", ang: 30, mir: 1, on: 1 },
    {
      side: 1,
      el: [840, 484],
      wr: [838, 370],
      hand: "fist",
      ang: -84,
      hold: S("M16 2L52 4", "#c98a3a", 6) + V.leaf(50, 4, 1.16, 84, "#e8b64a"),
    },
  ],
});
const z = person({
  ...cast.zuzia,
  id: "zuzia",
  parts: 1,
  s: 1.52,
  head: [360, 346],
  tilt: 7,
  chest: [338, 438],
  hip: [326, 680],
  turn: 0.62,
  nod: 0.5,
  eyes: "down",
  arms: [
    { side: -1, el: [226, 614], wr: [314, 668], hand: "rest", ang: 12, mir: 1, on: 1 },
    {
      side: 1,
      el: [440, 596],
      wr: [476, 560],
      hand: "fist",
      ang: 14,
      mir: 1,
      hold: `${S("M22 4L52 10", "#5546d6", 11)}<circle cx="84" cy="16" r="32" fill="${lin([
        [0, "#dff8ff", 0.75],
        [1, "#8fd8ff", 0.35],
      ])}" stroke="#5546d6" stroke-width="8"/>${V.conker(84, 17, 1.45, -10)}${S("M66 4q6-10 18-11", "#fff", 5)}`,
    },
  ],
});
const k = person({
  ...cast.olek,
  id: "olek",
  parts: 1,
  s: 1.52,
  head: [1030, 350],
  left: 1,
  tilt: 5,
  chest: [1050, 442],
  hip: [1060, 680],
  turn: 0.6,
  nod: -0.25,
  mouth: "open",
  arms: [
    { side: 1, el: [1170, 612], wr: [1098, 676], hand: "rest", on: 1 },
    {
      side: -1,
      el: [962, 600],
      wr: [948, 662],
      hand: "pen",
      ang: 146,
      mir: 1,
      on: 1,
      hold: V.pencil(59, 21, -140, 84, "#ffc247"),
    },
  ],
});
s += u[0] + z[0] + k[0];
s +=
  vol("M-40 590Q672 556 1384 590V800H-40Z", lin(["#ffdcb8", "#f7bd92", "#d99aa0"], 0, 0, 0.3, 1), {
    s: 7,
  }) + V.sunPatch(80, 640, 300, 128, -90, 0.4);
s +=
  V.sheet("M800 640L1068 636L1130 752L780 758Z") +
  G(
    906,
    728,
    1,
    `<g opacity=".85">${V.leaf(0, 0, 1, 24, "#e8b64a")}</g>${S("M0 0l-9 16", "#6a9a4a", 4)}`,
  );
s += u[1] + z[1] + k[1];
s +=
  V.conkerMan(706, 662, 1.25) +
  V.husk(640, 722, 1.25, 12) +
  V.conker(436, 722, 1.1, -20) +
  V.leaf(196, 742, 1.1, -60, "#e8b64a") +
  V.husk(1226, 690, 1.3) +
  V.conker(1282, 716, 1.2, 60);
export default K.doc(1344, 768, s);
