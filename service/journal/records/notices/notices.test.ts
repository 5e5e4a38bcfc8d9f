import { afterAll, beforeAll, expect, it } from "vitest";
import type { NotificationItem } from "../../../../src/core/school/bootstrap";
import { addDays, warsawToday } from "../../../../src/core/time/dates";
import { demoFamilies } from "../../../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../../../demo/ids";
import type { StoredRecord } from "../../../store/records";
import { openSchool, type Visitor } from "../../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const classId = classIdOf("5a");
const studentId = demoFamilies[0]?.children[0]?.id ?? "";
const classmateId = demoFamilies[1]?.children[1]?.id ?? "";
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

const lessonStarts = { first: "10:00", second: "11:00", third: "12:00" };

/** Adds three lessons on one day, and returns a function that takes their attendance. */
async function addLessons(lessonDay: string) {
  const teacher = as("teacher");
  const ids = new Map<string, string>();
  for (const [which, start] of Object.entries(lessonStarts)) {
    const data = { ...lesson, day: lessonDay, start, end: start.replace("00", "45") };
    ids.set(which, (await teacher.post("/records/lessons", { classId, data })).body.id);
  }
  await newNotifications();
  return (which: keyof typeof lessonStarts, status: string, version: number | null = null) =>
    teacher.post("/attendance/bulk", {
      lessonId: ids.get(which),
      items: [studentId, classmateId].map((id) => ({ studentId: id, status, minutes: 5, version })),
      reason: "Obecność",
    });
}

const toFamilies = (...texts: string[]) => ({
  parent: texts.map((text) => `Antoni: ${text}`),
  "marcin.borowka": texts.map((text) => `Maria: ${text}`),
});

it("notifies once about an absence that lasts several lessons, and again when it is corrected", async () => {
  const save = await addLessons(day);
  await save("first", "Nieobecny");
  expect(await newNotifications()).toEqual({
    student: ["Nieobecność na lekcji"],
    ...toFamilies("nieobecność na lekcji"),
  });
  await save("second", "Nieobecny");
  expect(await newNotifications()).toEqual({});

  await save("first", "Spóźniony", 1);
  expect(await newNotifications(), "now the second lesson is the first one missed").toMatchObject(
    toFamilies("nieobecność na lekcji", "zmieniona frekwencja"),
  );
  for (const [index, status] of ["Nieobecny", "Obecny"].entries()) {
    await save("first", status, index + 2);
    expect(await newNotifications(), "they know of the second lesson").toMatchObject(
      toFamilies("zmieniona frekwencja"),
    );
  }
});

/** The pupil's entries of a day, in the order of its lessons. */
const entriesOn = (lessonDay: string) =>
  school.store.records
    .list(demoSchoolId, "attendance", studentId)
    .filter(({ data }) => data.day === lessonDay)
    .reverse();

const withdraw = (entry?: StoredRecord) =>
  as("teacher").send("DELETE", `/records/attendance/${entry?.id}`, {
    version: entry?.version,
    reason: "Pomyłka",
  });

it.each([
  [1, "Obecny", ["Wycofany wpis frekwencji"]],
  [2, "Usprawiedliwiony", ["Wycofany wpis frekwencji"]],
  [3, "Spóźniony", ["Wycofany wpis frekwencji"]],
  [4, "Nieobecny", ["Nieobecność na lekcji", "Wycofany wpis frekwencji"]],
])(
  "notifies about a withdrawn absence (%i: the next lesson has “%s”)",
  async (days, next, expected) => {
    const lessonDay = addDays(day, days);
    const save = await addLessons(lessonDay);
    await save("first", "Nieobecny");
    await save("second", next);
    await newNotifications();
    await withdraw(entriesOn(lessonDay)[0]);
    expect((await newNotifications()).student).toEqual(expected);
  },
);

it("notifies about a withdrawn absence only if it no longer applies, and again if it is entered once more", async () => {
  const lessonDay = addDays(day, 5);
  const save = await addLessons(lessonDay);
  await save("first", "Nieobecny");
  await save("second", "Nieobecny");
  await save("third", "Nieobecny");
  await newNotifications();

  const second = entriesOn(lessonDay)[1] as StoredRecord;
  // Earlier versions allowed two entries for one lesson.
  const copy = { ...second, id: crypto.randomUUID() };
  school.store.records.save(copy, "Test", "");
  await withdraw(copy);
  expect(await newNotifications()).toEqual({});
  await withdraw(second);
  expect((await newNotifications()).student, "absent, present, absent again").toEqual([
    "Nieobecność na lekcji",
    "Wycofany wpis frekwencji",
  ]);
  await save("second", "Nieobecny");
  expect((await newNotifications()).student).toEqual(["Nieobecność na lekcji"]);
});

type Step = [lesson: keyof typeof lessonStarts, status: string];
const missed = (...lessons: Step[0][]) => lessons.map((lesson): Step => [lesson, "Nieobecny"]);

it.each<[number, string, Step[], number]>([
  [6, "entered last to first", missed("third", "second", "first"), 1],
  [7, "excused at first", [["first", "Usprawiedliwiony"], ...missed("second", "third")], 1],
  [8, "with a lesson between", [...missed("first", "third"), ["second", "Obecny"]], 2],
  [
    9,
    "after a withdrawn one",
    [...missed("first"), ["first", ""], ...missed("second", "third")],
    2,
  ],
])("notifies once of missed lessons in a row (%i: %s)", async (days, _how, steps, count) => {
  const lessonDay = addDays(day, days);
  const save = await addLessons(lessonDay);
  for (const [lesson, status] of steps) {
    if (status) await save(lesson, status);
    else await withdraw(entriesOn(lessonDay)[0]);
  }
  const { student = [] } = await newNotifications();
  expect(student.filter((title) => title === "Nieobecność na lekcji")).toHaveLength(count);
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

it("notifies the leaders about a request to excuse an absence if the form tutor has left the class", async () => {
  const tutorId = staffIdOf("teacher");
  const { people: accounts } = school.store;
  const classIds = accounts.classIdsByUser(demoSchoolId).get(tutorId) ?? [];
  accounts.setClasses(
    tutorId,
    classIds.filter((id) => id !== classId),
  );
  const data = { from: day, to: day, reason: "Wizyta u lekarza" };
  await as("parent").post("/records/excuses", { classId, studentId, data });
  expect(await newNotifications()).toEqual({});
  const { body } = await as("director").get("/notifications");
  expect(body.items[0].title).toBe("Nowy wniosek o usprawiedliwienie");
});
