import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import { AttemptRunner, type SaveRequest, type UnsentAnswers } from "./AttemptRunner";
import type { ExamAnswers, ExamAttempt } from "./exam";
import { SchoolClock } from "./SchoolClock";

const start = Date.parse("2026-12-10T09:00:00Z");
const minutes = (count: number) => new Date(start + count * 60_000).toISOString();

beforeEach(() => {
  vi.useFakeTimers({ now: start });
  return () => vi.useRealTimers();
});

let stop = () => {};
afterEach(() => stop());

interface Case {
  answers?: ExamAnswers;
  version?: number;
  /** How many minutes the server's clock is ahead of the device's. */
  ahead?: number;
  deadline?: string;
  unsent?: UnsentAnswers;
}

const lost = new ApiError("Nie udało się połączyć.");

/** A runner whose saves stay pending until the test responds to them. */
function open({ answers = {}, version = 1, ahead = 0, deadline = minutes(30), unsent }: Case = {}) {
  const attempt: ExamAttempt = { id: "a", status: "RUNNING", version, deadline };
  const school = { ahead: ahead * 60_000 - performance.now(), isAway: false, asked: 0 };
  const schoolTime = () => new Date(start + school.ahead + performance.now()).toISOString();
  const clock = new SchoolClock(schoolTime(), async () => {
    school.asked += 1;
    if (school.isAway) throw lost;
    return schoolTime();
  });
  const sent: SaveRequest[] = [];
  const onFinished = vi.fn();
  const kept = vi.fn<(unsent: UnsentAnswers | undefined) => void>();
  let settle = { done(_: Partial<ExamAttempt>) {}, fail(_: Error) {} };
  const runner = new AttemptRunner({
    attempt,
    answers,
    clock,
    unsent,
    onFinished,
    onUnsent: kept,
    save(request) {
      sent.push(request);
      return new Promise((resolve, reject) => {
        settle = {
          done: (change) =>
            resolve({ attempt: { ...attempt, version: request.version + 1, ...change } }),
          fail: reject,
        };
      });
    },
  });
  stop = runner.run();
  const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
  return {
    runner,
    school,
    sent,
    onFinished,
    kept,
    wait,
    state: () => runner.view().saveState,
    async answer(change: Partial<ExamAttempt> = {}) {
      settle.done(change);
      await wait(0);
    },
    async lose(failure: Error = lost) {
      settle.fail(failure);
      await wait(0);
    },
  };
}

it("sends answers chosen close together in one save, and the next one after it", async () => {
  const { runner, sent, wait, answer, state } = open({ answers: { one: 0 } });
  await wait(5000);
  expect(sent).toEqual([]);
  runner.choose("one", 2);
  await wait(899);
  runner.choose("two", 1);
  expect(state()).toBe("dirty");
  await wait(899);
  expect(sent).toEqual([]);
  await wait(1);
  expect(sent).toMatchObject([{ version: 1, answers: { one: 2, two: 1 }, submit: false }]);
  expect(state()).toBe("saving");

  runner.choose("two", 3);
  await wait(2000);
  expect(sent).toHaveLength(1);
  await answer();
  expect(state()).toBe("dirty");
  await wait(350);
  expect(sent[1]).toMatchObject({ version: 2, answers: { one: 2, two: 3 } });
  expect(sent[1]?.requestId).not.toBe(sent[0]?.requestId);
  await answer();
  expect(state()).toBe("saved");
});

it("repeats a failed save as it was, and sends what was chosen since after it", async () => {
  const { runner, sent, wait, answer, lose, state } = open();
  runner.choose("one", 1);
  await wait(900);
  await lose();
  expect(runner.view()).toMatchObject({ saveState: "failed", error: "Nie udało się połączyć." });
  await wait(60_000);
  expect(sent).toHaveLength(1);

  runner.choose("one", 2);
  runner.save();
  expect(JSON.stringify(sent[1])).toBe(JSON.stringify(sent[0]));
  await answer();
  expect(state()).toBe("dirty");
  await wait(350);
  expect(sent[2]).toMatchObject({ version: 2, answers: { one: 2 } });
});

it("takes no more answers from the hand-in until the school has answered it", async () => {
  const { runner, sent, wait, answer, lose, onFinished } = open();
  runner.choose("one", 1);
  await wait(900);
  await lose();

  // The hand-in has to wait until the failed save has succeeded.
  runner.handIn();
  runner.choose("one", 3);
  expect(runner.view()).toMatchObject({ answers: { one: 1 }, isLocked: true });
  expect(sent[1]).toEqual(sent[0]);
  await answer();
  await wait(350);
  expect(sent[2]).toMatchObject({ answers: { one: 1 }, submit: true });
  await lose();
  runner.choose("one", 3);
  await wait(5000);
  expect(runner.view()).toMatchObject({ answers: { one: 1 }, isLocked: true });
  expect(sent).toHaveLength(3);

  runner.save();
  expect(sent[3]).toEqual(sent[2]);
  await answer({ status: "SUBMITTED" });
  expect(runner.view().saveState).toBe("submitted");
  expect(onFinished).toHaveBeenCalledOnce();
});

it("counts by the school's clock, and hands in once the school says that time is over", async () => {
  const late = open({ ahead: -5, deadline: minutes(-4) });
  expect(late.runner.view().secondsLeft).toBe(60);
  late.runner.choose("one", 1);
  await late.wait(900);
  await late.answer();
  await late.wait(58_500);
  expect(late.runner.view()).toMatchObject({ secondsLeft: 1, isLocked: false });
  late.runner.choose("one", 2);
  expect([late.sent.length, late.school.asked]).toEqual([1, 0]);
  await late.wait(600);
  // The last answers are sent at once: they wait neither for the server's time nor for the usual
  // pause.
  expect(late.runner.view()).toMatchObject({ secondsLeft: 0, isLocked: true });
  expect(late.sent[1]).toMatchObject({ version: 2, answers: { one: 2 }, submit: false });
  await late.answer();
  await late.wait(1000);
  expect(late.sent[2]).toMatchObject({ version: 3, answers: { one: 2 }, submit: true });
  await late.answer({ status: "SUBMITTED" });
  await late.wait(60_000);
  expect([late.sent.length, late.school.asked]).toEqual([3, 1]);
});

it.each([
  ["the device's clock is set forwards", 30, 0, 25],
  ["the device's clock is set backwards", -30, 0, 25],
  ["the device sleeps, and its other clock with it", 10, 10, 15],
  ["the device sleeps until time is over", 40, 40, 0],
])("asks the school for its time when %s", async (_case, device, passed, left) => {
  const { runner, school, sent, wait } = open();
  await wait(5 * 60_000);
  expect(school.asked).toBe(0);
  vi.setSystemTime(Date.now() + device * 60_000);
  school.ahead += passed * 60_000;
  school.isAway = true;
  await wait(2000);
  expect(runner.view()).toMatchObject({ isTimeLost: true, isLocked: false });
  await wait(60_000);
  expect(school.asked).toBeLessThan(12);
  expect(sent).toEqual([]);

  school.isAway = false;
  runner.goOn();
  await wait(2000);
  expect(runner.view().isTimeLost).toBe(false);
  expect(Math.ceil(runner.view().secondsLeft / 60)).toBe(Math.max(0, left - 1));
  expect(sent).toMatchObject(left ? [] : [{ submit: true }]);
});

it.each([
  ["a lost answer", lost, true],
  ["a time-out", new ApiError("", 408), true],
  ["too many requests", new ApiError("", 429), true],
  ["a server in trouble", new ApiError("", 503), true],
  ["a refusal", new ApiError("", 400), false],
  ["the end of the sign-in", new ApiError("", 401), false],
])("after the end, %s: sends the last answers again or not", async (_case, failure, isRepeated) => {
  const { runner, sent, wait, lose, answer } = open({ deadline: minutes(1) });
  await wait(59_500);
  runner.choose("one", 1);
  await wait(500);
  expect(sent).toMatchObject([{ answers: { one: 1 }, submit: false }]);
  await lose(failure);
  if (!isRepeated) {
    // The hand-in tries once more, for the last time.
    await wait(2000);
    await lose(failure);
    await wait(60_000);
    expect(sent.length).toBeLessThanOrEqual(2);
    return;
  }
  for (let second = 0; second < 50; second += 1) {
    await lose(failure);
    await wait(1000);
  }
  expect(sent.length).toBeGreaterThan(5);
  expect(sent.length).toBeLessThan(15);
  expect(new Set(sent.map((request) => request.requestId)).size).toBe(1);

  const before = sent.length;
  runner.goOn();
  expect(sent).toHaveLength(before + 1);
  await answer();
  await wait(350);
  expect(sent.at(-1)).toMatchObject({ version: 2, answers: { one: 1 }, submit: true });
});

const left = { answers: { one: 1 }, isChanged: true, isSubmitRequested: false, isClosed: false };

it.each<[string, Case, Partial<ExamAttempt> | ApiError]>([
  ["another screen has saved since a save whose answer was lost", {}, { version: 3 }],
  ["another screen has saved before", {}, new ApiError("Praca zmieniona", 409, "VERSION_CONFLICT")],
  [
    "another screen has saved since these answers were left here",
    { version: 4, unsent: { ...left, version: 2 } },
    new ApiError("Praca zmieniona", 409, "VERSION_CONFLICT"),
  ],
])("stops saving when %s", async (_case, start, outcome) => {
  const { runner, sent, wait, answer, lose, state, kept } = open(start);
  if (!sent.length) runner.choose("one", 1);
  await wait(900);
  expect(sent).toMatchObject([{ version: start.unsent?.version ?? 1, answers: { one: 1 } }]);
  await (outcome instanceof ApiError ? lose(outcome) : answer(outcome));
  expect(state()).toBe("conflict");
  runner.choose("one", 2);
  runner.save();
  runner.handIn();
  await wait(31 * 60_000);
  expect(sent).toHaveLength(1);
  expect(state()).toBe("conflict");
  expect(kept.mock.lastCall?.[0]?.answers, "asked for when the screen is left").toEqual({ one: 1 });
});

it("takes a newer version for another tab's, unless its own save may have made it", async () => {
  const { runner, wait, answer, lose, state } = open();
  const attempt: ExamAttempt = { id: "a", status: "RUNNING", version: 2, deadline: minutes(30) };
  runner.choose("one", 1);
  await wait(900);
  runner.compare(attempt);
  expect(state()).toBe("saving");
  await lose();
  runner.compare(attempt);
  expect(state()).toBe("failed");
  runner.save();
  await answer();
  runner.compare(attempt);
  expect(state()).toBe("saved");
  runner.compare({ ...attempt, version: 3 });
  expect(state()).toBe("conflict");
});

it("hands in at once when it opens after its deadline", async () => {
  const { sent, answer, onFinished, kept } = open({ deadline: minutes(-1) });
  expect(sent).toMatchObject([{ answers: {}, submit: true }]);
  await answer({ status: "SUBMITTED" });
  expect(kept.mock.lastCall?.[0]?.isChanged, "nothing came too late").toBe(false);
  expect(onFinished).toHaveBeenCalledOnce();
});

it("ends when the school has closed the work, and is deaf once it is left", async () => {
  const closed = open();
  closed.runner.choose("one", 1);
  await closed.wait(900);
  await closed.answer({ status: "SUBMITTED" });
  expect(closed.onFinished).toHaveBeenCalledOnce();
  await closed.wait(5000);
  expect(closed.sent).toHaveLength(1);

  const left = open();
  left.runner.choose("one", 1);
  await left.wait(900);
  stop();
  await left.answer({ status: "SUBMITTED" });
  expect(left.onFinished).not.toHaveBeenCalled();
});

it("goes on with what an earlier runner has left unsent", async () => {
  const first = open();
  first.runner.choose("one", 1);
  await first.wait(900);
  first.runner.choose("two", 2);
  await first.lose();
  stop();
  const unsent = first.kept.mock.lastCall?.[0];

  const second = open({ unsent });
  expect(second.runner.view()).toMatchObject({ answers: { one: 1, two: 2 }, saveState: "dirty" });
  await second.wait(900);
  expect(second.sent).toEqual(first.sent);
  await second.answer();
  await second.wait(350);
  expect(second.sent[1]).toMatchObject({ version: 2, answers: { one: 1, two: 2 } });
  await second.answer();
  expect(second.kept).toHaveBeenLastCalledWith(undefined);
});
