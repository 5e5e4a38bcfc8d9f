/** Lower case without accents; everything else stays. */
export const foldLetters = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replaceAll("ł", "l");

/** Converts a text to lower-case Latin letters, digits and single spaces. */
export const foldSearchText = (text: string) =>
  foldLetters(text)
    .replace(/[^a-z0-9]+/g, " ")
    .trim();

/** Like `foldSearchText`, but keeps the letters of other alphabets: names can be Ukrainian. */
export const foldName = (text: string) =>
  foldLetters(text)
    .replace(/[^\p{L}\d]+/gu, " ")
    .trim();

/** The part of a query that is used for searching. */
export const foldQuery = (query: string) => foldSearchText(query).slice(0, 160);

/**
 * Whether two words differ by one typing error: a letter replaced, added or left out, or two
 * neighbours swapped. Words of fewer than four letters would match too much.
 */
export function isOneEditAway(word: string, token: string): boolean {
  const shorter = Math.min(word.length, token.length);
  if (word.length < 4 || Math.max(word.length, token.length) - shorter > 1) return false;
  let start = 0;
  while (start < shorter && word[start] === token[start]) start += 1;
  let end = 0;
  while (end < shorter - start && word.at(-1 - end) === token.at(-1 - end)) end += 1;

  const different = shorter - start - end;
  if (word.length !== token.length) return different === 0;
  const swapped = word[start] === token[start + 1] && word[start + 1] === token[start];
  return different === 1 || (different === 2 && swapped);
}

/**
 * Whether a folded text contains every word of a folded query: exactly, with typing errors, or not.
 */
export function findWords(query: string, text: string): "all" | "nearly" | "none" {
  const missing = query.split(" ").filter((word) => !text.includes(word));
  if (!missing.length) return "all";
  return missing.every((word) => containsSimilarWord(text, word)) ? "nearly" : "none";
}

/** Compares each word in place: splitting thousands of texts would slow down typing. */
function containsSimilarWord(text: string, word: string): boolean {
  if (word.length < 4) return false;
  for (let start = 0, end = 0; end < text.length; start = end + 1) {
    end = text.indexOf(" ", start);
    if (end < 0) end = text.length;
    const extraLength = end - start - word.length;
    if (extraLength <= 1 && extraLength >= -1 && isOneEditAway(word, text.slice(start, end)))
      return true;
  }
  return false;
}

/** Whether a query matches any of the texts; an empty one always does. */
export function matchesSearchText(query: string, ...texts: string[]): boolean {
  return findWords(foldQuery(query), foldSearchText(texts.join(" "))) !== "none";
}
