import { afterAll, expect, it } from "vitest";
import { addDays, warsawToday } from "../../../src/core/time/dates";
import type { RecordRevision, SchoolRecord } from "../../../src/journal/records/schoolRecord";
import { demoFamilies } from "../../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../../demo/ids";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const stored = (id: string) => school.store.records.find(demoSchoolId, id);

const child = demoFamilies[0]?.children[0];
const classId = classIdOf("5a");

const hours = { start: "15:00", end: "15:45", teacherId: staffIdOf("teacher") };

it.each<[string, (day: string) => object]>([
  ["events", (day) => ({ type: "Wydarzenie", day, start: "15:00" })],
  ["lessons", (day) => ({ subject: "Muzyka", day, ...hours })],
  ["duties", (day) => ({ location: "Sala 8", day, ...hours })],
  ["assignments", (due) => ({ subject: "Muzyka", instructions: "Zaśpiewaj.", points: 5, due })],
])("lists today's and later %s first, and past ones last", async (kind, dataOn) => {
  const leader = await school.as("director");
  const days = [-2, 3, 0, -9, 1].map((from) => addDays(warsawToday(), from));
  for (const day of days) {
    const data = { title: "Próba chóru", ...dataOn(day) };
    expect((await leader.post(`/records/${kind}`, { classId, data })).status).toBe(200);
  }
  const { items } = (await leader.get(`/records/${kind}`)).body;
  const order = items
    .filter(({ data }: SchoolRecord) => data.title === "Próba chóru")
    .map(({ data }: SchoolRecord) => days.indexOf(String(data.day ?? data.due)));
  expect(order).toEqual([2, 4, 1, 0, 3]);
});

it("lets a pupil change reviewed work only after the teacher has reopened it", async () => {
  const pupil = await school.as("student");
  const teacher = await school.as("teacher");
  const assignment = (await pupil.get("/records/assignments")).body.items.find(
    ({ data }: SchoolRecord) => data.subject === "Matematyka",
  );
  const data = { assignmentId: assignment.id, answer: "3 szklanki mąki", score: 100 };
  const handedIn = await pupil.post("/records/submissions", {
    classId,
    studentId: child?.id,
    data,
  });
  expect(handedIn.body).toMatchObject({ status: "ACTIVE", version: 1 });
  expect(handedIn.body.data).not.toHaveProperty("score");

  const path = `/records/submissions/${handedIn.body.id}`;
  const review = { status: "REVIEWED", version: 1, comment: "Dopisz obliczenia.", score: 7.5 };
  expect(await teacher.post(`${path}/transition`, { ...review, score: 13 })).toMatchObject({
    status: 400,
    body: { issues: [{ path: "score" }] },
  });
  expect((await pupil.post(`${path}/transition`, review)).status).toBe(403);
  expect((await teacher.post(`${path}/transition`, review)).status).toBe(200);
  expect((await teacher.post(`${path}/transition`, review)).status).toBe(409);

  const corrected = {
    version: 2,
    reason: "Dopisane obliczenia",
    data: { ...data, answer: "2 · 1 1/2" },
  };
  expect((await pupil.send("PATCH", path, corrected)).body.code).toBe("DECIDED");
  const reopen = { status: "ACTIVE", version: 2, comment: "Ponowne sprawdzenie pracy" };
  expect((await teacher.post(`${path}/transition`, reopen)).status).toBe(200);
  expect((await pupil.send("PATCH", path, corrected)).body.code).toBe("CONFLICT");
  expect((await pupil.send("PATCH", path, { ...corrected, version: 3 })).status).toBe(200);
  expect(stored(handedIn.body.id)).toMatchObject({
    version: 4,
    data: { answer: "2 · 1 1/2", feedback: "Dopisz obliczenia.", score: 7.5 },
  });

  const history = (await teacher.get(`${path}/history`)).body.items;
  expect(history.map(({ version, snapshot }: RecordRevision) => [version, snapshot])).toMatchObject(
    [
      [4, { status: "ACTIVE", reason: "Dopisane obliczenia" }],
      [3, { status: "ACTIVE", reason: "Ponowne sprawdzenie pracy" }],
      [2, { status: "REVIEWED", reason: "Dopisz obliczenia." }],
      [1, { status: "ACTIVE", data: { answer: "3 szklanki mąki" } }],
    ],
  );
  expect(history[0].actor).toBe(child?.name);
});

it("excuses exactly the absences that an accepted request covers", async () => {
  const parent = await school.as("parent");
  const absences = async () => {
    const { items } = (await parent.get("/records/attendance")).body;
    return items.filter(
      (item: SchoolRecord) => item.studentId === child?.id && item.data.status === "Nieobecny",
    );
  };
  const [first] = await absences();
  const day = first.data.day;
  const dayBefore = new Date(Date.parse(day) - 86_400_000).toISOString().slice(0, 10);
  const teacher = await school.as("teacher");
  const lesson = { title: "Próba chóru", subject: "Muzyka", day: dayBefore, ...hours };
  const { id: lessonId } = (await teacher.post("/records/lessons", { classId, data: lesson })).body;
  const other = await teacher.post("/records/attendance", {
    classId,
    studentId: child?.id,
    data: { lessonId, day: dayBefore, status: "Nieobecny" },
  });
  const data = { from: day, to: day, reason: "Gorączka" };
  const request = await parent.post("/records/excuses", { classId, studentId: child?.id, data });
  expect(request.body.status).toBe("PENDING");

  const decision = { status: "ACCEPTED", version: 1, comment: "Zdrowia!" };
  const path = `/records/excuses/${request.body.id}/transition`;
  // The form tutor of another class may not decide.
  expect((await (await school.as("joanna.wierszyk")).post(path, decision)).status).toBe(403);
  expect((await teacher.post(path, decision)).status).toBe(200);
  expect(stored(request.body.id)?.data).toMatchObject({ decisionComment: "Zdrowia!" });
  expect((await absences()).map(({ id }: SchoolRecord) => id)).toEqual([other.body.id]);

  const { people } = school.store;
  people.setClasses(child?.id ?? "", [classIdOf("4a")]);
  const late = { classId, studentId: child?.id, data: { ...data, from: dayBefore, to: dayBefore } };
  expect((await parent.post("/records/excuses", late)).status, "in a former class").toBe(200);
  const improved = { subject: "Muzyka", value: "5", category: "Bieżąca", description: "Poprawa" };
  const grade = { classId, studentId: child?.id, data: { ...improved, weight: 1, day } };
  expect((await teacher.post("/records/grades", grade)).status, "also grades").toBe(200);
  people.setClasses(child?.id ?? "", [classId]);
});

it("rejects a status that the current one doesn't allow, and archives only with a reason", async () => {
  const teacher = await school.as("teacher");
  const material = (await teacher.get("/records/materials")).body.items.find(
    ({ status }: SchoolRecord) => status === "REVIEW",
  );
  const path = `/records/materials/${material.id}`;
  const move = (status: string, version: number) =>
    teacher.post(`${path}/transition`, { status, version, comment: "" });
  expect((await move("PUBLISHED", 1)).status).toBe(409);
  expect((await move("APPROVED", 1)).status).toBe(200);
  expect((await move("PUBLISHED", 2)).status).toBe(200);
  expect(stored(material.id)?.status).toBe("PUBLISHED");

  const archive = { version: 3, reason: "Nowa wersja w przygotowaniu" };
  expect((await teacher.send("DELETE", path, { version: 3, reason: "" })).status).toBe(400);
  expect((await teacher.send("DELETE", path, archive)).status).toBe(200);
  const { items } = (await teacher.get("/records/materials")).body;
  expect(items.map(({ id }: SchoolRecord) => id)).not.toContain(material.id);
  expect((await teacher.get(`${path}/history`)).body.items).toHaveLength(4);
});

it("returns the paths of invalid fields as the forms expect them", async () => {
  const teacher = await school.as("teacher");
  const response = await teacher.post("/records/attendance", {
    classId,
    studentId: child?.id,
    data: { lessonId: child?.id, day: "2026-02-30", status: "Chory", extra: 1 },
  });
  expect(response.status).toBe(400);
  expect(response.body.issues.map(({ path }: { path: string }) => path)).toEqual([
    "data.day",
    "data.status",
    "data.extra",
  ]);
  const unknownLesson = { lessonId: child?.id, day: "2026-02-28", status: "Obecny" };
  const wrong = { classId, studentId: child?.id, data: unknownLesson };
  expect((await teacher.post("/records/attendance", wrong)).body.issues[0].path).toBe(
    "data.lessonId",
  );

  const lesson = { title: "Ułamki", subject: "Matematyka", day: "2026-02-27" };
  const hours = { start: "08:00", end: "08:45", teacherId: child?.id };
  const lessonResponse = await teacher.post("/records/lessons", {
    classId,
    data: { ...lesson, ...hours },
  });
  expect(lessonResponse.body.issues[0].path).toBe("data.teacherId");

  // The problem concerns no single field, so the response itself must explain it.
  const meeting = { title: "Zebranie", type: "Zebranie", day: "2026-02-27", start: "17:30" };
  const data = { ...meeting, consentRequired: true };
  expect((await teacher.post("/records/events", { classId, data })).body.error).toBe(
    "Zgody na udział są dostępne dla wycieczek.",
  );
});
