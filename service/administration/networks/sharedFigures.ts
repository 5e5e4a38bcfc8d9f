import type { NetworkSchool } from "../../../src/administration/networks/networks";
import { warsawToday } from "../../../src/core/time/dates";
import { attendanceFigures, wholePercentage } from "../../dashboards/figures";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";

/** With fewer pupils, attendance figures would reveal too much about each of them. */
const MIN_PUPILS = 10;

type Figures = Pick<NetworkSchool, "students" | "teachers" | "classes" | "attendance">;

/** The figures that a school shares: only totals, without names. */
export function sharedFigures({ people, records }: Store, school: School): Figures {
  const classes = people.classesOf(school.id).filter(({ year }) => year === school.settings.year);
  const classIds = new Set(classes.map(({ id }) => id));
  const classIdsByUser = people.classIdsByUser(school.id);
  const members = people.usersOf(school.id).filter(({ active }) => active);
  const pupils = members.filter(
    ({ id, role }) =>
      role === "STUDENT" && classIdsByUser.get(id)?.some((one) => classIds.has(one)),
  );

  const month = warsawToday().slice(0, 7);
  const entries = records
    .list(school.id, "attendance")
    .filter(({ data }) => data.day.startsWith(month));
  const { attended, total } = attendanceFigures(entries);
  const pupilsWithEntries = new Set(entries.map(({ studentId }) => studentId)).size;
  return {
    students: pupils.length,
    teachers: members.filter(({ role }) => role === "TEACHER").length,
    classes: classes.length,
    attendance: pupilsWithEntries < MIN_PUPILS ? null : wholePercentage(attended, total),
  };
}
