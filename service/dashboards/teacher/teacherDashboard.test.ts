import { afterAll, expect, it, vi } from "vitest";
import type { Pupil } from "../../../src/core/school/bootstrap";
import type { TeacherDashboardData } from "../../../src/dashboards/teacher/teacherDashboard";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";
import { classIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

vi.useFakeTimers({ toFake: ["Date"] });
// A Thursday, 11:00 in Warsaw.
vi.setSystemTime("2026-12-10T10:00:00Z");
const school = openSchool();
afterAll(() => {
  school.close();
  vi.useRealTimers();
});

const open = async (who: Visitor, query = ""): Promise<TeacherDashboardData> =>
  (await who.get(`/dashboard/teacher${query}`)).body;

it("lists the teacher's lessons of the day, with all substitutions", async () => {
  const lessonsOf = async (account: string) =>
    (await open(await school.as(account))).plan.lessons.map(
      ({ start, subject, className, changed, cancelled }) =>
        `${start} ${subject} ${className}${changed ? " taken over" : ""}${cancelled ? " off" : ""}`,
    );
  expect(await lessonsOf("teacher")).toEqual([
    "09:50 Matematyka 5a",
    "10:55 Muzyka 5a taken over",
    "12:45 Matematyka 7b",
  ]);
  expect(await lessonsOf("zofia.nutka")).not.toContain("10:55 Muzyka 5a");
  expect(await lessonsOf("greta.jablonka")).toContain("10:55 Język niemiecki 7b off");
  const { kpis } = await open(await school.as("teacher"));
  expect(kpis.lessonsToday).toEqual({ done: 1, planned: 3 });
});

it("marks the lessons with saved attendance", async () => {
  const teacher = await school.as("teacher");
  const registered = async () =>
    (await open(teacher)).plan.lessons.map(({ registered }) => registered);
  expect(await registered()).toEqual([false, false, false]);
  const { id: lessonId = "", classId } = (await open(teacher)).plan.lessons[1] ?? {};
  const { students } = (await teacher.get("/bootstrap")).body;
  const items = students
    .filter(({ classIds }: Pupil) => classIds.includes(classId ?? ""))
    .map(({ id }: Pupil) => ({ studentId: id, status: "Obecny", minutes: 0, version: null }));
  const saved = await teacher.post("/attendance/bulk", { lessonId, items, reason: "Lekcja" });
  expect(saved.status).toBe(200);
  expect(await registered()).toEqual([false, true, false]);
});

it("limits the figures to the chosen class, but not the day's lessons or the weekly progress", async () => {
  const teacher = await school.as("teacher");
  const all = await open(teacher);
  const one = await open(teacher, `?classId=${classIdOf("5a")}`);
  expect(one.classes).toEqual(all.classes.filter(({ name }) => name === "5a"));
  expect(one.kpis.activeToday.students).toBe(one.classes[0]?.students);
  expect(one.progress).toEqual(all.progress);
  expect(one.plan).toEqual(all.plan);
  expect(one.kpis.attention.reviews).toBeLessThan(all.kpis.attention.reviews);
  // The teacher deals only with the absences of 5a, as its form tutor.
  expect(one.kpis.attention.absences).toBe(all.kpis.attention.absences);
});

it("rejects other users and classes that the teacher doesn't teach", async () => {
  for (const [who, classId] of [
    [await school.as("teacher"), "unknown"],
    [await school.as("greta.jablonka"), classIdOf("4a")],
    [await school.as("parent"), ""],
    [await school.as("director"), ""],
  ] as const) {
    expect((await who.get(`/dashboard/teacher?classId=${classId}`)).status).toBe(403);
  }
});

it("uses the form tutor's own class as the main class", async () => {
  const { mainClass } = (await open(await school.as("daniel.mgielka"))).teacher;
  expect(mainClass).toMatchObject({ name: "7b", homeroom: true });
});

it("shows the same figures as the head's dashboard and the notifications", async () => {
  const teacher = await school.as("teacher");
  const { classes, notifications } = await open(teacher);
  const { topClasses } = (await (await school.as("director")).get("/dashboard/director")).body;
  expect(Object.fromEntries(classes.map(({ name, activeWeek }) => [name, activeWeek]))).toEqual(
    Object.fromEntries(
      topClasses.map((one: { name: string; activeStudents: number }) => [
        one.name,
        one.activeStudents,
      ]),
    ),
  );
  const summary = await teacher.get("/notifications/summary");
  expect(notifications.unread).toBe(summary.body.unread);
});

it("counts a pupil as active who has only started an exercise", async () => {
  const teacher = await school.as("teacher");
  const active = async () => (await open(teacher)).kpis.activeToday.active;
  const before = await active();
  await (await school.as("student")).post("/practice", { skill: "clock" });
  expect(await active()).toBe(before + 1);
});

it("counts only the latest of a pupil's submissions for an assignment, until it is reviewed", async () => {
  const teacher = await school.as("teacher");
  const reviews = async () => (await open(teacher)).kpis.attention.reviews;
  const listed = async (kind: string): Promise<SchoolRecord[]> =>
    (await teacher.get(`/records/${kind}`)).body.items;
  const { id: userId } = (await teacher.get("/bootstrap")).body.user;
  const assignmentIds = (await listed("assignments"))
    .filter(({ ownerId, data }) => ownerId === userId && String(data.due) < "2026-12-10")
    .map(({ id }) => id);
  const first = (await listed("submissions")).find(
    ({ status, data }) => status === "ACTIVE" && assignmentIds.includes(String(data.assignmentId)),
  );
  if (!first) throw new Error("no submission to review");
  const before = await reviews();

  const { classId, studentId, data } = first;
  const pupil = await school.asPupil({ id: studentId });
  const again = { assignmentId: data.assignmentId, answer: "Teraz z obliczeniami." };
  const { body } = await pupil.post("/records/submissions", { classId, studentId, data: again });
  expect(await reviews()).toBe(before);
  const review = { status: "REVIEWED", version: 1, comment: "Dobrze.", score: 5 };
  await teacher.post(`/records/submissions/${body.id}/transition`, review);
  expect(await reviews()).toBe(before - 1);
});

it("counts a parent's message until the teacher replies", async () => {
  const teacher = await school.as("teacher");
  const parent = await school.as("parent");
  const idOf = async (who: Visitor) => (await who.get("/bootstrap")).body.user.id;
  const attention = async () => (await open(teacher)).kpis.attention;
  const before = await attention();

  const asked = { subject: "Jutro", body: "Czy jutro jest sprawdzian?" };
  const sent = await parent.post("/messages", { ...asked, recipientId: await idOf(teacher) });
  const { messages, total } = await attention();
  expect([messages, total]).toEqual([before.messages + 1, before.total + 1]);

  const [question] = (await teacher.get(`/messages/threads/${sent.body.threadId}`)).body.items;
  const answer = { subject: "Jutro", body: "Nie.", recipientId: await idOf(parent) };
  await teacher.post("/messages", { ...answer, replyTo: question.id });
  expect(await attention()).toEqual(before);
});
