import { useEffect } from "react";
import { useSchool } from "../school/SchoolContext";
import { type Arrival, dropArrivedInput } from "./keptInput";

/** Removes unsent input if newly loaded data shows that the server has it. */
export function useDropArrivedInput<Data>(
  data: Data | undefined,
  isIn: (data: Data, draftKey: string, body: object) => Arrival,
): void {
  const userId = useSchool().b.user.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data can show anything new.
  useEffect(() => {
    if (data) dropArrivedInput(userId, (draftKey, body) => isIn(data, draftKey, body));
  }, [data, userId]);
}
