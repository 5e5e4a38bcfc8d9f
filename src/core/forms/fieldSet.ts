import { flushSync } from "react-dom";
import { type Clash, clashOf } from "./clash";
import { fieldValue, fillField, isKept, secretFields } from "./fieldValue";

/** The fields of a form by their names, for whoever keeps what they hold. */
export interface FieldSet {
  /** Those whose value may wait for its user. */
  names: () => string[];
  asksForPassword: () => boolean;
  /** Nothing where no such field stands. */
  value: (name: string) => string | undefined;
  /** Fills a field in as if the user did, where it stands and has the value to offer. */
  fill: (name: string, value: string) => void;
  /** The clash that there would be if the field held something else than the school does. */
  clash: (name: string, mine: string) => Clash | undefined;
}

export const fieldSetOf = (form: HTMLFormElement): FieldSet => ({
  names: () => [...form.elements].flatMap((field) => (isKept(field) && field.name) || []),
  asksForPassword: () => form.querySelector(secretFields) !== null,
  value: (name) => fieldValue(form, name),
  // What one field changes on the screen must be there before the next is filled in.
  fill: (name, value) => flushSync(() => fillField(form, name, value)),
  clash: (name, mine) => clashOf(form, name, mine),
});
