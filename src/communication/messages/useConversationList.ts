import { useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import type { ThreadSummary } from "./directMessages";
import type { BroadcastSummary } from "./groupMessages";

const PAGE = 30;
const SEARCH_DELAY = 200;

export type ListView = "all" | "unread" | "group";

export type ConversationList = ReturnType<typeof useConversationList>;

/** The list column: conversations, or the group messages that the user has sent. */
export function useConversationList(sendsToGroups: boolean, start: ListView) {
  const [view, setView] = useState(start);
  const [search, setSearch] = useState("");
  const [offset, setOffset] = useState(0);
  const isGroup = view === "group";

  const threads = useLoad<{ items: ThreadSummary[]; hasMore: boolean }>(
    isGroup
      ? undefined
      : `/messages/threads?${new URLSearchParams({
          q: search,
          unread: view === "unread" ? "1" : "0",
          offset: `${offset}`,
          ...(sendsToGroups && { broadcast: "collapse" }),
        })}`,
    { ...following, delay: search ? SEARCH_DELAY : 0 },
  );
  const broadcasts = useLoad<{ items: BroadcastSummary[]; hasMore: boolean }>(
    isGroup ? `/messages/broadcasts?offset=${offset}` : undefined,
    following,
  );
  const shown = isGroup ? broadcasts : threads;
  // Unread ones grow fewer as they are read: an empty page would say that there are none at all.
  if (offset > 0 && !shown.busy && shown.data?.items.length === 0) setOffset(offset - PAGE);

  return {
    view,
    show(next: ListView) {
      setView(next);
      setOffset(0);
    },
    search,
    seek(text: string) {
      setSearch(text);
      setOffset(0);
    },
    threads,
    broadcasts,
    error: shown.error,
    pages: {
      page: offset / PAGE + 1,
      hasMore: shown.data?.hasMore ?? false,
      busy: shown.busy,
      turnTo: (page: number) => setOffset((page - 1) * PAGE),
    },
  };
}

const following = {
  on: ["vs:messages", "visible"],
  onFailure: "keep",
  keepLast: true,
} as const;
