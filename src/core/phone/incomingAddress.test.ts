/*
 * Checks which outside links `incomingAddress` turns into a path inside the app and which it
 * refuses, with one table of links for each outcome.
 */
import { expect, it } from "vitest";
import { incomingAddress } from "./incomingAddress";

const origin = "https://app.vovazezozer.example";

// The language prefix and the fragment are dropped, but the query keeps its encoding: `a%2Fb` must
// not become `a/b`.
it.each([
  ["vovazezozer://auth/odzyskaj?token=a%2Fb&purpose=magic", "/odzyskaj?token=a%2Fb&purpose=magic"],
  [`${origin}/en/logowanie?school=DEMO#top`, "/logowanie?school=DEMO"],
  [`${origin}/potwierdz`, "/potwierdz"],
])("opens %s in the app", (link, address) => expect(incomingAddress(link)).toBe(address));

it.each([
  ["a text that is not an address", "odzyskaj"],
  ["another host of the scheme", "vovazezozer://other/odzyskaj"],
  ["the scheme's host on the web", "https://auth/odzyskaj"],
  ["another server", "https://app.vovazezozer.example.org/odzyskaj"],
  ["an unencrypted connection", "http://app.vovazezozer.example/odzyskaj"],
  ["a screen for signed-in users", `${origin}/app/messages`],
  ["a path that ends with a slash", `${origin}/odzyskaj/`],
])("ignores %s", (_what, link) => expect(incomingAddress(link)).toBeUndefined());
