import type { SVGProps } from "react";

/** The distance between two dots. */
const APART = 18;
const moments = [0, 1, 2];

interface RunningDotsProps extends SVGProps<SVGPathElement> {
  /** The length of a dot. */
  dot: number;
  /** The seconds that a dot needs to reach the next one's place. */
  seconds: number;
}

/**
 * Dots that run along a path. Moving the dash pattern would repaint the picture all the time, so
 * three positions are drawn once and fade into each other.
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
