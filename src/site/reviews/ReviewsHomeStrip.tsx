/*
 * Loads a few reviews with one request and shows them in a section that also links to the full
 * list and to the form for a new one. The heading and links appear at once, while the area below
 * them holds a busy placeholder until the data arrives. The response then goes whole to `Reviews`,
 * which uses its count to choose between an invitation to write and a rating summary with cards. A
 * failed request removes everything, heading included.
 */
import { Link } from "react-router";
import type { PublicReviewList } from "../../business/reviews/review";
import { EmptyState } from "../../core/kit/EmptyState";
import { useLoad } from "../../core/loading/useLoad";
import { LinkArrow } from "../blocks/LinkArrow";
import { SectionHeading } from "../blocks/SectionHeading";
import { AddReviewLink } from "./AddReviewLink";
import { RatingSummary } from "./RatingSummary";
import { ReviewCard } from "./ReviewCard";
import { ReviewScopeNote } from "./ReviewScopeNote";
import { reviewPolicyText } from "./reviewPolicyText";
import "./ReviewsHomeStrip.css";

/**
 * This number goes only into the request. The cards are not cut to it afterwards, so the layout
 * relies on the response respecting the limit.
 */
const homeReviewCount = 3;

/** The latest reviews. If they can't be loaded, the whole section is hidden. */
export function ReviewsHomeStrip() {
  // With the current limit the request is `/public/reviews?limit=3`. No offset or rating is sent,
  // unlike the requests that `reviewRequest` builds.
  const { data, error } = useLoad<PublicReviewList>(`/public/reviews?limit=${homeReviewCount}`);
  // This return must stay below `useLoad`: React needs the same hooks to run on each render, also
  // on those that end with an error.
  if (error) return null;
  // Only the part under the heading depends on `data`, so the heading and its links keep their
  // place while the reviews load.
  return (
    <section className="vx-reviews vx-wide">
      <SectionHeading
        tag="OPINIE UŻYTKOWNIKÓW"
        title="Co mówią rodzice i nauczyciele"
        text={reviewPolicyText}
      >
        <p className="vx-review-links">
          <Link to="/opinie" className="vx-text-link">
            Wszystkie opinie
            <LinkArrow />
          </Link>
          <AddReviewLink className="vx-text-link" iconSize={17} />
        </p>
      </SectionHeading>
      {data ? <Reviews {...data} /> : <div className="vx-reviews-loading" aria-busy="true" />}
    </section>
  );
}

/**
 * The response is spread into props, so `list` has the fields of the response and can be given
 * whole to `RatingSummary`. The choice rests on `count`, not on `items.length`: with a count of 12
 * and three items, the summary describes the whole list while three cards follow. `review.id` is
 * the React key, so ids must be unique within the items.
 */
const Reviews = (list: PublicReviewList) => (
  <>
    <ReviewScopeNote scope={list.scope} />
    {list.count === 0 ? (
      <EmptyState
        icon="MessagesSquare"
        title="Pierwsze opinie są w drodze"
        text="Korzystasz z VovazEzozer? Zaloguj się i podziel się swoim doświadczeniem."
      />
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
