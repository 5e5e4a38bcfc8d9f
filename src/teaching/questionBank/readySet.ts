import type { SchoolSubject } from "../../core/school/subjects";
import type { DifficultyLevel } from "../../journal/records/recordOptions";
import type { ContentSource } from "../lessonPlans/LessonPlan";

export const setTypes = ["Kartkówka", "Sprawdzian"] as const;
export type SetType = (typeof setTypes)[number];

export type SetVariant = "A" | "B";

/** A quiz or test of the school's library, ready to be copied into a class. */
export interface ReadySet {
  /** Ends in a number; what stands before it names the topic, unless `topicId` does. */
  id: string;
  title: string;
  subject: SchoolSubject;
  type: SetType;
  level: DifficultyLevel;
  /** The part of the curriculum. */
  unit?: string;
  /** What it checks. */
  objectives: string;
  /** Minutes. */
  duration: number;
  questionCount: number;
  points: number;
  /** Class levels. */
  grades: number[];
  origin: "ORIGINAL" | "ADAPTED";
  /** The school has a lesson plan for the topic. */
  hasLesson: boolean;
  /** Prepares for the exam after the eighth class. */
  exam8: boolean;
}

export interface ReadySetDetail extends ReadySet {
  topicId?: string;
  /** Tells one state of the content from another. */
  digest: string;
  /** `BANK`: composed from the questions of its topic. */
  source: string;
  data: {
    title: string;
    /** What pupils get. */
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
  /** How many match, and on how many pages. */
  total: number;
  pages: number;
  /** The subjects of the whole library. */
  subjects: string[];
  /** The size of the whole library. */
  stats: { sets: number; topics: number; questions: number; subjects: number; exam8Topics: number };
}
