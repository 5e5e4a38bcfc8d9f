import { groupBy } from "../../src/core/lists/groupBy";
import { teachingStaffRoles } from "../../src/core/school/roles";
import { warsawToday } from "../../src/core/time/dates";
import type {
  AtRiskClass,
  AtRiskPupil,
  AtRiskReport,
} from "../../src/dashboards/warnings/atRiskReport";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { readRecords } from "../journal/records/findRecords";
import { visibleTo } from "../rights";
import { isWithin, schoolYearUntil } from "./figures";
import { isUrgent, warningReasons } from "./warningReasons";

/** Pupils who need help now, for teaching staff. */
export const atRisk: ApiModule = (api) => {
  api.get("/at-risk", (call): AtRiskReport => {
    call.allow(teachingStaffRoles);
    const today = warsawToday();
    const classes = findAtRisk(call, today, call.query("classId"));
    const all = classes.flatMap((entry) => entry.atRisk);
    const high = all.filter(({ level }) => level === "HIGH").length;
    return {
      summary: {
        high,
        medium: all.length - high,
        students: classes.reduce((sum, { students }) => sum + students, 0),
      },
      classes,
      // For English, `translate` writes the date with the month's name.
      asOf: call.translate(today.split("-").reverse().join(".")),
    };
  });
};

/** Returns the pupils who need help, by class. With `classId`, checks only that class. */
export function findAtRisk(call: Call, today: string, classId = ""): AtRiskClass[] {
  const { store, user, school } = call;
  const visible = visibleTo(store, user);
  if (classId && !visible.hasClass(classId)) throw Refusal.forbidden();

  const year = schoolYearUntil(today);
  const thisYear = <Kind extends "grades" | "attendance" | "notes">(kind: Kind) =>
    groupBy(
      readRecords(call, kind).filter(({ data }) => isWithin(data.day, year)),
      ({ studentId }) => studentId,
    );
  const grades = thisYear("grades");
  const attendance = thisYear("attendance");
  const notes = thisYear("notes");
  const subjects = new Map(
    readRecords(call, "lessons").map(({ id, data }) => [id, data.subject] as const),
  );

  return (
    classId ? visible.classes.filter(({ id }) => id === classId) : visible.classesThisYear
  ).map(({ id: classId, name: className }) => {
    const pupils = visible.pupilsOf(classId);
    const atRisk = pupils.flatMap(({ id, name }): AtRiskPupil[] => {
      const records = {
        grades: grades.get(id) ?? [],
        attendance: attendance.get(id) ?? [],
        notes: notes.get(id) ?? [],
      };
      const reasons = warningReasons(records, (lessonId) => subjects.get(lessonId), school, today);
      const level = reasons.some(isUrgent) ? "HIGH" : "MEDIUM";
      return reasons.length ? [{ studentId: id, name, level, reasons }] : [];
    });
    atRisk.sort(byNeed);
    return { classId, className, students: pupils.length, atRisk, truncated: false };
  });
}

function byNeed(one: AtRiskPupil, other: AtRiskPupil): number {
  const urgent = ({ level }: AtRiskPupil) => Number(level === "HIGH");
  return urgent(other) - urgent(one) || other.reasons.length - one.reasons.length;
}
