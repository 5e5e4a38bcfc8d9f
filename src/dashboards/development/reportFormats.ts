import { gradeAverageText } from "../../journal/grades/gradeCounting";
import type { DevelopmentTaskState } from "./developmentReport";

export const taskStateLabels: Record<DevelopmentTaskState, string> = {
  ONTIME: "W terminie",
  LATE: "Po terminie",
  MISSING: "Brak pracy",
  OPEN: "Przed terminem",
};

/** Always with a comma and two decimals, whatever the language. */
export const formatAverage = (value: number | null): string =>
  value === null ? "—" : gradeAverageText(value).replace(".", ",");

export function formatChange(delta: number | null): string {
  if (delta === null) return "Za mało danych";
  const text = formatAverage(delta);
  return delta > 0 && text !== "0,00" ? `+${text}` : text;
}

export const formatPercentOrDash = (value: number | null): string =>
  value === null ? "—" : `${value}%`;
