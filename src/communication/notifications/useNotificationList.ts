import { useState } from "react";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import type { NotificationCategory } from "../../core/school/bootstrap";
import type { NotificationPage } from "./notificationPage";

export interface NotificationFilters {
  view: "all" | "unread" | "archive";
  category: "all" | NotificationCategory;
  priority: "all" | "urgent";
  q: string;
}

const PAGE_SIZE = 30;

const defaultFilters: NotificationFilters = {
  view: "all",
  category: "all",
  priority: "all",
  q: "",
};

/** Loads the notifications that match the filters. */
export function useNotificationList() {
  const {
    filters: { page, ...filters },
    change,
  } = useFilters({ ...defaultFilters, page: 1 });
  const turnTo = (page: number) => change({ page });
  const query = new URLSearchParams({ ...filters, offset: String((page - 1) * PAGE_SIZE) });
  const path = useLocalizedPath(`/notifications?${query}`);
  const list = useLoad<NotificationPage>(path, {
    on: ["vs:notifications", "visible"],
    onFailure: "keep",
    delay: filters.q ? 200 : 0,
    keepLast: true,
  });

  const { data, busy } = list;
  const [shownPath, setShownPath] = useState("");
  if (!busy && shownPath !== path) setShownPath(path);
  const pages = Math.max(1, Math.ceil((data?.total ?? 0) / PAGE_SIZE));
  // If the last page is now empty, go to the one before.
  if (data && !busy && page > pages) turnTo(pages);

  // Until that page has loaded, show the list as loading, not as empty.
  const isPageGone = data?.items.length === 0 && data.total > 0;

  return {
    ...list,
    loading: list.loading || isPageGone,
    /**
     * Whether the user has requested other data than is shown. Reloads of the same data don't
     * count.
     */
    isChanging: busy && shownPath !== path,
    filters,
    changeFilters: (changed: Partial<NotificationFilters>) => change({ ...changed, page: 1 }),
    page,
    pages,
    turnTo,
  };
}
