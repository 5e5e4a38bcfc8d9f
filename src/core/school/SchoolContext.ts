import { createContext, useContext } from "react";
import type { Bootstrap } from "./bootstrap";

export interface School {
  b: Bootstrap;
  /** Loads the record again; completes when it is in place and never fails. */
  refresh: () => Promise<void>;
  /** Shows a short notice. */
  toast: (message: string) => void;
}

export const SchoolContext = createContext<School | undefined>(undefined);

export function useSchool(): School {
  const school = useContext(SchoolContext);
  if (!school) throw new Error("useSchool outside the signed-in application");
  return school;
}
