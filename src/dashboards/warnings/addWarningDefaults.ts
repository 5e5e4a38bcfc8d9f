import { withDefaults } from "../../core/api/withDefaults";
import type { AtRiskReport } from "./atRiskReport";

/** Adds defaults for missing keys that the panel needs. */
export const addWarningDefaults = (response: AtRiskReport): AtRiskReport =>
  withDefaults<AtRiskReport>(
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
    response,
  );
