import { leadershipRoles } from "../../../src/core/school/roles";
import { warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import type { User } from "../../store/users";
import { schoolDaysIn } from "../figures";
import { groupOf } from "../schoolWork";
import { classesNeedingAttention } from "./classesNeedingAttention";
import { type ClassYear, classYears } from "./classYears";
import { createdCounts } from "./createdCounts";
import { mostUsedModules } from "./mostUsedModules";
import { safetyFigures } from "./safetyFigures";
import { dailyUsage, schoolActivity } from "./schoolActivity";
import { schoolAttendance } from "./schoolAttendance";
import { schoolMonths } from "./schoolMonths";
import { teacherActivity } from "./teacherActivity";

/** An overview of the whole school for its leaders. */
export const directorDashboard: ApiModule = (api) => {
  api.get("/dashboard/director", (call): DirectorDashboardData => {
    call.allow(leadershipRoles);
    return describeSchool(call, warsawToday());
  });
};

export function describeSchool(call: Call, today: string): DirectorDashboardData {
  const { school } = call;
  const { address = "", email = "", phone = "", year } = school.settings;
  const months = schoolMonths(call, today);
  const classes = classYears(call, months);
  const counts = { ...countAccounts(months.people, months.month.from), classes: classes.length };

  return {
    today,
    generatedAt: new Date().toISOString(),
    school: { name: school.name, address, email, phone, year, isTest: school.isTest },
    counts,
    activity: schoolActivity(months, counts.accounts),
    attendance: schoolAttendance(months),
    grades: { month: { avg: months.gradesIn(months.month).average } },
    report: createdCounts(call, months),
    ranges: { month: months.month },
    usage: dailyUsage(months),
    classes: classes.map(({ entry, pupils, results, independentPct, week }) => ({
      name: entry.name,
      students: pupils.length,
      grades: { avg: results.average },
      practice: { independentPct },
      activity: { week: week.actions },
    })),
    attention: classesNeedingAttention(classes, schoolDaysIn(months.week, school).length),
    teachers: teacherActivity(call, months),
    safety: safetyFigures(call, months),
    topClasses: mostActive(classes),
    modules: mostUsedModules(months),
  };
}

function countAccounts(people: readonly User[], since: string) {
  const count = (belongs: (user: User) => boolean) => people.filter(belongs).length;
  const isPupil = (user: User) => groupOf(user) === "students";
  const isLeader = ({ role }: User) => leadershipRoles.includes(role);
  // Staff who support pupils outside lessons, and IT staff, count as specialists.
  const isTeacher = (user: User) => groupOf(user) === "staff" && !isLeader(user);
  const isNew = ({ createdAt }: User) => warsawDayOf(createdAt) >= since;
  const teachersOnly = count(({ role }) => role === "TEACHER");
  const teachers = count(isTeacher);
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

const mostActive = (classes: readonly ClassYear[]) =>
  classes
    .filter(({ week }) => week.actions > 0)
    .sort((one, other) => other.week.actions - one.week.actions)
    .slice(0, SHOWN_CLASSES)
    .map(({ entry, pupils, week, weekBefore }) => ({
      id: entry.id,
      name: entry.name,
      actions: week.actions,
      prevActions: weekBefore.actions,
      activeStudents: week.active,
      students: pupils.length,
    }));
