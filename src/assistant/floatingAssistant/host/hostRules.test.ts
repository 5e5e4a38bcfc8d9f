import { expect, it, vi } from "vitest";
import type { Role } from "../../../core/school/roles";
import {
  assistantActionLabel,
  assistantActionsForRole,
  assistantScreensForRole,
  runAssistantAction,
} from "./assistantActions";
import { wrapFetchWithAssistantAuth } from "./assistantFetch";
import { buildAssistantPageContext } from "./assistantPageContext";

it.each<[Role, screens: number, actions: number]>([
  ["STUDENT", 9, 3],
  ["PARENT", 6, 4],
  ["TEACHER", 7, 3],
  ["DIRECTOR", 7, 3],
  ["PSYCHOLOGIST", 5, 3],
  ["INSTRUCTOR", 0, 0],
  ["IT_ADMIN", 0, 0],
])("gives %s %i screens and %i actions", (role, screens, actions) => {
  expect(assistantScreensForRole(role)).toHaveLength(screens);
  expect(assistantActionsForRole(role)).toHaveLength(actions);
});

const long = "a".repeat(250);

it.each<[string, Role, string, object, string | object]>([
  [
    "a screen",
    "STUDENT",
    "navigate_to",
    { screen: "tutor" },
    { path: "/app/ai", summary: "Otwarto ekran: VeltaTutor." },
  ],
  [
    "another role's screen",
    "PARENT",
    "navigate_to",
    { screen: "tutor" },
    "Ten ekran nie jest dostępny dla Twojej roli.",
  ],
  [
    "another role's action",
    "TEACHER",
    "draft_excuse_request",
    { date: "2026-02-03" },
    "Ta akcja nie jest dostępna dla Twojej roli.",
  ],
  [
    "a title with a broken emoji and lines",
    "STUDENT",
    "open_assignment",
    { title: " Ułamki\n\u0000 &\ud83d " },
    { path: "/app/assignments?q=U%C5%82amki%20%26" },
  ],
  [
    "a long title",
    "STUDENT",
    "open_assignment",
    { title: long },
    { path: `/app/assignments?q=${long.slice(0, 200)}` },
  ],
  ["no title", "STUDENT", "open_assignment", { title: "\u0007 " }, "Brak tytułu zadania."],
  ["no topic", "PARENT", "open_help", {}, "Brak tematu pomocy."],
  [
    "a day that does not exist",
    "PARENT",
    "draft_excuse_request",
    { date: "2026-02-30" },
    "Data musi mieć format RRRR-MM-DD.",
  ],
  [
    "a date in another format",
    "PARENT",
    "draft_excuse_request",
    { date: "2026-2-3" },
    "Data musi mieć format RRRR-MM-DD.",
  ],
  [
    "an excuse without a reason",
    "PARENT",
    "draft_excuse_request",
    { date: "2026-02-03" },
    { path: "/app/excuses", draft: { date: "2026-02-03", reason: "" } },
  ],
])("runs or refuses an action: %s", (_what, role, name, given, expected) => {
  const isRefused = typeof expected === "string";
  expect(runAssistantAction(role, name, given as Record<string, unknown>)).toMatchObject(
    isRefused ? { ok: false, summary: expected } : { ok: true, ...expected },
  );
});

it("shortens a long title in an action's label, and has a label for an unknown screen", () => {
  expect(assistantActionLabel("open_assignment", { title: long })).toBe(
    `Otwórz zadanie „${long.slice(0, 80)}”`,
  );
  expect(assistantActionLabel("navigate_to", { screen: "toString" })).toBe(
    "Otwórz ekran: wybrany ekran",
  );
});

it.each([
  ["/app", "Start", "/app"],
  ["/app/", "Start", "/app"],
  ["/app/attendance-session/5?x=1", "Sprawdzanie obecności", "/app/attendance-session"],
  ["/app/constructor", "Inny ekran", "/app"],
  ["/application", "Inny ekran", "/app"],
  [`/app/${long}${long}`, "Inny ekran", "/app"],
])("describes the screen at %s to the assistant", (path, screen, route) => {
  expect(buildAssistantPageContext("VICE_DIRECTOR", path)).toEqual({
    app: "VovazEzozer",
    role: "dyrekcja",
    screen,
    route,
  });
});

it("adds the session to requests to the assistant, and to no others", async () => {
  const send = vi.fn<typeof fetch>(async () => new Response());
  const sessionHeaders = async () => ({ "X-CSRF-Token": "new", Authorization: "Bearer t" });
  const assistantFetch = wrapFetchWithAssistantAuth(
    send,
    "https://school/api/ai",
    sessionHeaders,
    true,
  );

  const elsewhere = { headers: { accept: "text/html" } };
  await assistantFetch("https://other/api/ai", elsewhere);
  expect(send).toHaveBeenLastCalledWith("https://other/api/ai", elsewhere);

  const headers = { "x-csrf-token": "old", accept: "application/json" };
  for (const call of [
    () => assistantFetch(new URL("https://school/api/ai/chat"), { headers, method: "POST" }),
    () => assistantFetch(new Request("https://school/api/ai/chat", { headers })),
  ]) {
    await call();
    const options = send.mock.lastCall?.[1];
    expect(options?.credentials).toBe("omit");
    expect(Object.fromEntries(new Headers(options?.headers))).toEqual({
      "x-csrf-token": "new",
      authorization: "Bearer t",
      accept: "application/json",
    });
  }
});

it("stops waiting for the session once the request is aborted", async () => {
  const stop = new AbortController();
  const send = vi.fn<typeof fetch>();
  const assistantFetch = wrapFetchWithAssistantAuth(
    send,
    "/api/ai",
    () => new Promise(() => {}),
    false,
  );
  const response = assistantFetch("/api/ai/chat", { method: "POST", signal: stop.signal });
  stop.abort();
  await expect(response).rejects.toThrow("aborted");
  expect(send).not.toHaveBeenCalled();
});
