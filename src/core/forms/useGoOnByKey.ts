import { type KeyboardEvent, useRef } from "react";
import { goToField, invalidFields } from "./fieldProblems";
import { type BrowserField, isField } from "./fieldValue";

/**
 * Where many entries are added in a row, Enter in a choice skips what is filled in already: it leads
 * to the next field that is required and empty. Only with `sends`, which the user has asked for, does
 * it send the form once there is none.
 */
export interface RowEntry {
  sends: boolean;
}

/**
 * Ctrl+Enter presses the submit button from anywhere in the form: Enter alone starts a new line in a
 * text area, and opens a choice. After letters were typed into a choice, Enter takes it and leads to
 * the next field.
 */
export function useGoOnByKey(rowEntry?: RowEntry) {
  const typed = useRef<EventTarget>(undefined);

  return (event: KeyboardEvent<HTMLFormElement>) => {
    const { key, target, currentTarget: form } = event;
    // React also passes on what happens in a dialog that was opened from here.
    if (!(target instanceof Node && form.contains(target))) return;
    if (key === "Tab") typed.current = undefined;
    // Space opens the list, where the browser takes the keys.
    if (key.length === 1 && key !== " ") typed.current = target;
    if (key !== "Enter") return;

    const submit = form.querySelector<HTMLButtonElement>("[type=submit]");
    if (event.ctrlKey || event.metaKey) submit?.click();
    else if (
      event.defaultPrevented ||
      target !== typed.current ||
      !(target instanceof HTMLSelectElement && target.form === form)
    )
      return;
    else if (rowEntry?.sends && !missingAfter(target, form)) submit?.click();
    else goToField((rowEntry && missingAfter(target, form)) ?? fieldAfter(target, form) ?? submit);
    event.preventDefault();
    event.stopPropagation();
  };
}

const missingAfter = (choice: BrowserField, form: HTMLFormElement) =>
  invalidFields(form).find((field) => field !== choice);

function fieldAfter(choice: BrowserField, form: HTMLFormElement): BrowserField | undefined {
  const fields = [...form.elements].filter(isField);
  return fields
    .slice(fields.indexOf(choice) + 1)
    .find((field) => !field.matches(":disabled, [readonly]") && field.checkVisibility());
}
