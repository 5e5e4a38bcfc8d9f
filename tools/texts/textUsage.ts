import { readFileSync } from "node:fs";
import { sourceFiles } from "./sourceFiles.ts";

/**
 * How a text is used: shown to users, only in code, or unclear from its place. The message of an
 * `Error` is for users if it is Polish, otherwise for developers.
 */
export type TextUsage = "shown" | "code" | "unclear" | "error";

const shownNames =
  /(^|[a-z])(alt|caption|description|empty|error|greeting|heading|(?<!enterKey)hint|label|message|notice|noun|overline|placeholder|prompt|question|subtitle|summary|text|title)s?$/i;
const codeNames =
  /(^|[a-z])(address|authorization|class|className|code|defaultValue|event|href|icons?|id|draftKey|key|keywords|kind|method|mode|path|role|src|style|to|tone|type|url|variant)$/i;
const shownCalls = /^(alert|confirm|plural|toast|uiText|(set|show)\w*(Error|Message|Notice|Text))$/;

/** Texts have `{p0}`, `{p1}`… in place of values. */
const placeholders = /\{p\d+\}/g;

/** Names that are the same in both languages. */
const sameNames =
  /\b(VovazEzozer|Corvanta( Admin)?|Velta(Quest|Project)?|DazirOdur|AI|PDF|CSV|QR|PIN|Quiz)\b/g;

export function usageOfName(name: string): TextUsage | undefined {
  if (shownNames.test(name)) return "shown";
  return codeNames.test(name) ? "code" : undefined;
}

export function usageOfCall(name: string): TextUsage {
  if (shownCalls.test(name)) return "shown";
  return name === "Error" ? "error" : "unclear";
}

/** Whether a text contains words that need a translation. */
export const hasWords = (text: string) =>
  /\p{L}/u.test(text.replace(placeholders, "").replace(sameNames, ""));

/**
 * Whether users see a text. If its usage does not tell, this guesses: texts with Polish letters,
 * capitalised words or several words are for users, but code and class names are not.
 */
export function isShown(text: string, usage: TextUsage): boolean {
  if (usage === "shown" || usage === "code") return usage === "shown";
  if (/[ąćęłńóśźż]/i.test(text)) return /\p{L}{2}/u.test(text);
  if (usage === "error" || /[<>{}=_#@\\|[\]]/.test(text.replace(placeholders, ""))) return false;
  if (/^\p{Lu}\p{Ll}+[.,:;!?]?( |$)|^\p{Lu}\S* .*\p{Ll}{2}/u.test(text)) return true;
  return /\p{Ll}{2} (\d+ )?\p{Ll}{2}/u.test(text) && !areClassNames(text);
}

let classNames: Set<string> | undefined;

function areClassNames(text: string): boolean {
  classNames ??= new Set(
    sourceFiles(["src"], /\.css$/).flatMap(
      (file) => readFileSync(file, "utf8").match(/(?<=\.)[a-z][\w-]*/gi) ?? [],
    ),
  );
  return text.split(" ").every((word) => classNames?.has(word) || word.includes("{p"));
}
