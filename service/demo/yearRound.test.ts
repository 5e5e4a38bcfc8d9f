import { isDeepStrictEqual } from "node:util";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { warsawMoment, weekStart } from "../../src/core/time/dates";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import { recordRules } from "../../src/journal/records/recordRules";
import { serverKeys } from "../journal/records/checkRecord";
import type { StoredRecord } from "../store/records";
import { openSchool } from "../testing/openSchool";
import { demoSchoolId } from "./ids";
import { isSchoolDay } from "./schoolDays";

beforeEach(() => vi.useFakeTimers({ toFake: ["Date"] }));
afterEach(() => vi.useRealTimers());

/** The endpoints of start screens, each with a demo account that uses it. */
const startEndpoints = {
  teacher: "/dashboard/teacher",
  director: "/dashboard/director",
  parent: "/dashboard/parent",
  student: "/dashboard/student",
  instructor: "/dashboard/instructor",
  counselor: "/school/overview",
};

/** Kinds of records that exist only for days on which the school is open. */
const schoolDayKinds = ["lessons", "attendance", "notes", "specialist", "duties"];
/** Kinds of records that never exist for a coming day. */
const pastKinds = ["attendance", "notes", "specialist", "grades"];

it.each([
  ["the first day of the school year", "2026-09-01 08:05"],
  ["a Tuesday in the second week", "2026-09-08 10:00"],
  ["the teachers' day", "2026-10-14 09:00"],
  ["the night when clocks go back", "2026-10-25 02:30"],
  ["a holiday in the middle of a week", "2026-11-11 12:00"],
  ["an ordinary Thursday", "2026-12-10 11:00"],
  ["Christmas Eve", "2026-12-24 18:00"],
  ["New Year's Eve", "2026-12-31 23:59"],
  ["the first minute of a year", "2027-01-01 00:00"],
  ["the last day of the first term", "2027-01-31 20:00"],
  ["the first day of the winter break", "2027-02-01 08:00"],
  ["the Monday after the winter break", "2027-02-15 07:55"],
  ["Easter, when clocks go forward", "2027-03-28 03:00"],
  ["a Monday off", "2027-05-03 10:00"],
  ["the last day of classes", "2027-06-25 10:00"],
  ["the Saturday after the last day of classes", "2027-06-26 10:00"],
  ["the summer", "2027-07-15 10:00"],
  ["the last minute of the school year", "2027-08-31 23:59"],
  ["29 February of a year that the school calendar doesn't cover", "2028-02-29 11:00"],
  ["a summer that the school calendar doesn't cover", "2028-08-10 10:00"],
])("generates valid data for %s", async (_name, at) => {
  vi.setSystemTime(warsawMoment(at));
  const { store, as, close } = openSchool();
  for (const [account, path] of Object.entries(startEndpoints)) {
    const { status, text } = await (await as(account)).get(path);
    expect(status, path).toBe(200);
    expect(text).not.toMatch(/NaN|Invalid Date|undefined/);
  }

  const today = at.slice(0, 10);
  const now = new Date().toISOString();
  const faultOf = ({ kind, createdAt, data }: StoredRecord): string | undefined => {
    const entered = Object.fromEntries(
      Object.entries(data).filter(([key]) => !serverKeys.includes(key)),
    );
    if (!isDeepStrictEqual(recordRules[kind].safeParse(entered).data, entered)) return "invalid";
    if (createdAt > now) return "written in the future";
    const day = "day" in data ? data.day : today;
    if (pastKinds.includes(kind) && day > today) return "for a coming day";
    const isSummer = /-0[78]-/.test(day);
    if (schoolDayKinds.includes(kind) && (isSummer || !isSchoolDay(day))) return "on a day off";
    return "due" in data && data.due < createdAt.slice(0, 10) ? "due before it was set" : undefined;
  };
  const records = recordKindKeys.flatMap((kind) => store.records.list(demoSchoolId, kind));
  const faults = records.flatMap((record) => {
    const fault = faultOf(record);
    return fault ? [`${record.kind}: ${fault}`] : [];
  });
  expect([...new Set(faults)]).toEqual([]);

  const isAhead = ({ data }: StoredRecord<"lessons" | "assignments">) =>
    ("due" in data ? data.due : data.day) >= today;
  expect(store.records.list(demoSchoolId, "lessons").some(isAhead), "lessons to come").toBe(true);
  const assignments = store.records.list(demoSchoolId, "assignments");
  expect(assignments.some(isAhead), "homework").toBe(true);
  expect(assignments.filter(({ data }) => !isSchoolDay(data.due))).toEqual([]);
  const oldIds = assignments.filter(({ data }) => data.due < weekStart(today)).map(({ id }) => id);
  const unreviewed = store.records
    .list(demoSchoolId, "submissions")
    .filter(({ status, data }) => status === "ACTIVE" && oldIds.includes(data.assignmentId));
  expect([assignments.length, unreviewed.length], "three weeks of homework").toEqual([27, 0]);
  close();
});
