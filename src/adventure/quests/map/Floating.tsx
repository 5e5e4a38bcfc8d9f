import type { ReactNode } from "react";

/** A drawing's own measures, and where in it the coordinates of its pieces begin. */
export interface Picture {
  width: number;
  height: number;
  x: number;
  y: number;
}

/** A piece of a land that moves. */
export interface FloatingPiece {
  x: number;
  y: number;
  /** The square around it that holds it all. */
  size: number;
  motion: string;
  draw: (paint: (name: string) => string) => ReactNode;
}

interface FloatingProps extends Pick<FloatingPiece, "x" | "y" | "size" | "motion"> {
  picture: Picture;
  delay?: number;
  children: ReactNode;
}

/**
 * Whatever moves lies over the picture in a box of its own: the graphics chip shifts that by itself,
 * while a shape that moves within the picture makes the browser draw all of it anew.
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
