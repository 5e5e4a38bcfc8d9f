/*
 * Reads the month's attendance and grades once, groups them by class, and looks up each class's
 * group while its table row is made. This saves filtering all records again for every class.
 */
import { groupBy } from "../../../src/core/lists/groupBy";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import { directorFormats } from "../../../src/dashboards/director/directorFormats";
import type { TextPdf } from "../../files/createTextPdf";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { visibleTo } from "../../rights";
import { attendanceFigures, gradeFigures, isWithin, type Period } from "../figures";
import { writeWarnings } from "./writeWarnings";

const { number, percent } = directorFormats;

/** Writes a table of the user's classes, and for teaching staff also which pupils need help. */
export function writeClasses(call: Call, pdf: TextPdf, month: Period): void {
  const { store, user, school } = call;
  const { classesThisYear: own, pupilsOf } = visibleTo(store, user);
  // `Kind` keeps the record type of the chosen kind, so the attendance and grade figures below
  // each get records of their own shape.
  const ofMonth = <Kind extends "attendance" | "grades">(kind: Kind) =>
    groupBy(
      readRecords(call, kind).filter(({ data }) => isWithin(data.day, month)),
      ({ classId }) => classId,
    );
  const attendance = ofMonth("attendance");
  const grades = ofMonth("grades");

  pdf.heading("Klasy");
  if (own.length) {
    pdf.table(
      [
        { title: "Klasa", width: 0.16 },
        { title: "Uczniowie", width: 0.2 },
        { title: "Frekwencja", width: 0.22 },
        { title: "Nieusprawiedliwione", width: 0.24 },
        { title: "Średnia ocen", width: 0.18 },
      ],
      own.map(({ id, name }) => {
        // A class without entries in the month is absent from the map. The empty list keeps its
        // row in the table.
        const { rate, unexcused } = attendanceFigures(attendance.get(id) ?? []);
        const results = gradeFigures(grades.get(id) ?? [], school);
        // Only the position links a cell to its column title, so keep both in the same order.
        return [
          name,
          String(pupilsOf(id).length),
          percent(rate),
          String(unexcused),
          number(results.average, 2),
        ];
      }),
    );
  } else pdf.line("Nie masz jeszcze przydzielonych klas.");
  // The warnings describe today, not the month, so `month` isn't passed on.
  if (own.length && teachingStaffRoles.includes(user.role)) writeWarnings(call, pdf);
}
