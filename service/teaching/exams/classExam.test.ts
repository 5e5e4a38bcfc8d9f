/*
 * Simulates thirty pupils taking one exam at once, a third of them on a network that loses
 * requests and responses. Each screen runs a real `AttemptRunner` against the test server, while
 * the test records which answers the server could hold. Mocked time moves on in steps, and after
 * each step all open requests are settled. At the end, the answers the teacher sees must be among
 * the recorded ones.
 */
import { afterAll, expect, it, vi } from "vitest";
import { ApiError } from "../../../src/core/api/apiError";
import { AttemptRunner, type SaveRequest } from "../../../src/teaching/exams/AttemptRunner";
import type { ExamAnswers, ExamResponse } from "../../../src/teaching/exams/exam";
import { ServerClock } from "../../../src/teaching/exams/ServerClock";
import { pupilsOf } from "../../demo/families";
import { classIdOf } from "../../demo/ids";
import { demoId, SeededRandom } from "../../demo/seeded";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);
afterAll(() => vi.useRealTimers());

const CLASS_SIZE = 30;

const pending = new Set<Promise<unknown>>();

function track<Result>(request: Promise<Result>): Promise<Result> {
  pending.add(request);
  // The request stays in the set for one more turn of the event loop, so that the client's own
  // handlers run before `settle` can see the set empty.
  void request.finally(() => setImmediate(() => pending.delete(request)));
  return request;
}

/** Waits until the server has handled every request, and the client has handled the responses. */
async function settle() {
  // A handled response may trigger another request, so the set is checked again after each turn.
  while (pending.size) await new Promise((resolve) => setImmediate(resolve));
}

it("scores every answer that a pupil's screen has shown as saved", async () => {
  const pupils = [...pupilsOf("5a"), ...pupilsOf("7b")].slice(0, CLASS_SIZE);
  expect(pupils).toHaveLength(CLASS_SIZE);
  // The class must be filled before the exam is planned, since the roster is fixed at that moment.
  for (const { id } of pupils) school.store.people.joinClass(classIdOf("5a"), id);
  const teacher = await school.as("teacher");
  const planned = await teacher.post("/exams", {
    materialId: demoId("materials:Dodawanie ułamków: szybki quiz"),
    materialVersion: 1,
    title: "Ułamki",
    opensAt: new Date(Date.now() - 60_000).toISOString(),
    closesAt: new Date(Date.now() + 3_600_000).toISOString(),
    duration: 5,
  });
  const address = `/exams/${planned.body.id}`;

  // `setImmediate` stays real, because `settle` and `track` would otherwise hang while the clock
  // stands still.
  vi.useFakeTimers({
    toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "Date", "performance"],
  });
  const screens = await Promise.all(
    pupils.map(async (pupil, index) => {
      const person = await school.asPupil(pupil);
      await person.post(`${address}/start`);
      const {
        attempt,
        questions,
        answers = {},
        serverNow,
      }: ExamResponse = (await person.get(address)).body;
      if (!attempt) throw new Error("no attempt");
      const random = new SeededRandom(pupil.id);
      const hasBadNetwork = index % 3 === 0;

      /**
       * What the server may have stored: the last confirmed answers, or any that were sent since.
       */
      let possible: ExamAnswers[] = [answers];
      async function save(request: SaveRequest) {
        const isLost = () => hasBadNetwork && random.happens(0.4);
        possible.push(request.answers);
        // The first draw loses the request before it is sent, the second only the response. In the
        // second case the server may have stored the answers although the client sees an error, so
        // they were recorded as possible beforehand.
        if (isLost()) throw new ApiError("unreachable");
        const { status, body } = await track(person.post(`${address}/attempt`, request));
        if (isLost()) throw new ApiError("unanswered");
        if (status !== 200) throw new ApiError(body.error, status);
        return body;
      }
      const clock = new ServerClock(
        serverNow,
        async () => (await track(person.get(address))).body.serverNow,
      );
      const loadAnswers = async () => (await track(person.get(address))).body.answers;
      const runner = new AttemptRunner({
        attempt,
        answers,
        clock,
        save,
        loadAnswers,
        onFinished() {},
      });
      runner.subscribe(() => {
        const view = runner.view();
        // A confirmed save rules out the earlier candidates: from here on only the answers on the
        // screen, or later ones, may be scored.
        if (["saved", "submitted"].includes(view.saveState)) possible = [view.answers];
      });
      return {
        id: pupil.id,
        random,
        questions,
        runner,
        stop: runner.run(),
        possible: () => possible,
      };
    }),
  );

  // Five minutes of answers, changed answers, repeated tries and some early submissions.
  for (let second = 0; second < 330; second += 8) {
    for (const { random, questions, runner } of screens) {
      const question = questions[random.integerBelow(questions.length)];
      if (question && random.happens(0.4)) {
        runner.choose(question.id, random.integerBelow(question.options.length));
      }
      if (runner.view().saveState === "failed" && random.happens(0.5)) runner.save();
      if (second > 200 && random.happens(0.03)) runner.handIn();
    }
    for (const pause of [1000, 7000]) {
      vi.advanceTimersByTime(pause);
      await settle();
    }
  }
  await settle();
  for (const { stop } of screens) stop();
  // The rounds last 42 × 8 = 336 seconds, which is within the 300 seconds of the exam plus the 60
  // of grace. Another 120 make 456, so even attempts that weren't handed in have ended.
  vi.setSystemTime(Date.now() + 120_000);

  const { children }: ExamResponse = (await teacher.get(address)).body;
  for (const { id, possible } of screens) {
    const work = children.find((one) => one.id === id);
    expect(work?.attempt?.status).toBe("SUBMITTED");
    expect(possible()).toContainEqual(work?.answers);
  }
  const handedIn = screens.filter(({ runner }) => runner.view().saveState === "submitted");
  expect(handedIn.length).toBeGreaterThan(20);
});
