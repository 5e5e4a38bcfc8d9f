import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from "react";
import { useBackOnline } from "../core/loading/useBackOnline";

let tellThatScreenStands = () => {};
const firstScreen = new Promise<void>((resolve) => {
  tellThatScreenStands = resolve;
});

/** To be called by what is drawn with each screen, and not before. */
export const screenStands = () => tellThatScreenStands();

/**
 * Something that lives beside the screens for as long as someone is signed in. Its module is fetched
 * once the first screen stands; where it can't be fetched, the screens go on without it until the
 * device is connected again. `children` keep its place meanwhile.
 */
export function frameService<Props extends object>(
  fetchService: () => Promise<ComponentType<Props>>,
) {
  let loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each service, at module level.
  return function Service({ children, ...props }: Props & { children?: ReactNode }) {
    const [Shown, show] = useState(() => loaded);
    const load = useCallback(async () => {
      await firstScreen;
      loaded ??= await fetchService().catch(() => undefined);
      show(() => loaded);
    }, []);
    useEffect(() => void load(), [load]);
    useBackOnline(Shown ? undefined : load);
    return Shown ? <Shown {...(props as unknown as Props)} /> : children;
  };
}
