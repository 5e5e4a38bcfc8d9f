import type { Call } from "./call";

/** The page of a list that the address asks for by its number, or the last one that there is. */
export function numberedPage<Item>(call: Call, all: readonly Item[], size: number) {
  const pages = Math.max(1, Math.ceil(all.length / size));
  const wanted = Math.trunc(Number(call.query("page"))) || 1;
  const page = Math.min(Math.max(1, wanted), pages);
  return { items: all.slice((page - 1) * size, page * size), page, pages };
}
