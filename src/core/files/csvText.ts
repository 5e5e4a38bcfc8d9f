type Cell = string | number;

/** A spreadsheet would run a text that begins like this as a formula, so it gets an apostrophe. */
const formula = /^\s*[=+\-@]/;

/** The text of a CSV file that spreadsheets open correctly, Polish letters included. */
export function csvText(rows: readonly (readonly Cell[])[]): string {
  const lines = rows.map((row) => row.map(writeCell).join(";"));
  return `\uFEFF${lines.join("\r\n")}`;
}

function writeCell(value: Cell): string {
  const isFormula = typeof value === "string" && formula.test(value);
  const text = isFormula ? `'${value}` : String(value);
  return `"${text.replaceAll('"', '""')}"`;
}
