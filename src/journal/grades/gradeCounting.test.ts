/*
 * Checks the path from a grade's text to the text of an average: parsing the value, deciding
 * whether a grade can count, choosing the winner of each chain, weighting and rounding. The table
 * `cases` states the expected result of each list under all three policies, and the suite below it
 * runs once for each policy. The grades come from two helpers whose defaults let a grade count, so
 * a case spells out just what matters to it.
 */
import { describe, expect, it } from "vitest";
import type { GradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import {
  type CountedGrade,
  gradeAverageText,
  isCountableGrade,
  parseGradeValue,
  selectCountingGrades,
  weightedGradeAverage,
} from "./gradeCounting";
import type { GradeValue } from "./gradeValues";

/**
 * The defaults make ties likely: two grades built without `more` have the same weight, day and
 * time of entry. Just their value, links and place in the list then tell them apart.
 */
const grade = (id: string, value: GradeValue, more: Partial<CountedGrade> = {}): CountedGrade => ({
  id,
  value,
  category: "Sprawdzian",
  weight: 1,
  day: "2026-10-01",
  createdAt: "2026-10-01T08:00:00Z",
  ...more,
});

/** A correction of the grade `of`, by default a week later. */
const correction = (id: string, of: string, value: GradeValue, more: Partial<CountedGrade> = {}) =>
  grade(id, value, { improvesGradeId: of, day: "2026-10-08", ...more });

describe("parseGradeValue", () => {
  // The minus in the valid rows is U+2212, so "5−" gives 5 − 0.25 = 4.75, while a hyphen gives
  // undefined. The line break fails because `$` without the `m` flag matches at the very end of
  // the text and nowhere else.
  it.each([
    ["a digit is itself", "4", 4],
    ["a plus adds a half", "4+", 4.5],
    ["a minus takes a quarter", "5−", 4.75],
    ["a hyphen is not a minus", "5-", undefined],
    ["6+ has a value, although no form offers it", "6+", 6.5],
    ["1− has a value, although no form offers it", "1−", 0.75],
    ["0 is not a grade", "0", undefined],
    ["7 is not a grade", "7", undefined],
    ["two modifiers are not valid", "4++", undefined],
    ["a leading space is not valid", " 4", undefined],
    ["a trailing line break is not valid", "4\n", undefined],
    ["a special grade has no number", "np.", undefined],
    ["an empty text has no number", "", undefined],
    ["a missing value has no number", undefined, undefined],
  ])("%s", (_why, text, value) => expect(parseGradeValue(text)).toBe(value));

  // The second argument defaults to true, so the table above does not cover this. A plain digit
  // keeps its number either way.
  it("returns undefined for modifiers where they are not allowed", () => {
    expect(["4", "4+", "4−"].map((text) => parseGradeValue(text, false))).toEqual([
      4,
      undefined,
      undefined,
    ]);
  });
});

// The category decides, not the value: a "5" counts under "Opisowa" but not under "Roczna".
// Infinity needs the check for a finite number, since it would pass a test for being above zero
// and make the average NaN.
it.each([
  ["a weighted grade", grade("a", "5"), true],
  ["an annual grade", grade("a", "5", { category: "Roczna", weight: 2 }), false],
  ["a mid-year grade", grade("a", "5", { category: "Śródroczna" }), false],
  ["a digit in the descriptive category", grade("a", "5", { category: "Opisowa" }), true],
  ["a special grade", grade("a", "np."), false],
  ["a weight of zero", grade("a", "5", { weight: 0 }), false],
  ["an infinite weight", grade("a", "5", { weight: Number.POSITIVE_INFINITY }), false],
  ["a weight that is not a number", grade("a", "5", { weight: Number.NaN }), false],
])("decides whether this counts: %s", (_why, given, countable) =>
  expect(isCountableGrade(given, true)).toBe(countable),
);

/**
 * The IDs of the grades that count under each policy. Plus and minus grades are allowed unless
 * `modifiers` is false.
 */
const cases: {
  why: string;
  /**
   * The order matters twice: the result keeps it, and if value, day, depth and time of entry are
   * all equal, the grade listed later wins.
   */
  grades: CountedGrade[];
  /**
   * If this is false, the winner is still chosen with modifiers. Of "3" and its correction "4+",
   * the correction wins with 4.5 and is then dropped, so nothing is left of the chain.
   */
  modifiers?: boolean;
  /**
   * The expected IDs, in the order of `grades` and separated by spaces. Under this policy each
   * grade is judged by itself, and links have no effect.
   */
  BOTH: string;
  /**
   * The latest day wins, whatever the value. On the same day the deeper correction wins, then the
   * later entry: "b", entered at 07:00, beats its original from 08:00 because its depth is 1 and
   * not 0.
   */
  REPLACE: string;
  /**
   * The higher number wins, so "5−" (4.75) beats "4+" (4.5). Equal numbers are decided as under
   * `REPLACE`.
   */
  BETTER: string;
}[] = [
  { why: "no grades", grades: [], BOTH: "", REPLACE: "", BETTER: "" },
  {
    why: "grades without corrections",
    grades: [grade("a", "2"), grade("b", "5")],
    BOTH: "a b",
    REPLACE: "a b",
    BETTER: "a b",
  },
  {
    why: "a better correction",
    grades: [grade("a", "2"), correction("b", "a", "4")],
    BOTH: "a b",
    REPLACE: "b",
    BETTER: "b",
  },
  {
    why: "a worse correction, listed newest first",
    grades: [correction("b", "a", "3"), grade("a", "4")],
    BOTH: "b a",
    REPLACE: "b",
    BETTER: "a",
  },
  {
    why: "a correction on the same day replaces its original, even if it was entered earlier",
    grades: [
      correction("b", "a", "3", { day: "2026-10-01", createdAt: "2026-10-01T07:00:00Z" }),
      grade("a", "3"),
    ],
    BOTH: "b a",
    REPLACE: "b",
    BETTER: "b",
  },
  {
    why: "equal values: the later day counts",
    grades: [correction("b", "a", "4", { day: "2026-09-20" }), grade("a", "4")],
    BOTH: "b a",
    REPLACE: "a",
    BETTER: "a",
  },
  {
    why: "a correction of a correction",
    grades: [
      grade("a", "1"),
      correction("b", "a", "5"),
      correction("c", "b", "3", { day: "2026-10-15" }),
    ],
    BOTH: "a b c",
    REPLACE: "c",
    BETTER: "b",
  },
  {
    why: "two corrections of one grade on one day: the one entered later",
    grades: [
      correction("c", "a", "3", { createdAt: "2026-10-08T10:00:00Z" }),
      correction("b", "a", "3", { createdAt: "2026-10-08T09:00:00Z" }),
      grade("a", "2"),
    ],
    BOTH: "c b a",
    REPLACE: "c",
    BETTER: "c",
  },
  {
    why: "two corrections entered at the same time: the one listed later",
    grades: [grade("a", "2"), correction("c", "a", "3"), correction("b", "a", "3")],
    BOTH: "a c b",
    REPLACE: "b",
    BETTER: "b",
  },
  {
    why: "modifiers decide which grade is better",
    grades: [
      grade("a", "4+"),
      correction("b", "a", "5−"),
      grade("c", "4"),
      correction("d", "c", "4−"),
    ],
    BOTH: "a b c d",
    REPLACE: "b d",
    BETTER: "b c",
  },
  {
    why: "if a grade with a modifier wins but modifiers are not allowed, its whole chain is left out",
    grades: [grade("a", "3"), correction("b", "a", "4+")],
    modifiers: false,
    BOTH: "a",
    REPLACE: "",
    BETTER: "",
  },
  {
    why: "a correction without its original counts by itself",
    grades: [correction("b", "gone", "4"), grade("c", "2")],
    BOTH: "b c",
    REPLACE: "b c",
    BETTER: "b c",
  },
  {
    why: "a grade that does not count still links the grades of its chain",
    grades: [
      grade("a", "2"),
      correction("b", "a", "np."),
      correction("c", "b", "4", { day: "2026-10-15" }),
    ],
    BOTH: "a c",
    REPLACE: "c",
    BETTER: "c",
  },
  {
    why: "a correction without a number does not replace its original",
    grades: [grade("a", "2"), correction("b", "a", "np.")],
    BOTH: "a",
    REPLACE: "a",
    BETTER: "a",
  },
  {
    why: "grades that correct each other form one chain, together with another correction",
    grades: [
      correction("a", "b", "2"),
      correction("b", "a", "5", { day: "2026-10-02" }),
      correction("c", "b", "3", { day: "2026-10-20" }),
    ],
    BOTH: "a b c",
    REPLACE: "c",
    BETTER: "b",
  },
  {
    why: "a grade that corrects itself counts as a single grade",
    grades: [correction("a", "a", "4"), grade("b", "3")],
    BOTH: "a b",
    REPLACE: "a b",
    BETTER: "a b",
  },
  {
    why: "a missing day counts as the earliest",
    grades: [grade("a", "4", { day: undefined }), correction("b", "a", "4", { day: "2026-01-01" })],
    BOTH: "a b",
    REPLACE: "b",
    BETTER: "b",
  },
];

describe.each<GradeCorrectionPolicy>(["BOTH", "REPLACE", "BETTER"])(
  "grades that count under %s",
  (policy) => {
    // `modifiers` defaults to true here, although `selectCountingGrades` itself defaults to false.
    // The rest of the row stays in `expected`, where the policy's name picks the result.
    it.each(cases)("$why", ({ grades, modifiers = true, ...expected }) => {
      const counting = selectCountingGrades(grades, policy, modifiers);
      expect(counting.map(({ id }) => id).join(" ")).toBe(expected[policy]);
    });
  },
);

describe("weightedGradeAverage", () => {
  // The average is the sum of value times weight, divided by the sum of weights: (6 × 3 + 2 × 1) /
  // 4 = 5. `count` is the number of grades, so it stays 2 there while `weight` is 4. Without
  // counting grades the average is undefined, which avoids dividing zero by zero.
  it.each<[string, CountedGrade[], boolean, GradeCorrectionPolicy, object]>([
    ["no grades have no average", [], false, "BOTH", { count: 0, weight: 0, average: undefined }],
    [
      "a grade and its correction both count",
      [grade("a", "2"), correction("b", "a", "4")],
      false,
      "BOTH",
      { count: 2, weight: 2, average: 3 },
    ],
    [
      "only the correction counts if it replaces its original",
      [grade("a", "2"), correction("b", "a", "5")],
      false,
      "REPLACE",
      { count: 1, weight: 1, average: 5 },
    ],
    [
      "a grade with weight 3 counts three times",
      [grade("a", "6", { weight: 3 }), grade("b", "2")],
      false,
      "BOTH",
      { count: 2, weight: 4, average: 5 },
    ],
    [
      "modifiers change the average where they are allowed",
      [grade("a", "4+"), grade("b", "5−")],
      true,
      "BOTH",
      { count: 2, weight: 2, average: 4.625 },
    ],
    [
      "grades with modifiers have no average where modifiers are not allowed",
      [grade("a", "4+"), grade("b", "np.")],
      false,
      "BOTH",
      { count: 0, weight: 0, average: undefined },
    ],
  ])("%s", (_why, grades, modifiers, policy, expected) =>
    expect(weightedGradeAverage(grades, modifiers, policy)).toEqual(expected),
  );
});

// 107 / 40 is 2.675, which is stored as slightly less, so `toFixed(2)` alone would give "2.67".
// That is why the average is rounded before it is formatted.
it.each([
  ["a whole number has two decimals", 5, "5.00"],
  ["a third is rounded to two decimals", 11 / 3, "3.67"],
  ["a half rounds up, even if it is stored as slightly less", 107 / 40, "2.68"],
  ["a half that is stored exactly rounds up", 33 / 8, "4.13"],
  ["less than a half rounds down", 2.6749, "2.67"],
])("%s", (_why, average, text) => expect(gradeAverageText(average)).toBe(text));
