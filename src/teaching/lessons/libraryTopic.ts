import type { SchoolSubject } from "../../core/school/subjects";
import type { LessonPlan } from "../lessonPlans/LessonPlan";
import type { ReadySet } from "../questionBank/readySet";

export type TopicSetSummary = Pick<
  ReadySet,
  "id" | "type" | "level" | "questionCount" | "points" | "duration"
>;

/** A topic of the school's lesson library. */
export interface LibraryTopic {
  topicId: string;
  title: string;
  subject: SchoolSubject;
  /** Class levels, rising. */
  grades: readonly number[];
  /** What pupils learn, in a sentence. */
  objectives: string;
  /** The part of the curriculum. */
  unit?: string;
  hasLesson: boolean;
  sets: readonly TopicSetSummary[];
  /** Prepares for the exam after the eighth class. */
  exam8: boolean;
}

/** One page of the topics that were asked for. */
export interface LibraryTopicList {
  items: LibraryTopic[];
  /** Those that have such topics, whichever of them is chosen. */
  subjects: { subject: SchoolSubject; topics: number; lessons: number }[];
  /** How many topics there are on all pages. */
  total: number;
  page: number;
  pages: number;
}

export interface TopicLesson {
  topic: LibraryTopic;
  lesson?: LessonPlan | null;
}

/** The size of the library, and how many topics each class level has. */
export interface LibraryOverview {
  totals: Record<"topics" | "lessons" | "sets" | "questions" | "homework", number>;
  grades: { grade: number; topics: number }[];
}

/** What there is for one subject in one class of the primary school. */
export interface SubjectPackageCell {
  grade: number;
  subject: SchoolSubject;
  topics: number;
  lessons: number;
  sets: number;
  homework: number;
  units: string[];
}

/** How far the library's topics have come in the register of one class, for one subject. */
export interface TopicOutline {
  /** Lessons that were planned from the library. */
  items: {
    id: string;
    topicId: string;
    title: string;
    day: string;
    start: string;
    mode: string;
    /** The teacher has confirmed that it took place. */
    completed: boolean;
  }[];
  plans: {
    id: string;
    title: string;
    topics: number;
    /** Those with a confirmed lesson. */
    observedTopics: number;
    hours: number;
    confirmedHours: number;
  }[];
  /** Only the newest outlines came. */
  plansTruncated: boolean;
  /** Only the newest lessons came. */
  truncated: boolean;
}
