import { useState } from "react";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { useReaderPath } from "../../core/loading/useReaderPath";
import type { NotificationCategory } from "../../core/school/bootstrap";
import type { NotificationPage } from "./notificationPage";

export interface NotificationFilters {
  view: "all" | "unread" | "archive";
  category: "all" | NotificationCategory;
  priority: "all" | "urgent";
  q: string;
}

const PAGE = 30;

const start: NotificationFilters = { view: "all", category: "all", priority: "all", q: "" };

/** The user's inbox, as far as the filters let it through. */
export function useNotificationList() {
  const {
    filters: { page, ...filters },
    change,
  } = useFilters({ ...start, page: 1 });
  const turnTo = (page: number) => change({ page });
  const query = new URLSearchParams({ ...filters, offset: String((page - 1) * PAGE) });
  const wanted = useReaderPath(`/notifications?${query}`);
  const list = useLoad<NotificationPage>(wanted, {
    on: ["vs:notifications", "visible"],
    onFailure: "keep",
    delay: filters.q ? 200 : 0,
    keepLast: true,
  });

  const { data, busy } = list;
  const [shown, setShown] = useState("");
  if (!busy && shown !== wanted) setShown(wanted);
  const pages = Math.max(1, Math.ceil((data?.total ?? 0) / PAGE));
  // The last page may have been emptied; the one before it is still full.
  if (data && !busy && page > pages) turnTo(pages);

  // Until that one is there, its entries are on their way and not missing.
  const isTurning = data?.items.length === 0 && data.total > 0;

  return {
    ...list,
    loading: list.loading || isTurning,
    /** Something else was asked for than is shown; news of the same comes in without a word. */
    isChanging: busy && shown !== wanted,
    filters,
    filter: (changed: Partial<NotificationFilters>) => change({ ...changed, page: 1 }),
    page,
    pages,
    turnTo,
  };
}
