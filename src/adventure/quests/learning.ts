/** A land on the map of missions. The server calls lands `worlds`. */
export interface QuestLand {
  name: string;
  description: string;
  icon: string;
}

export interface MissionSummary {
  id: string;
  /** The name of the mission's land. */
  world: string;
  title: string;
  skill: string;
  description: string;
  minutes: number;
  xp: number;
  /** The number of steps. */
  steps: number;
  /** The class levels that the mission is for. */
  grades?: number[];
}

export interface MissionProgress {
  missionId: string;
  completed: boolean;
  /** The number of finished steps. */
  step: number;
}

export interface LearningOverview {
  xp: number;
  worlds: QuestLand[];
  missions: MissionSummary[];
  progress: MissionProgress[];
}

/** The current step of an open mission. */
export interface OpenMissionStep {
  /** The mission's id. */
  id: string;
  title: string;
  skill: string;
  completed: boolean;
  /** Counted from 0. */
  step: number;
  total: number;
  question: { prompt: string; options: string[] };
}

export interface MissionAnswerResult {
  correct: boolean;
  explanation: string;
  /** Whether this answer has finished the mission. */
  completed: boolean;
  /** The points for the whole mission, or 0 if this answer has not finished it. */
  xp: number;
}
