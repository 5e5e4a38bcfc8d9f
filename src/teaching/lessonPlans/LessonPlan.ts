import type { SchoolSubject } from "../../core/school/subjects";
import type { DifficultyLevel } from "../../journal/records/recordOptions";

/** A ready 45-minute lesson for one topic, from the client's own library or from the server. */
export interface LessonPlan {
  /** The topic's key in the server's lesson library. */
  topicId: string;
  subject: SchoolSubject;
  title: string;
  /** The class levels that it suits, in ascending order. */
  grades: readonly number[];
  minutes: number;
  goals: readonly string[];
  /** What pupils can say about themselves once they have reached the goals. */
  successCriteria: readonly string[];
  materials: readonly string[];
  flow: readonly { phase: string; minutes: number; activity: string }[];
  activities: readonly string[];
  worksheet: readonly string[];
  /** Pupils get this text word for word. */
  homework: readonly { level: DifficultyLevel; task: string }[];
  /** How to teach the lesson without screens. */
  offline: string;
  differentiation: readonly { level: DifficultyLevel; tip: string }[];
  keywords: readonly string[];

  // Only lessons from the server have these.
  unit?: string;
  /** References to the national core curriculum. */
  ppRefs?: readonly string[];
  attributions?: readonly ContentSource[];
}

/** A work that the lesson was adapted from, with its author and licence. */
export interface ContentSource {
  title: string;
  author: string;
  url: string;
  license: string;
  licenseUrl: string;
  /** What was changed in the adaptation. */
  changes: string;
}
