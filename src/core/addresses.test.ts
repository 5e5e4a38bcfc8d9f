import { expect, it } from "vitest";
import { appLinkOrNull, fitsAddress, hasScreen, openAppScreens } from "./addresses";

it.each([
  "/app/messages",
  "/app/",
  "/en/app/grades?open=7&note=Zażółć%20x",
  `/app/grades?${"x".repeat(288)}`,
])("lets %s through", (link) => expect(appLinkOrNull(link)).toBe(link));

it.each([
  ["the application without a screen", "/app"],
  ["a capital letter", "/app/Messages"],
  ["a fragment", "/app/messages?open=1#top"],
  ["a second line", "/app/messages\n"],
  ["a second line in the query", "/app/messages?a=1\r\nb=2"],
  ["a way out", "/app/../logowanie"],
  ["another path", "/logowanie"],
  ["another host", "//app/messages"],
  ["a scheme", "https://example.com/app/messages"],
  ["too long a text", `/app/grades?${"x".repeat(289)}`],
  ["no text", ["/app/messages"]],
])("stops %s", (_what, link) => expect(appLinkOrNull(link)).toBeNull());

it("knows which links lead to a screen", () => {
  openAppScreens(["grades", "quiz/:id"]);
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
])("reads %s as the router does", (path, fits) =>
  expect(fitsAddress("/prywatnosc", path)).toBe(fits),
);
