import type { Store } from "../../../store/openStore";
import { isKind, type StoredRecord } from "../../../store/records";

type Attendance = StoredRecord<"attendance">;

/** The pupil's entries for the previous and the next lesson of the same day. */
export function adjacentAttendance(
  store: Store,
  entry: Attendance,
): { previous?: Attendance; next?: Attendance } {
  const { schoolId, studentId, data } = entry;
  const startOf = ({ data: { lessonId } }: Attendance) => {
    const lesson = store.records.find(schoolId, lessonId);
    return lesson && isKind(lesson, "lessons") ? lesson.data.start : "";
  };
  const start = startOf(entry);
  const latestFirst = store.records
    .list(schoolId, "attendance", studentId)
    .filter((other) => other.data.day === data.day)
    .sort((a, b) => startOf(b).localeCompare(startOf(a)));
  return {
    previous: latestFirst.find((other) => startOf(other) < start),
    next: latestFirst.findLast((other) => startOf(other) > start),
  };
}
