import { expect, it } from "vitest";
import { parseStudentLoginLink } from "./studentLoginLink";

const origin = "https://app.vovazezozer.example";
const student = "0B0c2f6e-8a5f-4c11-9d2e-2f3a4b5c6d7e";
const query = `school=SP-12&student=${student}`;

it.each([`${origin}/logowanie?${query}`, `${origin}:443/en/logowanie?${query}&druk=2026`])(
  "reads %s",
  (link) => expect(parseStudentLoginLink(link)).toEqual({ school: "SP-12", student }),
);

it.each([
  ["a text that is not an address", "SP-12"],
  ["http", `http://app.vovazezozer.example/logowanie?${query}`],
  ["another host", `https://app.vovazezozer.example.org/logowanie?${query}`],
  ["another port", `${origin}:8443/logowanie?${query}`],
  ["a user name", `https://app@app.vovazezozer.example/logowanie?${query}`],
  ["a fragment", `${origin}/logowanie?${query}#`],
  ["a slash at the end", `${origin}/logowanie/?${query}`],
  ["two schools", `${origin}/logowanie?${query}&school=SP-13`],
  ["two pupils", `${origin}/logowanie?${query}&student=${student}`],
  ["no pupil", `${origin}/logowanie?school=SP-12`],
  ["a pupil code that is not a UUID", `${origin}/logowanie?school=SP-12&student=1`],
  ["a school code of one letter", `${origin}/logowanie?school=S&student=${student}`],
  [
    "a school code of 31 letters",
    `${origin}/logowanie?school=${"S".repeat(31)}&student=${student}`,
  ],
  ["an underscore", `${origin}/logowanie?school=SP_12&student=${student}`],
])("rejects %s", (_what, link) => expect(parseStudentLoginLink(link)).toBeUndefined());
