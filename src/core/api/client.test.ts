import { beforeEach, expect, it, vi } from "vitest";
import { tabEntries } from "../testing/tabEntries";

const page = { cookie: "", documentElement: { lang: "pl" } };
const device = { onLine: true };
const send = vi.fn<(address: string, options: RequestInit) => Promise<Response>>();
let entries: Record<string, string>;

const json = (value: unknown, status = 200) => new Response(JSON.stringify(value), { status });
const sentHeaders = () => send.mock.lastCall?.[1].headers as Headers;

/** The client module, as a freshly loaded page has it. */
async function openClient() {
  vi.resetModules();
  return {
    ...(await import("./client")),
    ...(await import("./session")),
    ...(await import("./signInGuard")),
    ...(await import("../locale/locale")),
  };
}

beforeEach(() => {
  page.cookie = "";
  device.onLine = true;
  entries = tabEntries();
  send.mockReset().mockImplementation(async () => json({}));
  vi.stubGlobal("document", page);
  vi.stubGlobal("navigator", device);
  vi.stubGlobal("sessionStorage", entries);
  vi.stubGlobal("fetch", send);
  return () => vi.unstubAllGlobals();
});

it("sends writes with the first CSRF value that it finds, and reads without one", async () => {
  const { apiFetch, apiSend, storeSession } = await openClient();
  await apiFetch("/records/grades");
  expect(sentHeaders().has("X-CSRF-Token")).toBe(false);
  await apiFetch("/records/grades", { method: "head" });
  expect(sentHeaders().has("X-CSRF-Token")).toBe(false);

  await apiSend("/records/grades", {});
  expect(sentHeaders().get("X-CSRF-Token")).toBe("");
  entries.vs_csrf = "of-the-tab";
  await apiSend("/records/grades", {}, "PUT");
  expect(sentHeaders().get("X-CSRF-Token")).toBe("of-the-tab");
  page.cookie = "other=1; vs_csrf=of%20the-cookie=cut; vs_csrf=second";
  await apiSend("/records/grades", {}, "DELETE");
  expect(sentHeaders().get("X-CSRF-Token")).toBe("of%20the-cookie");
  await storeSession({ csrf: "of-the-sign-in" });
  await apiSend("/records/grades", {});
  expect(sentHeaders().get("X-CSRF-Token")).toBe("of-the-sign-in");
});

it("replaces the caller's headers for language and content type", async () => {
  const { apiFetch, apiSend, rememberLocale } = await openClient();
  rememberLocale("en");
  const headers = { "Accept-Language": "de", "Content-Type": "text/plain", "X-Own": "kept" };
  await apiFetch("/records/grades", { method: "POST", body: "{}", headers });
  expect(Object.fromEntries(sentHeaders())).toMatchObject({
    "accept-language": "en",
    "content-type": "application/json",
    "x-own": "kept",
  });

  await apiFetch("/imports", { method: "POST", body: new FormData() });
  expect(sentHeaders().has("Content-Type")).toBe(false);
  await apiSend("/auth/logout");
  expect(sentHeaders().has("Content-Type")).toBe(false);
  expect(send.mock.lastCall).toMatchObject([
    "/api/v1/auth/logout",
    { credentials: "include", cache: "no-store" },
  ]);
});

it.each([
  ["/records/grades", 30],
  ["/ai/chat", 105],
  ["/assessment/rubric", 105],
  ["/assessment/rubric?draft=1", 30],
  ["/studio/speech", 105],
  ["/paper/sheets/7/scan", 90],
  ["/paper/sheets/7/scan/pages", 30],
  ["/paper/sheets/a/b/scan", 30],
  ["/export/journal.xml", 600],
  ["/school-years/7/close", 600],
  ["/school-years/7/archives/8.json", 600],
  ["/school-years/7/reopen", 30],
  ["/import/7/commit", 600],
  ["/import/preview", 30],
])("gives a request to %s a time-out of %i seconds", async (path, seconds) => {
  const { timeoutOf } = await openClient();
  expect(timeoutOf(path)).toBe(seconds * 1000);
});

it.each([
  [
    "an error of the server",
    json({ error: "Zła data.", code: "BAD", issues: [{ path: "data.date", message: "?" }] }, 400),
    { message: "Zła data.", status: 400, code: "BAD", issues: [{ path: "data.date" }] },
  ],
  [
    "an error whose issues are not a list",
    json({ error: "Zła data.", issues: "date" }, 400),
    { issues: undefined },
  ],
  [
    "a response without a message",
    json({ error: "" }, 409),
    { message: "Nie udało się połączyć z serwerem.", status: 409 },
  ],
  ["a response that is null", json(null, 500), { message: "Nie udało się połączyć z serwerem." }],
  [
    "a response that is not JSON",
    new Response("<h1>Bad gateway</h1>", { status: 502 }),
    { message: "Serwer nie zwrócił poprawnej odpowiedzi.", status: 502 },
  ],
])("rejects with an ApiError after %s", async (_case, response, error) => {
  const { apiFetch } = await openClient();
  send.mockResolvedValue(response);
  await expect(apiFetch("/records/grades")).rejects.toMatchObject({ name: "ApiError", ...error });
});

it("has different messages for an offline device and an unreachable server", async () => {
  const { apiFetch } = await openClient();
  send.mockRejectedValue(new TypeError("Failed to fetch"));
  await expect(apiFetch("/records/grades")).rejects.toMatchObject({
    message: "Nie udało się połączyć. Spróbuj ponownie za chwilę.",
    status: undefined,
  });
  device.onLine = false;
  await expect(apiFetch("/records/grades")).rejects.toThrow("Jesteś offline.");
});

it("aborts a request when its caller does", async () => {
  const { apiFetch } = await openClient();
  send.mockImplementation(
    (_address, { signal }) =>
      new Promise((_, reject) => {
        signal?.addEventListener("abort", () => reject(signal.reason));
      }),
  );
  const caller = new AbortController();
  const request = apiFetch("/records/grades", { signal: caller.signal });
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  caller.abort();
  await expect(request).rejects.toMatchObject({ name: "ApiError" });
});

it.each([
  ["an expired session", "/bootstrap", 401, true],
  ["a refused PIN", "/auth/pin", 401, true],
  ["a refused password", "/auth/login", 401, false],
  ["a missing permission", "/records/register", 403, false],
  ["signing out", "/auth/logout", 200, true],
  ["signing out everywhere", "/auth/logout-all", 200, true],
  ["a failure to sign out", "/auth/logout", 500, false],
])("%s (%s returns %i) removes the user's data: %s", async (_case, path, status, removes) => {
  const { apiFetch, csrfValue, storeSession, authHeaders } = await openClient();
  await storeSession({ csrf: "c", token: "t" });
  Object.assign(entries, {
    vs_assignment: "{}",
    vs_excuse_draft: "Był chory",
    "vs_push_probe:7": "{}",
    "corvanta-assistant:7": "[]",
    "of-another-program": "1",
  });
  send.mockResolvedValue(json({}, status));
  await apiFetch(path).catch(() => {});

  expect(csrfValue()).toBe(removes ? "" : "c");
  expect((await authHeaders()).Authorization).toBe(removes ? undefined : "Bearer t");
  expect(Object.keys(entries).length).toBe(removes ? 1 : 6);
  expect(entries["of-another-program"]).toBe("1");
});

it.each([
  ["a late 401", "/bootstrap", 401],
  ["a late response to signing out", "/auth/logout", 200],
])("%s for the previous user leaves the next user signed in", async (_case, path, status) => {
  const { apiFetch, csrfValue, storeSession } = await openClient();
  await storeSession({ csrf: "previous" });
  let respond = (_: Response) => {};
  send.mockReturnValue(
    new Promise((resolve) => {
      respond = resolve;
    }),
  );
  const request = apiFetch(path).catch(() => {});
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  await storeSession({ csrf: "next" });
  respond(json({}, status));
  await request;
  expect(csrfValue()).toBe("next");
});

it.each([
  ["a read is rejected", "GET", 200, "Inne konto."],
  ["a write that the server accepted succeeds", "POST", 200, undefined],
  ["a write that the server refused names the other account", "POST", 403, "Inne konto."],
])("if a colleague signs in in another tab, %s", async (_what, method, status, error) => {
  const { apiFetch, guardSignIn, confirmSignIn } = await openClient();
  page.cookie = "vs_csrf=own";
  await confirmSignIn("own");
  guardSignIn({
    checkUser: () => Promise.reject(new Error("Inne konto.")),
    onSessionLost: () => {},
  });
  send.mockImplementation(async () => {
    page.cookie = "vs_csrf=of-a-colleague";
    return json({}, status);
  });
  const outcome = await apiFetch("/records/grades", { method }).then(() => undefined, String);
  expect(outcome).toBe(error && `Error: ${error}`);

  send.mockClear();
  await expect(apiFetch("/records/grades", { method })).rejects.toThrow("Inne konto.");
  expect(send, "nothing more is sent").not.toHaveBeenCalled();
});

it("keeps the earlier values if a sign-in response lacks new ones", async () => {
  const { authHeaders, storeSession } = await openClient();
  await storeSession({ csrf: "c", token: "t" });
  await storeSession({ csrf: "", token: "" });
  expect(await authHeaders()).toEqual({ "X-CSRF-Token": "c", Authorization: "Bearer t" });
});

it("works while the browser blocks storage", async () => {
  const { apiSend, clearSession, storeSession } = await openClient();
  vi.stubGlobal(
    "sessionStorage",
    new Proxy(
      {},
      {
        get() {
          throw new DOMException("denied", "SecurityError");
        },
      },
    ),
  );
  await storeSession({ csrf: "c" });
  await apiSend("/records/grades", {});
  expect(sentHeaders().get("X-CSRF-Token")).toBe("c");
  await clearSession();
  await apiSend("/records/grades", {});
  expect(sentHeaders().get("X-CSRF-Token")).toBe("");
});

it("uses the page's early bootstrap response only once, and only for the same sign-in", async () => {
  const { apiJson } = await openClient();
  const stubEarlyBootstrap = (cookies: string, response: Promise<Response>) =>
    vi.stubGlobal("vsBootstrap", { cookies, response });
  send.mockImplementation(async () => json("new"));

  page.cookie = "vs_csrf=a";
  stubEarlyBootstrap(page.cookie, Promise.resolve(json("early")));
  expect(await apiJson("/dashboard/teacher")).toBe("new");
  expect([await apiJson("/bootstrap"), await apiJson("/bootstrap")]).toEqual(["early", "new"]);
  stubEarlyBootstrap("vs_csrf=of-a-colleague", Promise.resolve(json("early")));
  expect(await apiJson("/bootstrap")).toBe("new");
  stubEarlyBootstrap(page.cookie, Promise.resolve(json({ error: "Zaloguj się." }, 401)));
  await expect(apiJson("/bootstrap")).rejects.toThrow("Zaloguj się.");
  stubEarlyBootstrap(page.cookie, Promise.reject(new TypeError("Failed to fetch")));
  await expect(apiJson("/bootstrap")).rejects.toThrow("Nie udało się połączyć");
});
