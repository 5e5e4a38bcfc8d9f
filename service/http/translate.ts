import { ownEntry } from "../../src/core/text/ownEntry";
import { english } from "../english";

type Translate = (polish: string) => string;

const patterns = Object.entries(english)
  .filter(([polish]) => polish.includes("{p0}"))
  .map(([polish, text]) => ({ pattern: patternOf(polish), text }));

/** Turns the service's own Polish sentences into the language that a request asks for. */
export function translator(acceptLanguage: string | undefined): Translate {
  return /^\s*en\b/i.test(acceptLanguage ?? "") ? toEnglish : (polish) => polish;
}

function toEnglish(polish: string): string {
  const exact = ownEntry(english, polish);
  if (exact) return exact;
  for (const { pattern, text } of patterns) {
    const values = pattern.exec(polish)?.groups;
    if (values) return text.replace(/\{(p\d)\}/g, (_, name: string) => values[name] ?? "");
  }
  return polish;
}

function patternOf(polish: string): RegExp {
  const literal = polish.replace(/[.*+?^$()|[\]\\]/g, "\\$&");
  return new RegExp(`^${literal.replace(/\{(p\d)\}/g, "(?<$1>.+)")}$`, "s");
}
