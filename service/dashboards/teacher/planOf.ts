import { addDays } from "../../../src/core/time/dates";
import type { TeacherPlan } from "../../../src/dashboards/teacher/teacherDashboard";
import type { Call } from "../../http/call";
import { plannedLessons } from "../../journal/planner/plannedLessons";

const DAYS_AHEAD = 14;

/**
 * The teacher's lessons today, or on the next day with lessons. Includes lessons taken over from
 * colleagues, and cancelled ones.
 */
export function planOf({ store, school, user }: Call, today: string): TeacherPlan {
  const planned = plannedLessons(store, school.id, today, addDays(today, DAYS_AHEAD)).filter(
    ({ data }) => data.teacherId === user.id,
  );
  const day = planned[0]?.data.day ?? "";
  const lessons = planned.filter(({ data }) => data.day === day);
  const classIds = new Set(lessons.map(({ lesson }) => lesson.classId));
  const registered = new Set(
    store.records
      .listOf(school.id, "attendance", "class", [...classIds])
      .map(({ data }) => data.lessonId),
  );
  return {
    day,
    isToday: day === today,
    lessons: lessons.map(({ lesson, data, cancelled }) => {
      const { start, end, subject, title, room } = data;
      const { id, classId } = lesson;
      return {
        id,
        start,
        end,
        subject,
        classId,
        className: store.people.schoolClass(classId)?.name ?? "",
        title,
        room,
        cancelled,
        // Only true for a colleague's lesson, not for one in another room.
        changed: lesson.data.teacherId !== user.id,
        registered: registered.has(id),
      };
    }),
  };
}
