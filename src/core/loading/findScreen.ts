import type { LazyScreen } from "./lazyScreen";

/**
 * The screen whose address, such as `/wiedza/:slug`, a path fits. It reads addresses as the router
 * does, for the moment when the router itself has yet to arrive.
 */
export const findScreen = (
  screens: Readonly<Record<string, LazyScreen>>,
  path: string,
): LazyScreen | undefined =>
  Object.entries(screens).find(([address]) => expressionOf(address).test(path))?.[1];

const expressionOf = (address: string) =>
  new RegExp(`^${address.replace(/\/\*$/, "(/.*)?").replace(/:\w+/g, "[^/]+")}/?$`, "i");
