import { beforeEach, expect, it, vi } from "vitest";
import type { InputState } from "../unsaved/leaving";

/** A browser's history. As in a real one, `go` returns before the browser has moved. */
function openBrowser(address: string) {
  const entries = [{ address, state: null as unknown }];
  let at = 0;
  const moves: number[] = [];
  const write = (state: unknown, address = entries[at]?.address ?? "") => {
    entries[at] = { address, state };
  };
  const pushState = (state: unknown, _title: string, address: string) => {
    entries.splice(at + 1);
    at += 1;
    write(state, address);
  };
  const url = () => new URL(entries[at]?.address ?? "", "https://school.example");
  vi.stubGlobal("history", {
    get state() {
      return entries[at]?.state;
    },
    pushState,
    replaceState: (state: unknown, _title: string, address?: string) => write(state, address),
    go: (steps: number) => moves.push(steps),
  });
  vi.stubGlobal("location", {
    get pathname() {
      return url().pathname;
    },
    get search() {
      return url().search;
    },
    get hash() {
      return url().hash;
    },
  });
  return {
    address: () => entries[at]?.address,
    /** What a press on a plain `#` link does. */
    jump: (hash: string) => pushState(null, "", url().pathname + url().search + hash),
    /** The moves that the page has requested and the browser has not made yet. */
    moves,
    /** Moves if that entry exists. Returns whether it does. */
    move(steps: number) {
      if (!entries[at + steps]) return false;
      at += steps;
      return true;
    },
  };
}

async function openPage(address: string, beforeStart = () => {}) {
  const { guardInput, leaveQuestion } = await import("../unsaved/leaving");
  const { guardHistory } = await import("./guardHistory");
  const browser = openBrowser(address);
  const page = { shown: address, input: "unchanged" as InputState, questions: 0 };
  let isSending = false;
  const element = {} as Element;
  vi.stubGlobal("document", { documentElement: { contains: () => true } });
  guardInput({
    element: () => element,
    state: () => (isSending ? "changed" : page.input),
    drop() {
      page.input = "unchanged";
    },
  });
  leaveQuestion.subscribe(() => {
    if (leaveQuestion.read()) page.questions += 1;
  });
  const guarded = guardHistory(() => {
    page.shown = browser.address() ?? "";
  });
  beforeStart();
  guarded.start();
  const settle = async () => {
    for (let step = browser.moves.shift(); step; step = browser.moves.shift()) {
      if (browser.move(step)) void guarded.follow();
      await Promise.resolve();
    }
  };
  return {
    page,
    browser,
    /** The input is being sent, so it stays `changed` even after the user has discarded it. */
    send() {
      isSending = true;
    },
    open: (to: string) => guarded.write("pushState", to, null),
    async jump(hash: string) {
      browser.jump(hash);
      void guarded.follow();
      await settle();
    },
    /** Presses Back (-1) or Forward (1), several times before the page can react to the first. */
    async press(...steps: number[]) {
      for (const step of steps) {
        if (browser.move(step)) void guarded.follow();
      }
      await settle();
    },
    async answer(leaves: boolean) {
      leaveQuestion.read()?.answer(leaves);
      await new Promise((resolve) => setTimeout(resolve));
      await settle();
    },
  };
}

beforeEach(() => {
  vi.resetModules();
  return () => vi.unstubAllGlobals();
});

it("asks before the user leaves a page with unsaved input, but not for `#` links within it", async () => {
  const { page, browser, open, jump, press, answer } = await openPage("/cennik");
  open("/kontakt?dla=szkoly");
  page.input = "changed";
  await jump("#formularz");
  await jump("#vx-main");
  await press(-1);
  await press(-1);
  expect(page).toEqual({ shown: "/kontakt?dla=szkoly", input: "changed", questions: 0 });

  await press(-1);
  expect(page.questions).toBe(1);
  expect(browser.address(), "the address is that of the screen").toBe("/kontakt?dla=szkoly");
  await answer(false);
  expect(page).toMatchObject({ shown: "/kontakt?dla=szkoly", input: "changed" });

  await press(-1);
  await answer(true);
  expect(page).toEqual({ shown: "/cennik", input: "unchanged", questions: 2 });
  expect(browser.address()).toBe("/cennik");
  await press(1);
  expect(page.shown).toBe("/kontakt?dla=szkoly");
});

it("shows the address to which the browser moved while the first screen was rendering", async () => {
  const { page, press } = await openPage("/app/grades", () =>
    history.pushState({ key: "next", place: 1 }, "", "/app/messages"),
  );
  expect(page.shown).toBe("/app/messages");
  await press(-1);
  expect(page.shown).toBe("/app/grades");
});

it("asks only once about input that is being sent", async () => {
  const { page, open, send, press, answer } = await openPage("/cennik");
  open("/kontakt");
  send();
  await press(-1);
  await answer(true);
  expect(page).toMatchObject({ shown: "/cennik", questions: 1 });
});

it.each<[string, InputState, number[]]>([
  ["Back and Forward at once", "unchanged", [-1, 1]],
  ["Back and Forward at once, with unsaved input", "changed", [-1, 1]],
  ["Back twice, with unsaved input", "changed", [-1, -1]],
])("shows the screen of the current address after %s", async (_what, input, steps) => {
  const { page, browser, open, press, answer } = await openPage("/app/start");
  for (const next of ["/app/grades", "/app/messages", "/app/lessons", "/app/tasks"]) open(next);
  await press(-1);
  await press(-1);
  page.input = input;
  await press(...steps);
  await answer(false);
  expect([page.shown, browser.address()]).toEqual(["/app/messages", "/app/messages"]);

  await press(-1);
  await answer(true);
  expect([page.shown, browser.address()]).toEqual(["/app/grades", "/app/grades"]);
});
