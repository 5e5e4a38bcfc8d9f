import { filled } from "../../core/api/filled";
import type { AtRiskReport } from "./atRiskReport";

/** Adds defaults for missing keys that the panel needs. */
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
