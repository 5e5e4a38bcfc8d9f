/** Refers to a gradient or filter of one picture. Each picture on a page has its own. */
export const paintOf = (prefix: string) => (name: string) => `url(#${prefix}-${name})`;
