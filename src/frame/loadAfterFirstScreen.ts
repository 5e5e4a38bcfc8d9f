import type { ComponentType } from "react";
import { lazyPart } from "../core/loading/lazyPart";

let resolveFirstScreen = () => {};
const firstScreen = new Promise<void>((resolve) => {
  resolveFirstScreen = resolve;
});

/** Call this when a screen has rendered. Only the first call has an effect. */
export const reportFirstScreen = () => resolveFirstScreen();

/**
 * Returns a component whose module loads after the first screen has rendered. Until then, it shows
 * its `children`.
 */
export const loadAfterFirstScreen = <Props extends object>(
  fetchPart: () => Promise<ComponentType<Props>>,
) => lazyPart(fetchPart, firstScreen);
