import { expect, it } from "vitest";
import type { Role } from "../../core/school/roles";
import type { RecordKindKey } from "./recordKinds";
import { hasQuiz, mayArchive, mayEdit, mayReadHistory, nextStatusesFor } from "./recordRights";
import type { SchoolRecord } from "./schoolRecord";

const record = (status: string, ownerId = "me"): SchoolRecord => ({
  id: "r",
  classId: "",
  studentId: "",
  ownerId,
  status,
  version: 1,
  createdAt: "2026-09-14",
  data: {},
});

it.each<[RecordKindKey, Role, string, string, { edits: boolean; archives: boolean }]>([
  ["consents", "PARENT", "ACTIVE", "me", { edits: true, archives: false }],
  ["consents", "PARENT", "ACTIVE", "other", { edits: false, archives: false }],
  ["consents", "DIRECTOR", "ACTIVE", "other", { edits: true, archives: false }],
  ["submissions", "STUDENT", "ACTIVE", "me", { edits: true, archives: false }],
  ["submissions", "STUDENT", "REVIEWED", "me", { edits: false, archives: false }],
  ["submissions", "TEACHER", "ACTIVE", "other", { edits: false, archives: false }],
  ["lessons", "TEACHER", "ACTIVE", "other", { edits: true, archives: true }],
  ["duties", "TEACHER", "ACTIVE", "other", { edits: false, archives: false }],
])(
  "%s: the rights of a %s to an %s record that belongs to %s: %j",
  (kind, role, status, ownerId, { edits, archives }) => {
    const user = { id: "me", role };
    expect(mayEdit(kind, record(status, ownerId), user)).toBe(edits);
    expect(mayArchive(kind, user)).toBe(archives);
  },
);

it.each<[RecordKindKey, Role, string, string[]]>([
  ["materials", "TEACHER", "REVIEW", ["APPROVED", "DRAFT"]],
  ["materials", "STUDENT", "REVIEW", []],
  ["safety", "PSYCHOLOGIST", "OPEN", ["IN_PROGRESS", "RESOLVED"]],
  ["lessons", "TEACHER", "ACTIVE", []],
  // An unknown status that is also a property of every object.
  ["materials", "TEACHER", "constructor", []],
])("%s: %s may change the status %s to one of %j", (kind, role, status, next) => {
  expect(nextStatusesFor(kind, record(status), { id: "me", role })).toEqual(next);
});

it.each<[RecordKindKey, Role, boolean]>([
  ["safety", "COUNSELOR", true],
  ["specialist", "COUNSELOR", false],
  ["lessons", "TEACHER", true],
  ["lessons", "PARENT", false],
])("the history of %s is open to %s: %s", (kind, role, may) => {
  expect(mayReadHistory(kind, { id: "me", role })).toBe(may);
});

it.each<[string, unknown, boolean]>([
  ["PUBLISHED", [{ id: "q1" }], true],
  ["APPROVED", [{ id: "q1" }], false],
  ["PUBLISHED", [], false],
  ["PUBLISHED", undefined, false],
])("a %s material with the questions %j has a quiz: %s", (status, questions, has) => {
  expect(hasQuiz({ ...record(status), data: { questions } })).toBe(has);
});
