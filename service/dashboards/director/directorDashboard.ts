/*
 * Serves the leaders' dashboard: it checks the role, loads the recent school data once and hands
 * it to the functions that compute each section. The class overviews are also built once and feed
 * the class count, the class list, the attention list and the most active classes, so these agree
 * with each other. What remains here is counting accounts and choosing the top classes.
 */
import { leadershipRoles } from "../../../src/core/school/roles";
import { warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import type { User } from "../../store/users";
import { groupOf } from "../activityFigures";
import { schoolDaysIn } from "../figures";
import { classesNeedingAttention } from "./classesNeedingAttention";
import { type ClassOverview, classOverviews } from "./classOverviews";
import { createdCounts } from "./createdCounts";
import { mostUsedModules } from "./mostUsedModules";
import { recentSchoolData } from "./recentSchoolData";
import { safetyFigures } from "./safetyFigures";
import { dailyUsage, schoolActivity } from "./schoolActivity";
import { schoolAttendance } from "./schoolAttendance";
import { teacherActivity } from "./teacherActivity";

/** An overview of the whole school for its leaders. */
export const directorDashboard: ApiModule = (api) => {
  api.get("/dashboard/director", (call): DirectorDashboardData => {
    // Must stay ahead of any reading, so that a user outside `leadershipRoles`, such as a teacher,
    // gets a 403 and no figures.
    call.allow(leadershipRoles);
    return describeSchool(call, warsawToday());
  });
};

/**
 * The day is a parameter, so all periods follow from one value even if midnight passes during the
 * request. Only `generatedAt` reads the clock again.
 */
export function describeSchool(call: Call, today: string): DirectorDashboardData {
  const { school } = call;
  // Contact details that are not set become empty strings, while `year` is passed on as it is.
  const { address = "", email = "", phone = "", year } = school.settings;
  const recent = recentSchoolData(call, today);
  const classes = classOverviews(call, recent);
  const counts = { ...countAccounts(recent.people, recent.month.from), classes: classes.length };

  return {
    today,
    generatedAt: new Date().toISOString(),
    school: { name: school.name, address, email, phone, year, isTest: school.isTest },
    counts,
    activity: schoolActivity(recent, counts.accounts),
    attendance: schoolAttendance(recent),
    grades: { month: { avg: recent.gradesIn(recent.month).average } },
    report: createdCounts(call, recent),
    ranges: { month: recent.month },
    usage: dailyUsage(recent),
    classes: classes.map(({ schoolClass, pupils, results, independentPct, week }) => ({
      name: schoolClass.name,
      students: pupils.length,
      grades: { avg: results.average },
      practice: { independentPct },
      activity: { week: week.actions },
    })),
    attention: classesNeedingAttention(classes, schoolDaysIn(recent.week, school).length),
    teachers: teacherActivity(call, recent),
    safety: safetyFigures(call, recent),
    topClasses: mostActive(classes),
    modules: mostUsedModules(recent),
  };
}

/**
 * `since` is the first day of the current month period, and accounts created on that day already
 * count as new.
 */
function countAccounts(people: readonly User[], since: string) {
  const count = (belongs: (user: User) => boolean) => people.filter(belongs).length;
  const isPupil = (user: User) => groupOf(user) === "students";
  const isLeader = ({ role }: User) => leadershipRoles.includes(role);
  // Includes specialists: all staff who are neither leaders nor teachers, such as psychologists.
  const isTeacher = (user: User) => groupOf(user) === "staff" && !isLeader(user);
  const isNew = ({ createdAt }: User) => warsawDayOf(createdAt) >= since;
  // Specialists are found by subtraction: 12 staff outside the leadership, 9 of them with the role
  // TEACHER, leave 3. This holds only as long as `isTeacher` accepts every user with that role;
  // otherwise the result would be too low or even negative.
  const teachersOnly = count(({ role }) => role === "TEACHER");
  const teachers = count(isTeacher);
  // `accounts` counts everyone, including users who fit none of the groups, so the groups need not
  // add up to it.
  return {
    students: count(isPupil),
    newStudents: count((user) => isPupil(user) && isNew(user)),
    teachers,
    newTeachers: count((user) => isTeacher(user) && isNew(user)),
    parents: count((user) => groupOf(user) === "parents"),
    teachersOnly,
    specialists: teachers - teachersOnly,
    leadership: count(isLeader),
    accounts: people.length,
  };
}

const SHOWN_CLASSES = 5;

/**
 * Classes without any action are left out, so the list may be shorter than SHOWN_CLASSES or empty.
 * Filtering first also makes a new array, so sorting does not reorder `classes`, which the caller
 * uses elsewhere. `prevActions` stays undefined where the weeks cannot be compared.
 */
const mostActive = (classes: readonly ClassOverview[]) =>
  classes
    .filter(({ week }) => week.actions > 0)
    .sort((one, other) => other.week.actions - one.week.actions)
    .slice(0, SHOWN_CLASSES)
    .map(({ schoolClass, pupils, week, weekBefore }) => ({
      id: schoolClass.id,
      name: schoolClass.name,
      actions: week.actions,
      prevActions: weekBefore.actions,
      activeStudents: week.active,
      students: pupils.length,
    }));
