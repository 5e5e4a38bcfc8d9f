import { createContext, useContext } from "react";
import type { Action } from "../loading/useAction";
import type { Operation } from "../loading/useWrite";
import type { KeptInput } from "./keptInput";

/** What a form shows of its write: that of `useWrite`, or `useAction` where no `requestId` is sent. */
export interface FormWrite extends Omit<Action, "run"> {
  /** The last write's outcome is unknown. */
  pending?: boolean;
  operation?: () => Operation | undefined;
  resume?: (operation: Operation) => void;
}

interface FormState {
  write: FormWrite;
  input: KeptInput;
  /**
   * The fields that can't be sent as they are, or that the last write was refused for, by name; with
   * the reason where the field itself knows it.
   */
  marked: ReadonlyMap<string, string | undefined>;
}

export const FormContext = createContext<FormState | undefined>(undefined);

export function useForm(): FormState {
  const form = useContext(FormContext);
  if (!form) throw new Error("useForm outside a Form");
  return form;
}
