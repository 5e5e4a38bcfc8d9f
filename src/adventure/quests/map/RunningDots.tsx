import type { SVGProps } from "react";

/** The distance between two dots. */
const SPACING = 18;
const phases = [0, 1, 2];

interface RunningDotsProps extends SVGProps<SVGPathElement> {
  /** The length of a dot. */
  dot: number;
  /** How many seconds a dot needs to reach the position of the next dot. */
  seconds: number;
}

/**
 * Dots that run along a path. Moving the dash pattern would repaint the picture all the time, so
 * three positions are drawn once and fade into each other.
 */
export const RunningDots = ({ dot, seconds, className = "", ...path }: RunningDotsProps) =>
  phases.map((phase) => (
    <path
      key={phase}
      className={`qm-phase ${className}`.trim()}
      style={{ animationDuration: `${seconds}s`, animationDelay: `${(phase / 3 - 1) * seconds}s` }}
      strokeDasharray={`${dot} ${SPACING - dot}`}
      strokeDashoffset={(-phase * SPACING) / 3}
      strokeLinecap="round"
      opacity={phase ? 0 : 1}
      {...path}
    />
  ));
