import { beforeEach, expect, it, vi } from "vitest";

const path = "/dashboard/teacher";
const page = { cookie: "", documentElement: { lang: "pl" } };
/** Numbers its responses, so a test can tell which request each belongs to. */
const server = vi.fn<() => Promise<Response>>();

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetModules();
  page.cookie = "vs_csrf=own";
  server.mockReset().mockImplementation(async () => Response.json(server.mock.calls.length));
  vi.stubGlobal("document", page);
  vi.stubGlobal("navigator", { onLine: true });
  vi.stubGlobal("sessionStorage", { getItem: () => null });
  vi.stubGlobal("fetch", server);
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

/** Returns the steps that a test can make around a prefetched request. */
async function openClient() {
  const { prefetch, prefetchedData, readJson, takePrefetched } = await import("./prefetch");
  const { storeSession } = await import("./session");
  let finishScreen = () => {};
  const screen = new Promise<void>((resolve) => {
    finishScreen = resolve;
  });
  return {
    prefetch: () => void prefetch(path).catch(() => {}),
    "prefetch for a screen": () => void prefetch(path, screen).catch(() => {}),
    "the screen has loaded": () => finishScreen(),
    respond: () => vi.advanceTimersByTimeAsync(0),
    render: () => prefetchedData(path),
    mount: () => void takePrefetched(path),
    read: () => readJson(path).catch(() => "refused"),
    "6 seconds": () => vi.advanceTimersByTimeAsync(6000),
    "a colleague signs in here": () => storeSession({ csrf: "theirs" }),
    "a colleague signs in in another tab": () => {
      page.cookie = "vs_csrf=theirs";
    },
  };
}

type Step = keyof Awaited<ReturnType<typeof openClient>>;

it.each<[why: string, steps: Step[], results: unknown[]]>([
  ["is used once, even if prefetched twice", ["prefetch", "prefetch", "read", "read"], [1, 2]],
  [
    "can't be rendered before it arrives",
    ["prefetch", "render", "respond", "render"],
    [undefined, 1],
  ],
  [
    "is still there if React renders twice",
    ["prefetch", "respond", "render", "render", "read"],
    [1, 1, 1],
  ],
  [
    "is gone once a screen has mounted with it",
    ["prefetch", "respond", "render", "mount", "render", "read"],
    [1, undefined, 2],
  ],
  ["expires", ["prefetch", "6 seconds", "6 seconds", "render", "read"], [undefined, 2]],
  [
    "doesn't expire while its screen loads",
    [
      "prefetch for a screen",
      "6 seconds",
      "6 seconds",
      "the screen has loaded",
      "6 seconds",
      "render",
      "read",
    ],
    [1, 1],
  ],
  [
    "expires after its screen has loaded",
    ["prefetch for a screen", "the screen has loaded", "6 seconds", "6 seconds", "render", "read"],
    [undefined, 2],
  ],
  [
    "doesn't expire with an earlier one for the same path",
    ["prefetch", "6 seconds", "read", "prefetch", "6 seconds", "render"],
    [1, 2],
  ],
  [
    "is not shown to the next user",
    ["prefetch", "respond", "a colleague signs in here", "render", "read"],
    [undefined, 2],
  ],
  [
    "is not shown to a user who signed in in another tab",
    ["prefetch", "respond", "a colleague signs in in another tab", "render", "read"],
    [undefined, 2],
  ],
])("a prefetched response %s", async (_why, steps, results) => {
  const client = await openClient();
  const got: unknown[] = [];
  for (const step of steps) {
    const result = await client[step]();
    if (step === "render" || step === "read") got.push(result);
  }
  expect(got).toEqual(results);
});

it.each([
  ["requests the data again if null was prefetched", Response.json(null), 2, 2],
  [
    "gets a prefetched 401 without another request",
    Response.json({}, { status: 401 }),
    "refused",
    1,
  ],
])("a screen %s", async (_why, response, result, requests) => {
  const { prefetch, respond, read } = await openClient();
  server.mockResolvedValueOnce(response);
  prefetch();
  await respond();
  expect(await read()).toBe(result);
  expect(server).toHaveBeenCalledTimes(requests);
});
