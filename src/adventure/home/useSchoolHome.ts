import { useLoad } from "../../core/loading/useLoad";
import { useSchoolDay } from "../../core/time/useToday";
import { addHomeDefaults } from "./homeDefaults";
import type { SchoolHomeData, SchoolHomeState } from "./schoolHome";

const failed: SchoolHomeState = { failed: true };

/** The pupil's plan, badges and level. Loads again after the server's events and on a new day. */
export function useSchoolHome(): SchoolHomeState {
  const { data, error } = useLoad<SchoolHomeData>(`/school/home#${useSchoolDay()}`, {
    on: ["vs:school"],
    keepLast: true,
    addDefaults: addHomeDefaults,
  });
  return error ? failed : data;
}
