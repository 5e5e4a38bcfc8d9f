/*
 * Draws an island with a glowing circuit, a robot in the middle, a chip on the left and a dish on
 * the right. The island comes first and everything else is painted over it, from the ground up to
 * the lights. One circuit path feeds both the still glow and the running dots, so the two stay
 * aligned. Gradients and filters are looked up by name through the picture's `idPrefix`.
 */
import { paintOf } from "../paint";
import { QuestIsland } from "../QuestIsland";
import { RunningDots } from "../RunningDots";

/**
 * Five separate lines, each starting near the robot and ending at a round pad. The pads are drawn
 * from their own list of points, such as -86 -10 for the end of the first line, so a moved end
 * needs a moved pad. The direction matters too: the dots step from the start of a line towards its
 * end.
 */
const circuit =
  "M-20 2H-46L-58 -10H-86M-16 -8L-36 -30H-58M-14 12L-28 28H-40M18 12L34 26H62M0 14V36";

export function AiLand({ idPrefix }: { idPrefix: string }) {
  // The prefix must be the one the picture's definitions use. A fill that points to a missing id
  // is not painted at all.
  const paint = paintOf(idPrefix);
  // Strokes of length .1 with round caps give round dots as wide as the stroke. The blinking
  // lights and running dots stay outside the filtered groups, because a change inside such a group
  // makes the browser run the filter again. The red light therefore repeats the dish's transforms
  // by hand: the point 0 -25, turned by -38 degrees and moved by 78 -30, lands at 62.6 -49.7. Move
  // it along with the dish.
  return (
    <>
      <QuestIsland idPrefix={idPrefix} top="metal" inner="metal-in" cliff="steel" edge="#7f8ccc" />
      <path
        d="M-88 34h.1M-66 43h.1M-40 48h.1M66 42h.1M88 33h.1M104 20h.1"
        stroke="#5f6cb4"
        strokeWidth="5"
        strokeLinecap="round"
        opacity=".6"
      />
      <g
        fill="none"
        stroke="#37e4ff"
        strokeLinecap="round"
        strokeLinejoin="round"
        filter={paint("neon")}
      >
        <path d={circuit} strokeWidth="3.5" opacity=".45" />
        <path d="M-86 -10h.1M-58 -30h.1M-40 28h.1M62 26h.1M0 36h.1" strokeWidth="10" />
      </g>
      <RunningDots
        d={circuit}
        dot={6}
        seconds={0.8}
        fill="none"
        stroke="#b9f6ff"
        strokeWidth="3.5"
        strokeLinejoin="round"
      />
      <g filter={paint("soft")}>
        <g transform="translate(-68 14)">
          <path d="M-26 0L0 -14L26 0V7L0 21L-26 7Z" fill="#3a2299" />
          <path
            d="M-26 0L0 -14L26 0L0 14Z"
            fill={paint("violet")}
            stroke="#b49bff"
            strokeWidth="1.5"
            strokeLinejoin="round"
          />
          <path d="M-12 0L0 -6.500L12 0L0 6.500Z" fill="#d9ccff" />
          <path
            d="M-20 6v5M-13 10v5M-6 14v5M20 6v5M13 10v5M6 14v5"
            stroke="#b49bff"
            strokeWidth="2"
            strokeLinecap="round"
          />
        </g>
        <g transform="translate(78 0)">
          <ellipse cy="9" rx="18" ry="5" fill="#0b1130" opacity=".25" />
          <path d="M-12 8L-4 -22H4L12 8Q0 13 -12 8Z" fill={paint("steel")} />
          <g transform="translate(0 -30) rotate(-38)">
            <path d="M-30 0A30 24 0 0 0 30 0Z" fill={paint("metal")} />
            <path d="M2 24A30 24 0 0 0 30 0H18Q16 16 2 24Z" fill="#333d7e" opacity=".3" />
            <ellipse rx="30" ry="9" fill={paint("tower")} />
            <ellipse cy="1" rx="21" ry="5" fill="#7b8cf0" opacity=".25" />
            <path d="M0 0V-22" stroke="#6a76b8" strokeWidth="3" strokeLinecap="round" />
          </g>
        </g>
        <ellipse cy="10" rx="36" ry="12" fill="#0b1130" opacity=".35" />
        <path d="M-28 8L-20 -44H20L28 8Q0 18 -28 8Z" fill={paint("tower")} />
        <path d="M-25 -10Q0 -3 25 -10L26 -3Q0 5 -26 -3Z" fill="#7b8cf0" opacity=".5" />
        <path
          d="M-10 -22h.1M0 -20h.1M10 -22h.1"
          stroke="#5f6cf0"
          strokeWidth="5"
          strokeLinecap="round"
        />
        <path d="M-22 -32Q0 -22 22 -32L20 -44H-20Z" fill="#2a2f6e" opacity=".22" />
        <rect x="-54" y="-88" width="18" height="34" rx="9" fill={paint("b3")} />
        <rect x="36" y="-88" width="18" height="34" rx="9" fill={paint("b2")} />
        <path d="M0 -104V-122" stroke="#c3c8ee" strokeWidth="5" strokeLinecap="round" />
        <path
          d="M0 -108C32 -108 46 -94 46 -70S32 -36 0 -36S-46 -46 -46 -70S-32 -108 0 -108Z"
          fill={paint("tower")}
        />
        <path
          d="M0 -93C23 -93 35 -84 35 -70S23 -47 0 -47S-35 -56 -35 -70S-23 -93 0 -93Z"
          fill={paint("visor")}
        />
        <path
          d="M-26 -76Q-22 -84 -11 -86"
          fill="none"
          stroke="#fff"
          strokeWidth="3.5"
          strokeLinecap="round"
          opacity=".28"
        />
      </g>
      <g fill="#5cecff" filter={paint("neon")}>
        <ellipse cx="-14" cy="-72" rx="5" ry="8" />
        <ellipse cx="14" cy="-72" rx="5" ry="8" />
        <path
          d="M-6 -58Q0 -53 6 -58"
          fill="none"
          stroke="#5cecff"
          strokeWidth="2.8"
          strokeLinecap="round"
        />
      </g>
      <circle cy="-126" r="11" fill="#37e4ff" opacity=".3" />
      <circle className="qm-blink" cy="-126" r="6.5" fill="#37e4ff" />
      <circle className="qm-blink" cx="62.6" cy="-49.7" r="4.5" fill="#ff5d8f" />
    </>
  );
}
