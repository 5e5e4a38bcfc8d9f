import { afterAll, beforeEach, expect, it, vi } from "vitest";

const phone = vi.hoisted(() => ({ minimizeApp: vi.fn() }));
vi.mock("@capacitor/app", () => ({ App: phone }));

const back = vi.fn();
const go = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal("HTMLElement", class {});
  vi.stubGlobal("KeyboardEvent", class {});
  vi.stubGlobal("document", { activeElement: null });
  vi.stubGlobal("window", { dispatchEvent: () => true, addEventListener: () => {} });
  vi.stubGlobal("history", { back });
});
afterAll(() => vi.unstubAllGlobals());

it.each([
  ["goes back", "/app/messages", true, [1, 0, 0]],
  ["opens the start screen", "/app/messages", false, [0, 1, 0]],
  ["opens the start screen", "/start", false, [0, 1, 0]],
  ["leaves the app", "/en/app", false, [0, 0, 1]],
  ["leaves the app", "/logowanie", false, [0, 0, 1]],
])("%s at %s (canGoBack: %s)", async (_what, pathname, canGoBack, calls) => {
  vi.stubGlobal("location", { pathname });
  const { goBack } = await import("./goBack");
  await goBack(canGoBack, go);
  expect([back, go, phone.minimizeApp].map(({ mock }) => mock.calls.length)).toEqual(calls);
  if (calls[1]) expect(go).toHaveBeenCalledWith("/app", { replace: true });
});
