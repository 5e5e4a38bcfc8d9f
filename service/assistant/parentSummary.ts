import { z } from "zod";
import { uuidString } from "../../src/core/school/fieldRules";
import { withDecimalSign } from "../../src/core/text/formatNumber";
import { plural } from "../../src/core/text/plural";
import { warsawToday } from "../../src/core/time/dates";
import type { DevelopmentReport } from "../../src/dashboards/development/developmentReport";
import { developmentReport } from "../dashboards/development/developmentReport";
import type { Idea } from "../dashboards/parent/ideas";
import { chooseIdeas } from "../dashboards/parent/practiceTogether";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { visibleTo } from "../rights";
import { countUse } from "./aiUsage";
import { checkAi } from "./allowedAi";

const summaryInput = z.object({ studentId: uuidString });

/** Suggests what a family can do together, based on the child's results. */
export const parentSummary: ApiModule = (api) => {
  api.post("/ai/parent-summary", { history: false, activity: "ai" }, (call) => {
    call.allow(["PARENT"]);
    checkAi(call);
    const { studentId } = call.read(summaryInput);
    // Don't translate the report: the assistant always answers in Polish.
    const report = developmentReport(call, studentId, 4, (text) => text);
    const { suited } = chooseIdeas(
      weakestFirst(report).map((subject) => ({ subject, status: "help" })),
      gradeOf(call, studentId),
      warsawToday(),
    );
    const reply = [factsOf(report), exerciseOf(suited[0])].join("\n\n");
    countUse(call, { task: "Podsumowanie dla rodzica", answer: reply, byChosenProvider: true });
    return { reply };
  });
};

/**
 * The subjects that the report suggests to work on, then all subjects, lowest average first. Other
 * suggestions, such as attendance, match no exercise.
 */
function weakestFirst({ insights, grades }: DevelopmentReport): string[] {
  const averages = grades.subjects.flatMap(({ subject, average }) =>
    average === null ? [] : { subject, average },
  );
  return [
    ...insights.focus.map(({ label }) => label),
    ...averages.sort((one, other) => one.average - other.average).map(({ subject }) => subject),
  ];
}

function gradeOf({ store, user }: Call, studentId: string): number {
  const visible = visibleTo(store, user);
  return visible.classesThisYear.find(({ id }) => visible.hasPupilOf(id, studentId))?.grade ?? 4;
}

function factsOf({ student, grades, attendance, tasks, insights }: DevelopmentReport) {
  const { average, count } = grades.overall;
  const [strength] = insights.strengths;
  const [next] = insights.focus;
  return [
    `${student.name}: ostatnie cztery tygodnie.`,
    average === null
      ? "Oceny: brak ocen, z których można policzyć średnią."
      : `Oceny: średnia ${withDecimalSign(average)} z ${count} ${plural(count, "oceny", "ocen", "ocen")}.`,
    attendance.presentPercent !== null &&
      `Frekwencja: ${withDecimalSign(attendance.presentPercent)}%.`,
    tasks?.total && `Prace: oddane ${tasks.submitted} z ${tasks.total}.`,
    strength && `Co idzie dobrze: ${strength.label}. ${strength.detail}`,
    next && `Czym warto się zająć: ${next.label}. ${next.detail}`,
  ]
    .filter(Boolean)
    .join("\n");
}

const exerciseOf = ({ subject, title, goal, minutes, materials, steps, talk }: Idea) =>
  [
    `${subject}: ${title} · ${minutes} minut`,
    `${goal}. Przygotujcie: ${materials.join(", ")}.`,
    ...steps.map((step, index) => `${index + 1}. ${step}`),
    `Porozmawiajcie: ${talk[0]}`,
  ].join("\n");
