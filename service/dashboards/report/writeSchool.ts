/*
 * Lays out the school's figures as rows and tables, then adds the classes that need attention and
 * the number of pupils at risk in each class. The figures come ready from `describeSchool` and
 * `findAtRisk`, which get only the last day of the period. How far back each figure reaches is
 * therefore decided there, and changing `month.from` would not change this report.
 */
import { attentionAreaLabels } from "../../../src/dashboards/director/attentionAreas";
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import { directorFormats } from "../../../src/dashboards/director/directorFormats";
import type { TextPdf } from "../../files/createTextPdf";
import type { Call } from "../../http/call";
import { findAtRisk } from "../atRisk";
import { describeSchool } from "../director/directorDashboard";
import type { Period } from "../figures";

const { number, percent, signed } = directorFormats;

/** Writes the school's monthly report, mostly with figures from the head's dashboard. */
export function writeSchool(call: Call, pdf: TextPdf, month: Period): void {
  const data = describeSchool(call, month.to);
  const { attendance, activity, grades, report, safety, counts } = data;

  pdf.heading("Szkoła w liczbach");
  pdf.row(
    "Frekwencja",
    `${percent(attendance.month.rate)}${change(attendance.monthChangePp, " pp")}`,
  );
  pdf.row("Nieobecności", String(attendance.month.absent));
  pdf.row("w tym nieusprawiedliwione", String(attendance.month.unexcused));
  pdf.row("Wystawione oceny", String(report.created.grades.month));
  pdf.row("Średnia ocen", number(grades.month.avg, 2));
  pdf.row("Działania w systemie", `${activity.month}${change(activity.monthChangePct, "%")}`);
  pdf.row("Aktywne konta", `${activity.activeUsersMonth} z ${counts.accounts}`);
  // Reports already in progress still wait for a decision, so they count too: 2 open and 3 in
  // progress print as 5.
  pdf.row("Zgłoszenia bezpieczeństwa do decyzji", String(safety.open + safety.inProgress));
  pdf.gap();
  pdf.note("W nawiasach: zmiana wobec poprzednich 30 dni.");

  pdf.heading("Klasy");
  // The title of the average names its own period because it differs from the 30 days of the rows
  // above.
  pdf.table(
    [
      { title: "Klasa", width: 0.16 },
      { title: "Uczniowie", width: 0.2 },
      { title: "Średnia ocen (60 dni)", width: 0.32 },
      { title: "Ćwiczenia rozwiązane samodzielnie", width: 0.32 },
    ],
    data.classes.map(({ name, students, grades, practice }) => [
      name,
      String(students),
      number(grades.avg, 2),
      percent(practice.independentPct),
    ]),
  );
  writeAttention(pdf, data.attention);
  // Don't name pupils, since the report may leave the school.
  pdf.heading("Wczesne ostrzeżenia");
  // Classes are not filtered by their number of pupils at risk, so one with an empty `atRisk` list
  // prints as 0 of its pupils.
  for (const { className, atRisk, students } of findAtRisk(call, month.to)) {
    pdf.row(`Klasa ${className}`, `${atRisk.length} z ${students} uczniów`);
  }
}

function writeAttention(pdf: TextPdf, attention: DirectorDashboardData["attention"]): void {
  pdf.heading("Klasy wymagające uwagi");
  // No return is needed after this line, since the loop below adds nothing for an empty list.
  if (!attention.length) {
    pdf.line("Żadna klasa nie spełnia teraz reguł wymagających uwagi.");
  }
  for (const entry of attention) {
    pdf.row(`${entry.className}: ${attentionAreaLabels[entry.area]}`, figureOf(entry));
  }
}

/**
 * Each `area` has its own shape of `values`, so the switch must come before reading them. A new
 * area needs a case here, as there is no default text.
 */
function figureOf(entry: DirectorDashboardData["attention"][number]): string {
  switch (entry.area) {
    case "ATTENDANCE":
      return `${percent(entry.values.rate)} w 7 dni`;
    case "ENGAGEMENT":
      return `${entry.values.active} z ${entry.values.students} uczniów w 7 dni`;
    case "RESULTS":
      return `średnia ${number(entry.values.avg, 2)}`;
    case "BEHAVIOUR":
      return `uwagi w 30 dniach: ${entry.values.warnings}`;
  }
}

/**
 * For null the row shows its figure without brackets. The test is for null and not for a falsy
 * value, so a change of 0 is still printed.
 */
const change = (value: number | null, unit: string): string =>
  value === null ? "" : ` (${signed(value, 1)}${unit})`;
