import type { Store } from "../store/openStore";
import { demoFamilies } from "./families";

/** A pupil of the first class turns seven in the year in which it begins. */
const AGE_BEFORE_SCHOOL = 6;

/** Tells how old the pupils are, where nobody has done so yet. */
export function addBirthYears({ people }: Store, year: string): void {
  for (const { id, className } of demoFamilies.flatMap(({ children }) => children)) {
    const pupil = people.user(id);
    if (!pupil || pupil.profile.birthYear) continue;
    const birthYear =
      Number.parseInt(year, 10) - AGE_BEFORE_SCHOOL - Number.parseInt(className, 10);
    people.saveUser({ ...pupil, profile: { ...pupil.profile, birthYear } });
  }
}
