import { Icon } from "../../core/kit/Icon";
import { formatAverageRating } from "./review";
import "./RatingStars.css";

interface RatingStarsProps {
  value: number | null | undefined;
  size?: number;
}

/** Five stars, filled according to the rating. */
export function RatingStars({ value, size = 17 }: RatingStarsProps) {
  const rating = Math.min(5, Math.max(0, value || 0));
  const shownRating = Number.isInteger(rating) ? rating : formatAverageRating(rating);
  return (
    <span className="rating-stars" role="img" aria-label={`Ocena ${shownRating} z 5`}>
      {[0, 1, 2, 3, 4].map((index) => {
        const share = Math.round(100 * Math.min(1, Math.max(0, rating - index)));
        return (
          <span key={index}>
            <Icon name="Star" size={size} />
            {share > 0 && (
              <i style={{ width: `${share}%` }}>
                <Icon name="Star" size={size} />
              </i>
            )}
          </span>
        );
      })}
    </span>
  );
}
