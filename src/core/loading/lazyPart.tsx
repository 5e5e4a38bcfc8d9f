import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from "react";
import { fetchModule } from "./fetchModule";
import { useBackOnline } from "./useBackOnline";

/** In milliseconds. */
const RETRY_INTERVAL = 20_000;

/**
 * A part that the screen can do without. If its module can't be fetched, the screen works without
 * it until a later try succeeds. `children` show until it has loaded. If `start` is given, loading
 * waits for it.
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
    useEffect(() => {
      if (Shown) return;
      void load();
      // A phone that changes from Wi-Fi to mobile data may never report that it was offline.
      const retries = setInterval(load, RETRY_INTERVAL);
      return () => clearInterval(retries);
    }, [Shown, load]);
    useBackOnline(Shown ? undefined : load);
    return Shown ? <Shown {...(props as unknown as Props)} /> : children;
  };
}
