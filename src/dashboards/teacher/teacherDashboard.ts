import type { Role } from "../../core/school/roles";
import type { Material } from "../../journal/records/recordRules";

/** The data of a teacher's dashboard, for one class or for all. */
export interface TeacherDashboardData {
  /** Today's date at the school. */
  today: string;
  teacher: {
    first: string;
    initials: string;
    role: Role;
    mainClass?: { id: string; name: string; homeroom?: boolean };
  };
  kpis: {
    lessonsToday: { done: number; planned: number };
    /** Pupils who have practised or handed something in. */
    activeToday: {
      active: number;
      students: number;
      /** On the same day a week ago, until the same time. */
      lastWeek: number;
      /**
       * In percentage points since a week ago; null if only one of the two days is a school day.
       */
      deltaPoints: number | null;
      /** In the last seven days. */
      week?: number;
    };
    materialsWeek: { count: number; lastWeek: number; delta: number };
    attention: Record<AttentionCount, number> & { total: number };
  };
  plan: TeacherPlan;
  progress: ClassesProgress;
  classes: TeacherClass[];
  materials: TeacherMaterial[];
  notifications: { unread: number; items: TeacherNotification[] };
}

/** The kinds of open tasks. */
export type AttentionCount = "reviews" | "absences" | "excuses" | "messages";

/** The lessons of today, or of the next day that has any. */
export interface TeacherPlan {
  /** Empty if there are no lessons. */
  day: string;
  isToday: boolean;
  lessons: TeacherLesson[];
}

export interface TeacherLesson {
  id: string;
  start: string;
  end: string;
  subject: string;
  classId: string;
  className: string;
  title: string;
  room?: string;
  cancelled: boolean;
  /** Whether the teacher takes this lesson over from a colleague. */
  changed: boolean;
  /** Whether attendance has been taken. */
  registered?: boolean;
}

/** Always covers all of the teacher's classes, even if the other data is for one class. */
export interface ClassesProgress {
  /** Oldest first; the last is the current one. */
  weeks: { start: string; end: string }[];
  classes: ClassProgress[];
}

/** Percentages for each week; null if there is nothing to count. */
export interface ClassProgress {
  id: string;
  name: string;
  math: (number | null)[];
  submissions: (number | null)[];
  activity: (number | null)[];
}

export interface TeacherClass {
  id: string;
  name: string;
  students: number;
  homeroom: boolean;
  /**
   * The number of pupils who were active in the last seven days. `activityPct` is their percentage.
   */
  activeWeek: number;
  activityPct: number | null;
  status: ClassActivity;
  pulse?: ClassPulse;
}

export type ClassActivity = "GREAT" | "GOOD" | "POTENTIAL" | "EMPTY";

/** The number of pupils at each level, by the exercises of the last 60 days. */
export interface ClassPulse {
  mastered: number;
  practicing: number;
  help: number;
  none: number;
  /** The most difficult topic for the class; may be empty. */
  focus: string;
}

export interface TeacherMaterial {
  id: string;
  type: Material["type"];
  title: string;
  subject: string;
  aiGenerated: boolean;
  className?: string;
  createdAt: string;
  status: string;
}

interface TeacherNotification {
  id: string;
  title: string;
  body: string;
  link: string;
  createdAt: string;
  read: boolean;
}
