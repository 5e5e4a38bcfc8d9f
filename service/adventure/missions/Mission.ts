/** The lands on the map of missions, in the order of the trail that connects them. */
export type LandName = "Las Liczb" | "Kraina Słów" | "Planeta Wiedzy" | "Strefa AI" | "CyberMiasto";

/** The texts are Polish. Translate them with `call.translate`. */
export interface Mission {
  id: string;
  world: LandName;
  title: string;
  /** What the mission practises, in a few words. */
  skill: string;
  description: string;
  /** The school grades for which the mission is written, in ascending order. */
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
 * An option, and the reply to it: an explanation if it is right, or else a hint that doesn't reveal
 * the answer.
 */
type MissionOption = readonly [text: string, reply: string];

/** A mission as its author writes it. The right option comes first. */
export interface WrittenMission extends Omit<Mission, "world" | "xp" | "steps"> {
  steps: readonly [WrittenStep, WrittenStep, WrittenStep];
}

export interface WrittenStep {
  prompt: string;
  options: readonly [MissionOption, MissionOption, MissionOption, MissionOption?];
}

/** A mission about online safety. Its id and grades are those of its story in `missionStories`. */
export type StoryMission = Omit<WrittenMission, "id" | "grades">;
