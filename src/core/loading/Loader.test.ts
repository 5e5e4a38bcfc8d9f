import { beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../api/apiError";
import { Loader, type LoadRules, type LoadState } from "./Loader";

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const settle = () => vi.advanceTimersByTimeAsync(0);

/** A screen whose responses arrive when the test says so: the `n`th request, counted from 0. */
function openScreen(rules: LoadRules<string>) {
  let state: LoadState<string> = { error: "", busy: false, stale: false };
  const requests: { done: (text: string) => void; fail: (failure: Error) => void }[] = [];
  const read = () =>
    new Promise<string>((done, fail) => {
      requests.push({ done, fail });
    });
  const loader = new Loader(state, { read, ...rules }, (next) => {
    state = next;
  });
  let close = loader.open("/first");
  return {
    loader,
    requests,
    state: () => state,
    go(key: string) {
      close();
      close = loader.open(key);
      return settle();
    },
    answer(n: number, text: string) {
      requests[n]?.done(text);
      return settle();
    },
    fail(n: number) {
      requests[n]?.fail(new ApiError("Brak sieci"));
      return settle();
    },
    hold(hold: boolean) {
      loader.rules = { ...loader.rules, hold };
    },
  };
}

type Screen = ReturnType<typeof openScreen>;

it.each<
  [string, LoadRules<string>, (screen: Screen) => Promise<unknown>, Partial<LoadState<string>>]
>([
  [
    "ignores a late response for an earlier key",
    {},
    async ({ go, answer }) => {
      await go("/second");
      await answer(1, "second");
      await answer(0, "first");
    },
    { data: "second", dataKey: "/second", busy: false },
  ],
  [
    "ignores a late response of an earlier request",
    {},
    async ({ loader, answer }) => {
      void loader.reload();
      await answer(1, "new");
      await answer(0, "old");
    },
    { data: "new", busy: false },
  ],
  [
    "removes the data after a failure",
    {},
    async ({ loader, answer, fail }) => {
      await answer(0, "old");
      loader.reloadAfterEvent();
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "can keep the data after a failure",
    { onFailure: "keep" },
    async ({ loader, answer, fail }) => {
      await answer(0, "old");
      loader.reloadAfterEvent();
      await fail(1);
    },
    { data: "old", error: "Brak sieci" },
  ],
  [
    "doesn't keep another key's data after a failure",
    { onFailure: "keep" },
    async ({ go, answer, fail }) => {
      await answer(0, "old");
      await go("/second");
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "can merge a response into the data of the same key",
    { join: (shown, answer) => `${shown}, ${answer}` },
    async ({ loader, answer }) => {
      await answer(0, "one");
      void loader.reload();
      await answer(1, "two");
    },
    { data: "one, two" },
  ],
  [
    "doesn't reload after an event while there is unsaved input",
    { hold: true },
    async ({ loader, answer }) => {
      await answer(0, "old");
      loader.reloadAfterEvent();
      await settle();
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "ignores a reload after an event if the user has begun to type meanwhile",
    {},
    async ({ loader, answer, hold }) => {
      await answer(0, "old");
      loader.reloadAfterEvent();
      hold(true);
      await answer(1, "new");
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "reloads once the unsaved input is gone",
    { hold: true },
    async ({ loader, answer, hold }) => {
      await answer(0, "old");
      loader.reloadAfterEvent();
      hold(false);
      loader.release();
      await answer(1, "new");
    },
    { data: "new", stale: false },
  ],
])("%s", async (_why, rules, act, expected) => {
  const screen = openScreen(rules);
  await settle();
  await act(screen);
  expect(screen.state()).toMatchObject(expected);
});

it("sends one more request after any number of events during a request", async () => {
  const { loader, requests, answer } = openScreen({});
  await settle();
  for (let change = 0; change < 5; change++) loader.reloadAfterEvent();
  await answer(0, "one");
  await answer(1, "two");
  expect(requests).toHaveLength(2);
});
