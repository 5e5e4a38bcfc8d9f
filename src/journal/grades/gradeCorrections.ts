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
    const correctedId = record.data.improvesGradeId;
    if (!correctedId || correctedId === record.id || !ids.has(correctedId)) continue;
    const list = corrections.get(correctedId);
    if (list) list.push(record);
    else corrections.set(correctedId, [record]);
  }
  for (const list of corrections.values()) list.sort(byDay);
  return corrections;
}

/**
 * All direct and indirect corrections of a grade, each only once, even if the links form a cycle.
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
    .filter(({ id }) => findChainRoot(id, originalIds).root === id)
    .map((grade) => ({ grade, corrections: flattenCorrectionChain(grade, map) }));
}

/**
 * Finds the first grade of the chain that a grade belongs to. If the links form a cycle, the grade
 * with the smallest ID counts as the first. `originalIds` maps the ID of each grade to the one that
 * it corrects. `depth` is the number of links followed.
 */
export function findChainRoot(
  id: string,
  originalIds: ReadonlyMap<string, string | undefined>,
): { root: string; depth: number } {
  const path = [id];
  let root = id;
  let original = originalIds.get(id);
  while (original && originalIds.has(original)) {
    const repeated = path.indexOf(original);
    if (repeated >= 0) {
      const cycle = path.slice(repeated);
      root = cycle.reduce((a, b) => (polishOrder(b, a) < 0 ? b : a));
      break;
    }
    path.push(original);
    root = original;
    original = originalIds.get(original);
  }
  return { root, depth: path.length - 1 };
}

const byDay = (a: LinkedGrade, b: LinkedGrade): number =>
  (a.data.day ?? "").localeCompare(b.data.day ?? "");
