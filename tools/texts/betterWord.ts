/** Words that a British school would not use, or for which the product has another word. */
const unwantedWords: readonly [RegExp, string][] = [
  [/\bemail/i, "e-mail"],
  [/\b(class|form|homeroom) teacher/i, "form tutor"],
  [/\bstudents?\b/i, "pupil"],
  [/\bmath\b/i, "maths"],
  [/\b(color|favorite|behavior|honor|neighbor)/i, "-our"],
  [/\bcenter/i, "centre"],
  [/\b(organiz|recogniz|personaliz|authoriz|customiz)/i, "-ise"],
  [/\b(canceled|enroll)\b/i, "cancelled, enrol"],
  [/\bvacation/i, "holiday"],
];

/** The better word or ending, if an English text contains an unwanted word. */
export const betterWord = (english: string): string | undefined =>
  unwantedWords.find(([word]) => word.test(english))?.[1];
