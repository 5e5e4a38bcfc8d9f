import { formatDay } from "../time/dates";
import { type BrowserField, isField } from "./fieldValue";

/** A short text for an invalid field. The browser's own would be in the browser's language. */
function fieldProblem(field: BrowserField): string {
  const { validity } = field;
  const limit = (name: string) => {
    const text = field.getAttribute(name) ?? "";
    return field.type === "date" ? formatDay(text) : text;
  };
  // A field with a day that doesn't exist is not empty, although it has no value.
  if (validity.valueMissing && !validity.badInput) {
    return field.type === "checkbox" ? "Zaznacz to pole." : "Uzupełnij to pole.";
  }
  if (validity.typeMismatch) {
    return field.type === "email" ? "Sprawdź adres e-mail." : "Sprawdź adres strony.";
  }
  if (validity.tooShort) return `Liczba znaków: co najmniej ${limit("minlength")}.`;
  if (validity.rangeUnderflow) return `Najmniejsza możliwa wartość to ${limit("min")}.`;
  if (validity.rangeOverflow) return `Największa możliwa wartość to ${limit("max")}.`;
  if (validity.stepMismatch && /^1?$/.test(limit("step"))) return "Wpisz liczbę całkowitą.";
  return field.title || "Sprawdź to pole.";
}

/**
 * The error for a text that is too long, shown only if the server rejects the form. Browsers check
 * typed text themselves, but not text that was in the field from the start.
 */
export function tooLongError(field: BrowserField): string | undefined {
  const limit = Number(field.getAttribute("maxlength") ?? Number.POSITIVE_INFINITY);
  const { length } = field.value;
  return length > limit ? `Liczba znaków: ${length}. Limit to ${limit}.` : undefined;
}

/** The form's invalid fields. Fields inside it that belong to another form don't count. */
export const invalidFields = (form: HTMLFormElement): BrowserField[] =>
  [...form.querySelectorAll<BrowserField>(":is(input, select, textarea):invalid")].filter(
    (field) => field.form === form,
  );

/** The error text for each invalid field, by name. */
export const fieldProblems = (fields: readonly BrowserField[]): ReadonlyMap<string, string> =>
  new Map(fields.map((field) => [field.name || field.id, fieldProblem(field)]));

/** Focuses a field and first unfolds every closed `details` around it. */
export function goToField(field: HTMLElement | null | undefined): void {
  let fold = field?.closest("details");
  while (fold) {
    fold.open = true;
    fold = fold.parentElement?.closest("details");
  }
  // `focus` alone scrolls only to the field. In Safari, the top bar then covers its label.
  if (isField(field)) {
    const question = field.type === "radio" && field.closest("fieldset")?.querySelector("legend");
    const label = question || field.labels?.[0];
    label?.scrollIntoView({ block: "nearest", behavior: "instant" });
  }
  field?.focus();
}
