import { formatDay } from "../../core/time/dates";
import type { MessageTemplate } from "./messageTemplate";

/** The placeholders that stand for a date. */
export const templateDateKeys: readonly string[] = ["data", "termin", "od", "do"];
/** The placeholders that stand for a time. */
export const templateTimeKeys: readonly string[] = ["godzina", "powrot"];

/** A date in words, for a message. Any other text stays as it is. */
export function formatTemplateDate(text: string): string {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) return text;
  const date = formatDay(text, { day: "numeric", month: "long", year: "numeric" });
  // `formatDay` returns a dash for an invalid date.
  return date === "—" ? text : date;
}

/** The template's placeholders that the message still contains, with their braces. */
export const unfilledPlaceholders = ({ placeholders }: MessageTemplate, text: string): string[] =>
  placeholders.map((key) => `{${key}}`).filter((braces) => text.includes(braces));
