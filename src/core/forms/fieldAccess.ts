import { flushSync } from "react-dom";
import { type Conflict, conflictOf } from "./conflict";
import { fieldValue, fillField, mayBeKept, secretFields } from "./fieldValue";

/** Access to a form's fields by name. */
export interface FieldAccess {
  /** The names of the fields whose values may be kept, to restore them later. */
  names: () => string[];
  hasSecretFields: () => boolean;
  /** Undefined if there is no such field. */
  value: (name: string) => string | undefined;
  /** Fills a field as if the user did, if it exists and offers the value. */
  fill: (name: string, value: string) => void;
  /** The conflict between the user's value and the current one, which someone else saved. */
  conflict: (name: string, mine: string) => Conflict | undefined;
}

export const accessFields = (form: HTMLFormElement): FieldAccess => ({
  names: () => [...form.elements].flatMap((field) => (mayBeKept(field) && field.name) || []),
  hasSecretFields: () => form.querySelector(secretFields) !== null,
  value: (name) => fieldValue(form, name),
  // React must have rendered the effects of one field before the next is filled.
  fill: (name, value) => flushSync(() => fillField(form, name, value)),
  conflict: (name, mine) => conflictOf(form, name, mine),
});
