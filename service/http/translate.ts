import { english as clientEnglish } from "../../src/core/english";
import { round } from "../../src/core/round";
import { dateNames } from "../../src/core/time/everydayDate";
import { createTranslator } from "../../src/core/translation/createTranslator";
import { english as frameEnglish } from "../../src/frame/english";
import { english as gradeEnglish } from "../../src/journal/grades/english";
import { gradeCategories } from "../../src/journal/grades/gradeValues";
import { predictedSubjects } from "../../src/journal/grades/predictedGrades";
import { english as recordEnglish } from "../../src/journal/records/english";
import { attendanceStatuses } from "../../src/journal/records/recordOptions";
import { english as administrationEnglish } from "../administration/english";
import { english as adventureEnglish } from "../adventure/english";
import { missionEnglish } from "../adventure/missions/missionEnglish";
import { english as practiceEnglish } from "../adventure/practice/english";
import { english as assistantEnglish } from "../assistant/english";
import { english as developmentEnglish } from "../dashboards/development/english";
import { english as parentEnglish } from "../dashboards/parent/english";
import { english } from "../english";
import { historyScreens } from "../history";

/** Words from records that notifications quote. Their English comes from the client's own texts. */
export const quotedWords = [...predictedSubjects, ...gradeCategories, ...attendanceStatuses];

const clientTexts: Record<string, string> = {
  ...frameEnglish,
  ...gradeEnglish,
  ...recordEnglish,
  ...clientEnglish,
};
const words = [...quotedWords, ...historyScreens].map((word) => [word, clientTexts[word] ?? word]);
const texts: Record<string, string> = {
  ...Object.fromEntries(words),
  ...administrationEnglish,
  ...adventureEnglish,
  ...missionEnglish,
  ...practiceEnglish,
  ...assistantEnglish,
  ...developmentEnglish,
  ...parentEnglish,
  ...english,
};
const polish = Object.fromEntries(Object.keys(texts).map((text) => [text, text]));
const toEnglish = createTranslator(polish, texts);

export const wantsEnglish = (acceptLanguage: string | undefined) =>
  /^\s*en\b/i.test(acceptLanguage ?? "");

/**
 * Returns a function that translates the server's own Polish sentences into the request's language.
 */
export function translator(acceptLanguage: string | undefined): (polish: string) => string {
  return wantsEnglish(acceptLanguage) ? toEnglishWithDays : (text) => text;
}

const dayAlone = /^\d\d\.\d\d(, \d\d:\d\d)?$/;

/**
 * Polish sentences write a day as "24.12", which reads as a number in English. Texts that users
 * wrote stay as they are.
 */
function toEnglishWithDays(polish: string): string {
  const english = toEnglish(polish);
  if (english === polish && !dayAlone.test(polish)) return polish;
  return english.replace(
    /\b([0-3]\d)\.(0[1-9]|1[0-2])(?=$|[,.]( |$))/g,
    (_text, day, month) => `${Number(day)} ${dateNames.en.short[Number(month) - 1]}`,
  );
}

/** Formats a number with this many decimals in the language of the request. */
export const decimalIn = (
  acceptLanguage: string | undefined,
  value: number,
  digits: number,
): string => {
  const text = round(value, digits).toFixed(digits);
  return wantsEnglish(acceptLanguage) ? text : text.replace(".", ",");
};
