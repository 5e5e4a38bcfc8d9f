import { createContext, useContext } from "react";
import type { Action } from "../loading/useAction";

/** What a form shows of its write: that of `useWrite`, or `useAction` where no `requestId` is sent. */
export interface FormWrite extends Omit<Action, "run"> {
  /** The last write's outcome is unknown. */
  pending?: boolean;
}

interface FormState {
  write: FormWrite;
  /** The names of the fields that the last write was refused for. */
  marked: ReadonlySet<string>;
}

export const FormContext = createContext<FormState | undefined>(undefined);

export function useForm(): FormState {
  const form = useContext(FormContext);
  if (!form) throw new Error("useForm outside a Form");
  return form;
}
