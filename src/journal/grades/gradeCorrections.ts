import { polishOrder } from "../../core/text/polishOrder";

/** The fields of a grade that are needed to link corrections. */
export interface LinkedGrade {
  id: string;
  data: { day?: string; improvesGradeId?: string };
}

/** Maps the ID of each corrected grade to its direct corrections, oldest first. */
export function gradeCorrectionsMap<T extends LinkedGrade>(
  records: readonly T[],
): Map<string, T[]> {
  const ids = new Set(records.map((record) => record.id));
  const corrections = new Map<string, T[]>();
  for (const record of records) {
    const improved = record.data.improvesGradeId;
    if (!improved || improved === record.id || !ids.has(improved)) continue;
    const list = corrections.get(improved);
    if (list) list.push(record);
    else corrections.set(improved, [record]);
  }
  for (const list of corrections.values()) list.sort(byDay);
  return corrections;
}

/**
 * All direct and indirect corrections of a grade, each only once, even if the links form a circle.
 */
export function flattenCorrectionChain<T extends LinkedGrade>(
  record: T,
  corrections: ReadonlyMap<string, readonly T[]>,
): T[] {
  const seen = new Set([record.id]);
  const chain: T[] = [];
  const follow = (id: string) => {
    for (const correction of corrections.get(id) ?? []) {
      if (seen.has(correction.id)) continue;
      seen.add(correction.id);
      chain.push(correction);
      follow(correction.id);
    }
  };
  follow(record.id);
  return chain;
}

export interface GradeChain<T> {
  grade: T;
  /** All corrections of the grade; usually empty. */
  corrections: T[];
}

/** Groups the grades for display: each first grade with all its corrections. */
export function gradeChains<T extends LinkedGrade>(records: readonly T[]): GradeChain<T>[] {
  const map = gradeCorrectionsMap(records);
  const originalIds = new Map(records.map(({ id, data }) => [id, data.improvesGradeId]));
  return records
    .filter(({ id }) => placeInChain(id, originalIds).root === id)
    .map((grade) => ({ grade, corrections: flattenCorrectionChain(grade, map) }));
}

/**
 * Finds the first grade of the chain that a grade belongs to. If the links form a circle, that is
 * the grade with the smallest ID. `originalIds` maps the ID of each grade to the one that it
 * corrects.
 */
export function placeInChain(
  id: string,
  originalIds: ReadonlyMap<string, string | undefined>,
): { root: string; depth: number } {
  const path = [id];
  for (let last = id; ; ) {
    const next = originalIds.get(last);
    const depth = path.length - 1;
    if (!next || !originalIds.has(next)) return { root: last, depth };
    const repeated = path.indexOf(next);
    if (repeated >= 0) {
      const circle = path.slice(repeated);
      return { root: circle.reduce((a, b) => (polishOrder(b, a) < 0 ? b : a)), depth };
    }
    path.push(next);
    last = next;
  }
}

const byDay = (a: LinkedGrade, b: LinkedGrade): number =>
  (a.data.day ?? "").localeCompare(b.data.day ?? "");
