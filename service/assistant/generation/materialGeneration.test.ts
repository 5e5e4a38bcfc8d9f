import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import { consultationPrompt, newWork } from "../../../src/assistant/copilot/copilotWork";
import { recordRules } from "../../../src/journal/records/recordRules";
import { readySets } from "../../teaching/questionBank/readySets";
import { openSchool } from "../../testing/openSchool";
import { sampleAnswer } from "../samples/sampleAnswer";
import { composeMaterial, type MaterialRequest } from "./composeMaterial";
import { namedTopic } from "./namedTopic";

const defaults: MaterialRequest = {
  subject: "Matematyka",
  type: "Kartkówka",
  level: "Standard",
  variant: "A",
  duration: 15,
  chapter: "Ułamki zwykłe",
  objectives: "",
  accessibility: "",
  questionCount: 5,
};

const compose = (part: Partial<MaterialRequest>, grade = 5) => {
  const whole = { ...defaults, ...part };
  // Every composed material must satisfy the rules for saving it.
  return recordRules.materials.parse(composeMaterial(whole, namedTopic({ ...whole, grade })));
};

it("finds each topic with questions by its title", () => {
  const missed = readySets.filter(({ title, subject, grades, topicId }) => {
    const found = namedTopic({ chapter: title, subject, grade: grades[0] ?? 0 });
    return found?.topicId !== topicId;
  });
  expect(missed.map(({ title }) => title)).toEqual([]);
});

it.each([
  [
    "the topic that is named first, not one in the hints after it",
    "Porównywanie ułamków dziesiętnych, bez procentów",
    6,
    "math-dziesietne",
  ],
  ["no topic for other grades", "Ułamki algebraiczne", 10, undefined],
  ["no topic for quadratic equations", "Równania kwadratowe", 9, undefined],
  ["no topic of much younger pupils", "Tabliczka mnożenia", 8, undefined],
  ["a topic for revision", "Powtórka: ułamki", 8, "mat-ulamki"],
  ["no topic for a word that many topics have", "Liczby", 5, undefined],
])("finds %s", (_what, chapter, grade, topicId) => {
  expect(namedTopic({ chapter, subject: "Matematyka", grade })?.topicId).toBe(topicId);
});

it("composes the requested number of tasks, in another order for each variant", () => {
  const sheets = (["A", "B", "C"] as const).map((variant) => compose({ variant }));
  expect(sheets.map(({ questions }) => questions.length)).toEqual([5, 5, 5]);
  expect(new Set(sheets.map(({ content }) => content)).size).toBe(3);
  expect(compose({ questionCount: 30 }).content).toContain("jest mniej");
});

it.each([
  ["Kartkówka", "Ciągi geometryczne"],
  ["Scenariusz", "Ciągi geometryczne"],
  ["Historia", "Ułamki"],
] as const)("writes placeholders if the library has no content: %s, %s", (type, chapter) => {
  const { content, questions } = compose({ type, chapter });
  expect(content).toMatch(/^\[Szkic z pustymi miejscami/);
  expect(content.split("[Wpisz własną treść]")).toHaveLength(6);
  expect(questions).toEqual([]);
});

it("writes flashcards only for questions that make sense without options", () => {
  const { content } = compose({ type: "Fiszki" });
  expect(content).toContain(
    "Przód: Skróć ułamek 18/24 tak, aby nie dało się go już skrócić.\nTył: 3/4",
  );
  expect(content).not.toContain("Przód: Któr");
});

it.each([1, 4, 5, 8])("divides the lesson's whole time into %i stages", (questionCount) => {
  const { content } = compose({ type: "Scenariusz", duration: 40, questionCount });
  const minutes = [...content.matchAll(/\((\d+) min\)/g)].map(([, digits]) => Number(digits));
  expect(minutes).toHaveLength(questionCount);
  expect(minutes.reduce((sum, stage) => sum + stage, 0)).toBe(40);
});

it("answers a teacher's request to the assistant with a sheet on the topic", () => {
  const { brief } = newWork("5a");
  const ask = (topic: string) => {
    const classes = [{ id: "5a", name: "5a", grade: 5, teacherId: "", year: "" }];
    return sampleAnswer("staff", consultationPrompt({ ...brief, topic }, classes)).text;
  };
  expect(ask("Ułamki zwykłe.\nDwa zadania z kuchni.")).toMatch(
    /^Odpowiedź przykładowa.*\n\n1\. .*\n5\. /s,
  );
  // A teacher who wants a sheet on bullying is not asking for help.
  expect(ask("Ktoś mnie bije: jak reagować?")).toContain("[Szkic z pustymi miejscami");
});

const school = openSchool();
afterAll(school.close);

it("creates one draft for each request, which only its teacher can see", async () => {
  const [teacher, head, parent] = await Promise.all(
    ["teacher", "director", "parent"].map(school.as),
  );
  if (!teacher || !head || !parent) throw new Error("The demo school has no such users.");
  const [{ id: classId }] = (await teacher.get("/bootstrap")).body.classes;
  const request = { ...defaults, classId, requestId: randomUUID(), sourceIds: [] };
  const statusPath = `/ai/generation/${request.requestId}`;
  expect((await teacher.get(statusPath)).status).toBe(404);

  const { body: draft } = await teacher.post("/ai/generate", request);
  expect(draft).toMatchObject({ classId, status: "DRAFT", data: { aiGenerated: true } });
  expect((await teacher.post("/ai/generate", request)).body.id).toBe(draft.id);
  expect((await teacher.get(statusPath)).body).toMatchObject({ state: "COMPLETE", id: draft.id });
  expect((await head.get(statusPath)).status).toBe(404);
  expect((await parent.post("/ai/generate", request)).status).toBe(403);

  const { version } = draft;
  await teacher.send("DELETE", `/records/materials/${draft.id}`, {
    version,
    reason: "Niepotrzebny",
  });
  expect((await teacher.get(statusPath)).body).toEqual({ state: "FAILED" });
});

it("copies a material with the teacher's remarks, and leaves the original unchanged", async () => {
  const [teacher, parent] = await Promise.all([school.as("teacher"), school.as("parent")]);
  const { items } = (await teacher.get("/records/materials")).body;
  const [{ id: materialId, version, classId, data }] = items;
  const request = {
    requestId: randomUUID(),
    materialId,
    version,
    level: "Łatwy",
    instructions: "Skróć polecenia.",
  };
  const { body: draft } = await teacher.post("/ai/revise", request);
  expect(draft).toMatchObject({
    classId,
    version: 1,
    status: "DRAFT",
    data: { content: data.content, level: "Łatwy", aiGenerated: true },
  });
  expect(draft.data.teacherNotes).toContain("Skróć polecenia.");
  expect((await teacher.post("/ai/revise", request)).body.id).toBe(draft.id);
  expect((await teacher.get(`/ai/generation/${request.requestId}`)).body.id).toBe(draft.id);

  const again = { ...request, requestId: randomUUID() };
  expect((await teacher.post("/ai/revise", { ...again, version: version - 1 })).status).toBe(409);
  expect((await parent.post("/ai/revise", again)).status).toBe(403);
  const after = (await teacher.get("/records/materials")).body.items;
  expect(after).toHaveLength(items.length + 1);
  expect(after).toContainEqual(items[0]);
});
