import { type KeyboardEvent, useRef } from "react";
import { goToField, invalidFields } from "./fieldProblems";
import { type BrowserField, isField } from "./fieldValue";

/**
 * Ctrl+Enter presses the submit button from wherever the user types: Enter alone starts a new line in
 * a text area, and opens a choice. After a choice was typed, Enter takes it and goes on to the next
 * field that waits. Where none does, it sends the form that the choice has completed.
 */
export function useGoOnByKey() {
  const typed = useRef<EventTarget>(undefined);

  return (event: KeyboardEvent<HTMLFormElement>) => {
    const { key, target, currentTarget: form } = event;
    if (key === "Tab") typed.current = undefined;
    // Space opens the list, where the browser takes the keys.
    if (key.length === 1 && key !== " ") typed.current = target;
    if (key !== "Enter") return;

    const sends = event.ctrlKey || event.metaKey;
    const choice = target instanceof HTMLSelectElement && target === typed.current && target;
    // Where Enter has led on already, as down a list, it sends nothing.
    if (!sends && (!choice || event.defaultPrevented)) return;
    event.preventDefault();
    event.stopPropagation();
    const next = !sends && choice && fieldAfter(choice, form);
    if (next) goToField(next);
    else form.querySelector<HTMLButtonElement>("[type=submit]")?.click();
  };
}

/**
 * Where Enter leads from a choice. One that had an answer from the start completes nothing: its user may
 * have more to change before the form goes out.
 */
function fieldAfter(choice: HTMLSelectElement, form: HTMLFormElement): BrowserField | undefined {
  const waiting = invalidFields(form).find((field) => field !== choice);
  const hasAsked = choice.required && choice.options[0]?.value === "";
  if (waiting || hasAsked) return waiting;
  const fields = [...form.elements].filter(isField);
  return fields
    .slice(fields.indexOf(choice) + 1)
    .find((field) => !field.matches(":disabled, [readonly]") && field.checkVisibility());
}
