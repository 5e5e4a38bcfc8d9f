/*
 * Sends requests to one opened school as four visitors and checks who may use the library of ready
 * sets and the question bank, and what these store. The visitors are signed in once, before the
 * first test, and all tests share the school with the records that earlier tests added. The tests
 * therefore look for their own records by id or by topic and don't count everything. Ready sets
 * are searched, opened and copied to a class; bank questions are added, imported from a material
 * and combined into drafts.
 */
import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { ReadySet, ReadySetSearchResult } from "../../../src/teaching/questionBank/readySet";
import { classIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

let teacher: Visitor;
let leader: Visitor;
let colleague: Visitor;
let parent: Visitor;
beforeAll(async () => {
  // Promise.all keeps the order of the names, so each visitor lands in the variable at the same
  // position.
  [teacher, leader, colleague, parent] = (await Promise.all(
    ["teacher", "director", "joanna.wierszyk", "parent"].map((name) => school.as(name)),
  )) as [Visitor, Visitor, Visitor, Visitor];
});

const classId = classIdOf("5a");
/**
 * Looks the material up in the teacher's list, so the result is undefined if the teacher can't see
 * it.
 */
const material = async (id: string) => {
  const { items } = (await teacher.get("/records/materials")).body;
  return items.find((record: { id: string }) => record.id === id);
};

it.each([
  ["GET", "/assessment/library"],
  ["GET", "/assessment/library/mat-ulamki-1"],
  ["GET", "/assessment/bank"],
  ["POST", "/assessment/library/mat-ulamki-1/use"],
  ["POST", "/assessment/exam"],
])("%s %s is forbidden for families", async (method, path) => {
  // The POST requests send an empty object, which would not be valid input. The expected 403 shows
  // that the role is checked before the body is.
  expect((await parent.send(method, path, method === "GET" ? undefined : {})).status).toBe(403);
});

describe("the ready sets", () => {
  const search = async (query: string): Promise<ReadySetSearchResult> =>
    (await teacher.get(`/assessment/library?${query}`)).body;

  it.each<[string, string, (set: ReadySet) => boolean]>([
    [
      "words in another grammatical case",
      "q=zadania%20o%20ułamkach",
      ({ subject }) => subject === "Matematyka",
    ],
    [
      "another form of a topic's name",
      "q=u%C5%82amk%C3%B3w",
      ({ subject }) => subject === "Matematyka",
    ],
    ["a skill", "q=przeciwprostokątna", ({ title }) => title.includes("Pitagorasa")],
    ["a subject", "subject=Historia", ({ subject }) => subject === "Historia"],
    ["a class level", "grade=8", ({ grades }) => grades.includes(8)],
    ["a level and a type", "level=Standard&type=Sprawdzian", ({ type }) => type === "Sprawdzian"],
    ["the eighth-grade exam", "exam8=1", ({ exam8 }) => exam8],
  ])("are filtered by %s", async (_what, query, fits) => {
    const { items, total, subjects } = await search(query);
    // Comparing the misfits with an empty list makes a failure show which sets passed the filter
    // wrongly.
    expect(items.filter((set) => !fits(set))).toEqual([]);
    // Without this line, a search that finds nothing would pass the check above.
    expect(items.length).toBeGreaterThan(0);
    expect(total).toBeGreaterThanOrEqual(items.length);
    // A filter doesn't remove the other subjects from the choice.
    expect(subjects).toContain("Matematyka");
  });

  it.each([
    ["an origin that no set has", "origin=ADAPTED"],
    ["punctuation only", "q=%3F%3F"],
  ])("are not found by %s", async (_what, query) => {
    expect(await search(query)).toMatchObject({ items: [], total: 0 });
  });

  it("appear exactly once on all pages together", async () => {
    const { pages, total, stats } = await search("page=1");
    // Pages are numbered from 1, while the index of Array.from starts at 0.
    const all = await Promise.all(
      Array.from({ length: pages }, (_, at) => search(`page=${at + 1}`)),
    );
    const ids = all.flatMap(({ items }) => items.map(({ id }) => id));
    // If the number of distinct ids equals the number of ids, no set is repeated; if it also
    // equals the total, none is left out.
    expect([new Set(ids).size, ids.length, stats.sets]).toEqual([total, total, total]);
    // A page number past the end gives the last page, not an empty one.
    expect((await search("page=99")).items).toEqual(all.at(-1)?.items);
  });

  it("have an English title, but Polish tasks", async () => {
    const path = "/assessment/library/mat-ulamki-2?variant=B";
    const { body } = await teacher.get(path, { "Accept-Language": "en" });
    expect(body.title).toBe("Calculating with fractions");
    // The language header changes the title, but the sheet must be equal to the one requested
    // without it.
    expect(body.data).toEqual((await teacher.get(path)).body.data);
  });

  it("are copied to a class once, as a draft", async () => {
    const path = "/assessment/library/mat-ulamki-4";
    const { digest, data } = (await teacher.get(`${path}?variant=B`)).body;
    // Both requests below carry the same `requestId`, so the second one counts as a repetition and
    // must give the id of the first copy.
    const body = { classId, variant: "B", digest, requestId: randomUUID() };
    const first = await teacher.post(`${path}/use`, body);
    const again = await teacher.post(`${path}/use`, body);
    expect(again.body).toEqual(first.body);

    const copy = await material(first.body.id);
    expect([copy.status, copy.classId, copy.data.variant]).toEqual(["DRAFT", classId, "B"]);
    // The copy must hold every text that the teacher saw when opening variant B, and may have
    // further fields, such as the questions.
    expect(copy.data).toMatchObject(data);
    const [question] = copy.data.questions;
    expect(data.content).toContain(question.prompt);
    // `correct` is an index from 0, and the key shows it as a letter: if the first question has 2,
    // its line starts with "1. C. ".
    expect(data.answerKey).toContain(`1. ${"ABCD"[question.correct]}. `);
    expect(JSON.stringify((await parent.get("/records/materials")).body)).not.toContain(copy.id);
  });

  it.each([
    ["an outdated digest", 409, { digest: "0" }],
    ["an unknown class", 400, { classId: randomUUID() }],
  ])("are not copied with %s", async (_what, status, change) => {
    const path = "/assessment/library/mat-ulamki-1";
    const { digest } = (await teacher.get(path)).body;
    // The change comes last, so it replaces one valid field and the rest of the request stays
    // correct.
    const body = { classId, variant: "A", digest, requestId: randomUUID(), ...change };
    expect((await teacher.post(`${path}/use`, body)).status).toBe(status);
  });
});

/**
 * `correct` is an index in `options`, so 1 means "3/4". The tests below change single fields of
 * this valid question.
 */
const question = {
  prompt: "Ile to jest 1/2 + 1/4?",
  subject: "Matematyka",
  topic: "Ułamki",
  level: "Łatwy",
  type: "Wybór",
  options: ["2/6", "3/4", "1/6"],
  correct: 1,
  solution: "2/4 + 1/4 = 3/4.",
  points: 2,
  tags: "",
};
/**
 * An open question has no options, and so null instead of an index.
 */
const openQuestion = { ...question, type: "Otwarte", options: [], correct: null, prompt: "Opisz." };

const add = async (who: Visitor, data: object) =>
  (await who.post("/records/questionbank", { classId, data })).body;
const bank = async (who: Visitor) => (await who.get("/assessment/bank")).body;

describe("the teachers’ own questions", () => {
  it("are visible only to their author and the school’s leaders", async () => {
    const { id, version } = await add(teacher, { ...question, prompt: "Tylko moje" });
    const sees = async (who: Visitor) =>
      (await bank(who)).items.some((entry: { id: string }) => entry.id === id);
    expect([await sees(teacher), await sees(leader), await sees(colleague)]).toEqual([
      true,
      true,
      false,
    ]);
    expect([(await bank(teacher)).scope, (await bank(leader)).scope]).toEqual(["OWN", "SCHOOL"]);
    const change = { version, data: question, reason: "Poprawka" };
    const path = `/records/questionbank/${id}`;
    // The colleague gets 404 and not 403, so the answer doesn't reveal that the question exists.
    expect((await colleague.send("PATCH", path, change)).status).toBe(404);
    // The leader sends the same version as the colleague did. This works because the refused
    // change left the version as it was.
    expect((await leader.send("PATCH", path, change)).status).toBe(200);
  });

  it("are rejected if the correct answer is not one of the options", async () => {
    // Three options have the indexes 0 to 2, so 3 is the first one outside the range.
    const { error, issues } = await add(teacher, { ...question, correct: 3 });
    expect(error).toBe("Wybierz poprawną odpowiedź z co najmniej dwóch opcji.");
    expect(issues[0].path).toBe("data.correct");
  });

  it("are copied from a material only once for each topic", async () => {
    const { items } = (await teacher.get("/records/materials")).body;
    const source = items.find(
      ({ status, data }: { status: string; data: { questions: unknown[] } }) =>
        status === "PUBLISHED" && data.questions.length > 0,
    );
    // The topic marks the imported copies. The names used below must not occur in other tests, or
    // the counts would be too high.
    const copies = async (topic: string) =>
      (await bank(teacher)).items.filter(
        ({ data }: { data: { topic: string } }) => data.topic === topic,
      ).length;
    const take = (topic: string, version = source.version, materialId = source.id) =>
      teacher.post("/assessment/bank/import", {
        materialId,
        version,
        topic,
        requestId: randomUUID(),
      });

    // The response was lost, and the second press sends another `requestId`.
    const responses = [await take("Powtórka"), await take("Powtórka")];
    expect(responses.map(({ status }) => status)).toEqual([200, 200]);
    expect(await copies("Powtórka")).toBe(source.data.questions.length);
    await take("Inny dział");
    expect(await copies("Inny dział")).toBe(source.data.questions.length);
    expect((await take("Powtórka", source.version + 1)).status).toBe(409);

    const draft = items.find(({ status }: { status: string }) => status === "DRAFT");
    // The version is the right one, so the 409 comes from the status of the material. The step is
    // skipped if the list has no draft.
    if (draft) expect((await take("Szkic", draft.version, draft.id)).status).toBe(409);
  });

  it("become two drafts, A and B, whose open questions are only in the printed text", async () => {
    const entries = [
      await add(teacher, question),
      await add(teacher, openQuestion),
      await add(teacher, { ...question, prompt: "Ile to jest 1/2 − 1/4?", options: ["1/4", "0"] }),
    ];
    const exam = {
      classId,
      title: "Ułamki: co już umiemy",
      subject: "Matematyka",
      type: "Kartkówka",
      duration: 20,
      variants: "AB",
      questions: entries.map(({ id, version }) => ({ id, version })),
    };
    // Each call has a new `requestId`, so it is a new request and not a repetition of the one
    // before.
    const compose = (change: object = {}) =>
      teacher.post("/assessment/exam", { ...exam, ...change, requestId: randomUUID() });

    const { ids } = (await compose()).body;
    const [a, b] = [await material(ids[0]), await material(ids[1])];
    expect([a.data.variant, b.data.variant, a.status]).toEqual(["A", "B", "DRAFT"]);
    for (const { data } of [a, b]) {
      // Three questions go in, but the open one has no options to choose from, so two remain for
      // answering on screen. The printed text keeps all three.
      expect(data.questions).toHaveLength(2);
      expect(data.content).toContain(openQuestion.prompt);
      expect(data.answerKey).toContain("3/4");
    }
    expect(b.data.content).not.toBe(a.data.content);
    expect((await compose({ variants: "A" })).body.ids).toHaveLength(1);

    expect((await compose({ subject: "Historia" })).body.error).toBe(
      "Wybierz pytania z jednego przedmiotu.",
    );
    // A version that differs from the stored one stands for a question that was changed after the
    // teacher had chosen it.
    const stale = exam.questions.map((entry) => ({ ...entry, version: entry.version + 1 }));
    expect((await compose({ questions: stale })).status).toBe(409);
  });
});
