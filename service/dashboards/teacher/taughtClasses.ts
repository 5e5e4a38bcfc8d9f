import type { Call } from "../../http/call";
import { reachOf } from "../../rights";

export interface TaughtClass {
  id: string;
  name: string;
  /** The teacher is in charge of it. */
  homeroom: boolean;
  pupils: ReadonlySet<string>;
}

/** The teacher's classes of this school year. */
export function taughtClasses({ store, school, user }: Call): TaughtClass[] {
  const { classes, pupils, hasPupilOf } = reachOf(store, user);
  return classes
    .filter(({ year }) => year === school.settings.year)
    .map(({ id, name, teacherId }) => ({
      id,
      name,
      homeroom: teacherId === user.id,
      pupils: new Set(pupils.map((pupil) => pupil.id).filter((pupil) => hasPupilOf(id, pupil))),
    }));
}
