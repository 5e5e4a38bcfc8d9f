import type { Badge, LevelProgress } from "../../adventure/badges/badge";

export interface ParentChild {
  id: string;
  initials: string;
  first: string;
}

/** How a subject or a practised skill is going; the two together tell entries apart. */
export interface ParentSubject {
  subject: string;
  source: "grades" | "practice" | "missions";
  trend: "up" | "down" | "same";
  deltaLabel: string;
  /** What the change compares. */
  deltaBasis?: string;
  /** A judgement in a few words. */
  note: string;
  status: "good" | "ok" | "help";
  /** From 0 to 100. */
  level: number;
  levelLabel: string;
  detail: string;
}

/** The current seven days and those before. */
export interface ParentWeek {
  from: string;
  to: string;
  prevFrom: string;
  prevTo: string;
  stats: {
    /** Estimated: what the missions were planned for, and 8 for each exercise. */
    minutes: number;
    exercises: number;
    /** Solved without hints. */
    independent: number;
    missions: number;
    xp: number;
    grades: number;
    average: number | null;
  };
  previous: { minutes: number; exercises: number; missions: number; grades: number };
  /** Of lessons. */
  attendance: { percent: number | null; attended: number; counted: number };
  subjects: ParentSubject[];
  /** Sentence by sentence. */
  summary: string[];
  /** Seven of them, the oldest first. */
  daily: { day: string; minutes: number }[];
}

export interface ParentAchievements extends Required<LevelProgress> {
  badges: Badge[];
  more?: Badge[];
  earned: number;
  total: number;
  /** The lands of the adventure, by their missions. */
  worlds: { name: string; done: number; total: number }[];
  recentMissions: { id: string; title: string; world: string; day: string; xp: number }[];
}

interface TeacherThread {
  threadId: string;
  from: string;
  role: string;
  subject: string;
  /** How many messages it has. */
  count: number;
  /** When the last one was written. */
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

/** Something to do together in a few minutes without a screen. */
export interface PracticeTogetherIdea {
  minutes: number;
  title: string;
  goal: string;
  subject?: string;
  /** Class levels, rising. */
  grades?: number[];
  /** Why now. */
  reason: string;
  materials: string[];
  steps: string[];
  /** What to talk about meanwhile. */
  talk?: string[];
  easier?: string;
  harder?: string;
  /** Whether an alternative serves the same reason. */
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

/** What a parent's day begins with; without `child` where no pupil is linked to the account. */
export type ParentDashboardData = ChildDashboard | { today: string; child?: undefined };
