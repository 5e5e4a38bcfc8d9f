import type { Call } from "../http/call";

export const PAGE = 30;

/** What a list shows from the `offset` that its address asks for, and whether more follow. */
export function pageOf<Item>(call: Call, items: readonly Item[]) {
  const offset = Math.max(0, Math.trunc(Number(call.query("offset"))) || 0);
  return { items: items.slice(offset, offset + PAGE), hasMore: items.length > offset + PAGE };
}
