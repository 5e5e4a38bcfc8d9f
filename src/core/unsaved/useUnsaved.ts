import { type RefObject, useLayoutEffect, useRef } from "react";
import { guardInput, type LeaveWords } from "./leaving";

/**
 * Guards what stands on the screen and nowhere else, such as an answer that is given only once;
 * `onDrop` is called when the user leaves it behind.
 */
export function useUnsaved(
  element: RefObject<Element | null>,
  isUnsaved: boolean,
  words?: LeaveWords,
  onDrop?: () => void,
): void {
  const latest = useRef(isUnsaved);
  latest.current = isUnsaved;
  const dropped = useRef(onDrop);
  dropped.current = onDrop;
  useLayoutEffect(
    () =>
      guardInput({
        element: () => element.current,
        state: () => (latest.current ? "changed" : "unchanged"),
        drop() {
          latest.current = false;
          dropped.current?.();
        },
        words,
      }),
    [element, words],
  );
}
