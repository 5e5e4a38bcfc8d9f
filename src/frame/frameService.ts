import type { ComponentType } from "react";
import { lazyPart } from "../core/loading/lazyPart";

let resolveFirstScreen = () => {};
const firstScreen = new Promise<void>((resolve) => {
  resolveFirstScreen = resolve;
});

/** Call this when a screen has rendered. */
export const firstScreenRendered = () => resolveFirstScreen();

/**
 * A component that stays mounted beside the screens while the user is signed in. Its module loads
 * after the first screen has rendered.
 */
export const frameService = <Props extends object>(
  fetchService: () => Promise<ComponentType<Props>>,
) =>
  lazyPart(async () => {
    await firstScreen;
    return fetchService();
  });
