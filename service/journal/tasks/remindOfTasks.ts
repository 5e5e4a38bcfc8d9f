import { addDays, warsawDateTime } from "../../../src/core/time/dates";
import { isActive } from "../../../src/journal/tasks/schoolTasks";
import { deliver } from "../../communication/notify";
import type { Store } from "../../store/openStore";
import { reminderOf } from "./taskNotices";
import { tasksIn } from "./taskStore";

/** Reminders are not sent before this time, so that they don't wake anyone. */
const EARLIEST_TIME = "08:00";

/**
 * Sends one reminder for each task on the day before its due date, and another if the date or the
 * assignee changes. Returns the users who got one.
 */
export function remindOfTasks(store: Store, schoolId: string, moment = new Date()): string[] {
  const now = warsawDateTime(moment);
  const tomorrow = addDays(now.slice(0, 10), 1);
  if (now.slice(11) < EARLIEST_TIME) return [];
  const reminders = store.collection<{ taskId: string }>("taskReminders");
  return tasksIn(store)
    .list(schoolId)
    .filter(({ data }) => isActive(data) && data.due === tomorrow)
    .flatMap((task) => {
      const { assigneeId, due } = task.data;
      const id = `${task.id}:${due}:${assigneeId}`;
      if (reminders.find(schoolId, id)) return [];
      reminders.add(schoolId, assigneeId, { taskId: task.id }, id);
      return deliver(store, schoolId, reminderOf(task));
    });
}
