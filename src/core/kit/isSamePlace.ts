type Press = Pick<MouseEvent, "clientX" | "clientY">;

/** In pixels: less than between the centres of two neighbouring buttons. */
const DISTANCE = 24;

/**
 * Whether two presses were in the same place. Android also reports quick taps on two neighbouring
 * buttons as a double-tap, but they are two presses.
 */
export const isSamePlace = (one: Press, other: Press): boolean =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) < DISTANCE;
