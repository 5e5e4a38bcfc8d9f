import { useLoad } from "../../core/loading/useLoad";
import { useSchoolDay } from "../../core/time/useToday";
import type { SchoolHomeData, SchoolHomeState } from "./schoolHome";
import { wholeHome } from "./wholeAnswers";

const failed: SchoolHomeState = { failed: true };

/** The pupil's day path, badges and level; they follow the school, and each day has its own. */
export function useSchoolHome(): SchoolHomeState {
  const { data, error } = useLoad<SchoolHomeData>(`/school/home#${useSchoolDay()}`, {
    on: ["vs:school"],
    keepLast: true,
    whole: wholeHome,
  });
  return error ? failed : data;
}
