import { formatNumber } from "../../core/text/formatNumber";

/** Rounds to one decimal, halves up. Anything but a finite number counts as 0. */
export const roundToTenth = (value: unknown): number =>
  typeof value === "number" && Number.isFinite(value) ? Math.round(value * 10) / 10 : 0;

/** Formats a number for a chart, with at most one decimal and without a unit. */
export const formatChartNumber = (value: unknown): string => formatNumber(roundToTenth(value), 1);
