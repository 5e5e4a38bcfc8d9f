import type { Call } from "./call";

/** Returns the page of a list that the query asks for, or the last page if there are fewer. */
export function numberedPage<Item>(call: Call, all: readonly Item[], size: number) {
  const pages = Math.max(1, Math.ceil(all.length / size));
  const wanted = Math.trunc(Number(call.query("page"))) || 1;
  const page = Math.min(Math.max(1, wanted), pages);
  return { items: all.slice((page - 1) * size, page * size), page, pages };
}
