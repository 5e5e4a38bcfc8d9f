import { allStaffRoles } from "../../src/core/school/roles";
import type { Activity } from "../store/activity";
import type { User } from "../store/users";
import { isWithin, type Period } from "./figures";

export type UserGroup = "students" | "staff" | "parents";

/** The user's group in the statistics. Undefined for school authorities and platform operators. */
export function groupOf({ role }: Pick<User, "role">): UserGroup | undefined {
  if (role === "STUDENT") return "students";
  if (role === "PARENT") return "parents";
  return allStaffRoles.includes(role) ? "staff" : undefined;
}

/** The categories of a pupil's own work: exercises, missions, quizzes and submissions. */
export const pupilWorkCategories: readonly string[] = [
  "practice",
  "missions",
  "quiz",
  "submissions",
];

export const activityWithin = (log: readonly Activity[], period: Period): Activity[] =>
  log.filter(({ day }) => isWithin(day, period));

export const countActions = (log: readonly Activity[]): number =>
  log.reduce((sum, { actions }) => sum + actions, 0);

export const countPeople = (log: readonly Activity[]): number =>
  new Set(log.map(({ userId }) => userId)).size;
