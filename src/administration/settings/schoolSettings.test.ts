import { expect, it } from "vitest";
import type { FormReader } from "../../core/forms/formReader";
import { defaultSchoolSettings, settingsOf } from "./schoolSettings";

/** A form that contains only the given fields. */
const form = (fields: Record<string, string | number | boolean>): FormReader => ({
  text: (name) => String(fields[name] ?? ""),
  number: (name) => Number(fields[name] ?? Number.NaN),
  checked: (name) => fields[name] === true,
  file: () => undefined,
});

const { year: _, ...otherFields } = defaultSchoolSettings;
const loaded = { year: "2026/2027", aiEnabled: true, aiMinAge: 7 };

it.each([
  [
    "saves an emptied number as 0",
    { year: "2026/2027", aiEnabled: true },
    { ...loaded, aiMinAge: 0 },
  ],
  [
    "saves an unticked box as false and an emptied text as empty",
    { aiMinAge: 9 },
    { year: "", aiEnabled: false, aiMinAge: 9 },
  ],
  [
    "adds a missing setting once its field is filled in or ticked",
    { ...loaded, phone: "22 555 01 12", voiceEnabled: true, retentionDays: 14 },
    { ...loaded, phone: "22 555 01 12", voiceEnabled: true, retentionDays: 14 },
  ],
])("%s", (_why, fields, sent) => expect(settingsOf(loaded, form(fields))).toEqual(sent));

it("keeps settings that have no field, and adds none for an empty field", () => {
  const settings = settingsOf({ ...otherFields, name: "x", gradeCorrection: "BETTER" }, form({}));
  expect(settings).toMatchObject({ name: "x", gradeCorrection: "BETTER" });
  expect(settings).not.toHaveProperty("year");
});
