import { withDefaults } from "../../core/api/withDefaults";
import { warsawToday } from "../../core/time/dates";
import type { ClassPulse, TeacherDashboardData } from "./teacherDashboard";

/**
 * Adds defaults for missing keys that the page needs. The only entry of a default list has the
 * defaults for every entry in the response.
 */
export function addTeacherDefaults(response: TeacherDashboardData): TeacherDashboardData {
  const complete = withDefaults<TeacherDashboardData>(
    {
      today: warsawToday(),
      teacher: { first: "", initials: "", role: "" },
      kpis: {
        lessonsToday: { done: 0, planned: 0 },
        activeToday: { active: 0, students: 0, lastWeek: 0, deltaPoints: null },
        materialsWeek: { count: 0, lastWeek: 0, delta: 0 },
        attention: { reviews: 0, absences: 0, excuses: 0, messages: 0, total: 0 },
      },
      plan: {
        day: "",
        lessons: [{ start: "", end: "", subject: "", classId: "", className: "", title: "" }],
      },
      progress: {
        weeks: [{ start: "", end: "" }],
        classes: [{ name: "", math: [null], submissions: [null], activity: [null] }],
      },
      classes: [{ name: "", students: 0, activeWeek: 0, activityPct: null }],
      materials: [{ title: "", createdAt: "", status: "" }],
      notifications: { unread: 0, items: [{ link: "", createdAt: "" }] },
    },
    response,
  );
  return { ...complete, classes: complete.classes.map(addPulseDefaults) };
}

const addPulseDefaults = <T extends { pulse?: ClassPulse }>({ pulse, ...entry }: T) => ({
  ...entry,
  ...(pulse && {
    pulse: withDefaults<ClassPulse>(
      { mastered: 0, practicing: 0, help: 0, none: 0, focus: "" },
      pulse,
    ),
  }),
});
