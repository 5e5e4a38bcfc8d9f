import { Icon } from "../../core/kit/Icon";
import { SearchField } from "../../core/lists/SearchField";
import type { useNotificationList } from "./useNotificationList";

interface NotificationToolsProps {
  list: ReturnType<typeof useNotificationList>;
  busy: boolean;
  onRead: (ids: string[]) => void;
  /** `snapshot` identifies all unread notifications that match the filters. */
  onReadAll: (snapshot: string, count: number) => void;
}

/** The search field, the buttons that mark many notifications as read, and the total. */
export function NotificationTools({ list, busy, onRead, onReadAll }: NotificationToolsProps) {
  const { data, filters, changeFilters, isChanging } = list;
  const isLocked = busy || isChanging;
  const unreadHere = (data?.items ?? []).filter(({ readAt }) => !readAt).map(({ id }) => id);
  return (
    <>
      <div className="notice-tools">
        <SearchField
          label="Szukaj powiadomień"
          placeholder="Szukaj w swoich informacjach…"
          value={filters.q}
          onValue={(q) => changeFilters({ q })}
        />
        <button
          type="button"
          className="button"
          disabled={isLocked || !unreadHere.length}
          onClick={() => onRead(unreadHere)}
        >
          <Icon name="CheckCheck" size={18} />
          Przeczytane na tej stronie
        </button>
        <button
          type="button"
          className="button"
          disabled={isLocked || !data?.readSnapshot}
          onClick={() => data && onReadAll(data.readSnapshot, data.unreadMatching)}
        >
          <Icon name="ListChecks" size={18} />
          Przeczytaj wszystkie pasujące
        </button>
      </div>
      <p className="notice-total" role="status">
        {isChanging
          ? "Wczytuję informacje…"
          : data &&
            (filters.view === "archive"
              ? `${data.total} informacji · archiwum`
              : `${data.total} informacji · Twoja skrzynka`)}
      </p>
    </>
  );
}
