import { useEffect } from "react";
import { useSchool } from "../school/SchoolContext";
import { dropSavedInput, type SavedMatch } from "./keptInput";

/** Removes unsent input if newly loaded data shows that the server has it. */
export function useDropSavedInput<Data>(
  data: Data | undefined,
  findSaved: (data: Data, draftKey: string, body: object) => SavedMatch,
): void {
  const userId = useSchool().b.user.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data can show anything new.
  useEffect(() => {
    if (data) dropSavedInput(userId, (draftKey, body) => findSaved(data, draftKey, body));
  }, [data, userId]);
}
