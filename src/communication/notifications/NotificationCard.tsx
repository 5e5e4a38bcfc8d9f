import { useId } from "react";
import { Icon } from "../../core/kit/Icon";
import type { NotificationItem } from "../../core/school/bootstrap";
import { formatShortTimestamp } from "../../core/time/dates";
import { categoryLook } from "./notificationCategories";
import "./tones.css";
import "./NotificationCard.css";

export type StateChange = "read" | "unread" | "archive" | "restore";

interface NotificationCardProps {
  item: NotificationItem;
  /** Whether an action is running. */
  busy: boolean;
  onOpen: () => void;
  onChange: (change: StateChange) => void;
  /** Confirms that the user has read the announcement with this ID. */
  onConfirm: (recordId: string) => void;
}

export function NotificationCard(props: NotificationCardProps) {
  const { item, busy, onOpen, onChange, onConfirm } = props;
  const { title, body, priority, createdAt, readAt, archivedAt, ack } = item;
  const titleId = useId();
  const { label, icon, tone } = categoryLook(item.category);
  const isUrgent = priority === "URGENT";
  const button = { type: "button", disabled: busy, "aria-describedby": titleId } as const;
  const quietButton = { ...button, className: "button text quiet" };

  return (
    <article className={readAt ? "notice-card" : "notice-card unread"} aria-labelledby={titleId}>
      <span className={isUrgent ? "notice-symbol tone-urgent" : `notice-symbol tone-${tone}`}>
        <Icon name={isUrgent ? "AlertTriangle" : icon} />
      </span>
      <p className="notice-meta">
        <span>{label}</span>
        <time dateTime={createdAt}>{formatShortTimestamp(createdAt)}</time>
        {isUrgent && <span className="badge warn">Pilne</span>}
        {!readAt && <b>Nowe</b>}
      </p>
      <h3 id={titleId}>
        <button type="button" translate="no" disabled={busy} onClick={onOpen}>
          {title}
        </button>
      </h3>
      <p className="notice-body" translate="no">
        {body}
      </p>
      <div className="notice-actions">
        <button {...button} className="button text" onClick={onOpen}>
          Otwórz
          <Icon name="ArrowUpRight" size={17} />
        </button>
        {ack?.acknowledged && (
          <span className="notice-confirmed">
            <Icon name="CheckCheck" size={17} />
            Potwierdzono przeczytanie
          </span>
        )}
        {ack && !ack.acknowledged && (
          <button
            {...button}
            className="button primary"
            // If the text is cut off, the user must open the announcement before they can confirm
            // it.
            onClick={() => (ack.isCut ? onOpen() : onConfirm(ack.recordId))}
          >
            <Icon name="Check" size={18} />
            {ack.isCut ? "Przeczytaj i potwierdź" : "Potwierdzam przeczytanie"}
          </button>
        )}
        {/* With a key, React replaces the pressed button, so that a second press can't undo the first. */}
        {readAt ? (
          <button key="unread" {...quietButton} onClick={() => onChange("unread")}>
            Oznacz jako nowe
          </button>
        ) : (
          <button {...quietButton} onClick={() => onChange("read")}>
            Przeczytane
          </button>
        )}
        {archivedAt ? (
          <button key="restore" {...quietButton} onClick={() => onChange("restore")}>
            Przywróć
          </button>
        ) : (
          <button {...quietButton} onClick={() => onChange("archive")}>
            Do archiwum
          </button>
        )}
      </div>
    </article>
  );
}
