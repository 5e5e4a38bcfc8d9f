/** The data of the head's dashboard. Rates and shares are percentages, and null if unknown. */
export interface DirectorDashboardData {
  today: string;
  /** A UTC timestamp. Only its first 19 characters, up to the seconds, are used. */
  generatedAt: string;
  school: {
    name: string;
    address: string;
    email: string;
    phone: string;
    year: string;
    isTest: boolean;
  };
  counts: {
    students: number;
    /** Accounts created in the last 30 days, like `newTeachers`. */
    newStudents: number;
    /** Includes specialists. */
    teachers: number;
    newTeachers: number;
    classes: number;
    parents: number;
    teachersOnly: number;
    specialists: number;
    leadership: number;
    accounts: number;
  };
  /** The number of actions in the last 7 and 30 days, and of the users who took them. */
  activity: {
    week: number;
    weekChangePct: number | null;
    month: number;
    monthChangePct: number | null;
    activeUsersWeek: number;
    activeWeekPct: number | null;
    activeUsersMonth: number;
    activeMonthPct: number | null;
  };
  attendance: {
    week: AttendancePeriod;
    month: AttendancePeriod;
    /** In percentage points. */
    weekChangePp: number | null;
    monthChangePp: number | null;
    absenceChangePct: number | null;
  };
  grades: { month: { avg: number | null } };
  report: {
    created: {
      [kind in "materials" | "assignments" | "grades"]: { month: number };
    } & {
      [kind in "missions" | "quizzes" | "exams" | "submissions" | "messages"]: MonthAndBefore;
    };
    practice: MonthAndBefore;
    aiRequests: MonthAndBefore;
    projects: number;
  };
  ranges: { month: { from: string; to: string } };
  usage: {
    /** The last seven days. Weekday 0 is Sunday. */
    days: { weekday: number }[];
    actions: ByUserGroup;
    users: ByUserGroup;
  };
  classes: DashboardClass[];
  attention: ClassAttentionEntry[];
  teachers: TeacherActivityEntry[];
  safety: SafetyFigures;
  topClasses: ActiveClass[];
  /** The most used come first. */
  modules: { key: string; label: string; count: number }[];
}

interface AttendancePeriod {
  /** The number of entries. If it is 0, the other values mean nothing. */
  total: number;
  rate: number | null;
  absent: number;
  unexcused: number;
  late: number;
}

export interface MonthAndBefore {
  month: number;
  /** The 30 days before; undefined if days off would make a comparison misleading. */
  prevMonth?: number;
}

/** One number for each day. */
export interface ByUserGroup {
  students: number[];
  staff: number[];
  parents: number[];
}

export interface DashboardClass {
  name: string;
  students: number;
  /** For the last 60 days, like the share of exercises solved without mistakes or hints. */
  grades: { avg: number | null };
  practice: { independentPct: number | null };
  /** The number of actions of its pupils in the last 7 days. */
  activity: { week: number };
}

interface Attention {
  classId: string;
  className: string;
  severity: "high" | "medium";
}

/** A class that needs attention, with the reason. */
export type ClassAttentionEntry = Attention &
  (
    | {
        area: "ATTENDANCE";
        values: { rate: number; change?: number | null; absences: number };
      }
    | {
        area: "ENGAGEMENT";
        values: { active: number; students: number; actions: number; prevActions?: number };
      }
    | {
        area: "RESULTS";
        values: { avg: number | null; grades: number; independentPct: number | null };
      }
    | { area: "BEHAVIOUR"; values: { warnings: number; praise: number } }
  );

export type AttentionArea = ClassAttentionEntry["area"];

export interface TeacherActivityEntry {
  id: string;
  name: string;
  subject: string;
  /** The names of the classes that the teacher is form tutor of. */
  homeroom: string[];
  /** The percentage of school days in the last 14 days on which the teacher was active. */
  activityPct: number;
  activeDays: number;
  schoolDays: number;
  /**
   * The last day of activity, with the category in which the teacher created most: `created` is the
   * number of new entries, `count` the number of actions.
   */
  last: { daysAgo: number; category: string; created: number; count: number } | null;
  /** The time of the last sign-in. */
  lastSeen: string | null;
}

export interface SafetyFigures {
  open: number;
  newWeek: number;
  inProgress: number;
  resolvedMonth: number;
  behaviourMonth: number;
  praiseMonth: number;
  /** The missions about online safety. */
  dazirodur: {
    /** The number of pupils who have finished at least one. */
    pupils: number;
    students: number;
    progressPct: number | null;
    completed: number;
    missions: number;
  };
}

export interface ActiveClass {
  id: string;
  name: string;
  actions: number;
  prevActions?: number;
  activeStudents: number;
  students: number;
}
