const irregular = /^\s|\s$|\s\s|[^\S ]/;

/** One line, single blanks, none at the ends: the form in which texts are stored and looked up. */
export function normalizeUiText(text: string): string {
  // Most texts are in that form, and a whole screen's worth passes here before it is painted.
  return irregular.test(text) ? text.replace(/\s+/g, " ").trim() : text;
}
