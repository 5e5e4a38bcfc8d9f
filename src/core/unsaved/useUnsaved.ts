import { type RefObject, useLayoutEffect, useRef } from "react";
import { guardInput, type LeaveWords } from "./leaving";

/** Guards what stands on the screen and nowhere else, such as an answer that is given only once. */
export function useUnsaved(
  element: RefObject<Element | null>,
  isUnsaved: boolean,
  words?: LeaveWords,
): void {
  const latest = useRef(isUnsaved);
  latest.current = isUnsaved;
  useLayoutEffect(
    () =>
      guardInput({
        element: () => element.current,
        state: () => (latest.current ? "changed" : "unchanged"),
        drop() {
          latest.current = false;
        },
        words,
      }),
    [element, words],
  );
}
