import { importColumns } from "../../../src/administration/import/pupilImport";
import { Refusal } from "../../http/refusal";
import { readCsv } from "./readCsv";

/** One line of the list, as written. */
export interface ListedPupil {
  line: number;
  /** The number of cells in the line. */
  cells: number;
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
  const names = withoutRest(header?.cells ?? []).map((name) => name.toLowerCase());
  // Compare each heading: with the wrong separator, the whole line is one cell, and no line can be
  // read.
  const isHeader =
    names.length === importColumns.length &&
    importColumns.every((name, index) => name.toLowerCase() === names[index]);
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
    const cells = withoutRest(all);
    const [name = "", email = "", className = "", parentName = "", parentEmail = ""] = cells;
    return { line, cells: cells.length, name, email, className, parentName, parentEmail };
  });
}

/**
 * Removes extra empty columns, which spreadsheets add if there was once something beside the table.
 */
const withoutRest = (cells: readonly string[]) =>
  cells.slice(importColumns.length).some((cell) => cell !== "")
    ? cells
    : cells.slice(0, importColumns.length);
