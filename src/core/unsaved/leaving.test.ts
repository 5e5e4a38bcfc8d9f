/*
 * Runs `confirmLeave` against one guarded input and checks three results together: whether the
 * user may leave, how often they were asked, and how often the input was dropped. The table covers
 * each input state, a narrower container and sign-out. The last test holds a question open to try
 * leaving a second time. Elements are fakes, since the tested code only calls `contains` on them.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { InputState } from "./leaving";

/** Fake elements that only know what they contain. */
const element = (...inside: unknown[]) => {
  // Like the DOM's `contains`, this is true for the element itself. It doesn't look into nested
  // elements, so `page` has to list `field` as well as `dialog`.
  const own = { contains: (other: unknown) => other === own || inside.includes(other) };
  return own as unknown as Element;
};
const field = element();
const dialog = element(field);
const page = element(field, dialog);

beforeEach(() => {
  // The guarded inputs and the open question live in module variables. With the reset, each test's
  // dynamic import gets an empty set instead of the previous test's inputs.
  vi.resetModules();
  vi.stubGlobal("document", { documentElement: page });
  // Vitest runs a function returned from `beforeEach` as cleanup after the test.
  return () => vi.unstubAllGlobals();
});

/** Leaves a form in this state; `answer` is the user's, if they are asked. */
async function leave(
  state: InputState,
  answer: boolean,
  [within, options]: Parameters<typeof import("./leaving").confirmLeave> = [],
) {
  const { guardInput, leaveQuestion, confirmLeave } = await import("./leaving");
  const drop = vi.fn();
  guardInput({ element: () => field, state: () => state, drop });
  let asked = 0;
  // Without a subscriber, `confirmLeave` would return true and never ask. The listener also runs
  // when the question is cleared, which must not count as asking.
  leaveQuestion.subscribe(() => {
    const question = leaveQuestion.read();
    if (!question) return;
    asked += 1;
    question.answer(answer);
  });
  const leaves = await confirmLeave(within, options);
  return { leaves, asked, dropped: drop.mock.calls.length };
}

it.each<
  [string, InputState, boolean, Parameters<typeof leave>[2], Awaited<ReturnType<typeof leave>>]
>([
  [
    "doesn't ask if nothing was typed",
    "unchanged",
    false,
    [],
    { leaves: true, asked: 0, dropped: 0 },
  ],
  [
    "doesn't ask about input that is restored later",
    "restorable",
    false,
    [],
    { leaves: true, asked: 0, dropped: 0 },
  ],
  [
    "keeps the input if the user stays",
    "changed",
    false,
    [],
    { leaves: false, asked: 1, dropped: 0 },
  ],
  [
    "drops the input if the user leaves",
    "changed",
    true,
    [],
    { leaves: true, asked: 1, dropped: 1 },
  ],
  [
    "asks only about input inside a dialog that closes",
    "changed",
    false,
    [element()],
    { leaves: true, asked: 0, dropped: 0 },
  ],
  [
    "at sign-out, also drops input that would be restored",
    "restorable",
    true,
    [undefined, { signsOut: true }],
    { leaves: true, asked: 1, dropped: 1 },
  ],
  [
    "at sign-out, also asks about unsent input of another screen",
    "unchanged",
    false,
    [undefined, { signsOut: true, hasUnsentElsewhere: true }],
    { leaves: false, asked: 1, dropped: 0 },
  ],
])("%s", async (_why, state, answer, leaving, expected) => {
  expect(await leave(state, answer, leaving)).toEqual(expected);
});

it("asks only once if the user tries to leave again", async () => {
  const { guardInput, leaveQuestion, confirmLeave } = await import("./leaving");
  guardInput({ element: () => field, state: () => "changed", drop() {} });
  leaveQuestion.subscribe(() => {});
  // Not awaited: the call runs up to its open question before it returns, so the next call already
  // finds that question and gets false.
  const first = confirmLeave();
  expect(await confirmLeave()).toBe(false);
  leaveQuestion.read()?.answer(true);
  expect(await first).toBe(true);
});
