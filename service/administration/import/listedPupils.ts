import { importColumns } from "../../../src/administration/import/pupilImport";
import { Refusal } from "../../http/refusal";
import { readCsv } from "./readCsv";

/** One line of the list, as written. */
export interface ListedPupil {
  line: number;
  cellCount: number;
  name: string;
  email: string;
  className: string;
  parentName: string;
  parentEmail: string;
}

/** Reads a list of pupils with their parents. */
export function listedPupils(csv: string, delimiter: string): ListedPupil[] {
  // Pasted text may begin with a byte order mark.
  const [header, ...lines] = readCsv(csv.replace(/^\uFEFF/, ""), delimiter);
  const headings = withoutEmptyColumns(header?.cells ?? []).map((heading) => heading.toLowerCase());
  // With the wrong separator, the whole header is one cell, so it is also rejected.
  const isHeader =
    headings.length === importColumns.length &&
    importColumns.every((name, index) => name.toLowerCase() === headings[index]);
  if (!isHeader) {
    throw new Refusal(
      400,
      `Pierwszy wiersz musi mieć nagłówki: ${importColumns.join(delimiter)}. Sprawdź też, czy wybrany jest właściwy separator.`,
      "WRONG_HEADER",
    );
  }
  if (!lines.length) {
    throw new Refusal(400, "Pod nagłówkami nie ma żadnego ucznia.", "NO_PUPILS");
  }
  return lines.map(({ line, cells: all }) => {
    const cells = withoutEmptyColumns(all);
    const [name = "", email = "", className = "", parentName = "", parentEmail = ""] = cells;
    return { line, cellCount: cells.length, name, email, className, parentName, parentEmail };
  });
}

/**
 * Removes extra empty columns, which spreadsheets add if there was once something beside the table.
 */
const withoutEmptyColumns = (cells: readonly string[]) =>
  cells.slice(importColumns.length).some((cell) => cell !== "")
    ? cells
    : cells.slice(0, importColumns.length);
