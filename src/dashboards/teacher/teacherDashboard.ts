import type { Role } from "../../core/school/roles";
import type { Material } from "../../journal/records/recordRules";

/** A teacher's day and classes, as far as one class or all of them. */
export interface TeacherDashboardData {
  /** The school's day. */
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
      lastWeek: number;
      /** Percentage points; null where only one of the two days has lessons. */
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

/** What waits for the teacher. */
export type AttentionCount = "reviews" | "absences" | "excuses" | "messages";

/** The lessons of today, or of the next day that has any. */
export interface TeacherPlan {
  /** Empty when there are none. */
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
  /** Taken over from somebody else. */
  changed: boolean;
  /** Whether its attendance has been taken. */
  registered?: boolean;
}

/** Always of all the teacher's classes, however narrow the rest is. */
export interface ClassesProgress {
  /** Oldest first; the last is the current one. */
  weeks: { start: string; end: string }[];
  classes: ClassProgress[];
}

/** Per cent for each week; null where there is nothing to count. */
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
  /** Pupils active in the last seven days, and their share in per cent. */
  activeWeek: number;
  activityPct: number | null;
  status: ClassActivity;
  pulse?: ClassPulse;
}

export type ClassActivity = "GREAT" | "GOOD" | "POTENTIAL" | "EMPTY";

/** How many pupils stand where after the exercises of the last 60 days. */
export interface ClassPulse {
  mastered: number;
  practicing: number;
  help: number;
  none: number;
  /** What they find hardest; may be empty. */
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
