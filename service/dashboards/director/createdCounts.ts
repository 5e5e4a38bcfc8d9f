import { warsawDayOf } from "../../../src/core/time/dates";
import type {
  DirectorDashboardData,
  MonthAndBefore,
} from "../../../src/dashboards/director/directorDashboard";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import { storedExercisesIn } from "../../adventure/practice/exercises";
import { startedMissionsIn } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { attemptsIn } from "../../teaching/exams/examStore";
import { isWithin, type Period } from "../figures";
import { countActions, workWithin } from "../schoolWork";
import type { SchoolMonths } from "./schoolMonths";

/** How much was created in the last 30 days, and in the 30 days before. */
export function createdCounts(call: Call, months: SchoolMonths): DirectorDashboardData["report"] {
  const { store, school } = call;
  const both = (count: (period: Period) => number): MonthAndBefore => ({
    month: count(months.month),
    prevMonth: months.workMonthBefore && count(months.workMonthBefore),
  });
  const finished = (moments: readonly string[]) => {
    const days = moments.filter(Boolean).map((moment) => warsawDayOf(moment));
    return both((period) => days.filter((day) => isWithin(day, period)).length);
  };
  const logged = (category: string, group?: "students") =>
    both((period) =>
      countActions(
        workWithin(months.log, period).filter(
          (entry) =>
            entry.category === category && (!group || months.groupOf(entry.userId) === group),
        ),
      ),
    );
  const written = (kind: "materials" | "assignments" | "submissions") =>
    finished(store.records.list(school.id, kind).map(({ createdAt }) => createdAt));

  return {
    created: {
      materials: written("materials"),
      assignments: written("assignments"),
      grades: {
        month: months.grades.filter(
          ({ data }) => isWithin(data.day, months.month) && !isTermGradeCategory(data.category),
        ).length,
      },
      missions: finished(
        startedMissionsIn(store)
          .list(school.id)
          .map(({ data }) => data.completedAt),
      ),
      quizzes: logged("quiz", "students"),
      exams: finished(
        attemptsIn(store)
          .list(school.id)
          .map(({ createdAt }) => createdAt),
      ),
      submissions: written("submissions"),
      messages: logged("message"),
    },
    practice: finished(
      storedExercisesIn(call)
        .list(school.id)
        .map(({ data }) => data.completedAt),
    ),
    aiRequests: logged("ai"),
    projects: store.records.list(school.id, "projects").length,
  };
}
