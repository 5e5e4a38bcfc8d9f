import { beforeEach, expect, it, vi } from "vitest";
import type { InputState } from "./leaving";

/** Fake elements that only know what they contain. */
const element = (...inside: unknown[]) => {
  const own = { contains: (other: unknown) => other === own || inside.includes(other) };
  return own as unknown as Element;
};
const field = element();
const dialog = element(field);
const page = element(field, dialog);

beforeEach(() => {
  vi.resetModules();
  vi.stubGlobal("document", { documentElement: page });
  return () => vi.unstubAllGlobals();
});

/** Leaves a form in this state; `answer` is the user's, if they are asked. */
async function leave(
  state: InputState,
  answer: boolean,
  [within, how]: Parameters<typeof import("./leaving").mayLeave> = [],
) {
  const { guardInput, leaveQuestion, mayLeave } = await import("./leaving");
  const drop = vi.fn();
  guardInput({ element: () => field, state: () => state, drop });
  let asked = 0;
  leaveQuestion.follow(() => {
    const question = leaveQuestion.read();
    if (!question) return;
    asked += 1;
    question.answer(answer);
  });
  const leaves = await mayLeave(within, how);
  return { leaves, asked, dropped: drop.mock.calls.length };
}

it.each<
  [string, InputState, boolean, Parameters<typeof leave>[2], Awaited<ReturnType<typeof leave>>]
>([
  ["nothing typed, no question", "unchanged", false, [], { leaves: true, asked: 0, dropped: 0 }],
  ["what waits needs no question", "waiting", false, [], { leaves: true, asked: 0, dropped: 0 }],
  ["the user stays with their text", "changed", false, [], { leaves: false, asked: 1, dropped: 0 }],
  ["the user leaves it behind", "changed", true, [], { leaves: true, asked: 1, dropped: 1 }],
  [
    "a dialog asks for what is inside alone",
    "changed",
    false,
    [element()],
    { leaves: true, asked: 0, dropped: 0 },
  ],
  [
    "signing out drops what waits, too",
    "waiting",
    true,
    [undefined, { forGood: true }],
    { leaves: true, asked: 1, dropped: 1 },
  ],
  [
    "signing out asks for what waits on another screen",
    "unchanged",
    false,
    [undefined, { forGood: true, waitsElsewhere: true }],
    { leaves: false, asked: 1, dropped: 0 },
  ],
])("%s", async (_why, state, answer, leaving, expected) => {
  expect(await leave(state, answer, leaving)).toEqual(expected);
});

it("asks once, however often the user wants to leave", async () => {
  const { guardInput, leaveQuestion, mayLeave } = await import("./leaving");
  guardInput({ element: () => field, state: () => "changed", drop() {} });
  leaveQuestion.follow(() => {});
  const first = mayLeave();
  expect(await mayLeave()).toBe(false);
  leaveQuestion.read()?.answer(true);
  expect(await first).toBe(true);
});
