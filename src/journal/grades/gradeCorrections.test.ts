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
  it("stand under the grade that they correct, by day, then as listed", () => {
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

  it("follow one another depth first, each once and never the first grade again", () => {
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
      "a chain stands where its first grade stands",
      [record("b", "a"), record("c"), record("a")],
      ["c", "a>b"],
    ],
    ["a correction without its grade stands alone", [record("b", "gone")], ["b"]],
    [
      "grades that correct each other, and one that hangs on them, are seen once",
      [record("x"), record("c", "b"), record("b", "a"), record("a", "b")],
      ["x", "a>b>c"],
    ],
  ])("%s", (_why, records, expected) => expect(chainsOf(records)).toEqual(expected));
});

it.each([
  [undefined, "BOTH"],
  [{}, "BOTH"],
  [{ gradeCorrection: "REPLACE" }, "REPLACE"],
  [{ gradeCorrection: "BETTER" }, "BETTER"],
  [{ gradeCorrection: "better" }, "BOTH"],
])("the policy of %j is %s", (settings, policy) =>
  expect(gradeCorrectionPolicy(settings)).toBe(policy),
);
