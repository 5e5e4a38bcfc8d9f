import type { Bootstrap, Pupil, SchoolClass } from "./bootstrap";
import { classesThisYear } from "./classesThisYear";

/** Adds the class to names that several pupils have: "Jan Nowak · 5a". */
export function distinctNames<Named extends Pupil>(
  pupils: readonly Named[],
  classes: readonly Pick<SchoolClass, "id" | "name">[],
): Named[] {
  const found = new Set<string>();
  const shared = new Set<string>();
  for (const { name } of pupils) (found.has(name) ? shared : found).add(name);
  return pupils.map((pupil) => {
    const own = shared.has(pupil.name) && classes.find(({ id }) => pupil.classIds.includes(id));
    return own ? { ...pupil, name: `${pupil.name} · ${own.name}` } : pupil;
  });
}

/** The user's pupils of all classes, with distinct names. */
export const distinctPupils = (b: Bootstrap) => distinctNames(b.students, classesThisYear(b));
