import type { PluginListenerHandle } from "@capacitor/core";

/** A group of phone listeners that end together, including those still being attached. */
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
