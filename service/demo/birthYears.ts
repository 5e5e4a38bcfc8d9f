import type { Store } from "../store/openStore";
import { demoFamilies } from "./families";

/** Pupils turn seven in the year in which they start the first grade. */
const AGE_BEFORE_SCHOOL = 6;

/** Sets the birth year of each pupil who has none. */
export function addBirthYears({ people }: Store, year: string): void {
  for (const { id, className } of demoFamilies.flatMap(({ children }) => children)) {
    const pupil = people.user(id);
    if (!pupil || pupil.profile.birthYear) continue;
    const birthYear =
      Number.parseInt(year, 10) - AGE_BEFORE_SCHOOL - Number.parseInt(className, 10);
    people.saveUser({ ...pupil, profile: { ...pupil.profile, birthYear } });
  }
}
