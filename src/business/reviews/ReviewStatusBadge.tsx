import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import { reviewStatusIcons, reviewStatusLabels } from "./review";

const looks: Record<string, string> = { PENDING: "wait", PUBLISHED: "good", REJECTED: "bad" };

interface ReviewStatusBadgeProps {
  status: string;
  /** All reviews of the list say the same. */
  quiet?: boolean;
}

/** How far a review has come. */
export function ReviewStatusBadge({ status, quiet }: ReviewStatusBadgeProps) {
  const look = quiet ? "quiet" : ownEntry(looks, status);
  return (
    <span className={`badge ${look ?? ""}`.trim()}>
      <Icon name={ownEntry(reviewStatusIcons, status) ?? "ShieldAlert"} size={14} />
      {ownEntry(reviewStatusLabels, status)}
    </span>
  );
}
