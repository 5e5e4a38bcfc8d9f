import type { SVGProps } from "react";

/** From one dot to the next. */
const APART = 18;
const moments = [0, 1, 2];

interface RunningDotsProps extends SVGProps<SVGPathElement> {
  /** How long each dot is. */
  dot: number;
  /** How many seconds it takes to the place of the next. */
  seconds: number;
}

/**
 * Dots that run along a path. Moving their pattern would paint the picture anew all the time; instead
 * each moment is drawn once, and they fade into each other.
 */
export const RunningDots = ({ dot, seconds, className = "", ...path }: RunningDotsProps) =>
  moments.map((moment) => (
    <path
      key={moment}
      className={`qm-moment ${className}`.trim()}
      style={{ animationDuration: `${seconds}s`, animationDelay: `${(moment / 3 - 1) * seconds}s` }}
      strokeDasharray={`${dot} ${APART - dot}`}
      strokeDashoffset={(-moment * APART) / 3}
      strokeLinecap="round"
      opacity={moment ? 0 : 1}
      {...path}
    />
  ));
