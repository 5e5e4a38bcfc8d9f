import { useId, useRef, useState } from "react";
import { RatingStars } from "../../business/reviews/RatingStars";
import { ReviewAuthor } from "../../business/reviews/ReviewAuthor";
import { ReviewReply } from "../../business/reviews/ReviewReply";
import { formatReviewDate, type ModeratedReview } from "../../business/reviews/review";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { useActionLock } from "../../core/loading/ActionLock";
import type { Action } from "../../core/loading/useAction";
import { confirmLeave } from "../../core/unsaved/leaving";
import { ReviewFlagList } from "./ReviewFlagList";
import type { Moderate } from "./ReviewModerationPage";
import { ReviewStatusBadge } from "./ReviewStatusBadge";
import { TeamReplyForm } from "./TeamReplyForm";
import "./ModerationReviewCard.css";

interface ModerationReviewCardProps {
  review: ModeratedReview;
  /** The page's shared action, whose error the page shows. */
  action: Action;
  moderate: Moderate;
  onRemove: () => void;
}

/** One review and the actions that an operator can take. */
export function ModerationReviewCard(props: ModerationReviewCardProps) {
  const { review, action, moderate, onRemove } = props;
  const { id, version, status, flags, reply } = review;
  /**
   * Undefined until the user first opens the reply form. After the form closes, the reply button
   * gets focus.
   */
  const [isReplying, setReplying] = useState<boolean>();
  const { isActionRunning } = useActionLock();
  const card = useRef<HTMLLIElement>(null);
  const titleId = useId();

  /** Closes the reply form. Returns false if the user wants to keep an unsent reply. */
  async function closeReply(): Promise<boolean> {
    const mayClose = !card.current || (await confirmLeave(card.current));
    if (mayClose && isReplying) setReplying(false);
    return mayClose;
  }

  async function decide(decision: "publish" | "hide", successText: string) {
    if (!(await closeReply())) return;
    const path = `${apiPath`/reviews/${id}`}/${decision}`;
    await moderate(action, () => apiSend(path, { version }), successText);
  }

  const removeReply = () =>
    moderate(
      action,
      () => apiJson(`${apiPath`/reviews/${id}/reply`}?version=${version}`, { method: "DELETE" }),
      "Odpowiedź została usunięta.",
    );

  return (
    <li ref={card} className="card moderated-review">
      <header>
        <RatingStars value={review.rating} />
        <ReviewStatusBadge status={status} quiet />
        <small translate="no">{formatReviewDate(review.updatedAt)}</small>
      </header>
      <h2 id={titleId} translate="no">
        {review.title}
      </h2>
      <p className="written" translate="no">
        {review.body}
      </p>
      <div className="moderated-author">
        <ReviewAuthor review={review} />
        <p>
          <Icon name="School" size={16} />
          <span translate="no">{review.schoolName}</span>
        </p>
      </div>
      {flags.length > 0 && (
        <div className="moderated-flags">
          <b>Sygnały filtra:</b>
          <ReviewFlagList flags={flags} />
        </div>
      )}
      {status === "REJECTED" && (
        <p className="muted">
          Treść z wulgaryzmami nie może zostać opublikowana. Wulgarne fragmenty są zamaskowane.
        </p>
      )}
      {isReplying ? (
        <TeamReplyForm
          review={review}
          moderate={moderate}
          onSaved={() => setReplying(false)}
          onCancel={closeReply}
        />
      ) : (
        <ReviewReply reply={reply} />
      )}
      <footer>
        {status !== "PUBLISHED" && status !== "REJECTED" && (
          <button
            type="button"
            className="button primary"
            disabled={isActionRunning}
            aria-describedby={titleId}
            onClick={() => decide("publish", "Opinia została opublikowana.")}
          >
            <Icon name="Check" size={18} />
            Opublikuj
          </button>
        )}
        {(status === "PUBLISHED" || status === "PENDING") && (
          <button
            type="button"
            className="button"
            disabled={isActionRunning}
            aria-describedby={titleId}
            onClick={() => decide("hide", "Opinia została ukryta.")}
          >
            <Icon name="LockKeyhole" size={18} />
            Ukryj
          </button>
        )}
        {!isReplying && status !== "REJECTED" && (
          <button
            ref={isReplying === false ? focusOnMount : undefined}
            type="button"
            className="button"
            disabled={isActionRunning}
            aria-describedby={titleId}
            onClick={() => setReplying(true)}
          >
            <Icon name="CornerDownLeft" size={18} />
            {reply ? "Edytuj odpowiedź" : "Odpowiedz"}
          </button>
        )}
        {reply && !isReplying && (
          <button
            type="button"
            className="button text quiet"
            disabled={isActionRunning}
            aria-describedby={titleId}
            onClick={removeReply}
          >
            Usuń odpowiedź
          </button>
        )}
        <button
          type="button"
          className="button text quiet"
          disabled={isActionRunning}
          aria-describedby={titleId}
          onClick={onRemove}
        >
          <Icon name="Trash2" size={18} />
          Usuń opinię
        </button>
      </footer>
    </li>
  );
}
