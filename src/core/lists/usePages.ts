import { useState } from "react";

interface Pages<T> {
  page: number;
  pages: number;
  /** The items of the current page. */
  items: readonly T[];
  turnTo: (page: number) => void;
}

/**
 * Splits a list into pages. When `narrowedBy` changes, for example to new filters, the first page
 * shows. When the list gets shorter, the last existing page does.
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
