/** The top of the value axis: a round number that is not below the largest value. */
export function niceAxisMax(value: number): number {
  if (!(value > 0)) return 1;
  const scale = 10 ** Math.floor(Math.log10(value));
  const step = [1, 2, 2.5, 5].find((step) => value <= step * scale) ?? 10;
  return step * scale;
}

export const axisTicks = (top: number, intervals = 4): number[] =>
  Array.from({ length: intervals + 1 }, (_, index) => (top * index) / intervals);

/** The top of the axis for a list of values, which may be empty. It is never below 1. */
export const axisTopOf = (values: readonly number[]): number => niceAxisMax(Math.max(1, ...values));
