import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from "react";
import { fetchModule } from "./fetchModule";
import { useBackOnline } from "./useBackOnline";

/**
 * A part that the screen can do without. If its module can't be fetched, the screen works without
 * it until the device is online again. `children` show until it has loaded. If `start` is given,
 * loading waits for it.
 */
export function lazyPart<Props extends object>(
  fetchPart: () => Promise<ComponentType<Props>>,
  start?: Promise<void>,
) {
  let loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each part, at module level.
  return function Part({ children, ...props }: Props & { children?: ReactNode }) {
    const [Shown, show] = useState(() => loaded);
    const load = useCallback(async () => {
      await start;
      loaded ??= await fetchModule(fetchPart).catch(() => undefined);
      show(() => loaded);
    }, []);
    useEffect(() => void load(), [load]);
    useBackOnline(Shown ? undefined : load);
    return Shown ? <Shown {...(props as unknown as Props)} /> : children;
  };
}
