import { readFileSync } from "node:fs";
import { runInThisContext } from "node:vm";
import { afterEach, expect, it, vi } from "vitest";
import { answerToPage } from "./pageQuestion";

const firstScript = readFileSync("public/first.js", "utf8");

/**
 * Runs the page's first script at an address; `onQuestion` runs while its request is on the way.
 */
function openPage(pathname: string, onQuestion = (_page: { cookie: string }) => {}) {
  const page = { cookie: "vs_csrf=a", documentElement: { dataset: {} }, addEventListener() {} };
  const ask = vi.fn(async (_address: string, _options: RequestInit) => {
    onQuestion(page);
    return new Response("{}");
  });
  const globals = {
    window: globalThis,
    document: page,
    location: { pathname, search: "" },
    history: { state: null },
    addEventListener() {},
    fetch: ask,
    vsWho: undefined,
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  runInThisContext(firstScript);
  return ask;
}

afterEach(() => vi.unstubAllGlobals());

it.each([
  ["/app", "pl"],
  ["/en/app/grades", "en"],
  ["/application", undefined],
  ["/en/logowanie", undefined],
])("at %s the page asks who has signed in: %s", (pathname, language) => {
  const [question] = openPage(pathname).mock.calls;
  expect(question && new Headers(question[1].headers).get("Accept-Language")).toBe(language);
  expect(answerToPage("/bootstrap") !== undefined).toBe(language !== undefined);
});

it("keeps the page's answer from a colleague who signs in just as it asks", () => {
  openPage("/app", (page) => {
    page.cookie = "vs_csrf=of-a-colleague";
  });
  expect(answerToPage("/bootstrap")).toBeUndefined();
});
