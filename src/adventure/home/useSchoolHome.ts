import { useLoad } from "../../core/loading/useLoad";
import { useSchoolDay } from "../../core/time/useToday";
import type { SchoolHomeData, SchoolHomeState } from "./schoolHome";
import { wholeHome } from "./wholeAnswers";

const failed: SchoolHomeState = { failed: true };

/** The pupil's plan, badges and level. Loads again after the server's events and on a new day. */
export function useSchoolHome(): SchoolHomeState {
  const { data, error } = useLoad<SchoolHomeData>(`/school/home#${useSchoolDay()}`, {
    on: ["vs:school"],
    keepLast: true,
    whole: wholeHome,
  });
  return error ? failed : data;
}
