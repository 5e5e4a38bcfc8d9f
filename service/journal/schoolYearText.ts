import { z } from "zod";

/** "2026/2027": two consecutive years. */
export const schoolYearText = z
  .string()
  .regex(/^20\d\d\/20\d\d$/)
  .refine(
    (text) => Number(text.slice(5)) === Number(text.slice(0, 4)) + 1,
    "Podaj dwa kolejne lata, na przykład 2026/2027.",
  );
