import { expect, it } from "vitest";
import {
  clockTime,
  isoDate,
  optionalText,
  requiredText,
  schoolSubjects,
  uuidString,
} from "./fieldRules";

const uuid = "0b6ef1e2-5d0e-4c5f-9a57-2f1c3d4e5f60";

it.each([
  ["requiredText", requiredText(3), ["a", " abc "], ["", "   ", "abcd", 7, undefined]],
  ["optionalText", optionalText(3), ["", "  ", " abc ", undefined], ["abcd", null]],
  ["uuidString", uuidString, [uuid, uuid.toUpperCase()], [`${uuid}0`, uuid.replaceAll("-", "")]],
  [
    "isoDate",
    isoDate,
    ["2026-02-28", "2028-02-29"],
    ["2026-02-30", "2026-13-01", "2026-2-03", "2026-02-3", "2026-02-28T12:00", ""],
  ],
  ["clockTime", clockTime, ["00:00", "23:59"], ["24:00", "8:15", "08:60", "08:15:00"]],
  ["schoolSubjects", schoolSubjects, ["WF", "Inne"], ["wf", "WF ", "Wf", "constructor"]],
])("%s accepts only valid values", (_name, rule, good, bad) => {
  const accepts = (value: unknown) => rule.safeParse(value).success;
  expect(good.filter((value) => !accepts(value))).toEqual([]);
  expect(bad.filter(accepts)).toEqual([]);
});

it("keeps the trimmed text", () => {
  expect(requiredText().parse("  Ala ma kota ")).toBe("Ala ma kota");
  expect([optionalText().parse(undefined), optionalText().parse("  ")]).toEqual(["", ""]);
});

it("has a message for a date that doesn't exist", () => {
  const message = (day: string) => isoDate.safeParse(day).error?.issues.at(-1)?.message;
  expect(message("2026-02-30")).toBe("Nieprawidłowa data");
  expect(message("2026-13-01")).toBe("Nieprawidłowa data");
});
