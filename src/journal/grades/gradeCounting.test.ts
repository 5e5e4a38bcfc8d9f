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
  it.each([
    ["a digit is itself", "4", 4],
    ["a plus adds a half", "4+", 4.5],
    ["a minus takes a quarter", "5−", 4.75],
    ["a hyphen is no minus", "5-", undefined],
    ["a plus on a six is read though no list offers it", "6+", 6.5],
    ["a minus on a one too", "1−", 0.75],
    ["there is no zero", "0", undefined],
    ["nor a seven", "7", undefined],
    ["one modifier is the most", "4++", undefined],
    ["blanks are not skipped", " 4", undefined],
    ["nor a line's end", "4\n", undefined],
    ["a special value has no number", "np.", undefined],
    ["nor has an empty one", "", undefined],
    ["nor a missing one", undefined, undefined],
  ])("%s", (_why, text, value) => expect(parseGradeValue(text)).toBe(value));

  it("refuses modifiers where they are not allowed", () => {
    expect(["4", "4+", "4−"].map((text) => parseGradeValue(text, false))).toEqual([
      4,
      undefined,
      undefined,
    ]);
  });
});

it.each([
  ["a weighted grade", grade("a", "5"), true],
  ["an annual grade", grade("a", "5", { category: "Roczna", weight: 2 }), false],
  ["a mid-year grade", grade("a", "5", { category: "Śródroczna" }), false],
  ["a descriptive category with a digit", grade("a", "5", { category: "Opisowa" }), true],
  ["not prepared", grade("a", "np."), false],
  ["no weight", grade("a", "5", { weight: 0 }), false],
  ["an endless weight", grade("a", "5", { weight: Number.POSITIVE_INFINITY }), false],
  ["an unreadable weight", grade("a", "5", { weight: Number.NaN }), false],
])("counts or not: %s", (_why, given, countable) =>
  expect(isCountableGrade(given, true)).toBe(countable),
);

/** The IDs that count under each policy, by default with plus and minus grades. */
const cases: {
  why: string;
  grades: CountedGrade[];
  modifiers?: boolean;
  BOTH: string;
  REPLACE: string;
  BETTER: string;
}[] = [
  { why: "nothing", grades: [], BOTH: "", REPLACE: "", BETTER: "" },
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
    why: "a correction of the same day, entered earlier, wins by depth",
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
    why: "and when they were entered together, the one listed later",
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
    why: "a winner with a modifier leaves with its whole chain where none are allowed",
    grades: [grade("a", "3"), correction("b", "a", "4+")],
    modifiers: false,
    BOTH: "a",
    REPLACE: "",
    BETTER: "",
  },
  {
    why: "a correction whose grade is not given counts by itself",
    grades: [correction("b", "gone", "4"), grade("c", "2")],
    BOTH: "b c",
    REPLACE: "b c",
    BETTER: "b c",
  },
  {
    why: "a chain holds together across a grade that does not count",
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
    why: "a correction without a number leaves the grade it corrects",
    grades: [grade("a", "2"), correction("b", "a", "np.")],
    BOTH: "a",
    REPLACE: "a",
    BETTER: "a",
  },
  {
    why: "grades that correct each other, and one that hangs on them, are one chain",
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
    why: "a grade that names itself counts by itself",
    grades: [correction("a", "a", "4"), grade("b", "3")],
    BOTH: "a b",
    REPLACE: "a b",
    BETTER: "a b",
  },
  {
    why: "a missing day is the earliest",
    grades: [grade("a", "4", { day: undefined }), correction("b", "a", "4", { day: "2026-01-01" })],
    BOTH: "a b",
    REPLACE: "b",
    BETTER: "b",
  },
];

describe.each<GradeCorrectionPolicy>(["BOTH", "REPLACE", "BETTER"])("under %s", (policy) => {
  it.each(cases)("$why", ({ grades, modifiers = true, ...expected }) => {
    const counting = selectCountingGrades(grades, policy, modifiers);
    expect(counting.map(({ id }) => id).join(" ")).toBe(expected[policy]);
  });
});

describe("weightedGradeAverage", () => {
  it.each<[string, CountedGrade[], boolean, GradeCorrectionPolicy, object]>([
    ["nothing has no average", [], false, "BOTH", { count: 0, weight: 0, average: undefined }],
    [
      "a grade and its correction both count",
      [grade("a", "2"), correction("b", "a", "4")],
      false,
      "BOTH",
      { count: 2, weight: 2, average: 3 },
    ],
    [
      "or the correction alone",
      [grade("a", "2"), correction("b", "a", "5")],
      false,
      "REPLACE",
      { count: 1, weight: 1, average: 5 },
    ],
    [
      "weights weigh",
      [grade("a", "6", { weight: 3 }), grade("b", "2")],
      false,
      "BOTH",
      { count: 2, weight: 4, average: 5 },
    ],
    [
      "modifiers count when allowed",
      [grade("a", "4+"), grade("b", "5−")],
      true,
      "BOTH",
      { count: 2, weight: 2, average: 4.625 },
    ],
    [
      "and otherwise leave no average",
      [grade("a", "4+"), grade("b", "np.")],
      false,
      "BOTH",
      { count: 0, weight: 0, average: undefined },
    ],
  ])("%s", (_why, grades, modifiers, policy, expected) =>
    expect(weightedGradeAverage(grades, modifiers, policy)).toEqual(expected),
  );
});

it.each([
  ["whole numbers keep their decimals", 5, "5.00"],
  ["thirds are cut short", 11 / 3, "3.67"],
  ["halves round up as on paper", 107 / 40, "2.68"],
  ["also where the number is stored exactly", 33 / 8, "4.13"],
  ["but not before the half", 2.6749, "2.67"],
])("%s", (_why, average, text) => expect(gradeAverageText(average)).toBe(text));
