/** The school at a glance. Rates and shares are per cent; what can't be known yet is null. */
export interface DirectorDashboardData {
  today: string;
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
    /** Accounts of the last 30 days; so are `newTeachers`. */
    newStudents: number;
    /** Together with the specialists. */
    teachers: number;
    newTeachers: number;
    classes: number;
    parents: number;
    teachersOnly: number;
    specialists: number;
    leadership: number;
    accounts: number;
  };
  /** What was done at the school in 7 and in 30 days, and by how many. */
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
    /** Percentage points. */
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
    /** The last seven days; 0 is Sunday. */
    days: { weekday: number }[];
    actions: ByUserGroup;
    users: ByUserGroup;
  };
  classes: DashboardClass[];
  attention: ClassAttentionEntry[];
  teachers: TeacherActivityEntry[];
  safety: SafetyFigures;
  topClasses: ActiveClass[];
  /** The most used first. */
  modules: { key: string; label: string; count: number }[];
}

interface AttendancePeriod {
  /** Entries; without any the other figures say nothing. */
  total: number;
  rate: number | null;
  absent: number;
  unexcused: number;
  late: number;
}

export interface MonthAndBefore {
  month: number;
  /** The 30 days before, unless they had more or fewer school days. */
  prevMonth?: number;
}

/** One number for each of the days. */
export interface ByUserGroup {
  students: number[];
  staff: number[];
  parents: number[];
}

export interface DashboardClass {
  name: string;
  students: number;
  /** Of the last 60 days, as is the share of exercises solved without help. */
  grades: { avg: number | null };
  practice: { independentPct: number | null };
  /** What its pupils did in 7 days. */
  activity: { week: number };
}

interface Attention {
  classId: string;
  className: string;
  severity: "high" | "medium";
}

/** A class that the school's rules point out, and why. */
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
  /** The names of the classes in their charge. */
  homeroom: string[];
  activityPct: number;
  activeDays: number;
  schoolDays: number;
  last: { daysAgo: number; category: string; created: number; count: number } | null;
  /** The last sign-in. */
  lastSeen: string | null;
}

export interface SafetyFigures {
  open: number;
  newWeek: number;
  inProgress: number;
  resolvedMonth: number;
  behaviourMonth: number;
  praiseMonth: number;
  /** The missions about safety on the internet. */
  dazirodur: {
    /** Who has finished one. */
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
