import type { PublicReview, PublicReviewList } from "../../../src/business/reviews/review";
import { groupBy } from "../../../src/core/lists/groupBy";
import type { ApiModule } from "../../http/api";
import { sliceOf } from "./reviewModeration";
import { averageOf, isPublished, type ReviewWithAuthor, reviewsWithAuthors } from "./storedReviews";

const MAX_PAGE_SIZE = 50;

/**
 * The reviews on the public site. Those of test schools appear only while there are no real ones.
 */
export const publicReviews: ApiModule = (api) => {
  api.get("/public/reviews", { access: "open" }, (call): PublicReviewList => {
    const real = reviewsWithAuthors(call.store, "LIVE").filter(isPublished);
    const published = real.length
      ? real
      : reviewsWithAuthors(call.store, "TEST").filter(isPublished);
    const stars = ({ data }: ReviewWithAuthor) => String(data.rating);
    const rating = call.query("rating");
    const found = published
      .filter((review) => !rating || stars(review) === rating)
      .sort((one, other) => other.data.publishedAt.localeCompare(one.data.publishedAt));
    const { offset, limit } = sliceOf(call, MAX_PAGE_SIZE);
    const counts = groupBy(published, stars);
    return {
      scope: real.length ? "LIVE" : "TEST",
      count: published.length,
      average: averageOf(published),
      histogram: Object.fromEntries([...counts].map(([key, reviews]) => [key, reviews.length])),
      total: found.length,
      items: found.slice(offset, offset + limit).map(showPublic),
    };
  });
};

function showPublic({ id, author, data }: ReviewWithAuthor): PublicReview {
  const { rating, title, body, displayName, roleLabel, publishedAt, reply } = data;
  const written = { rating, title, body, displayName, roleLabel, reply };
  return { ...written, id, authorRole: author.role, publishedAt };
}
