import { Icon } from "../../core/kit/Icon";
import { formatReviewDate, type TeamReply } from "./review";
import "./ReviewReply.css";

/** The team's public reply. */
export function ReviewReply({ reply }: { reply: TeamReply | null }) {
  if (!reply) return null;
  return (
    <div className="review-reply">
      <p>
        <Icon name="CornerDownLeft" size={16} />
        <b>Odpowiedź zespołu VovazEzozer</b>
        {reply.at && <small translate="no">{formatReviewDate(reply.at)}</small>}
      </p>
      <p className="written" translate="no">
        {reply.text}
      </p>
    </div>
  );
}
