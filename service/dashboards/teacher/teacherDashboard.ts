import { firstName, nameInitials } from "../../../src/core/text/personName";
import { warsawDateTime, warsawDayOf, weekStart } from "../../../src/core/time/dates";
import type {
  TeacherDashboardData,
  TeacherMaterial,
} from "../../../src/dashboards/teacher/teacherDashboard";
import { isUnread, notificationsOf, showNotification } from "../../communication/notifications";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { readRecords } from "../../journal/records/findRecords";
import { isWithin, periodBefore } from "../figures";
import { attentionOf } from "./attentionOf";
import { classFigures } from "./classFigures";
import { planOf } from "./planOf";
import { type TaughtClass, taughtClasses } from "./taughtClasses";

const SHOWN_MATERIALS = 6;
const SHOWN_NOTICES = 5;

/**
 * A teacher's day and classes. If a class is chosen, the figures are for that class only, but the
 * day's lessons and the weekly progress still include all classes.
 */
export const teacherDashboard: ApiModule = (api) => {
  api.get("/dashboard/teacher", (call): TeacherDashboardData => {
    call.allow(["TEACHER"]);
    const { name, role } = call.user;
    const classId = call.query("classId");
    const all = taughtClasses(call);
    const shown = classId ? all.filter(({ id }) => id === classId) : all;
    if (classId && !shown.length) throw Refusal.forbidden();

    const [today = "", clock = ""] = warsawDateTime().split(" ");
    const plan = planOf(call, today);
    const lessonsToday = plan.isToday ? plan.lessons.filter(({ cancelled }) => !cancelled) : [];
    const { activeToday, progress, classes } = classFigures(call, { all, shown, today });
    const own = ownMaterials(call, shown, classId);
    const main = all.find(({ homeroom }) => homeroom) ?? all[0];

    return {
      today,
      teacher: {
        first: firstName(name),
        initials: nameInitials(name),
        role,
        ...(main && { mainClass: { id: main.id, name: main.name, homeroom: main.homeroom } }),
      },
      kpis: {
        lessonsToday: {
          done: lessonsToday.filter(({ end }) => end <= clock).length,
          planned: lessonsToday.length,
        },
        activeToday,
        materialsWeek: countMaterials(own, today),
        attention: attentionOf(call, shown, today),
      },
      plan,
      progress,
      classes,
      materials: own.slice(0, SHOWN_MATERIALS),
      notifications: readNotifications(call),
    };
  });
};

function ownMaterials(
  call: Call,
  shown: readonly TaughtClass[],
  classId: string,
): TeacherMaterial[] {
  return readRecords(call, "materials")
    .filter((record) => record.ownerId === call.user.id)
    .filter((record) => !classId || record.classId === classId)
    .map(({ id, classId, createdAt, status, data }) => {
      const { type, title, subject, aiGenerated } = data;
      const className = shown.find((entry) => entry.id === classId)?.name;
      return { id, type, title, subject, aiGenerated, className, createdAt, status };
    });
}

/** Counts the materials created this week, and those created last week up to the same weekday. */
function countMaterials(materials: readonly TeacherMaterial[], today: string) {
  const week = { from: weekStart(today), to: today };
  const count = (period: typeof week) =>
    materials.filter(({ createdAt }) => isWithin(warsawDayOf(createdAt), period)).length;
  const [made, lastWeek] = [count(week), count(periodBefore(week, 7))];
  return { count: made, lastWeek, delta: made - lastWeek };
}

function readNotifications(call: Call): TeacherDashboardData["notifications"] {
  const notices = notificationsOf(call).filter(({ archivedAt }) => !archivedAt);
  return {
    unread: notices.filter(isUnread).length,
    items: notices.slice(0, SHOWN_NOTICES).map((notice) => {
      const { id, title, body, link, createdAt, readAt } = showNotification(call, notice);
      return { id, title, body, link, createdAt, read: readAt !== "" };
    }),
  };
}
