import type { SchoolClass } from "../../core/school/bootstrap";
import { isSchoolLevel } from "../lessons/schoolLevels";

/** The filters of the library. An empty one matches every set. */
export interface LibraryFilters {
  q: string;
  subject: string;
  /** The class level. */
  grade: string;
  /** The difficulty. */
  level: string;
  type: string;
  origin: string;
  /** "1" shows only sets that prepare for the exam after the eighth class. */
  exam8: string;
  /** One of the user's own classes. It is not a filter itself, but sets `grade`. */
  classId: string;
}

export const noFilters: LibraryFilters = {
  q: "",
  subject: "",
  grade: "",
  level: "",
  type: "",
  origin: "",
  exam8: "",
  classId: "",
};

/** Choosing a class also sets `grade` to its class level, or empties it if the class has none. */
export const withClass = (
  filters: LibraryFilters,
  chosen: Pick<SchoolClass, "id" | "grade"> | undefined,
): LibraryFilters =>
  chosen
    ? {
        ...filters,
        classId: chosen.id,
        grade: isSchoolLevel(chosen.grade) ? `${chosen.grade}` : "",
      }
    : { ...filters, classId: "" };

export function libraryPath({ classId: _, ...filters }: LibraryFilters, page: number): string {
  const parameters = new URLSearchParams(Object.entries(filters).filter(([, value]) => value));
  parameters.set("page", String(page));
  return `/assessment/library?${parameters}`;
}
