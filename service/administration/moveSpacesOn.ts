import { warsawToday } from "../../src/core/time/dates";
import { schoolYearOf } from "../journal/schoolYearText";
import type { Store } from "../store/openStore";

/** A school closes its year itself; a learning space only goes on in the next, with its groups. */
export function moveSpacesOn({ people }: Store): void {
  const year = schoolYearOf(warsawToday());
  for (const space of people.schools()) {
    if (space.accountType === "SCHOOL" || space.settings.year === year) continue;
    people.saveSchool({ ...space, settings: { ...space.settings, year } });
    for (const group of people.classesOf(space.id)) people.saveClass({ ...group, year });
  }
}
