import { useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import type { NotificationCategory, NotificationItem } from "../../core/school/bootstrap";

/** What one page of the inbox answers. */
interface NotificationPage {
  items: NotificationItem[];
  /** How many match the filters, on all pages. */
  total: number;
  /** How many of the user's notifications are unread, whatever the filters. */
  unread: number;
  unreadMatching: number;
  /** Stands for the matching unread ones as they are now; empty when there are none. */
  readSnapshot: string;
}

export interface NotificationFilters {
  view: "all" | "unread" | "archive";
  category: "all" | NotificationCategory;
  priority: "all" | "urgent";
  q: string;
}

const PAGE = 30;

/** The user's inbox, as far as the filters let it through. */
export function useNotificationList() {
  const [filters, setFilters] = useState<NotificationFilters>({
    view: "all",
    category: "all",
    priority: "all",
    q: "",
  });
  const [page, turnTo] = useState(1);
  const query = new URLSearchParams({ ...filters, offset: String((page - 1) * PAGE) });
  const list = useLoad<NotificationPage>(`/notifications?${query}`, {
    on: ["vs:notifications", "visible"],
    onFailure: "keep",
    delay: filters.q ? 200 : 0,
    keepLast: true,
  });

  const { data, busy } = list;
  const pages = Math.max(1, Math.ceil((data?.total ?? 0) / PAGE));
  // The last page may have been emptied; the one before it is still full.
  if (data && !busy && page > pages) turnTo(pages);

  // Until that one is there, its entries are on their way and not missing.
  const isTurning = data?.items.length === 0 && data.total > 0;

  return {
    ...list,
    loading: list.loading || isTurning,
    filters,
    filter(changed: Partial<NotificationFilters>) {
      setFilters({ ...filters, ...changed });
      turnTo(1);
    },
    page,
    pages,
    turnTo,
  };
}

export type NotificationList = ReturnType<typeof useNotificationList>;
