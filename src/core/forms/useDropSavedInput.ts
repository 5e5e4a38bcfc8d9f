import { useEffect } from "react";
import { useSchool } from "../school/SchoolContext";
import { dropSavedInput, type SavedMatch } from "./keptInput";

/**
 * Removes unsent input if newly loaded data shows that the server has it. `onDropped` gets the draft
 * keys of the removed input.
 */
export function useDropSavedInput<Data>(
  data: Data | undefined,
  findSaved: (data: Data, draftKey: string, body: object) => SavedMatch,
  onDropped?: (draftKeys: readonly string[]) => void,
): void {
  const userId = useSchool().b.user.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data can show anything new.
  useEffect(() => {
    if (!data) return;
    const dropped = dropSavedInput(userId, (draftKey, body) => findSaved(data, draftKey, body));
    if (dropped.length) onDropped?.(dropped);
  }, [data, userId]);
}
