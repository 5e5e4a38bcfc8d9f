/*
 * Builds the stories once, when the module loads, by joining each row of the list with the texts
 * stored under the same mission id. The two lookups then search that finished array, and the
 * second one also turns the story's topic id into the full topic.
 */
import type { MissionStory } from "./MissionStory";
import { type SafetyTopic, safetyTopics } from "./safetyTopics";
import { storyList } from "./storyList";
import { storyTexts } from "./storyTexts";

/**
 * Both ends of the class range count, hence the + 1: a row with 2 and 4 gives length 3 and the
 * grades 2, 3, 4. The texts are spread last, so a text field named like one of the fields above it
 * would replace that field.
 */
export const missionStories: readonly MissionStory[] = storyList.map(
  ([missionId, topic, first, last, characters]) => ({
    missionId,
    topic,
    grades: Array.from({ length: last - first + 1 }, (_, index) => first + index),
    characters,
    ...storyTexts[missionId],
  }),
);

/**
 * Compares ids exactly and gives undefined for a mission without a story, so callers must handle
 * that case.
 */
export const missionStoryFor = (missionId: string): MissionStory | undefined =>
  missionStories.find((story) => story.missionId === missionId);

export function missionStoryWithTopic(
  missionId: string,
): { story: MissionStory; topic: SafetyTopic | undefined } | undefined {
  const story = missionStoryFor(missionId);
  // An unknown mission ends here as undefined, before any topic is searched. For a known one the
  // topic alone can be undefined, when no entry has the story's topic id.
  return story && { story, topic: safetyTopics.find(({ id }) => id === story.topic) };
}
