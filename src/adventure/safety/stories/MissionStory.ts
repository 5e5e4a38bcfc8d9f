import type { SafetyTopicId } from "./safetyTopics";
import type { StoryId } from "./storyList";

/** The story around one of the school's missions about safety online. */
export interface MissionStory extends StoryTexts {
  missionId: StoryId;
  topic: SafetyTopicId;
  /** The class levels that it is written for, rising. */
  grades: readonly number[];
  characters: readonly string[];
}

export interface StoryTexts {
  /** The opening scene; it stops where the reader has to decide. */
  intro: string;
  takeaway: string;
  /** For a talk at home; the child and the adult may both answer. */
  parentTalk: string;
  classTalk: string;
}
