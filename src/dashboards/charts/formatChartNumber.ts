import { formatNumber } from "../../core/text/formatNumber";

/** Rounds to one decimal, halves up. Anything but a finite number counts as 0. */
export const roundToTenth = (value: unknown): number =>
  typeof value === "number" && Number.isFinite(value) ? Math.round(value * 10) / 10 : 0;

/** The format of numbers in charts, and of changes such as +2,5%. */
export const formatChartNumber = (value: unknown): string => formatNumber(roundToTenth(value), 1);
