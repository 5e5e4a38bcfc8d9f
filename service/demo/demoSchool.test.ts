import { expect, it, vi } from "vitest";
import { addDays } from "../../src/core/time/dates";
import { hashSecret, secretMatches } from "../auth/secrets";
import { yearsIn } from "../journal/year/yearStore";
import { openStore } from "../store/openStore";
import type { StoredRecord } from "../store/records";
import { openSchool } from "../testing/openSchool";
import { composeRecords } from "./composeRecords";
import { fillDemoSchool } from "./fillDemoSchool";
import { demoSchoolId, staffIdOf } from "./ids";

it("never gives a teacher two lessons or duties at the same time", () => {
  const records = composeRecords("2026-10-07 10:20");
  const substitutes = new Map(
    records.flatMap(({ data }) => ("cancelled" in data ? [[data.lessonId, data.teacherId]] : [])),
  );
  const hours = records.flatMap(({ id, data }) => {
    if (!("teacherId" in data && "start" in data)) return [];
    const { teacherId, day, start, end } = data;
    const teacherAndDay = `${substitutes.get(id) ?? teacherId} ${day}`;
    return [{ from: `${teacherAndDay} ${start}`, to: `${teacherAndDay} ${end}` }];
  });
  hours.sort((a, b) => (a.from < b.from ? -1 : 1));
  const clashes = hours.filter(({ from }, index) => from < (hours[index - 1]?.to ?? ""));
  expect(clashes).toEqual([]);
});

it("moves the lessons to the current week, except those that users have changed", () => {
  const store = openStore(":memory:");
  const { records, people } = store;
  fillDemoSchool(store, "haslo", new Date("2026-10-07T08:00:00Z"));
  const lessons = () => records.list(demoSchoolId, "lessons");
  const before = lessons();
  const classes = people.classesOf(demoSchoolId);

  const [changed, attended] = before.filter(({ data }) => data.day === "2026-10-15");
  if (!changed || !attended) throw new Error("no lessons next week");
  const title = "Lekcja w bibliotece";
  records.save({ ...changed, version: 2, data: { ...changed.data, title } }, "Ktoś", "Zmiana");
  const entry: StoredRecord<"attendance"> = {
    ...attended,
    kind: "attendance",
    id: "11111111-1111-4111-8111-111111111111",
    studentId: people.usersOf(demoSchoolId).find(({ role }) => role === "STUDENT")?.id ?? "",
    data: { lessonId: attended.id, day: "2026-10-15", status: "Obecny", minutes: 0, note: "" },
  };
  records.save(entry, "Ktoś", "");

  fillDemoSchool(store, "haslo", new Date("2026-11-04T08:00:00Z"));
  const days = lessons()
    .filter(({ data }) => data.subject !== "Godzina wychowawcza")
    .map(({ data }) => data.day);
  const week = [0, 1, 2, 3, 4].map((from) => addDays("2026-11-02", from));
  expect(days).toEqual(expect.arrayContaining(week));
  // Of the old weeks, only the two lessons remain that users have changed or referred to.
  expect(days.filter((day) => day < "2026-10-19")).toEqual(["2026-10-15", "2026-10-15"]);
  expect(records.find(demoSchoolId, changed.id)?.data).toMatchObject({ title, day: "2026-10-15" });
  expect(records.find(demoSchoolId, entry.id)).toBeDefined();
  expect(people.classesOf(demoSchoolId)).toEqual(classes);
  store.close();
});

it("adds missing birth years to an older database", () => {
  const store = openStore(":memory:");
  const now = new Date("2026-10-07T08:00:00Z");
  fillDemoSchool(store, "haslo", now);
  const pupils = () => store.people.usersOf(demoSchoolId).filter(({ role }) => role === "STUDENT");
  const [known, ...others] = pupils();
  if (!known) throw new Error("no pupils");
  store.people.saveUser({ ...known, profile: { birthYear: 2012 } });
  for (const pupil of others) store.people.saveUser({ ...pupil, profile: {} });
  const states = store.collection<object>("demo");
  const state = states.find(demoSchoolId, "state");
  if (state) states.update(demoSchoolId, state, { ...state.data, edition: undefined });

  expect(fillDemoSchool(store, "haslo", now)).toBe(true);
  expect(pupils()[0]?.profile.birthYear).toBe(2012);
  expect(pupils().filter(({ profile }) => !profile.birthYear)).toEqual([]);
  expect(fillDemoSchool(store, "haslo", now)).toBe(false);
  store.close();
});

it("doesn't change a school year that users have closed", () => {
  const store = openStore(":memory:");
  fillDemoSchool(store, "haslo", new Date("2026-10-07T08:00:00Z"));
  const years = yearsIn(store);
  const [year] = years.list(demoSchoolId).filter(({ data }) => data.status === "OPEN");
  if (!year) throw new Error("no open year");
  years.update(demoSchoolId, year, { ...year.data, status: "CLOSED" });
  const state = () => [
    store.people.classesOf(demoSchoolId),
    store.records.list(demoSchoolId, "lessons"),
  ];
  const before = state();
  fillDemoSchool(store, "haslo", new Date("2027-09-06T08:00:00Z"));
  expect(state()).toEqual(before);
  store.close();
});

it("moves the lessons to the next week while the server runs", async () => {
  vi.useFakeTimers({ toFake: ["Date", "setInterval", "clearInterval"] });
  vi.setSystemTime("2026-10-09T20:00:00Z");
  const { store, close } = openSchool();
  vi.setSystemTime("2026-10-12T05:30:00Z");
  vi.advanceTimersByTime(3_600_000);
  const days = store.records.list(demoSchoolId, "lessons").map(({ data }) => data.day);
  expect(days).toContain("2026-10-23");
  close();
  vi.useRealTimers();
});

it("changes the demo password, except for users who have chosen their own", () => {
  const store = openStore(":memory:");
  const matches = (key: string, password: string) =>
    secretMatches(password, store.people.user(staffIdOf(key))?.passwordHash ?? "");
  fillDemoSchool(store, "pierwsze");
  const director = store.people.user(staffIdOf("director"));
  if (!director) throw new Error("no director");
  store.people.saveUser({ ...director, passwordHash: hashSecret("wlasne") });

  fillDemoSchool(store, "drugie");
  expect(matches("teacher", "drugie")).toBe(true);
  expect(matches("director", "wlasne")).toBe(true);
  store.close();
});
