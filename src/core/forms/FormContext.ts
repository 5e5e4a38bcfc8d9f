import { createContext, useContext } from "react";
import type { Write } from "../loading/useWrite";

interface FormState {
  write: Write;
  /** The names of the fields that the last write was refused for. */
  marked: ReadonlySet<string>;
}

export const FormContext = createContext<FormState | undefined>(undefined);

export function useForm(): FormState {
  const form = useContext(FormContext);
  if (!form) throw new Error("useForm outside a Form");
  return form;
}
