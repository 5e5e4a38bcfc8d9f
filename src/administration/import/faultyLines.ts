import type { ImportPreviewRow } from "./pupilImport";

interface Fault {
  reason: string;
  /** The line that the reason names, as it stood when the text was checked. */
  other?: { line: number; key: string };
}

/** By the key of a line, why it can't be imported: whatever else changes, the line is the same. */
export type Faults = ReadonlyMap<string, readonly Fault[]>;

/** What a check has found in a text. */
export function faultsIn(csv: string, rows: readonly ImportPreviewRow[]): Faults {
  const keys = keysOf(csv);
  const keyOf = (line: number) => keys[line - 1] ?? "";
  return new Map(
    rows.map(({ line, errors, otherLines }) => [
      keyOf(line),
      errors.map((reason, place) => {
        const other = otherLines?.[place];
        return { reason, other: other ? { line: other, key: keyOf(other) } : undefined };
      }),
    ]),
  );
}

/** The lines of a text that stand there as they did when they were found at fault. */
export function faultyLines(csv: string, faults: Faults): { line: number; reason: string }[] {
  if (faults.size === 0) return [];
  const keys = keysOf(csv);
  const lines = new Map(keys.map((key, place) => [key, place + 1]));
  return keys.flatMap((key, place) => {
    const reasons = (faults.get(key) ?? []).flatMap(({ reason, other }) => {
      if (!other) return reason;
      const line = lines.get(other.key);
      // Without the line that it names, or with that one changed, nothing may be wrong any more.
      return line === undefined ? [] : reason.replace(String(other.line), String(line));
    });
    return reasons.length ? [{ line: place + 1, reason: reasons.join(" · ") }] : [];
  });
}

/** What tells each line of a text, wherever it stands: its words, and how many equal lines precede it. */
function keysOf(csv: string): string[] {
  const counts = new Map<string, number>();
  return csv.split("\n").map((text) => {
    const before = counts.get(text) ?? 0;
    counts.set(text, before + 1);
    return `${before} ${text}`;
  });
}
