import { createContext, useContext } from "react";
import type { Action } from "../loading/useAction";
import type { Operation } from "../loading/WriteRunner";
import type { Conflict, ConflictSide } from "./conflict";
import type { FormInput } from "./FormInput";

/**
 * The state of a form's write: from `useWrite`, or from `useAction` for writes without a
 * `requestId`.
 */
export interface FormWrite extends Omit<Action, "run"> {
  /** The outcome of the last write is unknown, and the next press repeats it. */
  pending?: boolean;
  /** The fields lock while the outcome is unknown. */
  locksWhileUnknown?: boolean;
  /** Sending the same content again does not carry it out twice. */
  repeatsSafely?: boolean;
  /** The running or last failed write. The form stores it, to resume it later. */
  operation?: () => Operation | undefined;
  /** Continues with the stored write after the form was opened again. */
  resume?: (operation: Operation) => void;
  /** The response was lost, but the write is known to have succeeded. */
  settle?: () => void;
  /** Gives up a write whose outcome is unknown. */
  withdraw?: () => void;
}

interface FormState {
  write: FormWrite;
  /** The form edits data that others may change, too. */
  detectsConflicts?: boolean;
  input: FormInput;
  /** Fields that someone else has changed while the user's input was unsent. */
  conflicts: readonly Conflict[];
  choose: (name: string, side: ConflictSide) => void;
  /** Invalid or rejected fields by name, with the error text if there is one for this field. */
  marked: ReadonlyMap<string, string | undefined>;
}

export const FormContext = createContext<FormState | undefined>(undefined);

export function useForm(): FormState {
  const form = useContext(FormContext);
  if (!form) throw new Error("useForm outside a Form");
  return form;
}
