import { useLoad } from "../../core/loading/useLoad";
import type { SchoolHomeData, SchoolHomeState } from "./schoolHome";

const failed: SchoolHomeState = { failed: true };

/** The pupil's day path, badges and level; they follow the school. */
export function useSchoolHome(): SchoolHomeState {
  const { data, error } = useLoad<SchoolHomeData>("/school/home", { on: ["vs:school"] });
  return error ? failed : data;
}
