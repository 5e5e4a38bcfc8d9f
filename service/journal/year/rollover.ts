import { randomUUID } from "node:crypto";
import { z } from "zod";
import { requiredText, uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import type { RolloverClassPlan } from "../../../src/journal/year/schoolYear";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { schoolYearText } from "../schoolYearText";
import { showYear } from "./showYear";
import { reasonText, versionNumber } from "./yearInput";
import { checkYearOpen } from "./yearLock";
import { noticesOfNewClasses } from "./yearNotices";
import { findYearAt, saveYearStep, type YearDocument } from "./yearStore";

const rolloverInput = z.strictObject({
  version: versionNumber,
  nextYear: schoolYearText,
  classes: z
    .array(
      z.strictObject({
        key: uuidString,
        name: requiredText(40),
        grade: z.number().int().min(0).max(13),
        teacherId: uuidString.or(z.literal("")),
        students: z.array(uuidString),
      }),
    )
    .min(1)
    .max(200),
  activateYear: z.boolean(),
  reason: reasonText(),
  acknowledge: z.literal(true),
});

/**
 * Creates the classes of the next year with their pupils. Pupils also stay in their old classes, so
 * that families and teachers can still read the old records.
 */
export function rollOver(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, nextYear, classes, activateYear, reason } = call.read(rolloverInput);
  const year = findYearAt(call, version, "CLOSED");
  if (nextYear <= year.data.year) {
    throw Refusal.field("nextYear", "Podaj rok szkolny, który następuje po zamkniętym.");
  }
  checkYearOpen(call, nextYear);
  checkClasses(call, nextYear, classes);
  checkPupils(call, year, nextYear, classes);

  for (const { name, grade, teacherId, students } of classes) {
    const id = randomUUID();
    store.people.saveClass({ id, schoolId: school.id, name, grade, teacherId, year: nextYear });
    for (const member of teacherId ? [teacherId, ...students] : students) {
      store.people.joinClass(id, member);
    }
  }
  if (activateYear) {
    const settings = { ...school.settings, year: nextYear };
    store.people.saveSchool({ ...school, version: school.version + 1, settings });
  }
  saveYearStep(call, year, { what: "ROLLOVER", about: nextYear, reason });
  notifyAll(call, noticesOfNewClasses(nextYear, classes));
}

function checkClasses(
  { store, school, user }: Call,
  nextYear: string,
  classes: readonly RolloverClassPlan[],
): void {
  const taken = new Set(
    store.people
      .classesOf(school.id)
      .flatMap(({ year, name }) => (year === nextYear ? [name] : [])),
  );
  const teacherIds = visibleTo(store, user)
    .staff.filter(({ role }) => teachingStaffRoles.includes(role))
    .map(({ id }) => id);
  for (const [index, { name, teacherId }] of classes.entries()) {
    if (taken.has(name)) {
      throw Refusal.field(`classes.${index}.name`, `Rok ${nextYear} ma już klasę ${name}.`);
    }
    taken.add(name);
    if (teacherId && !teacherIds.includes(teacherId)) {
      throw Refusal.field(`classes.${index}.teacherId`, "Wybierz nauczyciela z listy.");
    }
  }
}

/**
 * Rejects pupils who are neither promoted nor repeating a year, and those who already have a class
 * in the next year, from this request or an earlier one.
 */
function checkPupils(
  call: Call,
  year: YearDocument,
  nextYear: string,
  classes: readonly RolloverClassPlan[],
): void {
  const { students, decisions } = showYear(call, year);
  const continuingIds = new Set(
    decisions.flatMap(({ studentId, decision }) =>
      decision === "PROMOTED" || decision === "REPEAT" ? [studentId] : [],
    ),
  );
  const { people } = call.store;
  const classIdsByUser = people.classIdsByUser(call.school.id);
  const nextClassNames = new Map(
    students.flatMap(({ id }) => {
      const classes = (classIdsByUser.get(id) ?? []).map((classId) => people.schoolClass(classId));
      const nextClass = classes.find((one) => one?.year === nextYear);
      return nextClass ? [[id, nextClass.name] as const] : [];
    }),
  );
  for (const [index, plan] of classes.entries()) {
    for (const studentId of plan.students) {
      const path = `classes.${index}.students`;
      const pupil = students.find(({ id }) => id === studentId);
      if (!pupil || !continuingIds.has(studentId)) {
        throw Refusal.field(path, "Wybierz uczniów z promocją lub powtarzających klasę.");
      }
      const className = nextClassNames.get(studentId);
      if (className) {
        throw Refusal.field(path, `${pupil.name} ma już w roku ${nextYear} klasę ${className}.`);
      }
      nextClassNames.set(studentId, plan.name);
    }
  }
}
