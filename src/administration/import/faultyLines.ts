import type { ImportPreviewRow } from "./pupilImport";

/** By the text of a line, why it can't be imported: whatever else changes, the line is the same. */
export type Faults = ReadonlyMap<string, string>;

/** What a check has found in a text. */
export function faultsIn(csv: string, rows: readonly ImportPreviewRow[]): Faults {
  const lines = csv.split("\n");
  return new Map(
    rows.flatMap(({ line, errors }) =>
      errors.length ? [[lines[line - 1] ?? "", errors.join(" · ")] as const] : [],
    ),
  );
}

/** The lines of a text that stand there as they did when they were found at fault. */
export const faultyLines = (csv: string, faults: Faults): { line: number; reason: string }[] =>
  faults.size === 0
    ? []
    : csv.split("\n").flatMap((text, place) => {
        const reason = faults.get(text);
        return reason === undefined ? [] : [{ line: place + 1, reason }];
      });
