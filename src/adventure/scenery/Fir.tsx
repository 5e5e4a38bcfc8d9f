/*
 * Draws the tree as an SVG group of three shapes, painted from back to front: the trunk, the
 * foliage over its top, and a faint shade on the right side. It must be rendered inside an svg
 * element, and its colours come from CSS variables.
 */
import "./scenery.css";

/** A small fir tree that stands at a point of its landscape. */
export function Fir({ x, y, size = 1 }: { x: number; y: number; size?: number }) {
  // The shapes are drawn around 0,0, near the foot of the tree, with the tip at -34 and the trunk
  // ending at 6. Scaling applies before the move, so size doesn't shift the point: with y = 100
  // and size = 2 the tip is at 32 and the trunk ends at 112.
  return (
    <g transform={`translate(${x} ${y}) scale(${size})`}>
      <path d="M-3-6H3V6H-3Z" fill="var(--scene-bark)" />
      <path
        d="M0-34C4-26 9-20 14-15C16-12 15-10 12-10L18-4C20-1 18 1 15 1H-15C-18 1-20-1-18-4L-12-10C-15-10-16-12-14-15C-9-20-4-26 0-34Z"
        fill="var(--scene-fir)"
      />
      <path
        d="M0-34C4-26 9-20 14-15C16-12 15-10 12-10L18-4C20-1 18 1 15 1H2Q8-14 0-34Z"
        fill="var(--scene-fir-shade)"
        opacity=".25"
      />
    </g>
  );
}
