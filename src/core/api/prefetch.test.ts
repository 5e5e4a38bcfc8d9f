import { beforeEach, expect, it, vi } from "vitest";

const path = "/dashboard/teacher";
const page = { cookie: "", documentElement: { lang: "pl" } };
/** Numbers its responses, so a test can tell which request each belongs to. */
const school = vi.fn<() => Promise<Response>>();

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetModules();
  page.cookie = "vs_csrf=own";
  school.mockReset().mockImplementation(async () => Response.json(school.mock.calls.length));
  vi.stubGlobal("document", page);
  vi.stubGlobal("navigator", { onLine: true });
  vi.stubGlobal("sessionStorage", { getItem: () => null });
  vi.stubGlobal("fetch", school);
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

/** Opens the client, with everything that can happen around a prefetched request. */
async function openClient() {
  const { prefetch, prefetchedData, readJson, takePrefetched } = await import("./prefetch");
  const { storeSession } = await import("./session");
  let come = () => {};
  const screen = new Promise<void>((resolve) => {
    come = resolve;
  });
  return {
    ask: () => void prefetch(path).catch(() => {}),
    "ask for a screen": () => void prefetch(path, screen).catch(() => {}),
    "the screen comes": () => come(),
    arrive: () => vi.advanceTimersByTimeAsync(0),
    draw: () => prefetchedData(path),
    show: () => void takePrefetched(path),
    read: () => readJson(path).catch(() => "refused"),
    "6 seconds": () => vi.advanceTimersByTimeAsync(6000),
    "a colleague here": () => storeSession({ csrf: "theirs" }),
    "a colleague in another tab": () => {
      page.cookie = "vs_csrf=theirs";
    },
  };
}

type Step = keyof Awaited<ReturnType<typeof openClient>>;

it.each<[why: string, steps: Step[], answers: unknown[]]>([
  ["serves once, however often it is asked", ["ask", "ask", "read", "read"], [1, 2]],
  ["cannot be drawn before it is here", ["ask", "draw", "arrive", "draw"], [undefined, 1]],
  ["lasts for a second drawing", ["ask", "arrive", "draw", "draw", "read"], [1, 1, 1]],
  [
    "is gone once it is shown",
    ["ask", "arrive", "draw", "show", "draw", "read"],
    [1, undefined, 2],
  ],
  ["grows old", ["ask", "6 seconds", "6 seconds", "draw", "read"], [undefined, 2]],
  [
    "waits for a screen that takes its time",
    ["ask for a screen", "6 seconds", "6 seconds", "the screen comes", "6 seconds", "draw", "read"],
    [1, 1],
  ],
  [
    "grows old once the screen is there",
    ["ask for a screen", "the screen comes", "6 seconds", "6 seconds", "draw", "read"],
    [undefined, 2],
  ],
  [
    "does not grow old with an earlier one",
    ["ask", "6 seconds", "read", "ask", "6 seconds", "draw"],
    [1, 2],
  ],
  [
    "is not for who signs in later",
    ["ask", "arrive", "a colleague here", "draw", "read"],
    [undefined, 2],
  ],
  [
    "is not for who signs in elsewhere",
    ["ask", "arrive", "a colleague in another tab", "draw", "read"],
    [undefined, 2],
  ],
])("what was asked ahead %s", async (_why, steps, answers) => {
  const client = await openClient();
  const got: unknown[] = [];
  for (const step of steps) {
    const answer = await client[step]();
    if (step === "draw" || step === "read") got.push(answer);
  }
  expect(got).toEqual(answers);
});

it.each([
  ["asks again for an answer that says nothing", Response.json(null), 2, 2],
  ["hears once of the end of its sign-in", Response.json({}, { status: 401 }), "refused", 1],
])("whoever needs it %s", async (_why, answer, outcome, questions) => {
  const { ask, arrive, read } = await openClient();
  school.mockResolvedValueOnce(answer);
  ask();
  await arrive();
  expect(await read()).toBe(outcome);
  expect(school).toHaveBeenCalledTimes(questions);
});
