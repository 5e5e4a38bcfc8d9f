import { english as clientEnglish } from "../../src/core/english";
import { schoolSubjectList } from "../../src/core/school/subjects";
import { createTranslator } from "../../src/core/translation/createTranslator";
import { gradeCategories } from "../../src/journal/grades/gradeValues";
import { english as recordEnglish } from "../../src/journal/records/english";
import { attendanceStatuses } from "../../src/journal/records/recordOptions";
import { english } from "../english";

/** What notices quote from records by the client's own word for it. */
const words = [...schoolSubjectList, ...gradeCategories, ...attendanceStatuses].map((word) => [
  word,
  clientEnglish[word] ?? recordEnglish[word] ?? word,
]);
const texts: Record<string, string> = { ...Object.fromEntries(words), ...english };
const polish = Object.fromEntries(Object.keys(texts).map((text) => [text, text]));
const toEnglish = createTranslator(polish, texts);

export const wantsEnglish = (acceptLanguage: string | undefined) =>
  /^\s*en\b/i.test(acceptLanguage ?? "");

/** Turns the service's own Polish sentences into the language that a request asks for. */
export function translator(acceptLanguage: string | undefined): (polish: string) => string {
  return wantsEnglish(acceptLanguage) ? toEnglish : (text) => text;
}
