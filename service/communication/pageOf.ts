import type { Call } from "../http/call";

export const PAGE_SIZE = 30;

/** Returns one page of a list from the query's `offset` on, and whether more items follow. */
export function pageOf<Item>(call: Call, items: readonly Item[]) {
  const offset = Math.max(0, Math.trunc(Number(call.query("offset"))) || 0);
  return {
    items: items.slice(offset, offset + PAGE_SIZE),
    hasMore: items.length > offset + PAGE_SIZE,
  };
}
