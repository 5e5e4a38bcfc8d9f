import type { Bootstrap } from "../../core/school/bootstrap";
import type { RolloverClassPlan, SchoolYearCycle } from "./schoolYear";

type YearDecisions = Pick<SchoolYearCycle, "classes" | "decisions">;
type YearPupils = YearDecisions & Pick<SchoolYearCycle, "students">;

/** Suggests the next year's classes from the promotion decisions, except those that it already has. */
export function planNextClasses(
  { classes, decisions }: YearDecisions,
  teachers: readonly { id: string }[],
  nextClasses: readonly { name: string }[],
): RolloverClassPlan[] {
  const promoted = new Set(
    decisions.flatMap((one) => (one.decision === "PROMOTED" ? [one.studentId] : [])),
  );
  return classes
    .map(({ id, name, grade, teacherId, roster }) => ({
      key: id,
      name: `${grade + 1}${name.replace(/^\d+/, "")}`,
      grade: grade + 1,
      // If the tutor has left, a person chooses the next one: it can't be changed during the year.
      teacherId: teachers.some((one) => one.id === teacherId) ? teacherId : "",
      students: roster.map((pupil) => pupil.id).filter((pupilId) => promoted.has(pupilId)),
    }))
    .filter(
      ({ name, students }) =>
        // "5a · 2027/2028" is the 5a.
        students.length > 0 && !nextClasses.some((one) => one.name.split(" · ")[0] === name),
    );
}

/**
 * The same year without the pupils who already have a class in the next one, so that a later plan is
 * only for the others, such as those who have passed a resit in August.
 */
export function withoutPlaced(
  cycle: YearPupils,
  nextClasses: readonly { id: string }[],
  students: Bootstrap["students"],
): YearPupils {
  const nextIds = new Set(nextClasses.map(({ id }) => id));
  const placed = new Set(
    students.flatMap(({ id, classIds }) => (classIds.some((one) => nextIds.has(one)) ? [id] : [])),
  );
  return {
    ...cycle,
    students: cycle.students.filter(({ id }) => !placed.has(id)),
    classes: cycle.classes.map((one) => ({
      ...one,
      roster: one.roster.filter(({ id }) => !placed.has(id)),
    })),
  };
}

export interface PupilToPlace {
  id: string;
  name: string;
  /** The pupil's class in the year that ends. */
  from: YearDecisions["classes"][number];
  repeats: boolean;
}

/** All pupils who stay at the school, by class. */
export function pupilsToPlace({ classes, students, decisions }: YearPupils): PupilToPlace[] {
  const nameOf = new Map(students.map(({ id, name }) => [id, name]));
  const decisionOf = new Map(decisions.map((one) => [one.studentId, one.decision]));
  return classes.flatMap((from) =>
    from.roster.flatMap(({ id }) => {
      const decision = decisionOf.get(id);
      const staysAtSchool = decision === "PROMOTED" || decision === "REPEAT";
      const pupil = { id, name: nameOf.get(id) ?? "", from, repeats: decision === "REPEAT" };
      return staysAtSchool ? [pupil] : [];
    }),
  );
}

/**
 * Sorts the pupils whom the user can add to a planned class: first those who repeat its level,
 * since the suggested plan leaves them out, then those from the class that it continues.
 */
export function sortPupilsForClass(
  pupils: readonly PupilToPlace[],
  { key, grade }: Pick<RolloverClassPlan, "key" | "grade">,
): PupilToPlace[] {
  const rank = ({ from, repeats }: PupilToPlace) => {
    if (repeats) return from.grade === grade ? 0 : 2;
    return from.id === key ? 1 : 2;
  };
  return pupils.toSorted((one, other) => rank(one) - rank(other));
}

/** The next school year, for example "2027/2028" after "2026/2027". */
export const yearAfter = (year: string) => `${year.slice(5)}/${Number(year.slice(5)) + 1}`;
