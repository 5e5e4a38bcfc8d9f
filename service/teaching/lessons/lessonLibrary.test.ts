import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, it } from "vitest";
import { addDays, warsawToday, weekStart } from "../../../src/core/time/dates";
import type { LibraryTopic, SubjectPackageCell } from "../../../src/teaching/lessons/libraryTopic";
import { classIdOf, demoSchoolId } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const library = "/assessment/library";
/** A Monday without lessons in the demo school. */
const monday = addDays(weekStart(warsawToday()), 70);
const classId = classIdOf("5a");

let teacher: Visitor;
let parent: Visitor;
beforeAll(async () => {
  [teacher, parent] = [await school.as("teacher"), await school.as("parent")];
});

const search = async (query: Record<string, string>, language = "pl") => {
  const path = `${library}/topics?${new URLSearchParams(query)}`;
  const { body } = await teacher.get(path, { "Accept-Language": language });
  return { ...body, ids: body.items.map(({ topicId }: LibraryTopic) => topicId) };
};

it("lets only teaching staff see the library, since it links to answer keys", async () => {
  const paths = ["overview", "packages", "topics", "topics/mat-ulamki/lesson", "outline"];
  for (const path of paths) {
    expect((await parent.get(`${library}/${path}`)).status, path).toBe(403);
    expect((await teacher.get(`${library}/${path}`)).status, path).toBe(200);
  }
  expect((await teacher.get(`${library}/topics/constructor/lesson`)).status).toBe(404);
});

it.each([
  ["a word", { q: "ułamki" }, ["mat-ulamki", "math-dziesietne"]],
  [
    "another form of the word, without Polish letters",
    { q: "ulamkow" },
    ["mat-ulamki", "math-dziesietne"],
  ],
  ["the English text", { q: "fractions" }, ["mat-ulamki"]],
  [
    "a similar lesson title",
    { q: "Ułamki zwykłe: rozszerzanie i skracanie", grade: "5", subject: "Matematyka" },
    ["mat-ulamki", "math-dziesietne"],
  ],
  [
    "the subject, if there is nothing like the lesson's title",
    { q: "Proste prostopadłe i równoległe", grade: "5", subject: "Matematyka" },
    ["math-kolejnosc", "mat-ulamki", "math-dziesietne", "math-katy", "math-statystyka"],
  ],
  ["a title that nothing is like", { q: "Proste prostopadłe i równoległe", grade: "5" }, []],
  ["a class level", { q: "ułamki", grade: "7" }, []],
  ["whether they have a lesson", { q: "funkcja", withLesson: "1" }, []],
])("finds topics by %s", async (_by, query, ids) => {
  expect((await search(query)).ids).toEqual(ids);
});

it.each([
  ["the class level", { grade: "4" }],
  ["the searched words", { grade: "4", q: "ułamki" }],
])("offers other subjects if the chosen one has no topic for %s", async (_case, query) => {
  const all = await search(query);
  const chosen = await search({ ...query, subject: "Chemia" });
  expect([chosen.total, chosen.subjects]).toEqual([0, all.subjects]);
  expect(all.total).toBeGreaterThan(0);
});

it("offers every subject, even if one is chosen", async () => {
  const all = await search({ grade: "5" });
  const chosen = await search({ grade: "5", subject: "Matematyka" });
  expect(chosen.subjects).toEqual(all.subjects);
  expect(chosen.total).toBe(chosen.subjects[0].topics);
  expect(chosen.total).toBeLessThan(all.total);
});

it("returns other topics on the next page, and the last page for a number that is too high", async () => {
  const pages = await Promise.all([1, 2, 99].map((page) => search({ page: `${page}` })));
  expect(pages.map(({ page }) => page)).toEqual([1, 2, pages[0]?.pages]);
  expect(pages[1]?.ids).not.toContain(pages[0]?.ids[0]);
});

it("returns the correct totals", async () => {
  const { totals, grades } = (await teacher.get(`${library}/overview`)).body;
  const { total } = await search({});
  const { total: lessons } = await search({ withLesson: "1" });
  expect(totals).toMatchObject({ topics: total, lessons, homework: lessons * 3 });
  expect(total).toBeGreaterThan(lessons);

  const { cells } = (await teacher.get(`${library}/packages`)).body;
  const ofFifth = cells.filter(({ grade }: SubjectPackageCell) => grade === 5);
  const sum = ofFifth.reduce((sum: number, { topics }: SubjectPackageCell) => sum + topics, 0);
  expect(grades).toContainEqual({ grade: 5, topics: sum });
});

it("assigns homework once, and shows it to the family", async () => {
  const path = `${library}/topics/mat-ulamki/homework`;
  const homework = {
    classId,
    level: "Łatwy",
    title: "Praca domowa: ułamki",
    instructions: "Narysuj prostokąt z 12 kratek.",
    due: addDays(warsawToday(), 7),
    points: 5,
    requestId: randomUUID(),
  };
  const first = await teacher.post(path, homework);
  expect((await teacher.post(path, homework)).body).toEqual(first.body);
  const { items } = (await parent.get("/records/assignments")).body;
  const found = items.filter(
    ({ data }: { data: { title: string } }) => data.title === homework.title,
  );
  expect(found).toMatchObject([{ id: first.body.id, classId, data: { subject: "Matematyka" } }]);
  expect((await parent.post(path, homework)).status).toBe(403);
});

const schedule = (change: object = {}, topic = "mat-ulamki", who = teacher) =>
  who.post(`${library}/topics/${topic}/schedule`, {
    classId,
    day: monday,
    start: "08:00",
    end: "08:45",
    room: "16",
    mode: "REVIEW",
    ...change,
  });

it("shows a planned lesson in the outline, and counts its topic once the lesson is confirmed", async () => {
  // No lesson of the demo class uses this topic.
  const planned = await schedule({}, "math-statystyka");
  expect(planned.status).toBe(200);
  const outline = async () =>
    (
      await teacher.get(
        `${library}/outline?${new URLSearchParams({ classId, subject: "Matematyka" })}`,
      )
    ).body;
  const item = { id: planned.body.id, topicId: "math-statystyka", mode: "REVIEW" };
  expect((await outline()).items).toContainEqual(
    expect.objectContaining({ ...item, completed: false }),
  );

  const topicIds = ["math-kolejnosc", "math-statystyka"];
  const newOutline = {
    classId,
    subject: "Matematyka",
    title: "Nasz rok",
    objectives: "Cele",
    hours: 2,
  };
  const saved = await teacher.post(`${library}/outline`, { ...newOutline, topicIds });
  const observed = async () =>
    (await outline()).plans.find(({ id }: { id: string }) => id === saved.body.id).observedTopics;
  const [record] = (await teacher.get("/records/curriculum")).body.items;
  expect(record.data.libraryTopics.map(({ id }: { id: string }) => id)).toEqual(topicIds);

  const path = `/records/lessons/${planned.body.id}`;
  const { data, version } = (await teacher.get("/records/lessons")).body.items.find(
    ({ id }: { id: string }) => id === planned.body.id,
  );
  await teacher.send("PATCH", path, {
    data: { ...data, completed: true, libraryTopicId: "inny-temat" },
    version,
    reason: "Lekcja odbyła się",
  });
  expect(school.store.records.find(demoSchoolId, planned.body.id)?.data).toMatchObject({
    completed: true,
    libraryTopicId: "math-statystyka",
  });
  expect((await outline()).items).toContainEqual(
    expect.objectContaining({ ...item, completed: true }),
  );
  expect(await observed()).toBe(1);
});

it.each([
  ["the class", {}, "Klasa ma wtedy lekcję: Matematyka, 08:00–08:45."],
  ["the teacher", { classId: classIdOf("4a"), room: "" }, "Prowadzisz wtedy lekcję:"],
])(
  "rejects a time when %s has another lesson, and suggests a free day",
  async (_who, change, reason) => {
    const refused = await schedule(change);
    expect(refused.status).toBe(409);
    expect(refused.body.error).toContain(reason);
    const [, day, month] = refused.body.error.match(/wolna (\d\d)\.(\d\d)\.$/) ?? [];
    // The message has no year, and the free day may be in the next one.
    const dates = [0, 1].map((years) => `${Number(monday.slice(0, 4)) + years}-${month}-${day}`);
    const freeDay = dates.find((date) => date > monday);
    expect((await schedule({ ...change, day: freeDay })).status).toBe(200);
  },
);

it("rejects a room that is taken", async () => {
  const colleague = await school.as("joanna.wierszyk");
  const other = { classId: classIdOf("4a"), room: "16" };
  const refused = await schedule(other, "pol-zdania", colleague);
  expect(refused.body.error).toContain("Ta sala jest wtedy zajęta");
  expect((await schedule({ ...other, room: "14" }, "pol-zdania", colleague)).status).toBe(200);
});

it.each([
  ["an end before the start", { end: "07:45" }],
  ["a class of another level", { classId: classIdOf("7b") }],
  ["an unknown kind of lesson", { mode: "NAP" }],
  ["a date that does not exist", { day: "2026-02-30" }],
])("rejects a lesson with %s", async (_what, change) => {
  expect((await schedule({ start: "15:00", end: "15:45", ...change })).status).toBe(400);
});

it("rejects a lesson for a class that the user doesn't teach", async () => {
  const director = await school.as("director");
  expect((await schedule({ start: "15:00", end: "15:45" }, "mat-ulamki", director)).status).toBe(
    400,
  );
});
