/*
 * Turns the dashboard's figures and dates into display text, with a dash in `number` and `percent`
 * for figures that are missing.
 */
import { formatNumber } from "../../core/text/formatNumber";
import { formatDay, formatMoment } from "../../core/time/dates";

type Figure = number | null | undefined;

/**
 * `Number.isFinite` also rejects NaN and, unlike the global `isFinite`, does not convert null to
 * 0.
 */
const isFigure = (value: Figure): value is number => Number.isFinite(value);

export const directorFormats = {
  number: (value: Figure, digits = 0): string =>
    isFigure(value) ? formatNumber(value, digits) : "—",
  percent: (value: Figure): string => (isFigure(value) ? `${formatNumber(value, 1)}%` : "—"),
  /** A change with its sign. If it rounds to 0, it has none. */
  signed(value: number, digits = 0): string {
    const text = formatNumber(value, digits);
    // Checks the rounded text as well: 0.4 without decimals becomes "0", and "+0" would suggest a
    // rise.
    return value > 0 && text !== "0" ? `+${text}` : text;
  },
  day: (
    day: string,
    options: Intl.DateTimeFormatOptions = { day: "numeric", month: "short" },
  ): string => formatDay(day, options),
  /** In the device's time zone. */
  dateTime: (stamp: string): string =>
    formatMoment(stamp, {
      day: "numeric",
      month: "short",
      hour: "2-digit",
      minute: "2-digit",
      timeZone: undefined,
    }),
};

export type DirectorFormats = typeof directorFormats;
