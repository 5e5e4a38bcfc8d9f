import { fitsAddress } from "../addresses";
import type { LazyScreen } from "./lazyScreen";

/**
 * The screen whose address a path fits. It reads addresses as the router does, for the moment when
 * the router itself has yet to arrive.
 */
export const findScreen = (
  screens: Readonly<Record<string, LazyScreen>>,
  path: string,
): LazyScreen | undefined =>
  Object.entries(screens).find(([address]) => fitsAddress(address, path))?.[1];
