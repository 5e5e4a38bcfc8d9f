/**
 * Returns a function that refers to a gradient or filter of `QuestMapDefs` by its name. Each
 * picture on a page has its own definitions, whose ids start with its `prefix`.
 */
export const paintOf = (prefix: string) => (name: string) => `url(#${prefix}-${name})`;
