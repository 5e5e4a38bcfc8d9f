import { useEffect } from "react";
import { useSchool } from "../school/SchoolContext";
import { type Arrival, forgetArrived } from "./keptInput";

/** Removes unsent input that newly loaded data shows to have arrived. */
export function useArrived<Data>(
  data: Data | undefined,
  isIn: (data: Data, form: string, body: object) => Arrival,
): void {
  const userId = useSchool().b.user.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new data can show anything new.
  useEffect(() => {
    if (data) forgetArrived(userId, (form, body) => isIn(data, form, body));
  }, [data, userId]);
}
