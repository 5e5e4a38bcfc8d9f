import { useState } from "react";

interface Pages<T> {
  page: number;
  pages: number;
  /** The items of the current page. */
  items: readonly T[];
  turnTo: (page: number) => void;
}

/**
 * Splits a list into pages. Returns to the first page when `narrowedBy` changes, which is usually
 * the list's filters. If the list gets shorter, the page is at most the last one.
 */
export function usePages<T>(all: readonly T[], narrowedBy?: unknown, size = 12): Pages<T> {
  const [turned, setTurned] = useState({ page: 1, narrowedBy });
  const wanted = Object.is(turned.narrowedBy, narrowedBy) ? turned.page : 1;
  const pages = Math.max(1, Math.ceil(all.length / size));
  const page = Math.min(wanted, pages);
  return {
    page,
    pages,
    items: all.slice((page - 1) * size, page * size),
    turnTo: (next) => setTurned({ page: next, narrowedBy }),
  };
}
