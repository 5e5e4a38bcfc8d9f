import { expect, it } from "vitest";
import {
  appLinkOrNull,
  hasScreen,
  hasSignInLayout,
  matchesAddress,
  registerAppScreens,
} from "./addresses";

it.each([
  "/app/messages",
  "/app/",
  "/en/app/grades?open=7&note=Zażółć%20x",
  `/app/grades?${"x".repeat(288)}`,
])("accepts the link %s", (link) => expect(appLinkOrNull(link)).toBe(link));

it.each([
  ["no screen", "/app"],
  ["a capital letter", "/app/Messages"],
  ["a fragment", "/app/messages?open=1#top"],
  ["a second line", "/app/messages\n"],
  ["a second line in the query", "/app/messages?a=1\r\nb=2"],
  ["a path that leaves the application", "/app/../logowanie"],
  ["another path", "/logowanie"],
  ["another host", "//app/messages"],
  ["a scheme", "https://example.com/app/messages"],
  ["more than 300 characters", `/app/grades?${"x".repeat(289)}`],
  ["a list instead of a text", ["/app/messages"]],
])("rejects a link with %s", (_what, link) => expect(appLinkOrNull(link)).toBeNull());

it("knows which links lead to a screen", () => {
  registerAppScreens(["grades", "quiz/:id"]);
  const paths = [
    "/app/grades?open=1",
    "/app/quiz/7",
    "/logowanie",
    "/prywatnosc",
    "/app/board",
    "/nieznana",
  ];
  expect(paths.filter(hasScreen)).toEqual(paths.slice(0, 4));
});

it.each([
  ["/prywatnosc", true],
  ["/Prywatnosc//", true],
  ["/prywatno%73c", true],
  ["/prywatnosc%", false],
  ["/prywatnosc/7", false],
])("matches %s as the router does: %s", (path, matches) =>
  expect(matchesAddress("/prywatnosc", path)).toBe(matches),
);

it("gives sign-in pages their layout, also with a slash at the end", () => {
  const paths = ["/logowanie/", "/pomoc", "/wiedza/pierwszy-pilotaz/", "/cennik", "/wiedza/"];
  expect(paths.filter(hasSignInLayout)).toEqual(paths.slice(0, 3));
});
