import { withDecimalSign } from "../../core/text/formatNumber";
import { gradeAverageText } from "../../journal/grades/gradeCounting";
import type { DevelopmentTaskState } from "./developmentReport";

export const taskStateLabels: Record<DevelopmentTaskState, string> = {
  ONTIME: "W terminie",
  LATE: "Po terminie",
  MISSING: "Brak pracy",
  OPEN: "Przed terminem",
};

/** With two decimals. */
export const formatAverage = (value: number | null): string =>
  value === null ? "—" : withDecimalSign(gradeAverageText(value));

export function formatChange(delta: number | null): string {
  if (delta === null) return "Za mało danych";
  const text = formatAverage(delta);
  return delta > 0 && /[1-9]/.test(text) ? `+${text}` : text;
}

export const formatPercentOrDash = (value: number | null): string =>
  value === null ? "—" : `${value}%`;
