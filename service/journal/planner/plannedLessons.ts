import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export interface PlannedLesson {
  /** The lesson as originally planned. */
  lesson: StoredRecord<"lessons">;
  substitution: StoredRecord<"substitutions"> | undefined;
  cancelled: boolean;
  /** The lesson's data with the actual teacher and room. */
  data: StoredRecord<"lessons">["data"];
}

/** The lessons between two days with their substitutions, sorted by time and then by class. */
export function plannedLessons(
  { records, people }: Store,
  schoolId: string,
  from: string,
  to: string,
): PlannedLesson[] {
  const substitutions = new Map(
    records.list(schoolId, "substitutions").map((change) => [change.data.lessonId, change]),
  );
  const indexById = new Map(people.classesOf(schoolId).map(({ id }, index) => [id, index]));
  const classIndex = ({ classId }: StoredRecord) => indexById.get(classId) ?? indexById.size;
  return records
    .list(schoolId, "lessons")
    .filter(({ data }) => from <= data.day && data.day <= to)
    .sort(
      (one, other) =>
        startOf(one).localeCompare(startOf(other)) || classIndex(one) - classIndex(other),
    )
    .map((lesson) => {
      const substitution = substitutions.get(lesson.id);
      if (!substitution) return { lesson, substitution, cancelled: false, data: lesson.data };
      const { room, cancelled } = substitution.data;
      // The form asks for a substitute even if the lesson is cancelled. Ignore it then.
      const { teacherId } = cancelled ? lesson.data : substitution.data;
      // A substitution without a room keeps the lesson's usual room.
      const data = { ...lesson.data, teacherId, room: room || lesson.data.room };
      return { lesson, substitution, cancelled, data };
    });
}

const startOf = ({ data }: StoredRecord<"lessons">) => `${data.day} ${data.start}`;
