import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { AssignmentReview } from "../../src/journal/assessment/assignmentReview";
import type { Assignment } from "../../src/journal/records/recordRules";
import type { SchoolRecord } from "../../src/journal/records/schoolRecord";
import { openSchool, type Visitor } from "../testing/openSchool";
import { composeRubric } from "./assessment";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let assignments: SchoolRecord<Assignment>[];

beforeAll(async () => {
  teacher = await school.as("teacher");
  assignments = (await teacher.get("/records/assignments")).body.items;
});

describe("the review of an assignment", () => {
  it("lists the pupils of the class and their submissions", async () => {
    const [{ classId, studentId }] = (await teacher.get("/records/submissions")).body.items;
    school.store.people.leaveClass(classId, studentId);
    const reviews: AssignmentReview[] = await Promise.all(
      assignments.map(async ({ id }) => (await teacher.get(`/assessment/review/${id}`)).body),
    );
    for (const [index, { students, submissions }] of reviews.entries()) {
      expect(students.length).toBeGreaterThan(20);
      const ids = students.map(({ id }) => id);
      expect(
        submissions.every((one) => ids.includes(one.studentId)),
        "also former ones",
      ).toBe(true);
      expect(submissions.every(({ data }) => data.assignmentId === assignments[index]?.id)).toBe(
        true,
      );
    }
    expect(reviews.some(({ submissions }) => submissions.length > 0)).toBe(true);
  });

  it("is hidden from families, and exists only for assignments", async () => {
    const path = `/assessment/review/${assignments[0]?.id}`;
    expect((await (await school.as("parent")).get(path)).status).toBe(403);
    const [lesson] = (await teacher.get("/records/lessons")).body.items;
    expect((await teacher.get(`/assessment/review/${lesson.id}`)).status).toBe(404);
  });
});

describe("proposed criteria", () => {
  it("are the same for a repeated request, and need the current version", async () => {
    const [assignment] = assignments;
    const body = { assignmentId: assignment?.id, version: assignment?.version };
    const requestId = crypto.randomUUID();
    const first = await teacher.post("/assessment/rubric", { ...body, requestId });
    expect(first.body.rubric.guidance).toContain("bez użycia AI");
    expect((await teacher.post("/assessment/rubric", { ...body, requestId })).body).toEqual(
      first.body,
    );
    expect((await teacher.post("/assessment/rubric", { ...body, version: 99 })).status).toBe(409);
  });

  it.each([
    ["sentences", "Opisz obraz. Podaj autora.", 10, [4, 3, 3]],
    ["numbered lines, without the introduction", "Oblicz:\n1. 2 + 2\n2. 3 · 3", 7, [3, 2, 2]],
    ["a single point", "Opisz obraz. Podaj autora.", 1, [1]],
    ["fewer points than parts", "Raz. Dwa. Trzy. Cztery.", 3, [1, 1, 1]],
    ["many parts", "Zdanie. ".repeat(40), 1000, [167, 167, 167, 167, 166, 166]],
    ["one very long word", "x".repeat(12_000), 5, [3, 2]],
  ])("divide the points of the assignment: %s", (_why, instructions, points, shares) => {
    const { criteria } = composeRubric({ instructions, points });
    expect(criteria.map((criterion) => criterion.points)).toEqual(shares);
    for (const { name, description } of criteria) {
      expect(name.length).toBeLessThanOrEqual(150);
      expect(description.length).toBeLessThanOrEqual(1500);
    }
  });
});
