import * as V from "./env.mjs";
import * as K from "./kit.mjs";

const { S, vol, lin, rr, glow, person } = K;
K.begin(1, "l");
let s = V.wall(1536, 1024);
// the window and its light
s += V.win(70, 70, 330, 470, { cols: 2 });
const chalk = `${S("M95 300L360 300L250 70Z", "#fff", 6) + S("M250 70V300", "#ffe08a", 5, 'stroke-dasharray="14 13"') + S("M250 274h26v26", "#8ef0ff", 5) + S("M133 300A42 42 0 0 0 121 264", "#ff9fb8", 5) + S("M322 300A42 42 0 0 1 341 262", "#ff9fb8", 5) + S("M166 176l12 10M300 172l-12 8", "#fff", 5)}<circle cx="500" cy="170" r="78" stroke="#fff" stroke-width="6"/>${S("M500 170L566 128M500 170m-5 0h10", "#8ef0ff", 5)}${S("M440 300H560M470 322H530", "#fff", 5, 'opacity=".5"')}`;
s += V.board(640, 90, 640, 350, `<g transform="translate(640 90)">${chalk}</g>`);
s += V.beam("M86 80H240L700 1024H300Z", 0.3) + V.beam("M260 80H410L1040 1024H800Z", 0.26);
s += V.sunPatch(1180, 470, 240, 240, 70, 0.5);
// shelf
s +=
  vol(rr(1340, 400, 260, 18, 8), "#f0b889", { s: 3 }) +
  V.globe(1470, 302, 1.05) +
  V.solids(1345, 398, 0.95);
s += V.pot(1430, 700, 1.9, 0, "#8f7bff");
s += glow(1400, 900, 600, 300, "#7c5cff", 0.25) + glow(200, 900, 500, 300, "#44d0ee", 0.22);
const [t1, t2] = person({
  ...K.cast.marta,
  id: "marta",
  parts: 1,
  s: 2.1,
  head: [588, 322],
  tilt: 9,
  chest: [538, 452],
  hip: [478, 860],
  turn: 0.62,
  nod: 0.55,
  eyes: "down",
  arms: [
    { side: -1, el: [350, 742], wr: [478, 846], hand: "rest", ang: 14, mir: 1, on: 1 },
    { side: 1, on: 1, el: [672, 716], wr: [768, 828], hand: "point", ang: 34 },
  ],
});
const [g1, g2] = person({
  ...K.cast.alicja,
  id: "alicja",
  parts: 1,
  s: 2.05,
  head: [1000, 430],
  tilt: -9,
  left: 1,
  chest: [1042, 556],
  hip: [1080, 890],
  turn: 0.6,
  nod: 0.5,
  eyes: "down",
  mouth: "open",
  arms: [
    { side: 1, el: [1206, 790], wr: [1108, 872], hand: "rest", on: 1 },
    {
      side: -1,
      el: [960, 766],
      wr: [940, 850],
      hand: "pen",
      ang: 142,
      mir: 1,
      hold: V.pencil(59, 21, -140, 92, "#ff6f8b"),
    },
  ],
});
s += t1 + g1;
// table
s += vol(
  "M-40 780Q768 732 1576 780V1060H-40Z",
  lin(["#ffdcb8", "#f7bd92", "#d99aa0"], 0, 0, 0.3, 1),
  { s: 8 },
);
s += V.sunPatch(60, 850, 330, 190, -120, 0.4);
s += V.sheet(
  "M600 822L1046 816L1180 1000L520 1010Z",
  S("M640 978L1060 970L870 856Z", "#4f46e5", 7) +
    S("M870 856L880 974", "#ff6f8b", 5, 'stroke-dasharray="11 10"') +
    S("M859 974v-18h20", "#22b7d6", 4.5),
);
s += t2 + g2;
s +=
  V.cup(236, 838, 1.5) +
  V.conkerMan(1336, 852, 1.5) +
  V.conker(1270, 838, 1.3) +
  V.conker(1440, 975, 1.2, 30) +
  V.leaf(300, 975, 1.2, 60, "#e8b64a") +
  V.setSquare(1190, 1004, 1, -10);
export default K.doc(1536, 1024, s);
