import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import { archivesIn, type YearClass, type YearDocument } from "./yearStore";

/**
 * The classes of a year with their pupils. A closed year keeps its classes as they were. If it is
 * open again, pupils who have left the school since are still in their old class.
 */
export function classesOfYear(call: Call, { id, data }: YearDocument): YearClass[] {
  const [last] = archivesIn(call.store).list(call.school.id, id);
  const closed = last?.data.classes ?? [];
  if (data.status === "CLOSED") return closed;

  const classes = presentClasses(call, data.year);
  const present = new Set(classes.flatMap(({ roster }) => roster.map((pupil) => pupil.id)));
  for (const former of closed) {
    const gone = former.roster.filter((pupil) => !present.has(pupil.id));
    const own = classes.find((one) => one.id === former.id);
    if (own) own.roster.push(...gone);
    else classes.push({ ...former, roster: gone });
  }
  // A class without pupils never gets results, so the year could never be closed.
  return classes.filter(({ roster }) => roster.length > 0);
}

/** The caller must be a school leader, who can see all classes. */
function presentClasses({ store, user }: Call, year: string): YearClass[] {
  const reach = reachOf(store, user);
  return reach.classes
    .filter((one) => one.year === year)
    .map(({ id, name, grade, teacherId }) => ({
      id,
      name,
      grade,
      teacherId,
      roster: reach.pupilsOf(id).map((pupil) => ({ id: pupil.id, name: pupil.name })),
    }));
}
