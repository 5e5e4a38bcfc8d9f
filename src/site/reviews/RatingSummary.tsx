/*
 * Shows the average rating, the number of reviews and a bar for each rating from 5 down to 1. If
 * the parent passes `onRating`, the rows become toggle buttons that report the chosen rating;
 * otherwise they are plain text. The component does not remember the choice: the parent has to
 * pass it back as `active`.
 */
import { RatingStars } from "../../business/reviews/RatingStars";
import { formatAverageRating, type PublicReviewList } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import "./RatingSummary.css";

interface RatingSummaryProps {
  summary: Pick<PublicReviewList, "average" | "count" | "histogram">;
  /**
   * Makes each row a filter. Called without a rating when the user clicks the selected row again.
   */
  onRating?: (rating?: number) => void;
  /**
   * The selected rating, or undefined if no row is selected. It has no effect without `onRating`.
   */
  active?: number;
}

export function RatingSummary({ summary, onRating, active }: RatingSummaryProps) {
  const { average, count, histogram } = summary;
  // Bars are measured against the most frequent rating, not the total: with 8 fives and 2 fours,
  // the bars are 100% and 25% wide. The 1 prevents a division by zero when there are no reviews.
  const most = Math.max(1, ...Object.values(histogram));
  return (
    <div className="rating-summary">
      <div>
        <b translate="no">{formatAverageRating(average)}</b>
        <RatingStars value={average} size={20} />
        <small>
          {"Liczba opinii: "}
          {count}
        </small>
      </div>
      <ul aria-label="Rozkład ocen">
        {[5, 4, 3, 2, 1].map((rating) => {
          // A rating missing from the histogram still gets its row, with 0 and an empty bar.
          const number = histogram[rating] ?? 0;
          // Screen readers get the hidden sentence; the visual part is hidden from them, or they
          // would read the numbers twice.
          const bar = (
            <>
              <span className="visually-hidden">{`Ocena ${rating}: ${number}`}</span>
              <span aria-hidden="true">
                {rating}
                <Icon name="Star" size={13} />
                <i>
                  <i style={{ width: `${Math.round((100 * number) / most)}%` }} />
                </i>
                {number}
              </span>
            </>
          );
          return (
            <li key={rating}>
              {onRating ? (
                <button
                  type="button"
                  title={`Pokaż opinie z oceną ${rating}`}
                  aria-pressed={rating === active}
                  onClick={() => onRating(rating === active ? undefined : rating)}
                >
                  {bar}
                </button>
              ) : (
                bar
              )}
            </li>
          );
        })}
      </ul>
    </div>
  );
}
