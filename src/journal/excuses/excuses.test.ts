import { expect, it } from "vitest";
import type { Role } from "../../core/school/roles";
import type { SchoolRecord } from "../records/schoolRecord";
import { readExcuseDraft } from "./excuseDraft";
import {
  type Absence,
  canDecideExcuse,
  type ExcuseRequest,
  groupAbsencesByDay,
  hasPendingRequest,
} from "./excuses";

const record = { ownerId: "", status: "ACTIVE", version: 1, createdAt: "" };

const absence = (id: string, studentId = "ala", day = "2026-10-05"): Absence => ({
  ...record,
  id,
  classId: "5a",
  studentId,
  data: { lessonId: id, day, status: "Nieobecny", minutes: 0, note: "" },
});

const request = (
  changed: Partial<SchoolRecord>,
  from = "2026-10-05",
  to = "2026-10-06",
): ExcuseRequest => ({
  ...record,
  id: "wniosek",
  classId: "5a",
  studentId: "ala",
  status: "PENDING",
  ...changed,
  data: { from, to, reason: "Gorączka" },
});

it.each<[string, ExcuseRequest, boolean]>([
  ["the request's first day counts", request({}), true],
  ["the request's last day counts", request({}, "2026-10-01", "2026-10-05"), true],
  ["the day after the request does not count", request({}, "2026-10-01", "2026-10-04"), false],
  ["a decided request does not count", request({ status: "REJECTED" }), false],
  ["another child's request does not count", request({ studentId: "olek" }), false],
  ["a request for another class does not count", request({ classId: "7b" }), false],
])("finds an absence's pending request: %s", (_why, request, found) => {
  expect(hasPendingRequest(absence("1"), [request])).toBe(found);
});

it.each<[Role, string, boolean]>([
  ["TEACHER", "marta", true],
  ["TEACHER", "jan", false],
  ["DIRECTOR", "halina", true],
  ["PEDAGOGUE", "marta", false],
  ["PARENT", "marta", false],
])("only the form tutor and the leaders can decide: %s %s → %s", (role, id, decides) => {
  const user = { id, role, name: "", avatar: "", classIds: [], platformScope: "" };
  const classes = [{ id: "5a", name: "5a", grade: 5, teacherId: "marta" }];
  expect(canDecideExcuse(request({}), { user, classes })).toBe(decides);
});

it("groups a child's missed lessons by day, in the order of the list", () => {
  const days = groupAbsencesByDay([
    absence("1"),
    absence("2", "olek"),
    absence("3"),
    absence("4", "ala", "2026-10-02"),
  ]);
  expect(days.map((day) => day.map(({ id }) => id))).toEqual([["1", "3"], ["2"], ["4"]]);
});

it.each([
  ["nothing", undefined, undefined],
  ["invalid JSON", "{", undefined],
  ["a number", "7", undefined],
  ["a draft without a date", '{"reason":"Gorączka"}', undefined],
  ["a draft without a reason", '{"date":"2026-10-05"}', { date: "2026-10-05", reason: "" }],
  [
    "a draft with a number as its reason",
    '{"date":"2026-10-05","reason":38.5}',
    { date: "2026-10-05", reason: "38.5" },
  ],
])("reads a prepared request, or undefined, from %s", (_what, stored, draft) => {
  expect(readExcuseDraft(stored)).toEqual(draft);
});

it("cuts a prepared reason to the form's limit without splitting a character", () => {
  const stored = JSON.stringify({ date: "2026-10-05", reason: `${"a".repeat(1499)}🤒` });
  expect(readExcuseDraft(stored)?.reason).toBe("a".repeat(1499));
});
