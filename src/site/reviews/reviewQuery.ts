export const reviewsPerPublicPage = 10;

/** Reads the page number (from 1) and the optional number of stars from the address. */
export function readReviewQuery(query: URLSearchParams): { page: number; rating?: number } {
  const page = Math.trunc(Number(query.get("strona")));
  const rating = Math.trunc(Number(query.get("ocena")));
  return {
    page: page >= 1 && Number.isSafeInteger(page) ? page : 1,
    ...(rating >= 1 && rating <= 5 && { rating }),
  };
}

export function reviewRequest({ page, rating }: ReturnType<typeof readReviewQuery>): string {
  const offset = (page - 1) * reviewsPerPublicPage;
  const filter = rating ? `&rating=${rating}` : "";
  return `/public/reviews?limit=${reviewsPerPublicPage}&offset=${offset}${filter}`;
}

/** The query for another page, or for another rating, which starts at its first page. */
export function changeReviewQuery(
  query: URLSearchParams,
  to: { page: number } | { rating?: number },
): URLSearchParams {
  const next = new URLSearchParams(query);
  next.delete("strona");
  if ("page" in to) {
    if (to.page > 1) next.set("strona", String(to.page));
  } else {
    next.delete("ocena");
    if (to.rating) next.set("ocena", String(to.rating));
  }
  return next;
}
