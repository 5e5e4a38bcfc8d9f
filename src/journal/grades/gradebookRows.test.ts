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

const grades = [
  grade("first", { value: "2", day: "2026-10-01" }),
  grade("better", { value: "5", day: "2026-10-08", improvesGradeId: "first" }),
  grade("plus", { value: "4+", day: "2026-10-09" }),
  grade("term", { value: "6", category: "Śródroczna", weight: 5, day: "2026-10-10" }),
  grade("polish", { subject: "Język polski", value: "3" }),
  grade("elsewhere", {}, "5b"),
];

function row(change: Partial<GradebookFilters>) {
  const filters = { classId: "4a", subject: "", from: "", to: "", ...change };
  const pupil = { id: "ala", name: "Ala", classIds: ["4a"] };
  const [own] = gradebookRows([pupil], filterGrades(grades, filters), filters, "REPLACE");
  return {
    count: own?.count,
    chips: own?.chains.map((chain) => [chain.grade, ...chain.corrections].map(({ id }) => id)),
    average: own?.average?.average,
    midyear: own?.midyear.map(({ id }) => id),
  };
}

it.each<[string, Partial<GradebookFilters>, ReturnType<typeof row>]>([
  [
    "an average belongs to a single subject",
    {},
    {
      count: 5,
      chips: [["first", "better"], ["plus"], ["polish"]],
      average: undefined,
      midyear: ["term"],
    },
  ],
  [
    "it counts whole grades only, and no term grade",
    { subject: "Matematyka" },
    { count: 4, chips: [["first", "better"], ["plus"]], average: 5, midyear: ["term"] },
  ],
  [
    "a correction whose grade lies before the first day stands alone",
    { subject: "Matematyka", from: "2026-10-08", to: "2026-10-08" },
    { count: 1, chips: [["better"]], average: 5, midyear: [] },
  ],
  [
    "without a class all of the pupil's grades are there",
    { classId: "", to: "2026-10-05" },
    { count: 3, chips: [["first"], ["polish"], ["elsewhere"]], average: undefined, midyear: [] },
  ],
])("%s", (_why, filters, expected) => expect(row(filters)).toEqual(expected));
