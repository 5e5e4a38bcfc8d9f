import { expect, it } from "vitest";
import { markedFields } from "./markedFields";

it.each([
  ["the field itself", "data.title", ["title"]],
  ["a field in a list", "data.questions.1.prompt", ["questions.1.prompt"]],
  ["a field of a choice", "source.points", ["points:7b1c"]],
  ["nothing if only the start of the name matches", "data.titles", []],
  ["nothing for a key without a field", "classId", []],
])("marks %s", (_what, path, marked) => {
  const names = ["title", "questions.0.prompt", "questions.1.prompt", "points:7b1c", "class"];
  const fields = new Map(names.map((name) => [name, undefined]));
  expect([...markedFields([{ path, message: "" }], fields).keys()]).toEqual(marked);
});

it("has the server's last message for a field, if the form shows messages", () => {
  const issues = ["Adres bez https.", "Adres za długi."].map((message) => ({
    path: "data.website",
    message,
  }));
  const fields = new Map([["website", undefined]]);
  expect(markedFields(issues, fields, true).get("website")).toBe("Adres za długi.");
  expect([...markedFields(issues, fields)]).toEqual([["website", undefined]]);
});
