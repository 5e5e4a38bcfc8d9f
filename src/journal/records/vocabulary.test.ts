import { expect, it } from "vitest";
import { readPendingAssignment, recordFieldDisplayValue } from "./vocabulary";

it.each([
  ["safety", "category", "BULLYING", "Nękanie lub cyberprzemoc"],
  ["safety", "category", undefined, "Inna sytuacja wymagająca pomocy"],
  ["safety", "category", "constructor", "Inna sytuacja wymagająca pomocy"],
  ["tickets", "category", "BULLYING", "BULLYING"],
  ["grades", "weight", 0, "0"],
  ["grades", "description", "", ""],
  ["grades", "description", null, "—"],
] as const)("shows %s.%s %j as %j", (kind, key, value, text) => {
  expect(recordFieldDisplayValue(kind, key, value)).toBe(text);
});

const entry = {
  id: "0b8f9a52-5a57-4d6e-9d0e-2f3f6a1c7b10",
  classId: "1B8F9A52-5A57-4D6E-9D0E-2F3F6A1C7B10",
  userId: "ola",
};

it("hands an assignment over to the pupil who chose it", () => {
  const { id, classId } = entry;
  expect(readPendingAssignment(JSON.stringify(entry), "ola")).toEqual({ id, classId });
});

it.each([
  ["another pupil's", JSON.stringify({ ...entry, userId: "jan" })],
  ["one without real ids", JSON.stringify({ ...entry, id: "../grades" })],
  ["no object", "[]"],
  ["damaged text", "{"],
  ["nothing", undefined],
])("ignores %s", (_what, stored) => expect(readPendingAssignment(stored, "ola")).toBeUndefined());
