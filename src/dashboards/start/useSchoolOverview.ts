import { useLoad } from "../../core/loading/useLoad";
import { useSchoolDay } from "../../core/time/useToday";
import type { SchoolOverview } from "./schoolOverview";

/** What a start screen tells of the school; of a page left open, each day is another. */
export const useSchoolOverview = () =>
  useLoad<SchoolOverview>(`/school/overview#${useSchoolDay()}`, {
    on: ["vs:school"],
    keepLast: true,
  });
