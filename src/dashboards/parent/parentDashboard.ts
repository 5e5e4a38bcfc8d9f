import type { Badge, LevelProgress } from "../../adventure/badges/badge";

export interface ParentChild {
  id: string;
  initials: string;
  first: string;
}

/** The child's progress in a subject or skill. `subject` and `source` together are unique. */
export interface ParentSubject {
  subject: string;
  source: "grades" | "practice" | "missions";
  trend: "up" | "down" | "same";
  deltaLabel: string;
  /** The periods that the change compares. */
  deltaBasis?: string;
  /** A short assessment. */
  note: string;
  status: "good" | "ok" | "help";
  /** From 0 to 100. */
  level: number;
  levelLabel: string;
  detail: string;
}

/** The last seven days, compared with the seven before. */
export interface ParentWeek {
  from: string;
  to: string;
  prevFrom: string;
  prevTo: string;
  stats: {
    /** An estimate: the planned minutes of the missions, and 8 for each exercise. */
    minutes: number;
    exercises: number;
    /** The number of exercises solved without mistakes or hints. */
    independent: number;
    missions: number;
    xp: number;
    grades: number;
    average: number | null;
  };
  previous: { minutes: number; exercises: number; missions: number; grades: number };
  /** Counts lessons. */
  attendance: { percent: number | null; attended: number; counted: number };
  subjects: ParentSubject[];
  /** One sentence per entry. */
  summary: string[];
  /** Seven days, oldest first. */
  daily: { day: string; minutes: number }[];
}

export interface ParentAchievements extends Required<LevelProgress> {
  /** The main badges. */
  badges: Badge[];
  /** All other badges. */
  more?: Badge[];
  earned: number;
  total: number;
  /** The adventure's lands, and how many of their missions are finished. */
  worlds: { name: string; done: number; total: number }[];
  recentMissions: { id: string; title: string; world: string; day: string; xp: number }[];
}

interface TeacherThread {
  threadId: string;
  from: string;
  role: string;
  subject: string;
  /** The number of messages. */
  count: number;
  /** The time of the last message. */
  at: string;
}

export interface UpcomingDate {
  id: string;
  kind: "task" | "overdue" | "test" | "exam" | "trip" | "event" | "grades" | "news";
  to: string;
  day: string;
  title: string;
  subject: string;
  time?: string;
  state: string;
}

/** A short activity for parent and child without a screen. */
export interface PracticeTogetherIdea {
  minutes: number;
  title: string;
  goal: string;
  subject?: string;
  /** Class levels, in ascending order. */
  grades?: number[];
  /** Why this activity is suggested now. */
  reason: string;
  materials: string[];
  steps: string[];
  /** Questions to talk about. */
  talk?: string[];
  easier?: string;
  harder?: string;
  /** Only for alternatives: whether the main idea's `reason` applies to this one, too. */
  fits?: boolean;
  alternatives?: PracticeTogetherIdea[];
}

export interface ParentActivity {
  day: string;
  kind: "grade" | "mission" | "practice" | "submission" | "attendance";
  title: string;
  detail?: string;
  to?: string;
}

export interface ChildDashboard {
  today: string;
  child: ParentChild & { name: string; classes: string[] };
  children: ParentChild[];
  week: ParentWeek;
  achievements: ParentAchievements;
  messages: { unread: number; threads: TeacherThread[] };
  attention: { unexcused: number; pendingExcuses: number; consents: number };
  upcoming: UpcomingDate[];
  together: PracticeTogetherIdea;
  activity: ParentActivity[];
}

/** The data of a parent's start page. `child` is undefined if the account has no linked pupil. */
export type ParentDashboardData = ChildDashboard | { today: string; child?: undefined };
