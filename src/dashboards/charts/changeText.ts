import { currentLocale } from "../../core/locale/locale";
import { formatChartNumber, roundToTenth } from "./formatChartNumber";

/** The unit for percentage points. English readers would not understand the Polish "pp". */
export function pointsWord(change: number): string {
  if (currentLocale() === "pl") return "pp";
  return Math.abs(change) === 1 ? "point" : "points";
}

const pointUnits = [" pp", " p.p."];

/** Returns a text such as "-5,5 pp", or "down 5.5 points" in English. */
export function changeText(delta: number, unit: string): string {
  const change = roundToTenth(delta);
  if (change !== 0 && currentLocale() === "en" && pointUnits.includes(unit)) {
    const size = Math.abs(change);
    return `${change > 0 ? "up" : "down"} ${formatChartNumber(size)} ${pointsWord(size)}`;
  }
  return `${change > 0 ? "+" : ""}${formatChartNumber(change)}${unit}`;
}
