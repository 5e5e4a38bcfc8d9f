/** In whole per cent, halves upwards; nothing where there was nothing before. */
export const wholeChange = (now: number, before: number | undefined): number | null =>
  before ? Math.round(((now - before) / before) * 100) : null;
