import type { Locale } from "../locale/locale";

interface Names {
  weekday: readonly string[];
  /** In the form that follows the day's number. */
  long: readonly string[];
  short: readonly string[];
}

const words = (text: string) => text.split(" ");

// untranslated: each language has its own words here
export const dateNames: Record<Locale, Names> = {
  pl: {
    weekday: words("niedziela poniedziałek wtorek środa czwartek piątek sobota"),
    long: words(
      "stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia",
    ),
    short: words("sty lut mar kwi maj cze lip sie wrz paź lis gru"),
  },
  en: {
    weekday: words("Sunday Monday Tuesday Wednesday Thursday Friday Saturday"),
    long: words(
      "January February March April May June July August September October November December",
    ),
    short: words("Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec"),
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
 * options that need the browser's. The first use of that one costs a slow phone up to 100 ms. The
 * UTC fields of the dates must have the local date and time.
 */
export function fastFormatter(
  locale: Locale,
  { timeZone: _, ...parts }: Intl.DateTimeFormatOptions,
): ((shown: Date) => string) | undefined {
  const wanted = Object.entries(parts).flatMap(([part, form]) => (form ? `${part} ${form}` : []));
  // The browser joins other combinations in special ways, as in "1 July at 10:15".
  if (!supportedOptions.has(wanted.sort().join(", "))) return undefined;

  const { weekday, day, month, year, hour } = parts;
  const own = dateNames[locale];
  const months = own[month === "long" ? "long" : "short"];
  const afterWeekday = locale === "pl" ? ", " : " ";
  return (shown) => {
    const date = join(" ", [
      day && shown.getUTCDate(),
      month && months[shown.getUTCMonth()],
      year && shown.getUTCFullYear(),
    ]);
    const ofWeek = weekday && own.weekday[shown.getUTCDay()];
    const time = hour && shown.toISOString().slice(-13, -8);
    return join(", ", [join(afterWeekday, [ofWeek, date]), time]);
  };
}

const join = (between: string, parts: readonly unknown[]) => parts.filter(Boolean).join(between);
