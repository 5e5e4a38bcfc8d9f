import type { ReactNode } from "react";
import type { Loaded } from "../loading/useLoad";
import { LoadedList } from "./LoadedList";

interface LoadedPartProps<T> {
  from: Loaded<T>;
  /** If a reload fails, shows only the old data. For screens that show the error elsewhere. */
  hidesReloadError?: boolean;
  children: (data: T) => ReactNode;
}

/**
 * A part of a screen that needs loaded data, with its loading and error states. `LoadedList` does
 * the same for lists.
 */
export function LoadedPart<T>({ from, hidesReloadError, children }: LoadedPartProps<T>) {
  return (
    <LoadedList
      from={from}
      items={from.data === undefined ? [] : [from.data]}
      hidesError={hidesReloadError && from.data !== undefined}
    >
      {([data]) => data !== undefined && children(data)}
    </LoadedList>
  );
}
