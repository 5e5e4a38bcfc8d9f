import { hasKeptInput } from "../../core/forms/keptInput";
import { Avatar } from "../../core/kit/Avatar";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { cutText } from "../../core/text/cutText";
import { stripTestMarker } from "../../core/text/personName";
import { formatShortTimestamp } from "../../core/time/dates";
import type { ThreadSummary } from "./directMessages";
import { replyDraftKey } from "./ReplyForm";
import { otherParty } from "./threadPage";

interface ThreadRowProps {
  thread: ThreadSummary;
  selected: boolean;
  onOpen: () => void;
}

/** A conversation in the list, with its latest message. */
export function ThreadRow({ thread, selected, onOpen }: ThreadRowProps) {
  const userId = useSchool().b.user.id;
  const { name } = otherParty(thread, userId);
  const unread = Number(thread.unread);
  const states = [selected && "selected", unread > 0 && "unread"].filter(Boolean);
  return (
    <button
      type="button"
      className={["thread", ...states].join(" ")}
      aria-current={selected || undefined}
      onClick={onOpen}
    >
      <Avatar name={name} initials />
      <span className="thread-line">
        <b className="thread-name" translate="no">
          {stripTestMarker(name)}
        </b>
        <time dateTime={thread.created_at}>{formatShortTimestamp(thread.created_at)}</time>
      </span>
      <span className="thread-line">
        <span className="thread-text">
          <b translate="no">{thread.subject}</b>{" "}
          <span>
            {thread.sender_id === userId && "Ty: "}
            <span translate="no">{cutText(thread.body, 160)}</span>
          </span>
        </span>
        {unread > 0 && (
          <span className="count">
            {unread}
            <span className="visually-hidden"> nieprzeczytanych</span>
          </span>
        )}
      </span>
      {thread.isBroadcast && (
        <span className="thread-line thread-mark">
          <Icon name="Users" size={14} />
          Wiadomość grupowa
        </span>
      )}
      {!selected && hasKeptInput(userId, replyDraftKey(thread.thread_id)) && (
        <span className="thread-line thread-mark">
          <Icon name="Pencil" size={14} />
          Niewysłana odpowiedź
        </span>
      )}
    </button>
  );
}
