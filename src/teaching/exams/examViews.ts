import { type Role, teachingStaffRoles } from "../../core/school/roles";
import type { ExamState, ExamSummary } from "./exam";

export type ExamView = "teacher" | "parent" | "pupil";

export function examViewOf(role: Role): ExamView {
  if (teachingStaffRoles.includes(role)) return "teacher";
  return role === "PARENT" ? "parent" : "pupil";
}

export const examFilters = [
  { value: "all", label: "Wszystkie" },
  { value: "ahead", label: "Nadchodzące i otwarte" },
  { value: "over", label: "Zakończone" },
] as const;

const ahead: readonly ExamState[] = ["UPCOMING", "OPEN"];

export function passesExamFilter({ state }: Pick<ExamSummary, "state">, filter: string): boolean {
  if (filter === "all") return true;
  const isAhead = ahead.includes(state);
  return filter === "ahead" ? isAhead : !isAhead;
}
