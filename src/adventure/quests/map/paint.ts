/**
 * Returns a function that refers to a gradient or filter of `QuestMapDefs` by its name. Each
 * picture on a page has its own definitions, whose ids start with its `idPrefix`.
 */
export const paintOf = (idPrefix: string) => (name: string) => `url(#${idPrefix}-${name})`;
