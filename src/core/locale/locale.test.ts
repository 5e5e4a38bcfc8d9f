import { expect, it } from "vitest";
import { localeFromPath, localePath, stripLocalePrefix } from "./locale";

it.each([
  ["/en", "en", "/"],
  ["/en/", "en", "/"],
  ["/en/app/grades", "en", "/app/grades"],
  ["/", "pl", "/"],
  ["/english", "pl", "/english"],
  ["/enrol/en", "pl", "/enrol/en"],
  ["/EN/app", "pl", "/EN/app"],
])("%s has the language %s and the path %s", (path, locale, shown) => {
  expect([localeFromPath(path), stripLocalePrefix(path)]).toEqual([locale, shown]);
});

it("adds the prefix only to English addresses", () => {
  const paths = ["/", "/app/grades"];
  expect(paths.map((path) => localePath(path, "en"))).toEqual(["/en", "/en/app/grades"]);
  expect(paths.map((path) => localePath(path, "pl"))).toEqual(paths);
});
