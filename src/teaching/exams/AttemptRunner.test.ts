import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import { AttemptRunner, type SaveRequest, type UnsentAnswers } from "./AttemptRunner";
import type { ExamAnswers, ExamAttempt } from "./exam";
import { ServerClock } from "./ServerClock";

const start = Date.parse("2026-12-10T09:00:00Z");
const minutes = (count: number) => new Date(start + count * 60_000).toISOString();

beforeEach(() => {
  vi.useFakeTimers({ now: start });
  return () => vi.useRealTimers();
});

let stop = () => {};
afterEach(() => stop());

interface RunnerCase {
  answers?: ExamAnswers;
  version?: number;
  /** How many minutes the server's clock is ahead of the device's. */
  ahead?: number;
  deadline?: string;
  unsent?: UnsentAnswers;
}

const connectionError = new ApiError("Nie udało się połączyć.");

/** A runner whose saves stay pending until the test responds to them. */
function startRunner({
  answers = {},
  version = 1,
  ahead = 0,
  deadline = minutes(30),
  unsent,
}: RunnerCase = {}) {
  const attempt: ExamAttempt = { id: "a", status: "RUNNING", version, deadline };
  const server = {
    /** Milliseconds between the server's time and `performance.now()`. */
    offset: start + ahead * 60_000 - performance.now(),
    isOffline: false,
    timeRequests: 0,
    answers: {} as ExamAnswers,
  };
  const serverTime = () => new Date(server.offset + performance.now()).toISOString();
  const clock = new ServerClock(serverTime(), async () => {
    server.timeRequests += 1;
    if (server.isOffline) throw connectionError;
    return serverTime();
  });
  const sent: SaveRequest[] = [];
  const onFinished = vi.fn();
  const onUnsent = vi.fn<(unsent: UnsentAnswers | undefined) => void>();
  let settle = { done(_: Partial<ExamAttempt>) {}, fail(_: Error) {} };
  const runner = new AttemptRunner({
    attempt,
    answers,
    clock,
    unsent,
    onFinished,
    onUnsent,
    loadAnswers: async () => server.answers,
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
    server,
    sent,
    onFinished,
    onUnsent,
    wait,
    state: () => runner.view().saveState,
    async respond(change: Partial<ExamAttempt> = {}) {
      settle.done(change);
      await wait(0);
    },
    async fail(failure: Error = connectionError) {
      settle.fail(failure);
      await wait(0);
    },
  };
}

it("saves answers chosen close together in one request, and later ones in the next", async () => {
  const { runner, sent, wait, respond, state } = startRunner({ answers: { one: 0 } });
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
  await respond({ version: 8 });
  expect(state()).toBe("dirty");
  await wait(350);
  expect(sent[1]).toMatchObject({ version: 8, answers: { one: 2, two: 3 } });
  expect(sent[1]?.requestId).not.toBe(sent[0]?.requestId);
  await respond();
  expect(state()).toBe("saved");
});

it("repeats a failed save unchanged, then saves the answers chosen since", async () => {
  const { runner, server, sent, wait, respond, fail, state } = startRunner();
  runner.choose("one", 1);
  await wait(900);
  // The answers arrive, but the response is lost.
  server.answers = { one: 1 };
  await fail();
  expect(runner.view()).toMatchObject({ saveState: "failed", error: "Nie udało się połączyć." });
  await wait(60_000);
  expect(sent).toHaveLength(1);

  runner.choose("one", 2);
  runner.save();
  expect(JSON.stringify(sent[1])).toBe(JSON.stringify(sent[0]));
  await respond({ version: 8 });
  expect(state()).toBe("dirty");
  await wait(350);
  expect(sent[2]).toMatchObject({ version: 8, answers: { one: 2 } });
});

it("locks the answers as soon as the pupil hands in, even if saving fails", async () => {
  const { runner, sent, wait, respond, fail, onFinished } = startRunner();
  runner.choose("one", 1);
  await wait(900);
  await fail();

  // The hand-in has to wait until the failed save has succeeded.
  runner.handIn();
  runner.choose("one", 3);
  expect(runner.view()).toMatchObject({ answers: { one: 1 }, isLocked: true });
  expect(sent[1]).toEqual(sent[0]);
  await respond();
  await wait(350);
  expect(sent[2]).toMatchObject({ answers: { one: 1 }, submit: true });
  await fail();
  runner.choose("one", 3);
  await wait(5000);
  expect(runner.view()).toMatchObject({ answers: { one: 1 }, isLocked: true });
  expect(sent).toHaveLength(3);

  runner.save();
  expect(sent[3]).toEqual(sent[2]);
  await respond({ status: "SUBMITTED" });
  expect(runner.view().saveState).toBe("submitted");
  expect(onFinished).toHaveBeenCalledOnce();
});

it("counts down by the server's time, and hands in once the server confirms the deadline", async () => {
  const { runner, server, sent, wait, respond } = startRunner({ ahead: -5, deadline: minutes(-4) });
  expect(runner.view().secondsLeft).toBe(60);
  runner.choose("one", 1);
  await wait(900);
  await respond();
  await wait(58_500);
  expect(runner.view()).toMatchObject({ secondsLeft: 1, isLocked: false });
  runner.choose("one", 2);
  expect([sent.length, server.timeRequests]).toEqual([1, 0]);
  await wait(600);
  // The last answers are sent at once, without the usual pause.
  expect(runner.view()).toMatchObject({ secondsLeft: 0, isLocked: true });
  expect(sent[1]).toMatchObject({ version: 2, answers: { one: 2 }, submit: false });
  await respond();
  await wait(1000);
  expect(sent[2]).toMatchObject({ version: 3, answers: { one: 2 }, submit: true });
  await respond({ status: "SUBMITTED" });
  await wait(60_000);
  expect([sent.length, server.timeRequests]).toEqual([3, 1]);
});

it.each([
  ["the system clock was set forwards", 30, 0, 25],
  ["the system clock was set backwards", -30, 0, 25],
  ["the device has slept", 10, 10, 15],
  ["the device has slept until after the deadline", 40, 40, 0],
])("loads the server's time again if %s", async (_case, clockChange, passed, minutesLeft) => {
  const { runner, server, sent, wait } = startRunner();
  await wait(5 * 60_000);
  expect(server.timeRequests).toBe(0);
  vi.setSystemTime(Date.now() + clockChange * 60_000);
  server.offset += passed * 60_000;
  server.isOffline = true;
  await wait(2000);
  expect(runner.view()).toMatchObject({ isTimeUnknown: true, isLocked: false });
  await wait(60_000);
  expect(server.timeRequests).toBeLessThan(12);
  expect(sent).toEqual([]);

  server.isOffline = false;
  runner.resume();
  await wait(2000);
  expect(runner.view().isTimeUnknown).toBe(false);
  expect(Math.ceil(runner.view().secondsLeft / 60)).toBe(Math.max(0, minutesLeft - 1));
  expect(sent).toMatchObject(minutesLeft ? [] : [{ submit: true }]);
});

it.each([
  ["repeats", "a connection error", connectionError, true],
  ["repeats", "a time-out", new ApiError("", 408), true],
  ["repeats", "too many requests", new ApiError("", 429), true],
  ["repeats", "a server error", new ApiError("", 503), true],
  ["does not repeat", "a rejection", new ApiError("", 400), false],
  ["does not repeat", "the end of the session", new ApiError("", 401), false],
])("after the deadline, %s the last save after %s", async (_does, _case, failure, isRepeated) => {
  const { runner, sent, wait, fail, respond } = startRunner({ deadline: minutes(1) });
  await wait(59_500);
  runner.choose("one", 1);
  await wait(500);
  expect(sent).toMatchObject([{ answers: { one: 1 }, submit: false }]);
  await fail(failure);
  if (!isRepeated) {
    // The hand-in tries once more, for the last time.
    await wait(2000);
    await fail(failure);
    await wait(60_000);
    expect(sent.length).toBeLessThanOrEqual(2);
    return;
  }
  for (let second = 0; second < 50; second += 1) {
    await fail(failure);
    await wait(1000);
  }
  expect(sent.length).toBeGreaterThan(5);
  expect(sent.length).toBeLessThan(15);
  expect(new Set(sent.map((request) => request.requestId)).size).toBe(1);

  const before = sent.length;
  runner.resume();
  expect(sent).toHaveLength(before + 1);
  await respond();
  await wait(350);
  expect(sent.at(-1)).toMatchObject({ version: 2, answers: { one: 1 }, submit: true });
});

const unsentAnswers = {
  answers: { one: 1 },
  isChanged: true,
  isSubmitRequested: false,
  isClosed: false,
};
const lostSave = { requestId: "lost", version: 1, answers: { one: 1 }, submit: false };

it.each<[string, RunnerCase, Partial<ExamAttempt> | ApiError]>([
  [
    "another tab has saved after this one, whose response was lost",
    { unsent: { ...unsentAnswers, version: 1, pending: lostSave } },
    { version: 3 },
  ],
  ["another tab has saved before", {}, new ApiError("Praca zmieniona", 409, "CONFLICT")],
  [
    "another tab has saved since an earlier runner left these answers unsent",
    { version: 4, unsent: { ...unsentAnswers, version: 2 } },
    new ApiError("Praca zmieniona", 409, "CONFLICT"),
  ],
])("stops saving when %s", async (_case, options, outcome) => {
  const { runner, sent, wait, respond, fail, state, onUnsent } = startRunner(options);
  if (!sent.length) runner.choose("one", 1);
  await wait(900);
  expect(sent).toMatchObject([{ version: options.unsent?.version ?? 1, answers: { one: 1 } }]);
  await (outcome instanceof ApiError ? fail(outcome) : respond(outcome));
  expect(state()).toBe("conflict");
  runner.choose("one", 2);
  runner.save();
  runner.handIn();
  await wait(31 * 60_000);
  expect(sent).toHaveLength(1);
  expect(state()).toBe("conflict");
  expect(onUnsent.mock.lastCall?.[0]?.answers, "the answers stay unsent").toEqual({ one: 1 });
});

it("reports a conflict if the server has a newer version that is not from its own save", async () => {
  const { runner, wait, respond, fail, state } = startRunner();
  const attempt: ExamAttempt = { id: "a", status: "RUNNING", version: 2, deadline: minutes(30) };
  runner.choose("one", 1);
  await wait(900);
  runner.checkVersion(attempt);
  expect(state()).toBe("saving");
  await fail();
  runner.checkVersion(attempt);
  expect(state()).toBe("failed");
  runner.save();
  await respond();
  runner.checkVersion(attempt);
  expect(state()).toBe("saved");
  runner.checkVersion({ ...attempt, version: 3 });
  expect(state()).toBe("conflict");
});

it("hands in at once if it starts after the deadline", async () => {
  const { sent, respond, onFinished, onUnsent } = startRunner({ deadline: minutes(-1) });
  expect(sent).toMatchObject([{ answers: {}, submit: true }]);
  await respond({ status: "SUBMITTED" });
  expect(onUnsent.mock.lastCall?.[0]?.isChanged, "no answers are lost").toBe(false);
  expect(onFinished).toHaveBeenCalledOnce();
});

it("finishes when the server has closed the attempt, but ignores responses after it was stopped", async () => {
  const closed = startRunner();
  closed.runner.choose("one", 1);
  await closed.wait(900);
  await closed.respond({ status: "SUBMITTED" });
  expect(closed.onFinished).toHaveBeenCalledOnce();
  await closed.wait(5000);
  expect(closed.sent).toHaveLength(1);

  const stopped = startRunner();
  stopped.runner.choose("one", 1);
  await stopped.wait(900);
  stop();
  await stopped.respond({ status: "SUBMITTED" });
  expect(stopped.onFinished).not.toHaveBeenCalled();
});

it("continues with the unsent answers of an earlier runner", async () => {
  const first = startRunner();
  first.runner.choose("one", 1);
  await first.wait(900);
  first.runner.choose("two", 2);
  await first.fail();
  stop();
  const unsent = first.onUnsent.mock.lastCall?.[0];

  const second = startRunner({ unsent });
  expect(second.runner.view()).toMatchObject({ answers: { one: 1, two: 2 }, saveState: "dirty" });
  await second.wait(900);
  expect(second.sent).toEqual(first.sent);
  await second.respond();
  await second.wait(350);
  expect(second.sent[1]).toMatchObject({ version: 2, answers: { one: 1, two: 2 } });
  await second.respond();
  expect(second.onUnsent).toHaveBeenLastCalledWith(undefined);
});
