import { useLayoutEffect, useRef } from "react";
import { lastControl } from "../kit/lastControl";
import { placeOf } from "../kit/placeOf";

/**
 * For lists whose entries or their buttons disappear when the user acts on them. Moves focus to the
 * entry in the same place, to the nearest one, or to what replaces the list once it is empty. Call
 * this in a component that renders again with each change of the list.
 */
export function useFocusAfterRemoval(isLoading = false): void {
  const moveFocus = useRef<() => void>(undefined);
  const keepsPlace = useRef(true);
  // Read focus before React removes the entry. While the list loads again, keep the last place.
  if (!keepsPlace.current) moveFocus.current = placeOf(lastControl());

  useLayoutEffect(() => {
    keepsPlace.current = isLoading;
    if (!isLoading) moveFocus.current?.();
  });
}
