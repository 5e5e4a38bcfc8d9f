import { expect, it } from "vitest";
import { fieldText, recordFields } from "./recordFields";

it.each([
  ["safety", "category", "BULLYING", "Nękanie lub cyberprzemoc"],
  ["safety", "category", undefined, "Inna sytuacja wymagająca pomocy"],
  ["safety", "category", "constructor", "Inna sytuacja wymagająca pomocy"],
  ["tickets", "category", "BULLYING", "BULLYING"],
  ["grades", "weight", 0, "0"],
  ["grades", "description", "", ""],
  ["grades", "description", null, "—"],
] as const)("shows %s.%s %j as %j", (kind, key, value, text) => {
  const shown = recordFields[kind].filter((field) => field.key === key);
  expect(shown.map((field) => fieldText(field, value))).toEqual([text]);
});
