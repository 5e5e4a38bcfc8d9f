import { createTranslator } from "../../src/core/translation/createTranslator";
import { english } from "../english";

const polish = Object.fromEntries(Object.keys(english).map((text) => [text, text]));
const toEnglish = createTranslator(polish, english);

/** Turns the service's own Polish sentences into the language that a request asks for. */
export function translator(acceptLanguage: string | undefined): (polish: string) => string {
  return /^\s*en\b/i.test(acceptLanguage ?? "") ? toEnglish : (text) => text;
}
