import { z } from "zod";

/** Two consecutive years: "2026/2027". */
export const schoolYearText = z
  .string()
  .refine(
    (text) =>
      /^20\d\d\/20\d\d$/.test(text) && Number(text.slice(5)) === Number(text.slice(0, 4)) + 1,
    "Podaj dwa kolejne lata, na przykład 2026/2027.",
  );
