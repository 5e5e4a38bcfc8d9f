/** What the links between grades read of a grade record. */
export interface LinkedGrade {
  id: string;
  data: { day?: string; improvesGradeId?: string };
}

/** The direct corrections of each corrected grade, by its id, oldest first. */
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

/** Every correction below a grade, each once, also where corrections run in a circle. */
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
  /** Its corrections, none for most grades. */
  corrections: T[];
}

/** The records as they are shown: each correction stands behind the grade that it corrects. */
export function gradeChains<T extends LinkedGrade>(records: readonly T[]): GradeChain<T>[] {
  const map = gradeCorrectionsMap(records);
  const inner = new Set([...map.values()].flat());
  const chains = new Map<T, T[]>();
  const shown = new Set<T>();
  const show = (grade: T) => {
    const corrections = flattenCorrectionChain(grade, map);
    chains.set(grade, corrections);
    for (const record of [grade, ...corrections]) shown.add(record);
  };
  for (const record of records) if (!inner.has(record)) show(record);
  // Grades that correct each other have no first one; without this none of them would be seen.
  for (const record of records) if (!shown.has(record)) show(record);
  return records.flatMap((grade) => {
    const corrections = chains.get(grade);
    return corrections ? [{ grade, corrections }] : [];
  });
}

function byDay(a: LinkedGrade, b: LinkedGrade): number {
  const [first = "", second = ""] = [a.data.day, b.data.day];
  return first < second ? -1 : Number(first > second);
}
