import { afterAll, beforeAll, expect, it } from "vitest";
import type { MaterialQuestion } from "../../src/journal/records/recordRules";
import type { QuizQuestion } from "../../src/teaching/quiz/quizPaper";
import { pupilsOf } from "../demo/families";
import { demoSchoolId } from "../demo/ids";
import { demoId } from "../demo/seeded";
import { isKind } from "../store/records";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const materialId = demoId("materials:Dodawanie ułamków: szybki quiz");
const address = `/quiz/${materialId}`;
const material = school.store.records.find(demoSchoolId, materialId);
const questions = material && isKind(material, "materials") ? material.data.questions : [];

/** The questions as the pupil's screen shows them, without the answer key. */
let shown: QuizQuestion[] = [];

const submissionWith = (choose: (question: MaterialQuestion, index: number) => number) => ({
  answers: Object.fromEntries(
    questions.map((question, at) => [shown[at]?.id, choose(question, at)]),
  ),
});

function publish(questions: MaterialQuestion[]): void {
  const record = school.store.records.find(demoSchoolId, materialId);
  if (!record || !isKind(record, "materials")) throw new Error("no material");
  const data = { ...record.data, questions };
  school.store.records.save({ ...record, data, version: record.version + 1 }, "Test", "");
}

const classmates = pupilsOf("5a");

let pupil: Visitor;
let teacher: Visitor;

beforeAll(async () => {
  pupil = await school.asPupil(classmates[0]);
  teacher = await school.as("teacher");
  shown = (await pupil.get(address)).body.questions;
});

it("shows the questions without their solutions", async () => {
  const { body, text } = await pupil.get(address);
  expect(body.title).toBe("Dodawanie ułamków: szybki quiz");
  expect(Object.keys(body.questions[0])).toEqual(["id", "prompt", "options", "points"]);
  expect(text).not.toContain("explanation");
  expect((await teacher.get(address)).body.questions).toEqual(body.questions);
});

it("scores only a pupil's first attempt, and returns the same result for later ones", async () => {
  const wrongLast = submissionWith(({ correct, options }, index) =>
    index === 4 ? (correct + 1) % options.length : correct,
  );
  const first = await pupil.post(address, wrongLast);
  expect(first.body).toEqual({ score: 8, total: 10 });
  const repeat = await pupil.post(
    address,
    submissionWith(({ correct }) => correct),
  );
  expect(repeat.body).toEqual({ score: 8, total: 10 });
  expect((await pupil.get(address)).body.attempt).toEqual({ score: 8, total: 10 });
  expect((await teacher.get(address)).body.attempt).toBeUndefined();
});

it.each([
  ["an answer that is not offered", () => submissionWith(() => 9), 409],
  ["a missing answer", () => ({ answers: {} }), 409],
  ["texts in place of numbers", () => ({ answers: { [shown[0]?.id ?? ""]: "1" } }), 400],
])("rejects %s", async (_case, body, status) => {
  const other = await school.asPupil(classmates[1]);
  expect((await other.post(address, body())).status).toBe(status);
});

it.each<[string, (question: MaterialQuestion) => Partial<MaterialQuestion>, number]>([
  ["reversed the options", ({ options }) => ({ options: options.toReversed() }), 409],
  ["changed the question", ({ prompt }) => ({ prompt: `${prompt} Skróć wynik.` }), 409],
  ["corrected the answer key", ({ correct }) => ({ correct: correct === 0 ? 1 : 0 }), 200],
])(
  "after the author %s, accepts answers only if the pupil has read the current texts",
  async (_case, edit, status) => {
    const submission = submissionWith(({ correct }) => correct);
    publish(questions.map((question, at) => (at ? question : { ...question, ...edit(question) })));

    const other = await school.asPupil(classmates[2]);
    const { body } = await other.get(address);
    expect((await other.post(address, submission)).status).toBe(status);
    expect(body.questions[0].id === shown[0]?.id).toBe(status === 200);
    expect(body.questions[1].id, "an unchanged question keeps its id").toBe(shown[1]?.id);
    publish(questions);
  },
);

it("accepts answers only from pupils, and shows only published quizzes", async () => {
  expect(
    (
      await teacher.post(
        address,
        submissionWith(() => 0),
      )
    ).status,
  ).toBe(403);
  for (const title of ["Ułamki w kuchni", "Sprawdzian: działania na ułamkach"]) {
    expect((await teacher.get(`/quiz/${demoId(`materials:${title}`)}`)).status).toBe(404);
  }
});
