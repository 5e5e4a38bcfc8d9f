import type { KeyboardEvent } from "react";
import { goToField } from "./fieldProblems";
import { type BrowserField, fieldValue, isField } from "./fieldValue";

/**
 * Ctrl+Enter sends the form from any field. Enter in a select, radio button or checkbox never sends
 * it, but moves focus to the next field that still has to be filled in. So does Enter in a field with
 * `enterKeyHint="next"`, such as the subject of a text that must not be sent half-written.
 */
export function handleFormKey(event: KeyboardEvent<HTMLFormElement>): void {
  const { key, target, currentTarget: form } = event;
  // React also passes on events of a dialog that was opened from this form.
  if (key !== "Enter" || !(target instanceof Node && form.contains(target))) return;

  const submit = form.querySelector<HTMLButtonElement>("[type=submit]");
  if (event.ctrlKey || event.metaKey) {
    submit?.click();
  } else {
    if (event.defaultPrevented || target instanceof HTMLTextAreaElement) return;
    // A key that is held down must not send the form from the field to which it has just moved.
    if (!event.repeat) {
      if (!goesOn(target) || target.form !== form) return;
      goToField(fieldAfter(target, form) ?? submit);
    }
  }
  event.preventDefault();
  event.stopPropagation();
}

const goesOn = (target: Node): target is BrowserField =>
  isField(target) && target.matches("select, [type=radio], [type=checkbox], [enterkeyhint=next]");

/**
 * The choice itself while it is still empty: a user who types without looking would otherwise enter
 * the next value without it. Then the next field that still has to be filled in, also if it comes
 * before the choice. If all are filled in, the next field.
 */
function fieldAfter(choice: BrowserField, form: HTMLFormElement): BrowserField | undefined {
  const fields = [...form.elements].filter(isField);
  const index = fields.indexOf(choice);
  const later = fields.slice(index + 1);
  return (
    [choice, ...later, ...fields.slice(0, index)].find((field) => field.matches(":invalid")) ??
    later.find(
      (field) =>
        !field.matches(":disabled, [readonly]") &&
        field.checkVisibility() &&
        !isSameGroup(field, choice) &&
        // Like Tab: of a group of radio buttons, only the checked one gets focus.
        !(field.matches("[type=radio]:not(:checked)") && fieldValue(form, field.name)),
    )
  );
}

const isSameGroup = (field: BrowserField, other: BrowserField) =>
  field.type === "radio" && other.type === "radio" && field.name === other.name;
