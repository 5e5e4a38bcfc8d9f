import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import { archivesIn, type YearClass, type YearDocument } from "./yearStore";

/**
 * The classes of a year with their pupils. A closed year stays as it was closed. In one that is open
 * again, whoever has left the school since still stands in the class of that time.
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
  // A class without pupils has nothing to classify, and would keep the year open for good.
  return classes.filter(({ roster }) => roster.length > 0);
}

/** Read with the eyes of a leader, who reaches the whole school. */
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
