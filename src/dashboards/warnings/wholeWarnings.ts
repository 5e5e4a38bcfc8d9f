import { filled } from "../../core/api/filled";
import type { AtRiskReport } from "./atRiskReport";

/** The answer with all that the panel relies on. */
export const wholeWarnings = (answer: AtRiskReport): AtRiskReport =>
  filled<AtRiskReport>(
    {
      summary: { high: 0, medium: 0, students: 0 },
      asOf: "—",
      classes: [
        {
          className: "",
          students: 0,
          atRisk: [{ name: "", level: "MEDIUM", reasons: [{ code: "NEGATIVE_NOTES" }] }],
        },
      ],
    },
    answer,
  );
