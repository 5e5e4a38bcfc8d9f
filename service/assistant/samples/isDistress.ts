import { foldSearchText } from "../../../src/core/search/searchText";
import { distressPhrases, harmlessPhrases } from "./distressPhrases";

const politeWords = / (prosze|blagam|please)(?= )/g;

/**
 * Only if the message has no other words. Otherwise, it asks for help with something. No text may
 * match in two ways: with each repetition, the time would double.
 */
const callForHelp =
  /^( (pomocy|ratunku|help|help me|(niech )?(mi )?ktos (mi )?pomoze|pomoz(cie)?( mi(?! ktos))?|potrzebuje pomocy|(juz )?nie (mam|daje|radze) (juz )?(sily|rady|sobie)|juz nie moge|mam (juz )?dosc))+ $/;

/** Common spellings in chats: words without apostrophes, and "mie" for "mnie". */
const chatSpellings: readonly (readonly [RegExp, string])[] = [
  [/ im(?= )/g, " i m"],
  [/ dont(?= )/g, " don t"],
  [/ wanna(?= )/g, " want to"],
  [/ my self(?= )/g, " myself"],
  [/ (mie|mnei)(?= )/g, " mnie"],
  [/ zemn/g, " ze mn"],
  [/ ((nie)?c?hce)m(?= )/g, " $1"],
];

/** Children write what they hear: "hce umżeć" for "chcę umrzeć". */
const byEar = (text: string) =>
  text.replaceAll("ch", "h").replaceAll("hc", "h").replaceAll("rz", "z").replaceAll("u", "o");

/** Finds any of the phrases between spaces. */
function anyOf(phrases: readonly string[]): RegExp {
  const pattern = byEar(phrases.join("|")).replaceAll("… ", "(\\w+ ){0,3}").replaceAll("*", "\\w*");
  return new RegExp(` (${pattern})(?= )`, "g");
}

const harmless = anyOf(harmlessPhrases);
const distress = anyOf(distressPhrases);

/**
 * Whether a message is about violence, abuse, bullying, loneliness, self-harm, grief or a fear of
 * something other than school, or only calls for help.
 */
export function isDistress(message: string): boolean {
  const text = chatSpellings.reduce(
    (all, [spelling, words]) => all.replace(spelling, words),
    ` ${foldSearchText(message)} `,
  );
  if (callForHelp.test(text.replace(politeWords, ""))) return true;
  const words = byEar(text.replaceAll(" nie ", " nie"));
  return words.replace(harmless, "").search(distress) >= 0;
}
