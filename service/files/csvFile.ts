import { csvText } from "../../src/core/files/csvText";

/** Returns a table as a CSV file for spreadsheets. */
export const csvFile = (rows: Parameters<typeof csvText>[0]): Response =>
  new Response(csvText(rows), { headers: { "Content-Type": "text/csv; charset=utf-8" } });
