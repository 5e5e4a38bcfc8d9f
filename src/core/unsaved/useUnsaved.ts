import { type RefObject, useEffectEvent, useLayoutEffect } from "react";
import { useLatest } from "../useLatest";
import { guardInput, type LeaveWords } from "./leaving";

/**
 * Asks before something is lost that exists only on the screen, such as a result that the server
 * returns only once. `onDrop` is called when the user discards it.
 */
export function useUnsaved(
  element: RefObject<Element | null>,
  isUnsaved: boolean,
  words?: LeaveWords,
  onDrop?: () => void,
): void {
  const latest = useLatest(isUnsaved);
  const callOnDrop = useEffectEvent(() => onDrop?.());
  useLayoutEffect(
    () =>
      guardInput({
        element: () => element.current,
        state: () => (latest.current ? "changed" : "unchanged"),
        drop() {
          latest.current = false;
          callOnDrop();
        },
        words,
      }),
    [element, words, latest],
  );
}
