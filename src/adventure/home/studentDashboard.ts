import type { Badge, LevelProgress } from "../badges/badge";

export interface SubjectProgress {
  name: string;
  /**
   * The share of finished mission steps, and of the exercises that each skill needs: solved without
   * mistakes or hints.
   */
  percent: number;
  /** The screen that the subject links to. */
  to: string;
  skills: { name: string; percent: number }[];
}

export interface TodayDone {
  missions: { id: string; title: string; world: string; minutes: number }[];
  /** The ids of the skills practised today. */
  skills: string[];
}

/** A pupil's progress, and what they have done today. */
export interface StudentDashboardSummary extends LevelProgress {
  todayDone: TodayDone;
  /**
   * The main badges. Most of them unlock parts of the avatar. If missing, those of `SchoolHomeData`
   * apply.
   */
  badges?: Badge[];
  /** All other badges. */
  moreBadges: Badge[];
  subjects: SubjectProgress[];
}
