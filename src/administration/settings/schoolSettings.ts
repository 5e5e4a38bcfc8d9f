import type { FormReader } from "../../core/forms/formReader";
import type { SchoolSettings } from "../../core/school/bootstrap";

/** A school's settings as saved. Other screens store their own keys here too. */
type StoredSettings = Readonly<Record<string, unknown>>;

/** The data that the settings form loads and saves. */
export interface SchoolSettingsResponse {
  name: string;
  settings: StoredSettings;
}

/** Defaults for a school that has not chosen anything else; includes every field of the form. */
export const defaultSchoolSettings = {
  year: "",
  address: "",
  phone: "",
  email: "",
  website: "",
  safetyContact: "",
  aiEnabled: true,
  voiceEnabled: true,
  visionEnabled: true,
  aiMinAge: 7,
  retentionDays: 30,
  quietFrom: "20:00",
  quietTo: "07:00",
} satisfies Required<Omit<SchoolSettings, "voivodeship" | "gradeCorrection">>;

export const aiMinAgeLimits = { min: 6, max: 18 };
export const retentionLimits = { min: 1, max: 365 };

/**
 * The settings to save: the loaded ones with the form's current values, each in the type that was
 * loaded. A key that was not loaded is sent only if its field was filled in or ticked.
 */
export function settingsOf(loaded: StoredSettings, form: FormReader): StoredSettings {
  const entered = Object.entries(defaultSchoolSettings).flatMap(([key, defaultValue]) => {
    const isLoaded = Object.hasOwn(loaded, key);
    const value = readField(form, key, isLoaded ? loaded[key] : defaultValue);
    return isLoaded || value ? [[key, value]] : [];
  });
  return { ...loaded, ...Object.fromEntries(entered) };
}

function readField(form: FormReader, key: string, sample: unknown): string | number | boolean {
  if (typeof sample === "boolean") return form.checked(key);
  if (typeof sample === "number") return form.number(key) || 0;
  return form.text(key);
}
