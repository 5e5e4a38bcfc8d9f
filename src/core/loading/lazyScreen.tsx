import { type ComponentType, lazy, useState } from "react";

/** A screen whose module is fetched when its address first opens, or earlier with `load`. */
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
  const Lazy = lazy(load) as unknown as ComponentType<Props>;

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, at module level.
  function Screen(props: Props) {
    // Chosen once, so that the screen is not mounted again when its module arrives.
    const [Shown] = useState(() => loaded ?? Lazy);
    return <Shown {...props} />;
  }
  return Object.assign(Screen, { load });
}
