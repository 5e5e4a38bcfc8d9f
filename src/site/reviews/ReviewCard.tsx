/*
 * Renders one review as a card, reading every value from the single `review` object and handing
 * the author and the reply to their own components.
 */
import { RatingStars } from "../../business/reviews/RatingStars";
import { ReviewAuthor } from "../../business/reviews/ReviewAuthor";
import { ReviewReply } from "../../business/reviews/ReviewReply";
import { formatReviewDate, type PublicReview } from "../../business/reviews/review";
import "./ReviewCard.css";

/**
 * `translate="no"` asks browser translation to leave the date, title and body as they were
 * written. The date is left out when `publishedAt` is missing, while the stars beside it still
 * show. `review.reply` is passed on without a check, so whether a reply appears is decided in
 * `ReviewReply`.
 */
export const ReviewCard = ({ review }: { review: PublicReview }) => (
  <article className="review-card">
    <p>
      <RatingStars value={review.rating} />
      {review.publishedAt && <small translate="no">{formatReviewDate(review.publishedAt)}</small>}
    </p>
    <h3 translate="no">{review.title}</h3>
    <p className="written" translate="no">
      {review.body}
    </p>
    <ReviewAuthor review={review} />
    <ReviewReply reply={review.reply} />
  </article>
);
