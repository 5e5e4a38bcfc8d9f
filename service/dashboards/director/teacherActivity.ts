import { groupBy } from "../../../src/core/lists/groupBy";
import { daysBetween } from "../../../src/core/time/dates";
import type { TeacherActivityEntry } from "../../../src/dashboards/director/directorDashboard";
import type { Call } from "../../http/call";
import type { Activity } from "../../store/activity";
import type { DailyRecordCount } from "../../store/records";
import { activityWithin } from "../activityFigures";
import { periodEndingOn, schoolDaysIn } from "../figures";
import type { RecentSchoolData } from "./recentSchoolData";

const DAYS = 14;

/** How regularly each teacher uses the system, the most regular first. */
export function teacherActivity(call: Call, recent: RecentSchoolData): TeacherActivityEntry[] {
  const { store, school } = call;
  const period = periodEndingOn(recent.today, DAYS);
  const schoolDays = schoolDaysIn(period, school);
  const work = groupBy(activityWithin(recent.log, period), ({ userId }) => userId);
  const written = store.records.countCreatedPerDay(school.id, period.from);
  const classes = store.people
    .classesOf(school.id)
    .filter(({ year }) => year === school.settings.year);
  const subjects = subjectsByTeacher(call);

  return recent.people
    .filter(({ role }) => role === "TEACHER")
    .map(({ id, name }) => {
      const own = work.get(id) ?? [];
      const activeDays = schoolDays.filter((date) => own.some(({ day }) => day === date)).length;
      const last = lastWork(own, (work) => countCreated(written, work));
      return {
        id,
        name,
        subject: subjects.get(id) ?? "",
        homeroom: classes.filter(({ teacherId }) => teacherId === id).map(({ name }) => name),
        activityPct: Math.round((100 * activeDays) / Math.max(1, schoolDays.length)),
        activeDays,
        schoolDays: schoolDays.length,
        last: last && {
          daysAgo: daysBetween(last.day, recent.today),
          category: last.category,
          created: countCreated(written, last),
          count: last.actions,
        },
        lastSeen: store.sessions.of(id)[0]?.createdAt ?? null,
      };
    })
    .sort((one, other) => other.activityPct - one.activityPct);
}

/**
 * How much the user created in a category on a day. For messages, each logged action is one.
 * Everything else is counted from the records.
 */
const countCreated = (
  written: readonly DailyRecordCount[],
  { userId, day, category, actions }: Activity,
): number =>
  category === "message"
    ? actions
    : (written.find((one) => one.ownerId === userId && one.day === day && one.kind === category)
        ?.count ?? 0);

/** On the last active day, the category in which the user created most. */
const lastWork = (own: readonly Activity[], created: (work: Activity) => number): Activity | null =>
  own.toSorted(
    (a, b) => b.day.localeCompare(a.day) || created(b) - created(a) || b.actions - a.actions,
  )[0] ?? null;

function subjectsByTeacher({ store, school }: Call): Map<string, string> {
  const lessons = groupBy(
    store.records
      .list(school.id, "lessons")
      .filter(({ data }) => data.subject !== "Godzina wychowawcza"),
    ({ data }) => data.teacherId,
  );
  return new Map(
    [...lessons].map(([teacherId, own]) => [
      teacherId,
      [...new Set(own.map(({ data }) => data.subject))].join(" · "),
    ]),
  );
}
