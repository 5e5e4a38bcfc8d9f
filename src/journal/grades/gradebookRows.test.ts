/*
 * Checks the gradebook row of one pupil under different filters. `row` filters the shared list,
 * builds the row from what is left and reduces it to IDs and numbers. All cases use the policy
 * `REPLACE`.
 */
import { expect, it } from "vitest";
import {
  filterGrades,
  type GradebookFilters,
  type GradeRecord,
  gradebookRows,
} from "./gradebookRows";

const grade = (id: string, data: Partial<GradeRecord["data"]>, classId = "4a"): GradeRecord => ({
  id,
  classId,
  studentId: "ala",
  ownerId: "teacher",
  status: "ACTIVE",
  version: 1,
  createdAt: "",
  data: {
    subject: "Matematyka",
    value: "4",
    category: "Sprawdzian",
    weight: 1,
    description: "Ułamki",
    day: "2026-10-05",
    ...data,
  },
});

/**
 * "term" has a weight of 5, so the average would clearly change if it were counted. "elsewhere"
 * belongs to the same pupil but to another class.
 */
const grades = [
  grade("first", { value: "2", day: "2026-10-01" }),
  grade("better", { value: "5", day: "2026-10-08", improvesGradeId: "first" }),
  grade("plus", { value: "4+", day: "2026-10-09" }),
  grade("term", { value: "6", category: "Śródroczna", weight: 5, day: "2026-10-10" }),
  grade("polish", { subject: "Język polski", value: "3" }),
  grade("elsewhere", {}, "5b"),
];

function row(change: Partial<GradebookFilters>) {
  // An empty text switches a filter off, so by default just the class limits the grades.
  const filters = { classId: "4a", subject: "", from: "", to: "", ...change };
  const pupil = { id: "ala", name: "Ala", classIds: ["4a"] };
  // The filters are needed twice: `gradebookRows` does not filter the grades itself, but reads the
  // subject to decide whether to calculate an average.
  const [own] = gradebookRows([pupil], filterGrades(grades, filters), filters, "REPLACE");
  return {
    count: own?.count,
    chains: own?.chains.map((chain) => [chain.grade, ...chain.corrections].map(({ id }) => id)),
    average: own?.subjectAverage?.average,
    midyear: own?.midyear.map(({ id }) => id),
  };
}

// For "Matematyka", "better" replaces "first", "plus" has no number without modifiers and "term"
// is left out, so the average is 5. `count` still includes all four. Both limits are inclusive, so
// "better" remains when its own day is the first and the last.
it.each<[string, Partial<GradebookFilters>, ReturnType<typeof row>]>([
  [
    "there is no average across several subjects",
    {},
    {
      count: 5,
      chains: [["first", "better"], ["plus"], ["polish"]],
      average: undefined,
      midyear: ["term"],
    },
  ],
  [
    "the average leaves out grades with a plus and term grades",
    { subject: "Matematyka" },
    { count: 4, chains: [["first", "better"], ["plus"]], average: 5, midyear: ["term"] },
  ],
  [
    "a correction is shown by itself if its original is before the first day",
    { subject: "Matematyka", from: "2026-10-08", to: "2026-10-08" },
    { count: 1, chains: [["better"]], average: 5, midyear: [] },
  ],
  [
    "without a class filter, the pupil's grades from all classes are shown",
    { classId: "", to: "2026-10-05" },
    { count: 3, chains: [["first"], ["polish"], ["elsewhere"]], average: undefined, midyear: [] },
  ],
])("%s", (_why, filters, expected) => expect(row(filters)).toEqual(expected));
