/*
 * Checks how the address of the reviews page becomes an API request, and how that address changes
 * when a visitor picks another page or rating. Reading and request building are tested as one
 * chain, so a row fails if either half changes. Results are compared as strings, which makes the
 * order of the parameters part of what is tested.
 */
import { expect, it } from "vitest";
import { changeReviewQuery, readReviewQuery, reviewRequest } from "./reviewQuery";

// Page 3 gives the offset (3 - 1) * 10 = 20. Fractions are cut, not rounded: 4.7 becomes 4 and
// page 1.5 becomes page 1. A page below 1, a word or Infinity falls back to page 1, and a rating
// outside 1 to 5 is dropped instead of being moved to the nearest limit.
it.each([
  ["", "limit=10&offset=0"],
  ["strona=3&ocena=5", "limit=10&offset=20&rating=5"],
  ["strona=1.5&ocena=4.7", "limit=10&offset=0&rating=4"],
  ["strona=0&ocena=0", "limit=10&offset=0"],
  ["strona=-2&ocena=6", "limit=10&offset=0"],
  ["strona=dwa&ocena=pięć", "limit=10&offset=0"],
  ["strona=Infinity", "limit=10&offset=0"],
])("requests the reviews for the query %j", (query, request) =>
  expect(reviewRequest(readReviewQuery(new URLSearchParams(query)))).toBe(
    `/public/reviews?${request}`,
  ),
);

// The four calls share one `query`, so they also depend on `changeReviewQuery` working on a copy:
// a change to the original would spoil the calls after it.
it("starts a new filter at its first page and keeps other parameters", () => {
  // `z` stands for a parameter that the reviews code doesn't know and must leave alone.
  const query = new URLSearchParams("z=1&strona=3&ocena=5");
  // A new rating removes `strona=3`, because the third page of one filter means nothing in
  // another.
  expect(String(changeReviewQuery(query, { rating: 4 }))).toBe("z=1&ocena=4");
  // An object without `page` counts as a change of rating, so an empty one clears the filter.
  expect(String(changeReviewQuery(query, {}))).toBe("z=1");
  // The page is deleted and then added again, so `strona` moves to the end, after `ocena`.
  expect(String(changeReviewQuery(query, { page: 2 }))).toBe("z=1&ocena=5&strona=2");
  // Page 1 is the default and is left out, which gives the first page a single form of address.
  expect(String(changeReviewQuery(query, { page: 1 }))).toBe("z=1&ocena=5");
});
