import { formatShortTimestamp } from "../../core/time/dates";
import { type BroadcastSummary, broadcastCaption, personWord } from "./groupMessages";

interface BroadcastRowProps {
  broadcast: BroadcastSummary;
  selected: boolean;
  onOpen: () => void;
}

export function BroadcastRow({ broadcast, selected, onOpen }: BroadcastRowProps) {
  const { subject, recipients, readCount, replies, createdAt } = broadcast;
  const counts = [
    `${recipients} ${personWord(recipients)}`,
    `przeczytało ${readCount}`,
    replies > 0 && `odpowiedzi: ${replies}`,
  ];
  return (
    <button
      type="button"
      className={selected ? "thread group-message selected" : "thread group-message"}
      aria-current={selected || undefined}
      onClick={onOpen}
    >
      <span className="thread-line">
        <b className="thread-name">{broadcastCaption(broadcast)}</b>
        <time dateTime={createdAt}>{formatShortTimestamp(createdAt)}</time>
      </span>
      <span className="thread-line">
        <b className="thread-text" translate="no">
          {subject}
        </b>
      </span>
      <span className="thread-line">{counts.filter(Boolean).join(" · ")}</span>
    </button>
  );
}
