import type { ReactNode } from "react";

/** The size of a picture, and the point in it from which its pieces' positions are measured. */
export interface Picture {
  width: number;
  height: number;
  x: number;
  y: number;
}

/** An animated piece of a land on the map of missions. */
export interface FloatingPiece {
  x: number;
  y: number;
  /** The side of the square around `x` and `y` that contains the piece. */
  size: number;
  /** The CSS classes of the animation. */
  motion: string;
  /** `paint` turns the name of a gradient into a value for `fill` or `stroke`. */
  draw: (paint: (name: string) => string) => ReactNode;
}

interface FloatingProps extends Pick<FloatingPiece, "x" | "y" | "size" | "motion"> {
  picture: Picture;
  /** In seconds; a negative delay starts in the middle of the animation. */
  delay?: number;
  children: ReactNode;
}

/**
 * Shows an animated piece as an element of its own above the picture, so that the graphics card can
 * move it. A moving shape inside the picture would make the browser paint the whole picture again.
 */
export function Floating({ x, y, size, motion, picture, delay, children }: FloatingProps) {
  const left = `${((picture.x + x - size / 2) / picture.width) * 100}%`;
  const top = `${((picture.y + y - size / 2) / picture.height) * 100}%`;
  return (
    <svg
      className={`qm-floating ${motion}`}
      style={{
        left,
        top,
        width: `${(size / picture.width) * 100}%`,
        animationDelay: delay ? `${delay}s` : undefined,
      }}
      viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}
      aria-hidden="true"
    >
      {children}
    </svg>
  );
}
