import { useLayoutEffect, useRef, useState } from "react";
import { EmptyState } from "../../../core/kit/EmptyState";
import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { LoadingState } from "../../../core/kit/LoadingState";
import { RetryButton } from "../../../core/kit/RetryButton";
import { CurriculumOutlineDialog } from "../progress/CurriculumOutlineDialog";
import { TopicProgressOutline } from "../progress/TopicProgressOutline";
import type { PickedTopics } from "../progress/usePickedTopics";
import { schoolLevelName } from "../schoolLevels";
import type { TopicSearch } from "../useTopicSearch";
import { LessonLibraryOverview } from "./LessonLibraryOverview";
import { SubjectList } from "./SubjectList";
import { SubjectPackages } from "./SubjectPackages";
import { TopicFilters } from "./TopicFilters";
import { TopicList } from "./TopicList";
import { useScrollToHeading } from "./useScrollToHeading";
import "./LessonLibrary.css";

interface LessonLibraryProps {
  topicSearch: TopicSearch;
  picked: PickedTopics;
  /** The id of the topic that was open before. */
  lastTopic: string;
}

/**
 * Leads from a class to a subject to a topic. Beside it are the size of the library and the class's
 * progress.
 */
export function LessonLibrary({ topicSearch, picked, lastTopic }: LessonLibraryProps) {
  const { topics, schoolClass, subject, level, showsTopics } = topicSearch;
  const { data, busy, error } = topics;
  const [isOutlineOpen, setOutlineOpen] = useState(false);
  const heading = useRef<HTMLHeadingElement>(null);
  const scrollToHeading = useScrollToHeading(heading, busy);

  // After a topic is closed, focus its entry in the list, or the filters if it is not listed.
  useLayoutEffect(() => {
    if (!lastTopic) return;
    const filters = document.querySelector<HTMLElement>(".topic-filters .filter-bar");
    (document.getElementById(`temat-${lastTopic}`) ?? filters)?.focus();
  }, [lastTopic]);

  return (
    <div className="lesson-library">
      <div className="library-main">
        <TopicFilters topicSearch={topicSearch} />
        {error && (
          <div className="library-error">
            <ErrorNotice error={error} />
            <RetryButton onRetry={topics.reload} />
          </div>
        )}
        <section className="topic-subjects" aria-labelledby="library-subjects">
          <header>
            <h2 id="library-subjects">Przedmiot</h2>
            {level > 0 && (
              <span>
                {schoolLevelName(level)}
                {schoolClass && <b translate="no">{` · ${schoolClass.name}`}</b>}
              </span>
            )}
          </header>
          {!data && busy && <LoadingState />}
          {data && data.subjects.length > 0 && (
            <SubjectList
              subjects={data.subjects}
              chosen={subject}
              onChoose={(name) => {
                topicSearch.chooseSubject(name);
                if (name !== subject) scrollToHeading("ifScrolled");
              }}
            />
          )}
          {data && data.subjects.length === 0 && (
            <EmptyState
              title="Brak tematów dla tego wyboru"
              text={
                topicSearch.searchText.trim()
                  ? "Zmień lub wyczyść wyszukiwanie."
                  : "Wybierz inny poziom klasy. Biblioteka jest stale uzupełniana."
              }
            />
          )}
        </section>
        {data && showsTopics && (
          <TopicList
            topicSearch={topicSearch}
            list={data}
            picked={schoolClass && subject ? picked : undefined}
            heading={heading}
            onTurnPage={() => scrollToHeading("always")}
            onCreateOutline={() => setOutlineOpen(true)}
          />
        )}
        {data && !showsTopics && data.subjects.length > 0 && (
          <p className="muted">
            Wybierz przedmiot, aby zobaczyć listę tematów z gotowymi scenariuszami.
          </p>
        )}
      </div>
      <div className="library-side">
        <LessonLibraryOverview level={level} onLevel={topicSearch.browseLevel} />
        <SubjectPackages
          level={level}
          onSelect={(name, grade) => {
            topicSearch.choosePackage(name, grade);
            scrollToHeading("ifScrolled");
          }}
        />
        {schoolClass && subject && (
          <TopicProgressOutline classId={schoolClass.id} subject={subject} />
        )}
      </div>
      {isOutlineOpen && schoolClass && picked.topics.length > 0 && (
        <CurriculumOutlineDialog
          topics={picked.topics}
          schoolClass={schoolClass}
          onClose={() => setOutlineOpen(false)}
        />
      )}
    </div>
  );
}
