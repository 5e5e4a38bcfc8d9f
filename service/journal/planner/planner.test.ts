import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, it } from "vitest";
import { addDays, warsawToday, weekStart } from "../../../src/core/time/dates";
import { demoExamId } from "../../demo/exams";
import { classIdOf, demoSchoolId, staffIdOf } from "../../demo/ids";
import { isSchoolDay, schoolDaysBefore } from "../../demo/schoolDays";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let leader: Visitor;
let parent: Visitor;
beforeAll(async () => {
  [teacher, leader, parent] = (await Promise.all(
    ["teacher", "director", "parent"].map((name) => school.as(name)),
  )) as [Visitor, Visitor, Visitor];
});

/** A Monday long after the demo school's last lesson. No day that the series needs is a day off. */
const monday = mondayWithoutDaysOff(addDays(weekStart(warsawToday()), 70));
const series = {
  classId: classIdOf("5a"),
  from: monday,
  to: addDays(monday, 15),
  weekdays: [3, 1],
  exclude: [addDays(monday, 7)],
  title: "Ułamki w kuchni",
  subject: "Matematyka",
  start: "08:00",
  end: "08:45",
  room: "16",
  teacherId: staffIdOf("teacher"),
};
type Series = typeof series;

const week = (who: Visitor, from = monday, classId = "") =>
  who.get(`/planner?from=${from}&to=${addDays(from, 6)}&classId=${classId}`);
const days = (body: { items: { data: { day: string } }[] }) =>
  body.items.map(({ data }) => data.day);

async function save(who: Visitor, change: Partial<Series> = {}, requestId = randomUUID()) {
  const sent = { ...series, ...change };
  const { body } = await who.post("/planner/series/preview", sent);
  return who.post("/planner/series", { series: sent, fingerprint: body.fingerprint, requestId });
}

it("creates a series only once if the request is repeated, and notifies the class", async () => {
  const preview = await teacher.post("/planner/series/preview", series);
  expect(days(preview.body)).toEqual([
    monday,
    addDays(monday, 2),
    addDays(monday, 9),
    addDays(monday, 14),
  ]);

  const body = { series, fingerprint: preview.body.fingerprint, requestId: randomUUID() };
  const first = await teacher.post("/planner/series", body);
  const again = await teacher.post("/planner/series", body);
  expect([first.body, again.body]).toEqual([{ count: 4 }, { count: 4 }]);

  const { lessons } = (await week(parent)).body;
  expect(lessons.map(({ data }: { data: { day: string } }) => data.day)).toEqual([
    monday,
    addDays(monday, 2),
  ]);
  const inbox = await parent.get("/notifications");
  expect(JSON.stringify(inbox.body)).toContain("Antoni: nowe lekcje w planie");
});

it.each<[string, Partial<Series>, string?]>([
  ["the class has another lesson", { teacherId: staffIdOf("joanna.wierszyk"), room: "" }, "class"],
  ["the teacher has another lesson", { classId: classIdOf("4a"), room: "" }, "teacher"],
  [
    "the room is taken",
    { classId: classIdOf("4a"), teacherId: staffIdOf("joanna.wierszyk") },
    "room",
  ],
  [
    "another class, teacher and room",
    { classId: classIdOf("4a"), teacherId: staffIdOf("joanna.wierszyk"), room: "" },
  ],
  ["it starts when the other lesson ends", { start: "08:45", end: "09:30" }],
  ["it overlaps by one minute", { start: "08:44", end: "09:30" }, "class"],
])("checks whether a new lesson conflicts with another: %s", async (_what, change, reason) => {
  const sent = { ...series, ...change, to: monday };
  const { body } = await leader.post("/planner/series/preview", sent);
  const conflictsWith = reason
    ? [{ reason, subject: "Matematyka", start: "08:00", end: "08:45" }]
    : [];
  expect(body.items[0]).toMatchObject({ conflict: conflictsWith.length > 0, conflictsWith });
});

it("rejects a series if the timetable has changed since the preview", async () => {
  const sent = { ...series, start: "14:00", end: "14:45" };
  const { body } = await teacher.post("/planner/series/preview", sent);
  expect((await save(leader, { start: "14:30", end: "15:15", to: monday })).status).toBe(200);
  const late = await teacher.post("/planner/series", {
    series: sent,
    fingerprint: body.fingerprint,
  });
  expect([late.status, late.body.code]).toEqual([409, "PLAN_CHANGED"]);
});

it.each<[string, Record<string, unknown>, string]>([
  ["91 days", { to: addDays(monday, 91) }, "Wybierz zakres do 90 dni."],
  ["an end before the start", { end: "08:00" }, "Koniec musi być późniejszy niż początek."],
  [
    "a teacher who doesn't teach the class",
    { teacherId: staffIdOf("igor.magnesik") },
    "Wybierz nauczyciela z listy.",
  ],
  [
    "an instructor as its teacher",
    { teacherId: staffIdOf("instructor") },
    "Wybierz nauczyciela z listy.",
  ],
  ["a date that does not exist", { exclude: ["2026-02-30"] }, "Nieprawidłowa data"],
])("rejects a series with %s", async (_what, change, error) => {
  const response = await teacher.post("/planner/series/preview", { ...series, ...change });
  expect([response.status, response.body.error]).toEqual([400, error]);
});

it("shows lessons with their substitutions, and rejects a second substitution for a lesson", async () => {
  const [lesson] = (await week(leader)).body.lessons;
  const change = {
    lessonId: lesson.id,
    teacherId: staffIdOf("igor.magnesik"),
    room: "",
    reason: "Konkurs",
    cancelled: false,
  };
  const body = { classId: lesson.classId, data: change };
  const refused = await leader.post("/records/substitutions", body);
  expect(refused.body.error, "could not take the attendance").toMatch(/musi mieć dostęp do klasy/);
  const { people } = school.store;
  people.joinClass(lesson.classId, change.teacherId);
  const { id } = (await leader.post("/records/substitutions", body)).body;
  people.leaveClass(lesson.classId, change.teacherId);
  const corrected = { version: 1, reason: "Poprawka", data: { ...change, reason: "Zawody" } };
  const saved = await leader.send("PATCH", `/records/substitutions/${id}`, corrected);
  expect(saved.status, "the substitute has lost access since").toBe(200);
  expect((await leader.post("/records/substitutions", body)).body.code).toBe("CONFLICT");

  const expected = {
    changed: true,
    cancelled: false,
    data: { teacherId: change.teacherId, room: "16" },
  };
  expect((await week(parent)).body.lessons[0]).toMatchObject(expected);
  // A substitute without access to the class sees this lesson, but no other of the class.
  const substitute = await school.as("igor.magnesik");
  const seen = (await week(substitute)).body.lessons.filter(
    ({ classId }: { classId: string }) => classId === classIdOf("5a"),
  );
  expect(seen).toHaveLength(1);
  expect(seen).toMatchObject([expected]);
});

it("rejects a substitute or a room that already has a lesson at that time", async () => {
  const day = mondayWithoutDaysOff(addDays(monday, 35));
  const once = { from: day, to: day, weekdays: [1], exclude: [] };
  const colleague = { teacherId: staffIdOf("joanna.wierszyk"), room: "21" };
  await save(leader, once);
  await save(leader, { ...once, ...colleague, classId: classIdOf("7b") });
  const [lesson] = (await week(leader, day, series.classId)).body.lessons;
  const { teacherId, room } = series;
  const change = { lessonId: lesson.id, teacherId, room, reason: "Konkurs", cancelled: false };
  const add = async (data: Partial<typeof change>) => {
    const sent = { classId: series.classId, data: { ...change, ...data } };
    return (await leader.post("/records/substitutions", sent)).body;
  };

  expect((await add({ teacherId: colleague.teacherId })).error).toBe(
    "Ten nauczyciel ma wtedy lekcję: Matematyka, 08:00–08:45. Wybierz inną osobę.",
  );
  expect((await add({ room: colleague.room })).error).toBe(
    "Ta sala jest wtedy zajęta: Matematyka, 08:00–08:45. Wybierz inną.",
  );
  const { id, version } = await add({ ...colleague, cancelled: true });
  const restored = { version, reason: "Jednak się odbędzie", data: { ...change, ...colleague } };
  const response = await leader.send("PATCH", `/records/substitutions/${id}`, restored);
  expect(response.body.code).toBe("LESSON_CLASH");
});

it("shows only the classes that the user may see", async () => {
  // The week of the latest lessons, since the current week may be in the holidays.
  const now = weekStart(schoolDaysBefore(warsawToday(), 1)[0] ?? "");
  const classesOf = async (who: Visitor, classId?: string) => {
    const { lessons, events, assignments } = (await week(who, now, classId)).body;
    const ids = [...lessons, ...events, ...assignments].map((item) => item.classId);
    return [...new Set(ids)].sort();
  };
  const ownClasses = school.store.people
    .classesOf(demoSchoolId)
    .filter(({ name }) => name !== "4a");
  expect(await classesOf(parent)).toEqual(ownClasses.map(({ id }) => id).sort());
  expect(await classesOf(parent, classIdOf("4a"))).toEqual([]);
  expect((await parent.post("/planner/series/preview", series)).status).toBe(403);
  expect((await parent.get("/planner?from=2026-02-30&to=x")).status).toBe(400);
});

it("shows the online tests of the user's classes, and marks them as done for the family", async () => {
  const id = demoExamId("mat-ulamki");
  const pupil = await school.as("student");
  const shown = async (who: Visitor, classId?: string) => {
    const { exams } = (await week(who, warsawToday(), classId)).body;
    return exams.find((exam: { id: string }) => exam.id === id);
  };
  expect(await shown(parent)).toMatchObject({ title: expect.any(String), done: false });
  expect(await shown(parent, classIdOf("7b"))).toBeUndefined();
  expect(await shown(await school.as("karolina.poziomka"))).toBeUndefined();

  const { version } = (await pupil.post(`/exams/${id}/start`, {})).body.attempt;
  await pupil.post(`/exams/${id}/attempt`, { version, answers: {}, submit: true });
  expect((await shown(parent)).done).toBe(true);
  expect((await shown(teacher)).done).toBe(false);

  await teacher.post(`/exams/${id}/manage`, {
    version: 1,
    action: "CANCEL",
    reason: "Choroba klasy",
    requestId: randomUUID(),
  });
  expect(await shown(parent)).toBeUndefined();
});

function mondayWithoutDaysOff(from: string): string {
  const days = [0, 2, 7, 9, 14].map((offset) => addDays(from, offset));
  return days.every(isSchoolDay) ? from : mondayWithoutDaysOff(addDays(from, 7));
}
