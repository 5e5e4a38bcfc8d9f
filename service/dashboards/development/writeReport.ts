import type {
  DevelopmentReport,
  Insight,
} from "../../../src/dashboards/development/developmentReport";
import {
  formatAverage,
  formatChange,
  formatPercentOrDash,
} from "../../../src/dashboards/development/reportFormats";
import type { Paper } from "../../files/printPaper";

/** Writes the report for a talk between school and family. */
export function writeReport(paper: Paper, report: DevelopmentReport): void {
  const { student, period, grades, attendance, tasks, practice, insights, workTime } = report;
  const classes = student.classes.length ? `Klasa ${student.classes.join(", ")} · ` : "";
  paper.line(`${classes}${period.from} – ${period.to}`);
  paper.gap();
  paper.row("Bieżące oceny, średnia ważona", formatAverage(grades.overall.average));
  paper.row("Frekwencja", formatPercentOrDash(attendance.presentPercent));
  if (tasks) paper.row("Oddane zadania", `${tasks.submitted}/${tasks.total}`);
  if (practice) paper.row("Ćwiczenia bez błędów i podpowiedzi", String(practice.independent));
  paper.row("Szacowany czas misji i ćwiczeń", `około ${workTime.estimatedMinutes} min`);

  writeInsights(paper, "Mocne strony", insights.strengths);
  writeInsights(paper, "Następne małe kroki", insights.focus);

  if (grades.subjects.length) {
    paper.heading("Przedmioty");
    for (const { subject, average, count, trend } of grades.subjects) {
      const change = trend.delta === null ? "" : ` (${formatChange(trend.delta)})`;
      paper.row(`${subject} · liczba ocen: ${count}`, formatAverage(average) + change);
    }
    paper.gap();
    if (grades.subjects.some(({ trend }) => trend.delta !== null)) {
      paper.note("W nawiasie zmiana średniej między pierwszą a drugą połową okresu.");
    }
  }
  const skills = practice?.skills.filter(({ completed }) => completed) ?? [];
  if (skills.length) {
    paper.heading("Umiejętności");
    for (const { name, completed, independent } of skills) {
      paper.row(name, `${independent} z ${completed} samodzielnie`);
    }
  }
  paper.gap();
  paper.note(
    "To wskazówki do rozmowy, nie diagnoza ani automatyczna ocena dziecka. Ocena sytuacji i decyzje edukacyjne należą do nauczycieli oraz opiekunów.",
  );
}

function writeInsights(paper: Paper, heading: string, insights: readonly Insight[]): void {
  if (!insights.length) return;
  paper.heading(heading);
  for (const { label, detail } of insights) paper.field(label, detail);
}
