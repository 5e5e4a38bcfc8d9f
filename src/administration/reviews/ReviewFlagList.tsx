import { reviewFlagLabels } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import "./ReviewFlagList.css";

/** What the content filter found in a review. */
export function ReviewFlagList({ flags }: { flags: readonly string[] }) {
  if (!flags.length) return null;
  return (
    <ul className="review-flags">
      {flags.map((flag) => (
        <li key={flag} className={flag === "PROFANITY" ? "badge bad" : "badge warn"}>
          <Icon name={flag === "PROFANITY" ? "ShieldAlert" : "AlertCircle"} size={14} />
          {ownEntry(reviewFlagLabels, flag) ?? flag}
        </li>
      ))}
    </ul>
  );
}
