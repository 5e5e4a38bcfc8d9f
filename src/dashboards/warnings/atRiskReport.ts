/** Which pupils need help now, as the school's rules find them. */
export interface AtRiskReport {
  summary: {
    high: number;
    medium: number;
    /** All who were looked at. */
    students: number;
  };
  classes: AtRiskClass[];
  /** The day of the data, in words for the reader. */
  asOf: string;
}

export interface AtRiskClass {
  classId: string;
  className: string;
  students: number;
  atRisk: AtRiskPupil[];
  /** There were too many entries, so that only the newest count. */
  truncated: boolean;
}

export interface AtRiskPupil {
  studentId: string;
  name: string;
  level: AtRiskLevel;
  reasons: AtRiskReason[];
}

export type AtRiskLevel = "HIGH" | "MEDIUM";

interface Lessons {
  /** Per cent of the lessons, of which there were `count` among `total`. */
  value: number;
  count: number;
  total: number;
}

export type AtRiskReason =
  | { code: "AVERAGE_FAIL"; subject: string; value: number; threshold: number }
  | { code: "AVERAGE_FALLING"; subject: string; value: number; previous?: number }
  | ({ code: "UNEXCUSED_SUBJECT" | "ABSENCE_SUBJECT"; subject: string } & Lessons)
  | ({ code: "UNEXCUSED_OVERALL" } & Lessons)
  /** Without a window in days the whole school year counts. */
  | { code: "NEGATIVE_NOTES"; count: number; windowDays?: number };
