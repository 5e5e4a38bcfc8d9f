import { csvText } from "../src/core/files/csvText";

/** A table as a file to open in a spreadsheet. */
export const csvFile = (rows: Parameters<typeof csvText>[0]): Response =>
  new Response(csvText(rows), { headers: { "Content-Type": "text/csv; charset=utf-8" } });
