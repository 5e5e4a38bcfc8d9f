type Cell = string | number;

/** What begins like this would be run by a spreadsheet instead of being shown. */
const formula = /^\s*[=+\-@]/;

/** A table as spreadsheets open it, Polish letters included. Only numbers may begin with a sign. */
export function csvText(rows: readonly (readonly Cell[])[]): string {
  const lines = rows.map((row) => `${row.map(writeCell).join(";")}\r\n`);
  return `\uFEFF${lines.join("")}`;
}

function writeCell(value: Cell): string {
  const isFormula = typeof value === "string" && formula.test(value);
  const text = isFormula ? `'${value}` : String(value);
  return `"${text.replaceAll('"', '""')}"`;
}
