import type { SchoolSubject } from "../../core/school/subjects";
import type { DifficultyLevel } from "../../journal/records/recordOptions";
import type { ContentSource } from "../lessonPlans/LessonPlan";

export const readySetTypes = ["Kartkówka", "Sprawdzian"] as const;
export type ReadySetType = (typeof readySetTypes)[number];

export type SetVariant = "A" | "B";

/** A quiz or test from the server's library, ready to be copied into a class. */
export interface ReadySet {
  /** Ends in a number. The part before it is the topic's key, unless `topicId` is set. */
  id: string;
  title: string;
  subject: SchoolSubject;
  type: ReadySetType;
  level: DifficultyLevel;
  /** The unit of the curriculum. */
  unit?: string;
  /** What the set tests. */
  objectives: string;
  /** In minutes. */
  duration: number;
  questionCount: number;
  points: number;
  /** Class levels. */
  grades: number[];
  origin: "ORIGINAL" | "ADAPTED";
  /** Whether the server has a lesson plan for the topic. */
  hasLesson: boolean;
  /** Whether it prepares for the exam after the eighth class. */
  exam8: boolean;
}

export interface ReadySetDetail extends ReadySet {
  topicId?: string;
  /** Changes whenever the content changes. */
  digest: string;
  /** `BANK`: put together from questions on the topic. */
  source: string;
  data: {
    title: string;
    /** The part that pupils get. */
    content: string;
    answerKey: string;
    rubric: string;
    teacherNotes: string;
    sourceAttribution: string;
  };
  sources: ContentSource[];
}

export interface ReadySetSearchResult {
  items: ReadySet[];
  /** The number of matching sets. */
  total: number;
  pages: number;
  /** All subjects of the library, whatever the filters are. */
  subjects: string[];
  /** The size of the whole library. */
  stats: { sets: number; topics: number; questions: number; subjects: number; exam8Topics: number };
}
