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
    "an answer for an earlier key is dropped, however late it comes",
    {},
    async ({ go, answer }) => {
      await go("/second");
      await answer(1, "second");
      await answer(0, "first");
    },
    { data: "second", of: "/second", busy: false },
  ],
  [
    "the newest load wins",
    {},
    async ({ loader, answer }) => {
      void loader.reload();
      await answer(1, "new");
      await answer(0, "old");
    },
    { data: "new", busy: false },
  ],
  [
    "a failure drops what was shown",
    {},
    async ({ loader, answer, fail }) => {
      await answer(0, "old");
      loader.follow();
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "a failure can keep it",
    { onFailure: "keep" },
    async ({ loader, answer, fail }) => {
      await answer(0, "old");
      loader.follow();
      await fail(1);
    },
    { data: "old", error: "Brak sieci" },
  ],
  [
    "another key's failure shows nothing of the last one's data",
    { onFailure: "keep" },
    async ({ go, answer, fail }) => {
      await answer(0, "old");
      await go("/second");
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "an answer joins what is shown of the same key",
    { join: (shown, answer) => `${shown}, ${answer}` },
    async ({ loader, answer }) => {
      await answer(0, "one");
      void loader.reload();
      await answer(1, "two");
    },
    { data: "one, two" },
  ],
  [
    "news wait behind unsaved input",
    { hold: true },
    async ({ loader, answer }) => {
      await answer(0, "old");
      loader.follow();
      await settle();
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "input that began while news were on their way is worth more than they are",
    {},
    async ({ loader, answer, hold }) => {
      await answer(0, "old");
      loader.follow();
      hold(true);
      await answer(1, "new");
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "what was missed loads once the input is gone",
    { hold: true },
    async ({ loader, answer, hold }) => {
      await answer(0, "old");
      loader.follow();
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

it("asks once more for any number of changes during a request", async () => {
  const { loader, requests, answer } = openScreen({});
  await settle();
  for (let change = 0; change < 5; change++) loader.follow();
  await answer(0, "one");
  await answer(1, "two");
  expect(requests).toHaveLength(2);
});
