import { type RefObject, useLayoutEffect } from "react";
import type { FormInput } from "./FormInput";
import { type BrowserField, fillField, isField, secretFields } from "./fieldValue";

/** The fields of the removed form that hold passwords, keys and files. */
let lostSecrets: { draftKey: string; fields: BrowserField[] } | undefined;

/**
 * Copies typed secrets into the form with which React replaces this one, for example because a
 * colleague has saved the same settings. They are never kept for longer.
 */
export function useKeptSecrets(form: RefObject<HTMLFormElement | null>, input: FormInput): void {
  useLayoutEffect(() => {
    const { draftKey } = input.options;
    const fields = lostSecrets?.draftKey === draftKey ? lostSecrets.fields : [];
    // React must have finished rendering before it gets more input events.
    queueMicrotask(() => {
      for (const field of fields) if (form.current) fillSecret(form.current, field);
    });
    return () => {
      lostSecrets = { draftKey, fields: [...input.secrets].filter((field) => field.isConnected) };
      // A form that opens later must not get these secrets.
      queueMicrotask(() => {
        lostSecrets = undefined;
      });
    };
  }, [form, input]);
}

function fillSecret(form: HTMLFormElement, typed: BrowserField): void {
  const field = form.elements.namedItem(typed.name);
  if (!isField(field) || !field.matches(secretFields)) return;
  if (field instanceof HTMLInputElement && field.type === "file") {
    if (!(typed instanceof HTMLInputElement) || !typed.files?.length) return;
    field.files = typed.files;
    field.dispatchEvent(new Event("input", { bubbles: true }));
    field.dispatchEvent(new Event("change", { bubbles: true }));
  } else fillField(form, typed.name, typed.value);
}
