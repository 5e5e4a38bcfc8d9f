import { groupBy } from "../../../src/core/lists/groupBy";
import { round } from "../../../src/core/round";
import { polishOrder } from "../../../src/core/text/polishOrder";
import type { DevelopmentReport } from "../../../src/dashboards/development/developmentReport";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import type { Call } from "../../http/call";
import type { StoredRecord } from "../../store/records";
import { gradeFigures, isWithin, type Period } from "../figures";

/** The current grades of the weeks, each subject week by week; those that close a term are no part. */
export function gradesOf(
  { school }: Pick<Call, "school">,
  all: readonly StoredRecord<"grades">[],
  weeks: readonly Period[],
): DevelopmentReport["grades"] {
  const averageIn = (grades: typeof all, within: readonly Period[]) =>
    gradeFigures(
      grades.filter(({ data }) => within.some((week) => isWithin(data.day, week))),
      school,
    ).average;
  const grades = all.filter(
    ({ data }) =>
      !isTermGradeCategory(data.category) && weeks.some((week) => isWithin(data.day, week)),
  );
  const half = weeks.length / 2;

  return {
    overall: { average: averageIn(grades, weeks), count: grades.length },
    subjects: [...groupBy(grades, ({ data }) => data.subject)]
      .sort(([one], [other]) => polishOrder(one, other))
      .map(([subject, own]) => {
        const [before, after] = [weeks.slice(0, half), weeks.slice(half)].map((part) =>
          averageIn(own, part),
        );
        const isKnown = typeof before === "number" && typeof after === "number";
        return {
          subject,
          average: averageIn(own, weeks),
          count: own.length,
          weekly: weeks.map((week) => ({ week: week.from, average: averageIn(own, [week]) })),
          trend: { delta: isKnown ? round(after - before, 2) : null },
        };
      }),
  };
}
