/*
 * Runs the practice API against a demo school, mostly as one pupil of class 7b. The tests share
 * that school and its exercises pile up, so they compare with progress read beforehand or work out
 * how many exercises are still needed. Right answers never come from the API: they are generated
 * again from the stored exercise, just as the server does it.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import { demoFamilies, pupilsOf } from "../../demo/families";
import { demoSchoolId } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { stepsOf, storedExercisesIn } from "./exercises";

const school = openSchool();
afterAll(school.close);

const [classmate, pupil] = pupilsOf("7b").slice(-2);
let signedInPupil: Visitor;
beforeAll(async () => {
  signedInPupil = await school.asPupil(pupil);
});

/**
 * The id and the stored size are enough to generate the same steps again. An unknown id gives an
 * empty list, and then `solve` would send no answers.
 */
const rightAnswersOf = (id: string) => {
  const exercise = storedExercisesIn(school).find(demoSchoolId, id);
  return exercise ? stepsOf(exercise).map(({ answer }) => answer) : [];
};
const sendAnswer = (id: string, step: number, answer?: number) =>
  signedInPupil.post(`/practice/${id}/answer`, { step, answer });
const progressOf = async (skill: string) =>
  (await signedInPupil.get("/practice")).body.progress.find(
    ({ id }: { id: string }) => id === skill,
  );

async function solve(skill: string): Promise<string> {
  const { id } = (await signedInPupil.post("/practice", { skill })).body;
  // The answers must go one after another. The server refuses a step that is ahead of the stored
  // one, so sending them in parallel could fail with 409.
  for (const [step, right] of rightAnswersOf(id).entries()) await sendAnswer(id, step, right);
  return id;
}

it("shows three steps one by one, without their answers", async () => {
  const before = await progressOf("addition");
  const first = await signedInPupil.post("/practice", { skill: "addition" });
  expect(first.body).toMatchObject({ title: "Dodawanie", step: 0, total: 3 });
  // Comparing the whole list of keys makes the test fail if `answer` or `hint` ever slips into the
  // response.
  expect(Object.keys(first.body).sort()).toEqual([
    "id",
    "options",
    "question",
    "step",
    "title",
    "total",
  ]);
  const { id } = first.body;
  const [start, middle, end] = rightAnswersOf(id);
  const second = await sendAnswer(id, 0, start);
  expect(second.body).toMatchObject({ correct: true, next: { id, step: 1 } });
  // Only the first step offers options. For the others the pupil types a number.
  expect(second.body.next.options).toBeUndefined();
  await sendAnswer(id, 1, middle);
  const last = await sendAnswer(id, 2, end);
  expect(last.body.next).toMatchObject({ step: 3, completed: true });
  // `before` is undefined if the pupil hasn't finished any addition yet, because progress leaves
  // out such skills.
  expect((await progressOf("addition")).completed).toBe((before?.completed ?? 0) + 1);
});

it("counts repeated answers and requests for a hint once", async () => {
  const { id } = (await signedInPupil.post("/practice", { skill: "clock" })).body;
  // Starting the same skill again continues the unfinished exercise instead of adding a second
  // one.
  expect((await signedInPupil.post("/practice", { skill: "clock" })).body.id).toBe(id);
  const [start, middle, end] = rightAnswersOf(id);

  // There are three options, so 7 is wrong in whatever order they are shown.
  const wrong = await sendAnswer(id, 0, 7);
  expect(wrong.body).toEqual({ correct: false, hint: expect.stringContaining("godzina") });
  expect((await sendAnswer(id, 0, 7)).body).toEqual(wrong.body);
  for (const _ of [1, 2]) {
    expect((await signedInPupil.post(`/practice/${id}/hint`, { step: 0 })).body.hint).toBe(
      wrong.body.hint,
    );
  }
  // The first of these moves the exercise to step 1. The second repeats an earlier step, so it
  // gets the same response and changes nothing.
  const next = await sendAnswer(id, 0, start);
  expect((await sendAnswer(id, 0, start)).body).toEqual(next.body);
  // A wrong answer to an earlier step is still marked wrong, but it doesn't add a mistake.
  expect((await sendAnswer(id, 0, 7)).body.correct).toBe(false);
  // The exercise is at step 1, so even the right answer to step 2 is refused.
  expect((await sendAnswer(id, 2, end)).status).toBe(409);

  await sendAnswer(id, 1, middle);
  await sendAnswer(id, 2, end);
  expect((await sendAnswer(id, 2, end)).body.next.completed).toBe(true);
  // Three wrong answers and two requests for a hint were sent, but only the first of each counts.
  // The newest exercise is last in `recent`.
  expect((await progressOf("clock")).recent.at(-1)).toEqual({ hints: 1, mistakes: 1 });
});

it("raises the level after three exercises without mistakes or hints", async () => {
  const done = (await progressOf("division"))?.independent ?? 0;
  // Solves up to the next multiple of three. With 4 done, 3 - 1 = 2 more make 6, which is level 3.
  // With 0 done, three more lead to level 2.
  for (let left = 3 - (done % 3); left > 0; left--) await solve("division");
  const { nextLevel, independent } = await progressOf("division");
  expect(nextLevel).toBe(Math.min(3, 1 + independent / 3));
  expect(nextLevel).toBeGreaterThan(1);
});

it("shows progress only to the pupil, their parents, their teachers and school leaders", async () => {
  const statusFor = async (who: Visitor, id = "") =>
    (await who.get(`/practice?studentId=${id}`)).status;
  const [parent, teacher, director] = await Promise.all(
    ["parent", "teacher", "director"].map(school.as),
  );
  const child = demoFamilies[0]?.children[0];
  if (!parent || !teacher || !director || !child || !pupil || !classmate)
    throw new Error("The demo school has no such users.");
  expect(await statusFor(signedInPupil, pupil.id)).toBe(200);
  expect(await statusFor(signedInPupil, classmate.id)).toBe(403);
  expect(await statusFor(parent, child.id)).toBe(200);
  expect(await statusFor(parent, pupil.id)).toBe(403);
  // Without an id, a parent gets the list of skills and empty progress, not a refusal.
  expect(await statusFor(parent)).toBe(200);
  expect(await statusFor(teacher, pupil.id)).toBe(200);
  expect(await statusFor(director, pupil.id)).toBe(200);

  const id = await solve("fractions");
  const other = await school.asPupil(classmate);
  // Another pupil's exercise gives 404, the same as one that doesn't exist, so the response
  // doesn't reveal it.
  expect((await other.post(`/practice/${id}/hint`, { step: 0 })).status).toBe(404);
  expect((await parent.post("/practice", { skill: "addition" })).status).toBe(403);
  // Every plain object inherits "constructor", so a careless lookup by key would take it for a
  // skill.
  expect((await signedInPupil.post("/practice", { skill: "constructor" })).status).toBe(400);
  expect((await parent.get("/practice/overview")).status).toBe(403);
});

it("sums up a class's exercises of the last 30 days", async () => {
  const teacher = await school.as("teacher");
  const classOf = async (language?: string) => {
    const headers = language ? { "Accept-Language": language } : undefined;
    const { classes } = (await teacher.get("/practice/overview", headers)).body;
    return classes.find(({ name }: { name: string }) => name === "7b");
  };
  const before = await classOf();
  await solve("fractions");
  const old = storedExercisesIn(school).find(demoSchoolId, await solve("fractions"));
  if (!old) throw new Error("no exercise");
  // One day past the 30-day limit. Of the two exercises solved here, only the other one may count,
  // hence the + 1 below.
  const completedAt = new Date(Date.now() - 31 * 86_400_000).toISOString();
  storedExercisesIn(school).update(demoSchoolId, old, { ...old.data, completedAt });
  const after = await classOf("en");
  expect(after.completed).toBe(before.completed + 1);
  expect(after.independent).toBe(before.independent + 1);
  expect(after.skills[0].name).toBe("Addition");
  // `focus`, a skill's name, becomes part of a Polish request to AI, so it is never translated.
  expect(after.skills.map(({ name }: { name: string }) => name)).not.toContain(after.focus);
});
