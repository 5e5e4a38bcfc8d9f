import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";

export interface TaughtClass {
  id: string;
  name: string;
  /** True if the teacher is the class's form tutor. */
  homeroom: boolean;
  pupils: ReadonlySet<string>;
}

/** The teacher's classes in this school year. */
export function taughtClasses({ store, user }: Call): TaughtClass[] {
  const { classesThisYear, pupilsOf } = visibleTo(store, user);
  return classesThisYear.map(({ id, name, teacherId }) => ({
    id,
    name,
    homeroom: teacherId === user.id,
    pupils: new Set(pupilsOf(id).map((pupil) => pupil.id)),
  }));
}
