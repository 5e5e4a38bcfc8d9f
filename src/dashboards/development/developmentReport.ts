export const reportWeeks = [4, 8, 12, 20] as const;

export type ReportWeeks = (typeof reportWeeks)[number];

export interface SubjectGradeHistory {
  subject: string;
  /** The weighted average of the current grades; null if none of them has a number. */
  average: number | null;
  count: number;
  /** One entry for each week of the period. */
  weekly: { week: string; average: number | null }[];
  /**
   * `delta` is how much the average changed from the first half of the period to the second; null
   * if one half has no average.
   */
  trend: { delta: number | null };
}

export type DevelopmentTaskState = "ONTIME" | "LATE" | "MISSING" | "OPEN";

export interface DevelopmentTask {
  id: string;
  title: string;
  subject: string;
  due: string;
  state: DevelopmentTaskState;
  score: number | null;
  points: number;
}

export interface DevelopmentTasks {
  submitted: number;
  total: number;
  onTime: number;
  late: number;
  missing: number;
  open: number;
  recent: DevelopmentTask[];
}

export interface DevelopmentSkill {
  id: string;
  name: string;
  completed: number;
  /** The number completed without mistakes or hints. */
  independent: number;
  /** The number started, finished or not. */
  sessions: number;
  independentPercent: number | null;
}

export interface Insight {
  id: string;
  label: string;
  detail: string;
}

export interface WorkTime {
  estimatedMinutes: number;
  missionMinutes: number;
  exercises: number;
  perExerciseMinutes: number;
  /** The minutes in each week of the period. */
  weekly: number[];
}

interface DevelopmentBadge {
  id: string;
  icon: string;
  title: string;
  hint: string;
  earned: boolean;
}

export interface DevelopmentProject {
  id: string;
  title: string;
  /** Empty until the pupil has a role. */
  role: string;
  updates: number;
  lastUpdate?: string;
  due: string;
}

/** The server's summary of one pupil's progress over some weeks. */
export interface DevelopmentReport {
  student: { name: string; classes: string[] };
  /** `weekStarts` are the Mondays of the period, in order. */
  period: { from: string; to: string; weekStarts: string[] };
  grades: {
    overall: { average: number | null; count: number };
    subjects: SubjectGradeHistory[];
  };
  attendance: { presentPercent: number | null; counted: number };
  tasks?: DevelopmentTasks;
  practice?: { independent: number; skills: DevelopmentSkill[] };
  insights: { strengths: Insight[]; focus: Insight[] };
  workTime: WorkTime;
  badges: { earned: number; items: DevelopmentBadge[] };
  projects?: DevelopmentProject[];
}
