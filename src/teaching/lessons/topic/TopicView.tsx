import { useEffect, useRef } from "react";
import { apiPath } from "../../../core/api/apiPath";
import { EmptyState } from "../../../core/kit/EmptyState";
import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { Icon } from "../../../core/kit/Icon";
import { LoadingState } from "../../../core/kit/LoadingState";
import { useLoad } from "../../../core/loading/useLoad";
import type { TopicLesson } from "../libraryTopic";
import { readLibrary } from "../readLibrary";
import type { TopicSearch } from "../useTopicSearch";
import { TopicHead } from "./TopicHead";
import { TopicPlan } from "./TopicPlan";
import "./TopicView.css";

/** One topic: its quizzes, its lesson plan, and what a teacher can do with them. */
export function TopicView({ topicSearch }: { topicSearch: TopicSearch }) {
  const { topicId } = topicSearch;
  const path = apiPath`/assessment/library/topics/${topicId}/lesson`;
  const { data, error, loading } = useLoad<TopicLesson>(path, {
    read: (signal) => readLibrary(path, signal),
  });
  const heading = useRef<HTMLHeadingElement>(null);
  const isLoaded = data !== undefined;
  useEffect(() => {
    if (isLoaded) heading.current?.focus();
  }, [isLoaded]);

  const back = () => topicSearch.openTopic("");
  return (
    <div className="lesson-topic">
      <button type="button" className="button text lesson-back" onClick={back}>
        <Icon name="ArrowLeft" size={18} />
        Wróć do listy tematów
      </button>
      {loading && <LoadingState />}
      {error && (
        <>
          <ErrorNotice error={error} />
          <button type="button" className="button" onClick={back}>
            Wybierz inny temat
          </button>
        </>
      )}
      {data && <TopicHead topic={data.topic} heading={heading} />}
      {data?.lesson && (
        <TopicPlan topic={data.topic} lesson={data.lesson} schoolClass={topicSearch.schoolClass} />
      )}
      {data && !data.lesson && (
        <EmptyState
          title="Ten temat nie ma jeszcze scenariusza lekcji"
          text="Skorzystaj z gotowych kartkówek i sprawdzianu powyżej albo przygotuj lekcję w Pracowni lekcji."
        />
      )}
    </div>
  );
}
