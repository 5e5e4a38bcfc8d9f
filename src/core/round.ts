/**
 * Rounds halves up, as people do on paper. Floating-point numbers need care: 1.005 is stored as
 * slightly less, and 107 / 40 as slightly less than 2.675.
 */
export function round(value: number, digits: number): number {
  const scale = 10 ** digits;
  return Math.round(Number((value * scale).toPrecision(14))) / scale;
}
