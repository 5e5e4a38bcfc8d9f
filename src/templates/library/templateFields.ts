/*
 * Builds the field descriptions that templates list, from plain required text up to selects with
 * options, and keeps one shared set of common fields. The other builders go through templateField,
 * so its defaults apply to them too.
 */
import type { PrefillSource, TemplateField } from "./DocumentTemplate";

/**
 * Limits extras to three properties, so a typed caller can't use them to replace key, label, type
 * or required.
 */
type Extras = Pick<TemplateField, "prefill" | "hint" | "max">;

/**
 * With only key and label the result is a required "text" field. Extras are spread last, so
 * "klasa" becomes { key: "klasa", label: "Klasa", type: "text", required: true, prefill:
 * "className" }.
 */
export const templateField = (
  key: string,
  label: string,
  type: TemplateField["type"] = "text",
  required = true,
  extras: Extras = {},
): TemplateField => ({ key, label, type, required, ...extras });

/**
 * The fourth argument here is extras, not required, which is fixed to false.
 */
export const optionalTemplateField = (
  key: string,
  label: string,
  type: TemplateField["type"] = "text",
  extras: Extras = {},
): TemplateField => templateField(key, label, type, false, extras);

/**
 * Adds options after building the base field; it takes no extras.
 */
export const selectTemplateField = (
  key: string,
  label: string,
  options: readonly string[],
  required = true,
): TemplateField => ({ ...templateField(key, label, "select", required), options });

/**
 * Returns an object, so it can be passed as extras or spread beside a hint, as rok does.
 */
export const prefillFrom = (prefill: PrefillSource): Extras => ({ prefill });

/** Fields that many documents share. A document that needs another label creates its own field. */
export const commonTemplateFields = {
  miejscowosc: templateField("miejscowosc", "Miejscowość"),
  data: templateField("data", "Data dokumentu", "date", true, prefillFrom("today")),
  szkola: templateField("szkola", "Nazwa szkoły", "text", true, prefillFrom("school")),
  rok: templateField("rok", "Rok szkolny", "text", true, {
    ...prefillFrom("schoolYear"),
    hint: "np. 2026/2027",
  }),
  rodzic: templateField(
    "rodzic",
    "Imię i nazwisko rodzica (opiekuna prawnego)",
    "text",
    true,
    prefillFrom("parentName"),
  ),
  uczen: templateField("uczen", "Imię i nazwisko ucznia", "text", true, prefillFrom("studentName")),
  klasa: templateField("klasa", "Klasa", "text", true, prefillFrom("className")),
  nauczyciel: templateField(
    "nauczyciel",
    "Imię i nazwisko nauczyciela",
    "text",
    true,
    prefillFrom("staffName"),
  ),
  wychowawca: templateField(
    "wychowawca",
    "Imię i nazwisko wychowawcy",
    "text",
    true,
    prefillFrom("staffName"),
  ),
  dyrektor: templateField("dyrektor", "Imię i nazwisko dyrektora szkoły"),
  telefon: templateField("telefon", "Telefon kontaktowy rodzica"),
  uzasadnienie: templateField("uzasadnienie", "Uzasadnienie", "textarea"),
  uwagi: optionalTemplateField("uwagi", "Dodatkowe informacje", "textarea"),
  przedmiot: templateField("przedmiot", "Przedmiot (zajęcia edukacyjne)"),
  numer: templateField("numer", "Numer dokumentu", "text", true, {
    hint: "np. 12/2026/2027 — zgodnie ze szkolnym rejestrem",
  }),
};
