/**
 * Loads a module of its own file. Chromium remembers an address whose module did not arrive, and never
 * asks for it again, so the module is then asked for at another one.
 */
export async function fetchModule<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (failure) {
    const address = /https?:\S+/.exec(String(failure))?.[0];
    if (!address) throw failure;
    return import(/* @vite-ignore */ `${address}?again=${Date.now()}`);
  }
}
