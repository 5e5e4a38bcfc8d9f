import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { AttemptRunner, type SaveRequest, type UnsentAnswers } from "./AttemptRunner";
import type { ExamAnswers, ExamAttempt } from "./exam";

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
  clockOffset?: number;
  deadline?: string;
  unsent?: UnsentAnswers;
}

/** A runner whose saves wait until the test answers them. */
function open({ answers = {}, clockOffset = 0, deadline = minutes(30), unsent }: Case = {}) {
  const attempt: ExamAttempt = { id: "a", status: "RUNNING", version: 1, deadline };
  const sent: SaveRequest[] = [];
  const onFinished = vi.fn();
  const kept = vi.fn<(unsent: UnsentAnswers | undefined) => void>();
  let settle = { done(_: Partial<ExamAttempt>) {}, fail() {} };
  const runner = new AttemptRunner({
    attempt,
    answers,
    clockOffset,
    unsent,
    onFinished,
    onUnsent: kept,
    save(request) {
      sent.push(request);
      return new Promise((resolve, reject) => {
        settle = {
          done: (change) =>
            resolve({ attempt: { ...attempt, version: request.version + 1, ...change } }),
          fail: () => reject(new Error("Nie udało się połączyć.")),
        };
      });
    },
  });
  stop = runner.run();
  const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
  return {
    runner,
    sent,
    onFinished,
    kept,
    wait,
    state: () => runner.view().saveState,
    async answer(change: Partial<ExamAttempt> = {}) {
      settle.done(change);
      await wait(0);
    },
    async lose() {
      settle.fail();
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

  // The hand-in waits behind the failed save.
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

it("counts by the school's clock and hands in once when the time is over", async () => {
  const late = open({ clockOffset: -5 * 60_000, deadline: minutes(-4) });
  expect(late.runner.view().secondsLeft).toBe(60);
  late.runner.choose("one", 1);
  await late.wait(900);
  await late.answer();
  await late.wait(58_500);
  expect(late.runner.view()).toMatchObject({ secondsLeft: 1, isLocked: false });
  expect(late.sent).toHaveLength(1);
  await late.wait(1000);
  expect(late.runner.view()).toMatchObject({ secondsLeft: 0, isLocked: true });
  expect(late.sent).toMatchObject([{}, { version: 2, answers: { one: 1 }, submit: true }]);
  await late.lose();
  await late.wait(10_000);
  expect(late.sent).toHaveLength(2);
});

it("hands in at once when it opens after its deadline", async () => {
  const { sent, answer, onFinished } = open({ deadline: minutes(-1) });
  expect(sent).toMatchObject([{ answers: {}, submit: true }]);
  await answer({ status: "SUBMITTED" });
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
