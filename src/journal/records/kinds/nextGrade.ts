import { localToday } from "../../../core/time/dates";
import type { RecordContent } from "../recordDefaults";

const kept = new Set(["subject", "category", "weight", "day"]);

/**
 * Teachers enter grades for a whole class in a row, so the next form keeps what the pupils have in
 * common. It does not keep the description, since that may be feedback to one pupil, nor today's
 * date, since the tab may stay open until tomorrow.
 */
export function nextGradeContent({ classId, data = {} }: RecordContent): RecordContent {
  return {
    classId,
    data: Object.fromEntries(
      Object.entries(data).filter(
        ([key, value]) => kept.has(key) && !(key === "day" && value === localToday()),
      ),
    ),
  };
}
