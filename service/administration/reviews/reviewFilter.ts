import type { ReviewFlag, ReviewText } from "../../../src/business/reviews/review";

/**
 * Patterns of rude words in the form that `plain` returns. Some list the rude endings or
 * beginnings, so that harmless words such as "sukces" don't match.
 */
const rude = [
  "\\w*kurw\\w*",
  "kurew(?:ek|[cks]\\w*)?",
  "chuj\\w*",
  "huj(?:[aeu]|em|ow\\w*|ni\\w*)?",
  "\\w*pierd[ao]l\\w*",
  "\\w*jeb[ain]\\w*",
  "(?:z|\\w{2,})jeb\\w*",
  "kutas\\w*",
  "cip(?:[aeoy]|ie|[cks]\\w*)",
  "pizd\\w*",
  "dziwk\\w*",
  "suk(?:a|i|o|insyn\\w*)",
  "gown(?:[aou]\\w*|em|i[ae]\\w*)",
  "gowien\\w*",
  "dup(?:a|e|y|ie|ek)",
  "debil(?!it)\\w*",
  "kretyn\\w*",
  "idio(?:ta|tka|ci|tow|tki|tyczn\\w*)",
  "fuck\\w*",
  "(?:bull)?shit\\w*",
  "bitch\\w*",
  "asshole\\w*",
  "cunt\\w*",
  "moron(?:s|ic)?",
];
const rudeWord = new RegExp(`^(?:${rude.join("|")})$`);

const disguises: Record<string, string> = { "0": "o", "1": "i", "3": "e", "4": "a", "@": "a" };

/**
 * Removes what could hide a word from the filter: accents, digits for letters, repeated letters.
 */
const plain = (word: string) =>
  word
    .toLowerCase()
    .replaceAll("ł", "l")
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/[0134@]/g, (character) => disguises[character] ?? character)
    .replace(/(.)\1{2,}/g, "$1");

const words = /[\p{L}\p{M}\d@]+/gu;
const isRude = (word: string) => rudeWord.test(plain(word));

const email = /[^\s@]+@[^\s@]+\.\p{L}{2,}/gu;
const link = /https?:\/\/|\bwww\.|[\p{L}\d-]{2,}\.(?:pl|eu|com|net|org|info|edu|io)\b/iu;
const phone =
  /(?<!\d)(?:\+?\d{2}[ -]?)?(?:\d{3}[ -]?\d{3}[ -]?\d{3}|\d{2}[ -]\d{3}[ -]\d{2}[ -]\d{2})(?!\d)/;

const LONG = 1500;

/** Returns the problems that the filter finds in a review. */
export function findReviewFlags({ title, body, displayName, roleLabel }: ReviewText): ReviewFlag[] {
  const text = [title, body, displayName, roleLabel].join("\n");
  const letters = text.match(/\p{L}/gu) ?? [];
  const capitals = text.match(/\p{Lu}/gu) ?? [];
  const checks: Record<ReviewFlag, boolean> = {
    PROFANITY: (text.match(words) ?? []).some(isRude),
    LINK: link.test(text.replace(email, "")),
    EMAIL: text.search(email) >= 0,
    PHONE: phone.test(text),
    SHOUTING: letters.length >= 20 && capitals.length > letters.length * 0.6,
    TOO_LONG: body.length > LONG,
    REPEATED_CHARACTERS: /([^\s\d])\1{4}/u.test(text),
  };
  return (Object.keys(checks) as ReviewFlag[]).filter((flag) => checks[flag]);
}

/** Replaces all letters of rude words except the first. */
export const maskRudeWords = (text: string): string =>
  text.replace(words, (word) => {
    const [first = "", ...others] = word;
    return isRude(word) ? first + "*".repeat(others.length) : word;
  });
