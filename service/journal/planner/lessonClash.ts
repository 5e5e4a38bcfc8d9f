import type { ConflictingLesson } from "../../../src/journal/planner/lessonSeries";
import type { StoredRecord } from "../../store/records";
import type { PlannedLesson } from "./plannedLessons";

type NewLesson = Pick<StoredRecord<"lessons">, "classId" | "data">;

/**
 * What two lessons need at the same time: the class, the teacher or the room. Undefined if there is
 * no clash.
 */
export function lessonClash(
  { classId, data }: NewLesson,
  { lesson, cancelled, data: other }: PlannedLesson,
): ConflictingLesson["reason"] | undefined {
  const overlaps = data.day === other.day && data.start < other.end && other.start < data.end;
  if (!overlaps || cancelled) return undefined;
  if (classId === lesson.classId) return "class";
  if (data.teacherId === other.teacherId) return "teacher";
  return data.room !== "" && sameRoom(data.room, other.room) ? "room" : undefined;
}

const sameRoom = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
