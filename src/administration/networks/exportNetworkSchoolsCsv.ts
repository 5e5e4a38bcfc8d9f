import { saveOrShareFile } from "../../core/files/saveOrShareFile";
import { type NetworkSchool, type OrganizationDetail, sharingStateLabel } from "./networks";

// untranslated: the file is the same in every language.
const HEADER = "Szkoła;Status;Uczniowie;Nauczyciele;Klasy;Frekwencja";

/** The schools' figures as a CSV file. Other programs import it, so its format must not change. */
export function networkSchoolsCsv(schools: readonly NetworkSchool[]): string {
  const lines = schools.map(({ name, status, students, teachers, classes, attendance }) =>
    [
      name,
      sharingStateLabel(status),
      students ?? "",
      teachers ?? "",
      classes ?? "",
      // untranslated: the file is the same in every language.
      attendance ?? "Ukryta / brak danych",
    ]
      .map(writeValue)
      .join(";"),
  );
  return `\uFEFF${[HEADER, ...lines].join("\r\n")}`;
}

export const exportNetworkSchoolsCsv = ({ schools }: OrganizationDetail) =>
  saveOrShareFile(
    new Blob([networkSchoolsCsv(schools)], { type: "text/csv;charset=utf-8" }),
    "VovazEzozer-siec-szkol.csv",
  );

/** Quotes a value. The apostrophe keeps spreadsheets from running it as a formula. */
function writeValue(value: string | number): string {
  const text = String(value);
  return `"${(/^[=+@\-\t\r]/.test(text) ? `'${text}` : text).replaceAll('"', '""')}"`;
}
