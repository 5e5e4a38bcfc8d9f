import { currentLocale } from "../../core/locale/locale";
import { formatChartNumber, roundToTenth } from "./formatChartNumber";

/** Percentage points. Their Polish sign says nothing to English readers. */
export const pointsWord = () => (currentLocale() === "en" ? "points" : "pp");

const pointSigns = [" pp", " p.p."];

/** "-5,5 pp"; in English it is said: "down 5.5 points". */
export function changeText(delta: number, unit: string): string {
  const change = roundToTenth(delta);
  if (change !== 0 && currentLocale() === "en" && pointSigns.includes(unit)) {
    const size = Math.abs(change);
    return `${change > 0 ? "up" : "down"} ${formatChartNumber(size)} ${size === 1 ? "point" : "points"}`;
  }
  return `${change > 0 ? "+" : ""}${formatChartNumber(change)}${unit}`;
}
