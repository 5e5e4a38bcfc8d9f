import { expect, it } from "vitest";
import {
  type AssignmentReview,
  filterSubmissions,
  firstToReview,
  nextToReview,
  pupilSubmissions,
  reviewFigures,
  type Submission,
} from "./assignmentReview";

/** Each pupil's submissions, newest first: "R" is reviewed, "A" is not yet. */
function review(statuses: Record<string, string>): AssignmentReview {
  const students = Object.keys(statuses).map((id) => ({ id, name: id }));
  const submissions = Object.entries(statuses).flatMap(([studentId, states]) =>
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

const ids = (pupils: { id: string }[]) => pupils.map(({ id }) => id).join("");

it("counts submissions, and pupils without one", () => {
  const usual = review({ a: "R", b: "A", c: "", d: "" });
  expect(reviewFigures(usual)).toEqual({ handedIn: 2, reviewed: 1, missing: 2 });
  const twice = review({ a: "AR", b: "RRR", c: "" });
  expect(reviewFigures(twice)).toEqual({ handedIn: 5, reviewed: 4, missing: 1 });
});

it("starts the list with pupils whose newest submission is unreviewed", () => {
  const pupils = pupilSubmissions(review({ a: "R", b: "A", c: "", d: "AR", e: "RA" }));
  expect(ids(filterSubmissions(pupils, "all"))).toBe("bdace");
  expect(ids(filterSubmissions(pupils, "toReview"))).toBe("bd");
  expect(ids(filterSubmissions(pupils, "missing"))).toBe("c");
});

it.each([
  ["the next unreviewed submission below", "b", "d"],
  ["the first unreviewed one in the list if there is none below", "e", "b"],
])("continues with %s", (_why, after, next) => {
  const pupils = pupilSubmissions(review({ a: "R", b: "A", c: "", d: "A", e: "A" }));
  expect(nextToReview(pupils, after)?.id).toBe(next);
});

it("has no next submission after the last unreviewed one", () => {
  expect(nextToReview(pupilSubmissions(review({ a: "R", b: "A", c: "" })), "b")).toBeUndefined();
});

it.each([
  [
    "the teacher's own assignment with the earliest due date",
    { own: "A", older: "A", colleagues: "A" },
    "",
    "older",
  ],
  ["the assignment with unsent feedback", { own: "A", older: "A", colleagues: "A" }, "own", "own"],
  [
    "a colleague's assignment if the teacher's own need no review",
    { own: "R", colleagues: "A" },
    "own",
    "colleagues",
  ],
  [
    "an assignment whose newest submission is unreviewed",
    { own: "A", older: "RA", colleagues: "RA" },
    "older",
    "own",
  ],
  ["the first in the list if none needs a review", { own: "R", colleagues: "R" }, "", "next"],
])("opens %s first", (_why, statuses, unsentFor, expected) => {
  const submissions = Object.entries(statuses).flatMap(([assignmentId, states]) =>
    review({ a: states }).submissions.map((submission) => ({
      ...submission,
      data: { ...submission.data, assignmentId },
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
    hasUnsentFeedback: ({ data }: Submission) => data.assignmentId === unsentFor,
  };
  expect(firstToReview(assignments, submissions, me)?.id).toBe(expected);
});
