/** One line, single blanks, none at the ends: the form in which texts are stored and looked up. */
export const normalizeUiText = (text: string) => text.replace(/\s+/g, " ").trim();
