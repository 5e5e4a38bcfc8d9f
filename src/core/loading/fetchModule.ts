import { isNativeApp } from "../phone/platform";

/**
 * Calls a function that uses `import()`, but not while the device is offline: a browser keeps a
 * failed import until the page reloads. The phone app has all modules on the device.
 */
export async function fetchModule<T>(load: () => Promise<T>): Promise<T> {
  if (!isNativeApp && globalThis.navigator?.onLine === false) {
    throw new Error("The device is offline.");
  }
  return load();
}
