import type { ReactNode } from "react";
import type { Loaded } from "../loading/useLoad";
import { LoadedList } from "./LoadedList";

interface LoadedPartProps<T> {
  from: Loaded<T>;
  children: (data: T) => ReactNode;
}

/** What one answer is needed for, as `LoadedList` shows what many items are needed for. */
export function LoadedPart<T>({ from, children }: LoadedPartProps<T>) {
  return (
    <LoadedList from={from} items={from.data === undefined ? [] : [from.data]}>
      {([answer]) => answer !== undefined && children(answer)}
    </LoadedList>
  );
}
