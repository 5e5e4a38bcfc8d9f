/** The pupils who need help now, by the limits in `atRiskRules`. */
export interface AtRiskReport {
  summary: {
    high: number;
    medium: number;
    /** The number of all pupils who were checked. */
    students: number;
  };
  classes: AtRiskClass[];
  /** The date of the data, ready to show. */
  asOf: string;
}

export interface AtRiskClass {
  classId: string;
  className: string;
  students: number;
  atRisk: AtRiskPupil[];
  /** Whether only the newest entries were checked, since there were too many. */
  truncated: boolean;
}

export interface AtRiskPupil {
  studentId: string;
  name: string;
  level: AtRiskLevel;
  reasons: AtRiskReason[];
}

export type AtRiskLevel = "HIGH" | "MEDIUM";

interface LessonShare {
  /** The percentage of lessons: `count` out of `total`. */
  value: number;
  count: number;
  total: number;
}

export type AtRiskReason =
  | { code: "AVERAGE_FAIL"; subject: string; value: number; threshold: number }
  | { code: "AVERAGE_FALLING"; subject: string; value: number; previous?: number }
  | ({ code: "UNEXCUSED_SUBJECT" | "ABSENCE_SUBJECT"; subject: string } & LessonShare)
  | ({ code: "UNEXCUSED_OVERALL" } & LessonShare)
  /** Without `windowDays`, the whole school year counts. */
  | { code: "NEGATIVE_NOTES"; count: number; windowDays?: number };
