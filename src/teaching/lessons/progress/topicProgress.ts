import type { TopicProgress } from "../libraryTopic";

type Item = TopicProgress["items"][number];

const MAX_SHOWN = 12;

/** Counts the lessons not completed yet, the completed ones, and the different topics completed. */
export function countProgress(items: readonly Item[]) {
  const completed = items.filter((item) => item.completed);
  return {
    planned: items.length - completed.length,
    completed: completed.length,
    topics: new Set(completed.map(({ topicId }) => topicId)).size,
  };
}

/** The latest lessons in the order of their dates. */
export const latestLessons = (items: readonly Item[]): Item[] =>
  items.toSorted((one, other) => compare(timeOf(one), timeOf(other))).slice(-MAX_SHOWN);

const timeOf = ({ day, start }: Item) => `${day} ${start}`;
const compare = (one: string, other: string) => (one < other ? -1 : Number(one > other));
