import type { ImportPreviewRow } from "./pupilImport";

interface Fault {
  reason: string;
  /** The other line that the reason mentions, with its number at the time of the check. */
  other?: { line: number; key: string };
}

/** Why lines can't be imported. A line's key from `keysOf` stays the same if other lines change. */
export type Faults = ReadonlyMap<string, readonly Fault[]>;

/** Maps the errors that a check found to the lines of the checked text. */
export function faultsIn(csv: string, rows: readonly ImportPreviewRow[]): Faults {
  const keys = keysOf(csv);
  const keyOf = (line: number) => keys[line - 1] ?? "";
  return new Map(
    rows.map(({ line, errors, otherLines }) => [
      keyOf(line),
      errors.map((reason, index) => {
        const other = otherLines?.[index];
        return { reason, other: other ? { line: other, key: keyOf(other) } : undefined };
      }),
    ]),
  );
}

/** The faulty lines that are still unchanged. */
export function faultyLines(csv: string, faults: Faults): { line: number; reason: string }[] {
  if (faults.size === 0) return [];
  const keys = keysOf(csv);
  const lines = new Map(keys.map((key, index) => [key, index + 1]));
  return keys.flatMap((key, index) => {
    const reasons = (faults.get(key) ?? []).flatMap(({ reason, other }) => {
      if (!other) return reason;
      const line = lines.get(other.key);
      // If the other line was changed or removed, the error may be gone too.
      return line === undefined ? [] : reason.replace(String(other.line), String(line));
    });
    return reasons.length ? [{ line: index + 1, reason: reasons.join(" · ") }] : [];
  });
}

/**
 * A key for each line that does not depend on its position: its text, and how many equal lines come
 * before it.
 */
function keysOf(csv: string): string[] {
  const counts = new Map<string, number>();
  return csv.split("\n").map((text) => {
    const before = counts.get(text) ?? 0;
    counts.set(text, before + 1);
    return `${before} ${text}`;
  });
}
