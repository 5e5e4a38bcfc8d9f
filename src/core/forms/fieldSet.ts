import { flushSync } from "react-dom";
import { type Clash, clashOf } from "./clash";
import { fieldValue, fillField, isKept, secretFields } from "./fieldValue";

/** Access to a form's fields by name. */
export interface FieldSet {
  /** The fields whose values may be kept. */
  names: () => string[];
  asksForPassword: () => boolean;
  /** Undefined if there is no such field. */
  value: (name: string) => string | undefined;
  /** Fills a field as if the user did, if it exists and offers the value. */
  fill: (name: string, value: string) => void;
  /** The clash that exists if the field's current value is someone else's change. */
  clash: (name: string, mine: string) => Clash | undefined;
}

export const fieldSetOf = (form: HTMLFormElement): FieldSet => ({
  names: () => [...form.elements].flatMap((field) => (isKept(field) && field.name) || []),
  asksForPassword: () => form.querySelector(secretFields) !== null,
  value: (name) => fieldValue(form, name),
  // React must have rendered the effects of one field before the next is filled.
  fill: (name, value) => flushSync(() => fillField(form, name, value)),
  clash: (name, mine) => clashOf(form, name, mine),
});
