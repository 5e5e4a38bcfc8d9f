import { Avatar } from "../../core/kit/Avatar";
import { roleLabels } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";
import type { PublicReview } from "./review";
import "./ReviewAuthor.css";

type Author = Pick<PublicReview, "displayName" | "roleLabel" | "authorRole">;

/** The author of a review, with the signature that they chose. */
export function ReviewAuthor({ review }: { review: Author }) {
  const { displayName, roleLabel, authorRole } = review;
  return (
    <div className="review-author">
      <Avatar name={displayName.toLocaleUpperCase("pl")} />
      <div>
        <b translate="no">{displayName}</b>
        {roleLabel ? (
          <small translate="no">{roleLabel}</small>
        ) : (
          <small>{ownEntry(roleLabels, authorRole) ?? "Użytkownik VovazEzozer"}</small>
        )}
      </div>
    </div>
  );
}
