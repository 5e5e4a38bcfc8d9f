import { useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import { Tabs } from "../../core/kit/Tabs";
import { LoadedList } from "../../core/lists/LoadedList";
import { Pager } from "../../core/lists/Pager";
import { SearchField } from "../../core/lists/SearchField";
import { announce } from "../../core/school/schoolEvents";
import { BroadcastRow } from "./BroadcastRow";
import { ThreadRow } from "./ThreadRow";
import type { useConversationList } from "./useConversationList";
import type { useOpenConversation } from "./useOpenConversation";
import "./ConversationList.css";

interface ConversationListProps {
  list: ReturnType<typeof useConversationList>;
  selection: ReturnType<typeof useOpenConversation>;
  sendsToGroups: boolean;
}

const noThreads = "Spokojnie, tu jest miejsce na rozmowę";
const noThreadsText = "Napisz pierwszą wiadomość lub zmień filtr.";

const views = { all: "Wszystkie", unread: "Nieprzeczytane" };

export function ConversationList({ list, selection, sendsToGroups }: ConversationListProps) {
  const { threads, broadcasts } = list;
  const isGroup = list.view === "group";
  const head = useRef<HTMLDivElement>(null);
  return (
    <div className="conversations">
      <div ref={head} className="conversations-head" tabIndex={-1}>
        <h2>{isGroup ? "Wiadomości grupowe" : "Rozmowy"}</h2>
        {!isGroup && (
          <SearchField
            label="Szukaj rozmów"
            placeholder="Osoba lub temat…"
            value={list.search}
            onValue={list.setSearch}
          />
        )}
        <button
          type="button"
          className="icon-button"
          aria-label="Odśwież wiadomości"
          onClick={() => announce("vs:messages")}
        >
          <Icon name="RefreshCw" />
        </button>
        <Tabs
          label="Które rozmowy"
          tabs={sendsToGroups ? { ...views, group: "Grupowe" } : views}
          value={list.view}
          onValue={list.setView}
        />
      </div>
      <div className="conversations-rows" aria-busy={list.pages.busy}>
        {isGroup ? (
          <LoadedList
            from={broadcasts}
            items={broadcasts.data?.items ?? []}
            empty="Brak wiadomości grupowych"
            emptyText="Napisz do rodziców lub uczniów klasy jedną wiadomością."
            hidesError
          >
            {(rows) => (
              <ul>
                {rows.map((row) => (
                  <li key={row.id}>
                    <BroadcastRow
                      broadcast={row}
                      selected={row.id === selection.broadcastId}
                      onOpen={() => selection.open("broadcast", row.id)}
                    />
                  </li>
                ))}
              </ul>
            )}
          </LoadedList>
        ) : (
          <LoadedList
            from={threads}
            items={threads.data?.items ?? []}
            empty={noThreads}
            emptyText={noThreadsText}
            notFound={noThreads}
            notFoundText={noThreadsText}
            onClear={
              list.clear &&
              (() => {
                // The button disappears after clearing, so move focus first.
                head.current?.focus();
                list.clear?.();
              })
            }
            hidesError
          >
            {(rows) => (
              <ul>
                {rows.map((row) => (
                  <li key={row.thread_id}>
                    <ThreadRow
                      thread={row}
                      selected={row.thread_id === selection.threadId}
                      onOpen={() => selection.open("thread", row.thread_id)}
                    />
                  </li>
                ))}
              </ul>
            )}
          </LoadedList>
        )}
        <Pager
          {...list.pages}
          label="Strony rozmów"
          previous="Poprzednie rozmowy"
          next="Następne rozmowy"
        />
      </div>
    </div>
  );
}
