import { warsawDayOf } from "../../../src/core/time/dates";
import type { DevelopmentProject } from "../../../src/dashboards/development/developmentReport";
import { isWithin, type Period } from "../figures";
import type { PupilRecords } from "./pupilRecords";

/** The class's projects that are due in the period or later, and what the pupil did in them. */
export function projectsOf(
  { ofPupil, ofClass }: PupilRecords,
  period: Period,
): DevelopmentProject[] {
  const contributions = ofPupil("projectwork").map(({ createdAt, data }) => ({
    ...data,
    day: warsawDayOf(createdAt),
  }));
  return ofClass("projects")
    .filter(({ data }) => data.due >= period.from)
    .map(({ id, data: { title, due } }) => {
      const updates = contributions.filter(({ projectId }) => projectId === id);
      // Records are sorted newest first.
      const [last] = updates;
      return {
        id,
        title,
        role: last?.role ?? "",
        updates: updates.filter(({ day }) => isWithin(day, period)).length,
        lastUpdate: last?.day,
        due,
      };
    });
}
