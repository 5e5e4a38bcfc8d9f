import type { Badge, LevelProgress } from "../badges/badge";

/** One step of a pupil's day. */
export interface DayPathStep {
  kind: "exam" | "practice" | "mission" | "safe";
  title: string;
  subtitle: string;
  minutes: number;
  /** The screen where it is done. */
  to: string;
  /** Of a test: it has been handed in today. */
  done?: boolean;
}

/** What a pupil's day begins with. */
export interface SchoolHomeData extends LevelProgress {
  path: DayPathStep[];
  badges: Badge[];
}

/** Nothing while the first load runs; `failed` where there is no answer. */
export type SchoolHomeState = SchoolHomeData | { failed: true } | undefined;
