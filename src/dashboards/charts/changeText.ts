import { currentLocale } from "../../core/locale/locale";
import { formatChartNumber, roundToTenth } from "./formatChartNumber";

/** The unit for percentage points. English readers would not understand the Polish "pp". */
export const pointsWord = () => (currentLocale() === "en" ? "points" : "pp");

const pointSigns = [" pp", " p.p."];

/** Returns a text such as "-5,5 pp", or "down 5.5 points" in English. */
export function changeText(delta: number, unit: string): string {
  const change = roundToTenth(delta);
  if (change !== 0 && currentLocale() === "en" && pointSigns.includes(unit)) {
    const size = Math.abs(change);
    return `${change > 0 ? "up" : "down"} ${formatChartNumber(size)} ${size === 1 ? "point" : "points"}`;
  }
  return `${change > 0 ? "+" : ""}${formatChartNumber(change)}${unit}`;
}
