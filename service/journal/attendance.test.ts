import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { Bootstrap } from "../../src/core/school/bootstrap";
import type { AttendanceEntry, Lesson } from "../../src/journal/records/recordRules";
import type { SchoolRecord } from "../../src/journal/records/schoolRecord";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let lesson: SchoolRecord<Lesson>;
/** The lesson's class list: all are present, and nothing is stored yet. */
let items: { studentId: string; status: string; minutes: number; version: number | null }[];

beforeAll(async () => {
  teacher = await school.as("teacher");
  const { user, students }: Bootstrap = (await teacher.get("/bootstrap")).body;
  const classId = user.classIds[0] ?? "";
  lesson = (
    await teacher.post("/records/lessons", {
      classId,
      data: {
        title: "Lekcja próbna",
        subject: "Matematyka",
        day: "2026-11-02",
        start: "08:00",
        end: "08:45",
        teacherId: user.id,
      },
    })
  ).body;
  items = students
    .filter(({ classIds }) => classIds.includes(classId))
    .map(({ id }) => ({ studentId: id, status: "Obecny", minutes: 0, version: null }));
});

async function stored(): Promise<SchoolRecord<AttendanceEntry>[]> {
  const list: { items: SchoolRecord<AttendanceEntry>[] } = (
    await teacher.get("/records/attendance")
  ).body;
  return list.items.filter(({ data }) => data.lessonId === lesson.id);
}

const save = (rows: object[], change: object = {}, person = teacher) =>
  person.post("/attendance/bulk", {
    lessonId: lesson.id,
    items: rows,
    reason: "Sprawdzenie obecności",
    ...change,
  });

describe("the attendance of a class", () => {
  it("is not saved at all if a row or the reason is invalid", async () => {
    const [first, ...others] = items;
    const stranger = { ...first, studentId: crypto.randomUUID() };
    const refusals = [
      save([...others, stranger]),
      save([...others, first as object, first as object]),
      save([...others, { ...first, status: "Chory" }]),
      save([...others, { ...first, minutes: 181 }]),
      save(items, { reason: "ok" }),
      save([]),
    ];
    for (const refusal of refusals) expect((await refusal).status).toBe(400);
    expect((await save([...others, { ...first, version: 1 }])).status).toBe(409);
    expect(await stored()).toEqual([]);
  });

  it("is saved once, and an outdated list changes nothing", async () => {
    const rows = items.map((item, index) =>
      index === 0 ? { ...item, status: "Spóźniony", minutes: 7 } : { ...item, minutes: 7 },
    );
    expect((await save(rows)).status).toBe(200);
    const entries = await stored();
    expect(entries).toHaveLength(items.length);
    const minutes = entries.map(({ data }) => data.minutes).filter(Boolean);
    expect(minutes, "only late pupils have minutes").toEqual([7]);
    expect((await save(rows)).status, "sent again after a lost response").toBe(200);

    const outdated = await save(items.map((item) => ({ ...item, status: "Nieobecny" })));
    expect(outdated.status).toBe(409);
    expect(outdated.body.error).toContain("Wczytaj aktualną listę");
    expect(await stored()).toEqual(entries);
  });

  it("gets a new version only for changed rows, and stores the reason", async () => {
    const before = await stored();
    const rows = before.map(({ studentId, version, data: { status, minutes } }) => ({
      studentId,
      version,
      status: studentId === items[1]?.studentId ? "Zwolniony" : status,
      minutes,
    }));
    expect((await save(rows, { reason: "Wyjście na konkurs" })).status).toBe(200);
    const changed = (await stored()).filter(({ version }) => version > 1);
    expect(changed.map(({ studentId, data }) => [studentId, data.status])).toEqual([
      [items[1]?.studentId, "Zwolniony"],
    ]);
    const history = await teacher.get(`/records/attendance/${changed[0]?.id}/history`);
    const reasons = history.body.items.map(
      (entry: { snapshot: { reason?: string } }) => entry.snapshot.reason,
    );
    expect(reasons).toEqual(["Wyjście na konkurs", "Sprawdzenie obecności"]);
  });

  it("can be saved only by teaching staff, and only for an existing lesson", async () => {
    for (const role of ["parent", "pedagogue"]) {
      expect((await save(items, {}, await school.as(role))).status).toBe(403);
    }
    expect((await save(items, { lessonId: crypto.randomUUID() })).status).toBe(404);
  });
});

it("excuses an absence from the start if an excuse for its day is already accepted", async () => {
  const [ill, healthy] = items.map(({ studentId }) => studentId);
  const { classId } = lesson;
  const day = "2026-11-03";
  const data = { from: day, to: day, reason: "Gorączka" };
  const excuse = await teacher.post("/records/excuses", { classId, studentId: ill, data });
  const decision = { status: "ACCEPTED", version: 1, comment: "" };
  const head = await school.as("director");
  await head.post(`/records/excuses/${excuse.body.id}/transition`, decision);
  const later = await teacher.post("/records/lessons", { classId, data: { ...lesson.data, day } });

  const mark = (status: string, version: number | null, pupils = [ill, healthy]) =>
    save(
      pupils.map((studentId) => ({ studentId, status, minutes: 0, version })),
      { lessonId: later.body.id },
    );
  const entries = async () => {
    const list: { items: SchoolRecord<AttendanceEntry>[] } = (
      await teacher.get("/records/attendance")
    ).body;
    const ofLesson = list.items.filter(({ data }) => data.lessonId === later.body.id);
    return [ill, healthy].map((id) => ofLesson.find((one) => one.studentId === id));
  };
  const statuses = async () => (await entries()).map((entry) => entry?.data.status);
  await mark("Nieobecny", null);
  expect(await statuses()).toEqual(["Usprawiedliwiony", "Nieobecny"]);
  expect((await mark("Nieobecny", null)).status, "sent again after a lost response").toBe(200);
  expect((await mark("Obecny", null)).status, "an outdated list").toBe(409);
  expect(await statuses()).toEqual(["Usprawiedliwiony", "Nieobecny"]);

  await mark("Nieobecny", 2, [ill]);
  expect(await statuses(), "a teacher's correction stands").toEqual(["Nieobecny", "Nieobecny"]);
  const [entry] = await entries();
  const note = { version: 3, reason: "Notatka", data: { ...entry?.data, note: "Wagary" } };
  expect((await teacher.send("PATCH", `/records/attendance/${entry?.id}`, note)).status).toBe(200);
  expect(await statuses(), "also after a note").toEqual(["Nieobecny", "Nieobecny"]);
});

it("lets a pupil have only one entry for a lesson, until it is withdrawn", async () => {
  const { classId } = lesson;
  const studentId = items[2]?.studentId;
  const data = { ...lesson.data, day: "2026-11-04" };
  const newLesson = async () => (await teacher.post("/records/lessons", { classId, data })).body.id;
  const [first, second] = [await newLesson(), await newLesson()];
  const missed = { lessonId: first, day: data.day, status: "Nieobecny" };
  const add = (lessonId: string, requestId?: string) =>
    teacher.post("/records/attendance", {
      requestId,
      classId,
      studentId,
      data: { ...missed, lessonId },
    });

  const requestId = crypto.randomUUID();
  const entry = await add(first, requestId);
  expect((await add(first, requestId)).body, "sent again after a lost response").toEqual(
    entry.body,
  );
  expect((await add(first)).body.code).toBe("ALREADY_TAKEN");
  await save([{ studentId, status: "Obecny", minutes: 0, version: null }], { lessonId: second });
  expect((await add(second)).body.code, "taken for the whole class").toBe("ALREADY_TAKEN");

  const path = `/records/attendance/${entry.body.id}`;
  const change = { version: 1, reason: "Pomyłka" };
  const moved = await teacher.send("PATCH", path, {
    ...change,
    data: { ...missed, lessonId: second },
  });
  expect(moved.body.code).toBe("ALREADY_TAKEN");
  const late = { ...missed, status: "Spóźniony", minutes: 5 };
  expect((await teacher.send("PATCH", path, { ...change, data: late })).status).toBe(200);
  expect((await teacher.send("DELETE", path, { ...change, version: 2 })).status).toBe(200);
  expect((await add(first)).status).toBe(200);
});
