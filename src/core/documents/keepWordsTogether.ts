/** The words of one letter, which Polish typesetting never leaves at the end of a line. */
export const oneLetterWords = "aiouwz";

/** Documents also keep abbreviations beside what they belong to. */
const leading = new RegExp(
  `(?<=^|[\\s>(„])([${oneLetterWords}§]|art\\.|godz\\.|lit\\.|nr|pkt|poz\\.|ul\\.|ust\\.) (?=\\S)`,
  "gi",
);
const year = /(?<=\d{4}) (?=r\.)/g;

/**
 * Ties short words of a document's HTML to the word that follows. For paper and its preview only:
 * what is copied, sent or saved keeps its own blanks.
 */
export const keepWordsTogether = (html: string): string =>
  html.replace(leading, "$1\u00a0").replace(year, "\u00a0");
