/*
 * Shows published reviews with a rating summary, a filter and page controls. The address holds the
 * page and the rating: they are read from it on each render, and they form the request that
 * `useLoad` sends. Clicking a row of the summary, using the select box and turning a page all go
 * through `move`, which rewrites the address and so leads to a new request. There is no separate
 * copy of the filter that could disagree with the address.
 */
import { useSearchParams } from "react-router";
import type { PublicReviewList } from "../../business/reviews/review";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { Pager } from "../../core/lists/Pager";
import { useLoad } from "../../core/loading/useLoad";
import { PageHeading } from "../blocks/PageHeading";
import { SiteLayout } from "../SiteLayout";
import { AddReviewLink } from "./AddReviewLink";
import { RatingSummary } from "./RatingSummary";
import { ReviewCard } from "./ReviewCard";
import { ReviewScopeNote } from "./ReviewScopeNote";
import { reviewPolicyText } from "./reviewPolicyText";
import {
  changeReviewQuery,
  readReviewQuery,
  reviewRequest,
  reviewsPerPublicPage,
} from "./reviewQuery";
import "./PublicReviewsPage.css";

/**
 * Must run from 5 down to 1, because the option's value comes from its position: index 0 gives 5 -
 * 0 = 5 and index 4 gives 5 - 4 = 1.
 */
const ratingChoices = ["5 z 5", "4 z 5", "3 z 5", "2 z 5", "1 z 5"];

export function PublicReviewsPage() {
  const [query, setQuery] = useSearchParams();
  const { page, rating } = readReviewQuery(query);
  // The content below depends on `data` alone, not on `loading` or `error`. Reviews that are still
  // held therefore stay on screen, under the notice or the loading state, while another page is
  // fetched or after it fails.
  const { data, error, loading } = useLoad<PublicReviewList>(reviewRequest({ page, rating }), {
    onFailure: "keep",
    keepLast: true,
  });
  // Rounds up so that a last, partly filled page counts: at 10 reviews a page, 21 reviews would
  // need 3 pages. Before the first answer the total counts as 0, which gives 0 pages and no pager.
  const pages = Math.ceil((data?.total ?? 0) / reviewsPerPublicPage);

  // The parameter type is taken from `changeReviewQuery`, so a new kind of change added there is
  // accepted here without a second definition.
  const move = (to: Parameters<typeof changeReviewQuery>[1]) => {
    // Starts from the current query and not from an empty one, so that `changeReviewQuery` sees
    // what is already in the address.
    setQuery(changeReviewQuery(query, to));
    // The pager stands below the reviews; without this, the reader would land at the end of the
    // next page.
    window.scrollTo({ top: 0, behavior: scrollMotion() });
  };
  // Undefined stands for all ratings. The select box reaches it through its empty value:
  // `Number("")` is 0, and `0 || undefined` is undefined, whereas "4" gives 4. The summary passes
  // undefined when the active row is clicked again.
  const filter = (chosen?: number) => move({ rating: chosen });

  // `turnTo` caps the target at the last page. If a link opened page 9 of 3, stepping back would
  // ask for page 8, and the cap leads to page 3 instead of another empty page.
  return (
    <SiteLayout>
      <section className="vx-wide">
        <PageHeading tag="OPINIE UŻYTKOWNIKÓW" title="Opinie o VovazEzozer">
          <p className="vx-text">{reviewPolicyText}</p>
          <p className="vx-actions">
            <AddReviewLink className="button" />
          </p>
        </PageHeading>
        <ErrorNotice error={error} />
        {loading && !error && <LoadingState />}
        {data && (
          <div className="vx-public-reviews">
            <aside>
              <ReviewScopeNote scope={data.scope} />
              <RatingSummary summary={data} active={rating} onRating={filter} />
              <label className="field">
                Pokaż oceny
                <select
                  value={rating ?? ""}
                  onChange={(event) => filter(Number(event.target.value) || undefined)}
                >
                  <option value="">Wszystkie oceny</option>
                  {ratingChoices.map((label, index) => (
                    <option key={label} value={5 - index}>
                      {label}
                    </option>
                  ))}
                </select>
              </label>
              <p className="vx-note vx-review-rule">
                <Icon name="ShieldCheck" size={18} />
                <span>
                  Nie publikujemy opinii z wulgaryzmami, danymi kontaktowymi ani reklamami. Opinie
                  nie są usuwane z powodu negatywnej oceny.
                </span>
              </p>
            </aside>
            <div aria-live="polite">
              <h2 className="visually-hidden">Opinie użytkowników</h2>
              {data.items.map((review) => (
                <ReviewCard key={review.id} review={review} />
              ))}
              {data.items.length === 0 && (
                <EmptyState
                  icon="MessagesSquare"
                  title={rating ? "Brak opinii z tą oceną" : "Jeszcze nie ma opublikowanych opinii"}
                  text="Korzystasz z VovazEzozer? Zaloguj się i dodaj pierwszą opinię."
                />
              )}
              {pages > 1 && (
                <Pager
                  label="Strony opinii"
                  page={page}
                  pages={pages}
                  // The current page may be beyond the last one if it came from a link.
                  turnTo={(next) => move({ page: Math.min(next, pages) })}
                />
              )}
            </div>
          </div>
        )}
      </section>
    </SiteLayout>
  );
}
