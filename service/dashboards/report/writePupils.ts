/*
 * Prints a section for each pupil the user may see, then the notes that apply to all of them. The
 * parts of a section each narrow the records to one pupil by id. Attendance and grades look back
 * over the month, while tasks look ahead from its last day.
 */
import { groupBy } from "../../../src/core/lists/groupBy";
import { polishOrder } from "../../../src/core/text/polishOrder";
import { addDays, formatDay } from "../../../src/core/time/dates";
import { directorFormats } from "../../../src/dashboards/director/directorFormats";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import type { TextPdf } from "../../files/createTextPdf";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { visibleTo } from "../../rights";
import type { User } from "../../store/users";
import { attendanceFigures, gradeFigures, isWithin, type Period } from "../figures";
import { readAssignments } from "../schoolOverview";

const { number, percent } = directorFormats;

/** Writes the report for a parent or pupil: each child's attendance, grades and open tasks. */
export function writePupils(call: Call, pdf: TextPdf, month: Period): void {
  for (const [index, pupil] of visibleTo(call.store, call.user).pupils.entries()) {
    // The break comes before each pupil but the first, so the report has no blank first page, and
    // the closing notes follow the last pupil directly.
    if (index > 0) pdf.nextPage();
    pdf.heading(pupil.name);
    writeAttendance(call, pdf, month, pupil);
    writeGrades(call, pdf, month, pupil);
    // The month ends on the day of the report, so its last day serves as today.
    writeTasks(call, pdf, month.to, pupil);
  }
  pdf.gap();
  pdf.note("Średnia pomija plusy, minusy, oceny opisowe i klasyfikacyjne.");
  pdf.note(
    "Oceny są informacją o konkretnych pracach. Nie zastępują oceny rozwoju ucznia przez nauczyciela.",
  );
}

function writeAttendance(call: Call, pdf: TextPdf, month: Period, { id }: User): void {
  const { total, rate, absent, unexcused, late } = attendanceFigures(
    readRecords(call, "attendance").filter(
      ({ studentId, data }) => studentId === id && isWithin(data.day, month),
    ),
  );
  // Without entries there is no rate to show. The return ends only this part: grades and tasks are
  // still written.
  if (!total) {
    pdf.line("Brak wpisów frekwencji w ostatnich 30 dniach.");
    return;
  }
  pdf.row("Frekwencja", percent(rate));
  pdf.row("Opuszczone lekcje", String(absent));
  pdf.row("w tym nieusprawiedliwione", String(unexcused));
  pdf.row("Spóźnienia", String(late));
}

function writeGrades(call: Call, pdf: TextPdf, month: Period, { id }: User): void {
  // Term grades are dropped before the check for an empty list, so a pupil with nothing but term
  // grades in the month gets the line about no grades.
  const grades = readRecords(call, "grades").filter(
    ({ studentId, data }) =>
      studentId === id && isWithin(data.day, month) && !isTermGradeCategory(data.category),
  );
  pdf.gap();
  if (!grades.length) {
    pdf.line("Brak ocen z ostatnich 30 dni.");
    return;
  }
  // Spreading the map gives a new array of pairs of subject and grades, which can be sorted in
  // place without touching the map.
  const bySubject = [...groupBy(grades, ({ data }) => data.subject)];
  pdf.table(
    [
      { title: "Przedmiot", width: 0.34 },
      { title: "Oceny", width: 0.46 },
      { title: "Średnia ważona", width: 0.2 },
    ],
    bySubject
      .sort(([one], [other]) => polishOrder(one, other))
      .map(([subject, own]) => [
        subject,
        own
          .toSorted((a, b) => a.data.day.localeCompare(b.data.day))
          .map(({ data }) => data.value)
          .join("   "),
        number(gradeFigures(own, call.school).average, 2),
      ]),
  );
}

function writeTasks(call: Call, pdf: TextPdf, today: string, { id }: User): void {
  // Starting from today leaves out tasks whose deadline has passed.
  const week = { from: today, to: addDays(today, 7) };
  // `children` can hold several pupils, such as two siblings in one class. Compare the id and the
  // status on the same child, or a task that only one of them still has to do would be listed for
  // both.
  const openTasks = readAssignments(call, week, today).filter(({ children }) =>
    children.some((child) => child.id === id && child.status === "MISSING"),
  );
  if (!openTasks.length) return;
  pdf.gap();
  pdf.table(
    [
      { title: "Do zrobienia w najbliższym tygodniu", width: 0.76 },
      { title: "Termin", width: 0.24 },
    ],
    openTasks.map(({ data }) => [
      `${data.subject}: ${data.title}`,
      formatDay(data.due, { weekday: "short", day: "numeric", month: "long" }),
    ]),
  );
}
