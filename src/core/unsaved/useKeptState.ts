import { type RefObject, useLayoutEffect, useRef, useState } from "react";
import type { UnsentWork } from "../api/unsentWork";
import { useSchool } from "../school/SchoolContext";
import { guardInput, type InputState } from "./leaving";

interface KeptStateOptions<T> {
  /** What leaving does to a value; by default it is lost, so the user is asked. */
  whenLeft?: (value: T) => InputState;
  /** Where it stands, when less than the page can be left: a dialog, or a part of one. */
  within?: RefObject<Element | null>;
}

/**
 * Input that stands in a screen's state and not in the fields of a form. It waits in the tab's memory
 * under its name, and is not left behind without a question.
 */
export function useKeptState<T extends object>(
  work: UnsentWork<T>,
  keepAs: string,
  { whenLeft = () => "changed", within }: KeptStateOptions<T> = {},
): [T | undefined, (value: T | undefined) => void] {
  const userId = useSchool().b.user.id;
  const read = () => ({ keepAs, value: work.read(userId, keepAs) });
  const [state, setState] = useState(read);
  // Another name is other input, and nothing of the last may show under it.
  if (state.keepAs !== keepAs) setState(read);
  const value = state.keepAs === keepAs ? state.value : undefined;

  const set = (next: T | undefined) => {
    if (next) work.keep(userId, keepAs, next);
    else work.drop(userId, keepAs);
    setState({ keepAs, value: next });
  };
  const latest = useRef({ value, set, whenLeft });
  latest.current = { value, set, whenLeft };

  useLayoutEffect(
    () =>
      guardInput({
        element: () => (within ? within.current : document.body),
        state() {
          const { value, whenLeft } = latest.current;
          return value ? whenLeft(value) : "unchanged";
        },
        drop: () => latest.current.set(undefined),
      }),
    [within],
  );
  return [value, set];
}
