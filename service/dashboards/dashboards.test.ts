import { randomUUID } from "node:crypto";
import { expect, it } from "vitest";
import { round } from "../../src/core/round";
import { warsawToday } from "../../src/core/time/dates";
import { attendanceStatuses } from "../../src/journal/records/recordOptions";
import type { StoredRecord } from "../store/records";
import { openSchool } from "../testing/openSchool";
import { attendanceFigures, changeInPercent, periodBefore, periodEndingOn } from "./figures";

it("returns a period of days, and the one before it", () => {
  const week = periodEndingOn("2026-03-02", 7);
  expect(week).toEqual({ from: "2026-02-24", to: "2026-03-02" });
  expect(periodBefore(week, 7)).toEqual({ from: "2026-02-17", to: "2026-02-23" });
});

it("rounds decimals correctly, and returns no change in percent from 0", () => {
  expect(round(1.005, 2)).toBe(1.01);
  expect([changeInPercent(3, 2), changeInPercent(1, 0)]).toEqual([50, null]);
});

it("counts late pupils as present, and excused absences as absences", () => {
  const entries = attendanceStatuses.map(
    (status) => ({ data: { status } }) as StoredRecord<"attendance">,
  );
  expect(attendanceFigures(entries)).toEqual({
    total: 5,
    attended: 2,
    rate: 40,
    absent: 2,
    unexcused: 1,
    late: 1,
  });
  expect(attendanceFigures([]).rate).toBeNull();
});

it("shows a pupil only their own data, and a counsellor that of whole classes", async () => {
  const { as } = openSchool();
  const own = (await (await as("student")).get("/school/overview")).body;
  const whole = (await (await as("counselor")).get("/school/overview")).body;
  expect(own.students).toHaveLength(1);
  expect(new Set(own.assignments.map(({ progress }: typeof own) => progress.total))).toEqual(
    new Set([1]),
  );
  expect(whole.students.length).toBeGreaterThan(20);
  expect(whole.counts.unexcused).toBeGreaterThan(own.counts.unexcused);
});

it("counts each missed day and each open task once, and limits the lists", async () => {
  const { as } = openSchool();
  const counselor = await as("counselor");
  const { counts, absences, grades } = (await counselor.get("/school/overview")).body;
  const days = absences.map(
    ({ studentId, data }: { studentId: string; data: { day: string } }) => studentId + data.day,
  );
  expect(new Set(days).size).toBe(days.length);
  expect(counts.unexcused).toBeGreaterThanOrEqual(days.length);
  expect(grades.length).toBeLessThan(20);

  const tasks = (await counselor.get("/records/assignments")).body.items;
  const today = warsawToday();
  const open = tasks.filter(({ data }: { data: { due: string } }) => data.due >= today);
  expect(counts.openAssignments).toBe(open.length);
});

it("logs successful writes as activity, but not reading or failed writes", async () => {
  const { as, store } = openSchool();
  const school = store.people.schoolByCode("DEMO")?.id ?? "";
  const countTicketActions = () => {
    const user = store.people.usersOf(school).find(({ email }) => email.startsWith("student@"));
    return store.activity
      .since(school, periodEndingOn(new Date().toISOString().slice(0, 10), 3).from)
      .filter(({ userId, category }) => userId === user?.id && category === "tickets")
      .reduce((sum, { actions }) => sum + actions, 0);
  };
  const before = countTicketActions();
  const pupil = await as("student");
  const data = { title: "Nie działa drukarka", category: "Problem", content: "W bibliotece." };
  await pupil.post("/records/tickets", { data: {} });
  await pupil.get("/records/tickets");
  expect((await pupil.post("/records/tickets", { data })).status).toBe(200);
  expect(countTicketActions()).toBe(before + 1);
});

it("finds records by title, even with typing errors, if the user may see them", async () => {
  const { as } = openSchool();
  const titlesFor = async (account: string, query: string) => {
    const response = await (await as(account)).get(`/search?q=${encodeURIComponent(query)}`);
    return response.body.items.map(({ title }: { title: string }) => title);
  };
  expect(await titlesFor("student", "rozmowa dedala")).toContain("Rozmowa Dedala z Ikarem");
  expect(await titlesFor("student", "Dedlaa")).toContain("Rozmowa Dedala z Ikarem");
  const [own, whole] = [await titlesFor("student", "klasa"), await titlesFor("director", "klasa")];
  expect(whole.length).toBeGreaterThan(own.length);
  expect(await titlesFor("student", " ")).toEqual([]);
});

it("searches only the newest records of each kind, and reports when there are more", async () => {
  const { as, store } = openSchool();
  const school = store.people.schoolByCode("DEMO")?.id ?? "";
  const director = await as("director");
  const find = async () => (await director.get("/search?q=xylofon")).body;
  const [announcement] = store.records.list(school, "announcements");
  if (!announcement) throw new Error("The demo school has no announcements.");
  const add = (title: string, createdAt: string) =>
    store.records.save(
      { ...announcement, id: randomUUID(), createdAt, data: { ...announcement.data, title } },
      "",
      "",
    );
  add("Xylofon", "2001-01-01T08:00:00.000Z");
  expect(await find()).toMatchObject({ items: [{ title: "Xylofon" }], limited: false });
  for (let count = 0; count < 1500; count++) add("Apel", "2099-01-01T08:00:00.000Z");
  expect(await find()).toEqual({ items: [], limited: true });

  const data = { title: "Xylofon", type: "Regulamin", content: "Ciszej.", audience: "Wszyscy" };
  await director.post("/records/documents", { data });
  expect(await find()).toMatchObject({ items: [{ title: "Xylofon" }], limited: true });
});
