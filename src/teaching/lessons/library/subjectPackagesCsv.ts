import { csvText } from "../../../core/files/csvText";
import type { SubjectPackageCell } from "../libraryTopic";

// untranslated: the file is in Polish, like all school records.
const head = ["Klasa", "Przedmiot", "Tematy", "Scenariusze", "Zestawy", "Prace domowe", "Działy"];

/** A CSV file of what the lesson library has, with one row for each class level and subject. */
export function subjectPackagesCsv(cells: readonly SubjectPackageCell[]): Blob {
  const rows = cells.map(({ grade, subject, topics, lessons, sets, homework, units }) => [
    grade,
    subject,
    topics,
    lessons,
    sets,
    homework,
    units.join(" / "),
  ]);
  return new Blob([csvText([head, ...rows])], { type: "text/csv;charset=utf-8" });
}
