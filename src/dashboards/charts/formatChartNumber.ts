import { formatNumber } from "../../core/text/formatNumber";

/** To the nearest tenth, halves upwards; what is no number counts as 0. */
export const roundToTenth = (value: unknown): number =>
  typeof value === "number" && Number.isFinite(value) ? Math.round(value * 10) / 10 : 0;

/** A figure as every chart, tile and trend prints it. */
export const formatChartNumber = (value: unknown): string => formatNumber(roundToTenth(value), 1);
