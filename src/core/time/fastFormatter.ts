import type { Locale } from "../locale/locale";

interface DateNames {
  weekdays: readonly string[];
  /** In the form that follows the day's number. */
  longMonths: readonly string[];
  shortMonths: readonly string[];
}

const words = (text: string) => text.split(" ");

// untranslated: each language has its own words here
export const dateNames: Record<Locale, DateNames> = {
  pl: {
    weekdays: words("niedziela poniedziałek wtorek środa czwartek piątek sobota"),
    longMonths: words(
      "stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia",
    ),
    shortMonths: words("sty lut mar kwi maj cze lip sie wrz paź lis gru"),
  },
  en: {
    weekdays: words("Sunday Monday Tuesday Wednesday Thursday Friday Saturday"),
    longMonths: words(
      "January February March April May June July August September October November December",
    ),
    shortMonths: words("Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec"),
  },
};

// untranslated: the supported combinations of the formatter's options
const supportedOptions = new Set([
  "weekday long",
  "month short",
  "day numeric, month short",
  "day numeric, month short, year numeric",
  "day numeric, month long",
  "day numeric, month long, year numeric",
  "day numeric, month long, weekday long",
  "day numeric, month long, weekday long, year numeric",
  "hour 2-digit, minute 2-digit",
  "day numeric, hour 2-digit, minute 2-digit, month short",
]);

/**
 * Returns a function that formats dates exactly as the browser's formatter does, or undefined for
 * unsupported options. The browser's formatter is slower: its first use takes up to 100 ms on a
 * slow phone. The UTC fields of the dates must have the local date and time.
 */
export function fastFormatter(
  locale: Locale,
  { timeZone: _, ...parts }: Intl.DateTimeFormatOptions,
): ((shown: Date) => string) | undefined {
  const wanted = Object.entries(parts).flatMap(([part, form]) => (form ? `${part} ${form}` : []));
  // The browser joins other combinations in special ways, as in "1 July at 10:15".
  if (!supportedOptions.has(wanted.sort().join(", "))) return undefined;

  const { weekday, day, month, year, hour } = parts;
  const names = dateNames[locale];
  const months = month === "long" ? names.longMonths : names.shortMonths;
  const afterWeekday = locale === "pl" ? ", " : " ";
  return (shown) => {
    const date = join(" ", [
      day && shown.getUTCDate(),
      month && months[shown.getUTCMonth()],
      year && shown.getUTCFullYear(),
    ]);
    const weekdayName = weekday && names.weekdays[shown.getUTCDay()];
    // "10:15" of "2026-07-01T10:15:00.000Z". Counts from the end, since a year may be longer.
    const time = hour && shown.toISOString().slice(-13, -8);
    return join(", ", [join(afterWeekday, [weekdayName, date]), time]);
  };
}

const join = (between: string, parts: readonly unknown[]) => parts.filter(Boolean).join(between);
