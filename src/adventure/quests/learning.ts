export interface QuestLand {
  name: string;
  description: string;
  icon: string;
}

export interface Mission {
  id: string;
  /** The name of its land. */
  world: string;
  title: string;
  skill: string;
  description: string;
  minutes: number;
  xp: number;
  /** How many it has. */
  steps: number;
  /** The class levels that it is meant for. */
  grades?: number[];
}

export interface MissionProgress {
  missionId: string;
  completed: boolean;
  /** How many steps are done. */
  step: number;
}

export interface LearningOverview {
  xp: number;
  worlds: QuestLand[];
  missions: Mission[];
  progress: MissionProgress[];
}

/** An open mission at its current step. */
export interface MissionStep {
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
  /** This answer has finished the mission. */
  completed: boolean;
  /** The points that the mission has brought. */
  xp: number;
}
