import { createContext, useContext } from "react";
import type { Action } from "../loading/useAction";
import type { Operation } from "../loading/WriteRunner";
import type { Clash, ClashSide } from "./clash";
import type { FormInput } from "./FormInput";

/** What a form shows of its write: that of `useWrite`, or `useAction` where no `requestId` is sent. */
export interface FormWrite extends Omit<Action, "run"> {
  /** The last write's outcome is unknown. */
  pending?: boolean;
  /** Its fields lock while the outcome is unknown. */
  locks?: boolean;
  operation?: () => Operation | undefined;
  resume?: (operation: Operation) => void;
}

interface FormState {
  write: FormWrite;
  /** It changes what others may change, too. */
  edits?: boolean;
  input: FormInput;
  /** What someone else has changed, too, while the user's input waited here. */
  clashes: readonly Clash[];
  choose: (name: string, side: ClashSide) => void;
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
