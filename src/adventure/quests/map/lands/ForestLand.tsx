/*
 * Draws a forest island with a winding path, pines, number blocks, a hare and small plants, and
 * supplies three bubbles as separate pieces. A piece is plain data: a position, a size, a motion
 * class and a function that draws it around 0 0. The land component does not draw the bubbles
 * itself, so its caller has to place them. `Bush` is shared with another land and therefore gets
 * its fill from outside.
 */
import type { FloatingPiece } from "../Floating";
import { paintOf } from "../paint";
import { QuestIsland } from "../QuestIsland";
import { QuestPine } from "../QuestPine";

/** Blocks with numbers: the shape of the number, the position and the colour. */
const blocks = [
  ["M-4 -4L1 -8V8", -38, 10, "#2f6cf6"],
  ["M-5 -4C-4 -10 6 -9 5 -3C4 1 -3 4 -5 8H6", -2, 14, "#f08a12"],
  ["M-5 -7C0 -10 6 -7 4 -3C3 -1 1 0 -1 0C3 0 6 2 5 5C3 10 -4 9 -6 6", -20, -20, "#e5487a"],
] as const;

/**
 * Text, centre, radius, colour and motion classes of each bubble. The added slow and late classes
 * keep the three from sharing one set of classes.
 */
const bubbles = [
  ["+", 14, -98, 17, "#2f6cf6", "qm-bob"],
  ["7", 106, -92, 14, "#e5487a", "qm-bob qm-slow"],
  ["3", -108, -92, 15, "#c26a05", "qm-bob qm-late"],
] as const;

/**
 * Built once when the module loads, before any `idPrefix` is known. The size is the diameter plus
 * 4, so a radius of 17 gives 38 and leaves 2 units free on each side.
 */
export const forestPieces: readonly FloatingPiece[] = bubbles.map(
  ([text, x, y, r, fill, motion]) => ({
    x,
    y,
    size: 2 * r + 4,
    motion,
    // The white disc is a little smaller and shifted up and left, which leaves the blue one
    // visible as a shade at the lower right. With a radius of 17 it reaches 17.34 from the centre,
    // still inside the free margin. The text offset moves the baseline down so that the sign looks
    // centred, and the plus needs less than a digit.
    draw: () => (
      <>
        <circle r={r} fill="#cfdff7" />
        <circle cx={-r * 0.06} cy={-r * 0.08} r={r * 0.92} fill="#fff" />
        <text
          y={text === "+" ? 5.5 : 7}
          fontSize="20"
          fontWeight="900"
          fill={fill}
          textAnchor="middle"
        >
          {text}
        </text>
      </>
    ),
  }),
);

export function ForestLand({ idPrefix }: { idPrefix: string }) {
  const paint = paintOf(idPrefix);
  // The order runs from back to front: the pines go by rising y, and the plants near the shore
  // come last. The third block follows the first two because it stands on top of them. Block
  // colours double as React keys, so two blocks cannot share one. The brown shade reuses the right
  // edge of the cream path in reverse, so both must be edited together.
  return (
    <>
      <QuestIsland
        idPrefix={idPrefix}
        top="grass"
        inner="grass-in"
        cliff="earth"
        edge="#4aa84e"
        hasGrass
      />
      <path
        d="M-64 44C-30 22 22 24 22 4C22 -12 -12 -20 -10 -52L10 -52C12 -28 52 -18 48 8C45 28 0 28 -22 51Z"
        fill="#fff6d8"
      />
      <path
        d="M-22 51C0 28 45 28 48 8C52 -18 12 -28 10 -52L5 -52C7 -26 43 -16 41 8C39 25 -4 26 -30 50Z"
        fill="#c9a45c"
        opacity=".35"
      />
      <path
        d="M-98 -8l2 -7l3 6M-64 22l2 -7l3 6M56 8l2 -7l3 6M26 40l2 -7l3 6M-30 -36l2 -7l3 6M100 20l2 -7l3 6"
        fill="none"
        stroke="#3f9c47"
        strokeWidth="2.5"
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity=".7"
      />
      <g filter={paint("soft")}>
        <QuestPine x={-44} y={-26} scale={1.4} lighter idPrefix={idPrefix} />
        <QuestPine x={64} y={-22} scale={1.2} idPrefix={idPrefix} />
        <QuestPine x={-78} y={-6} scale={1.05} idPrefix={idPrefix} />
        <QuestPine x={92} y={2} scale={0.85} lighter idPrefix={idPrefix} />
        <Bush x={-86} y={22} fill={paint("pine2")} />
        {blocks.map(([number, x, y, fill]) => (
          <g key={fill} transform={`translate(${x} ${y})`}>
            <path
              d="M-16 -11Q-16 -15 -13 -18L-8 -23Q-6 -25 -3 -25H21Q25 -25 25 -21V3Q25 6 23 8L17 14Q15 16 11 16H-11Q-16 16 -16 11Z"
              fill={fill}
            />
            <path
              d="M14 -14L24 -24Q25 -23 25 -21V3Q25 6 23 8L17 14Q15 16 11 16Z"
              fill="#0d1440"
              opacity=".28"
            />
            <path
              d="M-14 -16L-8 -23Q-6 -25 -3 -25H21Q23 -25 24 -24L15 -15Z"
              fill="#fff"
              opacity=".45"
            />
            <path
              d={number}
              fill="none"
              stroke="#fff"
              strokeWidth="4.5"
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </g>
        ))}
        <Hare />
        <Bush x={80} y={30} scale={0.85} fill={paint("pine")} />
        <Flower x={-64} y={36} />
        <Flower x={48} y={40} />
      </g>
    </>
  );
}

interface PlantProps {
  x: number;
  y: number;
  scale?: number;
  fill?: string;
}

/**
 * The foot of the bush is near 0 0, so `x` and `y` name a point on the ground and scaling keeps it
 * there. Without `fill` the shape takes the inherited colour, which is black by default.
 */
export function Bush({ x, y, scale = 1, fill }: PlantProps) {
  return (
    <g transform={`translate(${x} ${y}) scale(${scale})`}>
      <path
        d="M-20 0C-27 -1 -27 -13 -18 -14C-17 -25 -2 -28 3 -19C10 -25 21 -18 18 -11C26 -9 25 0 17 1Q0 5 -20 0Z"
        fill={fill}
      />
      <path
        d="M-14 -15Q-10 -21 -4 -20M6 -18Q10 -19 13 -15"
        fill="none"
        stroke="#fff"
        strokeWidth="2.5"
        strokeLinecap="round"
        opacity=".4"
      />
    </g>
  );
}

/**
 * Here `y` is near the bloom, not the ground: the stem ends 10 units lower, so a flower at y 36
 * has its foot at 46.
 */
function Flower({ x, y }: PlantProps) {
  return (
    <g transform={`translate(${x} ${y})`}>
      <path d="M0 0V10" stroke="#2f8b45" strokeWidth="2.5" strokeLinecap="round" />
      <path
        d="M0 -9a4 4 0 0 1 4 4a4 4 0 0 1 3 7a4 4 0 0 1 -7 1a4 4 0 0 1 -7 -1a4 4 0 0 1 3 -7a4 4 0 0 1 4 -4Z"
        fill="#fff"
      />
      <circle cy="-2" r="3" fill="#ffc23d" />
    </g>
  );
}

function Hare() {
  // The ears and tail come before the body and head, which cover their roots.
  return (
    <g transform="translate(36 20)">
      <ellipse cx="2" cy="1" rx="17" ry="4" fill="#8a6a2c" opacity=".3" />
      <circle cx="15" cy="-6" r="4" fill="#fff" />
      <path
        d="M-4 -34C-8 -35 -9 -24 -5 -20M4 -35C1 -37 -3 -26 -1 -21"
        fill="none"
        stroke="#a87450"
        strokeWidth="5"
        strokeLinecap="round"
      />
      <path
        d="M-5.5 -31Q-7 -26 -4.5 -21M2.5 -32Q0 -27 0 -22"
        fill="none"
        stroke="#f3b8a6"
        strokeWidth="1.8"
        strokeLinecap="round"
      />
      <path d="M-9 0C-10 -5 -7 -8 -6 -10C-3 -13 7 -15 12 -10C17 -5 15 0 12 0Z" fill="#a87450" />
      <path d="M3 0C2 -7 9 -11 13 -6C15 -3 14 0 12 0Z" fill="#8b5c3d" />
      <path
        d="M-5 -23C1 -24 5 -20 4 -15C3 -10 -3 -9 -7 -10C-12 -11 -13 -15 -11 -18C-10 -21 -8 -23 -5 -23Z"
        fill="#b98560"
      />
      <ellipse cx="-10" cy="-13" rx="3.2" ry="2.4" fill="#f6e3d3" />
      <circle cx="-5" cy="-17.5" r="1.8" fill="#2b1a12" />
      <circle cx="-12" cy="-16" r="1.3" fill="#5a2f25" />
      <path d="M-6 -1V-6" stroke="#d9b08e" strokeWidth="4" strokeLinecap="round" />
    </g>
  );
}
