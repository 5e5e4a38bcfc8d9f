/*
 * Draws a mossy island with crystals, bushes, a small moon and a fox at a telescope, and supplies
 * a ringed planet as a separate piece. The planet is data with its own draw function, so the
 * caller of the land has to place it. Both parts use named gradients: the land builds its lookup
 * from `idPrefix`, while the piece receives one when it is drawn. The stars are painted last, over
 * everything else in the land.
 */
import type { FloatingPiece } from "../Floating";
import { paintOf } from "../paint";
import { QuestIsland } from "../QuestIsland";
import { TwinklingStar } from "../QuestMapSea";
import { Bush } from "./ForestLand";

/**
 * Positions of the stars. Each x is also the React key, so no two stars may share one.
 */
const stars = [
  [-98, -66],
  [-24, -128],
  [114, -138],
  [102, -46],
] as const;

/**
 * The ring is 2 * 62 + 9 = 133 units wide with its stroke, so a size of 134 holds it at any tilt.
 */
export const planetPieces: readonly FloatingPiece[] = [
  {
    x: 40,
    y: -94,
    size: 134,
    motion: "qm-bob qm-slow",
    // The ring has to pass behind the planet and in front of it. The whole ellipse is painted
    // first, the disc covers its middle, and the lower half is then painted again on top. Both
    // arcs must keep the radii 62 and 16 or the halves no longer meet. The band ends in arcs of
    // radius 38, the same as the disc, so it stays within the edge.
    draw: (paint) => (
      <g transform="rotate(-18)">
        <ellipse rx="62" ry="16" fill="none" stroke={paint("ring")} strokeWidth="9" />
        <circle r="38" fill={paint("planet")} />
        <path
          d="M-37 -9Q0 5 37 -9A38 38 0 0 1 37 8Q0 22 -37 8A38 38 0 0 1 -37 -9Z"
          fill={paint("band")}
          opacity=".8"
        />
        <path
          d="M-30 -23Q-6 -14 18 -22M-22 27Q2 33 24 24"
          fill="none"
          stroke="#fff"
          strokeWidth="4"
          strokeLinecap="round"
          opacity=".22"
        />
        <path d="M25 -28A38 38 0 0 1 -16 34A41 41 0 0 0 25 -28Z" fill="#6b1450" opacity=".24" />
        <path d="M-62 0A62 16 0 0 0 62 0" fill="none" stroke={paint("ring")} strokeWidth="9" />
        <path d="M-60 3A62 16 0 0 0 60 3" fill="none" stroke="#fff" strokeWidth="2" opacity=".5" />
        <path
          d="M-22 -19Q-17 -26 -8 -29"
          fill="none"
          stroke="#fff"
          strokeWidth="5"
          strokeLinecap="round"
          opacity=".65"
        />
      </g>
    ),
  },
];

export function PlanetLand({ idPrefix }: { idPrefix: string }) {
  const paint = paintOf(idPrefix);
  // The fox and the telescope are placed separately but have to meet. The eyepiece end, at -40 0
  // in the tube's group, is turned by -32 degrees, raised by 40, scaled by 1.2 and moved by -14
  // 24, which puts it near -55 1. The fox's eye is near -57 3. The telescope comes later, so it
  // lies over the face. The red berries follow the bushes for the same reason and must be moved
  // with them.
  return (
    <>
      <QuestIsland
        idPrefix={idPrefix}
        top="moss"
        inner="moss-in"
        cliff="crystal"
        edge="#2c8f8c"
        hasGrass
      />
      <g fill="#1f7f7c">
        <ellipse cx="34" cy="-20" rx="20" ry="7" opacity=".35" />
        <path d="M15 -18A20 7 0 0 0 53 -18A20 5 0 0 1 15 -18Z" fill="#fff" opacity=".4" />
        <ellipse cx="-52" cy="-26" rx="13" ry="5" opacity=".3" />
        <ellipse cx="8" cy="34" rx="12" ry="4" opacity=".25" />
      </g>
      <g filter={paint("soft")}>
        <Shards idPrefix={idPrefix} />
        <g transform="scale(-1 1)">
          <Shards idPrefix={idPrefix} />
        </g>
        <Fox />
        <Bush x={-84} y={34} scale={0.75} fill={paint("pine")} />
        <Bush x={58} y={32} scale={1.2} fill={paint("pine")} />
        <path
          d="M-92 27h.1M-83 30h.1M-76 25h.1M44 22h.1M57 27h.1M69 19h.1M56 13h.1"
          stroke="#ff5d8f"
          strokeWidth="6"
          strokeLinecap="round"
        />
        <g transform="translate(-14 24) scale(1.2)">
          <ellipse cx="4" cy="8" rx="24" ry="6" fill="#1f6f70" opacity=".3" />
          <path
            d="M0 -34L-16 6M0 -34L4 12M0 -34L20 2"
            stroke="#47509a"
            strokeWidth="5"
            strokeLinecap="round"
          />
          <g transform="translate(0 -40) rotate(-32)">
            <rect x="-40" y="-6" width="16" height="12" rx="3" fill="#47509a" />
            <rect x="-28" y="-10" width="46" height="20" rx="5" fill={paint("tower")} />
            <path
              d="M-28 3H18V5a5 5 0 0 1 -5 5H-23a5 5 0 0 1 -5 -5Z"
              fill="#4a57a8"
              opacity=".25"
            />
            <rect x="14" y="-13" width="16" height="26" rx="5" fill={paint("cover")} />
            <ellipse cx="30" rx="3" ry="10" fill="#bfe9ff" />
            <path d="M-22 -5H8" stroke="#fff" strokeWidth="3" strokeLinecap="round" />
          </g>
          <circle cy="-36" r="5" fill="#ffc23d" />
        </g>
        <circle cx="-62" cy="-98" r="13" fill="#ddd3ff" />
        <path d="M-54 -108A13 13 0 0 1 -69 -87A15 15 0 0 0 -54 -108Z" fill="#9c86e6" opacity=".4" />
        <path
          d="M-66 -101h.1M-58 -94h.1M-59 -103h.1"
          stroke="#b7a6ee"
          strokeWidth="4"
          strokeLinecap="round"
        />
      </g>
      {stars.map(([x, y]) => (
        <TwinklingStar key={x} x={x} y={y} fill="#ffcf4a" />
      ))}
    </>
  );
}

/**
 * Two crystals at the left shore, between x -112 and -77. They are drawn in the island's
 * coordinates, so a flip around x 0 gives the matching pair between 77 and 112, with the light
 * sides mirrored as well.
 */
function Shards({ idPrefix }: { idPrefix: string }) {
  // One gradient serves both crystals. The white shapes above them reuse their corner points, so a
  // changed outline needs a changed highlight.
  const fill = paintOf(idPrefix)("crystal");
  return (
    <>
      <path d="M-112 12L-108 -22L-99 -32L-92 -20L-94 14Q-104 18 -112 12Z" fill={fill} />
      <path d="M-99 -32L-92 -20L-94 14L-102 16Z" fill="#fff" opacity=".3" />
      <path d="M-94 18L-90 -2L-83 -9L-77 0L-79 20Q-87 24 -94 18Z" fill={fill} />
      <path d="M-83 -9L-77 0L-79 20L-86 22Z" fill="#fff" opacity=".3" />
      <path d="M-108 -20L-110 6M-90 0L-92 14" stroke="#dbe7ff" strokeWidth="1.5" opacity=".8" />
    </>
  );
}

/** A fox looking through the telescope. */
function Fox() {
  // The fox faces right, towards the telescope. The tail is painted first and the head after the
  // body, so each joint is hidden under the next part.
  return (
    <g transform="translate(-66 30)">
      <ellipse cx="0" cy="1" rx="18" ry="4.5" fill="#1f6f70" opacity=".3" />
      <path d="M-8 0C-24 2 -27 -12 -19 -19C-18 -11 -12 -9 -6 -9Z" fill="#ee7d2e" />
      <path d="M-19 -19C-25 -14 -25 -8 -22 -4C-21 -9 -19 -12 -16 -13Z" fill="#fff" />
      <path d="M-10 0C-12 -12 -6 -21 2 -22C9 -20 11 -8 9 0Z" fill="#f28b38" />
      <path d="M3 0C0 -7 2 -15 6 -18C10 -12 11 -5 9 0Z" fill="#fff3e6" />
      <path
        d="M-9 -26L-10 -39L-1 -33Q3 -34 7 -32L13 -38L13 -26Q18 -23 22 -24Q19 -17 10 -16C0 -14 -8 -18 -9 -26Z"
        fill="#f28b38"
      />
      <path d="M-8 -34L-7 -29L-3 -32ZM11 -34L11 -30L8 -31Z" fill="#6b2f1c" />
      <path d="M22 -24Q19 -17 10 -16Q4 -15 0 -16Q8 -22 22 -24Z" fill="#fff3e6" />
      <circle cx="22" cy="-24" r="2" fill="#2b1a12" />
      <path
        d="M6 -26Q8.5 -28 11 -26"
        fill="none"
        stroke="#2b1a12"
        strokeWidth="2"
        strokeLinecap="round"
      />
    </g>
  );
}
