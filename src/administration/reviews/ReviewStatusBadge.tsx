import type { ReviewStatus } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";

const statusLabels: Record<ReviewStatus, string> = {
  PENDING: "Oczekuje na moderację",
  PUBLISHED: "Opublikowana",
  HIDDEN: "Ukryta przez moderatora",
  REJECTED: "Odrzucona przez filtr treści",
};

const statusIcons: Record<ReviewStatus, IconName> = {
  PENDING: "Clock",
  PUBLISHED: "CheckCircle2",
  HIDDEN: "LockKeyhole",
  REJECTED: "ShieldAlert",
};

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
      <Icon name={ownEntry(statusIcons, status) ?? "ShieldAlert"} size={14} />
      {ownEntry(statusLabels, status)}
    </span>
  );
}
