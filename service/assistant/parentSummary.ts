import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import { plural } from "../../src/core/text/plural";
import { warsawToday } from "../../src/core/time/dates";
import type {
  DevelopmentReport,
  SubjectCourse,
} from "../../src/dashboards/development/developmentReport";
import { developmentReport } from "../dashboards/development/developmentReport";
import type { Idea } from "../dashboards/parent/ideas";
import { chooseIdeas } from "../dashboards/parent/practiceTogether";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { reachOf } from "../rights";

const summaryInput = z.object({ studentId: uuidString });

/** What a family can do together, from what the school knows of the child. */
export const parentSummary: ApiModule = (api) => {
  api.post("/ai/parent-summary", { work: "ai" }, (call) => {
    call.allow(["PARENT"]);
    const { studentId } = call.read(summaryInput);
    // The answer is Polish throughout, as the assistant speaks.
    const report = developmentReport(call, studentId, 4, (text) => text);
    const hardest = hardestOf(report);
    const { suited } = chooseIdeas(
      hardest ? [{ subject: hardest.subject, status: "help" }] : [],
      gradeOf(call, studentId),
      warsawToday(),
    );
    return { reply: [factsOf(report, hardest), exerciseOf(suited[0])].join("\n\n") };
  });
};

function gradeOf({ store, user }: Call, studentId: string): number {
  const reach = reachOf(store, user);
  return reach.classesThisYear.find(({ id }) => reach.hasPupilOf(id, studentId))?.grade ?? 4;
}

function hardestOf({ grades }: DevelopmentReport): SubjectCourse | undefined {
  const known = grades.subjects.filter(({ average }) => average !== null);
  return known.sort((one, other) => (one.average ?? 0) - (other.average ?? 0))[0];
}

function factsOf(
  { student, grades, attendance, tasks }: DevelopmentReport,
  hardest?: SubjectCourse,
) {
  const { average, count } = grades.overall;
  const missing = tasks?.missing ?? 0;
  return [
    `${student.name}: ostatnie cztery tygodnie.`,
    average === null
      ? "Oceny: brak ocen, z których można policzyć średnią."
      : `Oceny: średnia ${figure(average)} z ${count} ${plural(count, "oceny", "ocen", "ocen")}.`,
    hardest && `Najwięcej uwagi potrzebuje teraz ${hardest.subject} (${figure(hardest.average)}).`,
    attendance.presentPercent !== null && `Frekwencja: ${figure(attendance.presentPercent)}%.`,
    tasks && `Prace: oddane ${tasks.submitted} z ${tasks.total}, zaległe ${missing}.`,
  ]
    .filter(Boolean)
    .join("\n");
}

const figure = (value: number | null) => String(value).replace(".", ",");

const exerciseOf = ({ title, goal, minutes, materials, steps, talk }: Idea) =>
  [
    `${title} · ${minutes} minut`,
    `${goal}. Przygotujcie: ${materials.join(", ")}.`,
    ...steps.map((step, index) => `${index + 1}. ${step}`),
    `Na koniec zapytaj: „${talk[0]}”`,
  ].join("\n");
