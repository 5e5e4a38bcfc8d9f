import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import { reviewStatusIcons, reviewStatusLabels } from "./review";

const looks: Record<string, string> = { PENDING: "wait", PUBLISHED: "good", REJECTED: "bad" };

interface ReviewStatusBadgeProps {
  status: string;
  /** No colour, as all reviews of the list have the same status. */
  quiet?: boolean;
}

/** The status of a review. */
export function ReviewStatusBadge({ status, quiet }: ReviewStatusBadgeProps) {
  const look = quiet ? "quiet" : ownEntry(looks, status);
  return (
    <span className={`badge ${look ?? ""}`.trim()}>
      <Icon name={ownEntry(reviewStatusIcons, status) ?? "ShieldAlert"} size={14} />
      {ownEntry(reviewStatusLabels, status)}
    </span>
  );
}
