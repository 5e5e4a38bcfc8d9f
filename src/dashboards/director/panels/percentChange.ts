/** The change as a whole percentage, halves rounded up. Null if there was nothing before. */
export const percentChange = (now: number, before: number | undefined): number | null =>
  before ? Math.round(((now - before) / before) * 100) : null;
