// untranslated: documents are Polish in every language.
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

/** A year-month-day text as documents write it (6 listopada 2026 r.); any other as it is. */
export function formatDocumentDate(text: string): string {
  const [, year = "", month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(text) ?? [];
  const name = months[Number(month) - 1];
  const isDay = Number(day) >= 1 && Number(day) <= daysIn(Number(year), Number(month));
  return name && isDay ? `${Number(day)} ${name} ${year} r.` : text;
}

const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();
