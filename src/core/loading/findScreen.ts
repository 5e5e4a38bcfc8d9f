import { matchesAddress } from "../addresses";
import type { LazyScreen } from "./lazyScreen";

/** Finds the screen for a path by the router's rules, before the router itself has loaded. */
export const findScreen = (
  screens: Readonly<Record<string, LazyScreen>>,
  path: string,
): LazyScreen | undefined =>
  Object.entries(screens).find(([address]) => matchesAddress(address, path))?.[1];
