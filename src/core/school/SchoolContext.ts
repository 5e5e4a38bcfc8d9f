import { createContext, useContext } from "react";
import type { Bootstrap } from "./bootstrap";

interface School {
  /** The signed-in user, their school and their permissions. */
  b: Bootstrap;
  /** Loads `b` again. Resolves when that has succeeded or failed, and never rejects. */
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
