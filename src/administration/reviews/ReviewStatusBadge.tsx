import { reviewStatusIcons, reviewStatusLabels } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";

const badgeTones: Record<string, string> = { PENDING: "warn", PUBLISHED: "good", REJECTED: "bad" };

interface ReviewStatusBadgeProps {
  status: string;
  /** No colour, as all reviews of the list have the same status. */
  quiet?: boolean;
}

/** The status of a review. */
export function ReviewStatusBadge({ status, quiet }: ReviewStatusBadgeProps) {
  const tone = quiet ? "quiet" : ownEntry(badgeTones, status);
  return (
    <span className={`badge ${tone ?? ""}`.trim()}>
      <Icon name={ownEntry(reviewStatusIcons, status) ?? "ShieldAlert"} size={14} />
      {ownEntry(reviewStatusLabels, status)}
    </span>
  );
}
