import { useState } from "react";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import type { ThreadSummary } from "./directMessages";
import type { BroadcastSummary } from "./groupMessages";

const PAGE_SIZE = 30;
const SEARCH_DELAY = 200;

type ListView = "all" | "unread" | "group";

interface ListFilters {
  view: ListView;
  search: string;
  offset: number;
}

/**
 * The data of the list: conversations, or the group messages that the user has sent. It switches to
 * group messages when one of them opens.
 */
export function useConversationList(sendsToGroups: boolean, broadcastId: string) {
  const { filters, change, clear } = useFilters<ListFilters>({
    view: "all",
    search: "",
    offset: 0,
  });
  const { view, search, offset } = filters;
  const setView = (view: ListView) => change({ view, offset: 0 });
  const [lastBroadcastId, setLastBroadcastId] = useState("");
  if (broadcastId !== lastBroadcastId) {
    setLastBroadcastId(broadcastId);
    if (broadcastId && sendsToGroups && view !== "group") setView("group");
  }
  const isGroup = view === "group";

  const threads = useLoad<{ items: ThreadSummary[]; hasMore: boolean }>(
    isGroup
      ? undefined
      : `/messages/threads?${new URLSearchParams({
          q: search,
          unread: view === "unread" ? "1" : "0",
          offset: `${offset}`,
          // Leaves out the user's group messages that have no reply. The group view lists them.
          ...(sendsToGroups && { broadcast: "collapse" }),
        })}`,
    { ...loadOptions, delay: search ? SEARCH_DELAY : 0 },
  );
  const broadcasts = useLoad<{ items: BroadcastSummary[]; hasMore: boolean }>(
    isGroup ? `/messages/broadcasts?offset=${offset}` : undefined,
    loadOptions,
  );
  const shown = isGroup ? broadcasts : threads;
  const isNewest = !clear && !threads.busy && !threads.error;
  // Reading messages shortens the list of unread ones. If this page is now empty, go to the
  // previous one.
  if (offset > 0 && !shown.busy && shown.data?.items.length === 0) {
    change({ offset: offset - PAGE_SIZE });
  }

  return {
    view,
    setView,
    showConversations() {
      if (isGroup) setView("all");
    },
    search,
    setSearch: (search: string) => change({ search, offset: 0 }),
    /** Resets the filters; undefined if none is set. */
    clear,
    threads,
    /**
     * The newest conversations. Undefined while the list may lack some: while it loads, after an
     * error and with filters.
     */
    newest: isNewest ? threads.data?.items : undefined,
    broadcasts,
    error: shown.error,
    pages: {
      page: offset / PAGE_SIZE + 1,
      hasMore: shown.data?.hasMore ?? false,
      busy: shown.busy,
      turnTo: (page: number) => change({ offset: (page - 1) * PAGE_SIZE }),
    },
  };
}

const loadOptions = {
  on: ["vs:messages", "visible"],
  onFailure: "keep",
  keepLast: true,
} as const;
