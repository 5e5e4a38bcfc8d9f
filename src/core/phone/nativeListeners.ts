import type { PluginListenerHandle } from "@capacitor/core";

/** Listeners to the phone that end together, also those that it has not finished attaching. */
export function nativeListeners() {
  const attached: PluginListenerHandle[] = [];
  let hasEnded = false;

  return {
    async add(listener: Promise<PluginListenerHandle>): Promise<void> {
      const handle = await listener;
      if (hasEnded) await handle.remove();
      else attached.push(handle);
    },
    end(): void {
      hasEnded = true;
      for (const handle of attached.splice(0)) void handle.remove();
    },
  };
}
