import { afterAll, beforeAll, expect, it } from "vitest";
import type { NotificationItem } from "../../../../src/core/school/bootstrap";
import { addDays, warsawToday } from "../../../../src/core/time/dates";
import { demoFamilies } from "../../../demo/families";
import { classIdOf, staffIdOf } from "../../../demo/ids";
import { openSchool, type Visitor } from "../../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const classId = classIdOf("5a");
const studentId = demoFamilies[0]?.children[0]?.id ?? "";
const day = addDays(warsawToday(), 3);
const date = `${day.slice(8)}.${day.slice(5, 7)}`;

/**
 * A pupil and a parent of one family, another parent of the same class, a parent of another class,
 * and the pupil's form tutor.
 */
const recipients = ["student", "parent", "marcin.borowka", "karolina.poziomka", "teacher"] as const;
type Recipient = (typeof recipients)[number];
const people = new Map<string, Visitor>();
const seenIds = new Set<string>();

const as = (account: string) => people.get(account) ?? school.visitor();

/** The titles of the notifications that each recipient got since the last call. */
async function newNotifications(language = "pl"): Promise<Partial<Record<Recipient, string[]>>> {
  const received: Partial<Record<Recipient, string[]>> = {};
  for (const recipient of recipients) {
    const response = await as(recipient).get("/notifications", { "Accept-Language": language });
    const items: NotificationItem[] = response.body.items;
    const fresh = items.filter(({ id }) => !seenIds.has(id));
    if (fresh.length) received[recipient] = fresh.map(({ title }) => title);
    for (const { id } of fresh) seenIds.add(id);
  }
  return received;
}

beforeAll(async () => {
  for (const account of [...recipients, "director", "joanna.wierszyk"]) {
    people.set(account, await school.as(account));
  }
  await newNotifications();
});

const lesson = {
  title: "Ułamki",
  subject: "Matematyka",
  day,
  start: "08:00",
  end: "08:45",
  teacherId: staffIdOf("teacher"),
};
const grade = {
  subject: "Matematyka",
  value: "5",
  category: "Kartkówka",
  weight: 1,
  description: "Ułamki",
  day,
};
const assignment = {
  title: "Pizza",
  subject: "Matematyka",
  instructions: "?",
  due: day,
  points: 5,
};

it.each<[string, string, string, object, Partial<Record<Recipient, string[]>>]>([
  [
    "the family about a grade",
    "teacher",
    "grades",
    { studentId, data: grade },
    { student: ["Nowa ocena 5"], parent: ["Antoni: nowa ocena 5"] },
  ],
  [
    "the family about a remark",
    "teacher",
    "notes",
    { studentId, data: { title: "Pomoc", type: "Pochwała", description: "Brawo!", day } },
    { student: ["Nowa pochwała"], parent: ["Antoni: nowa pochwała"] },
  ],
  [
    "the families of the class about an assignment",
    "teacher",
    "assignments",
    { data: assignment },
    {
      student: [`Nowe zadanie na ${date}`],
      parent: [`Antoni: nowe zadanie na ${date}`],
      "marcin.borowka": [`Maria: nowe zadanie na ${date}`],
    },
  ],
  ["nobody about a planned lesson", "teacher", "lessons", { data: lesson }, {}],
  [
    "a teacher about a new duty",
    "director",
    "duties",
    {
      data: {
        title: "Przerwa",
        day,
        start: "09:40",
        end: "09:50",
        teacherId: staffIdOf("teacher"),
        location: "Boisko",
      },
    },
    { teacher: ["Nowy dyżur"] },
  ],
  [
    "the form tutor about a request to excuse an absence",
    "parent",
    "excuses",
    { studentId, data: { from: day, to: day, reason: "Wizyta u lekarza" } },
    { teacher: ["Nowy wniosek o usprawiedliwienie"] },
  ],
])("notifies %s", async (_what, author, kind, body, expected) => {
  expect((await as(author).post(`/records/${kind}`, { classId, ...body })).status).toBe(200);
  expect(await newNotifications()).toEqual(expected);
});

it("notifies the class about a moved lesson or a substitute teacher, but not about changed notes", async () => {
  const teacher = as("joanna.wierszyk");
  const { id } = (await teacher.post("/records/lessons", { classId, data: lesson })).body;
  const path = `/records/lessons/${id}`;
  const change = (version: number, data: object) =>
    teacher.send("PATCH", path, { version, reason: "Zmiana", data: { ...lesson, ...data } });
  await change(1, { notes: "Zaczynamy od pizzy." });
  expect(await newNotifications()).toEqual({});

  await change(2, { start: "08:55", end: "09:40" });
  const notified = (title: string, lowercase: string) => ({
    student: [title],
    parent: [`Antoni: ${lowercase}`],
    "marcin.borowka": [`Maria: ${lowercase}`],
    teacher: [title],
  });
  expect(await newNotifications()).toEqual(notified("Zmiana planu lekcji", "zmiana planu lekcji"));

  const data = { lessonId: id, teacherId: staffIdOf("jan.grodek"), reason: "Konkurs" };
  await as("director").post("/records/substitutions", { classId, data });
  expect(await newNotifications("en")).toEqual(notified("Cover lesson", "cover lesson"));
});

it("translates notifications into the reader's language", async () => {
  const data = { ...grade, subject: "Język angielski", description: "Kartkówka" };
  await as("teacher").post("/records/grades", { classId, studentId, data });
  const { body } = await as("student").get("/notifications", { "Accept-Language": "en" });
  expect(body.items[0]).toMatchObject({ title: "New grade 5", body: "English · Short test" });
  await newNotifications();
});

it("notifies once about an absence that lasts several lessons, and again when it is corrected", async () => {
  const teacher = as("teacher");
  const lessonAt = async (start: string, end: string) =>
    (await teacher.post("/records/lessons", { classId, data: { ...lesson, start, end } })).body.id;
  const first = await lessonAt("10:00", "10:45");
  const second = await lessonAt("11:00", "11:45");
  const save = (lessonId: string, status: string, version: number | null) =>
    teacher.post("/attendance/bulk", {
      lessonId,
      items: [{ studentId, status, minutes: 5, version }],
      reason: "Obecność",
    });

  await save(first, "Nieobecny", null);
  expect(await newNotifications()).toEqual({
    student: ["Nieobecność na lekcji"],
    parent: ["Antoni: nieobecność na lekcji"],
  });
  await save(second, "Nieobecny", null);
  expect(await newNotifications()).toEqual({});
  await save(first, "Spóźniony", 1);
  expect((await newNotifications()).parent).toEqual(["Antoni: zmieniona frekwencja"]);
});

it("tells the family that a corrected absence is excused if an accepted request covers it", async () => {
  const teacher = as("teacher");
  const add = async (kind: string, data: object) =>
    (await teacher.post(`/records/${kind}`, { classId, studentId, data })).body.id;
  const excuseId = await add("excuses", { from: day, to: day, reason: "Gorączka" });
  const accepted = { status: "ACCEPTED", version: 1, comment: "" };
  await as("director").post(`/records/excuses/${excuseId}/transition`, accepted);
  const lessonId = await add("lessons", { ...lesson, start: "12:00", end: "12:45" });
  const present = { lessonId, day, status: "Obecny", minutes: 0, note: "" };
  const path = `/records/attendance/${await add("attendance", present)}`;
  const reason = "Pomyłka";
  const correct = (status: string, version: number) =>
    teacher.send("PATCH", path, { version, reason, data: { ...present, status } });
  const newestText = async () => (await as("parent").get("/notifications")).body.items[0].body;

  const items = [{ studentId, status: "Nieobecny", minutes: 0, version: 1 }];
  await teacher.post("/attendance/bulk", { lessonId, items, reason });
  expect(await newestText()).toMatch(/ · Usprawiedliwiony$/);
  await correct("Obecny", 3);
  expect(await newestText()).toMatch(/ · Obecny$/);
  await correct("Nieobecny", 4);
  expect(await newestText()).toMatch(/ · Usprawiedliwiony$/);
});

it("reminds a teacher of submitted work once, and never if they have switched reminders off", async () => {
  const handIn = async () => {
    const { id } = (await as("teacher").post("/records/assignments", { classId, data: assignment }))
      .body;
    await newNotifications();
    const data = { assignmentId: id, answer: "5/8" };
    await as("student").post("/records/submissions", { classId, studentId, data });
    const { teacher } = await newNotifications();
    await as("student").post("/records/submissions", { classId, studentId, data });
    return [teacher, (await newNotifications()).teacher];
  };
  expect(await handIn()).toEqual([["Prace do sprawdzenia"], undefined]);

  const path = "/notifications/preferences";
  const { preferences } = (await as("teacher").get(path)).body;
  await as("teacher").send("PUT", path, { ...preferences, remindersEnabled: false });
  expect(await handIn()).toEqual([undefined, undefined]);
});
