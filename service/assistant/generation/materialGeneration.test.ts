import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import { consultationPrompt, newWork } from "../../../src/assistant/copilot/copilotWork";
import { recordRules } from "../../../src/journal/records/recordRules";
import { readySets } from "../../teaching/questionBank/readySets";
import { openSchool } from "../../testing/openSchool";
import { sampleAnswer } from "../samples/sampleAnswer";
import { composeMaterial, type MaterialWish } from "./composeMaterial";
import { namedTopic } from "./namedTopic";

const wish: MaterialWish = {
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

const compose = (part: Partial<MaterialWish>, grade = 5) => {
  const whole = { ...wish, ...part };
  // Every composed material must satisfy the rules for saving it.
  return recordRules.materials.parse(composeMaterial(whole, namedTopic({ ...whole, grade })));
};

it("knows every topic with ready questions by its own title", () => {
  const missed = readySets.filter(({ title, subject, grades, topicId }) => {
    const found = namedTopic({ chapter: title, subject, grade: grades[0] ?? 0 });
    return found?.topicId !== topicId;
  });
  expect(missed.map(({ title }) => title)).toEqual([]);
});

it.each([
  [
    "the topic, not its hints",
    "Porównywanie ułamków dziesiętnych, bez procentów",
    6,
    "math-dziesietne",
  ],
  ["a topic of other classes", "Ułamki algebraiczne", 10, undefined],
  ["equations of a higher school", "Równania kwadratowe", 9, undefined],
  ["a topic years ago", "Tabliczka mnożenia", 8, undefined],
  ["revision", "Powtórka: ułamki", 8, "mat-ulamki"],
  ["a word that is in many topics", "Liczby", 5, undefined],
])("takes %s", (_what, chapter, grade, topicId) => {
  expect(namedTopic({ chapter, subject: "Matematyka", grade })?.topicId).toBe(topicId);
});

it("puts together as many tasks as are wanted, in each variant another order", () => {
  const sheets = (["A", "B", "C"] as const).map((variant) => compose({ variant }));
  expect(sheets.map(({ questions }) => questions.length)).toEqual([5, 5, 5]);
  expect(new Set(sheets.map(({ content }) => content)).size).toBe(3);
  expect(compose({ questionCount: 30 }).content).toContain("jest mniej");
});

it.each([
  ["Kartkówka", "Ciągi geometryczne"],
  ["Scenariusz", "Ciągi geometryczne"],
  ["Historia", "Ułamki"],
] as const)("leaves places empty where nothing is ready: %s, %s", (type, chapter) => {
  const { content, questions } = compose({ type, chapter });
  expect(content).toMatch(/^\[Szkic z pustymi miejscami/);
  expect(content.split("[Wpisz własną treść]")).toHaveLength(6);
  expect(questions).toEqual([]);
});

it("writes flashcards with their answers, of questions that need no choice", () => {
  const { content } = compose({ type: "Fiszki" });
  expect(content).toContain(
    "Przód: Skróć ułamek 18/24 tak, aby nie dało się go już skrócić.\nTył: 3/4",
  );
  expect(content).not.toContain("Przód: Któr");
});

it.each([1, 4, 5, 8])("fills the whole time of a lesson in %i stages", (questionCount) => {
  const { content } = compose({ type: "Scenariusz", duration: 40, questionCount });
  const minutes = [...content.matchAll(/\((\d+) min\)/g)].map(([, own]) => Number(own));
  expect(minutes).toHaveLength(questionCount);
  expect(minutes.reduce((sum, own) => sum + own, 0)).toBe(40);
});

it("answers a teacher who consults the assistant with a sheet on the topic", () => {
  const { brief } = newWork("5a");
  const ask = (topic: string) => {
    const classes = [{ id: "5a", name: "5a", grade: 5, teacherId: "", year: "" }];
    return sampleAnswer("staff", consultationPrompt({ ...brief, topic }, classes)).text;
  };
  expect(ask("Ułamki zwykłe.\nDwa zadania z kuchni.")).toMatch(
    /^Odpowiedź przykładowa.*\n\n1\. .*\n5\. /s,
  );
  expect(ask("Ktoś mnie bije: jak reagować?")).toContain("[Szkic z pustymi miejscami");
});

const school = openSchool();
afterAll(school.close);

it("prepares one private draft for each request, and tells its teacher alone", async () => {
  const [teacher, head, parent] = await Promise.all(
    ["teacher", "director", "parent"].map(school.as),
  );
  if (!teacher || !head || !parent) throw new Error("nobody there");
  const [{ id: classId }] = (await teacher.get("/bootstrap")).body.classes;
  const request = { ...wish, classId, requestId: randomUUID(), sourceIds: [] };
  const status = `/ai/generation/${request.requestId}`;
  expect((await teacher.get(status)).status).toBe(404);

  const { body: draft } = await teacher.post("/ai/generate", request);
  expect(draft).toMatchObject({ classId, status: "DRAFT", data: { aiGenerated: true } });
  expect((await teacher.post("/ai/generate", request)).body.id).toBe(draft.id);
  expect((await teacher.get(status)).body).toMatchObject({ state: "COMPLETE", id: draft.id });
  expect((await head.get(status)).status).toBe(404);
  expect((await parent.post("/ai/generate", request)).status).toBe(403);

  const { version } = draft;
  await teacher.send("DELETE", `/records/materials/${draft.id}`, {
    version,
    reason: "Niepotrzebny",
  });
  expect((await teacher.get(status)).body).toEqual({ state: "FAILED" });
});

it("makes a new draft of a material, with the remarks beside the text as it was", async () => {
  const [teacher, parent] = await Promise.all([school.as("teacher"), school.as("parent")]);
  const { items } = (await teacher.get("/records/materials")).body;
  const [{ id: materialId, version, classId, data }] = items;
  const request = {
    ...{ requestId: randomUUID(), materialId, version, level: "Łatwy" },
    instructions: "Skróć polecenia.",
  };
  const { body: draft } = await teacher.post("/ai/revise", request);
  expect(draft).toMatchObject({
    ...{ classId, version: 1, status: "DRAFT" },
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
