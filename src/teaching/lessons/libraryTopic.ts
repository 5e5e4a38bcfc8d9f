import type { SchoolSubject } from "../../core/school/subjects";
import type { LessonPlan } from "../lessonPlans/LessonPlan";
import type { ReadySet } from "../questionBank/readySet";

export type TopicSetSummary = Pick<
  ReadySet,
  "id" | "type" | "level" | "questionCount" | "points" | "duration"
>;

/** A topic of the server's lesson library. */
export interface LibraryTopic {
  topicId: string;
  title: string;
  subject: SchoolSubject;
  /** Class levels in ascending order. */
  grades: readonly number[];
  /** What pupils learn, in one sentence. */
  objectives: string;
  /** The unit of the curriculum. */
  unit?: string;
  hasLesson: boolean;
  /** Ready quizzes and tests on the topic. */
  sets: readonly TopicSetSummary[];
  /** Whether it prepares for the exam after the eighth class. */
  exam8: boolean;
}

/** One page of the requested topics. */
export interface LibraryTopicList {
  items: LibraryTopic[];
  /** All subjects that have matching topics, whichever subject is chosen. */
  subjects: { subject: SchoolSubject; topics: number; lessons: number }[];
  /** The number of topics on all pages. */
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

/** What the library has for one subject at one class level. */
export interface SubjectPackageCell {
  grade: number;
  subject: SchoolSubject;
  topics: number;
  lessons: number;
  sets: number;
  homework: number;
  units: string[];
}

/** How far one class has come with the library's topics of one subject. */
export interface TopicProgress {
  /** Lessons that were planned from the library. */
  items: {
    id: string;
    topicId: string;
    title: string;
    day: string;
    start: string;
    mode: string;
    /** Whether the teacher has confirmed that the lesson took place. */
    completed: boolean;
  }[];
  /** The class's curriculum outlines with topics from the library. */
  plans: {
    id: string;
    title: string;
    topics: number;
    /** The number of topics with a confirmed lesson. */
    observedTopics: number;
    hours: number;
    confirmedHours: number;
  }[];
  /** Whether older outlines were left out. */
  plansTruncated: boolean;
  /** Whether older lessons were left out. */
  truncated: boolean;
}
