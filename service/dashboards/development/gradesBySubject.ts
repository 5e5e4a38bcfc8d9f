import { groupBy } from "../../../src/core/lists/groupBy";
import { polishOrder } from "../../../src/core/text/polishOrder";
import type {
  DevelopmentReport,
  SubjectGradeHistory,
} from "../../../src/dashboards/development/developmentReport";
import { type GradeRange, gradeRange } from "../../../src/journal/grades/gradeRange";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import type { Call } from "../../http/call";
import type { StoredRecord } from "../../store/records";
import { averageChange, averageRangeOf, gradeFigures, isWithin, type Period } from "../figures";

/** A subject's figures in the report, and the ranges that decide about praise and advice. */
export interface SubjectGrades {
  history: SubjectGradeHistory;
  /** Undefined if no grade has a numeric value. */
  averageRange?: GradeRange;
  /** Undefined if one half of the period has no average. */
  change?: GradeRange;
}

/** The grades of these weeks by subject and week, without final grades of a term. */
export function gradesBySubject(
  { school }: Pick<Call, "school">,
  all: readonly StoredRecord<"grades">[],
  weeks: readonly Period[],
): Pick<DevelopmentReport["grades"], "overall"> & { subjects: SubjectGrades[] } {
  const gradesIn = (grades: typeof all, within: readonly Period[]) =>
    grades.filter(({ data }) => within.some((week) => isWithin(data.day, week)));
  const grades = gradesIn(all, weeks).filter(({ data }) => !isTermGradeCategory(data.category));
  const half = weeks.length / 2;
  const averageOf = (part: typeof all) => gradeFigures(part, school).average;

  return {
    overall: { average: averageOf(grades), count: grades.length },
    subjects: [...groupBy(grades, ({ data }) => data.subject)]
      .sort(([one], [other]) => polishOrder(one, other))
      .map(([subject, own]) => {
        // `gradeRange` calls this twice: without the grades with a plus or minus, and with them.
        const calculateChange = averageChange(
          gradesIn(own, weeks.slice(0, half)),
          gradesIn(own, weeks.slice(half)),
          school,
        );
        return {
          history: {
            subject,
            average: averageOf(own),
            count: own.length,
            weekly: weeks.map((week) => ({
              week: week.from,
              average: averageOf(gradesIn(own, [week])),
            })),
            trend: { delta: calculateChange() },
          },
          averageRange: averageRangeOf(own, school),
          change: gradeRange(calculateChange),
        };
      }),
  };
}
