/**
 * Rounds halves up, as whoever counts on paper does: 1.005 is stored as a little less, and 107 / 40 as a
 * little less than 2.675.
 */
export function round(value: number, digits: number): number {
  const scale = 10 ** digits;
  return Math.round(Number((value * scale).toPrecision(14))) / scale;
}
