import { expect, it } from "vitest";
import type { FormReader } from "../../core/forms/formReader";
import { defaultSchoolSettings, settingsOf } from "./schoolSettings";

/** A form that contains only the given fields. */
const form = (held: Record<string, string | number | boolean>): FormReader => ({
  text: (name) => String(held[name] ?? ""),
  number: (name) => Number(held[name] ?? Number.NaN),
  checked: (name) => held[name] === true,
  file: () => undefined,
});

const { year: _, ...otherFields } = defaultSchoolSettings;
const loaded = { year: "2026/2027", aiEnabled: true, aiMinAge: 7 };

it.each([
  ["an emptied number is 0", { year: "2026/2027", aiEnabled: true }, { ...loaded, aiMinAge: 0 }],
  [
    "an unticked box is false, an emptied text empty",
    { aiMinAge: 9 },
    { year: "", aiEnabled: false, aiMinAge: 9 },
  ],
  [
    "a key that was missing is sent once its field was filled in or ticked",
    { ...loaded, phone: "22 555 01 12", voiceEnabled: true, retentionDays: 14 },
    { ...loaded, phone: "22 555 01 12", voiceEnabled: true, retentionDays: 14 },
  ],
])("%s", (_why, held, sent) => expect(settingsOf(loaded, form(held))).toEqual(sent));

it("keeps settings that have no field in the form", () => {
  const settings = settingsOf({ ...otherFields, name: "x", gradeCorrection: "BETTER" }, form({}));
  expect(settings).toMatchObject({ name: "x", gradeCorrection: "BETTER" });
  expect(settings).not.toHaveProperty("year");
});
