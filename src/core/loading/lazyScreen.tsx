import { type ComponentType, lazy, useState } from "react";

/** A screen whose module is fetched when its address is first opened, or earlier by `load`. */
export interface LazyScreen<Props extends object = object> {
  (props: Props): React.ReactNode;
  load: () => Promise<unknown>;
}

export function lazyScreen<Props extends object = object>(
  fetchScreen: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;
  const load = async () => {
    loaded = await fetchScreen();
    return { default: loaded };
  };
  const Waiting = lazy(load) as unknown as ComponentType<Props>;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at module level.
  function Screen(props: Props) {
    // Chosen once: a screen must not be mounted anew when its module has arrived.
    const [Shown] = useState(() => loaded ?? Waiting);
    return <Shown {...props} />;
  }
  return Object.assign(Screen, { load });
}
