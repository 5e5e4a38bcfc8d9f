import { beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../api/apiError";
import { Loader, type LoadRules, type LoadState } from "./Loader";

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

const settle = () => vi.advanceTimersByTimeAsync(0);

/** A screen whose requests end only with `respond` or `fail`. They are numbered from 0. */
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
    respond(n: number, text: string) {
      requests[n]?.done(text);
      return settle();
    },
    fail(n: number, failure = new ApiError("Brak sieci")) {
      requests[n]?.fail(failure);
      return settle();
    },
    hold(holdReloads: boolean) {
      loader.rules = { ...loader.rules, holdReloads };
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
    async ({ go, respond }) => {
      await go("/second");
      await respond(1, "second");
      await respond(0, "first");
    },
    { data: "second", dataKey: "/second", busy: false },
  ],
  [
    "ignores a late response of an earlier request",
    {},
    async ({ loader, respond }) => {
      void loader.reload();
      await respond(1, "new");
      await respond(0, "old");
    },
    { data: "new", busy: false },
  ],
  [
    "removes the data after a failure",
    {},
    async ({ loader, respond, fail }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "can keep the data after a failure",
    { onFailure: "keep" },
    async ({ loader, respond, fail }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      await fail(1);
    },
    { data: "old", error: "Brak sieci" },
  ],
  [
    "keeps no data that the user may no longer see",
    { onFailure: "keep", keepLast: true },
    async ({ loader, respond, fail }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      await fail(1, new ApiError("Nie masz uprawnień.", 403));
    },
    { data: undefined, error: "Nie masz uprawnień." },
  ],
  [
    "doesn't keep another key's data after a failure",
    { onFailure: "keep" },
    async ({ go, respond, fail }) => {
      await respond(0, "old");
      await go("/second");
      await fail(1);
    },
    { data: undefined, error: "Brak sieci" },
  ],
  [
    "can merge a response into the data of the same key",
    { merge: (shown, response) => `${shown}, ${response}` },
    async ({ loader, respond }) => {
      await respond(0, "one");
      void loader.reload();
      await respond(1, "two");
    },
    { data: "one, two" },
  ],
  [
    "doesn't reload after an event while there is unsaved input",
    { holdReloads: true },
    async ({ loader, respond }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      await settle();
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "ignores a reload after an event if the user has begun to type meanwhile",
    {},
    async ({ loader, respond, hold }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      hold(true);
      await respond(1, "new");
    },
    { data: "old", stale: true, busy: false },
  ],
  [
    "reloads once the unsaved input is gone",
    { holdReloads: true },
    async ({ loader, respond, hold }) => {
      await respond(0, "old");
      loader.reloadAfterEvent();
      hold(false);
      loader.release();
      await respond(1, "new");
    },
    { data: "new", stale: false },
  ],
])("%s", async (_why, rules, act, expected) => {
  const screen = openScreen(rules);
  await settle();
  await act(screen);
  expect(screen.state()).toMatchObject(expected);
});

it("sends only one more request after several events during a request", async () => {
  const { loader, requests, respond } = openScreen({});
  await settle();
  for (let event = 0; event < 5; event++) loader.reloadAfterEvent();
  await respond(0, "one");
  await respond(1, "two");
  expect(requests).toHaveLength(2);
});
