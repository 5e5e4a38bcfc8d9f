import { type KeyboardEvent, useRef } from "react";
import { goToField, invalidFields } from "./fieldProblems";

/**
 * Ctrl+Enter presses the submit button from wherever the user types: Enter alone starts a new line in
 * a text area, and opens a choice. After a choice was typed, Enter takes it and goes on to the next
 * field that waits, or sends the form where none does.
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
    const isTyped = target instanceof HTMLSelectElement && target === typed.current;
    // Where Enter has led on already, as down a list, it sends nothing.
    if (!sends && (!isTyped || event.defaultPrevented)) return;
    event.preventDefault();
    event.stopPropagation();
    const next = invalidFields(form).find((field) => field !== target);
    if (next && !sends) goToField(next);
    else form.querySelector<HTMLButtonElement>("[type=submit]")?.click();
  };
}
