import type { SchoolClass } from "../../core/school/bootstrap";
import { isSchoolLevel } from "../lessons/schoolLevels";

/** What narrows the library: each is empty while it lets every set pass. */
export interface SetFilters {
  q: string;
  subject: string;
  grade: string;
  level: string;
  type: string;
  origin: string;
  /** "1" for sets that prepare for the exam after the eighth class. */
  exam8: string;
  /** One of the user's own classes: it only chooses other filters. */
  classId: string;
}

export const noFilters: SetFilters = {
  q: "",
  subject: "",
  grade: "",
  level: "",
  type: "",
  origin: "",
  exam8: "",
  classId: "",
};

/** A class brings its level with it, where it has one. */
export const withClass = (
  filters: SetFilters,
  chosen: Pick<SchoolClass, "id" | "grade"> | undefined,
): SetFilters =>
  chosen
    ? {
        ...filters,
        classId: chosen.id,
        grade: isSchoolLevel(chosen.grade) ? `${chosen.grade}` : "",
      }
    : { ...filters, classId: "" };

export function libraryPath({ classId: _, ...filters }: SetFilters, page: number): string {
  const parameters = new URLSearchParams(Object.entries(filters).filter(([, value]) => value));
  parameters.set("page", String(page));
  return `/assessment/library?${parameters}`;
}
