/** The gradients and filters of one picture: several on a page never share theirs. */
export const paintOf = (prefix: string) => (name: string) => `url(#${prefix}-${name})`;
