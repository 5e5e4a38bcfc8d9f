import { isNativeApp } from "../phone/platform";

/** Rejects if the page could not be loaded again now. */
export async function checkConnection(): Promise<void> {
  const { ok } = await fetch(location.pathname, { cache: "no-store" });
  if (!ok) throw new Error("The page can't be loaded.");
}

/**
 * Calls a function that uses `import()`, but not while the device is offline: a browser keeps a
 * failed import until the page reloads. The phone app has all modules on the device.
 */
export async function fetchModule<T>(load: () => Promise<T>): Promise<T> {
  // Some devices say that they are offline when they are not.
  if (!isNativeApp && globalThis.navigator?.onLine === false) await checkConnection();
  return load();
}
