import type { ReactNode } from "react";
import type { Loaded } from "../loading/useLoad";
import { LoadedList } from "./LoadedList";

interface LoadedPartProps<T> {
  from: Loaded<T>;
  /** That a newer answer could not be had is told elsewhere; what was loaded stays. */
  quiet?: boolean;
  children: (data: T) => ReactNode;
}

/** What one answer is needed for, as `LoadedList` shows what many items are needed for. */
export function LoadedPart<T>({ from, quiet, children }: LoadedPartProps<T>) {
  return (
    <LoadedList
      from={from}
      items={from.data === undefined ? [] : [from.data]}
      quiet={quiet && from.data !== undefined}
    >
      {([answer]) => answer !== undefined && children(answer)}
    </LoadedList>
  );
}
