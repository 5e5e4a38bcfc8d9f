import { formatDay } from "../time/dates";
import type { BrowserField } from "./fieldValue";

/** Why a field can't be sent as it is, in a few words; browsers would tell it in their own language. */
function fieldProblem(field: BrowserField): string {
  const { validity } = field;
  const limit = (name: string) => {
    const text = field.getAttribute(name) ?? "";
    return field.type === "date" ? formatDay(text) : text;
  };
  if (validity.valueMissing) {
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
 * What the school refuses a text for that was too long from the start: browsers count only what was
 * typed, and the school may take it after all.
 */
export function excessOf(field: BrowserField): string | undefined {
  const limit = Number(field.getAttribute("maxlength") ?? Number.POSITIVE_INFINITY);
  const { length } = field.value;
  return length > limit ? `Liczba znaków: ${length}, a najwyżej ${limit}.` : undefined;
}

/** The fields of a form that can't be sent as they are. What only stands inside is not sent with it. */
export const invalidFields = (form: HTMLFormElement): BrowserField[] =>
  [...form.querySelectorAll<BrowserField>(":is(input, select, textarea):invalid")].filter(
    (field) => field.form === form,
  );

/** The reason for each of them, by name. */
export const fieldProblems = (fields: readonly BrowserField[]): ReadonlyMap<string, string> =>
  new Map(fields.map((field) => [field.name || field.id, fieldProblem(field)]));

/** Puts the keyboard into a field; what is folded in could neither be seen nor reached. */
export function goToField(field: HTMLElement | null | undefined): void {
  let fold = field?.closest("details");
  while (fold) {
    fold.open = true;
    fold = fold.parentElement?.closest("details");
  }
  field?.focus();
}
