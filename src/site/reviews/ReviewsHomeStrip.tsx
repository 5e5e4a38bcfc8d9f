import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import { LinkArrow } from "../blocks/LinkArrow";
import { AddReviewLink } from "./AddReviewLink";
import { RatingSummary } from "./RatingSummary";
import { ReviewCard } from "./ReviewCard";
import { ReviewScopeNote } from "./ReviewScopeNote";
import type { PublicReviewList } from "./review";
import { reviewPolicyText } from "./reviewPolicyText";
import "./ReviewsHomeStrip.css";

const homeReviewCount = 3;

/** The latest reviews; without them the page does without the whole section. */
export function ReviewsHomeStrip() {
  const { data, error } = useLoad<PublicReviewList>(`/public/reviews?limit=${homeReviewCount}`);
  if (error) return null;
  return (
    <section className="vx-reviews vx-wide">
      <div className="vx-heading">
        <div>
          <p className="eyebrow">OPINIE UŻYTKOWNIKÓW</p>
          <h2>Co mówią rodzice i nauczyciele</h2>
          <p>{reviewPolicyText}</p>
        </div>
        <p className="vx-review-links">
          <Link to="/opinie" className="vx-text-link">
            Wszystkie opinie
            <LinkArrow />
          </Link>
          <AddReviewLink className="vx-text-link" iconSize={17} />
        </p>
      </div>
      {data ? <Reviews {...data} /> : <div className="vx-reviews-waiting" aria-busy="true" />}
    </section>
  );
}

const Reviews = (list: PublicReviewList) => (
  <>
    <ReviewScopeNote scope={list.scope} />
    {list.count === 0 ? (
      <div className="empty">
        <Icon name="MessagesSquare" size={42} />
        <h3>Pierwsze opinie są w drodze</h3>
        <p>Korzystasz z VovazEzozer? Zaloguj się i podziel się swoim doświadczeniem.</p>
      </div>
    ) : (
      <div className="vx-latest-reviews">
        <RatingSummary summary={list} />
        {list.items.map((review) => (
          <ReviewCard key={review.id} review={review} />
        ))}
      </div>
    )}
  </>
);
