import { type RefObject, useEffectEvent, useLayoutEffect, useState } from "react";
import type { UnsentWork } from "../api/unsentWork";
import { useSchool } from "../school/SchoolContext";
import { guardInput, type InputState } from "./leaving";

interface KeptStateOptions<T> {
  /** What would happen to the value if the user left; by default it is lost, so they are asked. */
  whenLeft?: (value: T) => InputState;
  /** The part of the page that has the input, if it can close on its own, such as a dialog. */
  within?: RefObject<Element | null>;
}

/**
 * For input that is in a component's state instead of a form. Saves it in `work` under `draftKey`,
 * and asks the user before it is lost.
 */
export function useKeptState<T extends object>(
  work: UnsentWork<T>,
  draftKey: string,
  { whenLeft = () => "changed", within }: KeptStateOptions<T> = {},
): [T | undefined, (value: T | undefined) => void] {
  const userId = useSchool().b.user.id;
  const read = () => ({ draftKey, value: work.read(userId, draftKey) });
  const [state, setState] = useState(read);
  // Another key means other input, so the old value must not show.
  if (state.draftKey !== draftKey) setState(read);
  const value = state.draftKey === draftKey ? state.value : undefined;

  const set = (next: T | undefined) => {
    if (next) work.keep(userId, draftKey, next);
    else work.drop(userId, draftKey);
    setState({ draftKey, value: next });
  };
  const inputState = useEffectEvent(() => (value ? whenLeft(value) : "unchanged"));
  const drop = useEffectEvent(() => set(undefined));

  useLayoutEffect(
    () =>
      guardInput({
        element: () => (within ? within.current : document.body),
        state: () => inputState(),
        drop: () => drop(),
      }),
    [within],
  );
  return [value, set];
}
