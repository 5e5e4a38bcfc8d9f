import { schoolYearOf, warsawToday } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";

/**
 * Moves learning spaces with their groups into the new school year. Schools close their year
 * themselves.
 */
export function moveLearningSpacesToNewYear({ people }: Store): void {
  const year = schoolYearOf(warsawToday());
  for (const space of people.schools()) {
    if (space.accountType === "SCHOOL" || space.settings.year === year) continue;
    people.saveSchool({ ...space, settings: { ...space.settings, year } });
    for (const group of people.classesOf(space.id)) people.saveClass({ ...group, year });
  }
}
