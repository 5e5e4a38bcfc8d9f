/*
 * Draws a pine from a shadow, a trunk and two tiers of branches. Shading on the right and a pale
 * line on the left match the light of the other shapes.
 */
import { paintOf } from "./paint";

interface QuestPineProps {
  /**
   * The foot of the trunk, not the middle of the tree. The top is 84 above it, or 42 at a scale of
   * 0.5.
   */
  x: number;
  y: number;
  scale?: number;
  lighter?: boolean;
  idPrefix: string;
}

export function QuestPine({ x, y, scale = 1, lighter = false, idPrefix }: QuestPineProps) {
  const paint = paintOf(idPrefix);
  // Both tiers have no fill of their own and inherit this one. The gradient fits each shape
  // separately, so each tier runs from light to dark.
  return (
    <g transform={`translate(${x} ${y}) scale(${scale})`} fill={paint(lighter ? "pine2" : "pine")}>
      <ellipse cx="7" cy="-1" rx="27" ry="8" fill="#1d6b3d" opacity=".28" />
      <path d="M-5 -16H5V-1A5 3 0 0 1 -5 -1Z" fill="#8b5a3c" />
      <path d="M1 -16H5V-1A5 3 0 0 1 1 1Z" fill="#4b2a1c" opacity=".4" />
      <path d="M0 -62C7 -47 18 -33 27 -23C32 -17 29 -11 21 -11Q0 -5 -21 -11C-29 -11 -32 -17 -27 -23C-18 -33 -7 -47 0 -62Z" />
      <path d="M-15 -36Q0 -31 15 -36L20 -30Q0 -21 -20 -30Z" fill="#063c3a" opacity=".2" />
      <path d="M0 -84C6 -70 14 -59 21 -50C25 -44 22 -39 16 -39Q0 -33 -16 -39C-22 -39 -25 -44 -21 -50C-14 -59 -6 -70 0 -84Z" />
      <path
        d="M0 -84C6 -70 14 -59 21 -50C25 -44 22 -39 16 -39Q8 -36 2 -36Q9 -58 0 -84ZM4 -34Q10 -35 15 -37C19 -32 23 -27 27 -23C32 -17 29 -11 21 -11Q12 -8 4 -8Q10 -20 4 -34Z"
        fill="#063c3a"
        opacity=".16"
      />
      <path
        d="M-4 -70Q-9 -59 -15 -51M-18 -26Q-20 -22 -23 -19"
        fill="none"
        stroke="#fff"
        strokeWidth="3"
        strokeLinecap="round"
        opacity=".35"
      />
    </g>
  );
}
