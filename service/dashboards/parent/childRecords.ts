import { warsawToday } from "../../../src/core/time/dates";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import { type FinishedWork, finishedWorkOf } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import type { VisiblePeople } from "../../rights";
import type { StoredRecord } from "../../store/records";
import type { StoredClass, User } from "../../store/users";
import { isWithin, type Period, schoolYearUntil } from "../figures";

/** The records of a child, read once for the whole dashboard. */
export interface ChildRecords {
  today: string;
  child: User;
  /** The child's classes in the current year. */
  classes: StoredClass[];
  /** This year's grades, without the final grades of a term or of the year. */
  grades: StoredRecord<"grades">[];
  /** This year's final grades of a term or of the year. */
  termGrades: StoredRecord<"grades">[];
  /** The attendance of this year. */
  attendance: StoredRecord<"attendance">[];
  /** The requests to excuse absences of this year. */
  excuses: StoredRecord<"excuses">[];
  submissions: readonly StoredRecord<"submissions">[];
  finishedWork: FinishedWork;
}

export function readChild(
  { store, school }: Call,
  visible: VisiblePeople,
  child: User,
): ChildRecords {
  const today = warsawToday();
  const year = schoolYearUntil(today);
  const own = <Kind extends "grades" | "attendance" | "excuses" | "submissions">(kind: Kind) =>
    store.records.list(school.id, kind, child.id);
  const grades = within(own("grades"), year);
  return {
    today,
    child,
    classes: visible.classesThisYear.filter(({ id }) => visible.hasPupilOf(id, child.id)),
    grades: grades.filter(({ data }) => !isTermGradeCategory(data.category)),
    termGrades: grades.filter(({ data }) => isTermGradeCategory(data.category)),
    attendance: within(own("attendance"), year),
    excuses: own("excuses").filter(({ data }) => data.to >= year.from),
    submissions: own("submissions"),
    finishedWork: finishedWorkOf(store, school.id, child.id),
  };
}

export const within = <Entry extends { data: { day: string } }>(
  entries: readonly Entry[],
  period: Period,
): Entry[] => entries.filter(({ data }) => isWithin(data.day, period));
