import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { archivesIn, type YearClass, type YearDocument } from "./yearStore";

/**
 * The classes of a year with their pupils. A closed year keeps its classes as they were. After it
 * is reopened, pupils who have left the school since then stay in their old class.
 */
export function classesOfYear(call: Call, { id, data }: YearDocument): YearClass[] {
  const [lastArchive] = archivesIn(call.store).list(call.school.id, id);
  const archivedClasses = lastArchive?.data.classes ?? [];
  if (data.status === "CLOSED") return archivedClasses;

  const classes = currentClasses(call, data.year);
  const currentIds = new Set(classes.flatMap(({ roster }) => roster.map((pupil) => pupil.id)));
  for (const archivedClass of archivedClasses) {
    const formerPupils = archivedClass.roster.filter((pupil) => !currentIds.has(pupil.id));
    const currentClass = classes.find((one) => one.id === archivedClass.id);
    if (currentClass) currentClass.roster.push(...formerPupils);
    else classes.push({ ...archivedClass, roster: formerPupils });
  }
  // A class without pupils never gets results, so the year could never be closed.
  return classes.filter(({ roster }) => roster.length > 0);
}

/** The caller must be a school leader, who can see all classes. */
function currentClasses({ store, user }: Call, year: string): YearClass[] {
  const visible = visibleTo(store, user);
  return visible.classes
    .filter((one) => one.year === year)
    .map(({ id, name, grade, teacherId }) => ({
      id,
      name,
      grade,
      teacherId,
      roster: visible.pupilsOf(id).map((pupil) => ({ id: pupil.id, name: pupil.name })),
    }));
}
