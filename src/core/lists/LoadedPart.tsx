import type { ReactNode } from "react";
import type { Loaded } from "../loading/useLoad";
import { LoadedList } from "./LoadedList";

interface LoadedPartProps<T> {
  from: Loaded<T>;
  /** Shows no error if a reload fails: another place shows it, and the old data stays. */
  quiet?: boolean;
  children: (data: T) => ReactNode;
}

/**
 * A part of a screen that needs loaded data, with its loading and error states. `LoadedList` does the
 * same for lists.
 */
export function LoadedPart<T>({ from, quiet, children }: LoadedPartProps<T>) {
  return (
    <LoadedList
      from={from}
      items={from.data === undefined ? [] : [from.data]}
      quiet={quiet && from.data !== undefined}
    >
      {([data]) => data !== undefined && children(data)}
    </LoadedList>
  );
}
