import type { SchoolSubject } from "../../core/school/subjects";
import type { DifficultyLevel } from "../../journal/records/recordOptions";

/** A ready 45-minute lesson for one topic, from the client's own library or from the school. */
export interface LessonPlan {
  /** The key of the topic in the school's lesson library. */
  topicId: string;
  subject: SchoolSubject;
  title: string;
  /** The class levels that it suits, rising. */
  grades: readonly number[];
  minutes: number;
  goals: readonly string[];
  /** What pupils say of themselves when they have reached the goals. */
  successCriteria: readonly string[];
  materials: readonly string[];
  flow: readonly { phase: string; minutes: number; activity: string }[];
  activities: readonly string[];
  worksheet: readonly string[];
  /** Goes to pupils word for word. */
  homework: readonly { level: DifficultyLevel; task: string }[];
  /** The lesson without screens. */
  offline: string;
  differentiation: readonly { level: DifficultyLevel; tip: string }[];
  keywords: readonly string[];

  // Only the school's lessons have these.
  unit?: string;
  /** References to the national core curriculum. */
  ppRefs?: readonly string[];
  attributions?: readonly ContentSource[];
}

/** Whose work was adapted, and on what terms. */
export interface ContentSource {
  title: string;
  author: string;
  url: string;
  license: string;
  licenseUrl: string;
  /** What the adaptation changed. */
  changes: string;
}
