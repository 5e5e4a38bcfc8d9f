import { formatDay } from "../time/dates";

type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

/** Why a field can't be sent as it is, in a few words; browsers would tell it in their own language. */
function fieldProblem(field: Field): string {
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
  return field.title || "Sprawdź to pole.";
}

/** The fields that can't be sent as they are, by name, each with the reason. */
export function fieldProblems(form: HTMLFormElement): ReadonlyMap<string, string> {
  const fields = form.querySelectorAll<Field>(":is(input, select, textarea):invalid");
  return new Map([...fields].map((field) => [field.name || field.id, fieldProblem(field)]));
}
