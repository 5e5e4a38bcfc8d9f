import { tabStorage } from "../../core/api/tabStorage";

const LIFETIME = 600_000;

const keyOf = (userId: string) => `vs_push_probe:${userId}` as const;

/** Stores the ID of a running push test, so that the page still waits for it after a reload. */
export function keepPushProbe(userId: string, id: string): void {
  tabStorage.write(keyOf(userId), JSON.stringify({ id, at: Date.now() }));
}

export function readPushProbe(userId: string): string | undefined {
  try {
    const { id, at } = JSON.parse(tabStorage.read(keyOf(userId)) ?? "{}");
    return /^[\da-f-]{36}$/.test(id) && Date.now() - at < LIFETIME ? id : undefined;
  } catch {
    return undefined;
  }
}

export const forgetPushProbe = (userId: string) => tabStorage.remove(keyOf(userId));
