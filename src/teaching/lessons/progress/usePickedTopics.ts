import { useState } from "react";
import type { LibraryTopic } from "../libraryTopic";
import type { TopicSearch } from "../useTopicSearch";

export type PickedTopics = ReturnType<typeof usePickedTopics>;

/**
 * The topics that the user has selected for a curriculum outline, in the order of selection. They
 * may come from several pages and searches, and belong to one class and subject.
 */
export function usePickedTopics({ schoolClass, level, subject }: TopicSearch) {
  const filters = JSON.stringify([schoolClass?.id, level, subject]);
  const [state, setState] = useState<{ filters: string; topics: readonly LibraryTopic[] }>({
    filters,
    topics: [],
  });
  const isCurrent = state.filters === filters;
  const topics = isCurrent ? state.topics : [];
  const set = (topics: readonly LibraryTopic[]) => setState({ filters, topics });
  // Clear the selection, so that a user who comes back to this class and subject starts with none.
  if (!isCurrent) set([]);

  return {
    topics,
    isPicked: ({ topicId }: LibraryTopic) => topics.some((one) => one.topicId === topicId),
    pick: (topic: LibraryTopic, isPicked: boolean) => {
      const others = topics.filter(({ topicId }) => topicId !== topic.topicId);
      set(isPicked ? [...others, topic] : others);
    },
    clear: () => set([]),
  };
}
