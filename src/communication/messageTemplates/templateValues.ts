import { formatDay } from "../../core/time/dates";
import type { MessageTemplate } from "./messageTemplate";

/** The placeholders whose values are dates, and those whose values are times of day. */
export const templateDateKeys: readonly string[] = ["data", "termin", "od", "do"];
export const templateTimeKeys: readonly string[] = ["godzina", "powrot"];

/** A day as a letter names it; any other text stays. */
export function longTemplateDate(text: string): string {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) return text;
  const date = formatDay(text, { day: "numeric", month: "long", year: "numeric" });
  return date === "—" ? text : date;
}

/** The placeholders of a template that still stand in a message, braces included. */
export const openPlaceholders = ({ placeholders }: MessageTemplate, text: string): string[] =>
  placeholders.map((key) => `{${key}}`).filter((braces) => text.includes(braces));
