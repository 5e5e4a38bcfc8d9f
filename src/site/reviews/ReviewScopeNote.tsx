/*
 * Tells visitors that they see only the example school's reviews, and does so only when the list's
 * scope is "TEST".
 */
import type { PublicReviewList } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";

/**
 * For another scope the expression is `false`, which React renders as nothing, so callers can
 * place the note without a condition of their own.
 */
export const ReviewScopeNote = ({ scope }: Pick<PublicReviewList, "scope">) =>
  scope === "TEST" && (
    <p className="note">
      <Icon name="FlaskConical" size={18} />
      Szkoła przykładowa: widoczne są wyłącznie opinie z kont szkoły przykładowej.
    </p>
  );
