import { stripTestMarker } from "../../core/text/personName";
import { formatShortTimestamp } from "../../core/time/dates";
import type { DirectMessage } from "./directMessages";
import { Receipt } from "./Receipt";

interface MessageBubbleProps {
  message: DirectMessage;
  isOwn: boolean;
  onReport: () => void;
}

export function MessageBubble({ message, isOwn, onReport }: MessageBubbleProps) {
  const { senderName, body, created_at, read_at } = message;
  return (
    <article className={isOwn ? "bubble own" : "bubble"}>
      <h3 className="visually-hidden">
        {isOwn ? "Ty" : <span translate="no">{stripTestMarker(senderName)}</span>}
      </h3>
      <p translate="no">{body}</p>
      <small>
        <time dateTime={created_at}>{formatShortTimestamp(created_at)}</time>
        {isOwn ? (
          <Receipt isRead={Boolean(read_at)} unreadLabel="Wysłano" />
        ) : (
          <button type="button" onClick={onReport}>
            Zgłoś wiadomość
          </button>
        )}
      </small>
    </article>
  );
}
