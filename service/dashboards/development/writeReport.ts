/*
 * Lays out a finished development report as Polish text, from the key figures through insights,
 * subjects and skills to a closing note. It calculates no figures itself and only picks, formats
 * and orders them. The order of the calls on `pdf` is the order on the page, and sections without
 * content are skipped together with their headings.
 */
import type {
  DevelopmentReport,
  Insight,
} from "../../../src/dashboards/development/developmentReport";
import {
  formatAverage,
  formatChange,
  formatPercentOrDash,
} from "../../../src/dashboards/development/reportFormats";
import type { TextPdf } from "../../files/createTextPdf";

/** Writes the report for a talk between school and family. */
export function writeReport(pdf: TextPdf, report: DevelopmentReport): void {
  const { student, period, grades, attendance, tasks, practice, insights, workTime } = report;
  const classes = student.classes.length ? `Klasa ${student.classes.join(", ")} · ` : "";
  pdf.line(`${classes}${period.from} – ${period.to}`);
  pdf.gap();
  pdf.row("Bieżące oceny, średnia ważona", formatAverage(grades.overall.average));
  pdf.row("Frekwencja", formatPercentOrDash(attendance.presentPercent));
  // Tasks and practice may be absent from a report. Their rows are then left out, which differs
  // from showing a zero.
  if (tasks) pdf.row("Oddane zadania", `${tasks.submitted}/${tasks.total}`);
  if (practice) pdf.row("Ćwiczenia bez błędów i podpowiedzi", String(practice.independent));
  pdf.row("Szacowany czas misji i ćwiczeń", `około ${workTime.estimatedMinutes} min`);

  writeInsights(pdf, "Mocne strony", insights.strengths);
  writeInsights(pdf, "Następne małe kroki", insights.focus);

  if (grades.subjects.length) {
    pdf.heading("Przedmioty");
    for (const { subject, average, count, trend } of grades.subjects) {
      // Only null, an unknown trend, removes the bracket. A change of 0 is still printed.
      const change = trend.delta === null ? "" : ` (${formatChange(trend.delta)})`;
      pdf.row(`${subject} · liczba ocen: ${count}`, formatAverage(average) + change);
    }
    pdf.gap();
    // The note explains the brackets, so it needs at least one subject that has one.
    if (grades.subjects.some(({ trend }) => trend.delta !== null)) {
      pdf.note("W nawiasie zmiana średniej między pierwszą a drugą połową okresu.");
    }
  }
  // Skills without a completed exercise would read "0 z 0", so they are dropped before the heading
  // is decided on.
  const skills = practice?.skills.filter(({ completed }) => completed) ?? [];
  if (skills.length) {
    pdf.heading("Umiejętności");
    for (const { name, completed, independent } of skills) {
      pdf.row(name, `${independent} z ${completed} samodzielnie`);
    }
  }
  pdf.gap();
  pdf.note(
    "To wskazówki do rozmowy, nie diagnoza ani automatyczna ocena dziecka. Ocena sytuacji i decyzje edukacyjne należą do nauczycieli oraz opiekunów.",
  );
}

function writeInsights(pdf: TextPdf, heading: string, insights: readonly Insight[]): void {
  // Returning before the heading keeps an empty list from leaving a heading with nothing below it.
  if (!insights.length) return;
  pdf.heading(heading);
  for (const { label, detail } of insights) pdf.field(label, detail);
}
