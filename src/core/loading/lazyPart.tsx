import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from "react";
import { useBackOnline } from "./useBackOnline";

/**
 * Something that stands beside what its user came for. Where its module can't be fetched, the screen goes
 * on without it until the device is connected again. `children` keep its place meanwhile.
 */
export function lazyPart<Props extends object>(fetchPart: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each part, at module level.
  return function Part({ children, ...props }: Props & { children?: ReactNode }) {
    const [Shown, show] = useState(() => loaded);
    const load = useCallback(async () => {
      loaded ??= await fetchPart().catch(() => undefined);
      show(() => loaded);
    }, []);
    useEffect(() => void load(), [load]);
    useBackOnline(Shown ? undefined : load);
    return Shown ? <Shown {...(props as unknown as Props)} /> : children;
  };
}
