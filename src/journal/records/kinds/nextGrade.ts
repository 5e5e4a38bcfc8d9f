import { localToday } from "../../../core/time/dates";
import type { RecordContent } from "../recordDefaults";

const kept = new Set(["subject", "category", "weight", "day", "description"]);

/**
 * Teachers enter grades for a whole class in a row, so the next form keeps everything except the
 * pupil and the grade. It does not keep today's date, since the tab may stay open until tomorrow.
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
