/*
 * Tests the exam endpoints as teacher, pupil and parent, on one school that all tests share. Tests
 * of the endpoints plan their own exams and move a mocked clock instead of waiting, then check
 * what each person sees or is refused. Since stored data outlives a test, the one that changes the
 * material and the class puts both back. The last two tests call `followExams` and `copyQuestions`
 * directly.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from "vitest";
import { pupilsOf } from "../../demo/families";
import { classIdOf, demoSchoolId } from "../../demo/ids";
import { demoId } from "../../demo/seeded";
import { type DataChange, LiveHub } from "../../http/liveHub";
import { isKind } from "../../store/records";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { followExams } from "./followExams";
import { copyQuestions } from "./planExam";

const school = openSchool();
afterAll(school.close);

const MINUTE = 60_000;
const materialId = demoId("materials:Dodawanie ułamków: szybki quiz");
const [first, second] = pupilsOf("5a");
/**
 * The offset counts from the current, possibly mocked, time, so a negative number gives a time in
 * the past.
 */
const stamp = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

let teacher: Visitor;
let pupil: Visitor;
let parent: Visitor;

beforeEach(async () => {
  // Only `Date` is mocked, so timers still work.
  vi.useFakeTimers({ toFake: ["Date"] });
  // The visitors are created before the first test and reused by the later ones.
  teacher ??= await school.as("teacher");
  pupil ??= await school.asPupil(first);
  parent ??= await school.as("parent");
});
// This also undoes `moveClock`, so the next test starts from the real time again.
afterEach(() => vi.useRealTimers());

const moveClock = (minutes: number) => vi.setSystemTime(Date.now() + minutes * MINUTE);

/**
 * The material's version is looked up on each call, because the copying test raises it and an
 * outdated version is refused with 409.
 */
const examInput = (change: object = {}) => ({
  materialId,
  materialVersion: school.store.records.find(demoSchoolId, materialId)?.version,
  title: "Ułamki",
  opensAt: stamp(-1),
  closesAt: stamp(60),
  duration: 30,
  ...change,
});

async function planExam(change?: object): Promise<string> {
  const { body, status } = await teacher.post("/exams", examInput(change));
  // The server's error serves as the message, so a failed plan shows its reason and not just the
  // status.
  expect(status, body.error).toBe(200);
  return `/exams/${body.id}`;
}

/**
 * Version 1 suits the first save after a start. Each call makes a new `requestId`, so a test that
 * wants to repeat a request must send the same object twice.
 */
const answersInput = (answers: object, change: object = {}) => ({
  requestId: crypto.randomUUID(),
  version: 1,
  answers,
  submit: false,
  ...change,
});

/** The first pupil's attempt and answers, as the teacher sees them. */
async function resultOf(address: string) {
  const { body } = await teacher.get(address);
  return body.children.find(({ id }: { id: string }) => id === first?.id);
}

/**
 * Reading the current version first ensures that a 409 from this helper comes from the exam's
 * state and not from an outdated version.
 */
const manage = async (address: string, action: string) =>
  teacher.post(`${address}/manage`, {
    requestId: crypto.randomUUID(),
    version: (await teacher.get(address)).body.exam.version,
    action,
    reason: "Koniec lekcji",
  });

it("hides the questions until the pupil starts, and the scores until the results are released", async () => {
  const address = await planExam();
  const before = await pupil.get(address);
  expect(before.body.questions).toEqual([]);
  // Searching the raw text finds a leaked question in any field, not only in `questions`.
  expect(before.text).not.toContain("1/2 + 1/3");

  await pupil.post(`${address}/start`);
  const running = await pupil.get(address);
  expect(running.body.questions).toHaveLength(5);
  expect(running.text).not.toContain("correct");
  expect((await parent.get(address)).body.questions).toEqual([]);

  const sent = answersInput({ "pytanie-1": 1 }, { submit: true });
  expect((await pupil.post(`${address}/attempt`, sent)).body.attempt.status).toBe("SUBMITTED");
  for (const person of [pupil, parent]) {
    const { body } = await person.get(address);
    expect(body.questions).toEqual([]);
    expect(body.children[0].attempt.score).toBeUndefined();
    expect(body.children[0].suggestion).toBeUndefined();
  }
  // The teacher sees the score before the release: the one right answer is worth 2 points.
  expect((await resultOf(address)).attempt.score).toBe(2);

  await manage(address, "CLOSE");
  await manage(address, "RELEASE");
  const released = (await parent.get(address)).body;
  expect(released.children).toHaveLength(1);
  expect(released.children[0]).toMatchObject({ attempt: { score: 2 } });
  expect((await parent.get("/exams")).text).not.toContain("correct");
});

it("copies the questions and the class list when an exam is planned", async () => {
  const address = await planExam();
  const material = school.store.records.find(demoSchoolId, materialId);
  if (!material || !isKind(material, "materials")) throw new Error("no material");
  // Only one question is left in the material, so the five expected below can come only from the
  // exam's own copy.
  const data = { ...material.data, questions: material.data.questions.slice(0, 1) };
  school.store.records.save({ ...material, data, version: 2 }, "Test", "");
  const [newcomer] = pupilsOf("4a");
  school.store.people.joinClass(classIdOf("5a"), newcomer?.id ?? "");

  const { body } = await teacher.get(address);
  expect(body.questions).toHaveLength(5);
  expect(body.children).toHaveLength(pupilsOf("5a").length);
  // The newcomer is in the class but not on the roster. `readExam` answers 404, so the response
  // doesn't reveal that the exam exists.
  expect((await (await school.asPupil(newcomer)).get(address)).status).toBe(404);
  school.store.people.leaveClass(classIdOf("5a"), newcomer?.id ?? "");
  // The teacher's dialog still shows the old version of the material.
  expect((await teacher.post("/exams", examInput({ materialVersion: 1 }))).status).toBe(409);
  // Puts the full set of questions back for the later tests, under a version above the changed
  // one.
  school.store.records.save({ ...material, version: 3 }, "Test", "");
});

// The table is built when the tests are collected, so its times come from the real clock, while
// `examInput` fills in the rest when a case runs. An end at -5 minutes is therefore before the
// default start at -1.
it.each([
  ["an unknown material", { materialId: demoId("materials:nic") }, 404],
  [
    "an unapproved material",
    { materialId: demoId("materials:Sprawdzian: działania na ułamkach") },
    400,
  ],
  [
    "a material without multiple-choice questions",
    { materialId: demoId("materials:Ułamki w kuchni"), materialVersion: 1 },
    400,
  ],
  ["an end before the start", { closesAt: stamp(-5) }, 400],
  ["an end in the past", { opensAt: stamp(-9), closesAt: stamp(-5) }, 400],
  ["a duration of four minutes", { duration: 4 }, 400],
])("rejects an exam with %s", async (_case, change, status) => {
  expect((await teacher.post("/exams", examInput(change))).status).toBe(status);
  // The input is valid here, so the refusal depends on the pupil's role alone.
  expect((await pupil.post("/exams", examInput())).status).toBe(403);
});

it("opens and ends at the planned times, and accepts answers until a minute after the deadline", async () => {
  const address = await planExam({ opensAt: stamp(10), closesAt: stamp(30) });
  const state = async () => (await pupil.get(address)).body.exam.state;
  expect(await state()).toBe("UPCOMING");
  expect((await pupil.post(`${address}/start`)).status).toBe(409);
  moveClock(15);
  expect(await state()).toBe("OPEN");
  const { attempt } = (await pupil.post(`${address}/start`)).body;
  // The pupil starts at minute 15 with 30 minutes allowed, which would last until 45. The exam
  // closes at 30, so the deadline is cut to that.
  expect(attempt.deadline).toBe((await pupil.get(address)).body.exam.closesAt);
  moveClock(5);
  // Another device continues the same attempt with the same deadline.
  expect((await pupil.post(`${address}/start`)).body.attempt).toEqual(attempt);

  // The clock is now at 20 + 10.9 = 30.9 minutes: the exam has ended, but the attempt accepts
  // answers until 31. That running attempt is also why the release is refused.
  moveClock(10.9);
  expect(await state()).toBe("ENDED");
  expect((await manage(address, "RELEASE")).status).toBe(409);
  const last = await pupil.post(`${address}/attempt`, answersInput({ "pytanie-1": 1 }));
  expect(last.body.attempt).toMatchObject({ status: "RUNNING", version: 2 });
  // At 31.1 minutes the grace period is over. The late request gets a normal response with the
  // attempt's final state, but its answers are dropped and the version stays at 2.
  moveClock(0.2);
  const late = await pupil.post(
    `${address}/attempt`,
    answersInput({ "pytanie-1": 0 }, { version: 2 }),
  );
  expect(late.body.attempt).toMatchObject({ status: "SUBMITTED", version: 2 });
  const { attempt: scored, answers } = await resultOf(address);
  expect([scored.status, scored.score, answers]).toEqual(["SUBMITTED", 2, { "pytanie-1": 1 }]);
  expect((await manage(address, "RELEASE")).status).toBe(200);
});

it("saves a repeated request once, and rejects answers from an outdated screen", async () => {
  const address = await planExam();
  await pupil.post(`${address}/start`);
  const sent = answersInput({ "pytanie-1": 1 });
  const response = (await pupil.post(`${address}/attempt`, sent)).body;
  // The second sending has the same `requestId`, so it must not raise the version again.
  expect((await pupil.post(`${address}/attempt`, sent)).body).toEqual(response);
  // This is a new request that still carries version 1, while the first save has made it 2.
  expect((await pupil.post(`${address}/attempt`, answersInput({}))).status).toBe(409);

  const otherTab = answersInput({ "pytanie-1": 0 }, { version: 2 });
  await pupil.post(`${address}/attempt`, otherTab);
  // The repeat of the older request must not overwrite the other tab's answers. `showOwnAttempt`
  // answers it with the present state instead of the first response.
  const repeated = (await pupil.post(`${address}/attempt`, sent)).body;
  expect(repeated.attempt.version, "the response shows the current state").toBe(3);
  // Index 9 is beyond the question's options. The key `constructor` exists on every plain object
  // by inheritance, so it shows that only real question ids are accepted.
  for (const answers of [{ "pytanie-1": 9 }, { constructor: 0 }]) {
    const refused = await pupil.post(`${address}/attempt`, answersInput(answers, { version: 3 }));
    expect(refused.status).toBe(400);
  }
  expect((await pupil.get(address)).body.answers).toEqual({ "pytanie-1": 0 });
});

it("adds one grade for each attempt to the gradebook, even if the request is repeated", async () => {
  const address = await planExam();
  await pupil.post(`${address}/start`);
  await pupil.post(`${address}/attempt`, answersInput({ "pytanie-1": 1 }, { submit: true }));
  const grade = {
    requestId: crypto.randomUUID(),
    version: 1,
    studentId: first?.id,
    value: "6−",
    weight: 2,
    day: "2026-12-10",
    description: "Świetnie liczysz.",
  };
  // The attempt is already handed in, so it is the unreleased results that cause this refusal.
  expect((await teacher.post(`${address}/grade`, grade)).status).toBe(409);
  await manage(address, "CLOSE");
  await manage(address, "RELEASE");

  // The refused request is sent again with the same `requestId` and must now succeed, so a refusal
  // may not be kept as the final response.
  const { gradeId } = (await teacher.post(`${address}/grade`, grade)).body;
  // The response was lost, and the exam has a newer version by now.
  const again = await teacher.post(`${address}/grade`, { ...grade, version: 3 });
  expect(again.body).toEqual({ gradeId });
  // A new `requestId` makes this a separate request, so the grade id stored in the attempt has to
  // stop it.
  const other = { ...grade, requestId: crypto.randomUUID(), value: "5" };
  expect((await teacher.post(`${address}/grade`, other)).status).toBe(409);
  const absent = { ...other, studentId: second?.id };
  // The second pupil never started, so there is no work to grade.
  expect((await teacher.post(`${address}/grade`, absent)).status).toBe(409);

  const entries = school.store.records
    .list(demoSchoolId, "grades", first?.id)
    .filter(({ data }) => data.description === grade.description);
  // Matching against an array also checks its length, so a duplicate entry would fail here.
  expect(entries).toMatchObject([{ id: gradeId, data: { value: "6−", category: "Sprawdzian" } }]);
  expect((await parent.get(address)).body.children[0].attempt.gradeId).toBe(gradeId);
  const { text } = await teacher.get(`${address}/results.csv`);
  // 2 of 10 points make 20%, for which the scale proposes "1". The teacher's "6−" stands beside
  // it, since the proposal doesn't bind.
  expect(text).toContain(`"${first?.name}";"Oddano";"2";"10";"20%";"1";"6−"`);

  // After a grade was deleted, another one can be entered.
  await teacher.send("DELETE", `/records/grades/${gradeId}`, { version: 1, reason: "Pomyłka" });
  expect((await resultOf(address)).attempt.gradeId).toBeUndefined();
  const anew = await teacher.post(`${address}/grade`, other);
  expect(anew.status).toBe(200);
  expect((await resultOf(address)).attempt.gradeId).toBe(anew.body.gradeId);
});

it("rejects decisions that the exam's state doesn't allow, and those of other teachers", async () => {
  const address = await planExam();
  await pupil.post(`${address}/start`);
  expect((await manage(address, "RELEASE")).status).toBe(409);
  const colleague = await school.as("joanna.wierszyk");
  const seen = (await colleague.get(address)).body;
  // The colleague may see the exam and its questions but not decide on it, being neither its
  // author nor a school leader.
  expect([seen.canManage, seen.questions.length]).toEqual([false, 5]);
  const decision = { version: 1, action: "CANCEL", reason: "Próbny alarm" };
  expect((await colleague.post(`${address}/manage`, decision)).status).toBe(403);

  expect((await teacher.post(`${address}/manage`, decision)).status).toBe(200);
  // Cancelling again is refused and not answered like the first time.
  expect((await teacher.post(`${address}/manage`, decision)).status).toBe(409);
  expect((await manage(address, "CLOSE")).status).toBe(409);
  const { exam, attempt } = (await pupil.get(address)).body;
  // The pupil never handed in, but an attempt runs only while its exam is scheduled, so cancelling
  // ends it.
  expect([exam.state, attempt.status]).toEqual(["CANCELLED", "SUBMITTED"]);
  const news = (await parent.get("/notifications")).text;
  expect(news).toContain("Antoni: odwołany sprawdzian online");
});

it("reloads screens when an exam opens, and again when its last attempts have ended", async () => {
  const address = await planExam({ opensAt: stamp(10), closesAt: stamp(20) });
  // `followExams` waits with `setTimeout`, so that has to be mocked too before it sets its first
  // timer.
  vi.useFakeTimers({ toFake: ["Date", "setTimeout", "clearTimeout"] });
  const hub = new LiveHub();
  const listener = vi.fn<(news: DataChange) => void>();
  hub.listen(listener);
  const stop = followExams(school.store, hub);
  const runTimers = (count: number) => vi.advanceTimersByTime(count * MINUTE);
  runTimers(9.9);
  expect(listener).not.toHaveBeenCalled();
  runTimers(0.2);
  expect(listener).toHaveBeenCalledOnce();
  expect(listener.mock.lastCall?.[0].userIds).toContain(first?.id);
  expect((await pupil.get(address)).body.exam.state).toBe("OPEN");
  // Now at 20.6 minutes, the exam has closed, but attempts may still receive answers until 21, so
  // no reload is due yet. The next step reaches 21.1 and triggers it.
  runTimers(10.5);
  expect(listener).toHaveBeenCalledOnce();
  runTimers(0.5);
  expect(listener).toHaveBeenCalledTimes(2);
  stop();
});

it("gives each question its number in the material's text", () => {
  const question = { options: ["tak", "nie"], correct: 0, explanation: "", points: 1 };
  // Two prompts share their first line, so the second must take the next matching number, 3, and
  // not 1 again. Item 2 belongs to no question, and "Ile?" isn't in the text, so it gets no
  // number.
  const questions = ["Przeczytaj zdanie.\nKto mówi?", "Przeczytaj zdanie.\nGdzie jest?", "Ile?"];
  const copies = copyQuestions({
    content: "1. Przeczytaj zdanie.\n2. Napisz list.\n3. Przeczytaj zdanie.\n",
    questions: questions.map((prompt, index) => ({ ...question, id: `${index}`, prompt })),
  });
  expect(copies.map(({ number }) => number)).toEqual([1, 3, undefined]);
});
