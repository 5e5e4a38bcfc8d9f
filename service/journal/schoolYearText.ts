import { z } from "zod";

/** Two consecutive years: "2026/2027". */
export const schoolYearText = z
  .string()
  .refine(
    (text) =>
      /^20\d\d\/20\d\d$/.test(text) && Number(text.slice(5)) === Number(text.slice(0, 4)) + 1,
    "Podaj dwa kolejne lata, na przykład 2026/2027.",
  );

/** Returns "2026/2027" for a day from September 2026 to August 2027. */
export function schoolYearOf(day: string): string {
  const [year = 0, month = 0] = day.split("-").map(Number);
  const start = month >= 9 ? year : year - 1;
  return `${start}/${start + 1}`;
}
