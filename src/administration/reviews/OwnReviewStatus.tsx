import { Link } from "react-router";
import { ReviewReply } from "../../business/reviews/ReviewReply";
import { formatReviewDate, type OwnReview } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import { ReviewFlagList } from "./ReviewFlagList";
import { ReviewStatusBadge } from "./ReviewStatusBadge";
import "./OwnReviewStatus.css";

/** The status of the user's review, and what would change it. */
export function OwnReviewStatus({ review }: { review: OwnReview }) {
  const { status, flags, reply } = review;
  return (
    <section className="card own-review-status">
      <h2>Stan opinii</h2>
      <ReviewStatusBadge status={status} />
      <p>{whatNext(review)}</p>
      <ReviewFlagList flags={flags} />
      <ReviewReply reply={reply} />
      {status === "PUBLISHED" && (
        <Link to="/opinie" className="button text">
          Zobacz opinie na stronie
          <Icon name="ArrowRight" size={18} />
        </Link>
      )}
    </section>
  );
}

function whatNext({ status, publishedAt }: OwnReview): string {
  if (status === "REJECTED") {
    return "Filtr treści zatrzymał tę wersję. Usuń niedozwolone słowa i zapisz opinię ponownie.";
  }
  if (status === "HIDDEN") return "Moderator ukrył opinię. Po zmianie treści wróci do moderacji.";
  if (status === "PUBLISHED") {
    return `Opublikowana ${formatReviewDate(publishedAt)}. Zmiana treści ponownie wyśle ją do moderacji.`;
  }
  return "Moderator sprawdzi opinię przed publikacją. Każda zmiana treści wymaga ponownego sprawdzenia.";
}
