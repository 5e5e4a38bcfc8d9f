import type { SafetyTopicId } from "./safetyTopics";
import type { StoryId } from "./storyList";

/** The story around a mission about online safety. */
export interface MissionStory extends StoryTexts {
  missionId: StoryId;
  topic: SafetyTopicId;
  /** The class levels that it is written for, in ascending order. */
  grades: readonly number[];
  characters: readonly string[];
}

export interface StoryTexts {
  /** The opening scene. It ends where the reader has to decide. */
  intro: string;
  takeaway: string;
  /** A question to talk about at home, for child and adult. */
  parentTalk: string;
  classTalk: string;
}
