/** The lands of the pupils' adventure, in the order of their trail. */
export type LandName = "Las Liczb" | "Kraina Słów" | "Planeta Wiedzy" | "Strefa AI" | "CyberMiasto";

/** Its texts are Polish; `call.say` gives the English of each. */
export interface Mission {
  id: string;
  world: LandName;
  title: string;
  /** What it practises, in a word or two. */
  skill: string;
  description: string;
  /** The class levels that it is written for, rising. */
  grades: readonly number[];
  minutes: number;
  xp: number;
  steps: readonly [MissionStep, MissionStep, MissionStep];
}

export interface MissionStep {
  prompt: string;
  options: readonly MissionOption[];
  /** The index of the right option. */
  right: number;
}

/**
 * What the pupil may choose, and what the school says to it: why it is right, or else a hint that
 * leaves the finding to the pupil.
 */
type MissionOption = readonly [text: string, reply: string];

/** What an author writes for a land; the right option stands first. */
export interface LandMission extends Omit<Mission, "world" | "xp" | "steps"> {
  steps: readonly [WrittenStep, WrittenStep, WrittenStep];
}

export interface WrittenStep {
  prompt: string;
  options: readonly [MissionOption, MissionOption, MissionOption, MissionOption?];
}

/** What an author writes around a safety story, which holds the rest. */
export type StoryMission = Omit<LandMission, "id" | "grades">;
