import { z } from "zod";
import { isoDate } from "../../../src/core/school/fieldRules";
import { daysBetween } from "../../../src/core/time/dates";
import type { PlannerLesson, PlannerWeek } from "../../../src/journal/planner/plannerWeek";
import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { Call } from "../../http/call";
import { checkData } from "../../http/checkData";
import { visibleTo } from "../../rights";
import type { StoredRecord } from "../../store/records";
import { readRecords, showRecord } from "../records/findRecords";
import { mayRead } from "../records/recordRights";
import { plannedClubs } from "./plannedClubs";
import { plannedExams } from "./plannedExams";
import { type PlannedLesson, plannedLessons } from "./plannedLessons";

const query = z
  .object({ from: isoDate, to: isoDate, classId: z.string() })
  .refine(({ from, to }) => daysBetween(from, to) < 366, { path: ["to"] });

/** Returns everything planned between two days that the user may see. */
export function readPlannerWeek(call: Call): PlannerWeek {
  const { from, to, classId } = checkData(query, {
    from: call.query("from"),
    to: call.query("to"),
    classId: call.query("classId"),
  });
  const isWithin = (day: string) => from <= day && day <= to;
  const isOfClass = (record: StoredRecord) => !classId || record.classId === classId;

  return {
    lessons: readLessons(call, from, to)
      .filter(({ lesson }) => isOfClass(lesson))
      .map(showLesson),
    events: readRecords(call, "events")
      .filter((event) => isOfClass(event) && isWithin(event.data.day))
      .sort((one, other) => one.data.start.localeCompare(other.data.start))
      .map((event) => ({ ...show(event), kind: "events" })),
    assignments: readRecords(call, "assignments")
      .filter((assignment) => isOfClass(assignment) && isWithin(assignment.data.due))
      .map((assignment) => ({ ...show(assignment), kind: "assignments" })),
    clubs: plannedClubs(call, from, to, classId),
    exams: plannedExams(call, from, to, classId),
  };

  function show<Kind extends RecordKindKey>(record: StoredRecord<Kind>) {
    return { ...showRecord(call, record), data: record.data };
  }

  function showLesson({ lesson, substitution, cancelled, data }: PlannedLesson): PlannerLesson {
    return {
      ...show({ ...lesson, data }),
      changed: substitution !== undefined,
      cancelled,
      ...(substitution && { substitution: show(substitution) }),
    };
  }
}

/** Substitutes also see the lessons that they take over in classes that aren't theirs. */
function readLessons({ store, school, user }: Call, from: string, to: string): PlannedLesson[] {
  const visible = visibleTo(store, user);
  return plannedLessons(store, school.id, from, to).filter(
    ({ lesson, data }) => mayRead(user, visible, lesson) || data.teacherId === user.id,
  );
}
