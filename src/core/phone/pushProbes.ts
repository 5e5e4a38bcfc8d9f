import { isInsideAppArea } from "../addresses";
import { apiPath } from "../api/apiPath";
import { apiSend } from "../api/client";
import { isUuid } from "../text/uuid";

const MAX_PENDING = 12;

/** The ids of push tests that have reached this phone and are not confirmed to the server yet. */
export const pendingPushProbes = new Set<string>();

/** Call this with the test id in a push message's data; most messages have none. */
export async function recordPushProbe(id: unknown): Promise<void> {
  if (isUuid(id) && pendingPushProbes.size < MAX_PENDING) pendingPushProbes.add(id);
  await confirmPendingProbes();
}

export async function confirmPendingProbes(): Promise<void> {
  if (!isInsideAppArea()) return;
  const confirm = async (id: string) => {
    await apiSend(apiPath`/push/probes/${id}/confirm`, {});
    pendingPushProbes.delete(id);
  };
  // A failed confirmation stays pending and is repeated with the next one.
  await Promise.allSettled([...pendingPushProbes].map(confirm));
}
