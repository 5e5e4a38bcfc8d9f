/** One-letter words, which Polish typesetting never leaves at the end of a line. */
export const oneLetterWords = "aiouwz";

/** Documents also keep abbreviations on the same line as the next word. */
const leading = new RegExp(
  `(?<=^|[\\s>(„])([${oneLetterWords}§]|art\\.|godz\\.|lit\\.|nr|pkt|poz\\.|ul\\.|ust\\.) (?=\\S)`,
  "gi",
);
const year = /(?<=\d{4}) (?=r\.)/g;

/**
 * Replaces the space after short words and abbreviations with a no-break space. Only for
 * print and preview: copied, sent and saved text keeps its spaces.
 */
export const keepWordsTogether = (html: string): string =>
  html.replace(leading, "$1\u00a0").replace(year, "\u00a0");
