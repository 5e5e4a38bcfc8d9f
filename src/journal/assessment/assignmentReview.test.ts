import { expect, it } from "vitest";
import {
  type AssignmentReview,
  firstToReview,
  nextToReview,
  pupilWorks,
  reviewFigures,
  type Submission,
  worksOf,
} from "./assignmentReview";

/** Pupils by letter with the status of their submission: "R" is reviewed, "A" is not yet. */
function review(works: Record<string, string>): AssignmentReview {
  const students = Object.keys(works).map((id) => ({ id, name: id }));
  const submissions = Object.entries(works).flatMap(([studentId, states]) =>
    [...states].map((state, index) => ({
      id: `${studentId}${index}`,
      classId: "",
      studentId,
      ownerId: studentId,
      status: state === "R" ? "REVIEWED" : "ACTIVE",
      version: 1,
      createdAt: "",
      data: { assignmentId: "", answer: "", attachmentId: "" },
    })),
  );
  return { students, submissions };
}

const ids = (works: { id: string }[]) => works.map(({ id }) => id).join("");

it("counts works, and pupils who have not handed in", () => {
  const usual = review({ a: "R", b: "A", c: "", d: "" });
  expect(reviewFigures(usual)).toEqual({ handedIn: 2, reviewed: 1, missing: 2 });
  const twice = review({ a: "AR", b: "RRR", c: "" });
  expect(reviewFigures(twice)).toEqual({ handedIn: 5, reviewed: 4, missing: 1 });
});

it("sorts pupils by the first of their works, and shows first what waits", () => {
  const works = pupilWorks(review({ a: "R", b: "A", c: "", d: "AR", e: "RA" }));
  expect(ids(worksOf(works, "all"))).toBe("bdace");
  expect(ids(worksOf(works, "waiting"))).toBe("bd");
  expect(ids(worksOf(works, "missing"))).toBe("c");
});

it.each([
  ["the next that waits below", "b", "d"],
  ["from the end, the first above", "e", "b"],
])("goes on to %s", (_why, after, next) => {
  const works = pupilWorks(review({ a: "R", b: "A", c: "", d: "A", e: "A" }));
  expect(nextToReview(works, after)?.id).toBe(next);
});

it("ends with the last work that waits", () => {
  expect(nextToReview(pupilWorks(review({ a: "R", b: "A", c: "" })), "b")).toBeUndefined();
});

it.each([
  ["the own one that waits longest", { own: "A", older: "A", colleagues: "A" }, "", "older"],
  ["the one with unsent feedback", { own: "A", older: "A", colleagues: "A" }, "own", "own"],
  ["a colleague's where no own one waits", { own: "R", colleagues: "A" }, "own", "colleagues"],
  ["none whose newest work is marked", { own: "A", older: "RA", colleagues: "RA" }, "older", "own"],
  ["the first of all where none waits", { own: "R", colleagues: "R" }, "", "next"],
])("begins with %s", (_why, works, begun, expected) => {
  const submissions = Object.entries(works).flatMap(([assignmentId, states]) =>
    review({ a: states }).submissions.map((work) => ({
      ...work,
      data: { ...work.data, assignmentId },
    })),
  );
  const assignments = [
    { id: "next", ownerId: "me", data: { due: "2026-12-14" } },
    { id: "own", ownerId: "me", data: { due: "2026-12-09" } },
    { id: "older", ownerId: "me", data: { due: "2026-12-02" } },
    { id: "colleagues", ownerId: "other", data: { due: "2026-11-25" } },
  ];
  const me = {
    teacherId: "me",
    hasUnsentFeedback: ({ data }: Submission) => data.assignmentId === begun,
  };
  expect(firstToReview(assignments, submissions, me)?.id).toBe(expected);
});
