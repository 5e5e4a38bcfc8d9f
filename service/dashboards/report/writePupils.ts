import { groupBy } from "../../../src/core/lists/groupBy";
import { polishOrder } from "../../../src/core/text/polishOrder";
import { addDays, formatDay } from "../../../src/core/time/dates";
import { directorFormats } from "../../../src/dashboards/director/directorFormats";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import type { Paper } from "../../files/printPaper";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { reachOf } from "../../rights";
import type { User } from "../../store/users";
import { attendanceFigures, gradeFigures, isWithin, type Period } from "../figures";
import { readAssignments } from "../schoolOverview";

const { number, percent } = directorFormats;

/** Writes a family's notes for a talk with the school: attendance, grades and open tasks. */
export function writePupils(call: Call, paper: Paper, month: Period): void {
  for (const [index, pupil] of reachOf(call.store, call.user).pupils.entries()) {
    if (index > 0) paper.nextPage();
    paper.heading(pupil.name);
    writeAttendance(call, paper, month, pupil);
    writeGrades(call, paper, month, pupil);
    writeTasks(call, paper, month.to, pupil);
  }
  paper.gap();
  paper.note("Średnia pomija plusy, minusy, oceny opisowe i klasyfikacyjne.");
  paper.note(
    "Oceny są informacją o konkretnych pracach. Nie zastępują oceny rozwoju ucznia przez nauczyciela.",
  );
}

function writeAttendance(call: Call, paper: Paper, month: Period, { id }: User): void {
  const { total, rate, absent, unexcused, late } = attendanceFigures(
    readRecords(call, "attendance").filter(
      ({ studentId, data }) => studentId === id && isWithin(data.day, month),
    ),
  );
  if (!total) {
    paper.line("Brak wpisów frekwencji w ostatnich 30 dniach.");
    return;
  }
  paper.row("Frekwencja", percent(rate));
  paper.row("Opuszczone lekcje", String(absent));
  paper.row("w tym nieusprawiedliwione", String(unexcused));
  paper.row("Spóźnienia", String(late));
}

function writeGrades(call: Call, paper: Paper, month: Period, { id }: User): void {
  const grades = readRecords(call, "grades").filter(
    ({ studentId, data }) =>
      studentId === id && isWithin(data.day, month) && !isTermGradeCategory(data.category),
  );
  paper.gap();
  if (!grades.length) {
    paper.line("Brak ocen z ostatnich 30 dni.");
    return;
  }
  const bySubject = [...groupBy(grades, ({ data }) => data.subject)];
  paper.table(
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

function writeTasks(call: Call, paper: Paper, today: string, { id }: User): void {
  const week = { from: today, to: addDays(today, 7) };
  const openTasks = readAssignments(call, week, today).filter(({ children }) =>
    children.some((child) => child.id === id && child.status === "MISSING"),
  );
  if (!openTasks.length) return;
  paper.gap();
  paper.table(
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
