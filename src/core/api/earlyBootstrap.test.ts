import { readFileSync } from "node:fs";
import { runInThisContext } from "node:vm";
import { afterEach, expect, it, vi } from "vitest";
import { takeEarlyBootstrap } from "./earlyBootstrap";

const firstScript = readFileSync("public/first.js", "utf8");

/**
 * Runs `public/first.js` at an address. `onRequest` is called when the script sends its request.
 */
function openPage(pathname: string, onRequest = (_page: { cookie: string }) => {}) {
  const page = { cookie: "vs_csrf=a", documentElement: { dataset: {} }, addEventListener() {} };
  const send = vi.fn(async (_address: string, _options: RequestInit) => {
    onRequest(page);
    return new Response("{}");
  });
  const globals = {
    window: globalThis,
    document: page,
    location: { pathname, search: "" },
    history: { state: null },
    addEventListener() {},
    fetch: send,
    vsBootstrap: undefined,
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  runInThisContext(firstScript);
  return send;
}

afterEach(() => vi.unstubAllGlobals());

it.each([
  ["/app", "pl"],
  ["/en/app/grades", "en"],
  ["/application", undefined],
  ["/en/logowanie", undefined],
])("at %s the page requests the user's data in this language: %s", (pathname, language) => {
  const [request] = openPage(pathname).mock.calls;
  expect(request && new Headers(request[1].headers).get("Accept-Language")).toBe(language);
  expect(takeEarlyBootstrap("/bootstrap") !== undefined).toBe(language !== undefined);
});

it("ignores the response if a colleague signed in during the request", () => {
  openPage("/app", (page) => {
    page.cookie = "vs_csrf=of-a-colleague";
  });
  expect(takeEarlyBootstrap("/bootstrap")).toBeUndefined();
});
