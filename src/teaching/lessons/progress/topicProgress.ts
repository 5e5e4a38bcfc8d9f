import type { TopicOutline } from "../libraryTopic";

type Item = TopicOutline["items"][number];

const MOST_SHOWN = 12;

/** How far the library's topics have come, in numbers. */
export function countProgress(items: readonly Item[]) {
  const completed = items.filter((item) => item.completed);
  return {
    planned: items.length - completed.length,
    completed: completed.length,
    topics: new Set(completed.map(({ topicId }) => topicId)).size,
  };
}

/** The latest lessons in the order in which they take place. */
export const latestLessons = (items: readonly Item[]): Item[] =>
  items.toSorted((one, other) => compare(timeOf(one), timeOf(other))).slice(-MOST_SHOWN);

const timeOf = ({ day, start }: Item) => `${day} ${start}`;
const compare = (one: string, other: string) => (one < other ? -1 : Number(one > other));
