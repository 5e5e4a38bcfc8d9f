import { Icon } from "../../core/kit/Icon";

/** Shows whether a message was read. */
export function Receipt({ isRead, unreadLabel }: { isRead: boolean; unreadLabel: string }) {
  return (
    <span className="receipt">
      <Icon name={isRead ? "CheckCheck" : "Check"} size={15} />
      {isRead ? "Przeczytano" : unreadLabel}
    </span>
  );
}
