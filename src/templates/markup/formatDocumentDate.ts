// untranslated: documents are always in Polish.
const months = [
  "stycznia",
  "lutego",
  "marca",
  "kwietnia",
  "maja",
  "czerwca",
  "lipca",
  "sierpnia",
  "września",
  "października",
  "listopada",
  "grudnia",
];

/**
 * Formats a year-month-day text as in documents (6 listopada 2026 r.). Returns any other text
 * unchanged.
 */
export function formatDocumentDate(text: string): string {
  const [, year = "", month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(text) ?? [];
  const name = months[Number(month) - 1];
  const isDay = Number(day) >= 1 && Number(day) <= daysIn(Number(year), Number(month));
  return name && isDay ? `${Number(day)} ${name} ${year} r.` : text;
}

const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();
