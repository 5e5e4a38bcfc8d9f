import { type KeyboardEvent, useRef } from "react";
import { goToField, invalidFields } from "./fieldProblems";
import { type BrowserField, isField } from "./fieldValue";

/**
 * For forms that add many entries one after another: Enter in a select moves focus to the first
 * other field that is invalid, such as an empty one. If there is none and `sends` is true, it sends
 * the form.
 */
export interface EnterInSelect {
  sends: boolean;
}

/**
 * Ctrl+Enter sends the form from any field. After the user has chosen an option of a select by
 * typing letters, Enter moves focus to the next field.
 */
export function useFormKeys(enterInSelect?: EnterInSelect) {
  const typed = useRef<EventTarget>(undefined);

  return (event: KeyboardEvent<HTMLFormElement>) => {
    const { key, target, currentTarget: form } = event;
    // React also passes on events of a dialog that was opened from this form.
    if (!(target instanceof Node && form.contains(target))) return;
    if (key === "Tab") typed.current = undefined;
    // Space opens the select's list, where the browser handles the keys.
    if (key.length === 1 && key !== " ") typed.current = target;
    if (key !== "Enter") return;

    const submit = form.querySelector<HTMLButtonElement>("[type=submit]");
    if (event.ctrlKey || event.metaKey) {
      submit?.click();
    } else {
      if (event.defaultPrevented || target !== typed.current) return;
      if (!(target instanceof HTMLSelectElement && target.form === form)) return;
      const invalid = enterInSelect && otherInvalidField(target, form);
      if (enterInSelect?.sends && !invalid) submit?.click();
      else goToField(invalid ?? fieldAfter(target, form) ?? submit);
    }
    event.preventDefault();
    event.stopPropagation();
  };
}

const otherInvalidField = (select: BrowserField, form: HTMLFormElement) =>
  invalidFields(form).find((field) => field !== select);

function fieldAfter(select: BrowserField, form: HTMLFormElement): BrowserField | undefined {
  const fields = [...form.elements].filter(isField);
  return fields
    .slice(fields.indexOf(select) + 1)
    .find((field) => !field.matches(":disabled, [readonly]") && field.checkVisibility());
}
