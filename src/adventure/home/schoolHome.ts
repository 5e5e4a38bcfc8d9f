import type { Badge, LevelProgress } from "../badges/badge";

/** A step that the server suggests for the pupil's day. */
export interface SuggestedStep {
  /** `safe` is a mission about online safety. */
  kind: "exam" | "practice" | "mission" | "safe";
  title: string;
  subtitle: string;
  minutes: number;
  /** The address of the screen where the pupil does this step. */
  to: string;
  /** For an exam: the pupil has already taken it today. */
  done?: boolean;
}

/** The data of a pupil's start screen. */
export interface SchoolHomeData extends LevelProgress {
  path: SuggestedStep[];
  badges: Badge[];
}

/** Undefined during the first request; `failed` if it failed. */
export type SchoolHomeState = SchoolHomeData | { failed: true } | undefined;
