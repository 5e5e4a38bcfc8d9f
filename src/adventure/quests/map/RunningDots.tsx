import type { SVGProps } from "react";

/** The distance between two dots. */
const SPACING = 18;
const phases = [0, 1, 2];

interface RunningDotsProps extends SVGProps<SVGPathElement> {
  /** The length of a dot. */
  dot: number;
  /** How many seconds a dot needs to reach the place of the next dot. */
  seconds: number;
}

/**
 * Dots that run along a path. Moving the dash pattern would repaint the picture all the time, so
 * three positions are drawn once and fade into each other.
 */
export const RunningDots = ({ dot, seconds, className = "", ...path }: RunningDotsProps) =>
  phases.map((moment) => (
    <path
      key={moment}
      className={`qm-moment ${className}`.trim()}
      style={{ animationDuration: `${seconds}s`, animationDelay: `${(moment / 3 - 1) * seconds}s` }}
      strokeDasharray={`${dot} ${SPACING - dot}`}
      strokeDashoffset={(-moment * SPACING) / 3}
      strokeLinecap="round"
      opacity={moment ? 0 : 1}
      {...path}
    />
  ));
