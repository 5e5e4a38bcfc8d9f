const irregular = /^\s|\s$|\s\s|[^\S ]/;

/** The form in which texts are stored and looked up: one line, single spaces, trimmed. */
export function normalizeUiText(text: string): string {
  // Most texts already have this form, and all texts of a screen pass here before it is painted.
  return irregular.test(text) ? text.replace(/\s+/g, " ").trim() : text;
}
