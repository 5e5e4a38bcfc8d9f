export const reviewsPerPublicPage = 10;

/** What the address of the reviews' page asks for: a page, from 1, and perhaps a number of stars. */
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

/** The address of another page, or of other stars, which begin at their first page. */
export function moveInReviews(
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
