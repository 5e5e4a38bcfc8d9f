import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useWarsawToday } from "../../core/time/useToday";
import { addHomeDefaults } from "./homeDefaults";
import type { SchoolHomeData, SchoolHomeState } from "./schoolHome";

const failed: SchoolHomeState = { failed: true };

/**
 * The pupil's plan, badges and level. Loads again when the school's data may have changed, on a new
 * day and in a new language.
 */
export function useSchoolHome(): SchoolHomeState {
  // The part after # isn't sent. It only makes `useLoad` load again on a new day.
  const path = useLocalizedPath(`/school/home#${useWarsawToday()}`);
  const { data, error } = useLoad<SchoolHomeData>(path, {
    on: ["vs:school"],
    keepLast: true,
    addDefaults: addHomeDefaults,
  });
  return error ? failed : data;
}
