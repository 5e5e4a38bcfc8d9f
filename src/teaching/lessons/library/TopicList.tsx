/*
 * Shows one page of topics, grouped by unit, with a heading, a status line and a pager.
 * `topicSearch` supplies what was asked for and whether it is still loading, while `list` supplies
 * the page to show. While loading, the cards and the empty message give way to a loading state,
 * but the heading stays in place so that `heading` keeps pointing to it. If topics can be
 * selected, the same `picked` object serves the bar at the top and the checkbox on each card.
 */
import type { RefObject } from "react";
import { EmptyState } from "../../../core/kit/EmptyState";
import { LoadingState } from "../../../core/kit/LoadingState";
import { Pager } from "../../../core/lists/Pager";
import { plural } from "../../../core/text/plural";
import type { LibraryTopic, LibraryTopicList } from "../libraryTopic";
import { PickedBar } from "../progress/PickedBar";
import type { PickedTopics } from "../progress/usePickedTopics";
import type { TopicSearch } from "../useTopicSearch";
import { TopicCard } from "./TopicCard";
import "./TopicList.css";

interface TopicListProps {
  topicSearch: TopicSearch;
  list: LibraryTopicList;
  /** Defined if the user can select topics for a curriculum outline. */
  picked: PickedTopics | undefined;
  /**
   * Attached to the h2, which has a tabIndex of -1 so that code can focus it although the Tab key
   * skips it.
   */
  heading: RefObject<HTMLHeadingElement | null>;
  /**
   * Runs after the new page has been requested, so the owner can react to the change, for example
   * by moving to the heading.
   */
  onTurnPage: () => void;
  onCreateOutline: () => void;
}

export function TopicList(props: TopicListProps) {
  const { topicSearch, list, picked, heading, onTurnPage, onCreateOutline } = props;
  // A chosen subject decides the heading even if there is also a search text. Spaces alone do not
  // count as a search.
  const { subject, searchText } = topicSearch;
  // `total` counts the topics on all pages, so the status line can show more than the number of
  // cards below it.
  const { items, total, page, pages } = list;
  const { busy } = topicSearch.topics;
  // `list.subjects` does not depend on the chosen subject, so a subject missing from it has no
  // matching topics at all. With no subject chosen there is nothing to check, and the note stays
  // hidden.
  const isOffered = !subject || list.subjects.some((one) => one.subject === subject);

  return (
    <section className="topic-list" aria-labelledby="topic-list" aria-busy={busy}>
      {picked && <PickedBar picked={picked} onCreateOutline={onCreateOutline} />}
      <header>
        <h2 id="topic-list" ref={heading} tabIndex={-1}>
          {subject
            ? `Tematy · ${subject}`
            : searchText.trim()
              ? "Wyniki wyszukiwania"
              : "Tematy lekcji"}
        </h2>
        <span role="status">
          {busy ? "Wczytuję…" : `${total} ${plural(total, "temat", "tematy", "tematów")}`}
        </span>
      </header>
      {!busy && !isOffered && (
        <p className="note info">Ten przedmiot nie ma jeszcze tematów dla wybranego poziomu.</p>
      )}
      {busy && <LoadingState />}
      {!busy && items.length > 0 && (
        <div className="card">
          {byUnit(items).map(([unit, topics]) => (
            <section key={unit} className="topic-unit">
              <h3>{unit}</h3>
              <ul>
                {topics.map((topic) => (
                  <TopicCard
                    key={topic.topicId}
                    topic={topic}
                    picked={picked}
                    onOpen={topicSearch.openTopic}
                  />
                ))}
              </ul>
            </section>
          ))}
        </div>
      )}
      {!busy && items.length === 0 && (
        <EmptyState
          title="Nie znaleziono tematu"
          text="Zmień wyszukiwanie albo wybierz inny przedmiot."
        />
      )}
      {pages > 1 && (
        <Pager
          label="Strony tematów"
          previous="Poprzednia"
          next="Następna"
          page={page}
          pages={pages}
          busy={busy}
          turnTo={(next) => {
            // The page is requested first, so that `onTurnPage` runs when the search already knows
            // about the turn.
            topicSearch.turnTo(next);
            onTurnPage();
          }}
        />
      )}
    </section>
  );
}

/** Groups the topics by unit of the curriculum and keeps their order. */
function byUnit(topics: readonly LibraryTopic[]): [unit: string, topics: LibraryTopic[]][] {
  // A Map returns its keys in the order in which they were first added. Topics with units A, B, A
  // become A with two topics, then B with one, so a unit gets a single section even if its topics
  // are not next to each other.
  const units = new Map<string, LibraryTopic[]>();
  for (const topic of topics) {
    // An empty unit is treated like a missing one, and both end up together under "Pozostałe
    // tematy".
    const unit = topic.unit || "Pozostałe tematy";
    units.set(unit, [...(units.get(unit) ?? []), topic]);
  }
  // Spreading the Map gives pairs of unit and topics. The units are unique, so TopicList can use
  // them as React keys.
  return [...units];
}
