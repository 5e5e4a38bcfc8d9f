/*
 * Checks how corrections are linked to their originals, put in order and grouped into chains, and
 * how a stored setting becomes a policy. The records carry just an ID, a link and a day, and the
 * results are reduced to IDs, so that a failure shows the order directly. Several cases contain
 * links that lead nowhere or in a circle.
 */
import { describe, expect, it } from "vitest";
import { gradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import {
  flattenCorrectionChain,
  gradeChains,
  gradeCorrectionsMap,
  type LinkedGrade,
} from "./gradeCorrections";

const record = (id: string, improvesGradeId?: string, day?: string): LinkedGrade => ({
  id,
  data: { improvesGradeId, day },
});

const chainsOf = (records: LinkedGrade[]) =>
  gradeChains(records).map(({ grade, corrections }) =>
    [grade, ...corrections].map(({ id }) => id).join(">"),
  );

describe("corrections", () => {
  // "undated" comes first because a missing day compares as an empty text. "second" and "third"
  // share a day and keep their order because the sort is stable. "self" and "orphan" get no entry.
  it("are listed under the grade that they correct, by day, then in the list's order", () => {
    const map = gradeCorrectionsMap([
      record("late", "a", "2026-10-09"),
      record("a"),
      record("second", "a", "2026-10-02"),
      record("undated", "a"),
      record("third", "a", "2026-10-02"),
      record("self", "self"),
      record("orphan", "elsewhere"),
    ]);
    expect([...map].map(([id, list]) => [id, list.map((entry) => entry.id)])).toEqual([
      ["a", ["undated", "second", "third", "late"]],
    ]);
  });

  // "d" comes before "c" despite its later day, because the corrections of "b" are followed first.
  // "d" leads back to "a", which is already marked as seen.
  it("are flattened depth first, without repeating a grade if the links form a cycle", () => {
    const first = record("a", "d");
    const map = gradeCorrectionsMap([
      first,
      record("b", "a", "2026-10-01"),
      record("c", "a", "2026-10-02"),
      record("d", "b", "2026-10-03"),
    ]);
    expect(flattenCorrectionChain(first, map).map(({ id }) => id)).toEqual(["b", "d", "c"]);
  });

  it.each([
    [
      "a chain has the position of its first grade",
      [record("b", "a"), record("c"), record("a")],
      ["c", "a>b"],
    ],
    ["a correction without its original is shown by itself", [record("b", "gone")], ["b"]],
    [
      "grades that correct each other form one chain, together with another correction",
      [record("x"), record("c", "b"), record("b", "a"), record("a", "b")],
      ["x", "a>b>c"],
    ],
  ])("%s", (_why, records, expected) => expect(chainsOf(records)).toEqual(expected));
});

// The match is exact, so "better" in lower case falls back to `BOTH`, as missing settings do.
it.each([
  [undefined, "BOTH"],
  [{}, "BOTH"],
  [{ gradeCorrection: "REPLACE" }, "REPLACE"],
  [{ gradeCorrection: "BETTER" }, "BETTER"],
  [{ gradeCorrection: "better" }, "BOTH"],
])("the policy of %j is %s", (settings, policy) =>
  expect(gradeCorrectionPolicy(settings)).toBe(policy),
);
